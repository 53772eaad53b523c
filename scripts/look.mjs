import { findChromium } from "./chromium.mjs";
import { buildPage, pageFolder } from "./page.mjs";
import { prepare } from "./prepare.mjs";
import { run, stop } from "./run.mjs";

await prepare();
const CHROMIUM = await buildPage()
  .then(findChromium)
  .catch((error) => stop(error.message));
const env = { CHROMIUM, VELTARI_PAGE: pageFolder };
const { code } = await run("tsx", ["scripts/look.ts", ...process.argv.slice(2)], { show: true, env });
process.exit(code);
