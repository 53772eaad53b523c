/*
 * Plays whole families out on a local server, to pin down whom the question about a child's
 * parents is put to, when it comes back, and what each parent can then see and read. Every test
 * starts its own server through startFamily and takes turns on the parents' phones: a turn opens a
 * screen, does its task, sends what is unsent and puts the phone's storage aside until that
 * parent's next turn. What happens without a phone, such as linking, leaving or a child's writing,
 * goes through a client of the same account straight to the server. The order of turns matters,
 * since a parent sees what another did only after it has reached the server.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { act } from "react";
import { EndPartnerships } from "@/components/settings/wives";
import { childProfileNumber } from "@/lib/children/child";
import { buildChild } from "@/lib/onboarding/children";
import { SESSION_TOKEN_KEY, USER_INFO_KEY } from "@/lib/session/session-store";
import { shownAlerts } from "@/platform/alert.web";
import { getSecret } from "@/platform/secure-store";
import HomeScreen from "@/screens/(tabs)";
import FamilyScreen from "@/screens/(tabs)/family";
import SettingsScreen from "@/screens/(tabs)/settings";
import AddChildScreen from "@/screens/add-child";
import type { Trait } from "@/server/plain-service";
import { startLocalServer } from "@/server/testing";
import type { StoredPhone } from "@/tests/entries";
import { answerAlert, keptItems, leaveApp, openScreen, press, returnToApp, settle } from "@/tests/screen";
import { ParentQuestion } from "./parent-question";

/**
 * Gives the session token and the user info as an object under their storage keys, the form in
 * which the next openScreen takes them back as secrets.
 */
const keptSecrets = async () =>
  Object.fromEntries(
    await Promise.all([SESSION_TOKEN_KEY, USER_INFO_KEY].map(async (key) => [key, await getSecret(key)])),
  );

type Phone = Awaited<ReturnType<typeof openScreen>>;
type Named = Parameters<typeof buildChild>[0];

