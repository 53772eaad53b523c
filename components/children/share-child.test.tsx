import { readRecord } from "@/lib/store/records";
import { shownAlerts } from "@/platform/alert.web";
import { printedPages } from "@/platform/print.web";
import { shareSheet } from "@/platform/share.web";
import { getAllKeys } from "@/platform/store";
import ShareChildScreen from "@/screens/child/share";
import { startLocalServer } from "@/server/testing";
import { openScreen, press } from "@/tests/screen";

test("only the wife who is pressed gets the child's data, and all of it", async () => {
  // A service that knows of no recipient would tell whichever wife it likes.
  const server = await startLocalServer({ traits: ["refuse"] });
  const husband = await server.clientFor("husband@veltari.test");
  const { id } = (await husband.auth.me.query())!;
  const bilal = (await husband.profile.get.query())!.children.find(({ name }) => name === "Bilal")!;
  const treatmentPlan = `${"Lees samen een bladzijde. 📖\n".repeat(150)}${"📖".repeat(1500)} Einde`;
  const issue = {
    id: "1",
    childId: bilal.id,
    description: "Lezen",
    createdAt: "",
    resolved: false,
    analyticalQA: [],
    treatmentPlan,
  };
  await openScreen(<ShareChildScreen />, {
    server,
    account: "husband@veltari.test",
    record: { issues: [issue] },
    stored: { "@share_default_fields": '["name","treatment"]' },
    route: `/child/share?childId=${bilal.id}`,
  });

  const heardBy = async (email: string) => {
    const messages = await (await server.clientFor(email)).links.directMessages.query({ otherParentId: id });
    return messages.map(({ content }) => content).reverse();
  };
  const [firstBefore, secondBefore] = [
    await heardBy("first.wife@veltari.test"),
    await heardBy("second.wife@veltari.test"),
  ];
  await press(/Ruqayyah Salem/);
  expect(shownAlerts).toMatchObject([{ title: "Gedeeld" }]);
  expect(await heardBy("first.wife@veltari.test")).toEqual(firstBefore);
  const told = (await heardBy("second.wife@veltari.test")).slice(secondBefore.length).join("");
  const withoutSpace = (text: string) => text.replaceAll(/\s/g, "");
  expect(withoutSpace(told)).toContain(withoutSpace(treatmentPlan));
});

test("a teacher gets the chosen facts by the share sheet, and nobody claims that they arrived", async () => {
  const teacher = { id: "NP-1", name: "Meester Karim", category: "teachers" };
  await openScreen(<ShareChildScreen />, {
    route: "/child/share?childId=maryam_20180902",
    stored: { "@network_contacts": JSON.stringify([teacher]), "@share_default_fields": '["name"]' },
  });
  await press(/Meester Karim/);
  const [{ message }] = shareSheet.texts;
  expect(message).toMatch(/Maryam/);
  expect(message).not.toMatch(/Leeftijd|meisje/);
  expect(shownAlerts).toEqual([]);
  const key = (await getAllKeys()).find((name) => name.startsWith("@shared_data_"));
  expect(key && (await readRecord(key))).toMatchObject({ recipientId: "NP-1", data: message });

  await press(/^Selecteer gegevens/);
  await press("Leeftijd", "switch");
  await press(/^Exporteer als PDF/);
  expect(printedPages[0]).toMatch(/Leeftijd: \d+ jaar/);
});
