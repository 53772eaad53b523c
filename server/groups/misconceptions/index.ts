/*
 * Flattens the misconceptions once, when the module loads, and sends that same list for each
 * request.
 */
import { z } from "zod";
import type { Misconception } from "@/lib/guides/misconceptions";
import { openEndpoint } from "../../endpoint";
import type { Group } from "../../group";
import { MISCONCEPTIONS } from "./texts";

/**
 * For "evidences" this gives pairs such as evidences_nl and evidences_en. Field names and language
 * keys in the texts therefore decide the names that are sent.
 */
const inEachLanguage = (field: string, texts: Record<string, string>) =>
  Object.entries(texts).map(([language, text]) => [`${field}_${language}`, text]);

/** As the app gets them: a field for each text and language. */
const asSent: Misconception[] = MISCONCEPTIONS.map(({ age_group, ...texts }, place) => ({
  id: place + 1,
  age_group,
  ...Object.fromEntries(Object.entries(texts).flatMap(([field, each]) => inEachLanguage(field, each))),
}));

export const misconceptions = {
  procedures: {},
  endpoints: [openEndpoint("GET /api/misconceptions", z.object({}), () => asSent)],
} satisfies Group;
