/*
 * Tries the test tools themselves: two small components draw the clock and one server query, and
 * the tests move the date, the server and the network, then read the text.
 */
import { screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { useNow } from "@/lib/calendar/use-now";
import { trpc } from "@/lib/server/trpc";
import { startLocalServer } from "@/server/testing";
import { openScreen, press, returnToApp, settle } from "./screen";

const Clock = () => <Text>{String(useNow())}</Text>;

function Unread() {
  // A failed refetch keeps the earlier data, so the error has to be looked at first.
  const { data, error, refetch } = trpc.messages.totalUnread.useQuery();
  return (
    <Text accessibilityRole="button" aria-label="Again" onPress={() => refetch()}>
      {error ? "Failed" : (data ?? "Waiting")}
    </Text>
  );
}

test("the moment is the test's, and moves on while the user is away", async () => {
  await openScreen(<Clock />, { at: "2026-03-05T12:00" });
  screen.getByText(/^Thu Mar 05 2026 12:00/);
  await returnToApp("2026-03-06T07:30");
  screen.getByText(/^Fri Mar 06 2026 07:30/);
});

test("a server can fail, be late and be out of reach", async () => {
  const server = await startLocalServer();
  // The first load and its retry use up both failures; the press below gets through.
  server.controls.fail("messages.totalUnread", 2);
  const phone = await openScreen(<Unread />, { server });
  screen.getByText("Failed");

  // Held requests don't count as busy, so `press` returns while this one still waits.
  const answer = server.controls.hold("messages.totalUnread");
  await press("Again");
  screen.getByText("Waiting");
  answer();
  await settle();
  screen.getByText("1");

  phone.offline = true;
  await press("Again");
  screen.getByText("Failed");
});
