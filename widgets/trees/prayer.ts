/*
 * Builds the tree for a prayer-times widget in one of three forms: a card with the next prayer,
 * all prayers side by side, or all prayers in a list. The user's setting decides first, and the
 * shape of the widget matters only when all prayers are to be shown. withRoomFor then calls the
 * chosen drawing with has, which each form asks only about the optional parts that it contains.
 * The arrows in all forms send the same TOGGLE_PRAYER_VIEW action, so both directions do the same.
 */
import { type Language, tx } from "@/lib/i18n/tx";
import type { WidgetBox, WidgetText } from "@/platform/home-widgets";
import { sizeForAll } from "../layout";
import {
  ACCENT,
  across,
  column,
  edges,
  type Has,
  inMiddle,
  isWide,
  narrowPadding,
  ONE_LINE,
  piecesOf,
  row,
  type WidgetLook,
  within,
  withRoomFor,
} from "../look";
import type { WidgetPrayerData, WidgetPrayerEntry } from "../readers";
import type { WidgetContent } from "../settings";

export type PrayerWidgetInput = WidgetPrayerData & WidgetLook & { content: WidgetContent; lang: Language };

const BOLD = { bold: true };
const BOLD_LINE = { ...BOLD, ...ONE_LINE };
const CENTRED_LINE = { align: "center", ...ONE_LINE } as const;
/**
 * Eight digits with zero opacity. Prayers other than the next one get this as background, so every
 * prayer box has the same set of properties.
 */
const INVISIBLE = "#00000000";

const nextLabel = (lang: Language) => tx(lang, "Volgende gebed", "Next prayer", "الصلاة القادمة");
const sunriseLabel = (lang: Language) => tx(lang, "Shuroeq", "Sunrise", "الشروق");

/**
 * "next" means something different in each form: the card drops only its label, the list drops the
 * whole line, and the row never asks for it.
 */
const EXTRAS = ["next", "countdown", "sunrise", "date", "city", "word"] as const;
type HasExtra = Has<(typeof EXTRAS)[number]>;

/** The five prayers, or only the next one; the arrows switch between the two. */
export function buildPrayerWidgetTree(input: PrayerWidgetInput): WidgetBox {
  const draw = !input.content.prayerShowAll ? nextPrayerCard : isWide(input) ? prayersInRow : prayersInList;
  return withRoomFor(input, EXTRAS, (has) => draw(input, has));
}

/**
 * Empty when the user has switched the countdown off, when there is no room, or when the data has
 * none. Callers need only the one comparison with "".
 */
const countdownOf = ({ content, countdown }: PrayerWidgetInput, has: HasExtra) =>
  content.prayerShowCountdown && has("countdown") ? countdown : "";

/** What comes between fajr and dhuhr, if it is to be shown. */
const withSunrise = <T>(entries: T[], sunrise: T | false): T[] =>
  entries.flatMap((entry, at) => (at === 0 && sunrise ? [entry, sunrise] : [entry]));

/**
 * The name and time of the next prayer are drawn whatever has answers, since the card has no
 * purpose without them; the label and the countdown may go.
 */
function nextPrayerCard(input: PrayerWidgetInput, has: HasExtra) {
  const { lang } = input;
  const countdown = countdownOf(input, has);
  const { frame, text, chip, tint } = piecesOf(input);
  const toggle = (arrow: string) => chip("TOGGLE_PRAYER_VIEW", tint("08"), text(arrow, 13, ACCENT, BOLD));
  return frame(
    [
      chip("REFRESH_WIDGET", tint("12"), text("↻", 11, ACCENT, BOLD)),
      has("next") && text(nextLabel(lang), 12, ACCENT, BOLD_LINE),
      text(input.nextPrayerAr, 18, undefined, BOLD_LINE),
      text(input.nextPrayerTime, 16, undefined, ONE_LINE),
      countdown !== "" && text(countdown, 12, ACCENT),
      row([toggle("→"), toggle("←")], { spread: "center", gap: 12 }),
    ],
    { align: "center", spread: "center", gap: 4, padding: narrowPadding(input) },
  );
}

/**
 * A header line, then one column for each prayer, then the arrows. The columns get a computed
 * width instead of growing, because the size of the letters has to be worked out from it.
 */
