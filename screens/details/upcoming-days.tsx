import { useState } from "react";
import { View } from "react-native";
import Animated, { LinearTransition } from "react-native-reanimated";
import { CalculatedDate } from "@/components/calendar/calculated-date";
import { FastingBadge } from "@/components/planner/fasting-badge";
import { OccasionLines } from "@/components/planner/occasion-lines";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { noonOf } from "@/lib/calendar/dates";
import { useToday } from "@/lib/calendar/use-today";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { getDetailedDays, type UpcomingOccasion } from "@/lib/planner/upcoming-days";
import { useExcusedDays } from "@/lib/prayer/use-excused-days";

/** What the coming five days bring, so that a family can prepare. */
export default function UpcomingDaysScreen() {
  const { tx } = useTexts();
  const { language, numeralSystem } = useI18n();
  const isExcused = useExcusedDays();
  const { children } = useAppState().state;
  const today = noonOf(useToday());
  const [open, setOpen] = useState<number | null>(0);

  return (
    <ScrollScreen title={tx("Komende 5 dagen", "Next 5 Days", "الأيام الخمسة القادمة")} gap={12}>
      {getDetailedDays(today, language, numeralSystem, isExcused, children.length > 0).map(
        ({ day, relLabel, dayName, hijriDate, events }, index) => (
          <Animated.View key={relLabel} layout={LinearTransition}>
            <ExpandableSection
              number={index + 1}
              title={`${relLabel} — ${dayName}`}
              hint={hijriDate}
              open={index === open}
              onToggle={(isOpen) => setOpen(isOpen ? index : null)}
            >
              {events.map((event) => (
                <Occasion key={event.name} event={event} />
              ))}
              <CalculatedDate days={[day]} />
            </ExpandableSection>
          </Animated.View>
        ),
      )}
    </ScrollScreen>
  );
}

function Occasion({ event }: { event: UpcomingOccasion }) {
  const { name, fasting, evidence, ...lines } = event;
  return (
    <Row gap={8} align="flex-start">
      <Text tone="primary" strong>
        •
      </Text>
      <View style={{ flex: 1, gap: 6 }}>
        <Row wrap gap={8}>
          <Text strong>{name}</Text>
          <FastingBadge fasting={fasting} />
        </Row>
        <OccasionLines {...lines} proofs={evidence ? [evidence] : []} />
      </View>
    </Row>
  );
}
