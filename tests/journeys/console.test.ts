/*
 * A moderator's desk and a mother's phone run side by side against one server. What the desk
 * publishes is checked twice: in the pushes that the server sent, and at the end on the mother's
 * own screens. The order matters, because the pushes are told apart by their place in the list:
 * the tip comes first, the message last.
 */
import { openPhone, startApp } from "./support";

/** Longer than what counts as a chapter of its own. */
const chapter = (name: string) => `${name}\n\n${"Een zin over geduld met kinderen. ".repeat(5).trim()}`;

test("what the people behind the service write reaches its users: a tip, a book and a message", async () => {
  const app = await startApp();
  // The email address itself serves as the push token, so that pushesTo can later be asked by
  // address. Both parents must be registered before anything is published.
  const takesPushes = async (email: string) => {
    const Authorization = `Bearer ${await app.signIn(email)}`;
    await app.post("/api/trpc/specialist.registerPushToken", { json: { token: email } }, { Authorization });
  };
  await takesPushes("mother@veltari.test");
  await takesPushes("father@veltari.test");
  const mother = await openPhone(app, "/library", { account: "mother@veltari.test" });
  const desk = await openPhone(app, "/admin/panel", { account: "moderator@veltari.test" });
  const press = (name: string | RegExp) => desk.getByRole("button", { name }).last().click();
  const choose = (name: string) => desk.getByRole("radio", { name, exact: true }).last().click();

  // A draft, published later without its English text.
  await press(/^Inhoud direct toevoegen/);
  await choose("Tip");
  await desk.getByLabel("Titel (Nederlands)").fill("Eén vaste plek voor de schoenen");
  await desk.getByLabel("Titel (Engels)").fill("One place for the shoes");
  // This click takes the tick away, so the tip is saved as a draft and no push may follow.
  await desk.getByRole("checkbox", { name: /Gepubliceerd/ }).click();
  await press("Inhoud toevoegen");
  // Only after the desk has gone back to its panel is the tip saved; an empty list before that
  // would prove nothing.
  await desk.waitForURL("**/admin/panel");
  expect(app.pushesTo("mother@veltari.test")).toEqual([]);
  await desk.goto(`${app.address}/admin`);
  await choose("Content");
  await press(/Eén vaste plek/);
  await desk.getByLabel("Titel (Engels)").fill("");
  await desk.getByRole("checkbox", { name: /niet zichtbaar/ }).click();
  await press("Wijzigingen opslaan");
  await desk.getByText("Gepubliceerd").first().waitFor();
  // The list must hold exactly one push, so neither the draft nor a repeated save may have added
  // another.
  expect(app.pushesTo("mother@veltari.test")).toMatchObject([{ data: { type: "new_content" } }]);

  await desk.goto(`${app.address}/admin/add-book`);
  await desk.getByLabel("Boektitel").fill("Geduld");
  // One blank line parts a title from its text, two part the chapters. Each text has 5 × 34 − 1 =
  // 169 characters, and the library must count three chapters.
  await desk.getByLabel("Boektekst").fill(["Begin", "Midden", "Einde"].map(chapter).join("\n\n\n"));
  await press("Aan bibliotheek toevoegen");
  await desk.getByRole("button", { name: "OK" }).click();

  await desk.goto(`${app.address}/admin/broadcast`);
  await press("Nederland");
  await press("Utrecht");
  await press("Moeders");
  await desk.getByText("De melding bereikt 1 gebruikers").waitFor();
  await desk.getByLabel("Titel").fill("Les");
  await desk.getByLabel("Tekst").fill("Zaterdag om tien uur");
  await press("Verzenden");
  await desk.getByText("Het bericht is bij 1 apparaten aangekomen.").waitFor();
  expect(app.pushesTo("mother@veltari.test").at(-1)).toMatchObject({ title: "Les" });
  // The father has one push after the tip, the book and the message together, so a message to
  // mothers that reached him as well would show here.
  expect(app.pushesTo("father@veltari.test")).toHaveLength(1);

  const { contentId } = app.pushesTo("mother@veltari.test")[0].data;
  await mother.goto(`${app.address}/content/detail/${contentId}`);
  await mother.getByRole("heading", { name: "Eén vaste plek voor de schoenen" }).first().waitFor();
  await mother.goto(`${app.address}/library`);
  await mother.getByRole("button", { name: "Geduld 3 hoofdstukken", exact: true }).click();
  await mother.getByRole("button", { name: /Einde/ }).click();
  await mother
    .getByText(/Een zin over geduld/)
    .last()
    .waitFor();
});
