import { useLocalSearchParams } from "expo-router";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { giveHaptic } from "@/platform/haptics";
import { contentFormOf, contentInputOf } from "./content-form";
import { useContentRemoval } from "./use-content-removal";
import { COULD_NOT_SAVE, useFailureAlert } from "./use-failure-alert";
import { useLeave } from "./use-leave";
import { READ_ANEW, useRecordForm } from "./use-record-form";

/** The page that creates an item, or changes the one that its route names. */
export function useContentEditor() {
  const { id: routeId } = useLocalSearchParams<{ id?: string }>();
  const isNew = !routeId;
  const id = Number.parseInt(routeId ?? "", 10);
  const reading = trpc.content.get.useQuery({ id }, { enabled: !isNew, ...READ_ANEW });
  const { form, change, canSave, hasFailed } = useRecordForm({ reading, formOf: contentFormOf, isNew });

  const { content } = trpc.useUtils();
  const leave = useLeave();
  const tellFailure = useFailureAlert();
  const saving = {
    onSuccess() {
      giveHaptic("success");
      content.invalidate();
      leave();
    },
    onError: (error: unknown) => tellFailure(error, COULD_NOT_SAVE),
  };
  const creation = useSingleCall(trpc.content.create.useMutation(saving));
  const correction = useSingleCall(trpc.content.update.useMutation(saving));
  const { remove } = useContentRemoval();

  function save() {
    const input = contentInputOf(form);
    return isNew ? creation.send(input) : correction.send({ id, ...input });
  }

  return {
    isNew,
    form,
    change,
    canSave,
    hasFailed,
    readAgain: reading.refetch,
    save,
    isSaving: creation.busy || correction.busy,
    remove: () => remove(id, leave),
  };
}
