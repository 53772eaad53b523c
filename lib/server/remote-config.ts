import { useEffect } from "react";
import { createSharedState, useSharedState } from "@/lib/store/shared-state";
import { publicFetch } from "./requests";

export type RemoteConfig = {
  /** An HTTPS address, or the empty text. */
  donateUrl: string;
  /** Digits only, or the empty text. */
  supportWhatsapp: string;
};

const BLANK: RemoteConfig = { donateUrl: "", supportWhatsapp: "" };

const known = createSharedState<RemoteConfig | null>(null);

/** What our server tells everyone; blank until it has answered once in this run. */
export function useRemoteConfig(): RemoteConfig {
  const config = useSharedState(known);
  useEffect(() => {
    // Without an answer the fields stay blank, and the next screen that asks tries again.
    if (!known.get()) fetchConfig().then(known.set, () => {});
  }, []);
  return config ?? BLANK;
}

async function fetchConfig(): Promise<RemoteConfig> {
  const response = await publicFetch("/api/public/config");
  if (!response.ok) throw new Error(`Refused with ${response.status}`);
  const answer = await response.json();
  return { donateUrl: safeHttpsUrl(answer.donateUrl), supportWhatsapp: safePhone(answer.supportWhatsapp) };
}

export function safeHttpsUrl(value: unknown): string {
  try {
    const address = new URL(String(value ?? "").trim());
    return address.protocol === "https:" ? address.href : "";
  } catch {
    return "";
  }
}

export const safePhone = (value: unknown): string => String(value ?? "").replace(/\D/g, "");
