const PresetEnvironment = require('jest-expo/src/preset/nativeEnvironment');

// Once nothing is left running, Node would free a worker's huge heap piece by piece, for longer than Jest waits.
if (process.send) process.once('beforeExit', () => process.exit());

/** Ends the timers that a test file leaves running, such as a toast's: they would keep its worker alive. */
module.exports = class extends PresetEnvironment {
  timers = [];

  async setup() {
    await super.setup();
    this.global.setTimeout = new Proxy(this.global.setTimeout, {
      apply: (setTimer, self, args) => {
        const timer = Reflect.apply(setTimer, self, args);
        this.timers.push(timer);
        return timer;
      },
    });
  }

  async teardown() {
    for (const timer of this.timers) clearTimeout(timer);
    await super.teardown();
  }
};
