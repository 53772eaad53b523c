/*
 * Reads the stored age category when the provider mounts and shares it, with a way to change it,
 * through a context. While loading is true, a null status means not read yet; afterwards it means
 * that no category is known.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { type AgeStatus, persistAgeGateStatus, readStoredAgeGateStatus } from "./age-status";

export type AgeGateContextValue = {
  status: AgeStatus | null;
  loading: boolean;
  setStatus: (status: AgeStatus) => Promise<void>;
};

const AgeGateContext = createContext<AgeGateContextValue | null>(null);

/** Holds the device's age category. It belongs to the device, not to an account. */
export function AgeGateProvider({ children }: { children: ReactNode }) {
  const [status, setKnownStatus] = useState<AgeStatus | null>(null);
  const [loading, setLoading] = useState(true);

  useEffect(() => {
    readStoredAgeGateStatus()
      .then(setKnownStatus)
      .catch((error) => console.warn("[AgeGate] Could not restore age status:", error))
      .finally(() => setLoading(false));
  }, []);

  async function setStatus(next: AgeStatus) {
    // Stored first, shown second: if storing fails, the error goes to the caller and status keeps
    // its old value.
    await persistAgeGateStatus(next);
    setKnownStatus(next);
  }

  return <AgeGateContext value={{ status, loading, setStatus }}>{children}</AgeGateContext>;
}

export function useAgeGate() {
  const value = useContext(AgeGateContext);
  if (!value) throw new Error("useAgeGate must be used within AgeGateProvider");
  return value;
}
