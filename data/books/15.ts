/*
 * Builds a longer book in the same three languages, following a marriage from its first year to
 * old age and the hope of what comes after. The chapters are kept in four arrays, one for each
 * stage of married life, and the object at the end joins them into a single list. The opening
 * chapter presents these same four stages, so its text and the arrays have to agree in number and
 * order. The joined list doesn't mark where a stage ends; that boundary exists just in the arrays,
 * which aren't exported. They must be declared above the object, because it reads them while the
 * module loads.
 */
import type { BookChapter, BookText } from "./types";

/**
 * Thirteen chapters, at positions 0 to 12 of the finished book. The first also introduces the
 * whole book, so it has to stay in front; its Arabic title ends in a colon and the body carries on
 * from it, so title and body must be shown together. Where a short chapter quotes a hadith, the
 * translations keep the Arabic wording between « and » and then give the interpretation of the
 * meaning; keep that pair together when editing. The vowel marks in such quotations are characters
 * of their own, so a search for the unmarked spelling misses them.
 */
const FIRST_YEAR: BookChapter[] = [
  {
    title: "الحياةُ الزوجيّةُ أربعُ مراحل:",
    sections: [
      {
        content: `فأما المرحلةُ الأولى فهي مرحلةُ التعارف، وتَبدأُ بعد الزفاف وقد تَمتَدُّ سنةً أو أكثر. كان كلٌّ منهما قبلها يَرى صاحبَهُ في أحسن ثيابه وأحسن كلامه — وهو الآن يَراهُ مُتعَبًا وجائعًا ومريضًا [وهذا هو التعارفُ الحقيقيّ].

وفي هذه المرحلة تَكثُرُ المفاجآتُ الصغيرة: أحدُهما يُحِبُّ النافذةَ مفتوحةً والآخرُ يَبرُد، وأحدُهما يَحكي كلَّ شيءٍ والآخرُ يَسكُتُ حتى يَرتاح. فلا يَقُل أحدُهما «خُدِعتُ»، وليَقُل «هذا شيءٌ جديدٌ عَرَفتُهُ عنك».

وأنفعُ ما فيها أن يَسألا كثيرًا ويَحكُما قليلًا. فالعادةُ التي تُستَغرَبُ في الشهر الأول قد تَصيرُ محبوبةً في الشهر العاشر — وما لا يُحتَمَلُ منها يُطلَبُ تغييرُهُ بلُطفٍ قبل أن يَثقُلَ على القلب.

وأوّلُ ما يَتَحَدَّثُ فيه الزوجان في هذه المرحلةِ:
١) أيّامُهما قبل الزواج: كيف كان البيتُ الذي نَشَأَ فيه كلٌّ منهما، ومَن كان يُواسيه إذا حَزِن، وما الذي كان يُخيفُهُ وهو صغير [ولا يُسألُ عن ذنبٍ سَتَرَهُ الله].

فمَن عَرَفَ أن زوجتَهُ كانت تَنامُ على صوت الخصام فَهِمَ لماذا تَرتَجِفُ إذا أُغلِقَ البابُ بقوّة. ومَن عَرَفَت أن زوجَها تَعَلَّمَ أن يُخفيَ بكاءَهُ فَهِمَت لماذا يَخرُجُ من الغرفة إذا حَزِن.

ولْتَكُن هذه الأحاديثُ في المَشي أو على الشاي، قليلًا قليلًا — لا في ليلةٍ واحدةٍ كأنها تحقيق. ثم يَنتَقِلان منها إلى ما يَحلُمان به في السنين القادمة.

ثم تأتي مرحلةُ بناء البيت، ثم مرحلةُ الأولاد.
ثم مرحلةُ السكينة.

أسئلة
الجواب: لا يَلزَمُ أن يَمُرَّ كلُّ زوجَين بالمراحل الأربع على هذا الترتيب. فمنهم مَن يُرزَقُ بولدٍ في السنة الأولى، ومنهم مَن لا يُرزَقُ بولد [وبيتُهُ بيتٌ كامل]، ومنهم مَن يَتَزَوَّجُ ومعه أولاد.
وإنما تَنفَعُ معرفةُ المراحل في أمرٍ واحد: أن يَعلَمَ الزوجان أن التعبَ الذي هما فيه له وقتٌ ويَمضي، وأن ما كان يَكفيهما في مرحلةٍ قد لا يَكفيهما في التي بعدها.
الجواب: إذا كان أحدُهما ما زال في مرحلةٍ والآخرُ في غيرها فليُخبِر كلٌّ منهما صاحبَهُ بما يَنقُصُه. فقد تُريدُ هي بيتًا أكبر وهو ما زال يُريدُ سَفَرًا معها — وكلاهما يَطلُبُ القُرب، فيَبدآن بسَفَرٍ قصيرٍ ثم يَنظُران في البيت.

الدرس الثاني عشر — الثلاثاء ١٤ أكتوبر ٢٠٢٥
الواجب المنزلي`,
        content_nl: `Een huwelijk gaat meestal door vier fasen:
1) Elkaar leren kennen
Deze fase begint na de bruiloft en duurt een jaar, of langer. Eerst zag je de ander in zijn mooiste kleren en met zijn mooiste woorden. Nu zie je hem moe, hongerig en verkouden [en pas dan leer je hem echt kennen].
Er zijn veel kleine verrassingen. De een slaapt met het raam open en de ander heeft het koud. De een vertelt alles en de ander wil eerst even stilte. Denk dan niet “ik ben bedrogen”, maar “weer iets wat ik van je weet”.
Vraag veel en oordeel weinig. Een gewoonte die je in de eerste maand raar vindt, vind je in de tiende maand misschien lief. En kun je er echt niet tegen, vraag dan vriendelijk of het anders kan, voordat het zwaar wordt.
Begin met gesprekken over vroeger:
Hoe was het bij jullie thuis? Wie troostte je als je verdrietig was? Waar was je bang voor toen je klein was? [Vraag niet naar zonden die Allaah heeft bedekt.] Als je weet dat zij als kind in slaap viel met ruzie op de achtergrond, begrijp je waarom zij schrikt van een deur die dichtslaat.
Doe dat tijdens een wandeling of bij de thee, steeds een beetje, en niet in één avond alsof het een verhoor is. Praat daarna over wat jullie in de komende jaren graag willen.
2) Samen een thuis opbouwen
Nu maken jullie plannen: waar jullie wonen, wat jullie leren en verdienen, en of er kinderen komen. Jullie zijn druk, en vergeten makkelijk om gewoon samen te zijn. Houd elke week één avond zonder plannen.
3) Een huis vol kinderen
Er is lawaai, er is liefde, en er is nooit genoeg slaap. Het gevaar is dat jullie collega's worden die de dag verdelen. Een kwartier per dag zonder kinderen, al is het aan het aanrecht, houdt jullie man en vrouw.
4) Weer met z'n tweeën [de rustige jaren]
De kinderen gaan hun eigen weg, en aan tafel zijn er weer twee borden. Wie elkaar onderweg niet kwijtraakte, heeft nu tijd voor elkaar. Wie elkaar wel kwijtraakte, kan opnieuw beginnen met de vragen van het eerste jaar.
Vragen
Vraag: Gaat elk paar door deze vier fasen, en ook in deze volgorde?
Antwoord: Nee. Sommigen krijgen in het eerste jaar al een kind, anderen krijgen er geen [en hun huis is een heel huis], en weer anderen brengen kinderen mee. Het helpt vooral om te weten dat een zware tijd voorbijgaat.
En wat in de ene fase genoeg was, kan in de volgende te weinig zijn. Kijk daarom elk jaar samen of jullie afspraken nog passen.
Vraag: Wat doe je als de een al verder is dan de ander?
Antwoord: Vertel elkaar wat je mist. Misschien wil zij een groter huis, en wil hij nog met haar op reis. Dan willen ze allebei dichter bij elkaar zijn. Begin met een korte reis, en kijk daarna naar het huis.`,
        content_en: `A marriage mostly goes through four stages:
1) Getting to know each other
This stage begins after the wedding and lasts a year, or longer. Until then you saw the other in their best clothes and with their best words. Now you see them tired, hungry and with a cold [and only then do you really get to know them].
There are many small surprises. One sleeps with the window open and the other is cold. One tells everything and the other wants some silence first. Then don't think “I've been deceived”, but “one more thing that I know about you”.
Ask much and judge little. A habit that you find odd in the first month you may find dear in the tenth. And if you really can't stand it, ask kindly whether it can be different, before it weighs on you.
Begin with talks about earlier days:
What was your home like? Who comforted you when you were sad? What were you afraid of when you were small? [Don't ask about sins that Allaah has covered.] If you know that as a child she fell asleep to the sound of quarrels, you understand why a slamming door startles her.
Do that on a walk or over tea, a little at a time, and not in one evening as if it were an interrogation. Then talk about what you would like in the years to come.
2) Building a home together
Now you make plans: where you live, what you learn and earn, and whether there will be children. You are busy, and easily forget simply to be together. Keep one evening a week without plans.
3) A house full of children
There is noise, there is love, and there is never enough sleep. The danger is that you become colleagues who share out the day. A quarter of an hour a day without children, be it at the sink, keeps you husband and wife.
4) Just the two of you again [the quiet years]
The children go their own way, and there are two plates on the table once more. Those who didn't lose each other on the way now have time for each other. Those who did can start anew with the questions of the first year.
Questions
Question: Does every couple go through these four stages, and in this order?
Answer: No. Some have a child in the first year, others have none [and their home is a whole home], and others bring children with them. It helps above all to know that a hard time passes.
And what was enough in one stage may be too little in the next. So look together each year whether your agreements still fit.
Question: What do you do when one of you is further on than the other?
Answer: Tell each other what you miss. Perhaps she wants a bigger house, and he still wants to travel with her. Then both want to be closer to each other. Begin with a short trip, and look at the house after that.`,
      },
    ],
    title_nl: "Vier fasen van een huwelijk",
    title_en: "Four stages of a marriage",
  },
  {
    title: "اسأله كل يوم سؤالًا جديدًا.",
    sections: [
      {
        content:
          "ما أول شيء اشتريته بمالك؟ من معلمك الذي لا تنساه؟ ما الأكلة التي تذكرك بجدتك؟ سؤال واحد على العشاء يكفي، والجواب يُسمع كله قبل أن تحكي قصتك أنت.",
        content_nl:
          "Wat kocht je van je eerste eigen geld? Welke leraar vergeet je nooit? Welk eten doet je aan je oma denken? Eén vraag bij het eten is genoeg. Luister naar het hele antwoord voordat je zelf iets vertelt.",
        content_en:
          "What did you buy with the first money you earned? Which teacher will you never forget? Which food reminds you of your grandmother? One question at dinner is enough. Hear the whole answer before you tell a story yourself.",
      },
    ],
    title_nl: "Elke dag één nieuwe vraag",
    title_en: "One new question a day",
  },
  {
    title: "نادِه باسم يحبه.",
    sections: [
      {
        content:
          "كان النبي صلى الله عليه وسلم يختصر اسم عائشة رضي الله عنها تحببًا، فقال لها: «يَا عَائِشَ هَذَا جِبْرِيلُ يُقْرِئُكِ السَّلاَمَ» (رواه البخاري). فاسأل زوجك بأي اسم يحب أن تناديه في البيت، وبأي اسم أمام الناس.",
        content_nl:
          "De Profeet ﷺ maakte de naam van 3Aa'ishah liefkozend korter. Hij zei: «يَا عَائِشَ هَذَا جِبْرِيلُ يُقْرِئُكِ السَّلاَمَ», interpretatie van de betekenis: «3Aa'ish, dit is Djibriel, en hij groet je.» (al-Boechaarie) Vraag hoe de ander thuis graag genoemd wil worden, en hoe waar anderen bij zijn.",
        content_en:
          "The Prophet ﷺ fondly shortened the name of 3Aa'ishah. He said: «يَا عَائِشَ هَذَا جِبْرِيلُ يُقْرِئُكِ السَّلاَمَ», interpretation of the meaning: «3Aa'ish, this is Djibriel, and he greets you.» (al-Boechaarie) Ask what the other likes to be called at home, and what when others are there.",
      },
    ],
    title_nl: "Een naam die de ander graag hoort",
    title_en: "A name they like to hear",
  },
  {
    title: "لكل قلب باب.",
    sections: [
      {
        content:
          "قد تتعب في إصلاح سيارته وهو ينتظر كلمة، أو يكتب لك رسالة وأنت تنتظرين أن يغسل الصحون. أكملا معًا: «أشعر أنك تحبني حين…»، وليذكر كل منكما ثلاثة أشياء صغيرة.",
        content_nl:
          "Jij maakt haar fiets, en zij wacht op een lief woord. Zij schrijft je een briefje, en jij had liever een schoon aanrecht. Maak allebei deze zin drie keer af: “Ik voel dat je van me houdt als je …” Kies kleine dingen.",
        content_en:
          "You mend her bicycle, and she waits for a kind word. She writes you a note, and you'd rather have had a clean sink. Both of you, finish this sentence three times: “I feel that you love me when you …” Choose small things.",
      },
    ],
    title_nl: "Waaraan merk jij dat iemand van je houdt?",
    title_en: "How can you tell that you are loved?",
  },
  {
    title: "جرّبا توزيع الأعمال شهرًا.",
    sections: [
      {
        content:
          "لا يعرف أحد في الأسبوع الأول أي الأعمال يناسبه. وزّعا الطبخ والغسيل والمشتريات شهرًا واحدًا، ثم بدّلا ما يثقل. ما يُجرَّب يسهل تغييره، وما يُترك للعادة يصعب الكلام فيه بعد سنة.",
        content_nl:
          "In de eerste week weet niemand welke klus bij hem past. Verdeel het koken, de was en de boodschappen voor één maand, en ruil daarna wat tegenvalt. Een proef pas je makkelijk aan. Wat vanzelf zo gegroeid is, bespreek je na een jaar veel moeilijker.",
        content_en:
          "In the first week nobody knows which chore suits them. Share out the cooking, the laundry and the shopping for one month, and then swap what disappoints. A trial is easily changed. What has simply grown that way is much harder to bring up after a year.",
      },
    ],
    title_nl: "Een proefmaand voor het huishouden",
    title_en: "A trial month for the housework",
  },
  {
    title: "لا تعب طعامًا صُنع من أجلك.",
    sections: [
      {
        content:
          "قال أبو هريرة رضي الله عنه: «مَا عَابَ النَّبِيُّ صلى الله عليه وسلم طَعَامًا قَطُّ، إِنِ اشْتَهَاهُ أَكَلَهُ، وَإِلاَّ تَرَكَهُ» (رواه البخاري). فإن كان الطعام مالحًا فاشكر من طبخ، وكل ما تستطيع، واطبخ أنت غدًا.",
        content_nl:
          "Aboe Hoerayrah zei: «مَا عَابَ النَّبِيُّ صلى الله عليه وسلم طَعَامًا قَطُّ، إِنِ اشْتَهَاهُ أَكَلَهُ، وَإِلاَّ تَرَكَهُ», interpretatie van de betekenis: «De Profeet ﷺ had nooit iets op eten aan te merken. Had hij er zin in, dan at hij het, en anders liet hij het staan.» (al-Boechaarie) Is het te zout, bedank dan wie kookte, eet wat je lukt, en kook morgen zelf.",
        content_en:
          "Aboe Hoerayrah said: «مَا عَابَ النَّبِيُّ صلى الله عليه وسلم طَعَامًا قَطُّ، إِنِ اشْتَهَاهُ أَكَلَهُ، وَإِلاَّ تَرَكَهُ», interpretation of the meaning: «The Prophet ﷺ never found fault with food. If he fancied it he ate it, and if not he left it.» (al-Boechaarie) If it is too salty, thank whoever cooked, eat what you can, and cook yourself tomorrow.",
      },
    ],
    title_nl: "Iemand heeft voor je gekookt",
    title_en: "Somebody cooked for you",
  },
  {
    title: "ركن للصلاة في البيت.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «اجْعَلُوا فى بُيُوتِكُمْ مِنْ صَلاَتِكُمْ وَلاَ تَتَّخِذُوهَا قُبُورًا» (رواه البخاري). اختارا من أول أسبوع ركنًا نظيفًا فيه سجادتان ومصحف، ولو كان بجانب السرير. صليا فيه النوافل حتى يعتادها أهل البيت.",
        content_nl:
          "De Profeet ﷺ zei: «اجْعَلُوا فى بُيُوتِكُمْ مِنْ صَلاَتِكُمْ وَلاَ تَتَّخِذُوهَا قُبُورًا», interpretatie van de betekenis: «Bid een deel van jullie gebeden thuis, en maak van jullie huizen geen graven.» (al-Boechaarie) Kies in de eerste week al een schone hoek met twee kleden en een Qur'aan, al is het naast het bed. Bid daar vrijwillige gebeden, zodat het in jullie huis gewoon wordt.",
        content_en:
          "The Prophet ﷺ said: «اجْعَلُوا فى بُيُوتِكُمْ مِنْ صَلاَتِكُمْ وَلاَ تَتَّخِذُوهَا قُبُورًا», interpretation of the meaning: «Pray some of your prayers at home, and don't make graves of your houses.» (al-Boechaarie) In the first week, choose a clean corner with two mats and a Qur'aan, be it next to the bed. Pray voluntary prayers there, so that they become a normal thing in your home.",
      },
    ],
    title_nl: "Een plek om te bidden",
    title_en: "A place to pray",
  },
  {
    title: "أول رمضان معًا.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «تَسَحَّرُوا فَإِنَّ فِي السَّحُورِ بَرَكَةً» (رواه البخاري). قبل رمضان بأسبوع اتفقا: من يوقظ الآخر، وماذا نأكل في السحور، وكم مرة نفطر عند الأهل؟ واتركا عشر ليالٍ على الأقل لمائدة لاثنين.",
        content_nl:
          "De Profeet ﷺ zei: «تَسَحَّرُوا فَإِنَّ فِي السَّحُورِ بَرَكَةً», interpretatie van de betekenis: «Eet voor het vasten begint, want in die maaltijd zit zegen.» (al-Boechaarie) Spreek een week van tevoren af wie de ander wekt, wat jullie dan eten, en hoe vaak jullie bij familie het vasten verbreken. Houd ook avonden vrij voor een tafel met twee borden.",
        content_en:
          "The Prophet ﷺ said: «تَسَحَّرُوا فَإِنَّ فِي السَّحُورِ بَرَكَةً», interpretation of the meaning: «Eat before the fast begins, for there is blessing in that meal.» (al-Boechaarie) A week beforehand, agree on who wakes the other, what you eat then, and how often you break the fast with family. Keep some evenings free, too, for a table with two plates.",
      },
    ],
    title_nl: "De eerste Ramadan samen",
    title_en: "The first Ramadan together",
  },
  {
    title: "عند من نقضي العيد؟",
    sections: [
      {
        content:
          "لن تكونا في بيتين في ساعة واحدة. اكتبا نظامًا لسنتين: صلاة العيد والفطور عند أهله في الفطر، وعند أهلها في الأضحى، ثم العكس. وأخبرا العائلتين قبل شهر حتى لا ينتظر أحد عبثًا.",
        content_nl:
          "Jullie kunnen niet in twee huizen tegelijk zijn. Maak een rooster voor twee jaar: met het ene feest ontbijten jullie bij zijn familie en met het andere bij de hare, en het jaar erna andersom. Vertel het een maand vooraf, zodat niemand voor niets wacht.",
        content_en:
          "You can't be in two houses at once. Make a schedule for two years: on one feast you have breakfast with his family and on the other with hers, and the year after that the other way round. Tell them a month ahead, so that nobody waits in vain.",
      },
    ],
    title_nl: "Bij wie vieren we 'Ied?",
    title_en: "Where do we spend 'Ied?",
  },
  {
    title: "الإنسان الذي تزوجته ليس الذي حلمت به.",
    sections: [
      {
        content:
          "في الشهر الثالث أو الرابع يأتي يوم تقول فيه: لم أتصور هذا. يشخر، أو تنسى، أو لا يضحك لنكاتك. هذا اليوم ليس نهاية الحب، بل نهاية الحلم، ومنه يبدأ حب إنسان حقيقي. اكتب ما أعجبك فيه اليوم ولم تكن تعرفه قبل الزفاف.",
        content_nl:
          "Na een paar maanden komt de dag waarop je denkt: zo had ik het me niet voorgesteld. Hij snurkt, zij vergeet alles, en om je grapjes lacht niemand. Dat is niet het eind van de liefde, maar van de droom. Nu kun je van een echt mens gaan houden. Schrijf op wat je mooi aan de ander vindt en vóór de bruiloft nog niet wist.",
        content_en:
          "After a few months comes the day on which you think: I hadn't imagined it like this. He snores, she forgets everything, and nobody laughs at your jokes. That isn't the end of love, but of the dream. Now you can begin to love a real person. Write down what you like about the other and didn't yet know before the wedding.",
      },
    ],
    title_nl: "De ander is geen droom",
    title_en: "The other isn't a dream",
  },
  {
    title: "اللعب من حسن العشرة.",
    sections: [
      {
        content:
          "قالت عائشة رضي الله عنها: «رَأَيْتُ النَّبِيَّ صلى الله عليه وسلم يَسْتُرُنِي بِرِدَائِهِ، وَأَنَا أَنْظُرُ إِلَى الْحَبَشَةِ يَلْعَبُونَ فِي الْمَسْجِدِ» (رواه البخاري)، وبقي واقفًا لها حتى ملّت هي. فليكن عندكما شيء للمتعة وحدها: لعبة على الطاولة، أو سباق إلى آخر الشارع، ولا ينظر أحد إلى الساعة.",
        content_nl:
          "3Aa'ishah zei: «رَأَيْتُ النَّبِيَّ صلى الله عليه وسلم يَسْتُرُنِي بِرِدَائِهِ، وَأَنَا أَنْظُرُ إِلَى الْحَبَشَةِ يَلْعَبُونَ فِي الْمَسْجِدِ», interpretatie van de betekenis: «Ik zag hoe de Profeet ﷺ mij met zijn mantel afschermde terwijl ik naar de Abessijnen keek, die in de moskee hun spel deden.» (al-Boechaarie) Hij bleef staan tot zij er genoeg van had. Doe dus ook iets wat alleen maar leuk is: een spelletje, een wedstrijd tot de hoek. En kijk niet op de klok.",
        content_en:
          "3Aa'ishah said: «رَأَيْتُ النَّبِيَّ صلى الله عليه وسلم يَسْتُرُنِي بِرِدَائِهِ، وَأَنَا أَنْظُرُ إِلَى الْحَبَشَةِ يَلْعَبُونَ فِي الْمَسْجِدِ», interpretation of the meaning: «I saw the Prophet ﷺ screen me with his cloak while I watched the Abyssinians play in the mosque.» (al-Boechaarie) He stayed until she had had enough. So do something, too, that is nothing but fun: a board game, a race to the corner. And don't look at the clock.",
      },
    ],
    title_nl: "Blijf samen spelen",
    title_en: "Keep playing together",
  },
  {
    title: "أوراق السنة الأولى.",
    sections: [
      {
        content:
          "العقد الشرعي وحده قد لا يحفظ حقوقكما عند الدولة. سجلا الزواج رسميًا، وضعا الاسمين في عقد السكن، وراجعا التأمين، وليعرف كل منكما أين الأوراق وكلمة سر الطوارئ. ساعتان في يوم سبت، ثم شاي.",
        content_nl:
          "Een islamitisch huwelijkscontract alleen beschermt jullie niet altijd voor de wet. Laat het huwelijk ook officieel registreren, zet allebei de namen op het huurcontract en kijk naar jullie verzekeringen. Zorg dat je allebei weet waar alles ligt. Het kost een zaterdagochtend, en daarna is er thee.",
        content_en:
          "An Islamic marriage contract alone doesn't always protect you before the law. Have the marriage registered officially as well, put both names on the lease and look at your insurance. See to it that both of you know where everything is. It takes a Saturday morning, and then there is tea.",
      },
    ],
    title_nl: "De papieren van het eerste jaar",
    title_en: "The papers of the first year",
  },
  {
    title: "ودّع حياة العزوبية برفق.",
    sections: [
      {
        content:
          "كنت تقول لأصدقائك «نعم» في اللحظة نفسها. الآن قل «أخبركم بعد ساعة»، واسأل في البيت. ليس هذا استئذان طفل، بل لأن وقتك صار جزءًا من وقت إنسان آخر. واحتفظ بصديق أو صديقين جيدين، فالزواج لا يغني عنهم.",
        content_nl:
          "Vroeger zei je meteen ja als vrienden iets vroegen. Zeg nu “ik laat het zo weten”, en overleg even thuis. Je vraagt geen toestemming als een kind. Jouw tijd is alleen ook een stukje van de tijd van een ander. En houd je goede vrienden, want een huwelijk vervangt ze niet.",
        content_en:
          "In the past you said yes at once when friends asked something. Now say “I'll let you know in a bit”, and check at home. You aren't asking permission like a child. It is just that your time is also a bit of somebody else's time. And keep your good friends, for a marriage doesn't replace them.",
      },
    ],
    title_nl: "Niet meer alleen beslissen",
    title_en: "No longer deciding alone",
  },
];

