/*
 * Holds the attachments that wait for the next question, in state that lives with the component
 * using the hook. Each of the three pick actions runs through attempt, so a failure ends in the
 * console and leaves the list as it was. Pictures go on through addImage, which asks problemWith
 * before anything is added; documents are added without that check. A refused picture or a missing
 * camera permission shows an alert in the reader's language.
 */
import { useState } from "react";
import { type Texts, tx } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { showAlert } from "@/platform/alert";
import { requestPermission } from "@/platform/permissions";
import { type PickedImage, pickDocument, pickImage, takePhoto } from "@/platform/pick";
import type { AdvisorAttachment } from "./conversation";

const MOST_IMAGES = 3;
const LARGEST_IMAGE = 4_000_000;
/** What stands before the picture's text in a message. */
const DATA_PREFIX = 32;
/** The server shrinks pictures anyway, and a message with three of them has to get there. */
const QUALITY = 0.4;
const DOCUMENTS = [
  "application/pdf",
  "application/msword",
  "application/vnd.openxmlformats-officedocument.wordprocessingml.document",
  "text/plain",
];

type Problem = [title: Texts, message: Texts];

const TOO_MANY: Problem = [
  ["Maximaal 3 afbeeldingen", "Up to 3 images", "٣ صور كحدٍّ أقصى"],
  [
    "Verwijder er eerst een voordat u een nieuwe toevoegt.",
    "Remove one before adding another.",
    "احذف واحدة قبل إضافة أخرى.",
  ],
];
const TOO_LARGE: Problem = [
  ["Afbeelding te groot", "Image too large", "الصورة كبيرة جدًا"],
  [
    "Kies een kleinere foto, of maak een nieuwe met minder detail.",
    "Choose a smaller photo, or take a new one at lower detail.",
    "اختر صورة أصغر، أو التقط صورة جديدة بتفاصيل أقل.",
  ],
];
const UNREADABLE: Problem = [
  ["Afbeelding niet leesbaar", "Could not read the image", "تعذّر قراءة الصورة"],
  ["Probeer een andere foto.", "Try a different photo.", "جرّب صورة أخرى."],
];
const NO_CAMERA: Problem = [
  ["Camera permission needed", "Camera permission needed", "تحتاج إذن الكاميرا"],
  ["Please allow camera access", "Please allow camera access", "يرجى السماح بالوصول للكاميرا"],
];

/** What is wrong with one more picture of this length, as Base64 text. */
export function problemWith(pending: AdvisorAttachment[], base64: string | null): Problem | null {
  // The order decides which alert is shown: a picture without text is reported as unreadable even
  // when three pictures are already waiting.
  if (!base64) return UNREADABLE;
  // Documents don't count: with two pictures and four documents waiting, a third picture still
  // fits.
  if (pending.filter(({ type }) => type === "image").length >= MOST_IMAGES) return TOO_MANY;
  // Counts characters of Base64 text, not bytes of the picture. The longest text that passes has
  // 3,999,968 characters, since 3,999,968 + 32 is exactly 4,000,000; one more gives TOO_LARGE.
  return base64.length + DATA_PREFIX > LARGEST_IMAGE ? TOO_LARGE : null;
}

/** The pictures and documents that go with the next question. */
export function useAttachments() {
  const { language } = useTexts();
  const [pending, setPending] = useState<AdvisorAttachment[]>([]);
  // The updater form appends to the newest list, so two additions in quick succession both stay.
  const add = (attachment: AdvisorAttachment) => setPending((list) => [...list, attachment]);

  const tell = ([title, message]: Problem) => showAlert(tx(language, ...title), tx(language, ...message));

  function addImage(image: PickedImage | null, name: string) {
    if (!image) return;
    const problem = problemWith(pending, image.base64);
    if (problem) return tell(problem);
    add({
      uri: image.address,
      name: image.name ?? name,
      type: "image",
      dataUrl: `data:image/jpeg;base64,${image.base64}`,
      mimeType: "image/jpeg",
    });
  }

  return {
    pending,
    clear: () => setPending([]),
    // Removes by position, not by name or address, so the place must come from the list as it is
    // now; a place outside it removes nothing.
    remove: (place: number) => setPending((list) => list.filter((_, at) => at !== place)),

    pickImage: () =>
      attempt("picking image", async () => addImage(await pickImage(QUALITY), `image_${Date.now()}.jpg`)),

    takePhoto: () =>
      attempt("taking photo", async () => {
        if ((await requestPermission("camera")) !== "granted") return tell(NO_CAMERA);
        addImage(await takePhoto(QUALITY), `photo_${Date.now()}.jpg`);
      }),

    pickDocument: () =>
      attempt("picking document", async () => {
        const file = await pickDocument(DOCUMENTS);
        if (!file) return;
        const { address, name, mimeType } = file;
        add({
          uri: address,
          name: name ?? `file_${Date.now()}`,
          type: "file",
          mimeType: mimeType ?? "application/pdf",
        });
      }),
  };
}

const attempt = (what: string, job: () => Promise<void>) =>
  job().catch((error) => console.error(`Error ${what}:`, error));

export type Attachments = ReturnType<typeof useAttachments>;
