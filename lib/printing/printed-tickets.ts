import { parseJson } from "@tamzo/api-client";
import { inTurn } from "@/lib/in-turn";
import { readPersisted, writePersisted } from "@/lib/storage/persisted-text";

const STORAGE_KEY = "tamzo_restaurant_printed_tickets";
/** More than a kitchen has in work at once. */
const KEPT = 200;

const oneByOne = inTurn();

async function readPrinted(): Promise<unknown[]> {
  const list: unknown = parseJson((await readPersisted(STORAGE_KEY)) ?? "");
  return Array.isArray(list) ? list : [];
}

/** Whether this device has printed the order's ticket: a dish with two of them is cooked twice. */
export const hasPrintedTicket = async (orderNumber: string) =>
  (await readPrinted()).includes(orderNumber);

export const notePrintedTicket = (orderNumber: string) =>
  oneByOne(async () => {
    const others = (await readPrinted()).filter((each) => each !== orderNumber);
    await writePersisted(STORAGE_KEY, JSON.stringify([...others, orderNumber].slice(-KEPT)));
  });
