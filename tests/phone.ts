import { existsSync } from "node:fs";
import { type Browser, chromium, type Page } from "playwright-core";
import type { TestServer } from "@/server/testing";

/** How a phone starts: who has signed in on it, in which language, and how it looks. */
export type Phone = {
  /** The e-mail of the signed-in account; null for a phone that nobody has signed in on. */
  account?: string | null;
  language?: "nl" | "en" | "ar";
  scheme?: "light" | "dark";
  size?: { width: number; height: number };
  /** More entries of the key-value store, such as the place for prayer times. */
  stored?: Record<string, string>;
  /** A phone just out of its box: no age, no language, nobody signed in. */
  isNew?: boolean;
};

type Entries = { items: Record<string, string>; secrets: Record<string, string> };

export function launchBrowser(): Promise<Browser> {
  const executablePath = process.env.CHROMIUM ?? ["/usr/bin/chromium"].find(existsSync);
  return chromium.launch({ executablePath });
}

/** Opens the app at a route on a phone of its own, after the splash. Signing in takes no typing. */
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
  const page = await context.newPage();
  // Any address of the same origin opens its stores; this one doesn't start the app.
  await page.goto(`${server.address}/favicon.ico`);
  await page.evaluate(fillStores, await entriesOf(server, phone));
  // Not the whole loading: on a slow machine the splash could be over by then.
  await page.goto(server.address + route, { waitUntil: "commit" });
  const splash = page.getByTestId("splash");
  await splash.waitFor();
  await splash.waitFor({ state: "detached" });
  return page;
}

async function entriesOf(server: TestServer, phone: Phone): Promise<Entries> {
  const { account = "father@veltari.test", language = "nl", stored = {}, isNew = false } = phone;
  if (isNew) return { items: stored, secrets: {} };
  const items: Record<string, string> = {
    "@veltari_age_gate_status": "adult",
    "@app_language": language,
    "@app_language_selected": "true",
    ...stored,
  };
  if (!account) return { items, secrets: {} };

  const client = await server.clientFor(account);
  const [user, profile] = await Promise.all([client.auth.me.query(), client.profile.get.query()]);
  if (!user) throw new Error(`${account} can't sign in.`);
  if (profile?.onboardingCompleted) {
    items[`tovrendel_app_state_${user.id}`] = JSON.stringify({ ...profile, permissionsSetupCompleted: true });
  }
  const token = await server.signIn(account);
  return { items, secrets: { app_session_token: token, "corvane-runtime-user-info": JSON.stringify(user) } };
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
