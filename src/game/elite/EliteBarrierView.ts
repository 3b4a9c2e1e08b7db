/** Shows an elite stage before the fight: its boss with his troop, and the condition for each star. */
import type { Label, Node, Skeleton } from '#engine';
import type { LineupRow } from '#game/common/cells';
import { landOf } from '#game/common/scenery/places';
import type { Scenery } from '#game/common/scenery/Scenery';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { EliteStageRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { showBoss } from './showBoss';
import { stageSummary } from './stageSummary';
import { conditionsMet, starsOf } from './stages';

type Previewed = EliteStageRow & { power: number };

declare module '#game/module/ViewType' {
  interface ViewData {
    EliteBarrierView: Previewed;
  }
}

/** Enemies from this id on are stronger copies of heroes. The hero's id is the enemy's without its last digit. */
const FIRST_COPY = 1000;

export class EliteBarrierView extends ClosableView<Previewed> {
  titleLab!: Label;
  land!: Scenery;
  boss!: Skeleton;
  lineup!: LineupRow;
  PowerLab!: Label;
  summary!: Node;

  onOpen() {
    const { id, baseMap, heroId, power } = this.data;
    write(this.titleLab, () => `${i18n.t('COMMON_CHALLENGE')}${id}`);
    this.land.place = landOf(baseMap);
    showBoss(this.boss, heroId[0]);
    this.lineup.show(heroId.flatMap((enemy, slot) => this.headOf(enemy, slot) ?? []));
    this.PowerLab.string = formatNum(power);
    this.summary.addChild(stageSummary(this.data));
  }

  onClickBattle() {
    playClickSound();
    const { fightCoin, vRemainCnt } = Data.CounterpartData;
    const { id } = this.data;
    if (fightCoin > 0) {
      const fight = { battleType: BATTLE_TYPE.ELITE, id, star: starsOf(id), condition: conditionsMet(id) };
      UIView._ins.showView(ViewType.EliteFightView, LayerType.uiLayer, fight);
      this.close();
    } else if (vRemainCnt > 0) UIView._ins.showView(ViewType.EliteCntGetView, LayerType.uiLayer);
    else Toast.show(i18n.t('HERO_BUFF_116'));
  }

  private headOf(id: number, slot: number) {
    const row = getHeroInfoById(id);
    if (!row) return undefined;
    const { quality, heroType, campsite } = row;
    const { teamGrade: level, heroStar, [`equipHero${slot + 1}` as const]: equip = [] } = this.data;
    const uuid = id >= FIRST_COPY ? Math.floor(id / 10) : id;
    return { uuid, quality, heroType, campsite, level, star: heroStar[slot], equip, isBoss: slot === 0 };
  }
}
