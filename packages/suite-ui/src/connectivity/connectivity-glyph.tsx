/*
 * Draws one of two line icons in a single colour, each with a slash across it. Both use a 56 unit
 * grid shown at a size of 40, so a stroke of 2.4 comes out about 1.7 wide.
 */
import { Circle, Path, Svg } from "react-native-svg";

export type ConnectivityGlyphProps = { name: "cloud" | "signal"; color: string };

/** A cloud or a wireless signal, struck through. */
export function ConnectivityGlyph({ name, color }: ConnectivityGlyphProps) {
  // Spread first on each path, so that the slash can set its own strokeWidth of 2.8 after it. The
  // const keeps "round" a literal type, which the line cap and join props ask for.
  const stroke = {
    stroke: color,
    strokeWidth: 2.4,
    strokeLinecap: "round",
    strokeLinejoin: "round",
  } as const;
  return (
    <Svg width={40} height={40} viewBox="0 0 56 56" fill="none">
      {name === "cloud" ? (
        <>
          <Path
            {...stroke}
            d="M18.2 39.5H40.5A10 10 0 0 0 41.7 19.6A15 15 0 0 0 14 17.9A11 11 0 0 0 18.2 39.5Z"
          />
          <Path {...stroke} strokeWidth={2.8} d="M14 14L42 42" />
        </>
      ) : (
        <>
          <Path {...stroke} d="M9.5 21.5A28.2 28.2 0 0 1 28 14.6C35 14.6 41.4 17.2 46.5 21.5" />
          <Path {...stroke} d="M16 28.7A18.4 18.4 0 0 1 28 24.3C32.6 24.3 36.7 25.9 40 28.7" />
          <Path {...stroke} d="M22.4 36A8.8 8.8 0 0 1 33.6 36" />
          <Circle cx={28} cy={42} r={2.4} fill={color} />
          <Path {...stroke} strokeWidth={2.8} d="M12 12L44 44" />
        </>
      )}
    </Svg>
  );
}
