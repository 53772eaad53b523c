import { APP_PACKAGE, DISTRIBUTION_CHANNEL, WEBSITE_URL } from "@/constants/build";
import { type Language, tx } from "@/lib/i18n/tx";
import { showAlert } from "@/platform/alert";
import { openLink } from "@/platform/links";

const STORE_PAGE = `https://play.google.com/store/apps/details?id=${APP_PACKAGE}`;

/** Where a user whose version is refused gets the newest one. */
export const DOWNLOAD_URL = DISTRIBUTION_CHANNEL === "github" ? `${WEBSITE_URL}/?p=app` : STORE_PAGE;

/** Opens the app's page in the store app, else in the browser. */
export async function openStoreListing(language: Language) {
  try {
    await openLink(`market://details?id=${APP_PACKAGE}`).catch(() => openLink(STORE_PAGE));
  } catch {
    showAlert(
      "Google Play",
      tx(
        language,
        "Google Play kon niet worden geopend. Werk de app bij via de Play Store op dit apparaat.",
        "Google Play could not be opened. Update the app from the Play Store on this device.",
        "تعذّر فتحُ Google Play. حدِّث التطبيقَ من متجر Play على هذا الجهاز.",
      ),
    );
  }
}
