import { readFile } from "node:fs/promises";
import { extname, resolve, sep } from "node:path";

/** Stands in the built app for the platform's address, so that it can be served from any port. */
const PLACEHOLDER = "http://tamzo-platform.invalid";

const types: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json",
  ".map": "application/json",
  ".svg": "image/svg+xml",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".webp": "image/webp",
  ".ico": "image/x-icon",
  ".ttf": "font/ttf",
  ".woff2": "font/woff2",
  ".mp3": "audio/mpeg",
  ".wav": "audio/wav",
};

/** A file of the built app. Addresses without a file ending are the app's own screens. */
export async function readWebFile(webRoot: string, path: string, origin: string) {
  const root = resolve(webRoot);
  const ending = extname(path);
  try {
    const file = resolve(root, `.${ending ? decodeURIComponent(path) : "/index.html"}`);
    if (!file.startsWith(root + sep)) return undefined;
    const content = await readFile(file);
    return {
      type: types[ending || ".html"] ?? "application/octet-stream",
      content: ending === ".js" ? withOrigin(content, origin) : content,
    };
  } catch {
    return undefined;
  }
}

/** As Latin-1 every byte stays what it is, and megabytes of script take a moment less. */
const withOrigin = (script: Buffer, origin: string) =>
  Buffer.from(script.toString("latin1").replaceAll(PLACEHOLDER, origin), "latin1");
