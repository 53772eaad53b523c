/*
 * Lays out the statistics as a wrapping row of cards. The four fixed cards come from a table,
 * while the fifth is written out because its label is given by the caller.
 */
import { Row } from "@/components/ui/row";
import type { AdminDashboardStats } from "@/lib/admin/records";
import { StatCard } from "./stat-card";

/**
 * `count` must be a key of the statistics, since it is used to look the number up. `as const`
 * keeps these keys as literal types, which that lookup needs to type-check. Until `stats` is
 * there, the cards are still drawn, with an undefined count.
 */
const COUNTS = [
  { count: "totalUsers", label: "Gebruikers", glyph: "groups", tint: "#2563EB" },
  { count: "totalFamilies", label: "Gezinnen", glyph: "home", tint: "#059669" },
  { count: "totalChildren", label: "Kinderen", glyph: "child-care", tint: "#E65100" },
  { count: "totalMessages", label: "Berichten", glyph: "mail", tint: "#7C3AED" },
] as const;

/** The service in five numbers, in Dutch for everybody. */
export const DashboardCounts = ({ stats, talks }: { stats?: AdminDashboardStats; talks: string }) => (
  <Row wrap align="stretch">
    {COUNTS.map(({ count, ...look }) => (
      <StatCard key={count} count={stats?.[count]} {...look} />
    ))}
    <StatCard label={talks} count={stats?.totalConversations} glyph="forum" tint="#0891B2" />
  </Row>
);
