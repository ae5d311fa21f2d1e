import { type ComponentRef, useLayoutEffect, useRef } from "react";
import { StyleSheet, Text, type TextProps } from "react-native";

/** A browser doesn't shrink a text to its lines, it only cuts it. */
export function FittingText(props: TextProps) {
  const text = useRef<ComponentRef<typeof Text>>(null);
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};
  const least = fontSize * (props.minimumFontScale ?? 0);

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    const fit = () => shrinkToFit(element, fontSize, least);
    fit();
    // In the next frame: a size that is changed while sizes are reported counts as a fault.
    const observer = new ResizeObserver(() => requestAnimationFrame(fit));
    observer.observe(element);
    return () => observer.disconnect();
  });
  return <Text {...props} ref={text} />;
}

function shrinkToFit(element: HTMLElement, largest: number, least: number) {
  const isCut = (size: number) => {
    element.style.fontSize = `${size}px`;
    // Letters may reach a little over their own line, a further line is higher than that.
    const room = element.clientHeight + size / 2;
    return element.scrollWidth > element.clientWidth || element.scrollHeight > room;
  };
  let size = largest;
  while (isCut(size) && size > least) size = Math.max(least, size - 0.5);
}
