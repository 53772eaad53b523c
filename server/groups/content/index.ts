import { z } from "zod";
import type { Group } from "../../group";
import { signedInProcedure } from "../../trpc";
import { CMS_ITEMS } from "./items";

const query = z.object({
  appSection: z.string(),
  language: z.enum(["nl", "en", "ar"]),
  contentType: z.enum(["article", "tip", "video", "audio", "fatwa"]).optional(),
  limit: z.int().min(1).max(100),
});

export const content = {
  procedures: {
    getBySection: signedInProcedure.input(query).query(({ input: { appSection, language, contentType, limit } }) =>
      CMS_ITEMS.filter((item) => item.appSection === appSection && (!contentType || item.contentType === contentType))
        .slice(0, limit)
        .map(({ id, contentType, category, translations }) => {
          const inLanguage = (wanted: string) => translations.find((translation) => translation.language === wanted);
          const { title, summary } = inLanguage(language) ?? inLanguage("nl") ?? translations[0];
          return { id, contentType, category, title, summary };
        }),
    ),
    getCmsItem: signedInProcedure.input(z.object({ id: z.int().positive() })).query(({ input }) => {
      const item = CMS_ITEMS.find(({ id }) => id === input.id);
      if (!item) return null;
      const { appSection: _where, ...shown } = item;
      return shown;
    }),
  },
} satisfies Group;
