/*
 * Lays a notice about the missing family data over its parent, with two ways on: asking the server
 * again or signing out. It doesn't decide when it is shown; that is up to whoever draws it.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { FailedNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useAppState } from "@/lib/app-state/app-provider";
import { useLeaving } from "@/lib/auth/use-leaving";
import { useTexts } from "@/lib/i18n/use-texts";

/** Stands in while nobody knows whether the account has a family: the first run would have the user enter it again. */
export function UnreadRecordScreen() {
  const { tx } = useTexts();
  // Called through an arrow function below, so nothing that the button passes on a press arrives
  // as an argument.
  const { rehydrateFromServer } = useAppState();
  const { signOut, isRunning } = useLeaving();

  // The absolute fill covers what is drawn before it in the same parent, instead of taking room
  // beside it.
  return (
    <View style={StyleSheet.absoluteFill}>
      <ScreenContainer>
        <ScreenScroll centered contentContainerStyle={styles.content}>
          <FailedNotice
            title={tx(
              "Uw gezinsgegevens konden niet worden opgehaald. We blijven het proberen.",
              "Your family's data could not be loaded. We keep trying.",
              "تعذّر تحميل بيانات عائلتك. سنواصل المحاولة.",
            )}
          />
          <Button title={tx("Opnieuw proberen", "Try again", "إعادة المحاولة")} onPress={() => rehydrateFromServer()} />
          <Button
            kind="secondary"
            title={tx("Uitloggen", "Sign out", "تسجيل الخروج")}
            busy={isRunning("signOut")}
            onPress={signOut}
          />
        </ScreenScroll>
      </ScreenContainer>
    </View>
  );
}

/**
 * The maximum width keeps the buttons from stretching across a wide window.
 */
const styles = StyleSheet.create({ content: { maxWidth: 400, gap: 12 } });
