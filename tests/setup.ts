import { performance as trueClock } from "node:perf_hooks";
// The module alone: most tests draw nothing, and the whole library brings React Native along.
import { configure } from "@testing-library/react-native/build/config";

// Log lines are for a person watching a phone; in tests they would bury the failures.
for (const level of ["log", "info", "warn", "error"] as const) {
  // Not a spy: a test that restores its own would bring the lines back.
  console[level] = jest.fn();
}

// React asks for the time at every step of a drawing, and the preset's clock remembers each time that it was asked.
performance.now = trueClock.now.bind(trueClock);

// The router brings it along: hundreds of native views, each slow to mock, of which the app shows none.
const besideRouter = { paths: [require.resolve("expo-router")] };
jest.doMock(require.resolve("@expo/ui/jetpack-compose", besideRouter), () => ({}));

// A busy machine needs far more than a second for a screen's first drawing. What doesn't come fails all the same.
configure({ asyncUtilTimeout: 60_000 });

// A finished run of tests doesn't wait for what is still planned, such as the end of an answer's patience.
for (const start of ["setTimeout", "setInterval"] as const) {
  const plan = globalThis[start] as (...timer: unknown[]) => NodeJS.Timeout;
  Object.assign(globalThis, { [start]: (...timer: unknown[]) => plan(...timer).unref() });
}
