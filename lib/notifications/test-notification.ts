import { type Language, tx } from "@/lib/i18n/tx";
import { prayerChannelId } from "./channels";
import { planReminder } from "./planning";

/** Shows at once what a notification looks and sounds like. */
export const sendTestNotification = (language: Language, soundId: string) =>
  planReminder("test_reminder", {
    title: tx(language, "🔔 Testmelding", "🔔 Test notification", "🔔 إشعار تجريبي"),
    body: tx(
      language,
      "Als je dit ziet en hoort, werken meldingen. Probeer het ook met de app gesloten.",
      "If you see and hear this, notifications work. Try it with the app closed too.",
      "إذا رأيت هذا وسمعت الصوت فالإشعارات تعمل. جرّبه أيضاً والتطبيق مغلق.",
    ),
    channel: prayerChannelId(soundId),
    at: "now",
  });
