/** The level and its bar, a sheet with the two tracks, and the chest at the bottom. */
import { partsOf, prefab } from '#engine';
import { LevelStar, PassList } from '#game/common/events';
import {
  AboveHomeBar,
  At,
  BalancedText,
  Balances,
  Bar,
  BelowNotch,
  Bottom,
  CandyButton,
  color,
  Deck,
  DoneMark,
  Icon,
  Page,
  PageHead,
  Paper,
  Paragraph,
  Pulse,
  RedDot,
  SlideIn,
  Tappable,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { DEggMineBPView } from './DEggMineBPView';
import { CaveGround } from './PlainGround';
import { MiningPassRow } from './pass/DEggMineBPItem';

const TRACK_X = { free: 177, luxury: 573 };
const DECK = 1104;

export const bundles = ['mining', 'pass'];

export default prefab(() => {
  const view = partsOf(DEggMineBPView);
  return (
    <Page name="DEggMineBPView">
      <DEggMineBPView parts={view} />
      <SlideIn />
      <CaveGround />
      <Top>
        <BelowNotch />
        <PageHead text="christma_62" room={420} back={[DEggMineBPView, 'onClickClose']} />
        <Balances of={['diamond']} />
        <Bar
          name="score"
          bar={view.ScoreProgress}
          label={view.ScoreLab}
          x={112}
          y={178}
          w={570}
          h={44}
          paint="yellow"
        />
        <LevelStar name="grade" ref={view.LvNode} label={view.LvLab} x={98} y={198} size={106} />
        <Icon icon="pickaxe" x={682} y={198} size={84} />
        <Paper x={16} y={262} w={718} h={1400} />
        <BalancedText text="mining_19" x={TRACK_X.free} y={330} w={260} h={80} size={28} paint={color.muted} strong />
        <CandyButton
          name="unlock"
          ref={view.unlockButton}
          x={TRACK_X.luxury - 162}
          y={286}
          text="christma_53"
          textSize={28}
          size={[300, 88]}
          click={[DEggMineBPView, 'onClickBtnUnlock']}
          main
        />
        <At name="purchased" ref={view.purchased} x={TRACK_X.luxury}>
          <Text text="mining_21" y={312} size={28} anchor="middle" paint="#6a3bb5" max={270} strong />
          <DoneMark text="SHOP_FUFEI27" y={350} />
        </At>
      </Top>
      <PassList ladder={view.ladder} item={<MiningPassRow />} y={388} foot={DECK} />
      <Bottom>
        <AboveHomeBar />
        <Deck y={DECK} />
        <Tappable name="chest" x={24} y={DECK + 20} w={702} h={190} click={[DEggMineBPView, 'onClickBtnLoop']}>
          <Icon ref={view.shutChest} icon="chestGold" x={84} y={98} size={142} />
          <Icon name="due" ref={view.LoopCanGot} icon="chestGoldOpen" x={84} y={98} size={142}>
            <Pulse swell={1.1} seconds={0.9} />
            <RedDot x={62} y={-58} />
          </Icon>
          <Icon ref={view.LoopLock} icon="lock" x={140} y={142} size={62} />
          <Title text="christma_51" x={182} y={28} size={34} anchor="start" max={500} />
          <Paragraph label={view.LoopLab} x={182} y={68} w={510} h={66} size={23} paint="#e9dcff" />
          <Bar
            name="count"
            bar={view.LoopProgress}
            look={view.loopLook}
            label={view.LoopProgressLab}
            x={182}
            y={128}
            w={500}
            h={42}
          />
        </Tappable>
      </Bottom>
    </Page>
  );
});
