/*
 * Holds the programme for ages 2 to 4 as plain data that is assembled at import time and has no
 * logic of its own. Every week carries four goals, one for the heart, one for the mind and two for
 * the limbs, around a shared theme, verse and hadith. Goals are made through the goal helper,
 * whose optional fourth and fifth arguments add further steps and a supporting quotation. The
 * categories are taken by position from the keys of the label table (FEELINGS is the fifth key,
 * for example), so the order of that table decides which category a goal here receives.
 */
import { hadiths, verses } from "./quotations";
import {
  type AgeGroup,
  BEHAVIOUR,
  CREED,
  FEELINGS,
  goal,
  HEALTH,
  INTELLECT,
  MEDIA,
  PROBLEMS,
  SOCIAL,
  WORSHIP,
} from "./types";

/**
 * Two goals go beyond the usual three arguments. The bismillaah goal in week one passes steps and
 * then hadiths.bismillah, the same object that week uses as its hadith, so a change to that
 * quotation shows in both places. The tantrum goal in week three passes steps only, which leaves
 * its source undefined. Because source comes fifth, a goal with a quotation but no steps must pass
 * undefined in fourth place, or the quotation lands in steps. Every activity field is required by
 * the type, so the activity that needs no materials says "Nothing" in three languages instead of
 * leaving tools out.
 */
