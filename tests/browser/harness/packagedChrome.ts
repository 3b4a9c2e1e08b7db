/** The Chromium that comes with npm, made to run on a Linux that has nothing but Node.js. */
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { brotliDecompressSync } from 'node:zlib';

export const MISSING_LIBRARY = /error while loading shared libraries: ([^:]+)/;

const LIBRARIES = fileURLToPath(new URL('../../../.cache/chromium', import.meta.url));

export async function packagedChrome() {
  const executablePath = await (await import('@sparticuz/chromium')).default.executablePath();
  const env = { ...process.env };
  if (MISSING_LIBRARY.test(String(spawnSync(executablePath, ['--version']).stderr))) {
    env.LD_LIBRARY_PATH = [unpackLibraries(), env.LD_LIBRARY_PATH].filter(Boolean).join(':');
  }
  // Without any font the browser ends at its first text. The package unpacks one beside the program.
  if (!existsSync('/etc/fonts/fonts.conf')) env.FONTCONFIG_PATH ??= join(dirname(executablePath), 'fonts');
  return { executablePath, env };
}

/** NSS and Expat, which the package holds but unpacks by itself only on certain cloud services. */
function unpackLibraries() {
  if (!existsSync(join(LIBRARIES, 'lib'))) {
    const entry = createRequire(import.meta.url).resolve('@sparticuz/chromium');
    const archive = readFileSync(join(dirname(entry), '../../bin/al2023.tar.br'));
    mkdirSync(LIBRARIES, { recursive: true });
    execFileSync('tar', ['x', '-C', LIBRARIES], { input: brotliDecompressSync(archive) });
  }
  return join(LIBRARIES, 'lib');
}
