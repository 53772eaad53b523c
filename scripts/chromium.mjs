import { accessSync, constants } from "node:fs";
import path from "node:path";
import { run } from "./run.mjs";

const names = ["chromium", "chromium-browser", "google-chrome-stable", "google-chrome"];

function onPath() {
  for (const folder of (process.env.PATH ?? "").split(path.delimiter)) {
    for (const name of names) {
      const file = path.join(folder, name);
      try {
        accessSync(file, constants.X_OK);
        return file;
      } catch {}
    }
  }
  return null;
}

/** Without such a font, a picture shows boxes in place of emoji. */
export async function needEmoji() {
  const { code, output } = await run("fc-list", [":lang=und-zsye"]);
  if (code !== 0 || output.trim()) return;
  const font = "fonts-noto-color-emoji";
  if (process.getuid?.() === 0) await run("apt-get", ["install", "-y", "--no-install-recommends", font]);
  else console.log(`Emoji show as boxes until you install a font for them (on Debian: apt install ${font}).`);
}

/** The browser for journeys and screenshots: the setting CHROMIUM, one on the path, or Debian's, installed if allowed. */
export async function findChromium() {
  const found = process.env.CHROMIUM || onPath();
  if (found) return found;
  if (process.getuid?.() === 0) {
    console.log("Installing Chromium...");
    await run("apt-get", ["update"]);
    await run("apt-get", ["install", "-y", "--no-install-recommends", "chromium", "fonts-noto-core"]);
    const installed = onPath();
    if (installed) return installed;
  }
  throw new Error("Chromium is missing. Install it (on Debian: apt install chromium) or name it in CHROMIUM.");
}
