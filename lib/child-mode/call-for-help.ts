import type { Texts } from "@/lib/i18n/tx";

type Message = { senderType: string; content?: string };

/** What stands before a child's call for help, in every language. */
export const HELP_SIGN = "🆘";

export const isCallForHelp = ({ senderType, content = "" }: Message) =>
  senderType === "child" && content.startsWith(HELP_SIGN);

/** For its parents, who may not have told whether it is a boy or a girl. */
export const asksForHelp = (name: string): Texts => [
  `${name} vraagt om hulp`,
  `${name} asks for help`,
  `طلب مساعدة من ${name}`,
];
