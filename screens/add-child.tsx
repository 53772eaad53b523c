import { ComingScreen } from "@/components/shell/coming-screen";

export default function AddChildScreen() {
  return <ComingScreen nl="Kind toevoegen" en="Add child" ar="إضافة طفل" />;
}
