import { WRONG_LENGTH } from "@/lib/haid/settings-form";
import type { Texts } from "@/lib/i18n/tx";
import type { Account } from "../../records";
import { refusalFor } from "../../refusal";

const REASONS = {
  noDate: ["Dit is geen bestaande datum.", "This date doesn't exist.", "هذا التاريخ غير موجود."],
  colorWithoutBlood: [
    "Een kleur hoort alleen bij een dag met bloed.",
    "Only a day with blood has a colour.",
    "لون الدم لا يُسجَّل إلا ليوم نزل فيه الدم.",
  ],
  noLength: WRONG_LENGTH,
  isOff: [
    "Uw cyclus wordt niet bijgehouden. Schakel dat eerst in.",
    "Your cycle isn't being tracked. Turn that on first.",
    "متابعة الدورة غير مفعّلة. فعّليها أولًا.",
  ],
  notHusband: [
    "U kunt deze gegevens niet bekijken.",
    "You can't see this information.",
    "لا يمكنك الاطلاع على هذه المعلومات.",
  ],
} satisfies Record<string, Texts>;

export const refuse = (account: Account, reason: keyof typeof REASONS, status?: number) =>
  refusalFor(account, REASONS[reason], status);
