import { renderHook, waitFor } from "@testing-library/react-native";
import { safeHttpsUrl, safePhone, useRemoteConfig } from "./remote-config";

test.each([
  [" https://give.example/now ", "https://give.example/now"],
  ["http://give.example", ""],
  ["javascript:alert(1)", ""],
  [5, ""],
  [undefined, ""],
])("%j as a link is %j", (value, expected) => {
  expect(safeHttpsUrl(value)).toBe(expected);
});

test("a phone number keeps its digits", () => {
  expect(safePhone("+31 6-1234 5678")).toBe("31612345678");
});

test("an error is no answer; the first real one serves every later screen", async () => {
  const config = { donateUrl: "https://give.example/", supportWhatsapp: "+31 6" };
  const server = jest.fn().mockResolvedValueOnce(new Response("{}", { status: 503 }));
  server.mockImplementation(async () => new Response(JSON.stringify(config)));
  global.fetch = server;

  const first = renderHook(useRemoteConfig);
  await waitFor(() => expect(server).toHaveBeenCalledTimes(1));
  expect(first.result.current).toEqual({ donateUrl: "", supportWhatsapp: "" });

  const second = renderHook(useRemoteConfig);
  await waitFor(() => expect(second.result.current).toEqual({ ...config, supportWhatsapp: "316" }));
  expect(renderHook(useRemoteConfig).result.current.donateUrl).toBe(config.donateUrl);
  expect(server).toHaveBeenCalledTimes(2);
});
