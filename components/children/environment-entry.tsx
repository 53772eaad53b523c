import { router } from "expo-router";
import { Card } from "@/components/ui/card";
import { ListRow, RowCard } from "@/components/ui/list-row";
import { childRoutes } from "@/lib/children/routes";
import { useTexts } from "@/lib/i18n/use-texts";

/** To what is known of a child's surroundings, or to the questions about them. */
export function EnvironmentEntry({ childId, isCompleted }: { childId: string; isCompleted: boolean }) {
  const { tx } = useTexts();
  const openQuestions = () => router.navigate(childRoutes.environment(childId));

  if (!isCompleted) {
    return (
      <RowCard
        tone="warning"
        glyph="home"
        title={tx("Omgevingsanalyse invullen", "Fill in environment analysis", "إكمال تحليل بيئة الطفل")}
        hint={tx(
          "Vul de omgevingsanalyse in voor specifiekere adviezen",
          "Fill in the environment analysis for more specific advice",
          "أكمل تحليل بيئة الطفل للحصول على نصائح أكثر دقة",
        )}
        onPress={openQuestions}
      />
    );
  }
  return (
    <Card style={{ paddingVertical: 4, gap: 0 }}>
      <ListRow
        glyph="home"
        title={tx("Omgeving bekijken", "View environment", "عرض البيئة")}
        hint={tx("Bekijk de analyse", "View analysis", "اطلع على التحليل")}
        onPress={() => router.navigate(childRoutes.profile(childId))}
      />
      <ListRow
        glyph="edit"
        title={tx("Omgeving bewerken", "Edit environment", "تعديل البيئة")}
        hint={tx("Werk de analyse bij", "Update analysis", "حدّث التحليل")}
        onPress={openQuestions}
      />
    </Card>
  );
}
