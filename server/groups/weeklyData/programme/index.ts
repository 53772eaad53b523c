/*
 * Builds a full year of weekly lessons out of a handful of sample weeks per age group. A year
 * number picks the group, the group's samples are repeated until the year is full, and each copy
 * is turned into the shape the weekly pages expect. Arabic always fills the main fields; the
 * reader's language decides the separate translations and the wording of source references.
 * Nothing is kept between calls, so the same year and language give the same content.
 */
import type { Language, Texts } from "@/lib/i18n/tx";
import type { WeeklyGoal, WeeklyWeekData, WeeklyYearData } from "@/lib/weekly/types";
import { baby } from "./baby";
import { beginner } from "./beginner";
import { preteen } from "./preteen";
import { pupil } from "./pupil";
import { teenager } from "./teenager";
import { toddler } from "./toddler";
import type { Quotation, SampleGoal, SampleWeek } from "./types";
import { unborn } from "./unborn";

/**
 * Searched from the front, so if two ranges overlap the earlier group wins.
 */
const GROUPS = [unborn, baby, toddler, beginner, pupil, preteen, teenager];
/**
 * With three samples, weeks 1, 4, 7 and so on up to 52 show the first one.
 */
const WEEKS_PER_YEAR = 52;
/**
 * Positions inside a text triple: Dutch, English, Arabic. Reordering them means reordering every
 * triple in the programme.
 */
const place = { nl: 0, en: 1, ar: 2 } as const;

/** The programme of a year of life; null for one that has none. */
export function yearOf(year: number, language: Language): WeeklyYearData | null {
  // Both bounds are inclusive: year 9 finds pupil (7 to 9) and year 10 finds preteen (10 to 13).
  const group = GROUPS.find(({ from, to }) => year >= from && year <= to);
  if (!group) return null;
  // The Arabic text comes third and goes into the field without a suffix.
  const [characteristics_nl, characteristics_en, characteristics] = group.characteristics;
  return {
    name: year > 0 ? `السنة ${year}` : year === 0 ? "سنة الولادة" : "ما قبل الولادة",
    characteristics,
    characteristics_nl,
    characteristics_en,
    distribution: "",
    weeks: Array.from({ length: WEEKS_PER_YEAR }, (_, index) =>
      weekFor(group.weeks[index % group.weeks.length], index + 1, language),
    ),
  };
}

/**
 * Called once per calendar week; a repeated sample differs only in its week number and the
 * identifiers built from it.
 */
function weekFor(sample: SampleWeek, week: number, language: Language): WeeklyWeekData {
  const { theme, why, verse, hadith, activity } = sample;
  // For text that every reader gets in one language, such as source references.
  const own = (texts: Texts) => texts[place[language]];
  /** Arabic readers need no translation. */
  const translated = (texts: Texts) => (language === "ar" ? undefined : own(texts));
  // A quotation's meaning holds just Dutch and English, so Arabic must be ruled out before
  // indexing; `own` expects a full triple.
  const meaning = ({ meaning }: Quotation) => (language === "ar" ? undefined : meaning[place[language]]);

  // Shared by the three lists below, so goals are numbered through the whole week and start again
  // at 1 in the next.
  let num = 0;
  // Must run for heart, mind and limbs in that order. Pupil's first week has 2, 1 and 2 goals,
  // numbered 1-2, 3 and 4-5. Without steps, spreading undefined adds no keys at all.
  const numbered = (goals: SampleGoal[]): WeeklyGoal[] =>
    goals.map(({ type, goal, method, steps, source }) => ({
      num: ++num,
      type,
      ...inAll("goal", goal),
      ...inAll("method", method),
      ...(steps && inAll("steps", steps)),
      source: source && own(source.source),
    }));

  // Titles carry the calendar week, so the same sample gets a different identifier in week 1 and
  // week 4.
  return {
    week,
    tazkiyah: numbered(sample.heart),
    tasfiyah: numbered(sample.mind),
    tarbiyah: numbered(sample.limbs),
    foundations: [
      {
        title: `${theme[2]} (المعرّف: أ-${week})`,
        titleTr: translated(theme),
        textTr: translated(why),
        verseTr: meaning(verse),
        hadithTr: meaning(hadith),
        content: {
          text: why[2],
          verse: verse.arabic,
          verse_ref: own(verse.source),
          hadith: hadith.arabic,
          source: own(hadith.source),
        },
      },
    ],
    activities: [
      {
        title: `${activity.title[2]} (المعرّف: ن-${week})`,
        titleTr: translated(activity.title),
        goalTr: translated(activity.goal),
        stepsTr: translated(activity.steps),
        toolsTr: translated(activity.tools),
        content: { goal: activity.goal[2], steps: activity.steps[2], tools: activity.tools[2] },
      },
    ],
  };
}

/**
 * inAll("goal", [a, b, c]) gives goal: c, goal_nl: a and goal_en: b. The cast is needed because
 * TypeScript does not keep computed template keys as exact names. Being a const, it exists only
 * once this module has loaded, so yearOf cannot be called during loading.
 */
const inAll = <Name extends string>(name: Name, [nl, en, ar]: Texts) =>
  ({ [name]: ar, [`${name}_nl`]: nl, [`${name}_en`]: en }) as Record<Name | `${Name}_nl` | `${Name}_en`, string>;
