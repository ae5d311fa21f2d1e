/*
 * Draws 200 list rows of one of two kinds on demand, so that the toolkit's row can be timed
 * against the same look made of plain parts. The page starts without rows and puts its state
 * setter on the global object, where a caller outside React picks a kind, or none to clear the
 * list. Both kinds get the same props inside the same provider, which leaves the row itself as the
 * difference.
 */
import { SuiteListRow, SuiteProvider } from "@tamzo/suite-ui";
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import Svg, { Path } from "react-native-svg";

type RowProps = { title: string; subtitle: string; onPress: () => void };

/** What SuiteListRow shows, without a theme, a press effect or a variant. */
const PlainRow = ({ title, subtitle, onPress }: RowProps) => (
  <Pressable
    role="button"
    aria-label={`${title}, ${subtitle}`}
    onPress={onPress}
    style={styles.target}
  >
    <View style={styles.shadow}>
      <View style={styles.card}>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.subtitle}>{subtitle}</Text>
        </View>
        <View style={styles.end}>
          <View aria-hidden>
            <Svg width={18} height={18} viewBox="0 0 24 24" fill="none">
              <Path
                d="M9 6l6 6-6 6"
                stroke="#7A8B84"
                strokeWidth={1.9}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            </Svg>
          </View>
        </View>
      </View>
    </View>
  </Pressable>
);

type RowKind = "suite" | "plain";

declare global {
  /** Shows 200 rows of a kind, or none. */
  var showRows: (kind?: RowKind) => void;
}

/**
 * The page hands both components the same props, so another kind has to take them too.
 */
const ROWS = { suite: SuiteListRow, plain: PlainRow };
const numbers = Array.from({ length: 200 }, (_, at) => at + 1);

export default function RowsPage() {
  const [kind, setKind] = useState<RowKind>();
  useEffect(() => {
    // The setter can be called only after the first drawing, when this effect has run, so callers
    // have to wait for it.
    globalThis.showRows = setKind;
  }, []);
  // Without a kind there is no component and no row. Going from none to a kind therefore mounts
  // 200 new rows and doesn't update old ones.
  const Row = kind && ROWS[kind];
  return (
    <SuiteProvider preference="light">
      {Row &&
        numbers.map((number) => (
          <Row
            key={number}
            title={`Row ${number}`}
            subtitle="Opens something"
            onPress={() => setKind(undefined)}
          />
        ))}
    </SuiteProvider>
  );
}

/**
 * Fixed values in place of a theme's. If they drift from the look of SuiteListRow, the two kinds
 * no longer draw the same picture.
 */
const styles = StyleSheet.create({
  target: { minHeight: 44 },
  shadow: { backgroundColor: "#FFFFFF", borderRadius: 16, boxShadow: "0 4px 12px #075E4B1F" },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    overflow: "hidden",
    backgroundColor: "#FFFFFF",
    borderColor: "#DCE8E2",
    borderRadius: 16,
    borderWidth: 1,
  },
  texts: { flex: 1, gap: 2 },
  title: {
    color: "#10231C",
    fontFamily: "PlusJakartaSans_600SemiBold",
    fontSize: 16,
    lineHeight: 24,
  },
  subtitle: {
    color: "#5B6E66",
    fontFamily: "PlusJakartaSans_400Regular",
    fontSize: 12,
    lineHeight: 18,
  },
  end: { alignItems: "flex-end", maxWidth: 160 },
});
