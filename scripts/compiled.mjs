import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import path from "node:path";
import { setImmediate as letOthersWork } from "node:timers/promises";
import { transformSync } from "@babel/core";
import { root, run } from "./run.mjs";

const inApp = /^(screens|components|lib|platform|widgets)\/(?!.*\.test\.).*\.tsx?$/;
/** No component or hook does without one of these. */
const mayDraw = /\buse[A-Z]|<[A-Za-z]/;

/** What compiled whole, by a hash of its text: compiling everything anew takes half a minute. */
const known = path.join(root, "build", "compiled.json");

/**
 * Finds the components and hooks that React Compiler leaves as they are, and why. It says nothing of them when it
 * builds, though the code counts on it to draw only what has changed.
 */
export async function checkCompiled(parts) {
  const { output } = await run("git", ["ls-files", "-co", "--exclude-standard"]);
  const files = output.split("\n").filter((file) => inApp.test(file) && existsSync(path.join(root, file)));
  const before = new Set(existsSync(known) ? JSON.parse(readFileSync(known, "utf8")) : []);
  const whole = [];
  const left = [];
  for (const file of files) {
    const code = readFileSync(path.join(root, file), "utf8");
    if (!mayDraw.test(code)) continue;
    const hash = createHash("sha1").update(code).digest("base64");
    if (!before.has(hash)) {
      if (parts.length && !parts.some((part) => file.includes(part))) continue;
      // Other checks are led from this process, too.
      await letOthersWork();
      const reasons = leftOut(file, code);
      left.push(...reasons);
      if (reasons.length) continue;
    }
    whole.push(hash);
  }
  mkdirSync(path.dirname(known), { recursive: true });
  writeFileSync(known, JSON.stringify(whole));
  return left.length ? { failed: left.length, output: left.join("\n") } : { passed: 1 };
}

function leftOut(file, code) {
  const reasons = [];
  const logger = {
    logEvent(_file, { kind, fnLoc, detail }) {
      if (kind === "CompileSuccess") return;
      const { reason, details } = detail?.options ?? {};
      const line = details?.find(({ loc }) => loc?.start)?.loc.start.line ?? fnLoc?.start.line;
      reasons.push(`${file}:${line} ${reason ?? kind}`);
    },
  };
  transformSync(code, {
    filename: path.join(root, file),
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: ["typescript", "jsx"] },
    plugins: [["babel-plugin-react-compiler", { target: "19", panicThreshold: "none", logger }]],
  });
  return reasons;
}
