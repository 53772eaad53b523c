import { useRef, useState } from "react";
import { type AccountAnswer, postToAccount, textOf } from "./account-requests";

/** Where the second factor comes from: a mailed code, or an authenticator app or backup code. */
export type FactorMethod = "email" | "app";

export type Challenge = { challengeToken: string; factor: FactorMethod };

/** The second factor that an answer asks for, whatever its status; null when it asks for none. */
export function challengeOf(body: AccountAnswer["body"]): Challenge | null {
  const challengeToken = textOf(body?.challengeToken);
  if (body?.requires2FA !== true || !challengeToken) return null;
  return { challengeToken, factor: factorOf(body) };
}

export const factorOf = (body: AccountAnswer["body"]): FactorMethod => (body?.factor === "email" ? "email" : "app");

type HeldChallenge = Challenge & { email: string; issuedAt: number };

/** The second factor that the server is waiting for, and the code that the user types for it. */
export function useSecondFactor() {
  const [challenge, setChallenge] = useState<HeldChallenge | null>(null);
  const [code, setCode] = useState("");
  // What runs on after a wait asks here whether the user has cancelled meanwhile.
  const heldToken = useRef<string | null>(null);

  /** `email` is the address that a mailed code went to, where it is known. */
  function hold(next: Challenge, email: string) {
    heldToken.current = next.challengeToken;
    setChallenge({ ...next, email, issuedAt: Date.now() });
    setCode("");
  }

  function drop() {
    heldToken.current = null;
    setChallenge(null);
    setCode("");
  }

  /** Sends a request about the challenge; null when the user has cancelled it meanwhile, whatever came of it. */
  function send(path: "/auth/2fa/verify" | "/auth/2fa/resend", input: object): Promise<AccountAnswer | null> {
    const challengeToken = heldToken.current;
    const isHeld = () => heldToken.current === challengeToken;
    return postToAccount(path, { challengeToken, ...input }).then(
      (answer) => (isHeld() ? answer : null),
      (error) => {
        if (isHeld()) throw error;
        return null;
      },
    );
  }

  return { challenge, code, setCode, hold, drop, send };
}
