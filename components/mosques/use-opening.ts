import { useTexts } from "@/lib/i18n/use-texts";
import { showAlert } from "@/platform/alert";

/** Takes what a tap opens outside the app, and says so when the phone has nothing to open it with. */
export function useOpening() {
  const { tx } = useTexts();
  return (opening: Promise<void>) =>
    opening.catch(() =>
      showAlert(
        tx(
          "Uw telefoon heeft hier geen app voor.",
          "Your phone has no app for this.",
          "لا يوجد في هاتفك تطبيق يفتح هذا.",
        ),
      ),
    );
}
