import { useEffect, useState } from "react";
import { publicFetch } from "./requests";

export type RemoteConfig = {
  /** An HTTPS address, or the empty text. */
  donateUrl: string;
  /** Digits only, or the empty text. */
  supportWhatsapp: string;
};

const BLANK: RemoteConfig = { donateUrl: "", supportWhatsapp: "" };

let known: RemoteConfig | null = null;

/** What our server tells everyone; blank until it has answered once in this run. */
export function useRemoteConfig(): RemoteConfig {
  const [config, setConfig] = useState(known ?? BLANK);
  useEffect(() => {
    // Without an answer the fields stay blank, and the next screen that asks tries again.
    Promise.resolve(known ?? fetchConfig()).then(setConfig, () => {});
  }, []);
  return config;
}

async function fetchConfig(): Promise<RemoteConfig> {
  const response = await publicFetch("/api/public/config");
  if (!response.ok) throw new Error(`Refused with ${response.status}`);
  const answer = await response.json();
  known = { donateUrl: safeHttpsUrl(answer.donateUrl), supportWhatsapp: safePhone(answer.supportWhatsapp) };
  return known;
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
