import { TRPCError } from "@trpc/server";
import { EXCHANGED, type Shape } from "./exchanged-members";
import type { Service } from "./service";

/** How the app's own service may differ from this server, which knows more than it. */
const TRAITS = {
  strip: "keeps and answers only the members that the app has always exchanged",
  refuse: "refuses a request with any other member",
  nulls: "answers null for what is absent",
  bare: "answers null for an empty list, too",
  dates: "answers moments as dates; a test outside a browser still gets texts",
  effects: "does less with what it is told; look for hasTrait to see what",
};

export type Trait = keyof typeof TRAITS;

export const hasTrait = ({ traits = [] }: Pick<Service, "traits">, trait: Trait) => traits.includes(trait);

/** "strip,nulls" and the like. */
export function traitsFrom(names = ""): Trait[] {
  const wanted = names.split(",").filter(Boolean);
  const unknown = wanted.find((name) => !Object.hasOwn(TRAITS, name));
  if (unknown) throw new Error(`A service can't be "${unknown}". It can be: ${Object.keys(TRAITS).join(", ")}.`);
  return wanted as Trait[];
}

/** What the service makes of a request. */
export function understood(service: Service, procedure: string, input: unknown): unknown {
  const refuses = hasTrait(service, "refuse");
  if (!refuses && !hasTrait(service, "strip")) return input;
  const shapes = EXCHANGED[procedure];
  if (!shapes) throw new TRPCError({ code: "NOT_FOUND", message: `No procedure found on path "${procedure}"` });
  return only(input, shapes[0], (member) => {
    if (!refuses) return;
    service.log(`${procedure} refused: it doesn't know "${member}"`);
    throw new TRPCError({ code: "BAD_REQUEST", message: `Unrecognized key: ${member}` });
  });
}

/** What of an answer the service would give. */
export function answered(service: Service, procedure: string, output: unknown): unknown {
  const is = (trait: Trait) => hasTrait(service, trait);
  const shape = EXCHANGED[procedure]?.[1] ?? "whole";
  const strips = is("strip") || is("refuse");
  if (strips && Object.keys(shape).length === 0) return undefined;
  let answer = strips ? only(output, shape) : output;
  if (is("nulls") || is("bare")) answer = withNulls(answer, shape, is("bare"));
  if (is("dates") && !TEXT_MOMENTS.test(procedure)) answer = withDates(answer);
  return answer;
}

const entries = (value: object): [name: string, member: unknown][] => Object.entries(value);

function only(value: unknown, shape: Shape, drop: (member: string) => void = () => {}): unknown {
  if (shape === "whole" || typeof value !== "object" || value === null) return value;
  if (Array.isArray(value)) return Array.isArray(shape) ? value.map((item) => only(item, shape[0], drop)) : value;
  if (Array.isArray(shape)) return value;
  const known = entries(value).filter(([name, member]) => {
    if (!Object.hasOwn(shape, name) && member !== undefined) drop(name);
    return Object.hasOwn(shape, name);
  });
  return Object.fromEntries(known.map(([name, member]) => [name, only(member, shape[name], drop)]));
}

/** As the columns of a database come. */
function withNulls(value: unknown, shape: Shape, isBare: boolean): unknown {
  if (Array.isArray(value) && Array.isArray(shape)) return value.map((item) => withNulls(item, shape[0], isBare));
  if (shape === "whole" || Array.isArray(shape) || Array.isArray(value)) return value;
  if (typeof value !== "object" || value === null) return value;
  const answer = Object.fromEntries(Object.keys(shape).map((name) => [name, null] as [string, unknown]));
  for (const [name, member] of entries(value)) {
    const isEmpty = member === undefined || (isBare && Array.isArray(member) && member.length === 0);
    answer[name] = isEmpty ? null : withNulls(member, shape[name] ?? "whole", isBare);
  }
  return answer;
}

/** These groups have always told moments as texts. */
const TEXT_MOMENTS = /^(profile|links|newsletter|aiChat|weeklyData|auth|cycle|content)\./;
const MOMENT = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d+)?Z$/;

function withDates(value: unknown): unknown {
  if (typeof value === "string") return MOMENT.test(value) ? new Date(value) : value;
  if (typeof value !== "object" || value === null) return value;
  if (Array.isArray(value)) return value.map(withDates);
  return Object.fromEntries(entries(value).map(([name, member]) => [name, withDates(member)]));
}
