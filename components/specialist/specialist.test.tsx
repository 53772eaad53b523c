/*
 * Drives whole screens against a local server, to test what supervisors and parents go through:
 * finding each other, chatting, registering, and working on plans. A test usually starts a server,
 * opens a screen as some account and acts by visible labels; where the screen alone can't prove
 * it, a second client asks the server what was stored. The server's controls make calls fail or
 * hold them back, which puts the answers in the awkward order under test. Screens opened with the
 * same server share its data, so one account can see what another did.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { shownAlerts } from "@/platform/alert.web";
import FamilyGroupScreen from "@/screens/community/family-group";
import FindSpecialistScreen from "@/screens/find-specialist";
import CreateTreatmentPlanScreen from "@/screens/specialist/create-plan";
import SpecialistDashboardScreen from "@/screens/specialist/dashboard";
import TreatmentPlanDetailScreen from "@/screens/specialist/plan/[id]";
import SpecialistRegisterScreen from "@/screens/specialist/register";
import SpecialistChatScreen from "@/screens/specialist-chat";
import SupportScreen from "@/screens/support";
import { SAMPLE_INVITATION } from "@/server/groups/specialist/samples";
import { startLocalServer } from "@/server/testing";
import { answerAlert, choose, openScreen, press, settle, type } from "@/tests/screen";

/**
 * The language is fixed with the account because the tests find buttons and texts by their English
 * labels.
 */
const mother = { account: "mother@veltari.test", language: "en" } as const;
const supervisor = { account: "supervisor@veltari.test", language: "en" } as const;

test("a mother finds a supervisor in her city, writes, and a message that isn't sent stays in its field", async () => {
  const server = await startLocalServer();
  const phone = await openScreen(<FindSpecialistScreen />, { ...mother, server, route: "/find-specialist" });
  expect(screen.getByText("Found in your city")).toBeTruthy();
  // Several supervisors may be listed, each with such a button; the first is taken, and the route
  // below expects it to be Maryam Sulayman's.
  fireEvent.press(screen.getAllByRole("button", { name: "Message" })[0]);
  await settle();
  const chat = phone.route();
  // The space in the name may be encoded as + or as %20; both are valid in a query string.
  expect(chat).toMatch(/^\/specialist-chat\?id=\d+&name=Maryam(\+|%20)Sulayman&roles=specialist/);

  // The chat opens on the very route that the button produced, so the link between the two screens
  // is tested along with them.
  await openScreen(<SpecialistChatScreen />, { ...mother, server, route: chat });
  // Covers the next call: the first Send is refused and the text must remain in the field, the
  // second goes through without typing it again.
  server.controls.fail("specialist.sendMessage");
  await type("Message", "When can I call you?");
  await press("Send");
  expect(screen.getByLabelText("Message").props.value).toBe("When can I call you?");
  await press("Send");
  expect(screen.getByLabelText("You: When can I call you?")).toBeTruthy();
});

test("whoever hasn't confirmed the address finds a supervisor all the same", async () => {
  const phone = await openScreen(<FindSpecialistScreen />, { account: "unverified@veltari.test", language: "en" });
  // getByText throws when nothing matches, so this line is a check even without expect.
  screen.getByText("Maryam Sulayman");
  expect([phone.route(), screen.queryByText(/could not be loaded/i)]).toEqual(["/", null]);
});

// Forces an order that is rare in practice: the server has stored the message, a read already
// shows it, and then the answer to the sending arrives. Adding the message on that answer without
// looking would show it twice.
test("a message stands there once, also when a read shows it before its own answer comes", async () => {
  const server = await startLocalServer();
  const { id } = (await (await server.clientFor(supervisor.account)).auth.me.query())!;
  await openScreen(<SpecialistChatScreen />, { ...mother, server, route: `/specialist-chat?id=${id}` });
  const send = globalThis.fetch;
  let answer = () => {};
  // The request goes out first and its response is kept back afterwards. Holding the request
  // itself would not do, as the server must already have the message when the chat is read again.
  globalThis.fetch = async (address, request) => {
    const response = await send(address, request);
    if (String(address).includes("sendMessage")) {
      // The counter is up for exactly as long as the answer is kept back, and `answer` becomes the
      // function that releases it.
      server.controls.waiting++;
      await new Promise<void>((resolve) => (answer = resolve));
      server.controls.waiting--;
    }
    return response;
  };
  const count = () => screen.queryAllByLabelText("You: Salaam").length;
  await type("Message", "Salaam");
  await press("Send");
  // Nothing is shown yet: the message appears neither before its own answer nor before a new read.
  expect(count()).toBe(0);
  // Another look at the chat reads it again.
  act(() => router.push("/support"));
  await settle();
  act(() => router.back());
  await settle();
  expect(count()).toBe(1);
  // With further reads held, no fresh list can tidy up a double message, so the count below shows
  // what the late answer itself did.
  const letGo = server.controls.hold("specialist.getMessages");
  answer();
  await settle();
  expect(count()).toBe(1);
  letGo();
});

