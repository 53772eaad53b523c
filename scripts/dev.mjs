/*
 * Runs the API server and the Expo web page side by side for development, each on its own port,
 * and exits with the code of whichever ends first.
 */
import { prepare } from "./prepare.mjs";
import { run } from "./run.mjs";

const SERVER_PORT = "3000";
const PAGE_PORT = "8081";

await prepare();
console.log(`The page with fast refresh comes at http://localhost:${PAGE_PORT} as soon as it is built.`);
const { code } = await Promise.race([
  // Without the built page: it would be an older one.
  run("tsx", ["watch", "server/index.ts", "--port", SERVER_PORT, "--page", ""], { show: true }),
  run("expo", ["start", "--web", "--port", PAGE_PORT], {
    show: true,
    env: { VELTARI_API_URL: `http://localhost:${SERVER_PORT}` },
  }),
]);
process.exit(code);
