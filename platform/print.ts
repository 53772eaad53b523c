import { printToFileAsync } from "expo-print";

/** Prints an HTML page to a PDF file. Gives the file's address. */
export const printToPdf = async (html: string): Promise<string> => (await printToFileAsync({ html })).uri;
