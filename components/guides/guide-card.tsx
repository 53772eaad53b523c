/*
 * Gives an entry of the guide a card that opens and closes, with a heart beside the title when
 * favorite is passed. Whether it is open and whether it is marked are both held by the caller. The
 * heart is also exported on its own, for lists that show entries without such a card.
 */
import type { ReactNode } from "react";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { IconButton } from "@/components/ui/icon-button";
import type { RowLabelProps } from "@/components/ui/list-row";
import { useOpenedInSight } from "@/components/ui/opened-in-sight";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = RowLabelProps & {
  open: boolean;
  onToggle: () => void;
  /** Whether a heart marks it, and what changes that. */
  favorite?: { marked: boolean; onToggle: () => void };
  /** Within another card. */
  nested?: boolean;
  children: ReactNode;
};

/** An entry of the guide, which opens at its title. */
export function GuideCard({ favorite, nested = false, open, onToggle, children, ...label }: Props) {
  // The toggle wraps the caller's own and works together with onLayout. A layout position is
  // relative to the direct parent, so for a nested card it would not be its place on the page;
  // that is why onLayout is left out there.
  const { toggle, onLayout } = useOpenedInSight(open, onToggle);
  return (
    <ExpandableSection
      {...label}
      stripe={label.ink}
      action={favorite && <Heart title={label.title} {...favorite} />}
      open={open}
      onToggle={toggle}
      onLayout={nested ? undefined : onLayout}
    >
      {children}
    </ExpandableSection>
  );
}

type HeartProps = { title: string; marked: boolean; onToggle: () => void };

/**
 * The title is part of the label because several hearts can stand on one screen and would
 * otherwise sound the same. The pressed state tells a screen reader what the colour and shape
 * show.
 */
export function Heart({ title, marked, onToggle }: HeartProps) {
  const { tx } = useTexts();
  return (
    <IconButton
      label={`${tx("Favoriet", "Favorite", "مفضلة")}: ${title}`}
      glyph={marked ? "favorite" : "favorite-border"}
      tone={marked ? "error" : "muted"}
      aria-pressed={marked}
      onPress={onToggle}
    />
  );
}
