/*
 * Lists the content items, with their published or draft state, and opens a lighter editor over
 * the list. The query supplies the cards; a tap on one, or on the add chip, sets a single state
 * object that says whether the editor is open, for which item, and how many times it has been
 * opened. That count keys the editor and guards its closing, so one session can't disturb the
 * next.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { CopyEditor } from "@/components/admin/content/copy-editor";
import { LoadHint } from "@/components/admin/load-hint";
import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import { COLUMN } from "@/components/ui/column";
import { FullScreen } from "@/components/ui/full-screen";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenList } from "@/components/ui/screen-list";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import type { ContentItem } from "@/lib/admin/content-form";
import { CONTENT_TYPES } from "@/lib/admin/content-labels";
import { READ_ANEW } from "@/lib/admin/use-record-form";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";

/**
 * The list is asked for once with this limit and does not page, so items that fall outside it
 * can't be reached from this screen.
 */
const MOST_ITEMS = 300;

/** All that the service writes for its users, published or not, each a tap from being edited. */
export default function AdminContentScreen() {
  const { tx } = useTexts();
  const list = trpc.content.list.useQuery({ limit: MOST_ITEMS }, READ_ANEW);
  // One object, so the three values change together. The opening count goes up at each open and
  // stays on close, which leaves the editor mounted with its item while the full screen goes away.
  const [opened, setOpened] = useState({ isOpen: false, opening: 0, id: null as number | null });
  const { isOpen, opening, id } = opened;
  // A card passes its item's id, the add chip passes null. As the raised count is the editor's
  // key, React builds a fresh editor even when the same item is opened twice, and no half-typed
  // text carries over.
  const open = (chosen: number | null) => setOpened({ isOpen: true, opening: opening + 1, id: chosen });
  // A save may end when another item is open by now.
  const close = () => setOpened((now) => (now.opening === opening ? { ...now, isOpen: false } : now));

  // The error text waits for isFetchedAfterMount, so a failure remembered from an earlier visit
  // does not show before this visit's own request has ended.
  return (
    <ScreenContainer>
      <ScreenHeader title={tx("Inhoudsbeheer", "Content management", "إدارة المحتوى")} />
      {/* Beside the title it would break that with large letters. */}
      <Row style={styles.add}>
        <Chip glyph="add" title={tx("Toevoegen", "Add", "إضافة")} onPress={() => open(null)} />
      </Row>
      {list.isError && list.isFetchedAfterMount ? (
        <LoadHint
          text={tx(
            "Laden mislukt. Controleer of u bent ingelogd met het eigenaarsaccount.",
            "Could not load. Make sure you're signed in with the owner account.",
            "تعذّر التحميل. تأكد أنك مسجّل الدخول بحساب المالك.",
          )}
        />
      ) : (
        <ScreenList
          items={list.data}
          keyExtractor={({ id }) => String(id)}
          onRefresh={list.refetch}
          empty={
            <Text tone="muted" align="center" style={{ paddingVertical: 32 }}>
              {tx("Geen inhoud — tik op «Toevoegen»", "No content — tap “Add”", "لا يوجد محتوى — اضغط «إضافة»")}
            </Text>
          }
          renderItem={(item) => <ItemCard item={item} onPress={() => open(item.id)} />}
        />
      )}
      <FullScreen visible={isOpen} onBack={close}>
        <CopyEditor key={opening} id={id} onClose={close} />
      </FullScreen>
    </ScreenContainer>
  );
}

function ItemCard({ item, onPress }: { item: ContentItem; onPress: () => void }) {
  const { tx } = useTexts();
  const { type, category, published } = item;
  // The type is looked up before it is translated, because spreading a missing entry would throw.
  // A type without a label shows as its raw value, and an empty one is dropped from the line below
  // together with its separator.
  const kind = type && type in CONTENT_TYPES ? tx(...CONTENT_TYPES[type]) : type;
  // The title falls back from Arabic to English to Dutch, and then to a dash. Empty strings are
  // passed over too, so an item with just a Dutch title shows that one.
  return (
    <Card onPress={onPress}>
      <Text strong>{item.titleAr || item.titleEn || item.titleNl || "—"}</Text>
      <Row>
        <Hint style={styles.kind}>{[kind, category].filter(Boolean).join(" · ")}</Hint>
        {published ? (
          <StatusBadge tone="success" title={tx("Gepubliceerd", "Published", "منشور")} />
        ) : (
          <StatusBadge title={tx("Concept", "Draft", "مسودة")} />
        )}
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  add: { ...COLUMN, paddingHorizontal: 20, paddingBottom: 8 },
  // A long word breaks before it pushes the badge off the card.
  kind: { flex: 1, minWidth: 0 },
});
