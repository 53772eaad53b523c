/*
 * Runs the child's detail screen against a local server and checks what is left in the phone's
 * record, in its stored lists and on the server. The tests follow a child through a new id, the
 * joining of two entries, and worries that become plans, are reopened or are deleted. Several
 * steps happen while a form is half filled, a request is held back or the phone is offline, so the
 * order of the lines is part of what is tested. A date dialog with a fixed answer replaces the
 * real one throughout.
 */
import { screen } from "@testing-library/react-native";
import { OwnChildren } from "@/components/network/own-children";
import { childProfileNumber } from "@/lib/children/child";
import { planProgressKey } from "@/lib/plans/plan-store";
import { getDeviceId } from "@/lib/server/device-id";
import { readList, updateList } from "@/lib/store/records";
import { shownAlerts } from "@/platform/alert.web";
import * as dialog from "@/platform/date-dialog";
import AddChildScreen from "@/screens/add-child";
import ChildDetailScreen from "@/screens/child/[id]";
import { startLocalServer } from "@/server/testing";
import { answerAlert, choose, openScreen, press, settle, type } from "@/tests/screen";

const MARYAM = "maryam_20180902";
/**
 * More is spread last, so a test can replace the route and the account as well as add stored data
 * or a server.
 */
const open = (more = {}) =>
  openScreen(<ChildDetailScreen />, { route: `/child/${MARYAM}`, account: "mother@veltari.test", ...more });

/** Whoever is asked for a date chooses Maryam's birth date. */
beforeAll(() => void jest.replaceProperty(dialog, "openDateDialog", async () => new Date(2018, 8, 2)));

test("after a corrected name all that was known of the child is still the child's", async () => {
  const note = { id: "note_1", childId: MARYAM, childName: "Maryam", title: "Bedtijd", content: "Om acht uur" };
  const phone = await open({
    stored: {
      "@chat_notes": JSON.stringify([note]),
      "@weekly_progress_v2": JSON.stringify([`${MARYAM}_y8_w17_g2`, "zayd_20220520_y4_w1_g1"]),
      "@advisor_action_plans": JSON.stringify([{ id: "plan_1", childId: MARYAM, content: "## Rust", savedAt: "" }]),
    },
  });
  const before = phone.record();
  const issuesBefore = before.issues.filter(({ childId }) => childId === MARYAM);
  await press("+ Nieuw issue melden");
  await type("Beschrijf het probleem", "Ze durft in de klas niets te zeggen");
  await press("Bewerk profiel");
  await type("Naam", " Maryem ");
  await press("Opslaan");

  // The id is the name in lower case with the birth date: " Maryem " of 2 September 2018 gives
  // maryem_20180902, so correcting a name moves the child to another id.
  const id = "maryem_20180902";
  expect(phone.route()).toBe(`/child/${id}`);
  const { children, environments, issues } = phone.record();
  const child = children.find((other) => other.id === id);
  // The number is still the one worked out from the old id, so it doesn't change along with the
  // name.
  expect(child?.profileNumber).toBe(childProfileNumber({ id: MARYAM }));
  expect(environments.some(({ childId }) => childId === id)).toBe(true);
  expect(issues.filter(({ childId }) => childId === id)).toHaveLength(issuesBefore.length);
  expect(await readList("@chat_notes")).toMatchObject([{ childId: id }]);
  // The child's id is the start of a progress key, so the key is rewritten in that part alone, and
  // the other child's key stays as it was.
  expect(await readList("@weekly_progress_v2")).toEqual([`${id}_y8_w17_g2`, "zayd_20220520_y4_w1_g1"]);
  expect(await readList("@advisor_action_plans")).toMatchObject([{ childId: id }]);

  // So is what was being written about it.
  await press("Volgende");
  await type(/^Sinds wanneer/, "Sinds de zomer");
  // This step gets by without the server: the plan button is there after it.
  phone.offline = true;
  await press("Volgende");
  phone.offline = false;
  // Holds the plan's answer back until the returned function is called, so that the name is
  // changed while the request is under way. The request starts under maryem_20180902 and the child
  // is maryam_20180902 again when the answer comes; an issue filed under the id from the start
  // would belong to nobody.
  const answerAtLast = phone.server.controls.hold("/api/advice/treatment");
  await press("Behandelplan");
  await press("Bewerk profiel");
  await type("Naam", "Maryam");
  await press("Opslaan");
  answerAtLast();
  await settle();
  expect(phone.record().issues.at(-1)).toMatchObject({ childId: MARYAM, analyticalQA: [{ answer: "Sinds de zomer" }] });
});

