/*
 * Supplies one complete book as a single object literal: advice for Muslim couples on spacing
 * children, permanent prevention, pregnancy and talking these things over. Chapters hold sections,
 * and both levels carry their text in parallel fields, with Arabic under the plain name, Dutch
 * under the _nl suffix and English under _en. Nothing is computed or loaded here; evaluating the
 * module builds the object, and the default export hands it over. The type import exists for
 * checking only and is erased on compilation, so it adds no runtime dependency.
 */
import type { BookText } from "./types";

/**
 * The annotation makes the compiler reject a misspelled or unknown field here. Array order is
 * reading order and carries meaning: the first Arabic section ends by announcing that rules two
 * and three get their own chapter, which is the next element, while Dutch and English list all
 * four rules in the first section. Each chapter's Dutch and English titles recur on its first
 * section, so rename both. Template literals keep every newline and leading space, hence the
 * unindented continuation lines; Arabic separates paragraphs with a blank line, Dutch and English
 * with a single break. A quotation present in all three languages needs correcting in each.
 */
const book: BookText = {
  chapters: [
    {
      title: "مقدمة",
      sections: [
        {
          content: `بعد الولادة بشهور يسأل كثير من الأزواج: هل يجوز لنا أن نؤخِّر الحملَ القادم، أم في ذلك قلّةُ توكُّل؟ وقد يُجيبُهم كلُّ قريبٍ بجواب، فيزدادون حَيرة.

فلنفرِّق أولًا بين أمرين. التنظيم أن يُباعِدَ الزوجان بين ولدٍ وولد بوسيلةٍ مؤقتة، والمنعُ الدائم أن تُقطَعَ القدرةُ على الإنجاب. وكلامُنا في هذا الفصل عن الأول، وهو يقوم على أصلين يُكمِّل أحدُهما الآخر، ولا يَصِحُّ أن نأخذَ بواحدٍ منهما ونَنسى الثاني:

١. الأولادُ نعمةٌ يُفرَحُ بها، ورزقُهم على الله. قال تعالى في سورة هود (٦): «وَمَا مِن دَآبَّةࣲ فِي ٱلۡأَرۡضِ إِلَّا عَلَى ٱللَّهِ رِزۡقُهَا».

فمن خاف ألّا يَكفيَهُ مالُه فليُرتِّب نفقتَه وليسأل عن عمل [فالتوكُّلُ معه سعي]، ولا يَنظُر إلى الطفل كأنه دَينٌ جديد. وقد رغَّب النبي صلى الله عليه وسلم في الذرية فقال: «تَزَوَّجُوا اَلْوَدُودَ اَلْوَلُودَ» (رواه أحمد، وصححه ابن حبان).

٢. والمباعدةُ بين الأولاد ليست أمرًا جديدًا. فعن جابر رضي الله عنه، في ما رواه البخاري ومسلم: «كُنَّا نَعْزِلُ وَالْقُرْآنُ يَنْزِلُ». والعزلُ أن يَمنَعَ الرجلُ ماءَه من أن يَصِلَ إلى الرحم.

ولما سُئل عنه النبي صلى الله عليه وسلم ذكَّرهم بأن الخلقَ بيد الله، فقال: «مَا مِنْ نَسَمَةٍ كَائِنَةٍ إِلَى يَوْمِ الْقِيَامَةِ إِلاَّ وَهْىَ كَائِنَةٌ» (رواه البخاري). فالوسيلةُ سبب، وليست ضمانًا.

ومن العلماء من كَرِهَ العزل، لأن النبي صلى الله عليه وسلم قال عنه في حديثٍ آخر: «ذَلِكَ الْوَأْدُ الْخَفِيُّ» (رواه مسلم). وأكثرُهم على جوازه [مع اختلافٍ في شروطه].

وعليه قاسَ كثيرٌ من أهل العلم في زماننا الوسائلَ المؤقتة. ومن كان له حالٌ خاص فليسأل عالمًا يَعرِفُه، وليسأل الطبيبَ عمّا يَخُصُّ الجسد.

وللتنظيم أربعةُ أحكام. أولُها أنه جائزٌ لحاجةٍ يَراها الزوجان، كراحة الأم أو رَضاعة الصغير. ورابعُها أنه يكون قبل الحمل [أما بعدَه فله حكمٌ آخر يأتي في فصله].

وبقي حكمان بينهما، هما الثاني والثالث، وفيهما أكثرُ ما يَقَعُ فيه الخلافُ بين الزوجين، فجعلنا لهما فصلًا وحدَهما:`,
          content_nl: `Een paar maanden na een bevalling vragen veel ouders zich af: mogen we nog even wachten met een volgend kind, of vertrouwen we dan te weinig op Allaah? Iedereen in de familie heeft er een ander antwoord op, en na een middag op bezoek weten ze het nog minder.
We houden eerst twee dingen uit elkaar. Uitstellen (tanziem) is met een tijdelijk middel ruimte maken tussen twee kinderen. Voorgoed voorkomen is het lichaam de mogelijkheid afnemen om nog kinderen te krijgen. Hier gaat het over uitstellen.
Het antwoord rust op twee dingen die bij elkaar horen, en wie er één vergeet, houdt een half antwoord over.
Het eerste: een kind is een geschenk om blij mee te zijn, en Allaah zorgt voor wat het nodig heeft.
In soera Hoed, vers 6, staat: «وَمَا مِن دَآبَّةࣲ فِي ٱلۡأَرۡضِ إِلَّا عَلَى ٱللَّهِ رِزۡقُهَا». Interpretatie van de betekenis: «Er is geen dier op aarde of Allaah zorgt voor wat het nodig heeft.» Ben je bang dat het geld niet genoeg is, maak dan een begroting en zoek werk [vertrouwen en aanpakken horen bij elkaar]. Maar kijk niet naar een kind alsof het een schuld is.
De Profeet ﷺ moedigde aan om kinderen te willen: «تَزَوَّجُوا اَلْوَدُودَ اَلْوَلُودَ». Interpretatie van de betekenis: «Trouw met een vrouw die liefdevol is en kinderen kan krijgen.» (Ahmad; betrouwbaar volgens Ibn Hibbaan)
Het tweede: ruimte laten tussen kinderen is niet iets van nu. In de tijd van de Profeet ﷺ deden metgezellen aan 3azl, waarbij de man zich op tijd terugtrekt.
Djaabir vertelde daarover: «كُنَّا نَعْزِلُ وَالْقُرْآنُ يَنْزِلُ». Interpretatie van de betekenis: «Wij deden aan 3azl terwijl de Qur'aan neerdaalde.» (al-Boechaarie en Moeslim) Er kwam dus geen vers dat het verbood.
Toen zij de Profeet ﷺ ernaar vroegen, herinnerde hij hen eraan wie er schept: «مَا مِنْ نَسَمَةٍ كَائِنَةٍ إِلَى يَوْمِ الْقِيَامَةِ إِلاَّ وَهْىَ كَائِنَةٌ». Interpretatie van de betekenis: «Elke ziel die er tot de Dag der Opstanding hoort te komen, die komt er.» (al-Boechaarie) Een middel is dus geen garantie.
Sommige geleerden houden er niet van, vanwege een andere hadith: «ذَلِكَ الْوَأْدُ الْخَفِيُّ». Interpretatie van de betekenis: «Dat is het verborgen levend begraven.» (Moeslim) De meesten staan het toe [over de voorwaarden verschillen zij].
Veel geleerden van nu trekken die lijn door naar andere tijdelijke middelen. Heb je een bijzondere situatie, leg die dan voor aan een geleerde die je kent. Voor alles wat je lichaam aangaat, ga je naar een arts.
Voor uitstellen gelden vier regels, en ze passen op een briefje dat je samen kunt nalopen.
Het mag als jullie er een reden voor hebben, zoals een moeder die op krachten moet komen, of een baby die nog borstvoeding krijgt.
Jullie beslissen het samen, en geen van beiden doet het stiekem of dwingt de ander.
Het middel is tijdelijk en niet schadelijk, en een arts kijkt of het bij jouw lichaam past.
Het gebeurt vóór een zwangerschap [voor erna gelden andere regels, en daar gaat een later hoofdstuk over].
Hoe lang wacht je dan? Dat staat nergens vast. Een lichaam heeft na een bevalling vaak anderhalf jaar of langer nodig, en na een keizersnede kijkt een arts extra mee.
Er zijn ook redenen die geen reden zijn. Een schoonzus die vindt dat je te snel bent, hoeft het kind niet op te voeden. Een tante die vindt dat je te langzaam bent, ook niet.
Praat erover als de baby slaapt en jullie niet te moe zijn. Vraag eerst wat de ander het liefst wil, en pas daarna wat er kan.
Worden jullie het niet eens? Spreek dan een datum af, bijvoorbeeld over drie maanden, en laat het tot die dag rusten. In de tussentijd bidden jullie allebei om wat goed is.
Oordeel niet over wie wel of geen kind wil. Achter een klein gezin kan een ziekte zitten, en achter een groot gezin een moeder die hulp kan gebruiken.
Kort gezegd: wees blij met elk kind, en maak met een gerust hart ruimte als dat nodig is.`,
          title_nl: "Wachten met een volgend kind",
          content_en: `A few months after a birth many parents wonder: may we wait a while before having another child, or do we trust in Allaah too little then? Everybody in the family has a different answer, and after an afternoon's visit they are even less sure.
First we keep two things apart. Spacing (tanziem) is making room between two children with something temporary. Preventing for good is taking from the body the ability to have any more children. This chapter is about spacing.
The answer rests on two things that belong together, and whoever forgets one of them is left with half an answer.
The first: a child is a gift to be glad of, and Allaah provides for what they need.
Surah Hoed, verse 6, says: «وَمَا مِن دَآبَّةࣲ فِي ٱلۡأَرۡضِ إِلَّا عَلَى ٱللَّهِ رِزۡقُهَا». Interpretation of the meaning: «There is no creature on earth but Allaah provides for it.» If you fear that the money won't be enough, make a budget and look for work [trust and effort belong together]. But don't look at a child as if it were a debt.
The Prophet ﷺ encouraged people to want children: «تَزَوَّجُوا اَلْوَدُودَ اَلْوَلُودَ». Interpretation of the meaning: «Marry a woman who is loving and can bear children.» (Ahmad; reliable according to Ibn Hibbaan)
The second: leaving room between children is nothing new. In the time of the Prophet ﷺ companions practised 3azl, in which the man withdraws in time.
Djaabir said about it: «كُنَّا نَعْزِلُ وَالْقُرْآنُ يَنْزِلُ». Interpretation of the meaning: «We practised 3azl while the Qur'aan was being revealed.» (al-Boechaarie and Moeslim) So no verse came that forbade it.
When they asked the Prophet ﷺ about it, he reminded them of Who creates: «مَا مِنْ نَسَمَةٍ كَائِنَةٍ إِلَى يَوْمِ الْقِيَامَةِ إِلاَّ وَهْىَ كَائِنَةٌ». Interpretation of the meaning: «Every soul that is to come until the Day of Resurrection will come.» (al-Boechaarie) So no method is a guarantee.
Some scholars dislike it, because of another hadith: «ذَلِكَ الْوَأْدُ الْخَفِيُّ». Interpretation of the meaning: «That is the hidden burying alive.» (Moeslim) Most allow it [they differ about the conditions].
Many scholars of today extend this to other temporary methods. If your situation is special, put it to a scholar who knows you. For everything that concerns your body, see a doctor.
There are four rules for spacing, and they fit on a note that the two of you can go through.
It is allowed when you have a reason for it, such as a mother who has to regain her strength, or a baby who is still being breastfed.
You decide it together, and neither of you does it in secret or forces the other.
The method is temporary and does no harm, and a doctor checks whether it suits your body.
It happens before a pregnancy [for afterwards there are other rules, and a later chapter is about those].
How long do you wait, then? There is no fixed rule. After a birth a body often needs a year and a half or longer, and after a caesarean you plan it with a doctor.
Some reasons aren't reasons at all. A sister-in-law who thinks that you are too quick doesn't have to bring the child up. Nor does an aunt who thinks that you are too slow.
Talk about it when the baby is asleep and you aren't too tired. First ask what the other would like best, and only then what is possible.
You can't agree? Then set a date, three months from now for instance, and let it rest until that day. Meanwhile both of you pray for what is good.
Don't judge who wants a child and who doesn't. Behind a small family there may be an illness, and behind a large one a mother who could do with some help.
In short: be glad of every child, and make room with an easy heart when that is needed.`,
          title_en: "Waiting with the next child",
        },
        {
          title: "",
          title_nl: "En voorgoed?",
          content: "",
          content_nl:
            "Soms is wachten niet genoeg. Een vrouw hoort na haar vierde keizersnede dat een volgende zwangerschap gevaarlijk is, of een man vindt dat hun gezin compleet is. Dan komt een andere vraag op tafel: mag je ervoor zorgen dat er nooit meer een kind kan komen? Daarvoor gelden andere regels dan voor uitstellen.",
          content_en:
            "Sometimes waiting isn't enough. After her fourth caesarean a woman hears that another pregnancy is dangerous, or a man feels that their family is complete. Then another question arises: may you see to it that no child can ever come again? The rules for that differ from those for spacing.",
          title_en: "And for good?",
        },
      ],
      title_nl: "Wachten met een volgend kind",
      title_en: "Waiting with the next child",
    },
    {
      title: "٢. أن يتَّفقَ الزوجان على التأخير، فلا يَفعلُه أحدُهما سرًّا.",
      sections: [
        {
          content:
            "٣. أن تكون الوسيلةُ مؤقتةً لا تَقطَعُ القدرةَ على الإنجاب، وألّا تَضُرَّ بالجسد. ويُعرَفُ ذلك بسؤال الطبيب، لا بتجربة الجارة؛ فما ناسَبَ امرأةً قد يؤذي غيرَها. ومن ظهرَ لها ضررٌ توقَّفت ورجعت إليه.",
          content_nl: `Een ingreep die voorgoed onvruchtbaar maakt, is volgens de meeste geleerden niet toegestaan zolang er geen dwingende reden is. Het vermogen om kinderen te krijgen is een gunst, en wat nu vaststaat, kan over vijf jaar anders liggen. Een kind kan overlijden, een huwelijk kan eindigen, en een verlangen kan terugkomen.
Vinden jullie je gezin groot genoeg, dan is een middel dat lang werkt en weer weg kan, vaak een betere weg. Vraag je arts ernaar. Zo hoef je een deur niet dicht te metselen om hem dicht te houden.`,
          title_nl: "Nooit meer een kind?",
          content_en: `According to most scholars, an operation that makes somebody infertile for good isn't allowed as long as there is no compelling reason. To be able to have children is a favour, and what is certain now may be different in five years. A child can die, a marriage can end, and a longing can return.
If you feel that your family is large enough, something that works for long and can be taken away again is often a better way. Ask your doctor about it. You needn't wall up a door to keep it closed.`,
          title_en: "Never another child?",
        },
        {
          title: "",
          title_nl: "Als een arts het afraadt",
          content: "",
          content_nl: `Anders is het als een arts zegt dat een nieuwe zwangerschap het leven van de moeder in gevaar brengt, of haar gezondheid ernstig schaadt, en er geen ander middel is dat bij haar past. Dan staan veel geleerden een blijvende ingreep toe. Zij steunen op een korte hadith die in veel vragen de weg wijst: «لَا ضَرَرَ وَلَا ضِرَارَ». Interpretatie van de betekenis: «Geen schade, en geen schade terug.» (Ahmad en Ibn Maadjah)
Neem er de tijd voor. Vraag een tweede arts om zijn oordeel, leg het met de brief van de arts voor aan een geleerde, en beslis samen. De man kan ook vragen of er voor hém een mogelijkheid is, want het hoeft niet altijd haar lichaam te zijn. En is het eenmaal gebeurd, dan is er niets om je voor te schamen: je hebt voor een moeder gezorgd.`,
          content_en: `It is different when a doctor says that another pregnancy would endanger the mother's life, or do serious harm to her health, and there is no other method that suits her. Then many scholars allow a lasting operation. They rely on a short hadith that shows the way in many questions: «لَا ضَرَرَ وَلَا ضِرَارَ». Interpretation of the meaning: «No harm, and no harm in return.» (Ahmad and Ibn Maadjah)
Take your time. Ask a second doctor for an opinion, put it to a scholar together with the doctor's letter, and decide together. The man can also ask whether there is something that can be done for him, for it needn't always be her body. And once it has happened, there is nothing to be ashamed of: you have taken care of a mother.`,
          title_en: "When a doctor advises against it",
        },
      ],
      title_nl: "Nooit meer een kind?",
      title_en: "Never another child?",
    },
    {
      title: "الرَّضاعةُ راحةٌ للصغير ولأمِّه.",
      sections: [
        {
          content: `قال تعالى في سورة البقرة (٢٣٣): «وَٱلۡوَٰلِدَٰتُ يُرۡضِعۡنَ أَوۡلَٰدَهُنَّ حَوۡلَيۡنِ كَامِلَيۡنِ». فللصغير سنتان إن أراد والداه إتمامَها، وفيهما يَرجِعُ إلى الأم شيءٌ من قوّتها.

وقد تؤخِّر الرضاعةُ الحمل، لكنها لا تَمنَعُه بيقين، وقد تَحمِلُ المرأةُ قبل أن يعودَ إليها حيضُها. فمن أرادت أن تنتظر فلتسأل القابلةَ أو الطبيبَ عن وسيلةٍ تناسبُ المُرضِع.`,
          content_nl: `In soera al-Baqarah, vers 233, staat: «وَٱلۡوَٰلِدَٰتُ يُرۡضِعۡنَ أَوۡلَٰدَهُنَّ حَوۡلَيۡنِ كَامِلَيۡنِ». Interpretatie van de betekenis: «Moeders geven hun kinderen twee volle jaren de borst.» Die tijd is er als jullie hem willen gebruiken, en ondertussen komt de moeder weer op krachten.
Borstvoeding kan een zwangerschap uitstellen, maar je kunt er niet op rekenen. Je kunt al zwanger worden voordat je weer ongesteld bent. Wil je wachten, vraag de verloskundige of de huisarts dan wat je kunt gebruiken terwijl je voedt.`,
          title_nl: "Borstvoeding geeft lucht",
          content_en: `Surah al-Baqarah, verse 233, says: «وَٱلۡوَٰلِدَٰتُ يُرۡضِعۡنَ أَوۡلَٰدَهُنَّ حَوۡلَيۡنِ كَامِلَيۡنِ». Interpretation of the meaning: «Mothers breastfeed their children for two full years.» That time is there if you want to use it, and meanwhile the mother regains her strength.
Breastfeeding can delay a pregnancy, but you can't count on it. You can be pregnant before your period returns. If you want to wait, ask the midwife or the doctor what you can use while you are feeding.`,
          title_en: "Breastfeeding gives room",
        },
      ],
      title_nl: "Borstvoeding geeft lucht",
      title_en: "Breastfeeding gives room",
    },
    {
      title: "أيُّ وسيلةٍ نختار؟",
      sections: [
        {
          content: `اذهبا إلى الطبيب معًا، واكتبا قبل الموعد ثلاثةَ أشياء: أمراضَها وأدويتَها، ومتى تريدان الولدَ القادم، وما الذي تَخافُه من كل وسيلة.

ثم اسألاه سؤالًا لا يَخطُرُ له دائمًا: كيف تعمل؟ هل تَمنَعُ التلقيحَ، أم تؤثِّر بعده؟ فمن أهل العلم من يُفرِّق بينهما، وبجوابه تستطيعان أن تسألا عالمًا عن وسيلةٍ بعينها.`,
          content_nl: `Ga samen naar de huisarts, en schrijf van tevoren drie dingen op: welke ziekten en medicijnen zij heeft, wanneer jullie een volgend kind zouden willen, en waar zij bij elk middel tegen opziet.
Stel dan een vraag waar een arts niet altijd aan denkt: hoe werkt het? Voorkomt het middel de bevruchting, of doet het iets daarna? Sommige geleerden maken daar verschil tussen. Met dat antwoord kun je een geleerde naar één bepaald middel vragen, in plaats van naar alles tegelijk.`,
          title_nl: "Welk middel past bij ons?",
          content_en: `Go to the doctor together, and write down three things beforehand: which illnesses and medicines she has, when you would like another child, and what she dreads about each method.
Then ask a question that a doctor doesn't always think of: how does it work? Does it prevent fertilisation, or does it do something afterwards? Some scholars distinguish between the two. With that answer you can ask a scholar about one particular method, instead of about everything at once.`,
          title_en: "Which method suits us?",
        },
      ],
      title_nl: "Welk middel past bij ons?",
      title_en: "Which method suits us?",
    },
    {
      title: "دمٌ في غير موعده، فهل أصلّي؟",
      sections: [
        {
          content: `تُسبِّبُ بعضُ الوسائل نزولَ دمٍ في غير وقته. وقد سألت امرأةٌ يستمرُّ دمُها النبيَّ صلى الله عليه وسلم: أَأدَعُ الصلاة؟ فقال: «لاَ، إِنَّمَا ذَلِكِ عِرْقٌ، وَلَيْسَ بِحَيْضٍ» (رواه البخاري).

فدمُ الحيض تُترَكُ له الصلاة، وغيرُه لا يَمنَعُ منها. وأصعبُ ما في الأمر التمييزُ بينهما. فاكتبي الأيامَ شهرين أو ثلاثة [اللونَ والمدّة]، واسألي بها عالِمةً أو عالمًا. وإن كثُرَ الدمُ فابدئي بالطبيب.`,
          content_nl: `Door sommige middelen verlies je bloed op onverwachte dagen. Een vrouw die steeds bleef bloeden, vroeg de Profeet ﷺ of ze dan het gebed moest laten. Hij zei: «لاَ، إِنَّمَا ذَلِكِ عِرْقٌ، وَلَيْسَ بِحَيْضٍ». Interpretatie van de betekenis: «Nee, dat komt van een ader, en het is geen menstruatie.» (al-Boechaarie)
Tijdens je menstruatie bid je niet, en ander bloed houdt je niet van het gebed af. Het lastige is om ze te herkennen. Houd daarom twee of drie maanden bij op welke dagen je bloed verliest [de kleur en hoe lang], en ga daarmee naar een geleerde vrouw of man. Verlies je veel bloed, ga dan eerst naar de huisarts.`,
          title_nl: "Bloed op een andere dag: bid ik dan?",
          content_en: `Some methods make you lose blood on unexpected days. A woman who kept on bleeding asked the Prophet ﷺ whether she should leave the prayer then. He said: «لاَ، إِنَّمَا ذَلِكِ عِرْقٌ، وَلَيْسَ بِحَيْضٍ». Interpretation of the meaning: «No, that comes from a vein, and it isn't menstruation.» (al-Boechaarie)
During your period you don't pray, and other blood doesn't keep you from the prayer. The hard part is telling them apart. So for two or three months note on which days you lose blood [the colour and how long], and take that to a learned woman or man. If the bleeding is heavy, go to the doctor first.`,
          title_en: "Blood on another day: do I pray?",
        },
      ],
      title_nl: "Bloed op een andere dag: bid ik dan?",
      title_en: "Blood on another day: do I pray?",
    },
    {
      title: "إذا كان الحملُ خطرًا على الأم.",
      sections: [
        {
          content: `امرأةٌ مريضةُ القلب قال لها الطبيب: لا تَحمِلي هذه السنة. فقيل لها: توكَّلي ولا تَخافي.

والتوكُّلُ لا يعني أن نَترُكَ كلامَ الطبيب. قال تعالى في سورة البقرة (١٩٥): «وَلَا تُلۡقُواْ بِأَيۡدِيكُمۡ إِلَى ٱلتَّهۡلُكَةِ». فالتأخيرُ هنا حفظٌ للنفس. وعلى الزوج أن يكونَ أولَ من يقول لها: صحتُكِ قبل كل شيء، وأن يُجيبَ أهلَه عنها.`,
          content_nl: `Een vrouw met een hartziekte krijgt van haar arts te horen: dit jaar niet zwanger worden. “Vertrouw op Allaah en wees niet bang,” zegt de familie.
Maar op Allaah vertrouwen betekent niet dat je een arts negeert. In soera al-Baqarah, vers 195, staat: «وَلَا تُلۡقُواْ بِأَيۡدِيكُمۡ إِلَى ٱلتَّهۡلُكَةِ». Interpretatie van de betekenis: «Stort jezelf niet met eigen handen in het verderf.» Door te wachten zorg je hier voor het leven dat Allaah je gaf. Laat haar man de eerste zijn die zegt: “Jouw gezondheid gaat voor.” En laat hij degene zijn die zijn familie antwoord geeft.`,
          title_nl: "Als zwanger worden gevaarlijk is",
          content_en: `A woman with a heart disease is told by her doctor: don't get pregnant this year. “Trust in Allaah and don't be afraid,” says the family.
But trusting in Allaah doesn't mean ignoring a doctor. Surah al-Baqarah, verse 195, says: «وَلَا تُلۡقُواْ بِأَيۡدِيكُمۡ إِلَى ٱلتَّهۡلُكَةِ». Interpretation of the meaning: «Don't cast yourselves into ruin with your own hands.» By waiting you look after the life that Allaah gave you. Let her husband be the first to say: “Your health comes first.” And let him be the one who answers his family.`,
          title_en: "When a pregnancy is dangerous",
        },
      ],
      title_nl: "Als zwanger worden gevaarlijk is",
      title_en: "When a pregnancy is dangerous",
    },
    {
      title: "بعد أن يبدأ الحمل.",
      sections: [
        {
          content: `ذكر النبي صلى الله عليه وسلم أطوارَ الجنين في بطن أمه، ثم قال: «ثُمَّ يُنْفَخُ فِيهِ الرُّوحُ» (رواه البخاري).

فبعد نفخ الروح [وهو عند أكثر العلماء بعد أربعة أشهر] يَحرُمُ الإسقاط، ولا يُستثنى إلا أن تكون حياةُ الأم في خطر. وأما قبل ذلك فاختلفوا: منهم من مَنَع، ومنهم من رخَّص لعذرٍ شديد.

فمن خافت من حملها فلا تَبقَ وحدَها مع خوفها، ولا تأخذ دواءً من غير طبيب. لتذهب إليه اليوم، ولتسأل عالمًا رحيمًا.`,
          content_nl: `De Profeet ﷺ vertelde hoe een kind in de buik van zijn moeder groeit, en zei toen: «ثُمَّ يُنْفَخُ فِيهِ الرُّوحُ». Interpretatie van de betekenis: «Daarna wordt de ziel erin geblazen.» (al-Boechaarie)
Vanaf dat moment [volgens de meeste geleerden na vier maanden] is het verboden om een zwangerschap af te breken, behalve als het leven van de moeder in gevaar is. Over de tijd daarvoor verschillen zij. Sommigen verbieden het ook dan, anderen laten ruimte bij een zware reden.
Ben je zwanger en maakt dat je bang, blijf er dan niet alleen mee zitten, en slik niets buiten een arts om. Ga vandaag nog naar je huisarts, en praat met een geleerde die zacht is voor mensen.`,
          title_nl: "Als je al zwanger bent",
          content_en: `The Prophet ﷺ told how a child grows in their mother's womb, and then said: «ثُمَّ يُنْفَخُ فِيهِ الرُّوحُ». Interpretation of the meaning: «Then the soul is breathed into it.» (al-Boechaarie)
From that moment on [after four months, according to most scholars] it is forbidden to end a pregnancy, except when the mother's life is in danger. About the time before that they differ. Some forbid it then too, others leave room for a grave reason.
If you are pregnant and it frightens you, don't stay alone with that, and take nothing without a doctor. Go to your doctor today, and talk to a scholar who is gentle with people.`,
          title_en: "When you are pregnant already",
        },
      ],
      title_nl: "Als je al zwanger bent",
      title_en: "When you are pregnant already",
    },
    {
      title: "جاء الحملُ ونحن لا ننتظرُه.",
      sections: [
        {
          content: `قد تَفعلُ المرأةُ كلَّ ما قيل لها ثم تَحمِل. فليس هذا ذنبَها، ولا ذنبَ زوجها، ولا ذنبَ الطفل.

ومن حقِّها أن تبكيَ يومًا، فالمفاجأةُ ليست كراهية. ثم ليأخذ الزوجُ ورقةً ويَكتُب: من يساعدُنا في الأسابيع الأولى؟ وما الذي نؤجِّله هذه السنة؟

ولا تقولا للطفل يومًا، ولو في المزاح: «لم نكن نريدك». قولا له: «فاجأتَنا، وفَرِحنا بك».`,
          content_nl: `Je kunt alles doen wat er gezegd is en toch zwanger worden. Dat is niet jouw schuld, niet die van je man, en ook niet die van het kind.
Je mag er een dag om huilen, want schrikken is iets anders dan niet van een kind houden. Pak daarna samen een vel papier. Wie kan ons de eerste weken helpen? Wat kan er dit jaar wachten?
En zeg later nooit, ook niet voor de grap: “Jij was niet de bedoeling.” Zeg: “Jij was een verrassing, en we waren blij met je.”`,
          title_nl: "Toch zwanger",
          content_en: `You can do everything that was said and get pregnant all the same. That isn't your fault, nor your husband's, nor the child's.
You may cry about it for a day, for being startled isn't the same as not loving a child. Then take a sheet of paper together. Who can help us in the first weeks? What can wait this year?
And never say later, not even as a joke: “You weren't meant to be.” Say: “You were a surprise, and we were glad of you.”`,
          title_en: "Pregnant after all",
        },
      ],
      title_nl: "Toch zwanger",
      title_en: "Pregnant after all",
    },
    {
      title: "«متى نفرحُ بكم؟» سؤالٌ يؤلِم.",
      sections: [
        {
          content: `قال تعالى في سورة الشورى (٤٩): «يَهَبُ لِمَن يَشَآءُ إِنَٰثࣰا وَيَهَبُ لِمَن يَشَآءُ ٱلذُّكُورَ»، ثم ذكر في الآية بعدها من لا يُولَدُ له. فالأمرُ كلُّه بيده.

وفي كل مجلسٍ زوجان ينتظران منذ سنين، أو فقدا حملًا ولم يُخبِرا أحدًا. فلا تسأل: «متى الولد؟» ولا تَمزَح في ذلك. وإن سُئلتَ أنت فيكفيك أن تقول: «ادعُ لنا»، ثم تُغيِّر الحديث.`,
          content_nl: `In soera ash-Shoeraa, vers 49, staat: «يَهَبُ لِمَن يَشَآءُ إِنَٰثࣰا وَيَهَبُ لِمَن يَشَآءُ ٱلذُّكُورَ». Interpretatie van de betekenis: «Hij schenkt dochters aan wie Hij wil, en zonen aan wie Hij wil.» Het vers erna noemt wie geen kinderen krijgt. Het ligt allemaal in Zijn hand.
Op elk feest zit wel een stel dat al jaren wacht, of dat een zwangerschap verloor zonder het iemand te vertellen. Vraag dus niet wanneer er een kindje komt, en maak er geen grap over. Wordt het aan jou gevraagd, dan is “bid maar voor ons” genoeg, en daarna begin je over iets anders.`,
          title_nl: "“En, wanneer komt er een kleintje?”",
          content_en: `Surah ash-Shoeraa, verse 49, says: «يَهَبُ لِمَن يَشَآءُ إِنَٰثࣰا وَيَهَبُ لِمَن يَشَآءُ ٱلذُّكُورَ». Interpretation of the meaning: «He grants daughters to whom He wills, and sons to whom He wills.» The verse after it mentions those who have no children. It is all in His hand.
At every party there is a couple who have been waiting for years, or who lost a pregnancy without telling anybody. So don't ask when there will be a baby, and don't joke about it. If you are asked yourself, “pray for us” is enough, and then you change the subject.`,
          title_en: "“And when will there be a baby?”",
        },
      ],
      title_nl: "“En, wanneer komt er een kleintje?”",
      title_en: "“And when will there be a baby?”",
    },
    {
      title: "مرضٌ في العائلة، فهل نُنجِب؟",
      sections: [
        {
          content: `من كان في عائلته مرضٌ يُورَث فليسأل عنه قبل الحمل لا بعده. فالطبيبُ يُحيلُكما إلى مختصٍّ في الوراثة، وهو يُبيِّن لكما كم يَبلُغُ الاحتمال، وما الذي يمكن فعلُه.

خُذا وقتَكما بعد الموعد. وقد يختار زوجان أن يُنجِبا، ويختار غيرُهما أن يؤخِّرا، ولا يُلامُ أحدٌ منهم. وإذا وُلد طفلٌ مريض فهو أمانةٌ كريمة كغيره، وليس عقوبةً لأحد.`,
          content_nl: `Zit er een erfelijke ziekte in de familie, vraag er dan naar vóór een zwangerschap, en niet pas erna. De huisarts kan jullie doorsturen naar een specialist. Die vertelt hoe groot de kans is, en wat er mogelijk is.
Neem na dat gesprek de tijd. Het ene stel kiest voor een kind en het andere wacht, en niemand hoeft zich daarvoor te verantwoorden. Komt er een kind dat ziek is, dan is het jullie net zo lief toevertrouwd als elk ander kind. Het is voor niemand een straf.`,
          title_nl: "Een ziekte in de familie",
          content_en: `If there is a hereditary disease in the family, ask about it before a pregnancy, and not only afterwards. Your doctor can send you on to a specialist, who will tell you how great the chance is, and what is possible.
Take your time after that talk. One couple chooses to have a child and another waits, and nobody has to answer for that. If a child comes who is ill, they are entrusted to you as dearly as any other. That is no punishment for anybody.`,
          title_en: "A disease in the family",
        },
      ],
      title_nl: "Een ziekte in de familie",
      title_en: "A disease in the family",
    },
    {
      title: "عن تراضٍ وتشاور.",
      sections: [
        {
          content: `ذكر الله في سورة البقرة (٢٣٣) والدَين يريدان فِطامَ صغيرهما، فقال: «فَإِنۡ أَرَادَا فِصَالًا عَن تَرَاضࣲ مِّنۡهُمَا وَتَشَاوُرࣲ فَلَا جُنَاحَ عَلَيۡهِمَا». فإذا كان الفطامُ يُتَشاوَرُ فيه، فالولدُ القادم أولى.

جرِّبا هذا المساء: يتكلمُ أحدُكما خمسَ دقائق والآخرُ يسمع، ثم يُعيد ما سمعه بكلماته، ثم تتبادلان. ولا تقرِّرا شيئًا في الليلة نفسِها.`,
          content_nl: `In soera al-Baqarah, vers 233, gaat het over ouders die hun kind van de borst willen halen: «فَإِنۡ أَرَادَا فِصَالًا عَن تَرَاضࣲ مِّنۡهُمَا وَتَشَاوُرࣲ فَلَا جُنَاحَ عَلَيۡهِمَا». Interpretatie van de betekenis: «Willen zij het kind van de borst halen, en vinden zij dat allebei goed, na overleg, dan treft hen geen verwijt.» Als je al over het afbouwen van de borst overlegt, dan zeker over een volgend kind.
Probeer vanavond dit. De een praat vijf minuten en de ander luistert, en vertelt daarna in eigen woorden wat hij gehoord heeft. Dan draaien jullie het om. Beslis die avond nog niets.`,
          title_nl: "Zo praat je erover",
          content_en: `Surah al-Baqarah, verse 233, speaks of parents who want to wean their child: «فَإِنۡ أَرَادَا فِصَالًا عَن تَرَاضࣲ مِّنۡهُمَا وَتَشَاوُرࣲ فَلَا جُنَاحَ عَلَيۡهِمَا». Interpretation of the meaning: «If they want to wean the child, and both are content with that after consultation, there is no blame upon them.» If you talk things over even for weaning, then surely for another child.
Try this tonight. One of you talks for five minutes and the other listens, and then tells in their own words what they heard. Then you swap. Don't decide anything that evening.`,
          title_en: "How to talk about it",
        },
      ],
      title_nl: "Zo praat je erover",
      title_en: "How to talk about it",
    },
    {
      title: "الكبيرُ ما زال صغيرًا.",
      sections: [
        {
          content: `حين يأتي المولودُ الجديد يصير ابنُ السنتين في عيوننا كبيرًا فجأة. وهو ما زال يحتاج إلى الحضن نفسِه.

فأخبراه بالخبر حين يظهر البطن، واتركا له شيئًا واحدًا لا يتغيَّر: قصةَ النوم، أو مكانَه بجانب أبيه. وإذا رجع إلى كلام الرُّضَّع فلا تَضحكا منه، فهو يسأل: هل بقي لي مكان؟ فأجيباه بعشر دقائق كلَّ يوم، له وحدَه.`,
          content_nl: `Zodra er een baby komt, lijkt een kind van twee ineens groot. Maar het heeft nog net zo vaak een schoot nodig.
Vertel het nieuws als er een buik te zien is, en laat één ding hetzelfde blijven: het verhaaltje voor het slapen, of het plekje naast papa. Gaat je oudste weer praten als een baby, lach er dan niet om. Hij vraagt eigenlijk: is er nog plek voor mij? Geef hem antwoord met tien minuten per dag, voor hem alleen.`,
          title_nl: "De oudste is nog klein",
          content_en: `As soon as a baby comes, a child of two suddenly seems big. But they still need a lap just as often.
Tell the news when there is a belly to be seen, and let one thing stay the same: the bedtime story, or the place next to daddy. If your eldest starts talking like a baby again, don't laugh at it. What he really asks is: is there still room for me? Answer him with ten minutes a day, for him alone.`,
          title_en: "The eldest is still small",
        },
      ],
      title_nl: "De oudste is nog klein",
      title_en: "The eldest is still small",
    },
    {
      title: "دعاءُ من ينتظر.",
      sections: [
        {
          content: `سواءٌ أردتما ولدًا الآن أم بعد سنين، فاسألا اللهَ أن يكون طيبًا قبل أن يكون كثيرًا. وقد دعا زكريا عليه السلام وهو شيخٌ كبير، كما في سورة آل عمران (٣٨): «رَبِّ هَبۡ لِي مِن لَّدُنكَ ذُرِّيَّةࣰ طَيِّبَةًۖ إِنَّكَ سَمِيعُ ٱلدُّعَآءِ».

قولاها معًا بعد إحدى صلوات اليوم. ومن طال انتظارُه فليَعلَم أن زكريا انتظر طويلًا، وأن طلبَ العلاج لا يُنافي الدعاء.`,
          content_nl: `Of jullie nu een kind willen of pas over een paar jaar, vraag Allaah in elk geval om een goed kind. Profeet Zakariyyaa was al oud toen hij bad, in soera Aal 3Imraan, vers 38: «رَبِّ هَبۡ لِي مِن لَّدُنكَ ذُرِّيَّةࣰ طَيِّبَةًۖ إِنَّكَ سَمِيعُ ٱلدُّعَآءِ». Interpretatie van de betekenis: «Mijn Heer, schenk mij van Uw kant goed nageslacht. U hoort de smeekbede.»
Zeg het vandaag samen na een van de gebeden. Duurt het wachten lang, bedenk dan dat ook Zakariyyaa lang wachtte. En naar een arts gaan en bidden kunnen heel goed samen.`,
          title_nl: "Een smeekbede om een kind",
          content_en: `Whether you want a child now or only in a few years, in any case ask Allaah for a good one. Prophet Zakariyyaa was already old when he prayed, in surah Aal 3Imraan, verse 38: «رَبِّ هَبۡ لِي مِن لَّدُنكَ ذُرِّيَّةࣰ طَيِّبَةًۖ إِنَّكَ سَمِيعُ ٱلدُّعَآءِ». Interpretation of the meaning: «My Lord, grant me from Yourself good offspring. You hear the supplication.»
Say it together today after one of the prayers. If the waiting is long, remember that Zakariyyaa waited long, too. And seeing a doctor and praying go very well together.`,
          title_en: "A supplication for a child",
        },
      ],
      title_nl: "Een smeekbede om een kind",
      title_en: "A supplication for a child",
    },
  ],
  words_nl: 15_155,
  words_en: 15_369,
};

/**
 * As a default export the book has no fixed name, so an importing module chooses its own. Module
 * evaluation happens once, which means importers within one program share this same object; const
 * only prevents rebinding and does not freeze the nested arrays, so code that wants to sort,
 * filter in place or rewrite chapters has to work on a copy or other readers will see the change.
 */
export default book;
