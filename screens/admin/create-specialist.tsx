/*
 * Creates a sign-in account for an educational specialist from a name, an e-mail address and a
 * password. The three fields live in local state until submit trims and checks them; an account
 * that passes goes to the server through a single-call wrapper, and anything else gets a notice.
 * Success shows an alert with the new account's number, and its OK button leads back; failure
 * leaves the fields as they were, so the admin can try again.
 */
import { useNavigation } from "expo-router";
import { useState } from "react";
import { Button } from "@/components/ui/button";
import { LabelledInput } from "@/components/ui/labelled-field";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Text } from "@/components/ui/text";
import { useFailureAlert, useNotice } from "@/lib/admin/use-failure-alert";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { showAlert } from "@/platform/alert";

/**
 * The number 6 is also written out in the notice and in the password placeholder, in each
 * language. Change them together, or the form will refuse passwords that its own text allows.
 */
const SHORTEST_PASSWORD = 6;

/** Makes an account for a supervisor, who then signs in with what is chosen here. */
export default function CreateSpecialistScreen() {
  const { tx } = useTexts();
  const navigation = useNavigation();
  const notice = useNotice();
  const fail = useFailureAlert();
  const [name, setName] = useState("");
  const [email, setEmail] = useState("");
  const [password, setPassword] = useState("");

  // The result is told in an alert and not on the screen, since the number of the account is known
  // nowhere before the server answers.
  const creation = trpc.admin.createSpecialist.useMutation({
    onSuccess: ({ id }) =>
      showAlert(
        tx("Aangemaakt", "Created", "تم الإنشاء"),
        tx(
          `Het account van de pedagogisch begeleider is aangemaakt (ID ${id}). Inloggen kan met e-mail en wachtwoord.`,
          `The educational specialist's account was created (ID ${id}). They sign in with email and password.`,
          `أُنشئ حساب المشرف التربوي (المعرّف ${id}). يدخل بالبريد وكلمة المرور.`,
        ),
        [
          {
            text: tx("OK", "OK", "حسنًا"),
            // The alert can be answered when another screen is already on top. Without the focus
            // check, OK would then navigate away from that screen. The address is the fallback
            // given to goBackOr: the list of specialists.
            onPress: () => navigation.isFocused() && goBackOr("/admin/list?type=specialists"),
          },
        ],
      ),
    // Nothing is reset here, so name, e-mail and password stay filled in for another attempt.
    onError: (error) =>
      fail(error, ["Account aanmaken mislukt.", "Could not create the account.", "تعذّر إنشاء الحساب."]),
  });
  // Submitting goes through send, not creation.mutate, and the button's busy state comes from the
  // same wrapper.
  const { busy, send } = useSingleCall(creation);

  function submit() {
    // Name and e-mail lose the spaces around them, so a name of three spaces becomes empty and is
    // refused below. The password is sent exactly as typed, because a trimmed one would differ
    // from what the specialist is told to enter.
    const account = { name: name.trim(), email: email.trim(), password };
    // Length is counted on the untrimmed password: "abcde" has 5 characters and brings up the
    // notice, "abcdef" has 6 and goes through. The e-mail only has to be non-empty here; its form
    // is not checked.
    if (account.name && account.email && password.length >= SHORTEST_PASSWORD) return send(account);
    notice([
      "Vul naam, e-mail en een wachtwoord in (minimaal 6 tekens).",
      "Enter a name, email and password (at least 6 characters).",
      "أدخل الاسم والبريد وكلمة مرور (٦ أحرف على الأقل).",
    ]);
  }

  // The e-mail field switches off capitals and correction, which would quietly alter an address.
  // The password field is marked as a new password, so that autofill can offer to make one and
  // does not fill in the admin's own.
  return (
    <ScrollScreen title={tx("Nieuwe pedagogisch begeleider", "New educational specialist", "إضافة مشرف تربوي جديد")}>
      <Text tone="muted">
        {tx(
          "Maakt een nieuw account voor een pedagogisch begeleider aan (geen app-gebruiker). De begeleider logt in met het e-mailadres en wachtwoord die u hier kiest.",
          "Creates a new educational specialist account (not an app user). The specialist signs in with the email and password you set here.",
          "يُنشئ حساب مشرف تربوي جديد (ليس مستخدمًا في التطبيق). يدخل المشرف التربوي بالبريد وكلمة المرور اللذين تحددهما.",
        )}
      </Text>
      <LabelledInput
        label={tx("Naam", "Name", "الاسم")}
        value={name}
        onChangeText={setName}
        placeholder={tx("Naam van de begeleider", "Specialist's name", "اسم المشرف التربوي")}
      />
      <LabelledInput
        label={tx("E-mailadres", "Email address", "البريد الإلكتروني")}
        value={email}
        onChangeText={setEmail}
        placeholder={tx("naam@example.com", "name@example.com", "name@example.com")}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <LabelledInput
        label={tx("Wachtwoord", "Password", "كلمة المرور")}
        value={password}
        onChangeText={setPassword}
        placeholder={tx("Minimaal 6 tekens", "At least 6 characters", "٦ أحرف على الأقل")}
        password
        autoComplete="new-password"
      />
      <Button title={tx("Account aanmaken", "Create account", "إنشاء الحساب")} busy={busy} onPress={submit} />
    </ScrollScreen>
  );
}
