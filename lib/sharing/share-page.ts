import { showAlert } from "@/platform/alert";
import { printToPdf } from "@/platform/print";
import { canShareFiles, shareFile } from "@/platform/share";

/** What a user typed, as text of an HTML page: it must not become a part of the page itself. */
export const escapeHtml = (text: string) => text.replace(/&/g, "&amp;").replace(/</g, "&lt;").replace(/>/g, "&gt;");

/** A value in a script of an HTML page, which no text in it can end. */
export const scriptValue = (value: unknown) => JSON.stringify(value).replace(/</g, "\\u003c");

/** Prints an HTML page to a PDF and opens the share sheet for it; a phone without one says where the file lies. */
export async function sharePage(html: string, { title, savedTitle }: { title: string; savedTitle: string }) {
  const address = await printToPdf(html);
  if (await canShareFiles()) await shareFile({ address, mimeType: "application/pdf", title });
  else showAlert(savedTitle, address);
}
