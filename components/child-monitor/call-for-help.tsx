import { router } from "expo-router";
import { Button } from "@/components/ui/button";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { useAuth } from "@/lib/auth/auth-provider";
import { isoDate } from "@/lib/calendar/dates";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useToday } from "@/lib/calendar/use-today";
import { asksForHelp, HELP_SIGN } from "@/lib/child-mode/call-for-help";
import { useCallForHelp } from "@/lib/child-monitor/use-call-for-help";
import type { MonitoredAccount } from "@/lib/child-monitor/use-monitored-account";
import { childDisplayName, childProfileNumber } from "@/lib/children/child";
import { monitorRoute } from "@/lib/children/routes";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

function useAccounts(): MonitoredAccount[] {
  const { isAuthenticated } = useAuth();
  const { data } = trpc.childAccount.list.useQuery(undefined, { ...useLive(), enabled: isAuthenticated });
  return data ?? [];
}

const isOf = (child: Child) => (account: MonitoredAccount) => account.childProfileId === childProfileNumber(child);

/** Stands where a parent follows a child, while that child asks for help: the way to its message. */
export function CallForHelp({ child }: { child: Child }) {
  const account = useAccounts().find(isOf(child));
  return account && <Call account={account} child={child} />;
}

/**
 * Every call for help that reaches this parent, also where nobody can tell any more whose account it came from: two
 * entries that became one may each have had one.
 */
export function CallsForHelp() {
  const { children } = useAppState().state;
  return useAccounts().map((account) => (
    <Call key={account.id} account={account} child={children.find((child) => isOf(child)(account))} />
  ));
}

function Call({ account, child }: { account: MonitoredAccount; child?: Child }) {
  const { tx, language } = useTexts();
  const { words } = useDateWords();
  const today = useToday();
  const { isCalling, calledAt } = useCallForHelp(account.id);
  if (!isCalling) return null;

  const name = child ? childDisplayName(child.name, language) : tx("Een kind", "A child", "أحد الأطفال");
  const isOfToday = isoDate(new Date(calledAt)) === today;
  const day = isOfToday ? "" : ` (${words(calledAt, { weekday: "long", day: "numeric", month: "long" })})`;
  const params = { ...(child && monitorRoute(child).params), childAccountId: account.id, tab: "chat" };
  return (
    <Button
      kind="alarm"
      title={`${HELP_SIGN} ${tx(...asksForHelp(name))}${day}`}
      onPress={() => router.navigate({ pathname: "/child-account/parent-monitor", params })}
    />
  );
}
