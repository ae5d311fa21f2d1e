/*
 * Draws the configured markers once and from then on only moves them. Presses and drag ends leave
 * through post; new positions come in through the returned move, which finds a marker by the id it
 * was drawn under.
 */
import type { Map as LibraryMap, Marker } from "maplibre-gl";
import type { SuiteMapPageConfig } from "../page-config";
import type { Library } from "./library";
import { post } from "./post";

type PageMarker = SuiteMapPageConfig["markers"][number];

/** About a tenth of a metre: less is no movement. */
const STILL_DEGREES = 0.000001;

export function createMarkers(library: Library, map: LibraryMap, config: SuiteMapPageConfig) {
  const drawn = new Map<string, Marker>();
  // A camera picker draws no markers, so move then finds none and returns false whatever it is
  // given.
  const shown = config.cameraPicker ? [] : config.markers;

  for (const [index, marker] of shown.entries()) {
    // The current marker is centred on its position, the others stand on it with their bottom
    // edge. Without a draggableId none can be dragged, not even a marker whose own id is empty.
    const libraryMarker = new library.Marker({
      element: markerElement(marker, config.tappable),
      anchor: marker.emphasis === "current" ? "center" : "bottom",
      draggable: Boolean(config.draggableId) && config.draggableId === marker.id,
    });
    // The position has to be set before addTo, since the library places the marker as it adds it.
    libraryMarker.setLngLat(marker);
    if (marker.label) {
      const popup = new library.Popup({ offset: 18, closeButton: false });
      libraryMarker.setPopup(popup.setText(marker.label));
    }
    libraryMarker.on("dragend", () => {
      const { lat, lng } = libraryMarker.getLngLat();
      post({ type: "dragend", lat, lng });
    });
    libraryMarker.addTo(map);
    // When ids repeat, the last marker takes the entry: the earlier ones stay drawn, but move no
    // longer reaches them.
    drawn.set(marker.id || String(index), libraryMarker);
  }

  return {
    /** Says whether any of them moved. */
    move(next: readonly { id: string; lat: number; lng: number }[]) {
      // The filter also does the moving, so it has to visit each entry; some() would stop at the
      // first that moved.
      const moved = next.filter(({ id, lat, lng }) => {
        const marker = id ? drawn.get(id) : undefined;
        const now = marker?.getLngLat();
        if (!marker || !now) return false;
        // From 51.5 to 51.5000004 is still, to 51.500004 is a move. Still markers keep their drawn
        // position, so tiny steps add up until they count.
        const isStill =
          Math.abs(now.lat - lat) < STILL_DEGREES && Math.abs(now.lng - lng) < STILL_DEGREES;
        if (!isStill) marker.setLngLat({ lat, lng });
        return !isStill;
      });
      return moved.length > 0;
    },
  };
}

function markerElement({ id, label, color, emphasis }: PageMarker, tappable: boolean) {
  const element = document.createElement("div");
  element.className = `tamzo-marker tamzo-marker--${emphasis || "default"}`;
  element.style.setProperty("--pin-color", `#${color}`);
  element.setAttribute("aria-label", label || id);
  for (const part of emphasis === "current" ? ["pulse", "pin", "core"] : ["pin", "core"]) {
    const child = document.createElement("span");
    child.className = `tamzo-marker__${part}`;
    element.append(child);
  }
  if (tappable) {
    const press = () => post({ type: "press", id });
    element.setAttribute("role", "button");
    element.tabIndex = 0;
    element.addEventListener("click", press);
    // A div gets no click from the keyboard, so Enter and Space are handled here; preventDefault
    // keeps Space from scrolling the page.
    element.addEventListener("keydown", (event) => {
      if (event.key !== "Enter" && event.key !== " ") return;
      event.preventDefault();
      press();
    });
  }
  return element;
}
