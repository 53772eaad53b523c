/*
 * Walks one note through its life on the notes screen: refused, added, edited, deleted. After
 * adding, editing and deleting it reads the stored list back, so it checks what is kept rather
 * than what is drawn.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ChatNote } from "@/lib/children/chat-notes";
import { readList } from "@/lib/store/records";
import { shownAlerts } from "@/platform/alert.web";
import ChatNotesScreen from "@/screens/chat-notes";
import { choose, openScreen, press, settle, type } from "@/tests/screen";

test("a note needs a child and words; edited it keeps its place, and a long press deletes it", async () => {
  // Its child id belongs to no known child; the edit further down must leave that id and name as
  // they are.
  const older = { id: "note_1", childId: "gone_unknown", childName: "Weg", title: "Oud", content: "x", createdAt: "" };
  await openScreen(<ChatNotesScreen />, {
    route: "/chat-notes",
    stored: { "@chat_notes": JSON.stringify([{ ...older, category: "decision", updatedAt: "" }]) },
  });
  const stored = () => readList<ChatNote>("@chat_notes");

  await press("Nieuwe notitie");
  await type("Titel", "  ");
  await type("Inhoud", "Om acht uur");
  await press("Opslaan");
  expect(shownAlerts).toMatchObject([{ title: "Vul alles in" }]);

  await type("Titel", " Bedtijd ");
  // The name occurs on more than one radio button, and the second is the one meant here.
  act(() => void fireEvent.press(screen.getAllByRole("radio", { name: "Maryam" })[1]));
  await choose("Afspraak");
  await press("Opslaan");
  expect(await stored()).toMatchObject([
    { childId: "maryam_20180902", childName: "Maryam", title: "Bedtijd", category: "agreement" },
    { id: "note_1" },
  ]);

  await press(/Oud/);
  await type("Titel", "Ouder");
  await press("Bijwerken");
  expect(await stored()).toMatchObject([
    { title: "Bedtijd" },
    { title: "Ouder", childId: "gone_unknown", childName: "Weg", createdAt: "" },
  ]);

  act(() => void fireEvent(screen.getByRole("button", { name: /Ouder/ }), "longPress"));
  // Index 1 is the second alert, since the refused note raised the first; its second button is the
  // one that deletes.
  shownAlerts[1].buttons[1].onPress?.();
  await settle();
  expect(await stored()).toMatchObject([{ title: "Bedtijd" }]);
});
