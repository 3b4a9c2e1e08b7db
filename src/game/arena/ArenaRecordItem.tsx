/** One past fight in the list: the opponent, the time, and the points won or lost. */
import { Button, type Label, type Node, partsOf } from '#engine';
import { PlayerHead, type PlayerHeadItem } from '#game/common/cells';
import { CHANGE_PAINT, type Outcome, OutcomeMark, shortName } from '#game/common/players';
import { color, Icon, Row, rowPaint, Tag, Text } from '#game/common/widgets';
import type { ArenaFight } from '#game/data/records';
import { writeAgo } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

/** A fight with its time, in milliseconds. */
export type PastFight = ArenaFight & { at: number };

const ROW = { w: 622, h: 132 };

export class ArenaRecordItem extends BaseItem<PastFight> {
  head!: PlayerHeadItem;
  nameLab!: Label;
  powerLab!: Label;
  score!: Label;
  timeLab!: Label;
  outcome!: Outcome;
  DefineNode!: Node;
  lostPaper!: Node;

  override onData() {
    const { at, w, d, m, o } = this.data;
    this.node.name = `fight${this.itemID + 1}`;
    this.head.data = { head: o.h, level: o.tg };
    this.nameLab.string = shortName(o.n);
    this.powerLab.string = formatNum(o.p);
    this.score.string = `${w ? '+' : ''}${m.s}`;
    this.score.color = w ? CHANGE_PAINT.gain : CHANGE_PAINT.loss;
    this.outcome.show({ isWin: Boolean(w) });
    writeAgo(this.timeLab, at);
    this.DefineNode.active = Boolean(d);
    this.lostPaper.active = !w;
  }

  onClickItem() {
    playClickSound();
    UIView._ins.showView(ViewType.ArenaRecordInfoView, LayerType.uiLayer, this.data);
  }
}

export function RecordRow() {
  const parts = partsOf(ArenaRecordItem);
  return (
    <Row {...ROW}>
      <ArenaRecordItem parts={parts} />
      <Button click={[ArenaRecordItem, 'onClickItem']} pressedScale={0.98} />
      <Row ref={parts.lostPaper} {...ROW} paint={rowPaint.over} />
      <PlayerHead item={parts.head} x={16} y={12} size={100} />
      <Text name="name" label={parts.nameLab} x={138} y={38} size={29} max={270} strong />
      <Icon icon="fist" x={154} y={86} size={34} />
      <Text label={parts.powerLab} x={176} y={87} size={25} paint={color.muted} max={84} strong />
      <Tag name="defended" ref={parts.DefineNode} text="HERO_BUFF_288" x={322} y={86} paint={color.blue} max={92} />
      <Text label={parts.timeLab} x={ROW.w - 22} y={36} size={23} anchor="end" paint={color.muted} max={180} />
      <Text name="points" label={parts.score} x={ROW.w - 176} y={86} size={30} anchor="end" strong />
      <OutcomeMark outcome={parts.outcome} x={ROW.w - 138} y={85} />
    </Row>
  );
}
