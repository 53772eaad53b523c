import { type BasicData, composeBasicData, findBasicProblem } from "@/lib/onboarding/basic-data";

const COMPLETE: BasicData = {
  firstName: "Maryam",
  lastName: "Yilmaz",
  birthDate: "1988-04-12",
  country: "Nederland",
  city: "Utrecht",
  street: "Kerkstraat",
  houseNumber: "12",
  postalCode: "",
  phoneNumber: "+31612345678",
};

describe("what still has to be filled in", () => {
  test.each<[string, Partial<BasicData>, string | undefined]>([
    ["a postal code is optional", {}, undefined],
    ["the first thing on the form comes first", { lastName: " ", phoneNumber: "" }, "Enter your last name"],
    ["no birth date", { birthDate: "" }, "Select your date of birth"],
    ["born the day before the first allowed", { birthDate: "1939-12-31" }, "Enter a valid birth date"],
    ["born on the first allowed day", { birthDate: "1940-01-01" }, undefined],
    ["born on the last allowed day", { birthDate: "2010-12-31" }, undefined],
    ["born the day after it", { birthDate: "2011-01-01" }, "Enter a valid birth date"],
    ["30 February", { birthDate: "1988-02-30" }, "Enter a valid birth date"],
    ["month 13", { birthDate: "1988-13-01" }, "Enter a valid birth date"],
    ["month 0", { birthDate: "1988-00-10" }, "Enter a valid birth date"],
    ["a phone number of 7 characters between spaces", { phoneNumber: " 1234567 " }, "Enter your phone number"],
    ["spaces inside the number count", { phoneNumber: "123 4567" }, undefined],
  ])("%s", (_why, entered, message) => {
    expect(findBasicProblem({ ...COMPLETE, ...entered })?.message[1]).toBe(message);
  });
});

test.each([
  ["", "Utrecht", "Kerkstraat 12, Utrecht, Nederland"],
  [" 1012 AB ", "1012 AB Utrecht", "Kerkstraat 12, 1012 AB Utrecht, Nederland"],
])("the address with postal code %j", (postalCode, postalCodeCity, address) => {
  const composed = composeBasicData({ ...COMPLETE, postalCode, street: " Kerkstraat " });
  expect(composed).toMatchObject({ street: "Kerkstraat", streetHouseNumber: "Kerkstraat 12", postalCodeCity, address });
});