function prayersInRow(input: PrayerWidgetInput, has: HasExtra) {
  const { content, lang, nextPrayerAr } = input;
  const countdown = countdownOf(input, has);
  const { frame, text, chip, tint, borderLine } = piecesOf(input);
  const toggle = (arrow: string) => chip("TOGGLE_PRAYER_VIEW", tint("08"), text(arrow, 12, ACCENT, BOLD));
  // The line has room for either the time or the countdown: "Asr 17:20" without a countdown, "In
  // 3h 15m Asr" with one. The time itself can still be read in the columns below.
  const next = countdown === "" ? `${nextPrayerAr} ${input.nextPrayerTime}` : `${countdown} ${nextPrayerAr}`;
  const showsSunrise = content.prayerShowSunrise && has("sunrise");
  // Sunrise counts as a sixth column. For a width of 320 and a padding of 8 this is (313.6 - 16) /
  // 6 = 49.6, so 49 with sunrise, and 59 without. Rounding down keeps the sum of the columns
  // within the row.
  const width = Math.floor((0.98 * (input.width ?? 0) - 2 * narrowPadding(input)) / (showsSunrise ? 6 : 5));
  const padding = { x: 4, y: 3 };
  /** Names of any length have letters of one size, and so have the times, as long as that can be read. */
  const alike = (words: WidgetText, all: string[]) => ({
    ...words,
    size: Math.min(words.size, Math.max(ONE_LINE.shrinksTo, sizeForAll(all, width - 2 * padding.x))),
  });
  // Names and times are measured apart, so one long name makes all names smaller but leaves the
  // times as they are.
  const names = input.prayers.map(({ nameAr }) => nameAr);
  const times = input.prayers.map(({ time }) => time);
  // The next prayer stands out in three ways: bold letters, the full text colour instead of a
  // tint, and a tinted background.
  const prayer = ({ nameAr, time, isNext }: WidgetPrayerEntry) => {
    const color = isNext ? undefined : tint("CC");
    const look = { ...CENTRED_LINE, bold: isNext };
    return column([alike(text(nameAr, 12, color, look), names), alike(text(time, 13, color, look), times)], {
      width,
      padding,
      radius: 6,
      background: isNext ? tint("10") : INVISIBLE,
    });
  };
  const sunrise =
    showsSunrise &&
    column([text(sunriseLabel(lang), 11, ACCENT, CENTRED_LINE), text(input.sunrise, 12, ACCENT, CENTRED_LINE)], {
      width,
      padding,
    });

  return frame(
    [
      row(
        [
          chip("REFRESH_WIDGET", tint("12"), text("↻", 10, ACCENT, BOLD)),
          across(
            [
              has("city") && text(input.city, 10, tint("70"), ONE_LINE),
              has("date") && text(input.hijriDate, 11, undefined, BOLD_LINE),
              text(next, 11, ACCENT, BOLD_LINE),
            ],
            { grows: 1 },
          ),
        ],
        { fills: "width", gap: 6, divider: { side: "bottom", color: borderLine }, padding: { x: 0, y: 3 } },
      ),
      row(withSunrise(input.prayers.map(prayer), sunrise), { fills: "width", grows: 1, spread: "center" }),
      row([toggle("→"), toggle("←")], { fills: "width", spread: "center", gap: 12 }),
    ],
    { gap: 4, padding: narrowPadding(input) },
  );
}

/**
 * A header with up to two lines, the prayers below each other, then the controls. The header's
 * lines are left out one by one, each when both of its halves are missing.
 */
function prayersInList(input: PrayerWidgetInput, has: HasExtra) {
  const { content, lang } = input;
  const countdown = countdownOf(input, has);
  const { frame, text, chip, tint, borderLine } = piecesOf(input);
  const toggle = (arrow: string) => chip("TOGGLE_PRAYER_VIEW", tint("08"), text(arrow, 12, ACCENT, BOLD));
  const prayer = ({ nameAr, time, isNext }: WidgetPrayerEntry) => {
    // The lower bound follows the size that text has settled on, not the 17 asked for: a size of
    // 20 may shrink to 13. That is why the text is made first and its limits are added afterwards.
    const part = (words: string, align?: "right") => {
      const whole = text(words, 17, isNext ? undefined : tint("CC"), { bold: isNext, align });
      return { ...whole, ...within(1, whole.size * 0.65) };
    };
    // Every prayer grows by the same share, so together they fill the height. The sunrise line has
    // no such share and takes only the height it needs.
    return across([part(time), part(nameAr, "right")], {
      grows: 1,
      padding: { x: 8, y: 0 },
      radius: 6,
      background: isNext ? tint("10") : INVISIBLE,
    });
  };
  // withSunrise puts this after the first entry, which relies on input.prayers starting with fajr;
  // with an empty list it isn't drawn at all.
  const sunrise =
    content.prayerShowSunrise &&
    has("sunrise") &&
    across([text(input.sunrise, 12, ACCENT, ONE_LINE), text(sunriseLabel(lang), 12, ACCENT, ONE_LINE)], {
      padding: { x: 8, y: 0 },
    });

  return frame(
    [
      column(
        [
          (has("date") || has("city")) &&
            inMiddle([
              has("date") && text(input.hijriDate, 11, undefined, BOLD_LINE),
              has("city") && text(input.city, 10, tint("70"), ONE_LINE),
            ]),
          (has("next") || countdown !== "") &&
            inMiddle([
              has("next") &&
                text(`${nextLabel(lang)}: ${input.nextPrayerAr} ${input.nextPrayerTime}`, 12, ACCENT, BOLD_LINE),
              countdown !== "" && text(countdown, 11, ACCENT, ONE_LINE),
            ]),
        ],
        { fills: "width", divider: { side: "bottom", color: borderLine }, padding: { x: 0, y: 2 } },
      ),
      column(withSunrise(input.prayers.map(prayer), sunrise), { fills: "width", grows: 1 }),
      edges(
        [
          toggle("→"),
          chip(
            "REFRESH_WIDGET",
            tint("08"),
            text("↻", 11, ACCENT, BOLD),
            has("word") && text(tx(lang, "Vernieuwen", "Refresh", "تحديث"), 10, tint("70")),
          ),
          toggle("←"),
        ],
        { divider: { side: "top", color: borderLine }, padding: { x: 0, y: 3 } },
      ),
    ],
    { padding: narrowPadding(input) },
  );
}
