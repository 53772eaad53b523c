/*
 * Joins the stored contact list with a form that looks somebody up by code and adds them under a
 * category. A search passes from the typed code to the server, and its answer lands in either
 * `found` or `problem`; adding turns `found` into a stored person. Searching and adding both go
 * through the same `run`, which `busy` reports on.
 */
import { useState } from "react";
import { useBusy } from "@/lib/async/use-jobs";
import { trpc } from "@/lib/server/trpc";
import { useStored } from "@/lib/store/use-stored";
import {
  addNetworkPerson,
  type ContactCategory,
  type FoundUser,
  getByCategory,
  NETWORK_KEY,
  parseNetwork,
  personFrom,
  removeNetworkPerson,
} from "./contacts";

type SearchProblem = "empty" | "nobody" | "failed";

/** The user's contacts, and the search that finds new ones by their code. The screen keeps it, whatever it shows. */
export function useContacts() {
  const people = useStored(NETWORK_KEY, parseNetwork) ?? [];
  const { links } = trpc.useUtils();
  const { busy, run } = useBusy();
  const [isOpen, setOpen] = useState(false);
  const [code, setCode] = useState("");
  const [found, setFound] = useState<FoundUser | null>(null);
  const [problem, setProblem] = useState<SearchProblem | null>(null);

  async function lookUp(publicId: string) {
    setProblem(null);
    setFound(null);
    try {
      // With a stale time of 0 the server is asked again, even when the same code was looked up a
      // moment ago.
      const user = await links.lookupUser.fetch({ publicId }, { staleTime: 0 });
      setFound(user);
      if (!user) setProblem("nobody");
    } catch {
      setProblem("failed");
    }
  }

  function reset() {
    setCode("");
    setFound(null);
    setProblem(null);
    setOpen(false);
  }

  return {
    inCategory: (category: ContactCategory) => getByCategory(people, category),
    /** What the phone can't write stays on the screen as it was. */
    remove: (id: string) => removeNetworkPerson(id).catch(() => {}),
    form: {
      isOpen,
      setOpen,
      code,
      setCode,
      found,
      problem,
      busy,
      search() {
        const publicId = code.trim();
        if (publicId) run(() => lookUp(publicId));
        else setProblem("empty");
      },
      add: (category: ContactCategory) =>
        run(async () => {
          // The form is emptied and closed only after the write succeeded. When it fails, the
          // person found stays, so adding can be tried again.
          if (found) await addNetworkPerson(personFrom(found, category)).then(reset, () => {});
        }),
    },
  };
}

export type Contacts = ReturnType<typeof useContacts>;
