/*
 * Fills three dashboard tabs by pairing a query with a way to draw one row, and leaves the
 * heading, count, empty state and refreshing to `OverviewList`. Pressing a content item or a
 * newsletter opens its editor with the id in the address; user cards cannot be pressed. The labels
 * are fixed Dutch text, and dates are formatted for "nl" to match.
 */
import { router } from "expo-router";
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { localDate } from "@/lib/admin/dates";
import type { AdminUser } from "@/lib/admin/records";
import { trpc } from "@/lib/server/trpc";
import { OverviewList } from "./overview-list";

type Props = { onRefresh: () => Promise<unknown> };

/**
 * Passes neither `editor` nor `empty`, so this list has no button for a new row and no text when
 * it is empty.
 */
export const UsersTab = ({ onRefresh }: Props) => (
  <OverviewList
    title="Gebruikers"
    query={trpc.admin.users.useQuery()}
    renderRow={(user) => <UserCard user={user} />}
    onRefresh={onRefresh}
  />
);

/**
 * The tile shows the first character of the name, else of the email, else "?". Spreading the
 * string splits it by code point, so a character outside the basic plane is not cut in half. `||`
 * rather than `??` lets an empty name fall through too: "" with an email starting with "k" gives
 * "K".
 */
const UserCard = ({ user: { name, email, role, createdAt, lastActive } }: { user: AdminUser }) => (
  <Card>
    <Row>
      <IconTile emoji={[...(name || email || "?")][0].toUpperCase()} />
      <View style={{ flex: 1 }}>
        <Text strong>{name || "Onbekend"}</Text>
        <Hint>{email || "Geen e-mail"}</Hint>
      </View>
      {role && <StatusBadge title={role} tone={role === "admin" ? "primary" : "muted"} />}
    </Row>
    <View style={{ gap: 2 }}>
      <Hint>{`Aangemeld: ${localDate(createdAt, "nl") ?? ""}`}</Hint>
      <Hint>{`Laatst actief: ${localDate(lastActive, "nl") ?? "Onbekend"}`}</Hint>
    </View>
  </Card>
);

/**
 * A missing category or age range gets a wording of its own, so the hint always has three parts,
 * such as "type • Geen categorie • Alle leeftijden".
 */
export const ContentTab = ({ onRefresh }: Props) => (
  <OverviewList
    title="Content"
    query={trpc.content.list.useQuery({})}
    renderRow={({ id, titleNl, titleEn, type, category, ageRange, published }) => (
      <Card onPress={() => router.navigate(`/admin/content-editor?id=${id}`)}>
        <Text strong>{titleNl || titleEn || "Zonder titel"}</Text>
        <Hint>{[type, category || "Geen categorie", ageRange || "Alle leeftijden"].join(" • ")}</Hint>
        <StatusBadge title={published ? "Gepubliceerd" : "Concept"} tone={published ? "success" : "warning"} />
      </Card>
    )}
    editor="/admin/content-editor"
    empty="Nog geen content. Maak uw eerste item aan."
    onRefresh={onRefresh}
  />
);

/**
 * Keyed by the newsletter's status. The cast at the lookup only satisfies the type checker; a
 * status that is not a key here gives undefined and falls back to `DRAFT`.
 */
const STATES = {
  sent: { title: "Verzonden", tone: "success" },
  scheduled: { title: "Gepland", tone: "warning" },
} as const;
const DRAFT = { title: "Concept", tone: "muted" } as const;

/**
 * The date line follows `sentAt`, not the status: with a sending date it reads "Verzonden",
 * otherwise it shows when the newsletter was created.
 */
export const NewslettersTab = ({ onRefresh }: Props) => (
  <OverviewList
    title="Nieuwsbrieven"
    query={trpc.newsletter.list.useQuery()}
    renderRow={({ id, titleNl, status, sentAt, createdAt }) => (
      <Card onPress={() => router.navigate(`/admin/newsletter-editor?id=${id}`)}>
        <Text strong>{titleNl || "Zonder titel"}</Text>
        <Row wrap>
          <StatusBadge {...(STATES[status as keyof typeof STATES] ?? DRAFT)} />
          <Hint>
            {sentAt ? `Verzonden: ${localDate(sentAt, "nl") ?? ""}` : `Aangemaakt: ${localDate(createdAt, "nl") ?? ""}`}
          </Hint>
        </Row>
      </Card>
    )}
    editor="/admin/newsletter-editor"
    empty="Nog geen nieuwsbrieven. Maak uw eerste aan."
    onRefresh={onRefresh}
  />
);
