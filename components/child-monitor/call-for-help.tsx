import { router } from "expo-router";
import { Button } from "@/components/ui/button";
import type { Child } from "@/lib/app-state/types";
import { useAuth } from "@/lib/auth/auth-provider";
import { asksForHelp, HELP_SIGN } from "@/lib/child-mode/call-for-help";
import { useCallForHelp } from "@/lib/child-monitor/use-call-for-help";
import { childDisplayName, childProfileNumber } from "@/lib/children/child";
import { monitorRoute } from "@/lib/children/routes";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/** Stands where a parent follows a child, while that child asks for help: the way to its message. */
export function CallForHelp({ child }: { child: Child }) {
  const { tx, language } = useTexts();
  const { isAuthenticated } = useAuth();
  const { data: accounts } = trpc.childAccount.list.useQuery(undefined, {
    ...useLive(),
    enabled: isAuthenticated,
  });
  const account = accounts?.find(({ childProfileId }) => childProfileId === childProfileNumber(child));
  const { isCalling } = useCallForHelp(account?.id ?? 0);
  if (!isCalling) return null;

  const name = childDisplayName(child.name, language);
  const { pathname, params } = monitorRoute(child);
  return (
    <Button
      kind="alarm"
      title={`${HELP_SIGN} ${tx(...asksForHelp(name))}`}
      onPress={() => router.navigate({ pathname, params: { ...params, tab: "chat" } })}
    />
  );
}
