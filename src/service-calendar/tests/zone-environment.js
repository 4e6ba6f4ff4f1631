const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

/** Runs a test file on a device of the zone named in its `@jest-environment-options`. */
module.exports = class ZoneEnvironment extends ReactNativeEnvironment {
  constructor(config, context) {
    // Before the test's own world is made. Inside it, `process.env` is only a copy and changes nothing.
    const before = process.env.TZ;
    process.env.TZ = config.projectConfig.testEnvironmentOptions.zone;
    super(config, context);
    this.zoneBefore = before;
  }

  async teardown() {
    if (this.zoneBefore === undefined) delete process.env.TZ;
    else process.env.TZ = this.zoneBefore;
    await super.teardown();
  }
};
