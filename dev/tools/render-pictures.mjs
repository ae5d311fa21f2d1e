/** Draws the app's pictures from the SVG files beside them: node dev/tools/render-pictures.mjs */
import { readFileSync, writeFileSync } from "node:fs";
import { chromium } from "playwright-core";
import { findChromium } from "./find-chromium.mjs";

const brand = "packages/suite-ui/src/assets/brand";
/**
 * An entry holds the path without its ending, the format, and the width and height in pixels. The
 * path names both the SVG that is read and the picture written beside it.
 */
const pictures = [
  [`${brand}/tamzo-icon`, "png", 704, 608],
  [`${brand}/tamzo-icon-white`, "png", 704, 608],
  [`${brand}/tamzo-lockup-on-light`, "png", 1542, 646],
  [`${brand}/tamzo-lockup-on-dark`, "png", 1542, 646],
  ["assets/icon", "png", 1024, 1024],
  ["assets/adaptive-icon", "png", 1024, 1024],
  ["assets/splash", "png", 1024, 1024],
  ["assets/notification", "png", 96, 96],
  ["assets/settings/banner", "webp", 1440, 600],
];

const font = readFileSync(
  "node_modules/@expo-google-fonts/plus-jakarta-sans/800ExtraBold/PlusJakartaSans_800ExtraBold.ttf",
).toString("base64");
/**
 * An SVG shown as an image may load nothing from outside itself, so the font has to travel inside
 * it as a data address.
 */
const fontStyle = `<style>@font-face { font-family: "Plus Jakarta Sans"; font-weight: 800; src: url(data:font/ttf;base64,${font}) }</style>`;

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
for (const [name, format, width, height] of pictures) {
  // Only the first `>` is replaced, so the style lands just inside the root element as long as the
  // file opens with its svg tag.
  const svg = readFileSync(`${name}.svg`, "utf8").replace(">", `>${fontStyle}`);
  // The function runs inside the browser page and sees none of this script's variables; what it
  // needs goes in as the array.
  const data = await page.evaluate(
    async ([source, type, canvasWidth, canvasHeight]) => {
      const image = new Image(canvasWidth, canvasHeight);
      image.src = `data:image/svg+xml,${encodeURIComponent(source)}`;
      await image.decode();
      const canvas = document.createElement("canvas");
      canvas.width = canvasWidth;
      canvas.height = canvasHeight;
      canvas.getContext("2d").drawImage(image, 0, 0, canvasWidth, canvasHeight);
      // The 0.9 is the quality for webp; png ignores it. The split drops the head of the data
      // address and leaves the base64 text.
      return canvas.toDataURL(type, 0.9).split(",")[1];
    },
    [svg, `image/${format}`, width, height],
  );
  writeFileSync(`${name}.${format}`, Buffer.from(data, "base64"));
}
await browser.close();
