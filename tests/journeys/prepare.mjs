import { findChromium } from "../../scripts/chromium.mjs";
import { buildPage, pageFolder } from "../../scripts/page.mjs";

/** Journeys need a browser, and the page as its sources are now. */
export default async function prepare() {
  await buildPage({ quiet: true });
  process.env.VELTARI_PAGE = pageFolder;
  process.env.CHROMIUM = await findChromium();
}