// The first value just fills in the test's name. The wrong date has day and month exchanged:
// 2018-02-09 for 2018-09-02.
test.each([
  ["without a birth date", ""],
  ["with a wrong one", "2018-02-09"],
])(
  "a child that was entered twice, once %s, becomes one when its parent corrects that and says so",
  async (_how, birthDate) => {
    const server = await startLocalServer();
    const mother = await server.clientFor("mother@veltari.test");
    const profileData = (await mother.profile.get.query())!;
    // A copy of the child under an id of its own, without the public code, so that the code
    // doesn't occur twice.
    const undated = { ...profileData.children[1], id: "maryam_twice", birthDate, publicId: undefined };
    const [issue] = profileData.issues;
    await mother.profile.save.mutate({
      profileData: {
        ...profileData,
        children: [...profileData.children, undated],
        issues: [{ ...issue, id: "about the other", childId: undated.id }],
      },
    });
    const note = { id: "note_1", childId: undated.id, childName: "Maryam", title: "Bedtijd", content: "Om acht uur" };
    const phone = await open({
      server,
      route: `/child/${undated.id}`,
      stored: { "@chat_notes": JSON.stringify([note]) },
    });
    // Without a birth date the form is open.
    if (birthDate) await press("Bewerk profiel");
    // The fixed dialog gives 2 September 2018, which makes name and date equal to those of the
    // other entry and so raises the question at saving.
    await press(/^Geboortedatum/);
    await choose("Jongen");
    await press("+ Nieuw issue melden");
    await type("Beschrijf het probleem", "Slaapt slecht");
    await press("Opslaan");
    await answerAlert("Nee, twee kinderen");
    expect(shownAlerts.at(-1)?.message).toMatch(/^De app houdt kinderen uit elkaar/);
    // Three children and the copy: saying no joins nothing, and the form stays open for a second
    // try.
    expect(phone.record().children).toHaveLength(4);
    await press("Opslaan");
    await answerAlert("Ja, samenvoegen");
    expect(phone.route()).toBe(`/child/${MARYAM}`);
    expect(phone.record().children.map(({ name }) => name)).toEqual(profileData.children.map(({ name }) => name));
    expect(phone.record().issues.find(({ id }) => id === "about the other")).toMatchObject({ childId: MARYAM });
    expect(await readList("@chat_notes")).toMatchObject([{ childId: MARYAM }]);
    // What was chosen in the same form counts, and what was being written about the child stays.
    expect(phone.record().children.find(({ id }) => id === MARYAM)).toMatchObject({ gender: "jongen" });
    screen.getByDisplayValue("Slaapt slecht");
  },
);

test("the gender that is corrected as two entries become one counts, whichever of them is kept", async () => {
  const server = await startLocalServer();
  const mother = await server.clientFor("mother@veltari.test");
  const profileData = (await mother.profile.get.query())!;
  // A child's parentId holds the parent's first name.
  const { firstName: parentId } = profileData.parentProfile;
  // Her own entry, which stays hers.
  const own = { ...profileData.children[1], id: "own", birthDate: "", gender: "jongen" as const, parentId };
  await mother.profile.save.mutate({ profileData: { ...profileData, children: [...profileData.children, own] } });
  const phone = await open({ server, route: `/child/${own.id}` });
  await press(/^Geboortedatum/);
  await choose("Meisje");
  await press("Opslaan");
  await answerAlert("Ja, samenvoegen");
  // Here the entry called own is the one that stays, and the gender just chosen replaces the
  // "jongen" it was stored with.
  expect(phone.record().children.filter(({ name }) => name === "Maryam")).toMatchObject([
    { id: "own", gender: "meisje" },
  ]);
});

