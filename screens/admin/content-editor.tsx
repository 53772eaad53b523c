import { ComingScreen } from "@/components/shell/coming-screen";

export default function ContentEditorScreen() {
  return <ComingScreen nl="Inhoud toevoegen" en="Add content" ar="إضافة محتوى" />;
}
