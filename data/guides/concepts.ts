import type { UpbringingConcept } from "./types";

/** The words that upbringing turns around, in the order of the screen. */
export const UPBRINGING_CONCEPTS: readonly UpbringingConcept[] = [
  {
    id: "tawheed",
    category: "quran",
    nameAR: "التوحيد",
    nameEN: "Tawheed (Oneness of Allaah)",
    nameNL: "Tawhied (Eenheid van Allaah)",
    descriptionAR: "إفراد الله بالعبادة والمحبة والدعاء. وهو أصل التربية كلّها، فمن عرف ربّه عرف لمن يعمل وممّن يطلب.",
    descriptionEN:
      "Worshipping, loving and calling on Allaah alone. All upbringing grows from it: a child who knows the Lord knows whom to live for and whom to ask.",
    descriptionNL:
      "Alleen Allaah aanbidden, liefhebben en aanroepen. Alle opvoeding groeit hieruit: een kind dat zijn Heer kent, weet voor Wie het leeft en aan Wie het vraagt.",
    sourceAR: "﴿وَمَا خَلَقۡتُ ٱلۡجِنَّ وَٱلۡإِنسَ إِلَّا لِيَعۡبُدُونِ﴾ [الذاريات: ٥٦]",
    sourceEN: "“I created jinn and mankind only to worship Me.” (adh-Dhaariyaat: 56)",
    sourceNL: "“Ik heb de djinn en de mensen alleen geschapen om Mij te aanbidden.” (adh-Dhaariyaat: 56)",
    scholarAR:
      "قال ابن القيم في الفوائد: «والإخلاص والتوحيد شجرة في القلب فروعها الأعمال وثمرها طيب الحياة في الدنيا والنعيم المقيم في الآخرة».",
    scholarEN:
      "Ibn al-Qayyim said in al-Fawaa'id: “Sincerity and tawheed are a tree in the heart. Its branches are deeds, and its fruit is a good life in this world and lasting bliss in the next.”",
    scholarNL:
      "Ibn al-Qayyim zei in al-Fawaa'id: “Oprechtheid en tawhied zijn een boom in het hart. De takken zijn de daden, en de vrucht is een goed leven in deze wereld en blijvend geluk in het hiernamaals.”",
  },
  {
    id: "fitrah",
    category: "quran",
    nameAR: "الفطرة",
    nameEN: "Fitrah (Natural disposition)",
    nameNL: "Fitrah (Natuurlijke aanleg)",
    descriptionAR:
      "ما خلق الله عليه كلّ مولود من معرفته والميل إلى الخير. فالمربّي لا يبدأ من فراغ، بل يحفظ ما وضعه الله في القلب وينمّيه.",
    descriptionEN:
      "The knowledge of Allaah and the leaning towards good with which every child is born. Parents never start from nothing: they guard and grow what Allaah has already placed in the heart.",
    descriptionNL:
      "De kennis van Allaah en de neiging tot het goede waarmee elk kind geboren wordt. Ouders beginnen nooit bij niets: zij bewaken en laten groeien wat Allaah al in het hart heeft gelegd.",
    sourceAR: "﴿فِطۡرَتَ ٱللَّهِ ٱلَّتِي فَطَرَ ٱلنَّاسَ عَلَيۡهَا﴾ [الروم: ٣٠]",
    sourceEN: "“The natural disposition on which Allaah created people.” (ar-Room: 30)",
    sourceNL: "“De natuurlijke aanleg waarop Allaah de mensen heeft geschapen.” (ar-Roem: 30)",
    scholarAR: "قال ابن القيم في تحفة المودود: «الفطرة هي الحنيفية ملة إبراهيم».",
    scholarEN:
      "Ibn al-Qayyim said in Tuhfat al-Mawdood: “The fitrah is pure devotion to Allaah, the religion of Ibraaheem.”",
    scholarNL:
      "Ibn al-Qayyim zei in Tuhfat al-Mawdoed: “De fitrah is de zuivere toewijding aan Allaah, de godsdienst van Ibraahiem.”",
  },
  {
    id: "tarbiyah",
    category: "quran",
    nameAR: "التربية",
    nameEN: "Tarbiyah (Upbringing)",
    nameNL: "Tarbiyah (Opvoeding)",
    descriptionAR: "رعاية الولد شيئًا فشيئًا حتى يبلغ كماله: جسدًا وعقلًا وقلبًا وخُلقًا. وهي عمل كلّ يوم، لا درس واحد.",
    descriptionEN:
      "Caring for children step by step until they are fully grown, in body, mind, heart and character. It is the work of every day, not one lesson.",
    descriptionNL:
      "Een kind stap voor stap verzorgen tot het volgroeid is, in lichaam, verstand, hart en karakter. Het is het werk van elke dag en niet van één les.",
    sourceAR: "﴿وَقُل رَّبِّ ٱرۡحَمۡهُمَا كَمَا رَبَّيَانِي صَغِيرࣰا﴾ [الإسراء: ٢٤]",
    sourceEN: "“And say: My Lord, have mercy on them both, as they raised me when I was small.” (al-Israa': 24)",
    sourceNL:
      "“En zeg: Mijn Heer, wees hun beiden genadig, zoals zij mij grootbrachten toen ik klein was.” (al-Israa': 24)",
    scholarAR: "قال ابن رجب في جامع العلوم والحكم: «فإنهما كانا السبب في وجود الولد ولهما حق التربية والتأديب».",
    scholarEN:
      "Ibn Rajab said of the parents in Jaami' al-'Uloom wal-Hikam: “They were the cause of the child's existence, and have a right that comes of raising and teaching.”",
    scholarNL:
      "Ibn Radjab zei over de ouders in Djaami' al-'Oeloem wal-Hikam: “Zij waren de oorzaak van het bestaan van het kind, en hun komt het recht toe van wie grootbrengt en manieren leert.”",
  },
  {
    id: "tazkiyah",
    category: "sunnah",
    nameAR: "التزكية",
    nameEN: "Tazkiyah (Purifying the soul)",
    nameNL: "Tazkiyah (Zuivering van de ziel)",
    descriptionAR: "تطهير النفس من الكبر والحسد والكذب، وتنميتها بالطاعة. يبدأ بها الوالد في نفسه، ثم يأخذ بيد ولده.",
    descriptionEN:
      "Cleansing the soul of pride, envy and lies, and letting it grow through obedience. Parents begin with themselves, and then take their child by the hand.",
    descriptionNL:
      "De ziel reinigen van hoogmoed, afgunst en leugens, en haar laten groeien door gehoorzaamheid. Ouders beginnen bij zichzelf en nemen dan hun kind bij de hand.",
    sourceAR: "﴿قَدۡ أَفۡلَحَ مَن زَكَّىٰهَا﴾ [الشمس: ٩]",
    sourceEN: "“Successful is the one who purifies it.” (ash-Shams: 9)",
    sourceNL: "“Geslaagd is wie haar zuivert.” (ash-Shams: 9)",
    scholarAR: "قال ابن القيم في مدارج السالكين: «فالرسل أطباء القلوب. فلا سبيل إلى تزكيتها وصلاحها إلا من طريقهم.»",
    scholarEN:
      "Ibn al-Qayyim said in Madaarij as-Saalikeen: “The messengers are the doctors of hearts. Only by their way are hearts purified and put right.”",
    scholarNL:
      "Ibn al-Qayyim zei in Madaaridj as-Saalikien: “De boodschappers zijn de artsen van de harten. Alleen langs hun weg worden harten gezuiverd en weer goed.”",
  },
  {
    id: "tasfiyah",
    category: "sunnah",
    nameAR: "التصفية",
    nameEN: "Tasfiyah (Clearing the heart)",
    nameNL: "Tasfiyah (Het hart schoonmaken)",
    descriptionAR:
      "إزالة ما علق بالقلب من فهم خاطئ أو عادة سيئة أو ضغينة، قبل أن يُبنى عليه. فالبذرة لا تنبت في أرض لم تُنقَّ.",
    descriptionEN:
      "Removing wrong ideas, bad habits and grudges from the heart before building on it. A seed doesn't grow in soil that hasn't been cleared.",
    descriptionNL:
      "Verkeerde ideeën, slechte gewoonten en wrok uit het hart halen voordat u erop bouwt. Een zaadje groeit niet in grond die niet is schoongemaakt.",
    sourceAR: "﴿إِلَّا مَنۡ أَتَى ٱللَّهَ بِقَلۡبࣲ سَلِيمࣲ﴾ [الشعراء: ٨٩]",
    sourceEN: "“Except the one who comes to Allaah with a sound heart.” (ash-Shu'araa': 89)",
    sourceNL: "“Behalve wie tot Allaah komt met een gaaf hart.” (ash-Shoe'araa': 89)",
    scholarAR: "قال ابن القيم في الفوائد: «قبول المحل لما يوضع فيه مشروط بتفريغه من ضده».",
    scholarEN:
      "Ibn al-Qayyim said in al-Fawaa'id: “A place accepts what is put in it only once it has been emptied of the opposite.”",
    scholarNL:
      "Ibn al-Qayyim zei in al-Fawaa'id: “Een plek neemt pas op wat erin gelegd wordt, als het tegendeel eruit is gehaald.”",
  },
  {
    id: "sabr",
    category: "quran",
    nameAR: "الصبر",
    nameEN: "Sabr (Patience)",
    nameNL: "Sabr (Geduld)",
    descriptionAR: "أن يثبت القلب ويسكت اللسان عن الشكوى حين يصعب الأمر. ويتعلّمه الطفل من والدين ينتظران ولا ينفجران.",
    descriptionEN:
      "Keeping a steady heart and not complaining when things are hard. Children learn patience from parents who can wait without bursting out.",
    descriptionNL:
      "Het hart rustig houden en niet klagen als het moeilijk is. Kinderen leren geduld van ouders die kunnen wachten zonder uit te vallen.",
    sourceAR: "﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱسۡتَعِينُواْ بِٱلصَّبۡرِ وَٱلصَّلَوٰةِۚ إِنَّ ٱللَّهَ مَعَ ٱلصَّـٰبِرِينَ﴾ [البقرة: ١٥٣]",
    sourceEN: "“O you who believe, seek help in patience and prayer. Allaah is with the patient.” (al-Baqarah: 153)",
    sourceNL: "“O jullie die geloven, zoek hulp in geduld en gebed. Allaah is met de geduldigen.” (al-Baqarah: 153)",
    scholarAR:
      "قال ابن القيم في مدارج السالكين: «فالصبر: حبس النفس عن الجزع والتسخط. وحبس اللسان عن الشكوى. وحبس الجوارح عن التشويش».",
    scholarEN:
      "Ibn al-Qayyim said in Madaarij as-Saalikeen: “Patience is keeping the soul from despair and resentment, the tongue from complaint and the limbs from turmoil.”",
    scholarNL:
      "Ibn al-Qayyim zei in Madaaridj as-Saalikien: “Geduld is de ziel weerhouden van wanhoop en wrok, de tong van klagen en de ledematen van onrust.”",
  },
  {
    id: "shukr",
    category: "quran",
    nameAR: "الشكر",
    nameEN: "Shukr (Gratitude)",
    nameNL: "Shoekr (Dankbaarheid)",
    descriptionAR:
      "أن يعترف القلب بالنعمة، ويثني اللسان على المنعم، وتعمل الجوارح بما يرضيه. سمّوا مع أولادكم كلّ مساء نعمة واحدة.",
    descriptionEN:
      "The heart knows the blessing, the tongue praises the Giver, and the limbs do what pleases Him. Name one blessing with your children every evening.",
    descriptionNL:
      "Het hart erkent de gunst, de tong prijst de Gever en de ledematen doen wat Hem behaagt. Noem elke avond samen met uw kinderen één gunst.",
    sourceAR: "﴿وَمَن يَشۡكُرۡ فَإِنَّمَا يَشۡكُرُ لِنَفۡسِهِۦ﴾ [لقمان: ١٢]",
    sourceEN: "“Whoever is grateful, is grateful for his own good.” (Luqmaan: 12)",
    sourceNL: "“Wie dankbaar is, is dat in zijn eigen voordeel.” (Loeqmaan: 12)",
    scholarAR: "قال ابن القيم في عدة الصابرين: «ففعل المأمور هو الشكر وترك المحظور والصبر على المقدور هو الصبر».",
    scholarEN:
      "Ibn al-Qayyim said in 'Uddat as-Saabireen: “Doing what was commanded is gratitude. Leaving what was forbidden and bearing what was decreed is patience.”",
    scholarNL:
      "Ibn al-Qayyim zei in 'Oeddat as-Saabirien: “Doen wat bevolen is, is dankbaarheid. Laten wat verboden is en verdragen wat voorbeschikt is, is geduld.”",
  },
  {
    id: "tawakkul",
    category: "quran",
    nameAR: "التوكل",
    nameEN: "Tawakkul (Trust in Allaah)",
    nameNL: "Tawakkoel (Vertrouwen op Allaah)",
    descriptionAR: "أن تأخذ بالأسباب ويبقى قلبك معتمدًا على الله وحده. تبذل جهدك في ولدك، ثم تترك الثمرة لربّه.",
    descriptionEN:
      "Doing what you can while the heart leans on Allaah alone. You give your child your best, and leave the fruit to its Lord.",
    descriptionNL:
      "Doen wat u kunt terwijl het hart alleen op Allaah steunt. U geeft uw kind uw beste zorg en laat de vrucht aan zijn Heer.",
    sourceAR: "﴿وَمَن يَتَوَكَّلۡ عَلَى ٱللَّهِ فَهُوَ حَسۡبُهُۥٓ﴾ [الطلاق: ٣]",
    sourceEN: "“Whoever puts his trust in Allaah, He is enough for him.” (at-Talaaq: 3)",
    sourceNL: "“Wie op Allaah vertrouwt, heeft aan Hem genoeg.” (at-Talaaq: 3)",
    scholarAR: "قال ابن القيم في مدارج السالكين: «التوكل نصف الدين. والنصف الثاني الإنابة، فإن الدين استعانة وعبادة.»",
    scholarEN:
      "Ibn al-Qayyim said in Madaarij as-Saalikeen: “Trust is half of the religion and turning to Allaah is the other half, for religion is asking for help and worship.”",
    scholarNL:
      "Ibn al-Qayyim zei in Madaaridj as-Saalikien: “Vertrouwen is de helft van de godsdienst en zich tot Allaah wenden de andere helft, want godsdienst is hulp vragen en aanbidden.”",
  },
  {
    id: "ikhlas",
    category: "sunnah",
    nameAR: "الإخلاص",
    nameEN: "Ikhlaas (Sincerity)",
    nameNL: "Ikhlaas (Oprechtheid)",
    descriptionAR: "أن تعمل لله لا ليراك الناس. امدحوا في الطفل صدقه وجهده، ولا تعوّدوه أن يعبد الله من أجل الثناء.",
    descriptionEN:
      "Doing something for Allaah and not to be seen. Praise children for honesty and effort, and don't let them get used to worshipping for applause.",
    descriptionNL:
      "Iets voor Allaah doen en niet om gezien te worden. Prijs de eerlijkheid en de inzet van een kind, en laat het er niet aan wennen te aanbidden voor applaus.",
    sourceAR: "﴿وَمَآ أُمِرُوٓاْ إِلَّا لِيَعۡبُدُواْ ٱللَّهَ مُخۡلِصِينَ لَهُ ٱلدِّينَ﴾ [البينة: ٥]",
    sourceEN: "“They were commanded only to worship Allaah, keeping the religion purely for Him.” (al-Bayyinah: 5)",
    sourceNL:
      "“Hun werd alleen bevolen Allaah te aanbidden en de godsdienst zuiver voor Hem te houden.” (al-Bayyinah: 5)",
    scholarAR: "قال ابن القيم في الفوائد: «لا يجتمع الإخلاص في القلب ومحبة المدح والثناء».",
    scholarEN:
      "Ibn al-Qayyim said in al-Fawaa'id: “Sincerity and the love of praise don't come together in one heart.”",
    scholarNL:
      "Ibn al-Qayyim zei in al-Fawaa'id: “Oprechtheid en het verlangen naar lof komen niet samen in één hart.”",
  },
  {
    id: "rifq",
    category: "sunnah",
    nameAR: "الرفق",
    nameEN: "Rifq (Gentleness)",
    nameNL: "Rifq (Zachtheid)",
    descriptionAR: "اللين في القول والفعل وأخذ الأمر بأيسر طرقه. وليس الرفق ترك الحدود، بل أن تضعها بيد رحيمة.",
    descriptionEN:
      "Being soft in word and deed and choosing the easiest way. Gentleness doesn't mean that there are no limits: it sets them with a kind hand.",
    descriptionNL:
      "Mild zijn in woord en daad en de makkelijkste weg kiezen. Zachtheid betekent niet dat er geen grenzen zijn: zij stelt ze met een liefdevolle hand.",
    sourceAR: "قال ﷺ: «إِنَّ اللَّهَ رَفِيقٌ يُحِبُّ الرِّفْقَ فِي الأَمْرِ كُلِّهِ» [صحيح البخاري]",
    sourceEN: "The Prophet ﷺ said: “Allaah is gentle and loves gentleness in everything.” (Sahih al-Bukhari)",
    sourceNL: "De Profeet ﷺ zei: “Allaah is zachtmoedig en houdt van zachtheid in alles.” (Sahih al-Bukhari)",
    scholarAR:
      "قال ابن القيم في مدارج السالكين: «وإذا انحرفت عن خلق الأناة والرفق انحرفت: إما إلى عجلة وطيش وعنف، وإما إلى تفريط وإضاعة. والرفق والأناة بينهما.»",
    scholarEN:
      "Ibn al-Qayyim said in Madaarij as-Saalikeen that whoever strays from calm and gentleness ends in haste, recklessness and harshness, or else in neglect: “Gentleness and calm lie between the two.”",
    scholarNL:
      "Ibn al-Qayyim zei in Madaaridj as-Saalikien dat wie afwijkt van kalmte en zachtheid uitkomt bij haast, roekeloosheid en hardheid, of juist bij verwaarlozing: “Zachtheid en kalmte liggen daartussen.”",
  },
  {
    id: "qudwah",
    category: "sunnah",
    nameAR: "القدوة",
    nameEN: "Qudwah (Setting the example)",
    nameNL: "Qudwah (Het goede voorbeeld)",
    descriptionAR: "أن يرى الولد فيك ما تطلبه منه. فالعين تتعلّم قبل الأذن، والنبي ﷺ قدوة الوالدين قبل الأولاد.",
    descriptionEN:
      "Letting your child see in you what you ask for. The eye learns before the ear, and the Prophet ﷺ is the parents' example before he is the children's.",
    descriptionNL:
      "Uw kind in u laten zien wat u van hem vraagt. Het oog leert eerder dan het oor, en de Profeet ﷺ is eerst het voorbeeld van de ouders en dan van de kinderen.",
    sourceAR: "﴿لَّقَدۡ كَانَ لَكُمۡ فِي رَسُولِ ٱللَّهِ أُسۡوَةٌ حَسَنَةࣱ﴾ [الأحزاب: ٢١]",
    sourceEN: "“In the Messenger of Allaah you have a beautiful example.” (al-Ahzaab: 21)",
    sourceNL: "“In de Boodschapper van Allaah hebben jullie een prachtig voorbeeld.” (al-Ahzaab: 21)",
    scholarAR: "قال ابن القيم في الفوائد عن علماء السوء: «فكلما قالت أقوالهم للناس هلموا قالت أفعالهم لا تسمعوا منهم».",
    scholarEN:
      "Ibn al-Qayyim said in al-Fawaa'id of scholars who don't live by what they teach: “Whenever their words tell people to come, their deeds say: don't listen to them.”",
    scholarNL:
      "Ibn al-Qayyim zei in al-Fawaa'id over geleerden die niet leven naar wat zij leren: “Telkens als hun woorden de mensen roepen om te komen, zeggen hun daden: luister niet naar hen.”",
  },
  {
    id: "duaa",
    category: "quran",
    nameAR: "الدعاء",
    nameEN: "Du'aa (Supplication)",
    nameNL: "Doe3aa (Smeekbede)",
    descriptionAR: "أن تطلب من الله كلّ حاجتك، صغيرها وكبيرها. ادعوا لأولادكم وهم يسمعون، فيتعلّمون باب من يطرقون.",
    descriptionEN:
      "Asking Allaah for everything you need, small and great. Pray for your children where they can hear it, and they learn at Whose door to knock.",
    descriptionNL:
      "Allaah vragen om alles wat u nodig hebt, klein en groot. Bid voor uw kinderen waar zij het horen, dan leren zij bij Wie zij aankloppen.",
    sourceAR: "﴿وَإِذَا سَأَلَكَ عِبَادِي عَنِّي فَإِنِّي قَرِيبٌۖ أُجِيبُ دَعۡوَةَ ٱلدَّاعِ إِذَا دَعَانِ﴾ [البقرة: ١٨٦]",
    sourceEN:
      "“When My servants ask you about Me: I am near. I answer the call of the one who calls on Me.” (al-Baqarah: 186)",
    sourceNL:
      "“Als Mijn dienaren jou over Mij vragen: Ik ben nabij. Ik verhoor de roep van wie Mij aanroept.” (al-Baqarah: 186)",
    scholarAR: "قال ابن القيم في مدارج السالكين: «فأنفع الدعاء طلب العون على مرضاته».",
    scholarEN:
      "Ibn al-Qayyim said in Madaarij as-Saalikeen: “The most useful supplication is to ask for help in doing what pleases Him.”",
    scholarNL:
      "Ibn al-Qayyim zei in Madaaridj as-Saalikien: “De nuttigste smeekbede is hulp vragen om te doen wat Hem behaagt.”",
  },
  {
    id: "adl",
    category: "sunnah",
    nameAR: "العدل",
    nameEN: "'Adl (Justice)",
    nameNL: "3Adl (Rechtvaardigheid)",
    descriptionAR: "أن تعطي كلّ ولد حقّه بلا ميل، في العطيّة والوقت والقُبلة. فالتفضيل يزرع بين الإخوة ما يصعب قلعه.",
    descriptionEN:
      "Giving each child their due without favour, in gifts, time and kisses. Preferring one sows between brothers and sisters what is hard to pull out.",
    descriptionNL:
      "Elk kind zonder voorkeur geven wat het toekomt, in cadeaus, tijd en kussen. Voortrekken zaait tussen broers en zussen wat moeilijk uit te trekken is.",
    sourceAR: "قال ﷺ: «فَاتَّقُوا اللَّهَ، وَاعْدِلُوا بَيْنَ أَوْلاَدِكُمْ» [صحيح البخاري]",
    sourceEN: "The Prophet ﷺ said: “Fear Allaah, and be just between your children.” (Sahih al-Bukhari)",
    sourceNL: "De Profeet ﷺ zei: “Vrees Allaah en wees rechtvaardig tussen jullie kinderen.” (Sahih al-Bukhari)",
    scholarAR: "قال ابن القيم في تحفة المودود: «ومن حقوق الأولاد العدل بينهم في العطاء والمنع».",
    scholarEN:
      "Ibn al-Qayyim said in Tuhfat al-Mawdood: “It is among the rights of children that one is just between them, in giving and in withholding.”",
    scholarNL:
      "Ibn al-Qayyim zei in Tuhfat al-Mawdoed: “Het is een van de rechten van kinderen dat men rechtvaardig tussen hen is, in geven en in weigeren.”",
  },
  {
    id: "tawbah",
    category: "quran",
    nameAR: "التوبة",
    nameEN: "Tawbah (Repentance)",
    nameNL: "Tawbah (Berouw)",
    descriptionAR:
      "أن تترك الذنب وتندم عليه وتعزم ألّا تعود، وتردّ الحقّ إلى صاحبه. ومن أخطأ مع ولده فاعتذر إليه، علّمه التوبة.",
    descriptionEN:
      "Leaving the sin, regretting it, meaning not to return to it and giving back what is another's. Parents who say sorry to their child are teaching repentance.",
    descriptionNL:
      "De zonde laten, er spijt van hebben, niet willen terugvallen en teruggeven wat van een ander is. Ouders die hun kind om vergeving vragen, leren het zo wat berouw is.",
    sourceAR: "﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ تُوبُوٓاْ إِلَى ٱللَّهِ تَوۡبَةࣰ نَّصُوحًا﴾ [التحريم: ٨]",
    sourceEN: "“O you who believe, turn to Allaah in sincere repentance.” (at-Tahreem: 8)",
    sourceNL: "“O jullie die geloven, keer in oprecht berouw terug tot Allaah.” (at-Tahriem: 8)",
    scholarAR:
      "قال ابن القيم في مدارج السالكين: «فإنه إذا عرف ما له وما عليه أخذ في أداء ما عليه، والخروج منه، وهو التوبة.»",
    scholarEN:
      "Ibn al-Qayyim said in Madaarij as-Saalikeen: “Whoever knows what he is owed and what he owes, begins to pay what he owes and to be free of it, and that is repentance.”",
    scholarNL:
      "Ibn al-Qayyim zei in Madaaridj as-Saalikien: “Wie weet waar hij recht op heeft en wat hij nog schuldig is, begint zijn schuld te voldoen tot hij ervan vrij is, en dat is berouw.”",
  },
  {
    id: "taqwa",
    category: "quran",
    nameAR: "التقوى",
    nameEN: "Taqwa (Mindfulness of Allaah)",
    nameNL: "Taqwa (Godsbewustzijn)",
    descriptionAR: "أن تجعل بينك وبين ما يُغضب الله وقاية، لأنك تعلم أنه يراك. وهي ما يحفظ الولد حين لا يراه والداه.",
    descriptionEN:
      "Shielding yourself from what displeases Allaah, since you know that He sees you. It guards children where their parents can't see them.",
    descriptionNL:
      "Uzelf behoeden voor wat Allaah mishaagt, omdat u weet dat Hij u ziet. Het beschermt een kind waar zijn ouders het niet zien.",
    sourceAR: "﴿وَتَزَوَّدُواْ فَإِنَّ خَيۡرَ ٱلزَّادِ ٱلتَّقۡوَىٰ﴾ [البقرة: ١٩٧]",
    sourceEN: "“Take provisions with you, and the best provision is taqwa.” (al-Baqarah: 197)",
    sourceNL: "“Neem proviand mee, en de beste proviand is taqwa.” (al-Baqarah: 197)",
    scholarAR: "قال ابن القيم في الفوائد: «والتقوى في الحقيقة تقوى القلوب لا تقوى الجوارح».",
    scholarEN: "Ibn al-Qayyim said in al-Fawaa'id: “True taqwa is that of the hearts, not that of the limbs.”",
    scholarNL:
      "Ibn al-Qayyim zei in al-Fawaa'id: “Werkelijke taqwa is die van de harten en niet die van de ledematen.”",
  },
  {
    id: "ilm",
    category: "ibnqayyim",
    nameAR: "العلم",
    nameEN: "'Ilm (Knowledge)",
    nameNL: "3Ilm (Kennis)",
    descriptionAR:
      "معرفة الله ودينه وما ينفع، والعمل به. اجعلوا السؤال في البيت محبوبًا، وقولوا «لا أدري» حين لا تدرون.",
    descriptionEN:
      "Knowing Allaah, His religion and what is useful, and acting on it. Let questions be welcome at home, and say “I don't know” when you don't.",
    descriptionNL:
      "Allaah kennen, Zijn godsdienst en wat nuttig is, en ernaar handelen. Laat vragen thuis welkom zijn, en zeg “ik weet het niet” als u het niet weet.",
    sourceAR: "﴿وَقُل رَّبِّ زِدۡنِي عِلۡمࣰا﴾ [طه: ١١٤]",
    sourceEN: "“And say: My Lord, increase me in knowledge.” (Taa-Haa: 114)",
    sourceNL: "“En zeg: Mijn Heer, laat mij toenemen in kennis.” (Taa-Haa: 114)",
    scholarAR: "قال ابن القيم في مدارج السالكين: «وهو حياة القلوب. ونور البصائر. وشفاء الصدور.»",
    scholarEN:
      "Ibn al-Qayyim said of knowledge in Madaarij as-Saalikeen: “It is the life of hearts, the light of insight and the cure of what is in the breasts.”",
    scholarNL:
      "Ibn al-Qayyim zei over kennis in Madaaridj as-Saalikien: “Zij is het leven van de harten, het licht van het inzicht en de genezing van wat in de borst is.”",
  },
];
