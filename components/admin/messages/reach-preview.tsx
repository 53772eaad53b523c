import { ActivityIndicator } from "react-native";
import { Card } from "@/components/ui/card";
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

/** The children whom a message about incomplete profiles is about, by the parents who get it. */
export function IncompleteChildren({ audience }: { audience: BroadcastAudience }) {
  const { tx } = useTexts();
  const { data } = trpc.admin.broadcastAudience.useQuery(audience, { enabled: audience.incompleteChildren });
  const parents = data?.recipients?.filter(({ incompleteChildren }) => incompleteChildren?.length) ?? [];
  if (!audience.incompleteChildren || parents.length === 0) return null;
  return (
    <Card>
      {parents.map(({ id, name, incompleteChildren }) => (
        <Hint key={id}>
          {(name || "—") +
            tx("  —  onvolledige kindprofielen: ", "  —  incomplete child profiles: ", "  —  الأطفال غير المكتملين: ") +
            incompleteChildren.join(tx(", ", ", ", "، "))}
        </Hint>
      ))}
    </Card>
  );
}
