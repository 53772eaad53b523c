import { ComingScreen } from "@/components/shell/coming-screen";

export default function EmotionPathScreen() {
  return <ComingScreen nl="Emotiepad" en="Emotion path" ar="مسار المشاعر" />;
}
