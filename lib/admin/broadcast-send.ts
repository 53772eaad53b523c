import type { BroadcastCategory } from "./broadcast-categories";

/** Whom a broadcast is for. A list without values, and a flag that is false, narrow nothing. */
export type BroadcastAudience = {
  countries: string[];
  cities: string[];
  incompletePersonal: boolean;
  incompleteAnalytical: boolean;
  incompleteChildren: boolean;
  gender?: "vrouw" | "man";
  notLinkedSpouse?: true;
};

type Reach = { roles: string[]; audience: BroadcastAudience };

/** A ready-made message, whose words the server finds for each recipient, or one that was typed. */
export type BroadcastPayload =
  (Reach & { category: BroadcastCategory["key"] }) | (Reach & { subject: string; message: string });

export type BroadcastPayloadResult =
  { ok: true; payload: BroadcastPayload } | { ok: false; reason: "not-ready" | "missing-fields" };

export function buildSendPayload(
  category: BroadcastCategory | null,
  title: string,
  message: string,
  roles: string[],
  audience: BroadcastAudience,
): BroadcastPayloadResult {
  if (category && !category.sendReady) return { ok: false, reason: "not-ready" };
  if (category) return { ok: true, payload: { category: category.key, roles, audience } };
  const words = { subject: title.trim(), message: message.trim() };
  if (!words.subject || !words.message) return { ok: false, reason: "missing-fields" };
  return { ok: true, payload: { ...words, roles, audience } };
}
