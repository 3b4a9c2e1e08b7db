/** The artifact in the portal with its level and values, as they are and as the picked materials would make them. */
import { Component, Label, Node, partsOf, type Ref, refs, Sprite } from '#engine';
import { ArrowRight } from '#game/common/triumph/ChangeRow';
import { EFFECT, playEffect } from '#game/common/triumph/celebration';
import { getArtifactBg, getArtifactIcon, getArtifactNameColor } from '#game/common/utils/assetPaths';
import {
  At,
  Bar,
  type BarLook,
  Box,
  CELL,
  color,
  Flat,
  Frame,
  HStack,
  Icon,
  LevelTag,
  Row,
  Text,
  Title,
} from '#game/common/widgets';
import { getArtifactInfoById } from '#game/data/lookups/artifacts';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { MaskProgress } from '#game/module/MaskProgress';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { attributeMark, attributeName, attributeText } from '../attributes/attributeText';
import { flash, nameBandPath, Shine, swell, WideNameBand } from '../flourishes';
import type { Feeding } from './Feeding';

const ROWS = 3;
const SIZE = 146;
const ROW_WIDTH = 702;
/** The right end of a value in its row: alone, or beside the value of the next level. */
const VALUE_END = { alone: 678, beside: 446 };
const BAR = { x: 165, y: 434, w: 420, h: 40 };

export class Growth extends Component {
  band!: Sprite;
  nameLab!: Label;
  cell!: Node;
  frame!: Sprite;
  picture!: Sprite;
  levelLab!: Label;
  nextLevelLab!: Label;
  bar!: MaskProgress;
  barLook!: BarLook;
  /** Shows as full under the bar once the materials reach a level; the bar itself then shows the next one. */
  paleBar!: Node;
  expLab!: Label;
  rows: Node[] = [];
  marks: Sprite[] = [];
  names: Label[] = [];
  values: Label[] = [];
  nexts: Label[] = [];
  /** The parts that show only while the materials reach a level. */
  ifRising: Node[] = [];
  shines: Node[] = [];

  show(feeding: Feeding) {
    const { target, steps, outcome } = feeding;
    const row = getArtifactInfoById(target.artifactId);
    if (!row) return;
    this.band.path = nameBandPath(row.quality + 1);
    this.nameLab.color = getArtifactNameColor(row.quality);
    i18nUtil.t(this.nameLab, row.name);
    this.frame.path = getArtifactBg(row.quality);
    this.picture.path = getArtifactIcon(row.artifactType);
    this.levelLab.string = `+${target.level}`;
    this.nextLevelLab.string = `+${outcome.level}`;
    const rises = outcome.level > target.level;
    for (const node of this.ifRising) node.active = rises;
    const end = rises ? VALUE_END.beside : VALUE_END.alone;
    for (const { node } of this.values) node.x = end - ROW_WIDTH / 2;
    this.showBar(feeding);

    const main = { [row.addAttributes[0]]: row.addAttributesNum[0] };
    const attributes = [main, ...target.randAttrs].flatMap((one) => Object.entries(one));
    for (const [i, line] of this.rows.entries()) line.active = i < attributes.length;
    for (const [i, [type, base]] of attributes.slice(0, ROWS).entries()) {
      const valueAt = (level: number) => attributeText({ type, num: base * (1 + steps[level].attributeBonus) });
      this.marks[i].path = attributeMark(type);
      write(this.names[i], () => attributeName(type));
      write(this.values[i], () => valueAt(target.level));
      write(this.nexts[i], () => valueAt(outcome.level));
    }
  }

  celebrate() {
    SoundManager._ins.playEffect(SoundType.hero_lv_up);
    playEffect(this.cell, EFFECT.stars, { y: 0, scale: 1 });
    swell(this.cell, { rise: 0.17 });
    for (const shine of this.shines) flash(shine);
    for (const { node } of this.values) swell(node, { fall: 0.1 });
  }

  private showBar({ target, outcome, progress: [has, needs], isAtTop }: Feeding) {
    const rises = outcome.level > target.level;
    const goesOn = rises && has < needs && !outcome.isTop;
    write(this.expLab, () => (isAtTop ? i18n.t('COMMON_LV_MAX') : `${has}/${needs}`));
    this.bar.Progress = outcome.isTop ? 1 : has / needs;
    this.barLook.paint = rises ? 'green' : 'yellow';
    this.paleBar.active = goesOn;
  }
}

/** Placed in the page's coordinates; `sheet` is the upper edge of the sheet with the rows. */
export function GrowthPart({ growth, sheet }: { growth: Ref<Growth>; sheet: number }) {
  const marks = refs(Sprite, ROWS);
  const own = partsOf(Growth);
  const [names, values, nexts] = [refs(Label, ROWS), refs(Label, ROWS), refs(Label, ROWS)];
  const [rows, ifRising, shines] = [refs(Node, ROWS), refs(Node, ROWS + 2), refs(Node, ROWS + 1)];
  return (
    <At>
      <Growth
        ref={growth}
        parts={own}
        rows={rows}
        marks={marks}
        names={names}
        values={values}
        nexts={nexts}
        ifRising={ifRising}
        shines={shines}
      />
      <WideNameBand band={own.band} label={own.nameLab} y={142} />
      <Box ref={own.cell} x={375 - SIZE / 2} y={238} w={SIZE} h={SIZE}>
        <Frame size={SIZE} sprite={own.frame}>
          <Icon sprite={own.picture} x={CELL / 2} y={58} size={84} />
        </Frame>
        <Shine ref={shines[ROWS]} w={SIZE} h={SIZE} radius={26} />
      </Box>
      <HStack x={375} y={402} gap={6}>
        <LevelTag name="level" label={own.levelLab} y={-22} size={33} />
        <ArrowRight ref={ifRising[ROWS]} size={42} />
        <LevelTag name="nextLevel" ref={ifRising[ROWS + 1]} label={own.nextLevelLab} y={-22} size={33} />
      </HStack>
      <Title string="EXP" x={BAR.x - 14} y={BAR.y + BAR.h / 2} size={25} anchor="end" edge={0.24} />
      <Bar {...BAR} bar={own.bar} look={own.barLook}>
        <Flat ref={own.paleBar} x={5} y={5} w={BAR.w - 10} h={BAR.h - 10} radius={15} paint={color.gain} alpha={0.45} />
        <Title name="exp" label={own.expLab} x={BAR.w / 2} y={BAR.h / 2} size={25} edge={0.24} />
      </Bar>
      {rows.map((row, i) => (
        <Row ref={row} x={24} y={sheet + 28 + i * 62} w={ROW_WIDTH} h={56} radius={20}>
          <Shine ref={shines[i]} w={ROW_WIDTH} h={56} radius={20} />
          <Icon sprite={marks[i]} x={34} y={25} size={40} />
          <Text label={names[i]} x={64} y={25} size={25} max={250} paint={color.muted} strong />
          <Text name={`value${i + 1}`} label={values[i]} x={VALUE_END.beside} y={25} size={27} anchor="end" strong />
          <At ref={ifRising[i]} y={25}>
            <ArrowRight x={500} size={34} />
            <Text
              name={`next${i + 1}`}
              label={nexts[i]}
              x={VALUE_END.alone}
              size={28}
              anchor="end"
              paint={color.enough}
              strong
            />
          </At>
        </Row>
      ))}
    </At>
  );
}
