import { useSuiteTheme } from "@tamzo/suite-ui";
import { SvgXml } from "react-native-svg";
import { recolour } from "./drawing";

export type IconProps<Name> = { name: Name; size: number; color?: string };

export function DrawnIcon({
  drawing,
  size,
  color,
}: {
  drawing: string;
  size: number;
  color?: string;
}) {
  const theme = useSuiteTheme();
  return (
    <SvgXml
      aria-hidden
      xml={recolour(drawing, color ?? theme.colors.primary)}
      width={size}
      height={size}
      // In a browser a long text beside it would squeeze it.
      style={{ flexShrink: 0 }}
    />
  );
}
