/*
 * Lets a user sign out, clear all data or delete the account, asking for confirmation where
 * something would be lost. Each way first does the work that can fail and changes screen only
 * afterwards, so a failure leaves the user where they were. Signing out passes two checks before
 * the session ends, while deletion waits for the server's answer before anything on the phone is
 * forgotten.
 */
import { router } from "expo-router";
import { useAppState } from "@/lib/app-state/app-provider";
import { useJobs } from "@/lib/async/use-jobs";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { isInUse, isQasmState, qasmStorageKey } from "@/lib/qasm/rotation";
import { accessDeniedMessage } from "@/lib/server/requests";
import { isStillSignedIn, sessionEnded } from "@/lib/session/session-store";
import { readRecord } from "@/lib/store/records";
import { showAlert } from "@/platform/alert";
import { askForDeletion, useForgetting } from "./asked-deletion";
import { useAuth } from "./auth-provider";
import { useClearAll } from "./clearing";

/** The ways to part with the account or with what it holds. Each ends on another screen. */
export function useLeaving() {
  const { t, tx, language } = useTexts();
  const { user, logout } = useAuth();
  const { putRecordAway, sendUnsentChanges } = useAppState();
  // Each way has a name of its own, so a screen can ask isRunning about one of them.
  const { run, isRunning } = useJobs<"clear" | "signOut" | "delete">();
  const confirm = useConfirm();
  const forget = useForgetting();
  const clearAll = useClearAll();

  async function leave() {
    try {
      // Everything below depends on this succeeding: after a failure neither the screen changes
      // nor is the record put away.
      await logout();
    } catch {
      // As on a full phone. The user goes on with all that is theirs.
      showAlert(tx("Uitloggen is niet gelukt", "Could not log out", "تعذّر تسجيل الخروج"));
      return;
    }
    router.replace("/login");
    await putRecordAway();
  }

  // Both sign-out questions share these two labels, so the same choice reads the same in each.
  const staySignedIn = tx("Ingelogd blijven", "Stay signed in", "البقاء مسجّلاً");
  const leaveAnyway = tx("Toch uitloggen", "Log out anyway", "الخروج رغم ذلك");

  /** What the server doesn't have yet waits on this phone alone. */
  const mayLeaveChanges = async () =>
    (await sendUnsentChanges()) ||
    confirm({
      title: tx("Nog niet alles is verstuurd", "Not everything has been sent yet", "لم يُرسل كل شيء بعد"),
      message: tx(
        "Uw laatste wijzigingen konden niet naar de server worden gestuurd. Ze blijven op deze telefoon bewaard en worden verstuurd zodra u hier weer inlogt.",
        "Your latest changes could not be sent to the server. They are kept on this phone, and are sent when you sign in here again.",
        "تعذّر إرسال آخر تغييراتك إلى الخادم. ستبقى محفوظة على هذا الهاتف، وستُرسل عندما تسجّل الدخول هنا مجددًا.",
      ),
      cancel: staySignedIn,
      action: leaveAnyway,
    });

  /** How a husband divides his nights exists on his phone alone, and nobody else may find it there. */
  async function mayLoseRotation() {
    // Without a user, or when reading fails, there is no rotation to show, and the failure doesn't
    // break off the sign-out. The key is among those in privateKeysOf, which is why the loss has
    // to be announced.
    const rotation = user && (await readRecord(qasmStorageKey(user.id)).catch(() => null));
    // Only a well-formed rotation that is in use is worth a question; otherwise the sign-out goes
    // on silently.
    if (!isQasmState(rotation) || !isInUse(rotation)) return true;
    return confirm({
      title: tx("Uw verdeling wordt gewist", "Your rotation will be deleted", "سيُحذف سجل القَسْم"),
      message: tx(
        "De verdeling van uw nachten en de genoteerde uitgaven staan alleen op deze telefoon. Als u uitlogt, worden ze gewist.",
        "The rotation of your nights and the expenses you noted are on this phone only. Logging out deletes them.",
        "قسمة الليالي والنفقات التي سجّلتها محفوظة على هذا الهاتف فقط، وتسجيل الخروج يحذفها.",
      ),
      cancel: staySignedIn,
      action: leaveAnyway,
      destructive: true,
    });
  }

  // Needs no signed-in user, unlike deleting the account.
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
    // Awaited before the change of screen, so onboarding doesn't open while the data is still
    // being cleared.
    await clearAll();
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
    // The user is the one from when the deletion was started, and the steps below keep to that id
    // even if the session changes meanwhile.
    if (!isSure || !user) return;
    const isDeleted = await askForDeletion(user.id);
    // While the answer was on its way, somebody else may have signed in.
    const isStillHere = await isStillSignedIn(user.id);
    // A refused deletion returns before forget, so what is on the phone stays. If the user is no
    // longer signed in, no alert appears, as it would reach somebody else.
    if (!isDeleted) {
      if (isStillHere) {
        // Once the session has ended, the message for a 401 comes first; the general text fills in
        // when there is none.
        showAlert(
          tx("Verwijderen mislukt", "Deletion failed", "فشل الحذف"),
          (sessionEnded.get() && accessDeniedMessage(401, language)) ||
            tx(
              "We konden je account niet verwijderen. Probeer het later opnieuw.",
              "We could not delete your account. Please try again later.",
              "تعذر حذف حسابك. حاول مرة أخرى لاحقًا.",
            ),
        );
      }
      return;
    }
    // Runs even when somebody else has signed in since, because the data of the deleted account
    // still has to go.
    await forget(user.id);
    // Uses the answer from before forget ran. Without this condition a newly signed-in user would
    // be sent to the login screen.
    if (isStillHere) router.replace("/login");
  }

  return {
    clearData: () => run("clear", clear),
    signOut: () =>
      run("signOut", async () => {
        // The order matters: whoever declines to lose the rotation isn't asked about unsent
        // changes, and nothing is sent. If both questions apply, both need a yes before leave
        // runs.
        if ((await mayLoseRotation()) && (await mayLeaveChanges())) await leave();
      }),
    deleteAccount: () => run("delete", remove),
    isRunning,
  };
}
