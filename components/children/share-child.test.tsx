import { readRecord } from "@/lib/store/records";
import { shownAlerts } from "@/platform/alert.web";
import { printedPages } from "@/platform/print.web";
import { shareSheet } from "@/platform/share.web";
import { getAllKeys } from "@/platform/store";
import ShareChildScreen from "@/screens/child/share";
import { startLocalServer } from "@/server/testing";
import { openScreen, press } from "@/tests/screen";

const messagesOf = async (server: Awaited<ReturnType<typeof startLocalServer>>, email: string, from: number) => {
  const client = await server.clientFor(email);
  const messages = await client.links.directMessages.query({ otherParentId: from });
  return messages.filter(({ type }) => type === "consultation_share");
};

test("only the wife who is pressed gets the child's data", async () => {
  const server = await startLocalServer();
  const husband = await (await server.clientFor("husband@veltari.test")).auth.me.query();
  const client = await server.clientFor("husband@veltari.test");
  const bilal = (await client.profile.get.query())?.children.find(({ name }) => name === "Bilal");
  await openScreen(<ShareChildScreen />, {
    server,
    account: "husband@veltari.test",
    route: `/child/share?childId=${bilal?.id}`,
  });
  await press(/Ruqayyah Salem/);
  expect(shownAlerts).toMatchObject([{ title: "Gedeeld" }]);
  expect(await messagesOf(server, "second.wife@veltari.test", husband!.id)).toHaveLength(1);
  expect(await messagesOf(server, "first.wife@veltari.test", husband!.id)).toHaveLength(0);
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
