/*
 * Draws the card of a Name, and the card that translates itself on opening, which the stations of
 * the heart use too. Pressing a card changes the open card in the page and, on opening, asks for
 * its entry to be translated. The texts are then read through textOf of those same translations,
 * so the card has to be given the one view that holds both. What stands inside a Name's card comes
 * from a table of parts, a shorter one when the Name is in a group.
 */
import type { ReactNode } from "react";
import type { TextSize } from "@/components/ui/text";
import type { AllahNameEntry, GuideText, HeartStation } from "@/data/guides/types";
import { SECTION_TINTS } from "@/lib/guides/guide";
import type { GuidePage } from "@/lib/guides/use-guide-page";
import type { NamesTranslations } from "@/lib/guides/use-names-translations";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { GuideCard } from "./guide-card";
import { GuidePoints, GuideWords, Passage } from "./passage";
import { Translating } from "./translating";

const TINT = SECTION_TINTS.names;

/** What every card of the section needs: which one is open, and its texts in the reader's language. */
export type NamesView = { page: GuidePage; translations: NamesTranslations };

type CardProps = {
  view: NamesView;
  /** Names the card within the phase. */
  id: string;
  /**
   * Handed over whole for translation when the card opens, so it must be the same entry that the
   * children take their texts from.
   */
  entry: AllahNameEntry | HeartStation;
  /**
   * This and the next three go on to GuideCard as they are.
   */
  title: string;
  titleSize?: TextSize;
  hint?: string;
  nested?: boolean;
  children: ReactNode;
};

/** A card whose missing texts are translated when it opens. */
export function TranslatedCard({ view: { page, translations }, id, entry, children, ...label }: CardProps) {
  const { language } = useTexts();
  const open = page.open.name === id;
  // The phase is part of the key because an id is only unique within one. In phase 2 the card "X"
  // becomes "2:X", and only the card whose key matches shows the spinner.
  const run = `${page.phase}:${id}`;
  function toggle() {
    page.toggle("name", id);
    // Here open still has its value from before the press, so false means that the card is opening
    // now. Closing it asks for nothing.
    if (!open) translations.translate(run, entry);
  }
  // The request goes out in every language; for a reader of Arabic only the spinner is held back.
  return (
    <GuideCard ink={TINT} open={open} onToggle={toggle} {...label}>
      {language !== "ar" && translations.translating === run && <Translating tint={TINT} />}
      {children}
    </GuideCard>
  );
}

type Part = {
  /**
   * The name and the reason are left out because they already stand in the heading of the card.
   */
  field: Exclude<keyof AllahNameEntry, "name" | "reason">;
  title: Texts;
  boxed?: boolean;
  /**
   * Reaches a single text only; a list of points is drawn without it.
   */
  quoted?: boolean;
  /**
   * Left out, GuidePoints falls back to its own bullet.
   */
  marker?: string;
};

/**
 * The order here is the order on the card. Parts for which an entry has no text are skipped, so an
 * entry needn't fill them all.
 */
const PARTS: Part[] = [
  { field: "meaning", title: ["Betekenis:", "Meaning:", "المعنى:"] },
  { field: "explanation", title: ["Uitleg:", "Explanation:", "الشرح:"] },
  { field: "evidence", title: ["Bewijs:", "Evidence:", "الأدلة:"], boxed: true, quoted: true },
  {
    field: "targhib_tarhib",
    title: ["Aanmoediging & waarschuwing:", "Encouragement & warning:", "الترغيب والترهيب:"],
  },
  {
    field: "tasfiya",
    title: ["Tasfiya (wat planten we?):", "Tasfiya (what do we plant?):", "التصفية (ماذا نغرس؟):"],
  },
  {
    field: "tazkiya",
    title: [
      "Tazkiya (wat groeit in het hart?):",
      "Tazkiya (what grows in the heart?):",
      "التزكية (ماذا ينمو في القلب؟):",
    ],
  },
  {
    field: "tarbiya",
    title: ["Tarbiya (hoe passen we toe?):", "Tarbiya (how do we apply?):", "التربية العملية (كيف نطبّق؟):"],
  },
  { field: "tarbiya_jawarih", title: ["Opvoeding van de ledematen:", "Education of the limbs:", "تربية الجوارح:"] },
  {
    field: "examples",
    title: ["Praktische voorbeelden:", "Practical examples:", "أمثلة تطبيقية:"],
    boxed: true,
    marker: "✦",
  },
  { field: "howToPresent", title: ["Presentatie:", "Presentation:", "طريقة التقديم:"] },
];

/**
 * Inside a group only these four are shown, under shorter headings; whatever else the entry holds
 * stays off the card.
 */
const PARTS_IN_GROUP: Part[] = [
  { field: "tasfiya", title: ["Tasfiya:", "Tasfiya:", "التصفية:"] },
  { field: "tazkiya", title: ["Tazkiya:", "Tazkiya:", "التزكية:"] },
  { field: "tarbiya", title: ["Tarbiya:", "Tarbiya:", "التربية:"] },
  { field: "examples", title: ["Voorbeelden:", "Examples:", "أمثلة:"], boxed: true, marker: "✦" },
];

/**
 * Array.isArray alone doesn't narrow a readonly array in TypeScript, hence the explicit type
 * predicate.
 */
const isList = (value: GuideText | readonly GuideText[] | undefined): value is readonly GuideText[] =>
  Array.isArray(value);

type NameProps = { view: NamesView; entry: AllahNameEntry /** Of the group that it stands in. */; group?: string };

/** A Name of Allaah, and how to plant it in a child of this age. */
export function NameCard({ view, entry, group }: NameProps) {
  const { tx } = useTexts();
  const { textOf } = view.translations;
  // In a group the id is prefixed with that of the group: Name "B" in group "A" opens as "A_B".
  // Without it, a Name that stands in two groups would open in both.
  const inGroup = group !== undefined;
  return (
    <TranslatedCard
      view={view}
      id={inGroup ? `${group}_${entry.name}` : entry.name}
      entry={entry}
      title={entry.name}
      titleSize="title"
      hint={inGroup ? undefined : textOf(entry.reason)}
      nested={inGroup}
    >
      {(inGroup ? PARTS_IN_GROUP : PARTS).map(({ field, title, boxed, quoted, marker }) => {
        const value = entry[field];
        // At most one of these two is filled: a list leaves the text empty, and a single or absent
        // value leaves the points empty.
        const text = isList(value) ? "" : textOf(value);
        const points = isList(value) ? value.map(textOf) : [];
        // With neither, the part is dropped together with its heading.
        if (!text && points.length === 0) return null;
        return (
          <Passage key={field} title={tx(...title)} tint={TINT} boxed={boxed}>
            {text && <GuideWords text={text} quoted={quoted} />}
            <GuidePoints points={points} marker={marker} />
          </Passage>
        );
      })}
    </TranslatedCard>
  );
}
