/** The HTML of every page printed in this run, newest last, for tests to read. */
export const printedPages: string[] = [];

/** A page can't print to a file. Its twin opens the printed page beside the app, so that it can be looked at. */
export async function printToPdf(html: string): Promise<string> {
  printedPages.push(html);
  if (typeof document !== "undefined") {
    window.open(URL.createObjectURL(new Blob([html], { type: "text/html;charset=utf-8" })), "_blank", "noopener");
  }
  return `file:///cache/print-${printedPages.length}.pdf`;
}
