/*
 * Shows the samples of one group at a time, with chips to change group. The chosen group lives in
 * the address and not in state, so a link can open it and a chip only has to change the parameter.
 */
import { useLocalSearchParams, useRouter } from "expo-router";
import { View } from "react-native";
import { ChipStrip } from "@/components/ui/chip-strip";
import { PageTitle } from "@/components/ui/page-title";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Hint } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { samples } from "./samples";

/**
 * In the order of the samples, so the first group there is also the one that opens by default.
 */
const groups = Object.keys(samples);

/** "/dev/kit?group=Rows" opens with that group. */
export function KitPage() {
  const { tx } = useTexts();
  const router = useRouter();
  // The default covers only an absent group. An unknown name finds no samples and leaves the page
  // with its title and chips. The group is also the key of the scroll view, so another group
  // starts at the top with fresh samples.
  const { group = groups[0] } = useLocalSearchParams<{ group?: string }>();
  return (
    <ScreenContainer>
      <ScreenScroll gap={20} key={group}>
        <PageTitle
          title={tx("Bouwstenen", "Building blocks", "عناصر البناء")}
          hint={tx("Waar elk scherm van is gemaakt.", "What every screen is made of.", "ما تُبنى منه كل شاشة.")}
        />
        <ChipStrip
          label={tx("Groep", "Group", "المجموعة")}
          options={groups}
          value={group}
          onChange={(chosen) => router.setParams({ group: chosen })}
          title={(name) => name}
        />
        {Object.entries(samples[group] ?? {}).map(([name, Sample]) => (
          <View key={name} style={{ gap: 12 }}>
            <Hint strong>{name}</Hint>
            <Sample />
          </View>
        ))}
      </ScreenScroll>
    </ScreenContainer>
  );
}
