const { join } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const { makeMapLibrary } = require("../tools/make-map-library");

makeMapLibrary();

const config = getDefaultConfig(__dirname);
// The design system and the libraries lie in the main project.
config.watchFolders = [join(__dirname, "../..")];
module.exports = config;
