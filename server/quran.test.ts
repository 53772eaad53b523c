import { linesOfPage } from "./groups/quran/lines";
import { morphologyOf } from "./groups/quran/morphology";
import { allVerses, versesOfPage } from "./groups/quran/verses";
import { startLocalServer, stopServers } from "./testing";

afterEach(stopServers);

test("the pages hold the whole Quran in its order, on fifteen lines with room where a surah begins", () => {
  const keys: string[] = [];
  for (let page = 1; page <= 604; page++) {
    let last = 0;
    for (const [verse, lines] of linesOfPage(versesOfPage(page))) {
      keys.push(verse);
      const room = !verse.endsWith(":1") ? 0 : ["1:1", "4:1", "9:1"].includes(verse) ? 1 : 2;
      const steps = lines.map((line, place) => line - (lines[place - 1] ?? last));
      if (room) expect(`${verse} ${steps[0]}`).toBe(`${verse} ${room + 1}`);
      else expect(steps[0]).toBeLessThanOrEqual(1);
      expect(Math.max(...steps.slice(1), 0)).toBeLessThanOrEqual(1);
      last = lines[lines.length - 1];
    }
    expect(last).toBe(page > 2 ? 15 : 8);
  }
  expect(keys).toHaveLength(6236);
  expect(keys).toEqual(allVerses().map(({ key }) => key));
});

test("a page document, which comes from nowhere, may load its font", async () => {
  const { fetch } = await startLocalServer();
  const font = await fetch("http://localhost/fonts/quran/hafs/v1/woff2/p604.woff2", { headers: { origin: "null" } });
  expect(font.status).toBe(200);
  expect(font.headers.get("access-control-allow-origin")).toBe("*");
});

test("the grammar of a surah has every word of it, letter by letter", () => {
  for (const surah of [1, 112]) {
    const words = allVerses()
      .filter((verse) => verse.surah === surah)
      .flatMap(({ numberInSurah, text }) =>
        text.split(" ").map((word, place) => [`${numberInSurah}:${place + 1}`, word.normalize()]),
      );
    const analysed = Object.entries(morphologyOf(surah)!).map(([key, segments]) => [
      key,
      segments
        .map(([form]) => form)
        .join("")
        .normalize(),
    ]);
    expect(analysed).toEqual(words);
  }
});

test("guidance is for those who are signed in", async () => {
  const server = await startLocalServer();
  const question = { verseKey: "2:255", text: "", language: "en" };
  expect((await server.post("/api/quran/hidayat", question)).status).toBe(401);
  const Authorization = `Bearer ${await server.signIn("mother@veltari.test")}`;
  const { status, body } = await server.post("/api/quran/hidayat", question, { Authorization });
  expect([status, body]).toEqual([200, { hidayat: expect.stringMatching(/^★ /) }]);
});
