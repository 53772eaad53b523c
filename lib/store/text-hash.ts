/** A short name for a text, to find what was kept about it. */
export function textHash(text: string): string {
  let hash = 5381;
  for (let at = 0; at < text.length; at++) hash = (Math.imul(hash, 33) + text.charCodeAt(at)) | 0;
  return (hash >>> 0).toString(36);
}

/** The hash that signatures are made of: a signed number of 32 bits. */
export function signatureHash(text: string): number {
  let hash = 0;
  for (let at = 0; at < text.length; at++) hash = (Math.imul(hash, 31) + text.charCodeAt(at)) | 0;
  return hash;
}
