/*
 * Lets a husband set whether his wives see each other's names and may chat, and shows a wife the
 * list that results. CoWifeSwitches reads both settings from the server and writes each with its
 * own mutation, then marks the setting and the co-wives list as stale. CoWives reads that list and
 * passes a chosen person up through onChat. Neither keeps a copy of the settings in local state.
 */
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ListRow } from "@/components/ui/list-row";
import { SectionTitle } from "@/components/ui/section-title";
import { StatusBadge } from "@/components/ui/status-badge";
import { SwitchRow } from "@/components/ui/switch-row";
import { useAuth } from "@/lib/auth/auth-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import type { ChatPerson } from "@/lib/network/direct-chat";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/** What a husband lets his wives know of each other. The switches show what the server holds. */
export function CoWifeSwitches() {
  const { tx } = useTexts();
  const { isAuthenticated } = useAuth();
  // Both queries wait until the user is signed in. Until then their data is undefined, which keeps
  // both switches off and disabled.
  const options = { ...useLive(), enabled: isAuthenticated };
  const { links } = trpc.useUtils();
  const { data: visibility } = trpc.links.coWivesVisibility.useQuery(undefined, options);
  const { data: talks } = trpc.links.coWivesCanChat.useQuery(undefined, options);
  // A setting that has not arrived counts as not visible. The second switch depends on this value
  // too, since chatting is offered just to wives who may see each other.
  const isVisible = visibility?.visible === true;
  const showing = trpc.links.setCoWivesVisible.useMutation({
    // Returning the promise keeps the mutation pending until the refetches are done. The switch
    // therefore stays disabled until the new value is in, instead of becoming usable while it
    // still shows the old one.
    onSuccess: () => Promise.all([links.coWivesVisibility.invalidate(), links.coWives.invalidate()]),
  });
  const talking = trpc.links.setCoWivesCanChat.useMutation({
    // The list carries canChat for each co-wife, so it goes stale together with the setting
    // itself.
    onSuccess: () => Promise.all([links.coWivesCanChat.invalidate(), links.coWives.invalidate()]),
  });

  // With visible false and canChat true, the second switch shows off and cannot be moved, although
  // the server still holds true. Once names are visible, it shows canChat as the server then gives
  // it.
  return (
    <Card style={{ gap: 0, paddingVertical: 8 }}>
      <SwitchRow
        title={tx(
          "Mijn echtgenotes mogen elkaars naam zien",
          "Let my wives see each other's names",
          "السماح لزوجاتي بمعرفة بعضهن (بالاسم فقط)",
        )}
        value={isVisible}
        disabled={!visibility || showing.isPending}
        onChange={(visible) => showing.mutate({ visible })}
      />
      <SwitchRow
        title={tx(
          "Mijn echtgenotes mogen met elkaar praten",
          "Let my wives talk to each other",
          "السماح لزوجاتي بالتواصل مع بعضهن",
        )}
        value={isVisible && talks?.canChat === true}
        disabled={!isVisible || !talks || talking.isPending}
        onChange={(canChat) => talking.mutate({ canChat })}
      />
    </Card>
  );
}

/** The other wives of her husband, as far as he lets her know them. */
export function CoWives({ onChat }: { onChat: (person: ChatPerson) => void }) {
  const { tx } = useTexts();
  const { isAuthenticated } = useAuth();
  const options = { ...useLive(), enabled: isAuthenticated };
  const { data: coWives } = trpc.links.coWives.useQuery(undefined, options);
  const coWife = tx("Mede-echtgenote", "Co-wife", "الأخت الشريكة");
  // No answer yet and an empty list look the same here: the section disappears, title included.
  // The hooks stand above this return because React needs them to run in the same order on each
  // render.
  if (!coWives?.length) return null;

  return (
    <>
      <SectionTitle capitals title={tx("Mede-echtgenotes", "Co-wives", "الأخوات الشريكات")} />
      <Card style={{ gap: 0, paddingVertical: 8 }}>
        {coWives.map(({ id, name, canChat }) => (
          <ListRow
            key={id}
            glyph="person"
            title={name || coWife}
            trailing={
              canChat ? (
                <Button
                  kind="secondary"
                  title={tx("Chat", "Chat", "محادثة")}
                  onPress={() => onChat({ id, name: name || coWife, relationship: "cowife" })}
                />
              ) : (
                <StatusBadge title={coWife} />
              )
            }
          />
        ))}
      </Card>
    </>
  );
}
