import type { Child } from "@/lib/app-state/types";
import { useTexts } from "@/lib/i18n/use-texts";
import { childDisplayName } from "./child";

/** The names of children who stand side by side: two of one name are told apart by their years of birth. */
export function useNameAmong(children: readonly Child[]) {
  const { tx, dig, language } = useTexts();
  return ({ name, birthDate }: Child) => {
    const shown = childDisplayName(name, language);
    if (children.filter((other) => other.name === name).length === 1) return shown;
    const year = dig(birthDate.slice(0, 4));
    return `${shown} (${year || tx("geen geboortedatum", "no birthdate", "لا يوجد تاريخ ميلاد")})`;
  };
}
