import { router, usePathname } from "expo-router";
import { useEffect, useRef } from "react";
import { isEmailNotVerifiedError } from "@/lib/auth/email-verification";

const VERIFY_EMAIL = "/verify-email";

/** Gives the handler of failed calls: it opens the e-mail verification, unless the user is typing the code already. */
export function useEmailRedirect() {
  const path = usePathname();
  const current = useRef(path);
  useEffect(() => {
    current.current = path;
  }, [path]);

  return function redirectIfEmailUnverified(error: unknown) {
    if (!isEmailNotVerifiedError(error) || current.current === VERIFY_EMAIL) return;
    current.current = VERIFY_EMAIL;
    router.push(VERIFY_EMAIL);
  };
}
