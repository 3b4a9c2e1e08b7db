/** The fight of the main troop against the opponent on offer. Its ticket is taken at the start. */
import { CAMP, type Camp } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import { Bottom, Flat } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { updateData } from '#game/data/merge';
import type { ArenaOffer, Enemy } from '#game/data/records';
import type { FightModeMaker } from '#game/fight/FightMode';
import { checkOf, endReport } from '#game/fight/requests/endReport';
import { mainTroop, postMainTroop } from '#game/fight/requests/mainTroop';
import { fightingHeroes } from '#game/fight/troop/heroOrder';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { ArenaResultPage } from './ArenaResultPage';
import { ARENA_END } from './arenaEnd';

/** `lift` brings the sand under the fighters' feet; `color` fills the gap below it. */
const SAND = { lift: 262, color: '#f8e3b4' };

export const fightMode: FightModeMaker<{ enemyData: Enemy & Pick<ArenaOffer, 'match'> }> = (screen, { enemyData }) => {
  const troop = mainTroop();
  const match = enemyData.match === undefined ? '' : (`match=${enemyData.match}` as const);
  return {
    ...troop,
    battleType: BATTLE_TYPE.ARENA,
    board: { showsClockEarly: true },

    title: () => '',
    land: () => 'arena',
    landLift: SAND.lift,
    backdrop: () => (
      <Bottom>
        <Flat y={1080} w={750} h={260} radius={0} paint={SAND.color} />
      </Bottom>
    ),
    fetchEnemy: (done) => done(enemyData),
    rules: () => ({ winsUnopposed: true }),

    postStart(_fight, done, failed) {
      const onPaid = (answer: unknown) => {
        updateData(answer);
        done();
      };
      // A player who has left meanwhile pays nothing.
      const pay = () => screen.isOpen && Http._ins.postReq(ServerMsg.arena_fight_cost, match, onPaid, failed);
      postMainTroop(troop.teams, { url: ServerMsg.hero_update_troop }, pay, failed);
    },

    reportOf(fight) {
      const win = Boolean(fight.outcome?.win);
      const [bld, ebd] = [CAMP.MINE, CAMP.OTHER].map((camp) => survivors(fight, camp));
      const opponent = match && (`&${match}` as const);
      const heroIds = fightingHeroes(fight).map(({ uuid }) => uuid);
      return endReport(ARENA_END, {
        win,
        body: `win=${win}&bld=${bld}&ebd=${ebd}&check=${checkOf(fight)}${opponent}`,
        offers: (verdict, scores) => ({
          page: (buttons) => (
            <ArenaResultPage {...verdict} scores={scores} heroIds={heroIds} buttons={buttons} enemy={enemyData} />
          ),
        }),
      });
    },
  };
};

/** JSON of each hero's id to 1 if it still stands, else 0. */
function survivors(fight: Fight, camp: Camp) {
  const stands = (id: number) => fight.campOf(camp).some(({ heroId }) => heroId === id);
  const ids = fight.side(camp).troop.filter(Boolean);
  return JSON.stringify(Object.fromEntries(ids.map((id) => [id, Number(stands(id))])));
}
