import { type ComponentRef, useLayoutEffect, useRef } from "react";
import { StyleSheet, Text, type TextProps } from "react-native";

/** A browser doesn't shrink a text to its lines, it only cuts it. */
export function FittingText(props: TextProps) {
  const text = useRef<ComponentRef<typeof Text>>(null);
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};
  const least = fontSize * (props.minimumFontScale ?? 0);

  useLayoutEffect(() => keepFitting(text.current as unknown as HTMLElement, fontSize, least));
  return <Text {...props} ref={text} />;
}

/**
 * Looks at the text when the browser reports its size, which it does before it first paints it. To
 * ask any earlier would make it lay out the whole page once for each text.
 */
function keepFitting(element: HTMLElement, largest: number, least: number) {
  let shrunkWidth: number | undefined;
  let nextFrame = 0;
  const observer = new ResizeObserver(() => {
    const fits =
      shrunkWidth === undefined ? !isCut(element, largest) : widthOf(element) === shrunkWidth;
    if (fits) return;
    // A watched size that changes while sizes are reported counts as a fault.
    observer.disconnect();
    shrinkToFit(element, largest, least);
    shrunkWidth = widthOf(element);
    nextFrame = requestAnimationFrame(() => observer.observe(element));
  });
  element.style.fontSize = `${largest}px`;
  observer.observe(element);
  return () => {
    cancelAnimationFrame(nextFrame);
    observer.disconnect();
  };
}

function shrinkToFit(element: HTMLElement, largest: number, least: number) {
  let size = largest;
  element.style.fontSize = `${size}px`;
  while (isCut(element, size) && size > least) {
    size = Math.max(least, size - 0.5);
    element.style.fontSize = `${size}px`;
  }
}

function isCut(element: HTMLElement, fontSize: number) {
  // Letters may reach a little over their own line, a further line is higher than that.
  const room = element.clientHeight + fontSize / 2;
  const words = document.createRange();
  words.selectNodeContents(element);
  return widthOf(words) > widthOf(element) + ROUNDING || element.scrollHeight > room;
}

/** What a browser may be off by when it measures the same width twice, in pixels. */
const ROUNDING = 0.05;

/** To the fraction of a pixel: the last digit of a sum is cut off for less than half of one. */
const widthOf = (part: HTMLElement | Range) => part.getBoundingClientRect().width;
