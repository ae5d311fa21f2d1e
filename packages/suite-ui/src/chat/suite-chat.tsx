/*
 * Puts a whole chat together: header, message list, typing line, quick replies and composer. The
 * text being written lives here unless the owner passes composerValue, and every way of sending
 * ends in the owner's onSend. New messages come back through the messages prop, and usePinnedEnd
 * then either keeps the list at its end or raises the pill. The composer reports its height, which
 * is passed on so that toasts keep clear of it.
 */
import { type ReactElement, type ReactNode, useState } from "react";
import { FlatList, type StyleProp, View, type ViewStyle } from "react-native";
import { SuiteChip } from "../cards/suite-chip";
import { useSuiteNavigationInset } from "../layout/use-suite-navigation-inset";
import { SuitePressable } from "../pressable/suite-pressable";
import { scrollingWithKeyboard } from "../screen/scrolling";
import { useKeyboardTop } from "../signals/keyboard-top";
import { SuiteEmptyState } from "../states/suite-empty-state";
import { SuiteText } from "../text/suite-text";
import { useSuiteStrings, useSuiteTheme } from "../theme/theme-context";
import { useToastObstacle } from "../toasts/use-toast-obstacle";
import { ChatBubble } from "./chat-bubble";
import { ChatComposer } from "./chat-composer";
import {
  contentOf,
  defaultFormatTimestamp,
  metaLine,
  type SuiteChatMessage,
  type SuiteChatStatus,
} from "./chat-message";
import { usePinnedEnd } from "./use-pinned-end";

export type SuiteChatProps = {
  /** The oldest first. */
  messages: SuiteChatMessage[];
  /**
   * Gets trimmed text from the composer, but a quick reply exactly as it was given.
   */
  onSend: (text: string) => void;
  sending?: boolean;
  /**
   * Also names the field for screen readers, unless composerAccessibilityLabel is given.
   */
  composerPlaceholder?: string;
  /** Given, the owner keeps the text and clears it after a send. */
  composerValue?: string;
  /**
   * Called for typing whether or not the owner keeps the text, but not when the chat clears its
   * own text after a send.
   */
  onComposerChange?: (text: string) => void;
  sendLabel?: string;
  /**
   * Each is sent at once when pressed and leaves the text in the composer alone. The texts also
   * serve as keys, so they must differ from each other.
   */
  quickReplies?: string[];
  /** Who is typing. */
  typingLabel?: string;
  emptyTitle?: string;
  emptyBody?: string;
  emptyCompact?: boolean;
  hideEmptyState?: boolean;
  /**
   * Replaces some or all of the theme's status words; a message's own statusLabel still goes
   * before both.
   */
  statusLabels?: Partial<Record<SuiteChatStatus, string>>;
  formatTimestamp?: (timestamp: string | number) => string;
  /**
   * Called for the reader's own messages too, though the bubble shows no avatar for those.
   */
  renderAvatar?: (message: SuiteChatMessage) => ReactNode;
  renderHeader?: () => ReactNode;
  /** Draws a whole row in place of the bubble. */
  renderMessage?: (message: SuiteChatMessage) => ReactElement | null;
  renderComposerLeading?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
  accessibilityLabel?: string;
  composerAccessibilityLabel?: string;
  sendAccessibilityHint?: string;
  newMessagesLabel?: string;
  maxComposerLength?: number;
  maxFontSizeMultiplier?: number;
  /**
   * Counts as true when left out; pass false where something around the chat already keeps clear
   * of the bottom inset.
   */
  includeBottomInset?: boolean;
  /** Leaves out everything that writes. */
  readOnly?: boolean;
};

