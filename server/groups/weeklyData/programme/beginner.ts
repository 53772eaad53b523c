/*
 * Holds the programme for children around five and six as plain data, in the same form as that for
 * babies, so the two can be read in the same way. Texts are triples in the order Dutch, English,
 * Arabic, and a change in one language has to be carried into the other two by hand. Each week
 * joins a theme and its reason to a shared verse and hadith, then to goals for heart, mind and
 * limbs, and ends in an activity to do together. The goals here come with one hint each.
 */
import { hadiths, verses } from "./quotations";
import {
  type AgeGroup,
  BEHAVIOUR,
  CREED,
  FEELINGS,
  goal,
  INTELLECT,
  MODESTY,
  REASONING,
  SOCIAL,
  TIME,
  WORSHIP,
} from "./types";

/**
 * Goals speak in two voices. Some say what the child does, without a subject in Dutch and English
 * (“Knocks before entering a room.”), and others tell the parent what to do (“Pray aloud for your
 * child, within hearing.”). The hint that follows is meant for the parent in both cases. The
 * Arabic may say it differently: for the du'aa for father and mother it quotes the opening words.
 * Each week has four goals, but not spread alike: the first has two under heart, the others two
 * under limbs. TIME stands under limbs here, while the baby programme has it under mind.
 */
