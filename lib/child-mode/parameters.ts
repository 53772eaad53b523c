import { useLocalSearchParams } from "expo-router";

/** Who is in the child mode: nothing but what its screens hand on to each other. */
export type ChildModeParameters = { accountId: string; ageGroup: string; gender: string };

/** The number that a route's text stands for; 0 for none. */
export const numberOf = (text: string | undefined) => (/^\d+$/.test(text ?? "") ? Number(text) : 0);

export function useChildMode() {
  const given = useLocalSearchParams<Partial<ChildModeParameters>>();
  const parameters: ChildModeParameters = {
    accountId: given.accountId || "0",
    ageGroup: given.ageGroup || "12-14",
    gender: given.gender || "male",
  };
  return { ...parameters, parameters, childAccountId: numberOf(given.accountId) };
}
