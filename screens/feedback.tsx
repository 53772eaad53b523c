/*
 * Lets someone send a written message from the app and thanks them once it is accepted. The
 * route's kind picks one set of words, and a single flag then swaps two views: the form until a
 * send succeeds, the thanks after that. The form owns what is typed and reports success upward
 * through onSent, while its failures stay inside it as a text under the message field.
 */
import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { Button } from "@/components/ui/button";
import { Glyph } from "@/components/ui/glyph";
import { LabelledInput } from "@/components/ui/labelled-field";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Text } from "@/components/ui/text";
import { useAuth } from "@/lib/auth/auth-provider";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { useRequests } from "@/lib/server/use-requests";
import { type FeedbackKind, sendFeedback } from "@/lib/support/feedback";

type Words = { title: Texts; introduction: Texts; message: Texts };

/**
 * Keyed by the full FeedbackKind union, so a kind added there won't compile until its words exist
 * here. Each text is in the order tx takes it: Dutch, English, Arabic.
 */
const WORDS: Record<FeedbackKind, Words> = {
  suggestion: {
    title: ["Doe een suggestie", "Send a suggestion", "اقترح فكرةً"],
    introduction: [
      "Deel uw suggestie om de app te verbeteren.",
      "Share your suggestion to improve the app.",
      "شاركنا اقتراحك لتحسين التطبيق.",
    ],
    message: ["Uw suggestie", "Your suggestion", "اقتراحك"],
  },
  contact: {
    title: ["Contact het technisch team", "Contact the technical team", "تواصل مع الفريق التقني"],
    introduction: [
      "Bericht het technisch team bij een probleem of vraag.",
      "Message the technical team about any issue or question.",
      "راسل الفريق التقني في أيّ مشكلةٍ أو استفسار.",
    ],
    message: ["Uw bericht", "Your message", "رسالتك"],
  },
};

/**
 * Handed to useRequests when the form is set up, whereas REFUSED and NOTHING are returned by the
 * send job itself.
 */
const UNREACHABLE: Texts = [
  "Versturen mislukt, controleer uw verbinding.",
  "Could not send, check your connection.",
  "تعذّر الإرسال، تحقّق من الاتصال.",
];
const REFUSED: Texts = [
  "Versturen mislukt, probeer later.",
  "Could not send, try again later.",
  "تعذّر الإرسال، حاول لاحقًا.",
];
const NOTHING: Texts = ["Schrijf eerst een bericht.", "Please write a message first.", "اكتب رسالتك أولًا."];

/** A message to the people behind the app. */
export default function FeedbackScreen() {
  const { tx } = useTexts();
  const params = useLocalSearchParams<{ kind?: string }>();
  // The route parameter is free text, so anything but exactly "suggestion", a missing value
  // included, becomes "contact" and WORDS[kind] finds an entry. No setter is kept: the kind stays
  // as it was on the first render, even if the parameters change later.
  const [kind] = useState<FeedbackKind>(params.kind === "suggestion" ? "suggestion" : "contact");
  const [isSent, setIsSent] = useState(false);
  return (
    <ScrollScreen title={tx(...WORDS[kind].title)} centered={isSent}>
      {isSent ? <Thanks /> : <Form kind={kind} onSent={() => setIsSent(true)} />}
    </ScrollScreen>
  );
}

function Form({ kind, onSent }: { kind: FeedbackKind; onSent: () => void }) {
  const { t, tx, language } = useTexts();
  const { user } = useAuth();
  const requests = useRequests<"send">(UNREACHABLE, "[Feedback] Could not be sent:");
  const [name, setName] = useState("");
  const [email, setEmail] = useState("");
  const [message, setMessage] = useState("");

  // The job tells its outcome by what it returns: a text when the message wasn't sent, nothing
  // when it was.
  const send = () =>
    requests.run("send", async () => {
      // Trimming serves this test alone: "   " counts as empty and stops before a request is made,
      // while " hello " goes out with its spaces.
      if (!message.trim()) return NOTHING;
      // Name and email go along even when left empty, and userId is undefined while nobody is
      // signed in.
      const isKept = await sendFeedback({ kind, language, message, name, email, userId: user?.id });
      if (!isKept) return REFUSED;
      // Reached only after a truthy answer. The parent then replaces this form with the thanks,
      // and the typed text is dropped with it.
      onSent();
    });

  return (
    <>
      <Text tone="muted">{tx(...WORDS[kind].introduction)}</Text>
      <LabelledInput label={t("network.name")} optional value={name} onChangeText={setName} />
      <LabelledInput
        label={tx("E-mail voor antwoord", "Email for a reply", "بريدٌ للردّ")}
        optional
        value={email}
        onChangeText={setEmail}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <LabelledInput
        label={tx(...WORDS[kind].message)}
        value={message}
        onChangeText={setMessage}
        lines={6}
        error={requests.error}
      />
      <Button title={tx("Versturen", "Send", "إرسال")} busy={requests.isRunning("send")} onPress={send} />
    </>
  );
}

function Thanks() {
  const { tx } = useTexts();
  return (
    <>
      <Glyph name="check-circle" size={64} tone="success" />
      <Text size="title" align="center">
        {tx("Djazaak Allaahu khayran", "Djazaak Allaahu khayran", "جزاك الله خيرًا")}
      </Text>
      <Text align="center">
        {tx(
          "Uw bericht is ontvangen. In shaa Allaah bekijken we het.",
          "Your message was received. In shaa Allaah we will review it.",
          "وصلَتْنا رسالتُك، وسنطّلع عليها إن شاء الله.",
        )}
      </Text>
      <Button title={tx("Sluiten", "Close", "إغلاق")} onPress={() => goBackOr("/")} />
    </>
  );
}
