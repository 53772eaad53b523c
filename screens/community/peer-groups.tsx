/*
 * Lets a parent create a group for children of one age range and gender, and explains the benefits
 * of such groups. The screen keeps the form's values itself, checks that there is a name and sends
 * them to the server in one call. When that succeeds, the invite code is shown and the form folds
 * away.
 */
import { useState } from "react";
import { CommunityScreen, InformationCards } from "@/components/community/community-screen";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { Segments } from "@/components/ui/segments";
import { Text } from "@/components/ui/text";
import { PEER_GROUP_BENEFITS } from "@/data/community";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { showAlert } from "@/platform/alert";

/**
 * Each entry is at once the option, the label on screen and the value sent to the server, so
 * rewording a label here changes what is sent. The as const also makes these strings the type of
 * the ageRange state.
 */
const AGE_RANGES = ["12-14", "15-17", "18+"] as const;
/**
 * These values go to the server as they are; their labels are chosen in the form below. That
 * choice treats whatever is not "male" as "female", so a third entry would need a label of its
 * own.
 */
const GENDERS = ["male", "female"] as const;

/** Children of one age meet, under their parents' eyes. */
export default function PeerGroupsScreen() {
  const { t, tx } = useTexts();
  const [isOpen, setIsOpen] = useState(false);
  // The form's values live outside the folding card, so closing it with the button and opening it
  // again keeps what was entered.
  const [name, setName] = useState("");
  const [ageRange, setAgeRange] = useState<(typeof AGE_RANGES)[number]>("12-14");
  const [gender, setGender] = useState<(typeof GENDERS)[number]>("male");
  const creation = trpc.peerGroups.create.useMutation({
    // Only the name is cleared. The age range and gender stay as chosen, so a second group starts
    // with the same ones. If the call fails, none of this runs and the form stays open with its
    // contents.
    onSuccess: ({ inviteCode }) => {
      showAlert("✓", `${t("peers.created")}\n${t("peers.invite_code")}: ${inviteCode}`);
      setIsOpen(false);
      setName("");
    },
  });

  // Wraps the mutation: submit sends through it, and its busy flag drives the button.
  const create = useSingleCall(creation);

  // A name of spaces alone counts as empty and gives a message instead of a call. Otherwise "
  // Football " is sent as "Football". The other two values need no check, since they start with a
  // valid option and the segments offer nothing else.
  function submit() {
    if (name.trim()) create.send({ name: name.trim(), ageRange, gender, parentApproval: true });
    else showAlert("✗", t("peers.enter_name"));
  }

  return (
    <CommunityScreen title={`👥 ${t("peers.title")}`}>
      <Card tone="primary">
        <Text>{t("peers.info")}</Text>
      </Card>
      <Button kind="secondary" title={`+ ${t("peers.create_btn")}`} onPress={() => setIsOpen(!isOpen)} />
      {isOpen && (
        <Card>
          <LabelledInput
            label={`${t("peers.group_name")}:`}
            placeholder={tx("Bijv: Buurtkinderen groep", "E.g.: Neighborhood kids group", "مثال: مجموعة أبناء الحي")}
            value={name}
            onChangeText={setName}
          />
          <LabelledField label={`${t("peers.age_range")}:`}>
            <Segments
              label={t("peers.age_range")}
              options={AGE_RANGES}
              value={ageRange}
              onChange={setAgeRange}
              title={(range) => range}
            />
          </LabelledField>
          <LabelledField label={`${t("peers.gender")}:`}>
            <Segments
              label={t("peers.gender")}
              options={GENDERS}
              value={gender}
              onChange={setGender}
              title={(each) => (each === "male" ? tx("Jongens", "Males", "ذكور") : tx("Meisjes", "Females", "إناث"))}
            />
          </LabelledField>
          <Button title={t("peers.create_btn")} busy={create.busy} onPress={submit} />
        </Card>
      )}
      <InformationCards title={t("peers.benefits")} cards={PEER_GROUP_BENEFITS} />
    </CommunityScreen>
  );
}
