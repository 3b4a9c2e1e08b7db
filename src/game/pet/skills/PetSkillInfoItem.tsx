/** One level of a pet's skill: for an active one what it adds, for a passive one all that it gives by then. */
import { Label, type Node, partsOf, refs, Widget } from '#engine';
import { At, BalancedText, Box, color, Flat, Icon, LevelTag, Row, Text } from '#game/common/widgets';
import { getAttrInfoByStr } from '#game/data/lookups/heroes';
import { getBuffInfoListById } from '#game/data/lookups/skills';
import type { PetSkillRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { getPropUnit, getStringByList, showPropReal } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';

export interface SkillLevel {
  row: PetSkillRow;
  isUnlocked: boolean;
  isCurrent: boolean;
  isLast: boolean;
}

const FAINT = { onPaper: '#707e92', onSlate: '#a99bb8' };
const HEIGHT = { head: 72, line: 34 };
const MOST_LINES = 6;

export class UpgradeItem extends BaseItem<SkillLevel> {
  reached!: Node;
  gain!: Label;

  onData() {
    const { row, isUnlocked } = this.data;
    const gain = () => getStringByList(row.talentUpgradeDec, row.talentNum);
    const wait = () => `\n<color=#e02020>${i18n.t('CW_XG_3', { 1: row.statueLevel })}</color>`;
    this.reached.active = isUnlocked;
    this.gain.color = isUnlocked ? color.ink : FAINT.onPaper;
    i18nUtil.t(this.gain, 'COMMON_NULL', { 1: isUnlocked ? gain : () => gain() + wait() });
  }
}

export function UpgradeRow() {
  const item = partsOf(UpgradeItem);
  const size = { w: 580, h: 92 };
  return (
    <Box name="upgrade" {...size}>
      <UpgradeItem parts={item} />
      <Row {...size} paint="#eee0d6">
        <Icon icon="lock" x={46} y={43} size={46} />
      </Row>
      <Row ref={item.reached} {...size} paint="#fff0b8">
        <Icon icon="check" x={46} y={43} size={46} />
      </Row>
      <BalancedText label={item.gain} x={84} y={43} w={476} h={74} size={25} anchor="start" rich strong />
    </Box>
  );
}

export class PetSkillInfoItem extends BaseItem<SkillLevel> {
  /** Lies at the item's upper edge, whatever the item's height. */
  head!: Node;
  LvBg!: Node;
  separator!: Node;
  LvLabel!: Label;
  DesLabel!: Label;
  LockLabel!: Label;
  lines: Label[] = [];

  onData() {
    const { row, isUnlocked, isCurrent, isLast } = this.data;
    const gains = gainsAt(row);
    const [words, amounts] = isCurrent ? [color.white, '#a8f06a'] : [FAINT.onSlate, FAINT.onSlate];
    i18nUtil.t(this.LvLabel, 'COMMON_LV', { 1: row.talentLevel });
    i18nUtil.t(this.LockLabel, 'CW_XG_3', { 1: row.statueLevel });
    this.LockLabel.node.active = !isUnlocked;
    this.LvBg.active = isCurrent;
    this.separator.active = !isLast;
    this.LvLabel.color = isCurrent ? color.white : FAINT.onSlate;
    this.DesLabel.color = words;
    this.lines.forEach((line, index) => {
      const gain = gains.at(index);
      line.color = words;
      const gained = () => (gain ? `${i18n.t(gain.name)}：<color=${amounts}>${gain.amount}</color>` : '');
      i18nUtil.t(line, 'COMMON_NULL', { 1: gained });
    });
    this.node.height = HEIGHT.head + HEIGHT.line * Math.ceil(gains.length / 2);
    this.head.y = this.node.height / 2;
  }
}

function gainsAt({ buffId, talentLevel }: PetSkillRow) {
  const levels = getBuffInfoListById([buffId].flat()[0]).slice(0, talentLevel);
  return (levels[0]?.addAttributes ?? []).flatMap((key, index) => {
    const sum = levels.reduce((total, { addAttributesNum }) => total + (addAttributesNum[index] ?? 0), 0);
    const attribute = getAttrInfoByStr(key);
    if (sum <= 0 || !attribute) return [];
    return { name: attribute.describe, amount: showPropReal(sum, attribute.type) + getPropUnit(key) };
  });
}

export function LevelRow() {
  const item = partsOf(PetSkillInfoItem);
  const lines = refs(Label, MOST_LINES);
  return (
    <At name="level" x={274} width={548} height={HEIGHT.head}>
      <PetSkillInfoItem parts={item} lines={lines} />
      <Flat ref={item.LvBg} w={548} h={HEIGHT.head} radius={18} paint="#6d4496">
        <Widget all={0} />
      </Flat>
      <Flat ref={item.separator} x={-256} w={512} h={4} paint={FAINT.onSlate} alpha={0.3}>
        <Widget bottom={-8} />
      </Flat>
      <At ref={item.head}>
        <LevelTag label={item.LvLabel} x={-262} y={4} size={24} />
        <Text label={item.LockLabel} x={-166} y={22} size={22} max={420} paint="#ff8a7d" strong />
        <Text label={item.DesLabel} text="CW_XG_4" x={-256} y={54} size={22} max={512} />
        {lines.map((line, index) => (
          <Text
            label={line}
            x={index % 2 ? 6 : -256}
            y={HEIGHT.head + HEIGHT.line * (Math.floor(index / 2) + 0.4)}
            size={24}
            max={250}
            rich
            strong
          />
        ))}
      </At>
    </At>
  );
}