export const toddler: AgeGroup = {
  from: 2,
  to: 4,
  characteristics: [
    "Uw kind doet alles na en wil het zelf kunnen. Nee zeggen hoort erbij: het ontdekt zijn eigen wil.",
    "Your child copies everything and wants to do it alone. Saying no is part of it: they discover their own will.",
    "يقلد الطفل كل شيء ويريد أن يفعله بنفسه، وقول «لا» من اكتشافه لإرادته.",
  ],
  weeks: [
    {
      theme: ["Aan tafel", "At the table", "آداب الطعام"],
      why: [
        "Drie korte regels, elke dag herhaald, blijven een leven lang.",
        "Three short rules, repeated every day, stay for a lifetime.",
        "ثلاثة آداب قصيرة تتكرر كل يوم فتبقى العمر كله.",
      ],
      verse: verses.eatWithMeasure,
      hadith: hadiths.bismillah,
      heart: [
        goal(
          CREED,
          ["Vertel van wie ons eten komt.", "Tell from whom our food comes.", "يخبر الوالد طفله أن الرزق من الله."],
          [
            "Noem bij elke maaltijd één ding dat Allaah liet groeien.",
            "At every meal name one thing that Allaah made grow.",
            "يذكر في كل وجبة شيئًا أنبته الله.",
          ],
        ),
      ],
      mind: [
        goal(
          INTELLECT,
          ["Kent het verschil tussen rechts en links.", "Knows right from left.", "يميز الطفل بين اليمين والشمال."],
          [
            "Speel het als een spelletje bij het aankleden.",
            "Make a game of it while dressing.",
            "لعبة قصيرة وقت لبس الثياب.",
          ],
        ),
      ],
      limbs: [
        goal(
          BEHAVIOUR,
          [
            "Zegt bismillaah en eet met de rechterhand.",
            "Says bismillaah and eats with the right hand.",
            "يسمي الله ويأكل بيمينه.",
          ],
          [
            "Zeg het samen hardop voor de eerste hap.",
            "Say it aloud together before the first bite.",
            "تُقال التسمية جماعةً قبل أول لقمة.",
          ],
          [
            "Vergeten? Zeg het dan gewoon alsnog, zonder boos te worden.",
            "Forgotten? Just say it then, without anger.",
            "من نسي سمّى متى ذكر، بلا لوم.",
          ],
          hadiths.bismillah,
        ),
        goal(
          HEALTH,
          [
            "Geef kleine porties en dwing niet.",
            "Give small portions and do not force.",
            "يقدم الوالد مقدارًا قليلًا ولا يُكره طفله.",
          ],
          ["Laat uw kind om meer vragen.", "Let your child ask for more.", "يترك له أن يطلب المزيد."],
        ),
      ],
      activity: {
        title: ["Samen brood bakken", "Baking bread together", "نخبز معًا"],
        goal: [
          "Zien hoeveel er nodig is voor één brood.",
          "To see how much one loaf takes.",
          "معرفة ما وراء رغيف واحد من نعم.",
        ],
        steps: [
          "Laat uw kind kneden, wachten en als eerste proeven.",
          "Let your child knead, wait and taste first.",
          "دع طفلك يعجن وينتظر ويذوق أولًا.",
        ],
        tools: ["Meel, water, gist en een schort", "Flour, water, yeast and an apron", "دقيق وماء وخميرة ومئزر"],
      },
    },
    {
      theme: ["De eerste soerah", "The first surah", "أول سورة"],
      why: [
        "Jonge kinderen onthouden wat zij vaak en met plezier horen.",
        "Young children remember what they hear often and with joy.",
        "يحفظ الصغير ما يسمعه كثيرًا بمحبة.",
      ],
      verse: verses.prayingOffspring,
      hadith: hadiths.learnAndTeach,
      heart: [
        goal(
          WORSHIP,
          ["Bidt op eigen manier mee.", "Joins the prayer in their own way.", "يقف الطفل للصلاة مع أهله كما يستطيع."],
          [
            "Geef uw kind een eigen kleedje en verbeter nog niets.",
            "Give your child a mat and correct nothing yet.",
            "له سجادة صغيرة، ولا يُصحَّح له شيء بعد.",
          ],
        ),
      ],
      mind: [
        goal(
          INTELLECT,
          [
            "Luistert elke dag naar soerah al-Ikhlaas.",
            "Listens to surah al-Ikhlaas every day.",
            "يسمع الطفل سورة الإخلاص كل يوم.",
          ],
          [
            "Laat uw kind het laatste woord van elk vers aanvullen.",
            "Let your child complete the last word of each verse.",
            "يكمل الكلمة الأخيرة من كل آية.",
          ],
        ),
      ],
      limbs: [
        goal(
          BEHAVIOUR,
          [
            "Doe de Qur'aan voor zoals u hem behandeld wilt zien.",
            "Handle the Qur'aan the way you want it to be handled.",
            "يُري الوالد طفله كيف يُحترم المصحف.",
          ],
          [
            "Leg hem samen op een hoge, schone plek.",
            "Put it on a high, clean place together.",
            "يضعانه معًا في مكان مرتفع نظيف.",
          ],
        ),
        goal(
          MEDIA,
          [
            "Kies samen één filmpje en zet dan uit.",
            "Choose one video together and then switch off.",
            "يشاهد الوالد مع طفله مقطعًا واحدًا ثم يغلقه.",
          ],
          ["Zeg vooraf wat er daarna gebeurt.", "Say beforehand what comes next.", "يخبره قبل البدء بما بعده."],
        ),
      ],
      activity: {
        title: ["Versjes met gebaren", "Verses with gestures", "آيات وحركات"],
        goal: ["Onthouden met het hele lijf.", "To remember with the whole body.", "الحفظ بالحركة."],
        steps: [
          "Steek bij elk vers een vinger op en tel samen.",
          "Raise a finger at each verse and count together.",
          "ارفعا إصبعًا مع كل آية وعُدّا معًا.",
        ],
        tools: ["Niets", "Nothing", "لا شيء"],
      },
    },
    {
      theme: ["Dank je wel", "Thank you", "شكرًا"],
      why: [
        "Wie leert danken, ziet wat hij heeft.",
        "Whoever learns to thank sees what they have.",
        "من تعلم الشكر رأى ما عنده.",
      ],
      verse: verses.moreForTheGrateful,
      hadith: hadiths.smile,
      heart: [
        goal(
          FEELINGS,
          [
            "Zegt alhamdoelillaah als iets fijn is.",
            "Says alhamdulillaah when something is nice.",
            "يقول الحمد لله إذا فرح بشيء.",
          ],
          ["Zeg het zelf vaak hardop.", "Say it aloud often yourself.", "يسمعها ممن حوله كثيرًا."],
        ),
      ],
      mind: [
        goal(
          PROBLEMS,
          ["Geef woorden aan een driftbui.", "Put words to a tantrum.", "يسمي الوالد لطفله شعوره وقت الغضب."],
          [
            "Zeg: je bent boos omdat het niet mag.",
            "Say: you are angry because you may not.",
            "يقول: أنت غاضب لأنك أردت ذلك.",
          ],
          ["Blijf dichtbij en wacht tot het zakt.", "Stay near and wait until it passes.", "يبقى قريبًا حتى يهدأ."],
        ),
      ],
      limbs: [
        goal(
          SOCIAL,
          ["Groet met een glimlach.", "Greets with a smile.", "يسلّم الطفل مبتسمًا."],
          [
            "Oefen het bij de deur, zonder te dwingen.",
            "Practise it at the door, without force.",
            "يتدرب عند الباب بلا إكراه.",
          ],
        ),
        goal(
          BEHAVIOUR,
          ["Ruimt met hulp één soort speelgoed op.", "Tidies one kind of toy with help.", "يجمع نوعًا واحدًا من ألعابه."],
          ["Zet een mand klaar en tel mee.", "Put out a basket and count along.", "سلة جاهزة وعدّ مسموع."],
        ),
      ],
      activity: {
        title: ["Iets brengen naar de buren", "Something for the neighbours", "هدية للجيران"],
        goal: ["Merken dat geven blij maakt.", "To notice that giving makes you happy.", "أن يذوق فرحة العطاء."],
        steps: [
          "Laat uw kind kiezen wat u brengt en zelf aanbellen.",
          "Let your child choose what to bring and ring the bell.",
          "دعه يختار الهدية ويطرق الباب.",
        ],
        tools: ["Een bordje met iets lekkers", "A plate with something tasty", "طبق فيه شيء لذيذ"],
      },
    },
  ],
};
