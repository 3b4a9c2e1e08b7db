/** The three colours of the bars; a tap on one tells its name. */
import { Button, Component, easing, type Label, type Node, partsOf, tween } from '#engine';
import { At, color, Flat, Icon, Slab, Tappable, Text, Tooltip } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { STATS } from './figures';

const STEP = 124;
/** Large enough to cover the whole screen from anywhere on the panel. */
const EVERYWHERE = 4000;

class Legend extends Component {
  toastNode!: Node;
  descLab!: Label;
  closeToastNode!: Node;

  onClickDesc(_: unknown, stat: string) {
    playClickSound();
    i18nUtil.t(this.descLab, STATS[Number(stat)].text);
    this.toastNode.x = (Number(stat) - 1) * STEP;
    this.toastNode.active = this.closeToastNode.active = true;
    tween(this.toastNode).set({ scale: 0.6 }).to(0.18, { scale: 1 }, easing.backOut).start();
  }

  onClickHideTip() {
    this.toastNode.active = this.closeToastNode.active = false;
  }
}

export function LegendPart({ x, y }: { x: number; y: number }) {
  const own = partsOf(Legend);
  return (
    <At x={x} y={y}>
      <At ref={own.closeToastNode} width={EVERYWHERE} height={EVERYWHERE} active={false}>
        <Button click={[Legend, 'onClickHideTip']} transition="none" />
      </At>
      {STATS.map(({ mark, paint }, i) => (
        <Tappable name={`legend${i}`} x={(i - 1) * STEP - 54} w={108} h={60} click={[Legend, 'onClickDesc', `${i}`]}>
          <Slab x={3} y={3} w={102} h={54} radius={26} paint="#fffaf0" cutY={7} deep="#e2b36c" width={4.5} />
          <Flat x={14} y={18} w={22} h={22} radius={8} paint={color[paint]} line={3.5} />
          <Icon icon={mark} x={68} y={28} size={44} />
        </Tappable>
      ))}
      <At name="legendTip" ref={own.toastNode} active={false}>
        <Tooltip x={-120} y={-90} w={240} h={92} />
        <Text label={own.descLab} y={-60} anchor="middle" paint={color.paper} max={212} strong />
      </At>
      <Legend parts={own} />
    </At>
  );
}
