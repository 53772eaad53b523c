/*
 * Checks that four npm scripts try to install the packages in a folder that has none, by running
 * each in a bare copy of the project.
 */
import { spawnSync } from "node:child_process";
import { cpSync, mkdtempSync, rmSync } from "node:fs";
import os from "node:os";
import path from "node:path";

const root = path.join(__dirname, "..");
/**
 * Node also looks for packages in the folders above, so a copy inside the project would find the
 * installed ones.
 */
const clone = mkdtempSync(path.join(os.tmpdir(), "veltari-clone-"));

beforeAll(() => {
  for (const name of ["scripts", "patches", "package.json", "package-lock.json"]) {
    cpSync(path.join(root, name), path.join(clone, name), { recursive: true });
  }
});
afterAll(() => rmSync(clone, { recursive: true, force: true }));

test.each(["start", "dev", "test", "look"])("npm run %s installs the packages where there are none", (script) => {
  // Without a PATH there is no npm, so that it stops there.
  const { stdout, stderr } = spawnSync(process.execPath, [`scripts/${script}.mjs`], {
    cwd: clone,
    env: { ...process.env, PATH: "" },
    encoding: "utf8",
  });
  expect(stdout + stderr).toContain("Installing packages...\nThe packages could not be installed");
});
