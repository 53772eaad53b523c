import { useState } from "react";
import type { ViewStyle } from "react-native";
import { FormattedLines } from "@/components/advisor/formatted-lines";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { IconButton } from "@/components/ui/icon-button";
import { type AdviceSection, lookOf } from "@/lib/advice/sections";
import { adviceLines, cleanAIText } from "@/lib/ai/formatted-text";
import { useTexts } from "@/lib/i18n/use-texts";
import { ADVICE_ANIMATION_KEY, parseFlag } from "@/lib/notifications/advice-store";
import { useStored } from "@/lib/store/use-stored";
import { type CSSStyle, MovingView } from "@/platform/moving-view";

type Props = { section: AdviceSection; startsOpen: boolean; isFavorite: boolean; onFavorite: () => void };

/** A part of the advice that opens at its title, and can be kept. */
export function AdviceSectionCard({ section, startsOpen, isFavorite, onFavorite }: Props) {
  const { tx } = useTexts();
  const [isOpen, setOpen] = useState(startsOpen);
  const isAnimated = useStored(ADVICE_ANIMATION_KEY, parseFlag) ?? true;
  const { icon, color } = lookOf(section);
  const heart = (
    <IconButton
      label={
        isFavorite
          ? tx("Verwijder uit opgeslagen adviezen", "Remove from saved advice", "إزالة من النصائح المحفوظة")
          : tx("Bewaar dit advies", "Save this advice", "حفظ هذه النصيحة")
      }
      glyph={isFavorite ? "favorite" : "favorite-border"}
      tone={isFavorite ? "error" : "muted"}
      aria-pressed={isFavorite}
      onPress={onFavorite}
    />
  );

  return (
    <ExpandableSection
      title={cleanAIText(section.title)}
      glyph={icon}
      tint={color}
      action={heart}
      open={isOpen}
      onToggle={setOpen}
      tone={isOpen ? color : undefined}
    >
      <MovingView style={isAnimated && fadeIn}>
        <FormattedLines lines={adviceLines(cleanAIText(section.content))} />
      </MovingView>
    </ExpandableSection>
  );
}

const fadeIn: CSSStyle<ViewStyle> = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 200,
};
