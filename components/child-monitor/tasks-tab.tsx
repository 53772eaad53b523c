/*
 * Lets a parent add tasks for a child and shows the pending and completed ones. The draft lives
 * with the caller, and NewTask edits it through the setter it is given. A successful creation is
 * written straight into the cached list that TasksTab reads, so the task appears at once; a
 * refetch then brings the server's own version. TaskLine draws both lists, with a badge only for
 * pending tasks.
 */
import type { Dispatch, SetStateAction } from "react";
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ChipStrip } from "@/components/ui/chip-strip";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { useSingleCall } from "@/lib/server/use-single-call";

/**
 * The order of entries is the order of the chips. Using satisfies checks the shape yet keeps the
 * exact keys, from which Category is derived, so a category added here becomes a chip and a valid
 * type together.
 */
const CATEGORIES = {
  prayer: { sign: "🕌", label: ["Gebed", "Prayer", "صلاة"] },
  quran: { sign: "📖", label: ["Qur'aan", "Qur'aan", "قرآن"] },
  study: { sign: "📚", label: ["Studie", "Study", "دراسة"] },
  chores: { sign: "🧹", label: ["Huishoudelijk", "Chores", "أعمال منزلية"] },
  sport: { sign: "⚽", label: ["Sport", "Sport", "رياضة"] },
  other: { sign: "📋", label: ["Overig", "Other", "أخرى"] },
} satisfies Record<string, { sign: string; label: Texts }>;

type Category = keyof typeof CATEGORIES;
/**
 * Narrows a string from the server before it is used as a key. A category not listed above gets
 * the 📋 sign instead of failing on an undefined entry.
 */
const isKnown = (category: string): category is Category => Object.hasOwn(CATEGORIES, category);

type Draft = { title: string; category: string };
/**
 * newTask is a state pair as useState returns it. Since the caller owns the state, a half-typed
 * title does not depend on this tab staying mounted.
 */
type Props = { childAccountId: number; newTask: [Draft, Dispatch<SetStateAction<Draft>>] };

export function TasksTab({ childAccountId, newTask }: Props) {
  const { tx, dig } = useTexts();
  const reading = trpc.customTasks.list.useQuery({ childAccountId }, useLive());
  // A list not yet read is treated as empty, so open.length is 0 in both cases. The heading
  // therefore looks at reading.data and shows a count, even 0, only once there is an answer.
  const tasks = reading.data ?? [];
  // A task that is neither pending nor completed appears in neither card.
  const open = tasks.filter(({ status }) => status === "pending");
  // The heading counts the whole list but only the first ten are drawn: with 14 completed tasks it
  // says 14 above ten lines.
  const done = tasks.filter(({ status }) => status === "completed");
  const heading = tx("Openstaande taken", "Openstaande taken", "مهام قيد الانتظار");
  const nothingOpen = (
    <Text tone="muted">{tx("Geen openstaande taken", "Geen openstaande taken", "لا توجد مهام قيد الانتظار")}</Text>
  );
  return (
    <>
      <NewTask childAccountId={childAccountId} newTask={newTask} />
      <Card>
        <Text size="heading">{reading.data ? `${heading} (${dig(open.length)})` : heading}</Text>
        {open.length === 0 && <NoAnswer of={reading} empty={nothingOpen} />}
        {open.map(({ id, title, description, category }) => (
          <TaskLine
            key={id}
            sign={isKnown(category) ? CATEGORIES[category].sign : "📋"}
            title={title}
            hint={description}
          >
            <StatusBadge tone="warning" title={tx("Wachtend", "Wachtend", "قيد الانتظار")} />
          </TaskLine>
        ))}
      </Card>
      {done.length > 0 && (
        <Card>
          <Text size="heading">{`${tx("Voltooide taken", "Voltooide taken", "مهام منجزة")} (${dig(done.length)})`}</Text>
          {done.slice(0, 10).map(({ id, title, childNote }) => (
            <TaskLine key={id} sign="✅" title={title} hint={childNote} />
          ))}
        </Card>
      )}
    </>
  );
}

function NewTask({ childAccountId, newTask: [{ title, category }, change] }: Props) {
  const { tx } = useTexts();
  const { list } = trpc.useUtils().customTasks;
  const creation = trpc.customTasks.create.useMutation({
    // The title was trimmed before sending, so the draft is trimmed for the comparison. If "Read"
    // was sent and the field now holds "Read more", it is kept. The category stays chosen in
    // either case.
    onSuccess: (_, sent) => {
      // The next one may have been begun meanwhile.
      change((draft) => (draft.title.trim() === sent.title ? { ...draft, title: "" } : draft));
      // It is there, however slow the server's next answer is.
      const task = { ...sent, id: -Date.now(), status: "pending" as const, createdAt: new Date().toISOString() };
      // Nothing is written when the list is not cached. Otherwise a new array is returned, so
      // readers of the query notice the change. The negative id serves as the row's key until the
      // server's list replaces it.
      list.setData({ childAccountId }, (tasks) => tasks && [...tasks, task]);
      // Called without an input, this marks the cached lists of all children as stale. It is not
      // awaited, so the creation counts as finished before the new list arrives.
      list.invalidate();
    },
  });
  const { busy, send } = useSingleCall(creation);
  // Disables the button and also guards add, since submitting from the keyboard calls add without
  // going through the button.
  const canAdd = title.trim() !== "" && !busy;
  const add = () => {
    if (canAdd) send({ childAccountId, title: title.trim(), category: category as Category, priority: "medium" });
  };
  // Also used as the accessibility label, because a placeholder disappears once something is
  // typed.
  const placeholder = tx("Taaknaam...", "Taaknaam...", "عنوان المهمة...");
  return (
    <Card>
      <Text size="heading">{tx("Nieuwe taak toevoegen", "Add new task", "إضافة مهمة جديدة")}</Text>
      <InputBox
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        value={title}
        onChangeText={(text) => change((draft) => ({ ...draft, title: text }))}
        onSubmitEditing={add}
        returnKeyType="done"
      />
      <ChipStrip
        label={tx("Categorie", "Category", "الفئة")}
        options={Object.keys(CATEGORIES) as Category[]}
        value={category as Category}
        onChange={(chosen) => change((draft) => ({ ...draft, category: chosen }))}
        title={(each) => `${CATEGORIES[each].sign} ${tx(...(CATEGORIES[each].label as Texts))}`}
      />
      <Button title={tx("Toevoegen", "Toevoegen", "إضافة")} busy={busy} disabled={!canAdd} onPress={add} />
    </Card>
  );
}

type LineProps = { sign: string; title: string; hint?: string; children?: React.ReactNode };

/**
 * The text block starts from a width of 150 and takes the space left over. Without a hint its line
 * is omitted, as for a completed task with no note from the child.
 */
function TaskLine({ sign, title, hint, children }: LineProps) {
  return (
    <Row align="flex-start" wrap>
      <Text>{sign}</Text>
      {/* With large letters the badge goes below, rather than breaking words. */}
      <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: 150 }}>
        <Text strong>{title}</Text>
        {hint && <Hint>{hint}</Hint>}
      </View>
      {children}
    </Row>
  );
}
