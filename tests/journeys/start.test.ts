import { openPhone, startApp } from "./support";

/** Characters of code. An empty app runs 1.1 million; the first picture of this one needed 1.08 when the limit was set. */
const LIMIT = 1_250_000;

/** Bytes of code that the page fetches for it, much of it for later. They were 3.8 million when the limit was set. */
const FETCHED_LIMIT = 4_500_000;

type Module = { size: number; code: string };

test("little runs before the first picture: texts, tables and unopened screens wait until they are used", async () => {
  const page = await openPhone(await startApp());
  await page.addInitScript(() => {
    const ran: Module[] = [];
    let define: (factory: object, id: number, needs: number[]) => void;
    // The bundle defines every module with this function, and runs its factory when the module is first used.
    Object.defineProperty(window, "__d", {
      set: (given) => {
        define = given;
      },
      get: () => (factory: (...given: unknown[]) => void, id: number, needs: number[]) =>
        define(
          (...given: unknown[]) => {
            const code = String(factory);
            ran.push({ size: code.length, code: code.slice(0, 400) });
            factory(...given);
          },
          id,
          needs,
        ),
    });
    // The screens follow beneath the splash as soon as it stands.
    new MutationObserver((_changes, observer) => {
      if (!document.querySelector("[data-testid=splash]")) return;
      observer.disconnect();
      Object.assign(window, { ran: [...ran] });
    }).observe(document, { childList: true, subtree: true });
  });
  await page.reload();
  await page.getByTestId("splash").waitFor();

  const fetched: number = await page.evaluate(
    "performance.getEntriesByType('resource').reduce((sum, { name, decodedBodySize }) => sum + (/[.]js$/.test(name) ? decodedBodySize : 0), 0)",
  );
  expect(fetched).toBeLessThan(FETCHED_LIMIT);

  const ran: Module[] = await page.evaluate("ran");
  const size = ran.reduce((sum, module) => sum + module.size, 0);
  const largest = ran.sort((one, other) => other.size - one.size).slice(0, 10);
  expect(size > LIMIT ? { size, largest } : "light").toBe("light");
  expect(size).toBeGreaterThan(LIMIT / 4);
});

test("a screen that can't be fetched says so, and comes when it is asked for again", async () => {
  const page = await openPhone(await startApp(), "/", { account: "father@veltari.test", language: "en" });
  await page.context().setOffline(true);
  await page.getByRole("tab", { name: "Prayer Times" }).click();
  // The home tab beneath may say the same of what it was still waiting for.
  await page.getByText("This could not be loaded.").filter({ visible: true }).waitFor();
  await page.context().setOffline(false);
  await page.getByRole("button", { name: "Try again" }).click();
  await page.getByRole("button", { name: "Go to Settings" }).waitFor();
});
