const SAMPLES_PER_SECOND = 8000;
const HEADER_BYTES = 44;

/** Steps of a scale in which no two notes clash. */
const SCALE = [0, 2, 4, 7, 9];

/** A soft tone for a verse, in place of a reciter: the more words, the longer. */
export function toneFor(number: number, words: number): Buffer {
  const seconds = Math.min(1 + words * 0.15, 4);
  const length = Math.round(seconds * SAMPLES_PER_SECOND);
  const hertz = 220 * 2 ** (SCALE[number % SCALE.length] / 12);

  const file = Buffer.alloc(HEADER_BYTES + length);
  file.write("RIFF", 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write("WAVEfmt ", 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(SAMPLES_PER_SECOND, 24);
  file.writeUInt32LE(SAMPLES_PER_SECOND, 28);
  file.writeUInt16LE(1, 32);
  file.writeUInt16LE(8, 34);
  file.write("data", 36);
  file.writeUInt32LE(length, 40);
  for (let place = 0; place < length; place++) {
    const swell = Math.sin((Math.PI * place) / length);
    const wave = Math.sin((2 * Math.PI * hertz * place) / SAMPLES_PER_SECOND);
    file[HEADER_BYTES + place] = 128 + Math.round(50 * swell * wave);
  }
  return file;
}
