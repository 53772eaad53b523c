/*
 * Creates an item, or changes or deletes the one whose id stands in the route. `useRecordForm`
 * gets the query, the mapping to a form and `send`, which picks the mutation and then refreshes
 * the content and leaves the page.
 */
import { useLocalSearchParams } from "expo-router";
import { trpc } from "@/lib/server/trpc";
import { giveHaptic } from "@/platform/haptics";
import { type ContentForm, contentFormOf, contentInputOf } from "./content-form";
import { useContentRemoval } from "./use-content-removal";
import { COULD_NOT_SAVE, useFailureAlert } from "./use-failure-alert";
import { useLeave } from "./use-leave";
import { READ_ANEW, useRecordForm } from "./use-record-form";

/** The page that creates an item, or changes the one that its route names. */
export function useContentEditor() {
  const { id: routeId } = useLocalSearchParams<{ id?: string }>();
  const isNew = !routeId;
  // NaN when the route has no id; `isNew` then keeps the query off and `send` on its creating
  // branch.
  const id = Number.parseInt(routeId ?? "", 10);
  const reading = trpc.content.get.useQuery({ id }, { enabled: !isNew, ...READ_ANEW });

  const { content } = trpc.useUtils();
  const leave = useLeave();
  const tellFailure = useFailureAlert();
  const creation = trpc.content.create.useMutation();
  const correction = trpc.content.update.useMutation();
  const { remove } = useContentRemoval();

  async function send(form: ContentForm) {
    // A new item goes without its empty texts. A correction carries the whole form, so a text that
    // was cleared reaches the server as empty.
    await (isNew ? creation.mutateAsync(contentInputOf(form)) : correction.mutateAsync({ id, ...form }));
    giveHaptic("success");
    content.invalidate();
    leave();
  }

  const record = useRecordForm({
    reading,
    formOf: contentFormOf,
    isNew,
    send,
    onFailure: (error) => tellFailure(error, COULD_NOT_SAVE),
  });
  return { ...record, remove: () => remove(id, leave) };
}
