import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { SuiteCard } from "../cards/suite-card";
import { useSuiteTheme } from "../theme/theme-context";
import { SuiteSkeleton, type SuiteSkeletonTone } from "./suite-skeleton";

/** For a placeholder inside a screen that draws its own header and sides already. */
export type SkeletonInScreenProps = { embedded?: boolean };

type LayoutProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** A part of a whole screen, as far from its sides as the page's content will be. */
export function BonePad({ children, gap, style }: LayoutProps & { gap?: number }) {
  const { space } = useSuiteTheme();
  return <View style={[{ paddingHorizontal: space.page, gap }, style]}>{children}</View>;
}

/** Its children at both ends. */
export function BoneEnds({ children, style }: LayoutProps) {
  return (
    <View
      style={[
        { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
        style,
      ]}
    >
      {children}
    </View>
  );
}

/** Shows that something round will come, such as a face or an icon. */
export function BoneDisc({ size, tone = "tint" }: { size: number; tone?: SuiteSkeletonTone }) {
  return <SuiteSkeleton width={size} height={size} radius={size / 2} tone={tone} />;
}

/** Lines of text, each given by its width and height. */
export function BoneLines({ sizes, style }: { sizes: [number, number][]; style?: ViewStyle }) {
  const { space } = useSuiteTheme();
  return (
    <View style={[{ gap: space[8] }, style]}>
      {sizes.map(([width, height], index) => (
        <SuiteSkeleton key={index} width={width} height={height} />
      ))}
    </View>
  );
}

export function GreetingBlock({
  title,
  subtitle,
  subtitleHeight = 16,
}: {
  title: number;
  subtitle: number;
  subtitleHeight?: number;
}) {
  const { space } = useSuiteTheme();
  return (
    <View style={{ gap: space[8] }}>
      <SuiteSkeleton width={title} height={28} tone="strong" />
      <SuiteSkeleton width={subtitle} height={subtitleHeight} />
    </View>
  );
}

type SectionHeadProps = { title: [number, number]; action?: [number, number] };

/** The widths and heights of a section's title and of the action beside it. */
export function SectionHead({ title, action }: SectionHeadProps) {
  return (
    <BoneEnds>
      <SuiteSkeleton width={title[0]} height={title[1]} />
      {action && <SuiteSkeleton width={action[0]} height={action[1]} />}
    </BoneEnds>
  );
}

export function TintedTile({ children, row = false, style }: LayoutProps & { row?: boolean }) {
  const { colors } = useSuiteTheme();
  return (
    <SuiteCard
      variant="tinted"
      padded={false}
      style={[
        { padding: 16, borderWidth: 1, borderColor: colors.border },
        row && { flexDirection: "row", alignItems: "center" },
        style,
      ]}
    >
      {children}
    </SuiteCard>
  );
}
