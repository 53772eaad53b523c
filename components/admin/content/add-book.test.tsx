/*
 * Fills in the form for a new book twice, first with a blank text and then with a real one, and
 * compares what reached the server.
 */
import { shownAlerts } from "@/platform/alert.web";
import AddBookScreen from "@/screens/admin/add-book";
import { startLocalServer } from "@/server/testing";
import { openScreen, press, type } from "@/tests/screen";

test("a book needs a title and a text, and without a theme it gets the usual one", async () => {
  const server = await startLocalServer();
  await openScreen(<AddBookScreen />, {
    route: "/admin/add-book",
    account: "moderator@veltari.test",
    language: "en",
    server,
  });
  // Filters anew at each call, so it covers all requests received so far.
  const sent = () => server.controls.received.filter(({ name }) => name === "admin.addBook");
  await type("Book title", "  الصبر ");
  await type("Category", " ");
  await type("Book text", "\n\n ");
  await press("Add to library");
  expect(shownAlerts.at(-1)?.title).toBe("Notice");
  expect(sent()).toEqual([]);

  // repeat leaves a blank at the end, which trim removes. The expected text loses its outer line
  // breaks but keeps the three between the chapters.
  const chapter = "كلام طويل عن الصبر مع الأطفال. ".repeat(8).trim();
  await type("Book text", `\n${chapter}\n\n\n${chapter}\n`);
  await press("Add to library");
  expect(shownAlerts.at(-1)?.title).toBe("Added");
  expect(sent().map(({ input }) => input)).toEqual([
    { title_ar: "الصبر", category: "الهدايات", text: `${chapter}\n\n\n${chapter}` },
  ]);
});
