/*
 * Pairs each reason for turning down a link action with its wording, and builds the refusal for
 * the account that hears it. A caller names a reason by its key; refuse looks up the texts under
 * that key and hands them with the account and a status to refusalFor, whose result it returns.
 * The table holds no state and nothing here decides whether a refusal is due: that check belongs
 * to the caller. Without a status the refusal goes out as 400.
 */
import type { Texts } from "@/lib/i18n/tx";
import type { Account } from "../../records";
import { refusalFor } from "../../refusal";

/**
 * Each entry holds the same sentence in Dutch, English and Arabic, in that order. All three are
 * plain strings, so the compiler can't notice two that have changed places. The sentences speak to
 * the reader as "you", so the account passed to refuse must be the person addressed: hasPartner is
 * about the reader, while oneHasPartner leaves open which of the two it is. Because of satisfies
 * the keys stay literal, and a misspelt or removed reason fails to compile at the caller. For
 * example, refuse(account, "ownCode") passes on the three ownCode texts with 400.
 */
const REASONS = {
  unknownCode: [
    "Er is niemand met deze code. Controleer of u alles hebt overgenomen.",
    "Nobody has this code. Check that you copied all of it.",
    "لا أحد يحمل هذا الرمز. تأكد من أنك نقلته كاملًا.",
  ],
  ownCode: ["Dit is uw eigen code.", "This is your own code.", "هذا رمزك أنت."],
  alreadyLinked: [
    "U bent al met deze persoon gekoppeld.",
    "You are linked with this person already.",
    "أنت مرتبط بهذا الشخص بالفعل.",
  ],
  askedYou: [
    "Deze persoon heeft u al een koppelverzoek gestuurd. U kunt het accepteren.",
    "This person has sent you a link request already. You can accept it.",
    "أرسل إليك هذا الشخص طلب ربط من قبل، ويمكنك قبوله.",
  ],
  noCouple: [
    "Een koppeling als partner is er voor een man en een vrouw.",
    "A link as spouses is for a man and a woman.",
    "الربط كزوجين يكون بين رجل وامرأة.",
  ],
  hasPartner: ["U hebt al een bevestigde partner.", "You have a confirmed partner already.", "لديك شريك مؤكَّد بالفعل."],
  hasFourWives: [
    "U bent al met vier echtgenotes gekoppeld.",
    "You are linked with four wives already.",
    "أنت مرتبط بأربع زوجات بالفعل.",
  ],
  oneHasPartner: [
    "Dit verzoek kan nu niet worden geaccepteerd: een van u beiden heeft al een bevestigde partner.",
    "This request can't be accepted now: one of you already has a confirmed partner.",
    "لا يمكن قبول هذا الطلب الآن: أحدكما لديه شريك مؤكَّد بالفعل.",
  ],
  noRequest: [
    "Dit koppelverzoek bestaat niet meer.",
    "This link request no longer exists.",
    "لم يعد طلب الربط هذا موجودًا.",
  ],
  noPartnership: ["Deze koppeling bestaat niet meer.", "This link no longer exists.", "لم يعد هذا الربط موجودًا."],
  spouseHasGender: [
    "Dit past niet bij de partner met wie u gekoppeld bent.",
    "This doesn't go with the partner you are linked with.",
    "هذا لا يوافق الشريك المرتبط بك.",
  ],
  unknownChild: [
    "Er is geen kind met deze code. Controleer of u alles hebt overgenomen.",
    "No child has this code. Check that you copied all of it.",
    "لا يوجد طفل بهذا الرمز. تأكد من أنك نقلته كاملًا.",
  ],
  notYourChild: ["U bent niet met dit kind gekoppeld.", "You aren't linked with this child.", "لست مرتبطًا بهذا الطفل."],
  noContact: [
    "U kunt met deze persoon geen berichten uitwisselen.",
    "You can't exchange messages with this person.",
    "لا يمكنك تبادل الرسائل مع هذا الشخص.",
  ],
  nobodySharesChild: [
    "Er is geen gekoppelde ouder die dit kind met u deelt.",
    "No linked parent shares this child with you.",
    "لا يوجد ولي أمر مرتبط بك يشاركك هذا الطفل.",
  ],
  onlyHusband: [
    "Alleen een man kan dit voor zijn echtgenotes instellen.",
    "Only a husband can set this for his wives.",
    "لا يستطيع ضبط هذا لزوجاته إلا الزوج.",
  ],
  onlyWife: [
    "Alleen een vrouw vraagt haar man om toestemming.",
    "Only a wife asks her husband for permission.",
    "الزوجة وحدها هي التي تطلب الإذن من زوجها.",
  ],
  husbandMayRead: [
    "Uw man kan uw profiel altijd bekijken.",
    "Your husband can always view your profile.",
    "يستطيع زوجك الاطلاع على ملفك دائمًا.",
  ],
  notYourFamily: ["Dit is niet uw gezin.", "This isn't your family.", "هذه ليست أسرتك."],
  onlyFather: [
    "Alleen de vader van het gezin kan de rechten wijzigen.",
    "Only the father of the family can change permissions.",
    "لا يستطيع تغيير الصلاحيات إلا والد الأسرة.",
  ],
  noEmail: ["Dit is geen geldig e-mailadres.", "This is not a valid email address.", "هذا البريد الإلكتروني غير صالح."],
  ownEmail: ["Dit is uw eigen e-mailadres.", "This is your own email address.", "هذا بريدك الإلكتروني أنت."],
} satisfies Record<string, Texts>;

/** A refusal over the family's links, in the words of who asked. */
export const refuse = (account: Account, reason: keyof typeof REASONS, status = 400) =>
  refusalFor(account, REASONS[reason] as Texts, status);
