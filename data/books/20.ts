/*
 * Builds one book as plain data: a run of short chapters on what shapes a child, each written in
 * Arabic, Dutch and English. Passages that come back in more than one chapter are held in
 * constants above the book, and template literals paste them in while the module loads. The
 * constants must therefore stand before the object, because reading a const ahead of its
 * declaration throws. Once loading is done the book holds finished strings, with no link back to
 * the constants. The repeats end in the last two chapters, which gather the points about home and
 * then return to the opening definition.
 */
import type { BookText } from "./types";

/** What the notes come back to in the last lessons. */
const DEFINITION = {
  ar: "الأثر هو ما يبقى في الولد بعد أن يخرجَ من المكانِ: كلمةٌ يكرِّرها، أو عادةٌ يأخذها، أو شعورٌ يحمله معه إلى البيت، حلوًا كان أو مُرًّا. وليس كلُّ ما رآه أثرًا، وليس كلُّ أثرٍ يُرى في يومه؛ فبعضه ينام سنين، ثم يستيقظ في موقفٍ يشبه الأول.",
  nl: "Een invloed is wat er in een kind achterblijft als het een plek verlaat: een woord dat het herhaalt, een gewoonte die het overneemt, een gevoel dat het mee naar huis neemt. Niet alles wat een kind ziet, blijft hangen. En niet alles wat blijft hangen, zie je meteen. Soms slaapt het jaren, en wordt het wakker als er weer zoiets gebeurt.",
  en: "An influence is what stays behind in a child when they leave a place: a word that they repeat, a habit that they take over, a feeling that they carry home. Not everything that a child sees stays. And not everything that stays is seen at once. Sometimes it sleeps for years, and wakes when something like it happens again.",
};

/**
 * Pasted whole into two chapters, the one that introduces the three questions and the one about a
 * new club or place, so an edit here changes both. Each of those chapters brings its own lead-in
 * ending in a colon, which is why the text starts straight at the first question. The Arabic
 * numbers its questions and puts a blank line between them; the Dutch and English use one line per
 * question without numerals, so order alone keeps the languages in step. A fourth question would
 * also mean changing the words for "three" in the first chapter's titles and lead-ins.
 */
const QUESTIONS = {
  ar: `١. من يكلِّمُ ولدي هنا؟ أعرفُ اسمه وصوته قبل أن أعرف المكان. فالأثر يأتي من الناس أكثر مما يأتي من الجدران، وكلمةٌ من مدرِّبٍ يحبُّه قد تغلب كلامَ أسبوعٍ كاملٍ في البيت. ومكانٌ لا يعرف فيه أحدٌ اسمه بعد شهرٍ قد أجابني.

٢. ماذا يحدث هنا حين يخطئُ طفلٌ؟ أجلسُ ربع ساعةٍ في يومٍ عاديٍّ وأنتظر أول كوبٍ ينكسر. فإن سمعتُ سخريةً أو صراخًا عرفتُ ما لا تقوله ورقة التسجيل، وإن رأيتُ من يناوله المكنسة ويساعده اطمأننت وشكرته.

٣. كيف يرجعُ ولدي من هنا؟ لا أسأله عند الباب، بل أنظر: هل يأكل؟ هل يضحك؟ هل ينام؟ هل يريد أن يعود؟ ولا أحكم من مرةٍ واحدة، إلا إذا رجع خائفًا، فعندها لا أنتظر المرة الثانية.`,
  nl: `Wie praat hier met mijn kind? Ik wil een naam en een stem kennen, en dan pas het gebouw. Van een trainer op wie het dol is, neemt een kind soms meer aan dan van ons in een hele week. Weet na een maand nog niemand hoe mijn kind heet, dan weet ik ook genoeg.
Wat gebeurt er als een kind hier iets fout doet? Ik ga er een kwartier zitten en wacht op de eerste beker die valt. Wordt er geschreeuwd of gelachen, dan weet ik wat niet op het inschrijfformulier staat. Helpt er iemand vegen, dan ben ik gerust.
Hoe komt mijn kind hier vandaan? Ik vraag niets bij de deur, maar kijk of het eet, of het lacht en of het weer wil. Eén keer zegt nog niets, behalve als het bang thuiskomt. Dan wacht ik niet op een tweede keer.`,
  en: `Who talks to my child here? I want to know a name and a voice, and only then the building. From a coach whom they adore, a child sometimes accepts more than from us in a whole week. If after a month nobody knows my child's name, that is an answer, too.
What happens when a child does something wrong here? I sit down for a quarter of an hour and wait for the first cup to fall. If there is shouting or laughing, I know what the enrolment form doesn't say. If somebody helps to sweep up, I am at ease.
How does my child come home from here? I ask nothing at the door, but see whether they eat, whether they laugh and whether they want to go again. Once doesn't say much, unless they come home frightened. Then I don't wait for a second time.`,
};

/**
 * Holds exactly two paragraphs per language, what is in my hand and what is not, and the text
 * around it counts on that: the chapter about the tired father announces "these two rules", and
 * the last chapter speaks of "the two rules" he was given. Splitting or adding a paragraph would
 * make both wrong. In the last chapter more text follows the insertion, and the template there
 * supplies the breaks itself, a blank line in Arabic and a single newline in Dutch and English. A
 * newline at the end of a value here would therefore show up as an extra gap.
 */
const HANDS = {
  ar: `١. في يدي: صوتي في الصباح، وموعد النوم، ومكان الشاشة، ومن أدعوه إلى بيتي. أختار منها واحدًا فقط هذا الأسبوع، وأتركُ الباقيَ.

٢. وليس في يدي: قلبُ ولدي، وكلامُ الناس، وما يأتي به الغد. فهذا أدعو الله فيه، ولا ألومُ نفسيَ عليه.`,
  nl: `In mijn hand: mijn stem 's ochtends, de bedtijd, de plek van het scherm, en wie ik uitnodig. Daarvan kies ik er deze week één. De rest laat ik.
Niet in mijn hand: het hart van mijn kind, wat anderen zeggen, en wat morgen brengt. Daar bid ik voor, en dat verwijt ik mezelf niet.`,
  en: `In my hand: my voice in the morning, bedtime, the place of the screen, and whom I invite. Of those I choose one this week. The rest I leave.
Not in my hand: my child's heart, what others say, and what tomorrow brings. For that I pray, and I don't blame myself for it.`,
};

/** Five points about home, which the sheet at the end gathers. */
const VOICE = "١. أولُ صوتٍ يسمعه في الصباح يرافقه طولَ النهار.";
/**
 * Serves as a complete chapter title as well as a line on the closing sheet, so it has to stay on
 * one line and make sense alone. The Arabic numeral is part of the string and is therefore seen in
 * the title too. Moving this point means changing the digit here, the order of the insertions on
 * the sheet and the order of the chapters, which now run in the same sequence. Only the Arabic is
 * shared: the Dutch and English titles and sheet lines are typed out separately and must be edited
 * by hand.
 */
const TALK = "٢. نكلِّمُه كما نحبُّ أن يكلِّم هو إخوته وأصحابه غدًا.";
/**
 * Unlike the two points before it, this one opens the body of its chapter, which has a shorter
 * Arabic title of its own, so rewording it leaves the table of titles alone. The chapter adds a
 * blank line after it and goes on with an example sentence for the dinner table. The Dutch and
 * English say the same thing in two separate wordings, a longer one that opens the chapter and a
 * shorter one on the sheet. A change of meaning here therefore has to be carried into four more
 * places.
 */
const MAKE_UP = "٣. إذا اختلفنا أمامَ الأولادِ تصالحنا أمامَهم، حتى لا يحفظوا أولَ القصة ويفوتهم آخرُها، وفي آخرِها الدرسُ.";
/**
 * The numeral belongs to the sheet's count and not to the chapter: the chapter on prayer opens
 * with "4." although no points 1 to 3 stand above it there. Removing the digit to tidy that
 * chapter would leave the sheet jumping from 3 to 5. The second sentence gives the reason for the
 * first, that what is seen daily becomes familiar, and the Dutch and English chapter openings
 * carry both halves. Their sheet lines keep only the first half, so a change to the reason touches
 * the chapter texts and not those lines.
 */
const PRAYER = "٤. نصلي كثيرًا حيث يرانا الولدُ، ولا نناديه في كلِّ مرة. فما يراه كلَّ يومٍ يألفُه، وما يألفه قلبُه يسهلُ عليه.";
/**
 * Closes the count at five, a number that the sheet's lead-in states in words in all three
 * languages, so adding or dropping a point means editing those sentences as well. The string has
 * three parts: eating together once a day, phones in another room, and asking about something seen
 * and not about a mistake. The Dutch and English chapter openings keep all three, while their
 * sheet lines stop after the phones. The chapter follows it with a blank line and a story at the
 * table, so the value needs no line break of its own.
 */
const TABLE =
  "٥. نأكل معًا مرّةً في اليوم ولو خبزًا وجبنًا، والهواتف في غرفةٍ أخرى، ونسأل كلَّ واحدٍ عن شيءٍ رآه، لا عن شيءٍ أخطأ فيه.";

/**
 * Here title and content are the Arabic, and the _nl and _en keys beside them hold the other
 * languages. Arabic paragraphs are parted by a blank line, Dutch and English ones by a single
 * newline, so new text must follow the habit of its own language. The renderings are free and
 * don't match line by line, so paragraphs can't be paired by position. Spoken words use curly
 * quotes, which can stand inside double-quoted titles; a raw backtick would end a content string.
 * The two word totals at the bottom are typed numbers, so editing text doesn't move them.
 */
