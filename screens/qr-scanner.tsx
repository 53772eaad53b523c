import { ComingScreen } from "@/components/shell/coming-screen";

export default function QRScannerScreen() {
  return <ComingScreen nl="QR-code scannen" en="Scan a QR code" ar="مسح رمز QR" />;
}
