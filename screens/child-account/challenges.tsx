import { ComingScreen } from "@/components/shell/coming-screen";

export default function ChildChallengesScreen() {
  return <ComingScreen nl="Dagelijkse uitdagingen" en="Daily challenges" ar="التحديات اليومية" />;
}
