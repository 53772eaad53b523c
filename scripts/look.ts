/*
 * Takes screenshots of the app's routes in a browser, against a test server, in the state that the
 * command line asks for. The look function turns routes and options into a list of looks, which a
 * few workers share. For each look, takePicture opens a page, sets the text size, takes the steps
 * and only then draws. With --all, the six pictures of a route are joined into one file. Server
 * and browser serve all looks and are stopped at the end.
 */
import { mkdirSync } from "node:fs";
import path from "node:path";
import { parseArgs } from "node:util";
import type { Browser, Page } from "playwright-core";
import type { Right } from "@/platform/permissions.web";
import { startServer, stopServers, type TestServer } from "@/server/testing";
import { launchBrowser, openApp, restartApp } from "@/tests/phone";

const usage = `npm run look -- /route [/another ...]
  --language nl|en|ar   --dark        or --all: every language, light and dark, side by side in one picture
  --at 2026-03-05T18:40               the moment
  --press "Label"  --type "Label=text"  in the order given, as often as needed; with --all "Dutch|English|Arabic"
  --text 1.5                          larger text
  --whole                             as high as the content   --size 360x640
  --account father@veltari.test|none  --new: a phone just out of its box
  --allow notifications               a right that the user gave the app
  --fail links.coParents              a procedure that the server can't answer
  --out folder                        instead of build/look`;

const FOLDER = "build/look";
/** A browser draws several pages at once, but a machine has only so many cores. */
const AT_ONCE = 3;

/**
 * The order counts: takeSteps picks a label from "Dutch|English|Arabic" by its place here, and
 * joined pictures stand in this order.
 */
const LANGUAGES = ["nl", "en", "ar"] as const;
type Language = (typeof LANGUAGES)[number];
type Look = { route: string; language: Language; dark: boolean };

/** Where each sample family prays. */
const PLACES = {
  nl: { country: "Nederland", city: "Amsterdam", lat: 52.3676, lng: 4.9041, tz: "Europe/Amsterdam" },
  en: { country: "Verenigd Koninkrijk", city: "London", lat: 51.5074, lng: -0.1278, tz: "Europe/London" },
  ar: { country: "Marokko", city: "Rabat", lat: 34.0209, lng: -6.8416, tz: "Africa/Casablanca" },
};

function readOptions() {
  const { values, positionals, tokens } = parseArgs({
    allowPositionals: true,
    tokens: true,
    options: {
      language: { type: "string", default: "nl" },
      dark: { type: "boolean", default: false },
      all: { type: "boolean", default: false },
      at: { type: "string" },
      press: { type: "string", multiple: true },
      type: { type: "string", multiple: true },
      text: { type: "string", default: "1" },
      whole: { type: "boolean", default: false },
      size: { type: "string", default: "390x844" },
      account: { type: "string" },
      new: { type: "boolean", default: false },
      allow: { type: "string", multiple: true, default: [] },
      fail: { type: "string", multiple: true, default: [] },
      out: { type: "string", default: FOLDER },
    },
  });
  // A route without its slash, such as "login", ends here with the usage text, which the catch at
  // the bottom prints.
  if (positionals.length === 0 || !positionals.every((route) => route.startsWith("/"))) throw new Error(usage);
  if (!LANGUAGES.includes(values.language as Language)) throw new Error(usage);
  // The parsed values keep presses and typed texts in two separate lists, which loses the order
  // between them. The tokens keep it: --press A --type B=x --press C gives three steps in just
  // that order.
  const steps = tokens.flatMap((token) =>
    token.kind === "option" && (token.name === "press" || token.name === "type")
      ? [{ does: token.name, what: token.value ?? "" }]
      : [],
  );
  return { ...values, routes: positionals, steps };
}

type Options = ReturnType<typeof readOptions>;

