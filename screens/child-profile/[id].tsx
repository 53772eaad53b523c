import { router, useLocalSearchParams } from "expo-router";
import { ActiveIssues } from "@/components/children/active-issues";
import { IdentityCard } from "@/components/children/identity-card";
import { MissingChild } from "@/components/children/missing-child";
import { Surroundings } from "@/components/children/surroundings";
import { Button } from "@/components/ui/button";
import { LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { HeaderLink } from "@/components/ui/screen-header";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { findEnvironment } from "@/lib/children/environment";
import { childRoutes } from "@/lib/children/routes";
import { useTexts } from "@/lib/i18n/use-texts";

export default function ChildProfileScreen() {
  const { t, tx } = useTexts();
  const { id } = useLocalSearchParams<{ id: string }>();
  const { state, loading } = useAppState();
  const child = findChild(state.children, id);
  const edit = () => child && router.navigate(childRoutes.detail(child.id));

  return (
    <ScrollScreen
      title={child ? tx("Kindprofiel", "Child Profile", "ملف الطفل") : ""}
      action={child && <HeaderLink title={t("settings.edit_btn")} onPress={edit} />}
      centered={!child}
    >
      {child && <Profile child={child} onEdit={edit} />}
      {!child && loading && <LoadingNotice />}
      {!child && !loading && <MissingChild />}
    </ScrollScreen>
  );
}

function Profile({ child, onEdit }: { child: Child; onEdit: () => void }) {
  const { tx } = useTexts();
  const { state } = useAppState();
  const environment = findEnvironment(state.environments, child.id);
  const isCompleted = environment?.completed === true;
  const issues = state.issues.filter(({ childId, resolved }) => childId === child.id && !resolved);
  const openQuestions = () => router.navigate(childRoutes.environment(child.id));

  return (
    <>
      <IdentityCard child={child} hasEnvironment={isCompleted} />
      <Surroundings environment={isCompleted ? environment : undefined} onFillIn={openQuestions} />
      <ActiveIssues issues={issues} />
      <Row gap={8} wrap>
        {isCompleted && (
          <Button
            kind="secondary"
            title={tx("Bewerk omgeving", "Edit environment", "تعديل البيئة")}
            onPress={openQuestions}
            style={{ flexGrow: 1 }}
          />
        )}
        <Button
          title={tx("Profiel bewerken", "Edit Profile", "تعديل الملف")}
          onPress={onEdit}
          style={{ flexGrow: 1 }}
        />
      </Row>
    </>
  );
}
