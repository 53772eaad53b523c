import { findChromium, needEmoji } from "./chromium.mjs";
import { buildPage, pageFolder } from "./page.mjs";
import { prepare } from "./prepare.mjs";
import { run, stop } from "./run.mjs";

await prepare();
const [CHROMIUM] = await Promise.all([findChromium(), buildPage()]).catch((error) => stop(error.message));
await needEmoji();
// The clock that --at sets is that of the sample families' phones.
const env = { CHROMIUM, VELTARI_PAGE: pageFolder, TZ: "Europe/Amsterdam" };
const { code } = await run("tsx", ["scripts/look.ts", ...process.argv.slice(2)], { show: true, env });
process.exit(code);
