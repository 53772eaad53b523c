import type { Account } from "./records";
import { actingRole, factorOf, setRoles } from "./roles";

test("whoever joins the team gets a second factor and the right at the next sign-in; a right that is taken ends at once", () => {
  const account = { id: 1, role: "user" } as Account;
  const before = { id: "1", accountId: 1, expiresAt: "", role: account.role };
  setRoles(account, ["teacher", "moderator", "parent"]);
  expect([account.role, factorOf(account), actingRole(account, before)]).toEqual(["moderator", "email", "user"]);

  const after = { ...before, role: account.role };
  expect(actingRole(account, after)).toBe("moderator");
  setRoles(account, ["parent"]);
  expect([account.role, factorOf(account), actingRole(account, after)]).toEqual(["parent", undefined, "user"]);
});
