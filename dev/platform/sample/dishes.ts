/**
 * Holds two menus in a short form that is easy to write by hand; sampleMenu turns them into full
 * catalogue records. A menu maps section names to dishes, and the order written here becomes the
 * sort order there. Dishes point to shared option groups, so a change to one group reaches every
 * dish that lists it, while the catalogue still gets a separate group record with its own id for
 * each dish. Prices are whole pence, and an option without a price adds nothing.
 */
export type SampleOption = { name: string; pence?: number };
/**
 * least and most become minSelect and maxSelect: 1 and 1 ask for exactly one option, while a least
 * of 0 makes the group optional. Keep least no higher than most.
 */
export type SampleGroup = { name: string; least: number; most: number; options: SampleOption[] };

/**
 * Only name and price are required; sampleMenu fills in a default for most fields left out.
 */
export type SampleDish = {
  /**
   * Also the source of the SKU, which keeps only the letters A to Z and at most 24 characters, so
   * two names on one menu must differ early on.
   */
  name: string;
  /**
   * Price before options, in whole pence: 595 is 5.95.
   */
  pence: number;
  about?: string;
  /**
   * Left out, this becomes an empty list, and the item is still marked as having its allergens
   * declared.
   */
  allergens?: string[];
  diet?: string[];
  /**
   * The order of this list becomes the sort order of the groups on the dish.
   */
  groups?: SampleGroup[];
  /**
   * Left out means null, no count kept. A 0 would stay 0, because the default replaces only a
   * missing value.
   */
  stock?: number;
  /**
   * Turned round into available: false; the item itself stays active on the menu.
   */
  soldOut?: boolean;
  ageRestricted?: boolean;
};

/**
 * One bread must be chosen. The gluten-free wrap brings the aubergine dip from 595 to 695.
 */
const bread: SampleGroup = {
  name: "Bread",
  least: 1,
  most: 1,
  options: [
    { name: "Warm flatbread" },
    { name: "Sourdough" },
    { name: "Gluten-free wrap", pence: 100 },
  ],
};
const heat: SampleGroup = {
  name: "How hot?",
  least: 1,
  most: 1,
  options: [
    { name: "Mild" },
    { name: "Medium" },
    { name: "Hot" },
    { name: "Harbour fire", pence: 30 },
  ],
};
/**
 * None is required and three at most are allowed. The three dearest, 250, 180 and 60, bring a
 * chicken wrap from 895 to 1385.
 */
const extras: SampleGroup = {
  name: "Extras",
  least: 0,
  most: 3,
  options: [
    { name: "Extra halloumi", pence: 180 },
    { name: "Pickled chillies", pence: 60 },
    { name: "Garlic sauce", pence: 50 },
    { name: "Double chicken", pence: 250 },
  ],
};
/**
 * Every option is free, and most equals the number of options, so all can be left out at once. A
 * fourth option would need a higher most for that to hold.
 */
const leaveOut: SampleGroup = {
  name: "Leave out",
  least: 0,
  most: 3,
  options: [{ name: "No onion" }, { name: "No coriander" }, { name: "No pickles" }],
};
/**
 * Large costs the same 300 on whatever dish it is used: fries go from 375 to 675.
 */
const size: SampleGroup = {
  name: "Size",
  least: 1,
  most: 1,
  options: [{ name: "Regular" }, { name: "Large", pence: 300 }],
};

/**
 * Besides plain dishes it holds the unusual cases: low stock, a sold-out cake, an age-restricted
 * drink and a very long name. Section names keep their written order as keys; a name made only of
 * digits would jump to the front.
 */