// Two clients act beside the screens: the supervisor's stops taking new families and replies, the
// mother's supplies the id to reply to.
test("an answer is found, also when its supervisor takes nobody new; and the dashboard says that a parent has written", async () => {
  const server = await startLocalServer();
  const [asking, answering] = [await server.clientFor(mother.account), await server.clientFor(supervisor.account)];
  const { id: motherId } = (await asking.auth.me.query())!;
  // Being unavailable could take the supervisor out of the search, so the mother has to reach the
  // reply by the conversation itself.
  await answering.specialist.updateProfile.mutate({ isAvailable: false });

  await openScreen(<SpecialistDashboardScreen />, { ...supervisor, server, route: "/specialist/dashboard" });
  await press(/Unread messages/);
  await press(/mag ik u iets vragen/);
  await answering.specialist.sendMessage.mutate({ specialistId: motherId, content: "Of course" });
  screen.unmount();

  const phone = await openScreen(<FindSpecialistScreen />, { ...mother, server, route: "/find-specialist" });
  await press(/Of course/);
  expect(phone.route()).toMatch(/^\/specialist-chat\?id=\d+&name=/);
});

test("the registration speaks Dutch to everybody, and runs from the right in Arabic", async () => {
  // The title is looked up in Dutch although the language is Arabic; only the direction of the
  // text follows the language.
  await openScreen(<SpecialistRegisterScreen />, { ...mother, language: "ar", route: "/specialist/register" });
  expect(screen.getByText("Pedagogisch begeleider Registratie")).toHaveStyle({ textAlign: "right" });
});

test("who looked at the dashboard before and registers finds their profile there; the code works once", async () => {
  const server = await startLocalServer();
  const father = { account: "father@veltari.test", language: "nl", server } as const;
  // This visit comes before registering on purpose: it reads that there is no profile, and that
  // earlier answer must not get in the way afterwards.
  await openScreen(<SpecialistDashboardScreen />, { ...father, route: "/specialist/dashboard" });
  await choose("Profiel");
  expect(screen.getByText(/Je profiel is nog niet ingesteld/)).toBeTruthy();
  screen.unmount();

  const phone = await openScreen(<SpecialistRegisterScreen />, { ...father, route: "/specialist/register" });
  // The spaces around the code imitate a careless paste; verification has to accept it all the
  // same.
  await type("Uitnodigingscode", ` ${SAMPLE_INVITATION} `);
  await press("Verifiëren");
  await type("Naam *", "Yassin");
  await press("Gezinstherapie");
  await press("Registreren als Pedagogisch begeleider");
  await answerAlert("OK");
  expect(phone.route()).toBe("/specialist/dashboard");

  // The same code, now without spaces, so that the refusal can only come from its having been
  // used.
  await openScreen(<SpecialistRegisterScreen />, { ...father, route: "/specialist/register" });
  await type("Uitnodigingscode", SAMPLE_INVITATION);
  await press("Verifiëren");
  expect(shownAlerts.at(-1)?.message).toBe("Ongeldige of verlopen uitnodigingscode");
});

test("a refused change of availability doesn't stay on the screen", async () => {
  const server = await startLocalServer();
  await openScreen(<SpecialistDashboardScreen />, { ...supervisor, server, route: "/specialist/dashboard" });
  await choose("Profile");
  server.controls.fail("specialist.updateProfile");
  await press("Available", "switch");
  // A string matches the whole text and its case, so "Not available" would not pass here. The
  // second press then shows that the switch still works after a refusal.
  expect(screen.getByText("Available")).toBeTruthy();
  await press("Available", "switch");
  expect(screen.getByText("Not available")).toBeTruthy();
});

test("two goals ticked quickly both count, with whatever else they carry", async () => {
  const server = await startLocalServer();
  await openScreen(<TreatmentPlanDetailScreen />, { ...supervisor, server, route: "/specialist/plan/1" });
  // Holding the first save makes the second tick happen while it is under way, which is when one
  // could overwrite the other.
  const letGo = server.controls.hold("specialist.updatePlan");
  await press("Een vaste bedtijd afspreken", "checkbox");
  await press("Een half uur van tevoren schermen uit", "checkbox");
  letGo();
  await settle();
  // The two presses flip both goals: from done and open to open and done, so the count is 1 of 2.
  // Had one press been lost, it would read 0 or 2.
  expect(screen.getByText("Goals (1/2)")).toBeTruthy();
  const client = await server.clientFor(supervisor.account);
  expect((await client.specialist.getPlan.query({ planId: 1 }))?.goals).toMatchObject([
    { completed: false },
    { completed: true },
  ]);
});

