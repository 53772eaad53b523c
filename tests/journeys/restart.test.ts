/*
 * Saves a choice, stops the server and starts another on the same data folder, then looks for the
 * choice on the old phone and on a new one.
 */
import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import path from "node:path";
import { restartApp } from "@/tests/phone";
import { openPhone, startApp } from "./support";

test("what a father changes is still there after a restart, on his phone and on another", async () => {
  const folder = await mkdtemp(path.join(tmpdir(), "veltari-"));
  const before = await startApp({ dataFolder: folder });
  // The old phone still has this address open, so the second server must listen on the same port.
  const { port } = new URL(before.address);
  const phone = await openPhone(before, "/onboarding/parent-profile");
  await phone.getByRole("radio", { name: "Montessori" }).click();
  // The wait begins before the click, or a quick answer could be missed. The server stops only
  // after that answer.
  const saved = phone.waitForResponse("**/profile.save");
  await phone.getByRole("button", { name: "Volgende stap" }).click();
  await saved;
  await before.close();

  const after = await startApp({ dataFolder: folder, port: Number(port) });
  const other = await openPhone(after, "/onboarding/parent-profile");
  await restartApp(phone);
  for (const page of [phone, other]) {
    await page.getByRole("radio", { name: "Montessori", checked: true }).waitFor();
  }
  // A running server may still write there, and end its last save when it closes.
  await after.close();
  await rm(folder, { recursive: true, maxRetries: 5 });
});
