/*
 * Lists everyone and everything a talk can be about, from the children in the app state, the
 * partners and a few fixed choices. Children, spouses and the general question go straight to
 * chat.choose, somebody else goes to chat.describeOther first, and the row for a specialist leaves
 * for another route. Rows of registered people also carry a button to their earlier talks, and the
 * button at the bottom opens the talks without naming anybody.
 */
import { router } from "expo-router";
import { Button } from "@/components/ui/button";
import { Card, type Tint } from "@/components/ui/card";
import { IconButton } from "@/components/ui/icon-button";
import { IconTile, RowLabel, type RowLabelProps } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { type AdvisorSubject, childSubjects, generalSubject, spouseSubjects } from "@/lib/advisor/subjects";
import type { AdvisorChat } from "@/lib/advisor/use-advisor-chat";
import type { PastTalks } from "@/lib/advisor/use-past-talks";
import { useAppState } from "@/lib/app-state/app-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { usePartners } from "@/lib/network/use-partners";

/**
 * These three tint both the card and its label. Choices for children and for somebody else pass no
 * tint.
 */
const GREEN = "#15803D";
const ORANGE = "#C2410C";
const BLUE = "#1D4ED8";

type Props = { chat: AdvisorChat; past: PastTalks };

/** Whom the parent wants to talk about. */
export function SubjectChoice({ chat, past }: Props) {
  const { tx, language, dig } = useTexts();
  const { state } = useAppState();
  // The hook may have no list to give; an empty one then simply yields no spouse rows.
  const partners = usePartners() ?? [];
  // Subject and consultation type are unpacked from one object, so a subject can't be paired with
  // the type of another.
  const choose = ({ subject, consultationType }: AdvisorSubject) => chat.choose(subject, consultationType);

  // Children are keyed by id, because two may share a name, while spouses are keyed by title,
  // which therefore has to differ between partners. A child of 7 reads as the name followed by "(7
  // years)" in English. A spouse brings pastOf apart from the title, so the words on the row
  // needn't be what the earlier talks are looked up by.
  return (
    <ScreenScroll gap={10}>
      <Welcome />
      {childSubjects(state.children).map((child) => (
        <Choice
          key={child.subject.id}
          glyph="child-care"
          title={`${child.subject.name} (${dig(child.subject.age)} ${tx("jaar", "years", "سنوات")})`}
          onPress={() => choose(child)}
          past={past}
          pastOf={child.subject.name}
        />
      ))}
      {spouseSubjects(partners, state.parentProfile, language).map((spouse) => (
        <Choice
          key={spouse.title}
          emoji="💑"
          tint={GREEN}
          title={spouse.title}
          onPress={() => choose(spouse)}
          past={past}
          pastOf={spouse.pastOf}
        />
      ))}
      <Choice
        glyph="person-add"
        title={tx("Iemand anders (niet geregistreerd)", "Someone else (not registered)", "شخص آخر (غير مسجل)")}
        onPress={chat.describeOther}
      />
      <Choice
        emoji="✨"
        tint={ORANGE}
        title={tx("Algemene opvoedvraag", "General parenting question", "سؤال عام عن التربية")}
        onPress={() => choose(generalSubject(language))}
      />
      <Choice
        emoji="📖"
        tint={BLUE}
        title={tx(
          "Contact een pedagogisch begeleider / geleerde",
          "Contact an educational supervisor / scholar",
          "التواصل مع مشرف تربوي / أهل العلم",
        )}
        onPress={() => router.navigate("/find-specialist")}
      />
      <Button
        kind="secondary"
        glyph="access-time"
        title={tx("Open eerdere consulten", "Open past consultations", "فتح الاستشارات الماضية")}
        onPress={() => past.open()}
      />
    </ScreenScroll>
  );
}

function Welcome() {
  const { tx } = useTexts();
  return (
    <Row>
      <IconTile glyph="chat" size={48} />
      <Text size="heading" role="heading" style={{ flex: 1 }}>
        {tx("Over welk kind gaat je vraag?", "Which child is this about?", "عن أي طفل تريد أن تسأل؟")}
      </Text>
    </Row>
  );
}

type ChoiceProps = Pick<RowLabelProps, "title" | "glyph" | "emoji"> & {
  tint?: Tint;
  onPress: () => void;
  /**
   * Left out where a choice has no earlier talks of its own to offer; the button beside it is then
   * missing and pastOf has no effect.
   */
  past?: PastTalks;
  /** Whose earlier talks a button beside it opens; null for everybody's. */
  pastOf?: string | null;
};

/**
 * The tint is taken out because the card and the label both need it; what remains (title, glyph,
 * emoji) goes to RowLabel whole. A missing pastOf becomes null, which opens the talks for
 * everybody.
 */
function Choice({ tint, onPress, past, pastOf = null, ...label }: ChoiceProps) {
  const { tx } = useTexts();
  // The clock button stands next to the card, not in it, so opening earlier talks doesn't also
  // choose the subject. Its label repeats the title, since the same icon recurs on several rows.
  return (
    <Row gap={4}>
      <Card onPress={onPress} tone={tint} accessibilityLabel={label.title} style={{ flex: 1, paddingVertical: 10 }}>
        <RowLabel tint={tint} {...label} />
      </Card>
      {past && (
        <IconButton
          label={`${tx("Eerdere gesprekken", "Previous conversations", "المحادثات السابقة")}: ${label.title}`}
          glyph="access-time"
          tone="muted"
          onPress={() => past.open(pastOf)}
        />
      )}
    </Row>
  );
}
