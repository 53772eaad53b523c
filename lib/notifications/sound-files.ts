import type { AdhanSoundId, NatureSoundId } from "./sounds";

/** What the settings play to choose by. */
export const SOUND_FILES: Record<AdhanSoundId | NatureSoundId, number> = {
  takbeer_1: require("@/assets/sounds/adhan_takbeer_1.mp3"),
  takbeer_2: require("@/assets/sounds/adhan_takbeer_2.mp3"),
  takbeer_3: require("@/assets/sounds/adhan_takbeer_3.mp3"),
  water_stream: require("@/assets/sounds/water_stream.mp3"),
  birds_chirp: require("@/assets/sounds/birds_chirp.mp3"),
  wind_gentle: require("@/assets/sounds/wind_gentle.mp3"),
  rain_soft: require("@/assets/sounds/rain_soft.mp3"),
};
