// The environment is the only code of ours that runs in the worker itself, outside the tests.
const { testEnvironment } = require('jest-expo/jest-preset');

// A worker that ends takes all its memory apart first, up to 800 MB. On a busy machine that lasts seconds, and jest
// reports after half a second that the tests have left something open.
if (process.send) process.once('exit', () => process.exit());

module.exports = require(testEnvironment);
