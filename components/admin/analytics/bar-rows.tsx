import { View } from "react-native";
import { ProgressBar } from "@/components/ui/progress-bar";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import type { Bar } from "@/lib/admin/analytics";

type Props = { bars: readonly Bar[]; nameOf?: (key: string) => string };

const asItIs = (key: string) => key;

/** Counts side by side, each as long as its share of the largest. */
export const BarRows = ({ bars, nameOf = asItIs }: Props) => (
  <View style={{ gap: 8 }}>
    {bars.map(({ key, count, share }, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two cities may have the same name
      <Row key={`${place}${key}`} gap={8}>
        {/* Larger letters would break a word in its middle. */}
        <Text size="small" numberOfLines={2} align="end" maxFontSizeMultiplier={1.2} style={{ width: 112 }}>
          {nameOf(key)}
        </Text>
        <View style={{ flex: 1 }}>
          <ProgressBar value={share} accessibilityLabel={nameOf(key)} />
        </View>
        <Text size="small" strong align="end" style={{ minWidth: 36 }}>
          {String(count)}
        </Text>
      </Row>
    ))}
  </View>
);
