/*
 * Builds the combined widget as a tree of boxes, from input that already holds the texts and
 * settings. The shape of the widget decides between columns and stacked rows, and `withRoomFor`
 * calls the chosen layout with a test for which extras have room. Both layouts pass that test to
 * `chosenOf`, which joins it with the user's choices. A part that falls away stays in its list as
 * `false`.
 */
import type { WidgetBox } from "@/platform/home-widgets";
import {
  ACCENT,
  across,
  column,
  dhikrWords,
  edges,
  type Has,
  inMiddle,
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
    /**
     * `chosenOf` reads three of these: the sections, the countdown switch and the event switch.
     */
    content: WidgetContent;
  };

const BOLD_LINE = { bold: true, ...ONE_LINE };

/** The next prayer, the date, a dhikr and a goal, as far as the user chose them. */
export function buildCombinedWidgetTree(input: CombinedWidgetInput): WidgetBox {
  // Chosen before room is shared out, so `hasRoom` is asked by the same layout that gets drawn.
  const draw = isWide(input) ? besideEachOther : belowEachOther;
  return withRoomFor(input, EXTRAS, (hasRoom) => draw(input, hasRoom));
}

/**
 * What may give way in a small widget. The prayer and dhikr sections are not in the list, so they
 * stay whenever the user chose them.
 */
const EXTRAS = ["hijri", "goal", "countdown", "event", "tips", "meaning"] as const;
type HasRoom = Has<(typeof EXTRAS)[number]>;

/**
 * Settles for both layouts what appears, so that they obey the same settings. Room alone never
 * brings back what the user switched off.
 */
function chosenOf({ content, countdown, event, dhikrText }: CombinedWidgetInput, hasRoom: HasRoom) {
  const { combinedSections, prayerShowCountdown, hijriShowEvent } = content;
  // Whoever chose one section alone gets it in any case.
  const needs = (section: CombinedSection) =>
    section === "prayer" || section === "dhikr" || combinedSections.length === 1 || hasRoom(section);
  // With ["prayer", "goal"] and no room for the goal, only the prayer remains; with ["goal"] alone
  // the goal stays, since the length is 1. An empty string stands for an absent countdown or
  // event, whether switched off, without room or not given, so the layouts need only compare with
  // "".
  return {
    has: (section: CombinedSection) => combinedSections.includes(section) && needs(section),
    countdown: prayerShowCountdown && hasRoom("countdown") ? countdown : "",
    event: hijriShowEvent && event && hasRoom("event") ? `✦ ${event}` : "",
    dhikr: dhikrWords(dhikrText, hasRoom("meaning")),
  };
}

/**
 * Prayer on the left, dhikr above goal in the middle, date and event on the right. The middle
 * column grows into the width the others leave. The last column is there even without the hijri
 * section, because it holds the refresh chip; the event in it depends on its own setting and room,
 * not on that section.
 */
function besideEachOther(input: CombinedWidgetInput, hasRoom: HasRoom) {
  const { frame, text, fixed, chip, tint } = piecesOf(input);
  const { has, countdown, event, dhikr } = chosenOf(input, hasRoom);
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
          has("dhikr") && mainText(text(dhikr, 13), { padding: 4, radius: 8, background: tint("06") }),
          has("goal") && text(input.goalText, 12, tint("CC"), { align: "center", ...within(4) }),
        ],
        { fills: "height", grows: 1, gap: 6 },
      ),
      column(
        [
          has("hijri") && text(input.hijriDate, 12, undefined, { bold: true, align: "center", ...within(3) }),
          event !== "" && text(event, 10, ACCENT, { align: "center", ...within(3) }),
          chip("REFRESH_WIDGET", tint("12"), fixed("↻", 10, ACCENT, { bold: true })),
        ],
        {
          width: sideWidth(input, 0.24),
          gap: 4,
          padding: { x: 1, y: 0 },
          divider: { side: "left", color: tint("10") },
        },
      ),
    ],
    { row: true, align: "center", gap: 8, padding: 10 },
  );
}

/**
 * Stacks the sections in rows, with the event beside the date, so here it appears only with the
 * hijri section. The bottom row stays whatever sections are chosen, and only its tip arrows give
 * way to lack of room. The chips' actions must match the keys of STEPS in the task handler:
 * another name would lead to a new drawing without any change.
 */
function belowEachOther(input: CombinedWidgetInput, hasRoom: HasRoom) {
  const { frame, text, fixed, control, chip, tint, borderLine } = piecesOf(input);
  const { has, countdown, event, dhikr } = chosenOf(input, hasRoom);
  const faint = tint("70");
  // The prayer and dhikr rows carry OPEN_APP themselves, since the frame is given no action here.
  // The spacer fills the place of an absent countdown, so the row keeps two parts.
  return frame(
    [
      has("prayer") &&
        across(
          [
            countdown !== "" ? text(countdown, 13, ACCENT, BOLD_LINE) : spacer(9),
            text(nextPrayerLine(input), 16, undefined, BOLD_LINE),
          ],
          { padding: { x: 10, y: 4 }, radius: 10, background: tint("12"), action: "OPEN_APP" },
        ),
      has("hijri") &&
        inMiddle([event !== "" && text(event, 13, ACCENT, BOLD_LINE), text(input.hijriDate, 15, undefined, BOLD_LINE)]),
      has("dhikr") && mainText(text(dhikr, 15), { padding: 4, radius: 8, background: tint("06"), action: "OPEN_APP" }),
      has("goal") &&
        column([text(input.goalText, 18, tint("CC"), { align: "center", ...within(4) })], {
          fills: "width",
          divider: { side: "top", color: borderLine },
        }),
      edges(
        [
          row(
            [
              chip("NEXT_DHIKR", tint("12"), control(fixed("→", 16))),
              control(fixed(positionText("dhikr", input.dhikrIndex, input.dhikrTotal), 13, tint("60"))),
              chip("PREV_DHIKR", `${ACCENT}18`, control(fixed("←", 16, ACCENT))),
            ],
            { gap: 6 },
          ),
          chip("REFRESH_WIDGET", tint("10"), control(fixed("↻", 18))),
          hasRoom("tips") &&
            row(
              [
                chip("NEXT_TIP", tint("10"), control(fixed("→", 16, faint))),
                control(fixed(positionText("tip", input.tipIndex, input.tipTotal), 13, tint("50"))),
                chip("PREV_TIP", tint("10"), control(fixed("←", 16, faint))),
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
