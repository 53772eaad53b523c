import type { inferProcedureInput, inferProcedureOutput } from "@trpc/server";
import { utcDate } from "@/lib/calendar/dates";
import type { Named, NameOf } from "./call-procedure";

type Sent<Path> = inferProcedureInput<Named<Path>>;

/** The books are listed by a plain endpoint. */
export const BOOK_LIST = "/api/library/index";

type Source = NameOf<"query"> | typeof BOOK_LIST;
type Asked<Path> = Path extends typeof BOOK_LIST ? undefined : Sent<Path>;
type Answer<Path> = Path extends typeof BOOK_LIST ? { title_ar: string }[] : inferProcedureOutput<Named<Path>>;
type Item<Path> = Answer<Path> extends readonly (infer Each)[] ? Each : NonNullable<Answer<Path>>;

/** How to see whether a change was made: by what its query answers, a list or a single record. */
export type Check<Input> = {
  /** The change adds an item that wasn't there, takes one away, or leaves one as it is wanted. */
  kind: "added" | "gone" | "set";
  source: Source;
  inputFor: (sent: Input) => unknown;
  isIt: (item: never, sent: Input) => boolean;
};

const checkFor =
  (kind: Check<never>["kind"]) =>
  <Path extends Source, Input>(
    source: Path,
    inputFor: (sent: Input) => Asked<Path>,
    isIt: (item: Item<Path>, sent: Input) => boolean,
  ): Check<Input> => ({ kind, source, inputFor, isIt });

const added = checkFor("added");
const gone = checkFor("gone");
const set = checkFor("set");
const nothing = () => undefined;

/** Every change that does harm when it is made twice, or of which nobody may say without a look that it failed. */
export const CHECKS: { [Path in NameOf<"mutation">]?: Check<Sent<Path>> } = {
  "specialist.createPlan": added("specialist.plans", nothing, (plan, { title }) => plan.title === title),
  "specialist.addNote": added(
    "specialist.planNotes",
    ({ treatmentPlanId }) => ({ treatmentPlanId, includePrivate: true }),
    (note, { content }) => note.content === content,
  ),
  "specialist.registerWithCode": set("specialist.getProfile", nothing, () => true),
  "specialist.updateProfile": set(
    "specialist.getProfile",
    nothing,
    (profile, { isAvailable }) => profile.isAvailable === isAvailable,
  ),
  "specialist.acceptAssignment": gone(
    "specialist.pendingAssignments",
    nothing,
    ({ id }, { assignmentId }) => id === assignmentId,
  ),
  "specialist.sendMessage": added(
    "specialist.getMessages",
    ({ specialistId }) => ({ specialistId }),
    (message, { specialistId, content }) => message.content === content && message.senderId !== specialistId,
  ),

  "links.sendDirectMessage": added(
    "links.directMessages",
    ({ recipientId }) => ({ otherParentId: recipientId }),
    (message, { recipientId, content }) => message.content === content && message.senderId !== recipientId,
  ),
  "links.confirmLink": added("links.coParents", nothing, ({ id }, { senderId }) => id === senderId),
  "links.removeLink": gone(
    "links.incomingLinkRequests",
    nothing,
    (request, sent) => request.senderId === sent.senderId,
  ),
  "links.dissolvePartner": gone(
    "links.listPartners",
    nothing,
    (partner, { partnershipId }) => partner.partnershipId === partnershipId,
  ),
  "familyActivities.createReminder": added(
    "familyActivities.reminders",
    ({ familyId }) => ({ familyId }),
    (reminder, { title }) => reminder.title === title,
  ),
  "familyActivities.proposeActivity": added(
    "familyActivities.activities",
    ({ familyId }) => ({ familyId }),
    (activity, { title }) => activity.title === title,
  ),

  "customTasks.create": added(
    "customTasks.list",
    ({ childAccountId }) => ({ childAccountId }),
    (task, { title }) => task.title === title,
  ),
  "familyChat.send": added(
    "familyChat.getMessages",
    ({ childAccountId }) => ({ childAccountId, limit: 50 }),
    (message, { senderType, content }) => message.content === content && message.senderType === senderType,
  ),
  "sharedUpdates.create": added(
    "sharedUpdates.list",
    ({ childId }) => ({ childId, limit: 30 }),
    (update, { content }) => update.content === content,
  ),
  "dailyDeeds.toggle": set(
    "dailyDeeds.getToday",
    () => ({ lang: "nl", date: utcDate(new Date()) }),
    ({ deeds }, { deedId, done }) => deeds.some((deed) => deed.id === deedId && deed.done === done),
  ),

  "cycle.upsertDay": set("cycle.getMine", nothing, ({ days = [] }, sent) =>
    days.some(
      ({ date, flow, color, ghusl }) =>
        date === sent.date &&
        flow === sent.flow &&
        (color ?? null) === (sent.color ?? null) &&
        Boolean(ghusl) === Boolean(sent.ghusl),
    ),
  ),
  "cycle.deleteDay": gone("cycle.getMine", nothing, ({ days = [] }, sent) =>
    days.some(({ date }) => date === sent.date),
  ),

  "admin.deleteUser": gone("admin.users", nothing, ({ id }, { userId }) => id === userId),
  "admin.deleteFamily": gone("admin.families", nothing, ({ id }, { familyId }) => id === familyId),
  "admin.deleteChild": gone("admin.children", nothing, ({ id }, { childId }) => id === childId),
  "admin.deleteSchedule": gone("admin.listSchedules", nothing, (schedule, { id }) => schedule.id === id),
  "admin.createSchedule": added(
    "admin.listSchedules",
    nothing,
    (schedule, sent) => schedule.category === sent.category,
  ),
  "admin.createSpecialist": added("admin.specialists", nothing, ({ email }, sent) => email === sent.email),
  "admin.addBook": added(BOOK_LIST, nothing, (book, sent) => book.title_ar === sent.title_ar),
  "content.create": added(
    "content.list",
    () => ({}),
    (item, sent) => hasSameTitles(item, sent),
  ),
  "content.delete": gone(
    "content.get",
    ({ id }) => ({ id }),
    () => true,
  ),
  "newsletter.create": added("newsletter.list", nothing, (letter, sent) => hasSameTitles(letter, sent)),
};

type Titles = { titleNl?: string; titleEn?: string; titleAr?: string };

const hasSameTitles = (one: Titles, other: Titles) =>
  (["titleNl", "titleEn", "titleAr"] as const).every((title) => (one[title] || "") === (other[title] || ""));
