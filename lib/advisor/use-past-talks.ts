/*
 * Drives the list of earlier talks: loading, filtering by person and words, choosing, resuming,
 * sharing and deleting. found holds the talks as they were listed; on each render their names are
 * brought up to date into entries, and the filters and deletions work on those. Slow work runs
 * under a key in jobs, which tells the screen what is busy. Ids of deleted talks stay in a ref,
 * and a list that arrives is checked against it before it is shown. The chat is handed the talks
 * that were deleted, and is told to stop resuming when the list is hidden or closed.
 */
import { useRef, useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { useJobs } from "@/lib/async/use-jobs";
import { useAuth } from "@/lib/auth/auth-provider";
import { type Question, useConfirm } from "@/lib/dialogs/use-confirm";
import { asTyped } from "@/lib/i18n/as-typed";
import { useTexts } from "@/lib/i18n/use-texts";
import { showAlert } from "@/platform/alert";
import type { AdvisorHistoryEntry } from "./conversation";
import { listCopies } from "./device-copies";
import { shareTalk } from "./share-talk";
import { deleteTalk, listTalks, readTalk } from "./talks";
import type { AdvisorChat } from "./use-advisor-chat";

/** Those about the chosen person, whose title or name holds the searched words. */
export function findEntries(entries: AdvisorHistoryEntry[], person: string | null, search: string) {
  const words = asTyped(search);
  // Both conditions must hold. A search of only spaces matches each talk, and a person of null
  // stands for everyone. Names are compared exactly, so the entries must already carry the present
  // name when person does.
  return entries.filter(
    ({ title, childName }) =>
      (person === null || childName === person) &&
      (!search.trim() || [title, childName].some((text) => asTyped(text).includes(words))),
  );
}

/** A child may have been corrected since. Of some talks only the name is known that it had then. */
export function presentName({ childId, childName, consultationType }: AdvisorHistoryEntry, children: Child[]) {
  // Matters when the id finds no child. A name that a child bears today is then kept, even if
  // another child had it formerly. Otherwise the former names are searched: a talk stored under
  // "Sara" shows "Sarah" if that child's formerNames hold "Sara".
  const isKnown = consultationType !== "child" || children.some(({ name }) => name === childName);
  const wasCalled = ({ formerNames = [] }: Child) => formerNames.some(({ name }) => name === childName);
  const child = findChild(children, childId) ?? (isKnown ? undefined : children.find(wasCalled));
  return child?.name ?? childName;
}

/** The list of earlier talks, which lies over the chat: what it shows, and what can be done with it. */
export function usePastTalks(chat: AdvisorChat) {
  const { state } = useAppState();
  const { user } = useAuth();
  const { t, tx, dig, language } = useTexts();
  const confirm = useConfirm();
  const jobs = useJobs<string>();
  const accountId = user?.id ?? 0;
  const [isOpen, setOpen] = useState(false);
  const [found, setFound] = useState<AdvisorHistoryEntry[]>([]);
  const [person, setPerson] = useState<string | null>(null);
  const [search, setSearch] = useState("");
  /** The ids of what is chosen, while the user chooses. */
  const [selected, setSelected] = useState<string[] | null>(null);
  const [isUnanswered, setUnanswered] = useState(false);
  const hasWarned = useRef(false);
  /** A list that was asked for before a deletion still names what is gone. */
  const deleted = useRef(new Set<string>());
  const entries = found.map((entry) => ({ ...entry, childName: presentName(entry, state.children) }));

  // What was shown stays when nothing is found anywhere.
  function show(list: AdvisorHistoryEntry[]) {
    // The deleted ones are dropped after the length check, so a list that names nothing but
    // deleted talks does empty the screen.
    if (list.length > 0) setFound(list.filter(({ id }) => !deleted.current.has(id)));
  }

  async function loadConversationHistory() {
    // The server may take its time.
    if (entries.length === 0) show(await listCopies(accountId));
    // The copies on the phone have filled an empty list by now, so there is something to read
    // while listTalks runs; its list then replaces them.
    const { entries: all, refused, unanswered } = await listTalks(accountId);
    show(all);
    setUnanswered(unanswered);
    if (!refused || hasWarned.current) return;
    hasWarned.current = true;
    showAlert(
      tx("Could not load conversations", "Could not load conversations", "تعذّر جلب المحادثات"),
      tx(
        "De server weigerde het verzoek; wat je ziet staat alleen op deze telefoon. Log uit en weer in.",
        "The server refused the request; what you see is stored on this phone only. Sign out and back in.",
        "لم يقبل الخادم الطلب، وما تراه هنا محفوظٌ على هذا الهاتف فقط. سجّل الخروج ثمّ الدخول مرّةً أخرى.",
      ),
    );
  }

  /** One after another. What the server still has stays in the list. */
  async function remove(targets: AdvisorHistoryEntry[], question: Question) {
    if (targets.length === 0 || !(await confirm({ destructive: true, ...question }))) return;
    await jobs.run("delete", async () => {
      // Each id is noted as soon as its deletion succeeds, so a load that ends in between can't
      // bring that talk back.
      for (const entry of targets) if (await deleteTalk(accountId, entry)) deleted.current.add(entry.id);
      // Goes by the deleted ids, not by the targets: if one of three deletions failed, two talks
      // are handed to the chat and leave the list, and the third stays and raises the alert below.
      chat.closeIfAmong(targets.filter(({ id }) => deleted.current.has(id)));
      setFound((now) => now.filter(({ id }) => !deleted.current.has(id)));
      setSelected(null);
      if (targets.some(({ id }) => !deleted.current.has(id))) {
        showAlert(
          tx("Niet verwijderd", "Not deleted", "لم يُحذف"),
          tx(
            "Verwijderen is niet gelukt. Controleer uw internetverbinding en probeer het opnieuw.",
            "Deleting failed. Check your internet connection and try again.",
            "تعذّر الحذف. تحقق من اتصالك بالإنترنت وحاول مرة أخرى.",
          ),
        );
      }
    });
  }

  async function share(entry: AdvisorHistoryEntry) {
    const found = await readTalk(accountId, entry);
    if (found?.messages?.length) return await shareTalk(entry, found.messages, language);
    showAlert(
      tx("Error", "Error", "خطأ"),
      tx("Conversation not found", "Conversation not found", "لم يتم العثور على المحادثة"),
    );
  }

  const load = () => jobs.run("load", loadConversationHistory);

  return {
    isOpen,
    /** All of them, whatever is searched for. */
    reading: { data: entries, isLoading: jobs.isRunning("load"), isError: isUnanswered, refetch: load },
    entries: findEntries(entries, person, search),
    people: [...new Set(entries.map(({ childName }) => childName).filter(Boolean))],
    person,
    setPerson,
    search,
    setSearch,
    selected,
    isDeleting: jobs.isRunning("delete"),
    // The key must match the one that shareConversation runs under, so that each talk shows its
    // own progress.
    isSharing: ({ id }: AdvisorHistoryEntry) => jobs.isRunning(`share ${id}`),

    /** With a name, the talks about that person. */
    open(about: string | null = null) {
      // Without a name this clears an earlier choice of person. The load runs on each opening,
      // while what was found before is already shown.
      setPerson(about);
      setOpen(true);
      load();
    },
    /** Leaves what was chosen as it is. */
    hide() {
      chat.stopResuming();
      setOpen(false);
    },
    close() {
      chat.stopResuming();
      setOpen(false);
      setSelected(null);
      setPerson(null);
    },
    // null means not choosing; an empty list means choosing with nothing chosen yet. Turning it
    // off drops what was chosen.
    toggleSelecting: () => setSelected((now) => (now ? null : [])),
    // An empty list is truthy, so the first tap counts; outside choosing, now is null and stays
    // null.
    toggleConvSelection: ({ id }: AdvisorHistoryEntry) =>
      setSelected((now) => now && (now.includes(id) ? now.filter((other) => other !== id) : [...now, id])),

    resumeConversation: (entry: AdvisorHistoryEntry) =>
      jobs.run(`resume ${entry.id}`, async () => {
        if (await chat.resumeConversation(entry)) setOpen(false);
      }),
    shareConversation: (entry: AdvisorHistoryEntry) =>
      jobs.run(`share ${entry.id}`, () =>
        share(entry).catch((error) => console.error("Error sharing conversation:", error)),
      ),

    deleteConversation: (entry: AdvisorHistoryEntry) =>
      remove([entry], {
        title: tx("Gesprek verwijderen", "Delete Conversation", "حذف المحادثة"),
        message: tx(
          "Weet je zeker dat je dit gesprek wilt verwijderen?",
          "Are you sure you want to delete this conversation?",
          "هل أنت متأكد من حذف هذه المحادثة؟",
        ),
        action: t("settings.delete"),
      }),
    deleteSelectedConversations() {
      // In the order in which they were chosen.
      const targets = (selected ?? []).flatMap((id) => entries.find((entry) => entry.id === id) ?? []);
      // Ids that are no longer in entries were dropped above, so the count in the question matches
      // what will be tried. Chosen talks that the search hides are among the targets.
      const count = dig(targets.length);
      return remove(targets, {
        title: tx("Geselecteerde verwijderen", "Delete Selected", "حذف المحادثات المحددة"),
        message: tx(
          `${count} gesprekken verwijderen?`,
          `Delete ${count} conversations?`,
          `هل تريد حذف ${count} محادثة؟`,
        ),
        action: t("settings.delete"),
      });
    },
    /** All that are about the chosen person, whatever is searched for. */
    deleteAllConversations() {
      const targets = findEntries(entries, person, "");
      const count = dig(targets.length);
      return remove(targets, {
        title: tx("Alles verwijderen", "Delete All", "حذف جميع المحادثات"),
        message: tx(
          `Alle ${count} gesprekken verwijderen?`,
          `Delete all ${count} conversations?`,
          `هل تريد حذف جميع المحادثات (${count})؟`,
        ),
        action: tx("Alles verwijderen", "Delete All", "حذف الكل"),
      });
    },
  };
}

export type PastTalks = ReturnType<typeof usePastTalks>;
