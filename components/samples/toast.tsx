/*
 * Draws a button for each kind of toast; pressing it shows a toast of that kind with the button's
 * own title as message.
 */
import { Button } from "@/components/ui/button";
import { showToast, type ToastKind } from "@/lib/dialogs/toast";
import { useTexts } from "@/lib/i18n/use-texts";

export function ToastSample() {
  const { tx } = useTexts();
  // The Record type makes a new ToastKind fail to compile until it has a message here; the list of
  // buttons below is separate.
  const messages: Record<ToastKind, string> = {
    success: tx("Opgeslagen", "Saved", "تم الحفظ"),
    error: tx("Geen verbinding", "No connection", "لا يوجد اتصال"),
    info: tx("Alles is bijgewerkt", "Everything is up to date", "كل شيء محدَّث"),
  };
  return (["success", "error", "info"] as const).map((kind) => (
    <Button key={kind} kind="secondary" title={messages[kind]} onPress={() => showToast(messages[kind], kind)} />
  ));
}
