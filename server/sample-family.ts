import { AUTHENTICATOR_CODE } from "./accounts";
import type { Group } from "./group";
import * as groups from "./groups";
import { mergePartnerData } from "./merge-partner-data";
import type { Account, Records } from "./records";
import { BEDTIME, furtherIssues } from "./sample-issues";
import {
  addChild,
  addNewcomer,
  addParent,
  DAYS_SINCE_BIRTH,
  dateBefore,
  daysBefore,
  issueOf,
  marry,
  planOf,
  SCHOOLCHILD,
  type Stage,
} from "./sample-people";
import { type FamilyTexts, familyTexts } from "./sample-texts";

export const SAMPLE_PASSWORD = "veltari123";

/** The accounts to sign in with, all with the same password. */
export const SAMPLE_ACCOUNTS = [
  { email: "father@veltari.test", use: "a father with three children and a linked wife" },
  { email: "mother@veltari.test", use: "his wife" },
  { email: "husband@veltari.test", use: "a father with two wives, children by both, and a request that waits" },
  { email: "first.wife@veltari.test", use: "his first wife; she may read his profile" },
  { email: "second.wife@veltari.test", use: "his second wife; she has asked to read it" },
  { email: "asking.wife@veltari.test", use: "has asked him for a link" },
  { email: "former.husband@veltari.test", use: "is divorced and shares a child" },
  { email: "former.wife@veltari.test", use: "his former wife, with unread messages of every kind" },
  { email: "lone.mother@veltari.test", use: "a mother whose husband has no account: he is only a name" },
  {
    email: "fair.husband@veltari.test",
    use: "a husband of three wives; one more has asked him for a link, and he has asked another",
  },
  { email: "new.mother@veltari.test", use: "a wife of his who has just given birth, and keeps track of her days" },
  { email: "private.wife@veltari.test", use: "a wife of his who doesn't" },
  { email: "young.wife@veltari.test", use: "his third wife" },
  { email: "hopeful.wife@veltari.test", use: "has asked him for a link" },
  { email: "new@veltari.test", use: "has just registered and hasn't entered anything yet" },
  { email: "code@veltari.test", use: "asks for a mailed code at sign-in; this log shows the code" },
  {
    email: "admin@veltari.test",
    use: `an administrator without daily questions and deeds; the authenticator app's code is ${AUTHENTICATOR_CODE}`,
  },
  { email: "owner@veltari.test", use: "owns the service; this log shows the code for the sign-in" },
  { email: "moderator@veltari.test", use: "helps to run it; this log shows the code, too" },
  { email: "teacher@veltari.test", use: "a teacher" },
  { email: "supervisor@veltari.test", use: "an educational supervisor with a family, and a request from another one" },
  { email: "colleague@veltari.test", use: "an educational supervisor without families" },
  { email: "unverified@veltari.test", use: "hasn't confirmed the e-mail address yet" },
];

const YEAR = 365.25;

/** The sample people of one language. Everyone has a namesake in the other two. */
export type People = Record<"father" | "mother" | keyof FamilyTexts["otherPeople"], Account>;

/** Father, mother and three children. */
function addFamily(stage: Stage) {
  const { records, language, now } = stage;
  const texts = familyTexts[language];
  const { lastName } = texts;
  const father = addParent(stage, "father", {
    firstName: texts.father,
    lastName,
    gender: "man",
    birthDate: "1986-04-12",
  });
  const mother = addParent(stage, "mother", {
    firstName: texts.mother,
    lastName,
    gender: "vrouw",
    birthDate: "1989-09-23",
  });
  marry(stage, father, mother);

  const parents = [father, mother];
  const eldest = addChild(stage, parents, texts.sons[0], "2015-03-12", "jongen");
  const daughter = addChild(stage, parents, texts.daughter, "2018-09-02", "meisje");
  const youngest = addChild(stage, parents, texts.sons[1], "2022-05-20", "jongen");

  const fathers = records.profiles[father.id];
  fathers.environments = [{ ...SCHOOLCHILD, childId: eldest.id }];
  fathers.issues = [
    issueOf(eldest, texts.fathersIssue, daysBefore(now, 9)),
    ...furtherIssues(daughter, youngest, stage),
  ];
  const mothers = records.profiles[mother.id];
  mothers.environments = [{ ...SCHOOLCHILD, childId: daughter.id, affinities: "creatief", hobbies: "tekenen" }];
  mothers.issues = [issueOf(daughter, texts.mothersIssue, daysBefore(now, 6))];
  mothers.actionPlans = [planOf(daughter, texts.plan, language, daysBefore(now, 2))];
  shareRecords(stage, father, mother);
  return { father, mother };
}

