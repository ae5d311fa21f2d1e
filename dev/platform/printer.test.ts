/*
 * Sends ESC/POS bytes to a printer on a free local port and checks the tickets and how they are
 * drawn.
 */
import { connect } from "node:net";
import { drawTicket, startPrinter } from "./printer.ts";

test("each ticket comes out as its text alone, framed as wide as the paper", async () => {
  const tickets: string[] = [];
  const printer = await startPrinter({ port: 0, onTicket: (text) => tickets.push(text) });
  const send = (bytes: string) =>
    new Promise((resolve) => {
      const socket = connect(printer.port, "127.0.0.1", () => socket.end(bytes));
      socket.on("close", resolve);
    });
  // A reset alone prints nothing, so no ticket comes of it.
  await send("\x1b@");
  const cut = "\x1bd\x04\x1dV\x00";
  await send(`\x1b@\x1ba\x00KITCHEN\nTZ-1042 – 2 × tea\n${cut}\x1b@\x1ba\x00CUSTOMER\n${cut}`);
  await printer.close();

  // Four fed lines follow the text's own line break, which makes five.
  expect(tickets).toEqual(["KITCHEN\nTZ-1042 – 2 × tea\n\n\n\n\n", "CUSTOMER\n\n\n\n\n"]);
  expect(
    drawTicket(tickets[0] ?? "")
      .split("\n")
      .slice(1, 3),
  ).toEqual([`  │ KITCHEN${" ".repeat(25)} │`, `  │ TZ-1042 – 2 × tea${" ".repeat(15)} │`]);
  // 33 characters don't fit 32 columns, so the paper has 48, plus 2 for the margins.
  expect(drawTicket("-".repeat(33))).toContain("─".repeat(50));
});
