/*
 * Fills the records with sample supervisors and the work of one of them, in the language asked
 * for. The order matters: the profiles must exist before they are completed, and the family is
 * entrusted before a plan, its note and a message build on it. Everything goes through the same
 * record lists and helpers as real entries, and ids come from nextId on the list concerned.
 */
import type { Texts } from "@/lib/i18n/tx";
import { tx } from "@/lib/i18n/tx";
import type { Samples } from "../../group";
import { nextId } from "../../records";
import { daysBefore } from "../../sample-people";
import { childNumber, entrust, findFamily } from "./families";
import { assignments, conversations, invitationCodes, makeSpecialist, notes, plans, profileOf } from "./records";

/** Unused ones, for whoever wants to become a supervisor. */
export const SAMPLE_INVITATION = "VELT-BEGEL-2026";

/**
 * Like the other texts here in the order Dutch, English, Arabic, which tx receives as separate
 * arguments.
 */
const BIO: Texts = [
  "Al vijftien jaar denk ik met ouders mee over opvoeden vanuit de Qur'aan en de Soennah.",
  "For fifteen years I have thought along with parents about raising children by the Qur'aan and the Sunnah.",
  "أرافق الآباء منذ خمسة عشر عامًا في تربية أبنائهم على القرآن والسنة.",
];
const PLAN: Texts = ["Een rustige avond", "A calm evening", "مساء هادئ"];
const ISSUE: Texts = [
  "Naar bed gaan geeft elke avond strijd.",
  "Going to bed is a struggle every evening.",
  "وقت النوم معاناة كل مساء.",
];
/**
 * The order counts: addSamples marks the first goal as completed and leaves the second open.
 */
const GOALS: Texts[] = [
  ["Een vaste bedtijd afspreken", "Agree on a fixed bedtime", "الاتفاق على موعد ثابت للنوم"],
  ["Een half uur van tevoren schermen uit", "Screens off half an hour before", "إغلاق الشاشات قبل النوم بنصف ساعة"],
];
const NOTE: Texts = [
  "De eerste week ging goed. Houd het verhaal voor het slapen erin.",
  "The first week went well. Keep up the story before sleeping.",
  "مضى الأسبوع الأول بخير. واصلوا قصة ما قبل النوم.",
];
const MESSAGE: Texts = [
  "Assalaamu 'alaykum, mag ik u iets vragen over onze zoon?",
  "Assalaamu 'alaykum, may I ask you something about our son?",
  "السلام عليكم، هل يمكنني أن أسألكم عن ابننا؟",
];

/** A supervisor with a family and a request for another one, a colleague, and a few who only stand in the list. */
export function addSamples({ records, people, language, now }: Samples) {
  const { father, husband, supervisor, colleague } = people;
  const say = (texts: Texts) => tx(language, ...texts);
  const { city, country } = records.profiles[father.id].locationSettings;
  for (const account of [supervisor, colleague]) {
    makeSpecialist(records, account, {
      displayName: `${account.firstName} ${account.lastName}`,
      bio: say(BIO),
      expertise: ["tarbiya", "family"],
      languages: [language],
      city,
      country,
    });
    // These fields aren't part of what a supervisor fills in, so they are set on the kept profile
    // afterwards. The profile is sure to be found, as makeSpecialist has just given both the role
    // and the profile.
    Object.assign(profileOf(records, account)!, { verified: true, functionRoles: ["specialist", "leraar"] });
  }

  // Gives an example of a listing without userId, which listingOf leaves out for such a profile.
  profileOf(records, colleague)!.namesAccountOnly = true;

  const assignedAt = daysBefore(now, 20).toISOString();
  const family = findFamily(records, father.id)!;
  // Makes one active assignment for each parent, not one for the family, so both the father and
  // his wives are entrusted by themselves.
  entrust(records, supervisor.id, family.parents, { expertise: "tarbiya", assignedAt });
  const assigned = assignments(records);
  // A request still to be accepted: familiesOf looks at active assignments only, so the husband's
  // family doesn't count as entrusted yet. askedFor holds the parents as they are at this moment.
  assigned.push({
    id: nextId(assigned),
    specialistId: supervisor.id,
    parentId: husband.id,
    askedFor: findFamily(records, husband.id)!.parents.map(({ id }) => id),
    status: "pending",
    expertise: "tarbiya",
    assignmentNotes: say(ISSUE),
    assignedAt,
  });

  // Needs a family with at least one child that has a public code, since findFamily leaves out
  // children without one.
  const [child] = family.children;
  const kept = plans(records);
  // Without childNumbers a plan is matched by childId alone, which therefore has to be the number
  // from the child's public code.
  const plan = {
    id: nextId(kept),
    specialistId: supervisor.id,
    familyId: father.id,
    childId: childNumber(child),
    title: say(PLAN),
    issueDescription: say(ISSUE),
    priority: "medium" as const,
    category: "behavior" as const,
    // As older plans have them.
    goals: JSON.stringify(GOALS.map((goal, place) => ({ text: say(goal), completed: place === 0 }))),
    startDate: daysBefore(now, 14).toISOString().slice(0, 10),
    status: "active" as const,
    updatedAt: daysBefore(now, 2).toISOString(),
  };
  kept.push(plan);
  const written = notes(records);
  // Belongs to the plan through its id, so the plan has to be made first.
  written.push({
    id: nextId(written),
    treatmentPlanId: plan.id,
    type: "progress",
    content: say(NOTE),
    visibleToParents: true,
    createdAt: daysBefore(now, 2).toISOString(),
  });

  const messages = conversations(records);
  // Unread and sent by the mother, so the supervisor starts with one unread message.
  messages.push({
    id: nextId(messages),
    senderId: people.mother.id,
    recipientId: supervisor.id,
    content: say(MESSAGE),
    createdAt: daysBefore(now, 1).toISOString(),
    isRead: false,
  });
  // Only the Dutch samples get invitation codes. Neither has a usedBy, so each can be used once to
  // register.
  if (language === "nl") invitationCodes(records).push({ code: SAMPLE_INVITATION }, { code: "VELT-GUIDE-2026" });
}
