import { useState } from "react";
import { useAuth } from "@/lib/auth/auth-provider";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { showAlert } from "@/platform/alert";

/** Between these the birth date for a code is chosen. */
export const BIRTH_DATES = { minDate: new Date(1940, 0, 1), maxDate: new Date(2010, 11, 31) };

/** The code by which others find the signed-in user, and how to get one. */
export function useOwnCode() {
  const { isAuthenticated } = useAuth();
  const reading = trpc.links.getMyId.useQuery(undefined, { ...useLive(), enabled: isAuthenticated });
  const { mutate, isPending } = trpc.links.generateMyId.useMutation({ onSuccess: () => reading.refetch() });
  const [birthDate, setBirthDate] = useState("");

  return {
    isAuthenticated,
    /** Until it has come, nobody knows whether there is a code. */
    reading,
    code: (isAuthenticated && reading.data?.publicId) || null,
    birthDate,
    setBirthDate,
    busy: isPending,
    /** `missing` is what the user is told while no date is chosen. */
    generate(missing: { title: string; message: string }) {
      if (/^\d{4}-\d{2}-\d{2}$/.test(birthDate)) mutate({ birthDate });
      else showAlert(missing.title, missing.message);
    },
  };
}

export type OwnCode = ReturnType<typeof useOwnCode>;
