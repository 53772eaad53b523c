import { router, useNavigation } from "expo-router";
import { useState } from "react";
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Chip } from "@/components/ui/chip";
import { InputBox } from "@/components/ui/input-box";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Text } from "@/components/ui/text";
import { useBusy } from "@/lib/async/use-jobs";
import { refusalText } from "@/lib/server/refusal-text";
import { trpc } from "@/lib/server/trpc";
import { showAlert } from "@/platform/alert";

const EXPERTISE = {
  tarbiya: "تربية (Opvoeding)",
  tazkiya: "تزكية (Spirituele groei)",
  tasfiya: "تصفية (Zuivering)",
  psychology: "Psychologie",
  family: "Gezinstherapie",
  education: "Onderwijs",
  quran: "Qur'aan & Arabisch",
};
const LANGUAGES = { nl: "Nederlands", ar: "العربية", en: "English", fr: "Français", tr: "Türkçe" };

type Expertise = keyof typeof EXPERTISE;
type SpokenLanguage = keyof typeof LANGUAGES;

const tellWrong = (message: string) => showAlert("Fout", message);

/** Who was invited becomes an educational supervisor. The screen speaks Dutch to everybody, and runs as the app does. */
export default function SpecialistRegisterScreen() {
  const [code, setCode] = useState("");
  return (
    <ScrollScreen title="Pedagogisch begeleider Registratie">
      {code ? <ProfileForm code={code} /> : <CodeForm onValid={setCode} />}
    </ScrollScreen>
  );
}

function CodeForm({ onValid }: { onValid: (code: string) => void }) {
  const utils = trpc.useUtils();
  const { busy, run } = useBusy();
  const [typed, setTyped] = useState("");

  const check = () => {
    const code = typed.trim();
    if (!code) return tellWrong("Voer een uitnodigingscode in");
    run(async () => {
      const asked = utils.specialist.validateInvitationCode.fetch({ code }, { staleTime: 0 });
      const answer = await asked.catch(() => null);
      if (!answer) tellWrong("Kon de code niet controleren. Controleer uw internetverbinding en probeer opnieuw.");
      else if (answer.valid) onValid(code);
      else tellWrong("Ongeldige of verlopen uitnodigingscode");
    });
  };

  return (
    <>
      <View style={{ alignItems: "center" }}>
        <IconTile glyph="key" size={64} />
      </View>
      <Text size="title" align="center">
        {"Uitnodigingscode"}
      </Text>
      <Text tone="muted" align="center">
        {"Voer de uitnodigingscode in die je hebt ontvangen om je als pedagogisch begeleider te registreren."}
      </Text>
      <InputBox
        accessibilityLabel="Uitnodigingscode"
        placeholder="Bijv. VELT-XXXXX-XXXX"
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={check}
        code
        returnKeyType="done"
      />
      <Button title="Verifiëren" busy={busy} onPress={check} />
    </>
  );
}

const toggled = <T,>(list: T[], item: T) =>
  list.includes(item) ? list.filter((other) => other !== item) : [...list, item];

function ProfileForm({ code }: { code: string }) {
  const { mutateAsync } = trpc.specialist.registerWithCode.useMutation();
  const { busy, run } = useBusy();
  const navigation = useNavigation();
  const [texts, setTexts] = useState({ name: "", bio: "", city: "", country: "", phone: "" });
  const [expertise, setExpertise] = useState<Expertise[]>([]);
  const [languages, setLanguages] = useState<SpokenLanguage[]>([]);
  const field = (name: keyof typeof texts) => ({
    value: texts[name],
    onChangeText: (text: string) => setTexts((all) => ({ ...all, [name]: text })),
  });

  const register = () => {
    const { name: displayName, ...optional } = texts;
    if (!displayName.trim()) return tellWrong("Voer je naam in");
    if (expertise.length === 0) return tellWrong("Selecteer minstens één expertise");
    const given = Object.entries(optional).flatMap(([name, text]) => (text.trim() ? [[name, text.trim()]] : []));
    const profile = {
      code,
      displayName: displayName.trim(),
      ...Object.fromEntries(given),
      expertise,
      languages: languages.length > 0 ? languages : ["nl" as const],
    };
    run(async () => {
      const failure = await mutateAsync(profile).then(
        () => null,
        (error) => refusalText(error) ?? "Registratie mislukt",
      );
      if (failure) tellWrong(failure);
      else welcome(toDashboard);
    });
  };

  // Who has left meanwhile keeps the way back to where they are.
  const toDashboard = () =>
    navigation.isFocused() ? router.replace("/specialist/dashboard") : router.navigate("/specialist/dashboard");

  return (
    <>
      <Text size="title">{"Profiel Aanmaken"}</Text>
      <Text tone="muted">{"Vul je gegevens in zodat ouders je kunnen vinden."}</Text>
      <LabelledInput label="Naam *" placeholder="Je volledige naam" {...field("name")} />
      <LabelledInput label="Bio" placeholder="Vertel iets over jezelf en je ervaring..." lines={4} {...field("bio")} />
      <Choices label="Expertise *" options={EXPERTISE} chosen={expertise} onChange={setExpertise} />
      <Choices label="Talen" options={LANGUAGES} chosen={languages} onChange={setLanguages} />
      <LabelledInput label="Stad" placeholder="Bijv. Amsterdam" {...field("city")} />
      <LabelledInput label="Land" placeholder="Bijv. Nederland" {...field("country")} />
      <LabelledInput label="Telefoonnummer" placeholder="+31 6 12345678" keyboardType="phone-pad" {...field("phone")} />
      <Button title="Registreren als Pedagogisch begeleider" busy={busy} onPress={register} />
    </>
  );
}

const welcome = (onPress: () => void) =>
  showAlert(
    "Geregistreerd!",
    "Je bent nu geregistreerd als pedagogisch begeleider. Je kunt nu het pedagogisch-begeleider-dashboard gebruiken.",
    [{ text: "OK", onPress }],
  );

type ChoicesProps<T extends string> = {
  label: string;
  options: Record<T, string>;
  chosen: T[];
  onChange: (chosen: T[]) => void;
};

function Choices<T extends string>({ label, options, chosen, onChange }: ChoicesProps<T>) {
  return (
    <LabelledField label={label}>
      <Row wrap gap={8}>
        {(Object.keys(options) as T[]).map((option) => (
          <Chip
            key={option}
            title={options[option]}
            selected={chosen.includes(option)}
            onPress={() => onChange(toggled(chosen, option))}
          />
        ))}
      </Row>
    </LabelledField>
  );
}
