/*
 * Opens the child form with the child that findChild gives for the route's childId. It waits until
 * the state is loaded, and the id serves as key, so that another id starts the form afresh.
 */
import { useLocalSearchParams } from "expo-router";
import { ChildForm } from "@/components/children/child-form";
import { LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild } from "@/lib/app-state/child-ids";

export default function AddChildScreen() {
  const { childId } = useLocalSearchParams<{ childId?: string }>();
  const { state, loading } = useAppState();
  return (
    <ScreenContainer>
      {loading ? <LoadingNotice /> : <ChildForm key={childId} child={findChild(state.children, childId)} />}
    </ScreenContainer>
  );
}
