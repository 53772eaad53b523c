import { router } from "expo-router";
import { useAppState } from "@/lib/app-state/app-provider";
import { useJobs } from "@/lib/async/use-jobs";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { isStillSignedIn } from "@/lib/session/session-store";
import { showAlert } from "@/platform/alert";
import { useAuth } from "./auth-provider";

/** The ways to part with the account or with what it holds. Each ends on another screen. */
export function useLeaving() {
  const { t, tx } = useTexts();
  const { user, logoutAfter } = useAuth();
  const { resetState, sendUnsentChanges } = useAppState();
  const { mutateAsync: deleteAccount } = trpc.profile.deleteAccount.useMutation();
  const { run, isRunning } = useJobs<"clear" | "signOut" | "delete">();
  const confirm = useConfirm();

  async function leave() {
    // First the record: it is found by who is signed in.
    await logoutAfter(resetState);
    router.replace("/login");
  }

  /** What the server doesn't have yet would be lost. */
  const mayLeave = async () =>
    (await sendUnsentChanges()) ||
    confirm({
      title: tx("Niet alles is bewaard", "Not everything is saved", "لم يُحفظ كل شيء"),
      message: tx(
        "Uw laatste wijzigingen konden niet naar de server worden gestuurd. Als u nu uitlogt, gaan ze verloren. Blijf ingelogd en probeer het opnieuw zodra er verbinding is.",
        "Your latest changes could not be sent to the server. If you log out now, they are lost. Stay signed in and try again once there is a connection.",
        "تعذّر إرسال آخر تغييراتك إلى الخادم. إذا سجّلت الخروج الآن فستضيع. ابقَ مسجّلاً وحاول مجددًا عند توفر الاتصال.",
      ),
      cancel: tx("Ingelogd blijven", "Stay signed in", "البقاء مسجّلاً"),
      action: tx("Toch uitloggen", "Log out anyway", "الخروج رغم ذلك"),
      destructive: true,
    });

  async function clear() {
    const isSure = await confirm({
      title: tx("Weet u het zeker?", "Are you sure?", "هل أنت متأكد؟"),
      message: tx(
        "Alle gegevens worden verwijderd. Dit kan niet ongedaan worden gemaakt.",
        "All data will be deleted. This cannot be undone.",
        "سيتم حذف جميع البيانات. لا يمكن التراجع عن هذا.",
      ),
      action: t("settings.delete"),
      destructive: true,
    });
    if (!isSure) return;
    await resetState({ everywhere: true });
    // Without a connection the empty record goes out later.
    sendUnsentChanges().catch(() => {});
    router.replace("/onboarding");
  }

  async function remove() {
    const isSure = await confirm({
      title: tx("Account verwijderen?", "Delete account?", "حذف الحساب؟"),
      message: tx(
        "Je toegang stopt en je wordt direct uitgelogd. Je gegevens worden binnen 30 dagen definitief verwijderd, behalve gegevens die we wettelijk moeten bewaren.",
        "Access ends and you are signed out immediately. Your data is permanently deleted within 30 days, except records we must retain by law.",
        "سيتم إلغاء وصولك وتسجيل خروجك فوراً. سيتم حذف بياناتك نهائياً خلال 30 يوماً، باستثناء السجلات التي يجب الاحتفاظ بها قانونياً.",
      ),
      action: t("settings.delete"),
      destructive: true,
    });
    if (!isSure) return;
    try {
      await deleteAccount();
    } catch {
      showAlert(
        tx("Verwijderen mislukt", "Deletion failed", "فشل الحذف"),
        tx(
          "We konden je account niet verwijderen. Probeer het later opnieuw.",
          "We could not delete your account. Please try again later.",
          "تعذر حذف حسابك. حاول مرة أخرى لاحقًا.",
        ),
      );
      return;
    }
    // While the answer was on its way, somebody else may have signed in.
    if (await isStillSignedIn(user?.id)) await leave();
  }

  return {
    clearData: () => run("clear", clear),
    signOut: () =>
      run("signOut", async () => {
        if (await mayLeave()) await leave();
      }),
    deleteAccount: () => run("delete", remove),
    isRunning,
  };
}
