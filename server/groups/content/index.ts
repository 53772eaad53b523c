import { z } from "zod";
import type { Group } from "../../group";
import type { Records } from "../../records";
import { signedInProcedure } from "../../trpc";
import { CMS_ITEMS } from "./items";
import { managedProcedures, publishedItems } from "./managed";

const query = z.object({
  appSection: z.string(),
  language: z.enum(["nl", "en", "ar"]),
  contentType: z.enum(["article", "tip", "video", "audio", "fatwa"]).optional(),
  limit: z.int().min(1).max(100),
});

const shownItems = (records: Records) => [...publishedItems(records), ...CMS_ITEMS];

export const content = {
  procedures: {
    ...managedProcedures,
    getBySection: signedInProcedure
      .input(query)
      .query(({ ctx: { records }, input: { appSection, language, contentType, limit } }) =>
        shownItems(records)
          .filter((item) => item.appSections.includes(appSection) && (!contentType || item.contentType === contentType))
          .slice(0, limit)
          .map(({ id, contentType, category, translations }) => {
            const inLanguage = (wanted: string) => translations.find((translation) => translation.language === wanted);
            const { title, summary } = inLanguage(language) ?? inLanguage("nl") ?? translations[0];
            return { id, contentType, category, title, summary };
          }),
      ),
    getCmsItem: signedInProcedure.input(z.object({ id: z.int().positive() })).query(({ ctx: { records }, input }) => {
      const item = shownItems(records).find(({ id }) => id === input.id);
      if (!item) return null;
      const { appSections: _where, ...shown } = item;
      return shown;
    }),
  },
} satisfies Group;
