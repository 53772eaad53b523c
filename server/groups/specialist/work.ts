/*
 * Lets a specialist see the families entrusted to them and keep treatment plans and notes for
 * those. A handler takes the records and the account from the context, has the families,
 * assignments or plans of that account worked out anew, and looks up an id from the input within
 * that result, so access follows the present state of the records. An assignment starts as
 * pending, and accepting it entrusts the parents concerned. Changes are made directly on the
 * objects and arrays that the records give. planNotes alone starts from the plans of everyone,
 * because parents call it too.
 */
import { z } from "zod";
import { displayName } from "../../accounts";
import { type Account, nextId, type Records } from "../../records";
import { entryOf, notFound } from "../../refusal";
import { verifiedProcedure } from "../../trpc";
import { unreadOf } from "./conversations";
import {
  assignmentsOf,
  childNumber,
  entrust,
  type Family,
  familiesOf,
  familyNumberOf,
  findFamily,
  isOne,
  mayReadNotes,
  numbersOf,
  plansOf,
} from "./families";
import {
  type Assignment,
  goals,
  NOTE_TYPES,
  newPlan,
  notes,
  type Plan,
  plans,
  profileOf,
  STATUSES,
  text,
} from "./records";

/**
 * The one shape in which both accepted and pending assignments are sent. Fields are picked by
 * name, so others, such as askedFor, stay on the server until they are added here. The family's
 * number and name come from the second argument, because the caller has already looked the family
 * up.
 */
const describeAssignment = (
  { id, expertise, assignmentNotes, assignedAt }: Assignment,
  family: Pick<Family, "id" | "name">,
) => ({ id, familyId: family.id, family: { name: family.name }, expertise, assignmentNotes, assignedAt });

/**
 * Takes out the two fields that tie a plan to its specialist and to the numbers of the child. What
 * remains is sent as it is, so a field added to Plan reaches the phone unless it is taken out here
 * as well.
 */
const sentPlan = ({ specialistId: _, childNumbers: __, ...plan }: Plan) => plan;

/**
 * Counts as theirs what hangs on one of their plans, private notes included. The ids go into a Set
 * first, so that the plans aren't searched again for each note.
 */
const notesOf = (records: Records, specialist: Account) => {
  const own = new Set(plansOf(records, specialist).map(({ id }) => id));
  return notes(records).filter(({ treatmentPlanId }) => own.has(treatmentPlanId));
};

