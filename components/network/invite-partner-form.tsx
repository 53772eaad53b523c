/*
 * Collects a partner's name, mail address and parental role, and sends them to the server as an
 * invitation. The three fields live in local state, and the mutation's own state supplies the
 * success or error message below the button. Sending goes through useSingleCall, which also tells
 * the button when it is busy.
 */
import { useState } from "react";
import { Button } from "@/components/ui/button";
import { LabelledInput } from "@/components/ui/labelled-field";
import { Message } from "@/components/ui/message";
import { Segments } from "@/components/ui/segments";
import { useTexts } from "@/lib/i18n/use-texts";
import { useViewer } from "@/lib/profile/use-viewer";
import { refusalText } from "@/lib/server/refusal-text";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";

/**
 * The order matters: the starting choice below picks from this list by position. `as const` keeps
 * the exact strings, so that the state accepts just these two.
 */
const RELATIONSHIPS = ["biological_father", "biological_mother"] as const;

/** Invites a spouse who has no account yet, by mail. */
export function InvitePartnerForm() {
  const { t, tx } = useTexts();
  const { gender } = useViewer();
  const invitation = trpc.family.invitePartner.useMutation();
  const { isSuccess, error } = invitation;
  // `busy` and `send` come from the wrapper, whereas success and error are read from the mutation
  // itself. Calling the mutation directly from the button would bypass the wrapper.
  const { busy, send } = useSingleCall(invitation);
  const [name, setName] = useState("");
  const [email, setEmail] = useState("");
  // Starts with the parent that the viewer is not: a man gets index 1, the mother, and anybody
  // else index 0, the father. useState reads this on the first render alone, so a gender that
  // changes later does not move the choice.
  const [relationship, setRelationship] = useState(RELATIONSHIPS[gender === "man" ? 1 : 0]);
  // Has an entry for each option in RELATIONSHIPS, as Segments looks up its titles here.
  const titles = {
    biological_father: t("auth.father"),
    biological_mother: t("auth.mother"),
  };
  const nameLabel = tx("Naam van partner", "Partner's name", "اسم الشريك");
  const emailLabel = tx("E-mailadres van partner", "Partner's email", "البريد الإلكتروني للشريك");

  // Name and address are trimmed for the check and again for sending, so a field with just spaces
  // keeps the button disabled. After a success the fields keep their text.
  return (
    <>
      <LabelledInput label={nameLabel} value={name} onChangeText={setName} autoComplete="off" />
      <LabelledInput
        label={emailLabel}
        value={email}
        onChangeText={setEmail}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
      />
      <Segments
        label={tx("Partner", "Partner", "الشريك")}
        options={RELATIONSHIPS}
        value={relationship}
        onChange={setRelationship}
        title={(option) => titles[option]}
      />
      <Button
        title={tx("Uitnodiging sturen", "Send invite", "إرسال دعوة")}
        busy={busy}
        disabled={!name.trim() || !email.trim()}
        onPress={() => send({ email: email.trim(), name: name.trim(), relationship })}
      />
      {isSuccess && <Message kind="success" text={tx("Uitnodiging verstuurd!", "Invite sent!", "تم إرسال الدعوة!")} />}
      {error && <Message text={refusalText(error) ?? tx("Mislukt", "Failed", "فشل")} />}
    </>
  );
}
