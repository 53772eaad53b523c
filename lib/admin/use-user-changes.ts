import { useNavigation } from "expo-router";
import { useBusy } from "@/lib/async/use-jobs";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { refusalText } from "@/lib/server/refusal-text";
import { trpc } from "@/lib/server/trpc";
import { showAlert } from "@/platform/alert";
import type { AdminUser } from "./records";
import { effectiveRoles, withRole } from "./roles";

/** Gives and takes an account's roles, one after another. */
export function useRoleChange(userId: number) {
  const utils = trpc.useUtils();
  const { busy, run } = useBusy();
  // A change lasts until the list shows it.
  const update = trpc.admin.updateUserRoles.useMutation({ onSuccess: () => utils.admin.users.refetch() });

  /** A colleague may have changed other roles since the list was read: those stay as they are now. */
  async function change(role: string, isGiven: boolean) {
    const users = await utils.admin.users.fetch(undefined, { staleTime: 0 });
    const user = users.find(({ id }) => id === userId);
    if (!user || effectiveRoles(user).includes(role) === isGiven) return;
    await update.mutateAsync({ userId, roles: withRole(effectiveRoles(user), role, isGiven) });
  }

  return {
    busy,
    /** What the server refuses says nothing: the roles stay as they are shown. */
    changeRole: (role: string, isGiven: boolean) => run(() => change(role, isGiven).catch(() => {})),
  };
}

export function useUserDeletion() {
  const { tx } = useTexts();
  const confirm = useConfirm();
  const navigation = useNavigation();
  const utils = trpc.useUtils();

  const remove = trpc.admin.deleteUser.useMutation({
    onSuccess: async (_, { userId }) => {
      // Whoever has left in the meantime stays where they are.
      if (navigation.isFocused()) goBackOr("/admin/users");
      utils.admin.users.setData(undefined, (users) => users?.filter(({ id }) => id !== userId));
      await Promise.all([
        utils.admin.users.invalidate(),
        utils.admin.dashboard.invalidate(),
        utils.admin.families.invalidate(),
      ]);
    },
    onError: (error) =>
      showAlert(
        tx("Gebruiker verwijderen mislukt", "Could not delete user", "تعذّر حذف المستخدم"),
        refusalText(error) ??
          tx(
            "Er is een fout opgetreden. Probeer het opnieuw.",
            "Something went wrong. Please try again.",
            "حدث خطأ. حاول مرة أخرى.",
          ),
      ),
  });

  async function askAndDelete({ id, name, email }: AdminUser) {
    const who = name || email || `#${id}`;
    const isSure = await confirm({
      title: tx("Gebruiker verwijderen", "Delete user", "حذف المستخدم"),
      message: tx(
        `«${who}» definitief verwijderen? Dit kan niet ongedaan worden gemaakt.`,
        `Permanently delete "${who}"? This cannot be undone.`,
        `حذف «${who}» نهائيًا؟ لا يمكن التراجع.`,
      ),
      action: tx("Verwijderen", "Delete", "حذف"),
      destructive: true,
    });
    if (isSure) remove.mutate({ userId: id });
  }

  return { deleting: remove.isPending, askAndDelete };
}
