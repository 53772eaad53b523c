import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from "node:fs";
import path from "node:path";
import { setTimeout as wait } from "node:timers/promises";
import { root, run } from "./run.mjs";

export const pageFolder = path.join(root, "build", "web");
const stamp = path.join(root, "build", "web.stamp");
const lock = path.join(root, "build", "web.lock");

const inPage = /^(screens|components|lib|data|platform|widgets|constants|assets)\/|^[^/]+\.(js|ts|css|json)$/;

/** Names the state of all files and settings that the page is built from. */
async function sources() {
  const { code, output } = await run("git", ["ls-files", "-co", "--exclude-standard"]);
  if (code !== 0) return `unknown ${Date.now()}`;
  const files = output.split("\n").filter((file) => inPage.test(file) && !/\.test\.tsx?$/.test(file));
  const hash = createHash("sha256");
  for (const [name] of readFileSync(path.join(root, "app.config.ts"), "utf8").matchAll(/VELTARI_[A-Z_]+/g)) {
    if (name !== "VELTARI_API_URL") hash.update(`${name}=${process.env[name] ?? ""}\n`);
  }
  for (const file of files.sort()) {
    const full = path.join(root, file);
    if (existsSync(full)) hash.update(`${file} ${statSync(full).mtimeMs} ${statSync(full).size}\n`);
  }
  return hash.digest("hex");
}

const isBuilt = (state) =>
  existsSync(path.join(pageFolder, "index.html")) && existsSync(stamp) && readFileSync(stamp, "utf8") === state;

/** Builds the page for the browser when it is missing or older than its sources. */
export async function buildPage({ quiet = false } = {}) {
  mkdirSync(path.join(root, "build"), { recursive: true });
  while (!takeLock()) await wait(500);
  try {
    const state = await sources();
    if (isBuilt(state)) return;
    if (!quiet) console.log("Building the page...");
    const fresh = `${pageFolder}.new`;
    // The page calls the server that it came from, whatever a build for Android was told; and it is no test.
    const env = { VELTARI_API_URL: "", NODE_ENV: undefined };
    const { code, output } = await run("expo", ["export", "-p", "web", "--output-dir", fresh], { env });
    if (code !== 0) throw new Error(`The page could not be built:\n${output}`);
    rmSync(pageFolder, { recursive: true, force: true });
    renameSync(fresh, pageFolder);
    writeFileSync(stamp, state);
  } finally {
    rmSync(lock, { force: true });
  }
}

/** Two builds at once would spoil each other. The lock of a build that was broken off is removed. */
function takeLock() {
  try {
    writeFileSync(lock, String(process.pid), { flag: "wx" });
    return true;
  } catch {
    if (!isHeld()) rmSync(lock, { force: true });
    return false;
  }
}

function isHeld() {
  try {
    return process.kill(Number(readFileSync(lock, "utf8")), 0);
  } catch (error) {
    return error.code !== "ESRCH";
  }
}
