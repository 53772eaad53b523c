/*
 * Shows the card in its roles: plain, as a choice, with a stripe and in each tone, and apart from
 * it the card that asks a question. The choices and the busy state live in the samples themselves,
 * so they start afresh when a sample is mounted again.
 */
import { useState } from "react";
import { Card } from "@/components/ui/card";
import { RowLabel } from "@/components/ui/list-row";
import { QuestionCard } from "@/components/ui/question-card";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

export function CardSample() {
  const { t, tx } = useTexts();
  // One value for both radio cards, so choosing one lets go of the other: "isha" makes the
  // comparison with "fajr" false.
  const [prayer, setPrayer] = useState("fajr");
  return (
    <>
      <Card>
        <Text size="heading">{tx("Een kaart", "A card", "بطاقة")}</Text>
        <Text tone="muted">
          {tx("Houdt bijeen wat bij elkaar hoort.", "Holds what belongs together.", "تجمع ما يتصل بعضه ببعض.")}
        </Text>
      </Card>
      <Card role="radio" chosen={prayer === "fajr"} onPress={() => setPrayer("fajr")}>
        <RowLabel emoji="🌅" title={t("prayer.fajr")} hint={tx("Gekozen", "Chosen", "مختار")} />
      </Card>
      <Card role="radio" chosen={prayer === "isha"} onPress={() => setPrayer("isha")}>
        <RowLabel emoji="🌙" title={t("prayer.isha")} />
      </Card>
      <Card stripe="warning">
        <Text strong>{tx("Met een rand", "With a stripe", "بحافة ملوّنة")}</Text>
      </Card>
      {(["primary", "success", "warning", "error", "#7C3AED"] as const).map((tone) => (
        <Card key={tone} tone={tone}>
          <Text strong>{tone}</Text>
        </Card>
      ))}
    </>
  );
}

export function QuestionCardSample() {
  const { tx } = useTexts();
  // Yes sets this and nothing sets it back, so the busy look stays for as long as the sample is
  // mounted. No changes nothing.
  const [busy, setBusy] = useState(false);
  return (
    <QuestionCard
      question={tx("Heeft u vandaag samen gegeten?", "Did you eat together today?", "هل أكلتم معًا اليوم؟")}
      hint={tx("Dan telt het als gehaald.", "It then counts as done.", "يُحسب عندئذٍ أنه تم.")}
      busy={busy}
      onYes={() => setBusy(true)}
      onNo={() => {}}
    />
  );
}
