import { CameraView } from "expo-camera";
import { StyleSheet } from "react-native";

/** The camera's picture, and each QR code that comes into it. Ask for the permission "camera" first. */
export const CodeScanner = ({ onCode }: { onCode: (text: string) => void }) => (
  <CameraView
    style={StyleSheet.absoluteFill}
    barcodeScannerSettings={{ barcodeTypes: ["qr"] }}
    onBarcodeScanned={({ data }) => onCode(data)}
  />
);
