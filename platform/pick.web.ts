/*
 * Lets the user pick a file through the browser's own file input, or, where there is no
 * `document`, hands back what `nextPick` holds. Both pickers turn the chosen file into an object
 * URL with its details, and a cancelled choice passes through as null. A photo takes the path of
 * `pickImage`, but only once the permission "camera" is granted.
 */
import { getPermission } from "./permissions.web";
import type { PickedDocument, PickedImage } from "./pick";

export type { PickedDocument, PickedImage };

/** What the user will pick next under Node.js; null closes the picker. In a page the browser's own picker asks. */
export const nextPick = { image: null as PickedImage | null, document: null as PickedDocument | null };

const inPage = typeof document !== "undefined";

const chooseFile = (accept: string) =>
  new Promise<File | null>((resolve) => {
    const input = document.createElement("input");
    input.type = "file";
    input.accept = accept;
    input.onchange = () => resolve(input.files?.[0] ?? null);
    input.oncancel = () => resolve(null);
    input.click();
  });

const base64Of = (file: File) =>
  new Promise<string | null>((resolve) => {
    const reader = new FileReader();
    // A data URL such as "data:image/png;base64,AAAA" is cut at its comma, which leaves "AAAA".
    reader.onload = () => resolve(String(reader.result).split(",")[1] ?? null);
    // A failed read gives null instead of rejecting, so the picked image still arrives with its
    // address and name.
    reader.onerror = () => resolve(null);
    reader.readAsDataURL(file);
  });

export async function pickImage(_quality: number): Promise<PickedImage | null> {
  if (!inPage) return nextPick.image;
  const file = await chooseFile("image/*");
  return file && { address: URL.createObjectURL(file), name: file.name, base64: await base64Of(file) };
}

export async function takePhoto(quality: number): Promise<PickedImage | null> {
  if ((await getPermission("camera")) !== "granted") throw new Error("The camera may not be used");
  const photo = await pickImage(quality);
  return photo && { ...photo, name: null };
}

export async function pickDocument(mimeTypes: string[]): Promise<PickedDocument | null> {
  if (!inPage) return nextPick.document;
  const file = await chooseFile(mimeTypes.join(","));
  return file && { address: URL.createObjectURL(file), name: file.name, mimeType: file.type || null };
}
