import { useLocalSearchParams } from "expo-router";
import { useEffect, useEffectEvent, useState } from "react";
import { AiTab } from "@/components/child-monitor/ai-tab";
import { AppsTab } from "@/components/child-monitor/apps-tab";
import { ChatTab } from "@/components/child-monitor/chat-tab";
import { OverviewTab } from "@/components/child-monitor/overview-tab";
import { TasksTab } from "@/components/child-monitor/tasks-tab";
import { GenderField } from "@/components/children/gender-field";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ChipStrip } from "@/components/ui/chip-strip";
import { ListRow } from "@/components/ui/list-row";
import { EmptyNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SectionTitle } from "@/components/ui/section-title";
import { NoAnswer } from "@/components/ui/with-answer";
import { CHILD_MONITORING_ENABLED } from "@/constants/build";
import { useBusy } from "@/lib/async/use-jobs";
import { HELP_SIGN } from "@/lib/child-mode/call-for-help";
import { useCallForHelp } from "@/lib/child-monitor/use-call-for-help";
import { type MonitoredAccount, useMonitoredAccount } from "@/lib/child-monitor/use-monitored-account";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";

/** How a child gets on with its own account, and the way to help it. */
export default function ParentMonitorScreen() {
  const { tx } = useTexts();
  const account = useMonitoredAccount();
  const { childAccountId, childName, reading } = account;
  return (
    <ScreenContainer>
      <ScreenHeader title={tx(`${childName} volgen`, `${childName} volgen`, `متابعة ${childName}`)} />
      {childAccountId > 0 ? (
        <Monitor childAccountId={childAccountId} account={account} />
      ) : (
        <NoAnswer of={reading} empty={<SetUp account={account} />} />
      )}
    </ScreenContainer>
  );
}

type Account = ReturnType<typeof useMonitoredAccount>;

function SetUp({ account }: { account: Account }) {
  const { tx } = useTexts();
  const { busy, run } = useBusy();
  const { create, isCreating, strays } = account;
  return (
    <ScreenScroll centered>
      <GenderQuestion account={account} />
      <EmptyNotice
        glyph="phone-android"
        title={tx(
          "Geen monitoraccount voor dit kind",
          "No monitoring account for this child",
          "لا يوجد حساب متابعة لهذا الطفل",
        )}
        hint={tx(
          "Maak een monitoraccount aan zodat uw kind de app zelfstandig kan gebruiken",
          "Create a monitoring account so your child can use the app independently",
          "أنشئ حساب متابعة ليتمكن طفلك من استخدام التطبيق بشكل مستقل مع إمكانية متابعة نشاطه",
        )}
        action={
          create && (
            <Button
              title={tx("Monitoraccount aanmaken", "Create monitoring account", "إنشاء حساب متابعة")}
              disabled={account.setGender !== undefined}
              busy={busy || isCreating}
              busyTitle={tx("Creating...", "Creating...", "جارٍ الإنشاء...")}
              onPress={() => run(create)}
            />
          )
        }
      />
      {strays.length > 0 && <StrayAccounts account={account} />}
    </ScreenScroll>
  );
}

/** On its phone, a girl isn't spoken to as a boy. */
function GenderQuestion({ account: { setGender, childName } }: { account: Account }) {
  const { tx } = useTexts();
  if (!setGender) return null;
  return (
    <GenderField
      label={tx(
        `Is ${childName} een jongen of een meisje?`,
        `Is ${childName} a boy or a girl?`,
        `هل ${childName} ولد أم بنت؟`,
      )}
      boy={tx("Jongen", "Boy", "ولد")}
      girl={tx("Meisje", "Girl", "بنت")}
      value=""
      onChange={setGender}
    />
  );
}

