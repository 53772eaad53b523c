import { useState } from "react";
import type { Section } from "./guide";

/** The one card of each kind that is open: a trait by its place, a misconception by its number, all else by its name. */
type OpenCards = {
  trait?: number;
  heart?: string;
  name?: string;
  group?: string;
  concept?: string;
  misconception?: string | number;
};

/** Which phase of the guide is shown, what of it, and which cards are open. */
export function useGuidePage() {
  const [isPhaseOpen, setPhaseOpen] = useState(false);
  const [phase, setPhase] = useState(0);
  const [section, setSection] = useState<Section>("traits");
  const [open, setOpen] = useState<OpenCards>({});

  const leavePhase = () => setOpen(({ concept, misconception }) => ({ concept, misconception }));

  return {
    isPhaseOpen,
    phase,
    section,
    open,
    /** Opens a card, which closes the other of its kind, or closes it. */
    toggle<Kind extends keyof OpenCards>(kind: Kind, card: OpenCards[Kind]) {
      setOpen((cards) => ({ ...cards, [kind]: cards[kind] === card ? undefined : card }));
    },
    choose(next: Section) {
      setSection(next);
      setOpen(({ misconception }) => ({ misconception }));
    },
    selectGroup(index: number, at: Section = "traits") {
      setPhase(index);
      setPhaseOpen(true);
      setSection(at);
      leavePhase();
    },
    goBack() {
      setPhaseOpen(false);
      leavePhase();
    },
  };
}

export type GuidePage = ReturnType<typeof useGuidePage>;
