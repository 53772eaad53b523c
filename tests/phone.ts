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
  await afterSplash(page, () => page.goto(server.address + route, { waitUntil: "commit" }));
  return page;
}

/** Closes the app and opens it again where it was. */
export async function restartApp(page: Page) {
  await afterSplash(page, () => page.reload({ waitUntil: "commit" }));
}

const SPLASH_MS = 3200;

async function afterSplash(page: Page, open: () => Promise<unknown>) {
  // The app waits five seconds to learn who is signed in. On a busy machine, skipping time would end that too early.
  const knowsUser = page.waitForEvent("console", {
    predicate: (line) => line.text().startsWith("[AuthGate] Check:"),
    timeout: 10_000,
  });
  await Promise.all([knowsUser.catch(() => {}), open()]);
  const splash = page.getByTestId("splash");
  await splash.waitFor();
  // Its timer may start a moment after it shows.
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
