import { readdirSync, readFileSync } from "node:fs";
import path from "node:path";
import vm from "node:vm";
import { getConfig } from "expo/config";
import { type LocalServer, startLocalServer } from "@/server/testing";
import { entriesOf } from "@/tests/entries";
import { type Drawn, routeOf, strayWords } from "./display";
import { type AndroidApp, startPhone } from "./phone";
import { addressOf, allVisits, type Family, type Visit } from "./routes";

const AMSTERDAM = { country: "Nederland", city: "Amsterdam", lat: 52.3676, lng: 4.9041, tz: "Europe/Amsterdam" };
const stored = { "@prayer_location": JSON.stringify(AMSTERDAM) };

type Phone = ReturnType<typeof startPhone>;

const problems: string[] = [];

/** The message of each problem, and which functions it came from. */
function report(where: string, found: string[]) {
  const shortened = found.map((problem) => problem.split("\n").slice(0, 5).join("\n  "));
  if (found.length > 0) problems.push([where, ...new Set(shortened)].join("\n  "));
}

/** The app as it was exported to this folder. */
function readApp(folder: string): AndroidApp {
  const code = path.join(folder, "_expo", "static", "js", "android");
  const [file] = readdirSync(code).filter((name) => name.endsWith(".js"));
  const bundle = new vm.Script(readFileSync(path.join(code, file), "utf8"), { filename: "app.js" });
  const { exp } = getConfig(process.cwd());
  return { bundle, config: { ...exp, extra: { ...exp.extra, releaseFeatures: { childMonitoring: true } } } };
}

let current: Phone | undefined;
process.on("unhandledRejection", (error) => current?.errors.push(String((error as Error)?.stack ?? error)));

const isCovered = (phone: Phone) => routeOf(phone.shown()) === "nothing" || phone.shown().some(hasSplash);
const hasSplash = ({ props, children }: Drawn): boolean => props.testID === "splash" || children.some(hasSplash);

/** Opens all routes of an account in one run of the app, and starts it anew after one that fails. */
async function visit(app: AndroidApp, { phone: owner, routes }: Visit) {
  const server = await startLocalServer();
  const who = owner.account ?? "nobody";
  const family = await familyOf(server, owner.account);

  async function start() {
    const phone = startPhone(app, await entriesOf(server, { ...owner, stored }), server.fetch);
    current = phone;
    phone.show();
    await phone.settle(() => !isCovered(phone));
    report(`The start of the app, as ${who}:`, phone.errors.splice(0));
    return phone;
  }

  let phone = await start();
  for (const route of routes) {
    phone.openLink(addressOf(route, family));
    await phone.settle(() => routeOf(phone.shown()) === route);
    const opened = routeOf(phone.shown());
    const stray = phone.shown().flatMap((node) => strayWords(node));
    const found = [...phone.errors.splice(0), ...stray.map((words) => `Words outside a <Text>: "${words}"`)];
    const isLost = opened !== route;
    if (isLost && found.length === 0) {
      found.push(`It leads to "${opened}". tests/android/routes.ts says who opens it, and with which parameters.`);
    }
    report(`${route}, as ${who}:`, found);
    if (isLost) phone = await start();
  }
}

async function familyOf(server: LocalServer, account?: string | null): Promise<Family> {
  if (!account) return {};
  const client = await server.clientFor(account);
  const [profile, accounts] = await Promise.all([client.profile.get.query(), client.childAccount.list.query()]);
  return { child: profile?.children?.[0]?.id, childAccount: accounts[0]?.id };
}

/** What the home screen asks of the app while it is closed. */
const WIDGET_CALLS = [
  { widgetAction: "WIDGET_ADDED" },
  { widgetAction: "WIDGET_UPDATE" },
  { widgetAction: "WIDGET_RESIZED" },
  { widgetAction: "WIDGET_CLICK", clickAction: "REFRESH_WIDGET", clickActionData: "{}" },
];

const ONLY_A_WISH = "Open de app om gegevens bij te werken";

async function askForWidgets(app: AndroidApp) {
  const server = await startLocalServer();
  for (const widgetName of widgetsOf(app)) {
    const phone = startPhone(app, await entriesOf(server, { stored }), server.fetch, false);
    current = phone;
    for (const [id, call] of WIDGET_CALLS.entries()) {
      phone.drawnWidgets.length = 0;
      phone.startTask(id, "RNWidgetBackgroundTask", { widgetName, widgetId: 7, width: 320, height: 200, ...call });
      await phone.settle(() => phone.doneTasks.includes(id));
      const drawn = JSON.stringify(phone.drawnWidgets);
      report(`${widgetName}, after ${call.widgetAction}:`, [
        ...phone.errors.splice(0),
        ...(phone.doneTasks.includes(id) ? [] : ["The call doesn't end."]),
        ...(drawn === "[]" || drawn.includes(ONLY_A_WISH) ? ["Nothing is drawn but the wish to open the app."] : []),
      ]);
    }
  }
}

function widgetsOf({ config }: AndroidApp): string[] {
  const [, options] = (config.plugins ?? []).find(([name]) => name === "react-native-android-widget") ?? [];
  return (options as { widgets: { name: string }[] }).widgets.map(({ name }) => name);
}

async function openAll(folder: string) {
  const app = readApp(folder);
  for (const each of allVisits()) await visit(app, each);
  await askForWidgets(app);
  console.log(problems.join("\n\n"));
  process.exit(problems.length > 0 ? 1 : 0);
}

openAll(process.argv[2]).catch((error) => {
  console.log(error);
  process.exit(1);
});
