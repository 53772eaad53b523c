/*
 * Shows a woman her cycle tracker, or asks her consent first if she hasn't turned it on.
 * Everything hangs on what useMyCycle reports: whether she is a woman, whether the read is loading
 * or failed, and whether the settings are enabled. Route parameters can open the page with its
 * settings unfolded or with the purity question.
 */
import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { TrackerPage } from "@/components/haid/tracker-page";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { IconButton } from "@/components/ui/icon-button";
import { FailedNotice, LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { useOnlyFor } from "@/lib/gate/use-only-for";
import { haidText } from "@/lib/haid/texts";
import { useCycleChanges } from "@/lib/haid/use-cycle-changes";
import { useMyCycle } from "@/lib/haid/use-my-cycle";
import { useTexts } from "@/lib/i18n/use-texts";

/** A woman's days: what holds on them, and what is expected. */
export default function HaidScreen() {
  const { tx } = useTexts();
  const { isWoman, days, settings, isLoading, failed, reload } = useMyCycle();
  const isAsked = useLocalSearchParams<{ settings?: string; purityCheck?: string }>();
  // The parameter only gives the starting value; from then on the gear and the tracker's close
  // callback decide. The purity parameter, by contrast, is read on each render.
  const [showsSettings, setShowsSettings] = useState(isAsked.settings === "1");
  const isOn = settings.enabled;
  // Has to stand above the early return: hooks must run in the same order on every render, also on
  // those where nothing is drawn.
  useOnlyFor(isWoman);
  if (!isWoman) return null;

  // The tracker depends on isOn alone, so once enabled it stays on screen beside a loading or
  // failure notice. Consent waits until loading is over without failure; otherwise a woman who had
  // already enabled the tracker could be asked again merely because her settings hadn't arrived.
  return (
    <ScreenContainer>
      <ScreenHeader
        title={tx("Menstruatie en reinheid", "Menses and purity", "متابعة الحيض والطهر")}
        action={isOn && <Gear isOpen={showsSettings} onPress={() => setShowsSettings(!showsSettings)} />}
      />
      {isLoading && <LoadingNotice />}
      {failed && <FailedNotice title={tx("Er ging iets mis", "Something went wrong", "حدث خطأ ما")} onRetry={reload} />}
      {!isLoading && !failed && !isOn && <Consent />}
      {isOn && (
        <TrackerPage
          days={days}
          settings={settings}
          asksPurity={isAsked.purityCheck === "1"}
          showsSettings={showsSettings}
          onCloseSettings={() => setShowsSettings(false)}
        />
      )}
    </ScreenContainer>
  );
}

function Gear({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) {
  const { t } = useTexts();
  return <IconButton glyph="settings" label={t("settings.title")} aria-expanded={isOpen} onPress={onPress} />;
}

/** What she agrees to when she turns the tracker on. */
function Consent() {
  const { tx, language } = useTexts();
  // Nothing here switches the view after enabling: Consent disappears once useMyCycle reports the
  // settings as enabled.
  const { enable, isSaving } = useCycleChanges();
  return (
    <ScreenScroll>
      <Card>
        <Text>{haidText(language).consent}</Text>
      </Card>
      <Button title={tx("Inschakelen", "Enable", "تفعيل")} busy={isSaving} onPress={enable} />
    </ScreenScroll>
  );
}
