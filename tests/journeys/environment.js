const { TestEnvironment } = require("jest-environment-node");

/** Lets the end of a journey know that it failed, so that it can leave a picture. */
module.exports = class extends TestEnvironment {
  constructor(...given) {
    super(...given);
    // Playwright needs them to click within a frame, and Node.js gives them to its own context only.
    for (const name of ["dispose", "asyncDispose"]) this.global.Symbol[name] ??= Symbol[name];
  }

  handleTestEvent({ name, test }) {
    if (name === "test_start") this.global.failedJourney = undefined;
    if (name === "test_fn_failure") this.global.failedJourney = test.name;
  }
};
