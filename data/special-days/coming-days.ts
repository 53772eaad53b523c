/*
 * Lists what a family can get ready for each coming occasion, in Dutch, English and Arabic. The
 * entries fall into three kinds. Those without whenExcused, such as "eidFitr" and "lastTen", have
 * one text for everyone; others give a second text that takes the place of the first; "friday"
 * sets it to undefined, which leaves no preparation once it is spread over the base. The keys are
 * this table's own, such as "friday" and "dhulHijjah".
 */
import type { Texts } from "@/lib/i18n/tx";

/**
 * The base text is required and the override optional, so each occasion has something to show in
 * the ordinary case, while an excused reader may be left with nothing.
 */
export type Preparation = {
  /**
   * The override is a full text and not a list of items to drop, so an item added here must be
   * added there by hand if it applies to both. For "arafah" the override repeats the du'aas and
   * the takbeer and omits the suhoor; for "ramadan" it keeps only the shopping and adds dhikr and
   * du'aa.
   */
  preparation: Texts;
  /** What a woman reads instead while she is excused from prayer and fasting. */
  whenExcused?: { preparation?: Texts };
};

/** What a family gets ready for the days that are coming. */
export const PREPARATIONS = {
  friday: {
    preparation: [
      "Wassen; schone kleding; op tijd naar de moskee; salawaat",
      "Wash; clean clothes; early to the mosque; blessings upon the Prophet ﷺ",
      "الاغتسال؛ ثياب نظيفة؛ التبكير إلى المسجد؛ الصلاة على النبي ﷺ",
    ],
    whenExcused: { preparation: undefined },
  },
  ashura: {
    preparation: [
      "Sahoer klaarzetten; ook de 9e vasten; het verhaal van Moesaa vertellen",
      "Prepare the suhoor; fast on the 9th, too; tell the story of Moosaa",
      "تجهيز السحور؛ صيام التاسع معه؛ حكاية قصة موسى",
    ],
    whenExcused: { preparation: ["Het verhaal van Moesaa vertellen", "Tell the story of Moosaa", "حكاية قصة موسى"] },
  },
  arafah: {
    preparation: [
      "Sahoer klaarzetten; du'aa's opschrijven; takbier zeggen",
      "Prepare the suhoor; write down du'aas; say the takbeer",
      "تجهيز السحور؛ كتابة الأدعية؛ التكبير",
    ],
    whenExcused: {
      preparation: [
        "Du'aa's opschrijven; takbier zeggen",
        "Write down du'aas; say the takbeer",
        "كتابة الأدعية؛ التكبير",
      ],
    },
  },
  dhulHijjah: {
    preparation: [
      "Vasten wie kan; takbier zeggen; het offer regelen",
      "Fast if you can; say the takbeer; arrange the sacrifice",
      "الصيام لمن استطاع؛ التكبير؛ ترتيب الأضحية",
    ],
    whenExcused: {
      preparation: [
        "Takbier zeggen; het offer regelen",
        "Say the takbeer; arrange the sacrifice",
        "التكبير؛ ترتيب الأضحية",
      ],
    },
  },
  eidAdha: {
    preparation: [
      "Feestkleding; feestgebed; offer; cadeautjes voor de kinderen",
      "Festive clothes; 'Ied prayer; sacrifice; presents for the children",
      "ملابس العيد؛ صلاة العيد؛ الأضحية؛ هدايا للأبناء",
    ],
  },
  tashreeq: {
    preparation: [
      "Takbier na de gebeden; familiebezoek; vlees uitdelen",
      "Takbeer after the prayers; visit relatives; share the meat",
      "التكبير بعد الصلوات؛ زيارة الأقارب؛ توزيع اللحم",
    ],
    whenExcused: {
      preparation: [
        "Takbier; familiebezoek; vlees uitdelen",
        "Takbeer; visit relatives; share the meat",
        "التكبير؛ زيارة الأقارب؛ توزيع اللحم",
      ],
    },
  },
  eidFitr: {
    preparation: [
      "Zakaat al-fitr; feestkleding; dadels; feestgebed",
      "Zakaat al-fitr; festive clothes; dates; 'Ied prayer",
      "زكاة الفطر؛ ملابس العيد؛ التمر؛ صلاة العيد",
    ],
  },
  ramadan: {
    preparation: [
      "Boodschappen; sahoer klaarzetten; intentie; taraawieh",
      "Shopping; prepare the suhoor; intention; taraaweeh",
      "شراء الحاجات؛ تجهيز السحور؛ النيّة؛ التراويح",
    ],
    whenExcused: {
      preparation: [
        "Boodschappen; veel dhikr en du'aa",
        "Shopping; much dhikr and du'aa",
        "شراء الحاجات؛ كثرة الذكر والدعاء",
      ],
    },
  },
  lastTen: {
    preparation: [
      "Vroeger slapen; het gezin wekken voor het nachtgebed; sadaqah; veel du'aa",
      "Sleep earlier; wake the family for the night prayer; sadaqah; much du'aa",
      "النوم مبكرًا؛ إيقاظ الأهل لقيام الليل؛ الصدقة؛ كثرة الدعاء",
    ],
  },
} satisfies Record<string, Preparation>;
