import { presentToast } from "@/lib/dialogs/toast";
import { useSharedState } from "@/lib/store/shared-state";
import { SyncToast } from "./sync-toast";

/** Shows what `showToast` says, above every screen. */
export function ToastHost() {
  const toast = useSharedState(presentToast);
  if (!toast) return null;
  // A key of its own gives also the same words their full time again.
  return (
    <SyncToast key={toast.id} visible message={toast.message} type={toast.kind} onHide={() => presentToast.set(null)} />
  );
}
