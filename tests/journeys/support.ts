import path from "node:path";
import type { Browser } from "playwright-core";
import { startServer, stopServers } from "@/server/testing";
import { launchBrowser, openApp, type Phone } from "@/tests/phone";

let browser: Browser;
beforeAll(async () => {
  browser = await launchBrowser();
});
afterAll(() => browser.close());

afterEach(async () => {
  await leavePictures();
  for (const context of browser.contexts()) await context.close();
  await stopServers();
});

declare global {
  var failedJourney: string | undefined;
}

/** What each phone showed when a journey failed. */
async function leavePictures() {
  if (!globalThis.failedJourney) return;
  const name = globalThis.failedJourney.replace(/[^a-z0-9]+/gi, "-");
  for (const [index, page] of browser
    .contexts()
    .flatMap((context) => context.pages())
    .entries()) {
    const file = path.resolve("build", "journeys", `${name}-${index + 1}.png`);
    await page.screenshot({ path: file, timeout: 5000 }).then(
      () => process.stderr.write(`What it showed is in ${file}\n`),
      () => {},
    );
  }
}

/** Whatever this server knows beyond the app's own service, the app has to work without it. */
const PLAIN = ["refuse", "bare", "dates", "effects"] as const;

/** A server with the sample family and the app's page, on a free port. */
export const startApp = (options?: Parameters<typeof startServer>[0]) =>
  startServer({ pageFolder: process.env.VELTARI_PAGE ?? "build/web", traits: [...PLAIN], ...options });

export type App = Awaited<ReturnType<typeof startApp>>;

export const openPhone = (app: App, route = "/", phone?: Phone) => openApp(browser, app, route, phone);
