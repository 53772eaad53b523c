import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { FailedNotice, LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Hint, Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { MINDSETS, mindsetSummary } from "@/lib/guides/mindsets";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { useLargeContent } from "@/lib/store/large-content";

/** All mindsets for parents at a glance. */
export default function MindsetScreen() {
  const { language, tx } = useTexts();
  const { value: mindsets, failed, retry } = useLargeContent(MINDSETS);

  return (
    <ScreenContainer>
      <ScreenScroll>
        <Row>
          <TextLink title={tx("← Terug", "← Back", "← رجوع")} onPress={() => goBackOr("/")} />
        </Row>
        <Row>
          <Glyph name="psychology" size={32} tone="primary" />
          <Text size="display" style={{ flex: 1 }}>
            {tx("Mindsets", "Mindsets", "مبادئ التربية")}
          </Text>
        </Row>
        {failed && <FailedNotice onRetry={retry} />}
        {!mindsets && !failed && <LoadingNotice />}
        {mindsets?.map((mindset) => {
          const { title, principle, application } = mindsetSummary(mindset, language);
          return (
            <Card key={mindset.id} style={{ gap: 6 }}>
              <Text size="heading">{title}</Text>
              <Text>{principle}</Text>
              {application && <Hint>{application}</Hint>}
            </Card>
          );
        })}
      </ScreenScroll>
    </ScreenContainer>
  );
}
