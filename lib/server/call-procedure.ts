import type { inferProcedureInput, inferProcedureOutput } from "@trpc/server";
import { isRecord, parseStored } from "@/lib/store/records";
import type { AppRouter } from "@/server/router";
import { plainAnswer } from "./plain-answer";
import { authedFetch, publicFetch, type RequestOptions } from "./requests";

type Groups = AppRouter["_def"]["record"];

/** The dotted names of all queries, or of all mutations. */
export type NameOf<Kind extends "query" | "mutation"> = {
  [Group in keyof Groups & string]: {
    [Name in keyof Groups[Group] & string]: Groups[Group][Name] extends { _def: { type: Kind } }
      ? `${Group}.${Name}`
      : never;
  }[keyof Groups[Group] & string];
}[keyof Groups & string];

export type Named<Path> = Path extends `${infer Group extends keyof Groups & string}.${infer Name}`
  ? Groups[Group][Name & keyof Groups[Group]]
  : never;

export type CallOptions = {
  /** False for what must work signed out. */
  withToken?: boolean;
};

type CallArguments<Path, Input = inferProcedureInput<Named<Path>>> = undefined extends Input
  ? [input?: Input, options?: CallOptions]
  : [input: Input, options?: CallOptions];

export type ProcedureAnswer<Output> = {
  ok: boolean;
  status: number;
  /** Our server itself says that there is no such thing; a proxy's 404 says nothing about it. */
  isMissing: boolean;
  /** What our server itself says of a refusal. */
  error?: { message?: string; data?: { code?: string } };
  /** Absent when the server refuses. */
  output?: Output;
  /** The same as it came: with null for what is absent, or for an empty list. */
  rawOutput?: unknown;
  /** All that came, parsed; null when it isn't JSON. */
  body: unknown;
};

/** Has our server change something, from code that runs without screens. Fails only without an answer. */
export const callProcedure = <Path extends NameOf<"mutation">>(path: Path, ...args: CallArguments<Path>) => {
  const [input, options] = args;
  return ask<inferProcedureOutput<Named<Path>>>(
    `/api/trpc/${path}`,
    { method: "POST", body: JSON.stringify({ json: input }) },
    options,
  );
};

/** Reads something from our server, from code that runs without screens. Fails only without an answer. */
export const queryProcedure = <Path extends NameOf<"query">>(path: Path, ...args: CallArguments<Path>) => {
  const [input, options] = args;
  const query = input === undefined ? "" : `?input=${encodeURIComponent(JSON.stringify({ json: input }))}`;
  return ask<inferProcedureOutput<Named<Path>>>(`/api/trpc/${path}${query}`, { method: "GET" }, options);
};

type Body<Output> = {
  result?: { data?: { json?: Output } | Output };
  error?: { json?: ProcedureAnswer<Output>["error"] };
};

async function ask<Output>(
  address: string,
  request: RequestOptions,
  { withToken = true }: CallOptions = {},
): Promise<ProcedureAnswer<Output>> {
  const send = withToken ? authedFetch : publicFetch;
  const response = await send(address, { ...request, headers: { "Content-Type": "application/json" } });
  const body = parseStored<Body<Output>>(await response.text());
  // The sign-in page of a public network answers everything with a success, too.
  if (response.ok && body === null) throw new Error("Somebody else than our server answered");
  const data = body?.result?.data;
  // Some answers come without the wrapping.
  const rawOutput = isRecord(data) && "json" in data ? (data.json as Output) : (data as Output | undefined);
  const error = body?.error?.json;
  const isMissing = response.status === 404 && error?.data?.code === "NOT_FOUND";
  return {
    ok: response.ok,
    status: response.status,
    isMissing,
    error,
    output: plainAnswer(rawOutput),
    rawOutput,
    body,
  };
}
