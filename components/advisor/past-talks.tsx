/*
 * A screen of earlier talks to search, narrow to one person, reopen, share or delete. All its
 * state lives in the one "past" object, which the parts read and call back into. Its "selected"
 * field switches the whole screen: null means browsing, where a tap resumes a talk, and a list,
 * even an empty one, means selecting, where a tap ticks it and the delete buttons appear.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { CheckMark } from "@/components/ui/check-mark";
import { ChipStrip } from "@/components/ui/chip-strip";
import { IconButton } from "@/components/ui/icon-button";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenList } from "@/components/ui/screen-list";
import { SearchField } from "@/components/ui/search-field";
import { Hint, Text } from "@/components/ui/text";
import type { AdvisorHistoryEntry } from "@/lib/advisor/conversation";
import type { PastTalks as Past } from "@/lib/advisor/use-past-talks";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * The chip for no filter. Chips work with strings while past.person uses null, so Filters
 * translates between the two. It must differ from every name in the list of people.
 */
const EVERYBODY = "";

/** The earlier talks, in place of the whole screen. */
export function PastTalks({ past }: { past: Past }) {
  const { tx } = useTexts();
  // Compared with null and not by length, because selecting with nothing ticked yet is an empty
  // list and still counts as selecting.
  const isSelecting = past.selected !== null;
  return (
    <ScreenContainer>
      <ScreenHeader
        title={past.person ?? tx("Eerdere Gesprekken", "Previous Conversations", "المحادثات السابقة")}
        onBack={past.close}
        action={
          <IconButton
            label={tx("Selecteren", "Select", "تحديد")}
            glyph={isSelecting ? "check-circle" : "radio-button-unchecked"}
            tone={isSelecting ? "primary" : "muted"}
            aria-pressed={isSelecting}
            onPress={past.toggleSelecting}
          />
        }
      />
      <ScreenList
        items={past.entries}
        of={past.reading}
        renderItem={(entry) => <Entry entry={entry} past={past} />}
        header={<Filters past={past} />}
        empty={<Nothing />}
      />
    </ScreenContainer>
  );
}

function Filters({ past }: { past: Past }) {
  const { tx } = useTexts();
  const { people, person, setPerson } = past;
  // Tapping the chip that is already chosen clears the filter, just as the chip for everybody
  // does: with A chosen, A gives null and B gives "B". The delete buttons need no check on length,
  // since an empty list is truthy in JavaScript and they should stand there as soon as selecting
  // begins.
  return (
    <View style={{ gap: 12 }}>
      <SearchField
        placeholder={tx("Zoek gesprekken...", "Search conversations...", "ابحث في المحادثات...")}
        value={past.search}
        onChangeText={past.setSearch}
      />
      <ChipStrip
        label={tx("Over wie", "About whom", "عمّن")}
        options={[EVERYBODY, ...people]}
        value={person ?? EVERYBODY}
        onChange={(name) => setPerson(name === EVERYBODY || name === person ? null : name)}
        title={(name) => name || tx("Alles", "All", "الكل")}
      />
      {past.selected && <DeleteButtons past={past} count={past.selected.length} />}
    </View>
  );
}

/**
 * With a count of 0 only the first button is disabled; deleting everything doesn't depend on what
 * is ticked. Both show as busy from the same flag, whichever of them was pressed.
 */
function DeleteButtons({ past, count }: { past: Past; count: number }) {
  const { tx, dig } = useTexts();
  const number = dig(count);
  return (
    <Row wrap gap={8}>
      <Button
        kind="danger"
        disabled={count === 0}
        busy={past.isDeleting}
        title={tx(`Verwijder (${number})`, `Delete Selected (${number})`, `حذف المحدد (${number})`)}
        onPress={past.deleteSelectedConversations}
        style={styles.grow}
      />
      <Button
        kind="danger"
        busy={past.isDeleting}
        title={tx("Alles verwijderen", "Delete All", "حذف الكل")}
        onPress={past.deleteAllConversations}
        style={styles.grow}
      />
    </Row>
  );
}

function Nothing() {
  const { tx } = useTexts();
  return (
    <EmptyNotice
      glyph="chat"
      title={tx("Geen eerdere gesprekken", "No previous conversations", "لا توجد محادثات سابقة")}
    />
  );
}

/**
 * Keyed by consultation type. Entry falls back to the child's sign for a type that isn't listed
 * here.
 */
const SIGNS = { spouse: "💑", general: "✨", child: "👶" };

function Entry({ entry, past }: { entry: AdvisorHistoryEntry; past: Past }) {
  const { t, tx, dig } = useTexts();
  const { words } = useDateWords();
  const { id, title, childName, consultationType, createdAt, messageCount } = entry;
  // While browsing there is no list to look in, so the optional call gives undefined and this
  // becomes false.
  const isSelected = past.selected?.includes(id) ?? false;
  // A talk without a child's name is labelled as general too, so the card and its accessibility
  // label always have a name to show.
  const isGeneral = consultationType === "general" || !childName;
  const name = isGeneral ? tx("Algemeen", "General", "سؤال عام") : childName;
  const count = dig(messageCount);

  // The card changes role with the mode: a checkbox while selecting, a button otherwise. Sharing
  // and deleting a single talk disappear while selecting, and they stand beside the card, not
  // inside it, so pressing them isn't a press on the card. Sharing is asked for each entry, so
  // only that row shows busy, but a running deletion disables the delete button on every row.
  return (
    <Row gap={4}>
      <Card
        role={past.selected ? "checkbox" : "button"}
        chosen={isSelected}
        accessibilityLabel={`${name}: ${title}`}
        onPress={() => (past.selected ? past.toggleConvSelection(entry) : past.resumeConversation(entry))}
        style={styles.card}
      >
        <Row>
          {past.selected && <CheckMark checked={isSelected} />}
          <View style={styles.words}>
            <Row gap={8}>
              <Text strong numberOfLines={1} style={styles.name}>
                {`${SIGNS[consultationType] ?? SIGNS.child} ${name}`}
              </Text>
              <Hint>{words(createdAt, { day: "numeric", month: "numeric", year: "numeric" })}</Hint>
            </Row>
            <Text numberOfLines={2}>{title}</Text>
            <Hint>{tx(`${count} berichten`, `${count} messages`, `${count} رسالة`)}</Hint>
          </View>
        </Row>
      </Card>
      {!past.selected && (
        <View>
          <IconButton
            label={`${t("monitor.share")}: ${title}`}
            glyph="share"
            tone="primary"
            busy={past.isSharing(entry)}
            onPress={() => past.shareConversation(entry)}
          />
          <IconButton
            label={`${t("settings.delete")}: ${title}`}
            glyph="delete"
            tone="error"
            disabled={past.isDeleting}
            onPress={() => past.deleteConversation(entry)}
          />
        </View>
      )}
    </Row>
  );
}

/**
 * The card takes the width its side buttons leave. Within it the name fills its row, which pushes
 * the date to the far end and cuts a long name to one line.
 */
const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  card: { flex: 1, padding: 14 },
  words: { flex: 1, gap: 4 },
  name: { flex: 1 },
});
