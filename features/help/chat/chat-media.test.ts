/*
 * Checks which messages chatImageUrl takes for a picture: web addresses with a picture's ending or
 * a /media/ path, but no other files, other schemes or addresses within a sentence.
 */
import { API_BASE } from "@/lib/env";
import { chatImageUrl } from "./chat-media";

test.each([
  [" /api/v1/media/17 ", `${API_BASE}/api/v1/media/17`],
  ["https://cdn.example/dish.PNG?w=2", "https://cdn.example/dish.PNG?w=2"],
  ["HTTP://cdn.example/media/17", "HTTP://cdn.example/media/17"],
  ["https://cdn.example/menu.pdf", undefined],
  ["https://cdn.example/dish.png.zip", undefined],
  ["see https://cdn.example/dish.png", undefined],
  ["ftp://cdn.example/dish.png", undefined],
  ["dish.png", undefined],
  ["", undefined],
])("the message %j is the picture %s", (message, address) => {
  expect(chatImageUrl(message)).toBe(address);
});
