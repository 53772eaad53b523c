import { z } from "zod";
import { consoleProcedure } from "../../trpc";
import { AGES, addItem } from "../content/managed";
import { findVerse } from "../quran/verses";

const LUQMAN = "31:17";
const HADITH = "«إِنَّ اللَّهَ يُحِبُّ الرِّفْقَ فِي الأَمْرِ كُلِّهِ»";

const SOURCES = {
  quran: { nl: "Luqmaan: 17", ar: "سورة لقمان: ١٧" },
  hadith: { nl: "Sahieh al-Boekhaarie, Boek van de goede manieren", ar: "صحيح البخاري، كتاب الأدب" },
};

const verse = () => `﴿${findVerse(LUQMAN)!.text}﴾`;

/** Nobody writes here: whatever is asked for, this is the article. */
const sample = {
  titleNl: "Zacht blijven als het gebed een strijd wordt",
  excerptNl: "Hoe u een kind bij het gebed houdt zonder dat het elke dag ruzie wordt.",
  tags: ["gebed", "geduld", "opvoeding"],
};

const writeDutch = ({ includeHadith, includeQuran }: { includeHadith: boolean; includeQuran: boolean }) =>
  [
    "Veel ouders kennen het: u roept voor het gebed, en er komt een zucht terug. Het helpt om klein te beginnen en vriendelijk te blijven.",
    includeQuran &&
      `Luqmaan zei tegen zijn zoon:\n${verse()}\nHij begint met “mijn lieve zoon”, noemt dan het gebed, en eindigt met geduld (${SOURCES.quran.nl}).`,
    includeHadith && `De Profeet ﷺ zei:\n${HADITH}\n“Allaah houdt van zachtheid in alles.” (${SOURCES.hadith.nl})`,
    "Spreek één gebed af dat jullie deze week altijd samen bidden. Leg het gebedskleed vijf minuten van tevoren klaar en vraag uw kind om te helpen.",
    "Ging het een keer niet? Begin de volgende dag gewoon opnieuw, zonder erop terug te komen.",
  ]
    .filter(Boolean)
    .join("\n\n");

const writeArabic = () =>
  [
    "كثير من الآباء ينادون للصلاة فلا يسمعون إلا تنهيدة. ابدؤوا بالقليل، وحافظوا على اللطف.",
    `قال لقمان لابنه:\n${verse()} [${SOURCES.quran.ar}]`,
    `وقال النبي ﷺ:\n${HADITH} [${SOURCES.hadith.ar}]`,
    "اتفقوا هذا الأسبوع على صلاة واحدة تصلونها معًا كل يوم، واطلبوا من طفلكم أن يفرش السجاد قبلها بخمس دقائق.",
    "وإن فاتت مرة فابدؤوا في الغد من جديد دون عتاب.",
  ].join("\n\n");

const text = z.string();

export const articleProcedures = {
  /** Only written: it is kept once the item in which it stands is saved. */
  generateArticleFromHidayat: consoleProcedure
    .input(z.object({ topic: z.string().trim().min(1), category: text.optional() }))
    .mutation(({ input: { topic } }): { titleAr?: string; contentAr?: string } => ({
      titleAr: topic,
      contentAr: writeArabic(),
    })),

  /** The screen shows its beginning and saves nothing, so it is kept here. */
  generateArticle: consoleProcedure
    .input(
      z.object({
        sourceContent: text.refine((source) => source.trim() !== "", "must not be blank"),
        structure: z.object({ sections: z.array(z.object({ type: text, title: text, description: text })) }),
        settings: z.object({
          language: z.literal("all"),
          category: text,
          ageRange: text,
          audience: text,
          tone: text,
          season: text.optional(),
          includeHadith: z.boolean(),
          includeQuran: z.boolean(),
          maxWords: z.int().positive(),
        }),
        publishSettings: z.object({ publishNow: z.boolean() }),
      }),
    )
    .mutation(({ ctx: { records }, input: { settings, publishSettings } }) => {
      const { includeHadith, includeQuran, category } = settings;
      const contentNl = writeDutch(settings);
      const sources = [includeQuran && SOURCES.quran.nl, includeHadith && SOURCES.hadith.nl].filter(Boolean);
      const source = sources.join("; ") || undefined;
      // Its age groups are the items' own, with a word behind them.
      const ageRange = AGES.find((age) => settings.ageRange.startsWith(`${age} `)) ?? "all";
      const { titleNl } = sample;
      const published = publishSettings.publishNow;
      addItem(records, { type: "article", category, ageRange, titleNl, contentNl, source, published });
      return { ...sample, contentNl, source } as {
        titleNl: string;
        contentNl: string;
        excerptNl?: string;
        source?: string;
        tags?: string[];
      };
    }),
};
