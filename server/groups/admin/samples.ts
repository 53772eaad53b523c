import type { Texts } from "@/lib/i18n/tx";
import { tx } from "@/lib/i18n/tx";
import { displayName } from "../../accounts";
import type { Samples } from "../../group";
import { nextId } from "../../records";
import { setRoles } from "../../roles";
import { daysBefore } from "../../sample-people";
import { addItem, type ContentItem } from "../content/managed";
import { feedbackOf } from "../feedback";
import { schedules, sendLog } from "./broadcasts";
import { digestOf } from "./digest";

const SUGGESTION: Texts = [
  "Kunnen jullie ook een herinnering voor het vasten op maandag en donderdag maken?",
  "Could you add a reminder for fasting on Mondays and Thursdays, too?",
  "هل يمكنكم إضافة تذكير بصيام الاثنين والخميس؟",
];
const QUESTION: Texts = [
  "Hoe voeg ik mijn stiefdochter toe? Ik zie alleen de kinderen van mijn man.",
  "How do I add my stepdaughter? I see only my husband's children.",
  "كيف أضيف ابنة زوجي؟ لا أرى إلا أولادي.",
];
const REPORT: Texts = [
  "[AI-RAPPORT] Dit advies noemt een leeftijd die niet klopt.",
  "[AI-RAPPORT] This advice names an age that is wrong.",
  "[AI-RAPPORT] ذُكر في هذه النصيحة عمر غير صحيح.",
];

const ITEMS: Omit<ContentItem, "id">[] = [
  {
    type: "article",
    category: "tarbiya",
    ageRange: "3-5",
    titleNl: "Een kind dat alles zelf wil doen",
    titleEn: "A child who wants to do everything alone",
    titleAr: "طفل يريد أن يفعل كل شيء بنفسه",
    contentNl: "Geef een kwartier extra tijd bij het aankleden, en help pas als uw kind erom vraagt.",
    contentEn: "Allow a quarter of an hour more for getting dressed, and help only when your child asks.",
    contentAr: "أعطوا طفلكم ربع ساعة إضافية ليلبس، ولا تساعدوه إلا إذا طلب.",
    published: true,
  },
  {
    type: "weekly_goal",
    category: "salah",
    ageRange: "7-10",
    titleNl: "Deze week: samen het middaggebed",
    titleEn: "This week: the noon prayer together",
    titleAr: "هذا الأسبوع: صلاة الظهر معًا",
    published: true,
  },
  {
    type: "tip",
    category: "general",
    ageRange: "all",
    titleNl: "Nog een voorbeeld nodig",
    contentNl: "Begin met één vaste plek voor de schoenen.",
    published: false,
  },
];

/** Who runs the service, what they have to read, and what they have sent before. */
export function addSamples({ records, people, language, now }: Samples) {
  const say = (texts: Texts) => tx(language, ...texts);
  const before = (days: number) => daysBefore(now, days).toISOString();
  const { mother, husband, firstWife, owner, moderator, teacher } = people;
  setRoles(owner, ["super_admin"]);
  setRoles(moderator, ["moderator"]);
  setRoles(teacher, ["teacher"]);
  for (const parent of [mother, husband, firstWife]) setRoles(parent, ["parent"]);
  for (const account of Object.values(people)) account.createdAt = before(3 + ((account.id * 5) % 40));

  const inbox = feedbackOf(records);
  const write = (fields: {
    days: number;
    message: Texts;
    from?: typeof mother;
    isSuggestion?: boolean;
    isWeb?: boolean;
  }) =>
    inbox.push({
      id: nextId(inbox),
      kind: fields.isSuggestion ? "suggestion" : "contact",
      source: fields.isWeb ? "web" : "app",
      language,
      message: say(fields.message),
      name: fields.from && displayName(fields.from),
      email: fields.from?.email,
      status: fields.days > 5 ? "handled" : "new",
      createdAt: before(fields.days),
    });
  write({ days: 6, message: QUESTION, from: firstWife });
  write({ days: 2, message: SUGGESTION, from: mother, isSuggestion: true, isWeb: true });
  write({ days: 1, message: REPORT });

  // The service has one of these, whatever languages its people speak.
  if (language !== "nl") return;
  for (const item of ITEMS) addItem(records, item);
  schedules(records).push({ id: 1, category: "incompleteAnalytical", daysOfWeek: "0,4", sendHour: 9, active: true });
  const [sunday, thursday] = [3, 7];
  sendLog(records).push(
    { id: 2, category: "incompleteAnalytical", sentAt: before(sunday), recipientCount: 14 },
    { id: 1, category: "incompleteAnalytical", sentAt: before(thursday), recipientCount: 17 },
  );
  const digest = digestOf(records);
  Object.assign(digest.row, {
    auto_send_on_publish: 0,
    auto_send_weekly: 0,
    subject_nl: "Nieuw deze week",
    subject_en: "New this week",
    subject_ar: "جديد هذا الأسبوع",
    intro_nl: "Assalaamu 'alaykum, dit verscheen er deze week.",
    intro_en: "Assalaamu 'alaykum, this is what appeared this week.",
    intro_ar: "السلام عليكم، هذا ما نُشر هذا الأسبوع.",
    app_url: "https://example.org/app",
    site_url: "https://example.org",
  });
  digest.log.push({ id: 1, mode: "all", status: "partial", sentAt: before(8), recipientCount: 38 });
}
