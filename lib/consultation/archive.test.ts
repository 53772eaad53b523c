/*
 * Runs the archive against a local server, with fetch and the session pointed at it. A
 * consultation is recognised by its title and its number of messages, so the lists of numbers in
 * the tests stand for the rows that the parent sees. Since archiving goes on in the background,
 * the helpers wait until the expected list appears.
 */
import { waitFor } from "@testing-library/react-native";
import { deleteTalk, listTalks, saveConversation } from "@/lib/advisor/talks";
import { aChild, anIssue } from "@/lib/app-state/testing";
import { type SessionUser, setSessionToken, setUserInfo } from "@/lib/session/session-store";
import { startLocalServer, stopServers } from "@/server/testing";
import { archiveMissing, type ConsultedIssue, keepAndArchive } from "./archive";

/**
 * The session and the talks must use the same account number, since the archive looks up the
 * phone's copies under the id in the user info.
 */
const MOTHER = 2;
const realFetch = global.fetch;

// The server comes first: both the replaced fetch and the session token are taken from it.
beforeEach(async () => {
  const server = await startLocalServer();
  global.fetch = server.fetch as typeof fetch;
  await setSessionToken(await server.signIn("mother@veltari.test"));
  await setUserInfo({ id: MOTHER } as SessionUser);
});

afterEach(async () => {
  global.fetch = realFetch;
  await stopServers();
});

/**
 * Without questions this makes two messages, the description and the plan. The one pair in
 * analyticalQA adds two more, hence 2 and 4 below.
 */
const issue: ConsultedIssue = { id: "1", description: "Ze slaapt slecht", treatmentPlan: "Rust", analyticalQA: [] };
const analyticalQA = [{ question: "Sinds wanneer?", answer: "Deze week" }];

/** What the parent finds of it among the talks with the advisor: how much was said in each. */
async function found() {
  const { entries } = await listTalks(MOTHER);
  return entries.filter(({ title }) => title === issue.description);
}

/** A diagnosis, until the parent finds it there. */
async function diagnose(consultation: ConsultedIssue, lengths: number[]) {
  // Resolves once the plan is kept, which here does nothing, while the row is still being written.
  await keepAndArchive(consultation, aChild("Maryam"), "nl", async () => {});
  await waitFor(async () => expect((await found()).map(({ messageCount }) => messageCount)).toEqual(lengths));
}

/** The parent goes on from the only diagnosis, until so many things were said. */
async function goOn(length: number) {
  const [{ id, dbId }] = await found();
  const messages = Array.from({ length }, (_, place) => ({
    id: String(place),
    role: "user" as const,
    content: issue.description,
    createdAt: "",
  }));
  const said = { messages, subject: null, consultationType: "child", language: "nl" } as const;
  await saveConversation(MOTHER, { copyId: id, dbId }, said);
}

// The second diagnosis overwrites the row of the first: [2] becomes [4]. Once the talk has grown
// to 6 its row is left alone, so the third gets a new row, which the fourth then overwrites.
test("a new diagnosis takes the place of the last one, but not of the talk that went on from it", async () => {
  await diagnose(issue, [2]);
  await diagnose({ ...issue, analyticalQA }, [4]);
  await goOn(6);
  await diagnose(issue, [2, 6]);
  await diagnose({ ...issue, analyticalQA }, [4, 6]);
});

test("one whose answer got lost is found beside the talk at the next visit of the child's screen", async () => {
  await diagnose(issue, [2]);
  await goOn(4);
  const isLost = jest.fn();
  const { fetch } = global;
  // The request does reach the server, and only its answer is dropped: the row exists, but the
  // phone never learns its number.
  global.fetch = async (...request) => {
    const answer = await fetch(...request);
    if (!String(request[0]).includes("saveConversationToDb")) return answer;
    isLost();
    throw new TypeError("Network request failed");
  };
  await keepAndArchive({ ...issue, analyticalQA }, aChild("Maryam"), "nl", async () => {});
  await waitFor(() => expect(isLost).toHaveBeenCalled());
  global.fetch = fetch;
  const kept = anIssue(issue.description, "maryam", { ...issue, analyticalQA });
  // Tried repeatedly, because archiveMissing passes over an issue whose first attempt is still
  // under way. The talk also has 4 messages, but its row is left out of the search. Archiving once
  // more instead of finding the row would show as a third 4.
  await waitFor(async () => {
    await archiveMissing(aChild("Maryam"), [kept], "nl", () => false);
    expect((await found()).map(({ messageCount }) => messageCount)).toEqual([4, 4]);
  });
});

// The last one: what is deleted stays so while the app runs, and each server here counts from one.
test("after a talk was deleted, the parent finds the next diagnosis", async () => {
  await diagnose(issue, [2]);
  const [talk] = await found();
  expect(await deleteTalk(MOTHER, talk)).toBe(true);
  await diagnose({ ...issue, analyticalQA }, [4]);
});
