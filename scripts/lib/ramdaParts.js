/** What `@native-html/render` takes from the library's index; `metro.config.js` puts it in its place. */
exports.omit = require('ramda/src/omit');
exports.pick = require('ramda/src/pick');
