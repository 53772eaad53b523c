import { ComingScreen } from "@/components/shell/coming-screen";

export default function AddBookScreen() {
  return <ComingScreen nl="Boek toevoegen" en="Add a book" ar="إضافة كتاب" />;
}
