/**
 * Encodes samples as an MP3. Its first frame tells players how much silence the encoder has added,
 * so that loops close without a gap.
 */
import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, type Samples } from './dsp';

const ENCODER_DELAY = 576;
const FRAME = 1152;
/** Samples of a loop's other end, encoded before and after it for players to skip. Without them the seam would tick. */
const AROUND_LOOP = 1152;
const BITRATES = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];

export async function mp3(channels: Samples[], { quality, loop }: { quality: number; loop: boolean }) {
  const around = loop ? AROUND_LOOP : 0;
  const encoder = await createMp3Encoder();
  encoder.configure({
    sampleRate: RATE,
    channels: channels.length === 1 ? 1 : 2,
    vbrQuality: quality,
    outputSampleRate: RATE,
  });
  // The encoder returns all its data in the same memory, so each part is copied before the next call.
  const data = Buffer.concat([
    Buffer.from(encoder.encode(channels.map((c) => withEnds(c, around)))),
    Buffer.from(encoder.finalize()),
  ]);
  const starts = [];
  for (let at = 0; at + 4 <= data.length && data[at] === 0xff; ) {
    starts.push(at);
    at += Math.floor((144000 * BITRATES[data[at + 2] >> 4]) / RATE) + ((data[at + 2] >> 1) & 1);
  }

  const head = Buffer.alloc(208);
  data.copy(head, 0, 0, 4);
  head[2] = (5 << 4) | (head[2] & 0x0c);
  let at = 4 + (channels.length === 1 ? 17 : 32);
  at += head.write('Xing', at, 'latin1');
  at = head.writeUInt32BE(7, at);
  at = head.writeUInt32BE(starts.length, at);
  at = head.writeUInt32BE(data.length + head.length, at);
  for (let i = 0; i < 100; i++) {
    head[at++] = Math.floor(
      (256 * (starts[Math.floor((i * starts.length) / 100)] + head.length)) / (data.length + head.length),
    );
  }
  at += head.write('LAME3.100', at, 'latin1');
  const delay = ENCODER_DELAY + around;
  const padding = starts.length * FRAME - delay - channels[0].length;
  head.writeUIntBE((delay << 12) | padding, at + 12, 3);
  return Buffer.concat([head, data]);
}

/** The last samples once more before the first, and the first after the last. */
function withEnds(sound: Samples, count: number) {
  const out = new Float32Array(sound.length + 2 * count);
  out.set(sound.subarray(sound.length - count));
  out.set(sound, count);
  out.set(sound.subarray(0, count), count + sound.length);
  return out;
}
