/*
 * Offers the ways to leave: clearing the data for everyone, and logging out or deleting the
 * account for those who are signed in. The actions themselves come from useLeaving; this component
 * decides which buttons show.
 */
import { router } from "expo-router";
import { Button } from "@/components/ui/button";
import { useAuth } from "@/lib/auth/auth-provider";
import { SIGN_IN_AGAIN } from "@/lib/auth/messages";
import { useLeaving } from "@/lib/auth/use-leaving";
import { useTexts } from "@/lib/i18n/use-texts";
import { sessionEnded } from "@/lib/session/session-store";
import { useSharedState } from "@/lib/store/shared-state";

export function AccountActions() {
  const { t, tx } = useTexts();
  const { isAuthenticated } = useAuth();
  // A session can have ended while the user still counts as authenticated. Only that combination
  // shows the button to sign in again, above the other two.
  const hasEnded = useSharedState(sessionEnded);
  // isRunning is asked by the name of an action, so each button is busy for its own work only.
  const { clearData, signOut, deleteAccount, isRunning } = useLeaving();
  return (
    <>
      <Button kind="danger" title={t("settings.reset_all")} busy={isRunning("clear")} onPress={clearData} />
      {isAuthenticated && (
        <>
          {hasEnded && <Button title={tx(...SIGN_IN_AGAIN)} onPress={() => router.navigate("/login")} />}
          <Button
            kind="danger"
            glyph="logout"
            title={tx("Uitloggen", "Log out", "تسجيل الخروج")}
            busy={isRunning("signOut")}
            onPress={signOut}
          />
          <Button
            kind="danger"
            glyph="delete-forever"
            title={tx("Account verwijderen", "Delete account", "حذف الحساب")}
            busy={isRunning("delete")}
            onPress={deleteAccount}
          />
        </>
      )}
    </>
  );
}
