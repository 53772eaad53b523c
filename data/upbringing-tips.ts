import type { Texts } from "@/lib/i18n/tx";

/** Thirty short pieces of advice on upbringing, one for each day. */
export const UPBRINGING_TIPS: readonly Texts[] = [
  [
    "Opvoeding op tawhied is de basis van al het goede",
    "Educating on tawheed is the foundation of all good",
    "التربية على التوحيد أساس كل خير",
  ],
  [
    "Uw kind doet wat u doet, eerder dan wat u zegt",
    "Your child does what you do, sooner than what you say",
    "طفلك يفعل ما تفعل قبل أن يفعل ما تقول",
  ],
  [
    "Noem uw kinderen vandaag bij naam in uw smeekbede",
    "Name your children in your supplication today",
    "سمِّ أولادك بأسمائهم في دعائك اليوم",
  ],
  [
    "Zeg uw kind vandaag dat u van hem of haar houdt",
    "Tell your child today that you love them",
    "قل لطفلك اليوم إنك تحبه",
  ],
  [
    "Een tweede keer rustig uitleggen is ook opvoeden",
    "Explaining calmly a second time is upbringing too",
    "الشرح بهدوء مرة ثانية تربيةٌ أيضًا",
  ],
  [
    "Liever elke dag een beetje dan één keer heel veel",
    "Rather a little every day than a great deal once",
    "قليلٌ كل يوم خير من كثير مرة واحدة",
  ],
  [
    "Leer uw kind: Allaah ziet mij, ook als niemand kijkt",
    "Teach your child: Allaah sees me, even when nobody looks",
    "علِّم طفلك: الله يراني ولو لم يرني أحد",
  ],
  [
    "Begin bij uzelf: een rustig hart maakt een rustig huis",
    "Begin with yourself: a calm heart makes a calm home",
    "ابدأ بنفسك: القلب المطمئن يصنع بيتًا مطمئنًا",
  ],
  [
    "Vraag eerst wat uw kind denkt en luister tot het einde",
    "First ask what your child thinks, and listen to the end",
    "اسأل طفلك عن رأيه أولًا، واستمع إليه حتى النهاية",
  ],
  [
    "Laat de Qur'aan in huis een vreugde zijn, geen straf",
    "Let the Qur'aan be a joy at home, never a punishment",
    "اجعل القرآن في البيت فرحةً لا عقوبة",
  ],
  [
    "Prijs de moeite die uw kind deed, niet alleen het resultaat",
    "Praise the effort your child made, not only the result",
    "امدح الجهد الذي بذله طفلك، لا النتيجة وحدها",
  ],
  [
    "Een huis waarin Allaah wordt genoemd, is een school van geloof",
    "A home in which Allaah is mentioned is a school of faith",
    "البيت الذي يُذكر فيه الله مدرسةٌ للإيمان",
  ],
  [
    "Vertel vanavond een verhaal over een van de profeten",
    "Tell a story about one of the prophets tonight",
    "احكِ الليلة قصة نبيٍّ من الأنبياء",
  ],
  [
    "Is er iets nodig? Vraag het samen eerst aan Allaah",
    "Is something needed? Ask Allaah for it together first",
    "إذا احتجتم إلى شيء فاسألوا الله أولًا معًا",
  ],
  [
    "Zoek het hart van uw kind voordat u het gedrag verbetert",
    "Reach your child's heart before you correct the behaviour",
    "اكسب قلب طفلك قبل أن تصحّح سلوكه",
  ],
  [
    "Spreek met eerbied over Allaah, dan leert uw kind eerbied",
    "Speak of Allaah with reverence, and your child learns reverence",
    "تكلّم عن الله بتعظيم، يتعلّم طفلك التعظيم",
  ],
  [
    "Noem aan tafel ieder één ding waarvoor u dankbaar bent",
    "At the table, each name one thing you are grateful for",
    "ليذكر كل واحد على المائدة نعمةً يشكر الله عليها",
  ],
  [
    "Lees samen een bladzijde uit het leven van de Profeet ﷺ",
    "Read a page of the Prophet's ﷺ life together",
    "اقرؤوا معًا صفحة من سيرة النبي ﷺ",
  ],
  [
    "Praat over wat uw kind op een scherm ziet, voordat anderen het doen",
    "Talk about what your child sees on a screen before others do",
    "تحدّث مع طفلك عمّا يراه في الشاشة قبل أن يحدّثه غيرك",
  ],
  [
    "Een vriendelijk woord opent wat hardheid sluit",
    "A kind word opens what harshness closes",
    "الكلمة الطيبة تفتح ما تغلقه القسوة",
  ],
  ["Bid waar uw kind u kan zien", "Pray where your child can see you", "صلِّ حيث يراك طفلك"],
  [
    "Gedenk Allaah hardop bij het weggaan en het thuiskomen",
    "Remember Allaah aloud when leaving and coming home",
    "اذكر الله بصوت مسموع عند الخروج والعودة",
  ],
  [
    "Geef uw kind een kleine taak en vertrouw erop",
    "Give your child a small task, and trust them with it",
    "أعطِ طفلك مهمة صغيرة وثق به فيها",
  ],
  [
    "Wees zacht in uw toon en vast in uw afspraken",
    "Be gentle in your tone and firm in your agreements",
    "كن ليّنًا في كلامك ثابتًا على ما اتفقتم عليه",
  ],
  [
    "Leg uit waarom iets halal of haram is, niet alleen dát het zo is",
    "Explain why something is halal or haram, not only that it is",
    "اشرح لماذا كان الشيء حلالًا أو حرامًا، ولا تكتفِ بالحكم",
  ],
  [
    "Bel vandaag uw eigen ouders en laat uw kind meepraten",
    "Call your own parents today, and let your child join in",
    "اتصل بوالديك اليوم ودع طفلك يشاركك الحديث",
  ],
  [
    "Eet één keer per dag samen, zonder telefoons",
    "Eat together once a day, without phones",
    "كلوا معًا مرة في اليوم بلا هواتف",
  ],
  [
    "Wie eerlijk vertelt wat er misging, krijgt hulp en geen straf",
    "Whoever tells honestly what went wrong gets help, not punishment",
    "من صدَق فيما أخطأ فيه وجد العون لا العقاب",
  ],
  [
    "Blijf in uw soedjoed even langer, en vraag voor uw kinderen",
    "Stay in prostration a little longer, and ask for your children",
    "أطِل سجودك قليلًا وادعُ فيه لأولادك",
  ],
  [
    "Sluit de dag af met vergeving: morgen begint u samen opnieuw",
    "End the day with forgiveness: tomorrow you begin anew together",
    "اختموا اليوم بالعفو، وابدؤوا غدًا من جديد معًا",
  ],
];
