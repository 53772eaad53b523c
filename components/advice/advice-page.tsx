import { router } from "expo-router";
import { useState } from "react";
import { View } from "react-native";
import { FormattedLines } from "@/components/advisor/formatted-lines";
import { ReportAiContent } from "@/components/advisor/report-ai-content";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Glyph } from "@/components/ui/glyph";
import { ListRow, RowCard } from "@/components/ui/list-row";
import { Message } from "@/components/ui/message";
import { LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useFavorites } from "@/lib/advice/favorites";
import type { Advice } from "@/lib/advice/kept-advice";
import { PLAIN_LOOK } from "@/lib/advice/sections";
import { usePersonalAdvice } from "@/lib/advice/use-personal-advice";
import { adviceLines, cleanAIText } from "@/lib/ai/formatted-text";
import { useAppState } from "@/lib/app-state/app-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { AdviceSectionCard } from "./advice-section-card";
import { ChildrenBox } from "./children-box";
import { SavedAdvice } from "./saved-advice";

type Props = {
  tips: string[];
  tipsLoading?: boolean;
  /** Whether the server's AI wrote the tips. */
  tipsByAi?: boolean;
  surface: "personal-advice" | "personal-advice-details";
  /** Leads back to where it was opened, for a tab. */
  onBack?: () => void;
};

/** Advice for this family: short tips, then what the server advises. */
export function AdvicePage({ tips, tipsLoading = false, tipsByAi = false, surface, onBack }: Props) {
  const { tx } = useTexts();
  const { state } = useAppState();
  const { advice, loading, failed, refresh } = usePersonalAdvice();
  const favorites = useFavorites();
  const [showsFavorites, setShowsFavorites] = useState(false);
  if (showsFavorites) return <SavedAdvice favorites={favorites} onBack={() => setShowsFavorites(false)} />;

  return (
    <ScrollScreen
      title={tx("Persoonlijk advies", "Personal Advice", "نصيحة شخصية")}
      onBack={onBack}
      action={<SavedButton count={favorites.list.length} onPress={() => setShowsFavorites(true)} />}
    >
      <Text tone="muted">
        {tx(
          "Op basis van uw profiel, omgeving en gezinssituatie:",
          "Based on your profile, environment and family situation:",
          "بناءً على ملفك الشخصي وبيئتك وأحوال عائلتك:",
        )}
      </Text>
      <ChildrenBox list={state.children} />
      <QuickTips tips={tips} loading={tipsLoading} byAi={tipsByAi} />
      <Button kind="secondary" glyph="refresh" title={tx("Vernieuwen", "Refresh", "تحديث")} onPress={refresh} />
      {failed && <FailedMessage />}
      {loading ? <Preparing /> : <AdviceBody advice={advice} failed={failed} favorites={favorites} surface={surface} />}
      <FurtherHelp />
      {!state.parentProfileCompleted && <CompleteProfile />}
    </ScrollScreen>
  );
}

function SavedButton({ count, onPress }: { count: number; onPress: () => void }) {
  const { tx, dig } = useTexts();
  const label = tx("Opgeslagen adviezen", "Saved Advice", "النصائح المحفوظة");
  return (
    <Tappable accessibilityLabel={count > 0 ? `${label}, ${dig(count)}` : label} onPress={onPress}>
      <Row gap={4} style={{ justifyContent: "center", paddingHorizontal: 12 }}>
        <Glyph name={count > 0 ? "favorite" : "favorite-border"} tone="error" />
        {count > 0 && <Text strong>{dig(count)}</Text>}
      </Row>
    </Tappable>
  );
}

function QuickTips({ tips, loading, byAi }: { tips: string[]; loading: boolean; byAi: boolean }) {
  const { tx } = useTexts();
  return (
    <ExpandableSection
      startsOpen
      title={tx("Snelle tips", "Quick tips", "نصائح سريعة")}
      glyph="lightbulb"
      tint="#B45309"
    >
      {loading ? (
        <Text tone="muted">{tx("Tips laden...", "Loading tips...", "جارٍ تحميل النصائح...")}</Text>
      ) : (
        <FormattedLines lines={tips.map((tip) => ({ type: "bullet", text: cleanAIText(tip) }))} />
      )}
      {byAi && !loading && tips.length > 0 && (
        <ReportAiContent content={tips.join("\n")} surface="personal-advice-quick-tips" />
      )}
    </ExpandableSection>
  );
}

