/*
 * Holds the text of one book as a single constant object: advice for parents on what children are
 * owed, in Arabic with Dutch and English versions beside it. Chapters sit in reading order, and
 * each holds an ordered list of sections with the actual prose. The unsuffixed fields carry the
 * Arabic, while the _nl and _en fields on the same object carry the other two languages, so a
 * reader picks a language by field name and keeps the same chapter and section index. Nothing is
 * computed here; the object is built once when the module loads and handed out as the default
 * export.
 */
import type { BookText } from "./types";

/**
 * The annotation makes the compiler check this literal against BookText, so a misspelt or missing
 * required field fails at build time. Languages match by section, not by paragraph: in chapters[0]
 * the Arabic of sections[0] covers three rights in full, while the Dutch and English reach their
 * practical steps in sections[1]. Sections have no Arabic title of their own; sections[0] repeats
 * its chapter's title_nl and title_en, and chapters[0].sections[1] has its own, "The first three
 * rights". Backtick strings keep line breaks and leading spaces, so indenting their continuation
 * lines would change the text, and a backtick or ${ inside needs escaping.
 */
const book: BookText = {
  chapters: [
    {
      title: "أرسل المعلِّم هذه الوثيقة لنقرأها معًا في البيت",
      sections: [
        {
          content: `أرسل المعلِّم هذه الوثيقة لنقرأها معًا في البيت

وقال قبل أن نفتحها إن الأسرة تقوم على حقوقٍ متبادلة. نعرف جيدًا ما لنا على أولادنا من البِرِّ والطاعة، وقلَّما نسأل عما لهم علينا. والولد لا يستطيع أن يطالب بحقه وهو في المهد، فجعل الله من يوصي به.

ثم قرأ أول آية المواريث (سورة النساء: ١١ «يُوصِيكُمُ ٱللَّهُ فِيٓ أَوۡلَٰدِكُمۡ»). ومن أوصى غيره بإنسانٍ فهو يريد أن يُعتنى به، فكيف إذا كان الذي أوصى هو الله؟ إنه أرحم بأولادنا منا.

وحكى لنا ما رواه البخاري عن يزيد وابنه معن رضي الله عنهما. أخرج يزيد دنانير يتصدق بها، ووضعها عند رجلٍ في المسجد، فجاء معن فأخذها وأتى بها أباه. فقال له أبوه: «وَاللَّهِ مَا إِيَّاكَ أَرَدْتُ».

فاختلفا، واحتكما إلى النبي صلى الله عليه وسلم، فقال: «لَكَ مَا نَوَيْتَ يَا يَزِيدُ، وَلَكَ مَا أَخَذْتَ يَا مَعْنُ».

فخرج الأب بأجره، وخرج الابن بما أخذ. ولم يرد في الحديث أن أحدًا قال لمعن: كيف تخاصم أباك؟ ففي بيتٍ سليم يستطيع الولد أن يقول: عندي رأيٌ آخر، ثم يُسمع منه كما يُسمع من أبيه.

وعنوان الوثيقة «حقوق الولد على والديه، وكيف نؤديها في يومٍ عادي».

بسم الله الرحمن الرحيم

هذه حقوقٌ كتبناها لآباءٍ وأمهاتٍ متعبين. تحت كل حقٍّ أربعة أمورٍ عملية، يكفيك منها هذا الأسبوع أمرٌ واحد. ومن قرأها ووجد أنه قصَّر فليبدأ من اليوم، ولا يجلد نفسه على ما مضى، فالولد يفرح بمن يعود إليه.

الحق الأول: أن يكون له والدان رحيمان، صادقان، حاضران في يومه، متفقان على أصول تربيته، يعتذران إذا أخطآ، ويطلبان العون إذا عجزا، ولا يجعلانه رسولًا بينهما إذا اختلفا.
- اتفقا على ثلاث قواعد لا يغيِّرها أحدكما وحده.

- إذا اختلفتما أمامه فليرَ الصلح أيضًا، لا الخلاف وحده.

- اجعلا له عشر دقائق كل يوم بلا هاتف، كلٌّ منكما وحده.

- إذا أخطأتما في حقه فاعتذرا باسمه وباسم الخطأ.

*ملاحظة المعلم: بدأنا بالوالدين لأن الحقوق كلها تمر من أيديهما. فمن أصلح ما بينه وبين زوجه فقد أعطى ولده أول حقوقه.*

*١. ثلاث قواعد تكفي، فالعشرون لا يحفظها أحد. ومثالها: لا ضرب في هذا البيت، ونأكل معًا مرةً في اليوم، ونقول الحقيقة.*

*٢. الولد الذي يرى الخلاف ولا يرى الصلح ينام وهو يظن أن البيت سيسقط. فقولا له في المساء: تخاصمنا، ثم تصالحنا، ولست سبب ذلك.*

*٣. ولو لم يبقَ من طاقتك في المساء إلا ١٠٪ فأعطه إياها جالسًا على الأرض، فهو لا يقيسها بالدقائق.*

*٤. قل: رفعتُ صوتي عليك حين انسكب الحليب، وكان ذلك خطأ مني. ولا تُتبعها بكلمة «لكن»، فهي تأكل الاعتذار.*

*وماذا لو كنا منفصلين؟*

*يبقى هذا الحق كما هو. للولد أن يحب كلًّا منكما من غير أن يشعر أنه يخون الآخر. فلا تسأله عما يجري في البيت الثاني، ولا تحمِّله رسالة.*

*ومن كان يربي وحده فليختر قريبًا أو صديقةً أمينة يجدها الولد حين يحتاج إلى كبيرٍ آخر. وليس في طلب العون عيب.*

والحق الثاني أن يُطعَم ويُكسى ويُداوى بحسب قدرة أبيه، من غير إسرافٍ ولا بخل، ومن غير أن يُمَنَّ عليه بلقمة. قال النبي صلى الله عليه وسلم: «كَفَى بِالْمَرْءِ إِثْمًا أَنْ يَحْبِسَ عَمَّنْ يَمْلِكُ قُوتَهُ» (رواه مسلم).
- اجعلوا في اليوم وجبةً واحدة على الأقل تجلسون لها معًا.

- اكتبوا مواعيد الطبيب والأسنان والتطعيم في مكانٍ يراه الوالدان.

- إذا ضاق المال فقولوا ذلك بهدوء، ولا تجعلوه سر خوفٍ في البيت.

- لا تذكِّروه بما أنفقتم عليه، لا في الغضب ولا في المزاح.

*ملاحظة المعلم: النفقة عبادةٌ ننساها لأنها تتكرر. وفي صحيح مسلم أن أعظم ما أنفقته أجرًا «الَّذِي أَنْفَقْتَهُ عَلَى أَهْلِكَ». فانوِ ذلك وأنت تدفع ثمن الخبز.*

*١. لا يهم أن يكون الطعام كثيرًا. العدس والخبز مع ضحكة يبقيان في الذاكرة أكثر من مائدةٍ صامتة.*

*٢. من حق الولد أن يراه الطبيب قبل أن يشتد به المرض. ووجع الأسنان، وضعف السمع أو البصر، قد تظنه المدرسة قلة انتباه.*

*٣. قل: هذا الشهر لا نشتري حذاءً جديدًا، وعندنا ما نأكله. فالولد الذي لا يُقال له شيء يتخيل ما هو أسوأ.*

*٤. الولد لم يطلب منك أن تحسب. ومن سمع كل يومٍ كم يكلِّف أهله ظن أنه عبءٌ عليهم.*

*وهل أشتري له كل ما عند أصحابه؟*

*لا. الحق في الكفاية، لا في المقارنة. لكن اسمع أولًا لماذا يريده، فربما كان يريد أن يجلس معهم، لا أن يملك الشيء نفسه.*

*ومن عجز عن النفقة فليسأل عما له من عونٍ في بلده وعند جيرانه ومسجده. فأن يأكل ولدك أهم من أن يقال إنك لم تسأل أحدًا.*

والحق الثالث أن يعرف ربه معرفةً يحبه بها، وأن يتعلم دينه ممن يرحمه. وقد قال النبي صلى الله عليه وسلم لابن عباس رضي الله عنهما وهو غلام: «احْفَظْ اللَّهَ يَحْفَظْك» (رواه الترمذي)، فكلَّمه بكلامٍ كبير في جملةٍ قصيرة.
- اذكروا الله في ما يفرح به: المطر، والفاكهة، وعودة الأب.

- علِّموه آيةً قصيرة ومعناها معًا، ولو أخذت أسبوعًا.

- صلوا حيث يراكم، واتركوا له مكانًا بجانبكم.

- لا تجعلوا اسم الله عصًا تخيفونه بها حين يخطئ.

*ملاحظة المعلم: ما يسمعه الولد عن الله في سنواته الأولى يبقى صوتًا في قلبه. فليكن صوتًا يرجع إليه إذا أخطأ، لا صوتًا يهرب منه.*

*١. قل عند المطر: الحمد لله، سقى الله شجرتنا. جملةٌ كهذه في وقتها خيرٌ من درسٍ في غير وقته.*

*٢. من حفظ ولم يفهم نسي، ومن فهم قليلًا أحب أن يزيد. فاسأله: ما أحب كلمةٍ إليك في هذه الآية؟*

*٣. سيأتي ويركب ظهرك ويأخذ سجادتك. هذا حضورٌ وليس إفسادًا، فدعه.*

*٤. لا تقل له: الله لا يحبك إذا فعلت هذا. قل: هذا خطأ، والله يحب من يتوب، تعال نصلحه.*

*وماذا لو قال إنه لا يريد أن يصلي؟*

*اسأله عن السبب، واسمعه إلى آخره. فقد يكون متعبًا، أو ضحك منه أحد، أو لا يعرف ماذا يقول في صلاته. وأكثر هذه الأسباب له حلٌّ أسهل من الخصام.*

*ولا تقارنه بابن عمه الذي حفظ جزأين. لكل قلبٍ بابه ووقته، ونحن نطرق وندعو، والله هو الذي يفتح.*

وبقيت حقوقٌ أخرى، نقرأ منها في كل درسٍ حقًّا واحدًا. وأولها العدل بين الإخوة، لأن كل بيتٍ فيه أكثر من ولدٍ يسأل عنه.
`,
          content_nl: `De leraar stuurde ons deze brief om thuis samen te lezen.
Voordat we hem openden, zei hij dat een gezin rust op wat je elkaar verschuldigd bent. Wat onze kinderen ons schuldig zijn, weten we goed: respect, en dat ze luisteren. Wat wij hún schuldig zijn, vragen we ons minder vaak af.
Een baby kan niet om zijn recht vragen. Daarom komt Allaah voor hem op.
De leraar las het begin van een vers over erfenissen voor (soera an-Nisaa' (De vrouwen): 11 «يُوصِيكُمُ ٱللَّهُ فِيٓ أَوۡلَٰدِكُمۡ» — interpretatie van de betekenis: «Allaah draagt jullie zorg op voor jullie kinderen»). Als iemand jou een mens toevertrouwt, wil hij dat je er goed voor zorgt. En hier is het Allaah Die het vraagt.
Toen vertelde hij over Yazied en zijn zoon Ma3n. Yazied had geld als aalmoes bij een man in de moskee achtergelaten. Zijn zoon kwam langs, nam het aan en ging ermee naar zijn vader. «Ik had het niet voor jou bedoeld!» zei zijn vader.
Zij werden het niet eens, en legden het voor aan de Profeet ﷺ. Hij zei: «لَكَ مَا نَوَيْتَ يَا يَزِيدُ، وَلَكَ مَا أَخَذْتَ يَا مَعْنُ» — interpretatie van de betekenis: «Yazied, jij krijgt waar je de intentie voor had. En Ma3n, jij houdt wat je hebt aangenomen.» (al-Boechaarie)
De vader ging weg met zijn beloning, en de zoon met het geld. Nergens staat dat Ma3n niet tegen zijn vader in had mogen gaan.
In een gezond gezin kan een kind zeggen: “Ik zie het anders”, en dan wordt er naar hem geluisterd, net als naar zijn vader.
Op de brief stond: «Wat een kind van je mag vragen, en hoe je dat op een gewone dag geeft».
In de naam van Allaah, de Erbarmer, de Genadevolle.
Dit schreven wij voor vaders en moeders die moe zijn. Bij elk recht staan vier dingen die je kunt doen, en één ervan is genoeg voor deze week.
Merk je dat je iets hebt laten liggen, begin dan vandaag, en reken jezelf niet af op gisteren. Een kind is blij met wie bij hem terugkomt.
Het eerste recht: ouders die lief en eerlijk zijn, die er zijn, die het eens zijn over wat belangrijk is, die sorry zeggen als ze iets fout doen, en die hulp vragen als het niet lukt.`,
          title_nl: "De brief van de leraar",
          content_en: `The teacher sent us this document to read together at home.
Before we opened it, he said that a family rests on what people owe each other. What our children owe us we know well: respect, and that they listen. What we owe them we ask ourselves less often.
A baby can't ask for their right. That is why Allaah stands up for them.
The teacher read the beginning of a verse about inheritance (surah an-Nisaa' (The Women): 11 «يُوصِيكُمُ ٱللَّهُ فِيٓ أَوۡلَٰدِكُمۡ» — interpretation of the meaning: «Allaah charges you with the care of your children»). When somebody entrusts a person to you, they want you to take good care of them. And here it is Allaah Who asks it.
Then he told about Yazied and his son Ma3n. Yazied had left money with a man in the mosque as charity. His son came by, accepted it and took it to his father. «I didn't mean it for you!» said his father.
They couldn't agree, and put it to the Prophet ﷺ. He said: «لَكَ مَا نَوَيْتَ يَا يَزِيدُ، وَلَكَ مَا أَخَذْتَ يَا مَعْنُ» — interpretation of the meaning: «Yazied, you get what you intended. And Ma3n, you keep what you have taken.» (al-Boechaarie)
The father left with his reward, and the son with the money. Nowhere does it say that Ma3n shouldn't have contradicted his father.
In a healthy family a child can say: “I see it differently”, and then they are listened to, just as their father is.
The document was called: «What a child may ask of you, and how to give it on an ordinary day».
In the name of Allaah, the Compassionate, the Merciful.
We wrote this for fathers and mothers who are tired. With every right stand four things that you can do, and one of them is enough for this week.
If you notice that you have left something undone, begin today, and don't punish yourself for yesterday. A child is glad of whoever comes back to them.
The first right: parents who are kind and honest, who are there, who agree on what matters, who say sorry when they do something wrong, and who ask for help when they can't manage.`,
          title_en: "The teacher's document",
        },
        {
          content:
            "اختر الليلة حقًّا واحدًا من الثلاثة، وضع خطًّا تحت أمرٍ واحد من أموره الأربعة. واكتبه على ورقةٍ عند باب البيت، لا في الهاتف. وبعد أسبوعٍ اسأل ولدك: ماذا أعجبك هذا الأسبوع؟ ولا تخبره بما كنت تجرِّبه، فجوابه هو الميزان.",
          content_nl: `Zo geef je een kind ouders die er zijn:
Spreek drie regels af die geen van jullie alleen verandert. Bijvoorbeeld: wij slaan niet, wij eten één keer per dag samen, en wij vertellen de waarheid.
Maak je ruzie waar je kind bij is, laat het dan ook het goedmaken zien. Zeg 's avonds: “We hadden ruzie, en het is weer goed. Het lag niet aan jou.” Wonen jullie apart, vraag je kind dan niet uit over het andere huis. Het mag van jullie allebei houden.
Geef je kind allebei tien minuten per dag zonder telefoon. Heb je nog maar 10% over, geef die dan zittend op de grond.
Zeg sorry, en zeg waarvoor: “Ik schreeuwde toen de melk omviel, en dat was fout.” Laat er geen “maar” op volgen.
Het tweede recht is eten, kleren en een dokter, zoveel als je kunt geven:
Ga minstens één keer per dag samen aan tafel. Linzen met een grapje blijven langer hangen dan een feestmaal waar niemand iets zegt.
Zet de afspraken bij de tandarts en voor de prikken waar jullie ze allebei zien. Wie slecht hoort of ziet, lijkt op school soms alleen maar onoplettend.
Is er weinig geld, zeg het dan rustig: “Deze maand geen nieuwe schoenen, en we hebben genoeg te eten.” Wie niets hoort, bedenkt iets ergers.
Reken je kind nooit voor wat het kost, ook niet voor de grap. En kom je tekort, vraag dan om hulp. Volgens een hadith bij Moeslim is wat je aan je gezin uitgeeft het geld met de grootste beloning.
Het derde recht is Allaah leren kennen op een manier waardoor je van Hem houdt:
Noem Hem bij wat fijn is: de regen, een perzik, papa die thuiskomt.
Leer je kind een kort vers en ook wat het betekent, al duurt dat een week. Vraag welk woord het 't mooist vindt.
Bid waar je kind je ziet, en houd een plekje naast je vrij. Klimt het op je rug, laat het dan maar. Wil het niet bidden, vraag dan waarom, en luister tot het klaar is. Misschien heeft iemand het uitgelachen, of weet het niet wat het moet zeggen.
Maak je kind niet bang met Allaah als het iets fout doet. Zeg: “Dit was niet goed, en Allaah houdt van wie opnieuw begint. Kom, we maken het in orde.”
Kies vanavond één recht, en zet een streep onder één ding. Vraag over een week wat je kind deze week leuk vond. Dat antwoord vertelt je genoeg.`,
          title_nl: "De eerste drie rechten",
          content_en: `This is how you give a child parents who are there:
Agree on three rules that neither of you changes alone. For instance: we don't hit, we eat together once a day, and we tell the truth.
If you quarrel while your child is there, let them see you make up, too. Say in the evening: “We had a quarrel, and it is all right again. It wasn't because of you.” If you live apart, don't question your child about the other home. They may love you both.
Each of you, give your child ten minutes a day without a phone. If you have only 10% left, give that sitting on the floor.
Say sorry, and say what for: “I shouted when the milk fell over, and that was wrong.” Let no “but” follow.
The second right is food, clothes and a doctor, as much as you can give:
Sit down at the table together at least once a day. Lentils with a joke are remembered longer than a feast at which nobody speaks.
Put the appointments with the dentist and for vaccinations where both of you see them. Whoever hears or sees badly sometimes only seems inattentive at school.
If there is little money, say so calmly: “No new shoes this month, and we have enough to eat.” Whoever is told nothing imagines something worse.
Never tell your child what they cost, not even as a joke. And if you can't make ends meet, ask for help. According to a hadith with Moeslim, what you spend on your family is the money with the greatest reward.
The third right is to get to know Allaah in a way that makes you love Him:
Mention Him with what is good: the rain, a peach, daddy coming home.
Teach your child a short verse and also what it means, even if that takes a week. Ask which word they like best.
Pray where your child sees you, and keep a place free beside you. If they climb on your back, let them. If they don't want to pray, ask why, and listen until they have finished. Perhaps somebody laughed at them, or they don't know what to say.
Don't frighten your child with Allaah when they do something wrong. Say: “This wasn't good, and Allaah loves those who begin again. Come, let's put it right.”
Tonight choose one right, and underline one thing. After a week ask what your child liked this week. That answer will tell you enough.`,
          title_en: "The first three rights",
        },
      ],
      title_nl: "De brief van de leraar",
      title_en: "The teacher's document",
    },
    {
      title: "العدلُ بين الإخوة.",
      sections: [
        {
          content: `أعطى رجلٌ أحدَ أولاده عطيةً، وأراد أن يُشهد عليها النبي صلى الله عليه وسلم، فسأله: «أَعْطَيْتَ سَائِرَ وَلَدِكَ مِثْلَ هَذَا» قال: لا. فقال: «فَاتَّقُوا اللَّهَ، وَاعْدِلُوا بَيْنَ أَوْلاَدِكُمْ» (رواه البخاري). فرجع الأب وردَّ عطيته.

والعدل في الهدايا أن يُعطى الإخوة معًا. أما الحاجة فلكلٍّ حاجته: هذا يحتاج إلى نظارة، وهذه إلى من يجلس معها. فاشرح ذلك بصوتٍ مسموع، فالولد يعدُّ ما يراه، ولا يرى دائمًا السبب. واحذر من كلمة «أخوك أحسن منك»، فهي عطيةٌ لواحدٍ وجرحٌ لاثنين.`,
          content_nl: `Een man gaf een van zijn kinderen een geschenk, en wilde dat de Profeet ﷺ daar getuige van was. Die vroeg of hij zijn andere kinderen ook zoiets had gegeven. Dat had hij niet. Toen zei de Profeet ﷺ: «فَاتَّقُوا اللَّهَ، وَاعْدِلُوا بَيْنَ أَوْلاَدِكُمْ» — interpretatie van de betekenis: «Vrees Allaah, en wees rechtvaardig tegenover jullie kinderen.» (al-Boechaarie) De vader nam zijn geschenk terug.
Geef je er één iets cadeau, denk dan ook aan de anderen. Bij wat een kind nodig heeft, ligt dat anders: de een heeft een bril nodig, de ander een uur met jou. Vertel dat hardop, want een kind telt wat het ziet. En zeg nooit: “Je broer kan het beter.” Daar doe je er twee pijn mee.`,
          title_nl: "Eerlijk verdelen",
          content_en: `A man gave one of his children a present, and wanted the Prophet ﷺ to be a witness to it. He asked whether the man had given his other children something like it. He hadn't. Then the Prophet ﷺ said: «فَاتَّقُوا اللَّهَ، وَاعْدِلُوا بَيْنَ أَوْلاَدِكُمْ» — interpretation of the meaning: «Fear Allaah, and be just among your children.» (al-Boechaarie) The father took his present back.
If you give a present to one, think of the others, too. With what a child needs it is different: one needs glasses, another an hour with you. Say so out loud, for a child counts what they see. And never say: “Your brother is better at it.” With that you hurt two of them.`,
          title_en: "Sharing fairly",
        },
      ],
      title_nl: "Eerlijk verdelen",
      title_en: "Sharing fairly",
    },
    {
      title: "القُبلةُ والحضن.",
      sections: [
        {
          content: `قبَّل النبي صلى الله عليه وسلم حفيده الحسن، وعنده رجلٌ قال إن له عشرةً من الولد ما قبَّل منهم أحدًا. فنظر إليه ثم قال: «مَنْ لاَ يَرْحَمُ لاَ يُرْحَمُ» (رواه البخاري).

ومن لم يُحضن في صغره قد لا يعرف كيف يبدأ. فابدأ بيدٍ على الكتف، أو بمكانٍ بجانبك على الأريكة. والكبير يحتاج إلى ذلك أيضًا، لكن ليس أمام أصحابه. وإذا قال الولد: لا أريد الآن، فاقبل ذلك منه، ولا تجبره على تقبيل أحد، ولو كان ضيفًا عزيزًا.`,
          content_nl: `De Profeet ﷺ kuste zijn kleinzoon al-Hasan. Een man die erbij zat, zei dat hij tien kinderen had, en er nog nooit een had gekust. De Profeet ﷺ keek hem aan en zei: «مَنْ لاَ يَرْحَمُ لاَ يُرْحَمُ» — interpretatie van de betekenis: «Wie geen barmhartigheid toont, krijgt geen barmhartigheid.» (al-Boechaarie)
Ben je zelf weinig geknuffeld, dan weet je misschien niet hoe je begint. Leg een hand op een schouder, of houd een plek naast je op de bank vrij. Ook een groot kind heeft dat nodig, alleen niet waar zijn vrienden bij zijn. Zegt het “nu niet”, dan is dat goed. En niemand hoeft een ander te kussen, ook de liefste tante niet.`,
          title_nl: "Een kus is een recht",
          content_en: `The Prophet ﷺ kissed his grandson al-Hasan. A man who sat there said that he had ten children, and had never kissed one of them. The Prophet ﷺ looked at him and said: «مَنْ لاَ يَرْحَمُ لاَ يُرْحَمُ» — interpretation of the meaning: «Whoever shows no mercy is shown no mercy.» (al-Boechaarie)
If you were hugged little yourself, you may not know how to begin. Put a hand on a shoulder, or keep a place free beside you on the sofa. A big child needs that, too, only not while their friends are there. If they say “not now”, that is fine. And nobody has to kiss anybody, not even the dearest aunt.`,
          title_en: "A kiss is a right",
        },
      ],
      title_nl: "Een kus is een recht",
      title_en: "A kiss is a right",
    },
    {
      title: "اللعبُ حقٌّ وليس مكافأة.",
      sections: [
        {
          content: `قالت عائشة رضي الله عنها: «كُنْتُ أَلْعَبُ بِالْبَنَاتِ عِنْدَ النَّبِيِّ صلى الله عليه وسلم وَكَانَ لِي صَوَاحِبُ يَلْعَبْنَ مَعِي» (رواه البخاري). والبنات هنا الدُّمى. وكانت صاحباتها يستحيين منه إذا دخل، فيرسلهن إليها ليلعبن معها.

فاترك في اليوم ساعةً لا درس فيها ولا نادي ولا شاشة. سيقول الولد إنه يشعر بالملل، ومن الملل تبدأ أكثر الألعاب. وإذا دعاك إلى اللعب فدعه يقود، والعب الدور الذي يعطيك إياه، ولو كنت القطة.`,
          content_nl: `3Aa'ishah vertelde dat zij thuis bij de Profeet ﷺ met poppen speelde. Haar vriendinnen werden verlegen als hij binnenkwam, en dan stuurde hij ze weer naar haar toe om verder te spelen. (al-Boechaarie)
Houd dus elke dag een uur vrij van huiswerk, clubs en schermen. Je kind zal zeggen dat het zich verveelt, en zo beginnen de meeste spelletjes. Vraagt het of je meedoet, laat het dan de baas zijn, en speel de rol die je krijgt. Ook als je de kat bent.`,
          title_nl: "Spelen hoef je niet te verdienen",
          content_en: `3Aa'ishah told that she played with dolls at home with the Prophet ﷺ. Her friends became shy when he came in, and then he sent them back to her to play on. (al-Boechaarie)
So keep an hour free every day from homework, clubs and screens. Your child will say that they are bored, and that is how most games begin. If they ask you to join in, let them be in charge, and play the part that you are given. Even if you are the cat.`,
          title_en: "Play needn't be earned",
        },
      ],
      title_nl: "Spelen hoef je niet te verdienen",
      title_en: "Play needn't be earned",
    },
    {
      title: "كرامتُه أمام الناس.",
      sections: [
        {
          content: `خدم أنسٌ رضي الله عنه النبيَّ صلى الله عليه وسلم عشر سنين، وكان غلامًا حين بدأ. قال: «فَمَا قَالَ لِي أُفٍّ» (رواه البخاري). عشر سنين فيها بلا شك أكوابٌ مكسورة ومواعيد منسية.

فلا تحكِ للضيوف ما أحرج ولدك، ولا تنشر صورته وهو يبكي. وإذا أخطأ في المجلس فأشر إليه أو كلِّمه وحده. واسأله قبل أن تنشر أي صورةٍ له، فإن كان أصغر من أن يجيب فاسأل نفسك: هل سيشكرني عليها حين يكبر؟`,
          content_nl: `Anas was nog een jongen toen hij bij de Profeet ﷺ in dienst kwam. Hij bleef tien jaar, en vertelde later dat hij in al die tijd niet één keer “oef” te horen kreeg. (al-Boechaarie) En in tien jaar valt er heel wat om.
Vertel aan bezoek dus niet waar je kind zich voor schaamt, en zet geen foto online waarop het huilt. Doet het iets fout waar anderen bij zijn, zeg het dan later, met zijn tweeën. Vraag ook of je een foto mag delen. Kan het nog niet antwoorden, vraag je dan af of het je er later dankbaar voor is.`,
          title_nl: "Niemand lacht om jouw kind",
          content_en: `Anas was still a boy when he began to serve the Prophet ﷺ. He stayed for ten years, and later told that in all that time he never once heard “uff”. (al-Boechaarie) And in ten years quite a lot falls over.
So don't tell visitors what your child is ashamed of, and don't put a photo online in which they cry. If they do something wrong while others are there, mention it later, just the two of you. Also ask whether you may share a photo. If they can't answer yet, ask yourself whether they will thank you for it one day.`,
          title_en: "Nobody laughs at your child",
        },
      ],
      title_nl: "Niemand lacht om jouw kind",
      title_en: "Nobody laughs at your child",
    },
    {
      title: "جسدُه له، ويحقُّ له أن يقول لا.",
      sections: [
        {
          content: `علِّم ولدك أسماء جسده الصحيحة، وأن ما يستره الثوب الداخلي لا يلمسه أحدٌ ولا ينظر إليه، إلا من يساعده على النظافة أو طبيبٌ ومعه أحد والديه. وقل له: هناك أسرارٌ جميلة كالهدية، وأسرارٌ تؤلم البطن، والثانية تحكيها لي دائمًا.

وإن أخبرك أن أحدًا آذاه فصدِّقه، واشكره لأنه أخبرك، وقل له إنه ليس المخطئ. ثم اتصل بالطبيب أو بالجهة التي تحمي الأطفال في بلدك، ولو كان الذي آذاه قريبًا. فستر الأذى ليس سترًا على الولد، بل تركٌ له وحده.`,
          content_nl: `Leer je kind de gewone woorden voor zijn lichaam. Onder het ondergoed kijkt of raakt niemand, behalve wie helpt bij het wassen, of een arts met papa of mama erbij. Vertel ook dat er leuke geheimen zijn, zoals een cadeau, en geheimen waar je buikpijn van krijgt. Die tweede soort vertelt het altijd aan jou.
Vertelt je kind dat iemand hem kwaad deed, geloof het dan. Zeg dat het goed is dat hij het vertelt, en dat het niet aan hem ligt. Bel daarna de huisarts of de organisatie die in jouw land kinderen beschermt, ook als het om familie gaat. Wie het stilhoudt, laat zijn kind alleen.`,
          title_nl: "Baas over je eigen lijf",
          content_en: `Teach your child the ordinary words for their body. Under the underwear nobody looks or touches, except whoever helps with washing, or a doctor with mum or dad there. Also tell them that there are nice secrets, such as a present, and secrets that give you a stomach ache. The second kind they always tell you.
If your child tells you that somebody hurt them, believe it. Say that it is good that they told you, and that it isn't their fault. Then call your doctor or the service that protects children in your country, also when it concerns family. Whoever keeps it quiet leaves their child alone.`,
          title_en: "The boss of your own body",
        },
      ],
      title_nl: "Baas over je eigen lijf",
      title_en: "The boss of your own body",
    },
    {
      title: "مالُه الذي أُهدي إليه.",
      sections: [
        {
          content: `ما يُهدى إلى الولد في العيد ملكٌ له، ووالداه يحفظانه له حتى يكبر. واختلف العلماء في ما يجوز للأب أن يأخذه منه عند الحاجة، فمن احتاج فليسأل، وليكتب ما أخذ ليردَّه.

وافتحوا ثلاثة مظاريف واكتبوا عليها: أدَّخر، وأشتري، وأُعطي. يقسم الولد ماله بينها بيده. وقد يشتري شيئًا ينكسر في يومه، فلا تقل: ألم أقل لك؟ فهذا درسٌ رخيص في الخامسة، وغالٍ في الخامسة والعشرين.`,
          content_nl: `Geld dat een kind met het feest krijgt, is van dat kind, en zijn ouders bewaren het voor hem. Over wat een vader er in nood van mag gebruiken, verschillen de geleerden. Heb je het nodig, vraag het dan na, en schrijf op wat je leent, zodat je het teruggeeft.
Pak drie enveloppen, en schrijf erop: sparen, kopen, weggeven. Je kind verdeelt het geld zelf. Koopt het iets wat dezelfde dag stuk is, zeg dan niet: “Zie je wel?” Op je vijfde is dat een goedkope les, en op je vijfentwintigste een dure.`,
          title_nl: "Het geld uit de envelop",
          content_en: `Money that a child is given at Eid belongs to that child, and the parents keep it safe for them. Scholars differ about what a father may use of it in need. If you need it, ask about it, and write down what you borrow, so that you give it back.
Take three envelopes, and write on them: saving, buying, giving. Your child divides the money with their own hands. If they buy something that breaks the same day, don't say: “I told you so.” At five that is a cheap lesson, and at twenty-five an expensive one.`,
          title_en: "The money from the envelope",
        },
      ],
      title_nl: "Het geld uit de envelop",
      title_en: "The money from the envelope",
    },
    {
      title: "أن ندعوَ له لا عليه.",
      sections: [
        {
          content: `قال النبي صلى الله عليه وسلم: «لا تدعوا على أنفسكم، ولا تدعوا على أولادكم» (رواه مسلم). فاللسان يسبق القلب حين نغضب. فاختر من الآن كلمةً تقولها بدل الدعاء عليه، مثل: الله يهديك ويسعدك. قد تقولها أول مرةٍ وأنت تصرخ، ثم تجد صوتك ينخفض.

وادعُ له أيضًا وهو يسمع، باسمه وبما يحتاج إليه غدًا: اللهم يسِّر لمريم امتحانها. فالولد الذي يسمع اسمه في دعاء أمه يعرف أن له مكانًا لا يأخذه أحد. وبهذا الحق تنتهي الوثيقة، ولا ينتهي العمل بها.`,
          content_nl: `De Profeet ﷺ zei: «لا تدعوا على أنفسكم، ولا تدعوا على أولادكم» — interpretatie van de betekenis: «Bid niet om kwaad over jezelf, en niet om kwaad over je kinderen.» (Moeslim) Als je boos bent, is je mond sneller dan je hart. Kies daarom nu al een zin voor zo'n moment, zoals: “Moge Allaah je leiden en gelukkig maken.” De eerste keer roep je hem misschien nog, en dan hoor je jezelf zachter worden.
Bid ook voor je kind waar het bij is, met zijn naam en met wat het morgen nodig heeft: “O Allaah, maak de toets voor Maryam gemakkelijk.” Wie zijn naam hoort in het gebed van zijn moeder, weet dat hij een plek heeft die niemand hem afneemt. Hier eindigt de brief, en nu begint het doen.`,
          title_nl: "Bid voor je kind, ook als je boos bent",
          content_en: `The Prophet ﷺ said: «لا تدعوا على أنفسكم، ولا تدعوا على أولادكم» — interpretation of the meaning: «Don't pray for harm to yourselves, nor for harm to your children.» (Moeslim) When you are angry, your mouth is quicker than your heart. So choose a sentence for such a moment now, such as: “May Allaah guide you and make you happy.” The first time you may still shout it, and then you hear yourself becoming softer.
Also pray for your child while they are there, by name and for what they need tomorrow: “O Allaah, make the test easy for Maryam.” Whoever hears their name in their mother's prayer knows that they have a place that nobody takes from them. Here the document ends, and now the doing begins.`,
          title_en: "Pray for your child, also when you are angry",
        },
      ],
      title_nl: "Bid voor je kind, ook als je boos bent",
      title_en: "Pray for your child, also when you are angry",
    },
  ],
  words_nl: 23_483,
  words_en: 23_682,
};

/**
 * As a default export the book has no fixed name, and the object carries no id or overall title,
 * so an importer has to know from the module path which book it has. Modules are evaluated once,
 * so importers in the same program share this one object; const stops reassignment but does not
 * freeze the contents, and a change to chapters made by one importer would be seen by the others.
 * Copy before sorting, trimming or otherwise editing. Inserting or reordering chapters shifts
 * their array positions: chapters[1] is "Sharing fairly" now, and would become chapters[2] if one
 * were added before it.
 */
export default book;
