/*
 * Checks how a read's answer and a pushed message are merged into the messages on screen, on plain
 * objects without a store or a socket.
 */
import { type ShownMessage, withLoaded, withPushed } from "./shown-messages";

const said = (body: string, fields: object = {}): ShownMessage => ({
  body,
  authorRole: "RESTAURANT_ADMIN",
  ...fields,
});

test("a read keeps what the platform didn't know yet, and nothing twice", () => {
  const known = said("Hello", { id: 1 });
  const pushed = said("Hi there", { id: 2, authorRole: "SUPPORT" });
  const withdrawn = said("Oops", { id: 3 });
  const arrived = said("Thanks", { isPending: true });
  const onItsWay = said("Bye", { isPending: true });
  const shown = [known, withdrawn, pushed, arrived, onItsWay];
  const loaded = [known, said("Thanks", { id: 4, authorRole: "restaurant_admin" })];
  // "Oops" has an id but is neither in the answer nor pushed since, so it goes. The pending
  // "Thanks" gives way to its loaded copy, although the roles differ in case, and "Bye" has no
  // copy yet and stays.
  expect(withLoaded(shown, loaded, [pushed])).toEqual([...loaded, pushed, onItsWay]);
});

test("a pushed message shows once, also when it is one's own", () => {
  const pending = said("Hello", { isPending: true });
  const own = said("Hello", { id: 7 });
  expect(withPushed([pending], own)).toEqual([own]);
  expect(withPushed([own], own)).toEqual([own]);
  const unnamed = said("Hello");
  expect(withPushed([unnamed], unnamed)).toHaveLength(2);
  expect(withPushed([pending], said("Hello", { id: 8, authorRole: "SUPPORT" }))).toHaveLength(2);
});
