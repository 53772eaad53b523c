/*
 * Shows the user's own answers in two ways: as badges that judge them, and as rows that give them
 * in words. Both read the profile from the app state and take their labels from ANSWERS, whose
 * texts stand in the order Dutch, English, Arabic that tx expects. badgesOf does the judging,
 * apart from the drawing.
 */
import { Card } from "@/components/ui/card";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { InfoRow } from "@/components/ui/info-row";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Text } from "@/components/ui/text";
import { translateProfileValue } from "@/data/parent-profile/labels";
import { useAppState } from "@/lib/app-state/app-provider";
import type { ParentProfile } from "@/lib/app-state/types";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";

/** The answers that this tab tells of, of the user and of a spouse. */
export const ANSWERS = {
  prayer: ["Gebed", "Prayer", "الصلاة"],
  fajr: ["Fajr", "Fajr", "الفجر"],
  hijab: ["Hijaab", "Hijab", "الحجاب"],
  knowledgeSource: ["Kennis", "Knowledge", "المعرفة"],
  familyScience: ["Gezinskunde", "Family science", "علم الأسرة"],
  schoolType: ["Onderwijs", "Education", "التعليم"],
} satisfies Partial<Record<keyof ParentProfile, Texts>>;

/**
 * Follows the keys of the table, so a new answer there is a valid name at once. ProfileSection has
 * a list of its own, though, and shows it only when it is added there too.
 */
export type AnswerName = keyof typeof ANSWERS;

/** An open question has none, but for that about family science. */
function badgesOf({ prayer, fajr, familyScience, hijab, partnerRelationQuality }: ParentProfile) {
  // Lower case lets "Goed" match the pattern below. A missing answer becomes "", which hides its
  // badge.
  const relation = partnerRelationQuality?.toLowerCase() ?? "";
  // Being shown and being good are separate: prayer "altijd_5" gives a green badge, any other
  // answer a warning, and no answer no badge at all.
  const badges: { label: Texts; isShown: boolean; isGood: boolean }[] = [
    { label: ANSWERS.prayer, isShown: Boolean(prayer), isGood: prayer === "altijd_5" },
    { label: ANSWERS.fajr, isShown: Boolean(fajr), isGood: fajr === "altijd_op_tijd" },
    { label: ANSWERS.familyScience, isShown: true, isGood: familyScience === "ja_volledig" },
    { label: ANSWERS.hijab, isShown: Boolean(hijab), isGood: hijab === "ja_volledig" },
    { label: ["Partner", "Partner", "الشريك"], isShown: relation !== "", isGood: /goed|sterk/.test(relation) },
  ];
  return badges.filter(({ isShown }) => isShown);
}

/** What goes well in the user's own answers, and what deserves attention. */
export function AnalysisCard() {
  const { tx } = useTexts();
  const { parentProfile } = useAppState().state;
  // The English label is the key of each badge, as it stays the same in every language; two badges
  // must therefore not share one.
  return (
    <Card stripe="primary">
      <Text size="heading">📊 {tx("Analyse", "Analysis", "التحليل")}</Text>
      <Row gap={8} wrap>
        {badgesOf(parentProfile).map(({ label, isGood }) => (
          <StatusBadge
            key={label[1]}
            title={tx(...label)}
            tone={isGood ? "success" : "warning"}
            glyph={isGood ? "check" : "priority-high"}
          />
        ))}
      </Row>
    </Card>
  );
}

export function ProfileSection() {
  const { t, tx, language } = useTexts();
  const { parentProfile } = useAppState().state;
  // The rows appear in this order.
  const shown: AnswerName[] = ["prayer", "fajr", "hijab", "knowledgeSource", "familyScience", "schoolType"];
  return (
    <ExpandableSection glyph="person" title={t("family.profile")}>
      {shown.map((name) => {
        // A missing answer and an empty one both reach the row as null, so neither is sent to be
        // translated.
        const answer = parentProfile[name];
        return (
          <InfoRow
            key={name}
            label={tx(...ANSWERS[name])}
            value={answer?.length ? translateProfileValue(answer, language) : null}
          />
        );
      })}
    </ExpandableSection>
  );
}
