/** A hero of another player, for the page behind that player's card. */
import type { OtherHero } from '#game/data/records';
import type { Feature } from '../core/Feature';
import { refuse } from '../core/Refusal';
import { allHeroRecords, recordOfHero } from '../player/heroes';
import type { Player } from '../player/Player';
import { type Rival, rivalOf, teamsOf } from '../world/rivals';

const GONE = {
  en: 'This hero cannot be found.',
  zh: '找不到该英雄',
  tw: '找不到該英雄',
  id: 'Hero ini tidak ditemukan.',
};

export const handlers: Feature = {
  other_rank_detail({ player, form, world }): OtherHero {
    const [uid, heroId] = [form.int('oid'), form.int('hid')];
    const rival = rivalOf(uid);
    return rival ? rivalsHero(rival, heroId, player) : accountsHero(world.other(uid) ?? refuse(GONE), heroId);
  },
};

function accountsHero(other: Player, heroId: number): OtherHero {
  const owned = other.heroes.find(({ uuid }) => uuid === heroId) ?? refuse(GONE);
  const artifact = other.artifacts.owned.find(({ hero }) => hero === heroId) ?? {};
  return { hero: { ...recordOfHero(other)(owned), card: 0, dot: 0 }, artifact, level: other.level };
}

function rivalsHero(rival: Rival, heroId: number, viewer: Player): OtherHero {
  const isWanted = ({ uuid }: { uuid: number }) => uuid === heroId;
  const fielded = teamsOf(rival).flatMap(({ heroes }) => heroes);
  const { star, attrs, power, equip } = fielded.find(isWanted) ?? refuse(GONE);
  const plain = allHeroRecords(viewer).find(isWanted) ?? refuse(GONE);
  return { hero: { ...plain, star, attrs, power, equip, dot: 0 }, artifact: {}, level: rival.level };
}
