/** Tells what a tapped prop does. */
import { type Label, type Node, type Point, partsOf, type Ref, type Sprite, screen } from '#engine';
import { getNYEventItemObj } from '#game/common/utils/boardCell';
import { At, color, Icon, LevelTag, Paper, Paragraph, Text, Well } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { popIn } from './motions';

const BROAD = { w: 490, h: 192 };
const MARGIN = 50;
const ABOVE = 80;

export class NewYearBossPropTip extends BaseItem<string> {
  Broad!: Node;
  Icon!: Sprite;
  NameLabel!: Label;
  Des!: Label;
  LevelBroad!: Node;
  Level!: Label;

  /** `pos` is in world coordinates. */
  showAbove(kind: string, pos: Point) {
    const { x, y } = this.node.parent?.toLocal(pos) ?? pos;
    this.node.setPosition(x, y + ABOVE);
    this.data = kind;
    this.setBroadX(pos.x);
    popIn(this.node, 0.2).start();
  }

  override onData() {
    const kind = this.data;
    const { icon, lvl, isRandom } = getNYEventItemObj(kind);
    i18nUtil.t(this.NameLabel, 'COMMON_NULL', { 1: () => getNYEventItemObj(kind).name });
    i18nUtil.t(this.Des, 'COMMON_NULL', { 1: () => getNYEventItemObj(kind).des });
    this.Icon.path = icon;
    this.LevelBroad.active = !isRandom;
    i18nUtil.t(this.Level, 'COMMON_LV', { 1: lvl });
  }

  setBroadX(x: number) {
    const [half, toRight] = [BROAD.w / 2, screen.width - x];
    this.Broad.x = x < half ? half - x + MARGIN : toRight < half ? toRight - half - MARGIN : 0;
  }
}

export function PropTip({ tip }: { tip: Ref<NewYearBossPropTip> }) {
  const own = partsOf(NewYearBossPropTip);
  const { w, h } = BROAD;
  return (
    <At name="propTip" active={false}>
      <NewYearBossPropTip ref={tip} parts={own} />
      <Paper ref={own.Broad} x={-w / 2} y={-h} w={w} h={h} radius={34}>
        <Well x={26} y={32} w={112} h={112} />
        <Icon sprite={own.Icon} x={82} y={88} size={84} />
        <Text name="name" label={own.NameLabel} x={158} y={48} size={30} max={220} strong />
        <LevelTag name="level" ref={own.LevelBroad} label={own.Level} x={w - 66} y={26} size={25} anchor="middle" />
        <Paragraph name="effect" label={own.Des} x={158} y={88} w={306} h={84} size={24} paint={color.muted} rich />
      </Paper>
      <Icon icon="fall" y={14} size={46} />
    </At>
  );
}
