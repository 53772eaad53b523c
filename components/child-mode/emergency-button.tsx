import { router } from "expo-router";
import { useState } from "react";
import { Button } from "@/components/ui/button";
import { useBusy } from "@/lib/async/use-jobs";
import { HELP_SIGN } from "@/lib/child-mode/call-for-help";
import { createCall } from "@/lib/child-mode/emergency-call";
import { type ChildModeParameters, numberOf } from "@/lib/child-mode/parameters";
import { useTexts } from "@/lib/i18n/use-texts";
import { showAlert } from "@/platform/alert";

/** For the moment when something bad happened: somebody to talk to, or a message to the parents. */
export function EmergencyButton({ parameters }: { parameters: ChildModeParameters }) {
  const { t, tx } = useTexts();
  const { busy, run } = useBusy();
  const title = `${HELP_SIGN} ${t("child_home.emergency_title")}`;
  const [call] = useState(createCall);

  const informParents = () =>
    run(async () => {
      const outcome = await call.send(numberOf(parameters.accountId), title);
      if (outcome === "sent") showAlert("✓", t("child_home.emergency_sent"));
      else tellThatItFailed(outcome === "refused");
    });

  const tellThatItFailed = (isRefused: boolean) =>
    showAlert(
      tx("Niet verstuurd", "Not sent", "لم تُرسل"),
      isRefused
        ? tx(
            "Vanaf deze telefoon krijgen je ouders je bericht niet. Ga nu naar iemand die je vertrouwt. De eigenaar van deze telefoon kan daarna een koppeling aanvragen met jouw code. Je andere ouder vindt die bij Netwerk.",
            "Your parents don't get your message from this phone. Go to somebody you trust now. The owner of this phone can then ask for a link by your code. Your other parent finds it under Network.",
            "لا تصل رسالتك إلى والديك من هذا الهاتف. اذهب الآن إلى شخص تثق به. وبعد ذلك يمكن لصاحب هذا الهاتف أن يطلب الربط برمزك، وهو عند والدك الآخر في «شبكتي».",
          )
        : tx(
            "Je ouders hebben je bericht niet gekregen. Probeer het opnieuw, of ga nu naar iemand die je vertrouwt.",
            "Your parents didn't get your message. Try again, or go to somebody you trust now.",
            "لم تصل رسالتك إلى والديك. حاول مرة أخرى، أو اذهب الآن إلى شخص تثق به.",
          ),
      [
        { text: tx("Opnieuw proberen", "Try again", "إعادة المحاولة"), onPress: informParents },
        { text: tx("Sluiten", "Close", "إغلاق"), style: "cancel" },
      ],
    );

  const ask = () => {
    call.prepare(numberOf(parameters.accountId));
    showAlert(
      title,
      tx(
        "Maak je geen zorgen, Allaah is Vergevingsgezind. Wil je met de adviseur praten of je ouders informeren?",
        "Don't worry, Allaah is Most Forgiving. Do you want to talk to the advisor or inform your parents?",
        "لا تقلق، الله غفور رحيم. هل تريد التحدث مع المستشار أو إبلاغ والديك؟",
      ),
      [
        {
          text: t("child_home.advisor"),
          onPress: () =>
            router.navigate({ pathname: "/child-account/advisor", params: { ...parameters, emergency: "true" } }),
        },
        { text: tx("Ouders informeren", "Inform parents", "إبلاغ والديّ"), onPress: informParents },
        { text: t("settings.cancel"), style: "cancel" },
      ],
    );
  };

  return <Button kind="alarm" title={title} busy={busy} onPress={ask} />;
}