export function SuiteChat(props: SuiteChatProps) {
  const { messages, onSend, sending = false, readOnly = false, typingLabel } = props;
  const { quickReplies = [], composerValue, onComposerChange } = props;
  const { composerPlaceholder = "Message", newMessagesLabel = "New messages" } = props;
  const { space } = useSuiteTheme();
  const strings = useSuiteStrings();
  const navigationInset = useSuiteNavigationInset();
  const hasKeyboard = useKeyboardTop() !== undefined;
  const [ownText, setOwnText] = useState("");
  // An empty string from the owner is still the owner's text; ownText is used just when
  // composerValue is null or undefined.
  const text = composerValue ?? ownText;
  // The string is built from id, status and text, so a message going from sending to sent counts
  // as a change, as a new one does.
  const { hasNews, showNews, listProps } = usePinnedEnd(contentOf(messages), space[32]);
  const inset = props.includeBottomInset === false ? 0 : navigationInset;
  // With the keyboard up the bottom inset is left out and a small gap is enough. The same number
  // is added to the composer's height for the toasts, so that they measure from the same bottom
  // edge.
  const roomBelow = hasKeyboard ? space[8] : inset + space[12];
  // A toast about a message that wasn't sent must not hide it.
  const reportComposer = useToastObstacle("sticky", !readOnly);

  const send = () => {
    const trimmed = text.trim();
    // The send button is disabled for blank text and during a send, but the keyboard's submit gets
    // here all the same.
    if (trimmed === "" || sending || readOnly) return;
    onSend(trimmed);
    // Runs after onSend, so the text stays if onSend throws. An owner's text is left for the owner
    // to clear.
    if (composerValue === undefined) setOwnText("");
  };

  // The later spread wins: with statusLabels of { sent: "Delivered" }, that word is used and the
  // others stay the theme's.
  const words = { ...strings, ...props.statusLabels };
  // With renderMessage given, the bubble, the meta line and renderAvatar are all passed over, and
  // a null leaves the row empty.
  const row = (message: SuiteChatMessage) =>
    props.renderMessage ? (
      props.renderMessage(message)
    ) : (
      <ChatBubble
        message={message}
        meta={metaLine(message, props.formatTimestamp ?? defaultFormatTimestamp, words)}
        avatar={props.renderAvatar?.(message)}
      />
    );

  return (
    <View style={{ flex: 1, minHeight: 0, paddingBottom: roomBelow }}>
      <View
        aria-label={props.accessibilityLabel}
        style={[{ flex: 1, minHeight: 0, gap: space[8] }, props.style]}
      >
        {props.renderHeader?.()}
        <View style={{ flex: 1, minHeight: 0 }}>
          <FlatList
            {...scrollingWithKeyboard}
            {...listProps}
            data={messages}
            extraData={[sending, text, typingLabel].join()}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => row(item)}
            scrollEnabled={props.scrollEnabled}
            contentContainerStyle={{ flexGrow: 1, gap: space[12], paddingVertical: space[8] }}
            ListEmptyComponent={
              props.hideEmptyState ? undefined : (
                <SuiteEmptyState
                  compact={props.emptyCompact}
                  title={props.emptyTitle ?? "No messages yet"}
                  body={props.emptyBody}
                />
              )
            }
          />
          {hasNews && <NewsPill label={newMessagesLabel} onPress={showNews} />}
        </View>
        {!!typingLabel && (
          <SuiteText variant="caption" tone="inkMuted" accessibilityLiveRegion="polite">
            {typingLabel}
          </SuiteText>
        )}
        {!readOnly && quickReplies.length > 0 && (
          <View style={{ flexDirection: "row", flexWrap: "wrap", gap: space[8] }}>
            {quickReplies.map((reply) => (
              <SuiteChip
                key={reply}
                label={reply}
                disabled={sending}
                onPress={() => onSend(reply)}
              />
            ))}
          </View>
        )}
        {!readOnly && (
          <ChatComposer
            text={text}
            onChangeText={(next) => {
              // The owner hears of each change in both modes, while the chat's own copy is kept up
              // just when no composerValue is given.
              onComposerChange?.(next);
              if (composerValue === undefined) setOwnText(next);
            }}
            onSend={send}
            onHeight={(height) => reportComposer(height + roomBelow + space[12])}
            sending={sending}
            leading={props.renderComposerLeading?.()}
            placeholder={composerPlaceholder}
            accessibilityLabel={props.composerAccessibilityLabel ?? composerPlaceholder}
            sendLabel={props.sendLabel ?? strings.send}
            sendHint={props.sendAccessibilityHint}
            maxLength={props.maxComposerLength ?? 2000}
            maxFontSizeMultiplier={props.maxFontSizeMultiplier ?? 2}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Floats over the lower end of the list without taking room from it. Its parent holds the list
 * alone, so it stays above the typing line and the composer.
 */
function NewsPill({ label, onPress }: { label: string; onPress: () => void }) {
  const { colors, control, radius, shadow, space } = useSuiteTheme();
  return (
    <SuitePressable
      accessibilityLabel={label}
      haptic="selection"
      onPress={onPress}
      style={[
        {
          position: "absolute",
          bottom: space[12],
          alignSelf: "center",
          justifyContent: "center",
          minHeight: control.touch,
          paddingHorizontal: space[16],
          borderRadius: radius.pill,
          backgroundColor: colors.primary,
        },
        shadow.float,
      ]}
    >
      <SuiteText variant="button" tone="onPrimary">
        {label}
      </SuiteText>
    </SuitePressable>
  );
}
