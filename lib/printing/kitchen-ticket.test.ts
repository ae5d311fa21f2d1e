/*
 * Pins down the exact text of the kitchen's ticket and of the customer's copy, row by row, as
 * built from an order. The later tests take the two helpers beneath them on their own:
 * printerText, which folds text to printable ASCII, and wrapPrinterLine, which breaks it to the
 * paper's width. Expected texts end in an empty row because each ticket closes with a line break.
 */
import {
  formatCustomerCopy,
  formatKitchenTicket,
  type KitchenTicket,
  type KitchenTicketLine,
} from "./kitchen-ticket";
import { printerText, wrapPrinterLine } from "./printer-text";

const ticket: KitchenTicket = {
  orderNumber: "TZ-1042",
  fulfillmentMode: "DELIVERY",
  buyerDisplayName: "Zoë Lee",
  buyerPhone: "020 7946 0018",
  deliveryAddressLine: "1 High St",
  orderNotes: "Ring “twice” – please\n \nNo cutlery",
  scheduledLabel: "Scheduled for Wed 18:30",
  handoff: ["Contactless delivery"],
  lines: [
    {
      quantity: 2,
      title: "Large pepperoni pizza with extra cheese",
      notes: "Well done",
      modifiers: '[{"name":"Olives"},{"name":"Olives"}]',
    },
  ],
};

test("the kitchen's ticket has everything it needs, folded to what the printer knows", () => {
  // A 58 mm roll holds 32 characters: "2x Large pepperoni pizza with" takes 29, so "extra" moves
  // down. The modifiers arrive as JSON text and the repeated one prints once. The phone number is
  // left out, since this is a delivery.
  expect(formatKitchenTicket(ticket, 58).split("\n")).toEqual([
    "KITCHEN",
    "TZ-1042",
    "DELIVERY",
    "Zoe Lee",
    "1 High St",
    'Ring "twice" - please / No',
    "cutlery",
    "Scheduled for Wed 18:30",
    "Contactless delivery",
    "---",
    "2x Large pepperoni pizza with",
    "extra cheese",
    "+ Olives",
    "Well done",
    "",
  ]);
});

// Each field tries another way to start a row: a line feed, a carriage return, a Unicode line
// separator, or blanks enough to push the dish past the 48 columns. Breaks must become " / " and
// runs of blanks a single one.
test("no customer can write a dish onto the kitchen's ticket", () => {
  const dish = "2x Lamb kofta";
  const text = formatKitchenTicket(
    {
      buyerDisplayName: `Zoe\n${dish}`,
      deliveryAddressLine: `1 High St\r${dish}`,
      orderNotes: `Hot please${" ".repeat(40)}${dish}`,
      handoff: [`Diet note: none\u2028${dish}`],
      lines: [{ title: "Soup", notes: `No cream\n---\n${dish}` }],
    },
    80,
  );
  expect(text.split("\n").slice(2)).toEqual([
    `Zoe / ${dish}`,
    `1 High St / ${dish}`,
    `Hot please ${dish}`,
    `Diet note: none / ${dish}`,
    "---",
    "1x Soup",
    `No cream / --- / ${dish}`,
    "",
  ]);
});

test("a note full of blanks holds up no ticket", () => {
  const start = performance.now();
  // A pattern that starts over at each blank would take time growing with the square of their
  // number.
  expect(printerText(`No nuts${" ".repeat(100_000)}.`)).toBe("No nuts .");
  expect(performance.now() - start).toBeLessThan(1000);
});

test("the copy that goes with the bag tells nothing private", () => {
  // Phone, address, notes and hand-off stay off this copy; the name remains.
  expect(formatCustomerCopy({ ...ticket, lines: [{ sku: "TEA" }] }, 80).split("\n")).toEqual([
    "CUSTOMER",
    "TZ-1042",
    "DELIVERY",
    "Zoe Lee",
    "Scheduled for Wed 18:30",
    "---",
    "1x TEA",
    "---",
    "Thank you",
    "",
  ]);
});

// A collection shows the phone instead of the address. A hand-over code prints as its label, and a
// missing mode counts as delivery.
test.each([
  { mode: "STORE_PICKUP", address: "1 High St", shows: ["COLLECTION", "020 7946 0018"] },
  { mode: "DELIVERY", address: "meet outside", shows: ["DELIVERY", "Meet outside"] },
  { mode: undefined, address: undefined, shows: ["DELIVERY"] },
])("$mode to $address shows $shows", ({ mode, address, shows }) => {
  const { buyerPhone } = ticket;
  const text = formatKitchenTicket(
    { fulfillmentMode: mode, deliveryAddressLine: address, buyerPhone },
    80,
  );
  expect(text).toBe(["KITCHEN", ...shows, "---", ""].join("\n"));
});

// A quantity of 0 or NaN becomes 1, while 2.5 stays. The SKU is added only if the title lost
// letters and the SKU did not, so a lost emoji adds none.
test.each<[KitchenTicketLine, string]>([
  [{ quantity: 0, title: " " }, "1x Item"],
  [{ quantity: Number.NaN, title: "", sku: "SKU-9" }, "1x SKU-9"],
  [{ quantity: 2.5, title: "Rice", modifiers: "cheese" }, "2.5x Rice"],
  [{ quantity: 2, title: "شاورما دجاج", sku: "SHW-CHICKEN" }, "2x [?] (SHW-CHICKEN)"],
  [{ title: "شاورما لحم", sku: "شاورما" }, "1x [?]"],
  [{ title: "Hähnchen 🌶️", sku: "CHICKEN" }, "1x Hahnchen [?]"],
  [
    { title: "Soup", modifiers: [{ name: "خبز" }, { name: "ليمون" }, { name: "خبز" }] },
    "1x Soup\n+ [?]\n+ [?]",
  ],
])("the dish %j prints as %s", (line, row) => {
  expect(formatKitchenTicket({ lines: [line] }, 80)).toBe(`KITCHEN\nDELIVERY\n---\n${row}\n`);
});

test.each([
  ["Café Crème, Phở, Żurek, Smørrebrød", "Cafe Creme, Pho, Zurek, Smorrebrod"],
  ["Weißwurst ‹Œuf› 12″", "Weisswurst 'Oeuf' 12''"],
  ["½ chicken, 1½ naan, no. 5²", "1/2 chicken, 1 1/2 naan, no. 5 2"],
  ["Change for £20… at 60 °C", "Change for GBP20... at 60 C"],
  ["No 🥜 please 👩‍🍳", "No [?] please [?]"],
  ["2 • 3 · 4 × – “5” ‘6’", "2 | 3 | 4 x - \"5\" '6'"],
  ["\u200fRing\u00a0twice\u001b@ \nمن فضلك\t", "Ring twice@ / [?]"],
])("%j prints as %j, in characters that every printer has", (text, printed) => {
  expect(printerText(text)).toBe(printed);
});

// The first line fills all 32 characters, so the blank right after it must still count as a place
// to break.
test.each([
  ["Leave the bag at the door please thank you", ["Leave the bag at the door please", "thank you"]],
  [
    "1x Supercalifragilisticexpialidocious-platter",
    ["1x", "Supercalifragilisticexpialidocio", "us-platter"],
  ],
  ["  ", []],
])("%j breaks into lines of 32", (text, lines) => {
  expect(wrapPrinterLine(text, 32)).toEqual(lines);
});
