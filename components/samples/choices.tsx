/*
 * Shows three ways to choose or go on: segments, rows inside a card, and a row that is a card by
 * itself. Each sample keeps its own state.
 */
import { useState } from "react";
import { Card } from "@/components/ui/card";
import { ListRow, RowCard } from "@/components/ui/list-row";
import { Segments } from "@/components/ui/segments";
import { SwitchRow } from "@/components/ui/switch-row";
import { useTexts } from "@/lib/i18n/use-texts";

export function SegmentsSample() {
  const { tx } = useTexts();
  const [view, setView] = useState("list");
  // The keys serve as the options and the texts as their titles, so a new view needs only one more
  // entry here.
  const titles: Record<string, string> = { list: tx("Lijst", "List", "قائمة"), map: tx("Kaart", "Map", "خريطة") };
  return (
    <Segments
      label={tx("Weergave", "View", "طريقة العرض")}
      options={Object.keys(titles)}
      value={view}
      onChange={setView}
      title={(option) => titles[option]}
    />
  );
}

export function ListRowSample() {
  const { tx } = useTexts();
  // Shared by both rows: pressing the first flips it, the switch sets it, and the switch shows the
  // result either way.
  const [on, setOn] = useState(true);
  return (
    <Card style={{ paddingVertical: 4, gap: 0 }}>
      <ListRow
        glyph="notifications"
        title={tx("Meldingen", "Notifications", "الإشعارات")}
        value={tx("Aan", "On", "مفعّلة")}
        onPress={() => setOn(!on)}
      />
      <SwitchRow
        glyph="dark-mode"
        tint="#7C3AED"
        title={tx("Donker", "Dark", "داكن")}
        hint={tx("Rustig voor de ogen", "Easy on the eyes", "مريح للعين")}
        value={on}
        onChange={setOn}
      />
    </Card>
  );
}

export function RowCardSample() {
  const { tx } = useTexts();
  return <RowCard glyph="help-outline" title={tx("Hulp", "Help", "المساعدة")} onPress={() => {}} />;
}
