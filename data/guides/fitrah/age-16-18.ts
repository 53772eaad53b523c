/*
 * Assembles the guidance record for parents of young people aged 16 to 18, in the same trilingual
 * shape as the group for 13 to 15. Two bracket labels feed the composeTrait calls, and the
 * resulting traits sit beside hand-written heart actions that cite their verses through inQuran.
 * The whole object is produced by a single pass at module load, with no function to call and no
 * input, so a change of content is a change to these literals. Importing modules share that one
 * exported object, and altering it at run time would be visible to each of them.
 */
import { composeTrait, inQuran } from "../compose";
import type { FitrahAgeGroup } from "../types";

/**
 * Label shared by the traits on searching for a purpose and on earning money. Both composeTrait
 * calls receive this same object rather than a copy, so treat it as read-only: a change made to it
 * in place could show up in more than one trait. A text needed for just one trait calls for a
 * separate constant. Keep it declared before the export that reads it.
 */
const AT_SIXTEEN = {
  nl: "Eerste categorie: zestien jaar",
  en: "First category: sixteen years",
  ar: "الفئة الأولى: ستّ عشرة سنة",
};

/**
 * Covers seventeen and eighteen, so that with sixteen in the other label the "16-18" range is
 * complete. It tags the traits on longing for marriage, getting to know someone and standing on
 * one's own feet. The topic decides the bracket: talk of marriage and of leaving home is placed
 * here and not at sixteen. Moving a trait to the other bracket means changing its sub_phase and
 * also its position, since the list keeps the brackets grouped.
 */
const TO_EIGHTEEN = {
  nl: "Tweede categorie: zeventien en achttien jaar",
  en: "Second category: seventeen and eighteen years",
  ar: "الفئة الثانية: سبع عشرة سنة وثماني عشرة",
};

/**
 * The trait on getting to know someone passes no aspects; it directly follows the one on marriage,
 * whose subject it narrows. The heart action id "patience" also occurs in the 13-15 group, so such
 * an id is unique within a group but not across groups; a lookup over several groups needs the
 * group id as well. inQuran takes the reference, the Arabic surah name, then Dutch and English
 * spellings: "3:159" passes both, while "2:216" passes one, as al-Baqarah is written alike in both
 * languages. Keep that order, because swapped spellings are easy to miss.
 */