test("parents of one family see the same proposed activity", async () => {
  const server = await startLocalServer();
  const route = "/community/family-group";
  await openScreen(<FamilyGroupScreen />, { ...mother, server, route });
  await choose("Activities");
  await press("+ Propose activity");
  await type("Activity title", "To the forest");
  await press("Propose activity");
  // Another parent opens the same route on the same server, so the activity can only have come
  // from what the mother stored.
  await openScreen(<FamilyGroupScreen />, { account: "father@veltari.test", language: "en", server, route });
  await choose("Activities");
  expect(screen.getByText("To the forest")).toBeTruthy();
});

test("support answers who isn't signed in, and without a connection points to the team", async () => {
  const phone = await openScreen(<SupportScreen />, { account: null, language: "en", route: "/support" });
  await type("Type your technical question…", "How do I change my city?");
  await press("Send");
  expect(screen.getByText(/Choose your city/)).toBeTruthy();
  // Cutting the connection after a successful question leaves the screen as it was; the second
  // question must stay visible although no answer comes.
  phone.offline = true;
  await type("Type your technical question…", "And my language?");
  await press("Send");
  expect(screen.getByText(/Connection failed/)).toBeTruthy();
  expect(screen.getByLabelText("You: And my language?")).toBeTruthy();
});

test("two quick taps make one plan, and who has left the form stays where they are", async () => {
  const server = await startLocalServer();
  const phone = await openScreen(<CreateTreatmentPlanScreen />, {
    ...supervisor,
    server,
    route: "/specialist/create-plan",
  });
  const client = await server.clientFor(supervisor.account);
  // Counted beforehand, so the check at the end doesn't depend on how many sample plans there are.
  const before = (await client.specialist.plans.query()).length;
  const [family] = await client.specialist.families.query();
  const [child] = await client.specialist.children.query();
  await choose(family.family!.name);
  await choose(child.name);
  await type("Title *", "Less shouting");
  const letGo = server.controls.hold("specialist.createPlan");
  const button = screen.getByRole("button", { name: "Create Treatment Plan" });
  // One act around both presses keeps React from rendering in between. The second tap therefore
  // meets the same button, not yet disabled, and a guard that waits for a render would let it
  // through.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
  // The form is left while the creation is still held, so its success arrives when another screen
  // is showing and must not navigate away from it.
  act(() => router.replace("/donate"));
  letGo();
  await settle();
  expect((await client.specialist.plans.query()).length).toBe(before + 1);
  expect(phone.route()).toBe("/donate");
  // Compares the whole list of alerts, so a second one would fail the test too.
  expect(shownAlerts.map(({ title }) => title)).toEqual(["Success"]);
});

test("two quick taps write one note", async () => {
  const server = await startLocalServer();
  await openScreen(<TreatmentPlanDetailScreen />, { ...supervisor, server, route: "/specialist/plan/1" });
  await press("+ Add Note");
  await type(/Write your note/, "Went well");
  const button = screen.getByRole("button", { name: "Save Note" });
  // Both taps fall before the next render, as with the plan above, so a disabled button alone
  // can't stop the second.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
  expect(screen.getAllByText("Went well").length).toBe(1);
});

test("a tick stays when the plan can't be loaded again", async () => {
  const server = await startLocalServer();
  await openScreen(<TreatmentPlanDetailScreen />, { ...supervisor, server, route: "/specialist/plan/1" });
  // Set after the plan has loaded, so the failures hit the reads that follow. Both ticks must then
  // build on what the screen holds, without a fresh plan from the server.
  server.controls.fail("specialist.getPlan", 2);
  await press("Een half uur van tevoren schermen uit", "checkbox");
  await press("Een vaste bedtijd afspreken", "checkbox");
  const client = await server.clientFor(supervisor.account);
  expect((await client.specialist.getPlan.query({ planId: 1 }))?.goals).toMatchObject([
    { completed: false },
    { completed: true },
  ]);
});

test("a message that has arrived leaves its field, also when the server's next answer doesn't come", async () => {
  const server = await startLocalServer();
  await openScreen(<SpecialistChatScreen />, {
    ...supervisor,
    server,
    route: "/specialist-chat?id=2&name=Samira&roles=",
  });
  screen.getByText("Person of knowledge");
  // Keeps the list from being read again, so the emptied field and the visible message below can't
  // depend on a new read.
  const letGo = server.controls.hold("specialist.getMessages");
  await type("Message", "Call me tonight");
  await press("Send");
  expect(screen.getByLabelText("Message").props.value).toBe("");
  screen.getByLabelText("You: Call me tonight");
  letGo();
  await settle();
  // Once the held read is let go it brings the same message from the server, which must replace
  // the one on the screen and not join it.
  expect(screen.getAllByLabelText("You: Call me tonight").length).toBe(1);
});
