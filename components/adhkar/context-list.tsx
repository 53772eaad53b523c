/*
 * Shows the adhkar that the server gave for one occasion as cards that open to tell more. Fetching
 * and the choice of the open card belong to the caller; here the items are joined with the app's
 * own library, which helps to find the sound in Latin letters. For Arabic readers sound and
 * translations are left out.
 */
import { BackLine } from "@/components/ui/back-line";
import { LoadingNotice } from "@/components/ui/notices";
import { ScreenList } from "@/components/ui/screen-list";
import { SectionTitle } from "@/components/ui/section-title";
import { Hint, Text } from "@/components/ui/text";
import { contextTitle } from "@/data/adhkar/contexts";
import { ADHKAR } from "@/lib/adhkar/library";
import { type ServerAdhkarItem, soundOfServerItem, type useServerAdhkar } from "@/lib/adhkar/server-adhkar";
import { useTexts } from "@/lib/i18n/use-texts";
import { useLargeContent } from "@/lib/store/large-content";
import { Detail, ReadingCard, type useOneOpen } from "./reading-card";

type Props = {
  context: string;
  adhkar: ReturnType<typeof useServerAdhkar>;
  /**
   * At most one id is open at a time. It is compared as the server gave it; only the list's key is
   * made a string.
   */
  opened: ReturnType<typeof useOneOpen<ServerAdhkarItem["id"]>>;
  onBack: () => void;
};

/** The server's adhkar for an occasion. */
export function ContextList({ context, adhkar: { items, loading }, opened: { openId, toggle }, onBack }: Props) {
  const { language, tx } = useTexts();
  // Both a switch and the end of a field's name: "en" reads text_en, how_to_apply_en and
  // reward_en, while null, for Arabic, skips them.
  const translated = language === "ar" ? null : language;
  // Undefined until the library has loaded, and also for an occasion that it has no category for.
  // The list doesn't wait for it, so cards can be drawn before it is there.
  const category = useLargeContent(ADHKAR).value?.ADHKAR_CATEGORIES.find(({ id }) => id === context);
  return (
    <ScreenList
      items={items}
      keyExtractor={(item) => String(item.id)}
      header={
        <>
          <BackLine onPress={onBack} />
          <SectionTitle title={tx(...contextTitle(context))} />
        </>
      }
      empty={loading ? <LoadingNotice /> : null}
      renderItem={(item, place) => (
        <ReadingCard
          text={item.text_ar ?? ""}
          sound={translated ? soundOfServerItem(item, place, category) : undefined}
          translation={translated ? item[`text_${translated}`] : undefined}
          times={item.repetitions}
          open={item.id === openId}
          onToggle={() => toggle(item.id)}
        >
          <Told
            title={tx("Hoe toe te passen", "How to apply", "كيفية التطبيق")}
            arabic={item.how_to_apply_ar}
            translation={translated && item[`how_to_apply_${translated}`]}
          />
          <Told
            title={tx("Beloning & verdienste", "Reward & merit", "الفضل والأجر")}
            arabic={item.reward_ar}
            translation={translated && item[`reward_${translated}`]}
          />
        </ReadingCard>
      )}
    />
  );
}

function Told({ title, arabic, translation }: { title: string; arabic?: string; translation?: string | null }) {
  // The Arabic text decides: without it the whole part is left out, title included, even when
  // there is a translation.
  if (!arabic) return null;
  return (
    <Detail title={title}>
      <Text size="small" lang="ar" style={{ textAlign: "right", writingDirection: "rtl" }}>
        {arabic}
      </Text>
      {translation && <Hint>{translation}</Hint>}
    </Detail>
  );
}
