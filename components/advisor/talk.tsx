/*
 * Draws an open conversation with the advisor: the chosen subject on top, then the messages, then
 * the field with its attachments. A question, typed or tapped from the suggestions, goes through
 * `send` in `OpenTalk`, which passes the text and the pending attachments to `chat`. Messages,
 * subject and sending state are read from that same `chat`, so an answer appears when it changes.
 * The draft belongs to the caller; only whether the attach menu is open is kept here.
 */
import { type Dispatch, type SetStateAction, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Chat } from "@/components/chat/chat";
import { WaitingBubble } from "@/components/chat/waiting-bubble";
import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import { COLUMN } from "@/components/ui/column";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { DISTRIBUTION_CHANNEL } from "@/constants/build";
import { OPENINGS } from "@/data/advisor/openings";
import { subjectLabel } from "@/lib/advisor/subjects";
import type { AdvisorChat } from "@/lib/advisor/use-advisor-chat";
import type { Attachments } from "@/lib/advisor/use-attachments";
import { tx as pick } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { AdvisorMessageBubble } from "./advisor-message";
import { AttachMenu, PendingAttachments } from "./attachments";

/**
 * `draft` holds a value and its setter in the order `useState` gives them, so `draft[1]` is the
 * setter. Because the caller holds it, typed text can outlive this component.
 */
type Props = {
  chat: AdvisorChat;
  attachments: Attachments;
  draft: [string, Dispatch<SetStateAction<string>>];
};

/** The talk itself, and the field below it. */
export function OpenTalk({ chat, attachments, draft }: Props) {
  const { tx } = useTexts();
  const [isMenuOpen, setMenuOpen] = useState(false);
  // In a build for another channel this is false, and both the button and the menu with its
  // pending files are left out of the chat.
  const canAttach = DISTRIBUTION_CHANNEL === "github";
  const { pending } = attachments;

  /** The question shows at once, so the field is empty at once. */
  function send(text: string) {
    // Nothing is awaited or returned, so for the composer the sending is done at once, and a later
    // failure doesn't reach it. The pending files are handed over before they are cleared below.
    chat.sendAdvisorMessage(text, pending);
    // A tapped suggestion doesn't pass through the composer, so this is what empties the field
    // then, including a half-typed question. After a typed one the composer still cuts the sent
    // text from the draft, which leaves "" as it is.
    draft[1]("");
    attachments.clear();
  }

  // With one file pending and no text, `hasMore` lets "" be sent. The waiting bubble counts as a
  // message for `Chat`, so the suggestions are gone while an answer is awaited and can't be tapped
  // a second time.
  return (
    <>
      <SubjectBar chat={chat} />
      <Chat
        onSend={send}
        draft={draft}
        waiting={chat.sending}
        hasMore={pending.length > 0}
        maxLength={2000}
        placeholder={tx("Stel je opvoedvraag...", "Ask your parenting question...", "اكتب سؤالك عن التربية...")}
        empty={<Suggestions chat={chat} onChoose={send} />}
        onFocus={() => setMenuOpen(false)}
        leading={canAttach && <AttachButton isOpen={isMenuOpen} onPress={() => setMenuOpen(!isMenuOpen)} />}
        above={
          canAttach && (
            <>
              {isMenuOpen && <AttachMenu attachments={attachments} onClose={() => setMenuOpen(false)} />}
              <PendingAttachments attachments={attachments} />
            </>
          )
        }
      >
        {chat.messages.map((message) => (
          <AdvisorMessageBubble
            key={message.id}
            message={message}
            onSavePlan={() => chat.saveActionPlanToWeekly(message.content)}
          />
        ))}
        {chat.sending && <WaitingBubble />}
      </Chat>
    </>
  );
}

function SubjectBar({ chat: { subject, changeSubject } }: { chat: AdvisorChat }) {
  const { tx, dig, language } = useTexts();
  if (!subject) return null;
  return (
    <Row style={styles.bar}>
      <View style={styles.shrink}>
        <Chip title={dig(subjectLabel(subject, language))} />
      </View>
      <TextLink title={tx("Wijzig", "Change", "تغيير")} role="button" onPress={changeSubject} />
    </Row>
  );
}

/**
 * The open state lives in `OpenTalk`, because focusing the field and the menu itself close it too.
 * `aria-expanded` tells a screen reader what the filled glyph shows.
 */
function AttachButton({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  const { tx } = useTexts();
  return (
    <IconButton
      label={tx("Bijlage toevoegen", "Add attachment", "إضافة مرفق")}
      glyph={isOpen ? "add-circle" : "add-circle-outline"}
      tone="primary"
      aria-expanded={isOpen}
      onPress={onPress}
    />
  );
}

/** What a parent may ask, as long as nothing has been said. */
function Suggestions({ chat, onChoose }: { chat: AdvisorChat; onChoose: (text: string) => void }) {
  const { language } = useTexts();
  const { about, questions } = OPENINGS[chat.consultationType];
  return (
    <View style={{ gap: 10 }}>
      <Text tone="muted" align="center" style={styles.about}>
        {pick(language, ...about)}
      </Text>
      {questions.map((texts) => {
        // The question in the current language is both the React key and the text that is sent, so
        // the questions of one consultation type must differ from each other in every language.
        const question = pick(language, ...texts);
        return (
          <Card key={question} onPress={() => onChoose(question)} style={styles.question}>
            <Text>{question}</Text>
          </Card>
        );
      })}
    </View>
  );
}

/**
 * `shrink` lets a long subject give way, so that the link beside it keeps its place in the row.
 */
const styles = StyleSheet.create({
  bar: {
    ...COLUMN,
    paddingHorizontal: 16,
    justifyContent: "space-between",
  },
  shrink: { flexShrink: 1 },
  about: { paddingBottom: 8 },
  question: { paddingVertical: 12 },
});
