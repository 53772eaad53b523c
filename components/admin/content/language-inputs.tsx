import { View } from "react-native";
import { InputBox } from "@/components/ui/input-box";
import { SectionTitle } from "@/components/ui/section-title";
import { useDirection } from "@/components/ui/use-direction";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";

type Props<Field extends string> = {
  title: string;
  /** In the order of `tx`: the field of each language, and what it says while it is empty. */
  fields: readonly (readonly [name: Field, placeholder: Texts])[];
  form: Record<Field, string>;
  onChange: (change: Partial<Record<Field, string>>) => void;
  lines?: number;
};

const ARABIC = 2;

/** One text in Dutch, English and Arabic, each running in its own direction whatever the screen's. */
export function LanguageInputs<Field extends string>({ title, fields, form, onChange, lines }: Props<Field>) {
  const { tx } = useTexts();
  const { start } = useDirection();
  return (
    <View style={{ gap: 10 }}>
      <SectionTitle title={title} />
      {fields.map(([name, placeholder], place) => (
        <InputBox
          key={name}
          placeholder={tx(...placeholder)}
          accessibilityLabel={tx(...placeholder)}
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
  return <LanguageInputs title={tx("Titels", "Titles", "العناوين")} fields={TITLES} {...props} />;
}

const TITLES: Props<Title>["fields"] = [
  ["titleNl", ["Titel (Nederlands)", "Title (Dutch)", "العنوان (الهولندية)"]],
  ["titleEn", ["Titel (Engels)", "Title (English)", "العنوان (الإنجليزية)"]],
  ["titleAr", ["Titel (Arabisch)", "Title (Arabic)", "العنوان (عربي)"]],
];
