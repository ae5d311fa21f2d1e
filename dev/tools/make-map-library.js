/**
 * Makes the file that a map's page is built from: the page, the map library with its worker, and
 * the page's own scripts, escaped for their places. The app carries it as an asset: as a part of
 * its script it would add megabytes to what the phone loads at each start.
 */
const { existsSync, readdirSync, readFileSync, renameSync, writeFileSync } = require("node:fs");
const { basename, join } = require("node:path");
const { transformFileSync } = require("@babel/core");

const root = join(__dirname, "../..");
const folder = join(root, "packages/suite-ui/src/map");
const file = join(folder, "map-library.html");

const read = (...path) => readFileSync(join(...path), "utf8");
const readLibrary = (name) => read(root, "node_modules/maplibre-gl/dist", name);
const asLiteral = (text) => JSON.stringify(text).replaceAll("<", "\\u003c");

/** Of the words in brackets the app makes each map's own. */
const makePage = () => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>${readLibrary("maplibre-gl.css").replace(/<\/style/gi, "<\\/style")}</style>
<style>:root { [colours] }
${read(folder, "page/page.css")}</style>
</head>
<body>
<div id="map"></div>
<script type="module">
${pageScripts()}
load("./start").start({
  config: [configuration],
  services: [services],
  texts: {
    main: ${asLiteral(readLibrary("maplibre-gl.mjs"))},
    worker: ${asLiteral(readLibrary("maplibre-gl-worker.mjs"))},
  },
});
</script>
</body>
</html>
`;

function makeMapLibrary() {
  const page = makePage();
  // Several builds may run at once, and an untouched file keeps the bundler's cache.
  if (!existsSync(file) || readFileSync(file, "utf8") !== page) {
    writeFileSync(`${file}-${process.pid}`, page);
    renameSync(`${file}-${process.pid}`, file);
  }
  return page;
}

/** Each file becomes a function, which runs when another file first needs it. */
function pageScripts() {
  const files = readdirSync(join(folder, "page")).filter((name) => name.endsWith(".ts"));
  const modules = files.map((name) => {
    const { code } = transformFileSync(join(folder, "page", name), {
      configFile: false,
      babelrc: false,
      plugins: ["@babel/plugin-transform-typescript", "@babel/plugin-transform-modules-commonjs"],
    });
    return `"./${basename(name, ".ts")}"(exports, require) {\n${code}\n}`;
  });
  return `const files = {\n${modules.join(",\n")}\n};
const loaded = {};
function load(name) {
  if (!loaded[name]) files[name]((loaded[name] = {}), load);
  return loaded[name];
}`;
}

module.exports = { makeMapLibrary };
