/*
 * Describes, for many mutations, how a later look at the server can show whether they took effect.
 * An entry of CHECKS receives what was sent, and for some the context, and returns a query, its
 * input and a test for the items in the answer. Nothing is asked here: the entries only build that
 * description. Most of the types exist to tie each query's name to its own input and answer, so
 * that a wrong name or field fails at compile time. The daily deeds entry takes the UTC date at
 * the moment it is called, not when the module loads.
 */
import type { inferProcedureInput, inferProcedureOutput } from "@trpc/server";
import { isOpen, isSame } from "@/lib/app-state/changes";
import { utcDate } from "@/lib/calendar/dates";
import type { Named, NameOf } from "./call-procedure";

/**
 * Taken from the router, so an entry that reads a field which its mutation no longer accepts stops
 * compiling.
 */
type Sent<Path> = inferProcedureInput<Named<Path>>;

/** The books are listed by a plain endpoint. */
export const BOOK_LIST = "/api/library/index";

/**
 * The book list is no procedure of the router. It therefore needs a branch of its own in the types
 * below, with no input and an answer written out by hand.
 */
type Source = NameOf<"query"> | typeof BOOK_LIST;
type Asked<Path> = Path extends typeof BOOK_LIST ? undefined : Sent<Path>;
type Answer<Path> = Path extends typeof BOOK_LIST ? { title_ar: string }[] : inferProcedureOutput<Named<Path>>;
/**
 * For a list this is one element, for a single record the record itself without null. A test on
 * "cycle.getMine" thus gets the whole record and has to search its `days` itself.
 */
type Item<Path> = Answer<Path> extends readonly (infer Each)[] ? Each : NonNullable<Answer<Path>>;

/** How to see whether a change was made: by what a query answers, a list or a single record. */
export type Check = {
  /**
   * The change adds an item that wasn't there, takes one away, or leaves one as it is wanted. A message is an item that
   * may rather come twice than not at all.
   */
  kind: "added" | "message" | "gone" | "set";
  /**
   * Source and input together form the question. Their types are no longer linked in this record;
   * `checkFor` has matched them before they get here.
   */
  source: Source;
  input: unknown;
  /**
   * With `never` as its parameter, tests for quite different items all fit this one type. In
   * return, whoever calls it must cast the item and pass only what `source` answered.
   */
  isIt: (item: never) => boolean;
};

/**
 * Takes its arguments in two steps: the first fixes the kind, the second infers `Path` from the
 * query's name. Each helper made from it stays generic, so the same helper can check a plan in one
 * entry and a book in another.
 */
const checkFor =
  (kind: Check["kind"]) =>
  <Path extends Source>(source: Path, input: Asked<Path>, isIt: (item: Item<Path>) => boolean): Check => ({
    kind,
    source,
    input,
    isIt,
  });

/**
 * The input holds no id for what is yet to be created, so these tests recognise the item by what
 * was sent, mostly its title.
 */
const added = checkFor("added");
/**
 * In the direct and specialist chats the test also excludes the other person as sender; the same
 * words written by them would otherwise pass for the user's own message.
 */
const message = checkFor("message");
/**
 * The test describes what should no longer be found. For "content.delete" it accepts anything,
 * because the query already asks for that one id.
 */
const gone = checkFor("gone");
/**
 * Here the test describes the wanted state, whether or not it existed before: a toggled deed must
 * be listed with the `done` that was sent.
 */
const set = checkFor("set");

/** What a call's `context` tells besides its input. */
type Context = { recipientId?: number };

/**
 * Every change that does harm when it is made twice, or of which nobody may say without a look that it failed. Of several
 * checks each has to hold.
 */
