const { testEnvironment } = require('jest-expo/android/jest-preset');

// Jest gives a worker half a second to end, and freeing its memory may take longer. What a test has
// left open is still said: this event comes only when nothing is.
process.once('beforeExit', () => process.exit());

module.exports = require(testEnvironment);
