const RATE = 8000;
const HEADER = 44;
const NOTE = RATE / 2;

/** The notes of a scale, in semitones above the first one. They all fit together, so that any order sounds good. */
const steps = [0, 2, 4, 7, 9, 12];

/** Returns the melody for a number as a WAV file, with one byte for each sample. */
export function tune(number: number, seconds: number): Buffer {
  const file = Buffer.alloc(HEADER + seconds * RATE);
  file.write("RIFF", 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write("WAVEfmt ", 8);
  file.writeUInt32LE(16, 16);
  // The format, where 1 means uncompressed, and the number of channels.
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE, 28);
  file.writeUInt16LE(1, 32);
  file.writeUInt16LE(8, 34);
  file.write("data", 36);
  file.writeUInt32LE(file.length - HEADER, 40);
  return file.fill(melody(number), HEADER);
}

/** Returns the samples of an eight-second melody, which the file repeats. */
function melody(number: number): Buffer {
  const notes = Array.from({ length: 16 }, (_, index) => steps[(index * (1 + (number % 5)) + (index >> 2)) % steps.length]!);
  const base = 220 * 2 ** ((number % 12) / 12);
  return Buffer.concat(notes.map((step) => note(base * 2 ** (step / 12))));
}

/** Each note fades out, so that it doesn't end with a click. */
const note = (pitch: number) =>
  Buffer.from(
    Array.from({ length: NOTE }, (_, index) =>
      Math.round(128 + 40 * Math.exp((-5 * index) / NOTE) * Math.sin((2 * Math.PI * pitch * index) / RATE)),
    ),
  );
