import { EmptyNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";

export default function SupportScreen() {
  const { tx } = useTexts();
  return (
    <ScreenContainer edges={["top", "bottom", "left", "right"]}>
      <ScreenHeader
        title={tx("Technische support", "Technical support", "الدعم التقنيّ")}
        onBack={() => goBackOr("/login")}
      />
      <ScreenScroll centered>
        <EmptyNotice
          icon="bubble.left.and.bubble.right.fill"
          title={tx("Nog niet beschikbaar", "Not available yet", "غير متاح بعد")}
          hint={tx(
            "Binnenkort kunt u hier uw technische vragen stellen, in shaa Allaah.",
            "Soon you can ask your technical questions here, in shaa Allaah.",
            "ستتمكن قريبًا من طرح أسئلتك التقنية هنا، إن شاء الله.",
          )}
        />
      </ScreenScroll>
    </ScreenContainer>
  );
}
