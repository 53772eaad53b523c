/*
 * Builds the tree for a widget that shows the day's name with its Hijri and Gregorian dates, a
 * note and the next prayer. As withRoomFor calls back, the drawing chosen by isWide asks has about
 * each optional part, while the day's name, the Hijri date and the refresh chip are drawn
 * regardless. Both drawings get their note from noteOf, where an empty string means that there is
 * none.
 */
import { type Language, tx } from "@/lib/i18n/tx";
import type { WidgetBox } from "@/platform/home-widgets";
import {
  ACCENT,
  column,
  edges,
  type Has,
  inMiddle,
  isKnown,
  isWide,
  type NextPrayer,
  ONE_LINE,
  piecesOf,
  sideWidth,
  type WidgetLook,
  within,
  withRoomFor,
} from "../look";
import type { WidgetHijriData } from "../readers";
import type { WidgetContent } from "../settings";

export type HijriWidgetInput = WidgetHijriData &
  WidgetLook &
  NextPrayer & {
    /** Shown on a day without an event. */
    tarbiyaTip?: string;
    /**
     * Of these settings only hijriShowGregorian is read here.
     */
    content: WidgetContent;
    /**
     * Needed here for the word beside the refresh arrow alone; the names, dates and countdown
     * arrive as ready texts.
     */
    lang: Language;
  };

const BOLD = { bold: true };
/**
 * Without "as const" the type of align would widen to string and no longer fit the options of
 * text.
 */
const BOLD_CENTRED = { bold: true, align: "center" } as const;

/**
 * "word" is the written label of the refresh chip, which only the stacked drawing has.
 */
const EXTRAS = ["gregorian", "next", "countdown", "note", "word"] as const;
type HasExtra = Has<(typeof EXTRAS)[number]>;

/** The day by its name, its Hijri and its Gregorian date. A tap opens the app. */
export function buildHijriWidgetTree(input: HijriWidgetInput): WidgetBox {
  const draw = isWide(input) ? besideEachOther : belowEachOther;
  return withRoomFor(input, EXTRAS, (has) => draw(input, has));
}

/**
 * The event goes before the tip, and || lets an empty event fall through as well: event "" with
 * tip "Be kind" gives "✦ Be kind". Without words or without room the result is "", never
 * undefined, which is why the drawings may compare with "".
 */
const noteOf = ({ event, tarbiyaTip }: HijriWidgetInput, has: HasExtra) => {
  const words = event || tarbiyaTip;
  return words && has("note") ? `✦ ${words}` : "";
};

/**
 * Up to three columns: the dates, the note, and the next prayer with the refresh chip. With a note
 * the dates keep to a side width of 0.34 and the note grows; without one the dates grow instead,
 * so there is still a column that takes the space left over.
 */
function besideEachOther(input: HijriWidgetInput, has: HasExtra) {
  const { frame, text, fixed, chip, tint, badge } = piecesOf(input);
  const note = noteOf(input, has);
  // Guards name, time and countdown together, so a countdown can't appear without the prayer that
  // it counts to.
  const next = isKnown(input) && has("next");
  return frame(
    [
      column(
        [
          text(input.dayName, 14, tint("80"), { ...BOLD, ...ONE_LINE }),
          text(input.hijriDate || "--", 16, undefined, { ...BOLD_CENTRED, ...ONE_LINE }),
          input.content.hijriShowGregorian && has("gregorian") && text(input.gregorianDate, 11, tint("60"), ONE_LINE),
        ],
        { ...(note ? { width: sideWidth(input, 0.34) } : { grows: 1 }), gap: 4 },
      ),
      note !== "" && column([badge(text(note, 12, ACCENT, { ...BOLD_CENTRED, ...within(5) }))], { grows: 1 }),
      column(
        [
          next && text(input.nextPrayerAr, 12, ACCENT, { ...BOLD, ...ONE_LINE }),
          next && text(input.nextPrayerTime, 13, ACCENT, ONE_LINE),
          next &&
            has("countdown") &&
            input.countdown !== "" &&
            text(input.countdown, 10, tint("60"), { align: "center", ...within(2) }),
          chip("REFRESH_WIDGET", tint("12"), fixed("↻", 10, ACCENT, BOLD)),
        ],
        {
          width: sideWidth(input, 0.22),
          gap: 4,
          padding: { x: 4, y: 0 },
          divider: { side: "left", color: tint("15") },
        },
      ),
    ],
    { row: true, align: "center", gap: 12, padding: 10, action: "OPEN_APP" },
  );
}

/**
 * The next prayer is on top, the dates and the note are spread over the middle, and the controls
 * are at the bottom. The countdown sits inside the prayer's row and disappears with it. An empty
 * Hijri date is drawn as "--", so its line stays in place.
 */
function belowEachOther(input: HijriWidgetInput, has: HasExtra) {
  const { frame, text, control, chip, tint, badge } = piecesOf(input);
  const { countdown } = input;
  const note = noteOf(input, has);
  const line = tint("15");
  return frame(
    [
      isKnown(input) &&
        has("next") &&
        inMiddle(
          [
            has("countdown") && countdown !== "" && text(countdown, 16, tint("70"), ONE_LINE),
            text(`${input.nextPrayerAr} ${input.nextPrayerTime}`, 18, ACCENT, { ...BOLD, ...ONE_LINE }),
          ],
          { gap: 8, divider: { side: "bottom", color: line } },
        ),
      column(
        [
          text(input.dayName, 16, tint("80"), { ...BOLD, ...ONE_LINE }),
          text(input.hijriDate || "--", 16, undefined, { ...BOLD_CENTRED, ...ONE_LINE }),
          input.content.hijriShowGregorian &&
            has("gregorian") &&
            text(input.gregorianDate, 18, tint("70"), { align: "center", ...ONE_LINE }),
          note !== "" && badge(text(note, 13, ACCENT, { ...BOLD_CENTRED, ...within(3) })),
        ],
        { fills: "width", grows: 1, spread: "evenly" },
      ),
      edges(
        [
          chip("REFRESH_WIDGET", tint("10"), control(text("→", 16))),
          chip(
            "REFRESH_WIDGET",
            tint("08"),
            control(text("↻", 15, ACCENT, BOLD)),
            has("word") && control(text(tx(input.lang, "Vernieuwen", "Refresh", "تحديث"), 16, tint("70"))),
          ),
          chip("REFRESH_WIDGET", `${ACCENT}20`, control(text("←", 16, ACCENT))),
        ],
        { divider: { side: "top", color: line }, padding: { x: 0, y: 3 } },
      ),
    ],
    { padding: 14, action: "OPEN_APP" },
  );
}
