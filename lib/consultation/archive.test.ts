import { waitFor } from "@testing-library/react-native";
import { deleteTalk, listTalks, saveConversation } from "@/lib/advisor/talks";
import { aChild } from "@/lib/app-state/testing";
import { type SessionUser, setSessionToken, setUserInfo } from "@/lib/session/session-store";
import { startLocalServer, stopServers } from "@/server/testing";
import { type ConsultedIssue, keepAndArchive } from "./archive";

const MOTHER = 2;
const realFetch = global.fetch;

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

const issue: ConsultedIssue = { id: "1", description: "Ze slaapt slecht", treatmentPlan: "Rust", analyticalQA: [] };
const analyticalQA = [{ question: "Sinds wanneer?", answer: "Deze week" }];

/** What the parent finds of it among the talks with the advisor: how much was said in each. */
async function found() {
  const { entries } = await listTalks(MOTHER);
  return entries.filter(({ title }) => title === issue.description);
}

/** A diagnosis, until the parent finds it there. */
async function diagnose(consultation: ConsultedIssue, lengths: number[]) {
  await keepAndArchive(consultation, aChild("Maryam"), "nl", async () => {});
  await waitFor(async () => expect((await found()).map(({ messageCount }) => messageCount)).toEqual(lengths));
}

test("a new diagnosis takes the place of the last one, but not of the talk that went on from it", async () => {
  await diagnose(issue, [2]);
  await diagnose({ ...issue, analyticalQA }, [4]);
  const [{ id, dbId }] = await found();
  const messages = ["a", "b", "c", "d", "e", "f"].map((id) => ({
    id,
    role: "user" as const,
    content: issue.description,
    createdAt: "",
  }));
  const said = { messages, subject: null, consultationType: "child", language: "nl" } as const;
  await saveConversation(MOTHER, { copyId: id, dbId }, said);
  await diagnose(issue, [2, 6]);
  await diagnose({ ...issue, analyticalQA }, [4, 6]);
});

test("after a talk was deleted, the parent finds the next diagnosis", async () => {
  await diagnose(issue, [2]);
  const [talk] = await found();
  expect(await deleteTalk(MOTHER, talk)).toBe(true);
  await diagnose({ ...issue, analyticalQA }, [4]);
});
