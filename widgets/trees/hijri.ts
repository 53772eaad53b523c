import { type Language, tx } from "@/lib/i18n/tx";
import type { WidgetBox } from "@/platform/home-widgets";
import {
  ACCENT,
  column,
  edges,
  isKnown,
  isWide,
  type NextPrayer,
  ONE_LINE,
  piecesOf,
  row,
  sideWidth,
  type WidgetLook,
  within,
} from "../look";
import type { WidgetHijriData } from "../readers";
import type { WidgetContent } from "../settings";

export type HijriWidgetInput = WidgetHijriData &
  WidgetLook &
  NextPrayer & {
    /** Shown on a day without an event. */
    tarbiyaTip?: string;
    content: WidgetContent;
    lang: Language;
  };

const BOLD = { bold: true };
const BOLD_CENTRED = { bold: true, align: "center" } as const;

/** The day by its name, its Hijri and its Gregorian date. A tap opens the app. */
export const buildHijriWidgetTree = (input: HijriWidgetInput): WidgetBox =>
  isWide(input) ? besideEachOther(input) : belowEachOther(input);

const noteOf = ({ event, tarbiyaTip }: HijriWidgetInput) => {
  const words = event || tarbiyaTip;
  return words ? `✦ ${words}` : "";
};

function besideEachOther(input: HijriWidgetInput) {
  const { frame, text, fixed, chip, tint, badge } = piecesOf(input, 8);
  const note = noteOf(input);
  return frame(
    [
      column(
        [
          text(input.dayName, 14, tint("80"), { ...BOLD, ...ONE_LINE }),
          text(input.hijriDate || "--", 16, undefined, { ...BOLD_CENTRED, ...ONE_LINE }),
          input.content.hijriShowGregorian && text(input.gregorianDate, 11, tint("60"), ONE_LINE),
        ],
        { width: sideWidth(input, 0.34), gap: 4 },
      ),
      column([note !== "" && badge(text(note, 12, ACCENT, { ...BOLD_CENTRED, ...within(5) }))], {
        grows: true,
        spread: "center",
      }),
      column(
        [
          isKnown(input) && text(input.nextPrayerAr, 12, ACCENT, BOLD),
          isKnown(input) && text(input.nextPrayerTime, 13, ACCENT),
          isKnown(input) && input.countdown !== "" && text(input.countdown, 10, tint("60"), ONE_LINE),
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
    { row: true, align: "center", spread: "between", gap: 12, padding: 10, action: "OPEN_APP" },
  );
}

function belowEachOther(input: HijriWidgetInput) {
  const { frame, text, control, chip, tint, badge } = piecesOf(input, 8);
  const { countdown } = input;
  const note = noteOf(input);
  const line = tint("15");
  return frame(
    [
      isKnown(input) &&
        row(
          [
            countdown !== "" && text(countdown, 16, tint("70"), ONE_LINE),
            text(`${input.nextPrayerAr} ${input.nextPrayerTime}`, 18, ACCENT, { ...BOLD, ...ONE_LINE }),
          ],
          { fills: "width", spread: "center", gap: 8, divider: { side: "bottom", color: line } },
        ),
      text(input.dayName, 16, tint("80"), BOLD),
      text(input.hijriDate || "--", 16, undefined, BOLD_CENTRED),
      input.content.hijriShowGregorian && text(input.gregorianDate, 18, tint("70"), { align: "center" }),
      note !== "" && badge(text(note, 13, ACCENT, { ...BOLD_CENTRED, ...within(3) })),
      edges(
        [
          chip("REFRESH_WIDGET", tint("10"), control("→", 16)),
          chip(
            "REFRESH_WIDGET",
            tint("08"),
            control("↻", 15, ACCENT, BOLD),
            control(tx(input.lang, "Vernieuwen", "Refresh", "تحديث"), 16, tint("70")),
          ),
          chip("REFRESH_WIDGET", `${ACCENT}20`, control("←", 16, ACCENT)),
        ],
        { divider: { side: "top", color: line }, padding: { x: 0, y: 3 } },
      ),
    ],
    { align: "center", spread: "between", padding: 14, action: "OPEN_APP" },
  );
}
