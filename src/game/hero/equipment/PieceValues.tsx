/** What a piece gives now and at its next level, and what every tenth level unlocks. */
import { Component, Label, Node, type Ref, refs, Sprite } from '#engine';
import { ArrowRight } from '#game/common/triumph/ChangeRow';
import { At, Board, color, Flat, Icon, iconPath, Row, Text } from '#game/common/widgets';
import { getAttrInfoByStr } from '#game/data/lookups/heroes';
import { getSkillArrByUnlockType, getSkillByHeroId } from '#game/data/lookups/skills';
import type { HeroEquip } from '#game/data/records';
import type { EquipRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { showPropReal, toDecimal2 } from '#game/i18n/numberFormat';
import { affixAt, MILESTONES, pieceAttributes } from '#game/rules/equipment';
import { attributeMark, attributeName, attributeText } from '../attributes/attributeText';
import { flash, Shine } from '../flourishes';

const CELLS = 4;
const CELL = { w: 347, h: 78 };
const LINE = 62;
const WIDTH = 702;

export class PieceValues extends Component {
  cells: Node[] = [];
  marks: Sprite[] = [];
  names: Label[] = [];
  values: Label[] = [];
  arrows: Node[] = [];
  nexts: Label[] = [];
  cellShines: Node[] = [];
  locks: Sprite[] = [];
  unlocks: Label[] = [];
  unlockShines: Node[] = [];

  show(row: EquipRow, { level, full, attr, pos }: HeroEquip) {
    const grown = pieceAttributes(row, level + 1);
    this.cells.forEach((cell, i) => {
      const type = row.addAttributes.at(i);
      cell.active = type !== undefined;
      if (!type) return;
      const grows = row.addAttributesGrowNum[i] > 0;
      this.marks[i].path = attributeMark(type);
      write(this.names[i], () => `${attributeName(type)}：`);
      write(this.values[i], () => attributeText({ type, num: attr[type] ?? 0 }));
      this.arrows[i].active = grows;
      this.nexts[i].string = !grows ? '' : full ? 'MAX' : showPropReal(grown[type], getAttrInfoByStr(type)?.type ?? 0);
    });
    MILESTONES.forEach((milestone, i) => {
      this.locks[i].path = iconPath(level >= milestone ? 'check' : 'lock');
      this.unlocks[i].color = level >= milestone ? '#58ebe1' : '#bdc4d1';
      write(this.unlocks[i], () => unlockText(row, pos, milestone));
    });
  }

  celebrate(level: number) {
    for (const [i, shine] of this.cellShines.entries()) if (this.arrows[i].active) flash(shine);
    for (const [i, milestone] of MILESTONES.entries()) if (level === milestone) flash(this.unlockShines[i]);
  }
}

function unlockText(row: EquipRow, pos: number, milestone: (typeof MILESTONES)[number]) {
  const skill = getSkillArrByUnlockType(getSkillByHeroId(row.heroId), pos).find((it) => it.unlockNum === milestone);
  if (skill)
    return i18n.t('HERO_JINENG_3', { 1: milestone, 2: i18n.t(skill.talentUpgradeDec, { 1: skill.talentNum[0] }) });
  return i18n.t(milestone === MILESTONES[0] ? 'HERO_JINENG_1' : 'HERO_JINENG_2', {
    1: milestone,
    2: attributeName(row.affixAttributes[0]),
    3: toDecimal2(100 * affixAt(row, milestone)),
  });
}

export function ValueRows({ table }: { table: Ref<PieceValues> }) {
  const [cells, arrows, cellShines, unlockShines] = [1, 2, 3, 4].map(() => refs(Node, CELLS));
  const [names, values, nexts, unlocks] = [1, 2, 3, 4].map(() => refs(Label, CELLS));
  const [marks, locks] = [refs(Sprite, CELLS), refs(Sprite, CELLS)];
  return (
    <At x={24} y={28}>
      <PieceValues
        ref={table}
        cells={cells}
        marks={marks}
        names={names}
        values={values}
        arrows={arrows}
        nexts={nexts}
        cellShines={cellShines}
        locks={locks}
        unlocks={unlocks}
        unlockShines={unlockShines}
      />
      {cells.map((cell, i) => (
        <Row ref={cell} x={(i % 2) * (CELL.w + 8)} y={Math.floor(i / 2) * (CELL.h + 8)} {...CELL}>
          <Shine ref={cellShines[i]} {...CELL} radius={22} />
          <Icon sprite={marks[i]} x={36} y={36} size={46} />
          <Text label={names[i]} x={68} y={22} size={21} max={260} paint={color.muted} />
          <Text name={`value${i + 1}`} label={values[i]} x={68} y={50} size={28} max={120} strong />
          <ArrowRight ref={arrows[i]} x={208} y={49} size={28} />
          <Text name={`next${i + 1}`} label={nexts[i]} x={230} y={50} size={28} max={106} paint={color.enough} strong />
        </Row>
      ))}
      <Board y={176} w={WIDTH} h={LINE * 4 + 16}>
        {unlocks.map((unlock, i) => (
          <At y={10 + LINE * i}>
            {i > 0 && <Flat x={22} y={-1} w={WIDTH - 44} h={3} radius={0} paint={color.ink} alpha={0.4} />}
            <Icon sprite={locks[i]} x={42} y={LINE / 2} size={42} />
            <Text name={`unlock${i + 1}`} label={unlock} x={78} y={LINE / 2} size={24} max={WIDTH - 100} strong />
            <Shine ref={unlockShines[i]} x={8} w={WIDTH - 16} h={LINE} radius={16} />
          </At>
        ))}
      </Board>
    </At>
  );
}
