import { useWindowDimensions } from "react-native";

/** A limit of lines counts in letters of normal size: enlarged ones get more lines, not fewer words. */
export function useSuiteLineLimit() {
  const { fontScale } = useWindowDimensions();
  return (lines: number) => Math.ceil(lines * Math.max(1, fontScale));
}
