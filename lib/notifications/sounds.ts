/** A sound to choose. Its id is also the name under which the phone keeps it. */
export type SoundOption = { id: string; nameAr: string; nameNl: string; nameEn: string };

export const ADHAN_SOUND_IDS = ["takbeer_1", "takbeer_2", "takbeer_3"] as const;
export const NATURE_SOUND_IDS = ["water_stream", "birds_chirp", "wind_gentle", "rain_soft"] as const;

export type AdhanSoundId = (typeof ADHAN_SOUND_IDS)[number];
export type NatureSoundId = (typeof NATURE_SOUND_IDS)[number];

export const ADHAN_SOUND_OPTIONS: readonly (SoundOption & { id: AdhanSoundId })[] = [
  {
    id: "takbeer_1",
    nameAr: "أذان مكة - التكبيرات الأربع",
    nameNl: "Adhan Mekka - Vier Takbeer",
    nameEn: "Adhan Makkah - Four Takbeer",
  },
  { id: "takbeer_2", nameAr: "أذان المدينة المنورة", nameNl: "Adhan Medina", nameEn: "Adhan Madinah" },
  {
    id: "takbeer_3",
    nameAr: "أذان القدس",
    nameNl: "Adhan Al-Quds (Jeruzalem)",
    nameEn: "Adhan Al-Quds (Jerusalem)",
  },
];

export const NATURE_SOUND_OPTIONS: readonly (SoundOption & { id: NatureSoundId })[] = [
  { id: "water_stream", nameAr: "خرير الماء", nameNl: "Stromend water", nameEn: "Water stream" },
  { id: "birds_chirp", nameAr: "زقزقة العصافير", nameNl: "Vogelgezang", nameEn: "Birds chirping" },
  { id: "wind_gentle", nameAr: "نسيم هادئ", nameNl: "Zachte wind", nameEn: "Gentle breeze" },
  { id: "rain_soft", nameAr: "قطرات المطر", nameNl: "Zachte regen", nameEn: "Soft rain" },
];
