import { setSecret } from "@/platform/secure-store";
import { getSessionRole, getUserInfo, setSessionToken, USER_INFO_KEY } from "./session-store";

const payload = (text: string) => Buffer.from(text).toString("base64url");

describe("the role that a token claims", () => {
  test.each([
    ["an administrator", `x.${payload('{"role":"admin"}')}.y`, "admin"],
    // "??>>" needs both letters in which base64url differs from base64.
    ["letters of base64url", `x.${payload('{"a":"??>>??>>??","role":"admin"}')}`, "admin"],
    ["padding at the end", `x.${payload('{"role":"user"}')}==.y`, "user"],
    ["no role", `x.${payload("{}")}.y`, null],
    ["no payload", "opaque", null],
    ["a payload that isn't JSON", `x.${payload("role")}.y`, null],
  ])("%s", async (_why, token, expected) => {
    await setSessionToken(token);
    expect(await getSessionRole()).toBe(expected);
  });
});

test("a user record that can't be read counts as none, and no log repeats it", async () => {
  const log = jest.spyOn(console, "error");
  await setSecret(USER_INFO_KEY, "amina@mail.nl");
  expect(await getUserInfo()).toBeNull();
  expect(JSON.stringify(log.mock.calls)).not.toContain("amina");
});
