/** The fight for a tower's current floor. */
import { Label } from '#engine';
import { landOf } from '#game/common/scenery/places';
import { BelowNotch, Note, Top } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { ENEMY } from '#game/data/recordShapes';
import type { Enemy } from '#game/data/records';
import type { FightModeMaker, Sequel } from '#game/fight/FightMode';
import { Plaque } from '#game/fight/hud/Plaque';
import { checkOf, endReport } from '#game/fight/requests/endReport';
import { mainTroop } from '#game/fight/requests/mainTroop';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { rewardsOfRow } from '#game/rules/rewards';
import FLOOR_END from './floor.end';
import {
  blessingOf,
  blessingWords,
  currentFloor,
  floorsOf,
  isFull,
  MAIN_TOWER,
  numbered,
  TOWERS,
  typeField,
} from './towers';

export interface TowerFightData {
  curSel: number;
  layerNum: number;
  enemyData: Enemy;
}

export const fightMode: FightModeMaker<TowerFightData> = (screen, { curSel: tower, layerNum, enemyData }) => {
  const troop = mainTroop();
  const sign = floorSign(tower);
  let floor = layerNum;
  let shown = { floor, enemy: enemyData };
  return {
    ...troop,
    battleType: BATTLE_TYPE.TOWER,
    ownScreen: ViewType.TowerView,
    hud: () => sign.node,
    title: () => '',
    rules: () => ({ modeBonuses: tower === MAIN_TOWER ? [] : [blessingOf(tower)] }),

    redraw({ isBegun }) {
      sign.node.active = !isBegun;
    },

    prepare(start) {
      troop.prepare(start);
      floor = currentFloor(tower);
      sign.show(floor);
    },

    land() {
      const map = floorsOf(tower).at(0)?.mapName;
      return map ? landOf(map) : 'tower';
    },

    fetchEnemy(done, failed) {
      if (floor === shown.floor) return done(shown.enemy);
      const onEnemy = (enemy: Enemy) => {
        shown = { floor, enemy };
        done(enemy);
      };
      Http._ins.postReq(ServerMsg.tower_fight_show, typeField(tower), expecting(ENEMY, onEnemy), failed);
    },

    postStart(fight, done, failed) {
      const onPaid = (answer: unknown) => {
        updateData(answer);
        done();
      };
      // A player who has left meanwhile pays nothing.
      const pay = () =>
        screen.isOpen && Http._ins.postReq(ServerMsg.tower_fight_start, typeField(tower), onPaid, failed);
      troop.postStart(fight, pay, failed);
    },

    reportOf(fight) {
      const win = Boolean(fight.outcome?.win);
      const row = floorsOf(tower).at(floor - 1);
      return endReport(FLOOR_END, {
        win,
        body: `win=${win}&${typeField(tower)}&id=${floor}&check=${checkOf(fight)}`,
        lostAnswer: { rewards: row && rewardsOfRow(row) },
        offers: () => ({
          sequel: sequel(tower),
          offersRestart: Data.barrierData.id > Data.constConfig.continuityBattle,
        }),
      });
    },
  };
};

function sequel(tower: number): Sequel {
  if (isFull(tower)) return 'none';
  return Data.barrierData.id > Data.constConfig.automaticBattle ? 'byItself' : 'byButton';
}

/** The plate with tower and floor, and for a side tower also its blessing. */
function floorSign(tower: number) {
  const plaque = <Plaque paint="#5a3a8c" lines={2} rich />;
  const node = (
    <Top>
      <BelowNotch />
      {plaque}
      {tower !== MAIN_TOWER && (
        <Note
          name="blessing"
          text="COMMON_NULL"
          values={{ 1: () => i18n.t('THRONE_TIPS14', numbered(blessingWords(tower))) }}
          x={375}
          y={364}
          size={25}
          rich
        />
      )}
    </Top>
  );
  const [label] = plaque.getComponentsInChildren(Label);
  const show = (floor: number) => {
    const words = () => `${i18n.t(TOWERS[tower].name)}\n<color=#ffd75e>${i18n.t('THRONE_TIPS8', { 1: floor })}</color>`;
    i18nUtil.t(label, 'COMMON_NULL', { 1: words });
  };
  return { node, show };
}
