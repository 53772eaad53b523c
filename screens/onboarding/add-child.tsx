/*
 * Holds back the child form until the app state has loaded, then shows it in its first-run form.
 */
import { ChildForm } from "@/components/children/child-form";
import { LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { useAppState } from "@/lib/app-state/app-provider";

export default function OnboardingAddChildScreen() {
  const { loading } = useAppState();
  return <ScreenContainer>{loading ? <LoadingNotice /> : <ChildForm isFirstRun />}</ScreenContainer>;
}
