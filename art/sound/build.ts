// Makes every sound and writes build/sound/<name>.mp3, and .ogg as well for loops.
//   npm run sound                    all
//   npm run sound -- click tjp_bgm   only these

import { mkdirSync, writeFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { fileURLToPath } from 'node:url'
import { Worker, isMainThread, parentPort } from 'node:worker_threads'
import { RATE } from './kit/dsp'
import { loudness, peak } from './kit/desk'
import { mp3, ogg } from './kit/encode'
import { sounds } from './index'

const folder = fileURLToPath(new URL('../../build/sound/', import.meta.url))

async function make(name) {
  const { use, loop, quality, make } = sounds[name]
  const channels = make()
  const file = await mp3(channels, quality)
  writeFileSync(`${folder}${name}.mp3`, file)
  if (loop) writeFileSync(`${folder}${name}.ogg`, await ogg(channels, 2))
  return { name, use, loop, seconds: channels[0].length / RATE, loudness: loudness(channels), peak: 20 * Math.log10(peak(channels)), size: file.length / 1024 }
}

if (isMainThread) {
  mkdirSync(folder, { recursive: true })
  const wanted = process.argv.slice(2)
  const names = Object.keys(sounds).filter((name) => !wanted.length || wanted.includes(name))
  const queue = [...names]
  const made = new Map()
  await Promise.all(
    Array.from({ length: Math.min(availableParallelism(), names.length) }, () =>
      new Promise((done, fail) => {
        const worker = new Worker(new URL(import.meta.url))
        const next = () => (queue.length ? worker.postMessage(queue.shift()) : worker.terminate().then(done))
        worker.on('message', (result) => {
          made.set(result.name, result)
          next()
        })
        worker.on('error', fail)
        next()
      })
    )
  )
  for (const name of names) {
    const { use, loop, seconds, loudness, peak, size } = made.get(name)
    const figures = `${seconds.toFixed(2).padStart(6)} s ${loudness.toFixed(1)} LUFS ${peak.toFixed(1).padStart(6)} dB ${size.toFixed(0).padStart(4)} kB`
    console.log(`${name.padEnd(22)} ${figures}  ${use}${loop ? ' (loop)' : ''}`)
  }
} else {
  parentPort.on('message', async (name) => parentPort.postMessage(await make(name)))
}
