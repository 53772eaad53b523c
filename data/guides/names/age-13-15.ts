import type { NamesAgeGroup } from "../types";

/** The card of a Name in a group shows no meaning, so what grows in the heart begins with it. */
export const NAMES_AGE_13_15: NamesAgeGroup = {
  id: "age_13_15",
  title: { nl: "Tieners (13-15 jaar)", en: "Teenagers (13-15 years)", ar: "الفتيان والفتيات (١٣-١٥ سنة)" },
  description: {
    nl: "Namen bij wat een tiener bezighoudt: wie ben ik, is het waar, en wat als ik het verkeerd doe?",
    en: "Names for what is on a teenager's mind: who am I, is it true, and what if I get it wrong?",
    ar: "أسماء مرتّبة على ما يشغل الفتى والفتاة: من أنا؟ وهل هذا حقّ؟ وماذا لو أخطأت؟",
  },
  groups: [
    {
      group: {
        nl: "Wie ben ik? Namen die waarde geven",
        en: "Who am I? Names that give worth",
        ar: "من أنا؟ أسماء تعرّفني قيمتي",
      },
      buildsOn: {
        nl: "al-Khaaliq, de Schepper, uit de kleutertijd.",
        en: "al-Khaaliq, the Creator, from the early years.",
        ar: "اسم الخالق الذي عرفه في طفولته.",
      },
      preparesFor: {
        nl: "kiezen zonder de goedkeuring van de groep.",
        en: "choosing without the group's approval.",
        ar: "الاختيار من غير انتظار رضا الرفاق.",
      },
      names: [
        {
          name: "المُصَوِّر",
          meaning: {
            nl: "Al-Moesawwir is de Vormgever: Hij gaf elk mens zijn eigen gestalte.",
            en: "Al-Musawwir is the Shaper: He gave every person a form of their own.",
            ar: "المصوّر هو الذي أعطى كلّ مخلوق صورته الخاصّة به.",
          },
          evidence: {
            nl: "“Hij gaf jullie vorm, en maakte jullie vorm mooi.” (at-Taghaaboen: 3)",
            en: "“He shaped you, and made your shape beautiful.” (at-Taghaabun: 3)",
            ar: "﴿وَصَوَّرَكُمۡ فَأَحۡسَنَ صُوَرَكُمۡ﴾ [التغابن: ٣]",
          },
          explanation: {
            nl: "Een lichaam dat groeit voelt soms vreemd en nooit goed genoeg. Wie weet dat het gevormd is door Allaah, kan er vriendelijker naar kijken.",
            en: "A growing body can feel strange and never good enough. Whoever knows that Allaah shaped it can look at it more kindly.",
            ar: "الجسم الذي ينمو يبدو لصاحبه غريبًا وناقصًا. ومن علم أنّ الله صوّره نظر إليه برفق.",
          },
          reason: {
            nl: "De spiegel is in deze jaren streng.",
            en: "The mirror is harsh in these years.",
            ar: "المرآة قاسية في هذه السنوات.",
          },
          targhib_tarhib: {
            nl: "Wie zijn vorm van Allaah aanneemt, heeft rust. Wie een ander om zijn uiterlijk uitlacht, lacht om wat Allaah gemaakt heeft.",
            en: "Whoever accepts their form from Allaah finds rest. Whoever mocks another's looks mocks what Allaah has made.",
            ar: "من رضي بصورته استراح. ومن سخر من هيئة غيره سخر ممّا خلق الله.",
          },
          tasfiya: [
            {
              nl: "Maak thuis geen opmerkingen over iemands lichaam, ook niet als grap en ook niet over uzelf.",
              en: "Make no remarks about anybody's body at home, not in jest and not about yourself.",
              ar: "لا تعلّقوا في البيت على جسم أحد ولو مزاحًا، ولا على أجسامكم أنتم.",
            },
            {
              nl: "Ontvolg samen wie u allebei ontevreden maakt.",
              en: "Together unfollow those who leave you both dissatisfied.",
              ar: "ألغوا معًا متابعة من يجعلكم غير راضين عن أنفسكم.",
            },
          ],
          tazkiya: [
            {
              nl: "Weten: al-Moesawwir, de Vormgever, gaf mij mijn eigen gestalte.",
              en: "Knowing: al-Musawwir, the Shaper, gave me a form of my own.",
              ar: "المعرفة: المصوّر أعطاني صورتي.",
            },
            {
              nl: "Aanvaarding: ik ben zo bedoeld.",
              en: "Acceptance: I was meant to be like this.",
              ar: "الرضا: الله أراد أن أكون هكذا.",
            },
            {
              nl: "Waardigheid: mijn lichaam is mij toevertrouwd.",
              en: "Dignity: my body has been entrusted to me.",
              ar: "الكرامة: جسمي أمانة عندي.",
            },
          ],
          tarbiya: [
            {
              nl: "Zorg samen goed voor dat lichaam: koken, sporten, op tijd slapen. Om sterk te zijn, niet om slank te zijn.",
              en: "Take good care of that body together: cook, do sport, sleep on time. To be strong, not to be slim.",
              ar: "اعتنوا معًا بهذا الجسم: طبخ صحّي ورياضة ونوم مبكّر. ليكون قويًّا، لا ليكون نحيفًا.",
            },
          ],
          tarbiya_jawarih: [
            {
              nl: "De handen: zorgen voor huid, haar en tanden als voor iets wat je geleend hebt.",
              en: "The hands: care for skin, hair and teeth as for something on loan.",
              ar: "اليد: تعتني بالبشرة والشعر والأسنان كما تعتني بالأمانة.",
            },
          ],
          examples: [
            {
              nl: "Bij puistjes of een beugel: “Vervelend, hè. Zullen we kijken wat helpt?” Het is geen ramp en ook geen onzin.",
              en: "With spots or braces: “Annoying, isn't it. Shall we see what helps?” It is no disaster, and no nonsense either.",
              ar: "عند ظهور الحبوب أو تركيب التقويم: أمر مزعج، هل ننظر ما ينفع؟ فليس مصيبة، وليس تافهًا أيضًا.",
            },
            {
              nl: "Bij een bewerkte foto: zoek samen op hoe hij gemaakt is.",
              en: "At an edited photo: find out together how it was made.",
              ar: "عند صورة معدّلة: ابحثوا معًا كيف صُنعت.",
            },
          ],
        },
        {
          name: "الغَنِيّ",
          meaning: {
            nl: "Al-Ghanie is de Rijke: Hij heeft niets en niemand nodig, en iedereen heeft Hem nodig.",
            en: "Al-Ghanee is the Self-Sufficient: He needs nothing and no one, and everyone needs Him.",
            ar: "الغنيّ هو الذي لا يحتاج إلى أحد، وكلّ أحد يحتاج إليه.",
          },
          evidence: {
            nl: "“Mensen, jullie hebben Allaah nodig, en Allaah is de Rijke, de Prijzenswaardige.” (Faatir: 15)",
            en: "“People, it is you who need Allaah, and Allaah is the Self-Sufficient, the Praiseworthy.” (Faatir: 15)",
            ar: "﴿يَـٰٓأَيُّهَا ٱلنَّاسُ أَنتُمُ ٱلۡفُقَرَآءُ إِلَى ٱللَّهِۖ وَٱللَّهُ هُوَ ٱلۡغَنِيُّ ٱلۡحَمِيدُ﴾ [فاطر: ١٥]",
          },
          explanation: {
            nl: "Dure schoenen en veel volgers lijken rijkdom. Deze Naam laat zien waar je echt niet zonder kunt, en dat is gratis.",
            en: "Expensive shoes and many followers look like wealth. This Name shows what you truly can't do without, and it costs nothing.",
            ar: "الحذاء الغالي وكثرة المتابعين يبدوان غنى. وهذا الاسم يدلّه على من لا يستغني عنه حقًّا.",
          },
          reason: {
            nl: "Bezit wordt nu een toegangskaartje.",
            en: "Possessions now become an entrance ticket.",
            ar: "صار ما يملكه الفتى سببًا لقبوله بين الرفاق.",
          },
          targhib_tarhib: {
            nl: "Wie aan Allaah genoeg heeft, hoeft geen mens te imponeren. Wie denkt dat hij alleen zichzelf nodig heeft, staat er op een slechte dag alleen voor.",
            en: "Whoever finds enough in Allaah has nobody to impress. Whoever thinks they need only themselves stands alone on a bad day.",
            ar: "من استغنى بالله لم يحتج إلى إبهار الناس. ومن ظنّ أنه يستغني بنفسه وجدها وحيدة يوم الشدّة.",
          },
          tasfiya: [
            {
              nl: "Praat over spullen als gereedschap, niet als rang. Dat geldt ook voor uw auto.",
              en: "Talk of things as tools, not as rank. Your car included.",
              ar: "تحدّثوا عن الأشياء على أنها أدوات لا مراتب، وسيّارتكم منها.",
            },
          ],
          tazkiya: [
            {
              nl: "Weten: al-Ghanie, de Rijke, heeft niemand nodig, en ik heb Hem nodig.",
              en: "Knowing: al-Ghanee, the Self-Sufficient, needs no one, and I need Him.",
              ar: "المعرفة: الغنيّ لا يحتاج إلى أحد، وأنا أحتاج إليه.",
            },
            {
              nl: "Vrijheid: ik hoef niet alles te hebben.",
              en: "Freedom: I needn't have everything.",
              ar: "الحرّية: لست مضطرًّا إلى امتلاك كلّ شيء.",
            },
          ],
          tarbiya: [
            {
              nl: "Geef kleedgeld voor een heel seizoen en laat uw kind zelf kiezen, ook als het te vroeg op is.",
              en: "Give a clothing allowance for a whole season and let your child choose, even if it runs out early.",
              ar: "أعطوه مبلغ الثياب لفصل كامل ودعوه يختار، وإن نفد قبل أوانه.",
            },
            {
              nl: "Laat het ook een deel weggeven dat het zelf gekozen heeft.",
              en: "Let your child give part of it away too, to a cause of their own choosing.",
              ar: "ودعوه يتصدّق بجزء منه حيث يختار هو.",
            },
          ],
          tarbiya_jawarih: [
            {
              nl: "De handen: één kledingstuk dat nog goed is weggeven voor elk nieuw stuk.",
              en: "The hands: give away one good piece of clothing for each new one.",
              ar: "اليد: تعطي ثوبًا صالحًا مقابل كلّ ثوب جديد.",
            },
          ],
          examples: [
            {
              nl: "“Iedereen heeft die telefoon!” Zeg: “Dat voelt rot. Wat kun jij zelf sparen, en hoeveel leggen wij bij?”",
              en: "“Everyone has that phone!” Say: “That feels rotten. How much can you save yourself, and what shall we add?”",
              ar: "يقول: كلّ أصحابي عندهم هذا الهاتف! فقولوا: أفهمك. كم تستطيع أن توفّر، وكم نزيدك نحن؟",
            },
          ],
        },
        "الكَرِيم",
      ],
    },
    {
      group: {
        nl: "Is het waar? Namen bij vragen en twijfel",
        en: "Is it true? Names for questions and doubts",
        ar: "هل هذا حقّ؟ أسماء عند السؤال والشكّ",
      },
      buildsOn: {
        nl: "al-3Aliem en al-Hakiem, die uw kind al kent.",
        en: "al-'Aleem and al-Hakeem, which your child already knows.",
        ar: "اسمي العليم والحكيم اللذين عرفهما من قبل.",
      },
      preparesFor: {
        nl: "een geloof dat van uw kind zelf is.",
        en: "a faith that is your child's own.",
        ar: "إيمان يملكه ولدكم بنفسه.",
      },
      names: [
        {
          name: "الحَقّ",
          meaning: {
            nl: "Al-Haqq is de Ware: Hij bestaat zeker, Zijn woord is waar en Zijn belofte komt uit.",
            en: "Al-Haqq is the Truth: He surely exists, His word is true and His promise comes to pass.",
            ar: "الحقّ هو الثابت وجوده بلا ريب، وقوله حقّ ووعده حقّ.",
          },
          evidence: {
            nl: "“Dat is omdat Allaah de Waarheid is.” (al-Hadj: 62)",
            en: "“That is because Allaah is the Truth.” (al-Hajj: 62)",
            ar: "﴿ذَٰلِكَ بِأَنَّ ٱللَّهَ هُوَ ٱلۡحَقُّ﴾ [الحج: ٦٢]",
          },
          explanation: {
            nl: "Een tiener heeft een scherpe neus voor alles wat nep is. Dat is een kracht: laat hem die ook op filmpjes en meningen gebruiken.",
            en: "A teenager has a sharp nose for anything fake. That is a strength: let it be used on videos and opinions as well.",
            ar: "للفتى حسّ قويّ يكشف به الزيف. وهذه قوّة، فليستعملها مع المقاطع والآراء أيضًا.",
          },
          reason: {
            nl: "Uw kind neemt niets meer zomaar aan.",
            en: "Your child takes nothing for granted any more.",
            ar: "لم يعد يقبل شيئًا بلا دليل.",
          },
          targhib_tarhib: {
            nl: "Wie de waarheid eerlijk zoekt, mag op Zijn leiding hopen. Wie alleen zoekt om gelijk te krijgen, hoort zichzelf.",
            en: "Whoever seeks the truth honestly may hope for His guidance. Whoever seeks only to be right hears only themselves.",
            ar: "من طلب الحقّ صادقًا رجا هداية الله. ومن طلب الغلبة لم يسمع إلا نفسه.",
          },
          tasfiya: [
            {
              nl: "Lach nooit om een vraag en noem hem niet ongeloof.",
              en: "Never laugh at a question, and don't call it unbelief.",
              ar: "لا تسخروا من سؤال أبدًا، ولا تسمّوه كفرًا.",
            },
            {
              nl: "Stuur zelf geen berichten door die u niet hebt nagekeken.",
              en: "Forward no messages yourself that you haven't checked.",
              ar: "لا تعيدوا إرسال خبر لم تتثبّتوا منه.",
            },
          ],
          tazkiya: [
            {
              nl: "Weten: al-Haqq, de Ware, houdt altijd Zijn belofte.",
              en: "Knowing: al-Haqq, the Truth, always keeps His promise.",
              ar: "المعرفة: الحقّ لا يخلف وعده.",
            },
            {
              nl: "Eerlijkheid: ik wil weten wat waar is, ook als het lastig is.",
              en: "Honesty: I want to know what is true, even when it is awkward.",
              ar: "الصدق: أريد أن أعرف الحقّ وإن كان ثقيلًا.",
            },
            {
              nl: "Rust: wat waar is, hoeft niet bang te zijn voor mijn vraag.",
              en: "Calm: what is true needn't fear my question.",
              ar: "الطمأنينة: الحقّ لا يخاف من سؤالي.",
            },
          ],
          tarbiya: [
            {
              nl: "Houd samen een schrift bij met grote vragen. Kies er elke maand één en zoek iemand met kennis die er rustig op ingaat.",
              en: "Keep a notebook of big questions together. Choose one each month and find someone with knowledge who answers calmly.",
              ar: "اكتبوا الأسئلة الكبيرة في دفتر، واختاروا كلّ شهر سؤالًا، وابحثوا له عن عالم يجيب بهدوء.",
            },
          ],
          tarbiya_jawarih: [
            {
              nl: "De ogen: lees de bron, niet alleen de kop.",
              en: "The eyes: read the source, not just the headline.",
              ar: "العين: تقرأ المصدر لا العنوان وحده.",
            },
          ],
          examples: [
            {
              nl: "Bij een filmpje tegen de islam: “Kijk je het met mij nog eens? Wat is hier de bewering, en wat het bewijs?”",
              en: "At a video against Islam: “Will you watch it again with me? What is the claim here, and what is the proof?”",
              ar: "عند مقطع يطعن في الإسلام: هل نشاهده معًا مرّة أخرى؟ ما الدعوى فيه، وما الدليل؟",
            },
            {
              nl: "Als u het antwoord niet weet: “Dat weet ik niet. Vrijdag vragen we het na de chotbah.”",
              en: "When you don't know the answer: “I don't know. We'll ask on Friday after the khutbah.”",
              ar: "إذا لم تعرفوا الجواب: لا أدري، سنسأل يوم الجمعة بعد الخطبة.",
            },
          ],
        },
        "العَلِيم",
        "الحَكِيم",
      ],
    },
    {
      group: {
        nl: "En als ik faal? Namen om terug te komen",
        en: "And if I fail? Names for coming back",
        ar: "وإن أخطأت؟ أسماء تعين على الرجوع",
      },
      buildsOn: {
        nl: "al-Ghafoer, de Vergevende.",
        en: "al-Ghafoor, the Forgiving.",
        ar: "اسم الغفور.",
      },
      preparesFor: {
        nl: "een leven waarin vallen niet het einde is.",
        en: "a life in which falling isn't the end.",
        ar: "حياة لا يكون السقوط فيها هو النهاية.",
      },
      names: [
        {
          name: "التَّوَّاب",
          meaning: {
            nl: "At-Tawwaab is Degene Die berouw aanneemt, telkens weer, en Die zelf het hart helpt om terug te komen.",
            en: "At-Tawwaab is the One Who accepts repentance, time after time, and Who Himself helps the heart to return.",
            ar: "التوّاب هو الذي يقبل التوبة مرّة بعد مرّة، ويعين القلب على الرجوع إليه.",
          },
          evidence: {
            nl: "“Hij is het Die het berouw van Zijn dienaren aanneemt en slechte daden kwijtscheldt.” (ash-Shoeraa: 25)",
            en: "“He is the One Who accepts repentance from His servants and pardons bad deeds.” (ash-Shooraa: 25)",
            ar: "﴿وَهُوَ ٱلَّذِي يَقۡبَلُ ٱلتَّوۡبَةَ عَنۡ عِبَادِهِۦ وَيَعۡفُواْ عَنِ ٱلسَّيِّـَٔاتِ﴾ [الشورى: ٢٥]",
          },
          explanation: {
            nl: "Een tiener denkt vaak: nu is het toch al verpest. Deze Naam zegt dat er geen punt is waarop terugkomen geen zin meer heeft.",
            en: "A teenager often thinks: it's ruined now anyway. This Name says that there is no point at which returning becomes useless.",
            ar: "كثيرًا ما يقول الفتى في نفسه: فسد الأمر فلا فائدة. وهذا الاسم يقول له إنّ الرجوع ينفع دائمًا.",
          },
          reason: {
            nl: "De verleidingen zijn nieuw, en zelfbeheersing moet nog groeien.",
            en: "The temptations are new, and self-control is still growing.",
            ar: "الشهوات جديدة عليه، وقدرته على ضبط نفسه ما زالت تنمو.",
          },
          targhib_tarhib: {
            nl: "Allaah is blij met wie terugkomt. Stel het niet uit tot later: later is een plan van de satan.",
            en: "Allaah is pleased with whoever returns. Don't put it off: later is a plan of Satan's.",
            ar: "يفرح الله بتوبة عبده. فلا تؤجّل، فالتسويف من خطط الشيطان.",
          },
          tasfiya: [
            {
              nl: "Schrap de zin “dat had ik nooit van jou verwacht”. Zeg: “Ik ben blij dat je er bent. Vertel.”",
              en: "Drop the sentence “I'd never have expected this of you”. Say: “I'm glad you're here. Tell me.”",
              ar: "اتركوا قول: لم أتوقّع هذا منك. وقولوا: يسرّني أنك جئت، أخبرني.",
            },
            {
              nl: "Vertel een fout van uw kind niet door in de familie.",
              en: "Don't pass your child's mistake on to the family.",
              ar: "لا تحكوا خطأ ولدكم للأقارب.",
            },
          ],
          tazkiya: [
            {
              nl: "Weten: at-Tawwaab neemt berouw aan, telkens weer.",
              en: "Knowing: at-Tawwaab accepts repentance, time after time.",
              ar: "المعرفة: التوّاب يقبل التوبة مرّة بعد مرّة.",
            },
            {
              nl: "Hoop: ik kan vandaag opnieuw beginnen.",
              en: "Hope: I can begin again today.",
              ar: "الرجاء: أستطيع أن أبدأ اليوم من جديد.",
            },
            {
              nl: "Moed: toegeven is sterker dan verstoppen.",
              en: "Courage: owning up is stronger than hiding.",
              ar: "الشجاعة: الاعتراف أقوى من الإخفاء.",
            },
          ],
          tarbiya: [
            {
              nl: "Leer de volgorde: stoppen, spijt, voornemen, goedmaken. En daarna twee rak3ah, als uw kind dat wil.",
              en: "Teach the order: stop, be sorry, resolve, make amends. And then two rak'ahs, if your child wishes.",
              ar: "علّموه الترتيب: يترك، ويندم، ويعزم، ويردّ الحقوق. ثم ركعتان إن أحبّ.",
            },
            {
              nl: "Zoek na een val samen het eerste stapje dat ernaartoe leidde, en haal dat weg.",
              en: "After a fall look together for the first step that led to it, and take that away.",
              ar: "بعد الزلّة ابحثوا معًا عن الخطوة الأولى التي أوصلت إليها، وأزيلوها.",
            },
          ],
          tarbiya_jawarih: [
            {
              nl: "De voeten: weglopen van de plek of het gezelschap waar het steeds misgaat.",
              en: "The feet: walk away from the place or company where it keeps going wrong.",
              ar: "القدم: تبتعد عن المكان أو الصحبة التي يتكرّر فيها الخطأ.",
            },
          ],
          examples: [
            {
              nl: "Betrapt met een vape: “Waar kwam het vandaan, en wat gaf het je? We zoeken iets anders dat dat ook geeft.”",
              en: "Caught with a vape: “How did it start, and what did it give you? Let's find something else that gives you that.”",
              ar: "إذا وجدتم معه سيجارة إلكترونية: كيف بدأ الأمر، وماذا وجدت فيها؟ فلنبحث عن شيء آخر يغنيك عنها.",
            },
            {
              nl: "Weken niet gebeden: begin bij het gebed dat nu komt, en niet bij alles wat gemist is.",
              en: "No prayers for weeks: begin with the prayer that comes next, not with everything that was missed.",
              ar: "إذا ترك الصلاة أيّامًا: ابدؤوا بالصلاة القادمة، لا بالحديث عن كلّ ما فات.",
            },
          ],
        },
        {
          name: "العَفُوّ",
          meaning: {
            nl: "Al-3Afoeww is Degene Die een fout uitwist, zodat er niets van overblijft.",
            en: "Al-'Afuww is the Pardoner, Who wipes a mistake away until nothing is left of it.",
            ar: "العفوّ هو الذي يمحو الذنب فلا يبقى له أثر.",
          },
          evidence: {
            nl: "“Allaah scheldt kwijt, en Hij is Almachtig.” (an-Nisaa': 149)",
            en: "“Allaah is Pardoning and All-Powerful.” (an-Nisaa': 149)",
            ar: "﴿فَإِنَّ ٱللَّهَ كَانَ عَفُوࣰّا قَدِيرًا﴾ [النساء: ١٤٩]",
          },
          explanation: {
            nl: "Online blijft alles staan. Bij Allaah kan een bladzijde echt leeg worden. Dat is voor deze generatie een bijzonder cadeau.",
            en: "Online everything stays. With Allaah a page can truly become blank. For this generation that is a special gift.",
            ar: "على الإنترنت يبقى كلّ شيء. وعند الله قد تصير الصفحة بيضاء حقًّا، وهذه هديّة لهذا الجيل خاصّة.",
          },
          reason: {
            nl: "Uw kind kan één stomme dag jaren met zich meedragen.",
            en: "Your child can carry one foolish day for years.",
            ar: "قد يحمل خطأ يوم واحد سنوات.",
          },
          targhib_tarhib: {
            nl: "Wie kwijtscheldt, mag hopen op kwijtschelding. Wie de fouten van anderen bewaart, draagt een zware tas.",
            en: "Whoever pardons may hope for pardon. Whoever stores up other people's mistakes carries a heavy bag.",
            ar: "من عفا رجا العفو. ومن حفظ أخطاء الناس حمل حملًا ثقيلًا.",
          },
          tasfiya: [
            {
              nl: "Bewaar geen screenshots van ruzies, en vraag uw kind hetzelfde.",
              en: "Keep no screenshots of quarrels, and ask the same of your child.",
              ar: "لا تحتفظوا بصور محادثات الخصام، واطلبوا منه ذلك.",
            },
          ],
          tazkiya: [
            {
              nl: "Weten: al-3Afoeww wist een fout uit, zodat er niets van overblijft.",
              en: "Knowing: al-'Afuww wipes a mistake away until nothing is left of it.",
              ar: "المعرفة: العفوّ يمحو الذنب فلا يبقى له أثر.",
            },
            {
              nl: "Lichtheid: wat voorbij is, mag voorbij zijn.",
              en: "Lightness: what is over may be over.",
              ar: "الخفّة: ما مضى فقد مضى.",
            },
          ],
          tarbiya: [
            {
              nl: "Ruim samen oude berichten op die pijn doen, en vraag Allaah om kwijtschelding voor iedereen die erin staat.",
              en: "Clear out old messages that hurt, together, and ask Allaah to pardon everyone in them.",
              ar: "احذفوا معًا الرسائل القديمة المؤلمة، واسألوا الله العفو لكلّ من فيها.",
            },
          ],
          tarbiya_jawarih: [
            {
              nl: "De tong: niet meer beginnen over wat vergeven is.",
              en: "The tongue: don't return to what has been forgiven.",
              ar: "اللسان: لا يعود إلى ما عُفي عنه.",
            },
          ],
          examples: [
            {
              nl: "Na een ruzie met een vriend: “Je hoeft niet te doen alsof het niets was. Je mag het wel loslaten.”",
              en: "After a quarrel with a friend: “You needn't pretend it was nothing. You may let it go, though.”",
              ar: "بعد خصام مع صديق: لست مضطرًّا إلى أن تقول إنه لم يحدث شيء، لكنك تستطيع أن تتركه يمضي.",
            },
          ],
        },
        "الرَّحِيم",
      ],
    },
    {
      group: {
        nl: "Wie houdt er van mij? Namen die het hart verwarmen",
        en: "Who loves me? Names that warm the heart",
        ar: "من يحبّني؟ أسماء تدفئ القلب",
      },
      buildsOn: {
        nl: "al-Qarieb, Die altijd dichtbij is.",
        en: "al-Qareeb, Who is always near.",
        ar: "اسم القريب.",
      },
      preparesFor: {
        nl: "liefde die kan wachten.",
        en: "love that can wait.",
        ar: "محبّة تستطيع أن تنتظر.",
      },
      names: [
        {
          name: "الوَدُود",
          meaning: {
            nl: "Al-Wadoed is de Liefdevolle: Hij houdt van wie gelooft en goeddoet, en zij houden van Hem.",
            en: "Al-Wadood is the Loving: He loves those who believe and do good, and they love Him.",
            ar: "الودود هو الذي يحبّ المؤمنين ويحبّونه.",
          },
          evidence: {
            nl: "“En Hij is de Vergevende, de Liefdevolle.” (al-Boeroedj: 14)",
            en: "“And He is the Forgiving, the Loving.” (al-Burooj: 14)",
            ar: "﴿وَهُوَ ٱلۡغَفُورُ ٱلۡوَدُودُ﴾ [البروج: ١٤]",
          },
          explanation: {
            nl: "In deze jaren zoekt een hart overal naar liefde. Leer uw kind dat het al bemind kan zijn voordat iemand terugappt.",
            en: "In these years a heart looks for love everywhere. Teach your child that one can be loved before anyone texts back.",
            ar: "يبحث القلب في هذه السنوات عن الحبّ في كلّ مكان. علّموه أنه قد يكون محبوبًا قبل أن يردّ أحد على رسالته.",
          },
          reason: {
            nl: "Verliefd zijn, afgewezen worden, eenzaam zijn: het is er allemaal.",
            en: "Being in love, being turned down, being lonely: it is all there.",
            ar: "الإعجاب والرفض والوحدة، كلّها حاضرة الآن.",
          },
          targhib_tarhib: {
            nl: "Wie van Allaah houdt en zich bemind weet, verkoopt zichzelf niet voor aandacht. Gebruik deze liefde nooit als dreigement: “dan houdt Allaah niet van je” is niet aan ons.",
            en: "Whoever loves Allaah and feels loved won't sell themselves for attention. Never use this love as a threat: “then Allaah won't love you” isn't ours to say.",
            ar: "من أحبّ الله ورجا محبّته لم يبع نفسه من أجل الاهتمام. ولا تجعلوا هذا الحبّ تهديدًا، فقول: لن يحبّك الله، ليس لنا.",
          },
          tasfiya: [
            {
              nl: "Zeg “ik hou van je” ook op een dag vol ruzie.",
              en: "Say “I love you” on a day full of quarrels too.",
              ar: "قولوا: أحبّك، ولو كان اليوم كلّه خصامًا.",
            },
          ],
          tazkiya: [
            {
              nl: "Weten: al-Wadoed, de Liefdevolle, houdt van wie gelooft en goeddoet.",
              en: "Knowing: al-Wadood, the Loving, loves those who believe and do good.",
              ar: "المعرفة: الودود يحبّ من آمن وعمل صالحًا.",
            },
            {
              nl: "Warmte: mijn waarde hangt niet van likes af.",
              en: "Warmth: my worth doesn't depend on likes.",
              ar: "الدفء: قيمتي ليست في عدد الإعجابات.",
            },
            {
              nl: "Trouw: liefde is ook wat je voor elkaar doet.",
              en: "Loyalty: love is also what you do for each other.",
              ar: "الوفاء: المحبّة أيضًا ما نفعله لمن نحبّ.",
            },
          ],
          tarbiya: [
            {
              nl: "Vraag samen in het gebed om de liefde van Allaah, in eigen woorden.",
              en: "Ask in prayer for Allaah's love, in your own words.",
              ar: "اسألوا الله محبّته في الدعاء بكلماتكم.",
            },
          ],
          tarbiya_jawarih: [
            {
              nl: "De armen: een omhelzing blijft mogen. Vraag het als u twijfelt.",
              en: "The arms: a hug is still allowed. Ask if you aren't sure.",
              ar: "الذراعان: ما زال العناق جميلًا، فاستأذنوه إن شككتم.",
            },
          ],
          examples: [
            {
              nl: "Bij liefdesverdriet: soep, een deken, en pas morgen een goed gesprek.",
              en: "With a broken heart: soup, a blanket, and a good talk only tomorrow.",
              ar: "عند انكسار القلب: حساء وغطاء، والحديث الطويل غدًا.",
            },
            {
              nl: "Een avond zonder berichtjes: “Kom je bij mij zitten? Je hoeft niets te zeggen.”",
              en: "An evening without messages: “Come and sit with me? You needn't say anything.”",
              ar: "في مساء بلا رسائل: هل تجلس معي؟ لا تحتاج إلى أن تقول شيئًا.",
            },
          ],
        },
        "القَرِيب",
        "اللَّطِيف",
      ],
    },
  ],
};
