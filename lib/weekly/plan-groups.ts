import { withArabicPhrases } from "@/lib/i18n/transliterations";
import { tx } from "@/lib/i18n/tx";
import { childHeadingFor, getCardIcon, PARENT_HEADING } from "./plan-headings";

export type WeekPlanTopic = { title: string; icon: string; content: string[] };

export type WeekPlanGroup = {
  type: "parent" | "child";
  icon: string;
  title: string;
  color: `#${string}`;
  cards: WeekPlanTopic[];
};

const LOOKS = {
  parent: { icon: "🧑‍🏫", color: "#166534" },
  child: { icon: "👶", color: "#1E40AF" },
} as const;

const groupOf = (type: "parent" | "child", title: string, cards: WeekPlanTopic[]): WeekPlanGroup[] =>
  cards.length === 0 ? [] : [{ type, title, ...LOOKS[type], cards }];

/** Brings a week's plan, which comes as free text, into cards for the parent and cards for the child. */
export function parsePlanIntoGroups(text: string | null | undefined, lang: string, childName: string): WeekPlanGroup[] {
  const lines = (text ?? "")
    .split("\n")
    .map((line) => line.trim())
    .filter((line) => !["", "--", "---"].includes(line));
  const { parent, child } = readCards(lines, childHeadingFor(childName));
  const groups = [
    ...groupOf("parent", tx(lang, "De ouder met zichzelf", "The parent with themselves", "الوالد مع نفسه"), parent),
    ...groupOf(
      "child",
      tx(lang, `De ouder met ${childName}`, `The parent with ${childName}`, `الوالد مع ${childName}`),
      child,
    ),
  ];
  return groups.length > 0 ? groups : splitEvenly(lines, lang, childName);
}

function readCards(lines: string[], childHeading: RegExp) {
  const cards: Record<WeekPlanGroup["type"], WeekPlanTopic[]> = { parent: [], child: [] };
  let group: WeekPlanGroup["type"] | null = null;
  let title = "";
  let content: string[] = [];

  function startCard(nextTitle: string) {
    if (title && content.length > 0) cards[group ?? "parent"].push({ title, icon: getCardIcon(title), content });
    title = nextTitle;
    content = [];
  }

  for (const line of lines) {
    const begins = PARENT_HEADING.test(line) ? "parent" : childHeading.test(line) ? "child" : null;
    if (begins) {
      const heading = cleanHeading(line);
      startCard(heading.length > 3 ? heading : "");
      group = begins;
    } else if (group && line.length < 100 && /^(\d+[.)]|#{1,3})\s/.test(line)) {
      startCard(cleanHeading(line));
    } else {
      const item = cleanItem(line, group !== null);
      group ??= "parent";
      if (!item) continue;
      if (!title && item.length > 5 && item.length < 80) title = item;
      else content.push(item);
    }
  }
  startCard("");
  return cards;
}

/** For a text in which nothing names a part: the larger half is the parent's. */
function splitEvenly(lines: string[], lang: string, childName: string): WeekPlanGroup[] {
  const items = lines.map((line) => withoutBullet(withoutStars(line)).trim()).filter(Boolean);
  const forParent = Math.ceil((items.length * 3) / 5);
  const cardOf = (title: string, icon: string, content: string[]) =>
    content.length > 0 ? [{ title, icon, content }] : [];
  return [
    ...groupOf(
      "parent",
      tx(lang, "Advies voor de Ouder", "Advice for the Parent", "نصائح للوالد"),
      cardOf(tx(lang, "Ouder taken", "Parent Tasks", "مهام الوالد"), "📋", items.slice(0, forParent)),
    ),
    ...groupOf(
      "child",
      tx(lang, `Doelen voor ${childName}`, `Goals for ${childName}`, `أهداف ${childName}`),
      cardOf(tx(lang, `Doelen ${childName}`, `Goals ${childName}`, `أهداف ${childName}`), "🎯", items.slice(forParent)),
    ),
  ];
}

const withoutBullet = (line: string) => line.replace(/^[-•●◆▪]\s*/, "");

/** Words that stars set apart, without their stars. */
export const withoutStars = (text: string) => text.replace(/\*\*([^*]+)\*\*/g, "$1").replace(/\*([^*]+)\*/g, "$1");

const cleanHeading = (line: string) =>
  line
    .replace(/^\d+[.)]\s*/, "")
    .replace(/^#+\s*/, "")
    .replace(/^\*+\s*/, "")
    .trim();

function cleanItem(line: string, isInGroup: boolean) {
  const item = withoutBullet(line);
  return withoutStars(isInGroup ? item.replace(/^[a-z]\)\s*/i, "") : item)
    .replace(/^#{1,3}\s*/, "")
    .trim();
}

/** A title or line of a plan as it is shown. */
export function cleanWeekplanText(text: string, lang: string): string {
  const plain = text
    .replaceAll("**", "")
    .replace(/^\s*\*\s*/, "")
    .trim();
  return lang && lang !== "ar" ? plain : withArabicPhrases(plain);
}
