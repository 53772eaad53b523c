import { type Language, tx } from "@/lib/i18n/tx";
import type { WidgetBox } from "@/platform/home-widgets";
import { ACCENT, column, edges, isWide, narrowPadding, ONE_LINE, piecesOf, row, type WidgetLook } from "../look";
import type { WidgetPrayerData, WidgetPrayerEntry } from "../readers";
import type { WidgetContent } from "../settings";

export type PrayerWidgetInput = WidgetPrayerData & WidgetLook & { content: WidgetContent; lang: Language };

const BOLD = { bold: true };
const BOLD_LINE = { ...BOLD, ...ONE_LINE };
const CENTRED_LINE = { align: "center", ...ONE_LINE } as const;
const INVISIBLE = "#00000000";

const nextLabel = (lang: Language) => tx(lang, "Volgende gebed", "Next prayer", "الصلاة القادمة");
const sunriseLabel = (lang: Language) => tx(lang, "Shuroeq", "Sunrise", "الشروق");

/** The five prayers, or only the next one; the arrows switch between the two. */
export function buildPrayerWidgetTree(input: PrayerWidgetInput): WidgetBox {
  if (!input.content.prayerShowAll) return nextPrayerCard(input);
  return isWide(input) ? prayersInRow(input) : prayersInList(input);
}

/** What comes between fajr and dhuhr, if it is to be shown. */
const withSunrise = <T>(entries: T[], sunrise: T | false): T[] =>
  entries.flatMap((entry, at) => (at === 0 && sunrise ? [entry, sunrise] : [entry]));

function nextPrayerCard(input: PrayerWidgetInput) {
  const { content, countdown, lang } = input;
  const { frame, text, chip, tint } = piecesOf(input);
  const toggle = (arrow: string) => chip("TOGGLE_PRAYER_VIEW", tint("08"), text(arrow, 13, ACCENT, BOLD));
  return frame(
    [
      chip("REFRESH_WIDGET", tint("12"), text("↻", 11, ACCENT, BOLD)),
      text(nextLabel(lang), 12, ACCENT, BOLD),
      text(input.nextPrayerAr, 18, undefined, BOLD),
      text(input.nextPrayerTime, 16),
      content.prayerShowCountdown && countdown !== "" && text(countdown, 12, ACCENT),
      row([toggle("→"), toggle("←")], { spread: "center", gap: 12 }),
    ],
    { align: "center", spread: "center", gap: 4, padding: narrowPadding(input) },
  );
}

function prayersInRow(input: PrayerWidgetInput) {
  const { content, countdown, lang, nextPrayerAr } = input;
  const { frame, text, chip, tint, borderLine } = piecesOf(input);
  const toggle = (arrow: string) => chip("TOGGLE_PRAYER_VIEW", tint("08"), text(arrow, 12, ACCENT, BOLD));
  const next =
    content.prayerShowCountdown && countdown !== ""
      ? [text(countdown, 10, ACCENT, BOLD_LINE), text(nextPrayerAr, 11, ACCENT, BOLD_LINE)]
      : [text(`${nextPrayerAr} ${input.nextPrayerTime}`, 11, ACCENT, BOLD_LINE)];
  const prayer = ({ nameAr, time, isNext }: WidgetPrayerEntry) => {
    const color = isNext ? undefined : tint("CC");
    const look = { ...CENTRED_LINE, bold: isNext };
    return column([text(nameAr, 12, color, look), text(time, 13, color, look)], {
      grows: true,
      padding: { x: 4, y: 3 },
      radius: 6,
      background: isNext ? tint("10") : INVISIBLE,
    });
  };
  const sunrise =
    content.prayerShowSunrise &&
    column([text(sunriseLabel(lang), 11, ACCENT, CENTRED_LINE), text(input.sunrise, 12, ACCENT, CENTRED_LINE)], {
      grows: true,
    });

  return frame(
    [
      edges(
        [
          chip("REFRESH_WIDGET", tint("12"), text("↻", 10, ACCENT, BOLD)),
          text(input.city, 10, tint("70"), ONE_LINE),
          text(input.hijriDate, 11, undefined, BOLD_LINE),
          row(next, { gap: 4 }),
        ],
        { divider: { side: "bottom", color: borderLine }, padding: { x: 0, y: 3 } },
      ),
      row(withSunrise(input.prayers.map(prayer), sunrise), { fills: "width", grows: true }),
      row([toggle("→"), toggle("←")], { fills: "width", spread: "center", gap: 12 }),
    ],
    { gap: 4, padding: narrowPadding(input) },
  );
}

function prayersInList(input: PrayerWidgetInput) {
  const { content, countdown, lang } = input;
  const { frame, text, chip, tint, borderLine } = piecesOf(input);
  const toggle = (arrow: string) => chip("TOGGLE_PRAYER_VIEW", tint("08"), text(arrow, 12, ACCENT, BOLD));
  const prayer = ({ nameAr, time, isNext }: WidgetPrayerEntry) => {
    const part = (words: string, align?: "right") =>
      text(words, 17, isNext ? undefined : tint("CC"), { bold: isNext, align, ...ONE_LINE });
    return edges([part(time), part(nameAr, "right")], {
      grows: true,
      padding: { x: 8, y: 0 },
      radius: 6,
      background: isNext ? tint("10") : INVISIBLE,
    });
  };
  const sunrise =
    content.prayerShowSunrise &&
    edges([text(input.sunrise, 12, ACCENT, ONE_LINE), text(sunriseLabel(lang), 12, ACCENT, ONE_LINE)], {
      padding: { x: 8, y: 0 },
    });

  return frame(
    [
      column(
        [
          text(input.hijriDate, 11, undefined, BOLD),
          text(input.city, 10, tint("70")),
          text(`${nextLabel(lang)}: ${input.nextPrayerAr} ${input.nextPrayerTime}`, 12, ACCENT, BOLD_LINE),
          content.prayerShowCountdown && countdown !== "" && text(countdown, 11, ACCENT, ONE_LINE),
        ],
        { fills: "width", divider: { side: "bottom", color: borderLine }, padding: { x: 0, y: 2 } },
      ),
      column(withSunrise(input.prayers.map(prayer), sunrise), { fills: "width", grows: true }),
      edges(
        [
          toggle("→"),
          chip(
            "REFRESH_WIDGET",
            tint("08"),
            text("↻", 11, ACCENT, BOLD),
            text(tx(lang, "Vernieuwen", "Refresh", "تحديث"), 10, tint("70")),
          ),
          toggle("←"),
        ],
        { divider: { side: "top", color: borderLine }, padding: { x: 0, y: 3 } },
      ),
    ],
    { spread: "between", padding: narrowPadding(input) },
  );
}
