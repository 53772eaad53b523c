/*
 * Fills in the form for a child as several parents would, and checks the saved record and the
 * alerts. Some of the tests add a child; the others open an existing one by its id in the route,
 * after saving a prepared profile on a local server. They centre on who is entered as the other
 * parent: chosen, typed, asked for, or left open.
 */
import { screen } from "@testing-library/react-native";
import { act } from "react";
import { childIdFrom } from "@/lib/app-state/child-id";
import { shownAlerts } from "@/platform/alert.web";
import AddChildScreen from "@/screens/add-child";
import { startLocalServer } from "@/server/testing";
import { answerAlert, choose, openScreen, press, returnToApp, type } from "@/tests/screen";

/**
 * A function, because the list grows during a test and the last alert has to be looked up at the
 * moment of asking.
 */
const lastAlert = () => shownAlerts[shownAlerts.length - 1];

test("a husband of two wives names the mother of his daughter; a second entry of her is refused", async () => {
  const phone = await openScreen(<AddChildScreen />, { account: "husband@veltari.test", route: "/add-child" });
  const before = phone.record().children.length;
  await type(/^Naam van het kind/, "Noor/Nour #2");
  await choose("Meisje");
  await press("Kind toevoegen");
  expect(lastAlert()).toMatchObject({ title: "Kies de moeder" });
  expect(phone.record().children).toHaveLength(before);

  await choose("Nadia Farouki");
  await type(/^BSN/, " K9999-20200101 ");
  await press("Kind toevoegen");
  await answerAlert("Ja, verzoek versturen");
  // The child is there even though the code leads to nobody, and the server's words say so.
  expect(lastAlert().message).toMatch(/toegevoegd.*Er is geen kind met deze code/s);
  // The length from before is the index of the new child. Both parents' ids are taken out, since
  // it is enough here that they are numbers.
  const { motherId, fatherId, ...added } = phone.record().children[before];
  // No date was picked, so the id is built from the name and an empty date.
  expect(added).toMatchObject({ id: childIdFrom("Noor/Nour #2", ""), gender: "meisje", profileCompleted: false });
  expect([motherId, fatherId]).toEqual([expect.any(Number), expect.any(Number)]);

  // The same entry is still in the form, gives the same id and is refused.
  await press("Kind toevoegen");
  expect(lastAlert()).toMatchObject({ title: "Al toegevoegd" });
  expect(phone.record().children).toHaveLength(before + 1);
});

test("a husband who saves before his wives are known is asked for the mother all the same", async () => {
  const server = await startLocalServer();
  // Keeps the list of wives away until the returned function is called. The save is pressed once,
  // before that; the alert comes afterwards without another press, so the save waits for the list
  // instead of adding a child without a mother.
  const comeAtLast = server.controls.hold("links.coParents");
  const phone = await openScreen(<AddChildScreen />, { server, account: "husband@veltari.test", route: "/add-child" });
  const before = phone.record().children.length;
  await type(/^Naam van het kind/, "Idris");
  await press("Kind toevoegen");
  expect(phone.record().children).toHaveLength(before);
  comeAtLast();
  await returnToApp();
  expect(lastAlert()).toMatchObject({ title: "Kies de moeder" });
  expect(phone.record().children).toHaveLength(before);
});

test("a mother names a father without an account, and takes that back", async () => {
  const phone = await openScreen(<AddChildScreen />, { account: "mother@veltari.test", route: "/add-child" });
  await type(/^Naam van het kind/, "Idris");
  await press("Iemand anders?");
  await type("Naam van de vader", "Khalid");
  await press("Klaar");
  screen.getByText("Khalid");
  await press("Iemand anders?");
  await choose("Yassin Haddad");
  await press("Toch de hierboven getoonde vader");
  expect(screen.queryByText("Khalid")).toBeNull();
  screen.getByText("Yassin Haddad");
  await press("Kind toevoegen");
  const idris = phone.record().children.find(({ name }) => name === "Idris");
  expect(idris).toMatchObject({ fatherId: expect.any(Number) });
  // This passes when the property is missing as well as when it has another value.
  expect(idris).not.toHaveProperty("externalFatherName", "Khalid");
});

test("a corrected name makes a former husband nobody's father; whom his wife of once types is", async () => {
  const server = await startLocalServer();
  const account = "former.wife@veltari.test";
  const mother = await server.clientFor(account);
  const profileData = (await mother.profile.get.query())!;
  const [son] = profileData.children;
  // Stored without a father, and correcting the name must not fill one in.
  const unnamed = { ...son, id: "idris_20180101", name: "Idris", birthDate: "2018-01-01", fatherId: undefined };
  await mother.profile.save.mutate({ profileData: { ...profileData, children: [son, unnamed] } });
  const phone = await openScreen(<AddChildScreen />, { server, account, route: `/add-child?childId=${unnamed.id}` });
  await type(/^Naam van het kind/, "Idries");
  await press("Wijzigingen opslaan");
  expect(phone.record().children[1]).toMatchObject({ name: "Idries" });
  expect(phone.record().children[1].fatherId).toBeUndefined();
  await type("Naam van de vader", "Khalid");
  await press("Klaar");
  screen.getByText("Khalid");
});

test("a stepfather who corrects a name changes that alone, and isn't the father for it", async () => {
  const account = "father@veltari.test";
  const server = await startLocalServer();
  const stepfather = await server.clientFor(account);
  const profileData = (await stepfather.profile.get.query())!;
  // Entered under another parent's name and without a father, so nothing in it points to the man
  // who opens it.
  const child = { ...profileData.children[0], name: "Sarra", birthDate: "", parentId: "Samira", fatherId: undefined };
  await stepfather.profile.save.mutate({ profileData: { ...profileData, children: [child] } });
  const phone = await openScreen(<AddChildScreen />, { server, account, route: `/add-child?childId=${child.id}` });
  await type(/^Naam van het kind/, "Sara");
  // Meanwhile its mother enters the rest on the tablet.
  await act(() => phone.actions.updateChild(child.id, { birthDate: "2017-02-03", gender: "meisje" }));
  await press("Wijzigingen opslaan");
  const [saved] = phone.record().children;
  // The form was opened with an empty date; writing back the whole entry would wipe out the date
  // that came in meanwhile, so the changed name alone may be saved.
  expect(saved).toMatchObject({ name: "Sara", birthDate: "2017-02-03", gender: "meisje", profileCompleted: true });
  expect(saved.fatherId).toBeUndefined();
});
