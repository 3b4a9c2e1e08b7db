/** Makes the running headless game one edition, on a fake host with the given services. */
import { onTestFinished } from 'vitest';
import { editionFlags, Global } from '#game/data/Global';
import type { Edition } from '#game/data/settings';
import type { PlatformAdapter } from '#game/platform/adapter';
import { FakePlatform } from '#game/platform/FakePlatform';
import { platform, usePlatform } from '#game/platform/Platform';

export function asEdition(edition: Edition, host: Partial<PlatformAdapter> = {}) {
  const before = platform;
  onTestFinished(() => void usePlatform(before));
  Object.assign(Global, editionFlags(edition));
  return usePlatform(Object.assign(new FakePlatform(), host));
}
