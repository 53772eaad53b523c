import { buildPage } from "./page.mjs";
import { prepare } from "./prepare.mjs";
import { stop } from "./run.mjs";

await prepare();
await buildPage().catch((error) => stop(error.message));
// The server is written in TypeScript. It runs in this very process, so that a signal to stop reaches it.
await import("tsx");
await import("../server/index.ts");
