/*
 * Checks ways through the app that don't start at a link on the page: the phone's back button and
 * the redirect to the confirmation of an address. Frame and Calls draw nothing and just run the
 * hook in question inside the opened app. The tests act through changing, which waits until the
 * app has settled, and then read the route. The last two count the codes mailed for the
 * confirmation screen.
 */
import { act, screen } from "@testing-library/react-native";
import { type Href, router } from "expo-router";
import { useEffect, useState } from "react";
import { useEmailRedirect } from "@/lib/gate/use-email-redirect";
import { useBackButton } from "@/lib/navigation/use-back-button";
import { onBackButton } from "@/platform/back-button";
import { pressBackButton } from "@/platform/back-button.web";
import VerifyEmailScreen from "@/screens/verify-email";
import { startLocalServer } from "@/server/testing";
import { openScreen, press, settle } from "@/tests/screen";

function Frame() {
  useBackButton();
  return null;
}

/**
 * Calls puts its handler here, so that a test can report an error from outside React. Before that
 * component is mounted it does nothing.
 */
let fail = (_error: unknown) => {};
function Calls() {
  const redirect = useEmailRedirect();
  // The query client keeps the handler of the first drawing.
  const [handler] = useState(() => redirect);
  useEffect(() => {
    fail = handler;
  }, [handler]);
  return null;
}

const changing = async (change: () => void) => {
  act(change);
  await settle();
};
const goTo = (route: Href) => changing(() => router.push(route));

describe("the phone's back button", () => {
  /** Whether the app has taken it; else the phone leaves the app. */
  async function goBack() {
    let isTaken = false;
    await changing(() => {
      isTaken = pressBackButton();
    });
    return isTaken;
  }

  test("leads from a tab home, from a screen above the tabs back to them, and from home out of the app", async () => {
    const phone = await openScreen(<Frame />);
    expect(await goBack()).toBe(false);
    await goTo("/settings");
    // Opened on top of the settings tab, so the first press uncovers that tab and the second leads
    // home.
    await goTo("/qibla");
    expect([await goBack(), phone.route()]).toEqual([true, "/settings"]);
    expect([await goBack(), phone.route()]).toEqual([true, "/"]);
  });

  test("leaves the app where nothing lies beneath", async () => {
    await openScreen(<Frame />, { route: "/login", account: null });
    expect(await goBack()).toBe(false);
  });

  test("goes the screen's own way first, also when that screen opened at the same moment as its route", async () => {
    const phone = await openScreen(<Frame />);
    // Claims the press before the route opens. That the route stays shows that the general way
    // back wasn't taken as well.
    const stop = onBackButton(() => true);
    await goTo("/onboarding");
    expect([await goBack(), phone.route()]).toEqual([true, "/onboarding"]);
    stop();
  });
});

test("the confirmation of the address opens once, however many calls ask for it, and again after it was left", async () => {
  const phone = await openScreen(<Calls />);
  const unverified = { message: "email_not_verified" };
  await changing(() => fail({ message: "other" }));
  expect(phone.route()).toBe("/");
  await changing(() => {
    fail(unverified);
    fail(unverified);
  });
  await changing(() => fail(unverified));
  expect(phone.route()).toBe("/verify-email");
  // Three calls have asked for the screen by now, yet one step back leads home: it was opened
  // once.
  await changing(() => router.back());
  expect(phone.route()).toBe("/");
  await changing(() => fail(unverified));
  expect(phone.route()).toBe("/verify-email");
});

test("whoever is led there has a code mailed, and no second one within a minute; nothing says so before", async () => {
  const server = await startLocalServer();
  const open = () => openScreen(<VerifyEmailScreen />, { server, account: "unverified@veltari.test", language: "en" });
  const told = () => screen.queryByText("We sent a code to unverified@veltari.test") !== null;
  server.controls.fail("/auth/send-verification");
  await open();
  expect(told()).toBe(false);
  await press("Resend code");
  expect(told()).toBe(true);
  // The second opening, on the same server, says that a code was sent, while the count stays at
  // the one that the button had mailed.
  await open();
  expect([told(), server.controls.mailedCodes.length]).toEqual([true, 1]);
});

test("a registration has had the code mailed already", async () => {
  const { server } = await openScreen(<VerifyEmailScreen />, { route: "/verify-email?email=nour%40example.com" });
  expect(server.controls.mailedCodes).toEqual([]);
});
