/*
 * Shows a list of rules in which one card at most is open. The rules come from a large-content
 * hook; when that has failed, the list gets no items and its empty slot offers a retry. The screen
 * keeps the id of the open card, and a tap on a card goes through toggle, which also asks for that
 * rule's translation if the card opens.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { MINDSET_TINT, MindsetCard } from "@/components/guides/mindset-card";
import { Card } from "@/components/ui/card";
import { FailedNotice } from "@/components/ui/notices";
import { PageTitle } from "@/components/ui/page-title";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";
import type { Mindset } from "@/data/guides/types";
import { MINDSETS, useMindsetTranslations } from "@/lib/guides/mindsets";
import { useTexts } from "@/lib/i18n/use-texts";
import { useLargeContent } from "@/lib/store/large-content";

/** The work that the texts come from, by its Arabic name in every language. */
const SOURCE = "دليل فيلتاري للوالدين";

/** Short rules of conduct for parents, one open at a time. */
export default function MindsetsScreen() {
  const { t } = useTexts();
  const mindsets = useLargeContent(MINDSETS);
  const texts = useMindsetTranslations();
  // Null means that no card is open. As there is room for one id, opening a second card closes the
  // first.
  const [openId, setOpenId] = useState<Mindset["id"] | null>(null);

  function toggle(mindset: Mindset) {
    const opens = mindset.id !== openId;
    setOpenId(opens ? mindset.id : null);
    // Asked for on opening and not on closing. With card 3 open, a tap on 5 stores 5 and
    // translates it; another tap on 5 stores null and translates nothing.
    if (opens) texts.translate(mindset);
  }

  return (
    <ScreenContainer>
      <ScreenList
        items={mindsets.failed ? [] : mindsets.value}
        empty={<FailedNotice onRetry={mindsets.retry} />}
        keyExtractor={({ id }) => String(id)}
        showsVerticalScrollIndicator={false}
        header={
          <>
            <PageTitle title={t("mindsets.title")} hint={t("mindsets.subtitle")} />
            <Card tone={MINDSET_TINT} style={styles.source}>
              <Text size="small">{`${t("mindsets.source")}: ${SOURCE} — ${t("mindsets.based_on")}`}</Text>
            </Card>
          </>
        }
        renderItem={(mindset) => (
          <MindsetCard mindset={mindset} texts={texts} open={mindset.id === openId} onToggle={() => toggle(mindset)} />
        )}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ source: { padding: 12, borderRadius: 14 } });
