import { createSharedState } from "@/lib/store/shared-state";

export type ToastKind = "success" | "error" | "info";

/** What the app's one toast says now. */
export const presentToast = createSharedState<{ id: number; message: string; kind: ToastKind } | null>(null);

/** Tells the outcome of an action for a moment, on whatever screen the user is. A later one takes its place. */
export function showToast(message: string, kind: ToastKind = "success") {
  const id = (presentToast.get()?.id ?? 0) + 1;
  presentToast.set({ id, message, kind });
}
