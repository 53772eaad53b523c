/*
 * Draws the misconceptions in named groups and lets one be opened to read its claim, refutation,
 * evidence and practical benefit. The list arrives through props along with its loading and failed
 * flags, and is grouped again on each render. A group picks one of two sets of headings and hands
 * it to its cards; an open card walks that set and looks up each text by field name and language.
 * Which card is open is kept in the page, not in the card, so opening one closes the one that was
 * open before.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Card, type Tint } from "@/components/ui/card";
import { FailedNotice } from "@/components/ui/notices";
import { useOpenedInSight } from "@/components/ui/opened-in-sight";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { SECTION_TINTS } from "@/lib/guides/guide";
import {
  groupMisconceptions,
  type Misconception,
  type MisconceptionGroup,
  type Misconceptions,
} from "@/lib/guides/misconceptions";
import type { GuidePage } from "@/lib/guides/use-guide-page";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { LightScheme } from "@/lib/theme/theme-provider";
import { GuideWords, Passage, ReadingWay } from "./passage";

const TINT = SECTION_TINTS.misconceptions;
const OTHER_TINT = SECTION_TINTS.names;

/**
 * The caller owns both the fetched list and the page state; nothing here keeps state of its own.
 */
type Props = { misconceptions: Misconceptions; page: GuidePage };

/** What people often think of upbringing, and what the Quran and the Sunnah say to it; the same at every age. */
export function MisconceptionsSection({ misconceptions: { list, loading, failed, retry }, page }: Props) {
  const { tx } = useTexts();
  // While loading, the spinner stands in for the whole section, introduction and failure notice
  // included. It comes after the hook, because hooks must run in the same order on each render.
  if (loading) return <ActivityIndicator size="large" color={TINT} style={{ marginTop: 40 }} />;
  // A failure doesn't hide the list: the notice stands above whatever the list holds. With an
  // empty list only the introduction and the notice are left.
  return (
    <>
      <Text tone="muted">
        {tx(
          "Veelvoorkomende misvattingen over opvoeding en hun weerlegging vanuit Qur'aan en Soennah",
          "Common misconceptions about parenting and their refutation from Qur'aan and Sunnah",
          "الشبهات المنتشرة حول التربية وردودها من القرآن والسنة",
        )}
      </Text>
      {failed && <FailedNotice onRetry={retry} />}
      {groupMisconceptions(list).map((group) => (
        <Group key={group.name} group={group} page={page} />
      ))}
    </>
  );
}

/**
 * Whether the group is known decides two things at once: the tint of its heading and the set of
 * headings inside its cards. A group "X" with three items is headed "X (3)", but the reading
 * direction is judged from the bare name, without the count.
 */
function Group({ group: { name, items, isKnown }, page }: { group: MisconceptionGroup; page: GuidePage }) {
  return (
    <>
      <ReadingWay text={name}>
        <Passage title={`${name} (${items.length})`} tint={isKnown ? TINT : OTHER_TINT} boxed />
      </ReadingWay>
      {items.map((item) => (
        <MisconceptionCard
          key={item.id}
          item={item}
          parts={isKnown ? PARTS : PARTS_ELSEWHERE}
          open={page.open.misconception === item.id}
          onToggle={() => page.toggle("misconception", item.id)}
        />
      ))}
    </>
  );
}

/**
 * The field is named without its language. The card adds that when it reads the item, so
 * "refutation" becomes "refutation_ar" for a reader of Arabic.
 */
type Part = { field: "clarification" | "refutation" | "evidences" | "practical_benefits"; title: Texts; tint: Tint };

/**
 * Shared by both sets below, so a change here shows in every group.
 */
const CLAIM: Part = {
  field: "clarification",
  title: ["Hun bewering", "Their claim", "زعمهم"],
  tint: "#F59E0B",
};

/**
 * The order here is the order on the open card.
 */
const PARTS: Part[] = [
  CLAIM,
  { field: "refutation", title: ["Weerlegging", "Refutation", "الرد"], tint: "#16A34A" },
  { field: "evidences", title: ["Bewijzen", "Evidences", "الأدلة"], tint: "#1565C0" },
  {
    field: "practical_benefits",
    title: ["Praktisch voordeel", "Practical benefit", "الفائدة العملية"],
    tint: "#6A1B9A",
  },
];

/**
 * The same fields, order and tints as the set above; just the headings differ, and for the
 * refutation only the Arabic one.
 */
const PARTS_ELSEWHERE: Part[] = [
  CLAIM,
  { field: "refutation", title: ["Weerlegging", "Refutation", "تصحيح التصور"], tint: "#16A34A" },
  {
    field: "evidences",
    title: ["Bewijs uit Qur'aan & Soennah", "Evidence from Qur'aan & Sunnah", "الدليل من الكتاب والسنة"],
    tint: "#1565C0",
  },
  {
    field: "practical_benefits",
    title: ["Praktische toepassing", "Practical application", "التطبيق العملي"],
    tint: "#6A1B9A",
  },
];

type CardProps = { item: Misconception; parts: Part[]; open: boolean; onToggle: () => void };

/** Light in both schemes. */
function MisconceptionCard({ item, parts, open, onToggle }: CardProps) {
  const { language } = useTexts();
  // The heading must call the toggle that comes back from this hook rather than onToggle itself.
  // The layout handler goes on the outermost view, so that it measures the whole card, opened part
  // included.
  const { toggle, onLayout } = useOpenedInSight(open, onToggle);
  return (
    <View onLayout={onLayout}>
      <LightScheme>
        <Card style={[styles.card, open && { borderColor: TINT }]}>
          <Tappable aria-expanded={open} onPress={toggle}>
            <Text strong style={{ color: TINT }}>
              {item[`misconception_${language}`]}
            </Text>
          </Tappable>
          {open &&
            parts.map((part) => <Answer key={part.field} part={part} text={item[`${part.field}_${language}`]} />)}
        </Card>
      </LightScheme>
    </View>
  );
}

/**
 * Evidence is marked as quoted only for a reader of Arabic; in the other languages it is set as
 * plain words.
 */
function Answer({ part: { field, title, tint }, text }: { part: Part; text?: string }) {
  const { language, tx } = useTexts();
  // A missing or empty text drops the heading as well, so no heading stands above nothing.
  if (!text) return null;
  return (
    <Passage title={tx(...title)} tint={tint} boxed>
      <GuideWords text={text} quoted={language === "ar" && field === "evidences"} />
    </Passage>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: "#FFFFFF", paddingVertical: 12 },
});
