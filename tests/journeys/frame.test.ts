/*
 * These journeys test what surrounds the screens: the tabs, starting without an answer from the
 * server, a screen that crashes, and taps that come too fast. The last one sends its own touches
 * through the browser's debugging protocol, because it depends on where and when each tap lands.
 * Its places are measured in the visible part of the page, so they hold only until something
 * scrolls.
 */
import type { Locator } from "playwright-core";
import { restartApp } from "@/tests/phone";
import { openPhone, startApp } from "./support";

const RABAT = { country: "Marokko", city: "Rabat", lat: 34.0209, lng: -6.8416, tz: "Africa/Casablanca" };
const stored = { "@prayer_location": JSON.stringify(RABAT) };

test("in Arabic the tabs run from the right, and stay in reach on the screens above them", async () => {
  const page = await openPhone(await startApp(), "/weather", {
    account: "father.ar@veltari.test",
    language: "ar",
    stored,
  });
  await page.getByRole("tab", { name: "العائلة" }).click();
  await page.waitForURL("**/family");
  await page.getByRole("tab", { name: "العائلة", selected: true }).waitFor();
  await page.getByRole("tab", { name: "شبكتي, رسائل جديدة: ١" }).waitFor();

  const tabs = page.getByRole("tab");
  // Read in document order, the tabs must lie ever further to the left. The copy is needed because
  // sort changes the list it is given.
  const places = await tabs.evaluateAll((all) => all.map((tab) => tab.getBoundingClientRect().x));
  expect(places).toEqual([...places].sort((one, other) => other - one));
  // The screen above the tabs is closed: another copy of the tabs would lie on top of it.
  expect(await page.locator("[role=tab]").count()).toBe(7);

  // A phone held sideways has its own bars beside them.
  const phone = await page.context().newCDPSession(page);
  await phone.send("Emulation.setSafeAreaInsetsOverride", { insets: { left: 20, right: 30 } });
  // The page takes over the new insets in its own time, so this asks again until each tab keeps
  // clear of 20 pixels on the left and 30 on the right.
  await page.waitForFunction(() =>
    [...document.querySelectorAll("[role=tab]")].every((tab) => {
      const { left, right } = tab.getBoundingClientRect();
      return left >= 20 && right <= innerWidth - 30;
    }),
  );
});

test("while the server is silent a father reaches his tabs and finds what he entered", async () => {
  const page = await openPhone(await startApp());
  // The handler neither answers nor aborts, so requests stay open. That differs from a lost
  // connection, where the app would at least get an error.
  await page.route("**/api/**", () => {});
  await restartApp(page);
  await page.getByRole("tablist").waitFor();
  await page.goto(new URL("/onboarding/parent-profile", page.url()).href);
  await page.getByText(/^Voltooid!/).waitFor();
});

test("a crash in one screen leaves the others as they are", async () => {
  const page = await openPhone(await startApp(), "/", { language: "en", stored });
  // The change lives in this page only, and a reload would undo it; that is why the tabs are
  // reached by clicks.
  await page.evaluate(() => {
    const { map } = Array.prototype;
    // Only the tab of the adhkar goes through groups of sections when it opens.
    Array.prototype.map = function (...how: unknown[]) {
      // An empty list has no first item, hence the question mark; all other lists go on to the
      // real map.
      if (this[0]?.sections) throw new Error("no adhkar");
      return Reflect.apply(map, this, how);
    };
  });
  await page.getByRole("tab", { name: "My Dhikr" }).click();
  await page.getByText("This could not be loaded.").waitFor();
  await page.getByRole("tab", { name: "Weekly" }).click();
  await page.getByRole("heading", { name: "Weekly" }).waitFor();
});

