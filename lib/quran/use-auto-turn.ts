import { useEffect, useRef, useState } from "react";
import { TOTAL_PAGES } from "./tables";

type Options = {
  seconds: number;
  /** While false, nothing turns; afterwards a full interval begins. */
  isActive: boolean;
  page: number;
  isTwoPage: () => boolean;
  /** Asked at the moment of turning. */
  isReaderFree: () => boolean;
  goToPage: (page: number) => void;
};

/** Turns the pages by itself once it is switched on, until the last one. Every turn begins a full interval. */
export function useAutoTurn({ seconds, isActive, page, ...reader }: Options) {
  const [isOn, setOn] = useState(false);
  const latest = useRef(reader);
  useEffect(() => {
    latest.current = reader;
  });

  useEffect(() => {
    if (!isOn || !isActive) return;
    const turn = () => {
      const { isTwoPage, isReaderFree, goToPage } = latest.current;
      if (!isReaderFree()) return;
      const next = page + (isTwoPage() ? 2 : 1);
      if (next > TOTAL_PAGES) setOn(false);
      else goToPage(next);
    };
    const timer = setInterval(turn, seconds * 1000);
    return () => clearInterval(timer);
  }, [isOn, isActive, page, seconds]);

  return { isOn, set: setOn };
}
