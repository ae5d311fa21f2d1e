/*
 * Runs a chat on local state: three sample messages to begin with, and every text sent is appended
 * to them. Nothing leaves the component, so a new message gets no delivery status.
 */
import { useState } from "react";
import { View } from "react-native";
import type { SuiteChatMessage } from "../chat/chat-message";
import { SuiteChat } from "../chat/suite-chat";

const SAMPLES: SuiteChatMessage[] = [
  {
    id: "1",
    text: "Good evening! How can we help?",
    senderName: "Mina",
    senderRole: "Support",
    timestamp: "2026-05-08T18:04:00",
  },
  {
    id: "2",
    text: "The courier for TZ-1042 has been waiting outside for ten minutes.",
    senderIsSelf: true,
    timestamp: "2026-05-08T18:05:00",
    status: "sent",
  },
  { id: "3", text: "The food gets cold.", senderIsSelf: true, status: "failed" },
];

export function Chat() {
  const [messages, setMessages] = useState(SAMPLES);
  const send = (text: string) => {
    // The list only grows, so its length plus one is a free id: the three samples use 1 to 3, and
    // the first text sent becomes "4". Removing messages would break this.
    const id = String(messages.length + 1);
    setMessages([...messages, { id, text, senderIsSelf: true, timestamp: Date.now() }]);
  };
  return (
    <View style={{ height: 420 }}>
      <SuiteChat
        messages={messages}
        onSend={send}
        typingLabel="Mina is typing"
        quickReplies={["Thank you", "Please call me"]}
        includeBottomInset={false}
      />
    </View>
  );
}
