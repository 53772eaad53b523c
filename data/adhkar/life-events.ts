/*
 * Holds the words and deeds for marriage, a newborn, visiting the sick, death and burial, and
 * travel, each in Arabic, Dutch and English. It is pure data without logic: the keys are category
 * ids, and the library module merges them with other groups and passes each array through itemsOf.
 * Two kinds of entry stand side by side. Words to be said carry a transliteration in translit,
 * while deeds, such as visiting the sick or preparing food for the bereaved, have neither translit
 * nor howTo and give their source only with the reward.
 */
import { type AdhkarGroup, GENERAL_MERIT } from "./items";

/**
 * Each key must equal an id in CATEGORY_TITLES, or its entries are never picked up. In the Arabic
 * text, «» encloses words to be said and ﴿﴾ a Quran verse, with the source in square brackets
 * behind it; translations of verses open by saying that they give the meaning. A number of
 * repetitions exists only as prose, so changing one means editing howTo and reward in three
 * languages: the prayer for healing says seven times in all six strings. GENERAL_MERIT stands
 * where an entry has no reward fields of its own, and howTo is written after it so that the
 * entry's own instruction wins.
 */
export const LIFE_EVENTS: AdhkarGroup = {
  marriage: [
    {
      text: "«بَارَكَ اللَّهُ لَكَ وَبَارَكَ عَلَيْكَ وَجَمَعَ بَيْنَكُمَا فِي خَيْرٍ» [سنن أبي داود، كتاب النكاح]",
      textNL: "Moge Allaah u zegenen, Zijn zegen over u laten komen en jullie in het goede samenbrengen.",
      textEN: "May Allaah bless you, send His blessing upon you and join the two of you in goodness.",
      translit: "Baaraka-llaahu laka wabaaraka 3alayka wadjama3a baynakumaa fie khayr",
      reward: "كان النبي ﷺ يقولها لمن تزوج [سنن أبي داود، كتاب النكاح]",
      rewardNL: "De Profeet ﷺ zei dit tegen wie trouwde [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this to one who married [Sunan Abi Dawud]",
      howTo: "تهنئة للزوجين",
      howToNL: "Als gelukwens aan het bruidspaar.",
      howToEN: "As congratulation to the couple.",
    },
    {
      text: "«اللَّهُمَّ إِنِّي أَسْأَلُكَ خَيْرَهَا وَخَيْرَ مَا جَبَلْتَهَا عَلَيْهِ وَأَعُوذُ بِكَ مِنْ شَرِّهَا وَمِنْ شَرِّ مَا جَبَلْتَهَا عَلَيْهِ» [سنن أبي داود، كتاب النكاح]",
      textNL:
        "O Allaah, ik vraag U om het goede van haar en het goede van de aard die U haar gaf, en ik zoek toevlucht bij U tegen het kwade van haar en het kwade van de aard die U haar gaf.",
      textEN:
        "O Allaah, I ask You for the good in her and the good in the nature You gave her, and I seek refuge with You from the evil in her and the evil in the nature You gave her.",
      translit:
        "Allaahumma innie as'aluka khayrahaa wakhayra maa djabaltahaa 3alayhi wa'a3oedhu bika min sharrihaa wamin sharri maa djabaltahaa 3alayh",
      reward: "أمر النبي ﷺ بها من تزوج امرأة [سنن أبي داود، كتاب النكاح]",
      rewardNL: "De Profeet ﷺ droeg dit op aan wie een vrouw trouwt [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ told the man who marries to say this [Sunan Abi Dawud]",
      howTo: "يقولها الزوج أول ما يدخل على زوجته",
      howToNL: "De man zegt dit als hij voor het eerst met zijn vrouw samen is.",
      howToEN: "The husband says this when he is first together with his wife.",
    },
    {
      text: "«بِسْمِ اللَّهِ اللَّهُمَّ جَنِّبْنَا الشَّيْطَانَ وَجَنِّبِ الشَّيْطَانَ مَا رَزَقْتَنَا» [صحيح البخاري، كتاب الوضوء]",
      textNL: "In de naam van Allaah. O Allaah, houd de satan ver van ons en houd de satan ver van wat U ons schenkt.",
      textEN: "In the name of Allaah. O Allaah, keep Satan away from us and keep Satan away from what You grant us.",
      translit: "Bismi-llaah, Allaahumma djannibna-sh-shaytaana wadjannibi-sh-shaytaana maa razaqtanaa",
      reward: "إن قضي بينهما ولد لم يضره الشيطان [صحيح البخاري، كتاب الوضوء]",
      rewardNL: "Als hun dan een kind wordt geschonken, schaadt de satan het niet [Sahih al-Bukhari]",
      rewardEN: "If a child is then granted to them, Satan does not harm it [Sahih al-Bukhari]",
      howTo: "قبل الجماع",
      howToNL: "Voor de gemeenschap.",
      howToEN: "Before marital relations.",
    },
  ],
  newborn: [
    {
      text: "الأذان في أذن المولود",
      textNL: "Zeg de adhaan zacht in het oor van de pasgeborene.",
      textEN: "Say the adhaan softly in the ear of the newborn.",
      reward:
        "قال أبو رافع رضي الله عنه: رأيت رسول الله ﷺ أذن في أذن الحسن بن علي حين ولدته فاطمة [جامع الترمذي، كتاب الأضاحى]",
      rewardNL:
        "Aboe Raafi3 zag de Profeet ﷺ dit doen bij al-Hasan, toen Faatimah hem had gebaard [Djaami' at-Tirmidhi]",
      rewardEN:
        "Abu Raafi3 saw the Prophet ﷺ do this for al-Hasan when Faatimah had given birth to him [Jami' at-Tirmidhi]",
    },
    {
      text: "«بَارَكَ اللَّهُ لَكَ فِي الْمَوْهُوبِ لَكَ، وَشَكَرْتَ الْوَاهِبَ، وَبَلَغَ أَشُدَّهُ، وَرُزِقْتَ بِرَّهُ» [حصن المسلم ١٤٥]",
      textNL:
        "Moge Allaah het geschenk voor u zegenen. Moge u de Schenker danken, moge het kind volwassen worden en moge u zijn goedheid ondervinden.",
      textEN:
        "May Allaah bless for you what you were given. May you thank the Giver, may the child reach maturity and may you be granted its devotion.",
      translit: "Baaraka-llaahu laka fi-l-mawhoebi lak, washakarta-l-waahib, wabalagha ashuddah, waruziqta birrah",
      ...GENERAL_MERIT,
      howTo: "تهنئة للوالدين، ويجيبان: جزاك الله خيرا",
      howToNL: "Als gelukwens aan de ouders. Zij antwoorden: djazaaka-llaahu khayraa.",
      howToEN: "As congratulation to the parents. They answer: djazaaka-llaahu khayraa.",
    },
    {
      text: "«أُعِيذُكُمَا بِكَلِمَاتِ اللَّهِ التَّامَّةِ مِنْ كُلِّ شَيْطَانٍ وَهَامَّةٍ وَمِنْ كُلِّ عَيْنٍ لاَمَّةٍ» [سنن أبي داود، كتاب السنة]",
      textNL:
        "Ik vraag voor jullie beiden bescherming bij de volmaakte woorden van Allaah, tegen elke satan en elk giftig dier, en tegen elk boos oog.",
      textEN:
        "I ask protection for you both in the perfect words of Allaah, from every devil and every poisonous creature, and from every evil eye.",
      translit:
        "U3iedhukumaa bikalimaati-llaahi-t-taammati min kulli shaytaanin wahaammatin wamin kulli 3aynin laammah",
      reward: "كان النبي ﷺ يعوذ بها الحسن والحسين [سنن أبي داود، كتاب السنة]",
      rewardNL: "De Profeet ﷺ vroeg hiermee bescherming voor al-Hasan en al-Hoesayn [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ asked protection with this for al-Hasan and al-Husayn [Sunan Abi Dawud]",
      howTo: "قل للولد: أعيذك، وللجماعة: أعيذكم",
      howToNL: 'Zeg voor één jongen "u3iedhuka", voor één meisje "u3iedhuki" en voor meer kinderen "u3iedhukum".',
      howToEN: 'For one boy say "u3iedhuka", for one girl "u3iedhuki" and for more children "u3iedhukum".',
    },
    {
      text: "﴿وَإِنِّيٓ أُعِيذُهَا بِكَ وَذُرِّيَّتَهَا مِنَ ٱلشَّيۡطَٰنِ ٱلرَّجِيمِ﴾ [آل عمران: ٣٦]",
      textNL:
        "Vertaling van de betekenis: En ik vraag U voor haar en haar nageslacht om bescherming tegen de vervloekte satan. [Aal 3Imraan: 36]",
      textEN: "Meaning: And I ask You to protect her and her offspring from the accursed Satan. [Aal 3Imraan: 36]",
      translit: "Wa'innie u3iedhuhaa bika wadhurriyyatahaa mina-sh-shaytaani-r-radjiem",
      reward: "دعاء أم مريم عليهما السلام حين وضعتها [آل عمران: ٣٦]",
      rewardNL: "De smeekbede van de moeder van Maryam toen zij haar had gebaard [3:36]",
      rewardEN: "The supplication of the mother of Maryam when she had given birth to her [3:36]",
    },
    {
      text: "العقيقة وتسمية المولود في اليوم السابع",
      textNL: "Slacht op de zevende dag de 3aqieqah en geef het kind zijn naam.",
      textEN: "Slaughter the 3aqeeqah on the seventh day and give the child its name.",
      reward: "قال النبي ﷺ: كل غلام رهينة بعقيقته، تذبح عنه يوم سابعه ويحلق ويسمى [سنن أبي داود، كتاب الضحايا]",
      rewardNL:
        "De Profeet ﷺ zei dat op de zevende dag voor het kind wordt geslacht, zijn hoofd wordt geschoren en het zijn naam krijgt [Soenan Abi Dawoed]",
      rewardEN:
        "The Prophet ﷺ said that on the seventh day the animal is slaughtered for the child, its head is shaved and it is named [Sunan Abi Dawud]",
    },
  ],
  sick_visit: [
    {
      text: "عيادة المريض",
      textNL: "Bezoek wie ziek is.",
      textEN: "Visit whoever is ill.",
      reward: "من عاد مريضا لم يزل في خرفة الجنة حتى يرجع [صحيح مسلم، كتاب البر والصلة والآداب]",
      rewardNL:
        "Wie een zieke bezoekt, verblijft tussen de vruchten van het Paradijs totdat hij terugkeert [Sahih Muslim]",
      rewardEN: "Whoever visits a sick person is among the fruits of Paradise until he returns [Sahih Muslim]",
    },
    {
      text: "«لاَ بَأْسَ طَهُورٌ إِنْ شَاءَ اللَّهُ» [صحيح البخاري، كتاب المرضى]",
      textNL: "Het is niet erg, het is een reiniging, als Allaah het wil.",
      textEN: "No harm, it is a purification, if Allaah wills.",
      translit: "Laa ba'sa tahoerun in shaa'a-llaah",
      reward: "كان النبي ﷺ يقولها إذا دخل على مريض يعوده [صحيح البخاري، كتاب المناقب]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij een zieke bezocht [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ said this when he visited a sick person [Sahih al-Bukhari]",
      howTo: "للمريض عند زيارته",
      howToNL: "Tegen de zieke, bij het bezoek.",
      howToEN: "To the sick person, at the visit.",
    },
    {
      text: "«أَسْأَلُ اللَّهَ الْعَظِيمَ رَبَّ الْعَرْشِ الْعَظِيمِ أَنْ يَشْفِيَكَ» [سنن أبي داود، كتاب الجنائز]",
      textNL: "Ik vraag Allaah, de Geweldige, de Heer van de geweldige Troon, om u te genezen.",
      textEN: "I ask Allaah, the Almighty, the Lord of the mighty Throne, to heal you.",
      translit: "As'alu-llaaha-l-3adhiema rabba-l-3arshi-l-3adhiemi an yashfiyak",
      reward: "من عاد مريضا لم يحضر أجله فقالها عنده سبع مرار عافاه الله من ذلك المرض [سنن أبي داود، كتاب الجنائز]",
      rewardNL:
        "Wie dit zeven keer zegt bij een zieke wiens tijd nog niet is gekomen: Allaah geneest die zieke ervan [Soenan Abi Dawoed]",
      rewardEN:
        "When someone says this seven times with a sick person whose time has not yet come, Allaah heals that person [Sunan Abi Dawud]",
      howTo: "سبع مرات عند المريض",
      howToNL: "Zeven keer, bij de zieke.",
      howToEN: "Seven times, with the sick person.",
    },
  ],
  death_funeral: [
    {
      text: "«اللَّهُمَّ اغْفِرْ لِي وَارْحَمْنِي وَأَلْحِقْنِي بِالرَّفِيقِ الأَعْلَى» [صحيح البخاري، كتاب المرضى]",
      textNL: "O Allaah, vergeef mij, wees mij barmhartig en voeg mij bij het hoogste gezelschap.",
      textEN: "O Allaah, forgive me, have mercy on me and join me with the highest company.",
      translit: "Allaahumma-ghfir lie wa-rhamnie wa'alhiqnie bi-r-rafieqi-l-a3laa",
      reward: "قالها النبي ﷺ في مرض موته [صحيح البخاري، كتاب المرضى]",
      rewardNL: "De Profeet ﷺ zei dit tijdens zijn laatste ziekte [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ said this in his final illness [Sahih al-Bukhari]",
      howTo: "يقولها من حضره الموت",
      howToNL: "Voor wie voelt dat het sterven nabij is.",
      howToEN: "For one who feels death is near.",
    },
    {
      text: "تلقين المحتضر: لا إله إلا الله",
      textNL: 'Zeg wie sterft zacht "laa ilaaha illa-llaah" voor.',
      textEN: 'Softly prompt one who is dying to say "laa ilaaha illa-llaah".',
      reward: "من كان آخر كلامه لا إله إلا الله دخل الجنة [سنن أبي داود، كتاب الجنائز]",
      rewardNL: 'Wiens laatste woorden "laa ilaaha illa-llaah" zijn, gaat het Paradijs binnen [Soenan Abi Dawoed]',
      rewardEN: 'Whoever\'s last words are "laa ilaaha illa-llaah" enters Paradise [Sunan Abi Dawud]',
    },
    {
      text: "«إِنَّا لِلَّهِ وَإِنَّا إِلَيْهِ رَاجِعُونَ اللَّهُمَّ أْجُرْنِي فِي مُصِيبَتِي وَأَخْلِفْ لِي خَيْرًا مِنْهَا» [صحيح مسلم، كتاب الجنائز]",
      textNL:
        "Wij behoren aan Allaah en tot Hem keren wij terug. O Allaah, beloon mij in mijn beproeving en geef mij er iets beters voor in de plaats.",
      textEN:
        "We belong to Allaah and to Him we return. O Allaah, reward me in my affliction and give me something better in its place.",
      translit:
        "Innaa lillaahi wa'innaa ilayhi raadji3oen, Allaahumma'djurnie fie musiebatie wa'akhlif lie khayran minhaa",
      reward: "من قالها عند المصيبة أخلف الله له خيرا منها [صحيح مسلم، كتاب الجنائز]",
      rewardNL: "Wie dit bij een beproeving zegt, hem geeft Allaah er iets beters voor in de plaats [Sahih Muslim]",
      rewardEN: "Whoever says this in affliction, Allaah gives him something better in its place [Sahih Muslim]",
      howTo: "عند المصيبة",
      howToNL: "Bij verlies en andere beproevingen.",
      howToEN: "At a loss or another affliction.",
    },
    {
      text: "«اللَّهُمَّ اغْفِرْ لأَبِي سَلَمَةَ وَارْفَعْ دَرَجَتَهُ فِي الْمَهْدِيِّينَ وَاخْلُفْهُ فِي عَقِبِهِ فِي الْغَابِرِينَ وَاغْفِرْ لَنَا وَلَهُ يَا رَبَّ الْعَالَمِينَ وَافْسَحْ لَهُ فِي قَبْرِهِ. وَنَوِّرْ لَهُ فِيهِ» [صحيح مسلم، كتاب الجنائز]",
      textNL:
        "O Allaah, vergeef Aboe Salamah, verhef zijn rang onder de rechtgeleiden en zorg in zijn plaats voor wie hij achterlaat. Vergeef ons en hem, o Heer van de werelden, maak zijn graf ruim en verlicht het voor hem.",
      textEN:
        "O Allaah, forgive Abu Salamah, raise his rank among the rightly guided and take his place among those he leaves behind. Forgive us and him, O Lord of the worlds, make his grave wide and give him light in it.",
      translit:
        "Allaahumma-ghfir li'abie salamata wa-rfa3 daradjatahu fi-l-mahdiyyiena wa-khlufhu fie 3aqibihi fi-l-ghaabiriena wa-ghfir lanaa walahu yaa rabba-l-3aalamiena wa-fsah lahu fie qabrih. Wanawwir lahu fieh",
      reward: "قالها النبي ﷺ حين أغمض عيني أبي سلمة رضي الله عنه بعد موته [صحيح مسلم، كتاب الجنائز]",
      rewardNL: "De Profeet ﷺ zei dit toen hij de ogen van de gestorven Aboe Salamah had gesloten [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this when he had closed the eyes of Abu Salamah, who had died [Sahih Muslim]",
      howTo: "عند إغماض عيني الميت، وتذكر اسمه",
      howToNL: "Bij het sluiten van de ogen; noem de naam van de overledene.",
      howToEN: "On closing the eyes; name the one who died.",
    },
    {
      text: "«إِنَّ لِلَّهِ مَا أَخَذَ وَلَهُ مَا أَعْطَى وَكُلٌّ عِنْدَهُ بِأَجَلٍ مُسَمًّى، فَلْتَصْبِرْ وَلْتَحْتَسِبْ» [صحيح البخاري، كتاب الجنائز]",
      textNL:
        "Aan Allaah behoort wat Hij nam en aan Hem behoort wat Hij gaf, en alles heeft bij Hem een vastgestelde termijn. Laat haar dus geduldig zijn en op Zijn beloning hopen.",
      textEN:
        "To Allaah belongs what He took and to Him belongs what He gave, and everything has an appointed term with Him. So let her be patient and hope for His reward.",
      translit:
        "Inna lillaahi maa akhadha walahu maa a3taa wakullun 3indahu bi'adjalin musammaa, faltasbir waltahtasib",
      reward: "أرسل بها النبي ﷺ إلى ابنته حين احتضر ابنها [صحيح البخاري، كتاب الجنائز]",
      rewardNL: "De Profeet ﷺ liet dit aan zijn dochter zeggen toen haar zoon stierf [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ sent these words to his daughter when her son was dying [Sahih al-Bukhari]",
      howTo: "في التعزية",
      howToNL: "Als troost aan de nabestaanden.",
      howToEN: "As comfort to the bereaved.",
    },
    {
      text: "«اللَّهُمَّ اغْفِرْ لَهُ وَارْحَمْهُ وَاعْفُ عَنْهُ وَعَافِهِ وَأَكْرِمْ نُزُلَهُ وَوَسِّعْ مُدْخَلَهُ وَاغْسِلْهُ بِمَاءٍ وَثَلْجٍ وَبَرَدٍ وَنَقِّهِ مِنَ الْخَطَايَا كَمَا يُنَقَّى الثَّوْبُ الأَبْيَضُ مِنَ الدَّنَسِ وَأَبْدِلْهُ دَارًا خَيْرًا مِنْ دَارِهِ وَأَهْلاً خَيْرًا مِنْ أَهْلِهِ وَزَوْجًا خَيْرًا مِنْ زَوْجِهِ وَقِهِ فِتْنَةَ الْقَبْرِ وَعَذَابَ النَّارِ» [صحيح مسلم، كتاب الجنائز]",
      textNL:
        "O Allaah, vergeef hem, wees hem barmhartig, scheld hem kwijt en schenk hem welzijn. Ontvang hem eervol, maak zijn ingang ruim, was hem met water, sneeuw en hagel, en zuiver hem van zijn fouten zoals het witte kleed van vuil wordt gezuiverd. Geef hem een huis dat beter is dan zijn huis, een gezin dat beter is dan zijn gezin en een echtgenote die beter is dan de zijne. Bescherm hem tegen de beproeving van het graf en de bestraffing van het Vuur.",
      textEN:
        "O Allaah, forgive him, have mercy on him, pardon him and grant him well-being. Receive him with honour, make his entrance wide, wash him with water, snow and hail, and cleanse him of his faults as the white garment is cleansed of dirt. Give him a house better than his house, a family better than his family and a spouse better than his own. Protect him from the trial of the grave and the punishment of the Fire.",
      translit:
        "Allaahumma-ghfir lahu wa-rhamhu wa-3fu 3anhu wa3aafihi wa'akrim nuzulahu wawassi3 mudkhalahu wa-ghsilhu bimaa'in wathaldjin wabaradin wanaqqihi mina-l-khataayaa kamaa yunaqqa-th-thawbu-l-abyadu mina-d-danasi wa'abdilhu daaran khayran min daarihi wa'ahlan khayran min ahlihi wazawdjan khayran min zawdjihi waqihi fitnata-l-qabri wa3adhaaba-n-naar",
      reward:
        "دعا بها النبي ﷺ في صلاة الجنازة، فقال عوف بن مالك رضي الله عنه: فتمنيت أن لو كنت أنا الميت [صحيح مسلم، كتاب الجنائز]",
      rewardNL:
        "De Profeet ﷺ bad dit in een dodengebed, en 3Awf ibn Maalik zei: ik wenste dat ik die dode was [Sahih Muslim]",
      rewardEN:
        "The Prophet ﷺ prayed this in a funeral prayer, and 3Awf ibn Maalik said: I wished that I were that dead man [Sahih Muslim]",
      howTo: "في صلاة الجنازة بعد التكبيرة الثالثة",
      howToNL: "In het dodengebed, na de derde takbier.",
      howToEN: "In the funeral prayer, after the third takbeer.",
    },
    {
      text: "«اللَّهُمَّ اغْفِرْ لِحَيِّنَا وَمَيِّتِنَا وَصَغِيرِنَا وَكَبِيرِنَا وَذَكَرِنَا وَأُنْثَانَا وَشَاهِدِنَا وَغَائِبِنَا اللَّهُمَّ مَنْ أَحْيَيْتَهُ مِنَّا فَأَحْيِهِ عَلَى الإِيمَانِ وَمَنْ تَوَفَّيْتَهُ مِنَّا فَتَوَفَّهُ عَلَى الإِسْلاَمِ اللَّهُمَّ لاَ تَحْرِمْنَا أَجْرَهُ وَلاَ تُضِلَّنَا بَعْدَهُ» [سنن أبي داود، كتاب الجنائز]",
      textNL:
        "O Allaah, vergeef onze levenden en onze doden, onze jongeren en onze ouderen, onze mannen en onze vrouwen, wie van ons aanwezig en wie afwezig is. O Allaah, wie van ons U laat leven, laat hem in geloof leven, en wie van ons U laat sterven, laat hem in overgave aan U sterven. O Allaah, onthoud ons zijn beloning niet en laat ons na hem niet dwalen.",
      textEN:
        "O Allaah, forgive our living and our dead, our young and our old, our men and our women, those of us present and those absent. O Allaah, whomever of us You let live, let him live in faith, and whomever of us You let die, let him die in submission to You. O Allaah, do not deprive us of his reward and do not let us go astray after him.",
      translit:
        "Allaahumma-ghfir lihayyinaa wamayyitinaa wasaghierinaa wakabierinaa wadhakarinaa wa'unthaanaa washaahidinaa waghaa'ibinaa, Allaahumma man ahyaytahu minnaa fa'ahyihi 3ala-l-iemaani waman tawaffaytahu minnaa fatawaffahu 3ala-l-islaam, Allaahumma laa tahrimnaa adjrahu walaa tudillanaa ba3dah",
      reward: "دعا بها النبي ﷺ في الصلاة على جنازة [سنن أبي داود، كتاب الجنائز]",
      rewardNL: "De Profeet ﷺ bad dit in een dodengebed [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ prayed this in a funeral prayer [Sunan Abi Dawud]",
      howTo: "في صلاة الجنازة بعد التكبيرة الثالثة",
      howToNL: "In het dodengebed, na de derde takbier.",
      howToEN: "In the funeral prayer, after the third takbeer.",
    },
    {
      text: "«بِسْمِ اللَّهِ وَعَلَى سُنَّةِ رَسُولِ اللَّهِ» [سنن أبي داود، كتاب الجنائز]",
      textNL: "In de naam van Allaah en volgens de soennah van de Boodschapper van Allaah.",
      textEN: "In the name of Allaah and according to the sunnah of the Messenger of Allaah.",
      translit: "Bismi-llaahi wa3alaa sunnati rasoeli-llaah",
      reward: "كان النبي ﷺ يقولها إذا وضع الميت في القبر [سنن أبي داود، كتاب الجنائز]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij een dode in het graf legde [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this when he laid a dead person in the grave [Sunan Abi Dawud]",
      howTo: "عند وضع الميت في القبر",
      howToNL: "Als de overledene in het graf wordt gelegd.",
      howToEN: "When the dead person is laid in the grave.",
    },
    {
      text: "«اللَّهُمَّ اغْفِرْ لَهُ، اللَّهُمَّ ثَبِّتْهُ» [حصن المسلم ١٦٤]",
      textNL: "O Allaah, vergeef hem. O Allaah, maak hem standvastig.",
      textEN: "O Allaah, forgive him. O Allaah, make him steadfast.",
      translit: "Allaahumma-ghfir lah, Allaahumma thabbit-hu",
      reward:
        "كان النبي ﷺ إذا فرغ من دفن الميت وقف عليه وقال: استغفروا لأخيكم وسلوا له التثبيت فإنه الآن يسأل [سنن أبي داود، كتاب الجنائز]",
      rewardNL:
        "Na een begrafenis bleef de Profeet ﷺ bij het graf staan en zei: vraag vergeving en standvastigheid voor jullie broeder, want hij wordt nu ondervraagd [Soenan Abi Dawoed]",
      rewardEN:
        "After a burial the Prophet ﷺ stood by the grave and said: ask forgiveness and steadfastness for your brother, for he is now being questioned [Sunan Abi Dawud]",
      howTo: "بعد الدفن، عند القبر",
      howToNL: "Na de begrafenis, bij het graf.",
      howToEN: "After the burial, at the grave.",
    },
    {
      text: "صنع الطعام لأهل الميت",
      textNL: "Maak eten voor de familie van de overledene.",
      textEN: "Prepare food for the family of the one who died.",
      reward: "أمر به النبي ﷺ حين جاء نعي جعفر رضي الله عنه [سنن أبي داود، كتاب الجنائز]",
      rewardNL: "De Profeet ﷺ droeg dit op toen het bericht van de dood van Dja3far kwam [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ told people to do this when news of Ja3far's death came [Sunan Abi Dawud]",
    },
  ],
  travel: [
    {
      text: "«أَسْتَوْدِعُ اللَّهَ دِينَكَ وَأَمَانَتَكَ وَخَوَاتِيمَ عَمَلِكَ» [سنن أبي داود، كتاب الجهاد]",
      textNL: "Ik vertrouw uw godsdienst, wat u is toevertrouwd en de afsluiting van uw daden toe aan Allaah.",
      textEN: "I entrust to Allaah your religion, what is in your trust and the last of your deeds.",
      translit: "Astawdi3u-llaaha dienaka wa'amaanataka wakhawaatiema 3amalik",
      reward: "ودع بها النبي ﷺ ابن عمر رضي الله عنهما [سنن أبي داود، كتاب الجهاد]",
      rewardNL: "Hiermee nam de Profeet ﷺ afscheid van Ibn 3Oemar [Soenan Abi Dawoed]",
      rewardEN: "With this the Prophet ﷺ said farewell to Ibn 3Umar [Sunan Abi Dawud]",
      howTo: "يقولها المقيم للمسافر",
      howToNL: "Tegen wie op reis gaat.",
      howToEN: "To one who leaves on a journey.",
    },
    {
      text: "﴿سُبۡحَٰنَ ٱلَّذِي سَخَّرَ لَنَا هَٰذَا وَمَا كُنَّا لَهُۥ مُقۡرِنِينَ (١٣) وَإِنَّآ إِلَىٰ رَبِّنَا لَمُنقَلِبُونَ﴾ [الزخرف: ١٣-١٤]",
      textNL:
        "Vertaling van de betekenis: Glorie aan Hem Die dit aan ons dienstbaar maakte, terwijl wij het zelf niet hadden gekund. En naar onze Heer keren wij zeker terug. [az-Zoekhroef: 13-14]",
      textEN:
        "Meaning: Glory be to Him Who put this at our service, when we could not have done so ourselves. And to our Lord we will surely return. [az-Zukhruf: 13-14]",
      translit:
        "Subhaana-lladhie sakkhara lanaa haadhaa wamaa kunnaa lahoe muqrinien, wa'innaa ilaa rabbinaa lamunqaliboen",
      reward: "كان النبي ﷺ إذا استوى على بعيره خارجا إلى سفر كبر ثلاثا ثم قالها [صحيح مسلم، كتاب الحج]",
      rewardNL:
        'Als de Profeet ﷺ voor een reis op zijn kameel zat, zei hij drie keer "Allaahu akbar" en dan dit [Sahih Muslim]',
      rewardEN:
        'When the Prophet ﷺ had mounted his camel for a journey, he said "Allaahu akbar" three times and then this [Sahih Muslim]',
      howTo: "عند الركوب، بعد التكبير ثلاثا",
      howToNL: 'Als u instapt, na drie keer "Allaahu akbar".',
      howToEN: 'When you get in or mount, after saying "Allaahu akbar" three times.',
    },
    {
      text: "«اللَّهُمَّ إِنَّا نَسْأَلُكَ فِي سَفَرِنَا هَذَا الْبِرَّ وَالتَّقْوَى وَمِنَ الْعَمَلِ مَا تَرْضَى اللَّهُمَّ هَوِّنْ عَلَيْنَا سَفَرَنَا هَذَا وَاطْوِ عَنَّا بُعْدَهُ اللَّهُمَّ أَنْتَ الصَّاحِبُ فِي السَّفَرِ وَالْخَلِيفَةُ فِي الأَهْلِ اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنْ وَعْثَاءِ السَّفَرِ وَكَآبَةِ الْمَنْظَرِ وَسُوءِ الْمُنْقَلَبِ فِي الْمَالِ وَالأَهْلِ» [صحيح مسلم، كتاب الحج]",
      textNL:
        "O Allaah, wij vragen U op deze reis van ons om vroomheid en godsvrucht, en om daden die U tevreden stellen. O Allaah, maak deze reis licht voor ons en maak de afstand kort. O Allaah, U bent de Metgezel op de reis en Degene Die over het gezin waakt. O Allaah, ik zoek toevlucht bij U tegen de zwaarte van de reis, tegen een droevige aanblik en tegen een slechte terugkeer bij bezit en gezin.",
      textEN:
        "O Allaah, we ask You on this journey of ours for piety and godfearing, and for deeds that please You. O Allaah, make this journey light for us and make its distance short. O Allaah, You are the Companion on the journey and the One Who watches over the family. O Allaah, I seek refuge with You from the hardship of travel, from a grievous sight and from an evil return to property and family.",
      translit:
        "Allaahumma innaa nas'aluka fie safarinaa haadha-l-birra wa-t-taqwaa wamina-l-3amali maa tardaa, Allaahumma hawwin 3alaynaa safaranaa haadhaa wa-twi 3annaa bu3dah, Allaahumma anta-s-saahibu fi-s-safari wa-l-khaliefatu fi-l-ahl, Allaahumma innie a3oedhu bika min wa3thaa'i-s-safari waka'aabati-l-mandhari wasoe'i-l-munqalabi fi-l-maali wa-l-ahl",
      reward: "كان النبي ﷺ يقولها إذا خرج إلى سفر [صحيح مسلم، كتاب الحج]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij op reis ging [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this when he set out on a journey [Sahih Muslim]",
      howTo: "عند بدء السفر",
      howToNL: "Aan het begin van de reis.",
      howToEN: "At the start of the journey.",
    },
    {
      text: "الإكثار من الدعاء في السفر",
      textNL: "Smeek Allaah veel terwijl u op reis bent.",
      textEN: "Supplicate much while you are travelling.",
      reward: "دعوة المسافر مستجابة [سنن أبي داود، كتاب الوتر]",
      rewardNL: "De smeekbede van een reiziger wordt verhoord [Soenan Abi Dawoed]",
      rewardEN: "The supplication of a traveller is answered [Sunan Abi Dawud]",
    },
    {
      text: "«آيِبُونَ تَائِبُونَ عَابِدُونَ لِرَبِّنَا حَامِدُونَ» [صحيح مسلم، كتاب الحج]",
      textNL: "Wij keren terug, berouwvol, aanbiddend en onze Heer prijzend.",
      textEN: "We return, repenting, worshipping and praising our Lord.",
      translit: "Aayiboena taa'iboena 3aabidoena lirabbinaa haamidoen",
      reward: "كان النبي ﷺ إذا رجع من سفره قال دعاء السفر وزاد فيه هذه الكلمات [صحيح مسلم، كتاب الحج]",
      rewardNL: "Op de terugweg zei de Profeet ﷺ de smeekbede van de reis en voegde dit toe [Sahih Muslim]",
      rewardEN: "On returning the Prophet ﷺ said the supplication of travel and added this [Sahih Muslim]",
      howTo: "عند الرجوع من السفر",
      howToNL: "Op de terugweg.",
      howToEN: "On the way back.",
    },
  ],
};
