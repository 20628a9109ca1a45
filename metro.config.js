const { getDefaultConfig } = require('expo/metro-config');

const { version } = require('./package.json');
const { pageVersion } = require('./scripts/lib/packPage');

const config = getDefaultConfig(__dirname);

config.cacheVersion = `${config.cacheVersion}-${version}-${pageVersion()}`;

// Builds come and go in these folders; a watched folder that disappears stops the development
// server.
config.resolver.blockList = [/\/\.cache\/.*/, /\/shots\/.*/];

// The browser's fonts.
config.resolver.assetExts.push('woff2');

// APP_ENTRY=kit bundles the page of all components, APP_ENTRY=empty the app that `npm run bench`
// measures against. A variable read in the code would not do: Metro keeps transformed files.
const entry = { kit: './kit/index', empty: './emptyApp' }[process.env.APP_ENTRY];

// The parser of HTML would be packed twice: as modules for the app, as scripts for its renderer.
const HTML_LIBRARIES = /^(htmlparser2|entities|dom[a-z-]+)(\/|$)/;

const replacements = {
  // Two of the renderer's files name a whole library of 350 modules for the sake of two functions.
  ramda: `${__dirname}/scripts/lib/ramdaParts`,
  // The renderer writes HTML with few signs escaped, and needs none of the names that letters have
  // there.
  entities: 'entities/escape',
};
if (entry) replacements['./app/index'] = entry;

// The library for gestures also brings what it did in browsers before, which nobody turns on.
const FORMER_GESTURES = /\/web_hammer\//;

config.resolver.resolveRequest = (context, name, platform) =>
  FORMER_GESTURES.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(
        HTML_LIBRARIES.test(name) ? { ...context, isESMImport: false } : context,
        replacements[name] ?? name,
        platform,
      );

// A module runs when it is first used, not when something that mentions it loads.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

module.exports = config;
