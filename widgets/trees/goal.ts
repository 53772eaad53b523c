/*
 * Builds the tree of boxes and texts that shows the day's goal on a home-screen widget. isWide
 * picks a side-by-side or a stacked drawing, and withRoomFor calls the chosen one with a has
 * function that answers which optional parts may be drawn. Both drawings take their pieces from
 * piecesOf(input), so one look applies to the whole tree, and a part that is left out stands as
 * false in the list of children. The goal's text and the refresh chip never ask has, so they are
 * in both drawings; the arrows for the tips belong to the stacked one alone.
 */
import { type Language, tx } from "@/lib/i18n/tx";
import type { WidgetBox } from "@/platform/home-widgets";
import {
  ACCENT,
  across,
  column,
  edges,
  type Has,
  isKnown,
  isWide,
  mainText,
  type NextPrayer,
  nextPrayerLine,
  ONE_LINE,
  piecesOf,
  positionText,
  row,
  sideWidth,
  spacer,
  type TipPosition,
  type WidgetLook,
  within,
  withRoomFor,
} from "../look";
import type { WidgetGoalData } from "../readers";
import type { WidgetContent } from "../settings";

/**
 * An absent or empty tarbiyaTip leaves the tip out. An empty hijriDate is allowed too: the stacked
 * drawing then shows dayName in its place.
 */
export type GoalWidgetInput = WidgetGoalData &
  WidgetLook &
  NextPrayer &
  TipPosition & { tarbiyaTip?: string; hijriDate: string; content: WidgetContent; lang: Language };

const BOLD = { bold: true };
const BOLD_LINE = { ...BOLD, ...ONE_LINE };

/**
 * The names that has can be asked about; HasExtra is derived from this list, so a new optional
 * part starts here. The side-by-side drawing never asks for "date" or "countdown".
 */
const EXTRAS = ["label", "child", "progress", "next", "tip", "date", "category", "countdown"] as const;
type HasExtra = Has<(typeof EXTRAS)[number]>;

/** The day's goal for the children. A tap beside the arrows opens the app. */
export function buildGoalWidgetTree(input: GoalWidgetInput): WidgetBox {
  const draw = isWide(input) ? besideEachOther : belowEachOther;
  return withRoomFor(input, EXTRAS, (has) => draw(input, has));
}

/**
 * Needs the user's setting, room and a text, in that order. The result is false or the text
 * itself, which may be "", so callers test it for truth and not against false.
 */
const shownProgress = ({ content, progressText }: GoalWidgetInput, has: HasExtra) =>
  content.goalShowProgress && has("progress") && progressText;
const shownChild = ({ content, childName }: GoalWidgetInput, has: HasExtra) =>
  content.goalShowChildName && has("child") && childName;

/**
 * For the stacked drawing, where the label has the full width; the side column uses a shorter
 * wording.
 */
const longLabel = (lang: Language) =>
  tx(lang, "Opvoedingsdoel van de dag", "Today's parenting goal", "هدف اليوم التربوي");

/**
 * A narrow column with label, category, progress, next prayer and refresh chip stands beside a
 * column that grows with the goal itself. The !! before progress, child and tip turns an empty
 * string into false, so the lists of children hold no stray "".
 */
function besideEachOther(input: GoalWidgetInput, has: HasExtra) {
  const { frame, text, fixed, chip, tint, badge } = piecesOf(input);
  const progress = shownProgress(input, has);
  const child = shownChild(input, has);
  return frame(
    [
      column(
        [
          has("label") &&
            text(tx(input.lang, "Doel van de dag", "Today's goal", "هدف اليوم"), 12, ACCENT, {
              ...BOLD,
              align: "center",
              ...within(2),
            }),
          has("category") && text(input.category, 10, tint("70"), { align: "center", ...within(2) }),
          !!progress && badge(text(progress, 10, ACCENT, { ...BOLD, align: "center", ...within(2) })),
          isKnown(input) &&
            has("next") &&
            column([text(input.nextPrayerAr, 10, ACCENT), text(input.nextPrayerTime, 11, ACCENT, BOLD)]),
          chip("REFRESH_WIDGET", tint("12"), fixed("↻", 16, ACCENT, BOLD)),
        ],
        { width: sideWidth(input), gap: 4, padding: { x: 6, y: 0 }, divider: { side: "right", color: tint("15") } },
      ),
      column(
        [
          mainText(text(input.goalText, 14)),
          !!child && text(child, 11, tint("70")),
          !!input.tarbiyaTip &&
            has("tip") &&
            text(`✦ ${input.tarbiyaTip}`, 10, tint("60"), { align: "center", ...within(3) }),
        ],
        { grows: 1, fills: "height", gap: 4 },
      ),
    ],
    { row: true, align: "center", gap: 12, padding: 10, action: "OPEN_APP" },
  );
}

/**
 * Rows from top to bottom: date and next prayer, label, category, goal, progress and child, tip,
 * countdown, controls. In the two paired rows a spacer stands in for a missing half, so with a
 * child's name but no progress the row still has two children. When both halves are missing the
 * whole row goes, along with its divider.
 */
function belowEachOther(input: GoalWidgetInput, has: HasExtra) {
  const { frame, text, control, chip, tint, badge } = piecesOf(input);
  const { lang, countdown, tarbiyaTip } = input;
  const progress = shownProgress(input, has);
  const child = shownChild(input, has);
  // Worked out once because it decides both whether the top row exists and what its second half
  // holds.
  const next = isKnown(input) && has("next");
  const line = tint("15");
  return frame(
    [
      (has("date") || next) &&
        across(
          [
            has("date") ? text(input.hijriDate || input.dayName, 16, tint("70"), ONE_LINE) : spacer(),
            next ? text(nextPrayerLine(input), 13, ACCENT, BOLD_LINE) : spacer(),
          ],
          { divider: { side: "bottom", color: line } },
        ),
      has("label") && text(longLabel(lang), 18, ACCENT, BOLD_LINE),
      has("category") && text(input.category, 13, tint("80"), ONE_LINE),
      mainText(text(input.goalText, 13)),
      (!!progress || !!child) &&
        across([
          progress ? badge(text(progress, 16, ACCENT, BOLD_LINE)) : spacer(),
          child ? text(child, 13, tint("70"), ONE_LINE) : spacer(),
        ]),
      !!tarbiyaTip &&
        has("tip") &&
        column([text(`✦ ${tarbiyaTip}`, 16, tint("70"), { align: "center", ...within(2) })], {
          fills: "width",
          padding: 4,
          radius: 8,
          background: tint("05"),
        }),
      countdown !== "" && has("countdown") && text(countdown, 16, ACCENT, ONE_LINE),
      edges(
        [
          row(
            [
              chip("NEXT_TIP", tint("12"), control(text("→", 16))),
              control(text(positionText("tip", input.tipIndex, input.tipTotal), 13, tint("60"))),
              chip("PREV_TIP", `${ACCENT}20`, control(text("←", 16, ACCENT))),
            ],
            { gap: 6 },
          ),
          chip("REFRESH_WIDGET", tint("10"), control(text("↻", 18))),
        ],
        { divider: { side: "top", color: line }, padding: { x: 0, y: 3 } },
      ),
    ],
    { align: "center", gap: 4, padding: 12, action: "OPEN_APP" },
  );
}
