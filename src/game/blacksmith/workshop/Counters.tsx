/** Bread, silver and iron ore at the workshop's top, with the time to the next bread. A tap tells what each is. */

import { Button, Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { At, type Balance, BalancePill, Box, color, Paragraph, Slab, TimeLeft, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getGoodsInfoByType } from '#game/data/lookups/goods';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { actTip } from '#game/module/effects/motions';
import { clockText } from '../looks';

const PILLS = [
  { goods: 'bread', x: 122, w: 204 },
  { goods: 'silver', x: 334, w: 198 },
  { goods: 'cast', x: 540, w: 186 },
];
const TIP_WIDTH = 400;

export class Counters extends Component {
  bread!: Balance;
  nextBread!: Node;
  time!: Label;
  cover!: Node;
  tip!: Node;
  tipName!: Label;
  tipText!: Label;

  override onLoad() {
    this.bread.amount.format = (count) => `${formatNum(count)}/${formatNum(Data.constConfig.workshopBreadNum)}`;
  }

  showTime(seconds: number) {
    this.nextBread.active = seconds > 0;
    this.time.string = clockText(seconds);
  }

  onClickBtnGoods(_event: unknown, number?: string) {
    const { goods, x, w } = PILLS[Number(number) - 1];
    const row = getGoodsInfoByType(goods);
    i18nUtil.t(this.tipName, row?.name ?? goods);
    i18nUtil.t(this.tipText, row?.description ?? goods);
    this.tip.x = Math.min(x + w / 2, 736 - TIP_WIDTH / 2);
    this.cover.active = true;
    actTip(this.tip);
  }

  onClickBtnCloseTip() {
    this.cover.active = false;
    actTip(this.tip, false);
  }
}

export function CountersPart({ counters }: { counters: Ref<Counters> }) {
  const own = partsOf(Counters);
  return (
    <At>
      <Counters ref={counters} parts={own} />
      <TimeLeft name="nextBread" ref={own.nextBread} time={own.time} x={148} y={120} />
      {PILLS.map((pill, i) => (
        <BalancePill
          {...pill}
          y={66}
          balance={i === 0 ? own.bread : undefined}
          click={[Counters, 'onClickBtnGoods', String(i + 1)]}
        />
      ))}
      <Box name="closeTip" ref={own.cover} y={-100} w={750} h={1900} active={false}>
        <Button click={[Counters, 'onClickBtnCloseTip']} transition="none" />
      </Box>
      <At name="goodsTip" ref={own.tip} y={130} active={false}>
        <Slab x={-TIP_WIDTH / 2} w={TIP_WIDTH} h={150} paint={color.slate} radius={22} cutY={5}>
          <Title label={own.tipName} x={24} y={34} size={28} anchor="start" paint={color.gold} max={TIP_WIDTH - 48} />
          <Paragraph label={own.tipText} x={24} y={76} w={TIP_WIDTH - 48} h={74} size={24} paint={color.paper} strong />
        </Slab>
      </At>
    </At>
  );
}
