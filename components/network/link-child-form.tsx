/*
 * Links a child to the user through a typed code, or leads to the scanner screen. Pressing the
 * button first asks a question through askIfRaisedChild, and sends the code and relationship if
 * the answer allows it. The mutation then clears the field, refreshes the list of linked children
 * and provides the result shown at the bottom.
 */
import { router } from "expo-router";
import { useState } from "react";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ChoiceRow } from "@/components/ui/choice-row";
import { MONOSPACE } from "@/components/ui/code-text";
import { InputBox } from "@/components/ui/input-box";
import { saidAloud } from "@/components/ui/said-aloud";
import { Hint, Text } from "@/components/ui/text";
import { useBusy } from "@/lib/async/use-jobs";
import { inAllLanguages } from "@/lib/i18n/bidi";
import { useLinkQuestions } from "@/lib/network/use-link-questions";
import { trpc } from "@/lib/server/trpc";

/** What a parent can be to a child, in all languages at once. */
const RELATIONSHIPS = {
  biological_father: "Vader / Father / أب",
  biological_mother: "Moeder / Mother / أم",
  stepfather: "Stiefvader / Stepfather / زوج الأم",
  stepmother: "Stiefmoeder / Stepmother / زوجة الأب",
  guardian: "Voogd / Guardian / وصي",
} as const;

type Relationship = keyof typeof RELATIONSHIPS;
/**
 * Object.keys is typed as plain strings, so the cast restores the names. The choices appear in the
 * order in which the object above lists them.
 */
const CHOICES = Object.keys(RELATIONSHIPS) as Relationship[];

/** Links the user to a child by its code, typed here or scanned. */
export function LinkChildForm() {
  const { links } = trpc.useUtils();
  const [code, setCode] = useState("");
  // "parent" is not among the choices, so no row is selected at first. Someone who picks nothing
  // sends "parent" to the server.
  const [relationship, setRelationship] = useState<Relationship | "parent">("parent");
  // The field is emptied on success and keeps its text after a failure, so that a mistyped code
  // can be corrected. The refresh of the list is not returned, so the mutation does not wait for
  // it.
  const linking = trpc.links.linkChildByPublicId.useMutation({
    onSuccess() {
      setCode("");
      links.myLinkedChildren.invalidate();
    },
  });
  const { askIfRaisedChild } = useLinkQuestions();
  const { busy, run } = useBusy();
  // `variables` still holds what was sent after the field has been cleared. The success text falls
  // back on it when the server gives no name for the child.
  const { data, error, variables, mutateAsync } = linking;
  // `run` wraps the question as well as the call, so one busy state spans both steps.
  const link = () =>
    run(async () => {
      // mutateAsync rejects when the server refuses. The empty catch ends that rejection here,
      // since the message is drawn from `error` below. When the question is answered with no,
      // nothing is sent and the code stays in the field.
      if (await askIfRaisedChild()) await mutateAsync({ childPublicId: code.trim(), relationship }).catch(() => {});
    });

  return (
    <Card>
      <Text size="heading" role="heading">
        {"Kind koppelen / Link Child / ربط طفل"}
      </Text>
      <Text>
        {inAllLanguages(
          "Voer het ID van het kind in of scan de QR-code:",
          "Enter the child's ID or scan the QR code:",
          "أدخل معرّف الطفل أو امسح رمز QR:",
        )}
      </Text>
      <Button
        kind="secondary"
        title="📷 QR-code scannen / Scan QR code"
        onPress={() => router.navigate("/qr-scanner")}
      />
      <Hint align="center">{"— of voer handmatig in / or enter manually —"}</Hint>
      <InputBox
        accessibilityLabel="ID"
        placeholder="K0001-20180722"
        value={code}
        onChangeText={setCode}
        code
        style={{ fontFamily: MONOSPACE }}
      />
      <ChoiceRow
        solid
        label="Relatie / Relationship / صلة القرابة"
        options={CHOICES.map((value) => ({ value, title: RELATIONSHIPS[value] }))}
        value={relationship}
        onChange={setRelationship}
      />
      <Button title="Koppelen / Link / ربط" busy={busy} disabled={!code.trim()} onPress={link} />
      {data && (
        <Text tone="success" align="center" role="status" {...saidAloud}>
          {`Gekoppeld aan: ${data.childName ?? variables?.childPublicId}`}
        </Text>
      )}
      {error && (
        <Text tone="error" align="center" role="alert" {...saidAloud}>
          {`Fout: ${error.message}`}
        </Text>
      )}
    </Card>
  );
}
