/*
 * Exercises the editors for content and newsletters against a local server, mostly where two
 * things happen at once: double taps, late answers, lost connections and a colleague who saves in
 * between. The pattern is to open a screen, change the same record through a second client, act on
 * the screen, and then read the record back from the server. The controls of the server hold or
 * fail a named call to bring about the timing. Checking the screen alone would not show what was
 * really stored.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { shownAlerts } from "@/platform/alert.web";
import AdminContentScreen from "@/screens/admin/content";
import ContentEditorScreen from "@/screens/admin/content-editor";
import NewsletterEditorScreen from "@/screens/admin/newsletter-editor";
import { startLocalServer } from "@/server/testing";
import { answerAlert, choose, openScreen, press, settle, type } from "@/tests/screen";

const account = "moderator@veltari.test";
const language = "en";

test("two quick taps add an item once, and what couldn't be saved is still there", async () => {
  const server = await startLocalServer();
  const moderator = await server.clientFor(account);
  // Taken before the screen adds anything, to tell the new items from the old ones afterwards.
  const before = await moderator.content.list.query({});
  await openScreen(<ContentEditorScreen />, { route: "/admin/content-editor", account, language, server });
  await type("Title (English)", "Patience");

  // The failure is meant for one call, so the presses further down reach the server normally.
  server.controls.fail("content.create", 1, 500, "Not now, please.");
  await press("Add content");
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Error", message: "Not now, please." });
  expect(screen.getByLabelText("Title (English)").props.value).toBe("Patience");

  const add = screen.getByRole("button", { name: "Add content" });
  // Both presses share one act, so no render takes place between them and the second meets the
  // button as it was before the first. The guard against adding twice can't rely on a disabled
  // button here.
  act(() => {
    fireEvent.press(add);
    fireEvent.press(add);
  });
  await settle();
  // New items come first in the list. With 5 items before and 6 now, slice(0, -5) leaves the added
  // one; two added items would fail on the length. The list must not be empty beforehand, since
  // slice(0, -0) is always empty.
  const added = (await moderator.content.list.query({})).slice(0, -before.length);
  expect(added).toMatchObject([{ titleEn: "Patience", published: true }]);
});

test("an article goes to the item that asked for it, not to the one that is open when it arrives", async () => {
  const server = await startLocalServer();
  await openScreen(<AdminContentScreen />, { route: "/admin/content", account, language, server });
  const write = () => press(/Generate a full article/);
  await press("Add");
  await write();
  // Without an Arabic title there is no topic to write about, so the press ends in a notice.
  expect(shownAlerts.at(-1)?.title).toBe("Notice");

  await type(/^Title \(Arabic\)/, "الصبر");
  // Keeps the article pending while its item is closed and another one opened. When it arrives,
  // the text of the open item must still be empty.
  const letGo = server.controls.hold("admin.generateArticleFromHidayat");
  await write();
  await press("Close");
  await press(/Nog een voorbeeld nodig/);
  letGo();
  await settle();
  expect(screen.getByLabelText("Text (Arabic)").props.value).toBe("");

  // The item that is open now asks for itself, which shows that the dropped answer hasn't blocked
  // the button.
  await type(/^Title \(Arabic\)/, "الصبر");
  await write();
  expect(screen.getByLabelText("Text (Arabic)").props.value).toContain("لقمان");
});

test("two people edit one item: both keep their fields, and of the same field one of them chooses the text", async () => {
  const server = await startLocalServer();
  const colleague = await server.clientFor(account);
  const [{ id }] = await colleague.content.list.query({});
  // The fields that go along with each update in this test; the titles alone vary.
  const item = { id, type: "tip", ageRange: "all", published: false } as const;
  await colleague.content.update.mutate({ ...item, titleEn: "Old", titleNl: "Oud" });

  await openScreen(<ContentEditorScreen />, { route: `/admin/content-editor?id=${id}`, account, language, server });
  await type("Title (English)", "Mine");
  // The colleague saves after the form has loaded "Old" and "Oud". Both sides changed titleEn,
  // which makes a clash. The user never touched titleNl, so "Van hen" has to stay without a
  // question.
  await colleague.content.update.mutate({ ...item, titleEn: "Theirs", titleNl: "Van hen" });
  await press("Save changes");
  // Pressing save has stored nothing yet: the dialog is waiting for a choice.
  expect((await colleague.content.get.query({ id })).titleEn).toBe("Theirs");

  // Choosing one and then the other shows that a choice can still be changed before saving, and
  // that the last one counts.
  await choose("Theirs");
  await choose("Mine");
  await press("Save");
  expect(await colleague.content.get.query({ id })).toMatchObject({ titleEn: "Mine", titleNl: "Van hen" });
});

test("what an editor saved without an answer is no colleague's version", async () => {
  const server = await startLocalServer();
  const colleague = await server.clientFor(account);
  const [{ id }] = await colleague.content.list.query({});
  const route = `/admin/content-editor?id=${id}`;
  const phone = await openScreen(<ContentEditorScreen />, { route, account, language, server });
  const theirs = { id, type: "tip", ageRange: "all", published: true, titleNl: "Van hen" } as const;
  // Saved after the editor was opened, so the form doesn't know this Dutch title. It still has to
  // be there at the end.
  await colleague.content.update.mutate(theirs);
  // Each round stores a title on the server but loses the answer. The form is then left with a
  // server version that differs from the one it loaded, though it was its own doing. Two rounds
  // leave more than one such save behind.
  for (const title of ["First", "Second"]) {
    const letGo = server.controls.hold("content.update");
    await type("Title (English)", title);
    await press("Save changes");
    // The connection breaks off, so nobody can look what came of it.
    phone.loses = "all";
    letGo();
    await settle();
    phone.loses = "none";
    expect((await colleague.content.get.query({ id })).titleEn).toBe(title);
  }
  // If "Second" were taken for a colleague's text, the dialog would open and this title would not
  // be stored.
  await type("Title (English)", "Third");
  await press("Save changes");
  expect(await colleague.content.get.query({ id })).toMatchObject({ titleEn: "Third", titleNl: "Van hen" });
});

test("an item that is opened above the list is as it stands by then, not as the list knew it", async () => {
  const server = await startLocalServer();
  const colleague = await server.clientFor(account);
  await openScreen(<AdminContentScreen />, { route: "/admin/content", account, language, server });
  const [{ id, titleNl, ...item }] = await colleague.content.list.query({});
  // Changes the item after the list has been loaded. titleNl stays as it was, because the row is
  // found by it on the next line.
  await colleague.content.update.mutate({ ...item, id, titleNl, published: true, type: "tip", titleEn: "Newer" });
  await press(new RegExp(titleNl!));
  expect(screen.getByLabelText(/^Title \(English/).props.value).toBe("Newer");
  // Changes a different field, so the save also shows that "Newer" isn't overwritten with what the
  // list knew.
  await type(/^Text \(English/, "Added");
  await press("Save changes");
  expect(await colleague.content.get.query({ id })).toMatchObject({ titleEn: "Newer", contentEn: "Added", titleNl });
});

test("a newsletter that can't be read can't be saved or sent; once read, its stored text is sent", async () => {
  const server = await startLocalServer();
  server.controls.fail("newsletter.get", 2);
  await openScreen(<NewsletterEditorScreen />, { route: "/admin/newsletter-editor?id=3", account, language, server });
  // As long as the newsletter hasn't been read there is no send button at all.
  expect(screen.queryByRole("button", { name: "Send" })).toBeNull();

  await press("Try again");
  // Typed but not saved. Sending goes by the stored record, so the Dutch title of the sent
  // newsletter is still the old one.
  await type("Title (Dutch)", "Not saved");
  await press("Send");
  expect(shownAlerts.at(-1)?.title).toBe("Sent");
  const sent = await (await server.clientFor(account)).newsletter.get.query({ id: 3 });
  expect(sent).toMatchObject({ titleNl: "Nog niet af", status: "sent" });
});

test("a text and a question that are taken back don't stay with the server", async () => {
  const server = await startLocalServer();
  const moderator = await server.clientFor(account);
  const letter = { audience: "all", titleNl: "Samen", titleEn: "Together" } as const;
  // Starts with an English title and one question, so that there is something to take back.
  await moderator.newsletter.create.mutate({ ...letter, interactiveElements: [{ type: "reflection", prompt: "?" }] });
  const [{ id }] = await moderator.newsletter.list.query();
  await openScreen(<NewsletterEditorScreen />, {
    route: `/admin/newsletter-editor?id=${id}`,
    account,
    language,
    server,
  });
  // The empty text has to be sent as a change. If empty fields were left out of the update,
  // "Together" would remain on the server.
  await type("Title (English)", "");
  // This button removes the question, not the newsletter, which is read back at the end.
  await press("Delete");
  await press("Save changes");
  expect(await moderator.newsletter.get.query({ id })).toMatchObject({ titleEn: "", interactiveElements: [] });
});

test("a deletion asks first", async () => {
  const server = await startLocalServer();
  const moderator = await server.clientFor(account);
  // Splits off the first item, which is the one to delete. After Cancel the list still has one
  // more than the others; after Delete it equals them, so nothing else has gone.
  const [{ id }, ...others] = await moderator.content.list.query({});
  await openScreen(<ContentEditorScreen />, { route: `/admin/content-editor?id=${id}`, account, language, server });
  await press("Delete");
  await answerAlert("Cancel");
  expect(await moderator.content.list.query({})).toHaveLength(others.length + 1);
  await press("Delete");
  await answerAlert("Delete");
  expect(await moderator.content.list.query({})).toEqual(others);
});
