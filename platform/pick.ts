import { getDocumentAsync } from "expo-document-picker";
import { type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from "expo-image-picker";

export type PickedImage = {
  address: string;
  /** The camera names no file. */
  name: string | null;
  /** The JPEG's bytes as Base64 text; null when the phone couldn't read them. */
  base64: string | null;
};

export type PickedDocument = { address: string; name: string | null; mimeType: string | null };

/** A quality between 0 and 1: how little the picture may be compressed. */
const jpeg = (quality: number) => ({ mediaTypes: "images" as const, quality, base64: true });

function imageOf({ assets }: ImagePickerResult): PickedImage | null {
  const image = assets?.[0];
  return image ? { address: image.uri, name: image.fileName ?? null, base64: image.base64 ?? null } : null;
}

/** Lets the user choose a picture, which needs no permission; null when they choose none. */
export const pickImage = async (quality: number) => imageOf(await launchImageLibraryAsync(jpeg(quality)));

/** Lets the user take a picture; ask for the permission "camera" first. */
export const takePhoto = async (quality: number) => imageOf(await launchCameraAsync(jpeg(quality)));

/** Lets the user choose a document of one of the media types, and copies it into the app's cache. */
export async function pickDocument(mimeTypes: string[]): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({ type: mimeTypes, copyToCacheDirectory: true });
  const document = assets?.[0];
  return document ? { address: document.uri, name: document.name || null, mimeType: document.mimeType ?? null } : null;
}
