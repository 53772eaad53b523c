import { createHmac, timingSafeEqual } from "node:crypto";

type Claims = { exp: number };

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString("base64url");
const sign = (text: string, secret: string) => createHmac("sha256", secret).update(text).digest();
export const inSeconds = (date: Date) => Math.floor(date.getTime() / 1000);

/** A JSON Web Token, signed with HMAC and SHA-256. */
export function writeToken<T extends Claims>(claims: T, secret: string): string {
  const text = `${encode({ alg: "HS256", typ: "JWT" })}.${encode(claims)}`;
  return `${text}.${sign(text, secret).toString("base64url")}`;
}

/** The claims of a token that was signed with this secret and hasn't expired, else null. */
export function readToken<T extends Claims>(token: string, secret: string, now: Date): T | null {
  const [header, payload, signature = ""] = token.split(".");
  const given = Buffer.from(signature, "base64url");
  const right = sign(`${header}.${payload}`, secret);
  if (given.length !== right.length || !timingSafeEqual(given, right)) return null;
  const claims: T = JSON.parse(Buffer.from(payload, "base64url").toString());
  return claims.exp > inSeconds(now) ? claims : null;
}