export const beginner: AgeGroup = {
  from: 5,
  to: 6,
  characteristics: [
    "Uw kind vraagt waarom, wil eerlijk behandeld worden en leert zich aan een regel te houden.",
    "Your child asks why, wants to be treated fairly and learns to keep to a rule.",
    "يسأل الطفل «لماذا»، ويحب أن يُعامَل بالعدل، ويتعلم الالتزام بالقاعدة.",
  ],
  weeks: [
    {
      theme: ["Allaah is één", "Allaah is One", "الله واحد"],
      why: [
        "Alles wat later komt, rust op deze ene zin.",
        "All that comes later rests on this one sentence.",
        "كل ما يأتي بعدها يُبنى على هذه الكلمة.",
      ],
      verse: verses.noPartners,
      hadith: hadiths.keepAllah,
      heart: [
        goal(
          CREED,
          [
            "Weet dat Allaah ons altijd ziet en hoort.",
            "Knows that Allaah always sees and hears us.",
            "يعلم الطفل أن الله يراه ويسمعه دائمًا.",
          ],
          [
            "Vertel het als troost, niet als dreigement.",
            "Tell it as a comfort, not as a threat.",
            "يُقال له ذلك طمأنةً لا تخويفًا.",
          ],
        ),
        goal(
          FEELINGS,
          [
            "Bid hardop voor uw kind, waar het bij is.",
            "Pray aloud for your child, within hearing.",
            "يدعو الوالد لولده وهو يسمعه.",
          ],
          [
            "Leg daarbij uw hand op het hoofd.",
            "Lay your hand on your child's head as you do.",
            "يضع يده على رأسه وهو يدعو.",
          ],
        ),
      ],
      mind: [
        goal(
          REASONING,
          [
            "Zoekt drie dingen die geen mens kan maken.",
            "Finds three things that no human can make.",
            "يبحث عن ثلاثة أشياء لا يصنعها البشر.",
          ],
          [
            "Kijk samen naar buiten en vraag door.",
            "Look outside together and keep asking.",
            "نظرة من النافذة وأسئلة بعدها.",
          ],
        ),
      ],
      limbs: [
        goal(
          WORSHIP,
          ["Doet de wudoe' na, stap voor stap.", "Copies the wudu', step by step.", "يقلد الوضوء خطوةً خطوة."],
          [
            "Hang een kaart met plaatjes bij de kraan.",
            "Hang a card with pictures by the tap.",
            "بطاقة مصورة عند المغسلة.",
          ],
        ),
      ],
      activity: {
        title: ["Schatten van buiten", "Treasures from outside", "كنوز من الطبيعة"],
        goal: ["Allaah herkennen in wat Hij schiep.", "To recognise Allaah in what He created.", "معرفة الله من خلقه."],
        steps: [
          "Verzamel vijf dingen en vertel van elk wat er mooi aan is.",
          "Collect five things and tell what is beautiful about each.",
          "اجمعا خمسة أشياء وليصف جمال كل منها.",
        ],
        tools: ["Een doosje", "A small box", "علبة صغيرة"],
      },
    },
    {
      theme: ["Goed voor opa en oma", "Kind to grandparents", "الإحسان إلى الكبار"],
      why: [
        "Uw kind zal u behandelen zoals het u met uw ouders ziet omgaan.",
        "Your child will treat you the way you are seen to treat your parents.",
        "سيعاملك ولدك كما يراك تعامل والديك.",
      ],
      verse: verses.mercyOnParents,
      hadith: hadiths.mercyAndRespect,
      heart: [
        goal(
          FEELINGS,
          [
            "Leert de du'aa voor vader en moeder.",
            "Learns the du'aa for father and mother.",
            "يحفظ دعاء «رب ارحمهما».",
          ],
          ["Zeg hem samen na het gebed.", "Say it together after the prayer.", "يُقال معًا بعد الصلاة."],
        ),
      ],
      mind: [
        goal(
          INTELLECT,
          ["Vertel hoe u zelf als kind was.", "Tell what you were like as a child.", "يحكي الوالد لطفله عن صغره."],
          ["Pak er een foto bij.", "Bring out a photo.", "يُريه صورة قديمة."],
        ),
      ],
      limbs: [
        goal(
          SOCIAL,
          [
            "Belt zelf een opa, oma of oudere buur.",
            "Phones a grandparent or older neighbour.",
            "يتصل بجده أو جدته أو بجار كبير.",
          ],
          [
            "Bedenk vooraf samen één vraag.",
            "Think of one question together beforehand.",
            "سؤال واحد يُعدّ قبل المكالمة.",
          ],
        ),
        goal(
          MODESTY,
          ["Klopt aan voor het binnengaan van een kamer.", "Knocks before entering a room.", "يستأذن قبل دخول الغرفة."],
          ["Klop zelf ook aan bij uw kind.", "Knock at your child's door too.", "ويُستأذن عليه في غرفته كذلك."],
        ),
      ],
      activity: {
        title: ["Familieboom", "Family tree", "شجرة العائلة"],
        goal: ["Weten bij wie je hoort.", "To know to whom you belong.", "أن يعرف أهله ورحمه."],
        steps: [
          "Teken een boom en schrijf op elk blad een naam.",
          "Draw a tree and write a name on each leaf.",
          "ارسما شجرة واكتبا على كل ورقة اسمًا.",
        ],
        tools: ["Papier, stiften en foto's", "Paper, markers and photos", "ورق وأقلام وصور"],
      },
    },
    {
      theme: ["Mooie woorden", "Beautiful words", "الكلمة الطيبة"],
      why: [
        "Kinderen praten zoals er thuis gepraat wordt.",
        "Children speak the way people speak at home.",
        "يتكلم الأطفال كما يتكلم أهل بيتهم.",
      ],
      verse: verses.lowerYourVoice,
      hadith: hadiths.goodOrSilent,
      heart: [
        goal(
          FEELINGS,
          ["Zegt sorry na iemand pijn te hebben gedaan.", "Says sorry after hurting someone.", "يعتذر إذا آذى أحدًا."],
          ["Vraag eerst wat de ander nu voelt.", "First ask what the other feels now.", "يُسأل أولًا: ما شعوره الآن؟"],
        ),
      ],
      mind: [
        goal(
          REASONING,
          [
            "Denkt na voor het doorvertellen van iets.",
            "Thinks before passing something on.",
            "يفكر قبل أن ينقل الكلام.",
          ],
          [
            "Vraag: is het waar, is het goed, is het nodig?",
            "Ask: is it true, is it good, is it needed?",
            "ثلاثة أسئلة: أهو صدق؟ أهو خير؟ أهو لازم؟",
          ],
        ),
      ],
      limbs: [
        goal(
          BEHAVIOUR,
          ["Vraagt iets zonder te schreeuwen.", "Asks for something without shouting.", "يطلب ما يريد بلا صراخ."],
          [
            "Reageer pas als de stem zacht is, en dan meteen.",
            "Respond only once the voice is soft, and then at once.",
            "يُجاب فورًا إذا خفض صوته.",
          ],
        ),
        goal(
          TIME,
          [
            "Geef uw kind tien minuten alleen.",
            "Give your child ten minutes alone.",
            "يخصص الوالد لولده عشر دقائق وحده.",
          ],
          ["Uw kind kiest wat u samen doet.", "Your child chooses what you do together.", "ويختار الطفل ما يفعلانه."],
        ),
      ],
      activity: {
        title: ["De pot met goede woorden", "The jar of good words", "وعاء الكلام الطيب"],
        goal: ["Merken hoeveel goeds er gezegd wordt.", "To notice how much good is said.", "ملاحظة الكلام الحسن."],
        steps: [
          "Doe een knikker in de pot voor elk vriendelijk woord en tel op vrijdag.",
          "Put a marble in the jar for each kind word and count on Friday.",
          "ضعوا كرة لكل كلمة طيبة وعُدّوها يوم الجمعة.",
        ],
        tools: ["Een pot en knikkers", "A jar and marbles", "وعاء وكرات صغيرة"],
      },
    },
  ],
};