export const FITRAH_AGE_16_18: FitrahAgeGroup = {
  id: "16-18",
  title: { nl: "Jongeren van 16 tot 18 jaar", en: "Young people from 16 to 18 years", ar: "الشباب من 16 إلى 18 سنة" },
  subtitle: {
    nl: "Bijna volwassen - De fitrah gaat op weg",
    en: "Nearly grown - Fitrah sets out",
    ar: "على أبواب الرشد - الفطرة تبدأ رحلتها",
  },
  description: {
    nl: "U wordt van bestuurder bijrijder. Uw kind kiest, en hoort graag dat u er bent als het de weg even kwijt is.",
    en: "You move from the driver's seat to the passenger's. Your child chooses, and is glad to know you are there when the road is lost.",
    ar: "تنتقلون من مقعد السائق إلى المقعد الذي بجانبه. ولدكم يختار، ويسعده أن يجدكم إذا ضلّ الطريق قليلًا.",
  },
  fitrahTraits: [
    composeTrait({
      trait: { nl: "Zoeken naar een doel", en: "Searching for a purpose", ar: "البحث عن هدف في الحياة" },
      sub_phase: AT_SIXTEEN,
      guidance: {
        nl: "Een studie, een vak, een plek in de wereld: de keuze voelt enorm. Begin niet bij het salaris of bij uw eigen droom, maar bij drie vragen: wat kun je goed, waar heeft iemand iets aan, en kun je er Allaah tevreden mee stellen?",
        en: "A course, a trade, a place in the world: the choice feels enormous. Don't begin with the salary or your own dream, but with three questions: what are you good at, who is helped by it, and can you please Allaah with it?",
        ar: "دراسة أو مهنة أو مكان في هذا العالم: يبدو الاختيار هائلًا. لا تبدؤوا بالراتب ولا بحلمكم أنتم، بل بثلاثة أسئلة: ماذا تحسن؟ ومن ينتفع به؟ وهل ترضي الله به؟",
      },
      aspects: {
        self_leadership: {
          nl: "Laat uw kind zelf bellen, zich inschrijven en een dag meelopen. U leest mee als het erom vraagt. Een eigen omweg leert meer dan uw rechte pad.",
          en: "Let your child make the phone call, register and spend a day at the workplace. You read along when asked. A detour of one's own teaches more than your straight path.",
          ar: "دعوه يتّصل ويسجّل ويزور مكان العمل يومًا بنفسه، وراجعوا معه إن طلب. فطريق طويل اختاره هو يعلّمه أكثر من طريقكم القصير.",
        },
        emotions: {
          nl: "Achter luiheid zit vaak angst om te falen. Vraag: “Wat is het ergste wat kan gebeuren, en wat doen we dan?”",
          en: "Behind laziness there is often fear of failing. Ask: “What is the worst that can happen, and what would we do then?”",
          ar: "وراء الكسل خوف من الفشل غالبًا. فاسألوه: ما أسوأ ما قد يحدث؟ وماذا نفعل عندها؟",
        },
        sincerity: {
          nl: "Vraag uzelf voor wie dat diploma is. Een kind is er niet om uw gemiste kans in te halen of de buren te overtuigen.",
          en: "Ask yourself for whom that diploma is. A child isn't there to catch up on your missed chance or to convince the neighbours.",
          ar: "اسألوا أنفسكم: لمن هذه الشهادة؟ فليس ولدكم ليعوّض ما فاتكم ولا ليثبت شيئًا للجيران.",
        },
        love_fear: {
          nl: "Vertel dat Allaah iemand niet meet aan zijn cijfers, maar aan wat hij met zijn gaven doet. Een timmerman die eerlijk werkt, staat bij Hem niet lager dan een dokter.",
          en: "Say that Allaah doesn't measure a person by marks, but by what they do with their gifts. With Him an honest carpenter doesn't rank below a doctor.",
          ar: "أخبروه أنّ الله لا يزن الناس بدرجاتهم، بل بما يعملون فيما أعطاهم. فالنجّار الأمين ليس عنده دون الطبيب.",
        },
        patience: {
          nl: "Een verkeerde keuze is te herstellen. Heb geduld met een tussenjaar, een tweede poging of een andere richting, en reken geen verloren tijd voor.",
          en: "A wrong choice can be mended. Have patience with a gap year, a second attempt or a new direction, and don't count up lost time.",
          ar: "الاختيار الخاطئ يمكن إصلاحه. الزموا الصبر إن أعاد سنة أو غيّر طريقه، ولا تعدّوا عليه ما ضاع.",
        },
        advice: {
          nl: "Leer het istikhaarah: eerst navragen en nadenken, dan twee rak3ah en Allaah om het beste vragen, en dan doen. Wacht niet op een droom.",
          en: "Teach istikhaarah: first ask around and think, then pray two rak'ahs and ask Allaah for what is best, and then act. There is no need to wait for a dream.",
          ar: "علّموه الاستخارة: يستشير ويفكّر، ثم يصلّي ركعتين ويسأل الله الخير، ثم يمضي. ولا حاجة إلى انتظار رؤيا.",
        },
        time_management: {
          nl: "Werk terug vanaf de datum: wat moet er deze maand, en deze week? Laat de gebedstijden de blokken van de dag zijn; dat houdt ook een studieweek bij elkaar.",
          en: "Work back from the date: what is needed this month, and this week? Let the prayer times divide the day; that holds a study week together too.",
          ar: "ابدؤوا من الموعد الأخير وارجعوا: ماذا يلزم هذا الشهر، وهذا الأسبوع؟ واجعلوا أوقات الصلاة تقسّم اليوم، فهي ترتّب أسبوع الدراسة أيضًا.",
        },
        knowing_enemies: {
          nl: "De satan zegt: zonder succes ben je niets. Zeg hardop waar u trots op bent en wat nooit op een cijferlijst zal staan.",
          en: "Satan says: without success you are nothing. Say aloud what you are proud of that will never be on a report.",
          ar: "يقول الشيطان: بلا نجاح لست شيئًا. فقولوا له ما تعتزّون به فيه ممّا لا يُكتب في شهادة.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Eigen geld verdienen", en: "Earning one's own money", ar: "حبّ الكسب والاعتماد على النفس" },
      sub_phase: AT_SIXTEEN,
      guidance: {
        nl: "Het eerste loon is een feest. Leer nu hoe geld werkt: eerst delen, dan sparen, dan uitgeven. Praat ook over wat je niet doet voor geld, zoals rente, bedrog of werk dat het gebed onmogelijk maakt.",
        en: "The first wages are a feast. Teach now how money works: first share, then save, then spend. Talk too about what you won't do for money, such as interest, deceit or work that makes prayer impossible.",
        ar: "أوّل أجر فرحة كبيرة. علّموه الآن كيف يدبّر المال: يتصدّق ثم يدّخر ثم ينفق. وحدّثوه عمّا لا نفعله من أجل المال، كالربا والغشّ وعمل يضيّع الصلاة.",
      },
      aspects: {
        self_leadership: {
          nl: "Laat uw kind een maand lang alles opschrijven wat het uitgeeft, en daarna zelf een besluit nemen. Uw oordeel over die sneakers is dan niet meer nodig.",
          en: "Let your child write down every expense for a month, and then make a decision. Your verdict on those trainers is no longer needed.",
          ar: "دعوه يكتب كلّ ما ينفقه شهرًا، ثم يقرّر بنفسه. فلا يحتاج بعدها إلى رأيكم في ثمن الحذاء.",
        },
        emotions: {
          nl: "Een baas die uitvalt of een klant die scheldt: luister en vraag wat uw kind nodig heeft. Wordt het uitgebuit of lastiggevallen, help het dan weg te gaan.",
          en: "A boss who snaps, a customer who swears: listen, and ask what your child needs. If they are exploited or harassed, help them to leave.",
          ar: "مدير يصرخ أو زبون يشتم: استمعوا إليه واسألوه ماذا يحتاج. وإن استُغلّ أو تعرّض لمضايقة فأعينوه على ترك العمل.",
        },
        sincerity: {
          nl: "Werken om je ouders te helpen of later te kunnen trouwen is een goede daad. Zeg dat erbij, dan krijgt een avond vakken vullen betekenis.",
          en: "Working to help your parents or to be able to marry is a good deed. Say so, and an evening of stacking shelves has meaning.",
          ar: "العمل ليعين والديه أو ليتزوّج غدًا عمل صالح. قولوا له ذلك، فيصير لمساء متعب في المتجر معنى.",
        },
        love_fear: {
          nl: "Vertel dat Allaah de Gever is en dat eerlijk verdiend brood zegen heeft. Maak niet bang voor armoede: angst maakt gierig.",
          en: "Say that Allaah is the Provider and that honestly earned bread is blessed. Don't frighten with poverty: fear makes people stingy.",
          ar: "أخبروه أنّ الله هو الرزّاق، وأنّ في الكسب الحلال بركة. ولا تخوّفوه بالفقر، فالخوف يورث البخل.",
        },
        patience: {
          nl: "Sparen is geduld met een getal erbij. Spreek af dat elke grote aankoop twee weken wacht.",
          en: "Saving is patience with a number on it. Agree that every large purchase waits two weeks.",
          ar: "الادّخار من الصبر. فاتّفقوا معه على أن ينتظر أسبوعين قبل كلّ شراء كبير.",
        },
        advice: {
          nl: "Waarschuw voor achteraf betalen, gokken en snelle winst op een app. Is er al een schuld, word dan niet boos, maar maak samen een plan.",
          en: "Warn against pay-later schemes, gambling and quick profit from an app. If there is a debt already, don't rage: make a plan together.",
          ar: "حذّروه من الشراء بالدَّين ومن القمار ومن الربح السريع في التطبيقات. وإن وقع في دَين فلا تغضبوا، بل ضعوا معًا خطّة للسداد.",
        },
        time_management: {
          nl: "Spreek een grens af: werk mag niet ten koste gaan van slaap, school en gebed. Een vrije vrijdagmiddag is vaak te regelen als je erom vraagt.",
          en: "Agree on a limit: work mustn't cost sleep, school or prayer. Friday afternoon off can often be arranged if you ask.",
          ar: "ضعوا حدًّا: لا يكون العمل على حساب النوم والدراسة والصلاة. وكثيرًا ما يمكن الاتّفاق على وقت صلاة الجمعة لمن طلبه.",
        },
        knowing_enemies: {
          nl: "Reclame verkoopt het gevoel dat je iets mist. Vraag bij elke aanbieding: “Wilde ik dit gisteren ook al?”",
          en: "Advertising sells the feeling that you lack something. At every offer ask: “Did I want this yesterday?”",
          ar: "الإعلان يبيع الشعور بالنقص. فليسأل نفسه عند كلّ عرض: هل كنت أريده أمس؟",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Verlangen naar een eigen gezin", en: "Longing for marriage", ar: "الرغبة في الزواج" },
      sub_phase: TO_EIGHTEEN,
      guidance: {
        nl: "Praat over trouwen voordat er een naam valt. Vertel wat een huwelijk draagt: geloof, karakter, geduld, afspraken over geld en taken. Vertel ook wat u zelf geleerd hebt. De Profeet ﷺ raadde jongeren het huwelijk aan, en wie het nog niet kan, het vasten (Sahih al-Bukhari).",
        en: "Talk about marriage before a name is mentioned. Say what carries a marriage: faith, character, patience, agreements on money and tasks. Say what you have learned yourself too. The Prophet ﷺ advised young people to marry, and those who can't yet, to fast (Sahih al-Bukhari).",
        ar: "تحدّثوا عن الزواج قبل أن يُذكر اسم أحد. أخبروه بما يقوم عليه: الدين والخلق والصبر والتفاهم في المال والمسؤوليات، وبما تعلّمتم أنتم. وقد أرشد النبي ﷺ الشباب إلى الزواج، ومن لم يستطع فإلى الصوم (صحيح البخاري).",
      },
      aspects: {
        self_leadership: {
          nl: "Vraag niet alleen “met wie wil je trouwen?”, maar “met wie zou jíj getrouwd zijn?” Leren koken, luisteren en sorry zeggen begint nu, voor zoons evengoed als voor dochters.",
          en: "Don't only ask “whom do you want to marry?”, but also “what would it be like to be married to you?” Learning to cook, to listen and to say sorry begins now, for sons as much as for daughters.",
          ar: "لا تسألوه فقط: من تريد؟ بل أيضًا: كيف ستكون أنت زوجًا؟ فتعلّم الطبخ والاستماع والاعتذار يبدأ الآن، للأبناء والبنات.",
        },
        emotions: {
          nl: "Is er iemand, schrik dan niet. Dat uw kind het vertelt, is het beste nieuws van de dag. Vraag eerst wat het in die ander waardeert.",
          en: "If there is someone, don't be alarmed. That your child tells you is the best news of the day. Ask first what they value in that person.",
          ar: "إن أخبركم أنّ في قلبه أحدًا فلا تفزعوا، فإخباره لكم أحسن ما في الأمر. واسألوه أوّلًا: ماذا أعجبك فيه؟",
        },
        sincerity: {
          nl: "Kijk zelf ook naar geloof en karakter, en niet eerst naar afkomst, geld of huidskleur. Uw kind ziet waar u werkelijk op let.",
          en: "Look at faith and character yourself, and not first at origin, money or skin colour. Your child sees what you really go by.",
          ar: "انظروا أنتم أيضًا إلى الدين والخلق، لا إلى النسب والمال واللون أوّلًا. فهو يرى ما يهمّكم حقًّا.",
        },
        love_fear: {
          nl: "Dwing nooit, en dring niet aan tot een ja geen ja meer is. Een huwelijk zonder vrije instemming wees de Profeet ﷺ af (Sahih al-Bukhari).",
          en: "Never force, and don't press until a yes is no longer a yes. The Prophet ﷺ rejected a marriage without free consent (Sahih al-Bukhari).",
          ar: "لا تُكرهوه أبدًا، ولا تلحّوا حتى تصير نعم بلا رضا. فقد ردّ النبي ﷺ نكاح من زُوّجت وهي كارهة (صحيح البخاري).",
        },
        patience: {
          nl: "Tussen willen en kunnen liggen soms jaren. Noem dat geduld geen wachtkamer: het is de tijd om iemand te worden.",
          en: "Between wanting and being able there are sometimes years. Don't call that patience a waiting room: it is time for becoming someone.",
          ar: "بين الرغبة والقدرة سنوات أحيانًا. فلا تجعلوا الصبر فيها انتظارًا فارغًا، بل هي وقت لبناء النفس.",
        },
        advice: {
          nl: "Maak het niet onnodig zwaar met dure feesten en hoge eisen. Help liever met een eenvoudig begin als het zover is, op een leeftijd die wijs en wettig is.",
          en: "Don't make it needlessly hard with costly parties and high demands. Rather help with a simple start when the time comes, at an age that is wise and lawful.",
          ar: "لا تصعّبوا الزواج بالحفلات الغالية وكثرة الشروط. بل أعينوه على بداية بسيطة إذا حان الوقت، في سنّ يبلغ فيه الرشد ويسمح به القانون.",
        },
        time_management: {
          nl: "Plan af en toe een avond met een echtpaar dat het goed heeft samen. Een uur aan die tafel zegt meer dan tien filmpjes over liefde.",
          en: "Now and then spend an evening with a couple who are happy together. An hour at that table says more than ten videos about love.",
          ar: "زوروا أحيانًا زوجين بينهما مودّة. فساعة على مائدتهما أبلغ من عشرة مقاطع عن الحبّ.",
        },
        knowing_enemies: {
          nl: "Films en apps verkopen liefde zonder verantwoordelijkheid. Vraag bij zo'n verhaal: “En wie staat er om drie uur 's nachts op?”",
          en: "Films and apps sell love without responsibility. At such a story ask: “And who gets up at three in the morning?”",
          ar: "تبيع الأفلام والتطبيقات حبًّا بلا مسؤولية. فاسألوه عند مثل هذه القصص: ومن يقوم في الثالثة ليلًا؟",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Iemand leren kennen", en: "Getting to know someone", ar: "أ. التعرّف إلى من يريد الزواج به" },
      sub_phase: TO_EIGHTEEN,
      guidance: {
        nl: "Dat mag, met open kaarten: met een doel, met medeweten van de ouders, en niet alleen achter een gesloten deur. Geef een lijst met echte vragen mee: hoe ga je om met ruzie, met geld, met je moeder? En vraag eens na bij wie diegene goed kent.",
        en: "That is allowed, in the open: with a purpose, with the parents' knowledge, and not alone behind a closed door. Give a list of real questions: how do you handle quarrels, money, your mother? And ask people who know that person well.",
        ar: "لا بأس بذلك في وضوح: بقصد الزواج، وبعلم الأهل، وبلا خلوة. وأعطوه أسئلة حقيقيّة: كيف تتصرّف عند الخلاف؟ وفي المال؟ ومع والدتك؟ واسألوا عنه من يعرفه جيّدًا.",
      },
    }),
    composeTrait({
      trait: { nl: "Op eigen benen staan", en: "Standing on one's own feet", ar: "الاستعداد لترك البيت" },
      sub_phase: TO_EIGHTEEN,
      guidance: {
        nl: "Straks is er niemand die uw kind wekt voor fajr. Bouw de hulp daarom nu af in plaats van straks in één klap: eigen wekker, eigen was, eigen afspraken. En zeg erbij dat het huis altijd open blijft.",
        en: "Soon nobody will be there to wake them for fajr. So take the help away step by step now, rather than all at once later: their own alarm, their own washing, their own appointments. And add that the house always stays open.",
        ar: "قريبًا لن يوقظه أحد لصلاة الفجر. فخفّفوا المساعدة الآن شيئًا فشيئًا بدل أن تنقطع دفعة واحدة: منبّهه وغسيله ومواعيده عليه. وقولوا له إنّ البيت مفتوح له دائمًا.",
      },
      aspects: {
        self_leadership: {
          nl: "Laat uw kind één week het huishouden leiden, met het echte budget. Wie dat kan, durft ook nee te zeggen op een studentenkamer.",
          en: "Let your child run the household for a week, on the real budget. Whoever can do that also dares to say no in a student flat.",
          ar: "دعوه يدير البيت أسبوعًا بالميزانية الحقيقيّة. فمن قدر على هذا قدر أن يقول لا وهو بعيد عنكم.",
        },
        emotions: {
          nl: "U zult het missen, en uw kind is banger dan het laat zien. Zeg beide dingen één keer hardop, en help dan dozen tillen.",
          en: "You will miss them, and your child is more afraid than they show. Say both things aloud once, and then help carry the boxes.",
          ar: "ستشتاقون إليه، وهو خائف أكثر ممّا يُظهر. قولوا هذا وذاك مرّة واحدة، ثم ساعدوه في حمل الصناديق.",
        },
        sincerity: {
          nl: "Houd uw kind niet klein omdat u het nodig hebt. U hebt het grootgebracht om te gaan.",
          en: "Don't keep your child small because you need them. You raised them to go.",
          ar: "لا تبقوه صغيرًا لأنكم تحتاجون إليه. فقد ربّيتموه ليمضي.",
        },
        love_fear: {
          nl: "Geef geen lijst met gevaren mee, maar een band met Allaah: één smeekbede, één bladzijde, één moskee in de buurt met mensen die het kennen.",
          en: "Don't send a list of dangers along, but a bond with Allaah: one supplication, one page, one mosque nearby where people know them.",
          ar: "لا تحمّلوه قائمة بالمخاطر، بل صلة بالله: دعاء واحد، وصفحة واحدة، ومسجد قريب يعرفه فيه الناس.",
        },
        patience: {
          nl: "Bel niet elke dag om te controleren. Geduld is nu wachten tot uw kind zelf belt, en dan tijd hebben.",
          en: "Don't ring every day to check. Patience now means waiting until your child rings, and then having time.",
          ar: "لا تتّصلوا كلّ يوم لتراقبوه. فالصبر الآن أن تنتظروا اتّصاله هو، ثم تفرّغوا له.",
        },
        advice: {
          nl: "Bespreek eerlijk wat het tegenkomt: alcohol, drugs, feesten, eenzaamheid. Spreek af dat u het altijd ophaalt, op elk uur, zonder preek onderweg.",
          en: "Speak honestly about what will come: alcohol, drugs, parties, loneliness. Agree that you will always fetch them, at any hour, without a sermon on the way.",
          ar: "حدّثوه بصراحة عمّا سيلقاه: الخمر والمخدّرات والحفلات والوحدة. واتّفقوا على أن تأتوا لأخذه في أيّ ساعة، بلا موعظة في الطريق.",
        },
        time_management: {
          nl: "Kies één vaste dag in de week om samen te eten, ook als uw kind al uit huis is. Wie dat mist, komt de week erna gewoon weer.",
          en: "Choose one fixed day a week to eat together, also after your child has moved out. Whoever misses it simply comes the week after.",
          ar: "اجعلوا يومًا ثابتًا في الأسبوع للطعام معًا ولو ترك البيت. ومن فاته جاء في الأسبوع التالي.",
        },
        knowing_enemies: {
          nl: "Wie alleen is en boos op onrecht, is makkelijk te werven door mensen met simpele antwoorden. Praat over het nieuws, deel de verontwaardiging, en wijs een weg om echt te helpen.",
          en: "Whoever is alone and angry at injustice is easily recruited by people with simple answers. Talk about the news, share the outrage, and show a way of truly helping.",
          ar: "من كان وحيدًا غاضبًا من الظلم سهل على أصحاب الأجوبة السهلة أن يجرّوه إلى الغلوّ. فتحدّثوا معه عن الأخبار، وشاركوه ألمه، ودلّوه على طريق نافع يساعد به الناس.",
        },
      },
    }),
  ],
  heartActions: [
    {
      id: "reliance",
      title: { nl: "Op Allaah vertrouwen (tawakkoel)", en: "Relying on Allaah (tawakkul)", ar: "التوكّل على الله" },
      description: {
        nl: "Kiezen, aan de slag gaan en de uitkomst uit handen geven.",
        en: "Choosing, getting to work, and letting the outcome out of your hands.",
        ar: "أن يختار ويعمل، ثم يسلّم النتيجة لله.",
      },
      method: {
        nl: "Ga bij elke grote stap langs vier haltes: vragen aan wie het weet, istikhaarah, besluiten, doorgaan. Valt het tegen, vraag Allaah dan opnieuw en zet de volgende stap.",
        en: "Take every large step by four stops: ask those who know, istikhaarah, decide, go on. If it disappoints, ask Allaah again and take the next step.",
        ar: "عند كلّ خطوة كبيرة أربع محطّات: يستشير، ويستخير، ويعزم، ويمضي. وإن خاب أمله فليدع الله من جديد ويخطُ الخطوة التالية.",
      },
      daleel: {
        nl: "En als je besloten hebt, vertrouw dan op Allaah.",
        en: "And when you have decided, put your trust in Allaah.",
        ar: "فَإِذَا عَزَمۡتَ فَتَوَكَّلۡ عَلَى ٱللَّهِ",
      },
      sources: [inQuran("3:159", "آل عمران", "Aal 3Imraan", "Aal 'Imraan")],
    },
    {
      id: "contentment",
      title: {
        nl: "Tevredenheid met wat Allaah beslist (ridaa)",
        en: "Contentment with Allaah's decree (ridaa)",
        ar: "الرضا",
      },
      description: {
        nl: "Je best doen, en vrede hebben met wat niet lukte.",
        en: "Doing your best, and being at peace with what didn't work out.",
        ar: "أن يبذل جهده، ثم يرضى بما لم يتمّ.",
      },
      method: {
        nl: "Afgewezen, gezakt, uitgeloot: laat het verdriet er eerst zijn. Vertel weken later over een deur die bij u dichtging en waar u nu blij om bent. Beloof niet dat het altijd zo duidelijk wordt.",
        en: "Turned down, failed, no place: let the grief be there first. Weeks later tell about a door that closed on you and that you are glad of now. Don't promise that it always becomes so clear.",
        ar: "رُفض طلبه أو رسب أو فاتته الفرصة: دعوه يحزن أوّلًا. ثم احكوا له بعد أسابيع عن باب أُغلق دونكم وأنتم اليوم تحمدون الله عليه. ولا تعدوه بأنّ الحكمة تظهر دائمًا.",
      },
      daleel: {
        nl: "Misschien hebben jullie een hekel aan iets terwijl het goed voor jullie is.",
        en: "Perhaps you dislike a thing while it is good for you.",
        ar: "وَعَسَىٰٓ أَن تَكۡرَهُواْ شَيۡـࣰٔا وَهُوَ خَيۡرࣱ لَّكُمۡ",
      },
      sources: [inQuran("2:216", "البقرة", "al-Baqarah")],
    },
    {
      id: "accountability",
      title: { nl: "Jezelf nagaan (moehaasabah)", en: "Taking stock of oneself (muhaasabah)", ar: "محاسبة النفس" },
      description: {
        nl: "Even stilstaan bij de dag, eerlijk en zonder jezelf af te branden.",
        en: "Pausing over the day, honestly and without tearing yourself down.",
        ar: "وقفة مع اليوم، بصدق ومن غير جلد للنفس.",
      },
      method: {
        nl: "Drie vragen voor het slapen: waar dank ik Allaah voor, waar heb ik spijt van, wat doe ik morgen anders? Doe het zelf ook, en vraag uw kind nooit om de antwoorden.",
        en: "Three questions before sleep: what do I thank Allaah for, what am I sorry for, what will I do differently tomorrow? Do it yourself as well, and never ask your child for the answers.",
        ar: "ثلاثة أسئلة قبل النوم: علام أشكر الله؟ وعلام أستغفره؟ وماذا أغيّر غدًا؟ افعلوها أنتم أيضًا، ولا تطلبوا منه أن يخبركم بأجوبته.",
      },
      daleel: {
        nl: "Laat ieder kijken naar wat hij voor morgen heeft klaargelegd.",
        en: "Let every soul look to what it has prepared for tomorrow.",
        ar: "وَلۡتَنظُرۡ نَفۡسࣱ مَّا قَدَّمَتۡ لِغَدࣲ",
      },
      sources: [inQuran("59:18", "الحشر", "al-Hashr")],
    },
    {
      id: "patience",
      title: { nl: "Geduld en volhouden (sabr)", en: "Patience and perseverance (sabr)", ar: "الصبر والثبات" },
      description: {
        nl: "Trouw blijven aan wat goed is als de beloning ver weg lijkt.",
        en: "Staying true to what is good when the reward seems far away.",
        ar: "أن يبقى على الخير وإن بدا الثواب بعيدًا.",
      },
      method: {
        nl: "Zoek samen een voorbeeld dichtbij: een opa die opnieuw begon, een tante die 's avonds studeerde. Vraag hoe zij het volhielden. Help uw kind om de volgende week te zien, en niet meteen de komende tien jaar.",
        en: "Find an example close by: a grandfather who started again, an aunt who studied in the evenings. Ask how they kept going. Help your child to see next week, not the next ten years.",
        ar: "ابحثوا عن قدوة قريبة: جدّ بدأ من جديد، أو عمّة درست في المساء، واسألوهما كيف صبرا. وأعينوه على أن ينظر إلى الأسبوع القادم لا إلى عشر سنوات.",
      },
      daleel: {
        nl: "Met de moeite komt verlichting.",
        en: "With hardship comes ease.",
        ar: "فَإِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرًا",
      },
      sources: [inQuran("94:5", "الشرح", "ash-Sharh")],
    },
  ],
};
