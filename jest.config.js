const modulesToTranslate = [
  "(jest-)?react-native",
  "@react-native(-community)?",
  "@react-native-async-storage",
  "expo",
  "@expo",
  "@expo-google-fonts",
  "@tamzo",
  "@noble/hashes",
  "@formatjs",
  "intl-messageformat",
  "standard-navigation",
].join("|");

/** The React Compiler keeps values from one drawing to the next; the tests see that as the app does. */
const { transform } = require("jest-expo/jest-preset");
const withReactCompiler = Object.fromEntries(
  Object.entries(transform).map(([files, transformer]) => {
    const [name, options] = [transformer].flat();
    if (!options?.caller) return [files, transformer];
    const caller = { ...options.caller, supportsReactCompiler: true };
    return [files, [name, { ...options, caller }]];
  }),
);

const shared = {
  moduleNameMapper: { "^@/(.*)$": "<rootDir>/$1" },
  transformIgnorePatterns: [`/node_modules/(?!(${modulesToTranslate}))`],
  testPathIgnorePatterns: ["/node_modules/", "/dist/", "/dev/phone/", "/dev/road/", "/.cache/"],
  modulePathIgnorePatterns: ["/dist/", "/.cache/"],
};

/** Tests that use no phone toolkit run in plain Node, with its own fetch, sockets and streams. */
const plainTests = ["packages/api-client", "dev/platform"];

module.exports = {
  // The first run after an install translates the libraries while the tests already wait.
  testTimeout: 120_000,
  projects: [
    {
      ...shared,
      displayName: "app",
      testMatch: ["**/*.test.ts", "**/*.test.tsx"],
      preset: "jest-expo",
      transform: withReactCompiler,
      resolver: "react-native-reanimated/jest/resolver.js",
      setupFiles: ["react-native-gesture-handler/jestSetup", "<rootDir>/dev/test/setup.ts"],
      testPathIgnorePatterns: [
        ...shared.testPathIgnorePatterns,
        ...plainTests.map((folder) => `<rootDir>/${folder}/`),
      ],
    },
    {
      ...shared,
      displayName: "plain",
      testEnvironment: "node",
      transform: { "\\.[jt]sx?$": ["babel-jest", { presets: ["babel-preset-expo"] }] },
      testMatch: plainTests.map((folder) => `<rootDir>/${folder}/**/*.test.ts`),
    },
  ],
};