test("a daughter still reaches her mother when the entry with her account is joined with another one, on a service that knows less", async () => {
  const server = await startLocalServer({ traits: ["strip", "effects"] });
  const account = "former.wife@veltari.test";
  const mother = await server.clientFor(account);
  const profileData = (await mother.profile.get.query())!;
  // She and his father have another child, so he can be chosen.
  const [brother] = profileData.children;
  // Taken out of both entries so that the father has to be chosen in the form; the id is kept to
  // compare with at the end.
  const { fatherId, ...child } = { ...brother, id: "maryam_20180902", publicId: undefined };
  const dated = { ...child, name: "Maryam", birthDate: "2018-09-02", gender: "" as const, profileCompleted: false };
  const undated = { ...dated, id: "maryam_unknown", birthDate: "", publicId: undefined };
  await mother.profile.save.mutate({ profileData: { ...profileData, children: [brother, dated, undated] } });
  // The account hangs on the number of the undated entry, the one opened in the form below. If
  // joining lost that number, the call for help sent from the account could no longer be matched
  // to a child.
  const childProfileId = childProfileNumber(undated);
  const wanted = { childProfileId, ageGroup: "12-14", gender: "female", language: "nl" } as const;
  await mother.childAccount.create.mutate(wanted);
  const [{ id: childAccountId }] = await mother.childAccount.list.query();

  await mother.familyChat.send.mutate({ childAccountId, senderType: "child", content: "🆘 Help" });

  const pages = (
    <>
      <AddChildScreen />
      <OwnChildren />
    </>
  );
  const phone = await openScreen(pages, { server, account, route: `/add-child?childId=${undated.id}` });
  await press(/^Geboortedatum/);
  await choose("Meisje");
  const [father] = await mother.links.coParents.query();
  await choose(father.name);
  await press("Wijzigingen opslaan");
  await answerAlert("Ja, samenvoegen");
  // toMatchObject wants arrays of equal length, so this also proves that three entries became two;
  // the empty object takes the brother's place.
  expect(phone.record().children).toMatchObject([{}, { gender: "meisje", profileCompleted: true, fatherId }]);
  screen.getByText("🆘 Maryam vraagt om hulp");
});

test("what only the father saved by hand doesn't hide the plans that the mother's advisor made", async () => {
  const plan = { id: "plan_1", childId: MARYAM, content: "Rust voor het slapen", savedAt: "" };
  const fathers = JSON.stringify([{ ...plan, id: "plan_2", content: "Van vader" }]);
  // The plain keys hold what account 1 left behind, while the mother's plans wait under her own
  // key as JSON inside JSON, which is why they are stringified twice.
  await open({
    stored: {
      // He was the last one on this phone.
      "@account_data_owner": "1",
      "@advisor_action_plans": fathers,
      [`@child_plans_${MARYAM}`]: fathers,
      "@account_data_2": JSON.stringify({ "@advisor_action_plans": JSON.stringify([plan]) }),
    },
  });
  screen.getByText("Rust voor het slapen");
  expect(screen.queryByText("Van vader")).toBeNull();
});

