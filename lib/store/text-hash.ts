/** A short name for a text, to find what was kept about it. */
export function textHash(text: string): string {
  let hash = 5381;
  for (let at = 0; at < text.length; at++) hash = (Math.imul(hash, 33) + text.charCodeAt(at)) | 0;
  return (hash >>> 0).toString(36);
}
