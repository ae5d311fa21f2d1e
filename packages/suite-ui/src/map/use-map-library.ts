import { useEffect, useState } from "react";
import { readMapLibrary } from "./read-map-library";

/** Read once for all maps; after a failure the next map tries again. */
let reading: Promise<string> | undefined;

function read() {
  reading ??= readMapLibrary();
  return reading;
}

/** None until it is read, and none when it can't be. */
export function useMapLibrary(): string | undefined {
  const [library, setLibrary] = useState<string>();
  useEffect(() => {
    read().then(setLibrary, () => {
      reading = undefined;
    });
  }, []);
  return library;
}