/** Nobody but a parent can tell whose they are. */
function StrayAccounts({ account: { strays, take, childName } }: { account: Account }) {
  const { tx } = useTexts();
  const confirm = useConfirm();

  const describe = ({ gender, ageGroup }: MonitoredAccount) =>
    gender === "female"
      ? tx(`Meisje, ${ageGroup} jaar`, `Girl, ${ageGroup} years`, `بنت، ${ageGroup} سنة`)
      : tx(`Jongen, ${ageGroup} jaar`, `Boy, ${ageGroup} years`, `ولد، ${ageGroup} سنة`);

  async function choose(stray: MonitoredAccount) {
    const isTheirs = await confirm({
      title: tx(
        `Hoort code ${stray.accessCode} bij ${childName}?`,
        `Does code ${stray.accessCode} belong to ${childName}?`,
        `هل الرمز ${stray.accessCode} يخص ${childName}؟`,
      ),
      message: tx(
        "De taken en berichten van dit account horen dan bij dit kind.",
        "The tasks and messages of this account then belong to this child.",
        "ستصبح مهام هذا الحساب ورسائله لهذا الطفل.",
      ),
    });
    if (isTheirs) take(stray);
  }

  return (
    <>
      <SectionTitle
        title={tx("Of kies een bestaand account", "Or choose an existing account", "أو اختر حسابًا موجودًا")}
      />
      <Card style={{ paddingVertical: 4 }}>
        {strays.map((stray) => (
          <ListRow
            key={stray.id}
            glyph="phone-android"
            title={stray.accessCode}
            hint={describe(stray)}
            onPress={() => choose(stray)}
          />
        ))}
      </Card>
    </>
  );
}

const TABS = {
  overview: ["Overzicht", "Overview", "نظرة عامة"],
  tasks: ["Taken", "Tasks", "المهام"],
  chat: ["Chat", "Chat", "دردشة"],
  apps: ["Apps", "Apps", "التطبيقات"],
  ai: ["AI Gesprekken", "AI Chats", "محادثات AI"],
} satisfies Record<string, Texts>;

type Tab = keyof typeof TABS;

const SHOWN_TABS = (Object.keys(TABS) as Tab[]).filter((tab) => tab !== "apps" || CHILD_MONITORING_ENABLED);

function Monitor({ childAccountId, account }: { childAccountId: number; account: Account }) {
  const { tx } = useTexts();
  // A call for help leads to the chat at once.
  const { tab: asked } = useLocalSearchParams<{ tab?: string }>();
  const [tab, setTab] = useState<Tab>(asked === "chat" ? "chat" : "overview");
  const { isCalling, look } = useCallForHelp(childAccountId);
  // What was typed outlives a look at another tab.
  const newTask = useState({ title: "", category: "other" });
  const draft = useState("");
  const { mutate: markRead } = trpc.familyChat.markRead.useMutation();

  const isLooking = tab === "chat" && isCalling;
  const haveLooked = useEffectEvent(look);
  useEffect(() => {
    if (isLooking) haveLooked();
  }, [isLooking]);

  function choose(chosen: Tab) {
    setTab(chosen);
    if (chosen === "chat") markRead({ childAccountId, readerType: "parent" });
  }

  return (
    <ScreenScroll>
      <GenderQuestion account={account} />
      <ChipStrip
        label={tx("Onderdeel", "Section", "القسم")}
        options={SHOWN_TABS}
        value={tab}
        onChange={choose}
        title={(each) => (each === "chat" && isCalling ? `${HELP_SIGN} ${tx(...TABS[each])}` : tx(...TABS[each]))}
      />
      {tab === "overview" && <OverviewTab childAccountId={childAccountId} />}
      {tab === "tasks" && <TasksTab childAccountId={childAccountId} newTask={newTask} />}
      {tab === "chat" && <ChatTab childAccountId={childAccountId} draft={draft} />}
      {tab === "apps" && <AppsTab childAccountId={childAccountId} />}
      {tab === "ai" && <AiTab childAccountId={childAccountId} />}
    </ScreenScroll>
  );
}
