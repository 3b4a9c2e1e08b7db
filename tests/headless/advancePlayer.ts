/** Raises everything that a row in a list may count by the same number, which brings the row to its goal. */
import { CHAPTERS, SECTIONS_PER_CHAPTER } from '#config/chapters';
import { ELITE_STAGES } from '#config/elite';
import { Track } from '#game/data/tables';
import { clearUpTo } from '#server/player/campaign';
import { DEEDS } from '#server/player/deeds';
import type { Player } from '#server/player/Player';

/** A row that lacks more than this does not count levels, chapters, floors or stars. */
const MOST_STEPS = 10;
const MANY_STARS = 12;

export function advancePlayer(player: Player, count: number) {
  for (const deed of DEEDS) player.deeds[deed] = (player.deeds[deed] ?? 0) + count;
  const { grandPower } = player.races;
  if (grandPower) grandPower.score += count;
  if (count >= MOST_STEPS) return;
  player.level += count;
  player.tower.cleared[0] += count;
  clearChapters(player, count);
  earnEliteStars(player, count);
  const weakest = player.heroes.toSorted((a, b) => a.star - b.star);
  for (const hero of weakest.slice(0, count)) hero.star = MANY_STARS;
}

function clearChapters(player: Player, count: number) {
  const { map, next, full } = player.barrier;
  const cleared = map - Number(!next && !full);
  if (!full)
    clearUpTo(player, {
      track: Track.Normal,
      map: Math.min(cleared + count, CHAPTERS.length),
      largeLevel: SECTIONS_PER_CHAPTER,
    });
}

function earnEliteStars({ elite }: Player, count: number) {
  let left = count;
  for (const [index, { threeStarsCondition }] of ELITE_STAGES.entries()) {
    const met = elite.met[index + 1] ?? [];
    const more = threeStarsCondition.filter((condition) => !met.includes(condition)).slice(0, left);
    left -= more.length;
    if (more.length > 0) elite.met[index + 1] = [...met, ...more];
  }
}
