import { CLICK_TO_CHAT_URL, SUPPORT_WHATSAPP } from "@/constants/build";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { useRemoteConfig } from "@/lib/server/remote-config";
import { showAlert } from "@/platform/alert";
import { openLink } from "@/platform/links";

const NO_NUMBER: Texts = [
  "Contact via WhatsApp komt binnenkort, in shaa Allaah.",
  "WhatsApp contact will be available soon, in shaa Allaah.",
  "سيُفعَّل التواصل عبر واتساب قريبًا إن شاء الله.",
];

/**
 * Opens a chat with the support team in the user's messaging app, or says that there is no number yet. What is passed
 * on follows the greeting.
 */
export function useSupportChatLink(noNumber = NO_NUMBER) {
  const { tx } = useTexts();
  const number = useRemoteConfig().supportWhatsapp || SUPPORT_WHATSAPP;

  return async (more = "") => {
    if (!number) {
      showAlert(tx("WhatsApp van het team", "Team WhatsApp", "واتساب الفريق"), tx(...noNumber));
      return;
    }
    const greeting = tx(
      "As-salaamu 3alaykum, ik heb technische hulp nodig bij de Veltari-app",
      "As-salaamu 3alaykum, I need technical help with the Veltari app",
      "السلام عليكم، أحتاج مساعدةً تقنيّةً في تطبيق فيلتاري",
    );
    await openLink(`${CLICK_TO_CHAT_URL}/${number}?text=${encodeURIComponent(greeting + more)}`).catch(() => {});
  };
}
