/** What the cave's screens have in common: treasures, names, times and rates. */
import { Component, Label, Mask, partsOf, type Ref, type Sprite, tween } from '#engine';
import { At, Box, color, Flat, Picture, type Placed, Pulse, Title } from '#game/common/widgets';
import { getMineTypeCfgById } from '#game/data/lookups/modes';
import type { MineTypeRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { caveGoods } from '#game/rules/cave';
import { INSIDE, TREASURE } from './layouts';

/** The colours of the names, by quality from 1. Purple is light, or it could not be read on a violet sign. */
const QUALITY_COLOR = ['#00c6f8', '#e58bf7', '#e6861f'];
const DOTS = ['·', '··', '···', ''];

const UNKNOWN_TYPE: MineTypeRow = {
  id: 0,
  des: 'MINING_TIPS43',
  caveQuality: 1,
  resourcesType: 1,
  gatherTime: 0,
  hourYield: 0,
  displayEnergy: 0,
  baseMap: 1,
};

/** A type that the tables lack is shown as a plain cave. */
export const caveTypeOf = ({ type }: { type: number }) => getMineTypeCfgById(type) ?? UNKNOWN_TYPE;

export const qualityPaint = ({ caveQuality }: MineTypeRow) => QUALITY_COLOR[caveQuality - 1] ?? color.white;
export const treasureName = (type: MineTypeRow) => `${caveGoods(type)}${type.caveQuality}`;
export const treasurePath = (name: string) => `images/mine/${name}`;

function getHourMinute(seconds: number) {
  return { hour: Math.floor(seconds / 3600), minute: Math.floor((seconds % 3600) / 60) };
}

export function showTime(label: Label, seconds: number) {
  const { hour, minute } = getHourMinute(Math.max(0, seconds));
  i18nUtil.t(label, 'MINING_TIPS28', { 1: hour, 2: minute });
}

export function showRate(label: Label, perMinute: number) {
  i18nUtil.t(label, 'MINING_TIPS29', { 1: (Math.round(6000 * perMinute) / 100).toFixed(1) });
}

export function showDuration(label: Label, { gatherTime }: MineTypeRow) {
  i18nUtil.t(label, 'MINING_TIPS23', { 1: gatherTime / 60 });
}

/** Moves a node up and down by 5. */
export class Bobbing extends Component {
  /** The time of one movement, up or down. */
  seconds = 0.5;

  override onLoad() {
    const { y } = this.node;
    tween(this.node)
      .to(this.seconds, { y: y + 5 })
      .to(this.seconds, { y: y - 5 })
      .repeatForever()
      .start();
  }
}

/** Shows running dots in the label of its node. */
export class RunningDots extends Component {
  #step = 0;

  override onEnable() {
    this.#step = 0;
    this.advance();
    this.schedule(this.advance, 0.5);
  }

  private advance() {
    const label = this.getComponent(Label);
    if (label) label.string = DOTS[this.#step++ % DOTS.length];
  }
}

/** A treasure, with its foot at x, y. */
export const Treasure = ({ sprite, ...at }: Placed & { sprite: Ref<Sprite> }) => (
  <At {...at}>
    <At>
      <Pulse swell={1.035} seconds={2.2} />
      <Picture sprite={sprite} x={-TREASURE.w / 2} y={-TREASURE.foot} w={TREASURE.w} h={TREASURE.h} />
    </At>
  </At>
);

/** The inside of a cave with its treasure, and its name in the colour of its quality. */
export class CaveScene extends Component {
  inside!: Sprite;
  treasure!: Sprite;
  titleLab!: Label;

  show(type: MineTypeRow) {
    this.inside.path = `images/mine/inside-${caveGoods(type)}`;
    this.treasure.path = treasurePath(treasureName(type));
    this.titleLab.color = qualityPaint(type);
    i18nUtil.t(this.titleLab, type.des);
  }
}

/** A look into a cave, for a dialog. The children lie in front of it. */
export function CaveWindow({ scene, children, ...box }: Placed & { w: number; h: number; scene: Ref<CaveScene> }) {
  const own = partsOf(CaveScene);
  const { w, h } = box;
  const scale = w / INSIDE.w;
  const floor = h - 18;
  return (
    <Box {...box}>
      <Box w={w} h={h}>
        <Mask radius={28} />
        <Picture sprite={own.inside} y={floor - INSIDE.floor * scale} w={w} h={INSIDE.h * scale} />
        <Treasure sprite={own.treasure} x={w * 0.76} y={floor} scale={h / 250} />
      </Box>
      <Flat w={w} h={h} radius={28} line={5} />
      {children}
      <Title name="caveName" label={own.titleLab} x={26} y={48} size={38} anchor="start" max={400} />
      <CaveScene ref={scene} parts={own} />
    </Box>
  );
}
