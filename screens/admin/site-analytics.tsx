/*
 * Reports visits to the public website and the articles read there over a chosen number of days.
 * The period in local state is the input of two queries, one for visits and one for reads, and
 * their figures are drawn together only when both have answered. An error in either one replaces
 * the figures with an explanation. Bars is the common path for the bucket lists: it frames them in
 * a titled card, turns them into bars and covers the empty case.
 */
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { BarRows } from "@/components/admin/analytics/bar-rows";
import { LoadHint } from "@/components/admin/load-hint";
import { StatCard } from "@/components/admin/stat-card";
import { Card } from "@/components/ui/card";
import { ChoiceRow } from "@/components/ui/choice-row";
import { COLUMN } from "@/components/ui/column";
import { LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Hint, Text } from "@/components/ui/text";
import {
  type Bucket,
  barsOf,
  cityBuckets,
  knownKey,
  languageName,
  pageName,
  referrerName,
} from "@/lib/admin/analytics";
import type { ArticleReadAnalytics, SiteAnalytics } from "@/lib/admin/records";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";

/**
 * `as const` makes these literal types, so the state below accepts 7, 30 or 90 and no other
 * number. Adding a period here extends both the type and the choices.
 */
const PERIODS = [7, 30, 90] as const;

/** Who visits the public website, and what they read there. */
export default function AdminSiteAnalyticsScreen() {
  const { tx } = useTexts();
  const [days, setDays] = useState<(typeof PERIODS)[number]>(30);
  // The input is part of the cache key, so each period is fetched and cached separately. Going
  // from 30 to 7 starts another query, and coming back to 30 can show the cached answer at once.
  const site = trpc.admin.siteAnalytics.useQuery({ days });
  // Takes the same days as the query above, so visits and reads shown side by side cover the same
  // period.
  const reads = trpc.admin.articleReadAnalytics.useQuery({ days });
  // One failure is enough to hide both halves, and if both fail the visits error is the one
  // explained. The error is tested before the data below, so a failed refetch also replaces
  // figures that were already showing.
  const error = site.error ?? reads.error;
  return (
    <ScreenContainer>
      <ScreenHeader title={tx("Sitebezoekers", "Site visitors", "زوّار الموقع")} />
      <View style={{ ...COLUMN, paddingHorizontal: 20 }}>
        <ChoiceRow
          label={tx("Periode", "Period", "الفترة")}
          options={PERIODS.map((value) => ({ value, title: tx(`${value} dagen`, `${value} days`, `${value} يومًا`) }))}
          value={days}
          onChange={setDays}
          solid
        />
      </View>
      <ScreenScroll onRefresh={() => Promise.all([site.refetch(), reads.refetch()])}>
        {error ? (
          <Failure code={error.data?.code} />
        ) : site.data && reads.data ? (
          <Figures site={site.data} reads={reads.data} />
        ) : (
          <LoadingNotice />
        )}
      </ScreenScroll>
    </ScreenContainer>
  );
}

/**
 * Picks the explanation by tRPC error code. The code is optional because an error without a server
 * reply, such as a lost connection, carries none.
 */
function Failure({ code }: { code?: string }) {
  const { tx } = useTexts();
  // These two codes mean the server answered but refused this account, so signing in differently
  // can help. Other codes, and no code at all, get the text about the server.
  const isRefused = code === "UNAUTHORIZED" || code === "FORBIDDEN";
  const reason = isRefused
    ? tx(
        "Kan gegevens niet laden. Log in als beheerder.",
        "Could not load data. Make sure you're logged in as admin.",
        "تعذّر تحميل البيانات. تأكد أنك مسجّل الدخول بحساب مدير.",
      )
    : tx(
        "Kan gegevens niet laden van de server. Mogelijk is de server nog niet bijgewerkt.",
        "Could not load data from the server. It may not be updated yet.",
        "تعذّر تحميل البيانات من الخادم. قد يكون الخادم لم يُحدَّث بعد.",
      );
  // The code goes on a second line: "FORBIDDEN" gives the sign-in text followed by (FORBIDDEN).
  // Without a code the reason stands alone, with no empty brackets.
  return <LoadHint text={code ? `${reason}\n(${code})` : reason} />;
}

/**
 * Expects both answers to be present, which the parent guarantees. Single bucket lists may still
 * be undefined and are passed on as they are, because Bars fills in an empty list. Cities are the
 * exception: cityBuckets turns them into buckets first, so their fallback has to be given here.
 */
