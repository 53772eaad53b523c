/*
 * Holds the content of the Names guide for the youngest phase as one constant, without any logic.
 * It has four entries, each running from the meaning of a Name and its evidence, through why it
 * suits a baby, to what parents can clear away, nurture and practise at home. Nearly every text
 * stands in Dutch, English and Arabic side by side, and the three are worded for their own readers
 * rather than word for word, so a change of content in one has to be carried into the other two by
 * hand. The texts speak to the parents, since the child can't follow an explanation yet.
 */
import type { NamesAgeGroup } from "../types";

/**
 * The `id` must match the fitrah phase "0-2", written as "age_0_2", and this group must stand at
 * the same place in its guide. Each `name` is a key and may occur once in this list; it is
 * compared letter by letter, so other vowel marks would make it a different key. Keep ar-Rahmaan
 * before ar-Raheem, whose explanation builds on the difference between them. `evidence` may be an
 * Arabic string or, as with as-Samee', a text per language. `examples` may be empty and
 * `howToPresent` absent, as in the second and third entries, so code that shows an entry must
 * allow for both.
 */
export const NAMES_AGE_0_2: NamesAgeGroup = {
  id: "age_0_2",
  title: { nl: "Baby's (0-2 jaar)", en: "Babies (0-2 years)", ar: "الرضع (٠-٢ سنة)" },
  description: {
    nl: "Namen die een kind hoort en voelt voordat het ze begrijpt: in uw armen, bij het voeden en bij het slapengaan.",
    en: "Names that a child hears and feels before understanding them: in your arms, at feeding and at bedtime.",
    ar: "أسماء يسمعها الطفل ويحسّ بها قبل أن يفهمها: في الحضن وعند الرضاعة وعند النوم.",
  },
  names: [
    {
      name: "الله",
      meaning: {
        nl: "Allaah is de Naam van onze Heer, Die alleen het verdient aanbeden te worden. De harten houden van Hem, hebben ontzag voor Hem en vinden bij Hem hun rust. Al Zijn andere Namen horen bij deze Naam: de Barmhartige is Allaah, de Alhorende is Allaah.",
        en: "Allaah is the Name of our Lord, Who alone deserves to be worshipped. Hearts love Him, stand in awe of Him and find their rest with Him. All His other Names belong to this Name: the Most Merciful is Allaah, the All-Hearing is Allaah.",
        ar: "الله هو اسم ربّنا المستحقّ للعبادة وحده، تحبّه القلوب وتعظّمه وتسكن إليه. وإلى هذا الاسم تُنسب أسماؤه كلّها: فالرحمن هو الله، والسميع هو الله.",
      },
      evidence: "﴿إِنَّنِيٓ أَنَا ٱللَّهُ لَآ إِلَٰهَ إِلَّآ أَنَا۠ فَٱعۡبُدۡنِي وَأَقِمِ ٱلصَّلَوٰةَ لِذِكۡرِيٓ﴾ [طه: ١٤]",
      explanation: {
        nl: "Een baby weet nog niet wie Allaah is, maar elk kind wordt geboren met de aanleg om Hem te kennen: de fitrah. Die aanleg hoeft u er niet in te leggen, alleen te beschermen en te voeden. Dat begint met horen. Een kind dat deze Naam hoort bij warmte, melk en een glimlach, voelt later dat hij iets goeds betekent, nog voor iemand het uitlegt.",
        en: "A baby doesn't yet know who Allaah is, but every child is born with the disposition to know Him: the fitrah. You needn't put it there, only protect and feed it. That begins with hearing. A child who hears this Name along with warmth, milk and a smile will feel that it means something good, long before anyone explains it.",
        ar: "لا يعرف الرضيع ربّه بعد، لكنّ كلّ مولود يولد على الفطرة، وفيها الاستعداد لمعرفة الله. فلستم تزرعونها، وإنما تحفظونها وتغذّونها، وأوّل ذلك السماع. فالطفل الذي يسمع هذا الاسم مع الدفء والحليب والابتسامة يشعر أنه خير، قبل أن يشرحه له أحد.",
      },
      reason: {
        nl: "Het is de eerste Naam die een kind kan horen en een van de eerste woorden die het kan zeggen.",
        en: "It is the first Name a child can hear, and one of the first words a child can say.",
        ar: "هو أوّل اسم يسمعه الطفل، ومن أوّل الكلمات التي يقدر على نطقها.",
      },
      targhib_tarhib: {
        nl: "Wie het huis vult met deze Naam, geeft een kind een thuis dat het altijd bij zich draagt. Pas op dat u hem niet vooral uitspreekt als u boos of geschrokken bent, want dan gaat hij naar onrust klinken.",
        en: "Fill the house with this Name, and you give a child a home to carry along for life. Take care not to say it mostly when you are angry or startled, or it will begin to sound like unrest.",
        ar: "من ملأ بيته بهذا الاسم أعطى ولده مأوى يحمله معه أينما كان. واحذروا ألا يسمعه منكم إلا عند الغضب أو الفزع، فيقترن عنده بالقلق.",
      },
      tasfiya: [
        {
          nl: "Houd in huis de plek vrij die Allaah toekomt: geen kralen, hangers of andere dingen aan het bed waarvan men bescherming verwacht. Alleen Hij beschermt, en u vraagt het Hem.",
          en: "Keep the place that belongs to Allaah free in your home: no beads, charms or other things on the cot that people expect protection from. He alone protects, and it is Him you ask.",
          ar: "احفظوا لله حقّه في البيت، فلا خرز ولا تمائم على السرير يُظنّ أنها تحمي. فالحافظ هو الله وحده، ومنه تطلبون.",
        },
        {
          nl: "Laat ruzie en scheldwoorden niet de klanken zijn waarmee uw kind opgroeit.",
          en: "Don't let quarrels and insults be the sounds your child grows up with.",
          ar: "لا تجعلوا الخصام والشتائم من الأصوات التي ينشأ عليها طفلكم.",
        },
        {
          nl: "Zeg niet dat uw kind iets “van nature” of “zomaar” kan. Zeg: Allaah heeft het je geleerd.",
          en: "Don't say that your child can do something “just like that”. Say: Allaah taught you this.",
          ar: "إذا تعلّم شيئًا جديدًا فلا تقولوا: فعلها وحده، بل قولوا: الله علّمك.",
        },
      ],
      tazkiya: [
        {
          nl: "Veiligheid: als deze Naam klinkt, is er iemand die van mij houdt.",
          en: "Safety: when this Name is heard, someone who loves me is near.",
          ar: "الأمان: إذا سمعت هذا الاسم فبقربي من يحبّني.",
        },
        {
          nl: "Liefde: bij deze Naam horen dingen die fijn zijn.",
          en: "Love: good things come with this Name.",
          ar: "المحبة: مع هذا الاسم تأتي الأشياء الجميلة.",
        },
        {
          nl: "Vertrouwdheid: dit woord was er altijd al.",
          en: "Familiarity: this word has always been there.",
          ar: "الأُلفة: هذه الكلمة معي منذ البداية.",
        },
      ],
      tarbiya: [
        {
          nl: "Begin hardop met bismillaah en eindig met alhamdoelillaah, ook als er nog niemand terugpraat.",
          en: "Begin aloud with bismillaah and end with alhamdulillaah, even when no one answers yet.",
          ar: "ابدؤوا ببسم الله واختموا بالحمد لله بصوت مسموع، وإن لم يجبكم أحد بعد.",
        },
        {
          nl: "Antwoord op de vraag “wie heeft dat gemaakt?” al voordat uw kind hem kan stellen: bij de zon, de kat, de regen.",
          en: "Answer the question “who made that?” before your child can ask it: for the sun, the cat, the rain.",
          ar: "أجيبوا عن سؤال من خلق هذا قبل أن يقدر على طرحه: عند الشمس والقطّة والمطر.",
        },
        {
          nl: "Gedenk Allaah op een zachte, rustige toon terwijl u uw kind wiegt.",
          en: "Remember Allaah in a soft, calm tone while you rock your child.",
          ar: "ردّدوا ذكر الله بصوت رقيق وأنتم تهدهدونه.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De oren: laat uw kind elke dag uw eigen stem horen die Allaah gedenkt.",
          en: "The ears: let your child hear your own voice remember Allaah every day.",
          ar: "الأذن: ليسمع طفلكم صوتكم كلّ يوم وأنتم تذكرون الله.",
        },
        {
          nl: "De hand: wijs samen omhoog of om u heen als u vertelt wat Allaah gemaakt heeft.",
          en: "The hand: point together at what is around you as you tell what Allaah has made.",
          ar: "اليد: أشيروا معه إلى ما حولكم وأنتم تخبرونه بما خلق الله.",
        },
        {
          nl: "De tong: zegt uw kind “Allah” of iets wat erop lijkt, laat dan zien hoe blij u daarmee bent.",
          en: "The tongue: when your child says “Allah” or something like it, show how happy that makes you.",
          ar: "اللسان: إذا نطق طفلكم بلفظ الجلالة أو بما يشبهه فأظهروا فرحكم.",
        },
      ],
      examples: [
        {
          nl: "Bij de adhaan: wees even stil, zeg de woorden zachtjes na en kijk uw kind aan.",
          en: "At the call to prayer: pause, repeat the words softly and look at your child.",
          ar: "عند الأذان: اسكتوا قليلًا وردّدوا الكلمات بهدوء وأنتم تنظرون إليه.",
        },
        {
          nl: "Bij het voeden: zeg bismillaah voordat u begint, en alhamdoelillaah als het genoeg is.",
          en: "At feeding: say bismillaah before you begin, and alhamdulillaah when it is enough.",
          ar: "عند الرضاعة: قولوا بسم الله قبل البدء، والحمد لله عند الشبع.",
        },
        {
          nl: "Bij het slapengaan: leg uw hand op het buikje en vraag Allaah hardop om te waken.",
          en: "At bedtime: rest your hand on the little tummy and ask Allaah aloud to watch over your child.",
          ar: "عند النوم: ضعوا أيديكم عليه برفق واسألوا الله بصوت مسموع أن يحفظه.",
        },
        {
          nl: "Buiten: blijf staan bij een bloem of een vogel en zeg wie die gemaakt heeft.",
          en: "Outdoors: stop at a flower or a bird and say Who made it.",
          ar: "خارج البيت: قفوا عند زهرة أو عصفور وقولوا من خلقه.",
        },
      ],
      howToPresent: {
        nl: "Leg niets uit. Zeg de Naam vaak, rustig en op mooie momenten, en laat uw gezicht de rest vertellen.",
        en: "Explain nothing. Say the Name often, calmly and at happy moments, and let your face tell the rest.",
        ar: "لا تشرحوا شيئًا. اذكروا الاسم كثيرًا بهدوء وفي الأوقات الجميلة، ودعوا وجوهكم تقول الباقي.",
      },
    },
    {
      name: "الرَّحْمَن",
      meaning: {
        nl: "Ar-Rahmaan is Degene Wiens barmhartigheid alles omvat: gelovigen en ongelovigen, mensen en dieren, wie erom vraagt en wie er niet aan denkt. Deze Naam komt alleen Allaah toe; niemand anders wordt zo genoemd.",
        en: "Ar-Rahmaan is the One Whose mercy embraces everything: believers and unbelievers, people and animals, those who ask for it and those who never think of it. This Name belongs to Allaah alone; no one else is called by it.",
        ar: "الرحمن هو الذي وسعت رحمته كلّ شيء: المؤمن والكافر، والإنسان والحيوان، ومن سألها ومن غفل عنها. وهذا الاسم لله وحده لا يسمّى به غيره.",
      },
      evidence: "﴿ٱلرَّحۡمَٰنُ (١) عَلَّمَ ٱلۡقُرۡءَانَ (٢) خَلَقَ ٱلۡإِنسَٰنَ (٣) عَلَّمَهُ ٱلۡبَيَانَ (٤)﴾ [الرحمن: ١-٤]",
      explanation: {
        nl: "De Profeet ﷺ zag eens een vrouw die een kind vond, het tegen zich aan drukte en het voedde. Hij zei tegen zijn metgezellen dat Allaah barmhartiger is voor Zijn dienaren dan deze vrouw voor haar kind (Sahih al-Bukhari). Alle zorg die u nu geeft, is dus een klein spoor van een veel grotere barmhartigheid.",
        en: "The Prophet ﷺ once saw a woman find a child, hold it close and nurse it. He told his companions that Allaah is more merciful to His servants than this woman is to her child (Sahih al-Bukhari). All the care you give now is a small trace of a far greater mercy.",
        ar: "رأى النبي ﷺ امرأة وجدت صبيًّا فألصقته ببطنها وأرضعته، فقال لأصحابه: «اللَّهُ أَرْحَمُ بِعِبَادِهِ مِنْ هَذِهِ بِوَلَدِهَا» [صحيح البخاري، كتاب الأدب]. فكلّ ما تبذلونه الآن من عناية أثر يسير من رحمة أعظم منه بكثير.",
      },
      reason: {
        nl: "Een baby leeft van zorg waar hij niet om kan vragen en niets voor terug hoeft te doen. Zo is de barmhartigheid van ar-Rahmaan.",
        en: "A baby lives on care that can't be asked for and needn't be repaid. Such is the mercy of ar-Rahmaan.",
        ar: "يعيش الرضيع على عناية لم يكسبها ولا يقدر على طلبها، وكذلك رحمة الرحمن.",
      },
      targhib_tarhib: {
        nl: "Wie barmhartig is voor een klein kind, mag hopen op de barmhartigheid van Allaah. Wie hard is voor wie zich niet kan verweren, moet bedenken dat hij die barmhartigheid zelf nodig heeft.",
        en: "Whoever shows mercy to a small child may hope for the mercy of Allaah. Whoever is hard on one who can't defend himself should remember how much he needs that mercy.",
        ar: "من رحم الصغير فليرجُ رحمة الله، ومن قسا على من لا يقدر على الدفاع عن نفسه فليذكر حاجته هو إلى تلك الرحمة.",
      },
      tasfiya: [
        {
          nl: "Spreek af dat er in huis niet wordt geslagen of geschreeuwd, ook niet als de nachten kort zijn. Wie merkt dat het te veel wordt, geeft het kind even over aan de ander.",
          en: "Agree that no one hits or shouts in your home, even when the nights are short. Whoever feels it getting too much hands the child over for a while.",
          ar: "اتّفقوا على ألا يكون في البيت ضرب ولا صراخ، وإن قصر نوم الليل. ومن شعر أنّ الأمر ثقل عليه أعطى الطفل للآخر قليلًا.",
        },
      ],
      tazkiya: [
        {
          nl: "Het vertrouwen dat er zorg is, ook op een dag dat het kind alleen maar huilt.",
          en: "The trust that there is care, even on a day of nothing but crying.",
          ar: "الثقة بأنّ العناية موجودة، حتى في يوم لم يكن فيه إلا البكاء.",
        },
      ],
      tarbiya: [
        {
          nl: "Zeg bij het troosten: “Allaah is ar-Rahmaan, Hij zorgt voor jou en voor mij.”",
          en: "Say as you comfort: “Allaah is ar-Rahmaan, He takes care of you and of me.”",
          ar: "قولوا عند المواساة: الله الرحمن يرعاك ويرعانا.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "Leer het handje zacht te zijn: aai samen een kat, een broertje of een blad.",
          en: "Teach the little hand to be gentle: stroke a cat, a baby brother or a leaf together.",
          ar: "علّموا يده الصغيرة اللين: امسحوا معًا على قطّة أو على أخيه أو على ورقة شجر.",
        },
      ],
      examples: [],
    },
    {
      name: "الرَّحِيم",
      meaning: {
        nl: "Ar-Rahiem is Degene Die Zijn dienaren met Zijn barmhartigheid bereikt: Hij leidt hen, vergeeft hen en beloont het weinige dat zij doen. Voor de gelovigen is er een barmhartigheid die blijft, in dit leven en in het hiernamaals.",
        en: "Ar-Raheem is the One Who reaches His servants with His mercy: He guides them, forgives them and rewards the little they do. For the believers there is a mercy that lasts, in this life and in the next.",
        ar: "الرحيم هو الذي يوصل رحمته إلى عباده: يهديهم ويغفر لهم ويثيبهم على القليل. وللمؤمنين منه رحمة باقية في الدنيا والآخرة.",
      },
      evidence: "﴿وَكَانَ بِٱلۡمُؤۡمِنِينَ رَحِيمࣰا﴾ [الأحزاب: ٤٣]",
      explanation: {
        nl: "Ar-Rahmaan zegt hoe groot Zijn barmhartigheid is, ar-Rahiem dat zij u ook werkelijk bereikt. Bij een baby ziet u het verschil: u houdt altijd van uw kind, en u staat ook nog op als het roept.",
        en: "Ar-Rahmaan tells how vast His mercy is, ar-Raheem that it truly reaches you. With a baby you know both: you always love your child, and you also get up when your child calls.",
        ar: "الرحمن يدلّ على سعة رحمته، والرحيم يدلّ على وصولها إلى عباده. وأنتم تعرفون مثل هذا مع الرضيع: تحبّونه دائمًا، وتقومون إليه أيضًا إذا بكى.",
      },
      reason: {
        nl: "Ouders van een baby schieten in eigen ogen elke dag tekort. Deze Naam is er ook voor hen.",
        en: "Parents of a baby fall short in their own eyes every day. This Name is there for them too.",
        ar: "يشعر والدا الرضيع بالتقصير كلّ يوم، وهذا الاسم لهما أيضًا.",
      },
      targhib_tarhib: {
        nl: "Kleine, volgehouden zorg gaat bij Hem niet verloren. Laat vermoeidheid u niet wijsmaken dat het niets uitmaakt hoe u met uw kind omgaat.",
        en: "Small, steady care is never lost with Him. Don't let tiredness tell you that it makes no difference how you treat your child.",
        ar: "العناية القليلة الدائمة لا تضيع عنده. فلا يوهمنّكم التعب أنّ معاملتكم لطفلكم لا أثر لها.",
      },
      tasfiya: [
        {
          nl: "Haal verwijten uit huis: niet tegen elkaar, en niet tegen uzelf. Vraag Allaah om vergeving en begin opnieuw.",
          en: "Clear blame out of the home: not towards each other, and not towards yourself. Ask Allaah for forgiveness and begin again.",
          ar: "أخرجوا اللوم من البيت: لا يلم أحدكما الآخر ولا نفسه. استغفروا الله وابدؤوا من جديد.",
        },
      ],
      tazkiya: [
        {
          nl: "Het gevoel dat het na elke bui weer goed komt.",
          en: "The feeling that after every upset things come right again.",
          ar: "الشعور بأنّ كلّ كدر يعقبه صفاء.",
        },
      ],
      tarbiya: [
        {
          nl: "Maak het na een moeilijk moment altijd weer goed, met een knuffel en een lief woord.",
          en: "After a difficult moment always make up, with a cuddle and a kind word.",
          ar: "بعد كلّ لحظة صعبة عودوا إلى الودّ بعناق وكلمة طيّبة.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "Laat uw kind iets geven: een hapje aan u, water aan een plant.",
          en: "Let your child give something: a bite to you, water to a plant.",
          ar: "دعوا طفلكم يعطي: لقمة لكم، أو ماء لنبتة.",
        },
      ],
      examples: [],
    },
    {
      name: "السَّمِيع",
      meaning: {
        nl: "As-Samie3 is de Alhorende. Geen geluid ontgaat Hem, hoe zacht ook, en Hij verhoort wie Hem aanroept.",
        en: "As-Samee' is the All-Hearing. No sound escapes Him, however soft, and He answers those who call on Him.",
        ar: "السميع هو الذي لا يخفى عليه صوت مهما خفت، ويجيب من دعاه.",
      },
      evidence: {
        nl: "“Alle lof is voor Allaah, Die mij op mijn oude dag Ismaa3iel en Ishaaq heeft gegeven. Mijn Heer hoort de smeekbede.” (Ibraahiem: 39)",
        en: "“Praise be to Allaah, Who gave me Ismaa'eel and Ishaaq in my old age. My Lord truly hears the supplication.” (Ibraaheem: 39)",
        ar: "﴿ٱلۡحَمۡدُ لِلَّهِ ٱلَّذِي وَهَبَ لِي عَلَى ٱلۡكِبَرِ إِسۡمَٰعِيلَ وَإِسۡحَٰقَۚ إِنَّ رَبِّي لَسَمِيعُ ٱلدُّعَآءِ﴾ [إبراهيم: ٣٩]",
      },
      explanation: {
        nl: "U hoort uw kind door de muur heen huilen en weet vaak al wat het wil. Allaah hoort meer: ook wat het nog niet kan zeggen, en ook wat u 's nachts zonder woorden vraagt.",
        en: "You hear your child cry through the wall and often know what is needed. Allaah hears more: what your child can't say yet, and what you ask at night without words.",
        ar: "تسمعون بكاء طفلكم من وراء الجدار وتعرفون غالبًا ما يريد. والله يسمع أكثر من ذلك: ما لا يقدر على قوله، وما تسألونه في الليل بلا كلام.",
      },
      reason: {
        nl: "Een kind dat gehoord wordt als het huilt, kan later geloven dat Allaah hoort.",
        en: "A child who is heard when crying can later believe that Allaah hears.",
        ar: "الطفل الذي يُجاب إذا بكى يسهل عليه أن يؤمن بأنّ الله يسمع.",
      },
      targhib_tarhib: {
        nl: "Vraag Hem alles wat u voor uw kind hoopt; Hij hoort het. Hij hoort ook wat u in boosheid over uw kind zegt, dus wens het nooit iets slechts toe.",
        en: "Ask Him for everything you hope for your child; He hears it. He also hears what you say about your child in anger, so never wish your child any harm.",
        ar: "اسألوه كلّ ما ترجونه لولدكم فإنه يسمع. ويسمع أيضًا ما تقولونه عند الغضب، فلا تدعوا على ولدكم أبدًا.",
      },
      tasfiya: [
        {
          nl: "Zet geluid uit waar niemand naar luistert. In een stil huis hoort u elkaar.",
          en: "Switch off sounds that no one listens to. In a quiet home you can hear each other.",
          ar: "أطفئوا الأصوات التي لا يصغي إليها أحد، ففي البيت الهادئ يسمع بعضكم بعضًا.",
        },
      ],
      tazkiya: [
        {
          nl: "Het vertrouwen dat roepen zin heeft.",
          en: "The trust that calling out is worthwhile.",
          ar: "الثقة بأنّ النداء لا يضيع.",
        },
      ],
      tarbiya: [
        {
          nl: "Vraag hardop iets kleins aan Allaah waar uw kind bij is: “O Allaah, laat hem lekker slapen.”",
          en: "Ask Allaah aloud for something small with your child there: “O Allaah, give us a good night's sleep.”",
          ar: "ادعوا الله أمامه بشيء صغير: اللهم أنمه نومًا هادئًا.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "Luister samen: hand achter het oor, even stil, wat horen wij?",
          en: "Listen together: a hand behind the ear, quiet for a moment, what can we hear?",
          ar: "أنصتوا معًا: ضعوا اليد خلف الأذن واسكتوا لحظة، ماذا نسمع؟",
        },
      ],
      examples: [
        {
          nl: "Bij het huilen: roep alvast “ik hoor je”, en kom dan.",
          en: "When your child cries: call out “I can hear you”, and then come.",
          ar: "عند البكاء: قولوا من بعيد: أسمعك، ثم تعالوا.",
        },
        {
          nl: "In de nacht: vraag Allaah tijdens het wiegen om wat u nodig hebt, in uw eigen woorden.",
          en: "At night: while you rock your child, ask Allaah for what you need, in your own words.",
          ar: "في الليل: اسألوا الله وأنتم تهدهدونه ما تحتاجون إليه بكلماتكم.",
        },
      ],
      howToPresent: {
        nl: "Laat het merken: wie roept, wordt gehoord. De Naam zelf komt vanzelf mee als u hem bij uw smeekbeden noemt.",
        en: "Let it be felt: whoever calls is heard. The Name itself comes along when you use it in your supplications.",
        ar: "دعوه يحسّ بها: من نادى سُمع. والاسم نفسه يأتي معها إذا ذكرتموه في دعائكم.",
      },
    },
  ],
  heartStations: [],
};
