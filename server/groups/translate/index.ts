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

export const translate = {
  procedures: {
    /** Knows the texts of its table; any other comes back empty, and the app keeps showing the original. */
    translateTexts: signedInProcedure.input(request).mutation(({ input: { texts, targetLang } }) => ({
      translations: texts.map((text) => TRANSLATIONS.find(({ ar }) => ar === text)?.[targetLang] ?? ""),
    })),
  },
} satisfies Group;
