const [, server] = require("../../jest.config").projects;

/** Journeys drive the built page in a real browser, against a server in the test's own process. */
module.exports = {
  ...server,
  rootDir: "../..",
  roots: ["<rootDir>/tests/journeys"],
  globalSetup: "<rootDir>/tests/journeys/prepare.mjs",
  testEnvironment: "<rootDir>/tests/journeys/environment.js",
  // Far more than a journey takes: a slow machine also builds the Android app meanwhile.
  testTimeout: 300_000,
  // Two thirds of the cores: a journey mostly waits, but its browser has threads of its own.
  maxWorkers: "66%",
};
