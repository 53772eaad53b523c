import { ComingScreen } from "@/components/shell/coming-screen";

export default function ArticleGeneratorScreen() {
  return (
    <ComingScreen
      nl="Artikelen genereren met AI"
      en="Generate articles with AI"
      ar="توليد المقالات بالذكاء الاصطناعي"
    />
  );
}
