import { useState } from "react";

/** The newest value that there was: what closes goes on showing it until it is gone. */
export function useLastGiven<Value>(value: Value | undefined): Value | undefined {
  const [last, setLast] = useState(value);
  if (value !== undefined && value !== last) setLast(value);
  return value ?? last;
}
