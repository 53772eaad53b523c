import { useAppState } from "@/lib/app-state/app-provider";
import { childIdFrom } from "@/lib/app-state/child-id";
import { isEnteredBy } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { childDisplayName } from "./child";

const yearOf = ({ birthDate }: Child) => birthDate.slice(0, 4);

/**
 * The names of children who stand side by side: two of one name are told apart by their years of birth, or else by the
 * whole date, or by who added them.
 */
export function useNameAmong(children: readonly Child[]) {
  const { tx, dig, language } = useTexts();
  const { parentProfile } = useAppState().state;

  function traitOf(child: Child, namesakes: Child[]) {
    if (!namesakes.some((other) => yearOf(other) === yearOf(child))) {
      return dig(yearOf(child)) || tx("geen geboortedatum", "no birthdate", "لا يوجد تاريخ ميلاد");
    }
    if (child.birthDate) return leftToRight(dig(child.birthDate));
    return isEnteredBy(parentProfile, child)
      ? tx("door u toegevoegd", "added by you", "أضفته أنت")
      : tx(`toegevoegd door ${child.parentId}`, `added by ${child.parentId}`, `أضافه ${child.parentId}`);
  }

  return (child: Child) => {
    const shown = childDisplayName(child.name, language);
    const hasSameName = ({ id, name }: Child) =>
      id !== child.id && childIdFrom(name, "") === childIdFrom(child.name, "");
    const namesakes = children.filter(hasSameName);
    return namesakes.length === 0 ? shown : `${shown} (${traitOf(child, namesakes)})`;
  };
}
