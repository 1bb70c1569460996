/**
 * Builds a WAV sound in memory: a header of 44 bytes, then one byte for each sample.
 */
const RATE = 8000;
const SECONDS = 3;

/** Two strokes of a bell, and a pause. */
export function ringTone() {
  // In 8-bit sound 128 is the middle, so samples left untouched are silent.
  const sound = Buffer.alloc(44 + RATE * SECONDS, 128);
  sound.write('RIFF');
  sound.writeUInt32LE(sound.length - 8, 4);
  sound.write('WAVEfmt ', 8);
  sound.writeUInt32LE(16, 16);
  sound.writeUInt16LE(1, 20);
  sound.writeUInt16LE(1, 22);
  sound.writeUInt32LE(RATE, 24);
  sound.writeUInt32LE(RATE, 28);
  sound.writeUInt16LE(1, 32);
  sound.writeUInt16LE(8, 34);
  sound.write('data', 36);
  sound.writeUInt32LE(RATE * SECONDS, 40);
  for (const start of [0, 0.6]) {
    for (let at = 0; at < RATE * 0.4; at += 1) {
      const time = (2 * Math.PI * at) / RATE;
      const tone = Math.sin(440 * time) + Math.sin(480 * time);
      // Two sines add up to 2 at most, so samples stay between 78 and 178.
      sound[44 + Math.round(start * RATE) + at] = 128 + Math.round(25 * tone);
    }
  }
  return sound;
}
