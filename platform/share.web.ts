import { showAlert } from "./alert.web";
import { savedDocuments } from "./files.web";
import type { SharedFile } from "./share";

export type { SharedFile };

/** The phone's share sheet: what went through it in this run, newest last, and whether it takes files. */
export const shareSheet = {
  texts: [] as { message: string; title?: string }[],
  files: [] as SharedFile[],
  takesFiles: true,
  /** Whether the user shared the text. Android doesn't tell. */
  outcome: undefined as boolean | undefined,
};

/** A browser's own sheet is missing on most computers; its twin shows what would be shared. */
export async function shareText(message: string, title?: string): Promise<boolean | undefined> {
  shareSheet.texts.push({ message, title });
  if (typeof document !== "undefined") showAlert(title ?? "Share", message);
  return shareSheet.outcome;
}

export const canShareFiles = async () => shareSheet.takesFiles;

export async function shareFile(file: SharedFile) {
  shareSheet.files.push(file);
  if (typeof document === "undefined") return;
  const base64 = savedDocuments.get(file.address);
  if (base64) download(file, base64);
  else showAlert(file.title, `${file.address}\n${file.mimeType}`);
}

function download({ address, mimeType }: SharedFile, base64: string) {
  const link = document.createElement("a");
  link.href = `data:${mimeType};base64,${base64}`;
  link.download = decodeURIComponent(address.slice(address.lastIndexOf("/") + 1));
  link.click();
}
