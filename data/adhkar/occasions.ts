/*
 * Builds a constant table that maps occasion keys to ordered lists of short devotional entries,
 * with parallel Arabic, Dutch and English wording. Two kinds of entry share one shape: words to
 * recite, which carry a transliteration and a note on when to say them, and recommended practices,
 * which leave both out. Nothing is computed beyond one object spread, which runs once when the
 * module loads and pulls shared wording in from the wordings module. The type import is erased at
 * compile time, so this module needs nothing from the items module at run time.
 */
import type { AdhkarGroup } from "./items";
import { TAHLIEL } from "./wordings";

/**
 * Unsuffixed fields hold Arabic, NL and EN mark the translations, and translit is shared by both,
 * so a change in meaning must be made in all three languages. Recited Arabic stands in «» with its
 * source in brackets; practices, such as sharpening the knife, have no «». In arafah, TAHLIEL is
 * spread first because later keys win: the reward and howTo fields below it replace any of the
 * same name, while the wording stays shared. howTo can hold more than timing: khutbah names the
 * verses to read next (3:102, 4:1, 33:70-71), and the second slaughter entry gives the form for
 * one's own offering.
 */
export const OCCASIONS: AdhkarGroup = {
  khutbah: [
    {
      text: "«الْحَمْدُ لِلَّهِ نَسْتَعِينُهُ وَنَسْتَغْفِرُهُ وَنَعُوذُ بِاللَّهِ مِنْ شُرُورِ أَنْفُسِنَا وَسَيِّئَاتِ أَعْمَالِنَا مَنْ يَهْدِهِ اللَّهُ فَلاَ مُضِلَّ لَهُ وَمَنْ يُضْلِلْ فَلاَ هَادِيَ لَهُ وَأَشْهَدُ أَنْ لاَ إِلَهَ إِلاَّ اللَّهُ وَأَشْهَدُ أَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ» [سنن النسائي، كتاب الجمعة]",
      textNL:
        "Alle lof is voor Allaah. Wij vragen Hem om hulp en om vergeving, en wij zoeken toevlucht bij Allaah tegen het kwaad van onszelf en onze slechte daden. Wie Allaah leidt, kan niemand laten dwalen, en wie Hij laat dwalen, kan niemand leiden. Ik getuig dat er geen god is dan Allaah en ik getuig dat Moehammad Zijn dienaar en boodschapper is.",
      textEN:
        "All praise is for Allaah. We ask Him for help and forgiveness, and we seek refuge with Allaah from the evil of our own selves and our bad deeds. Whomever Allaah guides none can lead astray, and whomever He lets go astray none can guide. I bear witness that there is no god but Allaah and I bear witness that Muhammad is His servant and messenger.",
      translit:
        "Al-hamdu lillaahi nasta3ienuhu wanastaghfiruhu wana3oedhu bi-llaahi min shuroeri anfusinaa wasayyi'aati a3maalinaa man yahdihi-llaahu falaa mudilla lahu waman yudlil falaa haadiya lahu wa'ashhadu an laa ilaaha illa-llaahu wa'ashhadu anna muhammadan 3abduhu warasoeluh",
      reward: "قال ابن مسعود رضي الله عنه: علمنا النبي ﷺ خطبة الحاجة [سنن النسائي، كتاب الجمعة]",
      rewardNL: "Ibn Mas3oed zei: de Profeet ﷺ leerde ons deze opening [Soenan an-Nasaa'i]",
      rewardEN: "Ibn Mas3ood said: the Prophet ﷺ taught us this opening [Sunan an-Nasa'i]",
      howTo: "في أول الخطبة والكلمة وعقد النكاح، ثم تقرأ الآيات: آل عمران ١٠٢، والنساء ١، والأحزاب ٧٠-٧١",
      howToNL:
        "Aan het begin van een preek, een toespraak of een huwelijkssluiting. Lees daarna de verzen 3:102, 4:1 en 33:70-71.",
      howToEN:
        "At the start of a sermon, an address or a marriage contract. Then read the verses 3:102, 4:1 and 33:70-71.",
    },
  ],
  first_fruits: [
    {
      text: "«اللَّهُمَّ بَارِكْ لَنَا فِي ثَمَرِنَا وَبَارِكْ لَنَا فِي مَدِينَتِنَا وَبَارِكْ لَنَا فِي صَاعِنَا وَبَارِكْ لَنَا فِي مُدِّنَا» [صحيح مسلم، كتاب الحج]",
      textNL:
        "O Allaah, zegen voor ons onze vruchten, zegen voor ons onze stad, zegen voor ons onze saa3 en zegen voor ons onze moedd.",
      textEN:
        "O Allaah, bless for us our fruit, bless for us our town, bless for us our saa3 and bless for us our mudd.",
      translit:
        "Allaahumma baarik lanaa fie thamarinaa wabaarik lanaa fie madienatinaa wabaarik lanaa fie saa3inaa wabaarik lanaa fie muddinaa",
      reward: "كان الناس إذا رأوا أول الثمر جاءوا به إلى النبي ﷺ فإذا أخذه قالها [صحيح مسلم، كتاب الحج]",
      rewardNL: "De mensen brachten de eerste vruchten naar de Profeet ﷺ; hij nam ze aan en zei dit [Sahih Muslim]",
      rewardEN: "The people brought the first fruit to the Prophet ﷺ; he took it and said this [Sahih Muslim]",
      howTo: "عند رؤية أول الثمر. والصاع والمد مكيالان",
      howToNL: "Bij het zien van de eerste vruchten. De saa3 en de moedd zijn inhoudsmaten.",
      howToEN: "On seeing the first fruit. The saa3 and the mudd are measures.",
    },
  ],
  slaughter: [
    {
      text: "«بِسْمِ اللَّهِ وَاللَّهُ أَكْبَرُ» [حصن المسلم ٢٤٦]",
      textNL: "In de naam van Allaah, en Allaah is de Grootste.",
      textEN: "In the name of Allaah, and Allaah is the Greatest.",
      translit: "Bismi-llaahi wa-llaahu akbar",
      reward: "ضحى النبي ﷺ بكبشين، ذبحهما بيده وسمى وكبر [صحيح البخاري، كتاب الأضاحي]",
      rewardNL:
        'De Profeet ﷺ slachtte met eigen hand twee rammen, noemde de naam van Allaah en zei "Allaahu akbar" [Sahih al-Bukhari]',
      rewardEN:
        'The Prophet ﷺ slaughtered two rams with his own hand, named Allaah and said "Allaahu akbar" [Sahih al-Bukhari]',
      howTo: "عند الذبح",
      howToNL: "Bij het slachten.",
      howToEN: "On slaughtering.",
    },
    {
      text: "«بِاسْمِ اللَّهِ اللَّهُمَّ تَقَبَّلْ مِنْ مُحَمَّدٍ وَآلِ مُحَمَّدٍ وَمِنْ أُمَّةِ مُحَمَّدٍ» [صحيح مسلم، كتاب الأضاحى]",
      textNL:
        "In de naam van Allaah. O Allaah, aanvaard het van Moehammad, van de familie van Moehammad en van de gemeenschap van Moehammad.",
      textEN:
        "In the name of Allaah. O Allaah, accept it from Muhammad, from the family of Muhammad and from the community of Muhammad.",
      translit: "Bi-smi-llaah, Allaahumma taqabbal min muhammadin wa'aali muhammadin wamin ummati muhammad",
      reward: "قالها النبي ﷺ حين ضحى [صحيح مسلم، كتاب الأضاحى]",
      rewardNL: "De Profeet ﷺ zei dit bij zijn offer [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this at his sacrifice [Sahih Muslim]",
      howTo: "قل في أضحيتك: اللهم تقبل مني ومن أهل بيتي",
      howToNL: "Zeg bij uw eigen offer: o Allaah, aanvaard het van mij en van mijn gezin.",
      howToEN: "At your own sacrifice say: O Allaah, accept it from me and from my family.",
    },
    {
      text: "إحداد الشفرة وإراحة الذبيحة",
      textNL: "Slijp het mes en laat het dier niet lijden.",
      textEN: "Sharpen the knife and do not let the animal suffer.",
      reward: "قال النبي ﷺ: إن الله كتب الإحسان على كل شيء [صحيح مسلم، كتاب الصيد والذبائح وما يؤكل من الحيوان]",
      rewardNL: "De Profeet ﷺ zei: Allaah heeft goedheid voorgeschreven bij alles [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said: Allaah has prescribed goodness in everything [Sahih Muslim]",
    },
  ],
  arafah: [
    {
      ...TAHLIEL,
      reward: "خير الدعاء دعاء يوم عرفة، وخير ما قال النبي ﷺ والنبيون من قبله هذه الكلمات [جامع الترمذي، كتاب الدعوات]",
      rewardNL:
        "De beste smeekbede is die van de dag van 3Arafah, en dit zijn de beste woorden die de Profeet ﷺ en de profeten vóór hem hebben gezegd [Djaami' at-Tirmidhi]",
      rewardEN:
        "The best supplication is that of the day of 3Arafah, and these are the best words that the Prophet ﷺ and the prophets before him said [Jami' at-Tirmidhi]",
      howTo: "أكثر منها يوم عرفة",
      howToNL: "Zeg dit vaak op de dag van 3Arafah.",
      howToEN: "Say this often on the day of 3Arafah.",
    },
    {
      text: "صيام يوم عرفة لغير الحاج",
      textNL: "Vast op de dag van 3Arafah als u niet op bedevaart bent.",
      textEN: "Fast on the day of 3Arafah if you are not on pilgrimage.",
      reward: "يكفر السنة التي قبله والسنة التي بعده [صحيح مسلم، كتاب الصيام]",
      rewardNL:
        "De Profeet ﷺ hoopte dat Allaah er de zonden van het jaar ervoor en het jaar erna mee uitwist [Sahih Muslim]",
      rewardEN:
        "The Prophet ﷺ hoped that by it Allaah wipes out the sins of the year before and the year after [Sahih Muslim]",
    },
  ],
  love_in_allah: [
    {
      text: "«أَحَبَّكَ الَّذِي أَحْبَبْتَنِي لَهُ» [سنن أبي داود، كتاب الأدب]",
      textNL: "Moge Hij om Wie u mij liefhebt, ook u liefhebben.",
      textEN: "May He for Whose sake you love me love you too.",
      translit: "Ahabbaka-lladhie ahbabtanie lah",
      reward: "أجاب بها صحابي من قال له: إني أحبك في الله [سنن أبي داود، كتاب الأدب]",
      rewardNL:
        "Zo antwoordde een metgezel die van een ander hoorde: ik heb je lief omwille van Allaah [Soenan Abi Dawoed]",
      rewardEN: "A companion gave this answer to one who told him: I love you for the sake of Allaah [Sunan Abi Dawud]",
      howTo: "جوابا لمن قال لك: إني أحبك في الله",
      howToNL: "Als antwoord aan wie zegt: ik heb u lief omwille van Allaah.",
      howToEN: "In answer to whoever says: I love you for the sake of Allaah.",
    },
    {
      text: "إخبار من تحبه في الله بمحبتك",
      textNL: "Vertel het wie u liefhebt omwille van Allaah.",
      textEN: "Tell the one you love for the sake of Allaah.",
      reward: "أمر به النبي ﷺ [سنن أبي داود، كتاب الأدب]",
      rewardNL: "De Profeet ﷺ droeg dit op [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ told us to do this [Sunan Abi Dawud]",
    },
  ],
  loan_repay: [
    {
      text: "«بَارَكَ اللَّهُ لَكَ فِي أَهْلِكَ وَمَالِكَ إِنَّمَا جَزَاءُ السَّلَفِ الْحَمْدُ وَالأَدَاءُ» [سنن النسائي، كتاب البيوع]",
      textNL: "Moge Allaah uw gezin en uw bezit zegenen. Een lening wordt beloond met dank en terugbetaling.",
      textEN: "May Allaah bless your family and your property. A loan is rewarded with thanks and repayment.",
      translit: "Baaraka-llaahu laka fie ahlika wamaalika innamaa djazaa'u-s-salafi-l-hamdu wa-l-adaa'",
      reward: "قالها النبي ﷺ لعبد الله بن أبي ربيعة رضي الله عنه حين رد إليه ماله [سنن النسائي، كتاب البيوع]",
      rewardNL:
        "De Profeet ﷺ zei dit tegen 3Abdoellaah ibn Abi Rabie3ah toen hij hem terugbetaalde [Soenan an-Nasaa'i]",
      rewardEN: "The Prophet ﷺ said this to 3Abdullaah ibn Abi Rabee3ah when he paid him back [Sunan an-Nasa'i]",
      howTo: "عند رد الدين",
      howToNL: "Bij het terugbetalen.",
      howToEN: "On paying back.",
    },
  ],
  hidden_shirk: [
    {
      text: "«اللَّهُمَّ إِنِّي أَعُوذُ بِكَ أَنْ أُشْرِكَ بِكَ وَأَنَا أَعْلَمُ، وَأَسْتَغْفِرُكَ لِمَا لا أَعْلَمُ» [الأدب المفرد، كتاب الدعاء]",
      textNL:
        "O Allaah, ik zoek toevlucht bij U tegen bewust een deelgenoot aan U toekennen, en ik vraag U om vergeving voor wat ik niet weet.",
      textEN:
        "O Allaah, I seek refuge with You from knowingly associating anything with You, and I ask Your forgiveness for what I do not know.",
      translit: "Allaahumma innie a3oedhu bika an ushrika bika wa'anaa a3lam, wa'astaghfiruka limaa laa a3lam",
      reward: "قال النبي ﷺ لأبي بكر رضي الله عنه: إذا قلته ذهب عنك قليله وكثيره [الأدب المفرد، كتاب الدعاء]",
      rewardNL:
        "De Profeet ﷺ zei tegen Aboe Bakr dat hiermee het weinige en het vele ervan verdwijnt [al-Adab al-Mufrad]",
      rewardEN:
        "The Prophet ﷺ said to Abu Bakr that with this both the little and the much of it goes away [al-Adab al-Mufrad]",
      howTo: "إذا خفت على نفسك الرياء",
      howToNL: "Als u vertoon bij uzelf vreest.",
      howToEN: "When you fear showing off in yourself.",
    },
  ],
  menses: [
    {
      text: "ذكر الله والدعاء في كل حال",
      textNL: "Blijf Allaah gedenken en smeken, ook tijdens de menstruatie en het kraambed.",
      textEN: "Keep remembering Allaah and supplicating, also during menstruation and after childbirth.",
      reward: "كان النبي ﷺ يذكر الله على كل أحيانه [صحيح مسلم، كتاب الحيض]",
      rewardNL: "De Profeet ﷺ gedacht Allaah in elke toestand [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ remembered Allaah in every situation [Sahih Muslim]",
    },
    {
      text: "حضور العيد والتكبير والدعاء مع الناس دون الصلاة",
      textNL: "Ga mee naar het feestgebed, zeg de takbier en smeek mee, zonder mee te bidden.",
      textEN: "Go along to the Eid prayer, say the takbeer and join in the supplication, without joining the prayer.",
      reward: "قالت أم عطية رضي الله عنها: فيكبرن بتكبيرهم ويدعون بدعائهم [صحيح البخاري، كتاب العيدين]",
      rewardNL:
        "Oemm 3Atiyyah vertelde dat de vrouwen met de takbier en de smeekbede van de anderen meededen [Sahih al-Bukhari]",
      rewardEN:
        "Umm 3Atiyyah said that the women joined in the takbeer and the supplication of the others [Sahih al-Bukhari]",
    },
  ],
};
