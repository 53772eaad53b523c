/*
 * Carries the summary of one child out of the app: as plain text, as a PDF page, through the
 * server to a co-parent, or by the share sheet to somebody in the parent's list. Each way builds
 * its text or page from the same chosen content, runs as a named job and shows its own failure, so
 * a caller has no error to handle. Success is announced only for a co-parent or a contact.
 */
import { useJobs } from "@/lib/async/use-jobs";
import { useTexts } from "@/lib/i18n/use-texts";
import type { NetworkPerson } from "@/lib/network/contacts";
import { useTellParent } from "@/lib/network/tell-parent";
import type { CoParent } from "@/lib/network/types";
import { sharePage } from "@/lib/sharing/share-page";
import { writeRecord } from "@/lib/store/records";
import { showAlert } from "@/platform/alert";
import { giveHaptic } from "@/platform/haptics";
import { shareText } from "@/platform/share";
import { buildSummary, type ChildSummary, summaryPage, summaryTitle } from "./share-summary";

/** What the phone keeps of a summary that was meant for somebody in the parent's own list. */
type ContactShareRecord = {
  type: "child_data";
  childName: string;
  recipientId: string;
  recipientName: string;
  data: string;
  timestamp: number;
};

/** The ways in which a summary reaches somebody. Each builds it anew from what is chosen now. */
export function useSharing(summary: Omit<ChildSummary, "language">) {
  const { t, tx, language } = useTexts();
  const { run, isRunning } = useJobs<"pdf" | "coParent" | "text">();
  const tellParent = useTellParent();
  // The language of the screen is added here, so callers leave it out and every way of sharing
  // speaks the same one.
  const chosen = { ...summary, language };
  const childName = summary.child.name;

  // Gives back what showAlert gives. handleShareWithContact takes that for the result of the
  // sharing, so it has to stay falsy, or a failure would be followed by the success message.
  const tellFailed = (message = tx("Delen mislukt", "Sharing failed", "فشلت المشاركة")) =>
    showAlert(t("ui.error"), message);

  function tellShared(message: string) {
    giveHaptic("success");
    showAlert(tx("Gedeeld", "Shared", "تمت المشاركة"), message);
  }

  const handleShareAsText = () =>
    run("text", async () => {
      await shareText(buildSummary(chosen), summaryTitle(language)).catch(() => tellFailed());
    });

  const handleShareAsPDF = () =>
    run("pdf", async () => {
      try {
        await sharePage(summaryPage(chosen), {
          title: tx("PDF Delen", "Share PDF", "مشاركة PDF"),
          savedTitle: tx("PDF aangemaakt", "PDF created", "تم إنشاء PDF"),
        });
      } catch (error) {
        // False for anything thrown that isn't an Error. That and an empty message both fall
        // through to the general PDF text.
        const message = error instanceof Error && error.message;
        tellFailed(message || tx("PDF genereren mislukt", "PDF generation failed", "فشل إنشاء PDF"));
      }
    });

  /** Goes through the server to this one parent, and to nobody else. */
  const handleShareWithPartner = (parent: CoParent, coParents: CoParent[]) =>
    run("coParent", async () => {
      // The message to a co-parent also has fields for a week's goals; a summary has none, so they
      // go as zeros.
      const noGoals = { weekNumber: 0, completedGoals: 0, totalGoals: 0, progressPercent: 0 };
      const summary = buildSummary(chosen);
      try {
        await tellParent(parent, coParents, { childName, ...noGoals, summary }, summary);
      } catch {
        // Leaves the job here, so that the success message below isn't shown after a failure.
        return tellFailed();
      }
      tellShared(
        tx("Gegevens gedeeld met uw partner", "Data shared with your partner", "تمت مشاركة البيانات مع الشريك/ة"),
      );
    });

  /** Somebody in the parent's own list has no account to send to: the share sheet does that. */
  const handleShareWithContact = ({ id, name }: NetworkPerson) =>
    run("text", async () => {
      const data = buildSummary(chosen);
      const timestamp = Date.now();
      const record: ContactShareRecord = {
        type: "child_data",
        childName,
        recipientId: id,
        recipientName: name,
        data,
        timestamp,
      };
      // Noted before the share sheet opens, so the record stays even when nothing is shared after
      // all. A failed write is only logged and doesn't hold up the sharing.
      await writeRecord(`@shared_data_${timestamp}`, record).catch((error) =>
        console.error("Failed to note what is shared:", error),
      );
      const isShared = await shareText(data, summaryTitle(language)).catch(() => tellFailed());
      if (!isShared) return;
      tellShared(tx(`Gegevens gedeeld met ${name}`, `Data shared with ${name}`, `تمت مشاركة البيانات مع ${name}`));
    });

  return { handleShareAsText, handleShareAsPDF, handleShareWithPartner, handleShareWithContact, isRunning };
}

export type Sharing = ReturnType<typeof useSharing>;
