const { TestEnvironment } = require("jest-environment-node");

/** Lets the end of a journey know that it failed, so that it can leave a picture. */
module.exports = class extends TestEnvironment {
  handleTestEvent({ name, test }) {
    if (name === "test_start") this.global.failedJourney = undefined;
    if (name === "test_fn_failure") this.global.failedJourney = test.name;
  }
};
