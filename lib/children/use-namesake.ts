import { useAppState } from "@/lib/app-state/app-provider";
import { isSameChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { showAlert } from "@/platform/alert";
import { childDisplayName, childProfileNumber } from "./child";
import type { Correction } from "./correct-child";
import { SAME_NAME_AND_DATE } from "./problems";

type Wanted = Correction & Partial<Pick<Child, "motherId" | "fatherId" | "externalFatherName">>;

/**
 * Two parents may each have entered a child, one of them without its birth date or with a mistake. Whoever then gives it
 * the name and date of the other entry is asked whether the two are one: by the name alone nobody knows, since brothers
 * may share it.
 */
export function useNamesake() {
  const { tx, language } = useTexts();
  const { state, joinChildren, updateChild } = useAppState();
  const confirm = useConfirm();
  const { childAccount } = trpc.useUtils();

  /** The number of the only one of them that has an account: what the child writes there would reach nobody by another. */
  async function numberWithAccount(...entries: Child[]) {
    const accounts = await childAccount.list
      .fetch(undefined, { staleTime: 0 })
      .catch(() => childAccount.list.getData());
    const numbers = entries
      .map(childProfileNumber)
      .filter((number) => accounts?.some((each) => each.childProfileId === number));
    return numbers.length === 1 ? numbers[0] : undefined;
  }

  /**
   * `wanted` is what the form holds. Gives the namesake, by whose id the one child is found; false when it is another,
   * and null without any.
   */
  return async (child: Child, wanted: Wanted): Promise<Child | false | null> => {
    const namesake = state.children.find((other) => other.id !== child.id && isSameChild(other, wanted));
    if (!namesake || !wanted.birthDate) return null;
    const name = childDisplayName(wanted.name, language);
    const gender = wanted.gender || namesake.gender;
    const isGirl = gender === "meisje";
    const isOne = await confirm({
      title: tx(
        "Is dit hetzelfde kind?",
        "Is this the same child?",
        isGirl ? "هل هي الطفلة نفسها؟" : "هل هو الطفل نفسه؟",
      ),
      message: tx(
        `${name} staat al in uw gezin met deze geboortedatum. Alles wat over beide is opgeschreven, komt dan bij elkaar.`,
        `${name} is in your family already, with this date of birth. Everything written about either will then stand together.`,
        `${name} ${isGirl ? "موجودة" : "موجود"} في أسرتك بتاريخ الميلاد هذا. سيُجمع عندئذ كل ما كُتب عن ${isGirl ? "الاثنتين" : "الاثنين"}.`,
      ),
      action: tx("Ja, samenvoegen", "Yes, join them", "نعم، ادمجهما"),
      cancel: tx("Nee, twee kinderen", "No, two children", isGirl ? "لا، طفلتان" : "لا، طفلان"),
    });
    if (!isOne) {
      showAlert(tx(...SAME_NAME_AND_DATE.title), tx(...SAME_NAME_AND_DATE.message));
      return false;
    }
    const profileNumber = await numberWithAccount(namesake, child);
    if (!(await joinChildren(namesake.id, child.id))) return false;
    const { motherId, fatherId, externalFatherName } = wanted;
    await updateChild(namesake.id, {
      gender,
      profileCompleted: gender !== "",
      laterInvullen: false,
      ...(profileNumber && { profileNumber }),
      ...(motherId && { motherId }),
      ...((fatherId || externalFatherName) && { fatherId, externalFatherName }),
    });
    return namesake;
  };
}
