/*
 * Checks the English texts that t gives for catalog keys on an engine without Intl.PluralRules,
 * and that its types refuse wrong calls.
 */
import type * as Module from "./";

// The phone's script engine has no plural rules.
Reflect.deleteProperty(Intl, "PluralRules");
/**
 * A plain import would be hoisted above the deletion and load the module while the built-in rules
 * still exist.
 */
const { t } = (require("./") as typeof Module).i18n;

test.each([
  [t("suite.restaurant.tabs.ordersCount", { count: 0 }), "Orders, no new orders"],
  [t("suite.restaurant.tabs.ordersCount", { count: 1 }), "Orders, 1 new order"],
  [t("suite.restaurant.tabs.ordersCount", { count: 12 }), "Orders, 12 new orders"],
  [t("suite.restaurant.reviews.reviewCount", { count: 1234 }), "1,234 reviews"],
  [
    t("suite.restaurant.ops.readyWaitingSince", { count: 2, when: "12:40" }),
    "2 orders have been ready since 12:40",
  ],
  [
    t("suite.restaurant.ops.handoffDiet", { note: "<b>no</b> nuts &amp; {x}" }),
    "Diet note: <b>no</b> nuts &amp; {x}",
  ],
  [t("suite.restaurant.earnings.phaseBadge.not_started"), "Not started"],
])("a message reads %j", (text, expected) => {
  expect(text).toBe(expected);
});

test("a misspelt key and a forgotten value do not compile", () => {
  // Type checking fails if a line under a directive compiles. The functions keep the calls from
  // running, and just the first is called: its key comes back as the text.
  const mistakes = [
    // @ts-expect-error
    () => t("common.bakc"),
    // @ts-expect-error
    () => t("suite.restaurant.ops.handoffDiet"),
    // @ts-expect-error
    () => t("suite.restaurant.ops.readyWaitingSince", { count: 2 }),
  ];
  expect(mistakes[0]?.()).toBe("common.bakc");
});
