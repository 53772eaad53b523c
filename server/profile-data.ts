import { z } from "zod";
import { defaultAppState, defaultParentProfile, type ParentProfile } from "@/lib/app-state/types";
import type { ProfileData } from "./records";

/** A field holds what its default holds: a text, a yes or no, or a list of texts. */
function likeDefault(value: unknown) {
  if (typeof value === "boolean") return z.boolean();
  return Array.isArray(value) ? z.array(z.string()) : z.string();
}

const parentProfile = z.looseObject({
  ...Object.fromEntries(Object.entries(defaultParentProfile).map(([name, value]) => [name, likeDefault(value)])),
  partnerId: z.union([z.string(), z.number()]),
  hasNoChildren: z.boolean().optional(),
}) as unknown as z.ZodType<ParentProfile>;

const staysOnPhone = z.undefined("stays on the phone and must not be sent").optional();
const day = z.string().regex(/^\d{4}-\d{2}-\d{2}$/, "must be a date like 2026-03-05");
const dayOrEmpty = z.union([day, z.literal("")], "must be a date like 2026-03-05, or empty");

const child = z.looseObject({
  id: z.string().min(1),
  name: z.string(),
  birthDate: dayOrEmpty,
  // An earlier version of the app may say it in English.
  gender: z.enum(["jongen", "meisje", "male", "female", ""]),
  profileCompleted: z.boolean(),
  laterInvullen: z.boolean(),
  parentId: z.string(),
  motherId: z.number().nullish(),
  fatherId: z.number().nullish(),
});

const environment = z.looseObject({ childId: z.string(), completed: z.boolean() });

const issue = z.looseObject({
  id: z.string().min(1),
  childId: z.string(),
  description: z.string(),
  createdAt: z.string(),
  resolved: z.boolean(),
});

const actionPlan = z.looseObject({
  id: z.string().min(1),
  content: z.string(),
  savedAt: z.string(),
  childId: z.string().optional(),
});

/** What a phone saves. Records may hold further fields, which are kept. */
export const profileData = z.looseObject({
  parentProfile,
  children: z.array(child),
  environments: z.array(environment),
  issues: z.array(issue),
  actionPlans: z.array(actionPlan),
  onboardingCompleted: z.boolean(),
  parentProfileCompleted: z.boolean(),
  reminderSettings: z.looseObject({
    enabled: z.boolean(),
    frequencyDays: z.number(),
    lastReminded: z.string(),
    lastProfileUpdate: z.string(),
  }),
  locationSettings: z.looseObject({
    gpsEnabled: z.boolean(),
    city: z.string(),
    country: z.string(),
    lastUpdated: z.string(),
    manualCity: z.string(),
    latitude: staysOnPhone,
    longitude: staysOnPhone,
  }),
  dailyCheckins: z.array(z.looseObject({ date: day, prayer: z.string(), mood: z.string() })),
  dailyTipCompletions: z.array(z.looseObject({ date: day, tipId: z.string(), completedAt: z.string() })),
  permissionsSetupCompleted: staysOnPhone,
  clearedAt: z.number().optional(),
}) as unknown as z.ZodType<ProfileData, ProfileData>;

/** The record of a parent who hasn't entered anything yet. */
export function emptyProfile(): ProfileData {
  const { permissionsSetupCompleted: _, locationSettings, ...rest } = structuredClone(defaultAppState);
  const { latitude: _latitude, longitude: _longitude, ...place } = locationSettings;
  return { ...rest, locationSettings: place };
}
