/*
 * Two accounts meet one server at the address /qasm. The first records a night with an amount,
 * finds both after a reload and undoes them; the second asks for the same address and ends up at
 * /family.
 */
import { openPhone, startApp } from "./support";

test("a husband closes the app and finds his nights again; his wife has no business there", async () => {
  const app = await startApp();
  const phone = await openPhone(app, "/qasm", { account: "fair.husband@veltari.test", language: "en" });
  await phone.getByRole("button", { name: "Night completed" }).click();
  await phone.getByRole("radio", { name: "Zaynab Aziz" }).click();
  // Typed with a comma, shown with a point: 8,75 has to come back as 8.75.
  await phone.getByLabel("Amount").fill("8,75");
  await phone.getByRole("button", { name: "Add", exact: true }).click();
  await phone.getByText("8.75").waitFor();

  await phone.reload();
  await phone.getByRole("heading", { name: "Zaynab Aziz" }).waitFor();
  await phone.getByText("8.75").waitFor();
  await phone.getByRole("link", { name: "Undo" }).click();
  await phone.getByRole("heading", { name: "Safiyyah Nasser" }).waitFor();

  const wife = await openPhone(app, "/qasm", { account: "new.mother@veltari.test", language: "en" });
  await wife.waitForURL("**/family");
});
