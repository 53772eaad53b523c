/*
 * Lets a family join a neighbourhood group with an invite code or create a new one.
 * NeighborhoodScreen holds the open panel and everything typed, while JoinPanel and CreatePanel
 * check the input, send it to the server and report the outcome. After a success the panel clears
 * its part of the typed text through onChange and asks the screen to close it.
 */
import { useState } from "react";
import { CommunityScreen, InformationCards } from "@/components/community/community-screen";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { LabelledInput } from "@/components/ui/labelled-field";
import { Text } from "@/components/ui/text";
import { NEIGHBORHOOD_ACTIVITY_KINDS } from "@/data/community";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { showAlert } from "@/platform/alert";

/** Families of a neighbourhood find each other by a code. */
export default function NeighborhoodScreen() {
  const { t } = useTexts();
  // One value for both panels, so opening one closes the other. Pressing the button of the open
  // panel again leaves it open.
  const [panel, setPanel] = useState<"join" | "create" | null>(null);
  // Kept here and not in JoinPanel, so a half-typed code is still there after a look at the create
  // panel. The same goes for group.
  const [code, setCode] = useState("");
  const [group, setGroup] = useState({ name: "", description: "" });
  const close = () => setPanel(null);
  return (
    <CommunityScreen title={`🏘️ ${t("neighborhood.title")}`}>
      <Card tone="primary">
        <Text>{t("neighborhood.info")}</Text>
      </Card>
      <Button title={t("neighborhood.join_btn")} onPress={() => setPanel("join")} />
      <Button kind="secondary" title={t("neighborhood.create_btn")} onPress={() => setPanel("create")} />
      {panel === "join" && <JoinPanel code={code} onChange={setCode} onJoined={close} />}
      {panel === "create" && <CreatePanel group={group} onChange={setGroup} onCreated={close} />}
      <InformationCards title={t("neighborhood.activities_types")} cards={NEIGHBORHOOD_ACTIVITY_KINDS} />
    </CommunityScreen>
  );
}

type JoinProps = { code: string; onChange: (code: string) => void; onJoined: () => void };

function JoinPanel({ code, onChange, onJoined }: JoinProps) {
  const { t } = useTexts();
  const joining = trpc.neighborhood.join.useMutation({
    // An answer from the server is not yet a success: a refused code arrives here too, with
    // success false. The early return then keeps the code and the panel, so a typing mistake can
    // be corrected.
    onSuccess: ({ success }) => {
      if (!success) return showAlert("✗", t("neighborhood.invalid_code"));
      showAlert("✓", t("neighborhood.joined"));
      onChange("");
      onJoined();
    },
  });

  const join = useSingleCall(joining);

  // Serves both the button and the done key of the keyboard. The code is trimmed for the test and
  // for sending: " ABC12345 " goes out as "ABC12345", and spaces alone bring the request to enter
  // a code without a call to the server.
  function submit() {
    if (code.trim()) join.send({ inviteCode: code.trim() });
    else showAlert("✗", t("neighborhood.enter_code"));
  }

  return (
    <Card>
      <LabelledInput
        label={`${t("neighborhood.enter_code")}:`}
        placeholder="ABC12345"
        value={code}
        onChangeText={onChange}
        onSubmitEditing={submit}
        code
        returnKeyType="done"
        style={{ textAlign: "center", letterSpacing: 3 }}
      />
      <Button title={t("neighborhood.join_btn")} busy={join.busy} onPress={submit} />
    </Card>
  );
}

type Group = { name: string; description: string };
/**
 * onChange replaces the whole group, so each input has to spread the current one; passing just the
 * changed field would drop the other.
 */
type CreateProps = { group: Group; onChange: (group: Group) => void; onCreated: () => void };

function CreatePanel({ group, onChange, onCreated }: CreateProps) {
  const { t, tx } = useTexts();
  const creation = trpc.neighborhood.create.useMutation({
    // The invite code comes from the server with the answer and is shown in this message. The form
    // is emptied and closed right after the message is raised, without waiting for it to be
    // dismissed.
    onSuccess: ({ inviteCode }) => {
      showAlert("✓", `${t("neighborhood.created")}\n${t("neighborhood.invite_code")}: ${inviteCode}`);
      onChange({ name: "", description: "" });
      onCreated();
    },
  });

  const create = useSingleCall(creation);

  function submit() {
    const name = group.name.trim();
    // The name is required, the description is not. A description of spaces trims to an empty
    // string, and the || turns that into undefined, so the server gets no description rather than
    // a blank one.
    if (name) create.send({ name, description: group.description.trim() || undefined });
    else showAlert("✗", t("neighborhood.enter_name"));
  }

  return (
    <Card>
      <LabelledInput
        label={`${t("neighborhood.group_name")}:`}
        placeholder={tx("Bijv: Buurtgroep An-Noor", "E.g.: An-Noor Neighborhood", "مثال: مجموعة حي النور")}
        value={group.name}
        onChangeText={(name) => onChange({ ...group, name })}
      />
      <LabelledInput
        label={`${t("neighborhood.description")}:`}
        placeholder={tx("Korte beschrijving", "Short description", "وصف قصير للمجموعة")}
        value={group.description}
        onChangeText={(description) => onChange({ ...group, description })}
        lines={3}
      />
      <Button title={t("neighborhood.create_btn")} busy={create.busy} onPress={submit} />
    </Card>
  );
}
