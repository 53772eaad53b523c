/*
 * Offers the colours for a background, for text and for a border, each with its name in Dutch,
 * English and Arabic. The four constants stand in more than one list, so a new value for one of
 * them reaches every list that uses it.
 */
import type { Texts } from "@/lib/i18n/tx";

/** A colour to choose; only who can't see it hears its name. */
export type ColorChoice = { value: string; name: Texts };

const GREEN: ColorChoice = { value: "#1B4332", name: ["Donkergroen", "Dark green", "أخضر داكن"] };
const WHITE: ColorChoice = { value: "#FFFFFF", name: ["Wit", "White", "أبيض"] };
const GOLD: ColorChoice = { value: "#C4A35A", name: ["Goud", "Gold", "ذهبي"] };
const BLUE: ColorChoice = { value: "#1565C0", name: ["Blauw", "Blue", "أزرق"] };

export const BACKGROUND_COLORS: readonly ColorChoice[] = [
  WHITE,
  { value: "#FFF8E7", name: ["Crème", "Cream", "كريمي"] },
  { value: "#E8F5E9", name: ["Lichtgroen", "Light green", "أخضر فاتح"] },
  { value: "#E3F2FD", name: ["Lichtblauw", "Light blue", "أزرق فاتح"] },
  { value: "#F5F5F5", name: ["Grijs", "Grey", "رمادي"] },
  GREEN,
  { value: "#1A237E", name: ["Marineblauw", "Navy", "كحلي"] },
  { value: "#121212", name: ["Zwart", "Black", "أسود"] },
];

/**
 * This black is #111111 and that of the backgrounds #121212: a value from one list needn't occur
 * in another.
 */
export const TEXT_COLORS: readonly ColorChoice[] = [
  GREEN,
  { value: "#111111", name: ["Zwart", "Black", "أسود"] },
  { value: "#374151", name: ["Donkergrijs", "Dark grey", "رمادي غامق"] },
  WHITE,
  GOLD,
  BLUE,
];

/**
 * The spread keeps the value of the shared green, and the name has to come after it to replace the
 * copied one. The last colour has eight digits: the final two are its opacity, and 00 makes it
 * invisible.
 */
export const BORDER_COLORS: readonly ColorChoice[] = [
  { value: "#E5E7EB", name: ["Lichtgrijs", "Light grey", "رمادي فاتح"] },
  { ...GREEN, name: ["Groen", "Green", "أخضر"] },
  GOLD,
  BLUE,
  { value: "#00000000", name: ["Doorzichtig", "Transparent", "شفاف"] },
];
