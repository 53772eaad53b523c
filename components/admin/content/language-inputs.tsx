import { View } from "react-native";
import { InputBox } from "@/components/ui/input-box";
import { SectionTitle } from "@/components/ui/section-title";
import { useDirection } from "@/components/ui/use-direction";
import { FIELD_LABELS, type FieldName } from "@/lib/admin/field-labels";
import { useTexts } from "@/lib/i18n/use-texts";

type Props<Field extends FieldName> = {
  title: string;
  /** In the order of `tx`: the field of each language. */
  fields: readonly Field[];
  /** What it says while it is empty, besides its name. */
  note?: string;
  form: Record<Field, string>;
  onChange: (change: Partial<Record<Field, string>>) => void;
  lines?: number;
};

const ARABIC = 2;

/** One text in Dutch, English and Arabic, each running in its own direction whatever the screen's. */
export function LanguageInputs<Field extends FieldName>({ title, fields, note, form, onChange, lines }: Props<Field>) {
  const { tx } = useTexts();
  const { start } = useDirection();
  const label = (name: FieldName) => [tx(...FIELD_LABELS[name]), note].filter(Boolean).join(" — ");
  return (
    <View style={{ gap: 10 }}>
      <SectionTitle title={title} />
      {fields.map((name, place) => (
        <InputBox
          key={name}
          placeholder={label(name)}
          value={form[name]}
          onChangeText={(text) => onChange({ [name]: text } as Partial<Record<Field, string>>)}
          lines={lines}
          style={{ textAlign: place === ARABIC ? "right" : form[name] ? "left" : start }}
        />
      ))}
    </View>
  );
}

type Title = "titleNl" | "titleEn" | "titleAr";

export function TitleInputs(props: Pick<Props<Title>, "form" | "onChange">) {
  const { tx } = useTexts();
  return (
    <LanguageInputs title={tx("Titels", "Titles", "العناوين")} fields={["titleNl", "titleEn", "titleAr"]} {...props} />
  );
}
