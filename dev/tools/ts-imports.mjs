/**
 * Lets plain Node run the project's TypeScript, whose imports name no file ending:
 * node --import ./dev/tools/ts-imports.mjs FILE
 */
import { existsSync, statSync } from "node:fs";
import { registerHooks } from "node:module";
import { fileURLToPath, pathToFileURL } from "node:url";

const root = fileURLToPath(new URL("../..", import.meta.url));
const endings = ["", ".ts", ".tsx", "/index.ts", "/index.tsx"];

registerHooks({
  resolve(name, context, next) {
    const target = name.startsWith("@/")
      ? `${root}${name.slice(2)}`
      : name.startsWith(".") && context.parentURL
        ? fileURLToPath(new URL(name, context.parentURL))
        : undefined;
    const file = endings
      .map((ending) => `${target}${ending}`)
      .find((path) => target && existsSync(path) && statSync(path).isFile());
    return next(file ? pathToFileURL(file).href : name, context);
  },
});
