/*
 * Draws one message of the thread as a bubble, at the right for one's own and at the left for
 * others, with the time below. A text that chatImageUrl takes for a picture's address is shown as
 * the image itself. The time is formatted with the market's locale and time zone, not with the
 * device's.
 */
import { type SuiteChatMessage, SuiteImage, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { View } from "react-native";
import { useMarketSnapshot } from "@/lib/branch/market";
import { useTranslation } from "@/lib/i18n";
import { formatMessageTime } from "../message-display";
import { chatImageUrl } from "./chat-media";

/** A message or picture on its author's side, with the time below. */
export function ChatRow({ message }: { message: SuiteChatMessage }) {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  const locale = useMarketSnapshot((market) => market.locale);
  const timeZone = useMarketSnapshot((market) => market.timezone);
  const { text, senderIsSelf: isOwn, senderRole, timestamp } = message;
  const picture = chatImageUrl(text);
  // When this is empty, the line below the bubble and its part of the spoken label are both left
  // out.
  const time = formatMessageTime(timestamp, locale, timeZone);
  const side = isOwn ? "flex-end" : "flex-start";
  // A text row is read out as one element: role "Support", text "Hello" and time "10:15" give
  // "Support. Hello. 10:15", and one's own message leaves out the role. A row with a picture isn't
  // one element, so the image's label is read instead of a long address.
  return (
    <View
      // A picture names itself.
      accessible={!picture}
      accessibilityLabel={[!isOwn && senderRole, text, time].filter(Boolean).join(". ")}
      style={{ alignItems: side, gap: space[4] }}
    >
      {!isOwn && !picture && !!senderRole && (
        <SuiteText variant="caption" tone="inkMuted" numberOfLines={2}>
          {senderRole}
        </SuiteText>
      )}
      <View
        style={{
          maxWidth: "78%",
          padding: picture ? space[4] : undefined,
          paddingHorizontal: picture ? undefined : space[12],
          paddingVertical: picture ? undefined : space[8],
          borderRadius: radius.xl,
          [isOwn ? "borderBottomRightRadius" : "borderBottomLeftRadius"]: radius.sm,
          borderWidth: isOwn ? 0 : 1,
          borderColor: colors.border,
          backgroundColor: isOwn ? colors.primary : picture ? colors.primarySurface : colors.card,
        }}
      >
        {picture ? (
          <SuiteImage
            source={picture}
            radius="md"
            accessibilityLabel={t("suite.restaurant.chat.photoAttached")}
            style={{ width: 240, maxWidth: "100%", aspectRatio: 10 / 7 }}
          />
        ) : (
          <SuiteText tone={isOwn ? "onPrimary" : "ink"}>{text}</SuiteText>
        )}
      </View>
      {time !== "" && (
        <SuiteText variant="caption" tone="inkSubtle">
          {time}
        </SuiteText>
      )}
    </View>
  );
}
