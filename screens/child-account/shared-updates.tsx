import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ChipStrip } from "@/components/ui/chip-strip";
import { InputBox } from "@/components/ui/input-box";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Hint, Text } from "@/components/ui/text";
import { WithAnswer } from "@/components/ui/with-answer";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { numberOf } from "@/lib/child-mode/parameters";
import { UPDATE_TYPES, type UpdateType, updateWords } from "@/lib/child-mode/shared-updates";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { showAlert } from "@/platform/alert";

/** What the two parents of a child tell each other about it. */
export default function SharedUpdatesScreen() {
  const { t } = useTexts();
  const params = useLocalSearchParams<{ childId?: string; childName?: string }>();
  const childId = numberOf(params.childId);
  const input = { childId, limit: 30 };
  const updates = trpc.sharedUpdates.list.useQuery(input, { enabled: childId > 0 });

  return (
    <ScrollScreen title={`${t("shared_updates.title")} ${params.childName || t("shared_updates.child")}`}>
      <Card tone="primary">
        <Text size="small">{t("shared_updates.info")}</Text>
      </Card>
      <WriteUpdate childId={childId} />
      <Text size="heading">{t("shared_updates.previous")}</Text>
      <WithAnswer of={updates} empty={<EmptyNotice glyph="event-note" title={t("shared_updates.empty")} />}>
        {(known) => known.map((update) => <UpdateCard key={update.id} update={update} />)}
      </WithAnswer>
    </ScrollScreen>
  );
}

/** What was typed stays for the next opening, until it is sent. */
function WriteUpdate({ childId }: { childId: number }) {
  const { t, tx } = useTexts();
  const utils = trpc.useUtils();
  const [isOpen, setIsOpen] = useState(false);
  const [updateType, setUpdateType] = useState<UpdateType>("daily_report");
  const [content, setContent] = useState("");
  const creation = trpc.sharedUpdates.create.useMutation({
    onSuccess: (_, sent) => {
      setContent((text) => (text.trim() === sent.content ? "" : text));
      setIsOpen(false);
      utils.sharedUpdates.list.invalidate();
      showAlert("✓", t("shared_updates.added"));
    },
  });

  const create = useSingleCall(creation);

  function send() {
    if (content.trim()) create.send({ childId, updateType, content: content.trim() });
    else showAlert("✗", t("shared_updates.write_content"));
  }

  if (!isOpen) return <Button title={`+ ${t("shared_updates.add")}`} onPress={() => setIsOpen(true)} />;
  return (
    <Card>
      <Text strong>{`${t("shared_updates.type")}:`}</Text>
      <ChipStrip
        label={t("shared_updates.type")}
        options={UPDATE_TYPES}
        value={updateType}
        onChange={setUpdateType}
        title={(type) => `${updateWords(type).sign} ${tx(...updateWords(type).label)}`}
      />
      <InputBox
        placeholder={t("shared_updates.placeholder")}
        value={content}
        onChangeText={setContent}
        multiline
        numberOfLines={4}
      />
      <Row gap={8} align="stretch">
        <Button title={t("shared_updates.send")} busy={create.busy} onPress={send} style={{ flex: 1 }} />
        <Button
          kind="secondary"
          title={t("shared_updates.cancel")}
          onPress={() => setIsOpen(false)}
          style={{ flex: 1 }}
        />
      </Row>
    </Card>
  );
}

type Update = { id: number; updateType: string; content: string; createdAt: string; isRead: boolean };

function UpdateCard({ update: { id, updateType, content, createdAt, isRead } }: { update: Update }) {
  const { t, tx } = useTexts();
  const { words } = useDateWords();
  const { mutate: markRead } = trpc.sharedUpdates.markRead.useMutation();
  const { sign, label } = updateWords(updateType);
  return (
    <Card
      chosen={!isRead}
      onPress={isRead ? undefined : () => markRead({ updateId: id })}
      accessibilityLabel={isRead ? undefined : `${t("shared_updates.new")}: ${content}`}
    >
      <Row wrap gap={8} style={{ justifyContent: "space-between" }}>
        <Text strong>{`${sign} ${tx(...label)}`}</Text>
        <Hint>{words(createdAt, { dateStyle: "short" })}</Hint>
      </Row>
      <Text>{content}</Text>
      {!isRead && (
        <Text size="small" tone="primary">
          {t("shared_updates.new")}
        </Text>
      )}
    </Card>
  );
}
