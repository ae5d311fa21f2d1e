/** The password of every sample account. */
export const SAMPLE_PASSWORD = "pepper-2468";

export const sampleTenants = {
  /** Set up and busy, with two branches. */
  restaurant: "pepper-harbour",
  /** Another restaurant with its own staff and orders. */
  neighbour: "noodle-attic",
  /** Just signed up: no address, no menu, no hours, no payouts. */
  newcomer: "plum-yard",
  courier: "courier-kofi",
};

export const sampleBranches = { canalStreet: 12, millRoad: 13, noodleAttic: 31, plumYard: 41 };

/** Who can sign in, by e-mail address, phone number or user name. */
export const sampleAccounts = {
  owner: {
    tenantId: sampleTenants.restaurant,
    role: "RESTAURANT_ADMIN",
    displayName: "Leyla Osborne",
    email: "leyla@pepper-harbour.example",
    phone: "+44 7700 900201",
    userName: "leyla",
  },
  staff: {
    tenantId: sampleTenants.restaurant,
    role: "RESTAURANT_STAFF",
    displayName: "Ben Achterberg",
    email: "ben@pepper-harbour.example",
    phone: "+44 7700 900202",
    userName: "ben",
  },
  neighbour: {
    tenantId: sampleTenants.neighbour,
    role: "RESTAURANT_ADMIN",
    displayName: "Wen Holloway",
    email: "wen@noodle-attic.example",
    phone: "+44 7700 900203",
    userName: "wen",
  },
  newcomer: {
    tenantId: sampleTenants.newcomer,
    role: "RESTAURANT_ADMIN",
    displayName: "Ravi Plumley",
    email: "ravi@plum-yard.example",
    phone: "+44 7700 900204",
    userName: "ravi",
  },
  /** Has an account on the platform, but none for this app. */
  courier: {
    tenantId: sampleTenants.courier,
    role: "COURIER",
    displayName: "Kofi Asante",
    email: "kofi@couriers.example",
    phone: "+44 7700 900205",
    userName: "kofi",
  },
};

/** Colleagues who fill the team list and can't sign in: no password was ever set for them. */
export const sampleTeam = [
  { displayName: "Marguerite Thorncastle-Whitby", role: "RESTAURANT_RECEPTION", status: "ACTIVE" },
  { displayName: "Sipho Dube", role: "RESTAURANT_STAFF", status: "ACTIVE" },
  { displayName: "Ella Pike", role: "RESTAURANT_STAFF", status: "SUSPENDED" },
  { role: "RESTAURANT_STAFF", status: "INVITED" },
] as const;
