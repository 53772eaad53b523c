import { type Href, router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { CallForHelp } from "@/components/child-monitor/call-for-help";
import type { QrSubject } from "@/components/network/qr-dialog";
import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import type { GlyphName } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { formatAIResponse } from "@/lib/ai/formatted-text";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child, ChildIssue } from "@/lib/app-state/types";
import { childDisplayName } from "@/lib/children/child";
import { findEnvironment } from "@/lib/children/environment";
import { getChildNasabLabel } from "@/lib/children/parents";
import { childRoutes, monitorRoute } from "@/lib/children/routes";
import { useCalendarAge } from "@/lib/children/use-age";
import { useTexts } from "@/lib/i18n/use-texts";
import { childCode } from "@/lib/network/child-codes";
import type { CoParent } from "@/lib/network/types";
import type { GoalCount } from "@/lib/weekly/week-goals";
import { ChildWeek } from "./child-week";

type Props = {
  child: Child;
  /** In the order of age, from 0: part of the code that the phone makes. */
  place: number;
  goals?: GoalCount;
  coParents: CoParent[];
  onShowQr: (subject: QrSubject) => void;
};

export function ChildCard({ child, place, goals, coParents, onShowQr }: Props) {
  const { tx, language } = useTexts();
  const { environments, issues, parentProfile } = useAppState().state;
  const name = childDisplayName(child.name, language);
  const isAnalysed = findEnvironment(environments, child.id)?.completed;
  const needsProfile = !child.profileCompleted || child.laterInvullen || !child.birthDate;
  const open = issues.filter((issue) => issue.childId === child.id && !issue.resolved);
  const isStepchild = child.relationship === "stepfather" || child.relationship === "stepmother";
  const father = child.externalFatherName || coParents.find(({ id }) => id === child.fatherId)?.name;

  return (
    <Card>
      <Tappable role="link" accessibilityLabel={name} onPress={() => router.navigate(childRoutes.detail(child.id))}>
        <Row>
          <IconTile glyph={child.gender === "meisje" ? "face-3" : "face-6"} />
          <View style={styles.words}>
            <Text strong>{name}</Text>
            <Hint>
              <AboutChild child={child} />
              {isAnalysed && " ✓"}
            </Hint>
            {needsProfile && (
              <Text size="small" tone="warning">
                {tx("⚠ Profiel invullen", "⚠ Complete profile", "⚠ أكمل الملف الشخصي")}
              </Text>
            )}
          </View>
        </Row>
      </Tappable>
      {isStepchild && (
        <Row gap={8} wrap>
          <StatusBadge title={getChildNasabLabel(child.relationship, language, parentProfile.gender)} />
          {father && <Text size="small">{father}</Text>}
        </Row>
      )}
      <Ways child={child} name={name} code={childCode(child, place)} onShowQr={onShowQr} />
      <CallForHelp child={child} />
      {open.length > 0 && <OpenIssues issues={open} />}
      {child.birthDate !== "" && <ChildWeek child={child} goals={goals} coParents={coParents} />}
    </Card>
  );
}

function AboutChild({ child: { gender, birthDate } }: { child: Child }) {
  const { tx, dig } = useTexts();
  const genders = {
    jongen: tx("Jongen", "Boy", "ولد"),
    meisje: tx("Meisje", "Girl", "بنت"),
    "": tx("Onbekend", "Unknown", "الجنس غير معروف"),
  };
  const { years, months } = useCalendarAge(birthDate);
  const age = `${dig(years)}${tx("j", "y", "س")} ${dig(months)}${tx("m", "m", "ش")}`;
  return `${genders[gender] ?? genders[""]} — ${
    birthDate ? age : tx("geen geboortedatum", "no birthdate", "لا يوجد تاريخ ميلاد")
  }`;
}

type WaysProps = { child: Child; name: string; code: string | null; onShowQr: Props["onShowQr"] };

function Ways({ child, name, code, onShowQr }: WaysProps) {
  const { t, tx } = useTexts();
  const way = (glyph: GlyphName, label: string, route: Href) => (
    <IconButton label={`${label}: ${name}`} glyph={glyph} tone="primary" onPress={() => router.navigate(route)} />
  );
  return (
    <Row gap={4} wrap>
      <Row gap={4}>
        <Chip
          title={tx("Profiel", "Profile", "ملف")}
          about={name}
          onPress={() => router.navigate(childRoutes.profile(child.id))}
        />
        <Chip
          title={t("settings.edit_btn")}
          about={name}
          onPress={() => router.navigate(childRoutes.detail(child.id))}
        />
      </Row>
      {/* Together on a line of their own where there is no room. */}
      <Row gap={0}>
        {way("supervisor-account", t("network.parents"), childRoutes.edit(child.id))}
        {code && (
          <IconButton
            label={`${tx("QR-code", "QR code", "رمز QR")}: ${name}`}
            glyph="qr-code-2"
            tone="primary"
            onPress={() => onShowQr({ title: `${name} - QR`, value: code })}
          />
        )}
        {way("monitor-heart", tx("Volgen", "Monitor", "المتابعة"), monitorRoute(child))}
      </Row>
    </Row>
  );
}

const SHOWN_ISSUES = 2;

/** A plan without its marks. */
const inOneLine = (plan: string) =>
  formatAIResponse(plan)
    .map(({ text }) => text)
    .join(" ");

function OpenIssues({ issues }: { issues: ChildIssue[] }) {
  const { tx } = useTexts();
  const more = issues.length - SHOWN_ISSUES;
  return (
    <View style={styles.issues}>
      <StatusBadge
        tone="error"
        title={`${issues.length} ${tx("Openstaande problemen", "Open issues", "مشكلات مفتوحة")}`}
      />
      {issues.slice(0, SHOWN_ISSUES).map(({ id, description, treatmentPlan }) => (
        <View key={id}>
          <Text size="small" numberOfLines={1}>
            {description}
          </Text>
          {treatmentPlan && (
            <Hint numberOfLines={1}>{`${tx("Plan:", "Plan:", "الخطة:")} ${inOneLine(treatmentPlan)}`}</Hint>
          )}
        </View>
      ))}
      {more > 0 && <Hint>{`+${more} ${tx("meer", "more", "أخرى")}`}</Hint>}
    </View>
  );
}

const styles = StyleSheet.create({ words: { flex: 1, gap: 2 }, issues: { gap: 6 } });
