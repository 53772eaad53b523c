import { type ComponentProps, createContext, type ReactNode, use, useEffect, useRef } from "react";
import { type ScrollView, View } from "react-native";
import { Message } from "@/components/ui/message";
import { PageTitle } from "@/components/ui/page-title";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";

type Props = { children: ReactNode; maxWidth?: number };

/** How much of the form stays in sight above what it answers. */
const CONTEXT_HEIGHT = 100;

const Reveal = createContext((_part: View) => {});

/** The frame of the screens that lead into an account: one narrow column in the middle. */
export function SignInFrame({ children, maxWidth = 340 }: Props) {
  const scroll = useRef<ScrollView>(null);
  const column = useRef<View>(null);
  const reveal = (part: View) => {
    if (!column.current) return;
    part.measureLayout(column.current, (_x, y) => scroll.current?.scrollTo({ y: y - CONTEXT_HEIGHT }));
  };

  return (
    <ScreenContainer>
      <ScreenScroll ref={scroll} centered>
        <Reveal value={reveal}>
          <View ref={column} style={{ width: "100%", maxWidth, alignSelf: "center", gap: 16 }}>
            {children}
          </View>
        </Reveal>
      </ScreenScroll>
    </ScreenContainer>
  );
}

/** Says at the top of the column what the user is about to do. */
export function FormHeading({ title, children }: { title: string; children?: string }) {
  return (
    <View style={{ marginBottom: 8 }}>
      <PageTitle centered title={title} hint={children} />
    </View>
  );
}

/** What came of a press. On a small phone it would appear out of sight, or push the buttons there. */
export function FormMessage({ text, kind }: Pick<ComponentProps<typeof Message>, "text" | "kind">) {
  const reveal = use(Reveal);
  const place = useRef<View>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new text is worth the movement
  useEffect(() => {
    if (place.current) reveal(place.current);
  }, [text]);

  if (!text) return null;
  return (
    <View ref={place}>
      <Message centered kind={kind} text={text} />
    </View>
  );
}