/** Brings the records of two spouses in step. */
function shareRecords({ records }: Stage, husband: Account, wife: Account) {
  mergePartnerData(records, wife, husband, records.profiles[husband.id]);
  mergePartnerData(records, husband, wife, records.profiles[wife.id]);
}

/** A husband, two wives, and children of every age. */
function addFamilyOfTwoWives(stage: Stage) {
  const { records, language, now } = stage;
  const { otherPeople: names, otherChildren: children, schoolIssue } = familyTexts[language];
  const husband = addParent(stage, "husband", { ...names.husband, gender: "man", birthDate: "1980-02-03" });
  const firstWife = addParent(stage, "first.wife", { ...names.firstWife, gender: "vrouw", birthDate: "1984-07-19" });
  const secondWife = addParent(stage, "second.wife", { ...names.secondWife, gender: "vrouw", birthDate: "1992-11-30" });
  marry(stage, husband, firstWife);
  marry(stage, husband, secondWife);

  addChild(stage, [husband, firstWife], children.teenager, dateBefore(now, 14.5 * YEAR), "meisje");
  const schoolchild = addChild(stage, [husband, firstWife], children.pupil, dateBefore(now, 8.2 * YEAR), "jongen");
  addChild(stage, [husband, secondWife], children.baby, dateBefore(now, 0.6 * YEAR), "meisje");
  addChild(stage, [husband, secondWife], children.withoutDate, "", "jongen", {
    laterInvullen: true,
    profileCompleted: false,
  });
  addChild(stage, [husband, secondWife], children.unborn, dateBefore(now, -0.2 * YEAR), "", {
    profileCompleted: false,
  });

  records.profiles[husband.id].issues = [issueOf(schoolchild, BEDTIME[language], daysBefore(now, 12))];
  const hers = records.profiles[firstWife.id];
  hers.environments = [{ ...SCHOOLCHILD, childId: schoolchild.id }];
  hers.issues = [issueOf(schoolchild, schoolIssue, daysBefore(now, 5))];
  for (const wife of [firstWife, secondWife]) shareRecords(stage, husband, wife);
  return { husband, firstWife, secondWife };
}

function addFormerCouple(stage: Stage) {
  const { otherPeople: names, otherChildren: children } = familyTexts[stage.language];
  const formerHusband = addParent(stage, "former.husband", {
    ...names.formerHusband,
    gender: "man",
    birthDate: "1983-05-08",
  });
  const formerWife = addParent(stage, "former.wife", { ...names.formerWife, gender: "vrouw", birthDate: "1985-12-01" });
  marry(stage, formerHusband, formerWife, { confirmed: false, dissolved: true });
  addChild(stage, [formerHusband, formerWife], children.ofFormerCouple, "2016-10-14", "jongen");
  for (const { id } of [formerHusband, formerWife]) {
    stage.records.profiles[id].parentProfile.maritalStatus = "gescheiden";
  }
  return { formerHusband, formerWife };
}

