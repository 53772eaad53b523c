import type { inferRouterOutputs } from "@trpc/server";
import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { useBusy } from "@/lib/async/use-jobs";
import { numberOf } from "@/lib/child-mode/parameters";
import { ageGroupOf } from "@/lib/children/age";
import { childProfileNumber } from "@/lib/children/child";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { refusalText } from "@/lib/server/refusal-text";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { showAlert } from "@/platform/alert";
import type { AppRouter } from "@/server/router";

export type MonitoredAccount = inferRouterOutputs<AppRouter>["childAccount"]["list"][number];

const accountsWithoutChild = (accounts: MonitoredAccount[], children: Child[]) => {
  const numbers = children.map(childProfileNumber);
  return accounts.filter(({ childProfileId }) => !numbers.includes(childProfileId));
};

/** The account of the child that the screen is about: found by the child's number, or made by a parent. */
export function useMonitoredAccount() {
  const { t, language } = useI18n();
  const { tx } = useTexts();
  const params =
    useLocalSearchParams<
      Partial<Record<"childAccountId" | "childId" | "childName" | "childAge" | "childGender", string>>
    >();
  const named = numberOf(params.childAccountId);
  const { error } = trpc.childAccount.getAccount.useQuery(
    { childAccountId: named },
    { ...useLive(), enabled: named > 0 },
  );
  // An account goes with its child, and a link to it may be older.
  const given = error?.data?.code === "NOT_FOUND" ? 0 : named;
  const childProfileId = numberOf(params.childId);
  const isSearched = given === 0 && childProfileId > 0;
  const accounts = trpc.childAccount.list.useQuery(undefined, { ...useLive(), enabled: isSearched });
  const { mutateAsync } = trpc.childAccount.create.useMutation();
  const { busy, run } = useBusy();

  const { state, updateChild } = useAppState();
  const child = state.children.find((each) => childProfileNumber(each) === childProfileId);
  const [taken, setTaken] = useState(0);
  const idIn = (list: typeof accounts.data) => list?.find((account) => account.childProfileId === childProfileId)?.id;

  /** The child keeps it here under whatever number the account has. */
  function take({ id, childProfileId: profileNumber }: MonitoredAccount) {
    if (child) updateChild(child.id, { profileNumber });
    setTaken(id);
  }

  async function createOnce() {
    // Without this list a second account could be made for the same child.
    const known = await accounts.refetch({ throwOnError: true });
    if (idIn(known.data)) return;
    const gender = params.childGender === "meisje" ? "female" : "male";
    await mutateAsync({ childProfileId, ageGroup: ageGroupOf(Number(params.childAge)), gender, language });
    await accounts.refetch();
  }

  async function create() {
    try {
      await createOnce();
    } catch (error) {
      showAlert(
        tx("Aanmaken mislukt", "Could not create account", "تعذّر إنشاء الحساب"),
        refusalText(error) ??
          tx(
            "De server is niet bereikbaar. Probeer het later opnieuw.",
            "The server can't be reached. Please try again later.",
            "تعذّر الوصول إلى الخادم. حاول مرة أخرى لاحقًا.",
          ),
      );
    }
  }

  return {
    childAccountId: given || taken || (isSearched ? (idIn(accounts.data) ?? 0) : 0),
    childName: params.childName || t("monitor.child"),
    /** Until it has come, nobody knows whether there is an account. */
    reading: accounts,
    /** Absent where it isn't known for whom. */
    create: childProfileId > 0 ? () => run(create) : undefined,
    /** Accounts that may be this child's: the number of a child changes when a service forgets what it was. */
    strays: child ? accountsWithoutChild(accounts.data ?? [], state.children) : [],
    take,
    isCreating: busy,
  };
}
