/*
 * Sends /dev/skeletons on to the start, without a screen of its own.
 */
import { Redirect } from "expo-router";

export default function SkeletonGalleryScreen() {
  return <Redirect href="/" />;
}
