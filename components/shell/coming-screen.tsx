import { EmptyNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useTexts } from "@/lib/i18n/use-texts";

/** Keeps the place of a screen that is yet to be made, so that links to it compile and lead somewhere. */
export function ComingScreen({ nl, en, ar }: { nl: string; en: string; ar: string }) {
  const { tx } = useTexts();
  return (
    <ScreenContainer edges={["top", "bottom", "left", "right"]}>
      <ScreenHeader title={tx(nl, en, ar)} />
      <ScreenScroll centered>
        <EmptyNotice
          title={tx("Nog niet beschikbaar", "Not available yet", "غير متاح بعد")}
          hint={tx("Binnenkort, in shaa Allaah.", "Soon, in shaa Allaah.", "قريبًا إن شاء الله.")}
        />
      </ScreenScroll>
    </ScreenContainer>
  );
}