/** What a supervisor reads and writes: nothing but what belongs to families that are entrusted to them now. */
export const workProcedures = {
  heartbeat: verifiedProcedure.mutation(({ ctx: { service, records, account } }) => {
    // An account without a profile passes silently here, whereas updateProfile refuses it: a
    // heartbeat has nothing to report back.
    const profile = profileOf(records, account);
    if (profile) profile.lastSeenAt = service.now().toISOString();
  }),

  getProfile: verifiedProcedure.query(({ ctx: { records, account } }) => profileOf(records, account) ?? null),

  updateProfile: verifiedProcedure
    .input(z.object({ isAvailable: z.boolean() }))
    .mutation(({ ctx: { records, account }, input }) => {
      const profile = profileOf(records, account);
      if (!profile) throw notFound();
      profile.isAvailable = input.isAvailable;
    }),

  familyAnalysis: verifiedProcedure.query(({ ctx: { records, account } }) =>
    familiesOf(records, account).map(({ name, parents, children }) => ({
      family: { name },
      parents: parents.map((parent) => ({
        id: parent.id,
        name: displayName(parent),
        role: parent.gender === "man" ? "vader" : "moeder",
        lastActive: parent.lastSignedIn,
      })),
      children: children.map((child) => ({ name: child.name, birthDate: child.birthDate, gender: child.gender })),
      observations: parents
        .flatMap(({ id }) => {
          // A parent may have no profile, or one without issues; both give an empty list. The
          // callback below therefore runs only for a profile that exists, which is why it reads
          // profile.children without a check.
          const profile = records.profiles[id];
          return (profile?.issues ?? []).flatMap(({ childId, description, createdAt }) => {
            // A childId is looked up among the children of the same parent's profile, and the
            // child found there is then compared with the family's children by isOne, not by id.
            const about = profile.children.find((child) => child.id === childId);
            // A parent can have children in another family too. Say the profile holds A, who is in
            // this family, and B, who isn't: an issue about A stays and one about B is dropped. An
            // issue whose childId matches no child stays as well, with childName undefined.
            const isOfFamily = !about || children.some((child) => isOne(child, about));
            // The empty array vanishes in flatMap. Of the same text about the same name, the
            // filter after this keeps the first in the order of the parents, whatever its
            // createdAt; sorting comes last and puts the newest on top.
            return isOfFamily ? { childName: about?.name, observation: description, createdAt } : [];
          });
        })
        // Spouses hold copies of each other's.
        .filter(
          (one, place, all) =>
            all.findIndex((other) => other.observation === one.observation && other.childName === one.childName) ===
            place,
        )
        .sort((one, other) => String(other.createdAt).localeCompare(String(one.createdAt))),
    })),
  ),

  stats: verifiedProcedure.query(({ ctx: { records, account } }) => {
    const families = familiesOf(records, account);
    const own = plansOf(records, account);
    // Children are counted by their number through a Set: families with the numbers 7, 8 and 8, 9
    // give three children, not four. A plan that is neither active nor completed adds to neither
    // of the two plan counts.
    return {
      totalFamilies: families.length,
      // That of divorced parents is in both their families.
      totalChildren: new Set(families.flatMap(({ children }) => children.map(childNumber))).size,
      activePlans: own.filter(({ status }) => status === "active").length,
      completedPlans: own.filter(({ status }) => status === "completed").length,
      pendingAssignments: assignmentsOf(records, account, "pending").length,
      unreadMessages: unreadOf(records, account),
      totalNotes: notesOf(records, account).length,
    };
  }),

  families: verifiedProcedure.query(({ ctx: { records, account } }) =>
    familiesOf(records, account).map((family) => describeAssignment(family.assignment, family)),
  ),

  pendingAssignments: verifiedProcedure.query(({ ctx: { records, account } }) =>
    assignmentsOf(records, account, "pending").flatMap(({ assignment, parent }) => {
      // The family is found through the parent with whom the assignment was listed, since the
      // assignment itself isn't asked for a family number.
      const family = findFamily(records, familyNumberOf(records, parent));
      // Without a family the empty array makes flatMap leave the assignment out, so the phone gets
      // no gaps in the list.
      return family ? describeAssignment(assignment, family) : [];
    }),
  ),

  /** Entrusts those of the family who were in it when its supervisor was asked for. */
  acceptAssignment: verifiedProcedure
    .input(z.object({ assignmentId: z.int() }))
    .mutation(({ ctx: { records, account }, input }) => {
      // Takes the wrapper that assignmentsOf lists, with assignment and parent side by side, so
      // that it fits both the active and the pending search.
      const isMeant = ({ assignment }: { assignment: Assignment }) => assignment.id === input.assignmentId;
      // Accepted already, on another phone.
      if (assignmentsOf(records, account, "active").some(isMeant)) return;
      // Comes after the search among the active ones, so accepting twice succeeds without
      // entrusting again. An id that is in neither list ends in the refusal below.
      const found = assignmentsOf(records, account, "pending").find(isMeant);
      // When nothing was found, family becomes undefined too, so the one check that follows covers
      // both an unknown assignment and a parent without a family.
      const family = found && findFamily(records, familyNumberOf(records, found.parent));
      if (!family) throw notFound();
      // An assignment that doesn't say who was asked for counts for the parent who holds it alone.
      const { askedFor = [found.parent.id] } = found.assignment;
      // Both conditions must hold: in the family now, and in it when asked. With askedFor 4 and 9
      // and present parents 4 and 12, only 4 is entrusted: 9 has left, and 12 came later.
      const parents = family.parents.filter(({ id }) => askedFor.includes(id));
      entrust(records, account.id, parents, found.assignment);
    }),

  children: verifiedProcedure.query(({ ctx: { records, account } }) =>
    familiesOf(records, account).flatMap((family) =>
      family.children.map((child) => ({
        id: childNumber(child),
        familyId: family.id,
        name: child.name,
        birthDate: child.birthDate,
        gender: child.gender,
      })),
    ),
  ),

  plans: verifiedProcedure.query(({ ctx: { records, account } }) => plansOf(records, account).map(sentPlan)),

  /** None of a family that isn't entrusted to them any more: a refusal would leave the phone what it knows. */
  familyPlans: verifiedProcedure
    .input(z.object({ familyId: z.int().positive() }))
    .query(({ ctx: { records, account }, input }) => {
      // A family that isn't theirs gives an empty array, not undefined, so plansOf is still told
      // to look within given families.
      const families = familiesOf(records, account).filter(({ id }) => id === input.familyId);
      return plansOf(records, account, families).map(sentPlan);
    }),

  createPlan: verifiedProcedure.input(newPlan).mutation(({ ctx: { service, records, account }, input }) => {
    // Looked up among their own families, so that a plan can't be made for somebody else's.
    const family = entryOf(familiesOf(records, account), input.familyId);
    // The child must belong to this very family; one from another family of the same specialist is
    // refused.
    const child = family.children.find((each) => childNumber(each) === input.childId);
    if (!child) throw notFound();
    const all = plans(records);
    const updatedAt = service.now().toISOString();
    // Both values come from the server's side: the specialist is the caller, and the numbers are
    // worked out from the records for this child.
    const about = { specialistId: account.id, childNumbers: numbersOf(records, family, child) };
    // The input is spread first, so that what the server sets wins over it. The id is taken before
    // the push, from the plans that are there already.
    const plan: Plan = { ...input, ...about, id: nextId(all), status: "active", updatedAt };
    all.push(plan);
    return sentPlan(plan);
  }),

  getPlan: verifiedProcedure.input(z.object({ planId: z.int() })).query(({ ctx: { records, account }, input }) => {
    // An unknown plan and one of somebody else both give null, where updatePlan goes through
    // entryOf instead.
    const plan = plansOf(records, account).find(({ id }) => id === input.planId);
    return plan ? sentPlan(plan) : null;
  }),

  updatePlan: verifiedProcedure
    .input(
      z
        .object({ planId: z.int(), status: z.enum(STATUSES).optional(), goals: goals.optional() })
        .refine(
          ({ status, goals }) => (status === undefined) !== (goals === undefined),
          "must hold exactly one change",
        ),
    )
    .mutation(({ ctx: { service, records, account }, input: { planId, status, goals } }) => {
      // The input holds either a status or goals: the refine above turns down both together and
      // neither. Nothing is changed until the plan has been found among their own.
      const plan = entryOf(plansOf(records, account), planId);
      if (status) plan.status = status;
      // An empty list counts as given, because an empty array is truthy, so it would replace the
      // goals if the schema lets it through.
      if (goals) plan.goals = goals;
      plan.updatedAt = service.now().toISOString();
    }),

  /** A child's parents read what is meant for them. */
  planNotes: verifiedProcedure
    .input(z.object({ treatmentPlanId: z.int(), includePrivate: z.boolean().optional() }))
    .query(({ ctx: { records, account }, input }) => {
      // Searched among the plans of everyone, since a parent who asks isn't the plan's specialist.
      // Who may read is settled in the next lines.
      const plan = plans(records).find(({ id }) => id === input.treatmentPlanId);
      const isOwn = plansOf(records, account).some(({ id }) => id === input.treatmentPlanId);
      // Without a plan this stays undefined, so a plan that doesn't exist and one that the caller
      // may not read get the same refusal.
      const isParent = plan && mayReadNotes(records, account, plan);
      if (!isOwn && !isParent) throw notFound();
      // Private notes need both isOwn and includePrivate; a parent who sends includePrivate still
      // gets the visible ones alone. Filtering makes a new array, so sorting leaves the stored
      // order as it is. Pinned notes come first, then the highest id: 3 pinned, 5 and 8 come out
      // as 3, 8, 5. A note without pinned counts as not pinned.
      return notes(records)
        .filter(({ treatmentPlanId }) => treatmentPlanId === input.treatmentPlanId)
        .filter(({ visibleToParents }) => visibleToParents || (isOwn && input.includePrivate))
        .sort((one, other) => Number(other.pinned ?? false) - Number(one.pinned ?? false) || other.id - one.id);
    }),

  addNote: verifiedProcedure
    .input(
      z.object({
        treatmentPlanId: z.int(),
        type: z.enum(NOTE_TYPES),
        content: text,
        visibleToParents: z.boolean(),
      }),
    )
    .mutation(({ ctx: { service, records, account }, input }) => {
      // Called for its refusal alone; the plan itself isn't used. It must come before the push, or
      // a note could land on somebody else's plan.
      entryOf(plansOf(records, account), input.treatmentPlanId);
      const all = notes(records);
      // The id and the time follow the spread, so the input can't set them. No pinned is stored,
      // so a new note sorts among the unpinned ones.
      all.push({ ...input, id: nextId(all), createdAt: service.now().toISOString() });
    }),
};
