/*
 * Turns touches on a map picture into a shift and a zoom of its children. The touch object writes
 * to a shared value, and the animated style follows it without a React render.
 */
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { useSuiteReduceMotion } from "../signals/reduce-motion";
import { createMapTouch, type MapTouchOptions, type PictureShift } from "./map-touch";

export type SuiteStaticGestureMapProps = MapTouchOptions & { children?: ReactNode };

/** Lets a map picture be moved and zoomed: the owner draws the picture of each new viewport. */
export function SuiteStaticGestureMap({ children, ...options }: SuiteStaticGestureMapProps) {
  const isStill = useSuiteReduceMotion();
  const shift = useSharedValue<PictureShift>({ x: 0, y: 0, scale: 1 });
  // The scale stands last, so it doesn't stretch the shift: x 10 at scale 2 still moves the
  // picture by 10.
  const shifted = useAnimatedStyle(() => {
    const { x, y, scale } = shift.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });
  const [touch] = useState(() => createMapTouch(shift));
  // Without a dependency list this runs after each render, so the one touch object gets the latest
  // options.
  useEffect(() => touch.update({ ...options, isStill }));
  return (
    <View style={[StyleSheet.absoluteFill, { overflow: "hidden" }]} {...touch.panHandlers}>
      <Animated.View style={[StyleSheet.absoluteFill, { pointerEvents: "none" }, shifted]}>
        {children}
      </Animated.View>
    </View>
  );
}
