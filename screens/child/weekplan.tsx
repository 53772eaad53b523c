import { ComingScreen } from "@/components/shell/coming-screen";

export default function WeekPlanScreen() {
  return <ComingScreen nl="Weekplan" en="Week plan" ar="الخطة الأسبوعية" />;
}
