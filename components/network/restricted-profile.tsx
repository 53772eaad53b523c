/*
 * Explains why a profile stays closed and offers the step that may open it. The reply picks the
 * branch: missing genders come first, and their two messages can stand together; the permission
 * part appears only when neither is missing. Setting a gender and asking permission both run
 * through the spouse object from the caller, so this view keeps no state of its own and changes
 * when its props do.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import type { PartnerProfileAccess } from "@/lib/network/types";
import type { SpouseProfile } from "@/lib/network/use-spouse-profile";

type Props = { spouse: SpouseProfile; reply: PartnerProfileAccess; name: string };

/** Why a spouse's profile can't be read yet, and what the user can do about it. */
export function RestrictedProfile({ spouse, reply, name }: Props) {
  // needsGender counts only where needsMyGender is null or undefined: false beside a needsGender
  // of true stays false. With neither given, the user isn't asked for a gender.
  const needsMyGender = reply.needsMyGender ?? reply.needsGender ?? false;
  return (
    <View style={styles.page}>
      <IconTile glyph="lock-outline" size={64} />
      <Text size="title" align="center">
        {name}
      </Text>
      {needsMyGender && <OwnGender {...spouse.setGender} />}
      {reply.needsPartnerGender && <PartnersGender />}
      {!needsMyGender && !reply.needsPartnerGender && <Permission spouse={spouse} reply={reply} />}
    </View>
  );
}

/**
 * The values given to run are "man" and "vrouw" in every language; only the titles are translated.
 * Both buttons are disabled while busy, so a second choice can't overtake the first.
 */
function OwnGender({ busy, run }: SpouseProfile["setGender"]) {
  const { tx } = useTexts();
  return (
    <>
      <Text align="center">
        {tx(
          "Stel eerst uw geslacht in om dit profiel te kunnen bekijken.",
          "Set your gender first to view this profile.",
          "حدّد جنسك أولاً لعرض هذا الملف.",
        )}
      </Text>
      <Row gap={8}>
        <Button title={tx("Man", "Man", "رجل")} disabled={busy} onPress={() => run("man")} />
        <Button title={tx("Vrouw", "Woman", "امرأة")} disabled={busy} onPress={() => run("vrouw")} />
      </Row>
    </>
  );
}

function PartnersGender() {
  const { tx } = useTexts();
  return (
    <Text align="center">
      {tx(
        "Uw partner moet eerst het geslacht instellen in de eigen app voordat dit profiel getoond kan worden.",
        "Your partner needs to set their gender in their own app before this profile can be shown.",
        "يجب أن يحدّد شريكك جنسه في تطبيقه الخاص أولاً حتى يمكن عرض هذا الملف.",
      )}
    </Text>
  );
}

/**
 * The order of the checks matters: a pending request comes before canRequest, so somebody who has
 * asked reads that the request was sent, even when asking again isn't possible.
 */
function Permission({ spouse: { request }, reply }: Pick<Props, "spouse" | "reply">) {
  const { tx } = useTexts();
  if (reply.requestPending) {
    return (
      <Text align="center">
        {tx(
          "Verzoek verstuurd. U ziet dit profiel zodra uw man het toestaat.",
          "Request sent. You'll see this profile once your husband allows it.",
          "تم إرسال الطلب. سترين هذا الملف بمجرد موافقة زوجك.",
        )}
      </Text>
    );
  }
  if (!reply.canRequest) {
    return (
      <Text align="center">
        {tx("Dit profiel is niet beschikbaar.", "This profile is not available.", "هذا الملف غير متاح.")}
      </Text>
    );
  }
  // An earlier refusal changes only the words. The button stays, since canRequest has already been
  // checked above.
  return (
    <>
      <Text align="center">
        {reply.declined
          ? tx(
              "Uw man heeft dit verzoek eerder geweigerd. U kunt opnieuw vragen.",
              "Your husband declined this request before. You can ask again.",
              "رفض زوجك هذا الطلب من قبل. يمكنك أن تطلبي مرة أخرى.",
            )
          : tx(
              "Vraag toestemming aan uw man om zijn profiel te bekijken.",
              "Ask your husband for permission to view his profile.",
              "اطلبي إذن زوجك للاطلاع على ملفه.",
            )}
      </Text>
      <Button
        title={tx("Toestemming vragen", "Request permission", "طلب الإذن")}
        busy={request.busy}
        onPress={request.run}
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { alignItems: "center", gap: 16, paddingVertical: 32 } });
