const { join } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
// What is measured and the libraries lie in the main project.
config.watchFolders = [join(__dirname, "../../..")];
module.exports = config;
