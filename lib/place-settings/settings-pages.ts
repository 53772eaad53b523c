import { openAppDetails } from "@/lib/permissions/settings-pages";
import { startActivity } from "@/platform/activity-launcher";
import { showAlert } from "@/platform/alert";
import { openLink } from "@/platform/links";

/** How the user gets there when no page opens. */
type WayThere = { title: string; message: string };

/** Opens the phone's page of this app, where it may be given the location. */
export const openAppDetailsSettings = (way: WayThere) =>
  openFirst(way, openAppDetails, () => openLink("content://settings/applications"));

/** Opens the phone's page on which its location is switched on. */
export const openLocationSourceSettings = (way: WayThere) =>
  openFirst(
    way,
    () => startActivity("android.settings.LOCATION_SOURCE_SETTINGS"),
    () => openLink("android.settings.LOCATION_SOURCE_SETTINGS"),
  );

async function openFirst({ title, message }: WayThere, page: () => Promise<void>, otherwise: () => Promise<void>) {
  try {
    await page().catch(otherwise);
  } catch {
    showAlert(title, message);
  }
}
