/** The game has its own copy of the palette. If art imported it, every new colour would repack all art. */
import { expect, test } from 'vitest';
import * as game from '#game/common/widgets/palette';
import * as art from './style';

test('packed art and what the game draws at run time use the same colours and tones', () => {
  const { brown, ...shared } = art.color;
  expect(game.color).toMatchObject({ ...shared, muted: brown });
  expect([game.qualityColor.slice(1), game.campColor.slice(1)]).toEqual([art.quality.slice(1), art.camp.slice(1)]);
  for (const paint of Object.values(shared)) {
    expect([game.shade(paint), game.light(paint)]).toEqual([art.shade(paint), art.light(paint)]);
  }
});
