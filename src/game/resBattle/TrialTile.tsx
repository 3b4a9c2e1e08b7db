/** One trial on the hub: its prize and its price, or why it is shut. */
import { Component, type Label, Mask, type Node, partsOf, type Ref, type Skeleton } from '#engine';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import {
  At,
  Box,
  type Candy,
  CandyButton,
  type Click,
  Figure,
  Flat,
  Icon,
  Picture,
  type Placed,
  Plate,
  showHero,
  Tappable,
  Text,
  Title,
} from '#game/common/widgets';
import { getBarrierCfgById } from '#game/data/lookups/campaign';
import { anyHero } from '#game/data/lookups/heroes';
import type { Trial } from '#game/data/tables/trials';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { numToweekHan } from '#game/i18n/timeFormat';
import { TRIAL_LOOKS } from './looks';
import { type TryPrice, TryPricePart } from './TryPrice';
import { freeTriesLeft, getActiveIsUnlock, getActiveSwitchConfig, getCurBarrierCfg, isAvailable } from './trials';

export const TILE = { w: 702, h: 254 };
const WINDOW = { x: 4, y: 4, w: TILE.w - 8, h: TILE.h - 18 };

export class TrialTile extends Component {
  trial!: Trial;
  looks!: Node;
  keeper!: Skeleton;
  rwd!: CommonRewardItem;
  lock!: Node;
  lockLab!: Label;
  unlock!: Node;
  price!: TryPrice;
  button!: Candy;
  red!: Node;

  redraw() {
    const { trial } = this;
    const row = getCurBarrierCfg(trial);
    const isOpen = isAvailable(trial);
    const isFree = freeTriesLeft(trial) > 0;
    this.rwd.node.active = row !== undefined;
    if (row) this.rwd.data = { icon: row.type[0], num: 0 };
    showHero(this.keeper, row ? (row.heroId[0] ?? anyHero(trial)) : 0);
    this.looks.grey = this.lock.active = !isOpen;
    this.unlock.active = isOpen;
    this.red.active = isOpen && isFree;
    this.button.paint = isFree ? 'yellow' : 'blue';
    if (isOpen) this.price.show(trial);
    else i18nUtil.t(this.lockLab, 'COMMON_NULL', { 1: () => whyShut(trial) });
  }
}

function whyShut(trial: Trial) {
  const { hide, unlockCondition, openTime } = getActiveSwitchConfig(trial);
  if (hide === 1) return i18n.t('HERO_BUFF_360');
  const stage = getBarrierCfgById(unlockCondition);
  if (!getActiveIsUnlock(trial)) return i18n.t('UNLOCK_TIP', { 1: stage?.map ?? '', 2: stage?.largeLevel ?? '' });
  const [first, second, third, fourth] = [0, 1, 2, 3].map((index) => numToweekHan(openTime[index]));
  return i18n.t('HD_SJ8', { 1: first, 2: second, 3: third, 4: fourth });
}

export function TrialTilePart({
  trial,
  tile,
  click,
  ...at
}: Placed & { trial: Trial; tile: Ref<TrialTile>; click: Click }) {
  const own = partsOf(TrialTile);
  return (
    <Tappable name={`trial${trial}`} {...at} {...TILE} click={click} dot={own.red}>
      <TrialTile ref={tile} parts={own} trial={trial} />
      <At ref={own.looks}>
        <Flat {...TILE} radius={38} paint="#c58a4e" />
        <Box {...WINDOW}>
          <Mask radius={34} />
          <Picture path={`images/resBattle/tile-${trial}`} {...TILE} />
        </Box>
        <Flat {...WINDOW} radius={34} line={4} />
        <Flat {...TILE} radius={38} line={6} />
        <Figure skeleton={own.keeper} x={566} y={162} scale={0.5} shadow={62} flip />
        <Goods item={own.rwd} x={28} y={82} size={96} preview={false} />
      </At>
      <Title text={TRIAL_LOOKS[trial].title} x={28} y={50} size={42} max={360} anchor="start" />
      <At name="lock" ref={own.lock}>
        <Icon icon="lock" x={566} y={94} size={92} />
        <Plate x={20} y={210} h={46} padding={20} anchor="start">
          <Text name="why" label={own.lockLab} anchor="middle" size={25} paint="#f0e6ff" max={620} strong />
        </Plate>
      </At>
      <At ref={own.unlock}>
        <TryPricePart price={own.price} x={142} y={136} anchor="start" paints={{ free: '#c9f79a', cost: '#fff3d6' }} />
        <CandyButton
          name="challenge"
          candy={own.button}
          x={454}
          y={164}
          size={[230, 70]}
          text="COMMON_CHALLENGE"
          click={click}
        />
      </At>
    </Tappable>
  );
}
