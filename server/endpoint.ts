import type { FastifyInstance } from "fastify";
import type { z } from "zod";
import { findCaller } from "./accounts";
import type { Account } from "./records";
import { Refusal } from "./refusal";
import type { Service } from "./service";

type Route = `${"GET" | "POST"} /${string}`;
type Answer<Input, Caller> = (call: { service: Service; account: Caller; input: Input }) => object | Promise<object>;

export type Endpoint = (app: FastifyInstance, service: Service) => void;

const endpointFor =
  <Caller>(admit: (account: Account | null) => Caller) =>
  <Input>(route: Route, schema: z.ZodType<Input>, answer: Answer<Input, Caller>): Endpoint =>
  (app, service) => {
    const [method, url] = route.split(" ");
    app.route({
      method,
      url,
      handler: async ({ headers, body, query, params }) => {
        const account = admit(findCaller(service, headers.authorization));
        const input = { ...(body as object), ...(query as object), ...(params as object) };
        return answer({ service, account, input: schema.parse(input) });
      },
    });
  };

/**
 * A plain endpoint for everyone, "GET /api/library/book/:id"; `account` is null for who is signed out. Its input is all
 * that the body, the address and the address's query say.
 */
export const openEndpoint = endpointFor((account) => account);

/** The same for who is signed in. */
export const signedInEndpoint = endpointFor((account) => {
  if (!account) throw new Refusal(401, "Sign in first.");
  return account;
});