export const harbourMenu: Record<string, SampleDish[]> = {
  "Small plates": [
    {
      name: "Charred aubergine dip",
      pence: 595,
      about: "Smoked over coals, with pomegranate and dill.",
      diet: ["VEGAN", "SPICY"],
      allergens: ["SESAME"],
      groups: [bread],
    },
    {
      name: "Whipped feta and honey",
      pence: 650,
      diet: ["VEGETARIAN"],
      allergens: ["MILK", "GLUTEN"],
      groups: [bread],
    },
    {
      name: "Crispy squid",
      pence: 825,
      about: "Lemon pepper dust, saffron mayonnaise.",
      allergens: ["MOLLUSCS", "EGGS", "GLUTEN"],
    },
    { name: "Fire-roasted peppers", pence: 545, diet: ["VEGAN", "GLUTEN_FREE"] },
    {
      name: "Lamb flatbread",
      pence: 780,
      diet: ["HALAL"],
      allergens: ["GLUTEN", "MILK"],
      groups: [heat],
    },
  ],
  "From the grill": [
    {
      name: "Harbour chicken, half",
      pence: 1295,
      about: "Marinated overnight, grilled over charcoal, with two sauces.",
      diet: ["HALAL", "GLUTEN_FREE"],
      groups: [heat, extras],
    },
    {
      name: "Harbour chicken, whole",
      pence: 2195,
      diet: ["HALAL", "GLUTEN_FREE"],
      groups: [heat, extras],
    },
    {
      name: "Lamb kofta skewers",
      pence: 1390,
      diet: ["HALAL"],
      allergens: ["GLUTEN"],
      groups: [heat, bread],
    },
    {
      name: "Sea bass with green herbs",
      pence: 1650,
      diet: ["GLUTEN_FREE"],
      allergens: ["FISH"],
      stock: 6,
    },
    {
      name: "King prawn skewers",
      pence: 1575,
      allergens: ["CRUSTACEANS"],
      groups: [heat],
      stock: 3,
    },
    {
      name: "Halloumi and courgette skewers",
      pence: 1190,
      diet: ["VEGETARIAN"],
      allergens: ["MILK"],
      groups: [extras],
    },
  ],
  "Wraps and bowls": [
    {
      name: "Chicken wrap",
      pence: 895,
      diet: ["HALAL"],
      allergens: ["GLUTEN", "SESAME"],
      groups: [heat, extras, leaveOut],
    },
    {
      name: "Falafel wrap",
      pence: 850,
      diet: ["VEGAN"],
      allergens: ["GLUTEN", "SESAME"],
      groups: [heat, extras, leaveOut],
    },
    {
      name: "Lamb wrap",
      pence: 975,
      diet: ["HALAL"],
      allergens: ["GLUTEN"],
      groups: [heat, extras, leaveOut],
    },
    {
      name: "Big harvest bowl with roasted squash, black rice, pickled cabbage and tahini",
      pence: 1095,
      diet: ["VEGAN", "GLUTEN_FREE"],
      allergens: ["SESAME"],
      groups: [size, extras],
    },
    { name: "Chicken rice bowl", pence: 1125, diet: ["HALAL"], groups: [size, heat, extras] },
    {
      name: "Crispy tofu bowl",
      pence: 1050,
      diet: ["VEGAN"],
      allergens: ["SOYA"],
      groups: [size, heat],
    },
  ],
  Sides: [
    { name: "Fries", pence: 375, diet: ["VEGAN"], groups: [size] },
    { name: "Feta fries", pence: 495, diet: ["VEGETARIAN"], allergens: ["MILK"] },
    { name: "Saffron rice", pence: 350, diet: ["VEGAN", "GLUTEN_FREE"] },
    { name: "Chopped salad", pence: 425, diet: ["VEGAN"], groups: [leaveOut] },
    { name: "Flatbread", pence: 195, diet: ["VEGAN"], allergens: ["GLUTEN"] },
    { name: "Garlic yoghurt", pence: 120, diet: ["VEGETARIAN"], allergens: ["MILK"] },
  ],
  Sweets: [
    {
      name: "Pistachio cake",
      pence: 545,
      diet: ["VEGETARIAN"],
      allergens: ["NUTS", "EGGS", "GLUTEN", "MILK"],
      soldOut: true,
    },
    { name: "Orange blossom rice pudding", pence: 475, diet: ["VEGETARIAN"], allergens: ["MILK"] },
    { name: "Dark chocolate pot", pence: 525, diet: ["VEGAN"], allergens: ["SOYA"], stock: 12 },
  ],
  Drinks: [
    { name: "Mint lemonade", pence: 325, diet: ["VEGAN"], groups: [size] },
    { name: "Salted yoghurt drink", pence: 275, allergens: ["MILK"] },
    { name: "Still water", pence: 180 },
    { name: "Pale ale", pence: 475, allergens: ["GLUTEN"], ageRestricted: true },
  ],
};

/**
 * A short menu that reuses the heat and size groups. Large beef broth noodles at the hottest level
 * come to 1175 + 300 + 30 = 1505.
 */
export const atticMenu: Record<string, SampleDish[]> = {
  Noodles: [
    {
      name: "Sesame noodles",
      pence: 925,
      diet: ["VEGAN"],
      allergens: ["SESAME", "GLUTEN"],
      groups: [heat],
    },
    {
      name: "Beef broth noodles",
      pence: 1175,
      allergens: ["GLUTEN", "SOYA"],
      groups: [heat, size],
    },
    { name: "Smacked cucumber", pence: 495, diet: ["VEGAN"], allergens: ["SOYA"] },
  ],
  Drinks: [{ name: "Iced plum tea", pence: 310, diet: ["VEGAN"] }],
};
