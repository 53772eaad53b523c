/*
 * Builds the Arabic wording of the parent questionnaire for one reader. The caller passes in
 * `byGender`, which is called while the object is being built, so the forms it returns are fixed
 * in the result and a change of gender needs a new call. Answer labels come from two places: the
 * set from `labelsIn`, which several questions share, and labels written out next to their
 * question. The result is nested by phase, then by question, under the same kind of keys as the
 * Dutch texts, with just the values in Arabic. Nothing is kept between calls here.
 */
import type { ByGender, QuestionnaireTexts } from "@/data/parent-profile/phases";
import { labelsIn } from "./labels";

/**
 * Wording without `byGender` must suit a father and a mother alike: nouns with "ـك", the first person,
 * or the past tense, never a verb or adjective that shows the reader's gender.
 */
export function arabicTexts(byGender: ByGender): QuestionnaireTexts {
  // One label set is handed whole to many questions, such as `fajr` and `schoolType`, so a
  // question that needs other words spreads it into a new object and overrides one key. The
  // override must come after the spread, because the later key wins. For `prayer`, `nooit` becomes
  // "لا شيء منها" (none of them), since the question asks about five prayers, while `fajr` keeps
  // the shared label. For `hijabPartner`, `nee` also covers a man who is not married. Assigning to
  // this object instead of spreading it would change the label in the other questions too.
  const asShownElsewhere = labelsIn("ar");
  return {
    hybridHint: "اختر خيارًا أو اكتب إجابتك الخاصة",
    onlyMethodology: { title: "منهجك في التربية", subtitle: "سؤال أخير، ثم نتابع." },
    phases: {
      basis: {
        title: "المعلومات الأساسية",
        subtitle: "لنبدأ بمن أنت.",
        questions: {
          gender: { label: "هل أنت رجل أم امرأة؟", options: { man: "رجل", vrouw: "امرأة" } },
          maritalStatus: {
            label: "ما هي حالتك الاجتماعية؟",
            options: {
              getrouwd: byGender("متزوّج", "متزوّجة", "متزوّج/ة"),
              gescheiden: byGender("مطلّق", "مطلّقة", "مطلّق/ة"),
              weduwe_weduwnaar: byGender("أرمل", "أرملة", "أرمل/ة"),
              alleenstaand: byGender("أعزب", "عزباء", "أعزب/عزباء"),
            },
          },
          previousMethodology: {
            label: "ما المنهج الذي اتبعته من قبل في التربية؟",
            hint: "اختر خيارًا أو اكتب إجابتك",
            options: {
              geen: "لا منهج محدد",
              montessori: "مونتيسوري",
              positief_opvoeden: "التربية الإيجابية",
              westers_psychologie: "علم النفس الغربي",
              quran_sunnah: "القرآن والسنة",
            },
          },
          birthDate: { label: "ما تاريخ ميلادك؟" },
        },
      },
      gebed: {
        title: "الصلاة",
        subtitle: "الصلاة عماد الدين.",
        questions: {
          prayer: {
            label: "ما مدى محافظتك على الصلوات الخمس كل يوم؟",
            options: { ...asShownElsewhere, nooit: "لا شيء منها" },
          },
          fajr: { label: "هل تكون صلاتك للفجر في وقتها؟", options: asShownElsewhere },
          prayerKhushoo: {
            label: "كيف تكون صلاتك عادةً؟",
            hint: "وقائع لا أحكام. مثال: أصلي في البيت، أفكر كثيرًا في عملي، أستعجل إذا تأخرت",
          },
        },
      },
      hijab: {
        title: "الحجاب",
        subtitle: "عن الحجاب في عائلتك.",
        questions: {
          // Only a mother sees the first question, only a father the second.
          hijab: { label: "هل ترتدين الحجاب؟", options: asShownElsewhere },
          hijabPartner: { label: "هل ترتدي زوجتك الحجاب؟", options: { ...asShownElsewhere, nee: "لا، أو لست متزوجًا" } },
        },
      },
      kennis: {
        title: "طلب العلم",
        subtitle: "كيف تطلب العلم الشرعي.",
        questions: {
          knowledgeSource: {
            label: "ما مصادر علمك الشرعي؟ يمكن اختيار أكثر من إجابة.",
            options: asShownElsewhere,
          },
          obligatoryKnowledge: {
            label: "هل درست العلم الشرعي الواجب على كل مسلم؟",
            options: asShownElsewhere,
          },
          obligatoryKnowledgeDetails: {
            label: "ما الموضوعات التي درستها؟",
            hint: "مثال: العقيدة، الطهارة، الصلاة، الصيام، الزكاة",
          },
          knowledgeWithScholars: { label: "هل لك دروس عند العلماء أو طلابهم؟", options: asShownElsewhere },
          knowledgeMedia: {
            label: "ما الكتب والقنوات والمواقع التي تفيدك في طلب العلم؟",
            hint: "مثال: رياض الصالحين، تفسير ابن كثير، دروس مسجدنا على يوتيوب",
          },
        },
      },
      gezinskunde: {
        title: "علم الأسرة",
        subtitle: "عن دراستك لعلم الأسرة الإسلامي.",
        questions: {
          familyScience: { label: "هل درست علم الأسرة الإسلامي؟", options: asShownElsewhere },
          familyScienceWhere: {
            label: "أين درست ذلك؟",
            hint: "مثال: دورة في المسجد، برنامج عبر الإنترنت، في البيت من الكتب",
          },
          familyScienceDuration: {
            label: "ما مدة هذه الدراسة؟",
            hint: "مثال: ستة أشهر، سنتان، كل يوم سبت منذ العام الماضي",
          },
        },
      },
      instanties: {
        title: "الأخصائي النفسي / المؤسسات",
        subtitle: "عن أي متابعة نفسية حالية أو سابقة.",
        questions: {
          psychologist: {
            label: "هل لديك متابعة، حالية أو سابقة، مع أخصائي نفسي أو مؤسسة؟",
            options: { ja_momenteel: "نعم، حاليًا", ja_verleden: "نعم، في السابق", nee: "لا" },
          },
          psychologistDetails: { label: "مع أي جهة هذه المتابعة، وما سببها؟" },
          psychologistChildren: {
            label: "هل لأطفالك متابعة، حالية أو سابقة، مع أخصائي نفسي أو مؤسسة؟",
            options: { ja_momenteel: "نعم، حاليًا", ja_verleden: "نعم، في السابق", nee: "لا" },
          },
          psychologistChildrenDetails: { label: "مع أي جهة متابعة أطفالك، وما سببها؟" },
        },
      },
      onderwijs: {
        title: "تعليم الأطفال",
        subtitle: "عن الوضع التعليمي لأطفالك.",
        questions: {
          schoolType: { label: "ما نوع تعليم أطفالك؟", options: asShownElsewhere },
          schoolTypeDetails: {
            label: "كيف تسير الأمور في المدرسة، ولماذا هذا الاختيار؟",
            hint: "مثال: يذهبون إليها بفرح، المدرسة قريبة، فيها مكان للصلاة",
          },
          teacherContact: {
            label: "ما وتيرة تواصلك مع المعلمين؟",
            options: {
              wekelijks: "كل أسبوع",
              maandelijks: "كل شهر",
              per_kwartaal: "كل ثلاثة أشهر",
              zelden: "نادرًا",
              nooit: "لا أتواصل معهم",
            },
          },
          teacherContactDetails: {
            label: "كيف يسير هذا التواصل، وما موضوعاته؟",
            hint: "مثال: حديث قصير عند باب المدرسة عن السلوك والدرجات",
          },
        },
      },
      denken: {
        title: "طريقة تفكيرك",
        subtitle: "صف بالوقائع كيف تفكر. دون أحكام، فقط وقائع.",
        questions: {
          thinkingAboutAllaah: {
            label: "ما مدى استشعارك لمراقبة الله في يومك؟",
            options: {
              sterk_bewust: "أستشعرها طوال اليوم",
              bij_gebed: "أستشعرها في الصلاة خاصةً",
              soms_bewust: "أستشعرها أحيانًا",
              weinig_bewust: "قليلًا ما أستشعرها",
              wil_verbeteren: "أريد أن أقوّي صلتي بالله",
            },
          },
          thinkingAboutPartner: {
            label: byGender(
              "كيف هي حياتك مع زوجتك في نظرك؟",
              "كيف هي حياتك مع زوجك في نظرك؟",
              "كيف هي حياتك مع الزوج/الزوجة في نظرك؟",
            ),
            options: {
              goed_harmonieus: "طيبة ومنسجمة",
              goed_soms_spanning: "طيبة مع بعض التوتر أحيانًا",
              wisselend: "متقلبة",
              moeilijk: "صعبة",
              geen_communicatie: "لا تواصل بيننا",
            },
          },
          thinkingAboutChildren: {
            label: "كيف هي علاقتك بأطفالك في نظرك؟",
            options: {
              sterk_met_allen: "قوية معهم جميعًا",
              sterk_sommigen: "قوية مع بعضهم",
              wisselend: "متقلبة",
              afstandelijk: "فيها شيء من الجفاء",
              wil_verbeteren: "أريد أن أقوّيها",
            },
          },
          thinkingAboutParenting: {
            label: "ما جوهر التربية في نظرك؟",
            options: {
              voorbeeld_geven: "القدوة الحسنة",
              kennis_overdragen: "نقل العلم",
              grenzen_stellen: "وضع الحدود",
              liefde_basis: "المحبة هي الأساس",
              moeilijk_weet_niet: "سؤال صعب، لا أدري",
            },
          },
          thinkingMindsets: {
            label: "ما القناعة الأقرب إليك في التربية؟",
            options: {
              gehoorzaamheid: "على الطفل أن يطيع",
              kennis_basis: "التربية الحسنة تبدأ بالعلم",
              straffen_werkt_niet: "العقاب لا ينفع",
              liefde_geduld: "المحبة والصبر أنفع للطفل",
              islamitisch_kader: "الإسلام هو المرجع في التربية",
            },
          },
        },
      },
      voelen: {
        title: "طريقة شعورك",
        subtitle: "صف بالوقائع ما تشعر به. دون أحكام، فقط وقائع.",
        questions: {
          feelingAboutAllaah: {
            label: "ما شعورك في الصلاة والذكر؟",
            options: {
              rust_vrede: "السكينة والطمأنينة",
              hoop_dankbaarheid: "الرجاء والشكر",
              schuldgevoel: "الشعور بالذنب",
              afstand: "الشعور بالبُعد",
              wisselend: "شعور متقلب",
            },
          },
          feelingAboutPartner: {
            label: byGender("ما شعورك مع زوجتك؟", "ما شعورك مع زوجك؟", "ما شعورك مع الزوج/الزوجة؟"),
            options: {
              liefde_steun: "المحبة والمساندة",
              liefde_frustratie: "المحبة مع بعض الإحباط",
              neutraal: "شعور محايد",
              spanning: "التوتر",
              eenzaamheid: "الوحدة",
            },
          },
          feelingAboutChildren: {
            label: "ما شعورك مع أطفالك؟",
            options: {
              trots_liefde: "الفخر والمحبة",
              zorgen: "القلق عليهم",
              overweldigd: "الأمر يفوق طاقتي أحيانًا",
              machteloos: "العجز",
              blij_dankbaar: "الفرح والشكر",
            },
          },
          feelingAboutParenting: {
            label: "ما شعورك عند تربية الأطفال أو التفكير فيها؟",
            options: {
              voldoening: "الرضا",
              overweldigd: "الأمر يفوق طاقتي أحيانًا",
              onzeker: byGender("لست واثقًا من نفسي", "لست واثقة من نفسي"),
              moe: byGender("أنا متعب", "أنا متعبة"),
              wisselend: "شعور متقلب",
            },
          },
          feelingChallenges: {
            label: "ما شعورك في اللحظات الصعبة مع الأطفال؟",
            options: {
              boosheid: "الغضب",
              machteloosheid: "العجز",
              verdriet: "الحزن",
              geduld: "الصبر",
              vastberadenheid: "العزيمة",
            },
          },
        },
      },
      spreken: {
        title: "طريقة كلامك",
        subtitle: "صف بالوقائع كيف تتكلم. دون أحكام، فقط وقائع.",
        questions: {
          speakingToAllaah: {
            label: "ما مدى مداومتك على الدعاء والذكر؟",
            options: {
              regelmatig_duaa_dhikr: "بانتظام طوال اليوم",
              alleen_na_gebed: "بعد الصلاة فقط",
              soms: "أحيانًا",
              zelden: "نادرًا",
              wil_verbeteren: "أريد أن أُكثر منهما",
            },
          },
          speakingToPartner: {
            label: byGender(
              "كيف يكون حديثك مع زوجتك عن الأطفال؟",
              "كيف يكون حديثك مع زوجك عن الأطفال؟",
              "كيف يكون حديثك مع الزوج/الزوجة عن الأطفال؟",
            ),
            options: {
              goed_overleg: "نتشاور جيدًا",
              kort_zakelijk: "قصير وفي صلب الموضوع",
              soms_ruzie: "ينتهي أحيانًا بخلاف",
              weinig_communicatie: "قليلًا ما نتحدث عنهم",
              vermijdend: "نتجنب الموضوع",
            },
          },
          speakingToChildren: {
            label: "كيف يكون حديثك مع أطفالك؟",
            options: {
              geduldig_uitleggen: "أشرح لهم الأمور بصبر",
              soms_schreeuwen: "أصرخ أحيانًا",
              streng_duidelijk: "بحزم ووضوح",
              wisselend: "يختلف من وقت إلى آخر",
              weinig_praten: "قليلًا ما نتحدث",
            },
          },
          speakingWhenAngry: {
            label: "كيف يكون كلامك عند الغضب من الأطفال؟",
            options: {
              verhef_stem: "أرفع صوتي",
              harde_woorden: "أقول كلامًا قاسيًا",
              trek_terug: "أبتعد عنهم",
              probeer_kalm: "أحاول أن أحافظ على هدوئي",
              wisselend: "يختلف من وقت إلى آخر",
            },
          },
          speakingWhenCorrecting: {
            label: "كيف يكون كلامك عند تصحيح أخطاء الأطفال؟",
            options: {
              uitleggen_waarom: "أشرح لهم السبب",
              dreigen_straf: "أهدد بالعقاب",
              direct_straf: "أعاقب فورًا",
              rustig_herhalen: "أكرر كلامي بهدوء",
              wisselend: "يختلف من وقت إلى آخر",
            },
          },
        },
      },
      doen: {
        title: "طريقة عملك",
        subtitle: "صف بالوقائع ماذا تفعل. دون أحكام، فقط وقائع.",
        questions: {
          doingIbadah: {
            label: "كيف تكون عبادتك في يوم عادي؟",
            options: {
              "5_gebeden_quran_dhikr": "الصلوات الخمس والقرآن والذكر",
              "5_gebeden_soms_extra": "الصلوات الخمس وأعمال أخرى أحيانًا",
              alleen_gebeden: "الصلوات فقط",
              onregelmatig: "غير منتظمة",
              wil_verbeteren: "أريد أن أزيد منها",
            },
          },
          doingWithPartner: {
            label: byGender(
              "كيف يكون تعاونك مع زوجتك في البيت؟",
              "كيف يكون تعاونك مع زوجك في البيت؟",
              "كيف يكون تعاونك مع الزوج/الزوجة في البيت؟",
            ),
            options: {
              samen_taken_verdelen: "نتقاسم المهام معًا",
              ieder_apart: "لكل منا مهامه",
              goed_samenwerken: "نتعاون جيدًا",
              weinig_samen: "قليلًا ما نعمل معًا",
              wisselend: "يختلف من وقت إلى آخر",
            },
          },
          doingWithChildren: {
            label: "كيف يكون حضورك مع أطفالك في يوم عادي؟",
            options: {
              actief_betrokken: "أشاركهم يومهم",
              praktisch: "في الأمور العملية غالبًا: الطعام والملابس والمدرسة",
              weinig_tijd: "وقتي معهم قليل",
              wisselend: "يختلف من يوم إلى آخر",
              wil_meer: "أريد أن أفعل معهم أكثر",
            },
          },
          doingWhenProblem: {
            label: "ما تصرفك عند حدوث مشكلة مع طفل؟",
            options: {
              praten_uitleggen: "الحوار والشرح",
              straffen: "العقاب",
              hulp_zoeken: "طلب المساعدة",
              negeren: "التجاهل",
              wisselend: "يختلف من وقت إلى آخر",
            },
          },
          doingDailyRoutine: {
            label: "كيف يسير يومك مع أطفالك؟",
            options: {
              gestructureerd: "بنظام واضح",
              redelijk_vast: "بنظام ثابت إلى حد ما",
              chaotisch: "تغلب عليه الفوضى",
              wisselend: "يختلف من يوم إلى آخر",
              wil_verbeteren: "أريد نظامًا أفضل",
            },
          },
        },
      },
      affiniteiten: {
        title: "ميولك وصفاتك",
        subtitle: "هذا يساعدنا على تخصيص النصائح التربوية لك.",
        questions: {
          parentAffinities: {
            label: "ما موهبتك؟",
            options: {
              organiseren: "التنظيم",
              luisteren: "الإصغاء",
              creatief: "الإبداع",
              koken: "الطبخ",
              geduld: "الصبر",
            },
          },
          parentHobbies: {
            label: "ما هوايتك في وقت الفراغ؟",
            options: {
              lezen: "القراءة",
              sporten: "الرياضة",
              koken: "الطبخ",
              handwerken: "الأشغال اليدوية",
              quran_studie: "دراسة القرآن",
            },
          },
          parentStrengths: {
            label: "ما أبرز نقاط قوتك في التعامل مع الأطفال؟",
            options: {
              geduld: "الصبر",
              consequent: "الثبات على المواقف",
              liefdevol: "الحنان",
              kennis_overdragen: "نقل العلم",
              structuur: "تنظيم الحياة اليومية",
            },
          },
          parentWeaknesses: {
            label: "ما أبرز نقاط ضعفك في التعامل مع الأطفال؟",
            options: {
              snel_boos: byGender("أنا سريع الغضب", "أنا سريعة الغضب"),
              inconsequent: byGender("لست ثابتًا على مواقفي", "لست ثابتة على مواقفي"),
              te_weinig_tijd: "وقتي قليل جدًا",
              te_streng: byGender("أنا صارم أكثر من اللازم", "أنا صارمة أكثر من اللازم"),
              te_zacht: byGender("أنا متساهل أكثر من اللازم", "أنا متساهلة أكثر من اللازم"),
            },
          },
        },
      },
      band: {
        title: byGender("العلاقة مع زوجتك", "العلاقة مع زوجك", "العلاقة مع الزوج/الزوجة"),
        subtitle: "عن التعاون بينكما في التربية.",
        questions: {
          partnerRelationQuality: {
            label: byGender("كيف هي علاقتك بزوجتك؟", "كيف هي علاقتك بزوجك؟", "كيف هي علاقتك بالزوج/الزوجة؟"),
            options: {
              goed_sterk: "طيبة وقوية",
              goed_weinig_tijd: "طيبة، لكن وقتنا معًا قليل",
              spanningen: "فيها توترات",
              moeilijk: "صعبة",
              wisselend: "متقلبة",
            },
          },
          partnerParentingAgreement: {
            label: "هل أنتما متفقان على أسلوب التربية؟",
            options: {
              volledig_eens: "نعم، تمامًا",
              basis_eens: "نعم، في الأساسيات",
              vaak_oneens: "لا، نختلف كثيرًا",
              niet_besproken: "لم نتحدث في ذلك بعد",
              conflict: "لا، ويؤدي ذلك إلى خلافات",
            },
          },
          partnerCommunication: {
            label: "متى تتشاوران في شؤون الأطفال؟",
            options: {
              dagelijks_overleg: "كل يوم",
              regelmatig: "بانتظام",
              alleen_problemen: "عند المشكلات فقط",
              zelden: "نادرًا",
              niet: "لا نتشاور",
            },
          },
        },
      },
    },
  };
}
