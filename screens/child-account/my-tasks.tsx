/*
 * Shows the tasks given to a child, the open ones first and the completed ones struck through
 * below. The server holds the list and the screen asks for it again at intervals. Finishing a task
 * goes through a question, a mutation and a new reading of the list, so a task moves to the lower
 * part when the server's answer says so.
 */
import { StyleSheet, View } from "react-native";
import { Card, type Tint, useTint } from "@/components/ui/card";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { SECOND_MS } from "@/constants/time";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useChildMode } from "@/lib/child-mode/parameters";
import { useScreenTime } from "@/lib/child-mode/use-screen-time";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/**
 * Handed to useLive, which makes the options of the query from it.
 */
const ASK_EVERY_MS = 30 * SECOND_MS;

/** What a child's parents asked it to do. */
export default function ChildMyTasksScreen() {
  const { tx, dig } = useTexts();
  const { childAccountId } = useChildMode();
  const reading = trpc.customTasks.list.useQuery({ childAccountId }, useLive(ASK_EVERY_MS));
  useScreenTime("my-tasks");

  // Before the first answer data is undefined and becomes an empty list here. No tasks can thus
  // mean two things, which is why NoAnswer gets the reading as well as the notice.
  const tasks = reading.data ?? [];
  // Each section takes one status, so a task with any other status appears in neither, though it
  // still counts in tasks.
  const open = tasks.filter(({ status }) => status === "pending");
  const done = tasks.filter(({ status }) => status === "completed");
  return (
    <ScrollScreen title={`📋 ${tx("Mijn taken", "My tasks", "مهامي")}`} gap={12}>
      {tasks.length === 0 && <NoAnswer of={reading} empty={<NoTasks />} />}
      {open.length > 0 && (
        <Text size="heading">{`${tx("Te doen", "Te doen", "المهام المطلوبة")} (${dig(open.length)})`}</Text>
      )}
      {open.map((task) => (
        <OpenTask key={task.id} task={task} />
      ))}
      {done.length > 0 && (
        <Text size="heading" tone="muted">
          {`${tx("Voltooid ✓", "Voltooid ✓", "تم إنجازها ✓")} (${dig(done.length)})`}
        </Text>
      )}
      {done.map(({ id, title }) => (
        <Card key={id} tone="success" style={styles.done}>
          <Row gap={8}>
            <Text>✅</Text>
            <Text tone="muted" style={styles.struck}>
              {title}
            </Text>
          </Row>
        </Card>
      ))}
    </ScrollScreen>
  );
}

function NoTasks() {
  const { tx } = useTexts();
  return (
    <EmptyNotice
      glyph="celebration"
      title={tx("Geen taken op dit moment.", "No tasks right now.", "لا توجد مهام حالياً.")}
      hint={tx("Goed gedaan!", "Well done!", "أحسنت!")}
    />
  );
}

/**
 * Categories that have a sign of their own. OpenTask shows 📋 for the others, so a new category
 * works without an entry here.
 */
const SIGNS: Record<string, string> = {
  quran: "📖",
  prayer: "🕌",
  study: "📚",
  chores: "🏠",
  exercise: "🏃",
  dhikr: "📿",
};
/**
 * Any priority that is not listed, such as "low", gets the success colour in OpenTask.
 */
const PRIORITIES: Record<string, Tint> = { high: "error", medium: "warning" };

/**
 * The part of a task that OpenTask uses. Optional fields may be left out by the server, and the
 * defaults below or a condition in the drawing deal with that.
 */
type Task = {
  id: number;
  title: string;
  description?: string;
  category?: string;
  priority?: string;
  dueDate?: string;
};

/**
 * The defaults apply to a missing field. Without a category the task becomes "other", which has no
 * sign and so shows 📋. Without a priority it counts as medium and gets the warning stripe, unlike
 * an unlisted priority.
 */
function OpenTask({
  task: { id, title, description, category = "other", priority = "medium", dueDate },
}: {
  task: Task;
}) {
  const { tx } = useTexts();
  const { words } = useDateWords();
  const confirm = useConfirm();
  const utils = trpc.useUtils();
  // Marks the list as out of date once the server has accepted, so it is read again at once.
  // Otherwise the finished task would stay among the open ones until the next regular reading. No
  // input is given, so it holds for the lists of all accounts.
  const { mutate } = trpc.customTasks.complete.useMutation({ onSuccess: () => utils.customTasks.list.invalidate() });
  const stripe = useTint(PRIORITIES[priority] ?? "success");

  // Nothing is sent until the child says yes. The card is not changed here either, so after a
  // failed mutation the task simply remains open.
  async function finish() {
    const isDone = await confirm({
      title: tx("Taak voltooien", "Taak voltooien", "إتمام المهمة"),
      message: tx(`Heb je "${title}" voltooid?`, `Heb je "${title}" voltooid?`, `هل أتممت "${title}"؟`),
      action: tx("Ja ✓", "Ja ✓", "نعم ✓"),
    });
    if (isDone) mutate({ taskId: id });
  }

  // The whole card is the button, and the badge at its end is only a sign. The label gives a
  // screen reader the title by itself.
  return (
    <Card onPress={finish} accessibilityLabel={title} style={styles.task}>
      <View style={[styles.stripe, { backgroundColor: stripe }]} />
      <Row align="flex-start">
        <Text size="heading" role="none">
          {SIGNS[category] ?? "📋"}
        </Text>
        <View style={styles.words}>
          <Text strong>{title}</Text>
          {description && <Hint>{description}</Hint>}
          {dueDate && (
            <Text size="small" tone="warning">
              {`⏰ ${words(dueDate, { dateStyle: "short" })}`}
            </Text>
          )}
        </View>
        <StatusBadge tone="success" title={tx("Klaar ✓", "Klaar ✓", "أتممت ✓")} />
      </Row>
    </Card>
  );
}

/**
 * The stripe is laid over the card from top to bottom and takes no room from the row. Clipping the
 * overflow of the card keeps it within the card's outline.
 */
const styles = StyleSheet.create({
  task: { overflow: "hidden" },
  // On the left in every language.
  stripe: { position: "absolute", top: 0, bottom: 0, left: 0, width: 4 },
  words: { flex: 1, gap: 2 },
  done: { paddingVertical: 10 },
  struck: { flex: 1, textDecorationLine: "line-through" },
});
