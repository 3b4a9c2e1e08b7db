/** The page of the treasure hunt: a ring of sixteen prizes around the bowl of luck, with the buttons below. */
import { Label, partsOf, type Ref, refs } from '#engine';
import { GoodsTip } from '#game/common/cells/GoodsTip';
import { EventTop } from '#game/common/events';
import {
  AboveHomeBar,
  At,
  BalancePill,
  Bottom,
  Checkbox,
  Page,
  PaidButton,
  type Placed,
  Ribbon,
  RoundButton,
  Tappable,
  Text,
  TimeLeft,
} from '#game/common/widgets';
import { HUNTS, NationalDayLotteryNode as Lottery, TREASURE_MAP } from './NationalDayLotteryNode';
import { TreasureChart } from './Ring';
import { Presents } from './ScoreTrack';

const BUTTONS = [
  { name: 'once', x: 198, paint: 'blue' },
  { name: 'ten', x: 552, paint: 'yellow' },
] as const;

export function LotteryPage(node: Placed) {
  const own = partsOf(Lottery);
  const prices = refs(Label, 2);
  return (
    <Page name="lottery" {...node}>
      <TreasureChart ring={own.ring} bowl={own.bowl} y={569} />
      <EventTop>
        <RoundButton name="help" mark="help" x={112} y={60} size={76} click={[Lottery, 'onClickBtnHelp']} />
        <BalancePill name="maps" goods={TREASURE_MAP} x={558} y={70} more={[Lottery, 'onClickBtnAdd']} />
        <Tappable name="mapDetails" x={558} y={70} w={70} h={56} click={[Lottery, 'onClickMap']} />
        <Ribbon
          text="activity_national13"
          art="images/lettered/activity_national13"
          x={115}
          y={136}
          w={520}
          paint="blue"
        />
        <TimeLeft name="timeLeft" label={own.RemainLab} x={375} y={222} anchor="middle" rich />
      </EventTop>
      <Bottom>
        <AboveHomeBar />
        <Presents track={own.track} y={892} />
        {prices.map((price, i) => (
          <HuntButton {...BUTTONS[i]} hunts={HUNTS[i]} price={price} />
        ))}
        <Checkbox name="skip" x={268} y={1158} scale={0.9} choice={own.ToggleSkip} click={[Lottery, 'onClickSkip']} />
        <Text text="HOLIDAY_SKIP" x={326} y={1181} size={23} strong />
      </Bottom>
      <GoodsTip goodsTip={own.tip} />
      <Lottery parts={own} prices={prices} />
    </Page>
  );
}

function HuntButton({ name, x, paint, hunts, price }: (typeof BUTTONS)[number] & { hunts: number; price: Ref<Label> }) {
  return (
    <At x={x}>
      <Text text="activity_national40" values={{ 1: hunts }} y={1036} size={22} anchor="middle" max={330} strong />
      <PaidButton
        name={name}
        paint={paint}
        x={-165}
        y={1056}
        size={[330, 96]}
        mark="map"
        amount={{ label: price }}
        click={[Lottery, 'onClickBtnLottery', name]}
      />
    </At>
  );
}
