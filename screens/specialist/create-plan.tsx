/*
 * Lets a supervisor fill in a treatment plan for a child and sends it to the server. useNewPlan
 * holds the whole form, and the parts of the screen change it through set with only the fields
 * that differ. ForWhom offers the families and their children, Goals keeps the list of goals and
 * Dates the two days. On submit the form is checked and tidied, and after success the screen gives
 * way to the page of the new plan.
 */
import { router, useNavigation } from "expo-router";
import { useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { EnglishScreen } from "@/components/specialist/english-screen";
import { Button } from "@/components/ui/button";
import { Chip } from "@/components/ui/chip";
import { ChipStrip } from "@/components/ui/chip-strip";
import { DatePicker } from "@/components/ui/date-picker";
import { IconButton } from "@/components/ui/icon-button";
import { InputBox } from "@/components/ui/input-box";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { useBusy } from "@/lib/async/use-jobs";
import { useAuth } from "@/lib/auth/auth-provider";
import { isoToday } from "@/lib/calendar/dates";
import { refusalText } from "@/lib/server/refusal-text";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { CATEGORIES, capitalized, getPriorityColor, PRIORITIES } from "@/lib/specialist/values";
import { showAlert } from "@/platform/alert";

/**
 * Goals added on this screen start as not completed; there is no control here to tick them off.
 */
type Goal = { text: string; completed: boolean };

/**
 * Used when the server's refusal yields no text of its own for the user.
 */
const NOT_CREATED = "The plan could not be created. Check your connection and try again.";
/**
 * Months count from zero, so 11 is December. It is the upper limit of both date pickers.
 */
const LAST_DAY = new Date(2030, 11, 31);

/** A plan for one child of a family that is entrusted to the supervisor. */
export default function CreateTreatmentPlanScreen() {
  const plan = useNewPlan();
  const { form, set } = plan;
  // Tapping the chosen category again clears it, because a plan may go without one. The priority
  // has no such way back: it starts at medium and can only be exchanged for another.
  return (
    <EnglishScreen title="New Treatment Plan">
      <ForWhom plan={plan} />
      <LabelledInput
        label="Title *"
        placeholder="e.g., Behavioral improvement plan"
        value={form.title}
        onChangeText={(title) => set({ title })}
      />
      <LabelledField label="Category">
        <Row wrap gap={8}>
          {CATEGORIES.map((category) => (
            <Chip
              key={category}
              title={capitalized(category)}
              selected={form.category === category}
              onPress={() => set({ category: form.category === category ? undefined : category })}
            />
          ))}
        </Row>
      </LabelledField>
      <LabelledField label="Priority">
        <ChipStrip
          label="Priority"
          options={PRIORITIES}
          value={form.priority}
          onChange={(priority) => set({ priority })}
          title={capitalized}
          tint={getPriorityColor}
        />
      </LabelledField>
      <LabelledInput
        label="Issue Description"
        placeholder="Describe the issue or concern..."
        lines={3}
        value={form.issueDescription}
        onChangeText={(issueDescription) => set({ issueDescription })}
      />
      <LabelledInput
        label="Treatment Plan"
        placeholder="Describe the treatment approach, methods, and steps..."
        lines={5}
        value={form.planContent}
        onChangeText={(planContent) => set({ planContent })}
      />
      <Goals goals={form.goals} onChange={(goals) => set({ goals })} />
      <Dates form={form} set={set} />
      <Button
        title="Create Treatment Plan"
        busyTitle="Creating..."
        busy={plan.busy}
        disabled={!plan.isComplete}
        onPress={plan.submit}
      />
    </EnglishScreen>
  );
}

/**
 * The ids and the category are undefined until chosen. The texts and dates are never undefined:
 * there an empty string means not filled in, which submit translates.
 */
type Form = {
  familyId?: number;
  childId?: number;
  title: string;
  category?: (typeof CATEGORIES)[number];
  priority: (typeof PRIORITIES)[number];
  issueDescription: string;
  planContent: string;
  goals: Goal[];
  startDate: string;
  targetEndDate: string;
};

function useNewPlan() {
  const { mutateAsync } = trpc.specialist.createPlan.useMutation();
  const { busy, run } = useBusy();
  const navigation = useNavigation();
  // The function form makes React work out the first values once, when the screen opens, and not
  // at each render.
  const [form, setForm] = useState<Form>(() => ({
    title: "",
    priority: "medium",
    issueDescription: "",
    planContent: "",
    goals: [],
    startDate: isoToday(),
    targetEndDate: "",
  }));
  // Trimmed in one place, so that the button, the check and the plan that is sent agree. A title
  // of only spaces counts as empty in all three.
  const title = form.title.trim();

  // Reads the form as it was at the last render and sends a copy, so later typing does not alter a
  // plan that is under way.
  function submit() {
    const { familyId, childId, category, priority, goals, startDate, targetEndDate } = form;
    if (!title) return showAlert("Error", "Please enter a title for the treatment plan.");
    // The button is already disabled in this case, but the check also tells TypeScript that both
    // ids are numbers from here on.
    if (!familyId || !childId) return showAlert("Error", "Please select a family and child.");
    // What was left blank becomes undefined instead of an empty text or list. A description of two
    // spaces, for example, is trimmed to nothing and sent as undefined.
    const plan = {
      familyId,
      childId,
      title,
      issueDescription: form.issueDescription.trim() || undefined,
      planContent: form.planContent.trim() || undefined,
      priority,
      category,
      goals: goals.length > 0 ? goals : undefined,
      startDate: startDate || undefined,
      targetEndDate: targetEndDate || undefined,
    };
    // run keeps busy on for as long as this work lasts, which the button shows as Creating...
    run(async () => {
      // The failure is turned into a value, so the next line can tell both endings apart without a
      // try block.
      const made = await mutateAsync(plan).catch((error: Error) => error);
      // Returning here leaves the form as it was, so the user can try again without typing it
      // anew.
      if (made instanceof Error) return showAlert("Error", refusalText(made) ?? NOT_CREATED);
      showAlert("Success", "Treatment plan created successfully.");
      // The user may have gone elsewhere while the server was working. The success is still
      // reported, but the app does not pull them away from where they are.
      if (!navigation.isFocused()) return;
      // replace takes the form out of the history, so going back from the plan does not lead to a
      // filled-in form that could be sent again.
      router.replace({ pathname: "/specialist/plan/[id]", params: { id: String(made.id) } });
    });
  }

  return {
    form,
    // Merges into the latest form instead of the one from this render, so two changes in a row do
    // not undo each other. A field given as undefined does overwrite: that is how a choice is
    // cleared.
    set: (changes: Partial<Form>) => setForm((now) => ({ ...now, ...changes })),
    isComplete: title !== "" && Boolean(form.familyId && form.childId),
    busy,
    submit,
  };
}

/**
 * Derived from the hook, so the parts below follow along when its result changes.
 */
type PlanForm = ReturnType<typeof useNewPlan>;

function ForWhom({ plan: { form, set } }: { plan: PlanForm }) {
  const { isAuthenticated } = useAuth();
  // Neither query runs before the user is signed in.
  const asked = { ...useLive(), enabled: isAuthenticated };
  const assignments = trpc.specialist.families.useQuery(undefined, asked);
  const children = trpc.specialist.children.useQuery(undefined, asked);
  const families = assignments.data ?? [];
  // Children of all families arrive in one answer and are narrowed down here. Choosing another
  // family therefore needs no new request.
  const theirs = (children.data ?? []).filter(({ familyId }) => familyId === form.familyId);
  function nameOf(id: number) {
    const child = theirs.find((each) => each.id === id);
    // A newborn may have no name yet.
    return child?.name || child?.birthDate || "?";
  }
  // Without a name the number is shown, so family 7 reads as Family #7 and its chip is never
  // blank.
  const familyName = (id: number) => families.find(({ familyId }) => familyId === id)?.family?.name || `Family #${id}`;
  // Both answers are needed before there is anything to choose. NoAnswer gets both queries, as
  // either one may be the one that is missing.
  if (!assignments.data || !children.data) return <NoAnswer of={[assignments, children]} />;
  // Choosing a family also clears the child, so that a child of the former family cannot remain in
  // the form. The choice of a child appears only after that, and an empty family says so in words.
  return (
    <>
      <LabelledField label="Family *">
        <ChipStrip
          label="Family"
          options={families.map(({ familyId }) => familyId)}
          value={form.familyId ?? null}
          onChange={(familyId) => set({ familyId, childId: undefined })}
          title={familyName}
        />
      </LabelledField>
      {form.familyId !== undefined && (
        <LabelledField label="Child *">
          {theirs.length === 0 && <Text tone="muted">{"No children in this family."}</Text>}
          <ChipStrip
            label="Child"
            options={theirs.map(({ id }) => id)}
            value={form.childId ?? null}
            onChange={(childId) => set({ childId })}
            title={nameOf}
          />
        </LabelledField>
      )}
    </>
  );
}

/**
 * The list belongs to the form, but the words being typed belong to this component. A goal that
 * was typed and not added is therefore not part of the plan.
 */
function Goals({ goals, onChange }: { goals: Goal[]; onChange: (goals: Goal[]) => void }) {
  const [text, setText] = useState("");
  const goal = text.trim();

  function addGoal() {
    // The Add button is disabled for blank text, but the keyboard's done key also comes here and
    // has no such lock.
    if (!goal) return;
    // Hands over a new array and leaves the old one untouched, because React compares the state by
    // identity.
    onChange([...goals, { text: goal, completed: false }]);
    setText("");
  }

  // Removal goes by place and not by words, so of two equal goals only the tapped one disappears.
  // With read, pray, read, removing place 2 leaves read and pray.
  return (
    <LabelledField label="Goals">
      {goals.map((each, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two goals may have the same words
        <Row key={place}>
          <Text style={{ flex: 1 }}>{each.text}</Text>
          <IconButton
            glyph="close"
            tone="error"
            label={`Remove: ${each.text}`}
            onPress={() => onChange(goals.filter((_, other) => other !== place))}
          />
        </Row>
      ))}
      <Row gap={8}>
        <View style={{ flex: 1 }}>
          <InputBox
            placeholder="Add a goal..."
            value={text}
            onChangeText={setText}
            onSubmitEditing={addGoal}
            returnKeyType="done"
          />
        </View>
        <Button kind="secondary" title="Add" disabled={!goal} onPress={addGoal} />
      </Row>
    </LabelledField>
  );
}

/**
 * The least width for one date picker at normal letter size, before any scaling.
 */
const DATE_WIDTH = 140;

function Dates({ form, set }: Pick<PlanForm, "form" | "set">) {
  // Kept from the first render, so the lower limit of both pickers does not shift while the form
  // is open.
  const [now] = useState(() => new Date());
  // Side by side, unless the letters are large.
  const { fontScale } = useWindowDimensions();
  // The basis grows with the letters and the row wraps when two no longer fit. At scale 1 the two
  // ask for 280 together; at scale 2 they ask for 560, so on a narrow phone they stand below each
  // other. flexGrow then fills the rest of the line.
  const place = { flexGrow: 1, flexBasis: DATE_WIDTH * fontScale };
  // A chosen day goes into the form as the text that the picker gives. The start is already filled
  // with today, while the target end begins empty and may stay so.
  return (
    <Row wrap align="flex-start">
      <View style={place}>
        <DatePicker
          label="Start Date"
          placeholder="Select start date"
          value={form.startDate}
          onChange={(startDate) => set({ startDate })}
          minDate={now}
          maxDate={LAST_DAY}
        />
      </View>
      <View style={place}>
        <DatePicker
          label="Target End"
          placeholder="Select end date"
          value={form.targetEndDate}
          onChange={(targetEndDate) => set({ targetEndDate })}
          minDate={now}
          maxDate={LAST_DAY}
        />
      </View>
    </Row>
  );
}
