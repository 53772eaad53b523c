import { type Language, tx } from "@/lib/i18n/tx";
import type { WidgetBox } from "@/platform/home-widgets";
import {
  ACCENT,
  column,
  edges,
  ends,
  isKnown,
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
import type { WidgetGoalData } from "../readers";
import type { WidgetContent } from "../settings";

export type GoalWidgetInput = WidgetGoalData &
  WidgetLook &
  NextPrayer &
  TipPosition & { tarbiyaTip?: string; hijriDate: string; content: WidgetContent; lang: Language };

const BOLD = { bold: true };
const BOLD_LINE = { ...BOLD, ...ONE_LINE };

/** The day's goal for the children. A tap beside the arrows opens the app. */
export const buildGoalWidgetTree = (input: GoalWidgetInput): WidgetBox =>
  isWide(input) ? besideEachOther(input) : belowEachOther(input);

const shownProgress = ({ content, progressText }: GoalWidgetInput) => content.goalShowProgress && progressText;
const shownChild = ({ content, childName }: GoalWidgetInput) => content.goalShowChildName && childName;

const longLabel = (lang: Language) =>
  tx(lang, "Opvoedingsdoel van de dag", "Today's parenting goal", "هدف اليوم التربوي");

function besideEachOther(input: GoalWidgetInput) {
  const { frame, text, fixed, chip, tint, badge } = piecesOf(input, 8);
  const progress = shownProgress(input);
  const child = shownChild(input);
  return frame(
    [
      column(
        [
          text(tx(input.lang, "Doel van de dag", "Today's goal", "هدف اليوم"), 12, ACCENT, {
            ...BOLD,
            align: "center",
            ...within(2),
          }),
          text(input.category, 10, tint("70"), ONE_LINE),
          !!progress && badge(text(progress, 10, ACCENT, BOLD)),
          isKnown(input) &&
            column([text(input.nextPrayerAr, 10, ACCENT), text(input.nextPrayerTime, 11, ACCENT, BOLD)]),
          chip("REFRESH_WIDGET", tint("12"), fixed("↻", 16, ACCENT, BOLD)),
        ],
        { width: sideWidth(input), gap: 4, padding: { x: 6, y: 0 }, divider: { side: "right", color: tint("15") } },
      ),
      column(
        [
          text(input.goalText, 14, undefined, { bold: true, align: "center", lines: 6, shrinks: true }),
          !!child && text(child, 11, tint("70")),
          !!input.tarbiyaTip && text(`✦ ${input.tarbiyaTip}`, 10, tint("60"), { align: "center", ...within(3) }),
        ],
        { grows: true, spread: "center", gap: 4 },
      ),
    ],
    { row: true, align: "center", gap: 12, padding: 10, action: "OPEN_APP" },
  );
}

function belowEachOther(input: GoalWidgetInput) {
  const { frame, text, control, chip, tint, badge } = piecesOf(input, 10);
  const { lang, countdown, tarbiyaTip } = input;
  const progress = shownProgress(input);
  const child = shownChild(input);
  const line = tint("15");
  return frame(
    [
      ends(
        text(input.hijriDate || input.dayName, 16, tint("70"), ONE_LINE),
        isKnown(input)
          ? row([text(input.nextPrayerTime, 13, ACCENT, BOLD_LINE), text(input.nextPrayerAr, 13, ACCENT, BOLD_LINE)], {
              gap: 4,
            })
          : spacer(),
        { divider: { side: "bottom", color: line } },
      ),
      ends(text(input.category, 13, tint("80"), ONE_LINE), text(longLabel(lang), 18, ACCENT, BOLD_LINE)),
      column([text(input.goalText, 13, undefined, { bold: true, align: "center", shrinks: true })], {
        fills: "width",
        grows: true,
        spread: "center",
      }),
      ends(
        progress ? badge(text(progress, 16, ACCENT, BOLD_LINE)) : spacer(),
        child ? text(child, 13, tint("70"), ONE_LINE) : spacer(),
      ),
      !!tarbiyaTip &&
        column([text(`✦ ${tarbiyaTip}`, 16, tint("70"), { align: "center", ...within(2) })], {
          fills: "width",
          padding: 4,
          radius: 8,
          background: tint("05"),
        }),
      countdown !== "" && column([text(countdown, 16, ACCENT, ONE_LINE)], { fills: "width" }),
      edges(
        [
          row(
            [
              chip("NEXT_TIP", tint("12"), control("→", 16)),
              control(positionText("tip", input.tipIndex, input.tipTotal), 13, tint("60")),
              chip("PREV_TIP", `${ACCENT}20`, control("←", 16, ACCENT)),
            ],
            { gap: 6 },
          ),
          chip("REFRESH_WIDGET", tint("10"), control("↻", 18)),
        ],
        { divider: { side: "top", color: line }, padding: { x: 0, y: 3 } },
      ),
    ],
    { spread: "between", padding: 12, action: "OPEN_APP" },
  );
}
