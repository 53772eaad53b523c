import { z } from "zod";
import type { Group } from "../../group";
import { signedInProcedure } from "../../trpc";
import { TRANSLATIONS } from "./translations";

const request = z.object({
  texts: z.array(z.string()).max(20),
  targetLang: z.enum(["nl", "en"]),
  context: z.string(),
  category: z.string().optional(),
});

/** A text that isn't in the table comes back with the language before it, so that one sees what happened. */
const translated = (text: string, language: "nl" | "en") =>
  TRANSLATIONS.find(({ ar }) => ar === text)?.[language] ?? `[${language}] ${text}`;

export const translate = {
  procedures: {
    translateTexts: signedInProcedure.input(request).mutation(({ input: { texts, targetLang } }) => ({
      translations: texts.map((text) => translated(text, targetLang)),
    })),
  },
} satisfies Group;
