// The environment is the only code of ours that runs in the worker itself, outside the tests.
const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');
const { testEnvironment } = require('jest-expo/jest-preset');

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc');

/**
 * Clears away what the test file before has left. Otherwise a worker grows to 1.5 GB. It then takes seconds to end, and
 * jest reports that the tests have left something open.
 */
module.exports = class extends require(testEnvironment) {
  setup() {
    collectGarbage();
    return super.setup();
  }
};
