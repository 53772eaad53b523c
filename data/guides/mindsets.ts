import { composeMindset, composeStation } from "./compose";
import type { Mindset } from "./types";

/** What parents hold on to, then what they cultivate in the heart of a child, in the order of the screens. */
export const mindsets: readonly Mindset[] = [
  composeMindset({
    id: "ibaadah",
    title: { nl: "Opvoeden is aanbidding", en: "Raising a child is worship", ar: "التربية عبادة" },
    description: {
      nl: "Wie zijn kind verzorgt om Allaah tevreden te stellen, doet een goede daad, ook als die er heel gewoon uitziet: een boterham smeren, een nacht waken, honderd keer hetzelfde antwoord geven. De intentie maakt het verschil.",
      en: "Whoever cares for a child to please Allaah is doing a good deed, even when it looks quite ordinary: making a sandwich, staying up at night, giving the same answer a hundred times. The intention makes the difference.",
      ar: "من رعى ولده ابتغاء مرضاة الله فهو في عمل صالح، وإن بدا عملًا عاديًّا: طعام يعدّه، وليلة يسهرها، وجواب يعيده مئة مرّة. والنيّة هي التي تصنع الفرق.",
    },
    principle: {
      nl: "Voed op voor Allaah, dan gaat geen moeite verloren.",
      en: "Raise your child for Allaah, and no effort is lost.",
      ar: "ربّوا لله، فلا يضيع لكم تعب.",
    },
    evidence: "«إِذَا أَنْفَقَ الرَّجُلُ عَلَى أَهْلِهِ يَحْتَسِبُهَا فَهُوَ لَهُ صَدَقَةٌ» [صحيح البخاري، كتاب الإيمان]",
    application: {
      nl: "Zeg 's ochtends één keer tegen uzelf voor Wie u vandaag zorgt. Denk daaraan op het moment dat u moe wordt.",
      en: "Tell yourself once each morning for Whom you will be caring today. Think of it when you grow tired.",
      ar: "قولوا لأنفسكم كلّ صباح: لمن نرعى أولادنا اليوم؟ وتذكّروا ذلك حين تتعبون.",
    },
  }),
  composeStation({
    id: 14,
    name: { nl: "Gedenken (dhikr)", en: "Remembrance (dhikr)", ar: "الذكر" },
    years: [2, 3],
    ages: [2, 2.5],
  }),
  composeStation({
    id: 15,
    name: { nl: "Dankbaarheid (shoekr)", en: "Gratitude (shukr)", ar: "الشكر" },
    years: [2, 3],
    ages: [2.5, 3],
  }),
  composeStation({
    id: 16,
    name: {
      nl: "Liefdevolle waakzaamheid (moeraaqabah)",
      en: "Loving watchfulness (muraaqabah)",
      ar: "المراقبة بمحبة",
    },
    years: [2, 3],
    ages: [3, 3.5],
  }),
];
