import { test } from "node:test";
import { openPhone } from "./phone.ts";

test("staff and support write to each other", async (t) => {
  const phone = await openPhone(t);
  await phone.signIn();
  await phone.press("Settings");
  await phone.press("Help & Support");
  await phone.press("Live chat");
  await phone.type("Type a message...", "Can we change our name?");
  await phone.press("Send");
  await phone.see("Can we change our name?");
  phone.platform.control.writeAsSupport("Of course.");
  await phone.see("Of course.");
});
