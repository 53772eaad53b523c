import type { WidgetBox } from "@/platform/home-widgets";
import {
  ACCENT,
  column,
  edges,
  ends,
  isWide,
  type NextPrayer,
  ONE_LINE,
  piecesOf,
  positionText,
  row,
  sideWidth,
  spacer,
  type TipPosition,
  type WidgetLook,
  within,
} from "../look";
import type { CombinedSection, WidgetContent } from "../settings";

export type CombinedWidgetInput = WidgetLook &
  NextPrayer &
  TipPosition & {
    dhikrText: string;
    dhikrIndex?: number;
    dhikrTotal?: number;
    goalText: string;
    hijriDate: string;
    event?: string;
    content: WidgetContent;
  };

const BOLD_LINE = { bold: true, ...ONE_LINE };

/** The next prayer, the date, a dhikr and a goal, as far as the user chose them. */
export const buildCombinedWidgetTree = (input: CombinedWidgetInput): WidgetBox =>
  isWide(input) ? besideEachOther(input) : belowEachOther(input);

function chosenOf({ content, countdown, event }: CombinedWidgetInput) {
  const { combinedSections, prayerShowCountdown, hijriShowEvent } = content;
  return {
    has: (section: CombinedSection) => combinedSections.includes(section),
    countdown: prayerShowCountdown ? countdown : "",
    event: hijriShowEvent && event ? `✦ ${event}` : "",
  };
}

function besideEachOther(input: CombinedWidgetInput) {
  const { frame, text, fixed, chip, tint } = piecesOf(input, 8);
  const { has, countdown, event } = chosenOf(input);
  return frame(
    [
      has("prayer") &&
        column(
          [
            text(input.nextPrayerAr, 14, undefined, BOLD_LINE),
            text(input.nextPrayerTime, 15, undefined, BOLD_LINE),
            countdown !== "" && text(countdown, 10, ACCENT, { bold: true, align: "center", ...within(2) }),
          ],
          {
            fills: "height",
            width: sideWidth(input, 0.24),
            spread: "center",
            gap: 3,
            padding: { x: 8, y: 4 },
            radius: 10,
            background: tint("08"),
          },
        ),
      column(
        [
          has("dhikr") &&
            column([text(input.dhikrText, 13, undefined, { bold: true, align: "center", ...within(5) })], {
              fills: "width",
              padding: 4,
              radius: 8,
              background: tint("06"),
            }),
          has("goal") && text(input.goalText, 12, tint("CC"), { align: "center", ...within(4) }),
        ],
        { grows: true, spread: "center", gap: 6 },
      ),
      column(
        [
          has("hijri") && text(input.hijriDate, 12, undefined, { bold: true, align: "center", ...within(2) }),
          event !== "" && text(event, 10, ACCENT, { align: "center", ...within(3) }),
          chip("REFRESH_WIDGET", tint("12"), fixed("↻", 10, ACCENT, { bold: true })),
        ],
        {
          width: sideWidth(input, 0.22),
          gap: 4,
          padding: { x: 6, y: 0 },
          divider: { side: "left", color: tint("10") },
        },
      ),
    ],
    { row: true, align: "center", gap: 8, padding: 10 },
  );
}

function belowEachOther(input: CombinedWidgetInput) {
  const { frame, text, fixed, chip, tint, borderLine } = piecesOf(input, 10);
  const { has, countdown, event } = chosenOf(input);
  const faint = tint("70");
  return frame(
    [
      has("prayer") &&
        ends(
          countdown !== "" ? text(countdown, 13, ACCENT, BOLD_LINE) : spacer(9),
          row(
            [text(input.nextPrayerTime, 16, undefined, BOLD_LINE), text(input.nextPrayerAr, 16, undefined, BOLD_LINE)],
            { gap: 6 },
          ),
          { padding: { x: 10, y: 4 }, radius: 10, background: tint("12"), action: "OPEN_APP" },
        ),
      has("hijri") &&
        row([event !== "" && text(event, 13, ACCENT, BOLD_LINE), text(input.hijriDate, 15, undefined, BOLD_LINE)], {
          fills: "width",
          spread: "center",
          gap: 6,
        }),
      has("dhikr") &&
        column([text(input.dhikrText, 15, undefined, { bold: true, align: "center", lines: 10, shrinks: true })], {
          fills: "width",
          grows: true,
          spread: "center",
          padding: 4,
          radius: 8,
          background: tint("06"),
          action: "OPEN_APP",
        }),
      has("goal") &&
        column([text(input.goalText, 18, tint("CC"), { align: "center", lines: 4, shrinks: true })], {
          fills: "width",
          divider: { side: "top", color: borderLine },
        }),
      edges(
        [
          row(
            [
              chip("NEXT_DHIKR", tint("12"), fixed("→", 16)),
              fixed(positionText("dhikr", input.dhikrIndex, input.dhikrTotal), 13, tint("60")),
              chip("PREV_DHIKR", `${ACCENT}18`, fixed("←", 16, ACCENT)),
            ],
            { gap: 6 },
          ),
          chip("REFRESH_WIDGET", tint("10"), fixed("↻", 18)),
          row(
            [
              chip("NEXT_TIP", tint("10"), fixed("→", 16, faint)),
              fixed(positionText("tip", input.tipIndex, input.tipTotal), 13, tint("50")),
              chip("PREV_TIP", tint("10"), fixed("←", 16, faint)),
            ],
            { gap: 6 },
          ),
        ],
        { divider: { side: "top", color: tint("10") }, padding: { x: 0, y: 3 } },
      ),
    ],
    { gap: 5, padding: 10 },
  );
}
