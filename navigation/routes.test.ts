/*
 * Pins the exact addresses that the builders make, and which router call `backOrReplace` chooses.
 */
import { backOrReplace, helpChatHref, helpHref, menuItemHref, orderHref, routes } from "./routes";

// The id 0 is a real one and stays in the query, while an empty text counts as none.
test.each([
  [orderHref("A/B 1"), "/order/A%2FB%201"],
  [menuItemHref(0), "/menu/item?id=0"],
  [menuItemHref(""), "/menu/item"],
  [helpHref(""), "/help"],
  [helpHref("B-7"), "/help?orderNumber=B-7"],
  [helpChatHref("t 1", "A&2"), "/help/chat?threadKey=t+1&orderNumber=A%262"],
  [helpChatHref(null, "B-7"), "/help/chat?orderNumber=B-7"],
  [helpChatHref(), "/help/chat"],
])("%s leads to %s", (address, expected) => {
  expect(address).toBe(expected);
});

test.each([
  { canGoBack: true, calls: ["back"] },
  { canGoBack: false, calls: ["replace /account"] },
])("a screen leaves by $calls when going back is possible: $canGoBack", ({ canGoBack, calls }) => {
  // The fake router logs its calls in order, so a second, unwanted call would show up here too.
  const made: string[] = [];
  backOrReplace(
    {
      canGoBack: () => canGoBack,
      back: () => made.push("back"),
      replace: (address) => made.push(`replace ${address}`),
    },
    routes.account,
  );
  expect(made).toEqual(calls);
});
