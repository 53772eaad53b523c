import { existsSync } from "node:fs";
import { type Browser, chromium, type Page } from "playwright-core";
import type { Right } from "@/platform/permissions.web";
import type { TestServer } from "@/server/testing";
import { type Entries, entriesOf, type StoredPhone } from "./entries";

export type Phone = StoredPhone & {
  scheme?: "light" | "dark";
  size?: { width: number; height: number };
  /** What its user lets the app do. Otherwise nobody is asked about notifications while something else is looked at. */
  allows?: Right[];
};

export function launchBrowser(): Promise<Browser> {
  const executablePath = process.env.CHROMIUM ?? ["/usr/bin/chromium"].find(existsSync);
  // A frame in a process of its own is drawn late and without the phone's pixel density when there is no window.
  return chromium.launch({ executablePath, args: ["--disable-features=IsolateSandboxedIframes"] });
}

/**
 * Opens the app at a route on a phone of its own, after the splash. Signing in takes no typing. The phone's clock
 * stands where the server's does.
 */
export async function openApp(browser: Browser, server: TestServer, route: string, phone: Phone = {}): Promise<Page> {
  const { language = "nl", scheme = "light", size = { width: 390, height: 844 } } = phone;
  const context = await browser.newContext({
    viewport: size,
    colorScheme: scheme,
    locale: language,
    timezoneId: "Europe/Amsterdam",
    deviceScaleFactor: 2,
    hasTouch: true,
  });
  context.setDefaultTimeout(60_000);
  await context.clock.install({ time: server.now() });
  const page = await context.newPage();
  // Any address of the same origin opens its stores; this one doesn't start the app.
  await page.goto(`${server.address}/favicon.ico`);
  await page.evaluate(fillStores, await entriesOf(server, phone));
  if (!phone.isNew) await page.evaluate(answerPermissions, phone.allows ?? []);
  await start(page, server.address + route);
  return page;
}

/** Closes the app and opens it again where it was. */
export async function restartApp(page: Page) {
  const address = page.url();
  await page.goto("about:blank");
  await start(page, address);
}

const SPLASH_MS = 3200;

/** Opens the app where it isn't open, and skips the rest of its splash. */
async function start(page: Page, address: string) {
  // The app waits five seconds to learn who is signed in. On a busy machine, skipping time would end that too early.
  const knowsUser = page.waitForEvent("console", (line) => line.text().startsWith("[AuthGate] Check:"));
  await Promise.all([knowsUser, page.goto(address, { waitUntil: "commit" })]);
  // The splash came before that line, and may have gone before it, too.
  const splash = page.getByTestId("splash");
  while ((await splash.count()) > 0) await page.clock.fastForward(SPLASH_MS);
}

function answerPermissions(allowed: string[]) {
  localStorage.setItem("veltari-permission:notifications", "never");
  for (const right of allowed) localStorage.setItem(`veltari-permission:${right}`, "granted");
}

/** Runs in the page, so it may use nothing from outside itself, not even what Babel makes of async functions. */
function fillStores({ items, secrets }: Entries): Promise<void> {
  for (const key of Object.keys(secrets)) localStorage.setItem(`veltari-secret:${key}`, secrets[key]);
  return new Promise((resolve, reject) => {
    const request = indexedDB.open("veltari", 1);
    request.onerror = () => reject(request.error);
    request.onupgradeneeded = () => request.result.createObjectStore("items");
    request.onsuccess = () => {
      const database = request.result;
      const transaction = database.transaction("items", "readwrite");
      for (const key of Object.keys(items)) transaction.objectStore("items").put(items[key], key);
      transaction.oncomplete = () => {
        database.close();
        resolve();
      };
    };
  });
}
