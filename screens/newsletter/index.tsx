/*
 * Lists the newsletters that have been sent, each opening its own page by id. Letters with another
 * status are dropped here, after the answer has come.
 */
import { router } from "expo-router";
import { DutchPage } from "@/components/newsletter/dutch-page";
import { Card } from "@/components/ui/card";
import { EmptyNotice } from "@/components/ui/notices";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenList } from "@/components/ui/screen-list";
import { Hint, Text } from "@/components/ui/text";
import { newsletterDate, newsletterTitle } from "@/lib/newsletter/newsletter";
import { trpc } from "@/lib/server/trpc";

export default function NewsletterListScreen() {
  // Until data arrives the filtered items are undefined, not an empty list. That keeps "not known
  // yet" apart from "none sent", and the query itself goes along to the list as well.
  const letters = trpc.newsletter.list.useQuery();
  return (
    <DutchPage>
      <ScreenHeader title="Nieuwsbrieven" />
      <ScreenList
        items={letters.data?.filter(({ status }) => status === "sent")}
        of={letters}
        keyExtractor={({ id }) => String(id)}
        empty={<EmptyNotice glyph="article" title="Nog geen nieuwsbrieven ontvangen." />}
        renderItem={(letter) => (
          <Card
            onPress={() => router.navigate({ pathname: "/newsletter/[id]", params: { id: letter.id } })}
            style={{ gap: 4 }}
          >
            <Text strong>{newsletterTitle(letter) || "Nieuwsbrief"}</Text>
            <Hint>{newsletterDate(letter, {})}</Hint>
          </Card>
        )}
      />
    </DutchPage>
  );
}
