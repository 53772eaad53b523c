import { aChild } from "@/lib/app-state/testing";
import { type Child, type ChildEnvironment, defaultParentProfile } from "@/lib/app-state/types";
import { setSessionToken } from "@/lib/session/session-store";
import { detectActionPlan } from "./action-plan";
import { askAdvisor, parentContextOf } from "./ask";
import type { AdvisorAttachment, ConsultationType } from "./conversation";
import { documentName } from "./share-talk";
import { childSubjects, generalSubject, otherSubject, spouseSubjects, subjectLabel } from "./subjects";
import { problemWith } from "./use-attachments";
import { presentName } from "./use-past-talks";

const image = (name: string): AdvisorAttachment => ({
  uri: "file",
  name,
  type: "image",
  dataUrl: `data:image/jpeg;base64,${name}`,
});
const file = (name: string): AdvisorAttachment => ({ uri: "file", name, type: "file" });

test.each([
  ["Lees 1.5 uur voor", true],
  ["STAP 1 is rust", true],
  ["٢. اقرؤوا معًا", true],
  ["Wees geduldig", false],
])("whether %j holds a plan: %s", (text, expected) => {
  expect(detectActionPlan(text)).toBe(expected);
});

test("pictures are limited in number and size, documents aren't", () => {
  const two = [image("a"), image("b"), file("c"), file("d")];
  const titleOf = (pending: AdvisorAttachment[], length: number) => problemWith(pending, "x".repeat(length))?.[0][1];
  expect(titleOf(two, 3_999_968)).toBeUndefined();
  expect(titleOf(two, 3_999_969)).toBe("Image too large");
  expect(titleOf([...two, image("e")], 3_999_969)).toBe("Up to 3 images");
  expect(titleOf(two, 0)).toBe("Could not read the image");
});

describe("a question to the server", () => {
  const server = jest.fn();
  const question = {
    subject: null,
    consultationType: "child",
    language: "en",
    parentGender: "",
    text: "Why?",
  } as const;
  const sent = () => JSON.parse(server.mock.calls.findLast(([, { body }]) => body)?.[1].body).json;
  beforeEach(async () => {
    global.fetch = server;
    await setSessionToken("my.token");
  });

  test("carries the pictures, and of documents the names alone", async () => {
    server.mockResolvedValue(new Response('{"result":{"data":{"response":"So"}}}'));
    const reply = await askAdvisor({ ...question, attachments: [image("one"), file("report.pdf")] });
    expect(reply.content).toBe("So");
    expect(sent()).toEqual({
      type: "freeform",
      consultationType: "child",
      language: "en",
      initialMessage: "Why?\n\n[ملف مرفق: report.pdf]",
      images: ["data:image/jpeg;base64,one"],
    });
  });

  test("gets a reply that says why there is no answer", async () => {
    server.mockResolvedValue(new Response("{}", { status: 401 }));
    const ended = await askAdvisor({ ...question, attachments: [], conversationId: "db_5" });
    expect(ended).toMatchObject({ answered: true, content: expect.stringMatching(/^Your session has ended/) });
    expect(sent()).toMatchObject({ conversationId: "db_5", message: "Why?" });
    server.mockRejectedValue(new TypeError("offline"));
    const offline = await askAdvisor({ ...question, attachments: [] });
    expect(offline).toMatchObject({ answered: false, content: expect.stringMatching(/^Sorry, I cannot connect/) });
  });

  test("tells of the child's surroundings only what the parent has answered", () => {
    const environment = { childId: "sara", friends: "veel", hobbies: "", completed: false } as ChildEnvironment;
    expect(parentContextOf(environment, "nl")).toBe("=== Omgevingsanalyse Kind ===\n- friends: veel");
    expect(parentContextOf({ ...environment, friends: "" }, "nl")).toBe("");
  });
});

describe("whom a talk is about", () => {
  test("children from the oldest on; one without a birth date counts as five", () => {
    const [young, old] = [new Date(Date.now() - 3e10), new Date(Date.now() - 4e11)].map((date) =>
      date.toISOString().slice(0, 10),
    );
    const children = [
      aChild("Noor", { birthDate: young }),
      aChild("Sara", { birthDate: "" }),
      aChild("Ali", { birthDate: old }),
    ];
    expect(childSubjects(children).map(({ subject }) => `${subject.name} ${subject.age}`)).toEqual([
      "Ali 12",
      "Sara 5",
      "Noor 0",
    ]);
  });

  test.each([
    [
      "each confirmed wife",
      [
        { name: "Nadia", confirmed: true },
        { name: "Hind", confirmed: false },
      ],
      "Omar",
      ["Nadia (Mijn vrouw)"],
    ],
    ["else the name in the profile", [{ name: "", confirmed: true }], "Amina", ["Amina (Mijn vrouw)"]],
    ["else nobody by name", [], "", ["Mijn vrouw"]],
  ])("a spouse: %s", (_who, partners, partnerName, titles) => {
    const profile = { ...defaultParentProfile, gender: "man", partnerName };
    expect(spouseSubjects(partners, profile, "nl").map(({ title }) => title)).toEqual(titles);
  });

  test("names above the talk", () => {
    expect(subjectLabel(generalSubject("nl").subject, "nl")).toBe("Algemeen");
    expect(subjectLabel(otherSubject(" ", "", "nl").subject, "nl")).toBe("Kind (5)");
    expect(subjectLabel({ id: "spouse", name: "Nadia", age: "adult" }, "nl")).toBe("Nadia");
  });
});

test.each([
  ["Abd  Allah", "Slapen?", "Abd_Allah_7.docx"],
  ["", "كيف أنام؟", "كيف_أنام__7.docx"],
  ["", "?!", "__7.docx"],
  ["a".repeat(50), "", `${"a".repeat(40)}_7.docx`],
  ["", "", "consultation_7.docx"],
])("the document about %j, %j is called %s", (childName, title, expected) => {
  expect(documentName(childName, title, 7)).toBe(expected);
});

test("earlier talks stand under a child's present name, unless another child has the name that it had then", () => {
  const talk = { id: "db_1", title: "", consultationType: "child", createdAt: "", messageCount: 2 } as const;
  const noor = aChild("Noor", { formerNames: [{ name: "Nour", birthDate: "" }] });
  const nameOf = (childName: string, children: Child[], consultationType: ConsultationType = "child") =>
    presentName({ ...talk, childName, consultationType }, children);
  expect(nameOf("Nour", [noor])).toBe("Noor");
  expect(nameOf("Nour", [noor, aChild("Nour")])).toBe("Nour");
  expect(nameOf("Nour", [noor], "spouse")).toBe("Nour");
});
