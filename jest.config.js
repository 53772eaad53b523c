// The sample family lives there, and so does the clock of its browsers.
process.env.TZ ??= "Europe/Amsterdam";

const { displayName, watchPlugins, ...preset } = require("jest-expo/android/jest-preset");

// These packages ship as ES modules only.
const esModules = "superjson|copy-anything|is-what|nativewind|react-native-css-interop";

const shared = {
  transformIgnorePatterns: [
    preset.transformIgnorePatterns[0].replace("(.pnpm|", `(.pnpm|${esModules}|`),
    ...preset.transformIgnorePatterns.slice(1),
  ],
  setupFilesAfterEnv: ["<rootDir>/tests/setup.ts"],
  modulePathIgnorePatterns: ["<rootDir>/build/", "<rootDir>/dist/"],
};

const app = {
  ...preset,
  ...shared,
  setupFiles: [...preset.setupFiles, "react-native-gesture-handler/jestSetup"],
  // Animations run without their native side.
  resolver: "react-native-worklets/jest/resolver",
  moduleNameMapper: {
    // The browser twins of the phone's facilities also run under Node.js. First match wins.
    "^@/platform/(.+?)(\\.web)?$": ["<rootDir>/platform/$1.web", "<rootDir>/platform/$1"],
    ...preset.moduleNameMapper,
    "^@/(.*)$": "<rootDir>/$1",
  },
  testPathIgnorePatterns: ["/node_modules/", "<rootDir>/(build|dist|server|tests/journeys)/"],
};

/** Node.js as it is, without what the app's preset puts in its place (fetch, URL and others). */
const server = {
  ...shared,
  testEnvironment: "node",
  roots: ["<rootDir>/server"],
  transform: preset.transform,
  moduleNameMapper: { "^@/(.*)$": "<rootDir>/$1" },
};

// The first test of a file waits for its modules, which takes long on a slow machine with nothing cached.
module.exports = { projects: [app, server], testTimeout: 120_000 };