function openPage(browser: Browser, server: TestServer, { route, language, dark }: Look, options: Options) {
  const [width, height] = options.size.split("x").map(Number);
  const own = language === "nl" ? "father@veltari.test" : `father.${language}@veltari.test`;
  return openApp(browser, server, route, {
    language,
    scheme: dark ? "dark" : "light",
    account: options.account === "none" ? null : (options.account ?? own),
    size: { width, height: options.whole ? 2400 : height },
    stored: options.new ? {} : { "@prayer_location": JSON.stringify(PLACES[language]) },
    isNew: options.new,
    allows: options.allow as Right[],
  });
}

const PRESSABLE = ["button", "tab", "radio", "checkbox", "switch", "link"] as const;

/** What is labelled or written exactly so goes first, and what can be pressed goes before other texts. */
async function find(page: Page, label: string) {
  // Sixteen ways in order of preference: six roles, label and text, first matched exactly, then
  // loosely.
  const ways = [true, false].flatMap((exact) => [
    ...PRESSABLE.map((role) => page.getByRole(role, { name: label, exact })),
    page.getByLabel(label, { exact }),
    page.getByText(label, { exact }),
  ]);
  // Joined into one, so that a single wait ends as soon as any way matches. The joined locator
  // yields the first match in the document, not the preferred one, which is why the ways are tried
  // again in order below.
  const any = ways.reduce((one, other) => one.or(other)).first();
  await any.waitFor().catch(() => {
    throw new Error(`Nothing on ${new URL(page.url()).pathname} is called "${label}".`);
  });
  for (const way of ways) if ((await way.count()) > 0) return way.first();
  throw new Error(`"${label}" is gone again.`);
}

async function takeSteps(page: Page, { language }: Look, { steps }: Options) {
  page.setDefaultTimeout(10_000);
  for (const { does, what } of steps) {
    // Only the first "=" parts label from text: "Code=a=b" fills "a=b" in the field Code. A label
    // to press is not split, so it may contain "=".
    const [labels, ...text] = does === "type" ? what.split("=") : [what];
    // "Opslaan|Save" gives "Save" in English. In Arabic it has no third part and falls back to
    // "Opslaan", as a single label does for all languages.
    const label = labels.split("|")[LANGUAGES.indexOf(language)] ?? labels.split("|")[0];
    if (does === "press") await (await find(page, label)).click();
    else await page.getByLabel(label).first().fill(text.join("="));
  }
}

/** The app asks the phone how large its letters are. A browser always says that they have their usual size. */
async function tellTextSize(page: Page, times: number) {
  // Rewrites the built script on its way to the browser. This relies on the exact text
  // "fontScale:1," in the bundle.
  await page.route(/\/index-\w+\.js$/, async (route) => {
    const response = await route.fetch();
    const code = await response.text();
    await route.fulfill({ response, body: code.replaceAll("fontScale:1,", `fontScale:${times},`) });
  });
  // The page had already loaded its script before the route was set, so it must load again to get
  // the changed one.
  await restartApp(page);
}

/** How often larger letters leave others less room, which then grow less. */
const ROUNDS = 3;

/** As the phone's setting for larger text does it, as far as each text lets it; icons keep their size. Runs in the page. */
function enlargeText(times: number) {
  // Measures all elements before any is changed; otherwise a child that inherits its size would be
  // measured after its parent had grown.
  const texts = [...document.querySelectorAll<HTMLElement>("body :not([data-testid=tab-bar] *)")].map((element) => {
    const { fontSize, lineHeight, fontFamily } = getComputedStyle(element);
    // Kept from the first round, so that later rounds don't add up: 16 px at 1.5 becomes 24 each
    // time, not 36. A line height of "normal" becomes NaN and is left alone below.
    element.dataset.usual ??= `${Number.parseFloat(fontSize)} ${Number.parseFloat(lineHeight)}`;
    const [size, line] = element.dataset.usual.split(" ").map(Number);
    // A data-largest on the element or around it caps the growth: with times 2 and a cap of 1.3,
    // 16 px becomes 20.8.
    const largest = Number(element.closest<HTMLElement>("[data-largest]")?.dataset.largest ?? times);
    const scale = Math.min(times, largest);
    return {
      element,
      size: scale * size,
      line: scale * line,
      fontFamily,
    };
  });
  for (const { element, size, line, fontFamily } of texts) {
    if (/material|icon|awesome/i.test(fontFamily)) continue;
    element.style.setProperty("font-size", `${size}px`, "important");
    if (line) element.style.setProperty("line-height", `${line}px`, "important");
  }
}

