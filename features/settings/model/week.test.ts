/*
 * Checks that malformed opening hours still give all seven days and no error.
 */
import type { StoreHours } from "@tamzo/api-client";
import { weekOf } from "./week";

test.each([{ items: [] }, [null]])("hours that come as %j are a week without hours", (answer) => {
  expect(weekOf(answer as unknown as StoreHours[], undefined)).toHaveLength(7);
});
