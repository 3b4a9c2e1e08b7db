/** One line of the defence log. */
import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { PlayerHead, type PlayerHeadItem } from '#game/common/cells';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { CandyButton, Caption, color, Icon, Row, Slab, Text, Title } from '#game/common/widgets';
import type { MineMessage } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { timeAgoSecond } from '#game/i18n/timeFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { MineMessageView } from './MineMessageView';

const TAKEN = { held: '#80ff34', lost: '#ff4848' };

export class MineMessageItem extends BaseItem<MineMessage> {
  head!: PlayerHeadItem;
  nameLab!: Label;
  rwdSpr!: Sprite;
  numLab!: Label;
  timeLab!: Label;
  battleNode!: Node;
  winNode!: Node;
  loseNode!: Node;

  override onData() {
    const { headImg, name, teamGrade, rewards, win, elapsed, canRevenge } = this.data;
    const [goods, count] = Object.entries(rewards).at(0) ?? ['gold', 0];
    this.head.data = { head: headImg, level: teamGrade };
    this.nameLab.string = name;
    this.rwdSpr.path = getRwdPath(goods);
    this.numLab.string = `-${count}`;
    this.numLab.color = win ? TAKEN.held : TAKEN.lost;
    i18nUtil.t(this.timeLab, 'COMMON_NULL', { 1: () => timeAgoSecond(elapsed) });
    this.battleNode.active = canRevenge > 0;
    this.winNode.active = Boolean(win);
    this.loseNode.active = !win;
  }

  onClickBattle() {
    playClickSound();
    UIView._ins.getViewComponent<MineMessageView>(ViewType.MineMessageView)?.avenge(this.data.uid);
  }
}

export function MessageRow({ w }: { w: number }) {
  const parts = partsOf(MineMessageItem);
  const outcome = (node: typeof parts.winNode, text: string, paint: string) => (
    <Slab ref={node} x={326} y={25} w={92} h={36} radius={16} paint={paint} cutY={5} width={4.5}>
      <Title text={text} x={46} y={16} size={22} max={76} edge={0.14} drop={0} />
    </Slab>
  );
  return (
    <Row name="visit" w={w} h={132}>
      <MineMessageItem parts={parts} />
      <PlayerHead item={parts.head} x={14} y={14} size={98} />
      <Text name="name" label={parts.nameLab} x={128} y={38} size={28} max={186} strong />
      <Icon sprite={parts.rwdSpr} x={150} y={84} size={44} />
      <Caption name="taken" label={parts.numLab} x={178} y={85} size={29} anchor="start" max={122} />
      {outcome(parts.winNode, 'PIC_1', color.green)}
      {outcome(parts.loseNode, 'PIC_2', color.steel)}
      <Text label={parts.timeLab} x={372} y={88} size={23} anchor="middle" max={136} paint={color.muted} />
      <CandyButton
        name="revenge"
        ref={parts.battleNode}
        text="MINING_TIPS47"
        paint="red"
        x={w - 186}
        y={26}
        size={[172, 78]}
        click={[MineMessageItem, 'onClickBattle']}
      />
    </Row>
  );
}
