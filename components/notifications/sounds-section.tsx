/*
 * Lets the user pick and listen to two notification sounds, one for the adhan and one for other
 * messages. The section reads the stored preferences through one planning hook and passes a change
 * back as a patch with a single field. Both lists share one preview state, so a sound started in
 * either list is known to both. Picking and listening are separate: the card sets the preference,
 * the button beside it toggles playback.
 */
import { StyleSheet, View } from "react-native";
import { Card, type Tint, useTint } from "@/components/ui/card";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Glyph } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { notificationPrefs, scheduleAllNotifications } from "@/lib/notifications/prayer-reminders";
import { ADHAN_SOUND_OPTIONS, NATURE_SOUND_OPTIONS, type SoundOption } from "@/lib/notifications/sounds";
import { type SoundId, useSoundPreview } from "@/lib/notifications/use-sound-preview";
import { type Planning, usePlannedPreferences } from "@/lib/notifier/use-planning";

const TEAL = "#0891B2";

export function SoundsSection({ planning }: { planning: Planning }) {
  const { tx } = useTexts();
  // The scheduler goes in with the preferences and is not called from here; when it runs after a
  // change is left to the hook.
  const [chosen, change] = usePlannedPreferences(notificationPrefs, scheduleAllNotifications, planning);
  const preview = useSoundPreview();

  return (
    <ExpandableSection glyph="volume-up" title={tx("Geluiden", "Sounds", "الأصوات")}>
      <Choice
        title={tx("Adhan-geluid", "Adhan Sound", "صوت الأذان")}
        options={ADHAN_SOUND_OPTIONS}
        value={chosen.adhanSound || "takbeer_1"}
        onChange={(adhanSound) => change({ adhanSound })}
        preview={preview}
      />
      <Choice
        title={tx("Geluid van andere meldingen", "Other Notifications Sound", "صوت الإشعارات الأخرى")}
        options={NATURE_SOUND_OPTIONS}
        value={chosen.natureSound || "water_stream"}
        onChange={(natureSound) => change({ natureSound })}
        tone={TEAL}
        preview={preview}
      />
    </ExpandableSection>
  );
}

/**
 * Id ties the options, the chosen value and the callback together, so the adhan list cannot hand a
 * nature sound to the adhan preference without a type error.
 */
type ChoiceProps<Id> = {
  title: string;
  options: readonly (SoundOption & { id: Id })[];
  value: Id;
  onChange: (id: Id) => void;
  tone?: Tint;
  preview: ReturnType<typeof useSoundPreview>;
};

function Choice<Id extends SoundId>({ title, options, value, onChange, tone, preview }: ChoiceProps<Id>) {
  const { tx } = useTexts();
  // Colours the check mark. It needs a definite tint, so a list without a tone falls back to
  // primary, while the card below may receive undefined.
  const color = useTint(tone ?? "primary");
  return (
    <View role="radiogroup" aria-label={title} style={{ gap: 8 }}>
      <Text strong tone="muted">
        {title}
      </Text>
      {options.map((option) => {
        const name = tx(option.nameNl, option.nameEn, option.nameAr);
        // Derived from the shared preview on every render: when playing changes to another id,
        // this row goes back to the play glyph and label without state of its own.
        const isPlaying = preview.playing === option.id;
        const isChosen = option.id === value;
        return (
          <Row key={option.id} gap={8}>
            <Card
              role="radio"
              chosen={isChosen}
              tone={isChosen ? tone : undefined}
              onPress={() => onChange(option.id)}
              style={styles.sound}
            >
              <Row gap={8}>
                <Text strong style={{ flex: 1 }}>
                  {name}
                </Text>
                {isChosen && <Glyph name="check" size={20} color={color} />}
              </Row>
            </Card>
            <IconButton
              label={
                isPlaying
                  ? tx(`Stop ${name}`, `Stop ${name}`, `أوقف ${name}`)
                  : tx(`Speel ${name}`, `Play ${name}`, `شغّل ${name}`)
              }
              glyph={isPlaying ? "stop-circle" : "play-circle-outline"}
              tone="primary"
              size={32}
              onPress={() => preview.toggle(option.id)}
            />
          </Row>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ sound: { flex: 1, paddingVertical: 12 } });
