/*
 * Draws nothing of its own: whoever opens /dev/foundation is sent to the start.
 */
import { Redirect } from "expo-router";

export default function FoundationScreen() {
  return <Redirect href="/" />;
}
