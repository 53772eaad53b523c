/** A browser's own choice for Arabic letters may lack the marks of a verse; a phone's has them. */
export const ARABIC_FONTS = '"Noto Naskh Arabic", "Noto Sans Arabic", "Geeza Pro", "Sakkal Majalla", sans-serif';
