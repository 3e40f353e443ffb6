const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');
const { testEnvironment } = require('jest-expo/jest-preset');

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc');

/** Clears away what a test file leaves: timers that would keep its process from ending, and up to 1.5 GB of memory. */
module.exports = class extends require(testEnvironment) {
  timers = new Set();

  async setup() {
    collectGarbage();
    await super.setup();
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = (...given) => {
        const timer = start(...given);
        this.timers.add(timer);
        return timer;
      };
    }
  }

  async teardown() {
    // A test that ends with fake timers would get the real ones back below.
    this.fakeTimersModern.useRealTimers();
    this.timers.forEach(clearTimeout);
    // An answer that comes even later could start another timer.
    this.global.setTimeout = () => undefined;
    await super.teardown();
  }
};
