/** A player's line in the ranking of a race, with the chest that this place gets. */
import { Button, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type RankLine, RankRow } from '#game/common/cells';
import { isOwnId, shortName, showPlayerCard } from '#game/common/players';
import { Icon, iconPath, type Placed, Tappable, Text } from '#game/common/widgets';
import { getBarrierCfgById } from '#game/data/lookups/campaign';
import { getGrandPowerRanks, getGrandThroneRanks, getGrandThroughRank } from '#game/data/lookups/events';
import type { RankedPlayer } from '#game/data/records';
import type { RaceName } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { playAppear } from '#game/module/list/appear';

export interface Racer extends RankedPlayer {
  _type: RaceName;
}

const CHESTS = ['chestLegend', 'chestEpic', 'chestRare'];

const RACES = {
  grandThrough: {
    prizeOf: getGrandThroughRank,
    wording(stageId: number) {
      const stage = getBarrierCfgById(stageId);
      return stage ? `${stage.map}-${stage.largeLevel}` : i18n.t('HERO_ZCZ_144_7');
    },
  },
  grandPower: { prizeOf: getGrandPowerRanks, wording: formatNum },
  grandThrone: {
    prizeOf: getGrandThroneRanks,
    wording: (floors: number) => i18n.t('THRONE_TIPS8', { 1: formatNum(floors) }),
  },
};

export class NewZoneRankRwdItem extends BaseItem<Racer> {
  line!: RankLine;
  chest!: Sprite;
  score!: Label;
  powerIcon!: Node;

  onData() {
    const { rank, u, h, n, g, zone, score, _type } = this.data;
    this.line.show({ rank, head: h, level: g, name: shortName(n), server: zone, isOwn: isOwnId(u) });
    this.chest.path = iconPath(CHESTS[rank - 1] ?? 'chestWood');
    this.powerIcon.active = _type === 'grandPower';
    write(this.score, () => RACES[_type].wording(score));
    playAppear(this);
  }

  onClickItem() {
    if (isOwnId(this.data.u)) return;
    playClickSound();
    showPlayerCard(this.data);
  }

  onClickBtnRwd() {
    playClickSound();
    const row = RACES[this.data._type].prizeOf(this.data.rank);
    if (!row) return;
    const { rewardType, rewardNum } = row;
    const worldPos = this.chest.node.toWorld();
    EventCenter.dispatchEvent(EventConst.CORPS_CLICK_HELP_BOX_TIP, { worldPos, rewardType, rewardNum });
  }
}

/** A row for the list of a race; with `item`, a single one outside the list. */
export function RacerRow({ w, item, ...at }: Placed & { w: number; item?: Ref<NewZoneRankRwdItem> }) {
  const parts = partsOf(NewZoneRankRwdItem);
  return (
    <RankRow {...at} w={w} line={parts.line} room={170}>
      <NewZoneRankRwdItem ref={item} parts={parts} />
      <Button click={[NewZoneRankRwdItem, 'onClickItem']} />
      <Icon ref={parts.powerIcon} icon="fist" x={w - 236} y={45} size={36} />
      <Text name="score" label={parts.score} x={w - 214} y={45} size={28} max={110} strong />
      <Tappable name="chest" x={w - 102} y={2} w={88} h={88} click={[NewZoneRankRwdItem, 'onClickBtnRwd']}>
        <Icon sprite={parts.chest} x={44} y={40} size={80} />
      </Tappable>
    </RankRow>
  );
}
