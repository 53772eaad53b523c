/*
 * Draws the first onboarding step, where a parent fills in name, birth date, address and phone
 * number. The form itself lives in the onboarding object: inputs read from it and send back
 * patches with the fields that changed. After a submit that fails, that object holds one problem,
 * which is shown at the field it names. The wrappers report their layout through placeField, so
 * that the screen can scroll to a field.
 */
import { useWindowDimensions, View } from "react-native";
import type { ScrollTo } from "@/components/form/use-scroll-to";
import { Button } from "@/components/ui/button";
import { DatePicker } from "@/components/ui/date-picker";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { useLeaving } from "@/lib/auth/use-leaving";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { type BasicField, EARLIEST_BIRTH, LATEST_BIRTH } from "@/lib/onboarding/basic-data";
import type { Onboarding } from "@/lib/onboarding/use-onboarding";
import { CityField, CountryField } from "./place-fields";
import { StepTitle } from "./step-frame";

/**
 * Taken from the scroll helper's own type, so that placeField accepts the names of basic fields
 * and nothing else.
 */
type Props = { onboarding: Onboarding; placeField: ScrollTo<BasicField>["place"] };

export function BasicStep({ onboarding, placeField }: Props) {
  const { t, tx } = useTexts();
  const { form, change, problem } = onboarding;
  const { fontScale } = useWindowDimensions();
  // For who came by a mistyped address, or has the phone of somebody else.
  const { signOut, isRunning } = useLeaving();

  // Gives the translated message for the field that has the problem and null for the others. As
  // there is one problem at a time, at most one field is marked. The message holds one text per
  // language, in the order tx takes them.
  const errorOf = (field: BasicField) => (problem?.field === field ? tx(...problem.message) : null);
  // The props that the plain text inputs have in common. Spread them under the name of a form
  // field, and its value, its patch and its error stay tied to the same key.
  const text = (field: BasicField) => ({
    value: form[field],
    onChangeText: (value: string) => change({ [field]: value }),
    error: errorOf(field),
  });
  // The country and city fields get the whole form as their place, and the same change function.
  // They may therefore patch several fields in one go, as when a new country makes the old city
  // invalid.
  const place = { place: form, onChange: change, errors: { country: errorOf("country"), city: errorOf("city") } };

  // Used twice, as the visible label and as the picker's accessibility label, so that a screen
  // reader names the field as it is written.
  const birthLabel = tx("Geboortedatum *", "Date of Birth *", "تاريخ الميلاد *");

  // One Row holds both street and house number and registers its position for the two names. React
  // Native reports a layout relative to the parent, so wrappers inside the Row would give their
  // place within the Row and not within the step. The widths grow with the user's font size: at
  // scale 1 the two ask for 170 and 120, at 1.5 for 255 and 180, which is 435 together, so on a
  // narrow phone the house number wraps. The Arabic examples pass through leftToRight to keep a
  // postcode or a leading plus in reading order.
  return (
    <>
      <StepTitle
        title={tx("Basisgegevens", "Basic Information", "البيانات الأساسية")}
        subtitle={tx(
          "Deze gegevens zijn verplicht om de app te gebruiken.",
          "This information is required to use the app.",
          "هذه البيانات مطلوبة لاستخدام التطبيق.",
        )}
      />
      <View onLayout={placeField("firstName")}>
        <LabelledInput
          label={tx("Voornaam *", "First Name *", "الاسم الأول *")}
          placeholder={tx("Uw voornaam", "Your first name", "اسمك الأول")}
          autoComplete="given-name"
          {...text("firstName")}
        />
      </View>
      <View onLayout={placeField("lastName")}>
        <LabelledInput
          label={tx("Achternaam *", "Last Name *", "اسم العائلة *")}
          placeholder={tx("Uw achternaam", "Your last name", "اسم عائلتك")}
          autoComplete="family-name"
          {...text("lastName")}
        />
      </View>
      <View onLayout={placeField("birthDate")}>
        <LabelledField label={birthLabel} error={errorOf("birthDate")}>
          <DatePicker
            accessibilityLabel={birthLabel}
            error={errorOf("birthDate") !== null}
            value={form.birthDate}
            onChange={(birthDate) => change({ birthDate })}
            placeholder={tx("Kies uw geboortedatum", "Select your date of birth", "اختر تاريخ ميلادك")}
            minDate={EARLIEST_BIRTH}
            maxDate={LATEST_BIRTH}
          />
        </LabelledField>
      </View>
      <View onLayout={placeField("country")}>
        <CountryField {...place} />
      </View>
      <View onLayout={placeField("city")}>
        <CityField {...place} />
      </View>
      <Row wrap align="flex-start" onLayout={placeField("street", "houseNumber")}>
        <View style={{ flexGrow: 2, flexBasis: 170 * fontScale }}>
          <LabelledInput
            label={tx("Straatnaam *", "Street name *", "اسم الشارع *")}
            placeholder={tx("Bijv: Kerkstraat", "E.g.: Main Street", "مثال: شارع الملك")}
            maxLength={100}
            {...text("street")}
          />
        </View>
        <View style={{ flexGrow: 1, flexBasis: 120 * fontScale }}>
          <LabelledInput
            label={tx("Huisnummer *", "House number *", "رقم البيت *")}
            placeholder={tx("Bijv: 12", "E.g.: 12", "مثال: 12")}
            maxLength={20}
            {...text("houseNumber")}
          />
        </View>
      </Row>
      <LabelledInput
        label={tx("Postcode", "Postal code", "الرمز البريدي")}
        optional
        placeholder={tx("Bijv: 1012 AB", "E.g.: 1012 AB", `مثال: ${leftToRight("1012 AB")}`)}
        maxLength={16}
        autoComplete="postal-code"
        {...text("postalCode")}
      />
      <View onLayout={placeField("phoneNumber")}>
        <LabelledInput
          label={tx("Telefoonnummer *", "Phone Number *", "رقم الهاتف *")}
          placeholder={tx("Bijv: +31612345678", "E.g.: +31612345678", `مثال: ${leftToRight("+31612345678")}`)}
          keyboardType="phone-pad"
          autoComplete="tel"
          {...text("phoneNumber")}
        />
      </View>
      <Button title={t("auth.next")} onPress={onboarding.handleBasicSubmit} busy={onboarding.busy} />
      <Button
        kind="secondary"
        title={tx("Uitloggen", "Sign out", "تسجيل الخروج")}
        onPress={signOut}
        busy={isRunning("signOut")}
      />
    </>
  );
}
