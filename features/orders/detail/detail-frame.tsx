import { SuiteScreen, useSuiteLayout, useSuiteTheme } from "@tamzo/suite-ui";
import { type ComponentRef, type ReactNode, useRef, useState } from "react";
import { KeyboardAvoidingView, Platform, ScrollView, View } from "react-native";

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
          gap: space[8],
        }}
      >
        {children}
      </ScrollView>
      {footer}
    </>
  );
  return isEmbedded ? (
    <KeyboardAvoidingPane>{page}</KeyboardAvoidingPane>
  ) : (
    <SuiteScreen keyboard fullBleed padded={false} includeBottomInset={false}>
      {page}
    </SuiteScreen>
  );
}

/** The toolkit knows only where a view is in its parent, and the keyboard covers the window. */
function KeyboardAvoidingPane({ children }: { children: ReactNode }) {
  const pane = useRef<ComponentRef<typeof View>>(null);
  const [top, setTop] = useState(0);
  return (
    <View
      ref={pane}
      onLayout={() => pane.current?.measureInWindow((_left, y) => setTop(y))}
      style={{ flex: 1 }}
    >
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={{ flex: 1 }}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}
