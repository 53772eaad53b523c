/*
 * Draws the switches for communication and sharing from one list, followed by a row with the
 * number of default share fields. Each switch reads its value from the store under its own key and
 * writes the new choice back as text. The card holds no copy of these values, so what shows is
 * what the store gives. The last row only informs: it has no action, and its hint says that the
 * fields are changed when sharing.
 */
import { ExpandableSection } from "@/components/ui/expandable-section";
import type { GlyphName } from "@/components/ui/glyph";
import { ListRow } from "@/components/ui/list-row";
import { StatusBadge } from "@/components/ui/status-badge";
import { SwitchRow } from "@/components/ui/switch-row";
import { useDefaultShareFields } from "@/lib/children/share-fields";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { parseFlag } from "@/lib/notifications/advice-store";
import { useStored } from "@/lib/store/use-stored";
import { giveHaptic } from "@/platform/haptics";
import { setItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";

/**
 * Only the exact text "true" counts as on, so a setting that was never stored is off.
 */
const isOn = (text: string | null) => text === "true";

/**
 * The parse function also settles the default, by what it returns for null. The storeKey serves as
 * React key too, so two switches can't share one.
 */
type Switch = {
  storeKey: StoreKey;
  parse: (text: string | null) => boolean;
  glyph: GlyphName;
  title: Texts;
  hint: Texts;
};

/** The first two keep the user's choice; nothing follows it yet. */
const SWITCHES: Switch[] = [
  {
    storeKey: "@comm_chat_notifications",
    parse: parseFlag,
    glyph: "chat",
    title: ["Berichtmeldingen", "Message notifications", "إشعارات الرسائل"],
    hint: [
      "Push-melding bij nieuw bericht van co-ouder",
      "Push notification for new co-parent message",
      "إشعار فوري عند رسالة جديدة من الوالد المشارك",
    ],
  },
  {
    storeKey: "@comm_auto_accept_links",
    parse: isOn,
    glyph: "link",
    title: ["Auto-accepteren koppelingen", "Auto-accept links", "قبول الروابط تلقائيًا"],
    hint: [
      "Koppelverzoeken automatisch goedkeuren",
      "Automatically approve link requests",
      "الموافقة تلقائيًا على طلبات الربط",
    ],
  },
  {
    storeKey: "@share_location_with_team",
    parse: isOn,
    glyph: "location-on",
    title: ["Locatie delen met het team", "Share location with the team", "مشاركة الموقع مع الفريق"],
    hint: [
      "Deel je locatie zodat het team je kan ondersteunen. Standaard uit.",
      "Share your location so the team can support you. Off by default.",
      "شارك موقعك ليتمكّن الفريق من دعمك. معطّل افتراضيًا.",
    ],
  },
];

export function CommunicationCard() {
  const { tx, dig } = useTexts();
  // Counts as 0 while there is no list of fields. After dig the count is ready for display in the
  // user's numerals, and goes into both the hint and the badge.
  const count = dig(useDefaultShareFields()?.length ?? 0);
  return (
    <ExpandableSection glyph="forum" title={tx("Communicatie & Delen", "Communication & Sharing", "التواصل والمشاركة")}>
      {SWITCHES.map((part) => (
        <StoredSwitch key={part.storeKey} {...part} />
      ))}
      <ListRow
        glyph="share"
        title={tx("Standaard deelvelden", "Default share fields", "حقول المشاركة الافتراضية")}
        hint={tx(
          `${count} velden geselecteerd — wijzig bij het delen`,
          `${count} fields selected — change when sharing`,
          `${count} حقول محددة — التغيير عند المشاركة`,
        )}
        trailing={<StatusBadge tone="primary" title={count} />}
      />
    </ExpandableSection>
  );
}

function StoredSwitch({ storeKey, parse, glyph, title, hint }: Switch) {
  const { tx } = useTexts();
  // Without a value from the store, the switch shows what its parser makes of null: for those
  // parsed by isOn, that is off.
  const value = useStored(storeKey, parse) ?? parse(null);

  // Stores "true" or "false", the form that isOn reads back. A failed write is swallowed, so the
  // haptic follows in either case, but not before the write has ended.
  async function change(next: boolean) {
    await setItem(storeKey, String(next)).catch(() => {});
    giveHaptic("light");
  }
  return <SwitchRow glyph={glyph} title={tx(...title)} hint={tx(...hint)} value={value} onChange={change} />;
}
