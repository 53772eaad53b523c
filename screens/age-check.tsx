/*
 * Asks for a birth date, or shows a notice once the check finds a minor. Both views share the
 * single state from useAgeCheck, so `correct`, called from the notice, acts on the same check that
 * the form filled in.
 */
import { BirthDateForm } from "@/components/age-check/birth-date-form";
import { LanguageChips } from "@/components/age-check/language-chips";
import { MinorNotice } from "@/components/age-check/minor-notice";
import { AppIcon } from "@/components/ui/app-icon";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useAgeCheck } from "@/lib/age-gate/use-age-check";

export default function AgeCheckScreen() {
  const check = useAgeCheck();

  return (
    <ScreenContainer>
      <ScreenScroll centered gap={28} contentContainerStyle={{ maxWidth: 420 }}>
        <LanguageChips />
        <AppIcon size={76} />
        {check.isMinor ? <MinorNotice onCorrect={check.correct} /> : <BirthDateForm check={check} />}
      </ScreenScroll>
    </ScreenContainer>
  );
}
