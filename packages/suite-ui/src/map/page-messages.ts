/*
 * Turns the text a map page posts into a call to one of the app's handlers. The text is parsed and
 * switched on its type, and ids and positions are checked before they are handed on. A type
 * without a case calls nothing.
 */
import type { SuiteMapPosition } from "./map-records";
import type { SuiteMapPageMessage, SuiteMapRouteStep } from "./page-config";

export type MapHandlers = {
  onCameraIdle?: (center: SuiteMapPosition) => void;
  onMarkerDragEnd?: (position: SuiteMapPosition) => void;
  onMarkerPress?: (id: string) => void;
  onDoublePress?: () => void;
  onRouteGuidance?: (step: SuiteMapRouteStep | null) => void;
};

export type PageHandlers = MapHandlers & { onReady: () => void; onFailure: () => void };

/** Hands on what the page said; whatever it doesn't say properly is dropped, as are callers' errors. */
export function takePageMessage(text: string, handlers: PageHandlers) {
  try {
    deliver(JSON.parse(text), handlers);
  } catch {}
}

function deliver(message: SuiteMapPageMessage, handlers: PageHandlers) {
  switch (message.type) {
    case "map-ready":
      return handlers.onReady();
    case "map-error":
      return handlers.onFailure();
    case "route-guidance":
      // A message without a step clears the guidance, just as an explicit null does.
      return handlers.onRouteGuidance?.(message.step ?? null);
    case "press":
      return message.id ? handlers.onMarkerPress?.(message.id) : undefined;
    case "doublepress":
      return handlers.onDoublePress?.();
    case "cameraidle":
      return withPosition(message, handlers.onCameraIdle);
    case "dragend":
      return withPosition(message, handlers.onMarkerDragEnd);
  }
}

function withPosition({ lat, lng }: SuiteMapPosition, tell: MapHandlers["onCameraIdle"]) {
  // Number.isFinite converts nothing, so "51.5" as a text is dropped too. The handler gets a new
  // object without the message's type.
  if (Number.isFinite(lat) && Number.isFinite(lng)) tell?.({ lat, lng });
}
