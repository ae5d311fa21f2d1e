/*
 * Builds one page, a scrolling part with an optional footer, and puts it into one of two wrappers.
 * The footer is a sibling of the ScrollView and not its child, so it doesn't scroll away, and the
 * wrapper deals with the keyboard for both.
 */
import { SuiteKeyboardPane, SuiteScreen, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import type { ReactNode } from "react";
import { Platform, ScrollView } from "react-native";

type DetailFrameProps = {
  isEmbedded: boolean;
  /** What stays in view below the scrolling part. */
  footer?: ReactNode;
  children: ReactNode;
};

/** The scrolling page of an order: a screen of its own, or one half of a tablet's. */
export function DetailFrame({ isEmbedded, footer, children }: DetailFrameProps) {
  const { overlayMaxWidth, pageGutter } = useSuiteLayout();
  const { space } = useSuiteTheme();
  const page = (
    <>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={Platform.OS === "web" ? "none" : "on-drag"}
        style={{ flex: 1 }}
        contentContainerStyle={{
          flexGrow: 1,
          alignSelf: "center",
          width: "100%",
          maxWidth: isEmbedded ? 760 : overlayMaxWidth,
          paddingHorizontal: isEmbedded ? 0 : pageGutter,
          paddingBottom: space[24],
          gap: space[16],
        }}
      >
        {children}
      </ScrollView>
      {footer}
    </>
  );
  // Embedded, the page has no gutter of its own and grows to 760 at most. Alone, it brings
  // pageGutter itself, because SuiteScreen is told not to pad; changing one side without the other
  // would double the margin or lose it.
  return isEmbedded ? (
    <SuiteKeyboardPane>{page}</SuiteKeyboardPane>
  ) : (
    <SuiteScreen keyboard fullBleed padded={false} includeBottomInset={false}>
      {page}
    </SuiteScreen>
  );
}
