import { QuestionCard } from "@/components/ui/question-card";
import { useBusy } from "@/lib/async/use-jobs";
import { childDisplayName } from "@/lib/children/child";
import { useTexts } from "@/lib/i18n/use-texts";
import { useParentQuestion } from "@/lib/network/ended-marriages";

/** Asks after a marriage who a child's other parent is. */
export function ParentQuestion() {
  const { tx, language } = useTexts();
  const { busy, run } = useBusy();
  const asked = useParentQuestion();
  if (!asked) return null;

  const { isFather, answer } = asked;
  const child = childDisplayName(asked.child.name, language);
  const name = asked.spouse.name || tx("uw vroegere partner", "your former spouse", "شريكك السابق");
  return (
    <QuestionCard
      question={
        isFather
          ? tx(`Is ${name} de moeder van ${child}?`, `Is ${name} the mother of ${child}?`, `هل ${name} أمّ ${child}؟`)
          : tx(`Is ${name} de vader van ${child}?`, `Is ${name} the father of ${child}?`, `هل ${name} أبو ${child}؟`)
      }
      hint={tx(
        `Uw huwelijk is beëindigd. Alleen een ouder kan ${child} blijven volgen en berichten sturen.`,
        `Your marriage has ended. Only a parent can still follow ${child} and send messages.`,
        `انتهى زواجكما. لا يستطيع متابعة ${child} وإرسال الرسائل إلا أحد الوالدين.`,
      )}
      busy={busy}
      onYes={() => run(() => answer(true))}
      onNo={() => run(() => answer(false))}
    />
  );
}
