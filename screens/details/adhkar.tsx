import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { View } from "react-native";
import { AdhkarList } from "@/components/adhkar/adhkar-list";
import { ChipStrip } from "@/components/ui/chip-strip";
import { COLUMN } from "@/components/ui/column";
import { ScreenContainer } from "@/components/ui/screen-container";
import { WithContent } from "@/components/ui/with-content";
import { categoryTitle } from "@/lib/adhkar/in-language";
import { ADHKAR } from "@/lib/adhkar/library";
import { useAdhkarCounts } from "@/lib/adhkar/use-counts";
import { useTexts } from "@/lib/i18n/use-texts";

const PRAYERS = ["fajr", "dhuhr", "asr", "maghrib", "isha"] as const;

/** The adhkar of a category, or with the type "post-prayer" those after a prayer. */
export default function AdhkarScreen() {
  const { type = "morning", prayer = "dhuhr" } = useLocalSearchParams<{ type?: string; prayer?: string }>();
  return (
    <ScreenContainer>
      <WithContent content={ADHKAR}>
        {(library) =>
          type === "post-prayer" ? (
            <AfterPrayer library={library} prayer={prayer} />
          ) : (
            <Categories key={type} library={library} first={type} />
          )
        }
      </WithContent>
    </ScreenContainer>
  );
}

type Library = typeof import("@/data/adhkar/library");

function AfterPrayer({ library, prayer }: { library: Library; prayer: string }) {
  const { t, tx } = useTexts();
  const counting = useAdhkarCounts({ kept: false });
  const key = PRAYERS.find((each) => each === prayer);
  const extra = key && library.AFTER_ONE_PRAYER[key];
  const name = key ? t(`prayer.${key}`) : tx("het gebed", "the prayer", "الصلاة");
  return (
    <AdhkarList
      title={tx(`Adhkaar na ${name}`, `Adhkaar after ${name}`, `أذكار بعد ${name}`)}
      glyph="mosque"
      color="#1B4332"
      items={extra ? [...library.POST_PRAYER_ADHKAR, extra] : library.POST_PRAYER_ADHKAR}
      counting={counting}
    />
  );
}

function Categories({ library: { ADHKAR_CATEGORIES }, first }: { library: Library; first: string }) {
  const { language, tx } = useTexts();
  const [chosen, setChosen] = useState(first);
  const counting = useAdhkarCounts({ kept: true });
  const categoryOf = (id: string) => ADHKAR_CATEGORIES.find((category) => category.id === id);
  const category = categoryOf(chosen) ?? ADHKAR_CATEGORIES[0];
  return (
    <AdhkarList
      title={categoryTitle(category, language)}
      glyph={category.icon}
      color={category.color}
      items={category.adhkar}
      counting={counting}
      tabs={
        <View style={{ ...COLUMN, paddingHorizontal: 20, paddingBottom: 8 }}>
          <ChipStrip
            label={tx("Categorie", "Category", "الفئة")}
            options={ADHKAR_CATEGORIES.map((each) => each.id)}
            value={chosen}
            onChange={setChosen}
            title={(id) => categoryTitle(categoryOf(id)!, language)}
            glyph={(id) => categoryOf(id)!.icon}
            tint={(id) => categoryOf(id)!.color}
          />
        </View>
      }
    />
  );
}
