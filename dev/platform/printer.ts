import { type AddressInfo, createServer, type Socket } from "node:net";

export type PrinterOptions = {
  /** 0 takes any free port. */
  port: number;
  host?: string;
  /** Gets each ticket when it is cut off or its sender leaves, and the bytes that made it. */
  onTicket: (text: string, bytes: Uint8Array) => void;
};

const ESC = 0x1b;
const GS = 0x1d;
const CUT = "\x1dV\0";

/** A receipt printer: a TCP port that takes ESC/POS bytes. */
export async function startPrinter({ port, host = "127.0.0.1", onTicket }: PrinterOptions) {
  const senders = new Set<Socket>();
  const server = createServer((socket) => {
    senders.add(socket);
    let paper = Buffer.alloc(0);
    const tearOffAt = (end: number) => {
      const bytes = paper.subarray(0, end);
      paper = paper.subarray(end);
      const text = printedText(bytes);
      if (text.trim() !== "") onTicket(text, bytes);
    };
    socket.on("data", (chunk: Uint8Array) => {
      paper = Buffer.concat([paper, chunk]);
      while (paper.includes(CUT)) tearOffAt(paper.indexOf(CUT) + CUT.length);
    });
    // A sender that breaks off leaves half a ticket, as on paper.
    socket.on("error", () => {});
    socket.on("close", () => {
      senders.delete(socket);
      tearOffAt(paper.length);
    });
  });
  await new Promise<void>((resolve, reject) => {
    server.once("error", (error: NodeJS.ErrnoException) => {
      const isBusy = error.code === "EADDRINUSE";
      reject(isBusy ? new Error(`Port ${port} is in use, so no receipt printer runs.`) : error);
    });
    server.listen(port, host, resolve);
  });
  return {
    port: (server.address() as AddressInfo).port,
    /** Switches the printer off, in the middle of a ticket if need be. */
    close() {
      const closed = new Promise<void>((resolve) => server.close(() => resolve()));
      for (const socket of senders) socket.destroy();
      return closed;
    },
  };
}

/** What ends up on the paper: the text between the commands, and the lines that were fed. */
function printedText(bytes: Uint8Array) {
  const printed: number[] = [];
  for (let place = 0; place < bytes.length; place += 1) {
    const byte = bytes[place] ?? 0;
    const command = String.fromCharCode(bytes[place + 1] ?? 0);
    if (byte === ESC && command === "@") {
      place += 1;
    } else if (byte === ESC && command === "d") {
      printed.push(...new Array(bytes[place + 2] ?? 0).fill(0x0a));
      place += 2;
    } else if (byte === ESC || byte === GS) {
      // Alignment and cut: one byte of detail, nothing printed.
      place += 2;
    } else {
      printed.push(byte);
    }
  }
  return Buffer.from(printed).toString();
}

/** A ticket with its edges, as wide as the paper that its longest line needs. */
export function drawTicket(text: string) {
  const lines = text.trimEnd().split("\n");
  const columns = lines.every((line) => line.length <= 32) ? 32 : 48;
  return [
    `  ╭${"─".repeat(columns + 2)}╮`,
    ...lines.map((line) => `  │ ${line.padEnd(columns)} │`),
    `  ╰${"╴ ".repeat((columns + 2) / 2)}╯`,
  ].join("\n");
}
