/*
 * Draws the row in which a message is written: an optional leading part, a growing text field and
 * a round send button. The text belongs to the caller, and focus is the one state held here.
 * Typing goes out through onChangeText and comes back as text, while the button and the keyboard's
 * submit both lead to onSend.
 */
import { type ReactNode, useState } from "react";
import { Platform, View } from "react-native";
import { PlainInput } from "../fields/plain-input";
import { SuiteSpinner } from "../motion/suite-spinner";
import { SuitePressable } from "../pressable/suite-pressable";
import { SuiteLineDrawing } from "../text/suite-line-drawing";
import { useSuiteTheme, useSuiteTypeface } from "../theme/theme-context";

type ChatComposerProps = {
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Must itself refuse blank text or a second send, as the keyboard's submit calls it without a
   * check here.
   */
  onSend: () => void;
  /**
   * Gets the height of the whole row at each layout, so also when the field grows with its text.
   */
  onHeight: (height: number) => void;
  sending: boolean;
  leading?: ReactNode;
  placeholder: string;
  accessibilityLabel: string;
  sendLabel: string;
  sendHint?: string;
  maxLength: number;
  maxFontSizeMultiplier: number;
};

export function ChatComposer(props: ChatComposerProps) {
  // What is left in input goes straight to the field: placeholder, accessibility label, maximum
  // length and font scale limit. A new prop that isn't taken out here ends up there too.
  const { text, onChangeText, onSend, onHeight, sending, leading, sendLabel, sendHint, ...input } =
    props;
  const { colors, control, fonts, radius, space, type } = useSuiteTheme();
  const face = useSuiteTypeface(fonts.body);
  const [isFocused, setFocused] = useState(false);
  // Blanks alone count as empty, so "  " leaves the send button disabled.
  const isEmpty = text.trim() === "";
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={{ flexDirection: "row", alignItems: "flex-end", gap: space[8] }}
    >
      {leading}
      <PlainInput
        {...input}
        multiline
        value={text}
        onChangeText={(next) => {
          // On Android the field stays editable during a send, so what is typed then has to be
          // dropped here.
          if (!sending) onChangeText(next);
        }}
        onSubmitEditing={onSend}
        onFocusChange={setFocused}
        // Android puts the keyboard away when a field can't be edited, and staff would have to call
        // it back for each message. There the text just stays as it is.
        editable={!sending || Platform.OS === "android"}
        accessibilityState={{ disabled: sending }}
        style={{
          flex: 1,
          minHeight: control.field,
          maxHeight: 120,
          paddingHorizontal: space[12],
          paddingVertical: space[12],
          borderWidth: isFocused ? 1.5 : 1,
          borderColor: isFocused ? colors.primary : colors.border,
          borderRadius: radius.field,
          backgroundColor: colors.card,
          color: colors.ink,
          fontFamily: face,
          fontSize: type.bodyLg.size,
          textAlignVertical: "top",
          opacity: sending ? 0.55 : 1,
        }}
      />
      <SuitePressable
        accessibilityLabel={sendLabel}
        accessibilityHint={sendHint}
        accessibilityState={{ disabled: sending || isEmpty, busy: sending }}
        haptic="light"
        onPress={onSend}
        style={{
          width: control.buttonMd,
          height: control.buttonMd,
          alignItems: "center",
          justifyContent: "center",
          borderRadius: radius.pill,
          backgroundColor: colors.primary,
          ...(isEmpty && !sending && { opacity: 0.5 }),
        }}
      >
        {sending ? (
          <SuiteSpinner size="sm" tone="onPrimary" />
        ) : (
          <ChatSendMark color={colors.onPrimary} />
        )}
      </SuitePressable>
    </View>
  );
}

/** A paper plane. */
function ChatSendMark({ color }: { color: string }) {
  // The first stroke is the fold, from the tip at 21,3 to 10,14; the second is the outline, which
  // passes through both of these points.
  const path = "M21 3 10 14M21 3l-7 18-4-7-7-4 18-7Z";
  return <SuiteLineDrawing path={path} size={20} color={color} strokeWidth={1.9} />;
}
