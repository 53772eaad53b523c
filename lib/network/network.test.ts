import { oldestFirst } from "@/lib/children/order";
import { childCode, getChildIdString } from "@/lib/network/child-codes";
import { addNetworkPerson, loadNetwork, personFrom, removeNetworkPerson } from "@/lib/network/contacts";
import { partnerInUse } from "@/lib/network/partner-in-use";

test.each([
  ["2018-07-22", 0, "20180722_ZO_001"],
  ["2020-02-29", 3, "20200229_ZA_004"],
  ["2020-02-29", 999, "20200229_ZA_1000"],
])("the code of a child born %s at place %i", (birthDate, index, code) => {
  expect(getChildIdString(birthDate, index)).toBe(code);
});

test("a child is known by the server's code, and without a birth date by none of the phone's", () => {
  expect(childCode({ publicId: "K0001-20180722", birthDate: "2018-07-22" }, 0)).toBe("K0001-20180722");
  expect(childCode({ birthDate: "" }, 0)).toBeNull();
});

test("children without a birth date stand last and don't shift the others", () => {
  const born = ["", "2020-01-01", "2015-03-12", "2020-01-01", ""].map((birthDate, id) => ({ id, birthDate }));
  expect(oldestFirst(born).map(({ id }) => id)).toEqual([2, 1, 3, 0, 4]);
});

test.each([
  ["nobody is named without a spouse", [], [7], undefined],
  ["nor with one, whoever the link meant", [1], [7], undefined],
  ["the first listed, when the wanted one isn't among them", [1, 2], [7], 1],
  ["the one who was chosen last", [1, 2, 3], [3, 2], 3],
  ["the linked one, once the chosen one is gone", [1, 2], [3, 2], 2],
])("%s", (_why, listed, wanted, partnerId) => {
  const partners = listed.map((id) => ({ id }));
  expect(partnerInUse(partners, ...wanted)).toEqual(partnerId && { partnerId });
});

describe("the contacts", () => {
  const teacher = personFrom({ name: "Yusuf", role: "Teacher", publicId: "V1" }, "teachers");

  test("keep the newest first, and those that were added twice apart", async () => {
    const again = personFrom({ name: "Yusuf" }, "scholars");
    await Promise.all([addNetworkPerson(teacher), addNetworkPerson(again)]);
    expect(await loadNetwork()).toEqual([again, teacher]);
    expect("publicId" in again).toBe(false);
    expect(await removeNetworkPerson(again.id)).toEqual([teacher]);
  });
});
