import { useRef, useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { type Problem, useRequests } from "@/lib/server/use-requests";
import { postOnce, postToAccount, textOf } from "./account-requests";
import { useAuthContext } from "./auth-provider";
import { buildSendVerificationPayload, normalEmail } from "./email-verification";
import { registrationMessages } from "./messages";
import { buildRegistrationPayload, type RegistrationForm, registrationProblem } from "./registration";

const EMPTY_FORM: RegistrationForm = { firstName: "", lastName: "", email: "", password: "", repeatedPassword: "" };

/** Makes an account, signs in to it, and goes on to confirm its e-mail address. */
export function useRegistration() {
  const { language } = useTexts();
  const { completeTokenSignIn } = useAuthContext();
  const { rehydrateFromServer, resetState, updateParentProfile } = useAppState();
  const requests = useRequests<"register">(registrationMessages.unreachable, "[Register] Failed:");
  const [form, setForm] = useState(EMPTY_FORM);
  const unanswered = useRef<string | null>(null);

  async function register(): Promise<Problem> {
    const account = buildRegistrationPayload(form, language);
    let wasThere = false;
    const { ok, status, body } = await postOnce("/auth/register", account, unanswered, async () => {
      const { email, password } = account;
      const answer = await postToAccount("/auth/login", { email, password });
      wasThere = answer.ok;
      return wasThere ? answer : null;
    });
    if (!body) return registrationMessages.unreachable;
    const sessionToken = textOf(body.sessionToken);
    if (!ok || !sessionToken) {
      return status === 409 ? registrationMessages.emailTaken : (textOf(body.error) ?? registrationMessages.refused);
    }

    const email = normalEmail(form.email);
    await completeTokenSignIn(sessionToken, `/verify-email?email=${encodeURIComponent(email)}`);
    // A code that doesn't arrive can be asked for again on the next screen.
    postToAccount("/auth/send-verification", buildSendVerificationPayload(email)).catch(() => {});
    // Nobody knows whether the try without an answer made the account, or whether a family has long been in it.
    if (wasThere) {
      await rehydrateFromServer();
      return;
    }
    await resetState();
    // The first run asks for the name, too.
    await updateParentProfile({ firstName: form.firstName.trim(), lastName: form.lastName.trim() });
  }

  function handleRegister() {
    const problem = registrationProblem(form);
    return problem ? requests.tell(problem) : requests.run("register", register);
  }

  return {
    form,
    change: (field: keyof RegistrationForm) => (text: string) => setForm((typed) => ({ ...typed, [field]: text })),
    error: requests.error,
    busy: requests.isRunning("register"),
    handleRegister,
  };
}
