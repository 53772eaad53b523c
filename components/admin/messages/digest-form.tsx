import { useState } from "react";
import { Button } from "@/components/ui/button";
import { Chip } from "@/components/ui/chip";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { SectionTitle } from "@/components/ui/section-title";
import type { EmailDigestSettings } from "@/lib/admin/email-settings";
import { useFailureAlert } from "@/lib/admin/use-failure-alert";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { showAlert } from "@/platform/alert";

type TextField = Exclude<keyof EmailDigestSettings, "autoSendOnPublish" | "autoSendWeekly">;

const INTRO = { introAr: "العربية", introNl: "Nederlands", introEn: "English" } as const;
const CLOSING = { closingAr: "العربية", closingNl: "Nederlands", closingEn: "English" } as const;

const RIGHT_TO_LEFT = { textAlign: "right", writingDirection: "rtl" } as const;
const LEFT_TO_RIGHT = { textAlign: "left", writingDirection: "ltr" } as const;

/** The settings of the digest as they were saved last. They change on the server all at once, by the button. */
export function DigestForm({ saved }: { saved: EmailDigestSettings }) {
  const { tx } = useTexts();
  const tellFailure = useFailureAlert();
  const utils = trpc.useUtils();
  const [form, setForm] = useState(saved);
  const saving = trpc.admin.updateEmailSettings.useMutation({
    onSuccess: async () => {
      showAlert(
        tx("Opgeslagen", "Saved", "تم الحفظ"),
        tx("E-mailinstellingen zijn opgeslagen.", "Email settings saved.", "تم حفظ إعدادات البريد."),
      );
      await utils.admin.getEmailSettings.invalidate();
    },
    onError: (error) => tellFailure(error, ["Opslaan is mislukt.", "Could not save.", "تعذّر الحفظ."]),
  });
  const save = useSingleCall(saving);
  const change = (changed: Partial<EmailDigestSettings>) => setForm((before) => ({ ...before, ...changed }));

  // What is typed while a save runs would be replaced by what was saved.
  const field = (name: TextField) => ({
    value: form[name],
    onChangeText: (text: string) => change({ [name]: text }),
    editable: !save.busy,
  });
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
  const link = { keyboardType: "url", autoCapitalize: "none", autoCorrect: false, style: LEFT_TO_RIGHT } as const;

  return (
    <>
      <WeeklySwitch
        isOn={form.autoSendWeekly}
        disabled={save.busy}
        onChange={(autoSendWeekly) => change({ autoSendWeekly })}
      />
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
      <LabelledInput label={tx("App-link", "App link", "رابط التطبيق")} {...link} {...field("appUrl")} />
      <LabelledInput label={tx("Website-link", "Site link", "رابط الموقع")} {...link} {...field("siteUrl")} />
      <LabelledInput
        label={tx("Abonneerlink", "Subscribe link", "رابط الاشتراك")}
        {...link}
        {...field("subscribeUrl")}
      />
      <Button
        title={tx("Instellingen opslaan", "Save settings", "حفظ الإعدادات")}
        busy={save.busy}
        onPress={() => save.send(form)}
      />
    </>
  );
}

type SwitchProps = { isOn: boolean; disabled: boolean; onChange: (isOn: boolean) => void };

function WeeklySwitch({ isOn, disabled, onChange }: SwitchProps) {
  const { tx } = useTexts();
  const confirm = useConfirm();

  async function toggle() {
    if (isOn) return onChange(false);
    const isSure = await confirm({
      title: tx("Wekelijks verzenden inschakelen", "Enable weekly auto-send", "تفعيل الإرسال الأسبوعيّ"),
      message: tx(
        "De nieuwsbrief gaat dan elke zondag automatisch naar alle gebruikers, zonder verdere bevestiging. Inschakelen?",
        "The digest will then go automatically to every user each Sunday, with no further confirmation. Enable it?",
        "سيُرسَل البريد تلقائيًّا إلى جميع المستخدمين كلّ أحد دون تأكيدٍ آخر. هل تريد التفعيل؟",
      ),
      cancel: tx("Annuleren", "Cancel", "إلغاء"),
      action: tx("Inschakelen", "Enable", "تفعيل"),
      destructive: true,
    });
    if (isSure) onChange(true);
  }

  return (
    <LabelledField
      label={tx("Wekelijks automatisch verzenden", "Weekly auto-send", "الإرسال التلقائي الأسبوعي")}
      hint={tx(
        "Indien actief gaat de nieuwsbrief elke zondag automatisch naar alle gebruikers.",
        "When active the digest goes automatically to every user each Sunday.",
        "عند التفعيل تُرسَل النشرة تلقائيًّا كلّ أحد إلى جميع المستخدمين.",
      )}
    >
      <Chip
        title={isOn ? tx("Actief", "Active", "مفعّل") : tx("Inactief", "Inactive", "متوقف")}
        glyph={isOn ? "check-box" : "check-box-outline-blank"}
        selected={isOn}
        disabled={disabled}
        onPress={toggle}
      />
    </LabelledField>
  );
}