const book: BookText = {
  chapters: [
    {
      title: "مقدمة",
      sections: [
        {
          content: `المعلِّم: قرأتُ ما كتبتم عن الأسبوع الماضي. كنتُ قد طلبتُ أن تكتبوا أين كان الولدُ كلَّ يوم، ومن كان معه، ومتى رجع.

كتب أكثرُكم البيتَ والمدرسة، ثم توقَّف القلم. وبقيت في كلِّ يومٍ ساعاتٌ لا يعرف أحدٌ منا أين ذهبت [وأكثرُها أمام الشاشة].

ماذا يبقى في الولد بعد أن يخرج من المكان؟

سكتنا قليلًا. ثم قال أبٌ إن ابنه يرجع من بيت جدِّه وهو يحبُّ الشاي بالنعناع، ويكره أن يخسر في اللعب.

وقالت أمٌّ إن بنتها صارت تقول «عادي» في كلِّ شيء، ولا أحد في البيت يقولها.

وقال ثالثٌ إن ولده يخفض صوته كلما دخل المسجد، وما طلب منه أحدٌ ذلك قط.

كتب المعلِّم الثلاثة على اللوح، ولم يضع عند واحدٍ منها علامةَ صوابٍ أو خطأ.

المعلِّم: هذا ما نسمِّيه الأثر. شيءٌ يبقى في الولد بعد أن يترك المكان — كلمةٌ أو عادةٌ أو خوفٌ أو محبة — وقد لا يراه أحدٌ إلا بعد حين.

طالب: ولدي في التاسعة، ويتكلَّم بكلام الألعاب. إذا وقع كوبٌ قال «Game over»، وإذا أكل خضاره قال «Level up».

ويريد على كلِّ رسمةٍ «Like». وسأل جدَّته وهي تحكي له قصةً أين زرُّ «Skip»، ثم سأل إن كانت هي «Live».

ضحكنا، ولم يضحك الأب. قال إنه يخاف أن تكون الشاشةُ هي التي تربِّي ابنه، وهو جالسٌ بجانبه.

المعلِّم: ومن كان بجانبه حين قالها أولَ مرة؟

طالب: أنا. كنتُ في الغرفة نفسِها، وكان في يدي هاتفي.

قال المعلِّم إن هذا جوابٌ شجاع. فالولد يأخذ لغتَه ممن يكلِّمه أكثر، وإذا سكتنا كلَّمه غيرُنا.

وقال إن البيئة ليست عدوًّا نقف له على الباب. هي ماءٌ يسبح فيه الولد، فننظر أهو نظيف، ونعلِّمه السباحة.

ثم قرأ قولَ الله تعالى: ﴿وَٱللَّهُ أَخۡرَجَكُم مِّنۢ بُطُونِ أُمَّهَٰتِكُمۡ لَا تَعۡلَمُونَ شَيۡـࣰٔا وَجَعَلَ لَكُمُ ٱلسَّمۡعَ وَٱلۡأَبۡصَٰرَ وَٱلۡأَفۡـِٔدَةَ﴾ [سورة النحل: ٧٨].

فالولد يخرج إلى الدنيا لا يعلم شيئًا، ومعه سمعٌ وبصرٌ وقلب. ومن هذه الأبواب الثلاثة يدخل إليه كلُّ مكان.

لكنَّ في الولد شيئًا قبل كلِّ مكان، وهو الفطرة. قال النبيُّ صلى الله عليه وسلم: «كُلُّ مَوْلُودٍ يُولَدُ عَلَى الْفِطْرَةِ» (رواه البخاري).

فلسنا نكتب على ورقةٍ بيضاء، ولسنا وحدنا من يكتب [وفي هذا راحةٌ لمن ظنَّ أن كلَّ شيءٍ عليه].

واتَّفقنا على سبع بيئات: الأسرة، والأقارب، والإعلام، والمدرسة، والمسجد، والأصحاب، والشارع.

وطلب المعلِّم أن نكتب تحت كلِّ واحدةٍ ما رأيناه بأعيننا، لا ما سمعناه عن أولاد الناس.

وقال: لا تكتبوا العيوبَ وحدَها. فمن لم ير الخيرَ الذي حول ولده لم يعرف كيف يزيده.`,
          content_nl: `De leraar: ik heb gelezen wat jullie over vorige week schreven. Ik had gevraagd waar je kind elke dag was, met wie, en wanneer het thuiskwam.
De meesten schreven “thuis” en “school”, en daarna viel de pen stil. Van elke dag bleven er uren over waarvan niemand wist waar ze waren gebleven [meestal voor een scherm].
Wat blijft er in een kind achter als het een plek weer verlaat?
Het was even stil. Toen zei een vader dat zijn zoon bij opa vandaan komt met een voorliefde voor muntthee, en met een hekel aan verliezen.
Een moeder vertelde dat haar dochter alles “normaal” noemt, terwijl niemand thuis dat zegt.
En een derde merkte dat zijn zoon zachter gaat praten zodra hij de moskee binnenkomt. Niemand had hem dat ooit gevraagd.
De leraar schreef ze alle drie op het bord, en zette nergens goed of fout bij.
De leraar: dit noemen we een invloed. Er blijft iets in een kind achter als het een plek verlaat — een woord, een gewoonte, angst of liefde — en soms zie je dat pas veel later.
Een deelnemer: mijn zoon is negen en praat in speltaal. Valt er een beker, dan roept hij “Game over”. Heeft hij zijn groente op, dan is het “Level up”.
Op elke tekening wil hij een “Like”. En toen oma een verhaal vertelde, vroeg hij waar de knop “Skip” zat, en of zij eigenlijk “Live” was.
Wij lachten, de vader niet. Hij was bang dat het scherm zijn zoon opvoedde, terwijl hij er zelf naast zat.
De leraar: en wie zat er naast hem toen hij het voor het eerst zei?
Een deelnemer: ik. Ik was in dezelfde kamer, met mijn telefoon in mijn hand.
De leraar noemde dat een moedig antwoord. Een kind leert praten van wie het meest met hem praat, en als wij zwijgen, doet een ander het.
Een omgeving is geen vijand die je bij de deur tegenhoudt, zei hij. Zij is het water waarin je kind zwemt: kijk of het schoon is, en leer je kind zwemmen.
Toen las hij voor wat Allaah zegt: «وَٱللَّهُ أَخۡرَجَكُم مِّنۢ بُطُونِ أُمَّهَٰتِكُمۡ لَا تَعۡلَمُونَ شَيۡـࣰٔا وَجَعَلَ لَكُمُ ٱلسَّمۡعَ وَٱلۡأَبۡصَٰرَ وَٱلۡأَفۡـِٔدَةَ», interpretatie van de betekenis: «Allaah bracht jullie uit de buik van jullie moeder toen jullie nog niets wisten, en Hij gaf jullie gehoor, ogen en een hart.» (an-Nahl: 78)
Een kind komt dus ter wereld zonder iets te weten, maar mét oren, ogen en een hart. Door die drie deuren komt elke plek bij hem binnen.
Toch is er iets in een kind dat er eerder was dan elke plek: de fitrah (de aangeboren aanleg). De Profeet ﷺ zei: «كُلُّ مَوْلُودٍ يُولَدُ عَلَى الْفِطْرَةِ», interpretatie van de betekenis: «Elk kind wordt geboren met de fitrah.» (al-Boechaarie)
Wij schrijven dus niet op een leeg vel, en wij zijn niet de enigen die schrijven [dat is een troost voor wie dacht dat alles van hem afhangt].
We werden het eens over zeven omgevingen: het gezin, de familie, de media, de school, de moskee, de vrienden en de straat.
De leraar vroeg ons om bij elke omgeving te schrijven wat we zelf hadden gezien, en niet wat we over andermans kinderen hadden gehoord.
En schrijf niet alleen op wat er mis is, zei hij. Wie het goede rond zijn kind niet ziet, weet ook niet hoe hij er meer van kan maken.
De zeven omgevingen, met wat wij er zelf in zagen
Het gezin
Hoe wij 's ochtends klinken, neemt een kind mee de deur uit.
Een kind hoort ons praten als wij denken dat het speelt.
Wie thuis wordt geknuffeld, troost later ook een ander.
Het ziet of wij bidden als we moe zijn.
Het leert ruziemaken van ons, en ook hoe je het weer goedmaakt.
Om een grapje over zijn uiterlijk lacht het mee, en het onthoudt het.
Wie mag helpen, voelt zich nodig.
Geldzorgen merkt een kind ook als niemand erover praat.
Van een broer of zus leert het delen, wachten en verliezen.
Wat wij beloven en vergeten, vergeet het kind niet.
Naar een huis waar gelachen wordt, kom je graag terug.
De familie
Door opa's verhalen weet een kind waar het vandaan komt.
Bij oma mag soms wat thuis niet mag, en dat weet het precies.
Een tante hoort soms wat een moeder niet te horen krijgt.
Neven en nichten worden met elkaar vergeleken, en daar wordt niemand beter van.
Een kind merkt wie er met het feest gebeld wordt, en wie niet.
Wat wij na een bezoek zeggen, onthoudt het langer dan het bezoek.
Bij een zieke oom ziet het hoe je voor iemand zorgt.
Familie ver weg is voor een kind een stem aan de telefoon.
Wie niemand hoeft te kussen, leert dat zijn lichaam van hemzelf is.
De media
Een telefoon op tafel wint het van het gesprek.
Na een uur snelle filmpjes lijkt een boek traag.
Een held op het scherm doet voor wat je met boosheid doet.
Van reclame leert een kind dat het iets mist.
Het ziet huizen waar nooit afwas staat, en kijkt dan naar dat van ons.
Wie in bed nog kijkt, slaapt slecht en is de volgende dag sneller boos.
Een goede film geeft een week lang iets om over te praten.
Onze kleuter kent een soerah die zij alleen in de auto had gehoord.
Samen een stad bouwen in een spel is ook samenwerken.
Een vreemde in een spel klinkt al snel als een vriend.
Beelden van oorlog komen binnen zonder uitleg.
Woorden uit een liedje zijn 's avonds woorden aan tafel.
Een foto die eenmaal rondgaat, krijg je niet meer terug.
Wie alles kan opzoeken, moet nog leren wie hij gelooft.
De school
Eén juf die in je gelooft, werkt jaren door.
Op het plein gelden andere regels dan in de klas.
Een kind leert er wachten tot het aan de beurt is.
Een cijfer voelt al snel als een oordeel.
Er komen vragen mee naar huis die wij nooit hadden.
Het ziet dat anderen anders eten, vieren en bidden.
Wie wordt uitgelachen, heeft 's avonds buikpijn.
Wie meelacht, schaamt zich soms later.
De taal van school wordt de taal waarin een kind denkt.
Een hoekje om te bidden zegt: jij hoort hier ook.
Op een schoolfeest merkt het voor het eerst dat het ergens niet aan meedoet.
Van een bonenplantje op de vensterbank leert het geduld.
Na te veel huiswerk blijft er geen tijd over om te spelen.
Aan de groet van de conciërge merkt een kind of het welkom is.
De moskee
Het eerste gezicht bij de deur beslist of een kind terug wil.
In de rij staat het naast een arts en naast een buschauffeur.
Het ontdekt dat stilte prettig kan zijn.
Eén boze blik gaat langer mee dan tien lessen.
Bij een leraar die glimlacht, wordt de Qur'aan een vriend.
Wie de schoenen recht mag zetten, hoort erbij.
Meisjes zien meteen of er op hen gerekend is.
Na het gebed vraagt iemand hoe het met je gaat.
Een avond in Ramadan waarop het laat mocht opblijven, vergeet een kind nooit.
De vrienden
Een kind praat zoals zijn vrienden praten.
Het durft meer als er iemand kijkt, en dat is niet altijd goed.
Met een vriend die ook bidt, is bidden gewoon.
Wie nooit gevraagd wordt, gaat denken dat het aan hem ligt.
Van een vriend leer je winnen zonder op te scheppen.
Een geheim maakt vrienden, en soms drukt het zwaar.
Schoenen, tassen en telefoons worden met elkaar vergeleken.
Met één goede vriend kom je een slechte dag wel door.
Het eerste “nee” tegen een vriend is het moeilijkst.
Bij een ander thuis ziet een kind dat het ook anders kan.
Roddelen begint met “niet doorvertellen, hoor”.
Een vriend die verhuist, is een echt verlies.
Oudere vrienden openen deuren, goede en slechte.
Wie een ruzie bijlegt, ontdekt dat vriendschap tegen een stootje kan.
De straat
Door een buurvrouw die groet, voelt de straat veilig.
Een kind ziet hoe mensen langs een dakloze lopen, en hoe wij dat doen.
Schelden hoort het er eerder dan wij denken.
Bij het oversteken leert het vooruitkijken.
Tussen het afval gooit iedereen zijn afval neer.
In de winkel ziet het wat wij doen als we te veel wisselgeld krijgen.
In een boom ontdekt het hoe hoog het durft.
Op een veldje maken kinderen hun eigen regels, en houden ze zich er nog aan ook.
Sommige plekken zijn in het donker niet goed, en dat mag je gewoon zeggen.
De vuilnisman die toetert, is een week lang een held.
Na een scheldwoord naar mama's hoofddoek heeft een kind vragen, ook als het niets zegt.
Wie een kat water geeft, leert zorgen voor wat zwakker is.
De weg naar de moskee kennen de voeten op den duur vanzelf.
=====================================================================
Ingeleverd op 12 november 2024
Opdracht: kijk een week lang naar twee omgevingen, en schrijf op wat je zag en wat je deed
De omgevingen en hun invloeden
Het gezin
Hoe wij 's ochtends klinken, neemt een kind mee de deur uit.
Maandag riep ik drie keer “schiet op”, en op de fiets riep hij het tegen zijn zusje.
Dinsdag zei ik het één keer, rustig, en we waren maar twee minuten later.
Een kind hoort ons praten als wij denken dat het speelt.
Ik vertelde mijn zus aan de telefoon dat hij zo verlegen is.
's Avonds zei hij: “Ik durf dat niet, ik ben verlegen.”
Nu vertel ik haar wat hij die dag wél durfde, en ik weet dat hij meeluistert.
Wie mag helpen, voelt zich nodig.
Hij dekte de tafel met een lepel te weinig, en wij zeiden er niets van.
Hij zag het zelf, haalde er een en keek trots rond.
Het ziet of wij bidden als we moe zijn.
Woensdag viel mijn man bijna om van de slaap, en toch bad hij 3ishaa'.
Onze dochter legde haar knuffel naast hem op het kleed.
Wat wij beloven en vergeten, vergeet het kind niet.
Ik had zwemmen beloofd en wist er niets meer van, hij wel.
Zaterdag gingen we alsnog, en ik zei dat het me speet.
De school
Op het plein gelden andere regels dan in de klas.
Ik was een kwartier te vroeg en keek door het hek.
Hij speelde niet met de vriend over wie hij altijd vertelt.
Hij speelde met een jongen die nog bijna geen Nederlands spreekt.
Samen bouwden ze een dam van zand, zonder één woord.
Eén juf die in je gelooft, werkt jaren door.
Ik bedankte haar voor een briefje in zijn tas.
Zij zei dat ouders meestal pas komen als er iets mis is.
Een cijfer voelt al snel als een oordeel.
Zijn rekentoets zat als een prop onder in zijn tas.
We streken het blaadje glad en zochten eerst de sommen die goed waren.
Het waren er elf, en dat had hij zelf niet gezien.
Er komen vragen mee naar huis die wij nooit hadden.
Donderdag vroeg hij waarom er over dinosaurussen niets in de Qur'aan staat.
Ik zei dat ik erover na moest denken, en dat vond hij een goed antwoord.
Wie wordt uitgelachen, heeft 's avonds buikpijn.
Onze dochter had twee avonden buikpijn voordat ze vertelde waarom.
Iemand had haar brood met olijven vies genoemd.
Vrijdag nam ze er een extra mee, en een meisje wilde proeven.
Eén ding begreep ik niet, en dat neem ik mee naar de volgende les.
Twee omgevingen waren genoeg voor één week.`,
          title_nl: "De omgevingen waarin een kind groeit",
          content_en: `The teacher: I have read what you wrote about last week. I had asked where your child was each day, with whom, and when they came home.
Most of you wrote “home” and “school”, and then the pen stopped. Of every day there were hours left over, and nobody knew where they had gone [mostly in front of a screen].
What stays behind in a child when they leave a place?
It was quiet for a moment. Then a father said that his son comes back from his grandfather's with a taste for mint tea, and hating to lose.
A mother told us that her daughter calls everything “normal”, though nobody at home says that.
And a third had noticed that his son lowers his voice as soon as he enters the mosque. Nobody had ever asked him to.
The teacher wrote all three on the board, and put neither right nor wrong beside them.
The teacher: this is what we call an influence. Something stays behind in a child when they leave a place — a word, a habit, a fear or a love — and sometimes you only see it much later.
A participant: my son is nine and talks like his games. When a cup falls, he shouts “Game over”. When he has finished his vegetables, it is “Level up”.
He wants a “Like” on every drawing. And when his grandmother told him a story, he asked where the “Skip” button was, and whether she was actually “Live”.
We laughed, but the father didn't. He was afraid that the screen was bringing up his son, while he himself sat next to him.
The teacher: and who sat next to him when he said it for the first time?
A participant: I did. I was in the same room, with my phone in my hand.
The teacher called that a brave answer. A child learns to talk from whoever talks to them most, and if we are silent, somebody else will do it.
Surroundings aren't an enemy that you stop at the door, he said. They are the water in which your child swims: see whether it is clean, and teach your child to swim.
Then he read what Allaah says: «وَٱللَّهُ أَخۡرَجَكُم مِّنۢ بُطُونِ أُمَّهَٰتِكُمۡ لَا تَعۡلَمُونَ شَيۡـࣰٔا وَجَعَلَ لَكُمُ ٱلسَّمۡعَ وَٱلۡأَبۡصَٰرَ وَٱلۡأَفۡـِٔدَةَ», interpretation of the meaning: «Allaah brought you out of your mothers' wombs when you knew nothing, and He gave you hearing, eyes and hearts.» (an-Nahl: 78)
So a child comes into the world knowing nothing, but with ears, eyes and a heart. Through those three doors every place comes in.
Yet there is something in a child that was there before any place: the fitrah (the nature they are born with). The Prophet ﷺ said: «كُلُّ مَوْلُودٍ يُولَدُ عَلَى الْفِطْرَةِ», interpretation of the meaning: «Every child is born with the fitrah.» (al-Boechaarie)
So we aren't writing on a blank sheet, and we aren't the only ones who write [a comfort for whoever thought that everything depends on them].
We agreed on seven surroundings: the family at home, the relatives, the media, the school, the mosque, the friends and the street.
The teacher asked us to write under each what we had seen ourselves, and not what we had heard about other people's children.
And don't write down only what is wrong, he said. Whoever doesn't see the good around their child doesn't know how to make more of it either.
The seven surroundings, with what we saw in them ourselves
The family at home
The way we sound in the morning goes out of the door with a child.
A child hears us talk when we think that they are playing.
Whoever is hugged at home will comfort others later.
They see whether we pray when we are tired.
They learn quarrelling from us, and also how to make up.
At a joke about their looks they laugh along, and they remember it.
Whoever may help feels needed.
A child notices money worries even when nobody speaks of them.
From a brother or sister they learn to share, to wait and to lose.
What we promise and forget, the child doesn't forget.
To a house with laughter in it you like to come back.
The relatives
Through grandfather's stories a child knows where they come from.
At grandmother's some things are allowed that aren't at home, and they know exactly which.
An aunt is sometimes told what a mother isn't.
Cousins are compared with each other, and nobody is the better for it.
A child notices who gets a call on the day of the feast, and who doesn't.
What we say after a visit they remember longer than the visit.
With an uncle who is ill they see how you care for somebody.
To a child, family far away is a voice on the telephone.
Whoever doesn't have to kiss anybody learns that their body is their own.
The media
A phone on the table beats the conversation.
After an hour of quick clips a book seems slow.
A hero on the screen shows what you do with anger.
From advertising a child learns that something is missing.
They see houses without any washing-up, and then look at ours.
Whoever still watches in bed sleeps badly, and is cross sooner the next day.
A good film gives a week of things to talk about.
Our four-year-old knows a surah that she had only heard in the car.
Building a city together in a game is working together, too.
A stranger in a game soon sounds like a friend.
Pictures of war come in without an explanation.
Words from a song are words at the table by evening.
A photo that once goes round can't be called back.
Whoever can look up everything still has to learn whom to believe.
The school
One teacher who believes in you works on for years.
In the playground there are other rules than in the classroom.
A child learns there to wait for their turn.
A mark soon feels like a verdict.
Questions come home that we never had.
They see that others eat, celebrate and pray in other ways.
Whoever is laughed at has a stomach ache in the evening.
Whoever laughs along is sometimes ashamed later.
The language of school becomes the language in which a child thinks.
A corner to pray in says: you belong here, too.
At a school party they notice for the first time that there is something they don't join in.
From a bean plant on the windowsill they learn patience.
After too much homework there is no time left to play.
By the caretaker's greeting a child can tell whether they are welcome.
The mosque
The first face at the door decides whether a child wants to come back.
In the row they stand beside a doctor and beside a bus driver.
They discover that silence can be pleasant.
One angry look lasts longer than ten lessons.
With a teacher who smiles, the Qur'aan becomes a friend.
Whoever may put the shoes straight belongs there.
Girls see at once whether they were expected.
After the prayer somebody asks how you are.
A night in Ramadan when they were allowed to stay up late is never forgotten.
The friends
A child talks as their friends talk.
They dare more when somebody is watching, and that isn't always good.
With a friend who prays too, praying is normal.
Whoever is never asked begins to think that it is their own fault.
From a friend you learn to win without boasting.
A secret makes friends, and sometimes it weighs heavily.
Shoes, bags and phones are compared with each other.
With one good friend you get through a bad day.
The first “no” to a friend is the hardest.
In another home a child sees that things can be done differently.
Gossip begins with “don't tell anybody”.
A friend who moves away is a real loss.
Older friends open doors, good ones and bad ones.
Whoever settles a quarrel discovers that friendship can take a knock.
The street
Through a neighbour who greets you, the street feels safe.
A child sees how people walk past somebody without a home, and how we do it.
They hear swearing there sooner than we think.
In crossing the road they learn to look ahead.
Among litter everybody drops their litter.
In the shop they see what we do when we get too much change.
In a tree they discover how high they dare to go.
On a patch of grass children make their own rules, and keep them, too.
Some places aren't good in the dark, and you may simply say so.
The dustman who sounds his horn is a hero for a week.
After a swear word at mum's headscarf a child has questions, even if they say nothing.
Whoever gives a cat water learns to care for what is weaker.
In time the feet know the way to the mosque by themselves.
=====================================================================
Handed in on 12 November 2024
Task: watch two surroundings for a week, and write down what you saw and what you did
The surroundings and their influences
The family at home
The way we sound in the morning goes out of the door with a child.
On Monday I called “hurry up” three times, and on his bicycle he called it to his little sister.
On Tuesday I said it once, calmly, and we were only two minutes later.
A child hears us talk when we think that they are playing.
I told my sister on the telephone that he is so shy.
In the evening he said: “I don't dare to do that, I am shy.”
Now I tell her what he did dare to do that day, and I know that he is listening.
Whoever may help feels needed.
He laid the table with one spoon too few, and we said nothing.
He saw it himself, fetched one and looked round proudly.
They see whether we pray when we are tired.
On Wednesday my husband was nearly falling over with sleep, and still he prayed 3ishaa'.
Our daughter put her soft toy beside him on the mat.
What we promise and forget, the child doesn't forget.
I had promised to go swimming and had forgotten all about it, but he hadn't.
On Saturday we went after all, and I said that I was sorry.
The school
In the playground there are other rules than in the classroom.
I was a quarter of an hour early and looked through the fence.
He wasn't playing with the friend he always talks about.
He was playing with a boy who hardly speaks our language yet.
Together they built a dam of sand, without a single word.
One teacher who believes in you works on for years.
I thanked her for a note in his bag.
She said that parents mostly come only when something is wrong.
A mark soon feels like a verdict.
His maths test was crumpled into a ball at the bottom of his bag.
We smoothed the paper out, and first looked for the sums that were right.
There were eleven, and he hadn't seen that himself.
Questions come home that we never had.
On Thursday he asked why the Qur'aan says nothing about dinosaurs.
I said that I had to think about it, and he thought that a good answer.
Whoever is laughed at has a stomach ache in the evening.
Our daughter had a stomach ache for two evenings before she told us why.
Somebody had called her bread with olives disgusting.
On Friday she took an extra piece along, and a girl wanted to taste it.
One thing I didn't understand, and I am taking it to the next lesson.
Two surroundings were enough for one week.`,
          title_en: "The surroundings in which a child grows",
        },
      ],
      title_nl: "Zeven plekken waar een kind groot wordt",
      title_en: "Seven places where a child grows up",
    },
    {
      title: "ما الأثر؟",
      sections: [
        {
          content: `${DEFINITION.ar}

مثاله طفلٌ سمع في بيت جاره «من فضلك»، فصار يقولها لأمِّه. مكانٌ جلس فيه ساعة، وكلمةٌ بقيت معه.

فاسأل الليلة: أيُّ كلمةٍ جديدةٍ يقولها ولدي هذا الشهر، ومن أين جاءت؟ ولا تصحِّحها الآن. اعرف أولًا من أيِّ بابٍ دخلت.`,
          content_nl: `${DEFINITION.nl}
Een jongen hoorde bij de buren “alsjeblieft” en zei het daarna ook tegen zijn moeder. Hij was er een uurtje, en het woord bleef.
Vraag je vanavond eens af welk nieuw woord je kind deze maand zegt, en waar het vandaan komt. Verbeter het nog niet. Zoek eerst de deur waardoor het binnenkwam.`,
          content_en: `${DEFINITION.en}
A boy heard “please” at the neighbours', and then said it to his mother, too. He was there for an hour, and the word stayed.
Ask yourself tonight which new word your child says this month, and where it comes from. Don't correct it yet. First find the door by which it came in.`,
        },
      ],
      title_nl: "Wat is een invloed?",
      title_en: "What is an influence?",
    },
    {
      title: "ثلاثة أسئلة لكل مكان.",
      sections: [
        {
          content: `لا يستطيع أحدٌ أن يراقب سبعَ بيئات. ولكننا نستطيع أن نسأل عن كلِّ واحدةٍ ثلاثة أسئلة:

${QUESTIONS.ar}`,
          content_nl: `Zeven omgevingen in de gaten houden kan niemand. Drie vragen stellen over elke plek kan wel:
${QUESTIONS.nl}`,
          content_en: `Nobody can keep an eye on seven surroundings. But you can ask three questions about each place:
${QUESTIONS.en}`,
        },
      ],
      title_nl: "Drie vragen voor elke plek",
      title_en: "Three questions for every place",
    },
    {
      title: "نرسم أسبوع الولد.",
      sections: [
        {
          content: `خذ ورقة، وارسم فيها سبعةَ مربعات: البيت والأقارب والإعلام والمدرسة والمسجد والأصحاب والشارع. واكتب في كلِّ مربعٍ ساعاتِ الأسبوع الماضي، ولو بالتقريب.

ثم انظر إلى مربعين فقط: الذي كان أكبرَ مما ظننت، والذي كان فارغًا. من هذين يبدأ عملك، والباقي ينتظر.`,
          content_nl: `Pak een vel papier en teken zeven vakken: thuis, familie, media, school, moskee, vrienden en straat. Schrijf in elk vak de uren van vorige week. Ongeveer is goed genoeg.
Kijk dan naar twee vakken: het vak dat groter is dan je dacht, en het vak dat leeg bleef. Daar begin je. De rest kan wachten.`,
          content_en: `Take a sheet of paper and draw seven boxes: home, relatives, media, school, mosque, friends and street. Write last week's hours in each box. A guess is good enough.
Then look at two boxes: the one that is larger than you thought, and the one that stayed empty. That is where you begin. The rest can wait.`,
        },
      ],
      title_nl: "Teken de week van je kind",
      title_en: "Draw your child's week",
    },
    {
      title: "دقيقة واحدة قد تغلب يومًا.",
      sections: [
        {
          content: `كان لأخٍ صغيرٍ لأنسٍ طائرٌ يلعب به، فكان النبيُّ صلى الله عليه وسلم يقول له: «يَا أَبَا عُمَيْرٍ مَا فَعَلَ النُّغَيْرُ» (رواه البخاري). سؤالٌ قصيرٌ عن طائر، وما زال الناس يروونه.

فإن كان ولدك في المدرسة ستَّ ساعات، وعندك أنت ربعُ ساعةٍ فقط، فاسأله فيها عن شيءٍ يحبُّه هو.`,
          content_nl: `Het broertje van Anas had een vogeltje waar hij mee speelde. De Profeet ﷺ vroeg dan aan hem: «يَا أَبَا عُمَيْرٍ مَا فَعَلَ النُّغَيْرُ», interpretatie van de betekenis: «Aboe 3Oemayr, hoe gaat het met het vogeltje?» (al-Boechaarie) Een korte vraag over een vogel, en er wordt nog steeds over verteld.
Is je kind zes uur op school, en heb jij maar een kwartier? Vraag dan naar iets waar je kind van houdt.`,
          content_en: `Anas' little brother had a small bird that he played with. The Prophet ﷺ used to ask him: «يَا أَبَا عُمَيْرٍ مَا فَعَلَ النُّغَيْرُ», interpretation of the meaning: «Aboe 3Oemayr, how is the little bird?» (al-Boechaarie) A short question about a bird, and people still tell of it.
Is your child at school for six hours, and do you have only a quarter of an hour? Then ask about something that your child loves.`,
        },
      ],
      title_nl: "Eén minuut kan een dag verslaan",
      title_en: "One minute can outweigh a day",
    },
    {
      title: "يد واحدة حانية تكفي للبداية.",
      sections: [
        {
          content: `دخل موسى عليه السلام وهو رضيعٌ بيتَ أظلمِ الناس. وكانت في ذلك البيت امرأةٌ قالت: ﴿قُرَّتُ عَيۡنࣲ لِّي وَلَكَۖ لَا تَقۡتُلُوهُ﴾ [سورة القصص: ٩].

فإن اضطُرَّ ولدك إلى مكانٍ لا تختاره أنت، فلا تبدأ بلعن المكان. ابحث فيه عن إنسانٍ واحدٍ يحبُّه: معلمة، أو حارس، أو جار. واعرف اسمه واشكره.`,
          content_nl: `Moesaa (vrede zij met hem) kwam als baby terecht in het huis van de grootste tiran. En juist daar was een vrouw die zei: «قُرَّتُ عَيۡنࣲ لِّي وَلَكَۖ لَا تَقۡتُلُوهُ», interpretatie van de betekenis: «Een vreugde voor het oog, voor mij en voor jou. Dood hem niet.» (al-Qasas: 9)
Moet je kind ergens zijn waar jij niet voor zou kiezen? Begin dan niet met mopperen op die plek. Zoek er één mens die om je kind geeft: een juf, een conciërge, een buurman. Leer de naam, en zeg dank je wel.`,
          content_en: `Moesaa (peace be upon him) came as a baby into the house of the greatest tyrant. And in that very house was a woman who said: «قُرَّتُ عَيۡنࣲ لِّي وَلَكَۖ لَا تَقۡتُلُوهُ», interpretation of the meaning: «A joy to the eye, for me and for you. Don't kill him.» (al-Qasas: 9)
Does your child have to be in a place that you wouldn't choose? Then don't begin by grumbling about it. Look there for one person who cares for your child: a teacher, a caretaker, a neighbour. Learn the name, and say thank you.`,
        },
      ],
      title_nl: "Eén warme hand is een begin",
      title_en: "One warm hand is a beginning",
    },
    {
      title: "ليس كل ما في الولد من صنع أبويه.",
      sections: [
        {
          content: `كان نوحٌ عليه السلام نبيًّا وأبًا. نادى ابنه: ﴿يَٰبُنَيَّ ٱرۡكَب مَّعَنَا﴾ [سورة هود: ٤٢]، فلم يركب ابنه معه.

فإذا اختار ولدك غير ما علَّمته، فلا تقل: فشلت. قل: ماذا بقي في يدي؟ ونوحٌ ناداه بكلمة «يا بُنَيَّ» إلى آخر لحظة. فليبق اسمُ ولدك عندك حلوًا، وليبق الباب مفتوحًا.`,
          content_nl: `Noeh (vrede zij met hem) was een profeet en een vader. Hij riep naar zijn zoon: «يَٰبُنَيَّ ٱرۡكَب مَّعَنَا», interpretatie van de betekenis: «Mijn jongen, kom bij ons aan boord.» (Hoed: 42) Zijn zoon kwam niet.
Kiest je kind iets anders dan wat jij het leerde, zeg dan niet dat je gefaald hebt. Vraag je af wat je nog kunt doen. Noeh zei tot het laatst “mijn jongen”. Blijf je kind dus lief bij de naam noemen, en houd de deur open.`,
          content_en: `Noeh (peace be upon him) was a prophet and a father. He called to his son: «يَٰبُنَيَّ ٱرۡكَب مَّعَنَا», interpretation of the meaning: «My dear son, come aboard with us.» (Hoed: 42) His son didn't come.
If your child chooses something other than what you taught, don't say that you have failed. Ask what you can still do. To the last, Noeh said “my dear son”. So keep your child's name sweet on your tongue, and the door open.`,
        },
      ],
      title_nl: "Niet alles aan je kind komt van jou",
      title_en: "Not everything in your child comes from you",
    },
    {
      title: "أحيانًا يتغير المكان قبل الولد.",
      sections: [
        {
          content: `رجلٌ عظُمت ذنوبه ثم أراد أن يتوب، فدلَّه عالمٌ على أرضٍ أخرى وقال: «فَإِنَّ بِهَا أُنَاسًا يَعْبُدُونَ اللَّهَ» (رواه مسلم). لم يقل له: كن أقوى. قال له: اذهب إلى من يعينك.

فإذا كان ولدك يرجع كلَّ مرةٍ من المكان نفسِه بالمشكلة نفسِها، فقد لا ينفعه وعظٌ جديد. جرِّب ناديًا آخر، أو مقعدًا آخر في الصف، أو طريقًا آخر إلى البيت.`,
          content_nl: `Een man met heel veel zonden wilde zijn leven beteren. Een geleerde wees hem een ander land, en zei: «فَإِنَّ بِهَا أُنَاسًا يَعْبُدُونَ اللَّهَ», interpretatie van de betekenis: «Daar wonen mensen die Allaah aanbidden.» (Moeslim) Hij zei niet dat de man sterker moest zijn. Hij stuurde hem naar mensen die hem zouden helpen.
Komt je kind steeds van dezelfde plek thuis met hetzelfde probleem? Dan helpt nog een gesprek misschien niet. Probeer een andere club, een andere plaats in de klas of een andere weg naar huis.`,
          content_en: `A man with very many sins wanted to mend his life. A scholar pointed him to another land and said: «فَإِنَّ بِهَا أُنَاسًا يَعْبُدُونَ اللَّهَ», interpretation of the meaning: «There are people there who worship Allaah.» (Moeslim) He didn't tell the man to be stronger. He sent him to people who would help him.
Does your child keep coming home from the same place with the same trouble? Then one more talk may not help. Try another club, another seat in the classroom or another way home.`,
        },
      ],
      title_nl: "Soms moet de plek veranderen",
      title_en: "Sometimes the place has to change",
    },
    {
      title: "ما في يدي وما ليس في يدي.",
      sections: [
        {
          content: `قال أحدنا: تعبتُ، فكلُّ شيءٍ يؤثِّر في ولدي. فطلب منه المعلِّم أن يقسم الورقة نصفين، وأملى عليه:

${HANDS.ar}`,
          content_nl: `“Ik ben moe”, zei een vader, “want álles heeft invloed op mijn kind.” De leraar liet hem een streep midden over zijn blaadje trekken en gaf hem deze twee regels:
${HANDS.nl}`,
          content_en: `“I am tired,” a father said, “for everything has an influence on my child.” The teacher had him draw a line down the middle of his sheet, and gave him these two rules:
${HANDS.en}`,
        },
      ],
      title_nl: "Wat ik kan doen, en wat niet",
      title_en: "What I can do, and what I can't",
    },
    {
      title: VOICE,
      sections: [
        {
          content: `جرِّب غدًا أن توقظه باسمه ويدُك على كتفه، قبل أن تقول «تأخَّرنا». وإن تأخَّرتم حقًّا فقل الوقت مرةً واحدة، بصوتٍ عاديّ.

ومما أوصى به لقمان ابنه: ﴿وَٱغۡضُضۡ مِن صَوۡتِكَ﴾ [سورة لقمان: ١٩]. والوصية للابن، ويبدأ بها الأب.`,
          content_nl: `Maak je kind morgen wakker met zijn naam en een hand op zijn schouder, en zeg dan pas hoe laat het is. Zijn jullie echt laat, zeg het dan één keer, met je gewone stem.
Loeqmaan gaf zijn zoon deze raad: «وَٱغۡضُضۡ مِن صَوۡتِكَ», interpretatie van de betekenis: «Demp je stem.» (Loeqmaan: 19) De raad is voor de zoon, en de vader doet hem voor.`,
          content_en: `Tomorrow, wake your child with their name and a hand on their shoulder, and only then say what time it is. If you really are late, say so once, in your ordinary voice.
Loeqmaan gave his son this advice: «وَٱغۡضُضۡ مِن صَوۡتِكَ», interpretation of the meaning: «Lower your voice.» (Loeqmaan: 19) The advice is for the son, and the father goes first.`,
        },
      ],
      title_nl: "De eerste stem van de dag",
      title_en: "The first voice of the day",
    },
    {
      title: TALK,
      sections: [
        {
          content: `قال أنس رضي الله عنه: «خَدَمْتُ النَّبِيَّ صلى الله عليه وسلم عَشْرَ سِنِينَ، فَمَا قَالَ لِي أُفٍّ» (رواه البخاري). وكان أنسٌ يومئذٍ غلامًا يخطئ وينسى كغيره.

اختر جملةً واحدةً تعرف أنها تجرح، مثل «كم مرةً قلتُ لك»، واكتب مكانها جملةً أخرى، وعلِّقها حيث تراها أنت: «هيا، نفعلها معًا».`,
          content_nl: `Anas vertelde: «خَدَمْتُ النَّبِيَّ صلى الله عليه وسلم عَشْرَ سِنِينَ، فَمَا قَالَ لِي أُفٍّ», interpretatie van de betekenis: «Ik diende de Profeet ﷺ tien jaar, en hij zei nooit “oef” tegen mij.» (al-Boechaarie) Anas was toen een jongen, en jongens vergeten weleens wat.
Kies één zin waarvan je weet dat hij pijn doet, zoals “hoe vaak moet ik het nog zeggen”. Bedenk er een andere voor, en hang die op waar jij hem ziet: “Kom, we doen het samen.”`,
          content_en: `Anas told: «خَدَمْتُ النَّبِيَّ صلى الله عليه وسلم عَشْرَ سِنِينَ، فَمَا قَالَ لِي أُفٍّ», interpretation of the meaning: «I served the Prophet ﷺ for ten years, and he never said “uff” to me.» (al-Boechaarie) Anas was a boy then, and boys do forget things.
Choose one sentence of which you know that it hurts, such as “how often must I tell you”. Think of another in its place, and hang it where you will see it: “Come, let's do it together.”`,
        },
      ],
      title_nl: "Praat zoals je het terug wilt horen",
      title_en: "Talk the way you want to hear it back",
    },
    {
      title: "يرون الخلاف، فليروا الصلح.",
      sections: [
        {
          content: `${MAKE_UP}

تكفي جملةٌ على العشاء: «اختلفنا اليوم، ثم فهم كلٌّ منا صاحبه». ولا يحتاج الولد إلى التفاصيل، ولا يُسأل مع من هو.

هذا في الخلاف المعتاد. أما البيت الذي فيه ضربٌ أو تهديد، فالأمان فيه قبل كلِّ شيء: أخبروا من تثقون به، واطلبوا مساعدة أهل الاختصاص اليوم.`,
          content_nl: `Maken jullie ruzie waar de kinderen bij zijn, maak het dan ook goed waar ze bij zijn. Anders kennen ze alleen het begin van het verhaal.
Eén zin aan tafel is genoeg: “We waren het vanmiddag niet eens, en nu begrijpen we elkaar.” Een kind hoeft niet te weten waar het over ging, en ook niet te kiezen.
Dit gaat over gewone ruzies. Wordt er thuis geslagen of gedreigd, dan gaat veiligheid voor alles. Vertel het vandaag nog aan iemand die je vertrouwt, en vraag om hulp van mensen die daarvoor zijn opgeleid.`,
          content_en: `If you quarrel in front of the children, make up in front of them as well. Otherwise they know only the beginning of the story.
One sentence at the table is enough: “We didn't agree this afternoon, and now we understand each other.” A child needn't know what it was about, nor choose a side.
This is about ordinary quarrels. If there is hitting or threatening at home, safety comes before everything. Tell somebody you trust today, and ask for help from people who are trained for it.`,
        },
      ],
      title_nl: "Laat ze ook zien hoe je het goedmaakt",
      title_en: "Let them see the making up, too",
    },
    {
      title: "صلاة يراها الولد.",
      sections: [
        {
          content: `${PRAYER}

قال النبيُّ صلى الله عليه وسلم: «اجْعَلُوا فِي بُيُوتِكُمْ مِنْ صَلاَتِكُمْ، وَلاَ تَتَّخِذُوهَا قُبُورًا» (رواه البخاري). فمن صلَّى الفريضة في المسجد أبقى للبيت سنَّةً يراها أهله.`,
          content_nl: `Bid geregeld in de kamer waar je kind speelt, en roep het er niet elke keer bij. Wat een kind elke dag ziet, wordt vanzelf vertrouwd.
De Profeet ﷺ zei: «اجْعَلُوا فِي بُيُوتِكُمْ مِنْ صَلاَتِكُمْ، وَلاَ تَتَّخِذُوهَا قُبُورًا», interpretatie van de betekenis: «Verricht een deel van jullie gebeden thuis, en maak van jullie huizen geen graven.» (al-Boechaarie) Bid je het verplichte gebed in de moskee, bewaar dan een vrijwillig gebed voor thuis.`,
          content_en: `Pray regularly in the room where your child plays, and don't call them over every time. What a child sees every day becomes familiar by itself.
The Prophet ﷺ said: «اجْعَلُوا فِي بُيُوتِكُمْ مِنْ صَلاَتِكُمْ، وَلاَ تَتَّخِذُوهَا قُبُورًا», interpretation of the meaning: «Offer some of your prayers at home, and don't make your houses into graves.» (al-Boechaarie) If you pray the obligatory prayer in the mosque, keep a voluntary one for home.`,
        },
      ],
      title_nl: "Bidden waar je kind het ziet",
      title_en: "Praying where your child can see it",
    },
    {
      title: "مائدة بلا هواتف.",
      sections: [
        {
          content: `${TABLE}

على المائدة تعلَّم عمر بن أبي سلمة، وهو غلامٌ تطيش يده في الصَّحفة، ثلاثة آدابٍ في جملةٍ واحدة: «يَا غُلاَمُ سَمِّ اللَّهَ، وَكُلْ بِيَمِينِكَ وَكُلْ مِمَّا يَلِيكَ» (رواه البخاري ومسلم). جملةٌ قصيرة، بلا غضب، ثم استمرَّ الأكل.`,
          content_nl: `Eet één keer per dag samen, met de telefoons in een andere kamer. Vraag iedereen naar iets wat hij vandaag zag, en niet naar wat er misging.
Aan tafel leerde 3Oemar ibn Abie Salamah, een jongen die met zijn hand door de hele schaal ging, drie dingen in één zin van de Profeet ﷺ: «يَا غُلاَمُ سَمِّ اللَّهَ، وَكُلْ بِيَمِينِكَ وَكُلْ مِمَّا يَلِيكَ», interpretatie van de betekenis: «Jongen, noem de Naam van Allaah, eet met je rechterhand en eet van wat voor je ligt.» (al-Boechaarie en Moeslim) Eén zin, zonder boosheid, en daarna aten ze verder.`,
          content_en: `Eat together once a day, with the phones in another room. Ask everybody about something they saw today, and not about what went wrong.
At the table 3Oemar ibn Abie Salamah, a boy whose hand went all over the dish, learned three things in one sentence of the Prophet ﷺ: «يَا غُلاَمُ سَمِّ اللَّهَ، وَكُلْ بِيَمِينِكَ وَكُلْ مِمَّا يَلِيكَ», interpretation of the meaning: «Boy, say the Name of Allaah, eat with your right hand and eat from what is in front of you.» (al-Boechaarie and Moeslim) One sentence, without anger, and then the meal went on.`,
        },
      ],
      title_nl: "Een tafel zonder telefoons",
      title_en: "A table without phones",
    },
    {
      title: "السلام عند الباب.",
      sections: [
        {
          content: `قال الله تعالى: ﴿فَإِذَا دَخَلۡتُم بُيُوتࣰا فَسَلِّمُواْ عَلَىٰٓ أَنفُسِكُمۡ تَحِيَّةࣰ مِّنۡ عِندِ ٱللَّهِ مُبَٰرَكَةࣰ طَيِّبَةࣰ﴾ [سورة النور: ٦١]. فأول ما يسمعه الداخل سلام، لا سؤالٌ عن الواجب ولا عن الحذاء.

اتفقوا على قاعدةٍ واحدة: من دخل سلَّم، ومن سمع ردَّ ورفع عينيه عما في يده. والكبار أولًا.`,
          content_nl: `Allaah zegt: «فَإِذَا دَخَلۡتُم بُيُوتࣰا فَسَلِّمُواْ عَلَىٰٓ أَنفُسِكُمۡ تَحِيَّةࣰ مِّنۡ عِندِ ٱللَّهِ مُبَٰرَكَةࣰ طَيِّبَةࣰ», interpretatie van de betekenis: «Als jullie huizen binnengaan, groet elkaar dan, met een gezegende en goede groet die van Allaah komt.» (an-Noer: 61) Wie thuiskomt, hoort dus eerst “salaam”, en pas later iets over huiswerk of modderschoenen.
Spreek één regel af: wie binnenkomt, groet, en wie het hoort, groet terug en kijkt op van wat hij doet. De volwassenen beginnen.`,
          content_en: `Allaah says: «فَإِذَا دَخَلۡتُم بُيُوتࣰا فَسَلِّمُواْ عَلَىٰٓ أَنفُسِكُمۡ تَحِيَّةࣰ مِّنۡ عِندِ ٱللَّهِ مُبَٰرَكَةࣰ طَيِّبَةࣰ», interpretation of the meaning: «When you enter houses, greet each other with a blessed and good greeting from Allaah.» (an-Noer: 61) So whoever comes home first hears “salaam”, and only later something about homework or muddy shoes.
Agree on one rule: whoever comes in greets, and whoever hears it greets back and looks up from what they are doing. The grown-ups begin.`,
        },
      ],
      title_nl: "Een groet bij de deur",
      title_en: "A greeting at the door",
    },
    {
      title: "العدل بين الإخوة ليس التساوي في كل شيء.",
      sections: [
        {
          content: `أراد أبٌ أن يخصَّ أحد أولاده بعطية، فقال النبيُّ صلى الله عليه وسلم: «فَاتَّقُوا اللَّهَ، وَاعْدِلُوا بَيْنَ أَوْلاَدِكُمْ» (رواه البخاري). فالهدية لواحدٍ هديةٌ للجميع.

أما الحاجة فبقدرها: من كبرت قدمه اشتُري له حذاء، ومن مرض نال وقتًا أكثر. قل ذلك بصوتٍ مسموع: «اليوم دوره لأنه مريض، وإذا احتجتَ كنتُ عندك».`,
          content_nl: `Een vader wilde één van zijn kinderen iets schenken. De Profeet ﷺ zei: «فَاتَّقُوا اللَّهَ، وَاعْدِلُوا بَيْنَ أَوْلاَدِكُمْ», interpretatie van de betekenis: «Vrees Allaah en behandel jullie kinderen eerlijk.» (al-Boechaarie) Krijgt de een een cadeau, dan krijgt de ander er ook een.
Met wat iemand nodig heeft, is het anders. Wie uit zijn schoenen groeit, krijgt nieuwe, en wie ziek is, krijgt meer tijd. Zeg dat hardop: “Nu is hij aan de beurt, want hij is ziek. Heb jij me nodig, dan ben ik er voor jou.”`,
          content_en: `A father wanted to make a gift to one of his children. The Prophet ﷺ said: «فَاتَّقُوا اللَّهَ، وَاعْدِلُوا بَيْنَ أَوْلاَدِكُمْ», interpretation of the meaning: «Fear Allaah, and be fair to your children.» (al-Boechaarie) If one gets a present, so does the other.
With what somebody needs it is different. Whoever grows out of their shoes gets new ones, and whoever is ill gets more time. Say so aloud: “It is his turn now, because he is ill. When you need me, I will be there for you.”`,
        },
      ],
      title_nl: "Eerlijk is niet altijd hetzelfde",
      title_en: "Fair isn't always the same",
    },
    {
      title: "القُبلة تربية.",
      sections: [
        {
          content: `قبَّل النبيُّ صلى الله عليه وسلم حفيده الحسن، وعنده رجلٌ قال إن له عشرةً من الولد ما قبَّل منهم أحدًا. فنظر إليه وقال: «مَنْ لاَ يَرْحَمُ لاَ يُرْحَمُ» (رواه البخاري ومسلم).

وبعض الكبار لم يُقبَّلوا وهم صغار، فتثقل عليهم القبلة. ابدأ بيدٍ على الرأس وأنت تمرُّ بجانبه. ومن كره القبلة من أولادك فاسأله ماذا يحبُّ: كثيرٌ منهم يرضى بضربة كفٍّ بكفّ.`,
          content_nl: `De Profeet ﷺ kuste zijn kleinzoon al-Hasan. Een man die erbij zat, zei dat hij tien kinderen had en er nog nooit één had gekust. De Profeet keek hem aan en zei: «مَنْ لاَ يَرْحَمُ لاَ يُرْحَمُ», interpretatie van de betekenis: «Wie niet barmhartig is, krijgt geen barmhartigheid.» (al-Boechaarie en Moeslim)
Wie zelf nooit werd gekust, vindt het soms moeilijk. Begin dan met een hand over een bol in het voorbijgaan. En houdt je kind niet van kusjes, vraag dan wat wel fijn is. Een high five is ook liefde.`,
          content_en: `The Prophet ﷺ kissed his grandson al-Hasan. A man who sat there said that he had ten children and had never kissed one of them. The Prophet looked at him and said: «مَنْ لاَ يَرْحَمُ لاَ يُرْحَمُ», interpretation of the meaning: «Whoever shows no mercy is shown none.» (al-Boechaarie and Moeslim)
Those who were never kissed themselves sometimes find it hard. Then begin with a hand over a head as you pass by. And if your child doesn't like kisses, ask what is nice instead. A high five is love, too.`,
        },
      ],
      title_nl: "Een kus is ook opvoeden",
      title_en: "A kiss is upbringing, too",
    },
    {
      title: "من يعمل في البيت يُرى.",
      sections: [
        {
          content: `سُئلت عائشة رضي الله عنها عما كان النبيُّ صلى الله عليه وسلم يصنع في بيته، فقالت: «كَانَ يَكُونُ فِي مِهْنَةِ أَهْلِهِ» (رواه البخاري)، أي في خدمتهم.

الولد الذي يرى أباه يجفِّف الصحون لا يحتاج إلى درسٍ في التعاون. أعط كلَّ واحدٍ عملًا واحدًا يحمل اسمه، البنين والبنات سواء، ولا تُعِد العمل بعده أمام عينيه.`,
          content_nl: `Aan 3Aa'ishah werd gevraagd wat de Profeet ﷺ thuis deed. Zij zei: «كَانَ يَكُونُ فِي مِهْنَةِ أَهْلِهِ», interpretatie van de betekenis: «Hij was bezig met het werk van zijn gezin.» (al-Boechaarie) Hij hielp dus mee.
Een kind dat zijn vader ziet afdrogen, heeft geen les over samenwerken nodig. Geef iedereen één klus met zijn naam erbij, jongens en meisjes gelijk. En doe het niet over waar je kind bij staat.`,
          content_en: `3Aa'ishah was asked what the Prophet ﷺ did at home. She said: «كَانَ يَكُونُ فِي مِهْنَةِ أَهْلِهِ», interpretation of the meaning: «He was busy with the work of his family.» (al-Boechaarie) So he helped.
A child who sees their father drying the dishes needs no lesson in working together. Give everybody one job with their name to it, boys and girls alike. And don't do it again while your child is looking.`,
        },
      ],
      title_nl: "Wie doet er wat in huis?",
      title_en: "Who does what in the house?",
    },
    {
      title: "همُّ المال ليس حملَ الصغير.",
      sections: [
        {
          content: `إذا ضاق المال عرف الولد ذلك من وجوهنا، ثم أكمل القصة من خياله: سنخرج من البيت، سنجوع.

قل له الحقيقة قصيرة: «هذا الشهر نشتري أقلَّ. عندنا طعام وبيت، وأنا وأمُّك نرتِّب الأمر، وليس هذا عملك». ثم أعطه شيئًا يقدر عليه، كأن يختار معك عشاءً رخيصًا يحبُّه.`,
          content_nl: `Is er weinig geld, dan leest een kind dat van ons gezicht. De rest verzint het erbij: we moeten ons huis uit, er is straks geen eten.
Vertel het kort en eerlijk: “We kopen deze maand wat minder. We hebben eten en een huis. Papa en mama regelen het, dat hoef jij niet te doen.” En geef je kind iets wat het wel kan, zoals een goedkoop maaltje uitkiezen dat het lekker vindt.`,
          content_en: `When money is short, a child reads it in our faces. The rest they make up: we shall have to leave our house, there will be no food.
Tell it briefly and honestly: “We are buying a bit less this month. We have food and a home. Mum and dad are seeing to it, that isn't your job.” And give your child something they can do, such as choosing a cheap dinner that they like.`,
        },
      ],
      title_nl: "Geldzorgen zijn van de groten",
      title_en: "Money worries belong to the grown-ups",
    },
    {
      title: "تأخذ اليد ما هو قريب منها.",
      sections: [
        {
          content: `انظر إلى غرفة الجلوس من ارتفاع متر، فهناك عينا ولدك. ماذا ترى؟ جهاز التحكم، وشاحن الهاتف، وربما لا شيء آخر.

ضع الليلة على تلك الطاولة ثلاثة أشياء: كتابًا فيه صور، وأوراقًا وألوانًا، وصحنَ تمر. ولا تقل شيئًا. وبعد أسبوعٍ أبدل الكتاب بغيره.`,
          content_nl: `Bekijk je woonkamer eens van een meter hoogte, want daar zitten de ogen van je kind. Wat zie je? De afstandsbediening, een oplader, en misschien verder niets.
Leg vanavond drie dingen op die tafel: een boek met platen, papier met kleurpotloden en een schaaltje dadels. Zeg er niets bij. Leg er na een week een ander boek neer.`,
          content_en: `Look at your living room from a metre above the floor, for that is where your child's eyes are. What do you see? The remote control, a charger, and perhaps nothing else.
Tonight, put three things on that table: a book with pictures, paper with coloured pencils, and a small bowl of dates. Say nothing. After a week, put another book there.`,
        },
      ],
      title_nl: "Wat binnen handbereik ligt",
      title_en: "What lies within reach",
    },
    {
      title: "باب يُطرق.",
      sections: [
        {
          content: `علَّم القرآن الصغار أن يستأذنوا في ثلاثة أوقات: قبل صلاة الفجر، ووقت الراحة في الظهيرة، وبعد صلاة العشاء. وسمَّاها الله ﴿ثَلَٰثُ عَوۡرَٰتࣲ لَّكُمۡ﴾ [سورة النور: ٥٨].

تعلَّموها لعبة: نطرق، وننتظر، ونسمع «تفضَّل». واطرق أنت بابه أيضًا. فالذي يُستأذن عليه يعرف أن له حرمة، ويعرف متى يقول لغيره: لا تدخل.`,
          content_nl: `De Qur'aan leert kinderen om op drie momenten te vragen of ze binnen mogen komen: voor het fajr-gebed, tijdens de middagrust en na het 3ishaa'-gebed. Allaah noemt die: «ثَلَٰثُ عَوۡرَٰتࣲ لَّكُمۡ», interpretatie van de betekenis: «Drie tijden waarop jullie alleen mogen zijn.» (an-Noer: 58)
Maak er een spelletje van: kloppen, wachten, en dan “kom maar” horen. Klop ook op de deur van je kind. Wie merkt dat er op hem gewacht wordt, weet later zelf ook wanneer hij “nu niet” mag zeggen.`,
          content_en: `The Qur'aan teaches children to ask whether they may come in at three moments: before the fajr prayer, during the midday rest and after the 3ishaa' prayer. Allaah calls them: «ثَلَٰثُ عَوۡرَٰتࣲ لَّكُمۡ», interpretation of the meaning: «Three times of privacy for you.» (an-Noer: 58)
Make a game of it: knock, wait, and then hear “come in”. Knock on your child's door as well. Whoever notices that others wait for them will later know when they may say “not now”.`,
        },
      ],
      title_nl: "Een deur waar je op klopt",
      title_en: "A door that you knock on",
    },
    {
      title: "الدقيقة الأخيرة من اليوم.",
      sections: [
        {
          content: `كان النبيُّ صلى الله عليه وسلم إذا أوى إلى فراشه كلَّ ليلةٍ «جَمَعَ كَفَّيْهِ ثُمَّ نَفَثَ فِيهِمَا» (رواه البخاري)، وقرأ سورة الإخلاص والفلق والناس، ومسح بهما ما استطاع من جسده، ثلاث مرات.

افعلاها معًا على طرف السرير. كفَّان صغيرتان وكفَّان كبيرتان. وإن كان اليوم صعبًا فهذه نهايته، ولا يُفتح بعدها حساب.`,
          content_nl: `Als de Profeet ﷺ 's avonds naar bed ging, dan «جَمَعَ كَفَّيْهِ ثُمَّ نَفَثَ فِيهِمَا», interpretatie van de betekenis: «bracht hij zijn handpalmen bij elkaar en blies erin.» (al-Boechaarie) Hij reciteerde soerah al-Ikhlaas, al-Falaq en an-Naas en streek met zijn handen over zijn lichaam, drie keer.
Doe dat samen op de rand van het bed: twee kleine handen en twee grote. Was het een moeilijke dag, dan is die hiermee voorbij. Begin er daarna niet meer over.`,
          content_en: `When the Prophet ﷺ went to bed at night, «جَمَعَ كَفَّيْهِ ثُمَّ نَفَثَ فِيهِمَا», interpretation of the meaning: «he brought his palms together and blew into them.» (al-Boechaarie) He recited surah al-Ikhlaas, al-Falaq and an-Naas and passed his hands over his body, three times.
Do it together on the edge of the bed: two small hands and two large ones. If it was a hard day, this is the end of it. Don't bring it up again afterwards.`,
        },
      ],
      title_nl: "De laatste minuut van de dag",
      title_en: "The last minute of the day",
    },
    {
      title: "بيتان وقلب واحد.",
      sections: [
        {
          content: `قال الله تعالى في آيةٍ عن الطلاق: ﴿وَلَا تَنسَوُاْ ٱلۡفَضۡلَ بَيۡنَكُمۡ﴾ [سورة البقرة: ٢٣٧]. وأول من ينتفع بهذا الفضل الولدُ الذي ينام أسبوعًا هنا وأسبوعًا هناك.

لا يحمل الرسائل بينكما، ولا يُسأل: ماذا قال أبوك؟ وليكن له في البيتين فرشاةُ أسنانٍ وسجادةٌ ووسادة. وموعد النوم الواحد في البيتين هديةٌ منكما معًا.`,
          content_nl: `In een vers over scheiden zegt Allaah: «وَلَا تَنسَوُاْ ٱلۡفَضۡلَ بَيۡنَكُمۡ», interpretatie van de betekenis: «Vergeet niet om goed voor elkaar te zijn.» (al-Baqarah: 237) Wie daar het eerst iets aan heeft, is het kind dat nu eens hier slaapt en dan weer daar.
Laat het geen boodschappen overbrengen, en vraag niet wat papa of mama zei. Zorg dat er in beide huizen een tandenborstel, een gebedskleed en een eigen kussen liggen. Eén bedtijd voor beide huizen is een cadeau van jullie samen.`,
          content_en: `In a verse about divorce Allaah says: «وَلَا تَنسَوُاْ ٱلۡفَضۡلَ بَيۡنَكُمۡ», interpretation of the meaning: «Don't forget to be good to each other.» (al-Baqarah: 237) The first to gain by it is the child who sleeps now here and now there.
Don't let them carry messages, and don't ask what mum or dad said. See to it that both homes have a toothbrush, a prayer mat and a pillow of their own. One bedtime for both homes is a present from the two of you.`,
        },
      ],
      title_nl: "Twee huizen, één kind",
      title_en: "Two homes, one child",
    },
    {
      title: "نعتذر لأولادنا.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «كُلُّ بَنِي آدَمَ خَطَّاءٌ وَخَيْرُ الْخَطَّائِينَ التَّوَّابُونَ» (رواه ابن ماجه). والآباء من بني آدم.

قل: «صرختُ، وهذا خطئي أنا. سأحاول غدًا أن أخرج من الغرفة قبل أن أصرخ». ولا تُكمل بكلمة «لكنك». فالاعتذار الذي فيه «لكن» اتهامٌ بثوبٍ آخر. وهكذا يتعلَّم الولد كيف يعتذر هو.`,
          content_nl: `De Profeet ﷺ zei: «كُلُّ بَنِي آدَمَ خَطَّاءٌ وَخَيْرُ الْخَطَّائِينَ التَّوَّابُونَ», interpretatie van de betekenis: «Alle mensen maken fouten, en de besten van hen zijn wie er berouw over hebben.» (Ibn Maadjah) Ouders zijn ook mensen.
Zeg: “Ik schreeuwde, en dat was mijn fout. Morgen probeer ik eerst de kamer uit te lopen.” Zet er geen “maar jij” achter, want dan is het weer een verwijt. Zo leert je kind hoe je sorry zegt.`,
          content_en: `The Prophet ﷺ said: «كُلُّ بَنِي آدَمَ خَطَّاءٌ وَخَيْرُ الْخَطَّائِينَ التَّوَّابُونَ», interpretation of the meaning: «All people make mistakes, and the best of them are those who repent.» (Ibn Maadjah) Parents are people, too.
Say: “I shouted, and that was my mistake. Tomorrow I will try to walk out of the room first.” Don't add “but you”, or it is a reproach again. That is how your child learns to say sorry.`,
        },
      ],
      title_nl: "Sorry zeggen tegen je kind",
      title_en: "Saying sorry to your child",
    },
    {
      title: "الولد يحمل الطبق.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «مَنْ أَحَبَّ أَنْ يُبْسَطَ لَهُ فِي رِزْقِهِ، وَيُنْسَأَ لَهُ فِي أَثَرِهِ، فَلْيَصِلْ رَحِمَهُ» (رواه البخاري ومسلم).

صلة الرحم لا تُشرح للصغير، بل يحملها. في الزيارة القادمة يختار هو الفاكهة، ويدقُّ الجرس، ويقدِّم الطبق بيده. وإن كانت الزيارة طويلةً عليه فنصفُ ساعةٍ بوجهٍ راضٍ خيرٌ من ثلاثٍ بالبكاء.`,
          content_nl: `De Profeet ﷺ zei: «مَنْ أَحَبَّ أَنْ يُبْسَطَ لَهُ فِي رِزْقِهِ، وَيُنْسَأَ لَهُ فِي أَثَرِهِ، فَلْيَصِلْ رَحِمَهُ», interpretatie van de betekenis: «Wie graag wil dat zijn levensonderhoud ruimer wordt en zijn leven langer, laat hij de familieband onderhouden.» (al-Boechaarie en Moeslim)
Leg een kind niet uit wat familiebanden zijn, maar geef het er iets van te dragen. Laat het bij het volgende bezoek het fruit kiezen, aanbellen en de schaal geven. Duurt zo'n middag te lang? Een halfuurtje met plezier is beter dan drie uur met tranen.`,
          content_en: `The Prophet ﷺ said: «مَنْ أَحَبَّ أَنْ يُبْسَطَ لَهُ فِي رِزْقِهِ، وَيُنْسَأَ لَهُ فِي أَثَرِهِ، فَلْيَصِلْ رَحِمَهُ», interpretation of the meaning: «Whoever would like their provision to be widened and their life to be lengthened, let them keep up the ties of kinship.» (al-Boechaarie and Moeslim)
Don't explain to a child what family ties are, but give them something of it to carry. On the next visit, let them choose the fruit, ring the bell and hand over the dish. Is such an afternoon too long? Half an hour with pleasure is better than three hours with tears.`,
        },
      ],
      title_nl: "Laat je kind de schaal dragen",
      title_en: "Let your child carry the dish",
    },
    {
      title: "حكايات الجدّ.",
      sections: [
        {
          content: `سأل يعقوب بنيه عند موته ماذا يعبدون من بعده، فقالوا: ﴿نَعۡبُدُ إِلَٰهَكَ وَإِلَٰهَ ءَابَآئِكَ إِبۡرَٰهِـۧمَ وَإِسۡمَٰعِيلَ وَإِسۡحَٰقَ﴾ [سورة البقرة: ١٣٣]. كانوا يعرفون أسماء آبائهم، ويعرفون ماذا كان آباؤهم يعبدون.

أعط ولدك ثلاثة أسئلةٍ يسألها لجدِّه: كيف كان أول رمضان تذكره؟ ومن علَّمك الصلاة؟ وممَّ كنت تخاف وأنت في عمري؟ وسجِّلوا صوته بإذنه. ستفرحون بالتسجيل بعد سنين.`,
          content_nl: `Toen Ya3qoeb op sterven lag, vroeg hij zijn zonen wat zij na hem zouden aanbidden. Zij zeiden: «نَعۡبُدُ إِلَٰهَكَ وَإِلَٰهَ ءَابَآئِكَ إِبۡرَٰهِـۧمَ وَإِسۡمَٰعِيلَ وَإِسۡحَٰقَ», interpretatie van de betekenis: «Wij aanbidden uw God, de God van uw vaderen Ibraahiem, Ismaa3iel en Ishaaq.» (al-Baqarah: 133) Zij kenden de namen van hun voorouders, en hun geloof.
Geef je kind drie vragen mee voor opa: “Wat is de eerste Ramadan die u nog weet? Van wie leerde u bidden? Waar was u bang voor toen u zo oud was als ik?” Neem het op, als opa dat goedvindt. Over een paar jaar zijn jullie er blij mee.`,
          content_en: `When Ya3qoeb was dying, he asked his sons what they would worship after him. They said: «نَعۡبُدُ إِلَٰهَكَ وَإِلَٰهَ ءَابَآئِكَ إِبۡرَٰهِـۧمَ وَإِسۡمَٰعِيلَ وَإِسۡحَٰقَ», interpretation of the meaning: «We will worship your God, the God of your fathers Ibraahiem, Ismaa3iel and Ishaaq.» (al-Baqarah: 133) They knew their forefathers' names, and their faith.
Give your child three questions for grandfather: “What is the first Ramadan that you remember? Who taught you to pray? What were you afraid of when you were my age?” Record it, if he doesn't mind. In a few years you will be glad of it.`,
        },
      ],
      title_nl: "Vraag opa naar vroeger",
      title_en: "Ask grandfather about the old days",
    },
    {
      title: "عند الجدة قواعد أخرى.",
      sections: [
        {
          content: `الحلوى قبل العشاء عند الجدة لا تهدم التربية. الولد يعرف أن لكلِّ بيتٍ عادته، كما يعرف أن للمدرسة جرسًا وللبيت لا.

فرِّق بين ما يلين وما لا يلين. تلين الحلوى وموعد النوم. ولا يلين ما فيه سلامته: مقعدُ السيارة، والدواء، ومن يبقى معه وحدَه. قل للجدة الثانية بلطف، وابتسم للأولى.`,
          content_nl: `Een snoepje voor het eten bij oma maakt je opvoeding niet kapot. Een kind weet best dat elk huis zijn eigen gewoonten heeft.
Maak wel verschil. Over snoep en bedtijd mag oma soepel zijn. Over veiligheid niet: het autostoeltje, medicijnen, en met wie je kind alleen is. Leg haar dat vriendelijk uit, en doe over de rest niet moeilijk.`,
          content_en: `A sweet before dinner at grandmother's doesn't ruin your upbringing. A child knows quite well that every house has its own ways.
But do make a distinction. About sweets and bedtime grandmother may be easy-going. About safety she may not: the car seat, medicines, and with whom your child is left alone. Explain that to her kindly, and don't make a fuss about the rest.`,
        },
      ],
      title_nl: "Bij oma gelden andere regels",
      title_en: "Grandmother has other rules",
    },
    {
      title: "خالة يُحكى لها.",
      sections: [
        {
          content: `قضى النبيُّ صلى الله عليه وسلم ببنت حمزة لخالتها، وقال: «الْخَالَةُ بِمَنْزِلَةِ الأُمِّ» (رواه البخاري).

يأتي على الولد، وخاصةً في المراهقة، وقتٌ لا يحكي فيه لأبويه كلَّ شيء. فاختاروا معه من الآن كبيرًا من الأهل يرتاح إليه، وقولوا له: «تحكي لها متى شئت، ولن نستجوبها». والاتفاق معها أن تخبركما إن كان في الأمر خطر.`,
          content_nl: `Toen er voor de dochter van Hamzah moest worden gezorgd, wees de Profeet ﷺ haar toe aan haar tante van moederskant. Hij zei: «الْخَالَةُ بِمَنْزِلَةِ الأُمِّ», interpretatie van de betekenis: «Een zus van de moeder is als een moeder.» (al-Boechaarie)
Er komt een tijd dat een kind zijn ouders niet meer alles vertelt. Kies daarom nu al samen iemand uit de familie bij wie het zich op zijn gemak voelt. Zeg erbij: “Je mag haar altijd alles vertellen, en wij gaan haar niet uithoren.” Met haar spreek je af dat jullie het wel horen als er gevaar is.`,
          content_en: `When Hamzah's daughter had to be cared for, the Prophet ﷺ gave her into the care of her mother's sister. He said: «الْخَالَةُ بِمَنْزِلَةِ الأُمِّ», interpretation of the meaning: «A mother's sister is like a mother.» (al-Boechaarie)
There comes a time when a child no longer tells their parents everything. So choose together, well before that, somebody in the family with whom they feel at ease. Add: “You may always tell her anything, and we won't question her.” With her you agree that you do hear of it when there is danger.`,
        },
      ],
      title_nl: "Een tante om mee te praten",
      title_en: "An aunt to talk to",
    },
    {
      title: "«انظر إلى ابن عمك!»",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «إِنَّ اللَّهَ لاَ يَنْظُرُ إِلَى صُوَرِكُمْ وَأَمْوَالِكُمْ وَلَكِنْ يَنْظُرُ إِلَى قُلُوبِكُمْ وَأَعْمَالِكُمْ» (رواه مسلم). فليكن نظرنا في اجتماع العائلة قريبًا من هذا.

حضِّر جملةً لمن يقارن أمام ولدك: «كلُّ واحدٍ له وقته، وأنا فرحٌ به كما هو». تقولها مبتسمًا، ويدُك على كتفه. هو ينتظر ماذا ستقول، أكثر مما سمع ما قالوا.`,
          content_nl: `De Profeet ﷺ zei: «إِنَّ اللَّهَ لاَ يَنْظُرُ إِلَى صُوَرِكُمْ وَأَمْوَالِكُمْ وَلَكِنْ يَنْظُرُ إِلَى قُلُوبِكُمْ وَأَعْمَالِكُمْ», interpretatie van de betekenis: «Allaah kijkt niet naar jullie uiterlijk en jullie bezit, maar Hij kijkt naar jullie harten en jullie daden.» (Moeslim) Laten we op een familiefeest ook zo proberen te kijken.
Bedenk alvast wat je zegt als iemand je kind vergelijkt: “Ieder zijn eigen tempo. Ik ben blij met hem zoals hij is.” Zeg het met een glimlach en een hand op zijn schouder. Je kind let vooral op wat jíj zegt.`,
          content_en: `The Prophet ﷺ said: «إِنَّ اللَّهَ لاَ يَنْظُرُ إِلَى صُوَرِكُمْ وَأَمْوَالِكُمْ وَلَكِنْ يَنْظُرُ إِلَى قُلُوبِكُمْ وَأَعْمَالِكُمْ», interpretation of the meaning: «Allaah doesn't look at your appearance and your possessions, but He looks at your hearts and your deeds.» (Moeslim) Let us try to look that way at a family party, too.
Think beforehand of what you say when somebody compares your child: “Everybody at their own pace. I am happy with him as he is.” Say it with a smile and a hand on his shoulder. What your child listens for most is what you say.`,
        },
      ],
      title_nl: "“Kijk eens naar je neef!”",
      title_en: "“Just look at your cousin!”",
    },
    {
      title: "في السيارة بعد الزيارة.",
      sections: [
        {
          content: `سُئل النبيُّ صلى الله عليه وسلم عن الغيبة فقال: «ذِكْرُكَ أَخَاكَ بِمَا يَكْرَهُ» (رواه مسلم). وكثيرٌ منها يُقال في طريق العودة، والأولاد في المقعد الخلفي.

لعبة الطريق: كلُّ راكبٍ يذكر شيئًا واحدًا أعجبه في واحدٍ ممن زرناهم. فإن كان هناك ما يحتاج إلى كلامٍ فليتكلَّم فيه الكبار وحدهم، ليصلحوه لا ليتسلَّوا به.`,
          content_nl: `De Profeet ﷺ legde uit wat roddelen is: «ذِكْرُكَ أَخَاكَ بِمَا يَكْرَهُ», interpretatie van de betekenis: «Dat je iets over je broeder zegt wat hij niet fijn vindt.» (Moeslim) Veel daarvan gebeurt op de terugweg, met de kinderen op de achterbank.
Doe een spelletje: iedereen noemt iets leuks van iemand die jullie net hebben gezien. Moet er echt iets besproken worden, doe dat dan later zonder de kinderen, en om het op te lossen.`,
          content_en: `The Prophet ﷺ explained what gossip is: «ذِكْرُكَ أَخَاكَ بِمَا يَكْرَهُ», interpretation of the meaning: «That you say something about your brother that he wouldn't like.» (Moeslim) Much of it happens on the way home, with the children on the back seat.
Play a game: everybody names something nice about a person you have just seen. If something really has to be talked over, do it later without the children, and in order to solve it.`,
        },
      ],
      title_nl: "In de auto naar huis",
      title_en: "In the car on the way home",
    },
    {
      title: "قريب لا يردُّ الزيارة.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «لَيْسَ الْوَاصِلُ بِالْمُكَافِئِ، وَلَكِنِ الْوَاصِلُ الَّذِي إِذَا قَطَعَتْ رَحِمُهُ وَصَلَهَا» (رواه البخاري).

يسأل الولد: لماذا نتصل بعمي وهو لا يتصل؟ قل: «لأنه عمُّك، ونحن نتصل لله». ثم اكتفِ برسالةٍ قصيرةٍ في العيد إن كان أكثرُ منها يؤلم. فالصلة درجات، ومن أوذي فله أن يبتعد ويدعو من بعيد.`,
          content_nl: `De Profeet ﷺ zei: «لَيْسَ الْوَاصِلُ بِالْمُكَافِئِ، وَلَكِنِ الْوَاصِلُ الَّذِي إِذَا قَطَعَتْ رَحِمُهُ وَصَلَهَا», interpretatie van de betekenis: «Wie alleen teruggeeft wat hij krijgt, onderhoudt de familieband niet. Dat doet wie de band herstelt als de ander hem verbreekt.» (al-Boechaarie)
“Waarom bellen wij oom, en hij ons nooit?” Zeg dan: “Omdat hij je oom is, en omdat we het voor Allaah doen.” Doet het te veel pijn, dan is een berichtje met het feest ook een band. En wie slecht behandeld wordt, mag afstand houden en van ver voor hem bidden.`,
          content_en: `The Prophet ﷺ said: «لَيْسَ الْوَاصِلُ بِالْمُكَافِئِ، وَلَكِنِ الْوَاصِلُ الَّذِي إِذَا قَطَعَتْ رَحِمُهُ وَصَلَهَا», interpretation of the meaning: «Whoever only gives back what they get doesn't keep up the ties. That is done by whoever mends the tie when the other breaks it.» (al-Boechaarie)
“Why do we ring uncle, when he never rings us?” Then say: “Because he is your uncle, and because we do it for Allaah.” If it hurts too much, a short message on the day of the feast is a tie as well. And whoever is treated badly may keep their distance, and pray for them from afar.`,
        },
      ],
      title_nl: "Familie die nooit terugbelt",
      title_en: "Relatives who never call back",
    },
    {
      title: "جدة على غير ديننا.",
      sections: [
        {
          content: `جاءت أمُّ أسماء إليها وهي على غير الإسلام، فسألت أسماء النبيَّ صلى الله عليه وسلم: أأصلها؟ قال: «نَعَمْ صِلِي أُمَّكِ» (رواه البخاري ومسلم).

فليكن للجدة مكانها: صوتُها في الهاتف، وزيارتها، وحكاياتها. وأخبروها قبل الزيارة بما لا نأكله ومتى نصلي، وبما نفرح به معها. وإذا سألكم الولد عن دينها فأجيبوه بصدقٍ وأدب، وادعوا لها معًا بالهداية.`,
          content_nl: `De moeder van Asmaa' kwam bij haar langs en was geen moslim. Asmaa' vroeg aan de Profeet ﷺ of zij de band met haar mocht onderhouden. Hij zei: «نَعَمْ صِلِي أُمَّكِ», interpretatie van de betekenis: «Ja, onderhoud de band met je moeder.» (al-Boechaarie en Moeslim)
Geef oma dus haar plek: bellen, langsgaan, luisteren naar haar verhalen. Vertel haar van tevoren wat jullie niet eten en wanneer jullie bidden, en ook waar jullie je samen op verheugen. Vraagt je kind naar haar geloof, antwoord dan eerlijk en met respect, en vraag Allaah samen om haar te leiden.`,
          content_en: `Asmaa's mother came to see her and wasn't a Muslim. Asmaa' asked the Prophet ﷺ whether she should keep up the tie with her. He said: «نَعَمْ صِلِي أُمَّكِ», interpretation of the meaning: «Yes, keep up the tie with your mother.» (al-Boechaarie and Moeslim)
So give grandmother her place: calls, visits, listening to her stories. Tell her beforehand what you don't eat and when you pray, and also what you all look forward to. If your child asks about her faith, answer honestly and with respect, and ask Allaah together to guide her.`,
        },
      ],
      title_nl: "Een oma met een ander geloof",
      title_en: "A grandmother of another faith",
    },
    {
      title: "جسده له.",
      sections: [
        {
          content: `لا نجبر ولدًا على تقبيل أحد، ولو كان قريبًا. يكفي السلام، أو يدٌ تُلوِّح من بعيد.

وعلِّموه ثلاث جمل: لا يلمس أحدٌ ما تحت ملابس السباحة إلا لنظافةٍ أو علاجٍ وأنت تعلم لماذا. ولا سرَّ في اللمس. وإن حدث شيءٌ فأخبرني، ولن أغضب منك أبدًا.

فإن أخبرك فصدِّقه وابقَ هادئًا، وقل: «أحسنت، وليس هذا ذنبك». وأبعده عن ذلك الشخص، مهما كانت قرابته، واتصل بالطبيب أو بأهل الاختصاص في اليوم نفسه.`,
          content_nl: `Dwing een kind niet om iemand te kussen, ook familie niet. Groeten of zwaaien is genoeg.
Leer het drie dingen. Niemand komt aan wat onder je zwemkleding zit, behalve om je te wassen of beter te maken, en dan weet je waarom. Aanraken is nooit een geheim. En gebeurt er iets, vertel het me dan, ik word nooit boos op je.
Vertelt je kind iets? Geloof het, blijf rustig en zeg: “Goed dat je het zegt. Het is niet jouw schuld.” Houd je kind bij die persoon vandaan, wie het ook is, en bel dezelfde dag een arts of een organisatie die hierin is gespecialiseerd.`,
          content_en: `Don't force a child to kiss anybody, not even family. Greeting or waving is enough.
Teach them three things. Nobody touches what is under your swimwear, except to wash you or to make you better, and then you know why. Touching is never a secret. And if something happens, tell me, I will never be angry with you.
Does your child tell you something? Believe them, stay calm and say: “It's good that you told me. It isn't your fault.” Keep your child away from that person, whoever it is, and on the same day call a doctor or an organisation that specialises in this.`,
        },
      ],
      title_nl: "Zijn lichaam is van hem",
      title_en: "Their body is their own",
    },
    {
      title: "الشاشة الأولى في البيت هاتفي.",
      sections: [
        {
          content: `قبل أن نعدَّ دقائق الولد نعدُّ دقائقنا. الهاتف نفسه يخبرك كم مرةً فتحته أمس. اقرأ الرقم على أهلك، واضحكوا منه معًا.

ثم اختر بابًا واحدًا تغلقه: عشر دقائق بعد دخولك البيت، والهاتف في جيب المعطف. إنها الدقائق التي يريد فيها الجميع أن يحكوا لك شيئًا.`,
          content_nl: `Tel eerst je eigen minuten, en dan pas die van je kind. Je telefoon houdt bij hoe vaak je hem gisteren pakte. Lees het thuis voor, en lach er samen om.
Kies dan één moment zonder: laat hem de eerste tien minuten na thuiskomst in je jaszak. Dat zijn de minuten waarin iedereen je iets wil vertellen.`,
          content_en: `First count your own minutes, and only then your child's. Your phone knows how often you picked it up yesterday. Read it out at home, and laugh about it together.
Then choose one moment without it: for the first ten minutes after you come home, leave it in your coat pocket. Those are the minutes in which everybody wants to tell you something.`,
        },
      ],
      title_nl: "Het eerste scherm is dat van jou",
      title_en: "The first screen is yours",
    },
    {
      title: "مكان الشاشة نصف القاعدة.",
      sections: [
        {
          content: `قاعدةٌ واحدةٌ توفِّر عشر قواعد: الشاشات في الغرفة التي نجلس فيها، وتُشحن كلُّها ليلًا في المطبخ، وهواتفنا معها.

لا نقولها عقابًا ولا خوفًا. نقول: «ما نراه نراه مع الناس». والولد الذي يعرف أن أمَّه تمرُّ خلفه يختار وحده أشياء أحسن.`,
          content_nl: `Eén regel bespaart je tien andere: schermen horen in de kamer waar we samen zitten, en 's nachts laden ze allemaal op in de keuken. Die van ons ook.
Breng het niet als straf. Zeg: “Wat we kijken, kijken we waar anderen bij zijn.” Een kind dat weet dat er af en toe iemand langsloopt, kiest zelf al wat beter.`,
          content_en: `One rule saves you ten others: screens belong in the room where we sit together, and at night they all charge in the kitchen. Ours, too.
Don't present it as a punishment. Say: “What we watch, we watch where others are.” A child who knows that somebody walks past now and then chooses a little better by themselves.`,
        },
      ],
      title_nl: "De plek van het scherm is de halve regel",
      title_en: "Where the screen is, is half the rule",
    },
    {
      title: "للجسد حقٌّ في النوم.",
      sections: [
        {
          content: `كان عبد الله بن عمرو يصوم النهار ويقوم الليل كلَّه، فقال له النبيُّ صلى الله عليه وسلم: «فَإِنَّ لِجَسَدِكَ عَلَيْكَ حَقًّا» (رواه البخاري). هذا في العبادة، فكيف بمقطعٍ بعد مقطع؟

أطفئوا الشاشات قبل النوم بساعة، وليكن عند السرير كتابٌ أو حكاية. وإن بقي الولد لا ينام أسابيع، أو كان متعبًا في النهار دائمًا، فاسألوا الطبيب.`,
          content_nl: `3Abdoellaah ibn 3Amr vastte elke dag en bad de hele nacht. De Profeet ﷺ zei tegen hem: «فَإِنَّ لِجَسَدِكَ عَلَيْكَ حَقًّا», interpretatie van de betekenis: «Je lichaam heeft recht op je.» (al-Boechaarie) Dat ging over aanbidding, laat staan over nog een filmpje.
Zet de schermen een uur voor het slapengaan uit, en leg een boek bij het bed. Slaapt je kind wekenlang slecht, of is het overdag steeds moe? Ga dan naar de huisarts.`,
          content_en: `3Abdoellaah ibn 3Amr fasted every day and prayed all night. The Prophet ﷺ told him: «فَإِنَّ لِجَسَدِكَ عَلَيْكَ حَقًّا», interpretation of the meaning: «Your body has a right over you.» (al-Boechaarie) That was about worship, let alone about one more clip.
Switch the screens off an hour before bedtime, and put a book by the bed. Does your child sleep badly for weeks, or are they always tired during the day? Then see a doctor.`,
        },
      ],
      title_nl: "Je lichaam heeft recht op slaap",
      title_en: "Your body has a right to sleep",
    },
    {
      title: "نشاهد معه مرة.",
      sections: [
        {
          content: `اطلب من ولدك أن يريك ما يحبُّه هو، واجلس عشرين دقيقةً ولا تنتقد شيئًا.

ثم اسأله سؤالًا واحدًا: «من أعجبك فيه، ولماذا؟» ستسمع ما يعجبه في الناس: القوة، أو المزاح، أو الوفاء. وهذا خبرٌ لا يعطيك إياه أيُّ برنامجٍ للمراقبة.`,
          content_nl: `Vraag of je kind wil laten zien wat het zelf leuk vindt. Ga er twintig minuten naast zitten en geef geen commentaar.
Stel daarna één vraag: “Wie vind je goed, en waarom?” Dan hoor je wat je kind in mensen bewondert: kracht, humor of trouw. Geen programma dat meekijkt, kan je dat vertellen.`,
          content_en: `Ask whether your child will show you what they like themselves. Sit beside them for twenty minutes, and make no remarks.
Then ask one question: “Whom do you like in it, and why?” You will hear what your child admires in people: strength, humour or loyalty. No monitoring program can tell you that.`,
        },
      ],
      title_nl: "Kijk één keer mee",
      title_en: "Watch along once",
    },
    {
      title: "من يدفع ثمن هذا؟",
      sections: [
        {
          content: `المقطع مجانيٌّ لأن أحدًا يدفع. والولد لا يعرف ذلك حتى نقوله له.

العبوا لعبة «صيد الإعلانات»: من وجد إعلانًا لا يقول إنه إعلانٌ نال نقطة. الحذاء في يد البطل، والعلبة على طاولة المتكلِّم. بعد أسبوعٍ يصير الولد هو الذي ينبِّهكم، ويسأل قبل الشراء: هل أريده، أم أرادوا لي أن أريده؟`,
          content_nl: `Een filmpje is gratis omdat iemand anders betaalt. Dat weet een kind pas als je het vertelt.
Ga op reclamejacht: wie reclame vindt die niet zegt dat het reclame is, krijgt een punt. De schoenen van de held, het blikje naast de presentator. Na een week wijst je kind ze aan, en vraagt het zich in de winkel af: “Wil ik dit, of willen zij dat ik dit wil?”`,
          content_en: `A clip is free because somebody else pays. A child doesn't know that until you tell them.
Go hunting for advertisements: whoever finds one that doesn't say it is one gets a point. The hero's shoes, the can beside the presenter. After a week your child points them out, and asks in the shop: “Do I want this, or do they want me to want it?”`,
        },
      ],
      title_nl: "Wie betaalt dit filmpje?",
      title_en: "Who pays for this clip?",
    },
    {
      title: "النهاية قبل البداية.",
      sections: [
        {
          content: `أصعب لحظةٍ ليست اللعب، بل تركه. وأكثر الألعاب والمقاطع صُنعت بلا نهاية، فنصنع نحن لها نهاية.

قبل أن يبدأ اسأله: «متى تنتهي؟ بعد هذه الجولة أم بعد حلقتين؟» ثم يضبط هو المنبِّه بيده. وقبل النهاية بخمس دقائق اجلس بجانبه واسأله أين وصل. فالخروج مع رفيقٍ أسهل من صرخةٍ من الباب.`,
          content_nl: `Spelen is niet moeilijk, ophouden wel. De meeste spelletjes en filmpjes hebben geen einde, dus dat maken we er zelf aan.
Vraag vooraf: “Wanneer ben je klaar, na dit potje of na twee afleveringen?” Laat je kind zelf de wekker zetten. Ga er vijf minuten voor tijd even bij zitten en vraag hoe ver het is. Samen ophouden gaat makkelijker dan na een schreeuw vanuit de gang.`,
          content_en: `Playing isn't hard, stopping is. Most games and clips have no end, so we make one ourselves.
Ask beforehand: “When will you be done, after this round or after two episodes?” Let your child set the alarm. Five minutes before time, sit down with them and ask how far they are. Stopping together is easier than stopping at a shout from the hall.`,
        },
      ],
      title_nl: "Spreek het einde af voor het begin",
      title_en: "Agree on the end before the beginning",
    },
    {
      title: "إذا رأى ما يؤذيه.",
      sections: [
        {
          content: `سيرى ولدك يومًا صورةً لم يبحث عنها، والسؤال هو: إلى من يذهب بعدها؟

قل له اليوم، قبل أن يقع شيء: «إذا رأيتَ شيئًا أخافك أو أخجلك فأغلقه وتعالَ إليَّ. لن آخذ منك الجهاز لأنك أخبرتني». ثم أوفِ بوعدك. فمن عوقب لأنه أخبر لم يخبر مرةً ثانية.`,
          content_nl: `Op een dag ziet je kind een beeld waar het niet naar zocht. Naar wie gaat het dan toe?
Zeg vandaag, voordat er iets gebeurt: “Zie je iets engs of iets waar je je voor schaamt, doe het dan weg en kom naar mij. Ik pak niets van je af omdat je het vertelt.” En houd je daaraan. Wie straf krijgt omdat hij het vertelde, vertelt het geen tweede keer.`,
          content_en: `One day your child will see a picture they weren't looking for. To whom will they go then?
Say it today, before anything happens: “If you see something scary, or something that makes you ashamed, close it and come to me. I won't take anything away from you because you told me.” And keep to it. Whoever is punished for telling doesn't tell a second time.`,
        },
      ],
      title_nl: "Als je kind iets naars ziet",
      title_en: "When your child sees something nasty",
    },
    {
      title: "خبر وصل إلى الهاتف.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «كَفَى بِالْمَرْءِ كَذِبًا أَنْ يُحَدِّثَ بِكُلِّ مَا سَمِعَ» (رواه مسلم). واليوم يُحدِّث الناس بضغطة إصبع.

قاعدة البيت: قبل أن نرسل خبرًا نسأل من قاله أولًا، ومتى، وهل يؤذي أحدًا. ومن لم يجد جوابًا لم يرسل. طبِّقوها اليوم على رسالةٍ في مجموعة العائلة، وليكن الولد هو المحقِّق.`,
          content_nl: `De Profeet ﷺ zei: «كَفَى بِالْمَرْءِ كَذِبًا أَنْ يُحَدِّثَ بِكُلِّ مَا سَمِعَ», interpretatie van de betekenis: «Wie alles doorvertelt wat hij hoort, liegt daarmee al genoeg.» (Moeslim) Doorvertellen doen we nu met één vinger.
Maak er een huisregel van. Voordat we iets doorsturen, vragen we ons af wie het als eerste zei, wanneer dat was, en of het iemand pijn doet. Weet je het niet, stuur het dan niet. Probeer het vandaag op een bericht uit de familiegroep, met je kind als speurder.`,
          content_en: `The Prophet ﷺ said: «كَفَى بِالْمَرْءِ كَذِبًا أَنْ يُحَدِّثَ بِكُلِّ مَا سَمِعَ», interpretation of the meaning: «Whoever passes on all that they hear is lying enough by that alone.» (Moeslim) Nowadays we pass things on with one finger.
Make it a rule of the house. Before we forward anything, we ask who said it first, when that was, and whether it hurts anybody. If you don't know, don't send it. Try it today on a message from the family group, with your child as the detective.`,
        },
      ],
      title_nl: "Een bericht dat rondgaat",
      title_en: "A message that goes round",
    },
    {
      title: "صورته ملكٌ له.",
      sections: [
        {
          content: `سينظر ولدك يومًا إلى كلِّ ما نشرناه عنه. فاسأله قبل أن تنشر: «أتحبُّ أن يرى الناس هذه؟»، وإن كان صغيرًا فاسأل نفسك: هل كنتُ أحبُّها لي؟

ولا ننشر صورة ولدٍ وهو يبكي أو يستحمُّ، ولا صورةً يظهر فيها اسم مدرسته أو باب بيته. والصورة الجميلة تصل إلى الجدَّين برسالةٍ لهما وحدهما.`,
          content_nl: `Op een dag ziet je kind alles terug wat wij over hem op internet hebben gezet. Vraag dus eerst: “Mogen anderen deze zien?” Is je kind nog klein, vraag je dan af of je zelf zo op de foto had willen staan.
Deel nooit een foto van een kind dat huilt of in bad zit, of een foto waarop zijn school of de voordeur te herkennen is. Stuur de mooie gewoon naar opa en oma.`,
          content_en: `One day your child will see everything that we put on the internet about them. So ask first: “May others see this one?” If your child is still small, ask yourself whether you would have liked to be in the picture like that.
Never share a photo of a child who is crying or in the bath, or one that shows their school or your front door. Just send the lovely ones to the grandparents.`,
        },
      ],
      title_nl: "Zijn foto is van hem",
      title_en: "Their photo is theirs",
    },
    {
      title: "صوت غريب في اللعبة.",
      sections: [
        {
          content: `في كثيرٍ من الألعاب يتكلَّم الولد مع من لا يعرف وجهه. بعضهم أولادٌ مثله، وبعضهم ليس كذلك.

اتفقا على ثلاث لاءات: لا اسم المدرسة ولا العنوان، ولا صورة، ولا لقاء. ومن قال له «لا تخبر أهلك» فهذا هو الذي نخبر عنه. والعب معه مرةً في الشهر، فتعرف الأصوات التي يسمعها.`,
          content_nl: `In veel spellen praat een kind met mensen van wie het het gezicht niet kent. Sommigen zijn kinderen, anderen niet.
Spreek drie keer nee af: geen school of adres, geen foto, geen afspraak om elkaar te zien. En zegt iemand “vertel het niet aan je ouders”, dan vertelt je kind het juist wel. Speel één keer per maand mee, dan ken je de stemmen die het hoort.`,
          content_en: `In many games a child talks with people whose faces they don't know. Some are children like them, others aren't.
Agree on three noes: no school or address, no photo, no meeting. And if somebody says “don't tell your parents”, that is exactly what your child does tell. Play along once a month, and you will know the voices that they hear.`,
        },
      ],
      title_nl: "Een vreemde in het spel",
      title_en: "A stranger in the game",
    },
    {
      title: "أخبار الحرب والصغار.",
      sections: [
        {
          content: `الصغير يظنُّ أن البيت الذي يُهدم في الشاشة في الشارع المجاور، وكلما أُعيد المقطع ظنَّ أنه هُدم بيتٌ آخر.

أغلقوا الصورة والصوت وهو في الغرفة. واسألوه: «ماذا سمعت؟»، وأجيبوا عما سأل فقط. ثم افعلوا شيئًا بالأيدي: دعاءٌ معًا، وشيءٌ من حصَّالته لمن فقدوا بيوتهم. فالحزن الذي له عملٌ أخفُّ من الحزن الذي ينظر فقط.`,
          content_nl: `Een jong kind denkt dat het huis dat op het scherm instort, om de hoek staat. En bij elke herhaling stort er voor hem weer een ander huis in.
Zet beeld en geluid uit als je kind in de kamer is. Vraag wat het heeft gehoord, en geef alleen antwoord op wat het vraagt. Doe daarna samen iets: een smeekbede, en wat uit de spaarpot voor mensen die hun huis kwijt zijn. Verdriet waar je iets mee kunt, is lichter dan verdriet waar je alleen naar kijkt.`,
          content_en: `A young child thinks that the house collapsing on the screen is round the corner. And with every repeat, to them another house falls down.
Switch off picture and sound when your child is in the room. Ask what they have heard, and answer only what they ask. Then do something together: a prayer, and something from the money box for people who have lost their homes. Sadness that has something to do is lighter than sadness that only watches.`,
        },
      ],
      title_nl: "Nieuws over oorlog",
      title_en: "News of war",
    },
    {
      title: "بيوت بلا غسيل.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم في أمر الدنيا: «انْظُرُوا إِلَى مَنْ أَسْفَلَ مِنْكُمْ وَلاَ تَنْظُرُوا إِلَى مَنْ هُوَ فَوْقَكُمْ» (رواه مسلم). والشاشة تُرينا من فوقنا طول النهار، وبعد الترتيب والإضاءة.

أرِ ابنتك كيف تُصنع الصورة: رتِّبا زاويةً من طاولةٍ مليئة، وصوِّراها، ثم ابتعدا خطوتين وصوِّرا الباقي. ضعا الصورتين جنبًا إلى جنب، فهما درسٌ لا يُنسى.`,
          content_nl: `Over wat mensen in deze wereld hebben, zei de Profeet ﷺ: «انْظُرُوا إِلَى مَنْ أَسْفَلَ مِنْكُمْ وَلاَ تَنْظُرُوا إِلَى مَنْ هُوَ فَوْقَكُمْ», interpretatie van de betekenis: «Kijk naar wie minder heeft dan jullie, en niet naar wie meer heeft.» (Moeslim) Op een scherm zien we de hele dag wie meer heeft, en dan nog opgeruimd en goed belicht.
Laat je dochter zien hoe zo'n foto ontstaat. Ruim één hoekje van een rommelige tafel op en maak er een foto van. Doe twee stappen achteruit en neem de rest erbij. Leg de twee naast elkaar, dat vergeet ze niet meer.`,
          content_en: `Of what people have in this world the Prophet ﷺ said: «انْظُرُوا إِلَى مَنْ أَسْفَلَ مِنْكُمْ وَلاَ تَنْظُرُوا إِلَى مَنْ هُوَ فَوْقَكُمْ», interpretation of the meaning: «Look at those who have less than you, and not at those who have more.» (Moeslim) On a screen we see all day long who has more, and tidied up and well lit at that.
Show your daughter how such a picture is made. Tidy one corner of a messy table and take a photo. Then step back twice and take in the rest. Put the two side by side, and she won't forget it.`,
        },
      ],
      title_nl: "Huizen zonder afwas",
      title_en: "Homes without washing-up",
    },
    {
      title: "غير «كيف كانت المدرسة؟»",
      sections: [
        {
          content: `«كيف كانت المدرسة؟» جوابها كلمة: «جيدة». والولد لا يخفي شيئًا، لكنه لا يعرف من أين يبدأ.

اسأل سؤالًا له صورة: بجانب من جلستَ وقت الأكل؟ من ضحك اليوم، وعلى ماذا؟ ما أطول دقيقةٍ في يومك؟ سؤالٌ واحدٌ يكفي، بعد أن يأكل شيئًا. وإن لم يُجب فاحكِ أنت عن أطول دقيقةٍ في يومك.`,
          content_nl: `“Hoe was het op school?” “Goed.” Je kind verzwijgt niets, het weet alleen niet waar het moet beginnen.
Vraag iets waar een plaatje bij hoort. Naast wie zat je met de lunch? Wie moest er lachen, en waarom? Welke minuut duurde het langst? Eén vraag is genoeg, en pas na een boterham. Komt er niets? Vertel dan over jóuw langste minuut.`,
          content_en: `“How was school?” “Fine.” Your child isn't hiding anything, they just don't know where to begin.
Ask something that comes with a picture. Whom did you sit beside at lunch? Who laughed, and why? Which minute was the longest? One question is enough, and only after a sandwich. Does nothing come? Then tell about your own longest minute.`,
        },
      ],
      title_nl: "Iets anders dan “Hoe was het?”",
      title_en: "Something other than “How was it?”",
    },
    {
      title: "نعرف المعلمة قبل المشكلة.",
      sections: [
        {
          content: `أول رسالةٍ إلى المعلمة لتكن شكرًا: «رجع أمس وهو يحكي عن النجوم. جزاكِ الله خيرًا». كلماتٌ قليلة، وتصير بعدها المكالمة الصعبة أسهل على الاثنين.

وأخبرها في أول السنة بثلاثة أشياء لا تراها في الملف: ما الذي يهدِّئ ولدك، وما الذي يخيفه، وما الذي يحسنه. ولا تذكرها في البيت إلا بخير، فهو يقضي معها يومه.`,
          content_nl: `Laat je eerste berichtje aan de juf een bedankje zijn: “Hij had het gisteren de hele avond over de sterren. Dank u wel.” Daarna is een lastig gesprek voor jullie allebei makkelijker.
Vertel haar aan het begin van het jaar drie dingen die niet in het dossier staan: waar je kind rustig van wordt, waar het bang voor is en waar het goed in is. En praat thuis netjes over haar, want je kind zit de hele dag bij haar in de klas.`,
          content_en: `Let your first message to the teacher be a thank-you: “Yesterday he talked about the stars all evening. Thank you.” After that a difficult talk is easier for both of you.
At the start of the year, tell her three things that aren't in the file: what calms your child, what frightens them and what they are good at. And speak well of her at home, for your child spends the whole day in her class.`,
        },
      ],
      title_nl: "Leer de juf kennen vóór er iets is",
      title_en: "Know the teacher before there is trouble",
    },
    {
      title: "الفسحة درسٌ بلا معلم.",
      sections: [
        {
          content: `في الصفِّ تُوزَّع الأدوار، وفي الساحة يوزِّعها الأولاد: من يقود، ومن يتبع، ومن يقف عند الجدار.

اسأل ولدك: «من يختار اللعبة عندكم؟». فإن كان هو فاسأله من ينتظر أن يُسأل. وإن كان عند الجدار فلا تقل «اذهب والعب معهم»، بل ساعده على جملةٍ واحدةٍ وولدٍ واحد: «أتحتاج إلى حارس مرمى؟». وادعُ ذلك الولد إلى بيتكم.`,
          content_nl: `In de klas verdeelt de juf de rollen, op het plein doen de kinderen dat zelf. Wie is de baas, wie loopt mee en wie staat bij de muur?
Vraag je kind wie bij hen het spel kiest. Is het je kind zelf, vraag dan wie er staat te wachten tot hij gevraagd wordt. Staat je kind bij de muur, zeg dan niet “ga toch meedoen”. Oefen één zin voor één kind: “Hebben jullie nog een keeper nodig?” En nodig dat kind eens thuis uit.`,
          content_en: `In the classroom the teacher hands out the parts, in the playground the children do it themselves. Who leads, who follows, and who stands by the wall?
Ask your child who chooses the game. If it is your child, ask who is waiting to be asked. If your child stands by the wall, don't say “go and join in”. Practise one sentence for one child: “Do you need a goalkeeper?” And invite that child to your home one day.`,
        },
      ],
      title_nl: "De pauze is ook een les",
      title_en: "Break time is a lesson, too",
    },
    {
      title: "سؤال لا أعرف جوابه.",
      sections: [
        {
          content: `يرجع الولد بسؤالٍ عن الخلق أو عن القدر، فنخاف ونقول: «لا تسأل هذا». فيسأل غيرنا.

قال الله تعالى: ﴿فَسۡـَٔلُوٓاْ أَهۡلَ ٱلذِّكۡرِ إِن كُنتُمۡ لَا تَعۡلَمُونَ﴾ [سورة النحل: ٤٣]. قل له: «سؤالٌ جميل، ولا أعرف جوابه. نكتبه ونسأل من يعرف». ثم افعل ذلك هذا الأسبوع حقًّا، وخذه معك. يتعلَّم الجواب، ويتعلَّم أن الإيمان لا يخاف من السؤال.`,
          content_nl: `Je kind komt thuis met een vraag over de schepping of de voorbeschikking. Wij schrikken en zeggen: “Dat moet je niet vragen.” Dan vraagt het het aan een ander.
Allaah zegt: «فَسۡـَٔلُوٓاْ أَهۡلَ ٱلذِّكۡرِ إِن كُنتُمۡ لَا تَعۡلَمُونَ», interpretatie van de betekenis: «Vraag het aan de mensen van kennis als jullie het niet weten.» (an-Nahl: 43) Zeg dus: “Mooie vraag, en ik weet het niet. We schrijven hem op en vragen het aan iemand die er verstand van heeft.” Doe dat dan ook, deze week nog, en neem je kind mee. Zo leert het dat geloof niet bang is voor vragen.`,
          content_en: `Your child comes home with a question about creation or destiny. We take fright and say: “You shouldn't ask that.” Then they ask somebody else.
Allaah says: «فَسۡـَٔلُوٓاْ أَهۡلَ ٱلذِّكۡرِ إِن كُنتُمۡ لَا تَعۡلَمُونَ», interpretation of the meaning: «Ask the people of knowledge if you don't know.» (an-Nahl: 43) So say: “A fine question, and I don't know. We'll write it down and ask somebody who does.” Then really do so before the week is out, and take your child along. They learn that faith isn't afraid of questions.`,
        },
      ],
      title_nl: "Een vraag die ik niet kan beantwoorden",
      title_en: "A question that I can't answer",
    },
    {
      title: "ركن للصلاة في المدرسة.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «وَجُعِلَتْ لِيَ الأَرْضُ مَسْجِدًا وَطَهُورًا» (رواه البخاري). فيكفي ركنٌ نظيفٌ هادئٌ وخمس دقائق.

لا تترك ولدك يطلب وحده. اكتب إلى المدرسة بلطف: أيُّ صلاةٍ تدخل في وقت الدوام، وكم تأخذ، وأيُّ غرفةٍ تكون فارغة. وإن لم يتيسَّر، أو جاء امتحانٌ في الوقت، فاسأل عالمًا تثق به ماذا يفعل. أما الصغير فلم تجب عليه بعد، ويكفيه أن يفرح بها في البيت.`,
          content_nl: `De Profeet ﷺ zei: «وَجُعِلَتْ لِيَ الأَرْضُ مَسْجِدًا وَطَهُورًا», interpretatie van de betekenis: «De aarde is voor mij gemaakt tot een plek om te bidden en een middel om rein te worden.» (al-Boechaarie) Een schoon, rustig hoekje en vijf minuten zijn dus genoeg.
Laat je kind het niet alleen regelen. Schrijf de school een vriendelijk briefje: welk gebed onder schooltijd valt, hoelang het duurt en welk lokaal dan leeg is. Lukt het niet, of is er net een examen? Leg het voor aan een geleerde die je vertrouwt. Voor een jong kind is het gebed nog geen plicht. Plezier in bidden thuis is dan genoeg.`,
          content_en: `The Prophet ﷺ said: «وَجُعِلَتْ لِيَ الأَرْضُ مَسْجِدًا وَطَهُورًا», interpretation of the meaning: «The earth was made for me a place to pray and a means of purification.» (al-Boechaarie) So a clean, quiet corner and five minutes are enough.
Don't leave your child to arrange it alone. Write the school a friendly note: which prayer falls within school hours, how long it takes, and which room is empty then. If it can't be done, or there is an exam just then, put it to a scholar you trust. For a young child prayer isn't a duty yet. Enjoying it at home is enough.`,
        },
      ],
      title_nl: "Een plek om te bidden op school",
      title_en: "A place to pray at school",
    },
    {
      title: "يوم الحفلة.",
      sections: [
        {
          content: `أصعب ما في الحفلة المفاجأة: أن يقف الولد أمام الشمعة أو اللباس أو الطعام ولا يعرف ماذا يفعل، والجميع ينظر.

اسأل المعلمة قبل أسبوعٍ ماذا سيكون. ثم قل لولدك ثلاث جمل: في هذا نشارك، وهذا ليس لنا، وهذا ما تفعله في ذلك الوقت. وأعطه طعامًا يقدِّمه للجميع. وإن لم تعرف أين الحدُّ فاسأل عالمًا يعرف بلدك. واصنعوا من عيدكم يومًا يحكي عنه هو.`,
          content_nl: `Het lastigste aan een schoolfeest is de verrassing: een kaars, een verkleedkist of een schaal snoep, en iedereen kijkt wat je doet.
Vraag de juf een week van tevoren wat er gaat gebeuren. Zeg dan drie dingen tegen je kind: hieraan doe je mee, dit is niet van ons, en dit doe je zolang. Geef iets lekkers mee voor de hele klas. Weet je niet waar de grens ligt, vraag het dan aan een geleerde die je land kent. En maak van jullie eigen feest iets waar je kind over wil vertellen.`,
          content_en: `The hardest thing about a school party is the surprise: a candle, a dressing-up box or a bowl of sweets, and everybody looking at what you do.
Ask the teacher a week beforehand what will happen. Then tell your child three things: this you join in, this isn't ours, and this is what you do meanwhile. Send along a treat for the whole class. If you don't know where the line is, ask a scholar who knows your country. And make your own feast something that your child wants to tell about.`,
        },
      ],
      title_nl: "Feest op school",
      title_en: "A party at school",
    },
    {
      title: "الدرجة ليست اسمه.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «احْرِصْ عَلَى مَا يَنْفَعُكَ وَاسْتَعِنْ بِاللَّهِ وَلاَ تَعْجِزْ» (رواه مسلم). فيها سعيٌ ودعاءٌ وقيام، وليس فيها «كن الأول».

إذا جاء بورقةٍ ضعيفة فابحثا أولًا عن ثلاثة أجوبةٍ صحيحة، ثم عن خطأٍ واحدٍ نفهمه اليوم. ولا تقل «أنت كسول» ولا «أنت عبقري»، فكلتاهما ثوبٌ ضيِّق. قل: «رأيتُك تعيد المسألة بعد أن أخطأت».`,
          content_nl: `De Profeet ﷺ zei: «احْرِصْ عَلَى مَا يَنْفَعُكَ وَاسْتَعِنْ بِاللَّهِ وَلاَ تَعْجِزْ», interpretatie van de betekenis: «Zet je in voor wat je goeddoet, vraag Allaah om hulp en geef het niet op.» (Moeslim) Je best doen, bidden en weer opstaan dus. Er staat niet bij dat je de eerste moet zijn.
Komt je kind thuis met een slecht cijfer? Zoek samen eerst drie goede antwoorden, en dan één fout die je vandaag gaat begrijpen. Noem je kind niet lui, en ook niet geniaal, want in zo'n woord zit je vast. Zeg: “Ik zag dat je die som opnieuw probeerde.”`,
          content_en: `The Prophet ﷺ said: «احْرِصْ عَلَى مَا يَنْفَعُكَ وَاسْتَعِنْ بِاللَّهِ وَلاَ تَعْجِزْ», interpretation of the meaning: «Strive for what is good for you, ask Allaah for help, and don't give up.» (Moeslim) So: do your best, pray, and get up again. It doesn't say that you must be the first.
Does your child come home with a poor mark? Together, look first for three right answers, and then for one mistake that you will understand today. Don't call your child lazy, nor a genius, for such a word is a tight coat. Say: “I saw that you tried that sum again.”`,
        },
      ],
      title_nl: "Een cijfer is geen naam",
      title_en: "A mark isn't a name",
    },
    {
      title: "الذي يقف ويتفرج.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «انْصُرْ أَخَاكَ ظَالِمًا أَوْ مَظْلُومًا» (رواه البخاري). فسألوه كيف ننصره ظالمًا، فقال إنك تمسك يده عن الظلم.

علِّم ولدك ثلاثة أعمالٍ لمن يرى سخريةً في الساحة: لا يضحك معهم، ويقف بجانب من سُخر منه، ويخبر كبيرًا. ليس مطلوبًا منه أن يصارع أحدًا. وبعد ذلك تكفي جملة: «تعالَ نمشِ معًا».`,
          content_nl: `De Profeet ﷺ zei: «انْصُرْ أَخَاكَ ظَالِمًا أَوْ مَظْلُومًا», interpretatie van de betekenis: «Help je broeder, of hij nu onrecht doet of onrecht wordt aangedaan.» (al-Boechaarie) Hoe help je iemand die onrecht doet? Door hem tegen te houden, legde hij uit.
Leer je kind wat het kan doen als er iemand wordt gepest: niet meelachen, naast de ander gaan staan en een volwassene erbij halen. Vechten hoeft niet. “Kom, we lopen samen” is al genoeg.`,
          content_en: `The Prophet ﷺ said: «انْصُرْ أَخَاكَ ظَالِمًا أَوْ مَظْلُومًا», interpretation of the meaning: «Help your brother, whether he does wrong or is wronged.» (al-Boechaarie) How do you help somebody who does wrong? By holding him back, he explained.
Teach your child what they can do when somebody is being bullied: not laugh along, go and stand beside the other, and fetch a grown-up. There is no need to fight. “Come, let's walk together” is enough.`,
        },
      ],
      title_nl: "Wie erbij staat en kijkt",
      title_en: "The one who stands by",
    },
    {
      title: "لغتان في فمٍ واحد.",
      sections: [
        {
          content: `قال الله تعالى: ﴿وَمِنۡ ءَايَٰتِهِۦ خَلۡقُ ٱلسَّمَٰوَٰتِ وَٱلۡأَرۡضِ وَٱخۡتِلَٰفُ أَلۡسِنَتِكُمۡ وَأَلۡوَٰنِكُمۡ﴾ [سورة الروم: ٢٢]. فاختلاف الألسنة آيةٌ من آيات الله، لا مشكلةٌ في الملف المدرسي.

كلِّم ولدك باللغة التي تضحك بها وتغنِّي، فهي أغنى ما عندك. وإذا خلط كلمتين فلا تصحِّح، أعد الجملة أنت كاملةً وأكمل الحديث. وليكن لكلِّ لغةٍ وقتٌ لذيذ: حكاية قبل النوم بهذه، ولعبةٌ في السيارة بتلك.`,
          content_nl: `Allaah zegt: «وَمِنۡ ءَايَٰتِهِۦ خَلۡقُ ٱلسَّمَٰوَٰتِ وَٱلۡأَرۡضِ وَٱخۡتِلَٰفُ أَلۡسِنَتِكُمۡ وَأَلۡوَٰنِكُمۡ», interpretatie van de betekenis: «Tot Zijn tekenen behoren de schepping van de hemelen en de aarde, en de verscheidenheid van jullie talen en kleuren.» (ar-Roem: 22) Een tweede taal is dus een teken van Allaah, en geen probleem in een schooldossier.
Praat met je kind in de taal waarin je lacht en zingt, want daar heb je de meeste woorden voor. Haalt het twee talen door elkaar, verbeter het dan niet. Zeg de zin zelf goed en praat verder. Geef elke taal iets leuks: het verhaaltje voor het slapen in de ene, het spelletje in de auto in de andere.`,
          content_en: `Allaah says: «وَمِنۡ ءَايَٰتِهِۦ خَلۡقُ ٱلسَّمَٰوَٰتِ وَٱلۡأَرۡضِ وَٱخۡتِلَٰفُ أَلۡسِنَتِكُمۡ وَأَلۡوَٰنِكُمۡ», interpretation of the meaning: «Among His signs are the creation of the heavens and the earth, and the diversity of your languages and colours.» (ar-Roem: 22) So a second language is a sign of Allaah, and not a problem in a school file.
Talk to your child in the language in which you laugh and sing, for that is where you have most words. If they mix two languages, don't correct them. Say the sentence well yourself and go on talking. Give each language something nice: the bedtime story in one, the game in the car in the other.`,
        },
      ],
      title_nl: "Twee talen in één mond",
      title_en: "Two languages in one mouth",
    },
    {
      title: "الوحيد في الصف.",
      sections: [
        {
          content: `قد يكون ولدك الوحيدَ الذي يصوم، أو ابنتك الوحيدةَ التي تغطي شعرها. وقال الله تعالى إنه جعلنا شعوبًا وقبائل: ﴿لِتَعَارَفُوٓاْ﴾ [سورة الحجرات: ١٣]، لا ليذوب بعضنا في بعض.

تدرَّبا على جوابٍ قصيرٍ بوجهٍ طلق: «أصوم لله، وأفطر عند المغرب على التمر. أتريد أن تذوق؟». ومن كان عنده جوابٌ جاهزٌ لم يخف من السؤال. وابحث له عن ولدٍ واحدٍ مثله، ولو في مدرسةٍ أخرى.`,
          content_nl: `Misschien is je zoon de enige die vast, of je dochter de enige met een hoofddoek. Allaah zegt dat Hij ons tot volken en stammen maakte, «لِتَعَارَفُوٓاْ», interpretatie van de betekenis: «opdat jullie elkaar leren kennen.» (al-Hoedjoeraat: 13) Er staat niet dat we allemaal hetzelfde moeten worden.
Oefen samen een kort en vrolijk antwoord: “Ik vast voor Allaah, en bij zonsondergang eet ik dadels. Wil je er een proeven?” Wie een antwoord klaar heeft, is niet bang voor de vraag. En zoek één kind dat net zo is, al zit het op een andere school.`,
          content_en: `Perhaps your son is the only one who fasts, or your daughter the only one with a headscarf. Allaah says that He made us into peoples and tribes, «لِتَعَارَفُوٓاْ», interpretation of the meaning: «so that you may get to know one another.» (al-Hoedjoeraat: 13) It doesn't say that we must all become the same.
Together, practise a short and cheerful answer: “I fast for Allaah, and at sunset I eat dates. Would you like to try one?” Whoever has an answer ready isn't afraid of the question. And find one child who is the same, even if they go to another school.`,
        },
      ],
      title_nl: "De enige in de klas",
      title_en: "The only one in the class",
    },
    {
      title: "نختار المدرسة من ساحتها.",
      sections: [
        {
          content: `في يوم الزيارة كلُّ مدرسةٍ جميلة. فاطلب أن تأتي في يومٍ عادي، وقت الفسحة.

انظر أين يقف الكبار: بين الأولاد أم بعيدًا عنهم؟ واسأل المديرة عن آخر مرةٍ تأذَّى فيها تلميذٌ وماذا فعلوا. من قالت «لا يحدث هذا عندنا» لم تُجب. واسأل عن الصلاة والطعام قبل التسجيل. ثم اسأل ولدك، فهو الذي سيذهب.`,
          content_nl: `Op de open dag is elke school mooi. Vraag of je op een gewone dag mag komen, in de pauze.
Kijk waar de volwassenen staan: tussen de kinderen, of ver weg? Vraag naar de laatste keer dat een leerling werd gepest, en wat er toen gebeurde. “Dat komt hier niet voor” is geen antwoord. Vraag ook naar bidden en eten voordat je inschrijft. En vraag je kind wat het ervan vindt, want het gaat er elke dag heen.`,
          content_en: `On its open day every school is lovely. Ask whether you may come on an ordinary day, at break time.
See where the grown-ups stand: among the children, or far away? Ask about the last time a pupil was bullied, and what happened then. “That doesn't happen here” is no answer. Ask about praying and food as well before you enrol. And ask your child what they think, for it is they who will go there every day.`,
        },
      ],
      title_nl: "Kies een school op het plein",
      title_en: "Choose a school in its playground",
    },
    {
      title: "أول زيارة إلى المسجد قصيرة.",
      sections: [
        {
          content: `روى أبو قتادة أن النبيَّ صلى الله عليه وسلم «كَانَ يُصَلِّي وَهْوَ حَامِلٌ أُمَامَةَ» (رواه البخاري ومسلم)، وهي بنت ابنته زينب. إذا سجد وضعها، وإذا قام حملها.

فللصغير مكانٌ في المسجد. ابدأ بصلاةٍ هادئةٍ لا بصلاة الجمعة المزدحمة. قفا في طرف الصف، وفي جيبك لعبةٌ بلا صوت، واخرجا قبل أن يتعب. فالمقصود في أول مرةٍ أن يقول: متى نرجع؟`,
          content_nl: `Aboe Qataadah vertelde over de Profeet ﷺ dat «كَانَ يُصَلِّي وَهْوَ حَامِلٌ أُمَامَةَ», interpretatie van de betekenis: «hij bad terwijl hij Oemaamah droeg» (al-Boechaarie en Moeslim), het dochtertje van zijn dochter Zaynab. Als hij neerknielde, zette hij haar neer, en als hij opstond, tilde hij haar weer op.
Er is in de moskee dus plaats voor kleintjes. Begin met een rustig gebed en niet met de drukke vrijdag. Sta aan de rand van de rij, neem speelgoed mee dat geen geluid maakt, en ga weg voordat het te lang duurt. De eerste keer is geslaagd als je kind vraagt: “Wanneer gaan we weer?”`,
          content_en: `Aboe Qataadah told of the Prophet ﷺ that «كَانَ يُصَلِّي وَهْوَ حَامِلٌ أُمَامَةَ», interpretation of the meaning: «he prayed while he carried Oemaamah» (al-Boechaarie and Moeslim), the little girl of his daughter Zaynab. When he prostrated he put her down, and when he stood up he lifted her again.
So there is room for little ones in the mosque. Begin with a quiet prayer, and not with a crowded Friday. Stand at the end of the row, bring a toy that makes no sound, and leave before it gets too long. The first time has succeeded when your child asks: “When are we going again?”`,
        },
      ],
      title_nl: "Het eerste bezoek aan de moskee is kort",
      title_en: "The first visit to the mosque is short",
    },
    {
      title: "بكاء طفل في الصف الأخير.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم إنه يدخل في الصلاة يريد أن يطيلها: «فَأَسْمَعُ بُكَاءَ الصَّبِيِّ، فَأَتَجَوَّزُ فِي صَلاَتِي» (رواه البخاري). خفَّف هو، ولم يقل للأمِّ: اخرجي.

فإذا سمعتَ طفلًا يبكي، وليس طفلك، فالتفت إلى أهله بعد السلام وابتسم: «ما شاء الله، نوَّر المسجد». ولدك يقف بجانبك، ويتعلَّم الآن هل المسجد بيتُ رحمةٍ أم بيتُ صمت.`,
          content_nl: `De Profeet ﷺ vertelde dat hij soms een lang gebed wilde verrichten, en dan: «فَأَسْمَعُ بُكَاءَ الصَّبِيِّ، فَأَتَجَوَّزُ فِي صَلاَتِي», interpretatie van de betekenis: «Ik hoor een kind huilen, en dan houd ik mijn gebed kort.» (al-Boechaarie) Hij paste zich aan, en stuurde de moeder niet weg.
Hoor je in de moskee een kind huilen dat niet van jou is? Glimlach dan na het gebed naar de ouders: “Maa shaa' Allaah, wat fijn dat jullie er zijn.” Je eigen kind staat ernaast en ziet wat voor huis dit is.`,
          content_en: `The Prophet ﷺ told that he sometimes wanted to pray at length, and then: «فَأَسْمَعُ بُكَاءَ الصَّبِيِّ، فَأَتَجَوَّزُ فِي صَلاَتِي», interpretation of the meaning: «I hear a child crying, and I keep my prayer short.» (al-Boechaarie) He adapted, and didn't send the mother away.
Do you hear a child crying in the mosque who isn't yours? Then smile at the parents after the prayer: “Maa shaa' Allaah, how good that you are here.” Your own child stands beside you, and sees what kind of house this is.`,
        },
      ],
      title_nl: "Een huilend kind achter in de moskee",
      title_en: "A crying child at the back of the mosque",
    },
    {
      title: "معلم القرآن، كيف يخطئ عنده الولد؟",
      sections: [
        {
          content: `لا تسأل أولًا كم حفَّظ هذا المعلم. اجلس في الدرس الأول وانتظر أول خطأ. ماذا فعل المعلم؟

قال النبيُّ صلى الله عليه وسلم: «إِنَّ اللَّهَ رَفِيقٌ يُحِبُّ الرِّفْقَ» (رواه البخاري ومسلم). فإن صحَّح وابتسم فقد وجدتَ كنزًا، فاشكره وادعُ له. وإن ضرب أو سخر فأخرج ولدك في اليوم نفسه، وأخبر إدارة المسجد، وقل لولدك إن العيب ليس فيه ولا في القرآن.`,
          content_nl: `Vraag niet eerst hoeveel kinderen deze leraar de Qur'aan uit het hoofd leerde. Ga bij de eerste les zitten en wacht op de eerste fout. Wat doet hij dan?
De Profeet ﷺ zei: «إِنَّ اللَّهَ رَفِيقٌ يُحِبُّ الرِّفْقَ», interpretatie van de betekenis: «Allaah is zachtaardig en houdt van zachtheid.» (al-Boechaarie en Moeslim) Verbetert hij met een glimlach, dan heb je een schat gevonden. Bedank hem. Slaat hij of lacht hij kinderen uit, haal je kind er dan dezelfde dag nog weg en vertel het aan het bestuur. Zeg tegen je kind dat het niet aan hem ligt, en ook niet aan de Qur'aan.`,
          content_en: `Don't ask first how many children this teacher has taught the Qur'aan by heart. Sit in on the first lesson and wait for the first mistake. What does he do then?
The Prophet ﷺ said: «إِنَّ اللَّهَ رَفِيقٌ يُحِبُّ الرِّفْقَ», interpretation of the meaning: «Allaah is gentle and loves gentleness.» (al-Boechaarie and Moeslim) If he corrects with a smile, you have found a treasure. Thank him. If he hits children or laughs at them, take your child away that very day and tell the board. Tell your child that it wasn't their fault, nor that of the Qur'aan.`,
        },
      ],
      title_nl: "Een fout maken bij de Qur'aanleraar",
      title_en: "Making a mistake with the Qur'aan teacher",
    },
    {
      title: "مكان البنات.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «لاَ تَمْنَعُوا إِمَاءَ اللَّهِ مَسَاجِدَ اللَّهِ» (رواه البخاري ومسلم). وقد لا يمنعهنَّ أحدٌ بلسانه، ولكن يمنعهنَّ بابٌ ضيِّقٌ وغرفةٌ باردةٌ لا يُسمع فيها الإمام.

ادخلي يومًا مع ابنتك وانظري بعينيها: أين تضع حذاءها؟ هل ترى؟ هل تسمع؟ هل سلَّم عليها أحد؟ ثم اكتبي لإدارة المسجد شيئًا واحدًا يمكن إصلاحه هذا الشهر، واعرضي أن تساعدي فيه.`,
          content_nl: `De Profeet ﷺ zei: «لاَ تَمْنَعُوا إِمَاءَ اللَّهِ مَسَاجِدَ اللَّهِ», interpretatie van de betekenis: «Houd de dienaressen van Allaah niet weg van de moskeeën van Allaah.» (al-Boechaarie en Moeslim) Misschien zegt niemand dat zij weg moeten blijven. Maar een smal deurtje en een koude zaal waar je de imam niet hoort, zeggen het ook.
Ga eens met je dochter mee en kijk met haar ogen. Waar zet zij haar schoenen? Ziet en hoort ze iets? Groet iemand haar? Schrijf het bestuur over één ding dat deze maand al beter kan, en bied aan om te helpen.`,
          content_en: `The Prophet ﷺ said: «لاَ تَمْنَعُوا إِمَاءَ اللَّهِ مَسَاجِدَ اللَّهِ», interpretation of the meaning: «Don't keep the female servants of Allaah from the mosques of Allaah.» (al-Boechaarie and Moeslim) Perhaps nobody says that they should stay away. But a narrow door and a cold room where you can't hear the imam say it, too.
Go along with your daughter one day and look through her eyes. Where does she put her shoes? Can she see and hear anything? Does anybody greet her? Write to the board about one thing that could be better this very month, and offer to help.`,
        },
      ],
      title_nl: "De plek van de meisjes",
      title_en: "The girls' place",
    },
    {
      title: "عمل صغير في بيت الله.",
      sections: [
        {
          content: `كان في زمن النبيِّ صلى الله عليه وسلم إنسانٌ «كَانَ يَقُمُّ الْمَسْجِدَ» (رواه البخاري)، أي يكنسه. فلما مات ولم يخبروا النبيَّ سأل عنه، وذهب إلى قبره وصلَّى عليه.

فاسألوا إدارة المسجد عن عملٍ لولدكم: يرتِّب المصاحف، أو يوزِّع الماء في رمضان. من خدم مكانًا صار مكانه. وإذا مررتم بمن ينظِّف المسجد اليوم فسلِّموا عليه باسمه.`,
          content_nl: `In de tijd van de Profeet ﷺ was er iemand van wie verteld wordt: «كَانَ يَقُمُّ الْمَسْجِدَ», interpretatie van de betekenis: «Hij veegde de moskee.» (al-Boechaarie) Toen die overleed en niemand het vertelde, vroeg de Profeet naar hem. Hij ging naar het graf en bad voor hem.
Vraag het bestuur dus om een klusje voor je kind: de Qur'aans recht zetten, of water uitdelen in Ramadan. Een plek waar je iets voor doet, wordt ook van jou. En groet degene die nu de moskee schoonmaakt bij de naam.`,
          content_en: `In the time of the Prophet ﷺ there was somebody of whom it is told: «كَانَ يَقُمُّ الْمَسْجِدَ», interpretation of the meaning: «He swept the mosque.» (al-Boechaarie) When that person died and nobody mentioned it, the Prophet asked after them. He went to the grave and prayed there.
So ask the board for a job for your child: putting the Qur'aans straight, or handing out water in Ramadan. A place for which you do something becomes yours, too. And greet whoever cleans the mosque today by name.`,
        },
      ],
      title_nl: "Een klusje in het huis van Allaah",
      title_en: "A small job in the house of Allaah",
    },
    {
      title: "بعد خطبة الجمعة.",
      sections: [
        {
          content: `كثيرٌ من الأولاد لا يفهمون الخطبة: لغتها فوقهم، أو هي بلغةٍ لا يتكلَّمونها. فيتعلَّمون أن يجلسوا ويفكِّروا في شيءٍ آخر.

أعطه قبل الدخول مهمةً واحدة: «اصطد لي كلمة». وفي الطريق إلى البيت يقول كلمته، وتقول أنت كلمتك، ثم تسألان: ماذا نفعل بها قبل الجمعة القادمة؟ فإن كانت «الجار» زُرتما الجار.`,
          content_nl: `Veel kinderen begrijpen de preek niet. De woorden zijn te moeilijk, of het is een taal die ze niet spreken. Dan leren ze vooral om stil te zitten en aan iets anders te denken.
Geef daarom één opdracht mee naar binnen: “Vang een woord voor me.” Op weg naar huis noemt je kind zijn woord, en jij dat van jou. Bedenk dan wat jullie er vóór volgende vrijdag mee doen. Was het “buren”, ga dan bij de buren langs.`,
          content_en: `Many children don't understand the sermon. The words are too hard, or it is in a language that they don't speak. Then what they learn is to sit still and think of something else.
So give them one task before you go in: “Catch a word for me.” On the way home your child says their word, and you say yours. Then think of what you will do with it before next Friday. If it was “neighbours”, call on the neighbours.`,
        },
      ],
      title_nl: "Na de vrijdagpreek",
      title_en: "After the Friday sermon",
    },
    {
      title: "عيد له ألوان.",
      sections: [
        {
          content: `في يوم عيدٍ كان الحبشة يلعبون بالحراب في المسجد، فوقف النبيُّ صلى الله عليه وسلم يستر عائشة وهي تنظر إليهم، وقال لهم: «دُونَكُمْ يَا بَنِي أَرْفِدَةَ» (رواه البخاري ومسلم)، يشجِّعهم على اللعب.

فالفرح من العيد. اسأل ولدك اليوم: ماذا تريد أن يتكرَّر كلَّ عيد؟ فطيرةٌ في الفجر، أو هديةٌ بجانب الصحن، أو نزهةٌ مع أبناء العم. اكتبوها وأعيدوها كلَّ سنة، فمن هذا تُصنع الذاكرة.`,
          content_nl: `Op een feestdag speelden Abessijnen met hun speren in de moskee. 3Aa'ishah wilde kijken, en de Profeet ﷺ bleef voor haar staan. Hij moedigde hen aan: «دُونَكُمْ يَا بَنِي أَرْفِدَةَ», interpretatie van de betekenis: «Ga door, Banoe Arfidah!» (al-Boechaarie en Moeslim)
Plezier hoort dus bij het feest. Vraag je kind wat er elk jaar terug moet komen: pannenkoeken bij zonsopgang, een cadeautje naast je bord of met alle neven en nichten naar het bos. Schrijf het op, en doe het elk jaar opnieuw. Zo maak je een herinnering.`,
          content_en: `On a feast day some Abyssinians were playing with their spears in the mosque. 3Aa'ishah wanted to watch, and the Prophet ﷺ stayed standing in front of her. He encouraged them: «دُونَكُمْ يَا بَنِي أَرْفِدَةَ», interpretation of the meaning: «Go on, Banoe Arfidah!» (al-Boechaarie and Moeslim)
So pleasure belongs to the feast. Ask your child what should come back every year: pancakes at sunrise, a present beside your plate, or off to the woods with all the cousins. Write it down, and do it again each year. That is how a memory is made.`,
        },
      ],
      title_nl: "Een feest om niet te vergeten",
      title_en: "A feast to remember",
    },
    {
      title: "لا مسجد قريبًا منا.",
      sections: [
        {
          content: `بعض العائلات تسكن بعيدًا، والمسجد على بعد ساعة. ومع ذلك لا يفوت الولدَ كلُّ شيء.

اجعلوا في البيت صفًّا واحدًا مرةً في اليوم: ولدٌ يؤذِّن، وآخر يفرش السجاجيد، ثم دقيقتان من الكلام بعد الصلاة كما يفعل الناس في المساجد. ومرةً في الشهر اذهبوا إلى المسجد البعيد كأنها رحلة، ومعكم طعام الطريق. فالبعيد المحبوب خيرٌ من القريب الممل.`,
          content_nl: `Sommige gezinnen wonen ver weg, en de dichtstbijzijnde moskee is een uur rijden. Toch hoeft een kind niet alles te missen.
Vorm thuis één keer per dag een rij. Het ene kind roept de adhaan, het andere legt de kleden neer, en na het gebed blijven jullie nog even zitten praten, zoals in de moskee. Ga één keer per maand naar die verre moskee alsof het een uitstapje is, met broodjes voor onderweg.`,
          content_en: `Some families live far away, and the nearest mosque is an hour's drive. Still, a child needn't miss everything.
Form a row at home once a day. One child calls the adhaan, another lays out the mats, and after the prayer you sit and talk for a while, as people do in the mosque. Once a month, go to that distant mosque as if it were an outing, with sandwiches for the road.`,
        },
      ],
      title_nl: "Geen moskee in de buurt",
      title_en: "No mosque nearby",
    },
    {
      title: "رائحة الصاحب.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «مَثَلُ الْجَلِيسِ الصَّالِحِ وَالسَّوْءِ كَحَامِلِ الْمِسْكِ وَنَافِخِ الْكِيرِ» (رواه البخاري). فحامل المسك تشمُّ منه طيبًا ولو لم تشترِ، ونافخ الكير قد يحرق ثوبك أو تشمُّ منه رائحةً كريهة.

لا تقل «صاحبك نافخ كير». احكِ الحديث، ثم اسأل: «كيف تكون بعد أن تلعب مع فلان؟ خفيفًا أم غاضبًا؟». الولد يعرف الرائحة، ويحتاج إلى من يسأله عنها.`,
          content_nl: `De Profeet ﷺ zei: «مَثَلُ الْجَلِيسِ الصَّالِحِ وَالسَّوْءِ كَحَامِلِ الْمِسْكِ وَنَافِخِ الْكِيرِ», interpretatie van de betekenis: «Een goede en een slechte vriend zijn als iemand met muskus en iemand die de blaasbalg bedient.» (al-Boechaarie) Bij de een ruik je iets lekkers, ook als je niets koopt. Bij de ander schroei je je kleren, of ruik je iets vies.
Zeg nooit “die vriend van jou is zo'n blaasbalg”. Vertel de gelijkenis, en vraag dan: “Hoe voel je je als je met hem hebt gespeeld? Vrolijk of boos?” Je kind weet het best. Er moet alleen iemand naar vragen.`,
          content_en: `The Prophet ﷺ said: «مَثَلُ الْجَلِيسِ الصَّالِحِ وَالسَّوْءِ كَحَامِلِ الْمِسْكِ وَنَافِخِ الْكِيرِ», interpretation of the meaning: «A good and a bad companion are like somebody carrying musk and somebody working the bellows.» (al-Boechaarie) With the one you smell something lovely, even if you buy nothing. With the other you burn your clothes, or smell something nasty.
Never say “that friend of yours is a bellows”. Tell the comparison, and then ask: “How do you feel after playing with him? Cheerful or cross?” Your child knows quite well. Somebody only has to ask.`,
        },
      ],
      title_nl: "Waar ruikt een vriend naar?",
      title_en: "What does a friend smell of?",
    },
    {
      title: "بيت يأتي إليه الأصحاب.",
      sections: [
        {
          content: `من أراد أن يعرف أصحاب ولده فليكن عنده خبزٌ وجبنٌ وبابٌ مفتوح. ساعةٌ في مطبخك تعرِّفك بهم أكثر من عشرة أسئلة.

تعلَّم أسماءهم، واترك لهم مكانًا يضحكون فيه بصوتٍ عالٍ، ولا تجلس بينهم. وكلِّم أهلهم مرةً واحدة: «أنا والد يوسف، وهذا رقمي». هذه المكالمة القصيرة تنفعكم جميعًا يوم تحتاجون إليها.`,
          content_nl: `Wil je de vrienden van je kind leren kennen? Zorg voor brood, kaas en een open deur. Na een uur in jouw keuken weet je meer dan na tien vragen.
Onthoud hun namen, geef ze een plek waar ze hard mogen lachen, en ga er niet tussen zitten. Bel één keer met hun ouders: “Ik ben de vader van Yoesoef, en dit is mijn nummer.” Op de dag dat het nodig is, zijn jullie blij met dat telefoontje.`,
          content_en: `Would you like to know your child's friends? See to bread, cheese and an open door. After an hour in your kitchen you know more than after ten questions.
Remember their names, give them a place where they may laugh loudly, and don't sit down among them. Ring their parents once: “I am Yoesoef's father, and this is my number.” On the day that it's needed, you will all be glad of that call.`,
        },
      ],
      title_nl: "Een huis waar vrienden komen",
      title_en: "A house where friends come",
    },
    {
      title: "كيف يقول «لا» لصاحبه؟",
      sections: [
        {
          content: `يعرف الولد أن الشيء خطأ، ولا يعرف ماذا يقول في تلك الثواني. فأعطه الجملة قبل أن يحتاج إليها.

تدرَّبا على ثلاث: «لا أحبُّ هذا، تعالوا نلعب الكرة». و«أبي لن يرضى» [وهي لك دائمًا، استعملها متى شئت]. والثالثة رسالةٌ فيها حرفٌ واحد: إذا وصلتك منه اتصلتَ به وقلت «أحتاج إليك في البيت الآن»، ثم ذهبتَ إليه بلا أسئلة في الطريق.`,
          content_nl: `Een kind weet vaak wel dat iets fout is, maar niet wat het op dat moment moet zeggen. Geef het die zin dus van tevoren.
Oefen er drie. “Daar heb ik geen zin in, zullen we voetballen?” En: “Dat mag niet van mijn vader” [die mag je altijd gebruiken]. De derde is een berichtje met één letter. Krijg je dat, dan bel je op en zeg je: “Je moet nu naar huis komen.” Je haalt je kind op, en onderweg stel je geen vragen.`,
          content_en: `A child often does know that something is wrong, but not what to say at that moment. So give them the sentence beforehand.
Practise three. “I don't feel like that, shall we play football?” And: “My father won't let me” [you may always use that one]. The third is a message with a single letter. When you get it, you ring and say: “You have to come home now.” You fetch your child, and on the way you ask no questions.`,
        },
      ],
      title_nl: "“Nee” zeggen tegen een vriend",
      title_en: "Saying “no” to a friend",
    },
    {
      title: "حين يضيع صاحب.",
      sections: [
        {
          content: `«ستجد غيره» جملةٌ نقولها لنرتاح نحن. والولد لم يفقد «صاحبًا»، فقد هذا الصاحب.

اجلس معه في حزنه قليلًا: «اشتقتَ إليه. ماذا كنتما تفعلان؟». ثم اترك له شيئًا يفعله: رسالةٌ إن كان الصاحب قد رحل، أو كلمةُ صلحٍ إن كان بينهما خصام. ولا تدخل أنت في خصام الصغار مع أهل الآخر. غالبًا يصطلحون قبلنا.`,
          content_nl: `“Je vindt wel een ander” zeggen we vooral om er zelf vanaf te zijn. Je kind is niet zomaar een vriend kwijt, maar deze.
Blijf even bij het verdriet: “Je mist hem. Wat deden jullie altijd samen?” Bedenk daarna iets wat je kind kan doen: een brief als de ander verhuisd is, of één zin om het goed te maken na een ruzie. Begin zelf geen ruzie met de andere ouders. De kinderen zijn vaak eerder uitgepraat dan wij.`,
          content_en: `“You'll find another one” is what we say mostly to be done with it. Your child hasn't lost just any friend, but this one.
Stay with the sadness for a moment: “You miss him. What did you always do together?” Then think of something your child can do: a letter if the other has moved away, or one sentence to make up after a quarrel. Don't start a quarrel with the other parents. The children have often made peace before we have.`,
        },
      ],
      title_nl: "Als een vriendschap voorbij is",
      title_en: "When a friendship is over",
    },
    {
      title: "سرٌّ يجب أن يُقال.",
      sections: [
        {
          content: `علِّم ولدك الفرق بين سرَّين. سرُّ الهدية يفرح به الجميع حين يُعرف، فنحفظه. وسرُّ الخطر يؤذي صاحبه كلما طال، فنخبر به كبيرًا.

فإن قال له صاحبه إنه يريد أن يؤذي نفسه، أو إن أحدًا يؤذيه، فإخبارنا ليس خيانة. قل له: «أنت لا تحمل هذا وحدك». ثم تحرَّك أنت في اليوم نفسه: أهل الصاحب أو المدرسة أو الطبيب، والإسعاف إن كان الخطر الآن. وإن كان الأذى من بيته فلا تبدأ بأهله، واسأل أهل الاختصاص.`,
          content_nl: `Leer je kind dat er twee soorten geheimen zijn. Van een cadeautje wordt iedereen blij als het uitkomt, dus dat houd je voor je. Een geheim over gevaar doet meer pijn naarmate het langer duurt, en dat vertel je aan een volwassene.
Zegt een vriend dat hij zichzelf iets wil aandoen, of dat iemand hem pijn doet? Dan is het geen verraad om het te vertellen. Zeg: “Dit hoef jij niet alleen te dragen.” Doe er dezelfde dag nog iets mee: bel zijn ouders, de school of een arts, en bij direct gevaar het alarmnummer. Komt het gevaar van thuis, begin dan niet bij zijn ouders, maar vraag raad aan mensen die hierin gespecialiseerd zijn.`,
          content_en: `Teach your child that there are two kinds of secret. Everybody is happy when a present comes out, so that one you keep. A secret about danger hurts more the longer it lasts, and that one you tell to a grown-up.
Does a friend say that he wants to hurt himself, or that somebody is hurting him? Then it is no betrayal to tell. Say: “You needn't carry this alone.” Do something about it the same day: ring his parents, the school or a doctor, and the emergency number if the danger is there now. If the danger comes from his home, don't begin with his parents, but ask people who specialise in this.`,
        },
      ],
      title_nl: "Een geheim dat je moet vertellen",
      title_en: "A secret that must be told",
    },
    {
      title: "صاحب فيه خير وفيه عيب.",
      sections: [
        {
          content: `ليس الأصحاب صنفين. هذا الولد كريمٌ ويشتم، وتلك تصلي وتكذب. وولدك أيضًا فيه هذا وذاك.

سمِّ العادة ولا تلعن الصاحب: «أحبُّ أن يأتي آدم. والشتم لا يدخل بيتنا، لا منه ولا منك». وانظر بعد شهرٍ إلى أين يمشي الأثر: إن خفَّ الشتم عندكم فقد نفعتم آدم، وإن زاد عند ولدك فاجعلوا اللقاء عندكم فقط، وأكثروا له من غيره.`,
          content_nl: `Vrienden zijn niet zomaar goed of slecht. De ene jongen is gul en scheldt, het andere meisje bidt en jokt. Jouw kind heeft ook van alles wat.
Benoem de gewoonte, en niet de vriend: “Adam is hier altijd welkom. Schelden niet, van hem niet en van jou niet.” Kijk na een maand wie er op wie gaat lijken. Scheldt Adam minder, dan hebben jullie hem geholpen. Scheldt je kind meer, laat ze dan alleen bij jullie thuis spelen, en zorg dat er ook andere vrienden komen.`,
          content_en: `Friends aren't simply good or bad. One boy is generous and swears, another girl prays and tells fibs. Your child has a bit of everything as well.
Name the habit, and not the friend: “Adam is always welcome here. Swearing isn't, not from him and not from you.” After a month, see who is growing like whom. If Adam swears less, you have helped him. If your child swears more, let them play only at your house, and see to it that other friends come, too.`,
        },
      ],
      title_nl: "Een vriend met een slechte gewoonte",
      title_en: "A friend with a bad habit",
    },
    {
      title: "قل له إنك تحبه.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «إِذَا أَحَبَّ الرَّجُلُ أَخَاهُ فَلْيُخْبِرْهُ أَنَّهُ يُحِبُّهُ» (رواه أبو داود). والأولاد يعرفون كيف يتشاتمون مزاحًا، ولا يعرفون كيف يقولون هذه.

ساعد ولدك على صيغةٍ لا تخجله: «أفرح حين تأتي»، أو «اللعب معك أحسن». أو يكتبها على ورقةٍ في علبة الطعام. وقلها أنت لصاحبك على الهاتف وولدك يسمع.`,
          content_nl: `De Profeet ﷺ zei: «إِذَا أَحَبَّ الرَّجُلُ أَخَاهُ فَلْيُخْبِرْهُ أَنَّهُ يُحِبُّهُ», interpretatie van de betekenis: «Als iemand van zijn broeder houdt, laat hij het hem dan vertellen.» (Aboe Daawoed) Kinderen schelden elkaar voor de grap uit, maar dit durven ze niet zo snel te zeggen.
Zoek samen een zin waar je kind zich niet voor schaamt: “Leuk dat je er bent” of “Met jou is het altijd leuker”. Een briefje bij iemands lunch kan ook. En zeg het zelf eens door de telefoon tegen een vriend, als je kind het hoort.`,
          content_en: `The Prophet ﷺ said: «إِذَا أَحَبَّ الرَّجُلُ أَخَاهُ فَلْيُخْبِرْهُ أَنَّهُ يُحِبُّهُ», interpretation of the meaning: «When somebody loves his brother, let him tell him so.» (Aboe Daawoed) Children call each other names for fun, but this they don't dare to say so easily.
Together, find a sentence that your child isn't embarrassed by: “Good that you're here” or “It's always more fun with you”. A note beside somebody's lunch will do as well. And say it yourself to a friend on the telephone, when your child can hear it.`,
        },
      ],
      title_nl: "Zeg dat je hem graag mag",
      title_en: "Tell him that you like him",
    },
    {
      title: "للطريق حقوق.",
      sections: [
        {
          content: `نهى النبيُّ صلى الله عليه وسلم أصحابه عن الجلوس في الطرقات، فقالوا إنهم لا يستغنون عنها، فذكر لهم حقَّها، ومنه: «غَضُّ الْبَصَرِ، وَكَفُّ الأَذَى، وَرَدُّ السَّلاَمِ» (رواه البخاري ومسلم).

لعبة المشي إلى المدرسة: من ردَّ السلام اليوم؟ من أفسح الطريق لعربة أطفال؟ من رأى شيئًا محرجًا لغيره فنظر إلى مكانٍ آخر؟ ثلاث نقاطٍ في كلِّ صباح، والأب يلعب أيضًا.`,
          content_nl: `De Profeet ﷺ raadde zijn metgezellen af om langs de weg te zitten. Zij zeiden dat ze niet zonder konden, en toen noemde hij de rechten van de weg, waaronder: «غَضُّ الْبَصَرِ، وَكَفُّ الأَذَى، وَرَدُّ السَّلاَمِ», interpretatie van de betekenis: «De blik neerslaan, niemand last bezorgen en een groet beantwoorden.» (al-Boechaarie en Moeslim)
Maak er een spel van op weg naar school. Wie groette er terug? Wie ging opzij voor een kinderwagen? Wie keek de andere kant op toen iemand struikelde? Elke ochtend zijn er drie punten te halen, ook voor papa.`,
          content_en: `The Prophet ﷺ advised his companions against sitting by the road. They said that they couldn't do without it, and then he named the rights of the road, among them: «غَضُّ الْبَصَرِ، وَكَفُّ الأَذَى، وَرَدُّ السَّلاَمِ», interpretation of the meaning: «Lowering the gaze, giving no trouble and returning a greeting.» (al-Boechaarie and Moeslim)
Make a game of it on the way to school. Who greeted back? Who stepped aside for a pram? Who looked the other way when somebody stumbled? There are three points to be won each morning, for dad as well.`,
        },
      ],
      title_nl: "De straat heeft ook rechten",
      title_en: "The street has its rights",
    },
    {
      title: "حجر في الطريق.",
      sections: [
        {
          content: `عدَّ النبيُّ صلى الله عليه وسلم أعمالًا كلُّها صدقة، ومنها: «وَتُمِيطُ الأَذَى عَنِ الطَّرِيقِ صَدَقَةٌ» (رواه مسلم). وهذه صدقةٌ يقدر عليها ابن الرابعة.

اليوم في الطريق أزيلوا شيئًا واحدًا: حجرًا، أو درَّاجةً واقعة، أو كيسًا. أما الزجاج والإبر فلا يلمسها الولد، بل ينادي كبيرًا. وقولوا وأنتم تمشون: «لن يعرف أحدٌ من أزالها». وابتسموا، فهذا أحلى ما فيها.`,
          content_nl: `De Profeet ﷺ noemde een rij dingen die allemaal liefdadigheid zijn, en een daarvan is: «وَتُمِيطُ الأَذَى عَنِ الطَّرِيقِ صَدَقَةٌ», interpretatie van de betekenis: «Iets van de weg halen waar mensen last van hebben, is liefdadigheid.» (Moeslim) Dat kan een kind van vier al.
Haal vandaag onderweg één ding weg: een steen, een omgevallen fiets of een plastic zak. Van glas en naalden blijft je kind af, daarvoor roept het een volwassene. Zeg bij het doorlopen: “Niemand zal weten wie het deed.” Dat is er juist zo leuk aan.`,
          content_en: `The Prophet ﷺ named a row of things that are all charity, and one of them is: «وَتُمِيطُ الأَذَى عَنِ الطَّرِيقِ صَدَقَةٌ», interpretation of the meaning: «To remove from the road what bothers people is charity.» (Moeslim) Even a child of four can do that.
Today on your way, remove one thing: a stone, a fallen bicycle or a plastic bag. Glass and needles your child leaves alone, and calls a grown-up. As you walk on, say: “Nobody will know who did it.” That is the nicest part.`,
        },
      ],
      title_nl: "Een steen op de stoep",
      title_en: "A stone on the pavement",
    },
    {
      title: "طبق إلى الجار.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «مَا زَالَ جِبْرِيلُ يُوصِينِي بِالْجَارِ حَتَّى ظَنَنْتُ أَنَّهُ سَيُوَرِّثُهُ» (رواه البخاري ومسلم). ولم يقل: الجارِ المسلم، ولا الجارِ اللطيف.

اطبخوا الليلة أكثر بقليل، وليحمل الولد الطبق ويقول اسمه. وإن كان الجار لا يأكل ما نأكل فالفاكهة تكفي. من عرف وجه ولدك عند الباب التفت إليه إذا رآه يبكي في الشارع.`,
          content_nl: `De Profeet ﷺ zei: «مَا زَالَ جِبْرِيلُ يُوصِينِي بِالْجَارِ حَتَّى ظَنَنْتُ أَنَّهُ سَيُوَرِّثُهُ», interpretatie van de betekenis: «Djibriel bleef mij op het hart drukken om goed te zijn voor de buren, tot ik dacht dat hij hen tot erfgenamen zou maken.» (al-Boechaarie en Moeslim) Er staat niet bij dat het moslims moeten zijn, of aardige buren.
Kook vanavond iets meer, en laat je kind het bord brengen en zeggen hoe het heet. Eten de buren iets niet, dan is fruit ook goed. Wie je kind aan de deur heeft gehad, kijkt om als het op straat staat te huilen.`,
          content_en: `The Prophet ﷺ said: «مَا زَالَ جِبْرِيلُ يُوصِينِي بِالْجَارِ حَتَّى ظَنَنْتُ أَنَّهُ سَيُوَرِّثُهُ», interpretation of the meaning: «Djibriel kept urging me to be good to the neighbour, until I thought that he would make them an heir.» (al-Boechaarie and Moeslim) It doesn't say that they must be Muslims, or nice neighbours.
Cook a little more tonight, and let your child bring the plate and say their name. If there is something that the neighbours don't eat, fruit is fine. Whoever has had your child at the door will turn round when they see them crying in the street.`,
        },
      ],
      title_nl: "Een bord voor de buren",
      title_en: "A plate for the neighbours",
    },
    {
      title: "إذا ضعنا.",
      sections: [
        {
          content: `قبل السوق والحديقة المزدحمة تكفي دقيقة: «إذا لم ترني فقف مكانك. أنا الذي أبحث». فالواقف يُعثر عليه أسرع من الراكض.

وإن طال الأمر فليسأل أمًّا معها أطفال، أو من يعمل في المتجر. واكتب رقمك على ورقةٍ في جيبه، ومن السادسة يحفظه كما يحفظ نشيدًا. تدرَّبوا عليه مرةً في مكانٍ هادئ، كأنه لعبة اختباء.`,
          content_nl: `Eén minuut praten voordat je een druk park of de markt in gaat, is genoeg: “Zie je me niet meer, blijf dan staan. Ík ga zoeken.” Wie stilstaat, wordt sneller gevonden dan wie gaat rennen.
Duurt het lang, dan vraagt je kind hulp aan een moeder met kinderen of aan iemand die in een winkel werkt. Doe een briefje met je nummer in zijn zak, en leer het nummer vanaf een jaar of zes als een liedje. Oefen het een keer op een rustige plek, als verstoppertje.`,
          content_en: `One minute's talk before you enter a busy park or market is enough: “If you can't see me any more, stay where you are. I will do the looking.” Whoever stands still is found sooner than whoever runs.
If it takes long, your child asks a mother with children for help, or somebody who works in a shop. Put a note with your number in their pocket, and from about six let them learn it like a song. Practise it once in a quiet place, as hide-and-seek.`,
        },
      ],
      title_nl: "Als je elkaar kwijtraakt",
      title_en: "If you lose each other",
    },
    {
      title: "باقي النقود.",
      sections: [
        {
          content: `أعطانا البائع خمسةً أكثر، والولد يرى. في هذه اللحظة درسٌ لا يُعطى على السبورة.

وجد النبيُّ صلى الله عليه وسلم عند تاجرٍ طعامًا مبلولًا تحت اليابس، فقال: «مَنْ غَشَّ فَلَيْسَ مِنِّي» (رواه مسلم). والأمانة للبائع وللمشتري. ارجعا معًا، وليردَّ الولد النقود بيده. وفي الطريق لا تمدح نفسك. قل فقط: «الآن أنام مرتاحًا».`,
          content_nl: `De verkoper geeft vijf euro te veel terug, en je kind ziet het. Zo'n les krijg je niet op een schoolbord.
Bij een koopman lag nat graan onder het droge. De Profeet ﷺ voelde het, en zei: «مَنْ غَشَّ فَلَيْسَ مِنِّي», interpretatie van de betekenis: «Wie bedriegt, hoort niet bij mij.» (Moeslim) Dat geldt voor wie verkoopt en voor wie koopt. Loop samen terug, en laat je kind het geld teruggeven. Prijs jezelf daarna niet. Zeg alleen: “Zo, nu slaap ik lekker.”`,
          content_en: `The shopkeeper gives back five euros too much, and your child sees it. No blackboard can give such a lesson.
A trader had wet grain lying under the dry. The Prophet ﷺ felt it, and said: «مَنْ غَشَّ فَلَيْسَ مِنِّي», interpretation of the meaning: «Whoever cheats doesn't belong with me.» (Moeslim) That goes for those who sell and for those who buy. Walk back together, and let your child return the money. Don't praise yourself afterwards. Just say: “There, now I shall sleep well.”`,
        },
      ],
      title_nl: "Te veel wisselgeld",
      title_en: "Too much change",
    },
    {
      title: "وعاء ماء للقطط.",
      sections: [
        {
          content: `حكى النبيُّ صلى الله عليه وسلم عن رجلٍ نزل بئرًا وملأ خفَّه ماءً لكلبٍ عطشان، فغفر الله له. فسألوه: أفي البهائم أجر؟ قال: «فِي كُلِّ كَبِدٍ رَطْبَةٍ أَجْرٌ» (رواه البخاري ومسلم).

ضعوا وعاء ماءٍ عند الباب في الصيف، وليكن ملؤه عمل ولدٍ واحد. ومن خاف من الحيوان فلا يُجبر على لمسه، يكفيه أن يسقيه وينظر من بعيد. فالشارع لا يعلِّم الحذر وحده، بل الرحمة أيضًا.`,
          content_nl: `De Profeet ﷺ vertelde over een man die in een put klom en zijn schoen met water vulde voor een dorstige hond. Allaah vergaf hem. Krijgen we dan ook een beloning voor dieren? Hij zei: «فِي كُلِّ كَبِدٍ رَطْبَةٍ أَجْرٌ», interpretatie van de betekenis: «Voor elk levend wezen is er een beloning.» (al-Boechaarie en Moeslim)
Zet in de zomer een bakje water bij de deur, en laat één kind het elke dag vullen. Wie bang is voor dieren, hoeft ze niet aan te raken. Water geven en van een afstand kijken is genoeg. Zo leert een kind buiten oppassen, maar ook barmhartig zijn.`,
          content_en: `The Prophet ﷺ told of a man who climbed into a well and filled his shoe with water for a thirsty dog. Allaah forgave him. Is there a reward for animals, too, then? He said: «فِي كُلِّ كَبِدٍ رَطْبَةٍ أَجْرٌ», interpretation of the meaning: «For every living being there is a reward.» (al-Boechaarie and Moeslim)
In summer, put a bowl of water by the door, and let one child fill it every day. Whoever is afraid of animals needn't touch them. Giving water and watching from a distance is enough. So a child learns to be careful outdoors, and to be merciful as well.`,
        },
      ],
      title_nl: "Een bakje water voor de kat",
      title_en: "A bowl of water for the cat",
    },
    {
      title: "مكان جديد.",
      sections: [
        {
          content: `نادٍ، أو مخيَّم، أو جارةٌ تعرض أن يبقى الأولاد عندها. ليست في السبع بيئات، ولكن لها الأسئلة نفسَها:

${QUESTIONS.ar}`,
          content_nl: `Een sportclub, een zomerkamp, een buurvrouw die wel wil oppassen. Ze staan niet bij de zeven omgevingen, maar de vragen zijn dezelfde:
${QUESTIONS.nl}`,
          content_en: `A sports club, a summer camp, a neighbour who offers to look after the children. They aren't among the seven surroundings, but the questions are the same:
${QUESTIONS.en}`,
        },
      ],
      title_nl: "Een nieuwe club, een nieuwe plek",
      title_en: "A new club, a new place",
    },
    {
      title: "ورقة على باب الثلاجة.",
      sections: [
        {
          content: `طلب منا المعلِّم في آخر درسٍ أن نختار من الدفتر كلِّه خمسة أسطر، وأن تكون كلُّها عن البيت، لأنه البيئة التي نملك مفتاحها:

${VOICE}

${TALK}

${MAKE_UP}

${PRAYER}

${TABLE}

ضعوا علامةً بجانب سطرٍ واحد، وابدؤوا به وحدَه. وبعد شهرٍ اختاروا الثاني.`,
          content_nl: `In de laatste les moesten we uit ons hele schrift vijf regels kiezen. Ze gaan allemaal over thuis, want van die omgeving hebben wij de sleutel.
De eerste stem van de dag is vriendelijk.
We praten met onze kinderen zoals we het terug willen horen.
Wie ruzie maakt waar zij bij zijn, maakt het ook goed waar zij bij zijn.
We bidden geregeld waar zij het zien.
Eén keer per dag eten we samen, zonder telefoons.
Zet een streepje bij één regel en begin daarmee. Neem over een maand de volgende.`,
          content_en: `In the last lesson we had to choose five lines from our whole notebook. They are all about home, for that is the place to which we hold the key.
The first voice of the day is friendly.
We talk to our children the way we want to hear it back.
Whoever quarrels in front of them makes up in front of them, too.
We pray regularly where they can see it.
Once a day we eat together, without phones.
Put a mark beside one line and begin with that. In a month, take the next.`,
        },
      ],
      title_nl: "Een blaadje voor op de koelkast",
      title_en: "A sheet for the fridge",
    },
    {
      title: "نرجع إلى أول الدفتر.",
      sections: [
        {
          content: `قبل أن نفترق فتحنا الدفتر على أوله، وقرأنا التعريف مرةً أخرى، وكان قد صار له معنى:

${DEFINITION.ar}

ثم قرأ كلٌّ منا لنفسه السطرين اللذين أملاهما المعلِّم على الأب المتعب:

${HANDS.ar}

وختمنا بدعاء عباد الرحمن: ﴿رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا﴾ [سورة الفرقان: ٧٤]. فقرَّة العين لا تصنعها البيئة وحدها، ولا نحن وحدنا.`,
          content_nl: `Voordat we uit elkaar gingen, sloegen we ons schrift nog eens vooraan open. Wat daar stond, begrepen we nu pas echt:
${DEFINITION.nl}
Daarna las iedereen voor zichzelf de twee regels die de vermoeide vader had gekregen:
${HANDS.nl}
We sloten af met een smeekbede uit de Qur'aan: «رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا», interpretatie van de betekenis: «Onze Heer, schenk ons echtgenoten en kinderen die een vreugde voor onze ogen zijn, en maak ons een voorbeeld voor de godvrezenden.» (al-Foerqaan: 74) Die vreugde komt niet van de omgeving alleen, en ook niet van ons alleen.`,
          content_en: `Before we parted we opened our notebooks at the front once more. Only now did we really understand what it said:
${DEFINITION.en}
Then everybody read for themselves the two rules that the tired father had been given:
${HANDS.en}
We ended with a supplication from the Qur'aan: «رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا», interpretation of the meaning: «Our Lord, give us spouses and children who are a joy to our eyes, and make us an example for the God-fearing.» (al-Foerqaan: 74) That joy doesn't come from the surroundings alone, nor from us alone.`,
        },
      ],
      title_nl: "Terug naar de eerste bladzijde",
      title_en: "Back to the first page",
    },
  ],
  words_nl: 11337,
  words_en: 11363,
};

/**
 * Being a default export, the book has no fixed name for importers, and each picks its own. The
 * constants above stay private to the module and can be reached only through the strings already
 * built into the book. A module is evaluated once, so importers in the same program share this one
 * object. The const on it guards the variable and not the contents: code that changed a chapter in
 * place would change it for every other reader, so treat the data as read-only and copy before
 * altering.
 */
export default book;