function FailedMessage() {
  const { tx } = useTexts();
  return (
    <Message
      text={tx(
        "Er is een fout opgetreden. Controleer uw internetverbinding en probeer het opnieuw.",
        "An error occurred. Check your internet connection and try again.",
        "حدث خطأ في الاتصال. تحقق من اتصالك بالإنترنت وأعد المحاولة.",
      )}
    />
  );
}

function Preparing() {
  const { tx } = useTexts();
  return (
    <LoadingNotice
      title={tx(
        "Uw persoonlijk advies wordt opgesteld...",
        "Preparing your personal advice...",
        "جارٍ إعداد نصيحتك الشخصية...",
      )}
    />
  );
}

type BodyProps = Pick<Props, "surface"> & {
  advice: Advice | null;
  failed: boolean;
  favorites: ReturnType<typeof useFavorites>;
};

function AdviceBody({ advice, failed, favorites, surface }: BodyProps) {
  const { tx } = useTexts();
  if (advice?.sections) {
    const whole = advice.sections.map(({ title, content }) => `${title}\n${content}`).join("\n\n");
    return (
      <View style={{ gap: 12 }}>
        {advice.sections.map((section, place) => (
          <AdviceSectionCard
            // biome-ignore lint/suspicious/noArrayIndexKey: two sections may share a title
            key={`${place} ${section.title}`}
            section={section}
            startsOpen={place === 0}
            isFavorite={favorites.has(section, place)}
            onFavorite={() => favorites.toggle(section, place)}
          />
        ))}
        <ReportAiContent content={whole} surface={`${surface}-sections`} />
      </View>
    );
  }
  if (advice) {
    return (
      <ExpandableSection
        startsOpen
        title={tx("Uitgebreid advies", "Detailed advice", "نصيحة مفصّلة")}
        glyph={PLAIN_LOOK.icon}
        tint={PLAIN_LOOK.color}
      >
        <FormattedLines lines={adviceLines(advice.advice)} />
        <ReportAiContent content={advice.advice} surface={surface} />
      </ExpandableSection>
    );
  }
  if (failed) return null;
  return (
    <Text tone="muted" align="center">
      {tx(
        "Tik op vernieuwen voor persoonlijk advies op basis van uw profiel.",
        "Tap refresh for personal advice based on your profile.",
        "اضغط على التحديث للحصول على نصيحة شخصية بناءً على ملفك.",
      )}
    </Text>
  );
}

function FurtherHelp() {
  const { tx } = useTexts();
  return (
    <Card style={{ gap: 0, paddingVertical: 4 }}>
      <ListRow
        glyph="chat"
        title={tx("Stel een vervolgvraag", "Ask a follow-up question", "اطرح سؤالاً إضافياً")}
        hint={tx(
          "Chat met de AI-adviseur over dit advies",
          "Chat with the AI advisor about this advice",
          "تحدث مع المستشار الذكي حول هذه النصيحة",
        )}
        onPress={() => router.navigate("/ai-chat")}
      />
      <ListRow
        glyph="people"
        title={tx("Vraag aan een pedagogisch begeleider", "Ask an educational supervisor", "اسأل مشرف تربوي")}
        hint={tx("Neem contact op met een persoon van kennis", "Contact a person of knowledge", "تواصل مع أهل العلم")}
        onPress={() => router.navigate("/find-specialist")}
      />
    </Card>
  );
}

function CompleteProfile() {
  const { tx } = useTexts();
  return (
    <RowCard
      tone="warning"
      glyph="edit"
      title={tx(
        "Vul uw profiel in voor beter advies",
        "Complete your profile for better advice",
        "أكمل ملفك الشخصي للحصول على نصائح أفضل",
      )}
      onPress={() => router.navigate("/onboarding/parent-profile")}
    />
  );
}
