/** A day of a festival's sign-in. The presents of missed days can still be claimed. */
import { Component, type Label, Node, partsOf, ref } from '#engine';
import { Data } from '#game/data/Data';
import type { FestivalSignRow } from '#game/data/tables';
import { formatTime } from '#game/i18n/timeFormat';
import { playClickSound } from '#game/module/clickSound';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { DayCard, DayItem } from '../events';
import { rewardDataToList } from '../utils/rewardLists';
import { At, BalancedText, color, Flat, HStack, Icon, Slab, Text } from '../widgets';
import { takeGoods } from './FestivalList';
import { LIST_WIDTH } from './ListDialog';

export class FestivalSignItem extends DayItem<FestivalSignRow> {
  /** Blocks all taps until the answer: one claim may also bring the other days' presents. */
  readonly #claiming = new RequestLock({ blocksInput: true });

  onData() {
    const { day, rewardType, rewardNum } = this.data;
    const { signCnt = 0, signGot } = Data.DEggData;
    const state = signGot?.[day] ? 'claimed' : day <= signCnt ? 'ready' : 'ahead';
    this.showDay({ day, goods: rewardDataToList(rewardType, rewardNum), state, isToday: day === signCnt });
    this.getComponent(DayMarks)?.show(this.data, signCnt, this.dayLabel);
  }

  onClickBtnGot() {
    playClickSound();
    if (!this.stamp.active) this.#claiming.postReq(ServerMsg.snow_sign_got, `day=${this.data.day}`, takeGoods);
  }
}

/** How high the day's name stands over the middle of a row. */
const DAY_Y = { alone: 3, aboveMark: 25 };

class DayMarks extends Component {
  isToday!: Node;
  special?: Node;
  timeNode!: Node;
  timeLab!: Label;

  override onEnable() {
    this.schedule(this.showWait, 1);
  }

  show({ day, special }: FestivalSignRow, today: number, dayLabel: Label) {
    this.isToday.active = day === today;
    if (this.special) {
      this.special.active = special > 0;
      dayLabel.node.y = special > 0 ? DAY_Y.aboveMark : DAY_Y.alone;
    }
    this.timeNode.active = day === today + 1;
    this.showWait();
  }

  private showWait() {
    if (this.timeNode.active) this.timeLab.string = formatTime((Data.DEggData.valid ?? 0) * 1000, true);
  }
}

/** A row across the list, or a card of half its width. */
export function SignDay({ shape }: { shape: 'row' | 'card' }) {
  const own = partsOf(DayMarks);
  const special = ref(Node);
  const isLying = shape === 'row';
  const [w, h] = [LIST_WIDTH[shape], isLying ? 132 : 232];
  const available = { text: 'christma_85', size: 24, paint: color.muted, max: 130, strong: true };
  return (
    <DayCard Item={FestivalSignItem} w={w} h={h} isLying={isLying}>
      <DayMarks parts={own} special={isLying ? special : undefined} />
      <Flat name="isToday" ref={own.isToday} w={w} h={h} radius={22} line={6} ink="#f08a1d" />
      {isLying && (
        <Slab name="special" ref={special} x={16} y={78} w={120} h={48} radius={14} paint={color.violet} width={4}>
          <BalancedText text="christma_25" x={60} y={23} w={108} h={44} size={20} paint={color.white} strong dense />
        </Slab>
      )}
      <At name="tomorrow" ref={own.timeNode} x={isLying ? w - 104 : w / 2} y={isLying ? 45 : h - 44}>
        <HStack gap={6}>
          <Icon icon="clock" size={40} />
          <Text name="time" label={own.timeLab} size={27} strong />
          {!isLying && <Text {...available} />}
        </HStack>
        {isLying && <Text {...available} y={39} anchor="middle" />}
      </At>
    </DayCard>
  );
}