function Figures({ site, reads }: { site: SiteAnalytics; reads: ArticleReadAnalytics }) {
  const { tx } = useTexts();
  // Binds tx to fit the one-argument shape that nameOf asks for. Categories and countries share
  // it.
  const known = (key: string) => knownKey(key, tx);
  return (
    <>
      <Row wrap align="stretch">
        <StatCard
          label={tx("Paginaweergaven", "Page views", "مشاهدات الصفحات")}
          count={site.totalVisits}
          glyph="visibility"
          tint="#2563EB"
        />
        <StatCard
          label={tx("Bezoeken (indicatief)", "Visits (approx.)", "زيارات (تقريبيّ)")}
          count={site.distinctSessions}
          glyph="groups"
          tint="#059669"
        />
        <StatCard
          label={tx("Gelezen artikelen", "Articles read", "مقالات مقروءة")}
          count={reads.distinctArticlesRead}
          glyph="menu-book"
          tint="#E65100"
        />
      </Row>
      <Bars title={tx("Bezoeken per dag", "Visits per day", "الزيارات يوميًا")} buckets={site.byDay} isInTimeOrder />
      <Bars
        title={tx("Bezoeken per week", "Visits per week", "الزيارات أسبوعيًا")}
        buckets={site.byWeek}
        isInTimeOrder
      />
      <TopArticles articles={reads.topArticles} />
      <Bars
        title={tx("Per artikelcategorie", "By article category", "حسب تصنيف المقالة")}
        buckets={reads.byCategory}
        nameOf={known}
      />
      <Bars title={tx("Landen", "Countries", "الدول")} buckets={site.byCountry} nameOf={known} />
      <Bars title={tx("Steden", "Cities", "المدن")} buckets={cityBuckets(site.byCity ?? [], tx)} />
      <Bars title={tx("Talen", "Languages", "اللغات")} buckets={site.byLanguage} nameOf={languageName} />
      <Bars
        title={tx("Verwijzingsbron", "Referrer", "مصدر الزيارة")}
        buckets={site.byReferrer}
        nameOf={(key) => referrerName(key, tx)}
      />
      <Bars
        title={tx("Meest bezochte pagina's", "Most-visited pages", "الصفحات الأكثر زيارةً")}
        buckets={site.byPage}
        nameOf={(key) => pageName(key, tx)}
      />
      <Card tone="primary">
        <Hint>
          {tx(
            "Er wordt nooit een IP-adres opgeslagen en er is geen tracking door derden. Een stad wordt alleen getoond als genoeg verschillende sessies er vandaan kwamen (privacy).",
            "No visitor IP is ever stored, and there is no third-party tracking. A city is only shown once enough distinct sessions visited from it (privacy).",
            "لا نخزّن عنوان IP لأي زائر، ولا نستخدم أي تتبّع من طرف ثالث. المدينة لا تُعرض إلا إذا زارها عدد كافٍ من الجلسات المختلفة (خصوصيّةً).",
          )}
        </Hint>
      </Card>
    </>
  );
}

/**
 * The heading role with level 2 tells screen readers that each card title opens a section; the
 * text size alone would not.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card>
    <Text size="heading" role="heading" aria-level={2}>
      {title}
    </Text>
    {children}
  </Card>
);

function NoData() {
  const { tx } = useTexts();
  return <Text tone="muted">{tx("Nog geen gegevens", "No data yet", "لا بيانات بعد")}</Text>;
}

/**
 * Without nameOf the bars get no naming function. The day, week and city charts leave it out.
 */
type BarsProps = {
  title: string;
  buckets?: readonly Bucket[];
  isInTimeOrder?: boolean;
  nameOf?: (key: string) => string;
};

/**
 * The default turns an undefined list into an empty one, so "no list" and "nothing counted" both
 * end in NoData. It does not cover null, so callers must pass undefined or an array. Only the day
 * and week charts set isInTimeOrder; the rankings leave it undefined.
 */
const Bars = ({ title, buckets = [], isInTimeOrder, nameOf }: BarsProps) => (
  <Section title={title}>
    {buckets.length > 0 ? <BarRows bars={barsOf(buckets, isInTimeOrder)} nameOf={nameOf} /> : <NoData />}
  </Section>
);

/**
 * Shows articles in the order they arrive, without sorting. articleId serves as the row key and so
 * must be unique in the list. An article with id 42 and an empty or missing title appears as
 * "#42", and a missing read count appears as 0.
 */
function TopArticles({ articles = [] }: { articles: ArticleReadAnalytics["topArticles"] }) {
  const { tx } = useTexts();
  return (
    <Section title={tx("Meest gelezen artikelen", "Most-read articles", "الأكثر قراءةً — المقالات")}>
      {articles.length === 0 && <NoData />}
      {articles.map(({ articleId, title, category, reads = 0 }) => (
        <Row key={articleId}>
          <View style={{ flex: 1 }}>
            <Text numberOfLines={2}>{title || `#${articleId}`}</Text>
            {category && <Hint>{category}</Hint>}
          </View>
          <Text strong tone="primary">
            {String(reads)}
          </Text>
        </Row>
      ))}
    </Section>
  );
}
