/** A bomb that can be enhanced, with its level and what it does. */
import { easing, type Label, type Node, partsOf, type Sprite, tween } from '#engine';
import { getNYEventItemObj } from '#game/common/utils/boardCell';
import { color, Icon, LevelTag, Paragraph, Row, rowPaint, Sparks, Text, Well } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { bump, type Done } from './motions';
import { isAtTopLevel } from './record';

export class NewYearBossUpgradeItem extends BaseItem<{ _type: string }> {
  NameLab!: Label;
  LvLab!: Label;
  Des!: Label;
  IconNode!: Sprite;
  levelTag!: Node;
  glow!: Node;

  override onData() {
    const { _type } = this.data;
    this.node.name = _type;
    i18nUtil.t(this.NameLab, 'COMMON_NULL', { 1: () => getNYEventItemObj(_type).name });
    this.IconNode.path = getNYEventItemObj(_type).icon;
    this.glow.active = false;
    this.updateItemInfo();
  }

  updateItemInfo() {
    const { _type } = this.data;
    const { lvl } = getNYEventItemObj(_type);
    i18nUtil.t(this.Des, 'COMMON_NULL', { 1: () => getNYEventItemObj(_type, lvl).des });
    i18nUtil.t(this.LvLab, isAtTopLevel(_type) ? 'COMMON_LV_MAX' : 'COMMON_LV', { 1: lvl });
  }

  /** Lets the texts shrink, and grow again with the new level. */
  actLevelUp(done: Done) {
    const turnOver = (node: Node, inBetween: Done = () => {}) => {
      node.stopTweens();
      return tween(Object.assign(node, { scale: 1 }))
        .to(0.2, { scale: 0 })
        .call(inBetween)
        .to(0.2, { scale: 1 }, easing.backOut);
    };
    tween(Object.assign(this.glow, { active: true, opacity: 255 }))
      .delay(0.4)
      .to(0.4, { opacity: 0 })
      .start();
    bump(this.IconNode.node);
    turnOver(this.levelTag).start();
    turnOver(this.Des.node, () => this.updateItemInfo())
      .delay(0.61)
      .call(done)
      .start();
  }
}

export function UpgradeRow() {
  const item = partsOf(NewYearBossUpgradeItem);
  return (
    <Row w={600} h={152}>
      <NewYearBossUpgradeItem parts={item} />
      <Row ref={item.glow} w={600} h={152} paint={rowPaint.now}>
        <Sparks
          places={[
            [20, 10, 20],
            [330, 24, 16],
            [580, 130, 22],
          ]}
        />
      </Row>
      <Well x={16} y={16} w={112} h={112} />
      <Icon sprite={item.IconNode} x={72} y={72} size={88} />
      <Text label={item.NameLab} x={148} y={36} size={30} max={270} strong />
      <LevelTag name="level" ref={item.levelTag} label={item.LvLab} x={578} y={16} anchor="end" />
      <Paragraph label={item.Des} x={148} y={78} w={430} h={72} size={24} paint={color.muted} rich />
    </Row>
  );
}