/** A family on one server. Each has a phone of their own, which keeps what is on it while another one is in use. */
async function startFamily(traits: Trait[] = []) {
  const server = await startLocalServer({ traits });
  // Filled at the end of a person's first turn. Before that the lookup gives undefined, and
  // spreading it into the options adds nothing, so the phone starts without kept storage.
  const kept: Record<string, Pick<StoredPhone, "stored" | "secrets">> = {};

  // One turn on one person's phone. Without a task it still has a use: the screen opens, settles
  // and sends its changes, which is how some tests let a phone catch up before they look at the
  // server.
  async function use(
    who: string,
    shown: ReactElement,
    task: (phone: Phone) => Promise<unknown> = async () => {},
    route = "/",
  ) {
    const account = `${who}@veltari.test`;
    const phone = await openScreen(shown, { server, account, route, language: "en", ...kept[who] });
    await settle();
    await task(phone);
    // Must come before the unmount: the next person's phone and the direct clients see only what
    // has reached the server.
    await act(() => phone.actions.sendUnsentChanges());
    screen.unmount();
    // Storage is read before another phone opens. Leaving this out would start the same person's
    // next turn without what they had on the phone.
    kept[who] = { stored: await keptItems(), secrets: await keptSecrets() };
  }

  // Talks to the server as this person without a phone, so a screen that is open for the same
  // account doesn't learn of the change by itself.
  const clientOf = (who: string) => server.clientFor(`${who}@veltari.test`);
  return {
    server,
    clientOf,
    family: (who: string, task?: (phone: Phone) => Promise<unknown>) => use(who, <FamilyScreen />, task),
    // The form finds its child by the childId in the route, so the child must already be in this
    // person's list.
    form: (who: string, childId: string, task: (phone: Phone) => Promise<unknown>) =>
      use(who, <AddChildScreen />, task, `/add-child?childId=${childId}`),
    /** Where the user is asked, and where they end a marriage. */
    questions: (who: string, task: (phone: Phone) => Promise<unknown>) =>
      use(
        who,
        <>
          <ParentQuestion />
          <EndPartnerships />
        </>,
        task,
      ),
    home: (who: string) => use(who, <HomeScreen />),
    settings: (who: string, task?: (phone: Phone) => Promise<unknown>) => use(who, <SettingsScreen />, task),

    /** What a parent lists in the first run. */
    enter: (who: string, ...children: Named[]) =>
      use(who, <FamilyScreen />, async ({ actions, record }) => {
        // The parent's first name goes into the built child, so a rename has to come before enter
        // if the entry is to carry the new name.
        const { firstName } = record().parentProfile;
        await act(() => actions.addChildren(children.map((child) => buildChild(child, firstName))));
      }),

    rename: (who: string, firstName: string) =>
      use(who, <FamilyScreen />, ({ actions }) => act(() => actions.updateParentProfile({ firstName }))),

    // Linking takes both sides: the first person asks by the other's public id, and the second
    // confirms by the numeric id of the one who asked. The order of the arguments thus decides who
    // sends and who confirms.
    async link(man: string, woman: string) {
      const [his, hers] = [await clientOf(man), await clientOf(woman)];
      const partnerPublicId = (await hers.links.getMyId.query()).publicId!;
      await his.links.linkPartnerByPublicId.mutate({ partnerPublicId, relationship: "partner" });
      await hers.links.confirmLink.mutate({ senderId: (await his.auth.me.query())!.id });
    },

    // The first person ends the link, and the second is the one left. The server wants the id of
    // the partnership, not of the partner, so it is looked up in the list by the partner's user
    // id. The two must be linked, or the lookup finds nothing.
    async leave(who: string, other: string) {
      const [client, { id }] = [await clientOf(who), (await (await clientOf(other)).auth.me.query())!];
      const link = (await client.links.listPartners.query()).find((partner) => partner.id === id)!;
      await client.links.dissolvePartner.mutate({ partnershipId: link.partnershipId });
    },

    /** Gives a child an account of its own, in which it writes to its parents. */
    async openAccount(who: string, name: string) {
      const client = await clientOf(who);
      // Takes the first child of that name, so a test with namesakes in one list can't choose
      // between them here.
      const child = (await client.profile.get.query())!.children.find((each) => each.name === name)!;
      const account = { ageGroup: "12-14", gender: "female", language: "en" } as const;
      const childProfileId = childProfileNumber(child);
      await client.childAccount.create.mutate({ ...account, childProfileId });
      // The new account is found again in the list by the child's profile number, as the id is
      // needed for the chat and is handed back to the caller.
      const { id } = (await client.childAccount.list.query()).find((each) => each.childProfileId === childProfileId)!;
      // The text names the child and the parent who opened the account, such as "Noor to admin".
      // Where both parents opened an account for one child, the letters still tell the two chats
      // apart.
      const content = `${name} to ${who}`;
      await client.familyChat.send.mutate({ childAccountId: id, senderType: "child", content });
      return id;
    },

    /** All that a parent reads from children, by the accounts that they find listed. */
    async letters(who: string) {
      const client = await clientOf(who);
      const accounts = await client.childAccount.list.query();
      // Promise.all keeps the order of the accounts, whichever chat loads first. The expected
      // lists therefore follow the order of the accounts, and within one chat that of its
      // messages.
      const chats = accounts.map(({ id }) => client.familyChat.getMessages.query({ childAccountId: id, limit: 50 }));
      return (await Promise.all(chats)).flat().map(({ content }) => content);
    },

    // Keyed by name, so of two children with the same name only the last one's code remains.
    codes: async (who: string) =>
      Object.fromEntries((await (await clientOf(who)).profile.get.query())!.children.map((c) => [c.name, c.publicId])),
    coParents: async (who: string) => (await (await clientOf(who)).links.coParents.query()).map(({ name }) => name),
  };
}

const ADAM = { name: "Adam", birthDate: "2014-02-03" };
const SARA = { name: "Sara", birthDate: "2013-05-06" };
const NOOR = { name: "Noor", birthDate: "2015-06-07" };
/**
 * An entry by name alone. Tests use it to get two entries for one child that differ in nothing but
 * the missing date.
 */
const undated = (child: Named) => ({ ...child, birthDate: "" });
/**
 * Matches the list and the single-child wording with any spouse's name, so that its absence shows
 * that nobody is being asked about.
 */
