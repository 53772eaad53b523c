import { z } from "zod";
import { type Language, tx } from "@/lib/i18n/tx";
import { signedInEndpoint } from "../../endpoint";
import { partnersOf } from "../../partnerships";
import { languages } from "./texts";

const input = z.object({ language: languages, partnerId: z.number().int().optional() });

/** Advice about a confirmed spouse only; otherwise the answer says why there is none. */
export const spouseAdvice = signedInEndpoint(
  "POST /api/advice/getSpouseAdvice",
  input,
  ({ service, account, input: { language, partnerId } }) => {
    const partners = partnersOf(service.store.records, account);
    const named = partners.filter(({ id }) => partnerId === undefined || id === partnerId);
    const data = named.length === 1 ? adviceAbout(named[0].firstName, language) : { error: "no_confirmed_partner" };
    return { result: { data } };
  },
);

const adviceAbout = (name: string, language: Language) => ({
  advice: tx(
    language,
    `Deze week draait om aandacht voor ${name}.\n\n## Samen praten\n- Plan een avond zonder telefoon.\n- Vraag ${name} wat deze week zwaar was.\n\n## Samen doen\n- Bid een vrijwillig gebed met elkaar.\n- Maak een wandeling van een half uur.`,
    `This week is about attention for ${name}.\n\n## Talking together\n- Plan an evening without phones.\n- Ask ${name} what was hard this week.\n\n## Doing together\n- Pray a voluntary prayer with each other.\n- Take a walk of half an hour.`,
    `هذا الأسبوع للاهتمام بـ${name}.\n\n## حديث بينكما\n- خصّصا أمسية بلا هواتف.\n- اسأل ${name} عمّا كان شاقًا هذا الأسبوع.\n\n## عمل مشترك\n- صلّيا نافلة معًا.\n- امشيا معًا نصف ساعة.`,
  ),
  tips: [
    tx(
      language,
      `Zeg ${name} vandaag waarvoor u dankbaar bent.`,
      `Tell ${name} today what you are thankful for.`,
      `أخبر ${name} اليوم بما تشكره عليه.`,
    ),
    tx(language, `Maak du'aa voor ${name}.`, `Make du'aa for ${name}.`, `ادعُ الله لـ${name}.`),
  ],
});