test("a worry becomes a plan, also when the server is away for a while; reopened, it gets a new one", async () => {
  const server = await startLocalServer();
  const phone = await open({ server });
  const before = phone.record().issues.length;
  await press("+ Nieuw issue melden");
  await type("Beschrijf het probleem", "Ze durft in de klas niets te zeggen");
  // One request fails: the first press shows the general error, and the second goes on to the
  // questions.
  server.controls.fail("/api/advice/treatment", 1, 503);
  await press("Volgende");
  expect(shownAlerts).toMatchObject([{ title: "Fout", message: "Er is een fout opgetreden." }]);

  await press("Volgende");
  await type(/^Sinds wanneer/, "Sinds de zomer");
  // Offline the questions can still be completed; asking for the plan is what shows the message,
  // and nothing is saved.
  phone.offline = true;
  await press("Volgende");
  await press("Behandelplan");
  expect(shownAlerts[1].message).toMatch(/server is niet bereikbaar/);
  expect(phone.record().issues).toHaveLength(before);

  phone.offline = false;
  expect(screen.getByLabelText(/^Sinds wanneer/).props.value).toBe("Sinds de zomer");
  await press("Behandelplan");
  screen.getByText("Behandelplan gegenereerd");
  await press("Sluiten");
  const issue = phone.record().issues[before];
  expect(issue).toMatchObject({ childId: MARYAM, analyticalQA: [{ answer: "Sinds de zomer" }] });

  const client = await server.clientFor("mother@veltari.test");
  const deviceId = await getDeviceId();
  const archived = () => client.aiChat.listConversationsFromDb.query({ deviceId });
  const rows = await archived();
  // The archive row carries the issue's description as its title, which is how it is found here.
  expect(rows.filter(({ title }) => title === issue.description)).toHaveLength(1);

  await press(/^Oplossing: Ze durft in de klas niets/);
  // Marks a task of the first plan as done. The new plan must start from an empty list, or it
  // would show progress nobody made on it.
  await updateList(planProgressKey(issue.id), () => ["task2-0-Of the first plan"]);
  await press(/^Diagnose heropenen/);
  screen.getByText("Vorige diagnose");
  await type("Beschrijf de verandering", "Ze fluistert nu tegen de juf");
  await press("Volgende");
  await type(/^Sinds wanneer/, "Deze week");
  phone.offline = true;
  await press("Volgende");
  phone.offline = false;
  await press("Behandelplan");
  // Same index, same id and same first description: reopening replaces the issue where it stands
  // instead of adding one.
  const again = phone.record().issues[before];
  expect(again).toMatchObject({ id: issue.id, description: issue.description, updatedAt: expect.any(String) });
  expect(again.analyticalQA).toMatchObject([{ answer: "Deze week" }]);
  expect(await readList(planProgressKey(issue.id))).toEqual([]);
  // The same row of the archive holds the new consultation.
  expect(await archived()).toHaveLength(rows.length);
});

test("a deletion is asked about, and only a father can do it", async () => {
  await open();
  expect(screen.queryByRole("button", { name: "Verwijderen" })).toBeNull();

  const phone = await open({ account: "father@veltari.test" });
  const before = phone.record().issues.length;
  await press("Verwijderen");
  await answerAlert("Annuleren");
  expect(phone.record().issues).toHaveLength(before);
  await press("Verwijderen");
  await answerAlert("Verwijderen");
  expect(phone.record().issues).toHaveLength(before - 1);
});

test("an issue that is deleted while it gets a new diagnosis comes back with its new plan", async () => {
  const phone = await open({ account: "father@veltari.test" });
  // An issue from the partner is passed over because it can't be reopened.
  const [issue] = phone.record().issues.filter((each) => each.childId === MARYAM && !each.syncedFromPartner);
  await press(`Oplossing: ${issue.description}`);
  await press(/^Diagnose heropenen/);
  await press("Verwijderen");
  await answerAlert("Verwijderen");
  await press("Volgende");
  await type(/^Sinds wanneer/, "Deze week");
  phone.offline = true;
  await press("Volgende");
  phone.offline = false;
  await press("Behandelplan");
  // Looked up by id: the finished diagnosis puts the issue back under the id it had before it was
  // deleted.
  const kept = phone.record().issues.find(({ id }) => id === issue.id);
  expect(kept).toMatchObject({ childId: MARYAM, analyticalQA: [{ answer: "Deze week" }] });
});
