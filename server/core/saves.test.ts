import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { savesInFolder } from './saves';

/** Saves a large account again and again, and prints the number of each save that has returned. */
const WRITER = `
  import { writeSync } from 'node:fs';
  import { savesInFolder } from '${new URL('./saves.ts', import.meta.url)}';
  const saves = savesInFolder(process.argv[1]);
  const ballast = 'x'.repeat(200_000);
  for (let count = 1; ; count++) {
    saves.set(1, '{"ballast":"' + ballast + '","count":' + count + '}');
    writeSync(1, count + ' ');
  }
`;

test('a save is whole at every moment, and a killed process leaves none older than the last acknowledged', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'saves-'));
  const writer = spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', WRITER, folder]);
  onTestFinished(() => {
    writer.kill('SIGKILL');
    rmSync(folder, { recursive: true, maxRetries: 5 });
  });
  let printed = '';
  writer.stdout.on('data', (text) => (printed += text));
  await once(writer.stdout, 'data');

  // A kill seldom hits the one bad moment; each read sees what a kill just then would have left.
  const saves = savesInFolder(folder);
  const savedCount = (): number => JSON.parse(saves.get(1) ?? '').count;
  for (let read = 0; read < 1000; read++) savedCount();

  writer.kill('SIGKILL');
  await once(writer, 'close');
  expect(savedCount()).toBeGreaterThanOrEqual(Number(printed.trim().split(' ').at(-1)));
}, 30_000);