const QUESTION = /^(Which of these children are .*'s, too|Is .* also a child of .*)\?$/;

const tick = (name: string) => press(name, "checkbox");

type Family = Awaited<ReturnType<typeof startFamily>>;

// Bilal is "code", and Hafsa "admin".
const partings: [string, Trait[], (life: Family) => Promise<void>][] = [
  [
    "he ends it, and is asked before",
    [],
    (life) =>
      life.settings("code", async () => {
        await press(/^End partnership/);
        screen.getByText("Which of these children are Hafsa Haddad's, too?");
        await tick("All of them");
        // A tick alone is no answer yet: the marriage can't be ended until the choice has been
        // saved.
        expect(screen.getByRole("button", { name: "End it" })).toBeDisabled();
        await press("Save");
        await press("End it");
        expect(screen.queryByRole("button", { name: /^End partnership/ })).toBeNull();
      }),
  ],
  [
    "she ends it before he has answered, on a service that knows less",
    ["strip", "nulls"],
    async (life) => {
      await life.settings("admin", async () => {
        await press(/^End partnership/);
        // She answered on her family screen before this, so here the ending is confirmed in an
        // alert, without a question first.
        await answerAlert("End it");
      });
      // What she said opens her own entries to him, and not his to her.
      expect(await life.letters("code")).toEqual(["Adam to code", "Noor to code", "Noor to admin", "Sara to admin"]);
      // She still reads two letters where he reads four, as he hasn't answered. His answer below
      // brings her to the same four that the test expects of both.
      expect(await life.letters("admin")).toEqual(["Sara to admin", "Noor to admin"]);
      await life.family("code", async () => {
        await tick("All of them");
        await press("Save");
      });
    },
  ],
];

test.each(partings)("a couple who had both entered their children keep them when %s", async (_how, traits, part) => {
  const life = await startFamily(traits);
  // Adam and Sara are the same in both lists, but her Noor lacks the date. So three and three
  // entries make four for each parent: Adam, Sara and two of Noor.
  await life.enter("code", ADAM, SARA, NOOR);
  await life.enter("admin", ADAM, SARA, undated(NOOR));
  await life.openAccount("code", "Adam");
  await life.openAccount("admin", "Sara");
  for (const parent of ["code", "admin"]) await life.openAccount(parent, "Noor");
  await life.link("code", "admin");

  // Each finds the other's Noor. She gives hers the birth date, and joins the two.
  await life.family("code", async ({ record }) => expect(record().children).toHaveLength(4));
  await life.family("admin", async ({ record, actions }) => {
    // Her own entries come first, then the one that came from him, so the third is her undated
    // Noor and the fourth his dated one.
    const [, , own, his] = record().children;
    // The entry with the birth date is passed first, and the family ends up with the dated Noor.
    await act(() => actions.joinChildren(his.id, own.id));
    screen.getByText("Which of these children are Bilal Haddad's, too?");
    await tick("All of them");
    await press("Save");
    expect(screen.queryByText(QUESTION)).toBeNull();
  });
  await part(life);

  // Equal codes show that both hold the very same children, not copies that merely look alike.
  expect(await life.codes("code")).toEqual(await life.codes("admin"));
  for (const parent of ["code", "admin"]) {
    // Noor had an account with each parent. After the join and the parting both chats must be open
    // to both, and that gives four letters for three children.
    expect(await life.letters(parent)).toEqual(["Adam to code", "Sara to admin", "Noor to code", "Noor to admin"]);
    expect(await life.coParents(parent)).toHaveLength(1);
    await life.family(parent, async ({ record }) => {
      expect(record().children).toMatchObject([ADAM, SARA, NOOR]);
      expect(screen.queryByText(QUESTION)).toBeNull();
    });
  }
});

test("a stepfather who had listed his wife's daughter, and joins both entries, gets no further with her", async () => {
  const life = await startFamily();
  // Without the date his entry stays apart from his wife's, so he starts with two Saras and has
  // something to join.
  await life.enter("code", undated(SARA));
  await life.enter("admin", SARA);
  await life.openAccount("admin", "Sara");
  await life.link("code", "admin");

  await life.family("code", async ({ record, actions }) => {
    const [own, hers] = record().children;
    await act(() => actions.joinChildren(hers.id, own.id));
    expect(record().children).toMatchObject([SARA]);
    screen.getByText("Is Sara also a child of Hafsa Haddad?");
    await press("Yes");
  });
  // While they are married he reads the mother's chat with the girl. The same call after the
  // parting must give nothing.
  expect(await life.letters("code")).toEqual(["Sara to admin"]);
  // She says yes by mistake, and puts it right in the form.
  await life.family("admin", () => press("Yes"));
  // Clearing fatherId in the form takes back the yes given a turn earlier.
  await life.family("admin", ({ record, actions }) =>
    act(() => actions.updateChild(record().children[0].id, { fatherId: undefined })),
  );
  // She has answered, and is asked again only where it begins to count.
  await life.family("admin", async () => expect(screen.queryByText(QUESTION)).toBeNull());
  await life.settings("admin", async () => {
    await press(/^End partnership/);
    screen.getByText("Is Sara also a child of Bilal Haddad?");
    await press("No");
    await press("End it");
  });

  // The no given at the parting cuts him off from the letters, yet both keep Sara in their lists,
  // as the loop below checks.
  expect(await life.letters("code")).toEqual([]);
  expect(await life.letters("admin")).toEqual(["Sara to admin"]);
  for (const parent of ["code", "admin"]) {
    expect(await life.coParents(parent)).toEqual([]);
    await life.family(parent, async ({ record }) => expect(record().children).toMatchObject([SARA]));
  }
});

test("two wives' sons of one name stay two, each with what was written about him, whomever their husband had listed", async () => {
  const life = await startFamily();
  const wives = ["first.wife", "second.wife"];
  // The husband's own entry has no date and neither have those of his wives, so nothing but the
  // name connects the three.
  await life.enter("husband", { name: "Muhammad", birthDate: "" });
  const muhammads = (phone: Phone) => phone.record().children.filter(({ name }) => name === "Muhammad");
  for (const wife of wives) {
    await life.enter(wife, { name: "Muhammad", birthDate: "" });
    await life.family(wife, async (phone) => {
      const [{ id: childId }] = muhammads(phone);
      // The worry names the wife who wrote it, which later shows whose son each entry is.
      const issue = { id: wife, childId, description: `Worry of ${wife}`, treatmentPlan: "", createdAt: "" };
      await act(() => phone.actions.addIssue({ ...issue, resolved: false, analyticalQA: [] }));
    });
  }
  const husband = await life.clientOf("husband");
  // He takes over each wife's children on the server first, so that his phone finds all three sons
  // when it opens.
  for (const { id } of await husband.links.listPartners.query()) {
    await husband.links.syncWithPartner.mutate({ partnerId: id });
  }
  // Gives one list for each Muhammad, in the order of the record. A single comparison thus checks
  // how many sons there are and which worries belong to whom: an entry without any shows up as an
  // empty list.
  const worriesOn = (phone: Phone) =>
    muhammads(phone).map(({ id }) =>
      phone.record().issues.flatMap(({ childId, description }) => (childId === id ? description : [])),
    );

  await life.family("husband", async (phone) => {
    // His own entry comes first and has no worries, and the two sons follow apart from each other.
    expect(worriesOn(phone)).toEqual([[], ["Worry of first.wife"], ["Worry of second.wife"]]);
    screen.getByText("Is Muhammad (added by you) also a child of Nadia Farouki?");
    await press("Yes");
    // Of several wives he can't name another later.
    expect(shownAlerts.at(-1)?.message).toBe("This can't be changed later.");
    await answerAlert("Confirm");
  });
  for (const wife of wives) {
    await life.family(wife, async (phone) => {
      expect(worriesOn(phone)).toEqual([[`Worry of ${wife}`]]);
      // Only the first wife answers. The second sees just her own son, with just her own worry,
      // both before and after.
      if (wife === "first.wife") await press("Yes");
    });
  }
  // Three entries have become two: the husband's own has gone into the first wife's son, and the
  // second wife's is untouched.
  await life.family("husband", async (phone) =>
    expect(worriesOn(phone)).toEqual([["Worry of first.wife"], ["Worry of second.wife"]]),
  );
});

test("a father who had entered a child without its birth date gets it, and one child, from its mother", async () => {
  const life = await startFamily();
  await life.enter("husband", undated(ADAM));
  await life.enter("first.wife", ADAM);
  const adams = ({ record }: Phone) => record().children.filter(({ name }) => name === "Adam");
  await life.family("husband", async () => {
    await press("Yes");
    // He has more than one wife, so the yes waits for this second step before it counts.
    await answerAlert("Confirm");
  });
  await life.family("first.wife", async (phone) => {
    const [own, his] = adams(phone);
    await act(() => phone.actions.joinChildren(own.id, his.id));
    await press("Yes");
  });
  for (const parent of ["husband", "first.wife"]) {
    await life.family(parent, async (phone) => expect(adams(phone)).toMatchObject([ADAM]));
  }
  // The same code on both sides proves one shared child, where matching names and dates could
  // still be two entries.
  expect((await life.codes("husband")).Adam).toBe((await life.codes("first.wife")).Adam);
});

test("a husband who removes one wife's son still gets the other's of that name", async () => {
  const life = await startFamily();
  const muhammad = { name: "Muhammad", birthDate: "" };
  const husband = await life.clientOf("husband");
  // Relies on the server listing the wives in this order: first must be the account that enters
  // its son first below.
  const [first, second] = await husband.links.listPartners.query();
  // The sync changes the server alone. The phone has to load the result afterwards, or its record
  // would still lack the son.
  const syncWith = ({ id }: typeof first) =>
    life.family("husband", async ({ actions }) => {
      await husband.links.syncWithPartner.mutate({ partnerId: id });
      await act(() => actions.rehydrateFromServer());
    });
  await life.enter("first.wife", muhammad);
  await syncWith(first);
  await life.family("husband", async ({ record, actions }) => {
    await act(() => actions.removeChild(record().children.find(({ name }) => name === "Muhammad")!.id));
  });
  await life.enter("second.wife", muhammad);
  // The first wife is synced again on purpose: that is where the removed son could come back. What
  // remains is one entry, and its motherId is the second wife's.
  for (const wife of [first, second]) await syncWith(wife);
  await life.family("husband", async ({ record }) =>
    expect(record().children.filter(({ name }) => name === "Muhammad")).toMatchObject([{ motherId: second.id }]),
  );
});

test("whatever a husband says of two wives' sons, neither reads the other's", async () => {
  const life = await startFamily();
  const wives = ["first.wife", "second.wife"];
  await life.enter("husband", ADAM, undated(ADAM));
  await life.enter("first.wife", ADAM);
  await life.enter("second.wife", undated(ADAM));
  for (const wife of wives) await life.openAccount(wife, "Adam");
  await life.family("husband", async () => {
    expect(screen.queryByText("All of them")).toBeNull();
    // Of his two Adams only this one has a birth date, and the year in the title tells them apart.
    // Once he is given to one wife, a single child is left for the other, so the next question has
    // a plain yes.
    await tick("Adam (2014)");
    await press("Save");
    await answerAlert("Confirm");
    await press("Yes");
    await answerAlert("Confirm");
  });
  for (const wife of wives) await life.family(wife, () => press("Yes"));
  const letters = () => Promise.all(wives.map(life.letters));
  // Taken once everybody has answered, so that any difference at the end comes from the husband's
  // later changes.
  const before = await letters();

  await life.family("husband", async ({ record, actions }) => {
    const [one, other] = record().children.filter(({ name }) => name === "Adam");
    // He tries two ways of mixing the boys up: joining the entries, then giving the remaining one
    // the other's mother.
    await act(() => actions.joinChildren(one.id, other.id));
    await act(() => actions.updateChild(one.id, { motherId: other.motherId }));
  });
  // The second wife's phone is opened once more, so that his changes have had the chance to reach
  // her before the letters are compared.
  await life.family("second.wife");
  expect(await letters()).toEqual(before);
});

test("a mother who has her husband's first name keeps her own entry when she joins it with his", async () => {
  const life = await startFamily();
  // Both are renamed before they enter the child, because enter builds the entry with the parent's
  // first name. So the two entries carry the same one.
  for (const parent of ["code", "admin"]) await life.rename(parent, "Nour");
  await life.enter("code", NOOR);
  await life.enter("admin", undated(NOOR));
  await life.openAccount("admin", "Noor");
  await life.link("code", "admin");
  await life.family("admin", async ({ record, actions }) => {
    const [own, his] = record().children;
    await act(() => actions.joinChildren(his.id, own.id));
  });
  // With his account gone, whatever hung on his entry alone would be lost. Her letter must still
  // be there after the join.
  await (await life.clientOf("code")).profile.deleteAccount.mutate();
  expect(await life.letters("admin")).toEqual(["Noor to admin"]);
});

test("parents who are linked over a child that both had entered find all that it wrote to either", async () => {
  const life = await startFamily();
  const parents = ["code", "admin"];
  for (const parent of parents) {
    await life.enter(parent, SARA);
    await life.openAccount(parent, "Sara");
  }
  const [his, hers] = await Promise.all(parents.map(life.clientOf));
  const childPublicId = (await life.codes("code")).Sara!;
  // This link goes through the child's code instead of the partner's id: she asks, and he
  // confirms. Both already have an account for the girl, so two chats have to come together.
  await hers.links.linkChildByPublicId.mutate({ childPublicId, relationship: "parent" });
  await his.links.confirmLink.mutate({ senderId: (await hers.auth.me.query())!.id });
  for (const parent of parents) {
    // A turn without a task, which settles the phone and sends its changes before the letters are
    // read.
    await life.family(parent);
    expect(await life.letters(parent)).toEqual(["Sara to code", "Sara to admin"]);
  }
});

test("a girl whose phone is signed in as her father still reaches her mother after the separation", async () => {
  const life = await startFamily();
  await life.enter("admin", SARA, ADAM);
  const childAccountId = await life.openAccount("admin", "Sara");
  await life.link("code", "admin");
  // Whoever didn't enter a child isn't asked about it.
  await life.family("code", async ({ record }) => {
    expect(record().children).toHaveLength(2);
    expect(screen.queryByText(QUESTION)).toBeNull();
  });
  await life.settings("admin", async () => {
    await press(/^End partnership/);
    // She names him as Sara's father but leaves Adam unticked, which is the choice that must keep
    // Sara's way to her open.
    await tick("Sara");
    await press("Save");
    await press("End it");
  });

  // The girl writes as a child through her father's account. That account reaches this chat after
  // the parting because he was named as her father.
  const girl = await life.clientOf("code");
  await girl.familyChat.send.mutate({ childAccountId, senderType: "child", content: "Come and get me" });
  expect(await life.letters("admin")).toEqual(["Sara to admin", "Come and get me"]);
});

test("a husband is warned of no loss of a daughter whose father his wife has named him meanwhile", async () => {
  const life = await startFamily();
  await life.enter("admin", SARA, ADAM);
  await life.link("code", "admin");
  await life.settings("code", async () => {
    // On her own phone, while his stays open.
    const wife = await life.clientOf("admin");
    const profileData = (await wife.profile.get.query())!;
    const [sara, adam] = profileData.children;
    const fatherId = (await (await life.clientOf("code")).auth.me.query())!.id;
    // Saved through the wife's client while his settings are on screen, so his phone still holds a
    // copy in which Sara has no father.
    await wife.profile.save.mutate({ profileData: { ...profileData, children: [{ ...sara, fatherId }, adam] } });
    await press(/^End partnership/);
    // The warning must name Adam alone. Had the stale copy been used, the text would read "Sara
    // and Adam" and not match.
    expect(shownAlerts.at(-1)?.message).toMatch(/no longer follow Adam or be/);
  });
});

test("a husband who wants to leave both wives at a time leaves neither unasked", async () => {
  const life = await startFamily();
  await life.enter("husband", ADAM);
  await life.settings("husband", async () => {
    // Holds the sync on the server until release is called, so that the second press falls while
    // the first is still under way.
    const release = life.server.controls.hold("links.syncWithPartner");
    // Both buttons are pressed in the same go, with no waiting in between.
    for (const button of screen.getAllByRole("button", { name: /^End partnership/ })) fireEvent.press(button);
    await settle();
    release();
    await settle();
  });
  expect(await (await life.clientOf("husband")).links.listPartners.query()).toHaveLength(2);
});

test("who is left before they have answered is still asked, without a word about a marriage", async () => {
  const life = await startFamily();
  // Her name is empty while she enters the children, so the entries are built without a parent's
  // name. She gets one again before the link.
  await life.rename("admin", "");
  // The differing years give the two Noors different titles, "Noor (2015)" and "Noor (2019)", by
  // which the test can tick one.
  await life.enter("admin", { name: "Noor", birthDate: "2015-01-02" }, { name: "Noor", birthDate: "2019-01-02" });
  await life.rename("admin", "Hafsa");
  await life.link("code", "admin");
  // Opens her phone once while the link still exists, before his account is deleted.
  await life.home("admin");
  await (await life.clientOf("code")).profile.deleteAccount.mutate();
  await life.family("admin", async ({ record }) => {
    screen.getByText(QUESTION);
    expect(screen.queryByText(/marriage/i)).toBeNull();
    await tick("Noor (2015)");
    await press("Save");
    // The ticked child gets his numeric id, and the other stays without a father. No second
    // question follows, although one child has none.
    expect(record().children.map(({ fatherId }) => typeof fatherId)).toEqual(["number", "undefined"]);
  });
  await life.family("admin", async () => expect(screen.queryByText(QUESTION)).toBeNull());
});

test("who said in passing that a daughter isn't her husband's is asked again when he has left, and he is told before", async () => {
  const life = await startFamily();
  await life.enter("admin", SARA, ADAM);
  const childAccountId = await life.openAccount("admin", "Sara");
  await life.link("code", "admin");
  await life.family("admin", () => press("None of them"));
  await life.family("admin", async () => expect(screen.queryByText(QUESTION)).toBeNull());
  // Nor does it count what she said as she was about to leave him, and then stayed.
  await life.settings("admin", async () => {
    await press(/^End partnership/);
    await press("None of them");
    // Cancelling drops the ending, and with it the weight of the answer just given: the question
    // still comes back once he has gone.
    await press("Cancel");
  });
  await life.family("admin", async () => expect(screen.queryByText(QUESTION)).toBeNull());

  await life.settings("code", async () => {
    await press(/^End partnership/);
    // Neither child has a father named, so he is warned about both, and told that her word can
    // still change it.
    expect(shownAlerts.at(-1)?.message).toMatch(/no longer follow Sara and Adam .* unless Hafsa Haddad names you/);
    await answerAlert("End it");
  });
  const girl = await life.clientOf("code");
  // A function, because the same message is sent twice: it is refused before she answers and goes
  // through after she has named him.
  const call = () => girl.familyChat.send.mutate({ childAccountId, senderType: "child", content: "Come and get me" });
  await expect(call()).rejects.toThrow();
  await life.family("admin", async () => {
    // This sentence belongs to the hint of a final question, so it shows that she is asked for
    // good this time.
    screen.getByText(/can't reach you from Bilal Haddad's phone/);
    await tick("Sara");
    await press("Save");
    expect(screen.queryByText(QUESTION)).toBeNull();
  });
  await call();
  expect(await life.letters("admin")).toEqual(["Sara to admin", "Come and get me"]);
});

// Runs the join with the date missing on either side, as the result may not depend on which parent
// knew it.
test.each([
  ["his", undated(NOOR), NOOR],
  ["hers", NOOR, undated(NOOR)],
])(
  "a husband has one daughter again once his wife has joined two entries, of which %s lacked the birth date",
  async (_whose, his, hers) => {
    const life = await startFamily();
    await life.enter("code", his);
    await life.enter("admin", hers);
    await life.link("code", "admin");
    await life.family("code", async ({ record }) => expect(record().children).toHaveLength(2));
    await life.family("admin", async ({ record, actions }) => {
      // Sorts a copy by date, latest first. An empty date sorts last, so the dated entry is the
      // first of the two in both runs.
      const [dated, other] = [...record().children].sort((one, next) => next.birthDate.localeCompare(one.birthDate));
      await act(() => actions.joinChildren(dated.id, other.id));
    });
    for (const parent of ["code", "admin"]) {
      await life.family(parent, async ({ record }) => expect(record().children).toMatchObject([NOOR]));
    }
  },
);

// The title shows the year where that is enough, as with 2014 and 2016. For two boys of 2014 it
// needs the full date, which is wrapped in the characters U+2066 and U+2069, so that it keeps its
// left-to-right order in right-to-left text.
test.each([
  ["of other years", { ...ADAM, birthDate: "2016-03-04" }, ["Adam (2014)", "Adam (2016)"]],
  [
    "of one year",
    { ...ADAM, birthDate: "2014-11-04" },
    ["Adam (\u20662014-02-03\u2069)", "Adam (\u20662014-11-04\u2069)"],
  ],
])("two parents who each brought an Adam %s answer for their own", async (_which, other, [his, hers]) => {
  const life = await startFamily();
  await life.enter("code", ADAM);
  await life.enter("admin", other);
  for (const parent of ["code", "admin"]) await life.openAccount(parent, "Adam");
  await life.link("code", "admin");
  await life.family("code", async () => {
    // Each parent is asked only about the Adam they brought themselves, though both boys are in
    // the family by now.
    screen.getByText(`Is ${his} also a child of Hafsa Haddad?`);
    await press("No");
  });
  await life.family("admin", async () => {
    screen.getByText(`Is ${hers} also a child of Bilal Haddad?`);
    await press("No");
  });
  await life.settings("admin", async () => {
    await press(/^End partnership/);
    await press("No");
    await press("End it");
  });
  // After a no from both sides each reads just their own son's letter, so the shared name has
  // opened nothing.
  for (const parent of ["code", "admin"]) expect(await life.letters(parent)).toEqual([`Adam to ${parent}`]);
});

test("a father who says that his only wife isn't the mother isn't asked for her at once, nor offered her as somebody else", async () => {
  const life = await startFamily();
  const [{ id }] = (await (await life.clientOf("father")).profile.get.query())!.children;
  const form = (task: (phone: Phone) => Promise<unknown>) => life.form("father", id, task);
  await form(async ({ record }) => {
    // Goes to somebody else, back to the wife and to somebody else again, so that what is saved is
    // the last choice and not the first.
    await press("Someone else?");
    expect(screen.queryByRole("radio", { name: "Samira Haddad" })).toBeNull();
    await press("Samira Haddad after all");
    await press("Someone else?");
    await press("Save changes");
    // Saved as no mother at all. The family screen must take that for an answer and not ask about
    // the wife straight away.
    expect(record().children[0].motherId).toBeUndefined();
  });
  await life.family("father", async () => expect(screen.queryByText(QUESTION)).toBeNull());
});

test("a divorced father takes back a mother whom he named by mistake, but not one who raises the child with him", async () => {
  const life = await startFamily();
  await life.enter("former.husband", SARA);
  // His account already has a child, which comes first in the list, and the Sara he entered is the
  // second.
  const [shared, own] = (await (await life.clientOf("former.husband")).profile.get.query())!.children;
  await life.form("former.husband", own.id, async () => {
    await press("Layla Badr", "radio");
    await press("Save changes");
  });
  // The press fails if the button isn't there, so this line is itself the check that the mother he
  // chose can be taken back.
  await life.form("former.husband", own.id, () => press("Someone else?"));
  await life.form("former.husband", shared.id, async () => {
    screen.getByText("Layla Badr");
    expect(screen.queryByRole("button", { name: "Someone else?" })).toBeNull();
  });
});

/**
 * A wedding or a parting names the other's account, while "begins to leave" takes the name on the
 * button. "says" takes the button's text, whether it is on the screen or in an alert.
 */
type Event = ["weds" | "is left by", account: string] | ["says", button: string] | ["begins to leave", name: string];
/** What happens, and about whom the user is asked from then on. */
type Story = [...Event, asked: string | null][];

const HAFSA = "Hafsa Haddad";
const ASMA = "Asma Kamal";

/**
 * Each story has a title, the account whose phone stays open, and its steps, each with the name
 * asked about afterwards, or null for none. In the second one the yes still leaves the question
 * up, because with two wives it waits for "Confirm".
 */
const stories: [string, string, Story][] = [
  [
    "a no about an only wife is asked again once it counts, after a second wedding",
    "code",
    [
      ["weds", "admin", HAFSA],
      ["says", "No", null],
      ["weds", "lone.mother", HAFSA],
      ["says", "No", ASMA],
      ["says", "No", null],
      ["is left by", "admin", null],
      ["is left by", "lone.mother", ASMA],
    ],
  ],
  [
    "who never answered still does after a second wedding",
    "code",
    [
      ["weds", "admin", HAFSA],
      ["weds", "lone.mother", HAFSA],
      ["says", "Yes", HAFSA],
      ["says", "Confirm", null],
      ["is left by", "lone.mother", null],
    ],
  ],
  [
    "what was said in a divorce that was taken back, or before the next wedding, isn't the last word",
    "code",
    [
      ["weds", "admin", HAFSA],
      ["says", "No", null],
      ["begins to leave", HAFSA, HAFSA],
      ["says", "No", null],
      ["says", "Cancel", null],
      ["begins to leave", HAFSA, HAFSA],
      ["says", "No", null],
      ["says", "End it", null],
      ["weds", "admin", null],
      ["is left by", "admin", HAFSA],
      ["says", "No", null],
    ],
  ],
  [
    "a wife is asked about each husband as he comes, and as he goes",
    "admin",
    [
      ["weds", "code", "Bilal Haddad"],
      ["says", "No", null],
      ["is left by", "code", "Bilal Haddad"],
      ["says", "No", null],
      ["weds", "former.husband", "Tariq Amiri"],
      ["says", "No", null],
    ],
  ],
];

test.each(stories)("%s", async (_what, who, story) => {
  const life = await startFamily();
  await life.enter(who, ADAM);
  // Keeps the order that link needs: admin is the wife, and therefore comes second, while the
  // others whose stories are told come first.
  const wed = (other: string) => (who === "admin" ? life.link(other, who) : life.link(who, other));
  await life.questions(who, async () => {
    for (const [what, whom, asked] of story) {
      // A button on the screen goes first, and an alert is answered only if there is none of that
      // name. "No" is thus found on the card and "Confirm" in the alert.
      if (what === "says") await (screen.queryByRole("button", { name: whom }) ? press(whom) : answerAlert(whom));
      else if (what === "begins to leave") await press(`End partnership with ${whom}`);
      else {
        // The arguments are turned round for leave: it is the other person who ends the link, and
        // the user is the one left.
        await (what === "weds" ? wed(whom) : life.leave(whom, who));
        // The wedding or parting happened on the server while this phone stayed open. Leaving the
        // app and coming back gives it the occasion to load the change.
        await leaveApp();
        await returnToApp();
      }
      const shown = screen.queryAllByText(/^Is Adam also a child of /).map(({ props }) => props.children);
      // What was done and to whom is compared along with the question, so that a failure shows at
      // which step of the story it happened.
      expect([what, whom, shown[0] ?? null]).toEqual([what, whom, asked && `Is Adam also a child of ${asked}?`]);
    }
  });
});
