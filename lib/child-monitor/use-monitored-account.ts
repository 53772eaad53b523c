import { TRPCClientError } from "@trpc/client";
import type { inferRouterOutputs } from "@trpc/server";
import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { useBusy } from "@/lib/async/use-jobs";
import { isEmailNotVerifiedError } from "@/lib/auth/email-verification";
import { numberOf } from "@/lib/child-mode/parameters";
import { ageGroupOf } from "@/lib/children/age";
import { childProfileNumber } from "@/lib/children/child";
import { showToast } from "@/lib/dialogs/toast";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { NOT_SENT } from "@/lib/network/use-link-partner";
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
  const { t, tx, language } = useTexts();
  const params =
    useLocalSearchParams<
      Partial<Record<"childAccountId" | "childId" | "childName" | "childAge" | "childGender", string>>
    >();
  const named = numberOf(params.childAccountId);
  const { data: shown, error } = trpc.childAccount.getAccount.useQuery(
    { childAccountId: named },
    { ...useLive(), enabled: named > 0 },
  );
  // An account goes with its child, and a link to it may be older.
  const given = error?.data?.code === "NOT_FOUND" ? 0 : named;
  const childProfileId = numberOf(params.childId) || (shown?.childProfileId ?? 0);
  const isSearched = given === 0 && childProfileId > 0;
  const accounts = trpc.childAccount.list.useQuery(undefined, { ...useLive(), enabled: isSearched });
  const { mutateAsync } = trpc.childAccount.create.useMutation();
  const { busy, run } = useBusy();

  const { state, updateChild } = useAppState();
  const child = state.children.find((each) => childProfileNumber(each) === childProfileId);
  const isUnknown = child?.gender === "";
  const askParents = useParentsConsent();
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
    const gender = (child?.gender || params.childGender) === "meisje" ? "female" : "male";
    await mutateAsync({ childProfileId, ageGroup: ageGroupOf(Number(params.childAge)), gender, language });
    await accounts.refetch();
  }

  async function create() {
    try {
      await createOnce();
    } catch (error) {
      // The app leads to that by itself.
      if (isEmailNotVerifiedError(error)) return;
      const isRefused = error instanceof TRPCClientError && error.data?.code === "FORBIDDEN";
      if (isRefused && child?.publicId) return askParents(child.publicId);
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
    /** Present while nobody has said whether the child is a boy or a girl, by which its phone speaks to it. */
    setGender: isUnknown ? (gender: Child["gender"]) => updateChild(child.id, { gender }) : undefined,
    /** Absent where it isn't known for whom. */
    create: childProfileId > 0 ? () => run(create) : undefined,
    /** Accounts that may be this child's: the number of a child changes when a service forgets what it was. */
    strays: child ? accountsWithoutChild(accounts.data ?? [], state.children) : [],
    take,
    isCreating: busy,
  };
}

/** Whoever has no more than a copy of a child can ask its parents to be linked, by the child's code. */
function useParentsConsent() {
  const { tx } = useTexts();
  const confirm = useConfirm();
  const { mutateAsync } = trpc.links.linkChildByPublicId.useMutation();

  return async (childPublicId: string) => {
    const isWanted = await confirm({
      title: tx("U bent niet met dit kind gekoppeld", "You are not linked to this child", "لست مرتبطًا بهذا الطفل"),
      message: tx(
        `Vraag de andere ouder om een koppeling, met de code van het kind: ${childPublicId}.`,
        `Ask the other parent for a link, by the child's code: ${childPublicId}.`,
        `اطلب من الوالد الآخر الربط برمز الطفل: ${leftToRight(childPublicId)}.`,
      ),
      action: tx("Verzoek versturen", "Send the request", "إرسال الطلب"),
    });
    if (!isWanted) return;
    try {
      await mutateAsync({ childPublicId, relationship: "parent" });
      showToast(
        tx(
          "Verzoek verstuurd. De andere ouder ziet het bij Netwerk.",
          "Request sent. The other parent finds it under Network.",
          "أُرسل الطلب، وسيجده الوالد الآخر في شبكته.",
        ),
      );
    } catch (error) {
      showAlert(tx("Mislukt", "Failed", "فشلت العملية"), refusalText(error) ?? tx(...NOT_SENT));
    }
  };
}
