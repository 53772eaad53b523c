import { spawn } from "node:child_process";
import path from "node:path";
import { fileURLToPath } from "node:url";

export const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), "..");

const environment = {
  ...process.env,
  // Nothing that we build needs Expo's own servers.
  EXPO_OFFLINE: "1",
  EXPO_NO_TELEMETRY: "1",
  PATH: `${path.join(root, "node_modules", ".bin")}${path.delimiter}${process.env.PATH}`,
};

const children = new Set();
process.once("exit", () => {
  for (const child of children) child.kill();
});

/** Runs a command to its end, or to ours. Gives its exit code and, unless it is shown as it comes, what it printed. */
export function run(command, args, { show = false, cwd = root, env = {} } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...environment, ...env },
      stdio: show ? "inherit" : ["ignore", "pipe", "pipe"],
    });
    children.add(child);
    let output = "";
    for (const stream of [child.stdout, child.stderr]) {
      stream?.on("data", (text) => {
        output += text;
      });
    }
    child.on("error", (error) => resolve({ code: 127, output: String(error) }));
    child.on("close", (code) => {
      children.delete(child);
      resolve({ code: code ?? 1, output });
    });
  });
}

export function stop(message) {
  console.error(message);
  process.exit(1);
}
