import { readdirSync } from "node:fs";
import path from "node:path";
import type { StoredPhone } from "@/tests/entries";

/** Pages for developers, which a release leaves out. */
const LEFT_OUT = ["dev/kit", "dev/widgets"];

/** Whom the screens of this account can be about. */
export type Family = { child?: string; childAccount?: number };

/** What a screen has to be told. All others open by their path alone. */
const addressesFor = ({ child, childAccount }: Family): Record<string, string> => ({
  "admin/content-editor": "admin/content-editor?id=1001",
  "admin/newsletter-editor": "admin/newsletter-editor?id=1",
  "admin/specialist": "admin/specialist?id=19",
  "admin/user": "admin/user?id=2",
  "child/[id]": `child/${child}`,
  "child/environment": `child/environment?id=${child}`,
  "child/share": `child/share?childId=${child}`,
  "child/weekplan": `child/weekplan?id=${child}`,
  "child-account/parent-monitor": `child-account/parent-monitor?childAccountId=${childAccount}&childName=Hafsah`,
  "child-profile/[id]": `child-profile/${child}`,
  "content/[section]": "content/general",
  "content/detail/[id]": "content/detail/101",
  "family-event-advice": "family-event-advice?type=birth",
  "library/[bookId]": "library/1",
  "newsletter/[id]": "newsletter/1",
  "specialist/family/[id]": "specialist/family/1",
  "specialist/plan/[id]": "specialist/plan/1",
  "specialist-chat": "specialist-chat?id=18&name=Maryam&roles=",
});

type Visitor = StoredPhone & {
  /** Routes that are for such accounts alone. */
  opens: RegExp;
  /** Whether they open what everybody may, too. */
  andTheRest?: boolean;
};

const VISITORS: Visitor[] = [
  { isNew: true, opens: /^age-check$/ },
  { account: null, opens: /^(login|register|forgot-password|support|oauth\/.*)$/ },
  { account: "new@veltari.test", opens: /^(language-select|onboarding\/.*|permissions-setup)$/ },
  { account: "unverified@veltari.test", opens: /^verify-email$/ },
  { account: "owner@veltari.test", opens: /^admin\// },
  { account: "supervisor@veltari.test", opens: /^specialist\// },
  { account: "husband@veltari.test", opens: /^qasm$/, andTheRest: true },
  { account: "first.wife.ar@veltari.test", language: "ar", opens: /^haid$/, andTheRest: true },
];

export type Visit = { phone: StoredPhone; routes: string[] };

/** Every route, by the name of its file, with each account that opens it. A new one is found by itself. */
export function allVisits(): Visit[] {
  const routes = readdirSync("screens", { recursive: true, encoding: "utf8" })
    .filter((file) => file.endsWith(".tsx") && !/^[_+]/.test(path.basename(file)))
    .map((file) => file.replaceAll(path.sep, "/").replace(/\.tsx$/, ""))
    .filter((route) => !LEFT_OUT.includes(route))
    .sort();
  const isClaimed = (route: string) => VISITORS.some(({ opens }) => opens.test(route));
  return VISITORS.map(({ opens, andTheRest, ...phone }) => ({
    phone,
    routes: routes.filter((route) => opens.test(route) || (andTheRest && !isClaimed(route))),
  }));
}

const inChildMode = ({ childAccount }: Family) => `?accountId=${childAccount}&ageGroup=12-14&gender=female`;

export function addressOf(route: string, family: Family): string {
  const address = addressesFor(family)[route] ?? route.replace("(tabs)/", "").replace(/(^|\/)index$/, "");
  if (address.includes("[")) throw new Error(`Give ${route} its parameters in tests/android/routes.ts.`);
  const isChilds = address.startsWith("child-account/") && !address.includes("?");
  return `veltari://${address}${isChilds ? inChildMode(family) : ""}`;
}
