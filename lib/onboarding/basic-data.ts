import type { ParentProfile } from "@/lib/app-state/types";
import type { Texts } from "@/lib/i18n/tx";

export const EARLIEST_BIRTH = new Date(1940, 0, 1);
export const LATEST_BIRTH = new Date(2010, 11, 31);

const PHONE_LENGTH = 8;

const FIELDS = [
  "firstName",
  "lastName",
  "birthDate",
  "country",
  "city",
  "street",
  "houseNumber",
  "postalCode",
  "phoneNumber",
] as const;

export type BasicField = (typeof FIELDS)[number];
export type BasicData = Pick<ParentProfile, BasicField>;

export type BasicProblem = { field: BasicField; message: Texts };

export const basicDataOf = (profile: ParentProfile) =>
  Object.fromEntries(FIELDS.map((field) => [field, profile[field]])) as BasicData;

/** The first thing on the form that still has to be filled in or put right; null when nothing does. */
export function findBasicProblem(data: BasicData): BasicProblem | null {
  const { birthDate, phoneNumber } = data;
  const isBlank = (field: BasicField) => !data[field].trim();
  const problems: [BasicField, boolean, Texts][] = [
    ["firstName", isBlank("firstName"), ["Voer uw voornaam in", "Enter your first name", "أدخل اسمك الأول"]],
    ["lastName", isBlank("lastName"), ["Voer uw achternaam in", "Enter your last name", "أدخل اسم العائلة"]],
    [
      "birthDate",
      !/^\d{4}-\d\d-\d\d$/.test(birthDate),
      ["Kies uw geboortedatum", "Select your date of birth", "اختر تاريخ ميلادك"],
    ],
    [
      "birthDate",
      !isParentsBirthDate(birthDate),
      ["Voer een geldige geboortedatum in", "Enter a valid birth date", "أدخل تاريخ ميلاد صحيح"],
    ],
    ["country", isBlank("country"), ["Kies uw land", "Select your country", "اختر بلدك"]],
    ["city", isBlank("city"), ["Kies uw stad", "Select your city", "اختر مدينتك"]],
    ["street", isBlank("street"), ["Voer uw straatnaam in", "Enter your street name", "أدخل اسم الشارع"]],
    ["houseNumber", isBlank("houseNumber"), ["Voer uw huisnummer in", "Enter your house number", "أدخل رقم البيت"]],
    [
      "phoneNumber",
      phoneNumber.trim().length < PHONE_LENGTH,
      ["Voer uw telefoonnummer in", "Enter your phone number", "أدخل رقم هاتفك"],
    ],
  ];
  const found = problems.find(([, wrong]) => wrong);
  return found ? { field: found[0], message: found[2] } : null;
}

/** Compared as calendar days, so that no time zone moves a bound. */
function isParentsBirthDate(isoDay: string) {
  const [year, month, day] = isoDay.split("-").map(Number);
  const date = new Date(Date.UTC(year, month - 1, day));
  const exists = date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
  return exists && year >= EARLIEST_BIRTH.getFullYear() && year <= LATEST_BIRTH.getFullYear();
}

/** The entered data as the profile keeps it, with the lines of the address that other screens show. */
export function composeBasicData(entered: BasicData) {
  const data = Object.fromEntries(FIELDS.map((field) => [field, entered[field].trim()])) as BasicData;
  const streetHouseNumber = `${data.street} ${data.houseNumber}`.trim();
  const postalCodeCity = `${data.postalCode} ${data.city}`.trim();
  const address = `${streetHouseNumber}, ${postalCodeCity}, ${data.country}`;
  return { ...data, streetHouseNumber, postalCodeCity, address } satisfies Partial<ParentProfile>;
}
