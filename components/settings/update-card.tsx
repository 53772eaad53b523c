/*
 * Renders a collapsible section with the installed version and a means to update it.
 * `UPDATER_ENABLED` decides what is shown: with it, a status badge and the controls for checking
 * and downloading; without it, a button that opens the Play Store listing. The update state is
 * read from `useUpdates` once, in the inner section, and passed down, so the badge and the
 * controls work from the same result.
 */
import { Button } from "@/components/ui/button";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { RowCard } from "@/components/ui/list-row";
import { Message } from "@/components/ui/message";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint } from "@/components/ui/text";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useFigures } from "@/lib/i18n/figures";
import { useTexts } from "@/lib/i18n/use-texts";
import { openPlayStoreListing, UPDATER_ENABLED } from "@/lib/updates/updater";
import { useUpdates } from "@/lib/updates/use-updates";

/**
 * Derived from the hook's return value, so the props below follow any change to the hook.
 */
type Updates = ReturnType<typeof useUpdates>;

export function UpdateCard() {
  const { tx } = useTexts();
  return (
    <ExpandableSection glyph="system-update" title={tx("App-updates", "App Updates", "تحديث التطبيق")}>
      <UpdateSection />
    </ExpandableSection>
  );
}

/** The installed version, and the way to a newer one that this build has: the store, or our own server. */
function UpdateSection() {
  const { tx, language } = useTexts();
  // Called whatever the build, because hooks may not be conditional and the version row needs
  // `currentVersion` in both cases.
  const updates = useUpdates(language);
  return (
    <>
      <RowCard
        glyph="verified"
        title={tx("Huidige versie", "Current Version", "الإصدار الحالي")}
        hint={`v${updates.currentVersion}`}
        trailing={UPDATER_ENABLED && <Newness isOutdated={updates.isUpdateAvailable} />}
      />
      {UPDATER_ENABLED ? (
        <OwnUpdates updates={updates} />
      ) : (
        <Button
          glyph="shop"
          title={tx("Bijwerken via Google Play", "Update in Google Play", "التحديث عبر Google Play")}
          onPress={openPlayStoreListing}
        />
      )}
    </>
  );
}

/**
 * Knows only two states: a running or failed check has no badge of its own and is reported by
 * `OwnUpdates` instead.
 */
function Newness({ isOutdated }: { isOutdated: boolean }) {
  const { tx } = useTexts();
  return isOutdated ? (
    <StatusBadge tone="warning" title={tx("Update beschikbaar", "Update available", "تحديث متاح")} />
  ) : (
    <StatusBadge tone="success" title={tx("Bijgewerkt", "Up to date", "محدّث")} />
  );
}

function OwnUpdates({ updates }: { updates: Updates }) {
  const { tx } = useTexts();
  const { words } = useDateWords();
  const { percent } = useFigures();
  const { isChecking, isDownloading, lastChecked, downloadProgress, error, checkForUpdate } = updates;
  // Either phase disables the button, so a press can't start a second check meanwhile, and hides
  // the error of an earlier attempt until the new one ends.
  const isBusy = isChecking || isDownloading;
  // `as const` keeps the type of both values at the literal "short" instead of widening it to
  // string.
  const moment = { dateStyle: "short", timeStyle: "short" } as const;
  // The progress is a fraction, scaled before rounding: 0.426 becomes 42.6 and then 43. At 0 the
  // text stays empty, so the button reads just "Downloading..."; the leading space separates the
  // figure from that label.
  const progress = downloadProgress > 0 ? ` ${percent(Math.round(downloadProgress * 100))}` : "";

  // In the button's title checking takes precedence over downloading, so the percentage appears
  // only once `isChecking` is false.
  return (
    <>
      <Hint>
        {tx("Laatst gecontroleerd:", "Last checked:", "آخر فحص:")}{" "}
        {lastChecked ? words(lastChecked, moment) : tx("Nooit gecontroleerd", "Never checked", "لم يتم التحقق بعد")}
      </Hint>
      <Button
        glyph={isBusy ? "hourglass-empty" : "refresh"}
        disabled={isBusy}
        title={
          isChecking
            ? tx("Controleren...", "Checking...", "جارٍ التحقق...")
            : isDownloading
              ? tx("Downloaden...", "Downloading...", "جارٍ التنزيل...") + progress
              : tx("Controleer op updates", "Check for Updates", "التحقق من التحديثات")
        }
        onPress={() => checkForUpdate(false)}
      />
      <Message
        text={
          error && !isBusy
            ? tx(
                "Laatste poging is mislukt. Probeer het opnieuw.",
                "The last attempt failed. Please try again.",
                "فشلت المحاولة الأخيرة. يرجى إعادة المحاولة.",
              )
            : null
        }
      />
      <Message
        kind="info"
        text={tx(
          "De app controleert automatisch op updates bij het openen. Wanneer een update beschikbaar is, wordt u gevraagd om bij te werken zonder de app opnieuw te installeren.",
          "The app automatically checks for updates on launch. When an update is available, you'll be prompted to update without reinstalling the app.",
          "يتحقق التطبيق تلقائياً من التحديثات عند فتحه. عند توفر تحديث، ستتم مطالبتك بالتحديث دون الحاجة لإعادة تثبيت التطبيق.",
        )}
      />
    </>
  );
}
