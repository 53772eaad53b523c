import { buildPage } from "./page.mjs";
import { prepare } from "./prepare.mjs";

await prepare();
await buildPage();
// The server is written in TypeScript. It runs in this very process, so that a signal to stop reaches it.
await import("tsx");
await import("../server/index.ts");
