import { join } from 'node:path';
import { resolveConfig } from 'vite';
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.unstubAllEnvs();
});

test("an app's build gets the manifests without which it finds no update, and a web page's build none", async () => {
  const getsManifests = async (edition: string) => {
    vi.stubEnv('VITE_EDITION', edition);
    const configFile = join(import.meta.dirname, '../../vite.config.ts');
    const { plugins } = await resolveConfig({ configFile, envDir: false, logLevel: 'error' }, 'build');
    return plugins.some(({ name }) => name === 'app-manifests');
  };
  expect([await getsManifests('tw'), await getsManifests('')]).toEqual([true, false]);
});
