import { useBusy } from "@/lib/async/use-jobs";

/**
 * A change that a second tap, or the keyboard's "done", doesn't send again while it is under way. What follows its
 * success belongs to the mutation itself; a failure says nothing.
 */
export function useSingleCall<Input>({ mutateAsync }: { mutateAsync: (input: Input) => Promise<unknown> }) {
  const { busy, run } = useBusy();
  const send = (input: Input) =>
    run(async () => {
      await mutateAsync(input).catch(() => {});
    });
  return { busy, send };
}
