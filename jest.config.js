const { displayName: _, ...preset } = require("jest-expo/android/jest-preset");

// These packages ship as ES modules only.
const esModules = "superjson|copy-anything|is-what|nativewind|react-native-css-interop";

module.exports = {
  ...preset,
  moduleNameMapper: {
    // The browser twins of the phone's facilities also run under Node.js. First match wins.
    "^@/platform/(.+?)(\\.web)?$": "<rootDir>/platform/$1.web",
    ...preset.moduleNameMapper,
    "^@/(.*)$": "<rootDir>/$1",
  },
  transformIgnorePatterns: [
    preset.transformIgnorePatterns[0].replace("(.pnpm|", `(.pnpm|${esModules}|`),
    ...preset.transformIgnorePatterns.slice(1),
  ],
  setupFilesAfterEnv: ["<rootDir>/tests/setup.ts"],
  testPathIgnorePatterns: ["/node_modules/", "/tests/journeys/", "/dist/", "/build/"],
  modulePathIgnorePatterns: ["<rootDir>/build/", "<rootDir>/dist/"],
};
