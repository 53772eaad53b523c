import { ComingScreen } from "@/components/shell/coming-screen";

export default function AdminSiteAnalyticsScreen() {
  return <ComingScreen nl="Websitebezoekers" en="Site visitors" ar="زوّار الموقع" />;
}
