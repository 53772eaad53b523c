export type ZipEntry = { name: string; data: string };

export const utf8 = (text: string) => new TextEncoder().encode(text);

/** A checksum's contribution of each possible byte. */
const CRC_TABLE = Uint32Array.from({ length: 256 }, (_, byte) => {
  let word = byte;
  for (let bit = 0; bit < 8; bit++) word = word & 1 ? 0xedb88320 ^ (word >>> 1) : word >>> 1;
  return word;
});

export function crc32(bytes: Uint8Array): number {
  let crc = 0xffffffff;
  for (const byte of bytes) crc = CRC_TABLE[(crc ^ byte) & 0xff] ^ (crc >>> 8);
  return (crc ^ 0xffffffff) >>> 0;
}

/** Numbers of two or four bytes, the lowest byte first. */
const numbers = (...fields: [size: 2 | 4, value: number][]) =>
  Uint8Array.from(
    fields.flatMap(([size, value]) => Array.from({ length: size }, (_, place) => (value >>> (8 * place)) & 0xff)),
  );

function joined(parts: Uint8Array[]): Uint8Array {
  const whole = new Uint8Array(lengthOf(parts));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}

const lengthOf = (parts: Uint8Array[]) => parts.reduce((sum, { length }) => sum + length, 0);

const VERSION = 20;
const NAMES_ARE_UTF8 = 0x0800;
const STORED = 0;
/** 1 January 2026: the same document gives the same bytes on every day. */
const DATE = 0x5c21;

/** A ZIP archive whose entries are stored as they are. */
export function zipStored(entries: ZipEntry[]): Uint8Array {
  const files: Uint8Array[] = [];
  const directory: Uint8Array[] = [];

  for (const entry of entries) {
    const name = utf8(entry.name);
    const data = utf8(entry.data);
    const offset = lengthOf(files);
    const description = numbers(
      [2, VERSION],
      [2, NAMES_ARE_UTF8],
      [2, STORED],
      [2, 0],
      [2, DATE],
      [4, crc32(data)],
      [4, data.length],
      [4, data.length],
      [2, name.length],
      [2, 0],
    );
    files.push(numbers([4, 0x04034b50]), description, name, data);
    // A comment, a disk number and two kinds of attributes, which there aren't; then where the file begins.
    const place = numbers([2, 0], [2, 0], [2, 0], [4, 0], [4, offset]);
    directory.push(numbers([4, 0x02014b50], [2, VERSION]), description, place, name);
  }

  const end = numbers(
    [4, 0x06054b50],
    [2, 0],
    [2, 0],
    [2, entries.length],
    [2, entries.length],
    [4, lengthOf(directory)],
    [4, lengthOf(files)],
    [2, 0],
  );
  return joined([...files, ...directory, end]);
}

export const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(""));
