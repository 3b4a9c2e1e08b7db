/** A climber in the ranking: as a line of the list, or on a step of the podium. */
import { Button, type Label, partsOf, type Ref, type Skeleton, tween } from '#engine';
import { RANK_ROW, type RankLine, RankRow } from '#game/common/cells';
import { shortName, showPlayerCard } from '#game/common/players';
import {
  Box,
  color,
  Figure,
  HStack,
  Icon,
  LevelTag,
  type Placed,
  Slab,
  showHero,
  Text,
  Title,
} from '#game/common/widgets';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { TowerPlace, TowerRankEntry } from '#game/data/records';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';

const WIDTH = 690;
const LAST_SHOWN_RANK = 1000;

const showFloor = (label: Label, layer: number) => i18nUtil.t(label, 'THRONE_TIPS8', { 1: layer });

export class TowerRankItem extends BaseItem<TowerRankEntry> {
  line!: RankLine;
  towerLab!: Label;

  override onData() {
    const { rank, h, n, p, g, layer } = this.data;
    this.node.name = `rank${rank}`;
    this.line.show({ rank, head: h, level: g, name: shortName(n), power: p });
    write(this.line.place.number, String(rank));
    showFloor(this.towerLab, layer);
    if (!this.isAppearing) return;
    Object.assign(this.node, { opacity: 0, scale: 0.6 });
    tween(this.node).to(0.05, { opacity: 255 }).to(0.05, { scale: 1.1 }).to(0.05, { scale: 1 }).start();
  }

  onClickItem() {
    playClickSound();
    showPlayerCard(this.data);
  }

  showOwn({ rank, h, n, p, layer }: TowerPlace) {
    this.line.show({ rank, head: h, name: shortName(n), power: p, isOwn: true });
    write(this.line.place.number, rank < 0 || rank > LAST_SHOWN_RANK ? '999+' : String(rank));
    showFloor(this.towerLab, layer);
  }
}

export class PodiumStep extends BaseItem<TowerRankEntry> {
  towerLab!: Label;
  figure!: Skeleton;
  nameLab!: Label;
  powerLab!: Label;
  lvLab!: Label;

  override onData() {
    const { h, n, p, g, t, layer } = this.data;
    // The player's picture may be a photograph, which cannot stand on the podium. Then the first hero of his troop
    // stands there.
    showHero(this.figure, Number(h) && getHeroInfoById(h) ? Number(h) : (t.find(Boolean) ?? 0));
    this.nameLab.string = shortName(n);
    this.powerLab.string = formatNum(p);
    this.lvLab.string = String(g);
    showFloor(this.towerLab, layer);
  }
}

/** With `own`, it is the player's line and takes no taps. */
export function ClimberRow({ own, ...at }: Placed & { own?: Ref<TowerRankItem> }) {
  const item = partsOf(TowerRankItem);
  return (
    <RankRow {...at} w={WIDTH} line={item.line}>
      <TowerRankItem ref={own} parts={item} />
      {!own && <Button click={[TowerRankItem, 'onClickItem']} />}
      <Icon icon="tower" x={WIDTH - 184} y={RANK_ROW.h / 2 - 3} size={44} />
      <Text name="floor" label={item.towerLab} x={WIDTH - 156} y={45} size={29} max={140} strong />
    </RankRow>
  );
}

const STEPS = [
  { x: 375, y: 496, w: 234, paint: color.yellow, size: 0.72 },
  { x: 138, y: 536, w: 214, paint: '#cfdce8', size: 0.66 },
  { x: 612, y: 544, w: 214, paint: '#e8a06a', size: 0.66 },
];

export function PodiumPlace({ rank, step }: { rank: number; step: Ref<PodiumStep> }) {
  const { x, y, w, paint, size } = STEPS[rank - 1];
  const own = partsOf(PodiumStep);
  return (
    <Box name={`place${rank}`} x={x - w / 2} y={y} w={w} h={300}>
      <PodiumStep ref={step} parts={own} />
      <Slab w={w} h={300} radius={14} paint={paint} cut={10} rim={6} width={6} />
      <Figure skeleton={own.figure} x={w / 2} y={4} scale={size} />
      {rank === 1 && <Icon icon="crown" x={34} y={-6} size={66} turn={-14} />}
      <Title string={String(rank)} x={32} y={42} size={46} />
      <LevelTag label={own.lvLab} x={w - 50} y={20} size={25} anchor="middle" />
      <Text name="name" label={own.nameLab} x={w / 2} y={90} size={27} max={w - 26} anchor="middle" strong />
      <Text name="floor" label={own.towerLab} x={w / 2} y={122} size={25} anchor="middle" strong />
      <HStack x={w / 2} y={153} gap={4}>
        <Icon icon="fist" size={30} />
        <Text label={own.powerLab} size={24} paint="#6b4034" strong />
      </HStack>
    </Box>
  );
}
