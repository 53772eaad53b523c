import { View } from "react-native";
import { FormattedLines } from "@/components/advisor/formatted-lines";
import { Card } from "@/components/ui/card";
import { IconButton } from "@/components/ui/icon-button";
import { RowLabel } from "@/components/ui/list-row";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { StatusBadge } from "@/components/ui/status-badge";
import type { useFavorites } from "@/lib/advice/favorites";
import { type FavoriteAdvice, lookOfFavorite } from "@/lib/advice/sections";
import { adviceLines } from "@/lib/ai/formatted-text";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";

const LONGEST = 200;

type Props = { favorites: ReturnType<typeof useFavorites>; onBack: () => void };

/** The advice that the user keeps, in place of the whole screen. */
export function SavedAdvice({ favorites: { list, remove }, onBack }: Props) {
  const { tx, dig } = useTexts();
  return (
    <ScrollScreen
      title={tx("Opgeslagen adviezen", "Saved Advice", "النصائح المحفوظة")}
      onBack={onBack}
      action={
        <View style={{ paddingHorizontal: 12 }}>
          <StatusBadge title={dig(list.length)} glyph="favorite" tone="error" />
        </View>
      }
    >
      {list.length === 0 && (
        <EmptyNotice
          glyph="favorite-border"
          title={tx("Nog geen favorieten opgeslagen.", "No favorites saved yet.", "لا توجد مفضلات محفوظة بعد.")}
          hint={tx(
            "Tik op het hartje bij een advies-sectie.",
            "Tap the heart icon on an advice section.",
            "اضغط على أيقونة القلب عند قسم النصيحة.",
          )}
        />
      )}
      {list.map((advice) => (
        <FavoriteCard key={advice.id} advice={advice} onRemove={() => remove(advice.id)} />
      ))}
    </ScrollScreen>
  );
}

function FavoriteCard({ advice, onRemove }: { advice: FavoriteAdvice; onRemove: () => void }) {
  const { t } = useTexts();
  const { words } = useDateWords();
  const { icon, color } = lookOfFavorite(advice);
  const { title, content, date } = advice;
  return (
    <Card>
      <Row gap={4}>
        <RowLabel
          title={title}
          hint={words(date, { day: "numeric", month: "long", year: "numeric" })}
          glyph={icon}
          tint={color}
        />
        <IconButton label={`${t("settings.delete")}: ${title}`} glyph="delete" tone="error" onPress={onRemove} />
      </Row>
      <FormattedLines lines={adviceLines(content.length > LONGEST ? `${content.slice(0, LONGEST)}...` : content)} />
    </Card>
  );
}
