const { join } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const app = require("../../../metro.config");

const config = getDefaultConfig(__dirname);
// What is measured and the libraries lie in the main project.
config.watchFolders = [join(__dirname, "../../..")];
// Modules are loaded as in the app, or the yardsticks would start slower than they can.
config.transformer.getTransformOptions = app.transformer.getTransformOptions;
module.exports = config;
