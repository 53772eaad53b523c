/*
 * Offers the filters that decide who receives a broadcast, without holding any of the choices
 * itself. The form comes in as a prop, and a press sends back a change with just the field
 * concerned, which the parent must merge into the form. Roles, countries and cities allow several
 * choices, gender allows one, and the profile flags are switched separately. An empty choice means
 * no restriction, as the hints tell the user.
 */
import { Chip } from "@/components/ui/chip";
import { COUNTRY_NAMES, getCityAR, getCountryAR } from "@/data/places";
import { type BroadcastForm, type CompletenessFlag, offeredCities } from "@/lib/admin/broadcast-form";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { ChoiceChips } from "./choice-chips";
import { ChoiceField } from "./choice-field";

/**
 * The keys are the values stored in `form.roles`; the texts are for display, in the order Dutch,
 * English, Arabic that `tx` takes.
 */
const GROUPS: Record<string, Texts> = {
  user: ["Gebruikers", "Users", "المستخدمون"],
  parent: ["Ouders", "Parents", "أولياء الأمور"],
  specialist: ["Specialisten", "Specialists", "المتخصصون"],
  moderator: ["Moderators", "Moderators", "المشرفون"],
  admin: ["Beheerders", "Admins", "المدراء"],
};

const GENDERS: Record<"vrouw" | "man", Texts> = {
  vrouw: ["Moeders", "Mothers", "الأمهات"],
  man: ["Vaders", "Fathers", "الآباء"],
};

/**
 * Typed by `CompletenessFlag`, so a flag added there will not compile until it has a text here.
 * The keys are also field names of the form, which lets one press handler serve all the flags.
 */
const FLAGS: Record<CompletenessFlag, Texts> = {
  incompletePersonal: ["Persoonlijk profiel niet afgerond", "Personal profile incomplete", "لم يُكمل الملف الشخصي"],
  incompleteAnalytical: ["Analytisch profiel niet afgerond", "Analytical profile incomplete", "لم يُكمل الملف التحليلي"],
  incompleteChildren: [
    "Heeft een kind met een onvolledig profiel",
    "Has a child with an incomplete profile",
    "لديه طفل بملف غير مكتمل",
  ],
};

/**
 * `Object.keys` is typed as plain strings; the cast restores the key type that the lookups and
 * changes below depend on.
 */
const keysOf = <Key extends string>(table: Record<Key, Texts>) => Object.keys(table) as Key[];
/**
 * Returns a new list and leaves the form's own untouched. Toggling "parent" in ["user"] gives
 * ["user", "parent"]; toggling "user" after that gives ["parent"].
 */
const toggled = (list: string[], value: string) =>
  list.includes(value) ? list.filter((each) => each !== value) : [...list, value];

type Props = { form: BroadcastForm; onChange: (change: Partial<BroadcastForm>) => void };

/** Who gets a broadcast: by role, place, gender and what they have yet to fill in. */
export function AudienceFields({ form, onChange }: Props) {
  const { tx, language } = useTexts();
  // Keeps the key as the value and translates just the title, so switching language leaves the
  // stored choices valid.
  const titled = <Key extends string>(table: Record<Key, Texts>) =>
    keysOf(table).map((value) => ({ value, title: tx(...(table[value] as Texts)) }));
  // Place names are stored as they stand in the data, and Arabic changes what is shown and nothing
  // else. A country picked in one language therefore stays picked in another.
  const placed = (names: readonly string[], inArabic: (name: string) => string) =>
    names.map((value) => ({ value, title: language === "ar" ? inArabic(value) : value }));

  // Cities need at least one chosen country, since their options are derived from it. Gender is a
  // single value wrapped in a list for the chips: with "man" chosen, pressing "vrouw" replaces it,
  // and pressing "vrouw" again gives null. The completeness flags are offered only while no
  // ready-made category is chosen.
  return (
    <>
      <ChoiceChips
        label={["Aan", "To", "إلى"]}
        hint={[
          "Kies een of meer groepen — niets gekozen betekent iedereen.",
          "Choose one or more groups — nothing selected means everyone.",
          "اختر نوعًا أو أكثر — إن لم تختر شيئًا تُرسل إلى الجميع.",
        ]}
        options={titled(GROUPS)}
        chosen={form.roles}
        onToggle={(role) => onChange({ roles: toggled(form.roles, role) })}
      />
      <ChoiceChips
        label={["Land", "Country", "الدولة"]}
        hint={[
          "Kies een of meer landen — niets betekent alle landen.",
          "Choose one or more countries — nothing means all countries.",
          "اختر دولة أو أكثر — لا شيء يعني كل الدول.",
        ]}
        options={placed(COUNTRY_NAMES, getCountryAR)}
        chosen={form.countries}
        onToggle={(country) => onChange({ countries: toggled(form.countries, country) })}
      />
      {form.countries.length > 0 && (
        <ChoiceChips
          label={["Stad", "City", "المدينة"]}
          hint={[
            "Kies een of meer steden binnen de gekozen landen — niets betekent alle steden.",
            "Choose one or more cities within the selected countries — nothing means all cities.",
            "اختر مدينة أو أكثر ضمن الدول المحددة — لا شيء يعني كل المدن.",
          ]}
          options={placed(offeredCities(form.countries), getCityAR)}
          chosen={form.cities}
          onToggle={(city) => onChange({ cities: toggled(form.cities, city) })}
        />
      )}
      <ChoiceChips
        label={["Geslacht", "Gender", "الجنس"]}
        hint={[
          "Kies één groep — niets betekent iedereen.",
          "Choose one group — nothing means everyone.",
          "اختر فئة واحدة — لا شيء يعني الجميع.",
        ]}
        options={titled(GENDERS)}
        chosen={form.gender ? [form.gender] : []}
        onToggle={(gender) => onChange({ gender: gender === form.gender ? null : gender })}
      />
      {!form.category && (
        <ChoiceField label={tx("Profielvolledigheid", "Profile completeness", "اكتمال الملفات")}>
          {keysOf(FLAGS).map((flag) => (
            <Chip
              key={flag}
              title={tx(...FLAGS[flag])}
              glyph={form[flag] ? "check-box" : "check-box-outline-blank"}
              tint="error"
              solid
              selected={form[flag]}
              onPress={() => onChange({ [flag]: !form[flag] })}
            />
          ))}
        </ChoiceField>
      )}
    </>
  );
}
