/*
 * Finds supervisors for an account, and lets somebody become one with an invitation code. A search
 * turns the accounts into public listings, measures how far each is from the asker, and then
 * answers with those in the same city or, without any, with those near. Places are looked up in a
 * table of cities; where that knows nothing, the country decides. Registering uses up the code and
 * creates the profile from which later listings are made.
 */
import { z } from "zod";
import { COUNTRIES } from "@/data/places";
import { distanceBetween } from "@/lib/location/distance";
import { findCity, nearestCity } from "@/lib/location/places";
import { displayName } from "../../accounts";
import type { Account, Records } from "../../records";
import { refusalFor } from "../../refusal";
import { signedInProcedure, verifiedProcedure } from "../../trpc";
import { invitationCodes, makeSpecialist, newProfile, profileOf } from "./records";

/** Further than this a supervisor isn't near. */
const NEAR_KM = 100;

/** Whom to call where no supervisor is near. */
const FALLBACK_PHONES = [
  { name: "Opvoedlijn", city: "Utrecht", country: "Nederland", phone: "+31 6 00000001" },
  { name: "Family line", city: "London", country: "Verenigd Koninkrijk", phone: "+44 7700 900456" },
];

/**
 * Gives a list of one or none, so that flatMap drops whoever has no profile or isn't available.
 * Without a distance, as in browse, that field stays undefined.
 */
const listingOf = (records: Records, account: Account, distance?: number) => {
  const profile = profileOf(records, account);
  if (!profile?.isAvailable) return [];
  const { displayName: name, city, country, verified, functionRoles, expertise, bio, phone } = profile;
  return [
    {
      id: account.id,
      userId: profile.namesAccountOnly ? undefined : account.id,
      user: { id: account.id, name: displayName(account) },
      displayName: name,
      city,
      country,
      distance,
      verified,
      functionRoles,
      expertise,
      bio,
      phone,
    },
  ];
};

/**
 * Two missing cities aren't the same city. Case and outer spaces don't count: "Utrecht " equals
 * "utrecht".
 */
const sameCity = (one?: string, other?: string) =>
  Boolean(one) && one?.trim().toLowerCase() === other?.trim().toLowerCase();

type Place = { city?: string; country?: string };

/**
 * Gives the key in COUNTRIES, so that a country written in Latin or Arabic script compares as
 * equal. Case is ignored for the key only; an unknown name gives undefined.
 */
const findCountry = (name: string) =>
  Object.keys(COUNTRIES).find(
    (country) => country.toLowerCase() === name.toLowerCase() || COUNTRIES[country].nameAr === name,
  );

/** By the table, as far as it knows the place. */
const countryOf = ({ city = "", country = "" }: Place) => findCity(city.trim())?.country ?? findCountry(country.trim());

export const findingProcedures = {
  /**
   * Those in the same city; without any, those who are near, the nearest first. Whose city isn't known stands in the
   * list of their country, and without a known country in everybody's.
   */
  findNearest: signedInProcedure
    .input(z.object({ lat: z.number(), lon: z.number(), city: z.string(), country: z.string() }))
    .query(({ ctx: { records, account }, input }) => {
      // A latitude of 0 is taken as no position, and then the city's name has to give one. If the
      // table doesn't know that either, place is undefined and no distance can be measured.
      const place = input.lat === 0 ? findCity(input.city) : { lat: input.lat, lng: input.lon };
      // The city and country that were sent go before the position; the nearest city of the table
      // only helps out when neither is known.
      const country = countryOf(input) ?? (place && nearestCity(place).country);
      // Only two known, different countries make somebody abroad. If either is unknown, the
      // comparison comes out equal and the supervisor stays in the list.
      const isAbroad = (there: Place) => country !== undefined && (countryOf(there) ?? country) !== country;
      const distanceTo = (city = "") => {
        const there = findCity(city);
        return place && there ? distanceBetween(place, there) / 1000 : undefined;
      };

      const listings = records.accounts
        .filter(({ id }) => id !== account.id)
        .flatMap((other) => listingOf(records, other, distanceTo(profileOf(records, other)?.city)));
      const inCity = listings.filter(({ city }) => sameCity(city, input.city));
      // A known distance decides alone, even across a border: 80 passes and 120 doesn't. Unknown
      // distances sort as Infinity, so 40, undefined, 12 becomes 12, 40, undefined.
      const near = listings
        .filter(({ distance, ...there }) => (distance === undefined ? !isAbroad(there) : distance <= NEAR_KM))
        .sort((one, other) => (one.distance ?? Infinity) - (other.distance ?? Infinity));
      if (inCity.length > 0) {
        // Next to those in the city only supervisors whose city the table doesn't know are added;
        // one from another known city is left out, even 10 km away. The includes check keeps
        // anybody from standing there twice.
        const somewhere = near.filter((each) => !findCity(each.city ?? "") && !inCity.includes(each));
        return { specialists: [...inCity, ...somewhere], fallbackPhones: [], matchType: "city" };
      }
      return { specialists: near, fallbackPhones: near.length > 0 ? [] : FALLBACK_PHONES, matchType: "near" };
    }),

  browse: signedInProcedure.query(({ ctx: { records, account } }) =>
    records.accounts.filter(({ id }) => id !== account.id).flatMap((other) => listingOf(records, other)),
  ),

  validateInvitationCode: signedInProcedure
    .input(z.object({ code: z.string() }))
    .query(({ ctx: { records }, input }) => ({
      valid: findInvitation(records, input.code) !== undefined,
    })),

  registerWithCode: verifiedProcedure
    .input(newProfile.extend({ code: z.string() }))
    .mutation(({ ctx: { records, account }, input: { code, ...profile } }) => {
      // Looked up anew here, since validateInvitationCode reserves nothing and somebody else may
      // have used the code in between.
      const invitation = findInvitation(records, code);
      if (!invitation) {
        throw refusalFor(account, [
          "Deze uitnodigingscode is al gebruikt of bestaat niet.",
          "This invitation code has been used already or doesn't exist.",
          "رمز الدعوة هذا مستخدم من قبل أو غير موجود.",
        ]);
      }
      // From now on findInvitation passes over this code, as it accepts only those whose usedBy is
      // undefined.
      invitation.usedBy = account.id;
      makeSpecialist(records, account, profile);
    }),
};

const findInvitation = (records: Records, code: string) =>
  invitationCodes(records).find((invitation) => invitation.code === code.trim() && invitation.usedBy === undefined);
