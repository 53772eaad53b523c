import type { ComponentType } from "react";
import { CardSample } from "./card";
import { ChatSample } from "./chat";
import { ChipStripSample } from "./chip-strip";
import { DialogSample } from "./dialog";
import { ExpandableSectionSample } from "./expandable-section";
import { CheckRowSample, FiguresSample, InfoRowSample, StatusBadgeSample, StepperSample } from "./rows";
import { ScreenListSample } from "./screen-list";
import { ToastSample } from "./toast";

/** What the page of the kit shows: a group is a chip at its top, a piece a line. */
export const samples: Record<string, Record<string, ComponentType>> = {
  Surfaces: {
    Card: CardSample,
    ExpandableSection: ExpandableSectionSample,
  },
  Rows: {
    InfoRow: InfoRowSample,
    StatusBadge: StatusBadgeSample,
    CheckRow: CheckRowSample,
    StepperRow: StepperSample,
    useFigures: FiguresSample,
  },
  Choices: {
    ChipStrip: ChipStripSample,
  },
  Dialogs: {
    "Dialog, useConfirm": DialogSample,
    showToast: ToastSample,
  },
  Lists: {
    ScreenList: ScreenListSample,
  },
  Chat: {
    "Chat, ChatBubble": ChatSample,
  },
};
