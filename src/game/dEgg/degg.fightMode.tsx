/** The fight against a festival's golem and his followers. */
import { easing, Node, ref, tween } from '#engine';
import { CAMP } from '#game/battle/rules/constants';
import { Golem } from '#game/common/festival/Golem';
import { landOf } from '#game/common/scenery/places';
import { At, BelowNotch, Icon, Page, Picture, Title, Top } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { GolemRow } from '#game/data/tables';
import { showDamageStatistics } from '#game/fight/ending/statistics';
import type { FightModeMaker } from '#game/fight/FightMode';
import { Plaque } from '#game/fight/hud/Plaque';
import type { Banner } from '#game/fight/hud/StartBanner';
import { checkOf, endReport } from '#game/fight/requests/endReport';
import { mainTroop } from '#game/fight/requests/mainTroop';
import { nameInFestival } from '#game/rules/golemSkin';
import { getDEggEnemyData } from '#game/rules/golems';
import { rewardsOfRow } from '#game/rules/rewards';
import { GOLEM_END } from './active/golemEnd';

export const fightMode: FightModeMaker<{ config: GolemRow }> = (_, { config }) => {
  // The stage as it was when the fight opened: the daily reset may change the record during the fight.
  const stage = Data.DEggData.id;
  const plaque = ref(Node);
  return {
    ...mainTroop(),
    battleType: BATTLE_TYPE.DEGG,

    hud: () => (
      <Top>
        <BelowNotch />
        <Plaque ref={plaque} text={config.describe} paint="#2f6fb6" />
      </Top>
    ),
    redraw({ isBegun }) {
      plaque.value.active = !isBegun;
    },
    banner: () => golemBanner(config.largeSnowman[0]),

    title: () => '',
    land: () => landOf(config.map),
    fetchEnemy: (done) => done(getDEggEnemyData(config, Data.heroCfg, Data.TeamData.level)),
    termsOf: (camp) => (camp === CAMP.OTHER ? { power: config.power } : undefined),

    showStatistics: showDamageStatistics,

    reportOf(fight) {
      const win = Boolean(fight.outcome?.win);
      return endReport(GOLEM_END, {
        win,
        body: `win=${win}&id=${Number(stage)}&check=${checkOf(fight)}`,
        lostAnswer: { rewards: rewardsOfRow(config) },
        offers: () => ({ sequel: 'none', offersRestart: false }),
      });
    },
  };
};

/** A sheet of ice slides in from the right, and the golem pops up on it. */
function golemBanner(id: number): Banner {
  const row = getHeroInfoById(id);
  const name = row && nameInFestival(row, Data.DEggData.theme);
  const golem = <Golem id={id} x={610} y={486} size={1.3} scale={0} flip />;
  const band = (
    <At name="golemBanner" x={750}>
      <Picture path="images/festival/iceBand" y={464} w={750} h={220} />
      {golem}
      <Icon icon="battle" x={78} y={544} size={104} />
      <Title text={name} x={400} y={543} size={60} max={500} />
    </At>
  );
  const content = <Page>{band}</Page>;
  tween(band).by(0.2, { x: -750 }, easing.quadOut).start();
  tween(golem).delay(0.2).to(0.3, { scale: 1 }, easing.backOut).delay(0.4).to(0.2, { scale: 0 }, easing.backIn).start();
  return { content, seconds: 1.1 };
}
