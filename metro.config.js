const { getDefaultConfig } = require("expo/metro-config");
const { makeMapLibrary } = require("./dev/tools/make-map-library");

makeMapLibrary();

const config = getDefaultConfig(__dirname);
// Each module is loaded when it is first used: the first screen waits for no other.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
module.exports = config;
