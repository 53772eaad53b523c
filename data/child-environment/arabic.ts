import type { EnvironmentTexts } from "./questions";

/** The answers are nouns, so that they suit a boy and a girl. */
export const arabicTexts: EnvironmentTexts = {
  hint: "اختر خيارًا أو صف بكلماتك",
  sections: {
    education: {
      title: "التعليم",
      answers: {
        education: {
          question: "ما نوع التعليم الذي يتلقاه طفلك؟",
          label: "نوع التعليم",
          options: {
            regulier: "تعليم نظامي",
            thuisonderwijs: "تعليم منزلي",
            islamitisch: "تعليم إسلامي",
            speciaal: "تربية خاصة",
            anders: "غير ذلك، أو قبل سن المدرسة",
          },
        },
        educationDetails: {
          question: "كيف تسير الأمور في المدرسة؟",
          label: "تفاصيل التعليم",
          options: {
            goed_niveau: "مستوى جيد",
            moeite_sommige_vakken: "صعوبة في بعض المواد",
            gedragsproblemen_school: "مشكلات سلوكية في المدرسة",
            sociaal_moeilijk: "صعوبة في التعامل مع الآخرين",
            uitstekend: "مستوى ممتاز",
          },
        },
      },
    },
    social: {
      title: "التحليل الاجتماعي",
      answers: {
        familyLife: {
          question: "مع من يعيش طفلك؟",
          label: "الحياة الأسرية",
          options: {
            beide_ouders: "مع الوالدين معًا",
            alleen_moeder: "مع الأم",
            alleen_vader: "مع الأب",
            wisselend: "بالتناوب بين الأب والأم",
            uitgebreid_gezin: "مع العائلة الكبيرة، كالأجداد",
          },
        },
        relationWithFather: {
          question: "كيف هي العلاقة مع الأب؟",
          label: "العلاقة مع الأب",
          options: {
            warm_hecht: "دافئة وقريبة",
            goed_afstandelijk: "جيدة مع شيء من البعد",
            wisselend: "متقلبة",
            gespannen: "متوترة",
            afwezig: "الأب غائب",
          },
        },
        relationWithMother: {
          question: "كيف هي العلاقة مع الأم؟",
          label: "العلاقة مع الأم",
          options: {
            warm_hecht: "دافئة وقريبة",
            goed_afstandelijk: "جيدة مع شيء من البعد",
            wisselend: "متقلبة",
            gespannen: "متوترة",
            afwezig: "الأم غائبة",
          },
        },
        relationWithSiblings: {
          question: "كيف هي العلاقة مع الإخوة والأخوات؟",
          label: "العلاقة مع الإخوة",
          options: {
            goed_speelt_samen: "جيدة، يلعبون معًا",
            wisselend_ruzie: "متقلبة مع شجار أحيانًا",
            veel_ruzie: "شجار كثير",
            geen_broers_zussen: "لا إخوة ولا أخوات",
            beschermend: "حماية ورعاية لهم",
          },
        },
        friends: {
          question: "من هم أصدقاء طفلك؟",
          label: "الأصدقاء",
          options: {
            goede_moslim_vrienden: "أصدقاء مسلمون صالحون",
            gemengd: "مسلمون وغير مسلمين",
            weinig_vrienden: "أصدقاء قليلون",
            slechte_invloed: "أصدقاء تأثيرهم سيئ",
            geen_vrienden: "لا أصدقاء",
          },
        },
        neighborhood: {
          question: "كيف هو الحي الذي ينشأ فيه طفلك؟",
          label: "الحي",
          options: {
            rustig_veilig: "هادئ وآمن",
            druk_maar_ok: "مزدحم لكنه جيد",
            negatieve_invloeden: "فيه تأثيرات سيئة",
            weinig_moslims: "المسلمون فيه قليلون",
            veel_moslims: "المسلمون فيه كثيرون",
          },
        },
      },
    },
    bond_allah: {
      title: "العلاقة مع الله",
      answers: {
        bondWithAllaah: {
          question: "كيف هي علاقة طفلك بالله؟",
          label: "العلاقة بالله",
          options: {
            sterk_bewust: "قوية وواعية",
            bij_gebed: "في الصلاة خاصة",
            beginnend: "في بداية نموها",
            weinig_bewust: "وعي قليل بعد",
            te_jong: "السن لا تزال صغيرة على إدراك ذلك",
          },
        },
        prayerStatus: {
          question: "كيف حال طفلك مع الصلاة؟",
          label: "الصلاة",
          options: {
            bidt_5_zelfstandig: "محافظة على الصلوات الخمس دون تذكير",
            bidt_mee_ouders: "صلاة مع الوالدين",
            soms_bidden: "صلاة أحيانًا",
            weigert: "رفض للصلاة",
            te_jong: "السن لا تزال صغيرة على الصلاة",
          },
        },
        quranConnection: {
          question: "كيف هي صلة طفلك بالقرآن؟",
          label: "القرآن",
          options: {
            leest_dagelijks: "قراءة يومية",
            leert_memoriseren: "حفظ للقرآن",
            alleen_les: "في الدرس فقط",
            weinig_contact: "صلة قليلة",
            te_jong: "السن لا تزال صغيرة على تعلم القرآن",
          },
        },
        islamicEducation: {
          question: "ما التعليم الإسلامي الذي يتلقاه طفلك؟",
          label: "التعليم الإسلامي",
          options: {
            moskee_regelmatig: "في المسجد بانتظام",
            thuisles_ouders: "في البيت مع الوالدين",
            online_les: "دروس عبر الإنترنت",
            geen: "لا شيء",
            combinatie: "أكثر من طريقة",
          },
        },
      },
    },
    personality: {
      title: "تحليل الشخصية",
      answers: {
        goodThinking: {
          question: "ما الذي يميز تفكير طفلك؟",
          label: "التفكير الإيجابي",
          options: {
            nieuwsgierig: "حب الاستطلاع",
            creatief: "الإبداع",
            logisch: "التفكير المنطقي",
            empathisch: "مراعاة الآخرين",
            oplossingsgericht: "البحث عن الحلول",
          },
        },
        badThinking: {
          question: "ما الأفكار التي تعيق طفلك؟",
          label: "التفكير السلبي",
          options: {
            negatief_zelfbeeld: "نظرة سلبية إلى النفس",
            vergelijkt: "مقارنة النفس بالآخرين",
            koppig: "العناد",
            angstig: "توقع الأسوأ",
            onverschillig: "اللامبالاة",
          },
        },
        goodFeeling: {
          question: "ما المشاعر الطيبة التي تظهر على طفلك كثيرًا؟",
          label: "المشاعر الإيجابية",
          options: {
            empathisch: "الإحساس بالآخرين",
            blij: "الفرح",
            dankbaar: "الامتنان",
            liefdevol: "المحبة",
            stabiel: "الاتزان",
          },
        },
        badFeeling: {
          question: "ما المشاعر التي تتعب طفلك كثيرًا؟",
          label: "المشاعر السلبية",
          options: {
            snel_boos: "سرعة الغضب",
            angstig: "القلق",
            jaloers: "الغيرة",
            verdrietig: "الحزن",
            overweldigd: "الشعور بالضغط",
          },
        },
        goodSpeaking: {
          question: "ما الحسن في كلام طفلك؟",
          label: "الكلام الإيجابي",
          options: {
            beleefd: "الأدب",
            eerlijk: "الصدق",
            bedankt: "شكر الآخرين",
            rustig: "الهدوء",
            dhikr: "ذكر الله",
          },
        },
        badSpeaking: {
          question: "ما الذي يحتاج إلى تحسين في كلام طفلك؟",
          label: "الكلام السلبي",
          options: {
            schreeuwt: "الصراخ",
            liegt: "الكذب",
            brutaal: "الوقاحة",
            klaagt: "كثرة الشكوى",
            scheldwoorden: "الشتم",
          },
        },
        goodDoing: {
          question: "ما الذي يحسن طفلك فعله؟",
          label: "السلوك الإيجابي",
          options: {
            helpt_huis: "المساعدة في البيت",
            bidt_mee: "المشاركة في الصلاة",
            deelt: "المشاركة مع الآخرين",
            zelfstandig: "الاعتماد على النفس",
            gehoorzaam: "الطاعة",
          },
        },
        badDoing: {
          question: "ما الخطأ الذي يقع فيه طفلك؟",
          label: "السلوك السلبي",
          options: {
            slaat: "الضرب",
            weigert: "رفض ما يُطلب",
            liegt_doet: "إخفاء حقيقة ما حدث",
            lui: "الكسل",
            ongehoorzaam: "العصيان",
          },
        },
      },
    },
    health: {
      title: "الصحة",
      answers: {
        physicalHealth: {
          question: "كيف هي صحة طفلك الجسدية؟",
          label: "الصحة الجسدية",
          options: {
            goed: "جيدة",
            lichte_klachten: "شكاوى خفيفة",
            chronisch: "مرض مزمن",
            overgewicht: "زيادة في الوزن",
            ondergewicht: "نقص في الوزن",
          },
        },
        mentalHealth: {
          question: "كيف هي صحة طفلك النفسية؟",
          label: "الصحة النفسية",
          options: {
            goed_stabiel: "جيدة ومستقرة",
            soms_onrustig: "توتر أحيانًا",
            angstig: "خوف متكرر",
            adhd_kenmerken: "علامات فرط الحركة وتشتت الانتباه",
            diagnose: "يوجد تشخيص",
          },
        },
        sleepQuality: {
          question: "كيف ينام طفلك؟",
          label: "جودة النوم",
          options: {
            goed_vast_ritme: "نوم جيد ومنتظم",
            wisselend: "يختلف من ليلة إلى أخرى",
            moeilijk_inslapen: "صعوبة في الخلود إلى النوم",
            te_laat_naar_bed: "تأخر في الذهاب إلى السرير",
            nachtmerries: "كوابيس",
          },
        },
      },
    },
    media: {
      title: "الوسائط والتنظيم",
      answers: {
        mediaUse: {
          question: "كم يقضي طفلك من الوقت مع التلفاز والفيديو والألعاب؟",
          label: "استخدام الوسائط",
          options: {
            beperkt_gecontroleerd: "وقت محدود وبإشراف",
            matig_1_2_uur: "من ساعة إلى ساعتين في اليوم",
            veel_3_plus: "ثلاث ساعات في اليوم أو أكثر",
            ongecontroleerd: "بلا إشراف",
            geen: "لا وقت لها",
          },
        },
        socialMedia: {
          question: "هل يستخدم طفلك وسائل التواصل الاجتماعي؟",
          label: "وسائل التواصل",
          options: {
            nee_te_jong: "لا، لصغر السن",
            nee_niet_toegestaan: "لا، هذا غير مسموح",
            ja_beperkt: "نعم، قليلًا",
            ja_veel: "نعم، كثيرًا",
            ja_ongecontroleerd: "نعم، بلا إشراف",
          },
        },
        dailyStructure: {
          question: "كيف تمضي أيام طفلك؟",
          label: "التنظيم اليومي",
          options: {
            vast_ritme: "بنظام ثابت",
            redelijk: "بنظام مقبول",
            wisselend: "كل يوم مختلف",
            chaotisch: "بفوضى",
            te_druk: "بازدحام زائد",
          },
        },
      },
    },
    interests: {
      title: "الاهتمامات والعادات",
      answers: {
        affinities: {
          question: "إلى أي شيء يميل طفلك؟",
          label: "الميول",
          options: {
            sport: "الرياضة",
            techniek: "التقنية",
            creatief: "الأعمال اليدوية والفنون",
            natuur_dieren: "الطبيعة والحيوانات",
            lezen_verhalen: "القراءة والقصص",
          },
        },
        hobbies: {
          question: "ماذا يحب طفلك أن يفعل في وقت فراغه؟",
          label: "الهوايات",
          options: {
            voetbal: "كرة القدم",
            lezen: "القراءة",
            gamen: "الألعاب الإلكترونية",
            tekenen: "الرسم",
            quran: "تعلم القرآن",
          },
        },
        goodHabits: {
          question: "ما العادات الحسنة عند طفلك؟",
          label: "العادات الجيدة",
          options: {
            bidt_mee: "المشاركة في الصلاة",
            leest_quran: "قراءة القرآن",
            helpt_huis: "المساعدة في البيت",
            op_tijd_slapen: "النوم في وقته",
            beleefd: "الأدب مع الناس",
          },
        },
        badHabits: {
          question: "ما العادات السيئة عند طفلك؟",
          label: "العادات السيئة",
          options: {
            nagelbijten: "قضم الأظافر",
            te_lang_scherm: "إطالة الجلوس أمام الشاشة",
            niet_luisteren: "عدم الاستماع",
            liegen: "الكذب",
            te_laat_slapen: "النوم المتأخر",
          },
        },
      },
    },
  },
};
