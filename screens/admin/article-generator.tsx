/*
 * Lets an admin paste source material, choose settings and sections, and have an article generated
 * from them. The plan and the generation state come from one hook; the screen itself keeps
 * nothing. Each input hands back just the field it changed through the same change function, and
 * the new plan flows down again as props. The button, the progress line and the finished article
 * all follow from what that hook returns.
 */
import { ArticleSettings } from "@/components/admin/content/article-settings";
import { ArticleStructure } from "@/components/admin/content/article-structure";
import { GeneratedArticle } from "@/components/admin/content/generated-article";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { LabelledInput } from "@/components/ui/labelled-field";
import { PageTitle } from "@/components/ui/page-title";
import { saidAloud } from "@/components/ui/said-aloud";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { useArticleGenerator } from "@/lib/admin/use-article-generator";
import { useTexts } from "@/lib/i18n/use-texts";

export default function ArticleGeneratorScreen() {
  const { tx } = useTexts();
  // The button is disabled by canGenerate and marked busy by isGenerating, two separate flags. The
  // result is drawn as soon as article is set, whatever isGenerating says, so an article still
  // held during a new run would show below the progress line.
  const { plan, change, canGenerate, generate, isGenerating, article } = useArticleGenerator();

  return (
    <ScreenContainer>
      <ScreenScroll>
        <PageTitle
          title={tx("Artikelgenerator", "Article generator", "مولّد المقالات")}
          hint={tx(
            "Genereer islamitische opvoedingsartikelen vanuit bronmateriaal",
            "Generate Islamic parenting articles from source material",
            "توليد مقالات تربوية إسلامية من مادة مصدر",
          )}
        />
        <Source text={plan.sourceContent} onChange={(sourceContent) => change({ sourceContent })} />
        <ArticleSettings plan={plan} onChange={change} />
        <ArticleStructure sections={plan.sections} onChange={(sections) => change({ sections })} />
        <Button
          title={tx("Artikel genereren", "Generate article", "توليد المقال")}
          accessibilityHint={canGenerate ? undefined : tx(...SOURCE_MISSING)}
          busy={isGenerating}
          disabled={!canGenerate}
          onPress={generate}
        />
        {isGenerating && (
          <Text size="small" tone="muted" align="center" {...saidAloud}>
            {tx("Artikel genereren...", "Generating article...", "جارٍ توليد المقال...")}
          </Text>
        )}
        {article && <GeneratedArticle article={article} />}
      </ScreenScroll>
    </ScreenContainer>
  );
}

/**
 * Read out as the hint of the disabled button, to tell a screen reader user why it does not
 * respond. The const assertion makes this a tuple of exactly three strings; a plain string array
 * could not be spread into a call with fixed parameters.
 */
const SOURCE_MISSING = [
  "Voer bronmateriaal in om een artikel te genereren.",
  "Enter source material to generate an article.",
  "أدخل مادةً مصدرًا لتوليد مقال.",
] as const;

/**
 * Controlled field without state of its own: the text shown is the plan's sourceContent, and each
 * edit goes straight to the caller.
 */
function Source({ text, onChange }: { text: string; onChange: (text: string) => void }) {
  const { tx } = useTexts();
  return (
    <Card>
      <LabelledInput
        label={tx("Bronmateriaal *", "Source material *", "المادة المصدر *")}
        hint={tx(
          "Plak hier tekst uit boeken, artikelen, lezingen of eigen notities. De AI genereert een professioneel artikel op basis hiervan.",
          "Paste text from books, articles, lectures or your own notes here. The AI generates a professional article based on it.",
          "الصق هنا نصًا من كتب أو مقالات أو محاضرات أو ملاحظاتك الخاصة. سيولّد الذكاء الاصطناعي مقالًا احترافيًا بناءً عليه.",
        )}
        placeholder={tx(
          "Plak hier het bronmateriaal (tekst uit boek, lezing, notities)...",
          "Paste the source material here (text from a book, lecture, notes)...",
          "الصق هنا المادة المصدر (نص من كتاب أو محاضرة أو ملاحظات)...",
        )}
        value={text}
        onChangeText={onChange}
        lines={8}
      />
    </Card>
  );
}
