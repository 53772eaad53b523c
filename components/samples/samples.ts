import type { ComponentType } from "react";
import { ButtonSample } from "./buttons";
import { CardSample, QuestionCardSample } from "./card";
import { ChatSample } from "./chat";
import { ChipStripSample } from "./chip-strip";
import { ChoiceRowSample } from "./choice-row";
import { ListRowSample, RowCardSample, SegmentsSample } from "./choices";
import { DialogSample } from "./dialog";
import { ExpandableSectionSample } from "./expandable-section";
import { FieldsSample } from "./fields";
import { MessageSample, NoticesSample } from "./notices";
import { CheckRowSample, FiguresSample, InfoRowSample, StatusBadgeSample, StepperSample } from "./rows";
import { ScreenListSample } from "./screen-list";
import { TextSample } from "./texts";
import { ToastSample } from "./toast";

/** What the page of the kit shows: a group is a chip at its top, a piece a line. */
export const samples: Record<string, Record<string, ComponentType>> = {
  Surfaces: {
    Card: CardSample,
    ExpandableSection: ExpandableSectionSample,
    QuestionCard: QuestionCardSample,
  },
  Rows: {
    "ListRow, SwitchRow": ListRowSample,
    RowCard: RowCardSample,
    InfoRow: InfoRowSample,
    StatusBadge: StatusBadgeSample,
    CheckRow: CheckRowSample,
    StepperRow: StepperSample,
    useFigures: FiguresSample,
  },
  Choices: {
    Button: ButtonSample,
    ChipStrip: ChipStripSample,
    ChoiceRow: ChoiceRowSample,
    Segments: SegmentsSample,
  },
  Fields: {
    "LabelledInput, SearchField, DatePicker": FieldsSample,
  },
  Dialogs: {
    "Dialog, useConfirm": DialogSample,
    showToast: ToastSample,
    Message: MessageSample,
  },
  Lists: {
    "ScreenList, NoAnswer": ScreenListSample,
    "LoadingNotice, FailedNotice, EmptyNotice": NoticesSample,
  },
  Texts: {
    "Text, SectionTitle, CodeText, ArabicText, DirectionOf": TextSample,
  },
  Chat: {
    "Chat, ChatBubble": ChatSample,
  },
};
