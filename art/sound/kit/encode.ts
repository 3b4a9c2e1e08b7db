// Samples into files. The Ogg keeps its exact length by itself; the MP3 is given a first frame
// that tells players how much silence the encoder added, so that loops close without a gap there, too.

import { createMp3Encoder, createOggEncoder } from 'wasm-media-encoders'
import { RATE } from './dsp'

const ENCODER_DELAY = 576
const FRAME = 1152
const BITRATES = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320]

function run(encoder, channels, options) {
  encoder.configure({ sampleRate: RATE, channels: channels.length, ...options })
  return Buffer.concat([Buffer.from(encoder.encode(channels)), Buffer.from(encoder.finalize())])
}

// The encoder numbers its stream by chance; with a fixed number the same sound is the same file.
export async function ogg(channels, quality) {
  const data = run(await createOggEncoder(), channels, { vbrQuality: quality })
  for (let at = 0; at < data.length; ) {
    const segments = data.subarray(at + 27, at + 27 + data[at + 26])
    const page = data.subarray(at, at + 27 + segments.length + segments.reduce((sum, n) => sum + n, 0))
    page.writeUInt32LE(1, 14)
    page.writeUInt32LE(0, 22)
    page.writeUInt32LE(checksum(page), 22)
    at += page.length
  }
  return data
}

const CRC = Uint32Array.from({ length: 256 }, (_, i) => {
  let r = i << 24
  for (let k = 0; k < 8; k++) r = r & 0x80000000 ? (r << 1) ^ 0x04c11db7 : r << 1
  return r
})

const checksum = (bytes) => bytes.reduce((crc, byte) => ((crc << 8) ^ CRC[(crc >>> 24) ^ byte]) >>> 0, 0)

export async function mp3(channels, quality) {
  const data = run(await createMp3Encoder(), channels, { vbrQuality: quality, outputSampleRate: RATE })
  const starts = []
  for (let at = 0; at + 4 <= data.length && data[at] === 0xff; ) {
    starts.push(at)
    at += Math.floor((144000 * BITRATES[data[at + 2] >> 4]) / RATE) + ((data[at + 2] >> 1) & 1)
  }

  const head = Buffer.alloc(208)
  data.copy(head, 0, 0, 4)
  head[2] = (5 << 4) | (head[2] & 0x0c)
  let at = 4 + (channels.length === 1 ? 17 : 32)
  at += head.write('Xing', at, 'latin1')
  at = head.writeUInt32BE(7, at)
  at = head.writeUInt32BE(starts.length, at)
  at = head.writeUInt32BE(data.length + head.length, at)
  for (let i = 0; i < 100; i++) {
    head[at++] = Math.floor((256 * (starts[Math.floor((i * starts.length) / 100)] + head.length)) / (data.length + head.length))
  }
  at += head.write('LAME3.100', at, 'latin1')
  const padding = starts.length * FRAME - ENCODER_DELAY - channels[0].length
  head.writeUIntBE((ENCODER_DELAY << 12) | padding, at + 12, 3)
  return Buffer.concat([head, data])
}
