/*
 * Fills the records with sample people's conversations, spouse settings, open link requests and
 * one invitation. All of it is written straight into the records it is given, partly through
 * addMessage and askPartner and partly by setting fields on accounts and links. The people, and
 * the links between the husband and his two wives, must exist before it runs. Dates are counted
 * back from the given now, so the conversations look recent whenever the samples are made.
 */
import type { Texts } from "@/lib/i18n/tx";
import { textFor } from "../../accounts";
import type { Samples } from "../../group";
import { addMessage } from "../../messages";
import { linkBetween } from "../../partnerships";
import type { Account, ChatMessage } from "../../records";
import { daysBefore } from "../../sample-people";
import { familyTexts } from "../../sample-texts";
import { invitations } from "../family/invitations";
import { askPartner } from "./requests";

/**
 * A line without isOwn comes from the former husband; isOwn marks those of the former wife, from
 * whose side the conversation is told.
 */
type Line = { type: ChatMessage["type"]; texts: Texts; isOwn?: boolean };

/** What a divorced father wrote to the mother of his son, and her own two answers. */
const FORMER_COUPLE: Line[] = [
  {
    type: "text",
    texts: [
      "Kan ik Ismail zaterdag om tien uur ophalen?",
      "Can I pick Ismail up at ten on Saturday?",
      "هل آتي لأخذ إسماعيل يوم السبت في العاشرة؟",
    ],
  },
  { type: "text", isOwn: true, texts: ["Ja, dat is goed.", "Yes, that is fine.", "نعم، لا بأس."] },
  {
    type: "notification",
    texts: ["Ismail heeft nu een eigen code.", "Ismail now has a code of his own.", "أصبح لإسماعيل رمز خاص به."],
  },
  {
    type: "activity_update",
    texts: [
      "Ismail, week 12: 3 van de 5 doelen behaald.",
      "Ismail, week 12: 3 of 5 goals reached.",
      "إسماعيل، الأسبوع 12: تحقق 3 من 5 أهداف.",
    ],
  },
  {
    type: "environment_update",
    texts: [
      "De omgeving van Ismail is bijgewerkt: hij gaat naar een andere school.",
      "Ismail's surroundings were updated: he goes to another school.",
      "حُدّثت بيئة إسماعيل: انتقل إلى مدرسة أخرى.",
    ],
  },
  {
    type: "consultation_share",
    texts: [
      "Ismail vindt het moeilijk om van huis te wisselen. Advies: houd in beide huizen dezelfde bedtijd aan.",
      "Ismail finds it hard to change homes. Advice: keep the same bedtime in both of them.",
      "يصعب على إسماعيل الانتقال بين البيتين. النصيحة: حافظا على موعد النوم نفسه فيهما.",
    ],
  },
  {
    type: "text",
    isOwn: true,
    texts: ["Dank je, dat doen we hier ook.", "Thank you, we do that here, too.", "شكرًا، نفعل ذلك هنا أيضًا."],
  },
];

export function addSamples({ records, people, language, now }: Samples) {
  const { father, mother, husband, firstWife, secondWife, askingWife, formerHusband, formerWife, loneMother } = people;

  // Returns the new message, so that the callers below can still set isRead on it.
  const write = (from: Account, to: Account, type: ChatMessage["type"], content: string, daysAgo: number) =>
    addMessage(records, { from, to, type, content }, daysBefore(now, daysAgo));

  const { messages, husbandsName } = familyTexts[language];
  messages.forEach((content, place) => {
    // The oldest message gets the largest distance and the last one is a day old: of four, place 0
    // is 4 days ago and place 3 is 1 day ago. All but the last count as read, which leaves the
    // father one unread message.
    write(mother, father, "text", content, messages.length - place).isRead = place < messages.length - 1;
  });

  // These two settings sit on the husband's account and so hold for both wives, while
  // profileAccess below sits on each link and can differ between them.
  husband.showsCoWives = true;
  husband.coWivesMayTalk = true;
  // The link has to be there already: the exclamation mark only quiets the compiler, and a missing
  // link would throw here. Since mayRead wants "granted" before a wife may read, the two wives
  // show both outcomes.
  linkBetween(records, husband, firstWife)!.profileAccess = "granted";
  linkBetween(records, husband, secondWife)!.profileAccess = "asked";
  askPartner(records, askingWife, husband, now);
  // With the next line this gives one man a request he has sent and another that waits for his own
  // answer.
  askPartner(records, people.fairHusband, people.unverified, now);
  askPartner(records, people.hopefulWife, people.fairHusband, now);

  FORMER_COUPLE.forEach(({ type, texts, isOwn }, place) => {
    const [from, to] = isOwn ? [formerWife, formerHusband] : [formerHusband, formerWife];
    // The text is chosen by the sender's account, not by the language of the samples. With seven
    // lines the first is 7 days old and the last 1 day.
    const message = write(from, to, type, textFor(from, texts), FORMER_COUPLE.length - place);
    // Only the opening question and her answer are read. Of the other five, four wait for her and
    // the last one for him.
    message.isRead = place < 2;
  });
  // He asks to marry her again.
  askPartner(records, formerHusband, formerWife, now);

  // The number is worked out before the push, so the first invitation gets 1. Counting the length
  // gives unique numbers only as long as none are taken out of the list.
  invitations(records).push({
    id: invitations(records).length + 1,
    senderId: loneMother.id,
    email: `husband.of.${loneMother.email}`,
    name: husbandsName,
    relationship: "biological_father",
  });
}
