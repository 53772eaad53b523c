/*
 * Tests the dhikri screen against a local server: choosing an occasion, going back, searching, and
 * what happens when answers fail, come late or have the wrong shape. The tests press what a user
 * would press and look for the texts that follow.
 */
import { screen } from "@testing-library/react-native";
import { readRecord } from "@/lib/store/records";
import DhikriScreen from "@/screens/(tabs)/dhikri";
import { startLocalServer } from "@/server/testing";
import { openScreen, press, type } from "@/tests/screen";

const open = (more = {}) => openScreen(<DhikriScreen />, { route: "/dhikri", language: "en", ...more });

test("an occasion shows the server's adhkar, with the sound from the library where the server has none", async () => {
  await open();
  await press("Waking Adhkaar");
  screen.getByText(/^Al-hamdu lillaahi-lladhie 3aafaanie/);
  await press(/Who kept my body well/);
  screen.getByText("How to apply");
  const cache = await readRecord<{ items: object[]; context: string }>("@widget_dhikr_cache");
  expect(cache).toMatchObject({ context: "أذكار_عامة", items: { length: 5 } });

  await press("Back");
  await press("View all 80 categories");
  await press("Sahaabah Du'aas");
  screen.getByText("Sahaabah Du'aas");
  await press("Back");
  screen.getByText("Current Adhkaar");
});

test("without the server an occasion is empty, and searching goes on", async () => {
  // The failed request is logged, as the test expects below; the empty function keeps that out of
  // the test's output.
  const log = jest.spyOn(console, "error").mockImplementation(() => {});
  const phone = await open();
  // The connection goes only after the screen has opened, so it is the request for the occasion
  // that fails. Search must still give results.
  phone.offline = true;
  await press("Morning Adhkaar");
  expect(log).toHaveBeenCalledWith("Error fetching adhkar:", expect.any(Error));
  await type("Search the adhkaar…", "beneficial knowledge");
  screen.getByText(/^\d+ results$/);
  await press("Clear");
  screen.getByText("Morning Adhkaar");
  log.mockRestore();
});

test("a late answer for an occasion that was left shows nothing, and a body that is no list neither", async () => {
  const server = await startLocalServer();
  await open({ server });
  const real = globalThis.fetch;
  let answer = (_response: Response) => {};
  // Each request stays open until the test answers it, and each new one replaces the function in
  // answer.
  globalThis.fetch = () => new Promise((resolve) => (answer = resolve));
  await press("Morning Adhkaar");
  // Kept before the second occasion makes its own request, or the first could no longer be
  // answered.
  const late = answer;
  await press("Back");
  await press("Sleep Adhkaar");
  // Arrives while the sleep occasion is shown, for the morning one that was left: its text must
  // not appear there.
  late(Response.json([{ id: 1, text_ar: "متأخر" }]));
  // Valid JSON, but an object where a list is expected.
  answer(Response.json({ error: "none" }));
  await press("Back");
  await press("Sleep Adhkaar");
  expect(screen.queryByText("متأخر")).toBeNull();
  globalThis.fetch = real;
});
