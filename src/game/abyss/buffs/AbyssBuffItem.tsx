/** A buff as a card: what it does, how strong it is, and which heroes it helps. */
import { Component, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { getAbyssBuffQua, getEquipSpr, getHeadImg, getOccu } from '#game/common/utils/assetPaths';
import { BalancedText, color, Disc, Icon, Picture, Plate, type Pressable, Tappable, Text } from '#game/common/widgets';
import { type AbyssBuffRow, ATTRIBUTE_BUFF } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';

export const CARD = { w: 216, h: 380 };
const SIGN = { x: CARD.w - 34, y: 30, size: { class: 38, head: 52 } };

/** The targets that a card names with a word instead of a sign. */
const TARGET_WORDS: Record<string, string | undefined> = {
  5: 'COMMON_HERO_GRADE_1',
  6: 'COMMON_HERO_GRADE_2',
  7: 'COMMON_HERO_GRADE_3',
  8: 'COMMON_HERO_GRADE_4',
  10: 'COMMON_ALL',
};

export class AbyssBuffItem extends Component {
  buffBg!: Sprite;
  buffC!: Sprite;
  buffIcon!: Sprite;
  buffName!: Label;
  buffDesc!: Label;
  occubg!: Sprite;
  occu!: Sprite;
  allNode!: Node;
  allLabel!: Label;

  show(buff: AbyssBuffRow) {
    const level = buff.attributeQuality;
    this.buffBg.path = `images/abyss/abyss_buff_bg_${level}`;
    this.buffC.path = `images/abyss/abyss_buff_c_${level}`;
    this.occubg.path = getAbyssBuffQua(level + 1);
    this.buffIcon.path = getEquipSpr(buff.icon);
    i18nUtil.t(this.buffName, buff.name, { 1: level });
    i18nUtil.t(this.buffDesc, buff.describe, { 1: amountOf(buff) });
    this.showTarget(buff.additionHero[0] ?? '');
  }

  private showTarget(code: string) {
    const [word, heroId] = [TARGET_WORDS[code], /^hero_(\d+)$/.exec(code)?.[1]];
    const isClass = /^[1-4]$/.test(code);
    this.allNode.active = word !== undefined;
    if (word) i18nUtil.t(this.allLabel, word);
    this.occubg.node.active = isClass || heroId !== undefined;
    if (!this.occubg.node.active) return;
    const size = isClass ? SIGN.size.class : SIGN.size.head;
    this.occu.path = heroId ? getHeadImg(heroId) : getOccu(code);
    this.occu.node.setSize(size, size);
  }
}

/** The rounding removes errors such as 100 * 0.07 = 7.000000000000001. */
const amountOf = ({ additionType, additionNum: [amount = 0] }: AbyssBuffRow) =>
  additionType === ATTRIBUTE_BUFF ? `${Number((100 * amount).toFixed(6))}%` : amount;

export function BuffCard({ item, ...pressable }: Omit<Pressable, 'children'> & { item: Ref<AbyssBuffItem> }) {
  const parts = partsOf(AbyssBuffItem);
  const middle = CARD.w / 2;
  const look = { paint: color.plum, cutY: 5, width: 4.5 };
  return (
    <Tappable {...pressable} {...CARD}>
      <AbyssBuffItem ref={item} parts={parts} />
      <Picture sprite={parts.buffBg} {...CARD} />
      <Picture sprite={parts.buffC} x={12} y={12} w={192} h={148} />
      <Icon sprite={parts.buffIcon} x={middle} y={95} size={104} />
      <Icon sprite={parts.occubg} x={SIGN.x} y={SIGN.y} size={66}>
        <Disc r={23} paint={color.paper} />
        <Icon sprite={parts.occu} />
      </Icon>
      <Plate ref={parts.allNode} x={CARD.w - 6} y={24} h={38} padding={14} anchor="end" look={look}>
        <Text
          name="whom"
          label={parts.allLabel}
          y={-2}
          size={22}
          paint={color.white}
          anchor="middle"
          max={150}
          strong
        />
      </Plate>
      <BalancedText name="name" label={parts.buffName} x={middle} y={198} w={CARD.w - 40} h={64} size={24} strong />
      <BalancedText
        name="effect"
        label={parts.buffDesc}
        x={middle}
        y={288}
        w={CARD.w - 40}
        h={114}
        size={21}
        paint={color.muted}
      />
    </Tappable>
  );
}
