/**
 * Runs every check and test, or with --quick those for every few minutes; given a file of dev/phone
 * or dev/road, that one alone. The last line counts.
 */
import { cpSync, mkdirSync, readFileSync, rmSync, symlinkSync } from "node:fs";
import { join } from "node:path";
import { buildForAndroid, compileForAndroid } from "./tools/android-build.mjs";
import { root, setUp } from "./tools/setup.mjs";
import { buildForBrowser, run } from "./tools/web-build.mjs";

const wishes = process.argv.slice(2);
const quick = wishes.includes("--quick");
const file = wishes.find((wish) => /^(\.\/)?dev\/(phone|road)\//.test(wish));
const cache = join(root, ".cache");

/** A check that passes or fails as a whole. */
const check = async (work) => {
  const { code, output } = await work;
  return { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1, output };
};

async function unitTests() {
  const report = join(cache, "unit-tests.json");
  rmSync(report, { force: true });
  // Whole evenings take a while to play.
  const wanted = quick ? "'^(?!.*evening)'" : "";
  const { code, output } = await run(`jest --json --outputFile="${report}" ${wanted}`);
  const json = JSON.parse(readFileSync(report, "utf8"));
  const broken = json.numRuntimeErrorTestSuites;
  const failed = json.numFailedTests + broken;
  return {
    passed: json.numPassedTests,
    failed: code === 0 ? failed : Math.max(failed, 1),
    output: output.replace(/^\{"numFailedTestSuites.*$/m, ""),
  };
}

/** Either build keeps but a core or two busy, so they go side by side. */
let bundling;

function browserBundle() {
  bundling = check(buildForAndroid());
  return check(buildForBrowser());
}

/** The compiler keeps one core busy for half a minute: the next steps don't wait for it. */
let compiling;

async function androidBundle() {
  const bundle = await bundling;
  compiling = check(compileForAndroid());
  return bundle;
}

async function browserRoad(files) {
  const { findChromium } = await import("./tools/find-chromium.mjs");
  process.env.CHROMIUM = findChromium();
  return nodeTests(files);
}

async function nodeTests(files) {
  const { code, output } = await run(`node --test --test-reporter=tap '${files}'`);
  const count = (word) => Number(output.match(new RegExp(`^# ${word} (\\d+)`, "m"))?.[1] ?? 0);
  return { passed: count("pass"), failed: code === 0 ? 0 : Math.max(count("fail"), 1), output };
}

/** The native project is made from a copy, so that no android folder is left in this one. */
function nativeProject() {
  const folder = join(cache, "native-project");
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const name of ["package.json", "app.json", "app.config.js", "assets"]) {
    cpSync(join(root, name), join(folder, name), { recursive: true });
  }
  symlinkSync(join(root, "node_modules"), join(folder, "node_modules"));
  return run(`expo prebuild -p android --no-install "${folder}"`, { env: { CI: "1" } });
}

const onPhone = (files) => ["the app on a phone's script engine", () => nodeTests(files)];
const inBrowser = (files) => ["the app in a browser", () => browserRoad(files)];
const nativeProjectStep = ["native project", () => check(nativeProject())];

/** One file with just what it runs on. */
function stepsFor(file) {
  if (file.includes("dev/road/")) {
    return [["browser bundle", () => check(buildForBrowser())], inBrowser(file)];
  }
  const isOfNativeProject = file.endsWith("native-project.test.ts");
  return [
    isOfNativeProject ? nativeProjectStep : ["Android bundle", () => check(buildForAndroid())],
    onPhone(file),
  ];
}

const checks = [
  ["types", () => check(run("tsc --noEmit"))],
  ["lint and format", () => check(run("biome check --error-on-warnings"))],
  ["message types", () => check(run("node dev/tools/make-message-types.mjs --check"))],
  ["unit and component tests", unitTests],
];
const buildsAndRoads = [
  ["browser bundle", browserBundle],
  ["Android bundle", androidBundle],
  nativeProjectStep,
  onPhone("dev/phone/*.test.ts"),
  ["Android bytecode", async () => compiling],
  inBrowser("dev/road/*.test.ts"),
];
const steps = file ? stepsFor(file) : quick ? checks : [...checks, ...buildsAndRoads];

const total = { passed: 0, failed: 0 };
try {
  setUp();
  mkdirSync(cache, { recursive: true });
  for (const [name, work] of steps) {
    // Some take minutes, and a silent terminal looks as if they hung.
    console.log(`..  ${name}`);
    const start = Date.now();
    const { passed, failed, output } = await work().catch((error) => ({
      passed: 0,
      failed: 1,
      output: String(error?.stack ?? error),
    }));
    total.passed += passed;
    total.failed += failed;
    if (failed > 0) console.log(`\n${output.trim()}\n`);
    const seconds = ((Date.now() - start) / 1000).toFixed(1);
    console.log(`${failed > 0 ? "FAILED" : "ok"}  ${name} (${passed} passed, ${seconds} s)`);
  }
} catch (error) {
  console.log(error.message);
  total.failed += 1;
}
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed > 0 ? 1 : 0;
