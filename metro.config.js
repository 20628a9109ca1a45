const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Builds come and go there; a watched folder that disappears stops the development server.
config.resolver.blockList = [/\/\.cache\/.*/, /\/shots\/.*/];

module.exports = config;
