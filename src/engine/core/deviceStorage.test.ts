import { afterEach, expect, it, vi } from 'vitest';
import { deviceStorage } from './deviceStorage';
import { memoryStorage } from './storage';

afterEach(() => {
  vi.unstubAllGlobals();
});

const refuse = () => {
  throw new Error('No room, or no right');
};

it.each([
  ['full', { ...memoryStorage(), getItem: (key: string) => (key === 'language' ? 'id' : null), setItem: refuse }, 'id'],
  ['closed to the page', { getItem: refuse, setItem: refuse, removeItem: refuse }, null],
  ['missing', null, null],
])('a storage that is %s keeps what it has, and options last until the page closes', (_, localStorage, language) => {
  vi.stubGlobal('localStorage', localStorage);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const storage = deviceStorage();
  expect(storage.getItem('language')).toBe(language);
  storage.setItem('music', '0');
  expect(storage.getItem('music')).toBe('0');
  storage.removeItem('music');
  expect(storage.getItem('music')).toBeNull();
});
