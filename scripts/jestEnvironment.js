const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');
const { testEnvironment } = require('jest-expo/jest-preset');

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc');

/** Clears away what the test file before has left. Otherwise a process that runs many of them grows to 1.5 GB. */
module.exports = class extends require(testEnvironment) {
  setup() {
    collectGarbage();
    return super.setup();
  }
};
