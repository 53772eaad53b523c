/*
 * Builds the dhikr widget as a tree of boxes, with the dhikr as the main text and smaller lines
 * around it. The shape of the widget decides between two columns and stacked rows, and
 * `withRoomFor` tells the chosen layout which extras have room. Both layouts take the note and
 * source from `linesBelow`, so the user's switches for these work alike in either shape. A part
 * that is left out stays in its list as `false`.
 */
import type { WidgetBox } from "@/platform/home-widgets";
import {
  ACCENT,
  across,
  column,
  dhikrWords,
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
import type { WidgetContent } from "../settings";

export type DhikrWidgetInput = WidgetLook &
  NextPrayer &
  TipPosition & {
    dhikrText: string;
    /**
     * Shown in square brackets; when empty, the line is left out, brackets included.
     */
    source: string;
    /**
     * Goes before `tarbiyaTip`: the tip is shown as the note only when this is missing or empty.
     */
    reward?: string;
    tarbiyaTip?: string;
    contextLabel: string;
    dhikrIndex?: number;
    dhikrTotal?: number;
    hijriDate: string;
    content: WidgetContent;
  };

const BOLD = { bold: true };
const BOLD_LINE = { ...BOLD, ...ONE_LINE };
const CENTRED = { align: "center" } as const;

/**
 * What may give way in a small widget. The dhikr and the refresh chip are not listed, so they are
 * drawn at any size, as are the dhikr arrows of the stacked layout.
 */
const EXTRAS = ["source", "note", "label", "next", "tips", "meaning", "date", "countdown"] as const;
type HasExtra = Has<(typeof EXTRAS)[number]>;

/** The dhikr of the moment, with its merit and source. A tap beside the arrows opens the app. */
export function buildDhikrWidgetTree(input: DhikrWidgetInput): WidgetBox {
  const draw = isWide(input) ? besideEachOther : belowEachOther;
  return withRoomFor(input, EXTRAS, (has) => draw(input, has));
}

/** The merit, or the tip of a dhikr without one. Who hides the merits sees nothing in their place. */
function noteOf({ content, reward, tarbiyaTip }: DhikrWidgetInput) {
  // Returns even when merits are hidden, so a dhikr with a merit never falls through to the tip.
  if (reward) return content.dhikrShowVirtue && { words: reward, isMerit: true };
  // `!!` turns a missing or empty tip into `false`, so no lone "✦" is drawn.
  return !!tarbiyaTip && { words: `✦ ${tarbiyaTip}`, isMerit: false };
}

/**
 * The sizes come from the layout: 11 for the note and 10 for the source side by side, 13 and 16
 * when stacked. The accent colour marks a merit, a fainter tint a tip.
 */
function linesBelow(input: DhikrWidgetInput, has: HasExtra, noteSize: number, sourceSize: number) {
  const { text, tint } = piecesOf(input);
  const note = has("note") && noteOf(input);
  return [
    note && text(note.words, noteSize, note.isMerit ? ACCENT : tint("60"), { ...CENTRED, ...within(3) }),
    input.content.dhikrShowSource &&
      input.source !== "" &&
      has("source") &&
      text(`[${input.source}]`, sourceSize, tint("70"), { ...CENTRED, ...ONE_LINE }),
  ];
}

/**
 * An empty label also gets the general heading, because `||` is used and not `??`.
 */
const labelOf = ({ contextLabel }: DhikrWidgetInput) => contextLabel || "أذكار 📿";

/**
 * A side column with label, next prayer and refresh chip, beside the dhikr, which takes the
 * remaining width. This shape has no arrows, Hijri date or countdown, so room for those extras
 * changes nothing here.
 */
function besideEachOther(input: DhikrWidgetInput, has: HasExtra) {
  const { frame, text, fixed, chip, tint } = piecesOf(input);
  return frame(
    [
      column(
        [
          has("label") && text(labelOf(input), 13, ACCENT, { ...BOLD, ...CENTRED, ...within(3) }),
          isKnown(input) &&
            has("next") &&
            column([text(input.nextPrayerAr, 11, ACCENT, BOLD), text(input.nextPrayerTime, 12, ACCENT)]),
          chip("REFRESH_DHIKR", tint("12"), fixed("↻", 16, ACCENT, BOLD)),
        ],
        { width: sideWidth(input), gap: 4, padding: { x: 6, y: 0 }, divider: { side: "right", color: tint("15") } },
      ),
      column([mainText(text(dhikrWords(input.dhikrText, has("meaning")), 15)), ...linesBelow(input, has, 11, 10)], {
        grows: 1,
        fills: "height",
        gap: 4,
      }),
    ],
    { row: true, align: "center", gap: 12, padding: 10, borderWidth: 2, action: "OPEN_APP" },
  );
}

function belowEachOther(input: DhikrWidgetInput, has: HasExtra) {
  const { frame, text, control, chip, tint } = piecesOf(input);
  const { hijriDate, tarbiyaTip } = input;
  // Either `false` or the finished line. Without room for the countdown an empty one is passed, so
  // the prayer can stay when its countdown goes.
  const next = isKnown(input) && has("next") && nextPrayerLine(input, has("countdown") ? input.countdown : "");
  const faint = tint("70");
  // The top row appears when the date has room or there is a next prayer to show. A spacer stands
  // in for the missing half, so the prayer remains the second part of the row when there is no
  // date. The tip arrows at the bottom need both a tip and room.
  return frame(
    [
      (has("date") || !!next) &&
        across(
          [
            hijriDate && has("date") ? text(hijriDate, 16, tint("70"), ONE_LINE) : spacer(),
            next ? text(next, 13, ACCENT, BOLD_LINE) : spacer(),
          ],
          { divider: { side: "bottom", color: tint("15") } },
        ),
      has("label") && text(labelOf(input), 18, ACCENT, BOLD_LINE),
      mainText(text(dhikrWords(input.dhikrText, has("meaning")), 18)),
      column(linesBelow(input, has, 13, 16), { gap: 2 }),
      edges([
        row(
          [
            chip("NEXT_DHIKR", tint("12"), control(text("→", 16))),
            control(text(positionText("dhikr", input.dhikrIndex, input.dhikrTotal), 13, tint("60"))),
            chip("PREV_DHIKR", `${ACCENT}20`, control(text("←", 16, ACCENT))),
          ],
          { gap: 6 },
        ),
        chip("REFRESH_DHIKR", tint("10"), control(text("↻", 18))),
        !!tarbiyaTip &&
          has("tips") &&
          row(
            [
              chip("NEXT_TIP", tint("10"), control(text("→", 16, faint))),
              control(text(positionText("tip", input.tipIndex, input.tipTotal), 13, tint("50"))),
              chip("PREV_TIP", tint("10"), control(text("←", 16, faint))),
            ],
            { gap: 6 },
          ),
      ]),
    ],
    { align: "center", gap: 4, padding: 12, borderWidth: 2, action: "OPEN_APP" },
  );
}
