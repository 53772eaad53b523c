import type { Child } from "@/lib/app-state/types";
import { calendarAge } from "@/lib/children/age";

export type ConsultationType = "child" | "spouse" | "general";

/** Whom a talk is about. */
export type ChatSubject = {
  /** A child's id, "spouse", "general", or "other_" and the time for somebody who isn't registered. */
  id: string;
  name: string;
  /** Whole years; "adult" for a spouse, empty for a general question. */
  age: string;
};

export type AdvisorAttachment = {
  /** Where the phone has the file; empty in what is saved. */
  uri: string;
  name: string;
  type: "image" | "file";
  mimeType?: string;
  /** The picture itself, only until it is sent. */
  dataUrl?: string;
};

export type AdvisorMessage = {
  id: string;
  role: "user" | "assistant";
  content: string;
  createdAt: string;
  attachments?: AdvisorAttachment[];
  hasActionPlan?: boolean;
};

/** Without what only this phone can open. */
export type SavedMessage = Omit<AdvisorMessage, "attachments"> & {
  attachments?: (Omit<AdvisorAttachment, "uri" | "dataUrl"> & { uri: "" })[];
};

/** A talk as the phone keeps it, besides the server. */
export type AdvisorConversation = {
  id: string;
  /** The server's name for it, by which it answers on. */
  conversationId?: string;
  messages: AdvisorMessage[];
  childId?: string;
  childName?: string;
  childAge?: string;
  consultationType: ConsultationType;
  title: string;
  createdAt: string;
};

/** A talk in the list of earlier ones. */
export type AdvisorHistoryEntry = {
  /** "db_" and `dbId` for what the server lists. */
  id: string;
  /** The server's number for it; absent when only the phone has it. */
  dbId?: number;
  title: string;
  /** Known of what the phone has a copy of. */
  childId?: string;
  childName: string;
  consultationType: ConsultationType;
  createdAt: string;
  messageCount: number;
};

const TITLE_LENGTH = 50;
const UNKNOWN_AGE = "5";

/** Whole years; a child without a birth date counts as five. */
export const getChildAge = ({ birthDate }: Pick<Child, "birthDate">): string =>
  birthDate ? String(calendarAge(birthDate).years) : UNKNOWN_AGE;

export const titleOf = (messages: AdvisorMessage[]) => messages[0]?.content.slice(0, TITLE_LENGTH) ?? "";

export const asSaved = (messages: AdvisorMessage[]): SavedMessage[] =>
  messages.map(({ attachments, ...message }) => ({
    ...message,
    attachments: attachments?.map(({ name, type, mimeType }) => ({ uri: "", name, type, mimeType })),
  }));
