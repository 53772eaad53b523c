import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import path from "node:path";
import { root, run, stop } from "./run.mjs";

const installed = path.join(root, "node_modules", ".installed");

function checkNode() {
  const [major, minor] = process.versions.node.split(".").map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`Veltari needs Node.js 20.19 or later; this is ${process.versions.node}.`);
  }
}

/** Of all that says what is installed. */
function digest() {
  const patches = readdirSync(path.join(root, "patches")).map((name) => path.join("patches", name));
  const hash = createHash("sha256");
  for (const file of ["package-lock.json", ...patches.sort()]) hash.update(readFileSync(path.join(root, file)));
  return hash.digest("hex");
}

/** Installs the packages when they are missing, or when the lock file or a patch has changed since. */
export async function prepare() {
  checkNode();
  const wanted = digest();
  if (existsSync(installed) && readFileSync(installed, "utf8") === wanted) return;

  console.log("Installing packages...");
  const { code, output } = await run("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"]);
  if (code !== 0) stop(`The packages could not be installed:\n${output}`);
  writeFileSync(installed, wanted);
}
