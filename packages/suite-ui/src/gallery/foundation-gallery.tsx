import { lazy, Suspense } from "react";
import type { FoundationGalleryProps } from "./gallery-screen";

/** Loaded when it is drawn: apps import this package whole, and none of them pays for it. */
const GalleryScreen = lazy(() => import("./gallery-screen"));

/** Every component with sample values, to look at them side by side. */
export function FoundationGallery(props: FoundationGalleryProps) {
  return (
    <Suspense>
      <GalleryScreen {...props} />
    </Suspense>
  );
}
