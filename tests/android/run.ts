/*
 * Runs the exported Android bundle through all checks at once and prints the problems they
 * gathered. The checks share one list of problems, which is read only after they have all ended;
 * the exit code is 1 if it holds anything, else 0.
 */
import { readdirSync, readFileSync } from "node:fs";
import path from "node:path";
import vm from "node:vm";
import { getConfig } from "expo/config";
import { askForWidgets, checkNotifications } from "./closed-app";
import type { AndroidApp } from "./phone";
import { problems } from "./problems";
import { allVisits } from "./routes";
import { visit } from "./visit";

/** The app as it was exported to this folder. */
function readApp(folder: string): AndroidApp {
  const code = path.join(folder, "_expo", "static", "js", "android");
  const [file] = readdirSync(code).filter((name) => name.endsWith(".js"));
  const bundle = new vm.Script(readFileSync(path.join(code, file), "utf8"), { filename: "app.js" });
  const { exp } = getConfig(process.cwd());
  return { bundle, config: { ...exp, extra: { ...exp.extra, releaseFeatures: { childMonitoring: true } } } };
}

async function run(folder: string) {
  // The bundle is compiled once here, and each phone runs that same script in an engine of its
  // own.
  const app = readApp(folder);
  // Each phone waits most of the time.
  await Promise.all([...allVisits().map((each) => visit(app, each)), askForWidgets(app), checkNotifications(app)]);
  // Sorted, the list doesn't depend on which check ended first.
  console.log(problems.sort().join("\n\n"));
  process.exit(problems.length > 0 ? 1 : 0);
}

run(process.argv[2]).catch((error) => {
  console.log(error);
  process.exit(1);
});
