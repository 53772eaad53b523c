/*
 * Ties a recitation object, which lives outside React, to the reader's screen. The object reports
 * changes into state and asks for pages through a ref that is renewed after each drawing. Losing
 * focus and unmounting both stop it.
 */
import { useIsFocused } from "expo-router";
import { useEffect, useRef, useState } from "react";
import { useTexts } from "@/lib/i18n/use-texts";
import { showAlert } from "@/platform/alert";
import { createRecitation, NOTHING_RECITED, type OpenMushaf } from "./recitation";

/** Recites from the open mushaf, until another screen or tab comes in front of it. */
export function useRecitation(mushaf: OpenMushaf) {
  const { tx } = useTexts();
  const [recited, setRecited] = useState(NOTHING_RECITED);
  const present = useRef({ mushaf, tx });
  const recitation = useRef<ReturnType<typeof createRecitation> | null>(null);

  useEffect(() => {
    present.current = { mushaf, tx };
  });

  const stop = () => recitation.current?.stopRecitation();
  const toggle = () => {
    // Made at the first press and then reused, so it keeps its own state between presses. Until
    // then `stop` has nothing to do.
    if (!recitation.current) {
      recitation.current = createRecitation(
        {
          // Looked up at each call: the object outlives the drawing in which it was made and would
          // otherwise keep asking that drawing's mushaf.
          page: () => present.current.mushaf.page(),
          ayahsOf: (page) => present.current.mushaf.ayahsOf(page),
          follow: (page) => present.current.mushaf.follow(page),
        },
        { onChange: setRecited, onGiveUp: () => sayNothingSounds(present.current.tx) },
      );
    }
    recitation.current.toggleRecitation();
  };

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) recitation.current?.stopRecitation();
  }, [isFocused]);
  useEffect(() => () => recitation.current?.stopRecitation(), []);

  return { ...recited, toggle, stop };
}

function sayNothingSounds(tx: ReturnType<typeof useTexts>["tx"]) {
  showAlert(
    tx("Recitatie gestopt", "Recitation stopped", "تعذّر تشغيل التلاوة"),
    tx("Kon audio niet laden.", "Couldn't load audio.", "تعذّر تحميل الصوت. تحقّق من الاتصال."),
  );
}
