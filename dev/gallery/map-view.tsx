/*
 * Tries out the interactive map twice and the static picture once, all around the same restaurant.
 * In the first map a dragged marker or a press ends up in state and in the line of text below it;
 * in the second the camera's resting place does. Picture serves as the fallback of both maps and
 * also stands on its own at the end, each time with its own viewport.
 */
import { mapboxStaticImageUrl } from "@tamzo/api-client";
import { SuiteImage, SuiteScreen, SuiteText, useSuiteTheme } from "@tamzo/suite-ui";
import { SuiteMapboxMap, SuiteMapCenterPin, SuiteStaticGestureMap } from "@tamzo/suite-ui/map";
import { useState } from "react";
import { View } from "react-native";

/**
 * This one point is the destination marker, the centre of the 1 km area, the first reading of the
 * centre pin and the centre of the static picture.
 */
const restaurant = { lat: 51.5048, lng: -0.0213 };
const HEIGHT = 340;

/** The map in its two uses: what is around a place, and where a place is. */
export function MapView() {
  const { colors } = useSuiteTheme();
  const [guest, setGuest] = useState({ lat: 51.512, lng: -0.041 });
  // Starts at the restaurant so the text has a position before the camera first comes to rest. The
  // marker keeps its place while this value follows the camera.
  const [middle, setMiddle] = useState(restaurant);
  const [said, setSaid] = useState("Drag the round pin, or press one.");
  // Four decimals with zeros kept: the guest's first position reads "51.5120, -0.0410".
  const written = ({ lat, lng }: typeof guest) => `${lat.toFixed(4)}, ${lng.toFixed(4)}`;
  return (
    <SuiteScreen scroll contentStyle={{ gap: 16, paddingVertical: 16 }}>
      <SuiteText variant="heading">Around a place</SuiteText>
      <SuiteMapboxMap
        height={HEIGHT}
        accessibilityLabel="Around a place"
        controls
        route
        markers={[
          { id: "restaurant", label: "Restaurant", emphasis: "destination", ...restaurant },
          { id: "guest", label: "Guest", emphasis: "current", color: colors.gold, ...guest },
        ]}
        areas={[{ id: "near", radiusKm: 1, ...restaurant }]}
        draggableMarkerId="guest"
        onMarkerDragEnd={(position) => {
          // The marker's position comes from this state, so the drop has to be stored or the next
          // render would pass the old place again.
          setGuest(position);
          setSaid(`The guest is at ${written(position)}.`);
        }}
        onMarkerPress={(id) => setSaid(`Pressed: ${id}`)}
        fallback={<Picture />}
      />
      <SuiteText>{said}</SuiteText>
      <SuiteText variant="heading">Where a place is</SuiteText>
      <SuiteMapboxMap
        height={HEIGHT}
        accessibilityLabel="Where a place is"
        markers={[{ id: "middle", ...restaurant }]}
        onCameraIdle={setMiddle}
        fallback={<Picture />}
      >
        <SuiteMapCenterPin />
      </SuiteMapboxMap>
      <SuiteText>{`The pin is at ${written(middle)}.`}</SuiteText>
      <SuiteText variant="heading">Without a web view</SuiteText>
      <Picture />
    </SuiteScreen>
  );
}

function Picture() {
  const { colors } = useSuiteTheme();
  // The picture's address is built from this viewport on each render. A gesture that reports a new
  // one therefore leads to a new image, with no other step between.
  const [viewport, setViewport] = useState({ center: restaurant, zoom: 15.5 });
  const picture = mapboxStaticImageUrl(null, [restaurant], {
    ...viewport,
    width: 900,
    height: HEIGHT,
  });
  return (
    <View style={{ height: HEIGHT, backgroundColor: colors.skeletonMap }}>
      <SuiteStaticGestureMap viewport={viewport} onViewportChange={setViewport}>
        <SuiteImage source={picture} style={{ width: "100%", height: "100%" }} />
      </SuiteStaticGestureMap>
    </View>
  );
}
