/*
 * Goes through the help pages and then holds a support chat whose connection is cut halfway.
 * Messages are written from both sides while the line is down, and one more after it is back. The
 * closing counts show that nothing was lost or shown twice.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { Page } from "playwright-core";
import { openApp, picture, press, signIn } from "./browser.ts";

async function write(page: Page, text: string) {
  await page.getByPlaceholder("Type a message...").fill(text);
  await press(page, "Send");
}

test("staff look an answer up, report an issue and chat, and a lost line loses no message", async (t) => {
  const { page, platform, problems, url } = await openApp(t);
  await signIn(page);
  // The tabs show that sign-in is done; leaving for another address earlier could break it off.
  await page.getByRole("tab").first().waitFor();
  await page.goto(`${url}/help`);
  await page.getByPlaceholder("Search help articles...").fill("sold-out");
  await press(page, /^Menu Management/);
  await page.getByText(/^Turn the dish off in your menu/).waitFor();
  await press(page, "Back");

  await press(page, "Report an Issue");
  await page.getByLabel("Subject").fill("The printer is silent");
  await page.getByLabel("Details").fill("Since this morning.");
  await press(page, "Send to support");
  await page.getByText("No messages yet").waitFor();
  assert.equal(platform.control.restaurant().tickets.length, 1);

  await write(page, "Hello?");
  await page.getByText(/^Hello, this is Noor/).waitFor();
  // Listening starts before the press that opens the chooser, and the promise is awaited
  // afterwards.
  const chooser = page.waitForEvent("filechooser");
  await press(page, "Attach");
  await (await chooser).setFiles({ name: "printer.png", mimeType: "image/png", buffer: picture });
  // For a moment the picked photo fades into the stored one.
  await page.getByAltText("Photo attached").first().waitFor();
  await page.getByText(/^Thank you for the picture/).waitFor();

  platform.control.dropChats();
  await page.getByText(/^Support chat is reconnecting/).waitFor();
  // Both this message and the reply below are written after the cut, so they have to arrive once
  // the app has connected again.
  platform.control.writeAsSupport("Please turn it off and on.");
  await write(page, "Done.");
  await page.getByText("Please turn it off and on.").waitFor();
  // With the notice gone, the next message tests the new connection and not the catching up.
  await page.getByText(/^Support chat is reconnecting/).waitFor({ state: "hidden" });
  platform.control.writeAsSupport("Well done!");
  await page.getByText("Well done!").waitFor();

  // A count of 0 would be a lost message, 2 one that was delivered again after reconnecting.
  for (const text of ["Hello?", "Please turn it off and on.", "Done.", "Well done!"]) {
    assert.equal(await page.getByText(text, { exact: true }).count(), 1, text);
  }
  assert.equal(await page.getByAltText("Photo attached").count(), 1);
  // The browser complains of the cut connection, which is expected here; other problems still fail
  // the test.
  const isAboutLine = (problem: string) => problem.includes("/ws/chat");
  assert.deepEqual(
    problems.filter((problem) => !isAboutLine(problem)),
    [],
  );
});
