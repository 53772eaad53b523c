import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { setUserInfo } from "@/lib/session/session-store";
import { getItem, setItem } from "@/platform/store";
import { AppProvider, useAppState } from "./app-provider";
import { aChild, aFamily } from "./testing";

jest.mock("@/lib/server/requests", () => ({ authedFetch: () => Promise.reject(new Error("offline")) }));

// The pushes that are planned have no end to wait for.
jest.useFakeTimers();

function Children() {
  const { state, loading, addChild } = useAppState();
  if (loading) return null;
  return <Text onPress={() => addChild(aChild("Bilal"))}>{state.children.map(({ name }) => name).join(" ")}</Text>;
}

test("screens see the signed-in account's record, and what they change in it is stored", async () => {
  await setUserInfo({ id: 7, openId: "seven", name: null, email: null, loginMethod: null, lastSignedIn: "" });
  await setItem("tovrendel_app_state_7", JSON.stringify(aFamily("Adam")));
  render(
    <AppProvider>
      <Children />
    </AppProvider>,
  );
  await act(async () => {
    fireEvent.press(await screen.findByText("Adam"));
  });
  expect(await screen.findByText("Adam Bilal")).toBeTruthy();
  expect(JSON.parse((await getItem("tovrendel_app_state_7"))!).children).toHaveLength(2);
});

test("a screen outside the provider is a mistake", () => {
  expect(() => render(<Children />)).toThrow("useAppState must be used within AppProvider");
});
