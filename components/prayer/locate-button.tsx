/*
 * Lets the user take over the phone's own position as the prayer place with one press. The press
 * runs locate through useBusy, whose flag the button shows while the work goes on. A failure comes
 * back as a key, which picks the alert's words.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Button } from "@/components/ui/button";
import { useBusy } from "@/lib/async/use-jobs";
import type { Language } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { type LocateFailure, locatePrayerPlace } from "@/lib/prayer/locate-place";
import { showAlert } from "@/platform/alert";

/** Makes the place where the phone is the one to pray by, or says why it can't. */
export function LocateButton({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) {
  const { language } = useTexts();
  const { busy, run } = useBusy();

  // An empty result means success and ends without a message.
  async function locate() {
    const failure = await locatePrayerPlace();
    if (!failure) return;
    // This title is the alert's and hides the button's title prop within the function. Failure
    // "off" with language "en" gives "Location is off".
    const [title, text] = failures[failure][language];
    showAlert(title, text);
  }

  return (
    <Button kind="secondary" glyph="my-location" title={title} busy={busy} onPress={() => run(locate)} style={style} />
  );
}

/**
 * The two Record types make the compiler ask for words here as soon as a failure or a language is
 * added.
 */
const failures: Record<LocateFailure, Record<Language, [title: string, text: string]>> = {
  off: {
    nl: ["Locatie staat uit", "Zet Locatie (GPS) aan in de instellingen van uw toestel en probeer het opnieuw"],
    en: ["Location is off", "Please turn on Location (GPS) in your device settings and try again"],
    ar: ["خدمة الموقع متوقفة", "يرجى تفعيل خدمة الموقع (GPS) من إعدادات الهاتف ثم إعادة المحاولة"],
  },
  refused: {
    nl: ["Toestemming nodig", "Geef toegang tot uw locatie"],
    en: ["Permission Required", "Please allow location access"],
    ar: ["الإذن مطلوب", "يرجى السماح بالوصول للموقع"],
  },
  unknown: {
    nl: ["Fout", "De locatie kon niet worden bepaald. Probeer het buiten of controleer uw verbinding."],
    en: ["Error", "Could not get location. Try outdoors or check your connection."],
    ar: ["خطأ", "تعذر تحديد الموقع. حاول في مكان مفتوح أو تحقق من الاتصال."],
  },
};
