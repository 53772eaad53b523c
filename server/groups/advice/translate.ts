import { z } from "zod";
import { canonicalPlanText } from "@/lib/plans/plan-text";
import { signedInEndpoint } from "../../endpoint";
import { languages, translationsOf } from "./texts";

/** Knows its own sample texts, whatever the app has cleaned out of them; any other gets no translation. */
export const translate = signedInEndpoint(
  "POST /api/advice/translate",
  z.object({ text: z.string(), targetLang: languages }),
  ({ input: { text, targetLang } }) => {
    const canonical = canonicalPlanText(text);
    const known = translationsOf().find((texts) =>
      Object.values(texts).some((each) => canonicalPlanText(each) === canonical),
    );
    return { translation: known?.[targetLang] };
  },
);
