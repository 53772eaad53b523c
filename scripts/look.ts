import { tmpdir } from "node:os";
import path from "node:path";
import { parseArgs } from "node:util";
import { startServer, stopServers } from "@/server/testing";
import { launchBrowser, openApp } from "@/tests/phone";

/** Where each sample family prays. */
const PLACES = {
  nl: { country: "Nederland", city: "Amsterdam", lat: 52.3676, lng: 4.9041, tz: "Europe/Amsterdam" },
  en: { country: "Verenigd Koninkrijk", city: "London", lat: 51.5074, lng: -0.1278, tz: "Europe/London" },
  ar: { country: "Marokko", city: "Rabat", lat: 34.0209, lng: -6.8416, tz: "Africa/Casablanca" },
};

const usage = `npm run look -- /route [--language nl|en|ar] [--dark] [--account father@veltari.test|none]
                       [--size 390x844] [--new] [--whole] [--out picture.png]`;

async function look() {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      language: { type: "string", default: "nl" },
      dark: { type: "boolean", default: false },
      account: { type: "string" },
      size: { type: "string", default: "390x844" },
      /** A phone just out of its box. */
      new: { type: "boolean", default: false },
      /** As high as the screen's content. */
      whole: { type: "boolean", default: false },
      out: { type: "string" },
    },
  });
  const [route] = positionals;
  if (!route?.startsWith("/")) throw new Error(`Name the route to look at:\n${usage}`);
  const [width, height] = values.size.split("x").map(Number);
  const language = values.language as keyof typeof PLACES;
  const own = language === "nl" ? "father@veltari.test" : `father.${language}@veltari.test`;

  const server = await startServer({ pageFolder: process.env.VELTARI_PAGE });
  const browser = await launchBrowser();
  const page = await openApp(browser, server, route, {
    language,
    scheme: values.dark ? "dark" : "light",
    account: values.account === "none" ? null : (values.account ?? own),
    size: { width, height: values.whole ? 2400 : height },
    stored: values.new ? {} : { "@prayer_location": JSON.stringify(PLACES[language]) },
    isNew: values.new,
  });
  await page.waitForLoadState("networkidle", { timeout: 3000 }).catch(() => {});

  const name = `${route.replace(/[^a-z0-9]+/gi, "-").replace(/^-/, "") || "home"}-${language}${values.dark ? "-dark" : ""}.png`;
  const file = path.resolve(values.out ?? path.join(tmpdir(), name));
  await page.screenshot({ path: file });
  console.log(`${new URL(page.url()).pathname} is in ${file}`);
  await browser.close();
  await stopServers();
}

look().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
