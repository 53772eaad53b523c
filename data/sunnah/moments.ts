import type { SunnahMoment } from "./types";

/** In the order in which the screen lists them. */
export const SUNNAH_MOMENTS: readonly SunnahMoment[] = [
  {
    id: "waking",
    kind: "time",
    period: "dawn",
    title: { ar: "عند الاستيقاظ", nl: "Bij het ontwaken", en: "Upon waking" },
    quick: { ar: "استيقظت من النوم", nl: "Ik ben wakker geworden", en: "I woke up" },
    hint: { ar: "أول ما تفتح عينيك", nl: "Zodra u uw ogen opent", en: "As soon as you open your eyes" },
    ikhlas: {
      ar: "ردّ الله إليك روحك هذا الصباح، وغيرك لم يدرك هذا اليوم. فابدأه له وحده: انوِ أن يكون ما تعمله اليوم، من صلاتك وعملك ورعاية أهلك، خالصًا لوجهه، لا ليراك الناس ولا ليمدحوك. ومن قام بهذه النية صار يومه العاديّ كلّه عبادة. فاحمده أولًا قبل أن تنظر في هاتفك، واسأله أن يعينك على ذكره وشكره وحسن عبادته في كل ساعة من ساعات يومك.",
      nl: "Allaah gaf u vanochtend uw ziel terug, terwijl anderen deze dag niet meer meemaken. Begin hem daarom voor Hem: neem u voor dat wat u vandaag doet, uw gebed, uw werk en de zorg voor uw gezin, voor Hem alleen is, en niet om gezien of geprezen te worden. Wie met die intentie opstaat, maakt van een gewone dag een dag van aanbidding. Dank Hem eerst, en kijk daarna pas op uw telefoon.",
      en: "Allaah returned your soul to you this morning, while others do not see this day. So begin it for Him: intend that what you do today, your prayer, your work and the care of your family, is for Him alone, and not to be seen or praised. Whoever rises with that intention turns an ordinary day into a day of worship. Thank Him first, and only then look at your phone.",
    },
    duas: [
      {
        text: "الْحَمْدُ لِلَّهِ الَّذِي أَحْيَانَا بَعْدَ مَا أَمَاتَنَا وَإِلَيْهِ النُّشُورُ",
        source: { ar: "صحيح البخاري، كتاب الدعوات", nl: "Sahih al-Bukhari", en: "Sahih al-Bukhari" },
        reflect: {
          ar: "النوم موتة صغرى، وكما قمت اليوم من فراشك ستقوم يومًا للحساب.",
          nl: "Slapen is een kleine dood. Zoals u vanochtend opstond, zult u eens opstaan om rekenschap te geven.",
          en: "Sleep is a small death. As you rose this morning, you will one day rise to give account.",
        },
        translit: "Al-Hamdoe lillaahi-lladhie aHyaanaa ba3da maa amaatanaa wa'ilayhi-n-noeshoer",
        nl: "Alle lof is voor Allaah, Die ons leven gaf nadat Hij ons deed sterven, en tot Hem is de opstanding.",
        en: "All praise is for Allaah, Who gave us life after He had caused us to die, and to Him is the resurrection.",
      },
      {
        text: "لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ، لَهُ الْمُلْكُ، وَلَهُ الْحَمْدُ، وَهُوَ عَلَى كُلِّ شَىْءٍ قَدِيرٌ. الْحَمْدُ لِلَّهِ، وَسُبْحَانَ اللَّهِ، وَلاَ إِلَهَ إِلاَّ اللَّهُ، وَاللَّهُ أَكْبَرُ، وَلاَ حَوْلَ وَلاَ قُوَّةَ إِلاَّ بِاللَّهِ",
        source: { ar: "صحيح البخاري، كتاب التهجد", nl: "Sahih al-Bukhari", en: "Sahih al-Bukhari" },
        reward: {
          ar: "من استيقظ من الليل فقالها ثم استغفر أو دعا استُجيب له.",
          nl: "Wie 's nachts wakker wordt, dit zegt en dan om vergeving of iets anders vraagt, wordt verhoord.",
          en: "Whoever wakes at night, says this and then asks for forgiveness or anything else, is answered.",
        },
        translit:
          "Laa ilaaha illa-llaahoe waHdahoe laa sharieka lah, lahoe-l-moelk, walahoe-l-Hamd, wahoewa 3alaa koelli shay'in Qadier. Al-Hamdoe lillaah, wasoebHaana-llaah, walaa ilaaha illa-llaah, wa-llaahoe akbar, walaa Hawla walaa Qoewwata illaa bi-llaah",
        nl: "Er is geen god dan Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe, en Hij is tot alles in staat. Lof aan Allaah, glorie aan Allaah, er is geen god dan Allaah, en Allaah is de Grootste. Er is geen macht en geen kracht dan door Allaah.",
        en: "There is no god but Allaah alone, without partner. His is the dominion and His is the praise, and He has power over all things. Praise be to Allaah, glory be to Allaah, there is no god but Allaah, and Allaah is the Greatest. There is no might and no power except through Allaah.",
      },
    ],
    deeds: [
      {
        ar: "امسح أثر النوم عن وجهك واذكر الله",
        nl: "Veeg de slaap van uw gezicht en gedenk Allaah",
        en: "Wipe the sleep from your face and remember Allaah",
      },
      { ar: "استعمل السواك", nl: "Reinig uw tanden met de siwaak", en: "Clean your teeth with the siwaak" },
      {
        ar: "اغسل يديك قبل أن تدخلهما في الإناء",
        nl: "Was uw handen voordat u ze in water steekt",
        en: "Wash your hands before you put them in water",
      },
      { ar: "توضأ وصلِّ", nl: "Verricht de woedoe' en bid", en: "Make wudu and pray" },
    ],
    advice: {
      think: [
        {
          ar: "هذا اليوم فرصة جديدة لتبدأ خيرًا.",
          nl: "Deze dag is een nieuwe kans om iets goeds te beginnen.",
          en: "This day is a new chance to begin something good.",
        },
        {
          ar: "اختر عملًا صالحًا واحدًا لا تتركه اليوم.",
          nl: "Kies één goede daad die vandaag zeker lukt.",
          en: "Choose one good deed that you will surely manage today.",
        },
      ],
      feel: [
        {
          ar: "استشعر نعمة النفَس والعافية.",
          nl: "Voel dankbaarheid voor uw adem en uw gezondheid.",
          en: "Feel thankful for your breath and your health.",
        },
        {
          ar: "دع هموم الأمس إلى الله.",
          nl: "Laat de zorgen van gisteren bij Allaah.",
          en: "Leave yesterday's worries with Allaah.",
        },
      ],
      speak: [
        {
          ar: "ليكن أول كلامك ذكر الله.",
          nl: "Laat uw eerste woord het gedenken van Allaah zijn.",
          en: "Let your first word be the remembrance of Allaah.",
        },
        {
          ar: "حيِّ أهلك بكلمة طيبة.",
          nl: "Groet uw gezin met een vriendelijk woord.",
          en: "Greet your family with a kind word.",
        },
      ],
      act: [
        {
          ar: "قم من فورك ولا تؤخر الصلاة.",
          nl: "Sta meteen op; stel het gebed niet uit.",
          en: "Get up at once; do not put off the prayer.",
        },
        { ar: "أيقظ أهلك برفق.", nl: "Wek uw gezin zachtjes.", en: "Wake your family gently." },
      ],
    },
    cat: "dhikr",
  },
  {
    id: "wudu",
    kind: "action",
    period: "any",
    title: { ar: "الوضوء", nl: "De woedoe' (wassing)", en: "The wudu (ablution)" },
    quick: { ar: "سأتوضأ", nl: "Ik ga de woedoe' verrichten", en: "I will make wudu" },
    hint: {
      ar: "قبل الصلاة، وكلما أحببت أن تكون على طهارة",
      nl: "Voor het gebed, en wanneer u rein wilt zijn",
      en: "Before prayer, and whenever you wish to be pure",
    },
    ikhlas: {
      ar: "الماء يطهّر يديك ووجهك، والنية تجعل ذلك عبادة. فتوضأ لأن الله أمرك ولأنك ستقف بين يديه بعد قليل، لا عادةً ولا لأن غيرك ينتظرك. وتذكّر عند كل عضو ما كسبه اليوم، واسأل الله أن يغفره لك. وهكذا تبدأ صلاتك من عند الماء: بسكينة، بلا عجلة ولا إسراف، وقلبك حاضر مع الله قبل أن تكبّر وتدخل في الصلاة.",
      nl: "Water maakt uw handen en gezicht schoon, maar de intentie maakt er aanbidding van. Was u omdat Allaah het u vraagt en omdat u straks voor Hem staat, niet uit gewoonte en niet omdat anderen wachten. Denk bij elk lichaamsdeel aan wat het vandaag deed, en vraag Hem het te vergeven. Zo begint uw gebed al bij de kraan: in rust, zonder haast en zonder water te verspillen.",
      en: "Water cleans your hands and face, but the intention makes it worship. Wash because Allaah asks it of you and because you will soon stand before Him, not out of habit and not because others are waiting. At each limb, think of what it did today and ask Him to forgive it. So your prayer already begins at the tap: calmly, without haste and without wasting water.",
    },
    duas: [
      {
        text: "في أوله: بِسْمِ اللَّهِ",
        source: { ar: "حصن المسلم ١٢", nl: "Hisn al-Muslim 12", en: "Hisn al-Muslim 12" },
        reflect: {
          ar: "بهذا الاسم يصير العمل اليومي لقاءً بربك.",
          nl: "Met deze naam wordt een dagelijkse handeling een ontmoeting met uw Heer.",
          en: "With this name a daily act becomes a meeting with your Lord.",
        },
        translit: "Bismi-llaah",
        nl: "Aan het begin: In de naam van Allaah.",
        en: "At the start: In the name of Allaah.",
      },
      {
        text: "بعده: أَشْهَدُ أَنْ لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ وَأَشْهَدُ أَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ",
        source: { ar: "صحيح مسلم، كتاب الطهارة", nl: "Sahih Muslim", en: "Sahih Muslim" },
        reward: {
          ar: "فُتحت لك أبواب الجنة الثمانية تدخل من أيها شئت.",
          nl: "De acht poorten van het Paradijs worden voor u geopend; u gaat binnen door welke u wilt.",
          en: "The eight gates of Paradise are opened for you; you enter by whichever you wish.",
        },
        translit:
          "Ashhadoe an laa ilaaha illa-llaahoe waHdahoe laa sharieka lahoe wa'ashhadoe anna moeHammadan 3abdoehoe warasoeloeh",
        nl: "Erna: Ik getuig dat er geen god is dan Allaah alleen, zonder deelgenoot, en ik getuig dat Moehammad Zijn dienaar en boodschapper is.",
        en: "After it: I bear witness that there is no god but Allaah alone, without partner, and I bear witness that Muhammad is His servant and messenger.",
      },
      {
        text: "بعده: اللَّهُمَّ اجْعَلْنِي مِنَ التَّوَّابِينَ وَاجْعَلْنِي مِنَ الْمُتَطَهِّرِينَ",
        source: { ar: "جامع الترمذي، كتاب الطهارة", nl: "Djaami' at-Tirmidhi", en: "Jami' at-Tirmidhi" },
        translit: "Allaahoemma-dj3alnie mina-t-tawwaabiena wa-dj3alnie mina-l-moetaTahhirien",
        nl: "Erna: O Allaah, laat mij behoren tot wie veel berouw tonen, en laat mij behoren tot wie zich reinigen.",
        en: "After it: O Allaah, make me one of those who often repent, and make me one of those who purify themselves.",
      },
      {
        text: "بعده: سُبْحانَكَ اللَّهُمَّ وَبِحَمْدِكَ، أَشْهَدُ أَنْ لاَ إِلَهَ إِلاَّ أَنْتَ، أَسْتَغْفِرُكَ وَأَتوبُ إِلَيْكَ",
        source: { ar: "حصن المسلم ١٥", nl: "Hisn al-Muslim 15", en: "Hisn al-Muslim 15" },
        translit: "SoebHaanaka-llaahoemma wabiHamdik, ashhadoe an laa ilaaha illaa ant, astaghfiroeka wa'atoeboe ilayk",
        nl: "Erna: Glorie aan U, o Allaah, en U komt de lof toe. Ik getuig dat er geen god is dan U. Ik vraag U om vergeving en keer mij in berouw tot U.",
        en: "After it: Glory be to You, O Allaah, and Yours is the praise. I bear witness that there is no god but You. I ask Your forgiveness and turn to You in repentance.",
      },
    ],
    deeds: [
      { ar: "استعمل السواك", nl: "Gebruik de siwaak", en: "Use the siwaak" },
      { ar: "ابدأ باليمين", nl: "Begin met rechts", en: "Begin with the right" },
      {
        ar: "أسبغ الوضوء، ولا تنسَ العقبين",
        nl: "Was elk deel geheel, ook de hielen",
        en: "Wash each part fully, the heels too",
      },
      { ar: "صلِّ ركعتين بعد الوضوء", nl: "Bid twee rak'ahs na de woedoe'", en: "Pray two rak'ahs after the wudu" },
    ],
    advice: {
      think: [
        {
          ar: "تذكّر الذنوب التي تخرج مع الماء.",
          nl: "Denk aan de zonden die met het water wegvloeien.",
          en: "Think of the sins that flow away with the water.",
        },
        {
          ar: "تهيأ لمناجاة ربك.",
          nl: "Bereid u voor op uw gesprek met Allaah.",
          en: "Prepare for your conversation with Allaah.",
        },
      ],
      feel: [
        {
          ar: "استشعر السكينة في كل حركة.",
          nl: "Voel rust komen bij elke handeling.",
          en: "Feel calm come with every act.",
        },
        { ar: "ارجُ المغفرة.", nl: "Hoop op vergeving.", en: "Hope for forgiveness." },
      ],
      speak: [
        { ar: "لا تنشغل بالحديث أثناءه.", nl: "Praat er niet doorheen.", en: "Do not chat through it." },
        { ar: "اختمه بالشهادة.", nl: "Sluit af met de getuigenis.", en: "End with the testimony." },
      ],
      act: [
        { ar: "لا تسرف في الماء.", nl: "Verspil geen water.", en: "Waste no water." },
        { ar: "لا تستعجل.", nl: "Neem de tijd.", en: "Take your time." },
        {
          ar: "اترك المكان جافًّا نظيفًا.",
          nl: "Laat de plek droog en schoon achter.",
          en: "Leave the place dry and clean.",
        },
      ],
    },
    cat: "tahara",
  },
  {
    id: "morning-adhkar",
    kind: "time",
    period: "morning",
    title: { ar: "أذكار الصباح", nl: "De ochtendgedenkingen", en: "The morning remembrances" },
    quick: { ar: "أقول أذكار الصباح", nl: "Ik zeg de ochtendadhkaar", en: "I say the morning adhkaar" },
    hint: { ar: "بعد الفجر حتى شروق الشمس", nl: "Na fajr tot zonsopkomst", en: "After Fajr until sunrise" },
    ikhlas: {
      ar: "ليست هذه الكلمات وردًا تفرغ منه، بل مناجاة تسلّم بها يومك إلى الله. فقلها لأنك محتاج إليه محبّ له، ولو لم يسمعك أحد. وجُمل قليلة يحضر فيها قلبك خير من ورد طويل وقلبك غائب. واسأله الحفظ لنفسك ولأولادك، وأيقن أنه يسمع ما تقول ويعلم ما في قلبك، وأنه لا يردّ من أقبل عليه صادقًا في أول نهاره وآخره.",
      nl: "Deze woorden zijn geen formule die u afwerkt, maar een gesprek waarmee u uw dag aan Allaah toevertrouwt. Zeg ze omdat u Hem nodig hebt en van Hem houdt, ook als niemand het hoort. Liever enkele zinnen met uw hart erbij dan een lange reeks met uw gedachten elders. Vraag bescherming voor uzelf en uw kinderen, en wees ervan overtuigd dat Hij hoort wat u zegt.",
      en: "These words are not a formula to get through, but a conversation in which you entrust your day to Allaah. Say them because you need Him and love Him, even when nobody hears. Better a few sentences with your heart in them than a long series with your thoughts elsewhere. Ask protection for yourself and your children, and be sure that He hears what you say.",
    },
    duas: [
      {
        text: "سورة الإخلاص وسورة الفلق وسورة الناس، ثلاث مرات لكل سورة",
        source: { ar: "سنن أبي داود، كتاب الأدب", nl: "Soenan Abi Dawoed", en: "Sunan Abi Dawud" },
        reward: {
          ar: "تكفيك من كل شيء.",
          nl: "Ze beschermen u tegen alles.",
          en: "They protect you against everything.",
        },
        translit: "Soerat al-IkhlaaS, al-Falaq, an-Naas (3x)",
        nl: "Lees soera al-Ikhlaas, al-Falaq en an-Naas, elk drie keer.",
        en: "Read suras al-Ikhlaas, al-Falaq and an-Naas, three times each.",
      },
      {
        text: "سيد الاستغفار: اللَّهُمَّ أَنْتَ رَبِّي، لاَ إِلَهَ إِلاَّ أَنْتَ، خَلَقْتَنِي وَأَنَا عَبْدُكَ، وَأَنَا عَلَى عَهْدِكَ وَوَعْدِكَ مَا اسْتَطَعْتُ، أَعُوذُ بِكَ مِنْ شَرِّ مَا صَنَعْتُ، أَبُوءُ لَكَ بِنِعْمَتِكَ عَلَىَّ وَأَبُوءُ لَكَ بِذَنْبِي، فَاغْفِرْ لِي، فَإِنَّهُ لاَ يَغْفِرُ الذُّنُوبَ إِلاَّ أَنْتَ",
        source: { ar: "صحيح البخاري، كتاب الدعوات", nl: "Sahih al-Bukhari", en: "Sahih al-Bukhari" },
        reward: {
          ar: "من قالها من النهار موقنًا بها فمات قبل أن يمسي فهو من أهل الجنة.",
          nl: "Wie dit overdag met overtuiging zegt en voor de avond sterft, behoort tot de mensen van het Paradijs.",
          en: "Whoever says this by day with conviction and dies before the evening is one of the people of Paradise.",
        },
        translit:
          "Allaahoemma anta rabbie, laa ilaaha illaa ant, khalaQtanie wa'anaa 3abdoek, wa'anaa 3alaa 3ahdika wawa3dika ma-staTa3t, a3oedhoe bika min sharri maa Sana3t, aboe'oe laka bini3matika 3alayya wa'aboe'oe laka bidhanbie, fa-ghfir lie, fa'innahoe laa yaghfiroe-dh-dhoenoeba illaa ant",
        nl: "De voornaamste vraag om vergeving: O Allaah, U bent mijn Heer, er is geen god dan U. U hebt mij geschapen en ik ben Uw dienaar. Ik houd mij aan mijn verbond met U en aan mijn belofte, zo goed ik kan. Ik zoek toevlucht bij U tegen het kwaad van wat ik deed. Ik erken Uw gunst aan mij en ik erken mijn zonde. Vergeef mij dus, want niemand vergeeft de zonden dan U.",
        en: "The best way of asking forgiveness: O Allaah, You are my Lord, there is no god but You. You created me and I am Your servant. I keep my covenant with You and my promise as well as I can. I seek refuge with You from the evil of what I have done. I acknowledge Your favour to me and I acknowledge my sin. So forgive me, for none forgives sins but You.",
      },
      {
        text: "بِسْمِ اللَّهِ الَّذِي لاَ يَضُرُّ مَعَ اسْمِهِ شَىْءٌ فِي الأَرْضِ وَلاَ فِي السَّمَاءِ وَهُوَ السَّمِيعُ الْعَلِيمُ",
        source: { ar: "سنن أبي داود، كتاب الأدب", nl: "Soenan Abi Dawoed", en: "Sunan Abi Dawud" },
        reward: {
          ar: "من قالها ثلاثًا لم تصبه فجأة بلاء حتى يمسي.",
          nl: "Wie dit drie keer zegt, wordt tot de avond door geen plotselinge beproeving getroffen.",
          en: "Whoever says this three times is not struck by sudden affliction until the evening.",
        },
        translit:
          "Bismi-llaahi-lladhie laa yaDoerroe ma3a-smihi shay'oen fi-l-arDi walaa fi-s-samaa'i wahoewa-s-samie3oe-l-3aliem",
        nl: "In de naam van Allaah, met Wiens naam niets op de aarde en niets in de hemel schade doet, en Hij is de Alhorende, de Alwetende. (drie keer)",
        en: "In the name of Allaah, with Whose name nothing on earth or in heaven does harm, and He is the All-Hearing, the All-Knowing. (three times)",
      },
      {
        text: "اللَّهُمَّ بِكَ أَصْبَحْنَا وَبِكَ أَمْسَيْنَا وَبِكَ نَحْيَا وَبِكَ نَمُوتُ وَإِلَيْكَ النُّشُورُ",
        source: { ar: "سنن أبي داود، كتاب الأدب", nl: "Soenan Abi Dawoed", en: "Sunan Abi Dawud" },
        translit: "Allaahoemma bika aSbaHnaa wabika amsaynaa wabika naHyaa wabika namoetoe wa'ilayka-n-noeshoer",
        nl: "O Allaah, door U bereiken wij de ochtend en door U bereiken wij de avond, door U leven wij en door U sterven wij, en tot U is de opstanding.",
        en: "O Allaah, by You we reach the morning and by You we reach the evening, by You we live and by You we die, and to You is the resurrection.",
      },
    ],
    deeds: [
      {
        ar: "اجلس بعد الصلاة تذكر الله",
        nl: "Blijf na het gebed even zitten om Allaah te gedenken",
        en: "Stay seated for a while after the prayer to remember Allaah",
      },
      { ar: "اقرأ صفحة من القرآن", nl: "Lees een bladzijde uit de Qur'aan", en: "Read a page of the Qur'aan" },
      {
        ar: "صلِّ الضحى إذا ارتفعت الشمس",
        nl: "Bid de duhaa zodra de zon hoger staat",
        en: "Pray the duhaa once the sun is higher",
      },
    ],
    advice: {
      think: [
        {
          ar: "تدبّر جملة واحدة مما تقول.",
          nl: "Begrijp één zin die u zegt echt goed.",
          en: "Truly understand one sentence that you say.",
        },
        {
          ar: "فكّر فيمن تنفعه اليوم.",
          nl: "Bedenk voor wie u vandaag iets kunt betekenen.",
          en: "Think whom you can help today.",
        },
      ],
      feel: [
        {
          ar: "استشعر أنك في حفظ الله.",
          nl: "Voel dat u veilig bent bij Allaah.",
          en: "Feel that you are safe with Allaah.",
        },
        { ar: "أحسن الظن بالله في يومك.", nl: "Verwacht iets goeds van deze dag.", en: "Expect good from this day." },
      ],
      speak: [
        {
          ar: "قلها بهدوء تُسمع بها نفسك.",
          nl: "Zeg de woorden rustig en hoorbaar voor uzelf.",
          en: "Say the words calmly, so that you hear them yourself.",
        },
        { ar: "علّم طفلك واحدًا منها.", nl: "Leer uw kind er één van.", en: "Teach your child one of them." },
      ],
      act: [
        {
          ar: "اجعل لها مكانًا ووقتًا ثابتين.",
          nl: "Kies een vaste plek en een vaste tijd.",
          en: "Choose a fixed place and time.",
        },
        {
          ar: "دع هاتفك حتى تفرغ.",
          nl: "Leg uw telefoon weg tot u klaar bent.",
          en: "Put your phone away until you have finished.",
        },
      ],
    },
    cat: "dhikr",
  },
  {
    id: "leave-home",
    kind: "action",
    period: "any",
    title: { ar: "الخروج من البيت", nl: "Het huis verlaten", en: "Leaving the house" },
    quick: { ar: "سأخرج من البيت", nl: "Ik ga de deur uit", en: "I am leaving the house" },
    hint: { ar: "عند الباب قبل أن تخرج", nl: "Bij de deur, voordat u gaat", en: "At the door, before you go" },
    ikhlas: {
      ar: "إلى أين تخرج، ولمن؟ العمل والدراسة والتسوق والزيارة كلها تصير عبادة بالنية الصالحة. فانوِ أن تكسب الحلال لأهلك، وأن تعين محتاجًا، وألا تؤذي أحدًا، لأن الله يحب ذلك منك. والناس في الخارج يرون ثيابك وعملك، والله ينظر إلى قلبك. فاخرج له وحده، وتوكل عليه في كل خطوة، واعلم أنه معك حيثما كنت.",
      nl: "Waar gaat u naartoe, en voor wie? Werk, school, boodschappen of bezoek: met een goede intentie wordt elke stap aanbidding. Neem u voor om eerlijk te verdienen voor uw gezin, iemand te helpen en niemand kwaad te doen, omdat Allaah dat graag van u ziet. Buiten zien mensen uw kleding en uw werk, maar Hij ziet uw hart. Ga dus op weg voor Hem, en vertrouw op Hem.",
      en: "Where are you going, and for whom? Work, school, shopping or a visit: with a good intention every step becomes worship. Intend to earn honestly for your family, to help someone and to harm no one, because Allaah loves to see that of you. Outside, people see your clothes and your work, but He sees your heart. So set out for Him, and put your trust in Him.",
    },
    duas: [
      {
        text: "بِسْمِ اللَّهِ تَوَكَّلْتُ عَلَى اللَّهِ لاَ حَوْلَ وَلاَ قُوَّةَ إِلاَّ بِاللَّهِ",
        source: { ar: "سنن أبي داود، كتاب الأدب", nl: "Soenan Abi Dawoed", en: "Sunan Abi Dawud" },
        reward: {
          ar: "يقال لك: هُديت وكُفيت ووُقيت، وتتنحى عنك الشياطين.",
          nl: "Tegen u wordt gezegd: u bent geleid, u is genoeg gegeven en u bent beschermd; en de satans wijken van u.",
          en: "It is said to you: you are guided, provided for and protected; and the devils keep away from you.",
        },
        translit: "Bismi-llaahi tawakkaltoe 3ala-llaahi laa Hawla walaa Qoewwata illaa bi-llaah",
        nl: "In de naam van Allaah, ik vertrouw op Allaah. Er is geen macht en geen kracht dan door Allaah.",
        en: "In the name of Allaah, I put my trust in Allaah. There is no might and no power except through Allaah.",
      },
      {
        text: "اللَّهُمَّ إِنِّي أَعُوذُ بِكَ أَنْ أَضِلَّ أَوْ أُضَلَّ أَوْ أَزِلَّ أَوْ أُزَلَّ أَوْ أَظْلِمَ أَوْ أُظْلَمَ أَوْ أَجْهَلَ أَوْ يُجْهَلَ عَلَىَّ",
        source: { ar: "سنن أبي داود، كتاب الأدب", nl: "Soenan Abi Dawoed", en: "Sunan Abi Dawud" },
        translit:
          "Allaahoemma innie a3oedhoe bika an aDilla aw oeDalla aw azilla aw oezalla aw aDHlima aw oeDHlama aw adjhala aw yoedjhala 3alayy",
        nl: "O Allaah, ik zoek toevlucht bij U tegen dwalen of tot dwaling gebracht worden, uitglijden of tot uitglijden gebracht worden, onrecht doen of ondergaan, en dwaas doen of dwaas behandeld worden.",
        en: "O Allaah, I seek refuge with You from straying or being led astray, from slipping or being made to slip, from doing wrong or being wronged, and from acting foolishly or being treated so.",
      },
    ],
    deeds: [
      {
        ar: "سلّم على أهلك عند خروجك",
        nl: "Neem afscheid van uw gezin met de salaam",
        en: "Take leave of your family with the salaam",
      },
      { ar: "سلّم على من تلقاه", nl: "Groet wie u onderweg tegenkomt", en: "Greet those whom you meet on the way" },
      { ar: "غُضّ بصرك", nl: "Sla uw blik neer", en: "Lower your gaze" },
      {
        ar: "أمط الأذى عن الطريق",
        nl: "Haal van de weg wat anderen hindert",
        en: "Remove from the road what hinders others",
      },
    ],
    advice: {
      think: [
        { ar: "اعرف لماذا تخرج.", nl: "Weet waarom u gaat.", en: "Know why you are going." },
        {
          ar: "تذكّر أن الله يراك أينما كنت.",
          nl: "Bedenk dat Allaah u overal ziet.",
          en: "Remember that Allaah sees you everywhere.",
        },
      ],
      feel: [
        {
          ar: "دع همّك لمن توكلت عليه.",
          nl: "Laat uw zorgen bij Hem op Wie u vertrouwt.",
          en: "Leave your worries with Him in Whom you trust.",
        },
        { ar: "ترفّق بالمستعجل.", nl: "Wees zacht voor wie haast heeft.", en: "Be gentle with those in a hurry." },
      ],
      speak: [
        { ar: "قل خيرًا أو اصمت.", nl: "Zeg iets goeds of zwijg.", en: "Say something good or be silent." },
        {
          ar: "اصدق في عملك وبيعك.",
          nl: "Spreek eerlijk over uw werk en uw waar.",
          en: "Speak honestly about your work and your goods.",
        },
      ],
      act: [
        { ar: "التزم قواعد السير.", nl: "Houd u aan de verkeersregels.", en: "Keep to the traffic rules." },
        { ar: "احضر في موعدك.", nl: "Kom op tijd.", en: "Be on time." },
        { ar: "أعن من يحتاج إلى عون.", nl: "Help iemand die het zwaar heeft.", en: "Help someone who carries a load." },
      ],
    },
    cat: "travel",
  },
  {
    id: "evening-adhkar",
    kind: "time",
    period: "evening",
    title: { ar: "أذكار المساء", nl: "De avondgedenkingen", en: "The evening remembrances" },
    quick: { ar: "أقول أذكار المساء", nl: "Ik zeg de avondadhkaar", en: "I say the evening adhkaar" },
    hint: { ar: "بعد العصر حتى المساء", nl: "Na asr tot in de avond", en: "After Asr until the evening" },
    ikhlas: {
      ar: "ينقضي اليوم وتُطوى صحيفته، فراجعه بصدق بينك وبين الله: احمده على ما وفّقك إليه، واستغفره مما وددت أنك لم تفعله. ولا تقل هذه الكلمات لتفرغ من وردك، بل لتدخل ليلك في حفظه ورعايته. ولحظة قصيرة يحضر فيها قلبك خير من كلام طويل بلا حضور. واجمع أهلك عليها إن استطعت، فالبيت الذي يُذكر الله فيه بيت حيّ.",
      nl: "De dag loopt ten einde en zijn blad wordt gesloten. Kijk er eerlijk op terug, alleen voor Allaah: dank Hem voor wat lukte, en vraag vergeving voor wat u liever anders had gedaan. Zeg deze woorden niet om een lijst af te vinken, maar om de nacht in Zijn hoede in te gaan. Een kort moment met een aanwezig hart is bij Hem meer waard dan lange woorden zonder aandacht.",
      en: "The day is ending and its page is being closed. Look back on it honestly, for Allaah alone: thank Him for what went well, and ask forgiveness for what you would rather have done differently. Do not say these words to tick off a list, but to enter the night in His care. A short moment with a present heart is worth more with Him than long words without attention.",
    },
    duas: [
      {
        text: "سورة الإخلاص وسورة الفلق وسورة الناس، ثلاث مرات لكل سورة",
        source: { ar: "سنن أبي داود، كتاب الأدب", nl: "Soenan Abi Dawoed", en: "Sunan Abi Dawud" },
        reward: {
          ar: "تكفيك من كل شيء.",
          nl: "Ze beschermen u tegen alles.",
          en: "They protect you against everything.",
        },
        translit: "Soerat al-IkhlaaS, al-Falaq, an-Naas (3x)",
        nl: "Lees soera al-Ikhlaas, al-Falaq en an-Naas, elk drie keer.",
        en: "Read suras al-Ikhlaas, al-Falaq and an-Naas, three times each.",
      },
      {
        text: "اللَّهُمَّ بِكَ أَمْسَيْنَا وَبِكَ أَصْبَحْنَا وَبِكَ نَحْيَى وَبِكَ نَمُوتُ وَإِلَيْكَ الْمَصِيرُ",
        source: { ar: "سنن ابن ماجه، كتاب الدعاء", nl: "Soenan Ibn Maadjah", en: "Sunan Ibn Majah" },
        translit: "Allaahoemma bika amsaynaa wabika aSbaHnaa wabika naHyaa wabika namoetoe wa'ilayka-l-maSier",
        nl: "O Allaah, door U bereiken wij de avond en door U bereiken wij de ochtend, door U leven wij en door U sterven wij, en tot U is de terugkeer.",
        en: "O Allaah, by You we reach the evening and by You we reach the morning, by You we live and by You we die, and to You is the return.",
      },
      {
        text: "أَعُوذُ بِكَلِمَاتِ اللَّهِ التَّامَّاتِ مِنْ شَرِّ مَا خَلَقَ",
        source: { ar: "صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار", nl: "Sahih Muslim", en: "Sahih Muslim" },
        reward: {
          ar: "قال النبي ﷺ لمن لدغته عقرب: لو قلتها حين أمسيت لم تضرك.",
          nl: "De Profeet ﷺ zei tegen iemand die door een schorpioen was gestoken: had u dit 's avonds gezegd, dan had het u niet geschaad.",
          en: "The Prophet ﷺ said to someone stung by a scorpion: had you said this in the evening, it would not have harmed you.",
        },
        translit: "A3oedhoe bikalimaati-llaahi-t-taammaati min sharri maa khalaQ",
        nl: "Ik zoek toevlucht bij de volmaakte woorden van Allaah tegen het kwaad van wat Hij schiep.",
        en: "I seek refuge in the perfect words of Allaah from the evil of what He created.",
      },
    ],
    deeds: [
      {
        ar: "أدخل الصغار البيت عند حلول الظلام",
        nl: "Haal kleine kinderen naar binnen als het donker wordt",
        en: "Bring small children indoors when it gets dark",
      },
      {
        ar: "استغفر الله من تقصير يومك",
        nl: "Vraag Allaah om vergeving voor deze dag",
        en: "Ask Allaah's forgiveness for this day",
      },
      { ar: "قلها مع أهلك", nl: "Zeg de woorden samen met uw gezin", en: "Say the words together with your family" },
    ],
    advice: {
      think: [
        {
          ar: "ما الذي أحسنت فيه اليوم، وما الذي تصلحه غدًا؟",
          nl: "Wat ging vandaag goed, en wat kan morgen beter?",
          en: "What went well today, and what can be better tomorrow?",
        },
        { ar: "عُدّ ثلاث نعم في يومك.", nl: "Noem drie gunsten van deze dag.", en: "Name three favours of this day." },
      ],
      feel: [
        { ar: "دع عنك ضجيج النهار.", nl: "Laat de drukte van de dag los.", en: "Let go of the rush of the day." },
        { ar: "اطمئن إلى حفظ الله.", nl: "Voel u veilig in de hoede van Allaah.", en: "Feel safe in Allaah's care." },
      ],
      speak: [
        {
          ar: "أصلح ما أخطأت فيه من قول.",
          nl: "Maak goed wat u vandaag verkeerd zei.",
          en: "Make up for what you said wrongly today.",
        },
        { ar: "اشكر أحد أهل بيتك.", nl: "Bedank iemand in huis.", en: "Thank someone at home." },
      ],
      act: [
        { ar: "اجعل لأولادك نصيبًا من وقتك.", nl: "Maak tijd voor uw kinderen.", en: "Make time for your children." },
        { ar: "صلِّ المغرب في وقتها.", nl: "Bid maghrib op tijd.", en: "Pray maghrib on time." },
      ],
    },
    cat: "dhikr",
  },
  {
    id: "sleep",
    kind: "time",
    period: "night",
    title: { ar: "عند النوم", nl: "Bij het slapengaan", en: "Going to sleep" },
    quick: { ar: "سأنام", nl: "Ik ga slapen", en: "I am going to sleep" },
    hint: {
      ar: "في فراشك قبل أن تغمض عينيك",
      nl: "In bed, voordat u uw ogen sluit",
      en: "In bed, before you close your eyes",
    },
    ikhlas: {
      ar: "نومك أيضًا عبادة إذا نويت أن تستريح لتحسن غدًا صلاتك وعملك ورعاية أهلك. وأنت الآن تضع روحك بين يدي الله، ولا تدري أتقوم أم لا. فلا تنم على ضغينة ولا على ذنب لم تتب منه. اعفُ عمّن آذاك، واستغفر لنفسك، وليكن ذكر الله آخر ما يمرّ بقلبك ولسانك هذا اليوم، فمن نام على ذكره نام مطمئنًا.",
      nl: "Ook uw slaap kan aanbidding zijn: neem u voor uit te rusten om morgen goed te bidden, te werken en voor uw gezin te zorgen. U legt uw ziel nu in de hand van Allaah en weet niet of u weer wakker wordt. Ga daarom niet slapen met wrok of met een zonde waarover u geen berouw hebt. Vergeef wie u kwetste, vraag zelf om vergeving en laat de gedachte aan Hem de laatste van deze dag zijn.",
      en: "Your sleep too can be worship: intend to rest so that tomorrow you pray well, work well and care for your family. You now lay your soul in the hand of Allaah and do not know whether you will wake again. So do not go to sleep with a grudge or with a sin that you have not repented of. Forgive whoever hurt you, ask forgiveness yourself, and let the thought of Him be the last of this day.",
    },
    duas: [
      {
        text: "آية الكرسي مرة واحدة",
        source: { ar: "صحيح البخاري، كتاب فضائل القرآن", nl: "Sahih al-Bukhari", en: "Sahih al-Bukhari" },
        reward: {
          ar: "لن يزال معك من الله حافظ، ولا يقربك شيطان حتى تصبح.",
          nl: "Allaah bewaakt u, en geen satan nadert u tot de ochtend.",
          en: "Allaah guards you, and no devil comes near you until the morning.",
        },
        translit: "Aayat al-Koersie (1x)",
        nl: "Lees Aayat al-Koersie (2:255) één keer.",
        en: "Read Aayat al-Kursi (2:255) once.",
      },
      {
        text: "بِاسْمِكَ أَمُوتُ وَأَحْيَا",
        source: { ar: "صحيح البخاري، كتاب الدعوات", nl: "Sahih al-Bukhari", en: "Sahih al-Bukhari" },
        reflect: {
          ar: "ماذا كنت تصلح الليلة لو لم تستيقظ غدًا؟",
          nl: "Wat zou u vandaag nog rechtzetten, als u morgen niet wakker werd?",
          en: "What would you still put right today, if you did not wake tomorrow?",
        },
        translit: "Bi-smika amoetoe wa'aHyaa",
        nl: "In Uw naam sterf ik en leef ik.",
        en: "In Your name I die and I live.",
      },
      {
        text: "اللَّهُمَّ أَسْلَمْتُ وَجْهِي إِلَيْكَ، وَفَوَّضْتُ أَمْرِي إِلَيْكَ، وَأَلْجَأْتُ ظَهْرِي إِلَيْكَ، رَغْبَةً وَرَهْبَةً إِلَيْكَ، لاَ مَلْجَأَ وَلاَ مَنْجَا مِنْكَ إِلاَّ إِلَيْكَ، اللَّهُمَّ آمَنْتُ بِكِتَابِكَ الَّذِي أَنْزَلْتَ، وَبِنَبِيِّكَ الَّذِي أَرْسَلْتَ",
        source: { ar: "صحيح البخاري، كتاب الوضوء", nl: "Sahih al-Bukhari", en: "Sahih al-Bukhari" },
        reward: {
          ar: "من قالها ثم مات من ليلته مات على الفطرة.",
          nl: "Wie dit zegt en die nacht sterft, sterft in het zuivere geloof.",
          en: "Whoever says this and dies that night dies in the pure faith.",
        },
        translit:
          "Allaahoemma aslamtoe wadjhie ilayk, wafawwaDtoe amrie ilayk, wa'aldja'toe DHahrie ilayk, raghbatan warahbatan ilayk, laa maldja'a walaa mandjaa minka illaa ilayk, Allaahoemma aamantoe bikitaabika-lladhie anzalt, wabinabiyyika-lladhie arsalt",
        nl: "O Allaah, ik geef mij aan U over, vertrouw mijn zaak aan U toe en zoek steun bij U, in hoop op U en in ontzag voor U. Er is geen schuilplaats en geen redding voor U dan bij U. O Allaah, ik geloof in Uw Boek dat U hebt neergezonden en in Uw profeet die U hebt gestuurd.",
        en: "O Allaah, I submit myself to You, entrust my affair to You and lean on You, in hope of You and in awe of You. There is no shelter and no escape from You except with You. O Allaah, I believe in Your Book that You sent down and in Your prophet whom You sent.",
      },
    ],
    deeds: [
      { ar: "توضأ قبل أن تضطجع", nl: "Verricht de woedoe' voordat u gaat liggen", en: "Make wudu before you lie down" },
      { ar: "انفض فراشك", nl: "Klop uw bed af", en: "Dust off your bed" },
      { ar: "نم على شقك الأيمن", nl: "Ga op uw rechterzij liggen", en: "Lie on your right side" },
      {
        ar: "سبّح ثلاثًا وثلاثين، واحمد ثلاثًا وثلاثين، وكبّر أربعًا وثلاثين",
        nl: "Zeg 33 keer subhaanallaah, 33 keer alhamdulillaah en 34 keer Allaahu akbar",
        en: "Say subhaanallaah 33 times, alhamdulillaah 33 times and Allaahu akbar 34 times",
      },
    ],
    advice: {
      think: [
        {
          ar: "اختم يومك ولا تُعد همومه.",
          nl: "Sluit de dag af zonder hem opnieuw te beleven.",
          en: "Close the day without living it again.",
        },
        {
          ar: "انوِ القيام لصلاة الفجر.",
          nl: "Neem u voor om voor fajr op te staan.",
          en: "Intend to get up for Fajr.",
        },
      ],
      feel: [
        { ar: "سلّم صدرك من الغلّ.", nl: "Laat wrok los.", en: "Let go of grudges." },
        {
          ar: "اطمئن إلى من لا تأخذه سنة ولا نوم.",
          nl: "Vertrouw op Wie niet slaapt.",
          en: "Trust in Him Who does not sleep.",
        },
      ],
      speak: [
        {
          ar: "ادعُ لأولادك قبل نومهم.",
          nl: "Zeg uw kinderen welterusten met een smeekbede.",
          en: "Say good night to your children with a supplication.",
        },
        {
          ar: "لا تنم على كلمة جارحة.",
          nl: "Ga niet slapen na harde woorden.",
          en: "Do not go to sleep after harsh words.",
        },
      ],
      act: [
        { ar: "أبعد هاتفك عن فراشك.", nl: "Leg uw telefoon buiten bereik.", en: "Put your phone out of reach." },
        { ar: "أطفئ المصابيح والنار.", nl: "Doe licht en vuur uit.", en: "Put out lights and fires." },
      ],
    },
    cat: "dhikr",
  },
  {
    id: "post-prayer",
    kind: "time",
    period: "day",
    title: { ar: "بعد الصلاة", nl: "Na het gebed", en: "After the prayer" },
    quick: { ar: "صلّيت", nl: "Ik heb gebeden", en: "I have prayed" },
    hint: {
      ar: "بعد السلام من كل صلاة مكتوبة",
      nl: "Meteen na de salaam van elk verplicht gebed",
      en: "Right after the salaam of every obligatory prayer",
    },
    ikhlas: {
      ar: "كنت قبل لحظة واقفًا بين يدي الله، فلا تستعجل القيام، لا لأن غيرك جالس، بل لأنك تحب أن تبقى معه. وصلاتك لا تخلو من نقص، ولذلك تبدأ بالاستغفار. فلا تُعجب بعملك، ولا تستحِ أن تبدأ بالقليل: فكلمات يسيرة تداوم عليها كل يوم أحب إلى الله من كثير تنقطع عنه بعد أيام، وأحب الأعمال إليه أدومها وإن قلّ.",
      nl: "U hebt zojuist voor Allaah gestaan. Blijf nog even zitten, niet omdat anderen blijven zitten, maar omdat u bij Hem wilt zijn. Uw gebed was niet volmaakt; daarom begint u met vergeving vragen. Wees niet trots op wat u deed en schaam u niet om klein te beginnen: enkele woorden die u elke dag volhoudt, zijn Hem liever dan veel woorden die u snel weer opgeeft.",
      en: "You have just stood before Allaah. Stay seated a little longer, not because others do, but because you want to be with Him. Your prayer was not perfect; that is why you begin by asking forgiveness. Do not be proud of what you did, and do not be ashamed of beginning small: a few words that you keep up every day are dearer to Him than many that you soon give up.",
    },
    duas: [
      {
        text: "بعد الاستغفار ثلاثًا: اللَّهُمَّ أَنْتَ السَّلاَمُ وَمِنْكَ السَّلاَمُ تَبَارَكْتَ ذَا الْجَلاَلِ وَالإِكْرَامِ",
        source: { ar: "صحيح مسلم، كتاب المساجد ومواضع الصلاة", nl: "Sahih Muslim", en: "Sahih Muslim" },
        translit: "Allaahoemma anta-s-salaamoe waminka-s-salaamoe tabaarakta dha-l-djalaali wa-l-ikraam",
        nl: "Na drie keer astaghfirullaah: O Allaah, U bent de Vrede en van U komt de vrede. Gezegend bent U, Bezitter van majesteit en eer.",
        en: "After saying astaghfirullaah three times: O Allaah, You are Peace and from You comes peace. Blessed are You, Owner of majesty and honour.",
      },
      {
        text: "سُبْحَانَ اللَّهِ ثلاثًا وثلاثين، وَالْحَمْدُ لِلَّهِ ثلاثًا وثلاثين، وَاللَّهُ أَكْبَرُ ثلاثًا وثلاثين، ثم تمام المائة: لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ وَهُوَ عَلَى كُلِّ شَيْءٍ قَدِيرٌ",
        source: { ar: "صحيح مسلم، كتاب المساجد ومواضع الصلاة", nl: "Sahih Muslim", en: "Sahih Muslim" },
        reward: {
          ar: "غُفرت خطاياك وإن كانت مثل زبد البحر.",
          nl: "Uw zonden worden vergeven, al waren ze als het schuim van de zee.",
          en: "Your sins are forgiven, even if they were like the foam of the sea.",
        },
        translit:
          "SoebHaanallaah (33x), al-Hamdoe lillaah (33x), Allaahoe akbar (33x), laa ilaaha illa-llaahoe waHdahoe laa sharieka lah, lahoe-l-moelkoe walahoe-l-Hamdoe wahoewa 3alaa koelli shay'in qadier",
        nl: "Zeg 33 keer glorie aan Allaah, 33 keer lof aan Allaah en 33 keer Allaah is de Grootste; maak de honderd vol met: er is geen god dan Allaah alleen, zonder deelgenoot, aan Hem behoort de heerschappij en Hem komt de lof toe, en Hij is tot alles in staat.",
        en: "Say 33 times glory be to Allaah, 33 times praise be to Allaah and 33 times Allaah is the Greatest; complete the hundred with: there is no god but Allaah alone, without partner, His is the dominion and His is the praise, and He has power over all things.",
      },
      {
        text: "اللَّهُمَّ أَعِنِّي عَلَى ذِكْرِكَ وَشُكْرِكَ وَحُسْنِ عِبَادَتِكَ",
        source: { ar: "سنن أبي داود، كتاب الوتر", nl: "Soenan Abi Dawoed", en: "Sunan Abi Dawud" },
        reflect: {
          ar: "قال النبي ﷺ لمعاذ إنه يحبه، ثم أوصاه بهذه الكلمات.",
          nl: "De Profeet ﷺ zei eerst tegen Moe'aadh dat hij van hem hield, en gaf hem daarna deze woorden.",
          en: "The Prophet ﷺ first told Mu'aadh that he loved him, and then gave him these words.",
        },
        translit: "Allaahoemma a3innie 3alaa dhikrika washoekrika waHoesni 3ibaadatik",
        nl: "O Allaah, help mij U te gedenken, U te danken en U goed te aanbidden.",
        en: "O Allaah, help me to remember You, to thank You and to worship You well.",
      },
    ],
    deeds: [
      {
        ar: "ابقَ في مكانك حتى تتم أذكارك",
        nl: "Blijf zitten tot u uw adhkaar hebt gezegd",
        en: "Stay seated until you have said your adhkaar",
      },
      {
        ar: "اقرأ آية الكرسي والإخلاص والمعوذتين",
        nl: "Lees Aayat al-Koersie en de laatste drie soera's",
        en: "Read Aayat al-Kursi and the last three suras",
      },
      {
        ar: "صلِّ السنة الراتبة",
        nl: "Bid de vrijwillige gebeden die erbij horen",
        en: "Pray the voluntary prayers that go with it",
      },
    ],
    advice: {
      think: [
        {
          ar: "ماذا أخذت من الآيات التي سمعتها؟",
          nl: "Wat nam u mee uit de verzen die u hoorde?",
          en: "What did you take from the verses that you heard?",
        },
        {
          ar: "اعرف موعد الصلاة التالية.",
          nl: "Weet wanneer het volgende gebed begint.",
          en: "Know when the next prayer begins.",
        },
      ],
      feel: [
        {
          ar: "احمل سكينة الصلاة معك.",
          nl: "Neem de rust van het gebed mee.",
          en: "Take the calm of the prayer with you.",
        },
        { ar: "اشتق إلى الصلاة القادمة.", nl: "Verlang naar het volgende gebed.", en: "Long for the next prayer." },
      ],
      speak: [
        {
          ar: "ادعُ الله بحاجتك بلسانك.",
          nl: "Vraag Allaah wat u nodig hebt, in uw eigen taal.",
          en: "Ask Allaah what you need, in your own language.",
        },
        { ar: "ادعُ لغيرك أيضًا.", nl: "Bid ook voor anderen.", en: "Pray for others too." },
      ],
      act: [
        { ar: "اعقد التسبيح بأصابعك.", nl: "Tel op uw vingers.", en: "Count on your fingers." },
        {
          ar: "اعمل بعدها خيرًا من فورك.",
          nl: "Doe daarna meteen één goede daad.",
          en: "Then do one good deed at once.",
        },
      ],
    },
    cat: "salah",
  },
  {
    id: "mosque",
    kind: "action",
    period: "any",
    title: { ar: "الذهاب إلى المسجد", nl: "Naar de moskee", en: "Going to the mosque" },
    quick: { ar: "أذهب إلى المسجد", nl: "Ik ga naar de moskee", en: "I am going to the mosque" },
    hint: { ar: "عند الدخول والخروج", nl: "Bij het binnengaan en het verlaten", en: "On entering and on leaving" },
    ikhlas: {
      ar: "أنت ضيف في بيت من بيوت الله، فأته من أجله، لا ليراك الناس ولا لتتحدث إليهم. وانوِ صلاة الجماعة، وتعلّم شيء ينفعك، وإدخال السرور على أخ لك. وكل خطوة إليه محسوبة لك. ودع التجارة والمكانة والخلاف عند الباب مع نعليك، وادخل دخول الفقير المحتاج إلى رحمة ربه، واسأله أن يفتح لك أبوابها وأن يجعل قلبك معلقًا ببيوته.",
      nl: "U bent te gast in een huis van Allaah. Kom voor Hem, niet om gezien te worden of om bij te praten. Neem u voor het gebed in gemeenschap te bidden, iets te leren en een broeder of zuster blij te maken. Elke stap ernaartoe telt. Laat zaken, status en meningsverschillen bij de deur, samen met uw schoenen, en ga naar binnen als iemand die barmhartigheid nodig heeft.",
      en: "You are a guest in a house of Allaah. Come for Him, not to be seen or to catch up. Intend to pray in congregation, to learn something and to gladden a brother or sister. Every step towards it counts. Leave business, rank and disagreements at the door, together with your shoes, and go in as someone who is in need of mercy.",
    },
    duas: [
      {
        text: "عند الدخول: اللَّهُمَّ افْتَحْ لِي أَبْوَابَ رَحْمَتِكَ",
        source: { ar: "صحيح مسلم، كتاب صلاة المسافرين وقصرها", nl: "Sahih Muslim", en: "Sahih Muslim" },
        translit: "Allaahoemma-ftaH lie abwaaba raHmatik",
        nl: "Bij het binnengaan: O Allaah, open voor mij de poorten van Uw barmhartigheid.",
        en: "On entering: O Allaah, open for me the gates of Your mercy.",
      },
      {
        text: "عند الدخول: أَعُوذُ بِاللَّهِ الْعَظِيمِ وَبِوَجْهِهِ الْكَرِيمِ وَسُلْطَانِهِ الْقَدِيمِ مِنَ الشَّيْطَانِ الرَّجِيمِ",
        source: { ar: "سنن أبي داود، كتاب الصلاة", nl: "Soenan Abi Dawoed", en: "Sunan Abi Dawud" },
        reward: {
          ar: "يقول الشيطان: حُفظ مني سائر اليوم.",
          nl: "De satan zegt: hij is de hele dag tegen mij beschermd.",
          en: "Satan says: he is protected from me all day.",
        },
        translit:
          "A3oedhoe bi-llaahi-l-3aDHiemi wabiwadjhihi-l-kariemi wasoelTaanihi-l-Qadiemi mina-sh-shayTaani-r-radjiem",
        nl: "Bij het binnengaan: Ik zoek toevlucht bij Allaah de Geweldige, bij Zijn edele gelaat en Zijn eeuwige macht, tegen de vervloekte satan.",
        en: "On entering: I seek refuge with Allaah the Mighty, with His noble face and His eternal power, from the accursed Satan.",
      },
      {
        text: "عند الخروج: اللَّهُمَّ إِنِّي أَسْأَلُكَ مِنْ فَضْلِكَ",
        source: { ar: "صحيح مسلم، كتاب صلاة المسافرين وقصرها", nl: "Sahih Muslim", en: "Sahih Muslim" },
        reflect: {
          ar: "تسأله الرحمة داخلًا والفضل خارجًا، وكلاهما من ربٍّ واحد.",
          nl: "Binnen vraagt u barmhartigheid, buiten gunst: beide komen van dezelfde Heer.",
          en: "Inside you ask for mercy, outside for bounty: both come from the same Lord.",
        },
        translit: "Allaahoemma innie as'aloeka min faDlik",
        nl: "Bij het verlaten: O Allaah, ik vraag U van Uw gunst.",
        en: "On leaving: O Allaah, I ask You of Your bounty.",
      },
    ],
    deeds: [
      {
        ar: "ادخل بيمينك واخرج بيسارك",
        nl: "Ga met uw rechtervoet naar binnen en met uw linkervoet naar buiten",
        en: "Enter with your right foot and leave with your left",
      },
      {
        ar: "صلِّ ركعتين قبل أن تجلس",
        nl: "Bid twee rak'ahs voordat u gaat zitten",
        en: "Pray two rak'ahs before you sit down",
      },
      { ar: "اصحب أولادك", nl: "Neem uw kinderen mee", en: "Take your children along" },
    ],
    advice: {
      think: [
        { ar: "تذكّر من أنت ضيفه.", nl: "Bedenk bij Wie u op bezoek bent.", en: "Think Whose guest you are." },
        {
          ar: "احفظ فائدة ترويها لأهلك.",
          nl: "Onthoud één les om thuis te vertellen.",
          en: "Remember one lesson to tell at home.",
        },
      ],
      feel: [
        {
          ar: "استشعر أخوّة من يقف بجانبك.",
          nl: "Voel de band met wie naast u staat.",
          en: "Feel the bond with whoever stands beside you.",
        },
        { ar: "افرح بصوت كل طفل.", nl: "Wees blij met elke kinderstem.", en: "Be glad of every child's voice." },
      ],
      speak: [
        { ar: "اخفض صوتك.", nl: "Spreek zacht.", en: "Speak softly." },
        { ar: "سلّم على من يجلس وحده.", nl: "Begroet wie alleen zit.", en: "Greet whoever sits alone." },
      ],
      act: [
        {
          ar: "امشِ بسكينة ولو تأخرت.",
          nl: "Loop rustig, ook als u laat bent.",
          en: "Walk calmly, even when you are late.",
        },
        { ar: "ارفع ما تراه من أذى.", nl: "Ruim op wat u ziet liggen.", en: "Tidy up what you see lying about." },
      ],
    },
    cat: "salah",
  },
  {
    id: "eating",
    kind: "action",
    period: "any",
    title: { ar: "الطعام والشراب", nl: "Eten en drinken", en: "Eating and drinking" },
    quick: { ar: "سآكل", nl: "Ik ga eten", en: "I am going to eat" },
    hint: {
      ar: "قبل أول لقمة وبعد آخرها",
      nl: "Voor de eerste hap en na de laatste",
      en: "Before the first bite and after the last",
    },
    ikhlas: {
      ar: "وصل إليك هذا الطعام على أيدٍ كثيرة، والله هو الذي رزقك إياه. فكُل لتتقوى به على عبادته وعلى رعاية أهلك، فيكون طعامك نفسه عملًا صالحًا. وتذكّر من لا يجد اليوم ما يأكل، وتصدّق بشيء ولو لم يعلم بك أحد. واطبخ وأعدّ المائدة لله لا طلبًا للثناء، فإن جاءك الثناء فهو زيادة، واحمد الله على كل لقمة وشربة.",
      nl: "Dit eten kwam langs veel handen bij u, maar Allaah gaf het. Eet om sterk te zijn in Zijn aanbidding en in de zorg voor uw gezin; dan telt zelfs uw maaltijd als een goede daad. Denk aan wie vandaag niets heeft en deel iets, zonder dat iemand het hoeft te weten. Kook en dek de tafel voor Hem, en niet om het compliment; dat is dan een extraatje.",
      en: "This food came to you through many hands, but Allaah gave it. Eat to be strong in His worship and in the care of your family; then even your meal counts as a good deed. Think of those who have nothing today and share something, without anyone needing to know. Cook and lay the table for Him, and not for the compliment; that is then an extra.",
    },
    duas: [
      {
        text: "في أوله: بِسْمِ اللَّهِ",
        source: { ar: "حصن المسلم ١٧٨", nl: "Hisn al-Muslim 178", en: "Hisn al-Muslim 178" },
        translit: "Bismi-llaah",
        nl: "Aan het begin: In de naam van Allaah.",
        en: "At the start: In the name of Allaah.",
      },
      {
        text: "إن نسي في أوله: بِسْمِ اللَّهِ أَوَّلَهُ وَآخِرَهُ",
        source: { ar: "سنن أبي داود، كتاب الأطعمة", nl: "Soenan Abi Dawoed", en: "Sunan Abi Dawud" },
        translit: "Bismi-llaahi awwalahoe wa'aakhirah",
        nl: "Als u het aan het begin vergat: In de naam van Allaah, aan het begin en aan het eind.",
        en: "If you forgot it at the start: In the name of Allaah, at its beginning and its end.",
      },
      {
        text: "بعده: الْحَمْدُ لِلَّهِ الَّذِي أَطْعَمَنِي هَذَا وَرَزَقَنِيهِ مِنْ غَيْرِ حَوْلٍ مِنِّي وَلاَ قُوَّةٍ",
        source: { ar: "جامع الترمذي، كتاب الدعوات", nl: "Djaami' at-Tirmidhi", en: "Jami' at-Tirmidhi" },
        reward: {
          ar: "غُفر لك ما تقدم من ذنبك.",
          nl: "Uw eerdere zonden worden vergeven.",
          en: "Your past sins are forgiven.",
        },
        translit: "Al-Hamdoe lillaahi-lladhie aT3amanie haadhaa warazaQaniehi min ghayri Hawlin minnie walaa Qoewwah",
        nl: "Erna: Alle lof is voor Allaah, Die mij dit te eten gaf en mij hiervan voorzag, zonder macht of kracht van mijn kant.",
        en: "After it: All praise is for Allaah, Who fed me this and provided it for me, without any might or power of my own.",
      },
    ],
    deeds: [
      { ar: "اغسل يديك", nl: "Was uw handen", en: "Wash your hands" },
      {
        ar: "كُل بيمينك ومما يليك",
        nl: "Eet met uw rechterhand en van wat voor u ligt",
        en: "Eat with your right hand and from what is in front of you",
      },
      { ar: "كُلوا مجتمعين", nl: "Eet samen", en: "Eat together" },
      { ar: "لا تعب طعامًا", nl: "Zeg niets slechts over het eten", en: "Say nothing bad about the food" },
    ],
    advice: {
      think: [
        {
          ar: "تحرَّ أن يكون حلالًا طيبًا.",
          nl: "Vraag u af of het halaal en goed verdiend is.",
          en: "Ask yourself whether it is halaal and well earned.",
        },
        { ar: "فكّر فيمن تدعوه إلى طعامك.", nl: "Bedenk wie u kunt uitnodigen.", en: "Think whom you could invite." },
      ],
      feel: [
        { ar: "تذوّق واشكر.", nl: "Proef, en wees dankbaar.", en: "Taste, and be thankful." },
        { ar: "اقنع بما حضر.", nl: "Wees tevreden met wat er is.", en: "Be content with what there is." },
      ],
      speak: [
        { ar: "اشكر من أعدّ الطعام.", nl: "Bedank wie heeft gekookt.", en: "Thank whoever cooked." },
        { ar: "اجعل حديث المائدة طيبًا.", nl: "Maak het aan tafel gezellig.", en: "Make it pleasant at the table." },
      ],
      act: [
        { ar: "قم قبل أن تمتلئ.", nl: "Stop voordat u te vol zit.", en: "Stop before you are too full." },
        { ar: "لا ترمِ الطعام.", nl: "Gooi geen eten weg.", en: "Throw no food away." },
      ],
    },
    cat: "food",
  },
  {
    id: "enter-home",
    kind: "action",
    period: "any",
    title: { ar: "دخول البيت", nl: "Thuiskomen", en: "Coming home" },
    quick: { ar: "سأدخل البيت", nl: "Ik kom thuis", en: "I am coming home" },
    hint: { ar: "عند باب البيت", nl: "Bij de voordeur", en: "At the front door" },
    ikhlas: {
      ar: "من خلف هذا الباب أمانة عندك، فادخل لترعاهم لأن الله أمرك بذلك، ولو كنت متعبًا ولم يشكرك أحد. واللطف مع الناس في الخارج يسير، أما في البيت فلا يرى صبرك إلا الله. فدع هموم العمل عند الباب ساعة، وأدخل معك السلام والبشاشة. وخير الناس خيرهم لأهله، وما تنفقه من وقتك وبسمتك عليهم صدقة تجدها عند الله يوم تلقاه.",
      nl: "De mensen achter deze deur zijn u toevertrouwd. Ga naar binnen om voor hen te zorgen omdat Allaah dat van u vraagt, ook als u moe bent en niemand u bedankt. Buiten is het makkelijk om vriendelijk te zijn; thuis ziet alleen Hij hoe geduldig u bent. Laat de zorgen van uw werk dus even in de gang en breng vrede mee. De beste is wie goed is voor zijn gezin.",
      en: "The people behind this door are entrusted to you. Go in to care for them because Allaah asks it of you, even when you are tired and nobody thanks you. Outside it is easy to be friendly; at home only He sees how patient you are. So leave the worries of your work in the hall for a while and bring peace with you. The best is whoever is good to his family.",
    },
    duas: [
      {
        text: "اللَّهُمَّ إِنِّي أَسْأَلُكَ خَيْرَ الْمَوْلِجِ وَخَيْرَ الْمَخْرَجِ بِسْمِ اللَّهِ وَلَجْنَا وَبِسْمِ اللَّهِ خَرَجْنَا وَعَلَى اللَّهِ رَبِّنَا تَوَكَّلْنَا",
        source: { ar: "سنن أبي داود، كتاب الأدب", nl: "Soenan Abi Dawoed", en: "Sunan Abi Dawud" },
        reflect: {
          ar: "من ذكر الله عند دخوله وعند طعامه لم يجد الشيطان عنده مبيتًا ولا عشاء.",
          nl: "Wie bij het binnengaan en bij het eten Allaah gedenkt, bij hem vindt de satan onderdak noch avondeten.",
          en: "Whoever remembers Allaah on entering and at his meal, with him Satan finds neither shelter nor supper.",
        },
        translit:
          "Allaahoemma innie as'aloeka khayra-l-mawlidji wakhayra-l-makhradji bismi-llaahi waladjnaa wabismi-llaahi kharadjnaa wa3ala-llaahi rabbinaa tawakkalnaa",
        nl: "O Allaah, ik vraag U om een goede binnenkomst en een goed vertrek. In de naam van Allaah gaan wij naar binnen, in de naam van Allaah gaan wij naar buiten, en op Allaah, onze Heer, vertrouwen wij.",
        en: "O Allaah, I ask You for a good entering and a good leaving. In the name of Allaah we enter, in the name of Allaah we leave, and in Allaah, our Lord, we trust.",
      },
    ],
    deeds: [
      { ar: "سلّم على أهلك", nl: "Groet uw gezin met de salaam", en: "Greet your family with the salaam" },
      { ar: "ابدأ بالسواك", nl: "Gebruik de siwaak", en: "Use the siwaak" },
      { ar: "اسألهم عن يومهم", nl: "Vraag hoe hun dag was", en: "Ask how their day was" },
    ],
    advice: {
      think: [
        {
          ar: "ما الذي يحتاجه أهلك منك الآن؟",
          nl: "Wat heeft uw gezin nu van u nodig?",
          en: "What does your family need from you now?",
        },
        { ar: "انظر إلى ما أُنجز لا إلى ما نقص.", nl: "Zie wat er wél gedaan is.", en: "See what has been done." },
      ],
      feel: [
        {
          ar: "افرح برؤيتهم وأظهر ذلك.",
          nl: "Wees blij hen te zien, en laat het merken.",
          en: "Be glad to see them, and show it.",
        },
        { ar: "اهدأ أولًا ثم أقبل عليهم.", nl: "Kom eerst zelf tot rust.", en: "First come to rest yourself." },
      ],
      speak: [
        { ar: "لا تبدأ بشكوى.", nl: "Begin niet met een klacht.", en: "Do not begin with a complaint." },
        { ar: "قل لكل طفل كلمة حب.", nl: "Zeg iets liefs tegen ieder kind.", en: "Say something kind to each child." },
      ],
      act: [
        { ar: "احتضن أولادك.", nl: "Omhels uw kinderen.", en: "Hug your children." },
        { ar: "ساعد في أعمال البيت.", nl: "Help mee in huis.", en: "Help in the house." },
      ],
    },
    cat: "home",
  },
  {
    id: "children",
    kind: "action",
    period: "any",
    title: { ar: "تعويذ الأولاد", nl: "Bescherming voor uw kinderen", en: "Protection for your children" },
    quick: { ar: "أعوّذ طفلي", nl: "Ik vraag bescherming voor mijn kind", en: "I ask protection for my child" },
    hint: {
      ar: "عند نومهم أو عند خروجهم",
      nl: "Bij het slapengaan, of als uw kind de deur uitgaat",
      en: "At bedtime, or when your child goes out",
    },
    ikhlas: {
      ar: "لا تستطيع أن تكون مع أولادك في كل مكان، والله معهم أينما كانوا. فاستودعهم إياه، فهم له وهم أمانة عندك. ولا تسأل لهم النجاح والصحة فحسب، بل اسأل لهم قبل ذلك قلبًا يحبه. وربِّهم ابتغاء مرضاته، لا لتفاخر بهم ولا لأن الناس ينظرون. ودعوة الوالد لولده لا تُردّ، فأكثر منها في كل حين وأسمعهم إياها.",
      nl: "U kunt niet overal bij zijn, maar Allaah wel. Vertrouw uw kinderen aan Hem toe omdat zij van Hem zijn en u ze alleen in bewaring hebt. Vraag voor hen niet alleen goede cijfers en gezondheid, maar vooral een hart dat Hem liefheeft. Voed hen op voor Zijn tevredenheid, en niet om met hen te pronken of omdat anderen kijken. Een smeekbede van een ouder wordt niet afgewezen.",
      en: "You cannot be everywhere, but Allaah can. Entrust your children to Him because they are His and you only have them in keeping. Ask for them not only good marks and health, but above all a heart that loves Him. Raise them for His pleasure, and not to show them off or because others are watching. The supplication of a parent is not turned away.",
    },
    duas: [
      {
        text: "أَعُوذُ بِكَلِمَاتِ اللَّهِ التَّامَّةِ مِنْ كُلِّ شَيْطَانٍ وَهَامَّةٍ، وَمِنْ كُلِّ عَيْنٍ لاَمَّةٍ",
        source: { ar: "صحيح البخاري، كتاب أحاديث الأنبياء", nl: "Sahih al-Bukhari", en: "Sahih al-Bukhari" },
        reflect: {
          ar: "كان النبي ﷺ يعوّذ بها الحسن والحسين، كما كان إبراهيم يعوّذ إسماعيل وإسحاق.",
          nl: "De Profeet ﷺ zei dit over al-Hasan en al-Hoesayn, zoals Ibraahiem het deed voor Ismaa'iel en Ishaaq.",
          en: "The Prophet ﷺ said this over al-Hasan and al-Husayn, as Ibraaheem did for Ismaa'eel and Ishaaq.",
        },
        translit: "A3oedhoe bikalimaati-llaahi-t-taammati min koelli shayTaanin wahaammah, wamin koelli 3aynin laammah",
        nl: "Ik zoek toevlucht bij de volmaakte woorden van Allaah, tegen elke satan, elk giftig dier en elk kwaadwillig oog.",
        en: "I seek refuge in the perfect words of Allaah, from every devil, every poisonous creature and every evil eye.",
      },
      {
        text: "رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا",
        source: { ar: "القرآن الكريم، الفرقان: ٧٤", nl: "Qur'aan 25:74", en: "Qur'aan 25:74" },
        translit:
          "Rabbanaa hab lanaa min azwaadjinaa wadhoerriyyaatinaa Qoerrata a3yoenin wa-dj3alnaa li-l-moettaQiena imaamaa",
        nl: "Onze Heer, schenk ons echtgenoten en nageslacht die een vreugde voor onze ogen zijn, en maak ons een voorbeeld voor de godvrezenden.",
        en: "Our Lord, grant us spouses and offspring who are a joy to our eyes, and make us an example for those who fear You.",
      },
    ],
    deeds: [
      {
        ar: "قلها بصوت يسمعه طفلك",
        nl: "Zeg deze woorden hardop bij uw kind",
        en: "Say these words aloud with your child",
      },
      { ar: "ادعُ لكل طفل باسمه", nl: "Bid voor ieder kind bij zijn naam", en: "Pray for each child by name" },
      { ar: "لا تدعُ على أولادك أبدًا", nl: "Verwens nooit uw eigen kinderen", en: "Never curse your own children" },
    ],
    advice: {
      think: [
        {
          ar: "ما الذي تحب أن يذكره عنك طفلك؟",
          nl: "Wat wilt u dat uw kind van u onthoudt?",
          en: "What do you want your child to remember of you?",
        },
        { ar: "انظر إلى الخير في كل طفل.", nl: "Zie het goede in ieder kind.", en: "See the good in each child." },
      ],
      feel: [
        { ar: "حوّل خوفك عليهم إلى توكل.", nl: "Laat angst overgaan in vertrouwen.", en: "Let fear turn into trust." },
        { ar: "استمتع بهم في عمرهم هذا.", nl: "Geniet van hoe ze nu zijn.", en: "Enjoy them as they are now." },
      ],
      speak: [
        { ar: "اشرح لهم معنى الكلمات.", nl: "Vertel wat de woorden betekenen.", en: "Tell what the words mean." },
        { ar: "قل لهم إنك تحبهم.", nl: "Zeg dat u van hen houdt.", en: "Say that you love them." },
      ],
      act: [
        {
          ar: "اجعلها عادة قبل النوم.",
          nl: "Maak er een vast moment van voor het slapen.",
          en: "Make it a fixed moment before sleep.",
        },
        { ar: "دعهم يرونك تصلي.", nl: "Laat hen zien hoe u zelf bidt.", en: "Let them see how you pray yourself." },
      ],
    },
    cat: "home",
  },
  {
    id: "travel",
    kind: "action",
    period: "any",
    title: { ar: "السفر", nl: "Op reis gaan", en: "Setting out on a journey" },
    quick: { ar: "سأسافر", nl: "Ik ga op reis", en: "I am travelling" },
    hint: {
      ar: "عند الركوب وعند الرجوع",
      nl: "Als u instapt, en weer bij thuiskomst",
      en: "When you get in, and again on coming home",
    },
    ikhlas: {
      ar: "السفر يكشف أخلاق الناس: الصبر في الزحام، والأمانة حيث لا يعرفك أحد، والصلاة في مكان غريب. فانوِ أن تكون في سفرك كما أنت في بيتك، لأن الله معك هنا وهناك. وسافر لخير: صلة رحم أو علم أو رزق أو راحة ينتفع بها أهلك. وتذكّر أن هذا السفر صورة من سفرك إلى الله، فتزوّد له بالتقوى، وخير الزاد التقوى.",
      nl: "Een reis laat zien wie iemand is: geduld in de file, eerlijkheid waar niemand u kent, en het gebed op een vreemde plek. Neem u voor om onderweg dezelfde te zijn als thuis, omdat Allaah overal dezelfde is. Reis voor iets goeds: familie, kennis, werk of rust waarvan uw gezin beter wordt. En bedenk dat deze reis ook een beeld is van die naar Hem.",
      en: "A journey shows who someone is: patience in traffic, honesty where nobody knows you, and prayer in a strange place. Intend to be the same on the way as at home, because Allaah is the same everywhere. Travel for something good: family, knowledge, work or a rest that does your family good. And remember that this journey is also an image of the one to Him.",
    },
    duas: [
      {
        text: "سُبْحَانَ الَّذِي سَخَّرَ لَنَا هَذَا وَمَا كُنَّا لَهُ مُقْرِنِينَ وَإِنَّا إِلَى رَبِّنَا لَمُنْقَلِبُونَ اللَّهُمَّ إِنَّا نَسْأَلُكَ فِي سَفَرِنَا هَذَا الْبِرَّ وَالتَّقْوَى وَمِنَ الْعَمَلِ مَا تَرْضَى اللَّهُمَّ هَوِّنْ عَلَيْنَا سَفَرَنَا هَذَا وَاطْوِ عَنَّا بُعْدَهُ اللَّهُمَّ أَنْتَ الصَّاحِبُ فِي السَّفَرِ وَالْخَلِيفَةُ فِي الأَهْلِ اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنْ وَعْثَاءِ السَّفَرِ وَكَآبَةِ الْمَنْظَرِ وَسُوءِ الْمُنْقَلَبِ فِي الْمَالِ وَالأَهْلِ",
        source: { ar: "صحيح مسلم، كتاب الحج", nl: "Sahih Muslim", en: "Sahih Muslim" },
        reflect: {
          ar: "تترك أهلك عند من لا يغيب.",
          nl: "U laat uw gezin achter bij Hem Die nooit weg is.",
          en: "You leave your family with Him Who is never away.",
        },
        translit:
          "SoebHaana-lladhie sakkhara lanaa haadhaa wamaa koennaa lahoe moeQriniena wa'innaa ilaa rabbinaa lamoenQaliboen, Allaahoemma innaa nas'aloeka fie safarinaa haadha-l-birra wa-t-taQwaa wamina-l-3amali maa tarDaa, Allaahoemma hawwin 3alaynaa safaranaa haadhaa wa-Twi 3annaa boe3dah, Allaahoemma anta-S-SaaHiboe fi-s-safari wa-l-khaliefatoe fi-l-ahl, Allaahoemma innie a3oedhoe bika min wa3thaa'i-s-safari waka'aabati-l-manDHari wasoe'i-l-moenQalabi fi-l-maali wa-l-ahl",
        nl: "Glorie aan Hem Die dit voor ons dienstbaar maakte, want wijzelf konden het niet, en tot onze Heer keren wij terug. O Allaah, wij vragen U op deze reis om goedheid, godsvrees en daden die U behagen. O Allaah, maak deze reis licht voor ons en verkort de afstand. O Allaah, U bent de Metgezel op reis en de Zorg voor het gezin. O Allaah, ik zoek toevlucht bij U tegen de last van de reis, een droevig gezicht en een slechte thuiskomst bij bezit en gezin.",
        en: "Glory be to Him Who made this serve us, for we could not have done it ourselves, and to our Lord we return. O Allaah, we ask You on this journey for goodness, piety and deeds that please You. O Allaah, make this journey easy for us and shorten its distance. O Allaah, You are the Companion on the journey and the Guardian of the family. O Allaah, I seek refuge with You from the hardship of travel, a sad sight and an evil return to wealth and family.",
      },
      {
        text: "ويزيد عند الرجوع: آيِبُونَ تَائِبُونَ عَابِدُونَ لِرَبِّنَا حَامِدُونَ",
        source: { ar: "صحيح مسلم، كتاب الحج", nl: "Sahih Muslim", en: "Sahih Muslim" },
        translit: "Aayiboena taa'iboena 3aabidoena lirabbinaa Haamidoen",
        nl: "Bij thuiskomst ook: Wij keren terug, tonen berouw, aanbidden en prijzen onze Heer.",
        en: "On coming home also: We return, repent, worship and praise our Lord.",
      },
    ],
    deeds: [
      {
        ar: "كبّر إذا صعدت وسبّح إذا نزلت",
        nl: "Zeg Allaahu akbar als u stijgt en subhaanallaah als u daalt",
        en: "Say Allaahu akbar when you climb and subhaanallaah when you descend",
      },
      {
        ar: "أكثر من الدعاء، فدعوة المسافر مستجابة",
        nl: "Doe veel smeekbeden: die van een reiziger wordt verhoord",
        en: "Make many supplications: a traveller's is answered",
      },
      {
        ar: "اقضِ ديونك ووعودك قبل السفر",
        nl: "Regel schulden en beloften voordat u gaat",
        en: "Settle debts and promises before you go",
      },
    ],
    advice: {
      think: [
        {
          ar: "خطط لصلواتك كما تخطط لطريقك.",
          nl: "Plan uw gebeden net als uw haltes.",
          en: "Plan your prayers like your stops.",
        },
        { ar: "تعلّم من كل مكان تمر به.", nl: "Leer iets van elke plek.", en: "Learn something from every place." },
      ],
      feel: [
        { ar: "تأمل خلق الله في طريقك.", nl: "Verwonder u over wat u ziet.", en: "Marvel at what you see." },
        { ar: "اهدأ عند التأخير.", nl: "Blijf kalm bij vertraging.", en: "Stay calm when delayed." },
      ],
      speak: [
        { ar: "اتصل بوالديك.", nl: "Bel uw ouders.", en: "Call your parents." },
        {
          ar: "كن ألطف رفقتك.",
          nl: "Wees de vriendelijkste van het gezelschap.",
          en: "Be the kindest of the company.",
        },
      ],
      act: [
        { ar: "قُد بأمان وأنت مستريح.", nl: "Rijd veilig en uitgerust.", en: "Drive safely and rested." },
        { ar: "اخدم رفقاء سفرك.", nl: "Help uw reisgenoten.", en: "Help your fellow travellers." },
      ],
    },
    cat: "travel",
  },
  {
    id: "distress",
    kind: "action",
    period: "any",
    title: { ar: "عند الهم والكرب", nl: "Bij zorgen en verdriet", en: "In worry and grief" },
    quick: { ar: "أصابني همّ", nl: "Ik maak me zorgen", en: "I am worried" },
    hint: { ar: "إذا ضاق صدرك", nl: "Als het u te zwaar wordt", en: "When it becomes too heavy for you" },
    ikhlas: {
      ar: "الله يعلم حزنك قبل أن تنطق به، فافزع إليه أولًا بقلب منكسر ولو بلا كلام منمّق، فذلك هو الصدق. وانتظر الفرج منه وحده وإن أعانك الناس، فهو الذي ساقهم إليك. واصبر طلبًا لأجره لا ليقال إنك قويّ، ولا بأس أن تبكي. وإن مع العسر يسرًا، ولا يكلف الله نفسًا إلا وسعها، فأحسن الظن به وأكثر من دعائه.",
      nl: "Allaah kent uw verdriet al voordat u het uitspreekt. Keer u eerst tot Hem, met een gebroken hart en zonder mooie woorden; dat is oprechtheid. Verwacht de uitweg van Hem alleen, ook als mensen u helpen, want ook hen stuurt Hij. Wees geduldig om Zijn beloning en niet om sterk te lijken. Huilen mag. Bij elke moeilijkheid hoort verlichting, en Hij belast niemand boven zijn vermogen.",
      en: "Allaah knows your grief before you speak of it. Turn to Him first, with a broken heart and without fine words; that is sincerity. Expect the way out from Him alone, also when people help you, for He sends them too. Be patient for His reward and not to seem strong. You may weep. With every hardship comes ease, and He burdens no one beyond their capacity.",
    },
    duas: [
      {
        text: "لاَ إِلَهَ إِلاَّ اللَّهُ الْعَظِيمُ الْحَلِيمُ، لاَ إِلَهَ إِلاَّ اللَّهُ رَبُّ الْعَرْشِ الْعَظِيمِ، لاَ إِلَهَ إِلاَّ اللَّهُ رَبُّ السَّمَوَاتِ وَرَبُّ الْعَرْشِ الْكَرِيمِ",
        source: { ar: "صحيح البخاري، كتاب التوحيد", nl: "Sahih al-Bukhari", en: "Sahih al-Bukhari" },
        translit:
          "Laa ilaaha illa-llaahoe-l-3aDHiemoe-l-Haliem, laa ilaaha illa-llaahoe rabboe-l-3arshi-l-3aDHiem, laa ilaaha illa-llaahoe rabboe-s-samaawaati warabboe-l-3arshi-l-kariem",
        nl: "Er is geen god dan Allaah, de Geweldige, de Zachtmoedige. Er is geen god dan Allaah, de Heer van de geweldige Troon. Er is geen god dan Allaah, de Heer van de hemelen en de Heer van de edele Troon.",
        en: "There is no god but Allaah, the Mighty, the Forbearing. There is no god but Allaah, Lord of the mighty Throne. There is no god but Allaah, Lord of the heavens and Lord of the noble Throne.",
      },
      {
        text: "لاَ إِلَهَ إِلاَّ أَنْتَ سُبْحَانَكَ إِنِّي كُنْتُ مِنَ الظَّالِمِينَ",
        source: { ar: "جامع الترمذي، كتاب الدعوات", nl: "Djaami' at-Tirmidhi", en: "Jami' at-Tirmidhi" },
        reward: {
          ar: "لم يدعُ بها رجل مسلم في شيء قط إلا استجاب الله له.",
          nl: "Geen moslim vraagt hiermee ooit iets, of Allaah verhoort hem.",
          en: "No Muslim ever asks for anything with this but Allaah answers him.",
        },
        translit: "Laa ilaaha illaa anta soebHaanaka innie koentoe mina-DH-DHaalimien",
        nl: "Er is geen god dan U. Glorie aan U! Ik behoorde tot de onrechtplegers.",
        en: "There is no god but You. Glory be to You! I was one of the wrongdoers.",
      },
      {
        text: "عند المصيبة: إِنَّا لِلَّهِ وَإِنَّا إِلَيْهِ رَاجِعُونَ اللَّهُمَّ أْجُرْنِي فِي مُصِيبَتِي وَأَخْلِفْ لِي خَيْرًا مِنْهَا",
        source: { ar: "صحيح مسلم، كتاب الجنائز", nl: "Sahih Muslim", en: "Sahih Muslim" },
        reflect: {
          ar: "قالتها أم سلمة لما مات زوجها، وكانت لا ترى أحدًا خيرًا منه، فأخلفها الله رسوله ﷺ.",
          nl: "Oemm Salamah zei dit toen haar man stierf, en kon zich niets beters dan hem voorstellen. Allaah gaf haar de Profeet ﷺ.",
          en: "Umm Salamah said this when her husband died, and could not imagine anyone better. Allaah gave her the Prophet ﷺ.",
        },
        translit:
          "Innaa lillaahi wa'innaa ilayhi raadji3oen, Allaahoemma-'djoernie fie moeSiebatie wa'akhlif lie khayran minhaa",
        nl: "Bij een ramp: Wij behoren aan Allaah toe en tot Hem keren wij terug. O Allaah, beloon mij in mijn beproeving en geef mij er iets beters voor terug.",
        en: "In a calamity: We belong to Allaah and to Him we return. O Allaah, reward me in my affliction and give me something better in its place.",
      },
    ],
    deeds: [
      { ar: "توضأ وصلِّ ركعتين", nl: "Verricht de woedoe' en bid twee rak'ahs", en: "Make wudu and pray two rak'ahs" },
      { ar: "أكثر من الاستغفار", nl: "Vraag veel om vergeving", en: "Ask much forgiveness" },
      { ar: "تصدّق ولو بالقليل", nl: "Geef iets weg, hoe klein ook", en: "Give something away, however small" },
    ],
    advice: {
      think: [
        { ar: "اكتب ما تستطيع فعله.", nl: "Schrijf op wat u wel kunt doen.", en: "Write down what you can do." },
        {
          ar: "تذكّر كيف فرّج عنك من قبل.",
          nl: "Herinner u hoe Hij u eerder hielp.",
          en: "Recall how He helped you before.",
        },
      ],
      feel: [
        { ar: "لا تنكر حزنك.", nl: "Laat uw verdriet er zijn.", en: "Let your grief be there." },
        { ar: "لا تيأس من روح الله.", nl: "Geef de hoop niet op.", en: "Do not give up hope." },
      ],
      speak: [
        { ar: "تحدّث إلى من تثق به.", nl: "Praat met iemand die u vertrouwt.", en: "Talk to someone whom you trust." },
        {
          ar: "اشكُ إلى الله ولا تشكُه.",
          nl: "Klaag bij Allaah, niet over Hem.",
          en: "Complain to Allaah, not about Him.",
        },
      ],
      act: [
        { ar: "نَم وكُل واخرج إلى الهواء.", nl: "Slaap, eet en ga naar buiten.", en: "Sleep, eat and go outside." },
        {
          ar: "اطلب المساعدة إن طال الأمر.",
          nl: "Zoek hulp als het niet overgaat.",
          en: "Seek help if it does not pass.",
        },
      ],
    },
    cat: "states",
  },
  {
    id: "rain",
    kind: "time",
    period: "any",
    title: { ar: "عند نزول المطر", nl: "Als het regent", en: "When it rains" },
    quick: { ar: "المطر ينزل", nl: "Het regent", en: "It is raining" },
    hint: {
      ar: "عند أول القطر وبعد انقطاعه",
      nl: "Bij de eerste druppels en na de bui",
      en: "At the first drops and after the shower",
    },
    ikhlas: {
      ar: "المطر رحمة يرسلها الله ولو جاء في وقت لا يناسبك. فلا ترَ اليوم ثيابًا مبتلة فحسب، بل تأمل من يحيي الأرض بعد موتها كما يحيي الموتى. واحمده على الماء الذي يجري في بيتك، وغيرك يمشي إليه بعيدًا. وقل هذه الكلمات شكرًا لا عادة، وتأمل مع أولادك أثر رحمة الله، واغتنم وقت نزوله بالدعاء لنفسك ولأهلك وللمسلمين.",
      nl: "Regen is barmhartigheid die Allaah stuurt, ook als die u slecht uitkomt. Zie vandaag niet alleen natte schoenen, maar Wie de aarde tot leven brengt zoals Hij eens de doden tot leven brengt. Dank Hem voor het water uit uw kraan, waar anderen ver voor lopen. Zeg deze woorden uit dankbaarheid en niet uit gewoonte, en maak er met uw kinderen een moment van verwondering van.",
      en: "Rain is a mercy that Allaah sends, even when it does not suit you. Do not only see wet shoes today, but Him Who brings the earth to life as He will one day bring the dead to life. Thank Him for the water from your tap, for which others walk far. Say these words out of gratitude and not out of habit, and make it a moment of wonder with your children.",
    },
    duas: [
      {
        text: "عند نزوله: اللَّهُمَّ صَيِّباً نَافِعاً",
        source: { ar: "حصن المسلم ١٧٢", nl: "Hisn al-Muslim 172", en: "Hisn al-Muslim 172" },
        translit: "Allaahoemma Sayyibaa naafi3aa",
        nl: "Als het regent: O Allaah, laat het nuttige regen zijn.",
        en: "While it rains: O Allaah, let it be beneficial rain.",
      },
      {
        text: "بعده: مُطِرْنَا بِفَضْلِ اللَّهِ وَرَحْمَتِهِ",
        source: { ar: "صحيح البخاري، كتاب الأذان", nl: "Sahih al-Bukhari", en: "Sahih al-Bukhari" },
        reflect: {
          ar: "من قالها شكر المنعم بالمطر، ولم ينسبه إلى نجم ولا مصادفة.",
          nl: "Wie dit zegt, dankt Hem Die de regen geeft, en niet een ster of het toeval.",
          en: "Whoever says this thanks Him Who gives the rain, and not a star or chance.",
        },
        translit: "MoeTirnaa bifaDli-llaahi waraHmatih",
        nl: "Erna: Wij kregen regen door de gunst en de barmhartigheid van Allaah.",
        en: "After it: We were given rain by the bounty and mercy of Allaah.",
      },
      {
        text: "إذا كثر وخيف ضرره: اللَّهُمَّ حَوَالَيْنَا وَلاَ عَلَيْنَا",
        source: { ar: "صحيح البخاري، كتاب الاستسقاء", nl: "Sahih al-Bukhari", en: "Sahih al-Bukhari" },
        translit: "Allaahoemma Hawaalaynaa walaa 3alaynaa",
        nl: "Als het te veel wordt: O Allaah, om ons heen en niet op ons.",
        en: "When it becomes too much: O Allaah, around us and not upon us.",
      },
    ],
    deeds: [
      { ar: "اكشف شيئًا من جسدك للمطر", nl: "Laat wat regen op uw huid komen", en: "Let some rain fall on your skin" },
      { ar: "ادعُ الله وقت نزوله", nl: "Doe smeekbeden terwijl het regent", en: "Make supplications while it rains" },
      {
        ar: "أعن من تضرر من المطر",
        nl: "Help wie door het weer in moeilijkheden komt",
        en: "Help whoever gets into trouble through the weather",
      },
    ],
    advice: {
      think: [
        {
          ar: "تفكّر في رحلة قطرة الماء.",
          nl: "Denk na over de weg van een druppel.",
          en: "Think about the journey of a drop.",
        },
        { ar: "اقتصد في الماء.", nl: "Ga zuinig om met water.", en: "Be sparing with water." },
      ],
      feel: [
        { ar: "استمتع برائحته وصوته.", nl: "Geniet van de geur en het geluid.", en: "Enjoy the smell and the sound." },
        {
          ar: "استشعر ضعفك ورعاية الله لك.",
          nl: "Voel hoe klein u bent, en hoe verzorgd.",
          en: "Feel how small you are, and how cared for.",
        },
      ],
      speak: [
        { ar: "لا تسبّ الريح ولا المطر.", nl: "Scheld niet op het weer.", en: "Do not curse the weather." },
        {
          ar: "أخبر أولادك من ينزل المطر.",
          nl: "Vertel uw kinderen Wie de regen stuurt.",
          en: "Tell your children Who sends the rain.",
        },
      ],
      act: [
        { ar: "اخرج إليه لحظة.", nl: "Ga even naar buiten.", en: "Step outside for a moment." },
        { ar: "قُد بحذر.", nl: "Rijd voorzichtig.", en: "Drive carefully." },
      ],
    },
    cat: "nature",
  },
];
