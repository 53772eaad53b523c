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
import type { WidgetContent } from "../settings";

export type DhikrWidgetInput = WidgetLook &
  NextPrayer &
  TipPosition & {
    dhikrText: string;
    source: string;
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

/** The dhikr of the moment, with its merit and source. A tap beside the arrows opens the app. */
export const buildDhikrWidgetTree = (input: DhikrWidgetInput): WidgetBox =>
  isWide(input) ? besideEachOther(input) : belowEachOther(input);

/** The merit, or the tip of a dhikr without one. Who hides the merits sees nothing in their place. */
function noteOf({ content, reward, tarbiyaTip }: DhikrWidgetInput) {
  if (reward) return content.dhikrShowVirtue && { words: reward, isMerit: true };
  return !!tarbiyaTip && { words: `✦ ${tarbiyaTip}`, isMerit: false };
}

function linesBelow(input: DhikrWidgetInput, noteSize: number, sourceSize: number) {
  const { text, tint } = piecesOf(input, 10);
  const note = noteOf(input);
  return [
    note && text(note.words, noteSize, note.isMerit ? ACCENT : tint("60"), { ...CENTRED, ...within(2) }),
    input.content.dhikrShowSource &&
      input.source !== "" &&
      text(`[${input.source}]`, sourceSize, tint("70"), { ...CENTRED, ...ONE_LINE }),
  ];
}

const labelOf = ({ contextLabel }: DhikrWidgetInput) => contextLabel || "أذكار 📿";

function besideEachOther(input: DhikrWidgetInput) {
  const { frame, text, fixed, chip, tint } = piecesOf(input, 8);
  return frame(
    [
      column(
        [
          text(labelOf(input), 13, ACCENT, { ...BOLD, ...CENTRED, ...within(3) }),
          isKnown(input) &&
            column([text(input.nextPrayerAr, 11, ACCENT, BOLD), text(input.nextPrayerTime, 12, ACCENT)]),
          chip("REFRESH_DHIKR", tint("12"), fixed("↻", 16, ACCENT, BOLD)),
        ],
        { width: sideWidth(input), gap: 4, padding: { x: 6, y: 0 }, divider: { side: "right", color: tint("15") } },
      ),
      column(
        [
          text(input.dhikrText, 15, undefined, { bold: true, align: "center", lines: 12, shrinks: true }),
          ...linesBelow(input, 11, 10),
        ],
        { grows: true, spread: "center", gap: 4 },
      ),
    ],
    { row: true, align: "center", gap: 12, padding: 10, borderWidth: 2, action: "OPEN_APP" },
  );
}

function belowEachOther(input: DhikrWidgetInput) {
  const { frame, text, control, chip, tint } = piecesOf(input, 10);
  const { countdown, tarbiyaTip } = input;
  const nextPrayer = countdown ? `${input.nextPrayerAr} (${countdown})` : input.nextPrayerAr;
  const faint = tint("70");
  return frame(
    [
      ends(
        input.hijriDate ? text(input.hijriDate, 16, tint("70"), ONE_LINE) : spacer(),
        isKnown(input)
          ? row([text(input.nextPrayerTime, 13, ACCENT, BOLD_LINE), text(nextPrayer, 13, ACCENT, BOLD_LINE)], {
              gap: 4,
            })
          : spacer(),
        { divider: { side: "bottom", color: tint("15") } },
      ),
      text(labelOf(input), 18, ACCENT, BOLD_LINE),
      column([text(input.dhikrText, 18, undefined, { bold: true, align: "center", shrinks: true })], {
        fills: "width",
        grows: true,
        spread: "center",
      }),
      column(linesBelow(input, 13, 16), { gap: 2 }),
      edges([
        row(
          [
            chip("NEXT_DHIKR", tint("12"), control("→", 16)),
            control(positionText("dhikr", input.dhikrIndex, input.dhikrTotal), 13, tint("60")),
            chip("PREV_DHIKR", `${ACCENT}20`, control("←", 16, ACCENT)),
          ],
          { gap: 6 },
        ),
        chip("REFRESH_DHIKR", tint("10"), control("↻", 18)),
        !!tarbiyaTip &&
          row(
            [
              chip("NEXT_TIP", tint("10"), control("→", 16, faint)),
              control(positionText("tip", input.tipIndex, input.tipTotal), 13, tint("50")),
              chip("PREV_TIP", tint("10"), control("←", 16, faint)),
            ],
            { gap: 6 },
          ),
      ]),
    ],
    { align: "center", spread: "between", padding: 12, borderWidth: 2, action: "OPEN_APP" },
  );
}
