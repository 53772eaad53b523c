/*
 * Walks one account through its routes on a simulated phone and reports what goes wrong on the
 * screens. A visit has its own local server and one phone at a time, which the routes share as
 * long as they open properly. Errors of the app and addresses that the server lacked gather in two
 * lists, which are emptied as they are read, so that a problem isn't told again for the next
 * route.
 */
import { type LocalServer, startLocalServer } from "@/server/testing";
import { type Drawn, mutedWords, readBackwards, routeOf, strayWords } from "./display";
import { openPhone, type Phone } from "./open-phone";
import type { AndroidApp } from "./phone";
import { report } from "./problems";
import { addressOf, type Family, type Visit } from "./routes";

const isCovered = (phone: Phone) => routeOf(phone.shown()) === "nothing" || phone.shown().some(hasSplash);
const hasSplash = ({ props, children }: Drawn): boolean => props.testID === "splash" || children.some(hasSplash);

/** Opens all routes of an account in one run of the app, and starts it anew after one that fails. */
export async function visit(app: AndroidApp, { phone: owner, routes }: Visit) {
  const server = await startLocalServer();
  // Has to come before the first start, since openPhone hands on server.fetch as it is at that
  // moment.
  const missing = noteMissing(server);
  const who = owner.account ?? "nobody";
  const family = await familyOf(server, owner.account);

  async function start() {
    const phone = await openPhone(app, server, owner);
    phone.show();
    await phone.settle(() => !isCovered(phone));
    report(`The start of the app, as ${who}:`, phone.errors.splice(0));
    return phone;
  }

  let phone = await start();
  for (const route of routes) {
    phone.openLink(addressOf(route, family));
    // Once the route is there, 6 quiet turns of 20 ms suffice; until then it takes 100 of them,
    // about two seconds, to give it up.
    await phone.settle(() => routeOf(phone.shown()) === route);
    const opened = routeOf(phone.shown());
    const stray = phone.shown().flatMap((node) => strayWords(node));
    const found = [
      ...phone.errors.splice(0),
      ...stray.map((words) => `Words outside a <Text>: "${words}"`),
      ...phone
        .shown()
        .flatMap(mutedWords)
        .map((words) => `Said aloud without saidAloud: "${words}"`),
      ...phone
        .shown()
        .flatMap((node) => readBackwards(node))
        .map((words) => `Read aloud from its end: "${words}"`),
      ...missing.splice(0).map((address) => `The server has nothing at ${address}`),
    ];
    const isLost = opened !== route;
    if (isLost && found.length === 0) {
      found.push(`It leads to "${opened}". tests/android/routes.ts says who opens it, and with which parameters.`);
    }
    report(`${route}, as ${who}:`, found);
    // A phone ends the app for words outside a text.
    if (isLost || stray.length > 0) phone = await start();
  }
}

/** Collects what is asked of the server and isn't there. A screen that does so got a wrong parameter. */
function noteMissing(server: LocalServer): string[] {
  const missing: string[] = [];
  const { fetch } = server;
  server.fetch = async (address, options) => {
    const answer = await fetch(address, options);
    // The text is read from a clone, for a body can be read only once and the app still needs it.
    // It is searched because an answer with another status may carry a 404 inside.
    const isMissing = answer.status === 404 || (await answer.clone().text()).includes('"httpStatus":404');
    if (isMissing) missing.push(decodeURIComponent(address));
    return answer;
  };
  return missing;
}

async function familyOf(server: LocalServer, account?: string | null): Promise<Family> {
  if (!account) return {};
  const client = await server.clientFor(account);
  const [profile, accounts] = await Promise.all([client.profile.get.query(), client.childAccount.list.query()]);
  return { child: profile?.children?.[0]?.id, childAccount: accounts[0]?.id };
}
