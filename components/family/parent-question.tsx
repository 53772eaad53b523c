import { useState } from "react";
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { CheckRow } from "@/components/ui/check-row";
import { Text } from "@/components/ui/text";
import type { Child } from "@/lib/app-state/types";
import { useBusy } from "@/lib/async/use-jobs";
import { childDisplayName } from "@/lib/children/child";
import { useTexts } from "@/lib/i18n/use-texts";
import { type ParentQuestion, useParentQuestions } from "@/lib/network/parent-questions";
import { useReadableColors } from "@/lib/theme/theme-provider";

/** Asks who the other parent is of the children whom the user entered alone, one spouse after the other. */
export function ParentQuestionCard() {
  const { questions, answer } = useParentQuestions();
  const [question] = questions;
  return question && <QuestionAbout key={question.spouseId} question={question} onAnswer={answer} />;
}

type Props = { question: ParentQuestion; onAnswer: ReturnType<typeof useParentQuestions>["answer"] };

function QuestionAbout({ question, onAnswer }: Props) {
  const { t, tx } = useTexts();
  const { primary } = useReadableColors();
  const { busy, run } = useBusy();
  const [theirs, setTheirs] = useState<string[]>([]);
  const none = question.children.length > 1 ? tx("Geen van hen", "None of them", "لا أحد منهم") : t("family.vote_no");
  return (
    <Card style={{ borderColor: primary }}>
      <SharedChildren question={question} theirs={theirs} onChange={setTheirs} />
      <Button
        kind={theirs.length > 0 ? "primary" : "secondary"}
        title={theirs.length > 0 ? t("settings.save") : none}
        busy={busy}
        onPress={() => run(() => onAnswer(question, theirs))}
      />
    </Card>
  );
}

type FieldProps = { question: ParentQuestion; theirs: string[]; onChange: (theirs: string[]) => void };

/** The question, and the children to tick. */
export function SharedChildren({ question, theirs, onChange }: FieldProps) {
  const { tx, language, dig } = useTexts();
  const { children } = question;
  const [only] = children;
  const name = question.name || tx("uw partner", "your spouse", "شريك حياتك");
  const ids = children.map(({ id }) => id);
  const isAll = theirs.length === ids.length;

  function titleOf(child: Child) {
    const shown = childDisplayName(child.name, language);
    if (children.filter((other) => other.name === child.name).length === 1) return shown;
    const year = dig(child.birthDate.slice(0, 4));
    return `${shown} (${year || tx("geen geboortedatum", "no birthdate", "لا يوجد تاريخ ميلاد")})`;
  }

  return (
    <View style={{ gap: 4 }}>
      <Text size="heading">
        {children.length > 1
          ? tx(
              `Welke van deze kinderen zijn ook van ${name}?`,
              `Which of these children are ${name}'s, too?`,
              `مَن مِن هؤلاء الأطفال أبناء ${name} أيضًا؟`,
            )
          : tx(
              `Is ${titleOf(only)} ook een kind van ${name}?`,
              `Is ${titleOf(only)} also a child of ${name}?`,
              `هل ${titleOf(only)} من أبناء ${name} أيضًا؟`,
            )}
      </Text>
      <Text size="small" tone="muted">
        {tx(
          "Alleen de ouders van een kind kunnen het altijd volgen en berichten sturen.",
          "Only a child's parents can always follow it and send it messages.",
          "لا يستطيع متابعة الطفل ومراسلته دائمًا إلا والداه.",
        )}
      </Text>
      {ids.length > 1 && (
        <CheckRow
          title={tx("Allemaal", "All of them", "كلهم")}
          checked={isAll}
          onChange={() => onChange(isAll ? [] : ids)}
        />
      )}
      {children.map((child) => (
        <CheckRow
          key={child.id}
          title={titleOf(child)}
          checked={theirs.includes(child.id)}
          onChange={(checked) => onChange(checked ? [...theirs, child.id] : theirs.filter((id) => id !== child.id))}
        />
      ))}
    </View>
  );
}
