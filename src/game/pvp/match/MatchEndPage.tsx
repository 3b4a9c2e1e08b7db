/** How a match ended: the score, the place, the income and the best rank, with what each has gained. */
import { ref } from '#engine';
import { CommonRewardItem, Goods } from '#game/common/cells';
import { rewardObjectToList } from '#game/common/utils/rewardLists';
import {
  At,
  BalancedText,
  CandyButton,
  type Click,
  color,
  HStack,
  Icon,
  iconPath,
  Paper,
  type Placed,
  popOneByOne,
  Row,
  Text,
  Title,
  type Words,
} from '#game/common/widgets';
import type { MatchEnd } from '#game/data/records';
import { OutcomePage } from '#game/fight/ending/OutcomePage';
import type { PageButtons, Verdict } from '#game/fight/FightMode';
import { formatNum } from '#game/i18n/numberFormat';
import { getGradeIcon, getRankDesc } from '../stages';
import { isVoid } from './matchReport';

const PAPER = { x: 32, y: 624, w: 686 };

interface MatchEndProps extends PageButtons {
  verdict: Verdict;
  answer: MatchEnd;
  heroIds: number[];
}

export function MatchEndPage({ heroIds, ...props }: MatchEndProps) {
  return (
    <OutcomePage isWin={props.verdict.win} heroIds={heroIds}>
      {isVoid(props.answer) ? <VoidNotice close={props.close} /> : <Standing {...props} />}
    </OutcomePage>
  );
}

const VoidNotice = ({ close }: { close: Click }) => (
  <At>
    <Paper {...PAPER} h={330} />
    <Icon icon="warning" x={375} y={712} size={110} />
    <BalancedText name="void" text="KF_JDC_55" x={375} y={836} w={580} h={130} size={31} strong />
    <CandyButton name="confirm" x={185} y={1168} size="large" text="COMMON_CONFIRM" click={close} main />
  </At>
);

function Standing({ verdict, answer, close, statistics }: Omit<MatchEndProps, 'heroIds'>) {
  const { grade, level, rank, speed, scores, rAdd, sAdd, hrAdd, record } = answer;
  const [reward] = rewardObjectToList(verdict.rewards);
  const prize = ref(CommonRewardItem);
  const facts = [
    <Fact name="place" y={730} path={getGradeIcon(grade, level)} gain={rAdd}>
      {rank !== undefined && <FactText text={getRankDesc(grade, level)} values={{ 1: rank }} />}
    </Fact>,
    <Fact name="income" y={826} path={iconPath('pinnacleCoin')} gain={sAdd} format={formatNum}>
      {speed !== undefined && <FactText string={formatNum(speed)} />}
    </Fact>,
    <Fact name="best" y={922} path={iconPath('trophy')}>
      <FactText text="KF_JDC_16" />
      <Gain text={String(hrAdd ?? '')} isRise={Boolean(hrAdd)} />
    </Fact>,
    ...(reward ? [<Goods name="prize" item={prize} x={323} y={1022} size={104} preview={false} />] : []),
  ];
  if (reward) prize.value.data = reward;
  popOneByOne(facts, { delay: 0.25, apart: 0.12 });
  return (
    <At>
      <Paper {...PAPER} h={reward ? 532 : 420} />
      <Title name="score" string={scores?.join(':')} x={375} y={682} size={66} />
      {facts}
      <CandyButton
        name="statistics"
        x={36}
        y={1176}
        size={[310, 104]}
        paint="blue"
        text="KF_JDC_15"
        click={statistics}
        active={Boolean(record)}
      />
      <CandyButton name="confirm" x={366} y={1176} size={[348, 104]} text="COMMON_CONFIRM" click={close} main />
    </At>
  );
}

const FactText = (words: Words) => <Text {...words} x={112} y={42} size={32} max={360} strong />;

interface FactProps extends Placed {
  path: string;
  gain?: number;
  format?: (gain: number) => string;
}

const Fact = ({ path, gain = 0, format = String, children, ...at }: FactProps) => (
  <Row {...at} x={60} w={630} h={90}>
    <Icon path={path} x={58} y={42} size={68} />
    {children}
    {gain > 0 && <Gain text={`+${format(gain)}`} paint={color.gain} />}
  </Row>
);

const Gain = ({ text, paint, isRise = true }: { text: string; paint?: string; isRise?: boolean }) => (
  <HStack x={604} y={42} gap={6} anchor="end">
    <Icon icon="rise" size={44} active={isRise} />
    <Title string={text} size={34} max={84} paint={paint} />
  </HStack>
);
