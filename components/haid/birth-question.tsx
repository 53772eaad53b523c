/*
 * Asks whether a birth on a given date was hers, and passes the answer on. The hook finds the
 * birth and supplies both answers, so this code only words the question and changes no settings
 * itself.
 */
import { QuestionCard } from "@/components/ui/question-card";
import { useDateWords } from "@/lib/calendar/use-date-words";
import type { HaidSettings } from "@/lib/haid/cycle-data";
import { useUnknownBirth } from "@/lib/haid/use-unknown-birth";
import { useTexts } from "@/lib/i18n/use-texts";

/** Whether a child that has just been born is hers: the bleeding after a birth has rules of its own. */
export function BirthQuestion({ settings }: { settings: HaidSettings }) {
  const { tx } = useTexts();
  const { words } = useDateWords();
  const birth = useUnknownBirth(settings);
  // With no birth to ask about nothing is drawn, and the date below can be read without a check.
  if (!birth) return null;

  // Day and month only; the question names no year.
  const date = words(birth.date, { day: "numeric", month: "long" });
  return (
    <QuestionCard
      question={tx(`Bent u op ${date} bevallen?`, `Did you give birth on ${date}?`, `هل وضعتِ مولودكِ في ${date}؟`)}
      hint={tx(
        "Uw bloeding telt dan als kraambloeding (nifaas), tot hoogstens 40 dagen.",
        "Your bleeding then counts as postpartum bleeding (nifaas), for 40 days at most.",
        "يُحسب الدم عندئذٍ نفاسًا، إلى أربعين يومًا على الأكثر.",
      )}
      busy={birth.isSaving}
      onYes={birth.takeOver}
      onNo={birth.decline}
    />
  );
}
