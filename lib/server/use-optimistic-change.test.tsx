import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { createQueryClient } from "./query-client";
import { createTRPCClient, trpc } from "./trpc";
import { useOptimisticChange } from "./use-optimistic-change";

// The server holds a number. Each change that it accepts, and only then, adds to it.
let held: number;
let reads: number;
let answers: ((accepted: boolean) => void)[];

const reply = (json: unknown, status = 200) =>
  new Response(JSON.stringify([status === 200 ? { result: { data: { json } } } : { error: { json } }]), { status });

beforeEach(() => {
  held = 10;
  reads = 0;
  answers = [];
  global.fetch = jest.fn(async (_address, options) => {
    if (options?.method !== "POST") {
      reads++;
      return reply(held);
    }
    const accepted = await new Promise<boolean>((resolve) => answers.push(resolve));
    if (accepted) held++;
    return accepted ? reply(null) : reply({ message: "refused", code: -32600, data: { code: "BAD_REQUEST" } }, 400);
  });
});

async function openCounter(onFailure?: () => void) {
  const queryClient = createQueryClient();
  const client = createTRPCClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <trpc.Provider client={client} queryClient={queryClient}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </trpc.Provider>
  );
  const { result } = renderHook(
    () => ({
      shown: trpc.messages.totalUnread.useQuery().data,
      add: trpc.profile.updateLanguage.useMutation(
        useOptimisticChange(trpc.messages.totalUnread, undefined, {
          apply: (count) => count + 1,
          revert: (count) => count - 1,
          onFailure,
        }),
      ),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.shown).toBe(10));
  return result;
}

test("changes show at once, and only the refused one goes back", async () => {
  const onFailure = jest.fn();
  const counter = await openCounter(onFailure);
  for (const sent of [1, 2]) {
    act(() => counter.current.add.mutate({ language: "nl" }));
    await waitFor(() => expect([counter.current.shown, answers.length]).toEqual([10 + sent, sent]));
  }

  act(() => answers[0](false));
  await waitFor(() => expect(onFailure).toHaveBeenCalled());
  // The second change is still on its way: the server's answer of now doesn't hold it yet.
  await waitFor(() => expect([counter.current.shown, reads]).toEqual([11, 1]));

  held = 20;
  act(() => answers[1](true));
  await waitFor(() => expect([counter.current.shown, reads]).toEqual([21, 2]));
});
