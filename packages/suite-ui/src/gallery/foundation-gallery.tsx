import { lazy, Suspense } from "react";

export type FoundationGalleryProps = {
  title: string;
  subtitle: string;
  /** The currency of the sample amounts, such as "GBP". */
  sampleCurrency: string;
  onBack: () => void;
  /** The button is drawn only with both a label and a handler. */
  skeletonActionLabel?: string;
  onOpenSkeletons?: () => void;
};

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