/**
 * Twelve chapters that follow on at position 13. Their order carries meaning: the question of when
 * to have children comes before pregnancy, then choosing a name, then the birth, so a new chapter
 * belongs at its point in time and not simply at the end. Qur'an verses are handled differently
 * from hadith: the Arabic quotes the verse between ﴿ and ﴾ with its surah in square brackets,
 * while the translations retell it and cite it in round ones, as with an-Nahl: 80 in the first
 * chapter. The examples are adapted to each language, so the three texts needn't match word for
 * word.
 */
const BUILDING: BookChapter[] = [
  {
    title: "بيتنا في ثلاث كلمات.",
    sections: [
      {
        content:
          "جعل الله البيوت سكنًا: ﴿وَٱللَّهُ جَعَلَ لَكُم مِّنۢ بُيُوتِكُمۡ سَكَنࣰا﴾ [سورة النحل: ٨٠]. ليكتب كل منكما ثلاث كلمات يتمنى أن يقولها الضيف عن بيتكما بعد خروجه، كهادئ أو مرح أو كريم. ثم اختارا ثلاثًا معًا، وقيسا بها ما تشتريان وما ترفضان.",
        content_nl:
          "Allaah maakte van onze huizen een plek om tot rust te komen (an-Nahl: 80). Schrijf elk drie woorden op die je gasten over jullie huis zou willen horen zeggen, zoals rustig, vrolijk of gastvrij. Kies er samen drie. Ze helpen je later kiezen wat er wel en niet bij jullie past.",
        content_en:
          "Allaah made our houses a place of rest (an-Nahl: 80). Each write down three words that you'd like guests to say about your home, such as calm, cheerful or generous. Together, choose three. Later they help you choose what does and doesn't suit you.",
      },
    ],
    title_nl: "Ons huis in drie woorden",
    title_en: "Our home in three words",
  },
  {
    title: "استأجرا ما يكفي.",
    sections: [
      {
        content:
          "بيت أصغر يترك لكما مساء بلا عمل إضافي. احسبا السكن كله: الإيجار والتدفئة والمواصلات، وأبقيا منه شيئًا للادخار. وإن فكرتما في الشراء فاسألا عالمًا عن التمويل قبل أن تقعا في حب بيت بعينه، فالربا محرم.",
        content_nl:
          "Een kleiner huis kost minder avonden overwerk. Tel alles mee: huur, verwarming en reiskosten, en houd iets over om te sparen. Willen jullie kopen, vraag dan eerst een geleerde naar de financiering, want rente is verboden. Doe dat voordat je verliefd wordt op één bepaald huis.",
        content_en:
          "A smaller home costs fewer evenings of overtime. Count everything: rent, heating and travel, and keep something over to save. If you want to buy, first ask a scholar about the financing, for interest is forbidden. Do so before you fall in love with one particular house.",
      },
    ],
    title_nl: "Een huis dat je kunt betalen",
    title_en: "A home that you can afford",
  },
  {
    title: "حلمك مشروعنا.",
    sections: [
      {
        content:
          "هي تريد أن تكمل دراستها، وهو يريد أن يفتح ورشة. لا يسع البيت الحلمين في سنة واحدة غالبًا. اكتبا من يبدأ، وكم تطول نوبته، وماذا يحمل الآخر عنه فيها، ومتى تأتي النوبة الثانية. التاريخ المكتوب يمنع أن يُنسى حلم أحد.",
        content_nl:
          "Zij wil haar studie afmaken, en hij wil een eigen werkplaats. Allebei in één jaar lukt meestal niet. Schrijf op wie er begint, hoelang het duurt, wat de ander in die tijd overneemt, en wanneer de tweede droom aan de beurt is. Met een datum erbij wordt niemands droom vergeten.",
        content_en:
          "She wants to finish her studies, and he wants a workshop of his own. Doing both in one year mostly doesn't work. Write down who begins, how long it takes, what the other takes over meanwhile, and when the second dream has its turn. With a date next to it, nobody's dream is forgotten.",
      },
    ],
    title_nl: "Jouw droom, ons plan",
    title_en: "Your dream, our plan",
  },
  {
    title: "صلاة الاستخارة في قرارات البيت.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «إِذَا هَمَّ أَحَدُكُمْ بِالأَمْرِ فَلْيَرْكَعْ رَكْعَتَيْنِ مِنْ غَيْرِ الْفَرِيضَةِ»، ثم علّم دعاء الاستخارة (رواه البخاري). قبل الانتقال إلى مدينة أخرى أو ترك عمل يصليها كل منكما، ثم تتشاوران. ولا يقل أحدكما «استخرت» ليغلق النقاش، فالاستخارة لا تلغي رأي الآخر.",
        content_nl:
          "De Profeet ﷺ zei: «إِذَا هَمَّ أَحَدُكُمْ بِالأَمْرِ فَلْيَرْكَعْ رَكْعَتَيْنِ مِنْ غَيْرِ الْفَرِيضَةِ», interpretatie van de betekenis: «Wil iemand van jullie iets gaan doen, laat hem dan twee rak3ah bidden buiten het verplichte gebed.» Daarna leerde hij de smeekbede om de beste keuze (al-Boechaarie). Bid haar allebei voordat jullie verhuizen of een baan opzeggen, en overleg dan. Met “ik heb istikhaarah gebeden” sluit je het gesprek niet af. De ander mag nog steeds iets vinden.",
        content_en:
          "The Prophet ﷺ said: «إِذَا هَمَّ أَحَدُكُمْ بِالأَمْرِ فَلْيَرْكَعْ رَكْعَتَيْنِ مِنْ غَيْرِ الْفَرِيضَةِ», interpretation of the meaning: «When one of you intends to do something, let him pray two rak3ah besides the obligatory prayer.» Then he taught the supplication for the best choice (al-Boechaarie). Both pray it before you move house or give up a job, and then consult. “I have prayed istikhaarah” doesn't close the talk. The other may still have a view.",
      },
    ],
    title_nl: "Istikhaarah bij grote keuzes",
    title_en: "Istikhaarah for big choices",
  },
  {
    title: "صفحة واحدة نتعلمها معًا.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «خَيْرُكُمْ مَنْ تَعَلَّمَ الْقُرْآنَ وَعَلَّمَهُ» (رواه البخاري). اقرآ معًا صفحة بعد الفجر أو قبل النوم، يقرأ أحدكما ويصحح الآخر بلطف، ثم تتبادلان. ومن كان أحسن قراءة فليتذكر أنه زوج لا ممتحن.",
        content_nl:
          "De Profeet ﷺ zei: «خَيْرُكُمْ مَنْ تَعَلَّمَ الْقُرْآنَ وَعَلَّمَهُ», interpretatie van de betekenis: «De beste van jullie is wie de Qur'aan leert en hem aan anderen leert.» (al-Boechaarie) Lees samen een bladzijde na fajr of voor het slapen. De een leest en de ander verbetert zachtjes, en dan ruil je. Lees jij beter? Je bent nog steeds getrouwd, en geen examinator.",
        content_en:
          "The Prophet ﷺ said: «خَيْرُكُمْ مَنْ تَعَلَّمَ الْقُرْآنَ وَعَلَّمَهُ», interpretation of the meaning: «The best of you is whoever learns the Qur'aan and teaches it.» (al-Boechaarie) Read a page together after fajr or before sleeping. One reads and the other corrects gently, and then you swap. Do you read better? You are still a spouse, and not an examiner.",
      },
    ],
    title_nl: "Samen één bladzijde leren",
    title_en: "Learning one page together",
  },
  {
    title: "متى نريد أولادًا؟",
    sections: [
      {
        content:
          "لا تتركا الجواب للظن ولا لأسئلة الأقارب. ليقل كل منكما ما يرجوه وما يخافه، واسألا الطبيب عن صحتكما، واسألا عالمًا إن أردتما التأجيل. ثم قولا لمن يسأل: «حين يكتب الله»، ولا تزيدا.",
        content_nl:
          "Laat het antwoord niet over aan gissen, of aan vragen van tantes. Vertel elkaar waar je op hoopt en waar je bang voor bent. Ga langs de arts, en vraag een geleerde om raad als jullie willen wachten. Vraagt iemand ernaar, zeg dan: “Als Allaah het wil.” Meer hoeft niet.",
        content_en:
          "Don't leave the answer to guessing, or to the questions of aunts. Tell each other what you hope for and what you are afraid of. See the doctor, and ask a scholar for advice if you want to wait. If anybody asks, say: “When Allaah wills.” No more is needed.",
      },
    ],
    title_nl: "Wanneer willen we kinderen?",
    title_en: "When do we want children?",
  },
  {
    title: "الحمل يعيشه اثنان.",
    sections: [
      {
        content:
          "هي تحمل الولد، وهو يستطيع أن يحمل غيره: المشتريات، والمواعيد، وكلام الناس عن وزنها. قال الله تعالى عن الأم: ﴿حَمَلَتۡهُ أُمُّهُۥ وَهۡنًا عَلَىٰ وَهۡنࣲ﴾ [سورة لقمان: ١٤]. احضر موعد القابلة معها إن أرادت، واسأل أنت أيضًا.",
        content_nl:
          "Zij draagt het kind, en hij kan al het andere dragen: de boodschappen, de afspraken, en wat mensen over haar buik zeggen. De Qur'aan noemt hoe een moeder haar kind met zwakte op zwakte draagt (Loeqmaan: 14). Ga mee naar de verloskundige als zij dat fijn vindt, en stel zelf ook vragen.",
        content_en:
          "She carries the child, and he can carry everything else: the shopping, the appointments, and what people say about her belly. The Qur'aan mentions how a mother carries her child with weakness upon weakness (Loeqmaan: 14). Go along to the midwife if she likes that, and ask questions yourself.",
      },
    ],
    title_nl: "Samen zwanger",
    title_en: "Expecting together",
  },
  {
    title: "اسم المولود يختاره والداه.",
    sections: [
      {
        content:
          "سمّت امرأة عمران ابنتها بنفسها: ﴿وَإِنِّي سَمَّيۡتُهَا مَرۡيَمَ﴾ [سورة آل عمران: ٣٦]. اكتبا قائمتين من عشرة أسماء معناها حسن، وليشطب كل منكما من قائمة الآخر ما لا يحبه. وللأجداد أن يقترحوا، والقرار لكما.",
        content_nl:
          "De vrouw van 3Imraan gaf haar dochter zelf de naam Maryam (Aal 3Imraan: 36). Maak elk een lijst van tien namen met een mooie betekenis, en streep bij elkaar door wat je echt niet wilt. Opa's en oma's mogen meedenken, en jullie kiezen.",
        content_en:
          "The wife of 3Imraan herself named her daughter Maryam (Aal 3Imraan: 36). Each make a list of ten names with a beautiful meaning, and cross out on the other's list what you really don't want. Grandparents may suggest, and you choose.",
      },
    ],
    title_nl: "Een naam kiezen",
    title_en: "Choosing a name",
  },
  {
    title: "ماذا تحتاجين ساعة الولادة؟",
    sections: [
      {
        content:
          "اكتبا قبل الموعد بشهر نصف صفحة: من يكون معها، وما الذي يهدئها، وما الذي لا تريده، ومن يعتني بالبيت. يحمل الزوج الورقة ويتكلم عنها إذا تعبت. والكلمة الأخيرة في العلاج لها وللطبيب.",
        content_nl:
          "Schrijf een maand van tevoren een halve bladzijde: wie er bij haar is, wat haar rustig maakt, wat zij niet wil, en wie er thuis op past. Haar man heeft het briefje bij zich en zegt het voor haar als zij moe is. Over de zorg beslist zij zelf, samen met de arts of verloskundige.",
        content_en:
          "A month ahead, write half a page: who is with her, what calms her, what she doesn't want, and who looks after the home. Her husband carries the note and speaks for her when she is tired. About the care she decides herself, with the doctor or midwife.",
      },
    ],
    title_nl: "Een briefje voor de bevalling",
    title_en: "A note for the birth",
  },
  {
    title: "الجار أقرب من الأهل أحيانًا.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «مَنْ كَانَ يُؤْمِنُ بِاللَّهِ وَالْيَوْمِ الآخِرِ فَلْيُكْرِمْ جَارَهُ» (رواه البخاري). اطرقا باب الجيران في أول أسبوع بعد الانتقال ومعكما شيء حلو. فالبيت الذي له جيران لا يحمل زوجاه كل شيء وحدهما: مفتاح احتياطي، أو ساعة مع الطفل.",
        content_nl:
          "De Profeet ﷺ zei: «مَنْ كَانَ يُؤْمِنُ بِاللَّهِ وَالْيَوْمِ الآخِرِ فَلْيُكْرِمْ جَارَهُ», interpretatie van de betekenis: «Wie in Allaah en de Laatste Dag gelooft, moet goed zijn voor zijn buur.» (al-Boechaarie) Bel in de eerste week na een verhuizing aan met iets lekkers. Met goede buren hoeven jullie niet alles met z'n tweeën te dragen: zij bewaren een sleutel, of passen een uurtje op.",
        content_en:
          "The Prophet ﷺ said: «مَنْ كَانَ يُؤْمِنُ بِاللَّهِ وَالْيَوْمِ الآخِرِ فَلْيُكْرِمْ جَارَهُ», interpretation of the meaning: «Whoever believes in Allaah and the Last Day should be good to his neighbour.» (al-Boechaarie) In the first week after moving, ring the bell with something sweet. With good neighbours you two don't have to carry everything alone: they keep a key, or mind the baby for an hour.",
      },
    ],
    title_nl: "Leer je buren kennen",
    title_en: "Get to know your neighbours",
  },
  {
    title: "عادات صغيرة تصنع عائلة.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «أَحَبَّ الأَعْمَالِ أَدْوَمُهَا إِلَى اللَّهِ، وَإِنْ قَلَّ» (رواه البخاري). اختارا عادة لا تكلف شيئًا: فطور الجمعة في الشرفة، أو سورة الكهف بصوتين، أو نزهة كل أول شهر. بعد عشر سنين سيقول أولادكم: «نحن نفعل هكذا».",
        content_nl:
          "De Profeet ﷺ zei: «أَحَبَّ الأَعْمَالِ أَدْوَمُهَا إِلَى اللَّهِ، وَإِنْ قَلَّ», interpretatie van de betekenis: «De daden die Allaah het liefst zijn, zijn die je volhoudt, ook al zijn ze klein.» (al-Boechaarie) Kies een gewoonte die niets kost: ontbijten op het balkon op vrijdag, samen soera al-Kahf lezen, een wandeling aan het begin van elke maand. Over tien jaar zeggen je kinderen: “Zo doen wij dat.”",
        content_en:
          "The Prophet ﷺ said: «أَحَبَّ الأَعْمَالِ أَدْوَمُهَا إِلَى اللَّهِ، وَإِنْ قَلَّ», interpretation of the meaning: «The deeds dearest to Allaah are those that you keep up, even if they are small.» (al-Boechaarie) Choose a custom that costs nothing: breakfast on the balcony on Fridays, reading surah al-Kahf together, a walk at the start of each month. In ten years your children will say: “That's how we do it.”",
      },
    ],
    title_nl: "Kleine gewoonten van jullie zelf",
    title_en: "Small customs of your own",
  },
  {
    title: "ضيوف بلا إرهاق.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «طَعَامُ الاِثْنَيْنِ كَافِي الثَّلاَثَةِ، وَطَعَامُ الثَّلاَثَةِ كَافِي الأَرْبَعَةِ» (رواه البخاري). ليس الكرم سبعة أصناف يقف أحد الزوجين في المطبخ من أجلها يومًا كاملًا. قدر واحد كبير، ومن دعا فهو يطبخ أو يغسل، ويخرج الضيوف والزوجان ما زالا يبتسمان.",
        content_nl:
          "De Profeet ﷺ zei: «طَعَامُ الاِثْنَيْنِ كَافِي الثَّلاَثَةِ، وَطَعَامُ الثَّلاَثَةِ كَافِي الأَرْبَعَةِ», interpretatie van de betekenis: «Eten voor twee is genoeg voor drie, en eten voor drie is genoeg voor vier.» (al-Boechaarie) Gastvrij zijn is niet: zeven gerechten, en een van jullie de hele dag in de keuken. Eén grote pan is goed. Wie de gasten vroeg, kookt of wast af. Dan lachen jullie nog als ze weggaan.",
        content_en:
          "The Prophet ﷺ said: «طَعَامُ الاِثْنَيْنِ كَافِي الثَّلاَثَةِ، وَطَعَامُ الثَّلاَثَةِ كَافِي الأَرْبَعَةِ», interpretation of the meaning: «Food for two is enough for three, and food for three is enough for four.» (al-Boechaarie) Being hospitable isn't seven dishes, with one of you in the kitchen all day. One big pot is fine. Whoever invited the guests cooks or washes up. Then you are still smiling when they leave.",
      },
    ],
    title_nl: "Gasten zonder stress",
    title_en: "Guests without stress",
  },
];

