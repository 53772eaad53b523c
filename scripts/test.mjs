import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, statSync, symlinkSync } from "node:fs";
import { cp } from "node:fs/promises";
import os from "node:os";
import path from "node:path";
import { checkNativeModules } from "./native-modules.mjs";
import { buildPage } from "./page.mjs";
import { prepare } from "./prepare.mjs";
import { root, run } from "./run.mjs";

const quick = process.argv.includes("--quick");
/** Parts of paths: only tests in such files run. */
const parts = process.argv.slice(2).filter((argument) => !argument.startsWith("--"));
const scratch = mkdtempSync(path.join(os.tmpdir(), "veltari-"));
const total = { passed: 0, failed: 0 };

/** Runs one check, says how it went, and shows its output only when something is wrong. Gives whether it passed. */
async function check(name, work) {
  const start = Date.now();
  const {
    passed = 0,
    failed = 0,
    output = "",
    note = "",
  } = await work().catch((error) => ({
    failed: 1,
    output: String(error),
  }));
  total.passed += passed;
  total.failed += failed;
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(`${failed ? "✗" : "✓"} ${name}: ${passed} passed, ${failed} failed${note} (${seconds} s)`);
  if (failed) console.log(output);
  return failed === 0;
}

async function command(program, args, options) {
  const { code, output } = await run(program, args, options);
  return code === 0 ? { passed: 1 } : { failed: 1, output };
}

async function jest(name, args, env) {
  const report = path.join(scratch, `${name}.json`);
  const { code, output } = await run("jest", ["--json", "--passWithNoTests", `--outputFile=${report}`, ...args], {
    env,
  });
  if (!existsSync(report)) return { failed: 1, output };
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(readFileSync(report, "utf8"));
  const failed = numFailedTests + numRuntimeErrorTestSuites;
  return { passed: numPassedTests, failed: failed || (code === 0 ? 0 : 1), output: withoutReport(output) };
}

const withoutReport = (output) =>
  output
    .split("\n")
    .filter((line) => !line.startsWith('{"num'))
    .join("\n");

async function types() {
  // The routes' types come from the files of the screens.
  await run("expo", ["customize", "tsconfig.json"]);
  return command("tsc", ["--noEmit", "-p", "."]);
}

const androidFolder = path.join(scratch, "android");

/** Readable code, so that a failure names its function. */
const androidBundle = () =>
  command("expo", ["export", "-p", "android", "--no-bytecode", "--no-minify", "--output-dir", androidFolder]);

/** What the phone's engine gets in its place. */
async function androidBytecode() {
  const folder = path.join(androidFolder, "_expo", "static", "js", "android");
  const [code] = readdirSync(folder).map((file) => path.join(folder, file));
  const bytecode = path.join(scratch, "android.hbc");
  const system = process.platform === "darwin" ? "osx-bin" : "linux64-bin";
  const compiler = path.join(root, "node_modules", "hermes-compiler", "hermesc", system, "hermesc");
  const result = await command(compiler, ["-emit-binary", "-O", "-w", "-out", bytecode, code]);
  return result.failed ? result : { ...result, note: `, ${(statSync(bytecode).size / 1_000_000).toFixed(2)} MB` };
}

/** Opens every screen, in that same code, on phones that are made of stand-ins. */
const androidScreens = () =>
  command("tsx", ["tests/android/run.ts", androidFolder], { env: { TZ: "Europe/Amsterdam" } });

/** Makes the native project in a copy, so that this folder stays as it is. */
async function nativeProject() {
  const copy = path.join(scratch, "native");
  const skipped = new Set(["node_modules", "build", "android", ".git", ".expo", ".data"]);
  await cp(root, copy, { recursive: true, filter: (file) => !skipped.has(path.relative(root, file)) });
  symlinkSync(path.join(root, "node_modules"), path.join(copy, "node_modules"));
  return command("expo", ["prebuild", "-p", "android", "--no-install"], { cwd: copy });
}

const quickChecks = () => Promise.all([checkCode(), runTests()]);

async function checkCode() {
  await check("Format and lint", () => command("biome", ["check", "--error-on-warnings", "."]));
  await check("Types", types);
}

/** They need most of the app's code and the server's. */
const WIDEST_TESTS = ["tests/screen.test.tsx", "server/contract.test.ts"];

async function runTests() {
  // These compile what the others share. Without them, each of Jest's workers would do so for itself.
  if (parts.length === 0) await run("jest", WIDEST_TESTS);
  await check("Unit tests", () => jest("unit", parts, { TZ: "Europe/Amsterdam" }));
  const zones = (parts.length ? parts : [""]).map((part) => `${part}.*\\.zones\\.test\\.`);
  await check("Date rules in New York", () => jest("zones", zones, { TZ: "America/New_York" }));
}

async function page() {
  await buildPage({ quiet: true });
  return { passed: 1 };
}

const journeys = () =>
  jest("journeys", ["--config", "tests/journeys/jest.config.js", ...parts], { TZ: "Europe/Amsterdam" });

const isPart = (file) => parts.length === 0 || parts.some((part) => file.includes(part));

async function builds() {
  const files = readdirSync(path.join(root, "tests", "journeys")).filter((file) => file.endsWith(".test.ts"));
  const rest = [];
  // The page comes first and alone, because the journeys take longest.
  if (files.some((file) => isPart(`tests/journeys/${file}`)) && (await check("Page for the browser", page))) {
    rest.push(check("Journeys in a browser", journeys));
  }
  if (isPart("tests/android")) rest.push(androidChecks());
  if (parts.length === 0) rest.push(check("Native project", nativeProject));
  await Promise.all(rest);
}

async function androidChecks() {
  if (!(await check("Android bundle", androidBundle))) return;
  await Promise.all([check("Android bytecode", androidBytecode), check("Android screens", androidScreens)]);
}

await prepare();
const checks = [quickChecks()];
if (!quick) checks.push(builds());
if (!quick && parts.length === 0) checks.push(check("Native modules", () => checkNativeModules(scratch)));
await Promise.all(checks);
rmSync(scratch, { recursive: true, force: true });
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);
