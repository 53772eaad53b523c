/*
 * Puts the question about one spouse on the screen: a single child gets a card with yes and no,
 * several get check rows and a save button. Both ways end in the same answer function, which takes
 * the ids of the children said to be the spouse's, and an empty list stands for none. A man who
 * has another co-parent besides this spouse confirms the chosen names first, if there are any. The
 * answer then goes through onAnswer back to the hook that supplied the question.
 */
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
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { type ParentQuestion as Question, useParentQuestions } from "@/lib/network/parent-questions";
import { useCoParents } from "@/lib/network/use-co-parents";
import { useReadableColors } from "@/lib/theme/theme-provider";

/** Asks which of the children whom the user entered alone are a spouse's, too, of each spouse in turn. */
export function ParentQuestion() {
  const { question, answer } = useParentQuestions();
  // The key mounts a fresh QuestionAbout for the next spouse. Without it, the ticks made for one
  // would carry over to the other.
  return question ? <QuestionAbout key={question.spouseId} question={question} onAnswer={answer} /> : null;
}

type Props = { question: Question; onAnswer: (question: Question, theirs: string[]) => Promise<void> };

/** The same of one spouse. */
export function QuestionAbout({ question, onAnswer }: Props) {
  const { t, tx } = useTexts();
  const { primary } = useReadableColors();
  const { state } = useAppState();
  const { data: coParents } = useCoParents();
  const confirm = useConfirm();
  const { busy, run } = useBusy();
  const [theirs, setTheirs] = useState<string[]>([]);
  const { children } = question;
  const titleOf = useNameAmong(state.children);
  const ids = children.map(({ id }) => id);
  // Comparing lengths is enough, as theirs takes its ids from these children and a row adds its
  // own only on being checked: two ticks out of three give 2 against 3.
  const isAll = theirs.length === ids.length;
  // An empty name falls back to the general word too, which ?? would let through.
  const spouse = question.name || tx("uw partner", "your spouse", "شريك حياتك");

  // Uses isForGood, which is declared further down. That works because a press runs this after the
  // render has set it; run during the render, it would throw.
  const answer = (chosen: string[]) =>
    run(async () => {
      // Filtering children, not mapping chosen, lists the names in the order of the question,
      // whatever the order of the ticks.
      const names = children.filter(({ id }) => chosen.includes(id)).map(titleOf);
      // The conditions are tried from left to right, so the dialog opens only for a choice that
      // isn't empty and is for good. If it is declined, onAnswer isn't called, and the ticks stay
      // as they were.
      if (names.length === 0 || !isForGood || (await confirmMother(names))) await onAnswer(question, chosen);
    });
  // With several wives the mother stays whom he has named.
  const isForGood = state.parentProfile.gender === "man" && coParents?.some(({ id }) => id !== question.spouseId);
  function confirmMother(names: string[]) {
    const all = names.join(tx(" en ", " and ", " و"));
    return confirm({
      title: tx(
        `Is ${spouse} de moeder van ${all}?`,
        `Is ${spouse} the mother of ${all}?`,
        `هل ${spouse} هي أم ${all}؟`,
      ),
      message: tx(
        "Dit kan later niet meer worden gewijzigd.",
        "This can't be changed later.",
        "لا يمكن تغيير ذلك لاحقًا.",
      ),
      action: t("child_login.confirm"),
    });
  }
  const hint = question.isFinal
    ? tx(
        `Bij ja kan ${spouse} het kind volgen en lezen wat het schrijft. Bij nee niet, en dan bereikt het kind u ook niet vanaf de telefoon van ${spouse}.`,
        `Where the answer is yes, ${spouse} can follow the child and read what they write. Where it is no, they can't, and the child can't reach you from ${spouse}'s phone.`,
        `إذا كان الجواب نعم، يمكن لـ${spouse} متابعة الطفل والاطلاع على ما يكتبه. وإذا كان لا، فلا يمكن ذلك، ولا يمكن للطفل الوصول إليك من هاتف ${spouse}.`,
      )
    : tx(
        "Alleen de ouders van een kind kunnen het altijd volgen en het berichten sturen.",
        "Only a child's parents can always follow them and send them messages.",
        "لا يستطيع متابعة الطفل ومراسلته دائمًا إلا والداه.",
      );

  // With one child theirs stays unused: the buttons hand answer the one id or an empty list
  // directly.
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
