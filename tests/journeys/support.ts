import type { Browser } from "playwright-core";
import { startServer, stopServers } from "@/server/testing";
import { launchBrowser, openApp, type Phone } from "@/tests/phone";

let browser: Browser;
beforeAll(async () => {
  browser = await launchBrowser();
});
afterAll(() => browser.close());

afterEach(async () => {
  for (const context of browser.contexts()) await context.close();
  await stopServers();
});

/** A server with the sample family and the app's page, on a free port. */
export const startApp = (dataFolder?: string, port?: number) =>
  startServer({ pageFolder: process.env.VELTARI_PAGE ?? "build/web", dataFolder, port });

export type App = Awaited<ReturnType<typeof startApp>>;

export const openPhone = (app: App, route = "/", phone?: Phone) => openApp(browser, app, route, phone);
