import { router } from "expo-router";
import { useEffect, useRef } from "react";
import { SIGN_IN_AGAIN } from "@/lib/auth/messages";
import { childHasPhone } from "@/lib/child-mode/childs-screen";
import { useTexts } from "@/lib/i18n/use-texts";
import { accessDeniedMessage } from "@/lib/server/requests";
import { sessionEnded } from "@/lib/session/session-store";
import { useSharedState } from "@/lib/store/shared-state";
import { showAlert } from "@/platform/alert";

/** Says once that the session has ended, as soon as a parent can hear it: without a new one nothing reaches the server. */
export function useSessionNotice(isScreenOpen: boolean) {
  const { language, tx } = useTexts();
  const hasEnded = useSharedState(sessionEnded);
  const isChilds = useSharedState(childHasPhone);
  const isTold = useRef(false);

  useEffect(() => {
    if (!hasEnded) isTold.current = false;
    if (!hasEnded || isTold.current || !isScreenOpen || isChilds) return;
    isTold.current = true;
    showAlert(accessDeniedMessage(401, language) ?? "", undefined, [
      { text: tx("Later", "Later", "لاحقًا"), style: "cancel" },
      { text: tx(...SIGN_IN_AGAIN), onPress: () => router.navigate("/login") },
    ]);
  }, [hasEnded, isScreenOpen, isChilds, language, tx]);
}
