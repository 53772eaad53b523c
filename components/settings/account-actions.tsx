import { Button } from "@/components/ui/button";
import { useAuth } from "@/lib/auth/auth-provider";
import { useLeaving } from "@/lib/auth/use-leaving";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { useTexts } from "@/lib/i18n/use-texts";

export function AccountActions() {
  const { t } = useI18n();
  const { tx } = useTexts();
  const { isAuthenticated } = useAuth();
  const { clearData, signOut, deleteAccount, isRunning } = useLeaving();
  return (
    <>
      <Button kind="danger" title={t("settings.reset_all")} busy={isRunning("clear")} onPress={clearData} />
      {isAuthenticated && (
        <>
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
