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
    return {
      type: types[ending || ".html"] ?? "application/octet-stream",
      content: await (ending === ".js" ? readScript(file, origin) : readFile(file)),
    };
  } catch {
    return undefined;
  }
}

/** Ready to be sent. A script that changes gets another name with the next build. */
const scripts = new Map<string, Buffer>();

async function readScript(file: string, origin: string) {
  const key = `${origin} ${file}`;
  const ready = scripts.get(key);
  if (ready) return ready;
  // As Latin-1 every byte stays what it is, and megabytes of script take a moment less.
  const text = (await readFile(file)).toString("latin1").replaceAll(PLACEHOLDER, origin);
  const script = Buffer.from(text, "latin1");
  scripts.set(key, script);
  return script;
}
