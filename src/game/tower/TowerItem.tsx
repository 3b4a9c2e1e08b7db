/** One floor with its guards and rewards. The next floor also has the button for the challenge. */
import { Component, type Label, type Node, partsOf, type Ref, refs, type Skeleton, type Sprite } from '#engine';
import { Prize, type PrizeRecord } from '#game/common/cells';
import { isTowerOpenToday } from '#game/common/towerTimes';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import {
  At,
  Box,
  type Candy,
  CandyButton,
  Cells,
  campColor,
  classPath,
  color,
  Disc,
  Drift,
  Figure,
  Icon,
  Layer,
  Picture,
  qualityColor,
  Slab,
  shade,
  showHero,
  Text,
  Title,
} from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { TowerFloorRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { RequestLock } from '#game/network/RequestLock';
import { challenge } from './challenge';
import { clearedFloors } from './towers';

export const FLOOR = { w: 650, h: 290 };
const SLOTS = 5;
const BOARD_Y = 193;
const CHALLENGE_X = 334;
/** Where the row of rewards begins. It ends before the button for the challenge. */
const REWARDS_X = 54;

export class TowerItem extends BaseItem<TowerFloorRow> {
  bgNode!: Sprite;
  lvLab!: Label;
  rwdContent!: BaseContent<PrizeRecord>;
  heroNodeArr: Guard[] = [];
  fightNode!: Candy;
  passNode!: Node;
  clouds!: Node;

  private readonly request = new RequestLock({ opensPage: true });

  override onData() {
    const { layerNum, heroId, teamGrade, rewardType, rewardNum } = this.data;
    const tower = Data.TowerCurSel;
    const ahead = layerNum - clearedFloors(tower) - 1;
    const isCleared = ahead < 0;
    this.node.name = `floor${layerNum}`;
    i18nUtil.t(this.lvLab, 'THRONE_TIPS1', { 1: layerNum });
    this.bgNode.path = `images/tower/storey-${tower + 1}-${ahead > 0 ? 'dim' : 'lit'}`;
    this.heroNodeArr.forEach((guard, slot) => {
      guard.show(isCleared ? 0 : (heroId[slot] ?? 0), ahead === 0 ? teamGrade : undefined);
    });
    const state = isCleared ? 'taken' : 'ahead';
    this.rwdContent.setData(rewardDataToList(rewardType, rewardNum).map((goods) => ({ ...goods, state })));
    this.passNode.active = isCleared;
    this.clouds.active = ahead > 0;
    this.fightNode.node.active = ahead === 0;
    this.fightNode.paint = isTowerOpenToday(tower) ? 'yellow' : 'grey';
  }

  onClickFight() {
    if (this.request.locked) return;
    playClickSound();
    challenge(Data.TowerCurSel, this.request);
  }
}

/** One of the guards. Only on the next floor is his badge shown, with his class and level in the colour of his camp. */
class Guard extends Component {
  spine!: Skeleton;
  footing!: Node;
  badge!: Node;
  camp!: Node;
  occu!: Sprite;
  lv!: Label;

  show(heroId: number, level?: number) {
    const hero = heroId ? getHeroInfoById(heroId) : undefined;
    this.node.active = Boolean(hero);
    if (!hero) return;
    showHero(this.spine, heroId);
    this.spine.timeScale = 1.5;
    this.footing.color = qualityColor[hero.quality];
    this.badge.active = level !== undefined;
    this.camp.color = shade(campColor[hero.campsite], 0.42);
    this.occu.path = classPath(hero.heroType);
    i18nUtil.t(this.lv, 'COMMON_LV', { 1: level ?? 0 });
  }
}

export function FloorRow() {
  const parts = partsOf(TowerItem);
  const heroNodeArr = refs(Guard, SLOTS);
  const passNode = (
    <At name="cleared">
      <Picture path="images/tower/bunting" x={78} y={56} w={496} h={34} />
      <At x={FLOOR.w / 2} y={130} turn={-3}>
        <Slab x={-136} y={-31} w={272} h={62} radius={28} paint={color.green} cutY={8} rim={4} />
        <Slab x={-121} y={-26} w={46} h={46} paint={color.white} />
        <Icon icon="check" x={-97} y={-4} size={42} />
        <Title text="BARRIER_COMPLETE" x={32} y={-3} size={27} max={186} />
      </At>
    </At>
  );
  const clouds = (
    <Picture name="clouds" path="images/tower/cloudBank" x={-36} y={116} w={730} h={124}>
      <Drift />
    </Picture>
  );
  return (
    <Box {...FLOOR}>
      <TowerItem parts={parts} heroNodeArr={heroNodeArr} passNode={passNode} clouds={clouds} />
      <Picture sprite={parts.bgNode} x={-12} y={-3} w={674} h={293} />
      {heroNodeArr.map((guard, slot) => (
        <GuardPart guard={guard} x={106 + slot * 109.5} />
      ))}
      {[passNode, clouds]}
      <Cells
        cells={parts.rwdContent}
        item={<Prize size={66} />}
        x={REWARDS_X}
        y={244}
        gap={5}
        max={CHALLENGE_X - REWARDS_X}
        anchor="start"
      />
      <CandyButton
        name="challenge"
        candy={parts.fightNode}
        x={CHALLENGE_X}
        y={205}
        size={[262, 80]}
        text="COMMON_CHALLENGE"
        click={[TowerItem, 'onClickFight']}
        main
      />
      <Title name="number" label={parts.lvLab} x={FLOOR.w / 2} y={18} size={26} />
    </Box>
  );
}

function GuardPart({ guard, x }: { guard: Ref<Guard>; x: number }) {
  const own = partsOf(Guard);
  const camp = <Layer paint={color.white} radius={14} />;
  const badge = (
    <At name="badge">
      <Box x={-47} y={47} w={94} h={30}>
        {camp}
        <Layer paint={color.ink} radius={14} line={4} />
      </Box>
      <Icon sprite={own.occu} x={-34} y={61} size={34} />
      <Text label={own.lv} x={14} y={61} size={20} max={58} paint={color.white} anchor="middle" strong />
    </At>
  );
  return (
    <At name="guard" x={x}>
      <Guard ref={guard} parts={own} badge={badge} camp={camp} />
      <Disc y={BOARD_Y} r={42} ry={10} paint={color.ink} />
      <Disc ref={own.footing} y={BOARD_Y} r={38} ry={6.5} paint={color.white} />
      <Figure skeleton={own.spine} y={BOARD_Y - 1} scale={0.35} animation="idle_slow" flip />
      {badge}
    </At>
  );
}
