/**
 * Turns HTML into text in ordered passes: block ends become newlines before the other tags vanish,
 * and entities are decoded after that, so "&lt;b&gt;" stays as "<b>".
 */
const BLOCK_END = /<br[^>]*>|<\/(?:p|div|li|ul|ol|tr|table|blockquote|section|article|h[1-6])>/gi;

/** An HTML text as plain lines. */
export const stripHtml = (html: string) =>
  html
    .replace(BLOCK_END, "\n")
    .replace(/<[^>]*>/g, "")
    .replace(/&nbsp;/g, " ")
    .replace(/&amp;/g, "&")
    .replace(/&lt;/g, "<")
    .replace(/&gt;/g, ">")
    .replace(/&quot;/g, '"')
    .replace(/&#39;/g, "'")
    .replace(/\n{3,}/g, "\n\n")
    .trim();
