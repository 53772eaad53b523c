import { ComingScreen } from "@/components/shell/coming-screen";

export default function EmailDigestScreen() {
  return <ComingScreen nl="E-mailnieuwsbrief" en="Email digest" ar="البريد" />;
}