/**
 * Twelve chapters, starting at position 25. Some lean on earlier ones: sharing out the tasks anew
 * each school year supposes the division tried in the first year. The short texts are
 * double-quoted strings, so speech inside them uses curly quotes, or « and » in Arabic; a straight
 * double quote would end the string unless escaped, while apostrophes as in Qur'aan are fine. The
 * digit 3 in words like 3ishaa' and Ka3bah writes the Arabic letter ayn and isn't a typing slip.
 * English keeps the same Dutch-style spellings, such as ar-Roem, so names can be searched across
 * both translations.
 */
const FULL_HOUSE: BookChapter[] = [
  {
    title: "عشر دقائق بعد نوم الأولاد.",
    sections: [
      {
        content:
          "لا تبدآ بالغسيل. اجلسا أولًا عشر دقائق بلا شاشة، وليجب كل منكما عن سؤالين: ما أصعب ما مر بك اليوم؟ وما أجمله؟ والصحون ستبقى في مكانها.",
        content_nl:
          "Begin dan niet meteen aan de was. Ga eerst tien minuten zitten zonder scherm en vertel elkaar twee dingen: wat was vandaag het zwaarst, en wat was het mooist? De afwas loopt niet weg.",
        content_en:
          "Don't start on the laundry right away. First sit down for ten minutes without a screen, and tell each other two things: what was hardest today, and what was loveliest? The dishes won't run away.",
      },
    ],
    title_nl: "Tien minuten als de kinderen slapen",
    title_en: "Ten minutes once the children are asleep",
  },
  {
    title: "لوحة واحدة لمواعيد الجميع.",
    sections: [
      {
        content:
          "طبيب الأسنان، وتمرين الكرة، وزيارة الجدة: إذا كانت كلها في رأس واحد تعب وحده. علقا لوحة في المطبخ، لكل فرد لون، وانظرا إليها معًا مساء كل أحد خمس دقائق. وما ليس على اللوحة لا يُلام أحد على نسيانه.",
        content_nl:
          "De tandarts, de voetbaltraining, het bezoek aan oma: zit alles in één hoofd, dan wordt dat hoofd moe. Hang een kalender in de keuken met voor ieder een kleur. Kijk er elke zondagavond vijf minuten samen naar. Staat iets er niet op, dan krijgt niemand de schuld als het vergeten wordt.",
        content_en:
          "The dentist, football practice, the visit to grandma: if it is all in one head, that head gets tired. Hang a calendar in the kitchen with a colour for each person. Look at it together for five minutes every Sunday evening. If something isn't on it, nobody is blamed for forgetting it.",
      },
    ],
    title_nl: "Eén kalender voor iedereen",
    title_en: "One calendar for everybody",
  },
  {
    title: "مائدة واحدة كل يوم.",
    sections: [
      {
        content:
          "أكل طفل مع النبي صلى الله عليه وسلم فعلّمه بلطف: «سَمِّ اللَّهَ، وَكُلْ بِيَمِينِكَ وَكُلْ مِمَّا يَلِيكَ» (رواه البخاري). اختارا وجبة واحدة يجلس لها الجميع، ولو كانت الفطور. لا يُحاسب أحد فيها على درجاته، ويحكي الكبار أيضًا عن يومهم.",
        content_nl:
          "Een kind at bij de Profeet ﷺ, en kreeg van hem deze les: «سَمِّ اللَّهَ، وَكُلْ بِيَمِينِكَ وَكُلْ مِمَّا يَلِيكَ», interpretatie van de betekenis: «Zeg de naam van Allaah, eet met je rechterhand en eet van wat voor je ligt.» (al-Boechaarie) Kies één maaltijd waar iedereen bij is, al is het het ontbijt. Praat dan niet over cijfers, en vertel zelf ook hoe je dag was.",
        content_en:
          "A child ate with the Prophet ﷺ, and was taught by him: «سَمِّ اللَّهَ، وَكُلْ بِيَمِينِكَ وَكُلْ مِمَّا يَلِيكَ», interpretation of the meaning: «Say the name of Allaah, eat with your right hand and eat of what is in front of you.» (al-Boechaarie) Choose one meal at which everybody is there, be it breakfast. Don't talk about marks then, and say how your own day was as well.",
      },
    ],
    title_nl: "Eén maaltijd samen",
    title_en: "One meal together",
  },
  {
    title: "توزيع جديد مع كل سنة دراسية.",
    sections: [
      {
        content:
          "كان التوزيع عادلًا حين كان الولد رضيعًا، ثم دخل المدرسة وتغير كل شيء. في آخر الصيف اكتبا الأعمال من جديد كأنكما لم تقتسماها من قبل، واسألا الأولاد ماذا يستطيعون أن يحملوا منها.",
        content_nl:
          "Met een baby was de verdeling eerlijk, en toen ging het kind naar school en klopte er niets meer van. Schrijf aan het eind van de zomer alle taken opnieuw op, alsof jullie nog niets hadden verdeeld. Vraag ook de kinderen wat zij al kunnen doen.",
        content_en:
          "With a baby the division was fair, and then the child went to school and nothing was right any more. At the end of summer, write down all the tasks afresh, as if you had never shared them out. Ask the children, too, what they can do already.",
      },
    ],
    title_nl: "Elk schooljaar opnieuw verdelen",
    title_en: "Share out anew each school year",
  },
  {
    title: "المعلم يعرف الوالدين الاثنين.",
    sections: [
      {
        content:
          "إذا كانت المدرسة تتصل بالأم وحدها صارت هي وحدها المسؤولة. سجلا الرقمين، وتبادلا لقاءات المعلمين، وليكتب من حضر ثلاثة أسطر لمن غاب. والولد يفرح حين يرى أن أباه يعرف اسم معلمته.",
        content_nl:
          "Belt de school altijd mama, dan is zij ook altijd degene die het regelt. Geef twee nummers op en ga om de beurt naar het oudergesprek. Wie ging, schrijft drie regels voor wie er niet bij was. Een kind vindt het fijn als zijn vader weet hoe de juf heet.",
        content_en:
          "If the school always rings mum, she is always the one to sort it out. Give two numbers, and take turns at parents' evening. Whoever went writes three lines for the one who wasn't there. A child is glad when dad knows the teacher's name.",
      },
    ],
    title_nl: "Allebei bekend op school",
    title_en: "Both known at school",
  },
  {
    title: "ليروا المودة بينكما.",
    sections: [
      {
        content:
          "وصف الله ما بين الزوجين فقال: ﴿وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةً﴾ [سورة الروم: ٢١]. قل أمام أولادك: «أمكم تعبت اليوم، من يساعدني في العشاء؟»، وقولي أمامهم: «الحمد لله الذي رزقنا بأبيكم». هكذا يتعلمون كيف يُعامَل الزوج قبل أن يتزوجوا.",
        content_nl:
          "Allaah bracht tussen man en vrouw liefde en barmhartigheid (ar-Roem: 21). Laat je kinderen daar iets van horen: “Mama had een zware dag, wie helpt mij met koken?” Of: “Wat ben ik blij met jullie vader.” Zo leren zij hoe je met elkaar omgaat, lang voordat zij zelf trouwen.",
        content_en:
          "Allaah placed love and mercy between husband and wife (ar-Roem: 21). Let your children hear something of it: “Mum had a hard day, who helps me cook?” Or: “I'm so happy with your father.” So they learn how to treat each other, long before they marry themselves.",
      },
    ],
    title_nl: "Laat de kinderen zien dat jullie van elkaar houden",
    title_en: "Let the children see your love",
  },
  {
    title: "باب غرفتكما.",
    sections: [
      {
        content:
          "علّم القرآن الصغار أن يستأذنوا في ثلاثة أوقات: قبل الفجر، وعند الظهيرة، وبعد العشاء [سورة النور: ٥٨]. علّما أولادكما الطرق والانتظار، واطرقا أنتما أبوابهم. ومن رأى كابوسًا يُفتح له دائمًا.",
        content_nl:
          "De Qur'aan laat ook jonge kinderen op drie momenten om toestemming vragen: voor fajr, tijdens de middagrust en na 3ishaa' (an-Noer: 58). Leer je kinderen kloppen en wachten, en klop zelf ook bij hen. Wie naar heeft gedroomd, mag altijd binnenkomen.",
        content_en:
          "The Qur'aan has even young children ask leave at three times: before fajr, during the midday rest and after 3ishaa' (an-Noer: 58). Teach your children to knock and wait, and knock at theirs, too. Whoever had a bad dream may always come in.",
      },
    ],
    title_nl: "De deur van jullie slaapkamer",
    title_en: "Your bedroom door",
  },
  {
    title: "ولد مراهق ووالدان متفقان.",
    sections: [
      {
        content:
          "سيسأل الأب بعد أن تقول الأم «لا». قولا له: «سنتكلم ونجيبك قبل الثامنة»، ثم أجيبا بصوت واحد ومعه السبب. واتفقا من منكما أهدأ في أي موضوع، فليكن هو من يتكلم فيه.",
        content_nl:
          "Zegt mama nee, dan probeert hij het bij papa. Zeg: “Wij overleggen, en voor acht uur weet je het.” Geef dan samen één antwoord, met de reden erbij. En bedenk wie van jullie bij welk onderwerp het rustigst blijft. Die voert het gesprek.",
        content_en:
          "If mum says no, he tries dad. Say: “We'll talk it over, and you'll know before eight.” Then give one answer together, with the reason. And work out which of you stays calmest on which subject. That one does the talking.",
      },
    ],
    title_nl: "Een puber in huis",
    title_en: "A teenager in the house",
  },
  {
    title: "ليلة واحدة بلا أولاد.",
    sections: [
      {
        content:
          "ليس من الجفاء أن ينام الأولاد ليلة عند خالتهم ويبقى الزوجان وحدهما. مرة كل بضعة أشهر تكفي. اختارا بيتًا تثقان به حقًّا، وأخبرا الأولاد متى تعودان، ثم لا تتكلما في الطريق عن المدرسة.",
        content_nl:
          "Het is niet harteloos om de kinderen een nacht bij een tante te laten slapen en samen te zijn. Eens in de paar maanden is al fijn. Kies een huis dat jullie echt vertrouwen, vertel de kinderen wanneer jullie terug zijn, en praat onderweg niet over school.",
        content_en:
          "It isn't heartless to let the children sleep at an aunt's for a night and be together. Once every few months is lovely already. Choose a home that you truly trust, tell the children when you'll be back, and don't talk about school on the way.",
      },
    ],
    title_nl: "Eén nacht weg",
    title_en: "One night away",
  },
  {
    title: "دعاء الأربعين.",
    sections: [
      {
        content:
          "ذكر الله من بلغ أربعين سنة فقال: ﴿رَبِّ أَوۡزِعۡنِيٓ أَنۡ أَشۡكُرَ نِعۡمَتَكَ ٱلَّتِيٓ أَنۡعَمۡتَ عَلَيَّ وَعَلَىٰ وَٰلِدَيَّ﴾ [سورة الأحقاف: ١٥]. في هذه السن يتغير الجسد والنوم والمزاج عند الاثنين. اذهبا إلى الطبيب بما يقلقكما، وقولا هذا الدعاء معًا، واسألا: ماذا نريد أن نفعل بما بقي؟",
        content_nl:
          "De Qur'aan vertelt wat iemand zegt die veertig wordt: hij vraagt Allaah om hem te helpen dankbaar te zijn voor wat hij en zijn ouders kregen (al-Ahqaaf: 15). Rond die leeftijd verandert er veel aan je lichaam, je slaap en je humeur. Ga naar de arts met wat je zorgen geeft. Zeg samen deze smeekbede, en vraag elkaar wat je nog graag wilt doen.",
        content_en:
          "The Qur'aan tells what somebody says who turns forty: he asks Allaah to help him be grateful for what he and his parents were given (al-Ahqaaf: 15). Around that age much changes in your body, your sleep and your moods. See the doctor about what worries you. Say this supplication together, and ask each other what you would still like to do.",
      },
    ],
    title_nl: "Veertig jaar",
    title_en: "Turning forty",
  },
  {
    title: "حين يموت والد أحدكما.",
    sections: [
      {
        content:
          "لا يحتاج الحزين إلى خطبة في الصبر، بل إلى من يتصل بالناس ويحضر الطعام ويجلس صامتًا. وبعد أسابيع ينسى الناس، فتذكر أنت: ادعُ لوالده باسمه، واطلب أن يحكي لك عنه، وتصدقا عنه معًا.",
        content_nl:
          "Wie rouwt, heeft geen preek over geduld nodig. Hij heeft iemand nodig die belt, eten regelt en stil naast hem zit. Na een paar weken vergeten anderen het. Vergeet jij het niet: noem zijn vader of moeder bij naam in je smeekbede, vraag naar verhalen, en geef samen iets weg uit hun naam.",
        content_en:
          "Whoever mourns doesn't need a sermon on patience. They need somebody who makes the calls, sees to food and sits next to them in silence. After a few weeks others forget. Don't you forget: name their father or mother in your supplication, ask for stories, and together give charity on their behalf.",
      },
    ],
    title_nl: "Als een van jullie een ouder verliest",
    title_en: "When one of you loses a parent",
  },
  {
    title: "حصالة للعمرة أو الحج.",
    sections: [
      {
        content:
          "ضعا في المطبخ حصالة عليها صورة الكعبة، أو حسابًا باسم الرحلة، وليضع فيها كل فرد ما يستطيع. يراها الأولاد تمتلئ سنة بعد سنة، ويصير الشوق مشتركًا. وحين تسافران فاذكرا: ﴿وَلَا جِدَالَ فِي ٱلۡحَجِّ﴾ [سورة البقرة: ١٩٧].",
        content_nl:
          "Zet een spaarpot in de keuken met een plaatje van de Ka3bah, en laat iedereen erin doen wat hij kan. De kinderen zien hem elk jaar voller worden, en zo kijken jullie er samen naar uit. En zijn jullie op hadj, onthoud dan dat je daar niet met elkaar ruziet (al-Baqarah: 197).",
        content_en:
          "Put a money box in the kitchen with a picture of the Ka3bah, and let everybody put in what they can. The children see it fill year by year, and so you look forward to it together. And when you are on hadj, remember that one doesn't quarrel there (al-Baqarah: 197).",
      },
    ],
    title_nl: "Sparen voor de reis naar Mekka",
    title_en: "Saving for the journey to Makkah",
  },
];

