/*
 * Holds the user's plan for an article, sends it to the server and keeps the article that comes
 * back. `change` edits the plan, and `generate` turns it into a request that `useSingleCall`
 * passes to the mutation. A success stores the article, refreshes the content and shows an alert,
 * while a failure only shows an alert.
 */
import { useState } from "react";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { showAlert } from "@/platform/alert";
import { type ArticlePlan, type GeneratedArticle, requestOf, startingPlan } from "./article-request";
import { useFailureAlert } from "./use-failure-alert";

/** Lets the server's AI write an article after the user's plan. An earlier one stays until the next has come. */
export function useArticleGenerator() {
  const { tx } = useTexts();
  // The plan is made once, on the first render, so a later change of language leaves its texts as
  // they are.
  const [plan, setPlan] = useState(() => startingPlan(tx));
  const [article, setArticle] = useState<GeneratedArticle | null>(null);
  const { content } = trpc.useUtils();
  const tellFailure = useFailureAlert();

  const generation = trpc.admin.generateArticle.useMutation({
    onSuccess(answer) {
      // An answer without Dutch text counts as a failure, so it doesn't replace the earlier
      // article.
      if (!answer?.contentNl) return tellFailure(null, NOT_GENERATED);
      setArticle(answer);
      // The server keeps it among the items.
      content.invalidate();
      showAlert(
        tx("Succes", "Success", "تم"),
        tx("Artikel succesvol gegenereerd!", "Article generated successfully!", "تمّ توليد المقال بنجاح!"),
      );
    },
    onError: (error) => tellFailure(error, NOT_GENERATED),
  });
  const { busy, send } = useSingleCall(generation);

  return {
    plan,
    // Merges into the newest plan, so two changes in a row don't undo each other.
    change: (changes: Partial<ArticlePlan>) => setPlan((now) => ({ ...now, ...changes })),
    canGenerate: plan.sourceContent.trim() !== "",
    generate: () => send(requestOf(plan)),
    isGenerating: busy,
    article,
  };
}

const NOT_GENERATED = [
  "Er is een fout opgetreden bij het genereren.",
  "An error occurred while generating.",
  "حدث خطأ أثناء التوليد.",
] as const;
