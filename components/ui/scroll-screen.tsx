import type { ComponentProps } from "react";
import { ScreenContainer } from "./screen-container";
import { ScreenHeader } from "./screen-header";
import { ScreenScroll } from "./screen-scroll";

type HeaderProps = Pick<ComponentProps<typeof ScreenHeader>, "title" | "subtitle" | "onBack" | "action">;

/** A title above a body that scrolls. A screen of another form puts the same pieces together by itself. */
export const ScrollScreen = ({
  title,
  subtitle,
  onBack,
  action,
  ...scroll
}: HeaderProps & ComponentProps<typeof ScreenScroll>) => (
  <ScreenContainer>
    <ScreenHeader title={title} subtitle={subtitle} onBack={onBack} action={action} />
    <ScreenScroll {...scroll} />
  </ScreenContainer>
);
