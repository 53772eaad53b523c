/*
 * Holds the full text of one book on raising a child, from pregnancy to adulthood, in Arabic with
 * Dutch and English beside it. There is no logic here: one object literal is built when the module
 * is first loaded and handed out as the default export. Its chapters roughly follow the child's
 * age and close with a reflection on the parents' own old age, so array order is reading order.
 * Arabic sits in the unsuffixed fields, while the _nl and _en fields carry the two other
 * languages. The type import is erased on compiling, so it only checks the shape and loads nothing
 * at run time.
 */
import type { BookText } from "./types";

/**
 * The annotation makes the compiler reject a missing required field or a misspelt key anywhere in
 * the literal. Each chapter has one section, whose title_nl and title_en repeat the chapter's, so
 * change both places together; the Arabic title stands on the chapter alone. The first two
 * chapters use backtick strings, where line breaks and any added indentation become part of the
 * text, and a backtick or a dollar sign before a brace would need escaping. Elsewhere curly quotes
 * and guillemets avoid escapes. words_nl and words_en are literals, unaffected by text edits;
 * 10_870 is simply 10870.
 */
const book: BookText = {
  chapters: [
    {
      title: "لماذا نعرف مراحل النمو؟",
      sections: [
        {
          content: `١. لأن من لا يعرف ما يقدر عليه الطفل في سنِّه يطلب منه ما لا يستطيع، ثم يغضب منه. فابن السنتين لا ينتظر دوره لأنه لا يقدر بعد، وليس لأنه عنيد [وسيقدر حين يحين وقته].

٢. ولأن لكل سنٍّ بابًا يسهل الدخول منه. فالصغير يتعلم باللعب والحضن، والكبير بالحوار والثقة، ومن خلط بينهما تعب وأتعب. والكلمة التي تُضحك ابن الأربع قد تُحرج ابن الأربع عشرة أمام أصحابه.

وليس معنى هذا أن نقيس الولد كل يوم بجدول. فالأعمار التي نذكرها تقريبية [وقد يسبق طفلٌ في الكلام ويتأخر في المشي].

٣. ولأن من عرف أن المرحلة تمر صبر عليها. والأم التي تعرف أن نوبات الغضب كثيرة في سن الثالثة تنام مطمئنة، ولا تقول في نفسها إنها فشلت.

وهذه هي الأعمار التي نسير عليها في هذه الدروس:

- من الولادة إلى سنتين: يتعلم الطفل أن في الدنيا من يأتي إذا بكى.

- من سنتين إلى أربع: يكتشف أنه شخصٌ وحده، ويحب كلمة لا.

- من أربع إلى سبع: يسأل عن كل شيء، ويخلط الخيال بالواقع.

- من سبع إلى عشر: يحب النظام، وتبدأ معه الصلاة.

- من عشر إلى ثلاث عشرة: يكبر أصحابه في عينه، ويقترب البلوغ.

- من ثلاث عشرة إلى خمس عشرة: يتغير جسده ومزاجه [والبنت قد تسبق الولد بسنة أو سنتين].

- من خمس عشرة إلى ثماني عشرة: يبحث عن رأيه ومكانه بين الناس.

- من ثماني عشرة فما بعدها: يحمل أمره بنفسه، ونبقى له أهلًا وسندًا.

وقبل هذه الأعمار مرحلتان في بطن أمه، نبدأ بهما لأن الرعاية تبدأ من هناك، قبل أن نرى وجهه أو نختار اسمه.

ولكل درسٍ بعد ذلك أمران: ما الذي يمر به الولد، وما الذي ينفعه منا هذا الأسبوع. فجرِّبوا أمرًا واحدًا لا عشرة، واكتبوا ما رأيتم.

ومن قلق على نمو ولده فليسأل طبيبه أو عيادة الأطفال، ولا ينتظر آخر الدروس [فالسؤال المبكر يوفر تعبًا كثيرًا].`,
          content_nl: `Een moeder vroeg voor de les of zij iets verkeerd deed. Haar zoon van twee gooide elke avond zijn bord op de grond.
De leraar vroeg wie dat thuis ook had, en bijna alle handen gingen omhoog [ook de zijne].
Waarom zou je weten hoe een kind zich ontwikkelt?
Omdat je anders iets vraagt wat je kind nog niet kan, en dan boos wordt. Een kind van twee wacht niet op zijn beurt omdat het dat nog niet kan, en niet omdat het koppig is [het komt vanzelf].
En omdat elke leeftijd haar eigen deur heeft. Een klein kind leert van spelen en van een schoot, een groot kind van praten en vertrouwen. Wie die twee verwisselt, maakt het zichzelf en zijn kind moeilijk: een grapje waar een kind van vier om lacht, is voor een kind van veertien al snel pijnlijk.
Dat betekent niet dat je je kind elke dag langs een lijstje legt. De leeftijden die wij noemen, kloppen ongeveer [het ene kind praat vroeg en loopt laat].
En omdat je meer geduld hebt als je weet dat iets voorbijgaat. Een moeder die weet dat driftbuien rond drie jaar bij de leeftijd horen, slaapt rustiger en denkt niet dat zij gefaald heeft.
Wij houden in deze lessen acht leeftijden aan, en bij elke leeftijd hoort één ding dat je kind aan het leren is.
Van de geboorte tot twee jaar leert het dat er iemand komt als het huilt.
Van twee tot vier ontdekt het dat het een eigen mens is, en “nee” is dan een heerlijk woord.
Van vier tot zeven vraagt het overal naar, en lopen fantasie en werkelijkheid door elkaar.
Van zeven tot tien houdt het van regels, en begint het gebed.
Van tien tot dertien worden vrienden belangrijker, en komt de puberteit dichterbij.
Van dertien tot vijftien veranderen lichaam en humeur [meisjes zijn vaak een jaar of twee eerder].
Van vijftien tot achttien zoekt het een eigen mening en een eigen plek.
Vanaf achttien draagt het zijn eigen leven, en blijven wij zijn familie en zijn steun.
Aan die acht gaan twee fasen in de buik vooraf. Daar beginnen we, want daar begint ook het zorgen, nog voordat je een gezicht ziet of een naam kiest.
Elke les heeft daarna twee delen: wat je kind doormaakt, en wat jij deze week kunt doen. Probeer één ding, geen tien, en schrijf op wat je zag.
Maak je je zorgen over de groei van je kind, ga dan nu naar de huisarts of het consultatiebureau, en wacht niet op de laatste les [een vroege vraag scheelt later veel].
Het kind voordat de ziel komt
In soera al-Moe'minoen (12–14) vertelt Allaah hoe een mens in de buik van zijn moeder groeit, stap voor stap [lees die drie verzen samen, vóór je verder leest].
Het begint met een druppel, daarna iets wat zich vasthecht, en daarna een klompje zo groot als een hapje. Pas daarna noemt de soera botten en vlees.
In een bekende hadith (al-Boechaarie en Moeslim) staan drie tijden van veertig dagen, en daarna komt de engel die de ziel inblaast. Volgens veel geleerden gebeurt dat dus na vier maanden [3 × 40 = 120 dagen].
De eerste weken weet een moeder soms nog niet eens dat zij zwanger is. Toch groeit er al een hart, en rond de zesde week is het vaak op een echo te zien [de weken tellen vanaf de laatste menstruatie].
Wat vraagt deze fase van haar? Foliumzuur, liefst al van vóór de zwangerschap, geen alcohol of tabak, en alleen na overleg met de arts of apotheker met een medicijn beginnen of stoppen [ook kruiden en middeltjes van een tante].
En wat vraagt zij van de vader? Dat hij meegaat naar de eerste afspraak, en dat hij zijn uien op het balkon bakt in plaats van in de keuken.
Misselijkheid en moeheid horen erbij. Maar wie niets binnenhoudt, bloed verliest of veel pijn heeft, belt dezelfde dag de verloskundige of de huisarts.
Sommige zwangerschappen eindigen in deze weken, en bijna altijd had niemand dat kunnen voorkomen. Zeg dat tegen een moeder die zoekt naar wat zij fout deed.
Vertellen jullie het nieuws al, of wachten jullie nog? Beide is goed, als jullie het samen beslissen.
Tot slot vroeg iemand of je tegen zo'n klein kind al kunt praten.
Horen doet het nog niet, zei de leraar. Maar je hoort jezelf, en zo word je langzaam een vader of een moeder [begin maar vast].`,
          title_nl: "Hoe een kind zich ontwikkelt",
          content_en: `Before the lesson a mother asked whether she was doing something wrong. Every evening her son of two threw his plate on the floor.
The teacher asked who else had that at home, and nearly all hands went up [his own, too].
Why would you want to know how a child develops?
Because otherwise you ask for something that your child can't do yet, and then get angry. A child of two doesn't wait for their turn because they can't yet, and not because they are stubborn [it will come by itself].
And because every age has a door of its own. A small child learns from playing and from a lap, a big child from talking and trust. Whoever mixes up the two makes it hard for themselves and for their child: a joke that makes a child of four laugh can soon embarrass a child of fourteen.
That doesn't mean that you hold your child against a list every day. The ages that we mention are rough [one child talks early and walks late].
And because you have more patience when you know that something will pass. A mother who knows that tantrums belong to the age of three sleeps more easily and doesn't think that she has failed.
In these lessons we go by eight ages, and with every age belongs one thing that your child is learning.
From birth to two they learn that somebody comes when they cry.
From two to four they discover that they are a person of their own, and “no” is a delightful word then.
From four to seven they ask about everything, and what is imagined and what is real run together.
From seven to ten they love rules, and prayer begins.
From ten to thirteen friends become more important, and puberty comes nearer.
From thirteen to fifteen body and mood change [girls are often a year or two earlier].
From fifteen to eighteen they look for an opinion and a place of their own.
From eighteen on they carry their own life, and we remain their family and their support.
Before those eight come two stages in the womb. That is where we begin, for that is where caring begins, too, before you see a face or choose a name.
After that every lesson has two parts: what your child is going through, and what you can do this week. Try one thing, not ten, and write down what you saw.
If you worry about how your child is growing, see your doctor or the child health clinic now, and don't wait for the last lesson [an early question saves much later].
The child before the soul comes
In surah al-Moe'minoen (12–14) Allaah tells how a human being grows in their mother's womb, step by step [read those three verses together before you read on].
It begins with a drop, then something that clings, and then a lump the size of a bite. Only after that does the surah mention bones and flesh.
A well-known hadith (al-Boechaarie and Moeslim) speaks of three times forty days, and then comes the angel who breathes in the soul. So according to many scholars that happens after four months [3 × 40 = 120 days].
In the first weeks a mother may not even know that she is pregnant. Yet a heart is growing already, and around the sixth week it can often be seen on a scan [the weeks are counted from the last period].
What does this stage ask of her? Folic acid, preferably from before the pregnancy, no alcohol or tobacco, and starting or stopping a medicine only after asking the doctor or pharmacist [that goes for herbs and an aunt's remedies, too].
And what does she ask of the father? That he comes along to the first appointment, and that he fries his onions on the balcony instead of in the kitchen.
Nausea and tiredness belong to it. But whoever keeps nothing down, loses blood or has much pain calls the midwife or the doctor the same day.
Some pregnancies end in these weeks, and nearly always nobody could have prevented it. Say so to a mother who is looking for what she did wrong.
Do you tell the news already, or do you wait? Both are fine, as long as you decide it together.
At the end somebody asked whether you can talk to such a small child already.
It can't hear you yet, said the teacher. But you hear yourself, and so you slowly become a father or a mother [just begin].`,
          title_en: "The stages of a child's growth",
        },
      ],
      title_nl: "Hoe een kind zich ontwikkelt",
      title_en: "The stages of a child's growth",
    },
    {
      title: "١. الجنينُ قبل نفخ الروح.",
      sections: [
        {
          content: `ذكر الله في سورة المؤمنون (١٢–١٤) كيف ينمو الإنسان في بطن أمه طورًا بعد طور. فاقرؤوا الآيات معًا قبل أن تكملوا [فهي ثلاث آيات قصيرة]. ومن قرأها وزوجته حامل قرأها كأنه يسمعها أول مرة.

تبدأ الحياة بنطفة، ثم تكون علقةً تتعلق بجدار الرحم، ثم مضغةً بقدر ما يُمضغ. وبعد ذلك ذكرت السورة العظام واللحم. كل هذا والبيت هادئ، ولا يظهر من الخارج شيء.

وجاء في حديثٍ معروف رواه البخاري ومسلم ذكرُ أربعين يومًا ثم مثلِها ثم مثلِها، وبعدها يُرسَل الملك فينفخ الروح. ولذلك يحسب كثيرٌ من العلماء نفخ الروح بعد أربعة أشهر [٣ × ٤٠ = ١٢٠ يومًا].

وقد تمر أسابيع من هذه المرحلة والأم لا تعرف أنها حامل. ومع ذلك يكون قلبٌ صغير قد بدأ يعمل، وكثيرًا ما يُرى نبضه في الأسبوع السادس أو بعده [تُحسب الأسابيع من أول يوم في آخر حيضة].

فما الذي يُطلب من الأم؟ أن تأخذ حمض الفوليك، والأفضل أن تبدأ به قبل الحمل، وأن تبتعد عن التدخين وعن كل مسكر، وألا تبدأ دواءً ولا تقطعه حتى تسأل الطبيب أو الصيدلي [والأعشاب مثل الدواء في هذا].

ويُطلب من الأب أن يذهب معها إلى الموعد الأول، وأن يسمع ما يقال فيه بأذنه. فإن ضاقت برائحة الطعام طبخ هو أو فتح النافذة، ولا يقل لها إنها تبالغ. ومن الرجال من يعرف زوجته في هذه الأسابيع أكثر مما عرفها في سنين.

والغثيان والتعب مألوفان في هذه الأسابيع. أما من لا يستقر في بطنها ماءٌ ولا طعام، أو نزل منها دم، أو اشتد عليها ألم، فلتتصل بالقابلة أو الطبيب في يومها، ولا تنتظر أن تسأل قريباتها.

وينتهي بعض الحمل في هذه المرحلة، وفي أكثر الأحوال لم يكن أحدٌ يقدر أن يمنع ذلك. فقولوا هذا لأمٍّ تبحث عن خطئها. لم تفقد ولدها لأنها حملت كيسًا أو صعدت درجًا أو حزنت يومًا [وهذا أول ما تسأل عنه الأمهات].

وهل تخبران الناس الآن أم تنتظران؟ كلاهما حسن إذا اتفقتما. واختارا على الأقل شخصًا واحدًا يعرف، حتى لا تكونا وحدكما إن جاء يومٌ صعب.`,
          content_nl: `Een pasgeboren kind kan bijna niets, en toch leert het in deze twee jaar meer dan ooit daarna: lachen, zitten, lopen, en jouw naam zeggen [meestal pas na “bal”].
Vier dingen heeft het in deze tijd van je nodig:
Iemand die komt
Een baby huilt omdat het zijn enige woord is. Je verwent hem niet als je komt. Hij leert dat er iemand is, en durft daardoor later juist meer alleen [dat zie je pas na een jaar of twee].
Wordt het huilen je te veel, leg je baby dan veilig in zijn bedje, loop even de kamer uit en bel iemand. Schud een baby nooit, ook niet zachtjes, want dat kan zijn hersenen beschadigen.
Slaap en melk
Leg hem op zijn rug te slapen, in een eigen bed zonder kussen of knuffels. Hoeveel hij drinkt en groeit, houdt het consultatiebureau met je bij [neem je vragen mee op een briefje].
De nachten worden beter, maar niemand weet wanneer. Verdeel ze daarom: wie om drie uur opstaat, blijft om zes uur liggen.
Woorden
Vertel wat je doet terwijl je hem aankleedt: “Nu je arm. Bismillaah, daar is je hand.” Doe het in de taal waarin jij het liefst zingt [twee talen kan een kind heel goed aan].
Een scherm praat wel, maar wacht niet op antwoord. Jij wel, en van dat wachten leert hij praten.
Laat hem de Qur'aan horen in jouw stem, ook als die niet mooi is. Voor hem is er geen mooiere.
Ruimte om te kruipen
Ga zelf op de grond zitten en kijk wat hij kan pakken: snoeren, munten, heet eten aan de rand van de tafel. Haal het weg, dan hoef je niet de hele dag “nee” te zeggen [dat woord heb je over een jaar nog nodig].
Elk kind loopt op zijn eigen tijd. Maar kijkt hij je niet aan, reageert hij niet op geluid, of kan hij ineens iets niet meer wat hij al kon, wacht dan niet af en ga naar de huisarts.
En jij dan? Elke dag een half uur voor jezelf is geen luxe. Spreek af wanneer, en laat de afwas staan.
Je hoeft het niet alleen te kunnen, dus vraag om hulp. Een oma die een uur wandelt met de kinderwagen, doet drie mensen een plezier.
Over twee jaar weet hij hier niets meer van. Maar dat er altijd iemand kwam, dat vergeet hij niet.`,
          title_nl: "Van nul tot twee jaar",
          content_en: `A newborn child can do hardly anything, and yet they learn more in these two years than ever after: to laugh, to sit, to walk, and to say your name [mostly after “ball”].
In this time they need four things from you:
Somebody who comes
A baby cries because it is their only word. You don't spoil them by coming. They learn that somebody is there, and therefore dare to do more alone later [you only see that after a year or two].
If the crying becomes too much for you, lay your baby safely in the cot, leave the room for a moment and call somebody. Never shake a baby, not even gently, for it can damage the brain.
Sleep and milk
Lay them on their back to sleep, in a bed of their own without a pillow or soft toys. The child health clinic keeps an eye with you on how much they drink and grow [bring your questions on a note].
The nights will get better, but nobody knows when. So share them: whoever gets up at three stays in bed at six.
Words
Tell what you are doing while you dress them: “Now your arm. Bismillaah, there is your hand.” Do it in the language in which you like best to sing [a child can cope very well with two].
A screen does talk, but it doesn't wait for an answer. You do, and from that waiting they learn to talk.
Let them hear the Qur'aan in your voice, even if it isn't beautiful. To them there is none more beautiful.
Room to crawl
Sit down on the floor yourself and see what they can reach: cords, coins, hot food at the edge of the table. Take it away, and you needn't say “no” all day [you will need that word a year from now].
Every child walks in their own time. But if they don't look at you, don't respond to sound, or suddenly can't do something that they could do before, don't wait and see your doctor.
And what about you? Half an hour a day for yourself is no luxury. Agree when, and leave the dishes.
You needn't be able to do it alone, so ask for help. A grandmother who takes the pram out for an hour does three people good.
In two years they will remember nothing of this. But that somebody always came is something they don't forget.`,
          title_en: "From birth to two years",
        },
      ],
      title_nl: "Van nul tot twee jaar",
      title_en: "From birth to two years",
    },
    {
      title: "٢. الجنينُ بعد نفخ الروح.",
      sections: [
        {
          content:
            "في النصف الثاني من الحمل تشعر الأم بحركة ولدها، ويبدأ هو يسمع. فيعرف صوتها، ويعرف صوت أبيه إن كان يتكلم قريبًا منه. فليجلس الأب كل ليلة دقائق، ويسلِّم عليه ويقرأ الفاتحة. وإن قلَّت حركة الجنين عن المعتاد فاتصلي بالقابلة في الحال، ولا تنتظري الغد.",
          content_nl:
            "In de tweede helft van de zwangerschap voelt een moeder haar kind bewegen, en begint het te horen. Het leert haar stem kennen, en ook die van zijn vader, als hij vaak dichtbij praat. Ga dus elke avond even zitten, zeg salaam tegen de buik en lees al-Faatihah. Beweegt je kind minder dan je gewend bent, bel dan meteen de verloskundige, en wacht niet tot morgen.",
          title_nl: "Een kind dat al luistert",
          content_en:
            "In the second half of pregnancy a mother feels her baby move, and the baby begins to hear. They get to know her voice, and their father's, too, if he often talks nearby. So sit down for a moment every evening, say salaam to the belly and read al-Faatihah. If your child moves less than you are used to, call the midwife at once, and don't wait until tomorrow.",
          title_en: "A child who listens already",
        },
      ],
      title_nl: "Een kind dat al luistert",
      title_en: "A child who listens already",
    },
    {
      title: "بكاءُ الصغير يُسمَع.",
      sections: [
        {
          content:
            "قال النبي صلى الله عليه وسلم: «إِنِّي لأَقُومُ فِي الصَّلاَةِ أُرِيدُ أَنْ أُطَوِّلَ فِيهَا، فَأَسْمَعُ بُكَاءَ الصَّبِيِّ، فَأَتَجَوَّزُ فِي صَلاَتِي كَرَاهِيَةَ أَنْ أَشُقَّ عَلَى أُمِّهِ» (رواه البخاري). فإذا خفَّف إمام الأمة صلاته من أجل رضيع، فاترك أنت هاتفك حين يبكي ولدك.",
          content_nl:
            "De Profeet ﷺ zei: «إِنِّي لأَقُومُ فِي الصَّلاَةِ أُرِيدُ أَنْ أُطَوِّلَ فِيهَا، فَأَسْمَعُ بُكَاءَ الصَّبِيِّ، فَأَتَجَوَّزُ فِي صَلاَتِي كَرَاهِيَةَ أَنْ أَشُقَّ عَلَى أُمِّهِ». Interpretatie van de betekenis: «Ik begin aan het gebed en wil het lang maken. Dan hoor ik een kind huilen, en houd ik het kort, omdat ik het zijn moeder niet moeilijk wil maken.» (al-Boechaarie) Als een gebed korter mag voor een baby, kan je telefoon zeker wachten.",
          title_nl: "Huilen dat gehoord wordt",
          content_en:
            "The Prophet ﷺ said: «إِنِّي لأَقُومُ فِي الصَّلاَةِ أُرِيدُ أَنْ أُطَوِّلَ فِيهَا، فَأَسْمَعُ بُكَاءَ الصَّبِيِّ، فَأَتَجَوَّزُ فِي صَلاَتِي كَرَاهِيَةَ أَنْ أَشُقَّ عَلَى أُمِّهِ». Interpretation of the meaning: «I begin the prayer and want to make it long. Then I hear a child cry, and I keep it short, because I don't want to make it hard for their mother.» (al-Boechaarie) If a prayer may be shorter for a baby, your phone can certainly wait.",
          title_en: "Crying that is heard",
        },
      ],
      title_nl: "Huilen dat gehoord wordt",
      title_en: "Crying that is heard",
    },
    {
      title: "خطوتُه الأولى بعيدًا عنك.",
      sections: [
        {
          content:
            "حين يمشي الطفل يبتعد ثلاث خطوات ثم يلتفت. إنه يسأل: هل ما زلتَ هناك؟ فأجبه بابتسامة ولا تناده في كل مرة. وإذا وقع فانظر أولًا، ثم سمِّ ما حدث: وقعتَ، وهذا يؤلم. وإذا بكى حين تخرج فودِّعه وقل متى ترجع، ولا تتسلل من ورائه، فمن ودَّعه أهله صدَّقهم حين يعودون.",
          content_nl:
            "Een kind dat net loopt, doet drie stappen en kijkt om. Eigenlijk vraagt het: ben je er nog? Lach dan terug, en roep het niet elke keer. Valt het, kijk dan eerst, en zeg wat er gebeurde: “Je viel, en dat doet pijn.” Huilt het als je weggaat, zeg dan gedag en vertel wanneer je terugkomt. Sluip niet stilletjes weg, want dan let het voortaan de hele dag op de deur.",
          title_nl: "De eerste stappen bij je vandaan",
          content_en:
            "A child who has just learnt to walk takes three steps and looks back. They are really asking: are you still there? Smile back then, and don't call them every time. If they fall, look first, and say what happened: “You fell, and that hurts.” If they cry when you leave, say goodbye and tell them when you will be back. Don't slip away, or they will watch the door all day from then on.",
          title_en: "The first steps away from you",
        },
      ],
      title_nl: "De eerste stappen bij je vandaan",
      title_en: "The first steps away from you",
    },
    {
      title: "كلمةُ «لا» في سن الثانية.",
      sections: [
        {
          content:
            "ابن السنتين يقول «لا» حتى لما يحبه. فقد اكتشف أن له رأيًا، وهو يجرِّبه كما يجرِّب لعبةً جديدة. فأعطه اختيارين يناسبانك: القميص الأزرق أم الأخضر؟ واجعل ما لا اختيار فيه قليلًا وثابتًا، كاليد في الشارع. وإذا انفجر غضبًا فابقَ قريبًا وقليل الكلام حتى يهدأ، ثم احضنه.",
          content_nl:
            "Een kind van twee zegt “nee”, ook tegen iets lekkers. Het heeft ontdekt dat het iets kan willen, en dat probeert het uit als nieuw speelgoed. Laat het kiezen uit twee dingen die jij allebei goed vindt: de blauwe trui of de groene? Houd wat vaststaat kort en altijd hetzelfde, zoals een hand op straat. Wordt het razend, blijf dan dichtbij, zeg weinig, en neem het op schoot als de bui over is.",
          title_nl: "“Nee!”",
          content_en:
            "A child of two says “no”, even to something nice. They have discovered that they can want things, and they try that out like a new toy. Let them choose between two things that are both fine with you: the blue jumper or the green one? Keep what is fixed short and always the same, such as a hand in the street. If they are furious, stay near, say little, and take them on your lap when it is over.",
          title_en: "“No!”",
        },
      ],
      title_nl: "“Nee!”",
      title_en: "“No!”",
    },
    {
      title: "«ما فعل النُّغَير؟»",
      sections: [
        {
          content:
            "كان لطفلٍ صغير يُكنى أبا عمير طائرٌ يلعب به، فكان النبي صلى الله عليه وسلم يقول له: «يَا أَبَا عُمَيْرٍ مَا فَعَلَ النُّغَيْرُ» (رواه البخاري). فسأله عما يهمُّه هو. فاسأل ولدك الليلة عن سيارته أو دميته باسمها، وانتظر الجواب إلى آخره، ولو طال وضاع منه أوله.",
          content_nl:
            "Een jongetje dat Aboe 3Oemayr genoemd werd, had een vogeltje om mee te spelen. De Profeet ﷺ vroeg hem: «يَا أَبَا عُمَيْرٍ مَا فَعَلَ النُّغَيْرُ». Interpretatie van de betekenis: «Aboe 3Oemayr, hoe is het met het vogeltje?» (al-Boechaarie) Hij vroeg naar wat voor het kind belangrijk was. Vraag vanavond dus eens hoe het met de rode auto is, of met de pop, en wacht het hele antwoord af.",
          title_nl: "Vraag naar het vogeltje",
          content_en:
            "A little boy who was called Aboe 3Oemayr had a bird to play with. The Prophet ﷺ asked him: «يَا أَبَا عُمَيْرٍ مَا فَعَلَ النُّغَيْرُ». Interpretation of the meaning: «Aboe 3Oemayr, how is the little bird?» (al-Boechaarie) He asked about what mattered to the child. So tonight ask how the red car is, or the doll, and wait for the whole answer.",
          title_en: "Ask about the little bird",
        },
      ],
      title_nl: "Vraag naar het vogeltje",
      title_en: "Ask about the little bird",
    },
    {
      title: "أين الله؟ ولماذا؟ وكيف؟",
      sections: [
        {
          content:
            "بين الرابعة والسابعة يسأل الولد عن الله والموت والنجوم في نَفَسٍ واحد. فأجبه بجملةٍ صحيحة واحدة، وانظر هل تكفيه. الله خلقنا ويحبُّ المحسنين، ولا يشبهه شيء. وإن لم تعرف فقل: لا أعرف، سنسأل معًا. فهو يتعلم من «لا أعرف» الصدقَ، ومن السؤال معًا أن دينه لا يخاف الأسئلة.",
          content_nl:
            "Tussen vier en zeven vraagt een kind in één adem naar Allaah, de dood en de sterren. Geef één zin die klopt, en kijk of dat genoeg is. “Allaah heeft ons gemaakt, en niets lijkt op Hem.” Weet je het niet, zeg dan: “Dat weet ik niet, we gaan het samen vragen.” Zo leert het dat je eerlijk mag zijn, en dat zijn geloof niet bang is voor vragen.",
          title_nl: "Honderd vragen per dag",
          content_en:
            "Between four and seven a child asks about Allaah, death and the stars in one breath. Give one sentence that is true, and see whether that is enough. “Allaah made us, and nothing is like Him.” If you don't know, say: “I don't know, let's ask together.” So they learn that you can be honest, and that their faith isn't afraid of questions.",
          title_en: "A hundred questions a day",
        },
      ],
      title_nl: "Honderd vragen per dag",
      title_en: "A hundred questions a day",
    },
    {
      title: "حكى لي أنه رأى أسدًا.",
      sections: [
        {
          content:
            "ابن الخامسة الذي رأى أسدًا في الحديقة ليس كاذبًا كما يكذب الكبار، فالخيال والواقع ما زالا متجاورين عنده. فلا تسمِّه كذابًا. قل: أهذه قصةٌ أم حدث فعلًا؟ وإن أنكر أنه كسر الكوب فلا تنصب له فخًّا بالسؤال، بل قل: أرى الكوب مكسورًا، تعال ننظفه. فمن أمِن العقاب سهُل عليه الصدق.",
          content_nl:
            "Een kind van vijf dat een leeuw in de tuin zag, liegt niet zoals een volwassene liegt. Fantasie en werkelijkheid wonen bij hem nog naast elkaar. Noem het dus geen leugenaar, maar vraag: “Is dat een verhaal, of is het echt gebeurd?” Zegt het dat het de beker niet brak, zet dan geen val met vragen. “Ik zie dat de beker stuk is. Kom, we ruimen het op.” Wie niet bang is, vertelt makkelijker de waarheid.",
          title_nl: "Er zat een leeuw in de tuin",
          content_en:
            "A child of five who saw a lion in the garden doesn't lie the way an adult lies. What is imagined and what is real still live next door to each other. So don't call them a liar, but ask: “Is that a story, or did it really happen?” If they say that they didn't break the cup, don't set a trap with questions. “I see that the cup is broken. Come, let's clear it up.” Whoever isn't afraid finds it easier to tell the truth.",
          title_en: "There was a lion in the garden",
        },
      ],
      title_nl: "Er zat een leeuw in de tuin",
      title_en: "There was a lion in the garden",
    },
    {
      title: "ما يبقى من سن الخامسة.",
      sections: [
        {
          content:
            "قال محمود بن الربيع رضي الله عنه: «عَقَلْتُ مِنَ النَّبِيِّ صلى الله عليه وسلم مَجَّةً مَجَّهَا فِي وَجْهِي وَأَنَا ابْنُ خَمْسِ سِنِينَ مِنْ دَلْوٍ» (رواه البخاري). لحظةُ مزاحٍ بقليلٍ من الماء حملها معه حتى كبر وحدَّث بها. فاصنع هذا الأسبوع لحظةً صغيرة كهذه، لا تكلِّف مالًا، ويضحك فيها ولدك.",
          content_nl:
            "Mahmoed ibn ar-Rabie3 was vijf toen de Profeet ﷺ voor de grap wat water uit zijn mond over zijn gezicht liet spatten. Als volwassene vertelde hij het nog steeds. (al-Boechaarie) Een kind van vijf onthoudt dus niet het duurste cadeau, maar een grapje van iemand van wie het houdt. Maak deze week zo'n moment. Het kost niets, en je kind moet erom lachen.",
          title_nl: "Wat een kind van vijf onthoudt",
          content_en:
            "Mahmoed ibn ar-Rabie3 was five when the Prophet ﷺ playfully squirted some water from his mouth on his face. As a grown man he still told about it. (al-Boechaarie) So what a child of five remembers isn't the most expensive present, but a joke by somebody whom they love. Make such a moment this week. It costs nothing, and your child has to laugh at it.",
          title_en: "What a child of five remembers",
        },
      ],
      title_nl: "Wat een kind van vijf onthoudt",
      title_en: "What a child of five remembers",
    },
    {
      title: "الصلاةُ من سن السابعة.",
      sections: [
        {
          content:
            "قال النبي صلى الله عليه وسلم: «مروا أولادكم بالصلاة وهم أبناء سبع سنين» (رواه أبو داود). فالسابعة بداية تعليمٍ طويل، لا يوم امتحان. ابدأ بصلاةٍ واحدة يصليها بجانبك كل يوم، ثم زد إذا صارت عادة. وأعطه مهمةً يحبها: يفرش السجاجيد، أو يخبر البيت بدخول الوقت. وإذا نسي فذكِّره كما تحب أن تُذكَّر.",
          content_nl:
            "De Profeet ﷺ zei: «مروا أولادكم بالصلاة وهم أبناء سبع سنين». Interpretatie van de betekenis: «Draag jullie kinderen het gebed op als zij zeven zijn.» (Aboe Daawoed) Zeven is het begin van jaren leren, en geen examen. Begin met één gebed per dag, naast jou. Is dat gewoon geworden, dan komt het volgende. Geef je kind een taak: de kleden uitrollen, of roepen dat het tijd is. Vergeet het een keer, herinner het dan zoals jij herinnerd wilt worden.",
          title_nl: "Zeven jaar: samen bidden",
          content_en:
            "The Prophet ﷺ said: «مروا أولادكم بالصلاة وهم أبناء سبع سنين». Interpretation of the meaning: «Instruct your children to pray when they are seven.» (Aboe Daawoed) Seven is the beginning of years of learning, and no exam. Begin with one prayer a day, next to you. When that has become normal, the next one follows. Give your child a task: rolling out the mats, or calling that it is time. If they forget, remind them the way you would like to be reminded.",
          title_en: "Seven years: praying together",
        },
      ],
      title_nl: "Zeven jaar: samen bidden",
      title_en: "Seven years: praying together",
    },
    {
      title: "«هذا ليس عدلًا!»",
      sections: [
        {
          content:
            "بين السابعة والعاشرة يصير العدل همَّ الولد الأول، فيعدُّ حبات العنب في صحن أخيه. وهذا نموٌّ حسن وإن أتعبك. فضعوا معًا ثلاث قواعد للبيت، واكتبوها بكلماته، واجعلوها على الكبار أيضًا. ومن خالفها أصلح ما أفسده: يعيد ما أخذ، أو يمسح ما سكب. وإن خالفتَها أنت فاعتذر أمامه.",
          content_nl:
            "Tussen zeven en tien telt een kind de druiven op het bord van zijn broer. Eerlijkheid is nu het belangrijkste wat er is. Dat is vermoeiend, en het is ook een mooi teken. Maak samen drie regels voor thuis, in zijn woorden, en laat ze ook voor jullie gelden. Wie er een breekt, maakt het goed: teruggeven wat je pakte, opvegen wat je morste. En breek jij er een, zeg dan sorry waar je kind bij is.",
          title_nl: "“Dat is niet eerlijk!”",
          content_en:
            "Between seven and ten a child counts the grapes on their brother's plate. Fairness is now the most important thing there is. That is tiring, and it is also a good sign. Make three rules for home together, in their words, and let them hold for you as well. Whoever breaks one makes it good: give back what you took, wipe up what you spilt. And if you break one, say sorry while your child is there.",
          title_en: "“That's not fair!”",
        },
      ],
      title_nl: "“Dat is niet eerlijk!”",
      title_en: "“That's not fair!”",
    },
    {
      title: "كلامٌ عن البلوغ قبل البلوغ.",
      sections: [
        {
          content:
            "قد يبدأ البلوغ في التاسعة أو العاشرة. فأخبر ولدك قبله بما سيحدث في جسده، بأسماءٍ صحيحة وصوتٍ عادي. ولتعرف البنت ما الحيض وماذا تفعل إن جاءها في المدرسة، وليعرف الولد ما الاحتلام، وأنه ليس ذنبًا، ومتى يغتسل. كلامٌ قصير في السيارة أنفع من محاضرةٍ واحدة. ومن ظهرت عليه علاماتٌ قبل الثامنة فليره الطبيب.",
          content_nl:
            "De puberteit kan al met negen of tien jaar beginnen. Vertel dus op tijd wat er met het lichaam gebeurt, met de gewone woorden en een gewone stem. Een meisje weet dan wat menstruatie is, en wat ze doet als het op school begint. Een jongen weet wat een natte droom is, dat het geen zonde is, en wanneer hij ghoesl doet. Vijf korte gesprekjes in de auto helpen meer dan één lezing. Begint het al vóór acht jaar, ga dan langs de huisarts.",
          title_nl: "Vertel het vóór het begint",
          content_en:
            "Puberty can begin at nine or ten. So tell in good time what happens to the body, with the ordinary words and an ordinary voice. Then a girl knows what menstruation is, and what to do if it begins at school. A boy knows what a wet dream is, that it is no sin, and when he makes ghoesl. Five short talks in the car help more than one lecture. If it begins before the age of eight, see your doctor.",
          title_en: "Tell it before it begins",
        },
      ],
      title_nl: "Vertel het vóór het begint",
      title_en: "Tell it before it begins",
    },
    {
      title: "أصحابُه يدخلون بيتك.",
      sections: [
        {
          content:
            "شبَّه النبي صلى الله عليه وسلم الصاحب الصالح بحامل المسك: إما أن يعطيك، وإما أن تشتري منه، وإما أن تجد منه ريحًا طيبة (متفق عليه). وابن الحادية عشرة يختار أصحابه بنفسه. فبدل أن تسأله عنهم كل يوم ادعُهم إلى الغداء، وتعلَّم أسماءهم. وإن أقلقك أحدهم فقل ما رأيتَه منه، ولا تسبَّه، فإن سببتَه دافع عنه.",
          content_nl:
            "De Profeet ﷺ vergeleek een goede vriend met iemand die muskus bij zich heeft: hij geeft je wat, je koopt wat van hem, of je ruikt in elk geval iets lekkers. (al-Boechaarie en Moeslim) Een kind van elf kiest zijn vrienden zelf. Vraag er niet elke dag naar, maar nodig ze uit om te eten, en onthoud hoe ze heten. Maak je je over een van hen zorgen, zeg dan wat je zag. Als je hem zwartmaakt, gaat je kind hem verdedigen.",
          title_nl: "Vrienden aan jouw tafel",
          content_en:
            "The Prophet ﷺ compared a good friend to somebody who carries musk: he gives you some, you buy some from him, or at least you smell something pleasant. (al-Boechaarie and Moeslim) A child of eleven chooses their own friends. Don't ask about them every day, but invite them to a meal, and remember their names. If one of them worries you, say what you saw. If you run him down, your child will defend him.",
          title_en: "Friends at your table",
        },
      ],
      title_nl: "Vrienden aan jouw tafel",
      title_en: "Friends at your table",
    },
    {
      title: "له حقٌّ يُستأذَن فيه.",
      sections: [
        {
          content:
            "شرب النبي صلى الله عليه وسلم من قدح، وعن يمينه غلامٌ وعن يساره كبار القوم، فقال له: «يَا غُلاَمُ أَتَأْذَنُ لِي أَنْ أُعْطِيَ الأَشْيَاخَ» (رواه البخاري). فلم يأذن الغلام، فأعطاه القدح. فابن العاشرة يحتاج أن يُسأل عما هو له، وأن يُقبل جوابه. فاستأذنه قبل أن تعطي لعبته لضيفٍ صغير.",
          content_nl:
            "De Profeet ﷺ had gedronken. Rechts van hem zat een jongen, die nu aan de beurt was, en links zaten de ouderen. Hij vroeg: «يَا غُلاَمُ أَتَأْذَنُ لِي أَنْ أُعْطِيَ الأَشْيَاخَ». Interpretatie van de betekenis: «Jongen, mag ik het van jou aan de ouderen geven?» De jongen wilde zijn beurt houden, en kreeg de beker. (al-Boechaarie) Vraag je kind dus ook of zijn speelgoed uitgeleend mag worden, en neem genoegen met “nee”.",
          title_nl: "Zijn beurt is zijn beurt",
          content_en:
            "The Prophet ﷺ had drunk. On his right sat a boy, whose turn it was now, and on his left sat the elders. He asked: «يَا غُلاَمُ أَتَأْذَنُ لِي أَنْ أُعْطِيَ الأَشْيَاخَ». Interpretation of the meaning: «Boy, do you allow me to give it to the elders?» The boy wanted to keep his turn, and was given the cup. (al-Boechaarie) So ask your child, too, whether their toys may be lent out, and accept a “no”.",
          title_en: "A turn is a turn",
        },
      ],
      title_nl: "Zijn beurt is zijn beurt",
      title_en: "A turn is a turn",
    },
    {
      title: "بابُ غرفته يُطرَق.",
      sections: [
        {
          content:
            "قال تعالى في سورة النور (٥٩): «وَإِذَا بَلَغَ ٱلۡأَطۡفَٰلُ مِنكُمُ ٱلۡحُلُمَ فَلۡيَسۡتَـٔۡذِنُواْ». فالبالغ يستأذن قبل أن يدخل على أهله، ومن العدل أن نطرق نحن بابه أيضًا. ومع البلوغ تجب عليه الصلاة والصيام. فلا تجعل ذلك خبرًا مخيفًا، بل اخرج معه إلى عشاءٍ لكما وحدكما، وقل له: صرتَ تحمل صلاتك بنفسك، وأنا بجانبك.",
          content_nl:
            "In soera an-Noer, vers 59, staat: «وَإِذَا بَلَغَ ٱلۡأَطۡفَٰلُ مِنكُمُ ٱلۡحُلُمَ فَلۡيَسۡتَـٔۡذِنُواْ». Interpretatie van de betekenis: «Als jullie kinderen volwassen worden, laten zij dan toestemming vragen.» Wie geslachtsrijp is, klopt dus voor hij binnenkomt, en dan is het eerlijk dat jij ook bij hem klopt. Vanaf nu zijn ook bidden en vasten zijn eigen plicht. Maak daar geen dreigement van. Ga samen uit eten en zeg: “Je draagt je gebed nu zelf, en ik loop naast je.”",
          title_nl: "Klop op de deur",
          content_en:
            "Surah an-Noer, verse 59, says: «وَإِذَا بَلَغَ ٱلۡأَطۡفَٰلُ مِنكُمُ ٱلۡحُلُمَ فَلۡيَسۡتَـٔۡذِنُواْ». Interpretation of the meaning: «When your children come of age, let them ask permission.» So whoever has reached puberty knocks before coming in, and then it is fair that you knock on their door as well. From now on praying and fasting are their own duty, too. Don't make that a threat. Go out for dinner together and say: “You carry your own prayer now, and I walk beside you.”",
          title_en: "Knock on the door",
        },
      ],
      title_nl: "Klop op de deur",
      title_en: "Knock on the door",
    },
    {
      title: "بابٌ يُغلَق بقوة.",
      sections: [
        {
          content:
            "في الرابعة عشرة قد يضحك ولدك على الفطور ويغلق بابه بقوةٍ على الغداء. جسده يتغير، ونومه يتأخر، وكل نظرةٍ من زميلٍ تكبر في عينه. فلا تردَّ على كل كلمة. انتظر ساعة، ثم اطرق ومعك شيءٌ يأكله، واجلس قليلًا بلا سؤال. وإن طال حزنه أسبوعين، أو آذى نفسه، أو ترك الأكل، فخذه إلى الطبيب في يومك.",
          content_nl:
            "Een kind van veertien lacht bij het ontbijt en slaat om vijf uur met de deur. Het lichaam verandert, de slaap komt later, en een blik van een klasgenoot weegt zwaar. Reageer niet op elk woord. Wacht een uur, klop aan met iets te eten, en ga even zitten zonder iets te vragen. Blijft je kind langer dan twee weken somber, eet het niet meer of doet het zichzelf pijn, bel dan dezelfde dag de huisarts.",
          title_nl: "Een deur die dichtslaat",
          content_en:
            "A child of fourteen laughs at breakfast and slams the door at five. The body changes, sleep comes later, and a look from a classmate weighs heavily. Don't react to every word. Wait an hour, knock with something to eat, and sit down for a while without asking anything. If your child stays low for more than two weeks, stops eating or hurts themselves, call your doctor the same day.",
          title_en: "A door that slams",
        },
      ],
      title_nl: "Een deur die dichtslaat",
      title_en: "A door that slams",
    },
    {
      title: "اسأله عن رأيه.",
      sections: [
        {
          content:
            "في أصعب أمرٍ مرَّ به إبراهيم عليه السلام لم يكتفِ بأن يخبر ابنه، بل سأله عن رأيه، كما في سورة الصافات (١٠٢): «فَٱنظُرۡ مَاذَا تَرَىٰ». فاسأل ابن السادسة عشرة عن أمرٍ حقيقي: أين نقضي العطلة؟ كيف نوفر في المصروف؟ وخذ برأيه مرةً على الأقل، ولو كان رأيك أحسن قليلًا. فالرأي عضلةٌ تقوى بالاستعمال.",
          content_nl:
            "Toen Ibraahiem voor het zwaarste van zijn leven stond, vroeg hij zijn zoon wat die ervan vond, in soera as-Saaffaat, vers 102: «فَٱنظُرۡ مَاذَا تَرَىٰ». Interpretatie van de betekenis: «Kijk wat jij ervan vindt.» Vraag een kind van zestien dus naar iets wat er echt toe doet: waar gaan we deze zomer heen, en waar kunnen we op bezuinigen? Volg zijn raad minstens één keer, ook als die van jou een beetje beter was.",
          title_nl: "“Wat vind jij?”",
          content_en:
            "When Ibraahiem faced the hardest thing of his life, he asked his son what he thought of it, in surah as-Saaffaat, verse 102: «فَٱنظُرۡ مَاذَا تَرَىٰ». Interpretation of the meaning: «See what you think.» So ask a child of sixteen about something that really matters: where do we go this summer, and what can we save on? Follow their advice at least once, even if yours was a little better.",
          title_en: "“What do you think?”",
        },
      ],
      title_nl: "“Wat vind jij?”",
      title_en: "“What do you think?”",
    },
    {
      title: "حين يخرج من البيت.",
      sections: [
        {
          content:
            "في الثامنة عشرة وما بعدها ينتقل دورك من القيادة إلى المشورة. فقبل أن يخرج علِّمه أن يطبخ ثلاث أكلات، وأن يقرأ فاتورة، وأن يعرف من يسأل في دينه. وبعد أن يخرج لا تجعل كل مكالمةٍ تفتيشًا عن صلاته. قل: اشتقنا إليك، ما الذي أضحكك اليوم؟ ومن أحب صوتك رجع إليه حين يتعب.",
          content_nl:
            "Rond achttien jaar word je van chauffeur bijrijder. Leer je kind vóór het vertrekt drie gerechten koken, een rekening lezen, en weten bij wie het met een vraag over zijn geloof terechtkan. Is het eenmaal weg, maak van elk telefoontje dan geen controle. Zeg: “We missen je. Waar heb je vandaag om gelachen?” Wie jouw stem graag hoort, belt ook als het tegenzit.",
          title_nl: "Als je kind het huis uit gaat",
          content_en:
            "Around eighteen you move from the driver's seat to the one beside it. Before your child leaves, teach them to cook three dishes, to read a bill, and to know whom to ask about their faith. Once they have gone, don't make every call an inspection. Say: “We miss you. What made you laugh today?” Whoever likes to hear your voice calls when things go wrong, too.",
          title_en: "When your child leaves home",
        },
      ],
      title_nl: "Als je kind het huis uit gaat",
      title_en: "When your child leaves home",
    },
    {
      title: "ضعفٌ ثم قوةٌ ثم ضعف.",
      sections: [
        {
          content:
            "قال تعالى في سورة الروم (٥٤): «ٱللَّهُ ٱلَّذِي خَلَقَكُم مِّن ضَعۡفࣲ ثُمَّ جَعَلَ مِنۢ بَعۡدِ ضَعۡفࣲ قُوَّةࣰ ثُمَّ جَعَلَ مِنۢ بَعۡدِ قُوَّةࣲ ضَعۡفࣰا وَشَيۡبَةࣰ». فنحن أيضًا في مرحلة، وسيأتي يومٌ يربط فيه ولدنا أحذيتنا. فلنعامله اليوم كما نحب أن يعاملنا ذلك اليوم: بصبرٍ على بطئنا، ومن غير سخرية. واختر الليلة فصلًا واحدًا من هذا الكتاب يناسب سنَّ ولدك، وجرِّب ما فيه أسبوعًا.",
          content_nl:
            "In soera ar-Roem, vers 54, staat: «ٱللَّهُ ٱلَّذِي خَلَقَكُم مِّن ضَعۡفࣲ ثُمَّ جَعَلَ مِنۢ بَعۡدِ ضَعۡفࣲ قُوَّةࣰ ثُمَّ جَعَلَ مِنۢ بَعۡدِ قُوَّةࣲ ضَعۡفࣰا وَشَيۡبَةࣰ». Interpretatie van de betekenis: «Allaah schiep jullie zwak, gaf na die zwakte kracht, en na die kracht zwakte en grijs haar.» Wij zitten dus zelf ook in een fase, en er komt een dag dat ons kind ónze veters strikt. Ga vandaag met hem om zoals je dan behandeld wilt worden: met geduld, en zonder gelach. Kies vanavond één hoofdstuk dat bij zijn leeftijd past, en probeer het een week.",
          title_nl: "Eerst zwak, dan sterk, dan weer zwak",
          content_en:
            "Surah ar-Roem, verse 54, says: «ٱللَّهُ ٱلَّذِي خَلَقَكُم مِّن ضَعۡفࣲ ثُمَّ جَعَلَ مِنۢ بَعۡدِ ضَعۡفࣲ قُوَّةࣰ ثُمَّ جَعَلَ مِنۢ بَعۡدِ قُوَّةࣲ ضَعۡفࣰا وَشَيۡبَةࣰ». Interpretation of the meaning: «Allaah created you weak, gave strength after that weakness, and after that strength weakness and grey hair.» So we are in a stage ourselves, and a day will come when our child ties our laces. Treat them today as you would like to be treated then: with patience, and without being laughed at. Tonight choose one chapter that suits their age, and try it for a week.",
          title_en: "Weak, then strong, then weak again",
        },
      ],
      title_nl: "Eerst zwak, dan sterk, dan weer zwak",
      title_en: "Weak, then strong, then weak again",
    },
  ],
  words_nl: 10_870,
  words_en: 11_063,
};

/**
 * As a default export the book has no fixed name outside, so an importer picks its own, and
 * renaming the local constant breaks no import. Modules are evaluated once, so importers within
 * the same module graph share this single object. The const only prevents reassigning the
 * variable: chapters, sections and strings fields are not frozen at run time, and sorting or
 * editing the array in place would show up for the other importers too. Copy it before changing
 * anything.
 */
export default book;
