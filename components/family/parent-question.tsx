import { useState } from "react";
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { CheckRow } from "@/components/ui/check-row";
import { QuestionCard } from "@/components/ui/question-card";
import { Hint, Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { useBusy } from "@/lib/async/use-jobs";
import { useNameAmong } from "@/lib/children/use-name-among";
import { useTexts } from "@/lib/i18n/use-texts";
import { type ParentQuestions, useParentQuestions } from "@/lib/network/parent-questions";
import { useReadableColors } from "@/lib/theme/theme-provider";

/**
 * Asks which of the children whom the user entered alone are a spouse's, too: of each in turn, or of the one with whom
 * the user is ending the marriage.
 */
export function ParentQuestion({ endingWith }: { endingWith?: number }) {
  const { questions, answer } = useParentQuestions(endingWith !== undefined);
  const question = questions.find(({ spouseId }) => (endingWith ?? spouseId) === spouseId);
  return question ? <QuestionAbout key={question.spouseId} question={question} onAnswer={answer} /> : null;
}

type Props = { question: ParentQuestions["questions"][number]; onAnswer: ParentQuestions["answer"] };

function QuestionAbout({ question, onAnswer }: Props) {
  const { t, tx } = useTexts();
  const { primary } = useReadableColors();
  const { state } = useAppState();
  const { busy, run } = useBusy();
  const [theirs, setTheirs] = useState<string[]>([]);
  const { children } = question;
  const titleOf = useNameAmong(state.children);
  const ids = children.map(({ id }) => id);
  const isAll = theirs.length === ids.length;
  const spouse = question.name || tx("uw partner", "your spouse", "شريك حياتك");
  const answer = (chosen: string[]) => run(() => onAnswer(question, chosen));
  const hint = question.isFinal
    ? tx(
        `Bij ja blijft ${spouse} het kind volgen en lezen wat het schrijft. Bij nee niet meer, en dan bereikt het kind u ook niet vanaf de telefoon van ${spouse}.`,
        `Where the answer is yes, ${spouse} goes on following the child and reading what they write. Where it is no, that ends, and the child can't reach you from ${spouse}'s phone.`,
        `إذا كان الجواب نعم، تستمر متابعة ${spouse} للطفل والاطلاع على ما يكتبه. وإذا كان لا، ينتهي ذلك، ولا يمكن للطفل الوصول إليك من هاتف ${spouse}.`,
      )
    : tx(
        "Alleen de ouders van een kind kunnen het altijd volgen en het berichten sturen.",
        "Only a child's parents can always follow them and send them messages.",
        "لا يستطيع متابعة الطفل ومراسلته دائمًا إلا والداه.",
      );

  if (children.length === 1) {
    const child = titleOf(children[0]);
    return (
      <QuestionCard
        question={tx(
          `Is ${child} ook een kind van ${spouse}?`,
          `Is ${child} also a child of ${spouse}?`,
          `هل ${child} من أبناء ${spouse} أيضًا؟`,
        )}
        hint={hint}
        busy={busy}
        onYes={() => answer(ids)}
        onNo={() => answer([])}
      />
    );
  }
  return (
    <Card style={{ borderColor: primary }}>
      <View style={{ gap: 4 }}>
        <Text size="heading">
          {tx(
            `Welke van deze kinderen zijn ook van ${spouse}?`,
            `Which of these children are ${spouse}'s, too?`,
            `مَن مِن هؤلاء الأطفال أبناء ${spouse} أيضًا؟`,
          )}
        </Text>
        <Hint>{hint}</Hint>
        {!question.hasOthers && (
          <CheckRow
            title={tx("Allemaal", "All of them", "كلهم")}
            checked={isAll}
            onChange={() => setTheirs(isAll ? [] : ids)}
          />
        )}
        {children.map((child) => (
          <CheckRow
            key={child.id}
            title={titleOf(child)}
            checked={theirs.includes(child.id)}
            onChange={(checked) => setTheirs(checked ? [...theirs, child.id] : theirs.filter((id) => id !== child.id))}
          />
        ))}
      </View>
      <Button
        kind={theirs.length > 0 ? "primary" : "secondary"}
        title={theirs.length > 0 ? t("settings.save") : tx("Geen van hen", "None of them", "لا أحد منهم")}
        busy={busy}
        onPress={() => answer(theirs)}
      />
    </Card>
  );
}