/**
 * Eleven chapters, at positions 37 to 47. They run in the order of life: the last child leaves,
 * work ends, grandchildren come, health fails, and a will and a death follow, so the chapter on
 * the stage that doesn't end must remain last. The second one sends the couple back to the
 * questions of the first year, which stand in the book's opening chapter; change them there and
 * this one needs a look too. In the last chapter the Arabic quotes verse 23 of ar-Ra3d, while the
 * translations cite 22-23 because they also retell the patience and prayer that lead up to it.
 */
const TOGETHER_AGAIN: BookChapter[] = [
  {
    title: "البيت هادئ فجأة.",
    sections: [
      {
        content:
          "خرج آخر الأولاد، وبقي كوبه في الخزانة. قد يبكي أحدكما ويفرح الآخر بالهدوء، ولا يخطئ واحد منهما. لا تغيرا غرفته في أول شهر، واطبخا كمية أقل، واخرجا معًا في الساعة التي كانت للمدرسة.",
        content_nl:
          "De laatste is het huis uit, en zijn beker staat nog in de kast. Misschien huilt de een en geniet de ander van de rust. Allebei mag. Laat zijn kamer de eerste maand zoals hij is, kook wat minder, en ga samen naar buiten op het uur dat vroeger van school was.",
        content_en:
          "The last one has left home, and his cup is still in the cupboard. Perhaps one of you cries and the other enjoys the quiet. Both are fine. Leave his room as it is for the first month, cook a little less, and go out together at the hour that used to belong to school.",
      },
    ],
    title_nl: "Het is ineens stil in huis",
    title_en: "Suddenly the house is quiet",
  },
  {
    title: "تعارفا من جديد.",
    sections: [
      {
        content:
          "الإنسان الذي أمامك ليس ابن الخامسة والعشرين. اسأله أسئلة السنة الأولى مرة أخرى: ما الذي يخيفك الآن؟ وما الذي تريد أن تتعلمه؟ ومن اشتقت إليه؟ ستجد أجوبة لم تسمعها من قبل.",
        content_nl:
          "Tegenover je zit niet meer iemand van vijfentwintig. Stel de vragen van het eerste jaar nog eens. Waar ben je nu bang voor? Wat wil je nog leren? Wie mis je? Je krijgt antwoorden die je nog nooit hoorde.",
        content_en:
          "The person opposite you is no longer twenty-five. Ask the questions of the first year once more. What are you afraid of now? What do you still want to learn? Whom do you miss? You'll get answers that you have never heard.",
      },
    ],
    title_nl: "Leer elkaar opnieuw kennen",
    title_en: "Get to know each other again",
  },
  {
    title: "أول صباح بعد التقاعد.",
    sections: [
      {
        content:
          "كان البيت لها في النهار ثلاثين سنة، والآن يقف هو في المطبخ ويسأل لماذا تُقطع البصلة هكذا. ليكن لكل منكما صباح له وحده، وعمل ينفع الناس، وموعد غداء تلتقيان عنده ولكل منكما ما يحكيه.",
        content_nl:
          "Dertig jaar was het huis overdag van haar, en nu staat hij in de keuken en vraagt waarom zij de ui zo snijdt. Geef elkaar een eigen ochtend, en zoek allebei iets waarmee je anderen helpt. Bij de lunch zien jullie elkaar weer, en dan is er iets te vertellen.",
        content_en:
          "For thirty years the house was hers by day, and now he stands in the kitchen and asks why she cuts the onion like that. Give each other a morning of your own, and both find something that helps others. At lunch you meet again, and then there is something to tell.",
      },
    ],
    title_nl: "De eerste dag zonder werk",
    title_en: "The first day without work",
  },
  {
    title: "زوّجنا أولادنا، ولم نتزوج معهم.",
    sections: [
      {
        content:
          "أحبوا زوجة ابنكم كما هي، ولا تسألوا عن مصروفهم، ولا تدخلوا بيتهم بمفتاحكم. انصحوا إذا سُئلتم، ومرة واحدة. أما إذا رأيتم أذى أو خوفًا فلا تسكتوا: قولوا لمن يتأذى إن بابكم مفتوح الليلة.",
        content_nl:
          "Houd van je schoondochter zoals zij is. Vraag niet wat zij uitgeven, en ga niet met je eigen sleutel naar binnen. Geef raad als ze erom vragen, en dan één keer. Zie je dat iemand daar pijn wordt gedaan of bang is? Zwijg dan niet, en zeg dat jullie deur vannacht openstaat.",
        content_en:
          "Love your daughter-in-law as she is. Don't ask what they spend, and don't let yourself in with your own key. Give advice when they ask for it, and then once. Do you see that somebody there is being hurt or is afraid? Then don't be silent, and say that your door is open tonight.",
      },
    ],
    title_nl: "Je kind is getrouwd, en jij niet mee",
    title_en: "Your child married, you didn't",
  },
  {
    title: "حمل النبي حفيدته في الصلاة.",
    sections: [
      {
        content:
          "روى أبو قتادة رضي الله عنه أن رسول الله صلى الله عليه وسلم «كَانَ يُصَلِّي وَهْوَ حَامِلٌ أُمَامَةَ» بنت ابنته زينب (رواه البخاري). الحفيد فرح يجمعكما من جديد. فاستقبلاه معًا لا واحدًا بعد الآخر، وقولا بصراحة كم يومًا في الأسبوع تقدران، فالتعب المخفي يفسد الفرح.",
        content_nl:
          "Aboe Qataadah vertelde dat de boodschapper van Allaah ﷺ «كَانَ يُصَلِّي وَهْوَ حَامِلٌ أُمَامَةَ», interpretatie van de betekenis: «bad terwijl hij Oemaamah droeg», de dochter van zijn dochter Zaynab (al-Boechaarie). Kleinkinderen geven jullie weer iets om samen blij mee te zijn. Pas dus samen op. Zeg ook eerlijk hoeveel dagen per week jullie aankunnen, want als je te moe bent, is de lol eraf.",
        content_en:
          "Aboe Qataadah reported that the messenger of Allaah ﷺ «كَانَ يُصَلِّي وَهْوَ حَامِلٌ أُمَامَةَ», interpretation of the meaning: «prayed while he carried Oemaamah», the daughter of his daughter Zaynab (al-Boechaarie). Grandchildren give you something to be glad of together again. So mind them together. Say honestly, too, how many days a week you can manage, for when you are too tired the fun goes out of it.",
      },
    ],
    title_nl: "Opa en oma",
    title_en: "Grandpa and grandma",
  },
  {
    title: "امشيا كل يوم.",
    sections: [
      {
        content:
          "اتفقا على مشي قصير بعد العصر، بسرعة الأبطأ منكما. فيه صحة وحديث وهواء. واذهبا معًا إلى فحص السكر والضغط والنظر، وليكتب أحدكما ما يقوله الطبيب، فأذنان أخريان تسمعان ما فات الأولى.",
        content_nl:
          "Maak na 3asr samen een ommetje, in het tempo van wie het langzaamst loopt. Het is gezond, en onderweg praat je. Ga ook samen naar de controle van suiker, bloeddruk en ogen. Schrijf op wat de arts zegt, want met z'n tweeën hoor je meer.",
        content_en:
          "After 3asr, take a short walk together, at the pace of the slower one. It is healthy, and on the way you talk. Go together, too, to have your sugar, blood pressure and eyes checked. Write down what the doctor says, for two hear more than one.",
      },
    ],
    title_nl: "Elke dag een ommetje",
    title_en: "A walk every day",
  },
  {
    title: "«لم تقل لي»، بل لم أسمع.",
    sections: [
      {
        content:
          "كثير من خصومات الكبار سببها أذن ضعفت لا قلب تغير. إن كنت ترفع صوت التلفاز أو تطلب الإعادة كثيرًا فافحص سمعك. وتكلم ووجهك إلى وجهه، ولا تنادِ من غرفة أخرى. أما النسيان الذي يزيد فيُعرض على الطبيب مبكرًا.",
        content_nl:
          "Veel ruzies op leeftijd komen door oren die minder horen, en niet door een hart dat veranderd is. Staat de tv steeds harder, of vraag je vaak “wat zeg je?” Laat dan je gehoor testen. Kijk elkaar aan als je praat, en roep niet vanuit een andere kamer. Wordt iemand steeds vergeetachtiger, ga dan op tijd naar de arts.",
        content_en:
          "Many quarrels in later years come from ears that hear less, and not from a heart that has changed. Is the television getting louder, or do you often ask “what did you say?” Then have your hearing tested. Face each other when you talk, and don't call from another room. If somebody grows more and more forgetful, see the doctor in good time.",
      },
    ],
    title_nl: "“Dat heb je niet gezegd”",
    title_en: "“You never told me”",
  },
  {
    title: "اقبل أن يخدمك من تحب.",
    sections: [
      {
        content:
          "خدمتها أربعين سنة بقوتك، واليوم تربط لك هي حذاءك. ليس هذا ذلًّا. قل لها «جزاكِ الله خيرًا» ولا تعتذر في كل مرة. ومن يخدم فليطلب عونًا من الأولاد ومن الرعاية المنزلية قبل أن ينهار.",
        content_nl:
          "Veertig jaar droeg jij de zware tassen, en nu strikt zij je veters. Daar is niets vernederends aan. Zeg “moge Allaah je belonen”, en niet elke keer sorry. En ben jij degene die zorgt? Vraag de kinderen en de thuiszorg om hulp voordat je zelf omvalt.",
        content_en:
          "For forty years you carried the heavy bags, and now she ties your laces. There is nothing humiliating about it. Say “may Allaah reward you”, and not sorry every time. And are you the one giving the care? Ask the children and home care for help before you collapse yourself.",
      },
    ],
    title_nl: "Hulp aannemen",
    title_en: "Accepting help",
  },
  {
    title: "الوصية رحمة لمن بعدك.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «مَا حَقُّ امْرِئٍ مُسْلِمٍ لَهُ شَىْءٌ، يُوصِي فِيهِ يَبِيتُ لَيْلَتَيْنِ، إِلاَّ وَوَصِيَّتُهُ مَكْتُوبَةٌ عِنْدَهُ» (رواه البخاري). اكتبا ما عليكما من ديون، وأين الأوراق، ومن يُتصل به، وكيف تُقسم التركة في الشرع، ثم اذهبا إلى كاتب العدل ليصح ذلك في بلدكما. ساعة حديث اليوم توفر على أولادكما سنين من الخلاف.",
        content_nl:
          "De Profeet ﷺ zei: «مَا حَقُّ امْرِئٍ مُسْلِمٍ لَهُ شَىْءٌ، يُوصِي فِيهِ يَبِيتُ لَيْلَتَيْنِ، إِلاَّ وَوَصِيَّتُهُ مَكْتُوبَةٌ عِنْدَهُ», interpretatie van de betekenis: «Een moslim die iets na te laten heeft, hoort geen twee nachten voorbij te laten gaan zonder dat zijn testament bij hem op papier staat.» (al-Boechaarie) Schrijf op welke schulden er zijn, waar de papieren liggen en wie er gebeld moet worden. Vraag een geleerde naar de verdeling, en een notaris hoe het in jullie land geldig wordt.",
        content_en:
          "The Prophet ﷺ said: «مَا حَقُّ امْرِئٍ مُسْلِمٍ لَهُ شَىْءٌ، يُوصِي فِيهِ يَبِيتُ لَيْلَتَيْنِ، إِلاَّ وَوَصِيَّتُهُ مَكْتُوبَةٌ عِنْدَهُ», interpretation of the meaning: «A Muslim who has something to bequeath shouldn't let two nights pass without having his will with him in writing.» (al-Boechaarie) Write down what debts there are, where the papers are and who has to be called. Ask a scholar about the division, and a notary how it becomes valid in your country.",
      },
    ],
    title_nl: "Schrijf je testament",
    title_en: "Write your will",
  },
  {
    title: "الوفاء لمن سبق.",
    sections: [
      {
        content:
          "بقي النبي صلى الله عليه وسلم يذكر خديجة رضي الله عنها بعد موتها. قالت عائشة رضي الله عنها: «وَرُبَّمَا ذَبَحَ الشَّاةَ، ثُمَّ يُقَطِّعُهَا أَعْضَاءً، ثُمَّ يَبْعَثُهَا فِي صَدَائِقِ خَدِيجَةَ» (رواه البخاري). من فقد زوجه فليحكِ عنه بلا حرج، وليصل أصحابه. وليطلب من يأكل معه ويزوره في الأشهر الأولى، فالوحدة تُمرض. وله أن يتزوج بعد ذلك [والمرأة بعد عدتها]، وليس هذا نسيانًا.",
        content_nl:
          "De Profeet ﷺ bleef over Khadiedjah praten nadat zij gestorven was. 3Aa'ishah zei: «وَرُبَّمَا ذَبَحَ الشَّاةَ، ثُمَّ يُقَطِّعُهَا أَعْضَاءً، ثُمَّ يَبْعَثُهَا فِي صَدَائِقِ خَدِيجَةَ», interpretatie van de betekenis: «Soms slachtte hij een schaap, sneed het in stukken en stuurde die naar de vriendinnen van Khadiedjah.» (al-Boechaarie) Heb je je man of vrouw verloren, praat dan gerust over hem of haar, en houd de vrienden van toen. Vraag mensen om met je mee te eten. En wie later opnieuw trouwt [een vrouw na haar wachttijd], is niemand vergeten.",
        content_en:
          "The Prophet ﷺ went on speaking of Khadiedjah after she had died. 3Aa'ishah said: «وَرُبَّمَا ذَبَحَ الشَّاةَ، ثُمَّ يُقَطِّعُهَا أَعْضَاءً، ثُمَّ يَبْعَثُهَا فِي صَدَائِقِ خَدِيجَةَ», interpretation of the meaning: «Sometimes he slaughtered a sheep, cut it into pieces and sent them to the friends of Khadiedjah.» (al-Boechaarie) If you have lost your husband or wife, feel free to speak of them, and keep their friends. Ask people to eat with you. And whoever marries again later [a woman after her waiting period] hasn't forgotten anybody.",
      },
    ],
    title_nl: "Trouw aan wie er niet meer is",
    title_en: "Loyal to the one who has gone",
  },
  {
    title: "المرحلة التي لا تنتهي.",
    sections: [
      {
        content:
          "وعد الله من يصبرون ويصلون ويدفعون السيئة بالحسنة: ﴿جَنَّـٰتُ عَدۡنࣲ يَدۡخُلُونَهَا وَمَن صَلَحَ مِنۡ ءَابَآئِهِمۡ وَأَزۡوَٰجِهِمۡ وَذُرِّيَّـٰتِهِمۡ﴾ [سورة الرعد: ٢٣]. فالبيت الذي بدأ بسلام عند الباب يُرجى له باب آخر لا تعب وراءه. قل لزوجك اليوم: «أرجو أن نكون معًا هناك»، ثم ساعده على الصلاة التالية.",
        content_nl:
          "Wie geduldig is, bidt en kwaad met goed beantwoordt, gaat de tuinen binnen, samen met de goeden onder zijn ouders, echtgenoten en kinderen (ar-Ra3d: 22-23). Jullie huis begon met een groet bij de deur. Hoop op nog een deur, waarachter niemand meer moe is. Zeg het vandaag: “Ik hoop dat wij daar samen zijn.” En bid dan samen het volgende gebed.",
        content_en:
          "Those who are patient, pray and answer evil with good enter the gardens, together with the righteous among their parents, spouses and children (ar-Ra3d: 22-23). Your home began with a greeting at the door. Hope for one more door, behind which nobody is tired any longer. Say it today: “I hope that we'll be there together.” And then pray the next prayer together.",
      },
    ],
    title_nl: "De fase die niet ophoudt",
    title_en: "The stage that doesn't end",
  },
];

/**
 * The spreads fix the reading order: 13 + 12 + 12 + 11 gives 48 chapters, with the stages starting
 * at positions 0, 13, 25 and 37. Adding a chapter to an early array moves the later ones up, so
 * anything that remembers a chapter by its position would then point to its neighbour. Spreading
 * makes a new outer array but keeps the same chapter objects: a later push to BUILDING wouldn't
 * reach the book, while a changed title inside one of its chapters would. An array left out here
 * would still compile as far as its type goes, yet its stage would be absent from the book.
 */
const book: BookText = {
  chapters: [...FIRST_YEAR, ...BUILDING, ...FULL_HOUSE, ...TOGETHER_AGAIN],
  words_nl: 156_924,
  words_en: 157_618,
};

/**
 * The four stage arrays stay private, so importers get the flat list and would have to keep the
 * stage boundaries themselves. The underscores in 156_924 and 157_618 merely group digits; the
 * values are the plain numbers 156924 and 157618. Like the counts in 14.ts they are literals, so
 * adding or removing a chapter doesn't move them. The annotation gives importers the type BookText
 * and not the exact literals, and it also makes the compiler reject a misspelt field written
 * directly in the object.
 */
export default book;