export const CHECKS: { [Path in NameOf<"mutation">]?: (sent: Sent<Path>, context: Context) => Check | Check[] } = {
  "specialist.createPlan": ({ title }) => added("specialist.plans", undefined, (plan) => plan.title === title),
  "specialist.addNote": ({ treatmentPlanId, content }) =>
    added("specialist.planNotes", { treatmentPlanId, includePrivate: true }, (note) => note.content === content),
  "specialist.registerWithCode": ({ displayName }) =>
    set("specialist.getProfile", undefined, (profile) => profile.displayName === displayName),
  "specialist.updateProfile": ({ isAvailable }) =>
    set("specialist.getProfile", undefined, (profile) => profile.isAvailable === isAvailable),
  "specialist.acceptAssignment": ({ assignmentId }) =>
    set("specialist.families", undefined, ({ id }) => id === assignmentId),
  "specialist.sendMessage": ({ specialistId, content }) =>
    message(
      "specialist.getMessages",
      { specialistId },
      (one) => one.content === content && one.senderId !== specialistId,
    ),

  "links.sendDirectMessage": ({ recipientId, content }) =>
    message(
      "links.directMessages",
      { otherParentId: recipientId },
      (one) => one.content === content && one.senderId !== recipientId,
    ),
  "links.shareWeeklyProgress": ({ childName }, { recipientId = 0 }) =>
    message(
      "links.directMessages",
      { otherParentId: recipientId },
      (one) => one.content.includes(childName) && one.senderId !== recipientId,
    ),
  "links.linkPartnerByPublicId": () => added("links.listPartners", undefined, ({ confirmed }) => !confirmed),
  "links.linkChildByPublicId": ({ childPublicId }) =>
    set("links.myLinkedChildren", undefined, ({ id, publicId }) => (publicId ?? id) === childPublicId.toUpperCase()),
  "links.confirmLink": ({ senderId }) => [set("links.coParents", undefined, isLinked(senderId)), isAnswered(senderId)],
  "links.removeLink": ({ senderId }) => [gone("links.coParents", undefined, isLinked(senderId)), isAnswered(senderId)],
  "links.dissolvePartner": ({ partnershipId }) =>
    gone("links.listPartners", undefined, (partner) => partner.partnershipId === partnershipId),
  "familyActivities.createReminder": ({ familyId, title }) =>
    added("familyActivities.reminders", { familyId }, (reminder) => reminder.title === title),
  "familyActivities.proposeActivity": ({ familyId, title }) =>
    added("familyActivities.activities", { familyId }, (activity) => activity.title === title),

  "childAccount.create": ({ childProfileId }) =>
    set("childAccount.list", undefined, (account) => account.childProfileId === childProfileId),
  "customTasks.create": ({ childAccountId, title }) =>
    added("customTasks.list", { childAccountId }, (task) => task.title === title),
  "familyChat.send": ({ childAccountId, content, senderType }) =>
    message(
      "familyChat.getMessages",
      { childAccountId, limit: 50 },
      (one) => one.content === content && one.senderType === senderType,
    ),
  "sharedUpdates.create": ({ childId, content }) =>
    message("sharedUpdates.list", { childId, limit: 30 }, (update) => update.content === content),
  "dailyDeeds.toggle": ({ deedId, done }) =>
    set("dailyDeeds.getToday", { lang: "nl", date: utcDate(new Date()) }, ({ deeds }) =>
      deeds.some((deed) => deed.id === deedId && deed.done === done),
    ),

  "cycle.upsertDay": (sent) =>
    set("cycle.getMine", undefined, ({ days = [] }) =>
      days.some(
        ({ date, flow, color, ghusl }) =>
          date === sent.date &&
          flow === sent.flow &&
          (color ?? null) === (sent.color ?? null) &&
          Boolean(ghusl) === Boolean(sent.ghusl),
      ),
    ),
  "cycle.deleteDay": (sent) =>
    gone("cycle.getMine", undefined, ({ days = [] }) => days.some(({ date }) => date === sent.date)),

  "admin.deleteUser": ({ userId }) => gone("admin.users", undefined, ({ id }) => id === userId),
  "admin.deleteFamily": ({ familyId }) => gone("admin.families", undefined, ({ id }) => id === familyId),
  "admin.deleteChild": ({ childId }) => gone("admin.children", undefined, ({ id }) => id === childId),
  "admin.deleteSchedule": (sent) => gone("admin.listSchedules", undefined, ({ id }) => id === sent.id),
  "admin.createSchedule": ({ category }) =>
    added("admin.listSchedules", undefined, (schedule) => schedule.category === category),
  "admin.updateSchedule": (sent) => set("admin.listSchedules", undefined, (schedule) => holds(schedule, sent)),
  "admin.updateEmailSettings": (sent) => set("admin.getEmailSettings", undefined, (row) => holds(row, inColumns(sent))),
  "admin.createSpecialist": (sent) =>
    added("admin.specialists", undefined, ({ email }) => email === sent.email.trim().toLowerCase()),
  "admin.addBook": (sent) => added(BOOK_LIST, undefined, ({ title_ar }) => title_ar === sent.title_ar),
  "content.create": (sent) => added("content.list", { limit: 300 }, (item) => hasSameTitles(item, sent)),
  "content.update": (sent) => set("content.get", { id: sent.id }, (item) => holds(item, sent)),
  "content.delete": ({ id }) => gone("content.get", { id }, () => true),
  "newsletter.create": (sent) => added("newsletter.list", undefined, (letter) => hasSameTitles(letter, sent)),
  "newsletter.update": (sent) => set("newsletter.get", { id: sent.id }, (letter) => holds(letter, sent)),
};

/** Whatever the answer was, the request has gone. How it was answered, maybe on another phone, shows in the links. */
const isAnswered = (senderId: number) =>
  gone("links.incomingLinkRequests", undefined, (request) => request.senderId === senderId);

/**
 * A co-parent who is marked as divorced doesn't count as linked. Removing a link therefore holds
 * both when the row is gone and when it stays with that mark. CHECKS can use this constant above
 * its definition only because its entries run after the module has loaded.
 */
const isLinked =
  (senderId: number) =>
  ({ id, wasDivorced }: Item<"links.coParents">) =>
    id === senderId && !wasDivorced;

/** Whether all that was sent stands there. Of what is empty, or a yes or no, each service has a form of its own. */
const holds = (stored: object, sent: object) =>
  Object.entries(sent).every(([name, value]) => {
    // Undefined when the record has no such field. Fields that are stored but weren't sent are not
    // looked at.
    const is = (stored as Record<string, unknown>)[name];
    // A stored 1 matches a sent true, and a stored null or an absent field matches false. Other
    // values must be the same, or both be open.
    return typeof value === "boolean" ? Boolean(is) === value : isSame(is, value) || (isOpen(is) && isOpen(value));
  });

/** "autoSendWeekly" stands in the column "auto_send_weekly". */
const inColumns = (sent: object) =>
  Object.fromEntries(
    Object.entries(sent).map(([name, value]) => [
      name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`),
      value,
    ]),
  );

/**
 * Narrow enough for both content items and newsletters, as stored and as sent.
 */
type Titles = { titleNl?: string; titleEn?: string; titleAr?: string };

/**
 * An absent title equals an empty one: { titleNl: "Vasten" } matches { titleNl: "Vasten", titleEn:
 * "" }. All three languages have to agree, so a different Arabic title alone makes it another
 * item.
 */
const hasSameTitles = (one: Titles, other: Titles) =>
  (["titleNl", "titleEn", "titleAr"] as const).every((title) => (one[title] || "") === (other[title] || ""));
