import { translate } from "@/lib/i18n/translate";
import * as texts from "@/lib/i18n/use-texts";

/** For pieces that are drawn alone, without the providers of a screen. */
export const speakEnglish = () =>
  jest.spyOn(texts, "useTexts").mockReturnValue({
    language: "en",
    isRTL: false,
    t: (key) => translate("en", key),
    tx: (_nl, en) => en,
    dig: String,
  });
