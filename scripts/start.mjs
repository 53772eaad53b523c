import { buildPage, pageFolder } from "./page.mjs";
import { prepare } from "./prepare.mjs";
import { run } from "./run.mjs";

await prepare();
await buildPage();
const { code } = await run("tsx", ["server/index.ts", "--page", pageFolder, ...process.argv.slice(2)], { show: true });
process.exit(code);
