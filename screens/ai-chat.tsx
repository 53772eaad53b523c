/*
 * Shows the advisor as one of three stages: the choice of a subject, details of another person, or
 * the open talk. An open list of past talks takes the place of all three. The chat, attachments,
 * draft and person live here and go down as props, so what was typed outlasts a change of stage.
 * The header and useOwnBack share goBack, which undoes one step at a time until the start is
 * reached.
 */
import { useIsFocused } from "expo-router";
import { useState } from "react";
import { OtherPerson, useOtherPerson } from "@/components/advisor/other-person";
import { PastTalks } from "@/components/advisor/past-talks";
import { SubjectChoice } from "@/components/advisor/subject-choice";
import { OpenTalk } from "@/components/advisor/talk";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { useAdvisorChat } from "@/lib/advisor/use-advisor-chat";
import { useAttachments } from "@/lib/advisor/use-attachments";
import { usePastTalks } from "@/lib/advisor/use-past-talks";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { useOwnBack } from "@/lib/navigation/use-own-back";

export default function AIChatScreen() {
  const { tx } = useTexts();
  const chat = useAdvisorChat();
  const past = usePastTalks(chat);
  const attachments = useAttachments();
  // The whole pair of value and setter goes to OpenTalk, so draft[1] is the setter. Held here, the
  // text outlasts OpenTalk being taken off the screen.
  const draft = useState("");
  const person = useOtherPerson();

  // The attachments, draft and person are states beside the chat, so each has to be emptied here,
  // or they would turn up in the next talk.
  function startNewChat() {
    chat.startNewChat();
    attachments.clear();
    draft[1]("");
    person[1]({ name: "", age: "" });
  }

  // No messages is not enough to be at the start: the later stages can be empty too, and there
  // back must return to the choice.
  const isAtStart = !past.isOpen && chat.messages.length === 0 && chat.stage === "select";
  function goBack() {
    // The open list is tested before the messages, since it can lie over a running talk. The other
    // way round, back would wipe that talk instead of closing the list.
    if (isAtStart) goBackOr("/");
    else if (past.isOpen) past.hide();
    else if (chat.messages.length > 0) startNewChat();
    else chat.backToChoice();
  }
  // Another screen may lie over this one.
  const isFocused = useIsFocused();
  // Turned off at the start, so that the normal way back applies there.
  useOwnBack(isFocused && !isAtStart, goBack);

  // This return has to stay below the hooks, which React needs to run in the same order at each
  // render.
  if (past.isOpen) return <PastTalks past={past} />;

  return (
    <ScreenContainer>
      <ScreenHeader
        title={tx("Islamitische Opvoedadviseur", "Parenting Advisor", "المستشار التربوي الإسلامي")}
        lines={2}
        onBack={goBack}
        action={
          <Row gap={0}>
            <IconButton
              label={tx("Eerdere gesprekken", "Previous conversations", "المحادثات السابقة")}
              glyph="access-time"
              onPress={() => past.open()}
            />
            <IconButton label={tx("Nieuw gesprek", "New chat", "محادثة جديدة")} glyph="edit" onPress={startNewChat} />
          </Row>
        }
      />
      {chat.stage === "select" && <SubjectChoice chat={chat} past={past} />}
      {chat.stage === "age_input" && <OtherPerson chat={chat} person={person} />}
      {chat.stage === "ready" && <OpenTalk chat={chat} attachments={attachments} draft={draft} />}
    </ScreenContainer>
  );
}
