import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { expect, onTestFinished, test } from 'vitest';
import { savesInFolder } from './saves';

/** Saves a large account again and again, and prints the number of each save that has returned. */
const WRITER = `
  import { writeSync } from 'node:fs';
  import { savesInFolder } from '${new URL('./saves.ts', import.meta.url)}';
  const saves = savesInFolder(process.argv[1]);
  const ballast = 'x'.repeat(2_000_000);
  for (let count = 1; ; count++) {
    saves.set(1, '{"ballast":"' + ballast + '","count":' + count + '}');
    writeSync(1, count + ' ');
  }
`;

async function killWhileSaving(afterMs: number) {
  const folder = mkdtempSync(join(tmpdir(), 'saves-'));
  const writer = spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', WRITER, folder]);
  onTestFinished(() => {
    writer.kill('SIGKILL');
    rmSync(folder, { recursive: true });
  });
  let printed = '';
  writer.stdout.on('data', (text) => (printed += text));
  await once(writer.stdout, 'data');
  await setTimeout(afterMs);
  writer.kill('SIGKILL');
  await once(writer, 'close');
  return { acknowledged: Number(printed.trim().split(' ').at(-1)), kept: savesInFolder(folder).get(1) ?? '' };
}

test('a process that is killed while it saves leaves a whole save, no older than the last acknowledged', async () => {
  for (const { acknowledged, kept } of await Promise.all([13, 29, 47, 71].map(killWhileSaving))) {
    expect(JSON.parse(kept).count).toBeGreaterThanOrEqual(acknowledged);
  }
}, 30_000);
