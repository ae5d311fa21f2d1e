/*
 * Draws one chat message as a bubble with the sender above and the meta line below. Whether the
 * message is the reader's own decides the side, the colours, the squarer corner and whether avatar
 * and sender show. A screen reader meets the whole row as one text.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { SuiteText } from "../text/suite-text";
import { useSuiteTheme } from "../theme/theme-context";
import type { SuiteChatMessage } from "./chat-message";

type ChatBubbleProps = { message: SuiteChatMessage; meta: string; avatar?: ReactNode };

export function ChatBubble({ message, meta, avatar }: ChatBubbleProps) {
  const { colors, radius, space } = useSuiteTheme();
  // A message that doesn't say whose it is counts as someone else's.
  const { text, senderIsSelf: isOwn = false, senderName, senderRole, status } = message;
  // "Mina" and "Cook" give "Mina · Cook"; with one of them missing there is no dot, and with both
  // missing the line is left out. The spoken label takes just one, the name before the role.
  const sender = [senderName, senderRole].filter(Boolean).join(" · ");
  const side = isOwn ? "flex-end" : "flex-start";
  return (
    <View
      accessible
      accessibilityRole="text"
      accessibilityLabel={[senderName || senderRole, text, meta].filter(Boolean).join(". ")}
      style={{ flexDirection: "row", alignItems: "flex-end", justifyContent: side, gap: space[8] }}
    >
      {!isOwn && avatar}
      <View style={{ maxWidth: "78%", alignItems: side, gap: space[4] }}>
        {!isOwn && sender !== "" && (
          <SuiteText variant="caption" tone="inkMuted">
            {sender}
          </SuiteText>
        )}
        <View
          style={{
            paddingHorizontal: space[12],
            paddingVertical: space[8],
            borderRadius: radius.xl,
            [isOwn ? "borderBottomRightRadius" : "borderBottomLeftRadius"]: radius.sm,
            borderWidth: isOwn ? 0 : 1,
            borderColor: colors.border,
            backgroundColor: isOwn ? colors.primary : colors.card,
          }}
        >
          <SuiteText tone={isOwn ? "onPrimary" : "ink"}>{text}</SuiteText>
        </View>
        {meta !== "" && (
          <SuiteText variant="caption" tone={status === "failed" ? "danger" : "inkSubtle"}>
            {meta}
          </SuiteText>
        )}
      </View>
    </View>
  );
}
