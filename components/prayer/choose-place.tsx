import { Button } from "@/components/ui/button";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { openPlaceSettings } from "@/lib/navigation/open-tab";

type Props = { emoji: string; title: string; text: string; button: string };

/** Stands in the middle of a screen that can't work before the user has chosen a place to pray by. */
export function ChoosePlace({ emoji, title, text, button }: Props) {
  return (
    <ScreenScroll centered>
      <Text align="center" style={{ fontSize: 56, lineHeight: 72 }} aria-hidden>
        {emoji}
      </Text>
      <Text size="title" align="center">
        {title}
      </Text>
      <Text tone="muted" align="center">
        {text}
      </Text>
      <Button title={button} onPress={openPlaceSettings} />
    </ScreenScroll>
  );
}
