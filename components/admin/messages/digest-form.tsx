/*
 * Edits the settings of the email digest: the weekly switch, the intro and closing in three
 * languages, and the links. The state belongs to the `settings` object of the caller; inputs show
 * its `form`, pass single changed fields to `change`, and the button at the end runs `save`. The
 * weekly switch takes the same path, but asks for confirmation before it is turned on.
 */
import { Button } from "@/components/ui/button";
import { Chip } from "@/components/ui/chip";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { SectionTitle } from "@/components/ui/section-title";
import type { EmailDigestSettings } from "@/lib/admin/email-settings";
import { describeValue, FIELD_LABELS } from "@/lib/admin/field-labels";
import type { useEmailSettings } from "@/lib/admin/use-email-settings";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * Leaves out the two switches, so that the remaining names can be bound to a text input. A new
 * setting that isn't text has to be excluded here too, or `field` would hand its value to an
 * input.
 */
type TextField = Exclude<keyof EmailDigestSettings, "autoSendOnPublish" | "autoSendWeekly">;

/**
 * The keys are names of settings and their order is the order of the inputs. Captions name each
 * language in that language, so they don't go through `tx`.
 */
const INTRO = { introAr: "العربية", introNl: "Nederlands", introEn: "English" } as const;
const CLOSING = { closingAr: "العربية", closingNl: "Nederlands", closingEn: "English" } as const;

const RIGHT_TO_LEFT = { textAlign: "right", writingDirection: "rtl" } as const;
const LEFT_TO_RIGHT = { textAlign: "left", writingDirection: "ltr" } as const;

export function DigestForm({ settings }: { settings: ReturnType<typeof useEmailSettings> }) {
  const { tx } = useTexts();
  const { form, change, save, isSaving } = settings;
  // Binds an input to one setting. The computed key makes the change hold that field alone: typing
  // in `siteUrl` yields `{ siteUrl: text }`, and the other fields aren't mentioned.
  const field = (name: TextField) => ({
    value: form[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });
  // Makes one input of four lines per caption. `Object.entries` widens the keys to string, hence
  // the cast. The end of the name decides the direction: `introAr` is written from right to left,
  // `introNl` and `introEn` from left to right, whatever language the screen is in.
  const letter = (captions: Partial<Record<TextField, string>>) =>
    (Object.entries(captions) as [TextField, string][]).map(([name, caption]) => (
      <LabelledInput
        key={name}
        label={caption}
        lines={4}
        {...field(name)}
        style={name.endsWith("Ar") ? RIGHT_TO_LEFT : LEFT_TO_RIGHT}
      />
    ));
  // Addresses stay left to right in the Arabic interface too, and the keyboard must not capitalise
  // or correct them.
  const link = { keyboardType: "url", autoCapitalize: "none", autoCorrect: false, style: LEFT_TO_RIGHT } as const;

  return (
    <>
      <WeeklySwitch isOn={form.autoSendWeekly} onChange={(autoSendWeekly) => change({ autoSendWeekly })} />
      <LabelledInput
        label={tx("Doelgroep", "Audience", "الجمهور المستهدف")}
        value={tx("Alle gebruikers", "All users", "جميع المستخدمين")}
        editable={false}
        hint={tx(
          "De doelgroep is niet te beperken; iedereen die zich niet heeft uitgeschreven ontvangt de nieuwsbrief.",
          "The audience cannot be narrowed; everyone who has not unsubscribed receives the digest.",
          "لا يمكن تضييق الجمهور؛ تصل النشرة إلى كلّ مَن لم يُلغِ الاشتراك.",
        )}
      />
      <SectionTitle title={tx("Inleiding", "Intro", "المقدّمة")} />
      {letter(INTRO)}
      <SectionTitle title={tx("Afsluiting", "Closing", "الخاتمة")} />
      {letter(CLOSING)}
      <SectionTitle title={tx("Links", "Links", "الروابط")} />
      <LabelledInput label={tx(...FIELD_LABELS.appUrl)} {...link} {...field("appUrl")} />
      <LabelledInput label={tx(...FIELD_LABELS.siteUrl)} {...link} {...field("siteUrl")} />
      <LabelledInput label={tx(...FIELD_LABELS.subscribeUrl)} {...link} {...field("subscribeUrl")} />
      <Button title={tx("Instellingen opslaan", "Save settings", "حفظ الإعدادات")} busy={isSaving} onPress={save} />
    </>
  );
}

type SwitchProps = { isOn: boolean; onChange: (isOn: boolean) => void };

function WeeklySwitch({ isOn, onChange }: SwitchProps) {
  const { tx, language } = useTexts();
  const confirm = useConfirm();

  // Turning off takes effect in the form at once, while turning on waits for the answer, because
  // it starts mail to every user. On a refusal nothing is called, and since the chip is drawn from
  // `isOn` it simply stays off.
  async function toggle() {
    if (isOn) return onChange(false);
    const isSure = await confirm({
      title: tx("Wekelijks verzenden inschakelen", "Enable weekly auto-send", "تفعيل الإرسال الأسبوعيّ"),
      message: tx(
        "De nieuwsbrief gaat dan elke zondag automatisch naar alle gebruikers, zonder verdere bevestiging. Inschakelen?",
        "The digest will then go automatically to every user each Sunday, with no further confirmation. Enable it?",
        "سيُرسَل البريد تلقائيًّا إلى جميع المستخدمين كلّ أحد دون تأكيدٍ آخر. هل تريد التفعيل؟",
      ),
      action: tx("Inschakelen", "Enable", "تفعيل"),
      destructive: true,
    });
    if (isSure) onChange(true);
  }

  return (
    <LabelledField
      label={tx(...FIELD_LABELS.autoSendWeekly)}
      hint={tx(
        "Indien actief gaat de nieuwsbrief elke zondag automatisch naar alle gebruikers.",
        "When active the digest goes automatically to every user each Sunday.",
        "عند التفعيل تُرسَل النشرة تلقائيًّا كلّ أحد إلى جميع المستخدمين.",
      )}
    >
      <Chip
        title={describeValue("autoSendWeekly", isOn, language)}
        glyph={isOn ? "check-box" : "check-box-outline-blank"}
        selected={isOn}
        onPress={toggle}
      />
    </LabelledField>
  );
}
