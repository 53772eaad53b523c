/** Meaning and sound of the words of two surahs, by verse; the other words have neither. */
export const WORDS: Record<string, [translation: string, transliteration: string][]> = {
  "1:1": [
    ["In the name", "bismi"],
    ["of Allah", "llāhi"],
    ["the Entirely Merciful", "r-raḥmāni"],
    ["the Especially Merciful", "r-raḥīmi"],
  ],
  "1:2": [
    ["All praise", "al-ḥamdu"],
    ["is for Allah", "lillāhi"],
    ["Lord", "rabbi"],
    ["of the worlds", "l-ʿālamīna"],
  ],
  "1:3": [
    ["The Entirely Merciful", "ar-raḥmāni"],
    ["the Especially Merciful", "r-raḥīmi"],
  ],
  "1:4": [
    ["Master", "māliki"],
    ["of the Day", "yawmi"],
    ["of Recompense", "d-dīni"],
  ],
  "1:5": [
    ["You alone", "iyyāka"],
    ["we worship", "naʿbudu"],
    ["and You alone", "wa-iyyāka"],
    ["we ask for help", "nastaʿīnu"],
  ],
  "1:6": [
    ["Guide us", "ihdinā"],
    ["to the path", "ṣ-ṣirāṭa"],
    ["that is straight", "l-mustaqīma"],
  ],
  "1:7": [
    ["The path", "ṣirāṭa"],
    ["of those whom", "lladhīna"],
    ["You have blessed", "anʿamta"],
    ["upon them", "ʿalayhim"],
    ["not", "ghayri"],
    ["of those who earned anger", "l-maghḍūbi"],
    ["upon them", "ʿalayhim"],
    ["nor", "wa-lā"],
    ["of those who go astray", "ḍ-ḍāllīna"],
  ],
  "112:1": [
    ["Say", "qul"],
    ["He is", "huwa"],
    ["Allah", "llāhu"],
    ["One", "aḥadun"],
  ],
  "112:2": [
    ["Allah", "allāhu"],
    ["the One on whom all depend", "ṣ-ṣamadu"],
  ],
  "112:3": [
    ["He did not", "lam"],
    ["beget", "yalid"],
    ["and He was not", "wa-lam"],
    ["begotten", "yūlad"],
  ],
  "112:4": [
    ["And there is not", "wa-lam"],
    ["to be", "yakun"],
    ["to Him", "lahū"],
    ["an equal", "kufuwan"],
    ["any one", "aḥadun"],
  ],
};
