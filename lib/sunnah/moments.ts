import { SUNNAH, SUNNAH_TOPICS } from "@/data/sunnah";
import type { SunnahAdvice, SunnahMoment } from "@/data/sunnah/types";
import { asTyped } from "@/lib/i18n/as-typed";
import { type Language, type Texts, type Trilingual, tx } from "@/lib/i18n/tx";

/** A text in the user's language, or in the first one that it has. */
export const inWords = (text: Partial<Trilingual> | string | undefined, language: Language): string =>
  typeof text === "string" ? text : (text?.[language] ?? text?.ar ?? text?.nl ?? text?.en ?? "");

/** The moment that suits an hour of the clock, from 0 to 23. */
export function nowMomentId(hour: number): string {
  if (hour >= 3 && hour <= 5) return "waking";
  if (hour >= 6 && hour <= 10) return "morning-adhkar";
  if (hour >= 16 && hour <= 18) return "evening-adhkar";
  return hour >= 21 || hour <= 2 ? "sleep" : "post-prayer";
}

export function momentAt(time: Date): SunnahMoment {
  const id = nowMomentId(time.getHours());
  return SUNNAH.moments.find((moment) => moment.id === id) ?? SUNNAH.moments[0];
}

export const topicOf = (moment: SunnahMoment) => SUNNAH_TOPICS.find(({ key }) => key === moment.cat);

/** What a search finds a moment by: its words in Arabic and in the user's language. */
export function momentText({ title, quick, hint, ikhlas, duas, deeds }: SunnahMoment, language: Language): string {
  const own = [title, quick, hint, ikhlas].flatMap((text) => [inWords(text, "ar"), inWords(text, language)]);
  const said = (duas ?? []).flatMap(({ text, reflect }) => [text, ...(reflect ? [inWords(reflect, language)] : [])]);
  const done = (deeds ?? []).map((deed) => inWords(deed, language));
  return asTyped([...own, ...said, ...done].join(" "));
}

/** The moments that a search finds; null when there is nothing to search for. */
export function searchMoments(query: string, language: Language): SunnahMoment[] | null {
  const wanted = asTyped(query).trim();
  return wanted ? SUNNAH.moments.filter((moment) => momentText(moment, language).includes(wanted)) : null;
}

/** The four kinds of advice, in the order in which they are shown. */
export const ADVICE_HEADINGS: readonly { kind: keyof SunnahAdvice; title: Texts }[] = [
  { kind: "think", title: ["In je denken", "In your thinking", "في تفكيرك"] },
  { kind: "feel", title: ["In je gevoel", "In your feeling", "في إحساسك"] },
  { kind: "speak", title: ["In je spreken", "In your speech", "في خطابك"] },
  { kind: "act", title: ["In je handelen", "In your action", "في جوارحك"] },
];

/** A moment as a message for one's family. */
export function momentMessage(moment: SunnahMoment, language: Language): string {
  const say = (text?: Trilingual) => inWords(text, language);
  const label = (...texts: Texts) => tx(language, ...texts);
  const bullets = (items: readonly Trilingual[]) => items.map((item) => `  • ${say(item)}`);
  const { duas = [], deeds = [], advice } = moment;

  const sayings = duas.map((dua) =>
    [
      `• ${dua.text}`,
      ...(language === "ar" ? [] : [dua.translit, dua[language]].filter(Boolean)),
      ...(dua.reward ? [`${label("Beloning", "Reward", "الأجر")}: ${say(dua.reward)}`] : []),
      ...(dua.reflect ? [`${label("Overdenk", "Reflect", "تفكّر")}: ${say(dua.reflect)}`] : []),
      `(${say(dua.source)})`,
    ].join("\n"),
  );
  const advised = ADVICE_HEADINGS.flatMap(({ kind, title }) => {
    const items = advice?.[kind] ?? [];
    return items.length > 0 ? [`${label(...title)}:`, ...bullets(items)] : [];
  });

  return [
    `🕌 ${say(moment.title)}`,
    `• ${label("Ikhlaas", "Sincerity", "تذكيرُ الإخلاص")}: ${say(moment.ikhlas)}`,
    sayings.join("\n\n"),
    ...(deeds.length > 0
      ? [[`${label("Bijbehorende daden", "Accompanying deeds", "أعمالٌ مصاحبة")}:`, ...bullets(deeds)].join("\n")]
      : []),
    ...(advice ? [[`${label("Adviezen", "Advice", "نصائح")}:`, ...advised].join("\n")] : []),
    `— ${label("Metgezel van de Soennah, Veltari", "Sunnah Companion, Veltari", "رفيق السنّة، تطبيق فيلتاري")}`,
  ].join("\n\n");
}
