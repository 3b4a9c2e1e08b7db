/** Adds the two manifests to an app's build that its hot update compares with the server's. */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { loadEnv, type Plugin } from 'vite';
import { assetsIn } from '../../server/service/versionFiles.ts';

const EDITIONS = ['tw', 'ttapp', 'oneapp'];

export function appManifests(): Plugin {
  let env: Record<string, string>;
  return {
    name: 'app-manifests',
    apply: ({ envDir = process.cwd() }, { command, mode }) =>
      command === 'build' && EDITIONS.includes(loadEnv(mode, envDir).VITE_EDITION),
    configResolved(resolved) {
      env = resolved.env;
    },
    writeBundle({ dir = '' }) {
      writeManifests(dir, { version: env.VITE_APP_VERSION || '3.0.6', packageUrl: env.VITE_UPDATE_PATH });
    },
  };
}

export function writeManifests(folder: string, head: { version: string; packageUrl?: string }) {
  writeFileSync(join(folder, 'version.manifest'), JSON.stringify(head));
  writeFileSync(join(folder, 'project.manifest'), JSON.stringify({ ...head, assets: assetsIn(folder) }));
}
