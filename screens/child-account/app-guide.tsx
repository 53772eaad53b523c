import { ComingScreen } from "@/components/shell/coming-screen";

export default function AppGuideScreen() {
  return <ComingScreen nl="App-gids" en="App guide" ar="دليل التطبيقات" />;
}
