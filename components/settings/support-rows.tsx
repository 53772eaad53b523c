/*
 * Shows one card of rows through which a user can spread the word, donate or reach the team. Three
 * rows navigate to screens of the app, one opens a chat through the support link hook, and one
 * hands a text to the platform's share function. Each label goes to `tx` as Dutch, English and
 * Arabic, in that order, so a new row must keep that order.
 */
import { router } from "expo-router";
import { Card } from "@/components/ui/card";
import { ListRow } from "@/components/ui/list-row";
import { WEBSITE_URL } from "@/constants/build";
import { useTexts } from "@/lib/i18n/use-texts";
import { useSupportChatLink } from "@/lib/support/whatsapp";
import { shareText } from "@/platform/share";

export function SupportRows() {
  const { tx } = useTexts();
  const openChat = useSupportChatLink();

  function share() {
    // The address is kept out of the three translations and added below, on a line of its own, so
    // each language ends with a colon that leads into it.
    const words = tx(
      "Veltari: jouw metgezel voor islamitische gezinsopvoeding volgens de Qur'aan, de Soennah en het begrip van de metgezellen, advertentievrij. Probeer het:",
      "Veltari: your companion for Islamic family upbringing upon the Qur'aan, the Sunnah and the understanding of the Companions, ad-free. Try it:",
      "فيلتاري: رفيقُك في تربيةٍ إسلاميّةٍ عائليّة على الكتاب والسنّة وفهم الصحابة، بلا إعلانات. جرّبه:",
    );
    // The empty catch keeps a rejected share from becoming an unhandled promise rejection; the
    // press then ends without a message.
    shareText(`${words}\n${WEBSITE_URL}`).catch(() => {});
  }

  return (
    <Card style={{ paddingVertical: 4, gap: 0 }}>
      <ListRow glyph="share" title={tx("Deel Veltari", "Share Veltari", "شارك فيلتاري")} onPress={share} />
      <ListRow
        glyph="volunteer-activism"
        title={tx("Doneer (Sadaqah)", "Give Sadaqah", "تصدّق")}
        onPress={() => router.navigate("/donate")}
      />
      <ListRow
        glyph="mail-outline"
        title={tx("Contact het technisch team", "Contact the technical team", "تواصل مع الفريق التقني")}
        onPress={() => router.navigate("/support")}
      />
      <ListRow
        glyph="chat"
        title={tx("Direct via WhatsApp", "Chat on WhatsApp", "تواصل عبر واتساب")}
        onPress={() => openChat()}
      />
      <ListRow
        glyph="lightbulb-outline"
        title={tx("Doe een suggestie", "Send a suggestion", "اقترح فكرةً")}
        onPress={() => router.navigate({ pathname: "/feedback", params: { kind: "suggestion" } })}
      />
    </Card>
  );
}
