/*
 * Supplies the content that helps parents introduce four Names of Allaah to children aged ten to
 * twelve, as one constant with no logic of its own. Reader-facing prose sits in objects with
 * Dutch, English and Arabic side by side, so one entry serves all three languages. Within an
 * entry, the text runs from meaning and Quranic evidence, through why the Name suits this age, to
 * habits to drop, qualities to grow, practices, example sentences and a way to present it. The
 * import is type-only: it checks the shape during compilation and leaves nothing behind at
 * runtime.
 */
import type { NamesAgeGroup } from "../types";

/**
 * Edit the three languages of a text together, but by sense, not word for word: supplication may
 * be "in het Nederlands" in nl, "in English" in en, and in the child's own words in ar. Each name
 * is a single Arabic string; its transliteration stands inside meaning, as Al-Qarieb and
 * Al-Qareeb. List fields vary in length, so pair translations within an item: the first tasfiya
 * holds two items, the later ones hold one. Curly quotes inside texts need no escaping, whereas a
 * straight double quote would end the string. const prevents rebinding, but doesn't freeze the
 * nested data that importers share.
 */
export const NAMES_AGE_10_12: NamesAgeGroup = {
  id: "age_10_12",
  title: { nl: "Kinderen (10-12 jaar)", en: "Children (10-12 years)", ar: "الأولاد (١٠-١٢ سنة)" },
  description: {
    nl: "Namen voor een kind dat zelf de wereld in gaat: Wie is dichtbij, Wie past op mij, en waarom gaat het zoals het gaat?",
    en: "Names for a child going out into the world: Who is near, Who watches over me, and why do things go the way they go?",
    ar: "أسماء لمن بدأ يخرج إلى العالم بنفسه: من القريب منّي؟ ومن يحفظني؟ ولماذا تجري الأمور هكذا؟",
  },
  names: [
    {
      name: "القَرِيب",
      meaning: {
        nl: "Al-Qarieb is Degene Die dichtbij is: voor wie Hem aanroept is er geen afstand, geen wachttijd en geen tussenpersoon.",
        en: "Al-Qareeb is the One Who is near: for those who call on Him there is no distance, no queue and no go-between.",
        ar: "القريب هو الذي يقرب ممّن دعاه، فلا بُعد ولا انتظار ولا واسطة.",
      },
      evidence: {
        nl: "“Mijn Heer is dichtbij en verhoort.” (Hoed: 61)",
        en: "“My Lord is near and answers.” (Hood: 61)",
        ar: "﴿إِنَّ رَبِّي قَرِيبࣱ مُّجِيبࣱ﴾ [هود: ٦١]",
      },
      explanation: {
        nl: "Uw kind vertelt u niet meer alles, en dat hoort zo. Juist daarom is deze Naam nu een geschenk: er is altijd Iemand aan Wie het alles kan zeggen, zonder eerst de goede woorden te zoeken. Leer het dat je Allaah ook in het Nederlands iets mag vragen, op de fiets, of huilend onder de deken.",
        en: "Your child no longer tells you everything, and that is as it should be. That is why this Name is a gift now: there is always Someone to Whom everything can be said, without finding the right words first. Teach your child that supplication may be in English, on a bicycle, or in tears under the blanket.",
        ar: "لم يعد يخبركم بكلّ شيء، وهذا طبيعيّ. ولهذا صار هذا الاسم هديّة له الآن: هناك دائمًا من يقول له كلّ شيء من غير أن يبحث عن الكلمات المناسبة. علّموه أن يدعو بكلامه هو، في الطريق، وتحت الغطاء وهو يبكي.",
      },
      reason: {
        nl: "Uw kind krijgt geheimen, en heeft Iemand nodig om ze bij te bewaren.",
        en: "Your child begins to have secrets, and needs Someone to keep them with.",
        ar: "صارت له أسرار، ويحتاج إلى من يودعها عنده.",
      },
      targhib_tarhib: {
        nl: "Wie zich dicht bij Allaah weet, is minder afhankelijk van wat de groep vindt. Pas op dat Hij niet alleen bij nood genoemd wordt: dan lijkt Hij ver weg op gewone dagen.",
        en: "Whoever feels close to Allaah depends less on what the group thinks. Take care that He isn't mentioned only in need: then He seems far away on ordinary days.",
        ar: "من شعر بقرب الله قلّ تعلّقه برأي الرفاق. واحذروا ألا يُذكر الله إلا عند الشدّة، فيبدو بعيدًا في الأيّام العاديّة.",
      },
      tasfiya: [
        {
          nl: "Vraag niets aan graven, heiligen of amuletten: Allaah hoort u zonder omweg.",
          en: "Ask nothing of graves, saints or amulets: Allaah hears you without a detour.",
          ar: "لا تسألوا القبور ولا الأولياء ولا التمائم، فالله يسمعكم بلا واسطة.",
        },
        {
          nl: "Lees geen dagboek of berichten stiekem. Spreek openlijk af wat u meekijkt.",
          en: "Don't read a diary or messages in secret. Agree openly on what you will look at.",
          ar: "لا تقرؤوا مذكّراته أو رسائله خفية، بل اتّفقوا معه صراحة على ما ستطّلعون عليه.",
        },
      ],
      tazkiya: [
        {
          nl: "Nabijheid: ik kan Hem altijd bereiken.",
          en: "Nearness: I can always reach Him.",
          ar: "القرب: أستطيع أن أدعوه في كلّ وقت.",
        },
        {
          nl: "Openheid: ik hoef mij niet mooier voor te doen.",
          en: "Openness: I needn't pretend to be better than I am.",
          ar: "الصدق مع الله: لا أحتاج إلى أن أتجمّل.",
        },
      ],
      tarbiya: [
        {
          nl: "Blijf na één gebed per dag een minuut zitten en vraag in stilte, ieder voor zich.",
          en: "After one prayer a day stay seated for a minute and ask in silence, each for yourself.",
          ar: "اجلسوا دقيقة بعد صلاة واحدة في اليوم، وليدعُ كلّ واحد في نفسه.",
        },
        {
          nl: "Vertel welke smeekbede van u verhoord werd, en welke anders uitkwam.",
          en: "Tell which supplication of yours was answered, and which turned out differently.",
          ar: "احكوا له عن دعوة استُجيبت لكم، وعن أخرى جاءت على غير ما توقّعتم.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "Het voorhoofd: in soedjoed ben je het dichtst bij je Heer. Neem daar de tijd voor.",
          en: "The forehead: in sujood you are closest to your Lord. Take your time there.",
          ar: "الجبهة: أقرب ما تكون من ربّك وأنت ساجد، فلا تعجل.",
        },
      ],
      examples: [
        {
          nl: "Na een rotdag: “Je hoeft het mij niet te vertellen. Vertel het Allaah, en ik zet thee.”",
          en: "After a rotten day: “You needn't tell me. Tell Allaah, and I'll make some tea.”",
          ar: "بعد يوم سيّئ: لست مضطرًّا إلى أن تخبرني. أخبر الله، وأنا أعدّ الشاي.",
        },
        {
          nl: "Op kamp, ver van huis: “Wij zijn er niet, Allaah wel.”",
          en: "At camp, far from home: “We won't be there. Allaah is near.”",
          ar: "في المخيّم بعيدًا عن البيت: لسنا معك، والله قريب منك.",
        },
      ],
      howToPresent: {
        nl: "Zeg het in het donker of onderweg, in één zin, en vraag niet door.",
        en: "Say it in the dark or on the road, in one sentence, and don't press for more.",
        ar: "قولوها في جملة واحدة، في الطريق أو قبل النوم، ولا تلحّوا بالأسئلة.",
      },
    },
    {
      name: "الحَكِيم",
      meaning: {
        nl: "Al-Hakiem is de Alwijze: wat Hij maakt, bepaalt en voorschrijft, heeft een reden, ook als wij die niet zien.",
        en: "Al-Hakeem is the All-Wise: all that He makes, decrees and prescribes has a reason, even when we don't see it.",
        ar: "الحكيم هو الذي يضع كلّ شيء في موضعه، فلخلقه وأمره حكمة وإن خفيت علينا.",
      },
      evidence: {
        nl: "“En Hij is de Almachtige, de Alwijze.” (al-Hashr: 24)",
        en: "“And He is the Almighty, the All-Wise.” (al-Hashr: 24)",
        ar: "﴿وَهُوَ ٱلۡعَزِيزُ ٱلۡحَكِيمُ﴾ [الحشر: ٢٤]",
      },
      explanation: {
        nl: "“Waarom mag dat niet?” en “waarom werd oma ziek?” zijn nu echte vragen. Zoek samen naar redenen, want die zijn er vaak. Zeg ook eerlijk dat wij maar een klein stukje zien, zoals je van een tapijt soms alleen de achterkant met de knopen ziet.",
        en: "“Why isn't that allowed?” and “why did grandma fall ill?” are real questions now. Look for reasons together, for often there are some. Be honest too that we see only a small piece, as when you see only the knotted back of a carpet.",
        ar: "لماذا لا يجوز هذا؟ ولماذا مرضت جدّتي؟ صارت هذه أسئلة حقيقيّة. ابحثوا معه عن الحكمة فكثيرًا ما تظهر. وقولوا له بصدق إنّنا لا نرى إلا جزءًا صغيرًا، كمن يرى ظهر السجّادة وعُقَدها ولا يرى وجهها.",
      },
      reason: {
        nl: "Uw kind vraagt niet meer wie, maar waarom.",
        en: "Your child no longer asks who, but why.",
        ar: "لم يعد يسأل: من؟ بل صار يسأل: لماذا؟",
      },
      targhib_tarhib: {
        nl: "Wie op Zijn wijsheid vertrouwt, vindt rust voordat het antwoord komt. Verzin zelf geen redenen: “Allaah straft je omdat…” kan geen mens weten.",
        en: "Whoever trusts His wisdom finds calm before the answer comes. Don't invent reasons yourself: “Allaah is punishing you because...” is more than anyone can know.",
        ar: "من وثق بحكمة الله اطمأنّ قبل أن يعرف الجواب. ولا تخترعوا الأسباب، فقول: عاقبك الله لأنك فعلت كذا، لا يعلمه أحد.",
      },
      tasfiya: [
        {
          nl: "Vervang “omdat ik het zeg” door een reden in één zin.",
          en: "Replace “because I say so” with a reason in one sentence.",
          ar: "ضعوا مكان: لأنّي قلت ذلك، سببًا في جملة واحدة.",
        },
      ],
      tazkiya: [
        {
          nl: "Vertrouwen: er is een reden, ook als ik hem niet ken.",
          en: "Trust: there is a reason, even if I don't know it.",
          ar: "الثقة: هناك حكمة وإن لم أعرفها.",
        },
        {
          nl: "Nieuwsgierigheid: vragen stellen mag.",
          en: "Curiosity: asking is allowed.",
          ar: "حبّ المعرفة: لي أن أسأل.",
        },
      ],
      tarbiya: [
        {
          nl: "Zoek elke week één “waarom” uit over een gebod, bij iemand die het weet.",
          en: "Each week find out one “why” about a commandment, from someone who knows.",
          ar: "ابحثوا كلّ أسبوع عن حكمة أمر واحد من أوامر الله، عند من يعلم.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De tong: eerst denken, dan praten. Ook dat is een beetje wijsheid.",
          en: "The tongue: think first, then speak. That too is a little wisdom.",
          ar: "اللسان: يفكّر قبل أن يتكلّم، وهذا من الحكمة.",
        },
      ],
      examples: [
        {
          nl: "Als een plan niet doorgaat: “Ik baal ook. Misschien zien we later waar het goed voor was, misschien niet.”",
          en: "When a plan falls through: “I'm disappointed too. Perhaps we'll see later what it was good for, perhaps not.”",
          ar: "إذا لم تتمّ خطّة: أنا أيضًا حزنت. قد نعرف الحكمة لاحقًا، وقد لا نعرفها.",
        },
        {
          nl: "Bij het vasten: laat uw kind eerst zelf raden wat het leert van honger.",
          en: "When fasting: let your child guess first what hunger teaches.",
          ar: "عند الصيام: دعوه يفكّر أوّلًا ماذا يعلّمنا الجوع.",
        },
      ],
      howToPresent: {
        nl: "Vertel het verhaal van Moesa en al-Khidr (al-Kahf) als een raadsel, en stop voor de oplossing.",
        en: "Tell the story of Moosa and al-Khidr (al-Kahf) as a riddle, and pause before the solution.",
        ar: "احكوا له قصّة موسى والخضر عليهما السلام من سورة الكهف كأنها لغز، وتوقّفوا قبل الحلّ.",
      },
    },
    {
      name: "الحَفِيظ",
      meaning: {
        nl: "Al-Hafiedh is de Bewaarder: Hij bewaart de hemelen, de mensen en elke goede daad.",
        en: "Al-Hafeedh is the Guardian: He preserves the heavens, the people and every good deed.",
        ar: "الحفيظ هو الذي يحفظ السماوات والأرض، ويحفظ عباده، ويحفظ أعمالهم فلا تضيع.",
      },
      evidence: {
        nl: "“Mijn Heer waakt over alle dingen.” (Hoed: 57)",
        en: "“My Lord watches over all things.” (Hood: 57)",
        ar: "﴿إِنَّ رَبِّي عَلَىٰ كُلِّ شَيۡءٍ حَفِيظࣱ﴾ [هود: ٥٧]",
      },
      explanation: {
        nl: "De Profeet ﷺ zei tegen een jongen: wees zorgvuldig met wat Allaah je vraagt, dan bewaart Hij jou (at-Tirmidhi). Dat kan een kind van elf begrijpen: ik pas op mijn gebed, mijn ogen en mijn woorden, en Allaah past op mij.",
        en: "The Prophet ﷺ told a boy: take care of what Allaah asks of you, and He will take care of you (at-Tirmidhi). A child of eleven can grasp that: I look after my prayer, my eyes and my words, and Allaah looks after me.",
        ar: "قال النبي ﷺ لغلام: «احْفَظِ اللَّهَ يَحْفَظْكَ» [سنن الترمذي]. وهذا يفهمه ابن إحدى عشرة سنة: أحفظ صلاتي وعينيّ ولساني، والله يحفظني.",
      },
      reason: {
        nl: "Uw kind fietst alleen naar school en is online. U kunt niet overal bij zijn.",
        en: "Your child goes to school alone and is online. You can't be everywhere.",
        ar: "يذهب إلى المدرسة وحده ويدخل الإنترنت، ولا تستطيعون أن تكونوا معه في كلّ مكان.",
      },
      targhib_tarhib: {
        nl: "Wie op zijn grenzen past, staat er niet alleen voor. Gebeurt er toch iets naars, zeg dan nooit dat uw kind dan maar beter had moeten opletten.",
        en: "Whoever minds their boundaries doesn't stand alone. If something bad does happen, never say that your child should have been more careful.",
        ar: "من حفظ حدود الله لم يكن وحده. وإن أصابه مكروه فلا تقولوا له أبدًا: لو انتبهت لما حدث ذلك.",
      },
      tasfiya: [
        {
          nl: "Deel geen foto's van uw kind zonder het te vragen.",
          en: "Share no photos of your child without asking.",
          ar: "لا تنشروا صوره من غير إذنه.",
        },
      ],
      tazkiya: [
        {
          nl: "Veiligheid: Allaah bewaart mij.",
          en: "Safety: Allaah watches over me.",
          ar: "الأمان: الله يحفظني.",
        },
        {
          nl: "Zorg: ik ben zuinig op wat ik kreeg.",
          en: "Care: I look after what I was given.",
          ar: "الأمانة: أحافظ على ما أعطاني.",
        },
      ],
      tarbiya: [
        {
          nl: "Zeg samen Aayat al-Koersie voor het slapen.",
          en: "Recite Aayat al-Kursee together before sleep.",
          ar: "اقرؤوا معًا آية الكرسي قبل النوم.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De ogen: wegkijken van wat je liever niet had gezien, en het dan vertellen.",
          en: "The eyes: look away from what you'd rather not have seen, and then tell someone.",
          ar: "العين: تصرف نظرها عمّا يؤذيها، ثم يخبركم بما رأى.",
        },
      ],
      examples: [
        {
          nl: "Bij de voordeur: “Moge Allaah je bewaren”, en dan pas: “Heb je je sleutel?”",
          en: "At the front door: “May Allaah keep you safe”, and only then: “Have you got your key?”",
          ar: "عند الباب: حفظك الله، ثم بعدها: هل معك مفتاحك؟",
        },
        {
          nl: "Bij een vreemd bericht: “Goed dat je het laat zien. We blokkeren de afzender samen.”",
          en: "At a strange message: “Well done for showing me. Let's block them together.”",
          ar: "عند رسالة من غريب: أحسنت أنك أريتني إيّاها، فلنحظره معًا.",
        },
      ],
      howToPresent: {
        nl: "Maak er een zegen van bij elk afscheid. Na een jaar is het de zin waarmee uw kind zelf weggaat.",
        en: "Make it a blessing at every goodbye. After a year it is the sentence your child leaves with.",
        ar: "اجعلوه دعاء عند كلّ وداع، فبعد سنة يصير هو الذي يقوله.",
      },
    },
    {
      name: "الرَّقِيب",
      meaning: {
        nl: "Ar-Raqieb is Degene Die altijd oplet: niets ontgaat Hem, geen stille moed en geen stil onrecht.",
        en: "Ar-Raqeeb is the Ever-Watchful: nothing escapes Him, no silent courage and no silent wrong.",
        ar: "الرقيب هو المطّلع على كلّ شيء، لا تغيب عنه شجاعة خفيّة ولا ظلم خفيّ.",
      },
      evidence: {
        nl: "“Allaah waakt altijd over jullie.” (an-Nisaa': 1)",
        en: "“Allaah is always watching over you.” (an-Nisaa': 1)",
        ar: "﴿إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾ [النساء: ١]",
      },
      explanation: {
        nl: "Als kleuter leerde uw kind: Allaah ziet mij, dus ik ben veilig. Nu komt er iets bij: Allaah ziet mij, dus ik kan mezelf sturen. Niet u hoeft mee te kijken bij elk scherm; er groeit iets in uw kind dat zelf de knop vindt.",
        en: "As a small child yours learned: Allaah sees me, so I am safe. Now something is added: Allaah sees me, so I can steer myself. You needn't watch every screen; something grows in your child that finds the off button alone.",
        ar: "تعلّم وهو صغير: الله يراني فأنا في أمان. ويزيد الآن عليها: الله يراني فأنا أقود نفسي. فلا تحتاجون إلى أن تقفوا عند كلّ شاشة، بل ينمو فيه ما يجعله يغلقها بنفسه.",
      },
      reason: {
        nl: "Uw kind is vaker alleen met een keuze.",
        en: "Your child is alone with a choice more often.",
        ar: "صار يواجه الاختيار وحده كثيرًا.",
      },
      targhib_tarhib: {
        nl: "Wie het goede doet als niemand kijkt, wordt vrij. Gebruik deze Naam nooit om uw kind te betrappen: dan leert het vooral beter te verstoppen.",
        en: "Whoever does right when nobody is looking becomes free. Never use this Name to catch your child out: that mostly teaches better hiding.",
        ar: "من أحسن حيث لا يراه أحد صار حرًّا. ولا تستعملوا هذا الاسم لتوقعوا به، فلن يتعلّم إلا إتقان الإخفاء.",
      },
      tasfiya: [
        {
          nl: "Wees thuis dezelfde als buiten. Uw kind ziet het verschil als eerste.",
          en: "Be the same at home as outside. Your child is the first to see the difference.",
          ar: "كونوا في البيت كما أنتم خارجه، فهو أوّل من يلاحظ الفرق.",
        },
      ],
      tazkiya: [
        {
          nl: "Eerlijkheid: ik ben dezelfde als niemand kijkt.",
          en: "Integrity: I am the same when nobody is looking.",
          ar: "الأمانة: أنا نفسي وإن لم يرني أحد.",
        },
      ],
      tarbiya: [
        {
          nl: "Laat uw kind zijn eigen toets nakijken, en geloof het cijfer.",
          en: "Let your child mark their own practice test, and believe the mark.",
          ar: "دعوه يصحّح تمرينه بنفسه، وصدّقوا درجته.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De duim: drie tellen wachten voor je iets verstuurt.",
          en: "The thumb: wait for a count of three before sending.",
          ar: "الإصبع: تنتظر ثلاث ثوان قبل الإرسال.",
        },
      ],
      examples: [
        {
          nl: "Te veel wisselgeld gekregen: fiets samen terug, en haal daarna een ijsje.",
          en: "Given too much change: go back together, and get an ice cream afterwards.",
          ar: "إذا أعاد البائع أكثر ممّا يجب: ارجعوا إليه معًا، ثم اشتروا مثلّجات.",
        },
        {
          nl: "Bij een groepsapp die iemand uitlacht: “Wat zou jij er later graag van jezelf in teruglezen?”",
          en: "In a group chat that mocks someone: “What would you be glad to have written there?”",
          ar: "في مجموعة تسخر من أحدهم: ماذا تحبّ أن تكون قد كتبت فيها؟",
        },
      ],
      howToPresent: {
        nl: "Noem de Naam als uw kind eerlijk was toen het ook anders kon.",
        en: "Mention the Name when your child was honest though it could have gone otherwise.",
        ar: "اذكروا الاسم حين يصدق وكان يستطيع ألّا يفعل.",
      },
    },
  ],
};
