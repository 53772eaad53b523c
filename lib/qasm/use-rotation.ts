import { useEffect, useRef, useState } from "react";
import { parseStored, writeRecord } from "@/lib/store/records";
import { getItem } from "@/platform/store";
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
  const latest = useRef<QasmState | null>(null);
  const [rotation, setRotation] = useState<QasmState | null>(null);
  const [loading, setLoading] = useState<"running" | "failed" | "done">("running");
  const [attempt, setAttempt] = useState(1);

  function show(state: QasmState | null) {
    latest.current = state;
    setRotation(state);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a further attempt reads once more
  useEffect(() => {
    if (!key) return;
    let isOutdated = false;
    show(null);
    setLoading("running");
    getItem(key).then(
      (text) => {
        if (isOutdated) return;
        const stored = parseStored(text);
        show(isQasmState(stored) ? { ...stored, undoStack: stored.undoStack ?? [] } : null);
        setLoading("done");
      },
      () => isOutdated || setLoading("failed"),
    );
    return () => {
      isOutdated = true;
    };
  }, [key, attempt]);

  function save(state: QasmState) {
    if (!key) return;
    show(state);
    writeRecord(key, state).catch(() => {});
  }

  /** Works on the latest record, also when taps come faster than drawings. */
  function change(work: (state: QasmState) => QasmState) {
    const before = latest.current;
    const after = before && work(before);
    if (after && after !== before) save(after);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what comes from outside brings the wives in line
  useEffect(() => {
    if (loading !== "done" || !isSettled) return;
    if (!latest.current) return save(createQasmState(wives));
    // An older list could take a wife out of the rotation who has just joined it.
    if (!isCurrent) return;
    const { state } = syncWivesFromPartners(latest.current, wives);
    if (JSON.stringify(state) !== JSON.stringify(latest.current)) save(state);
  }, [loading, key, isSettled, isCurrent, wives]);

  return {
    rotation,
    /** Confirmed wives of whom he hasn't said yet how to welcome them. */
    newWives: rotation && isCurrent ? syncWivesFromPartners(rotation, wives).newWives : [],
    change,
    failed: loading === "failed",
    retry: () => setAttempt(attempt + 1),
  };
}