async function takePicture(browser: Browser, server: TestServer, look: Look, options: Options) {
  const page = await openPage(browser, server, look, options);
  const textSize = Number(options.text);
  // Comes before the steps, because it restarts the app and would undo them.
  if (textSize !== 1) await tellTextSize(page, textSize);
  // A page that keeps loading is drawn all the same after three seconds.
  await page.waitForLoadState("networkidle", { timeout: 3000 }).catch(() => {});
  await takeSteps(page, look, options);
  // The app tries twice before it says so.
  if (options.fail.length > 0) await page.waitForTimeout(2500);
  if (options.steps.length > 0) await page.waitForTimeout(400);
  // Comes after the steps, so that what they brought onto the screen is enlarged, too.
  for (let round = 0; textSize !== 1 && round < ROUNDS; round++) {
    await page.evaluate(enlargeText, textSize);
    await page.waitForTimeout(100);
  }
  const picture = await page.screenshot({ path: fileOf(look, options) });
  // May differ from the route asked for if the app led elsewhere; look prints it.
  const { pathname } = new URL(page.url());
  await page.context().close();
  return { ...look, pathname, picture };
}

function fileOf({ route, language, dark }: Look, { out }: Options, as = `${language}${dark ? "-dark" : ""}`) {
  // "/prayer/times" in dark Arabic becomes prayer-times-ar-dark.png, and "/" becomes home-nl.png
  // in light Dutch.
  const name = route.replace(/[^a-z0-9]+/gi, "-").replace(/^-|-$/g, "") || "home";
  return path.resolve(out, `${name}-${as}.png`);
}

/** Six pictures are compared at one glance. */
async function joinPictures(browser: Browser, pictures: Buffer[], file: string) {
  const page = await browser.newPage();
  const images = pictures.map((picture) => `<img src="data:image/png;base64,${picture.toString("base64")}">`);
  await page.setContent(`<!doctype html><style>
    div { display: inline-flex; align-items: start; gap: 8px; background: #888 }
    img { width: 390px }
  </style><div>${images.join("")}</div>`);
  await page.locator("div").screenshot({ path: file });
  await page.close();
}

async function look() {
  const options = readOptions();
  mkdirSync(options.out, { recursive: true });
  const looks = options.routes.flatMap((route): Look[] =>
    options.all
      ? [false, true].flatMap((dark) => LANGUAGES.map((language) => ({ route, language, dark })))
      : [{ route, language: options.language as Language, dark: options.dark }],
  );

  const server = await startServer({ pageFolder: process.env.VELTARI_PAGE, at: options.at });
  // Without end, so that the app's second try fails as well.
  for (const name of options.fail) server.controls.fail(name, Number.POSITIVE_INFINITY);
  const browser = await launchBrowser();
  const taken: Awaited<ReturnType<typeof takePicture>>[] = [];
  // One iterator for all workers: each takes the next look from it, so none is drawn twice.
  const waiting = looks.entries();
  const work = async () => {
    // Stored by place, not by time of finishing, so that joined pictures keep their order: light,
    // then dark, each by language.
    for (const [place, next] of waiting) taken[place] = await takePicture(browser, server, next, options);
  };
  await Promise.all(Array.from({ length: AT_ONCE }, work));

  for (const route of options.routes) {
    const own = taken.filter((picture) => picture.route === route);
    const file = fileOf(own[0], options, options.all ? "all" : undefined);
    if (options.all)
      await joinPictures(
        browser,
        own.map(({ picture }) => picture),
        file,
      );
    console.log(`${own[0].pathname} is in ${file}`);
  }
  await browser.close();
  await stopServers();
}

look().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
