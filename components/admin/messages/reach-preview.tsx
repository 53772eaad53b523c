/*
 * Tells who a broadcast will reach before it is sent. `ReachPreview` shows the number, while
 * `useIncompleteParents` and `IncompleteChildren` supply the rows that name parents and their
 * incomplete children. The hook and the preview run the same query, so for an equal `audience`
 * they share one cache entry and can't disagree about the recipients.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useSurface } from "@/components/ui/card";
import { saidAloud } from "@/components/ui/said-aloud";
import { Hint, Text } from "@/components/ui/text";
import type { BroadcastAudience } from "@/lib/admin/broadcast-send";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useReadableColors } from "@/lib/theme/theme-provider";

/** How many users a broadcast goes to, before it goes. Roles aren't counted. */
export function ReachPreview({ audience }: { audience: BroadcastAudience }) {
  const { tx } = useTexts();
  const { accent } = useReadableColors();
  const { data, isLoading, isError } = trpc.admin.broadcastAudience.useQuery(audience);
  if (isLoading) return <ActivityIndicator color={accent} />;
  // A failed count is said out loud as a warning rather than left blank, because the sender might
  // otherwise take silence for a small audience.
  if (isError) {
    return (
      <Text strong tone="error" align="center" role="alert" {...saidAloud}>
        {tx(
          "Kon het aantal ontvangers niet berekenen — de melding kan alle gebruikers bereiken",
          "Could not count recipients — the notification may reach all users",
          "تعذّر حساب عدد المستلمين — قد يصل الإشعار إلى جميع المستخدمين",
        )}
      </Text>
    );
  }

  const count = data?.count ?? 0;
  // `count` is who was targeted, `deliverable` who can get a notification. With 120 and 90 the
  // text says 90 and the hint adds "out of 120"; with equal numbers, or no `deliverable`, the hint
  // is left out. `??` keeps a `deliverable` of 0 as 0 instead of falling back to the count.
  const reach = data?.deliverable ?? count;
  return (
    <>
      <Text strong align="center" {...saidAloud}>
        {tx(
          `De melding bereikt ${reach} gebruikers`,
          `The notification will reach ${reach} users`,
          `سيصل الإشعار إلى ${reach} مستخدم`,
        )}
      </Text>
      {reach < count && (
        <Hint align="center">
          {tx(
            `van de ${count} beoogde ontvangers — de overigen hebben meldingen niet ingeschakeld`,
            `out of ${count} targeted — the rest have not enabled notifications on their phones`,
            `من أصل ${count} مستهدفًا — لم يُفعّل الباقون الإشعارات في هواتفهم`,
          )}
        </Hint>
      )}
    </>
  );
}

/** The parents whom a message about incomplete profiles reaches because of a child. */
export function useIncompleteParents(audience: BroadcastAudience) {
  // `enabled` keeps the hook from asking when the audience isn't about incomplete profiles.
  const { data } = trpc.admin.broadcastAudience.useQuery(audience, { enabled: audience.incompleteChildren });
  // Checks the audience again, since a disabled query can still return cached data. Parents with
  // no list or an empty one are dropped, so the rows can rely on at least one child. While
  // loading, or after a failure without data, the result is an empty array and never undefined.
  return (audience.incompleteChildren && data?.recipients?.filter((parent) => parent.incompleteChildren?.length)) || [];
}

/**
 * Taken from the hook, so that the row type follows what the server returns.
 */
type Recipient = ReturnType<typeof useIncompleteParents>[number];

/** Which children of a parent it is about: a line of the box that all of them make. */
export function IncompleteChildren({
  parent,
  isFirst,
  isLast,
}: {
  parent: Recipient;
  isFirst: boolean;
  isLast: boolean;
}) {
  const { tx } = useTexts();
  // The outline is split over the rows: a parent in the middle gets the sides, the first adds the
  // top, the last the bottom, and a single parent gets both. The caller has to set `isFirst` and
  // `isLast` by position.
  const surface = useSurface({});
  return (
    <View style={[styles.line, surface, isFirst && styles.first, isLast && styles.last]}>
      <Hint>
        {(parent.name || "—") +
          tx("  —  onvolledige kindprofielen: ", "  —  incomplete child profiles: ", "  —  الأطفال غير المكتملين: ") +
          parent.incompleteChildren.join(tx(", ", ", ", "، "))}
      </Hint>
    </View>
  );
}

/**
 * No view wraps the rows, which lets a list draw just the ones near the window. Therefore `line`
 * must not have a gap, a margin or a horizontal border, as these would show as breaks in the box.
 */
const styles = StyleSheet.create({
  line: { paddingHorizontal: 16, paddingVertical: 6, borderLeftWidth: 1, borderRightWidth: 1 },
  first: { marginTop: 20, paddingTop: 16, borderTopWidth: 1, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  last: { paddingBottom: 16, borderBottomWidth: 1, borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
});