/** Her husband is only a name: he never made an account. */
function addLoneMother(stage: Stage) {
  const { otherPeople: names, otherChildren: children, husbandsName } = familyTexts[stage.language];
  const loneMother = addParent(stage, "lone.mother", { ...names.loneMother, gender: "vrouw", birthDate: "1990-03-27" });
  stage.records.profiles[loneMother.id].parentProfile.partnerName = husbandsName;
  addChild(stage, [loneMother], children.ofLoneMother, "2019-06-05", "meisje", { externalFatherName: husbandsName });
  return { loneMother };
}

/** A husband who divides his nights among three wives. */
function addFamilyOfThreeWives(stage: Stage) {
  const { otherPeople: names, otherChildren: children } = familyTexts[stage.language];
  const { profiles } = stage.records;
  const fairHusband = addParent(stage, "fair.husband", {
    ...names.fairHusband,
    gender: "man",
    birthDate: "1984-08-16",
  });
  const woman = { gender: "vrouw", birthDate: "1994-01-22" } as const;
  const newMother = addParent(stage, "new.mother", { ...names.newMother, ...woman });
  const privateWife = addAlone(stage, "private.wife", { ...names.privateWife, ...woman });
  const youngWife = addAlone(stage, "young.wife", { ...names.youngWife, ...woman, birthDate: "2005-10-03" });
  for (const wife of [newMother, privateWife, youngWife]) {
    marry(stage, fairHusband, wife);
    profiles[wife.id].parentProfile.maritalStatus = "getrouwd";
  }
  addChild(stage, [fairHusband, newMother], children.newborn, dateBefore(stage.now, DAYS_SINCE_BIRTH), "jongen");
  for (const wife of [newMother, privateWife, youngWife]) shareRecords(stage, fairHusband, wife);
  const hopefulWife = addAlone(stage, "hopeful.wife", { ...names.hopefulWife, ...woman });
  return { fairHusband, newMother, privateWife, youngWife, hopefulWife };
}

/** Without a spouse and without children. */
function addAlone(stage: Stage, name: string, person: Parameters<typeof addParent>[2], fields?: Partial<Account>) {
  const account = addParent(stage, name, person, fields);
  const answers = { maritalStatus: "alleenstaand", hasChildren: false, hasNoChildren: true };
  Object.assign(stage.records.profiles[account.id].parentProfile, answers);
  return account;
}

/** What a fresh store begins with. */
export function addSampleFamily(records: Records, password: string, now: Date) {
  for (const language of ["nl", "en", "ar"] as const) {
    const stage = { records, language, password, now };
    const { otherPeople: names } = familyTexts[language];
    const woman = { gender: "vrouw", birthDate: "1991-02-14" } as const;
    const man = { ...woman, gender: "man" } as const;
    const people: People = {
      ...addFamily(stage),
      ...addFamilyOfTwoWives(stage),
      askingWife: addAlone(stage, "asking.wife", { ...names.askingWife, ...woman }),
      ...addFormerCouple(stage),
      ...addLoneMother(stage),
      ...addFamilyOfThreeWives(stage),
      newcomer: addNewcomer(stage, "new", names.newcomer),
      code: addAlone(stage, "code", { ...names.code, ...man }, { secondFactor: "email" }),
      admin: addAlone(stage, "admin", { ...names.admin, ...woman }, { secondFactor: "app", role: "admin" }),
      supervisor: addAlone(stage, "supervisor", { ...names.supervisor, ...woman }),
      colleague: addAlone(stage, "colleague", { ...names.colleague, ...man }),
      unverified: addAlone(stage, "unverified", { ...names.unverified, ...woman }, { emailVerified: false }),
      owner: addAlone(stage, "owner", { ...names.owner, ...woman }),
      moderator: addAlone(stage, "moderator", { ...names.moderator, ...man }),
      teacher: addAlone(stage, "teacher", { ...names.teacher, ...woman }),
    };

    for (const group of Object.values<Group>(groups)) group.addSamples?.({ records, people, language, now });
  }
}
