import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { type EndpointKey, endpoints } from '#game/network/endpoints';
import { features, openFeatures } from '.';

/** Endpoints that the server itself answers, not a feature: the login. */
const CORE: EndpointKey[] = ['user_login'];

test('every endpoint that the client calls has its handler', () => {
  const handled = [...features, ...openFeatures].flatMap((handlers) => Object.keys(handlers) as EndpointKey[]);
  const answered = new Set([...CORE, ...handled].map(pathOf));
  const called = readdirSync('src/game', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test|endpoints)\.tsx?$/.test(file))
    .flatMap((file) => readFileSync(`src/game/${file}`, 'utf8').match(/\w+/g) ?? [])
    .filter((word): word is EndpointKey => Object.hasOwn(endpoints, word));

  expect(called).toContain('hero_new_levelUp');
  expect(called.filter((key) => !answered.has(pathOf(key)))).toEqual([]);
});

const pathOf = (key: EndpointKey) => endpoints[key];
