import type { Account, Records, Role, Session } from "./records";
import { refusalFor } from "./refusal";
import { actingRole, CONSOLE_ROLES, rolesOf } from "./roles";

const notForYou = (account: Account) =>
  refusalFor(
    account,
    [
      "U hebt hiervoor geen rechten. Log uit en weer in als u die pas hebt gekregen.",
      "You aren't allowed to do this. If you have just been given the right, sign out and in again.",
      "ليس لديك صلاحية لهذا. إن مُنحت الصلاحية للتو، فسجّل الخروج ثم الدخول.",
    ],
    403,
  );

/** Only an owner gives them, takes them, or deletes who holds one. */
const OWNERS_TO_GIVE = ["admin", "super_admin"];

type Caller = { records: Records; account: Account; session?: Session };

/** As what somebody works in the console now. Whoever has lost the right since the call came in is refused. */
export function consoleRole({ records, account, session }: Caller): Role {
  const role = records.accounts.includes(account) ? actingRole(account, session) : "user";
  if (!CONSOLE_ROLES.includes(role)) throw notForYou(account);
  return role;
}

/** Refuses a change of somebody's roles that isn't the caller's to make; a deletion leaves them none. */
export function checkRoles(records: Records, caller: Account, role: Role, target: Account, next: string[]) {
  const before = rolesOf(target);
  const isTouched = OWNERS_TO_GIVE.some((name) => before.includes(name) !== next.includes(name));
  if (isTouched && role !== "super_admin") throw notForYou(caller);
  if (!next.includes("super_admin")) keepLastOwner(records, caller, target);
}

/** Without an owner nobody could ever become one again. */
export function keepLastOwner({ accounts }: Records, caller: Account, leaving: Account) {
  const owners = accounts.filter((account) => rolesOf(account).includes("super_admin"));
  if (owners.length > 1 || !owners.includes(leaving)) return;
  throw refusalFor(
    caller,
    [
      "Dit is de laatste eigenaar. Maak eerst iemand anders eigenaar.",
      "This is the last owner. Make somebody else an owner first.",
      "هذا آخر مالك. اجعل شخصًا آخر مالكًا أولًا.",
    ],
    403,
  );
}
