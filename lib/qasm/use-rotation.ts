import { useEffect, useMemo, useState } from "react";
import { useInView } from "@/lib/async/use-in-view";
import { parseStored } from "@/lib/store/records";
import { getItem, updateItem } from "@/platform/store";
import {
  createQasmState,
  isQasmState,
  type QasmState,
  qasmStorageKey,
  syncWivesFromPartners,
  type Wife,
} from "./rotation";

type Options = {
  userId: number | undefined;
  /** His confirmed wives, as far as they are known. */
  wives: readonly Wife[];
  /** He may keep a rotation of them, by the best that is known. */
  isSettled: boolean;
  /** They have just come from the server. */
  isCurrent: boolean;
};

/** The rotation on this phone, and the way to change it. Without an answer of the store nothing is written. */
export function useRotation({ userId, wives, isSettled, isCurrent }: Options) {
  const key = userId === undefined ? null : qasmStorageKey(userId);
  const inView = useInView();
  const [stored, setStored] = useState<string | null>(null);
  const rotation = useMemo(() => rotationIn(stored), [stored]);
  const [loading, setLoading] = useState<"running" | "failed" | "done">("running");
  const [attempt, setAttempt] = useState(1);

  // In a browser, another tab may have changed it while this one lay behind.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a further attempt reads once more
  useEffect(() => {
    if (!key || !inView) return;
    let isOutdated = false;
    getItem(key).then(
      (text) => {
        if (isOutdated) return;
        setStored(text);
        setLoading("done");
      },
      () => isOutdated || setLoading("failed"),
    );
    return () => {
      isOutdated = true;
    };
  }, [key, inView, attempt]);

  /** Works on what the store holds now, also when taps come faster than drawings. */
  function change(work: (state: QasmState) => QasmState) {
    if (!key) return;
    const changed = updateItem(key, (text) => JSON.stringify(work(rotationIn(text) ?? createQasmState(wives))));
    changed.then(setStored, () => {});
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what comes from outside brings the wives in line
  useEffect(() => {
    if (loading !== "done" || !isSettled) return;
    // An older list could take a wife out of the rotation who has just joined it.
    change((state) => (isCurrent ? syncWivesFromPartners(state, wives).state : state));
  }, [loading, key, isSettled, isCurrent, wives]);

  return {
    rotation,
    /** Confirmed wives of whom he hasn't said yet how to welcome them. */
    newWives: rotation && isCurrent ? syncWivesFromPartners(rotation, wives).newWives : [],
    change,
    failed: loading === "failed",
    retry() {
      setLoading("running");
      setAttempt(attempt + 1);
    },
  };
}

function rotationIn(text: string | null): QasmState | null {
  const stored = parseStored(text);
  return isQasmState(stored) ? { ...stored, undoStack: stored.undoStack ?? [] } : null;
}
