/*
 * Holds the messages that read the same for all their recipients, as a title and a body in Dutch,
 * English and Arabic. The broadcast categories copy the Arabic version of each into the form.
 * Audiences whose words differ per recipient have no entry, and the key type of the record keeps
 * the set to these two.
 */
import type { Texts } from "@/lib/i18n/tx";

/**
 * Puts the fixed opening and closing around the Arabic paragraph, with a blank line between the
 * three parts. The Dutch and English bodies go without them, so only the paragraph itself has to
 * be written for a new message.
 */
const inArabic = (paragraph: string) =>
  ["بسم الله الرحمن الرحيم", paragraph, "والحمد لله رب العالمين، والسلام عليكم ورحمة الله وبركاته."].join("\n\n");

/** What everybody whom a ready-made message reaches gets alike, each in their own language. */
export const BROADCAST_TEMPLATES: Record<"incompleteAnalytical" | "incompletePersonal", { title: Texts; body: Texts }> =
  {
    incompleteAnalytical: {
      title: ["Maak uw analytische profiel af", "Finish your analytical profile", "أكمل ملفك التحليلي"],
      body: [
        "Uw analytische profiel is nog niet af. Met uw antwoorden kunnen we advies geven dat beter bij uw gezin past. Open de app en loop de laatste stappen door.",
        "Your analytical profile isn't finished yet. With your answers we can give advice that fits your family better. Open the app and go through the last steps.",
        inArabic(
          "لاحظنا أنك لم تُكمل بعد الملف التحليلي (التشخيص) الخاص بك في تطبيق فيلتاري. إكمال هذا الملف يساعدنا على تقديم نصائح تربوية أدقّ لأسرتك. يرجى فتح التطبيق وإكمال خطوات الملف التحليلي في أقرب وقت.",
        ),
      ],
    },
    incompletePersonal: {
      title: ["Vul uw gegevens aan", "Complete your details", "أكمل بياناتك الشخصية"],
      body: [
        "Uw persoonlijke gegevens zijn nog niet compleet. Ze zijn nodig om alles in de app te kunnen gebruiken. Open de app en vul ze aan.",
        "Your personal details aren't complete yet. They are needed to use everything in the app. Open the app and fill them in.",
        inArabic(
          "لاحظنا أنك لم تُدخل بعد بياناتك الشخصية كاملةً في تطبيق فيلتاري. إكمالها ضروري لتفعيل خدمات التطبيق كاملةً. يرجى فتح التطبيق وإكمال بياناتك الشخصية.",
        ),
      ],
    },
  };
