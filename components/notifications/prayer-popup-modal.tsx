import { router, usePathname } from "expo-router";
import { useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { DirectionOf } from "@/components/ui/direction-of";
import { Glyph } from "@/components/ui/glyph";
import { Overlay } from "@/components/ui/overlay";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { CONFIRMED_SUNNAH, isRuling, RULING_BG_COLORS, RULING_COLORS, rulingLabel } from "@/data/rulings";
import { useClock } from "@/lib/calendar/use-now";
import { useToday } from "@/lib/calendar/use-today";
import { isChildsPath } from "@/lib/child-mode/childs-screen";
import { useGateOpen } from "@/lib/gate/use-gate";
import { usePeriodDay } from "@/lib/haid/use-period-day";
import { useTexts } from "@/lib/i18n/use-texts";
import {
  currentPopup,
  dismissCurrent,
  handleDoNow,
  handleRemindLater,
  type Popup,
  type PopupNotification,
} from "@/lib/notifications/popup";
import { useExcusedDays } from "@/lib/prayer/use-excused-days";
import { useSharedState } from "@/lib/store/shared-state";
import { useColors } from "@/lib/theme/theme-provider";
import { showAlert } from "@/platform/alert";
import { giveHaptic } from "@/platform/haptics";

/** A notification that arrives or is tapped, once more as a card in the middle of the screen. */
export function PrayerPopupModal() {
  const current = useSharedState(currentPopup);
  const isChilds = isChildsPath(usePathname());
  const isExcused = useExcusedDays()(useToday());
  const isOver = useClock((now) => current !== null && current.notification.until <= now.getTime());
  const rests = isOver || (isExcused && current?.notification.callsToPrayer === true);
  // Nobody sees the app yet while its splash or the gate covers it, and a child has nothing to do with a parent's cards.
  const popup = useGateOpen() && !isChilds && !rests ? current : null;
  useEffect(() => {
    if (rests && current) dismissCurrent();
  }, [rests, current]);
  // Read beforehand, so that the button knows at once what to do.
  const period = usePeriodDay();
  const { surface, border } = useColors();
  return (
    <Overlay place="middle" visible={popup !== null} onBack={dismissCurrent}>
      {popup && (
        <ScrollView
          style={[styles.card, { backgroundColor: surface, borderColor: border }]}
          contentContainerStyle={styles.content}
        >
          <Ruling {...popup.notification} />
          <Words {...popup.notification} />
          {popup.isFollowUp && <DidYouDoIt />}
          <Answers popup={popup} period={period} />
        </ScrollView>
      )}
    </Overlay>
  );
}

/** How much is asked: the sign in its colour, and its name. */
function Ruling({ ruling, icon = "notifications-active" }: PopupNotification) {
  const { language } = useTexts();
  const known = isRuling(ruling) ? ruling : CONFIRMED_SUNNAH;
  const color = RULING_COLORS[known];
  const backgroundColor = RULING_BG_COLORS[known];
  return (
    <>
      <View style={[styles.sign, { backgroundColor }]}>
        <Glyph name={icon} size={36} color={color} />
      </View>
      <View style={[styles.badge, { backgroundColor }]}>
        <Text size="small" strong align="center" style={{ color }}>
          {rulingLabel(ruling, language)}
        </Text>
      </View>
    </>
  );
}

function Words({ title, body }: PopupNotification) {
  return (
    <DirectionOf text={body}>
      <Text size="title" align="center">
        {title}
      </Text>
      <Text align="center">{body}</Text>
    </DirectionOf>
  );
}

function DidYouDoIt() {
  const { tx } = useTexts();
  const { warning } = useColors();
  return (
    <Card tone="warning" style={styles.question}>
      <Row gap={8} style={{ justifyContent: "center" }}>
        <Glyph name="help-outline" color={warning} />
        <Text strong>{tx("Heeft u het gedaan?", "Did you do it?", "هل فعلت ذلك؟")}</Text>
      </Row>
    </Card>
  );
}

type Period = ReturnType<typeof usePeriodDay>;

function Answers({ popup, period }: { popup: Popup; period: Period }) {
  const { tx } = useTexts();
  const { isFollowUp } = popup;

  const doNow = () => {
    giveHaptic("success");
    handleDoNow();
  };
  const remindLater = () => {
    giveHaptic("light");
    handleRemindLater(popup);
  };

  return (
    <View style={styles.answers}>
      <Button
        glyph={isFollowUp ? "check-circle" : "check"}
        title={
          isFollowUp
            ? tx("Ja, alhamdulillaah", "Yes, alhamdulillaah", "نعم، الحمد لله")
            : tx("Ik doe het nu, in shaa Allaah", "I'll do it now, in shaa Allaah", "أفعل الآن إن شاء الله")
        }
        onPress={doNow}
      />
      <Button
        kind="secondary"
        glyph={isFollowUp ? "refresh" : "access-time"}
        title={
          isFollowUp
            ? tx("Herinner me opnieuw", "Remind me again", "ذكرني مرة أخرى")
            : tx("Herinner me over 10 minuten", "Remind me in 10 minutes", "أعد تذكيري بعد 10 دقائق")
        }
        onPress={remindLater}
      />
      {period && <OnMyPeriod {...period} />}
    </View>
  );
}

/** A woman may note right here why she doesn't pray. */
function OnMyPeriod({ tracks, noteToday }: NonNullable<Period>) {
  const { tx } = useTexts();
  const note = () => {
    handleDoNow();
    if (tracks) noteToday().catch(() => showAlert("تعذّر الحفظ", "لم يُحفَظ، حاولي مرة أخرى."));
    else router.navigate("/haid");
  };
  return (
    <Button
      kind="secondary"
      glyph="favorite-border"
      title={tx("Ik heb menstruatie", "I'm on my period", "أنا حائض")}
      onPress={note}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    width: "100%",
    maxWidth: 380,
    maxHeight: "100%",
    flexGrow: 0,
    alignSelf: "center",
    borderWidth: 1,
    borderRadius: 28,
  },
  content: { alignItems: "center", gap: 12, padding: 24 },
  sign: { width: 76, height: 76, borderRadius: 38, alignItems: "center", justifyContent: "center" },
  badge: { paddingHorizontal: 14, paddingVertical: 4, borderRadius: 14 },
  question: { alignSelf: "stretch", paddingVertical: 12 },
  answers: { alignSelf: "stretch", gap: 8, marginTop: 8 },
});