test("a hurried finger answers no question that has come under it, and a stepper takes each tap", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/settings", { language: "en", stored });
  const middleOf = async (control: Locator) => {
    const { x, y, width, height } = (await control.boundingBox())!;
    return { x: x + width / 2, y: y + height / 2 };
  };
  const touch = await page.context().newCDPSession(page);
  /** At the finger's own pace, however busy the machine is. */
  const tap = async (place: { x: number; y: number }, times: number, pause: number) => {
    const start = Date.now();
    for (let time = 0; time < times; time++) {
      // The protocol counts in seconds. Three taps with a pause of 260 are stamped 0, 0.26 and
      // 0.52 after the start, even if they are sent later than that.
      const timestamp = (start + time * pause) / 1000;
      await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [place], timestamp });
      await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [], timestamp });
      await page.waitForTimeout(pause);
    }
  };

  const clear = page.getByRole("button", { name: "Clear all data" });
  const yes = page.getByRole("button", { name: "Delete", exact: true });
  await clear.click();
  // The question is opened once just to learn where its Delete button will stand, then cancelled.
  const answer = await middleOf(yes);
  await page.getByRole("button", { name: "Cancel" }).click();
  // The button lies where the answer will stand.
  await page.mouse.move(answer.x, answer.y);
  // Scrolling by the difference brings the button to that height: from 700 to 450, say, takes 250.
  await page.mouse.wheel(0, (await middleOf(clear)).y - answer.y);
  await page.waitForTimeout(300);
  await tap(answer, 3, 260);
  await page.waitForTimeout(500);
  // The first tap opened the question and the others fell on Delete. It must still be there,
  // unanswered.
  expect(await yes.count()).toBe(1);

  await page.goto(`${app.address}/notification-settings`);
  const more = page.getByRole("button", { name: /: more$/ }).first();
  await more.scrollIntoViewIfNeeded();
  // Each tap counts for one minute, so two quick ones lead from 5 to 7; taps held back as too
  // hurried would leave less.
  await tap(await middleOf(more), 2, 120);
  await page.getByText("7 min").first().waitFor();

  // As on a slow phone, a button comes there long after the tap, and goes later. It notes the taps that it hears.
  const place = await middleOf(more);
  const tapAsIt = async (does: "comes" | "stays" | "goes") => {
    await page.waitForTimeout(600);
    return page.evaluate(
      ({ x, y, does }) => {
        const late = document.querySelector<HTMLElement>("#late") ?? document.createElement("button");
        if (does === "comes") {
          late.id = "late";
          late.onclick = () => late.append("!");
          document.body.append(late);
        }
        if (does === "goes") late.remove();
        const tapped = does === "goes" ? document.elementFromPoint(x, y)! : late;
        const finger = { bubbles: true, detail: 1, pointerType: "touch", clientX: x, clientY: y };
        // The tap waits for a microtask, so observers of the document hear of the change first,
        // but no timer or repaint comes between.
        return Promise.resolve().then(() => {
          for (const type of ["pointerdown", "click"]) tapped.dispatchEvent(new PointerEvent(type, finger));
          return late.textContent;
        });
      },
      { ...place, does },
    );
  };
  // A tap right after the button came must go unheard, while one at least 600 milliseconds later
  // must count. The two calls run in this order, on the same button.
  expect([await tapAsIt("comes"), await tapAsIt("stays")]).toEqual(["", "!"]);
  await tapAsIt("goes");
  await page.waitForTimeout(600);
  // The tap sent as the button went must not have reached the stepper, so it still stands at 7
  // until the real tap below.
  await page.getByText("7 min").first().waitFor();
  await tap(place, 1, 0);
  await page.getByText("8 min").first().waitFor();

  // Whoever scrolls on right after a tap isn't held up.
  const setting = page.getByRole("switch").first();
  await setting.click();
  const { y } = await middleOf(setting);
  await page.mouse.wheel(0, 50);
  await page.waitForTimeout(300);
  expect((await middleOf(setting)).y).toBe(y - 50);

  // What a tap opens isn't closed by the second one beside it.
  await page.goto(`${app.address}/family`);
  const code = page.getByRole("button", { name: "My QR code" });
  // This brings the middle of the button to 140 pixels from the top.
  await page.mouse.wheel(0, (await middleOf(code)).y - 140);
  await page.waitForTimeout(300);
  await tap(await middleOf(code), 2, 120);
  await page.waitForTimeout(500);
  expect(await page.getByRole("dialog").count()).toBe(1);
});
