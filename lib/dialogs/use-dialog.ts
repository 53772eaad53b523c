import { useState } from "react";

/**
 * Whether a dialog or sheet is open, and what it is about: `useDialog<Child>()` opens with `open(child)`,
 * a plain `useDialog()` with `onPress={dialog.open}`.
 */
export function useDialog<Subject = undefined>() {
  const [visible, setVisible] = useState(false);
  // Stays after closing, so that the words don't vanish while the dialog fades.
  const [subject, setSubject] = useState<Subject>();

  const open = (...about: Subject extends undefined ? [] : [subject: Subject]) => {
    setSubject(() => about[0]);
    setVisible(true);
  };
  return { visible, subject, open, close: () => setVisible(false) };
}
