import { ComingScreen } from "@/components/shell/coming-screen";

export default function LibrarySearchScreen() {
  return <ComingScreen nl="Zoeken in de bibliotheek" en="Search the library" ar="البحث في المكتبة" />;
}
