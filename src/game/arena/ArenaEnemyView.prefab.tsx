/** The opponent's portrait, strength and troop, over the buttons for another opponent and for the fight. */
import { type Label, partsOf, prefab, type Ref } from '#engine';
import { Lineup, PlayerHead } from '#game/common/cells';
import { DialogBalances } from '#game/common/DialogBalances';
import {
  BalancePill,
  CandyButton,
  color,
  Dialog,
  Flat,
  Icon,
  Page,
  PaidButton,
  Text,
  Title,
  Well,
} from '#game/common/widgets';
import { ArenaEnemyView } from './ArenaEnemyView';

const CHANGE = { x: 32, y: 530, size: [268, 116], paint: 'blue', click: [ArenaEnemyView, 'onClickChange'] } as const;
const FIGHT = { x: 318, y: 530, size: [336, 116], main: true, click: [ArenaEnemyView, 'onClickBattle'] } as const;

const Value = ({ x, mark, label }: { x: number; mark: string; label: Ref<Label> }) => (
  <Flat x={x} y={168} w={198} h={56} radius={26} paint={color.paperDeep}>
    <Icon icon={mark} x={32} y={27} size={46} />
    <Text name={mark} label={label} x={62} y={29} size={29} max={126} strong />
  </Flat>
);

/** Words that need two lines on a button of this width. */
const TwoLines = ({ w, text, ink }: { w: number; text: string; ink: string }) => (
  <Title text={text} x={w / 2} y={52} w={Math.min(w - 50, 230)} h={84} size={33} ink={ink} />
);

export default prefab(() => {
  const view = partsOf(ArenaEnemyView);
  return (
    <Page name="ArenaEnemyView">
      <ArenaEnemyView parts={view} />
      <Dialog w={686} h={692} y={326} paint="red" title="HERO_BUFF_271" close={[ArenaEnemyView, 'onClickClose']}>
        <PlayerHead item={view.head} x={44} y={66} size={164} />
        <Title name="name" label={view.nameLab} x={234} y={112} size={44} anchor="start" max={400} />
        <Value x={234} mark="fist" label={view.powerLab} />
        <Value x={446} mark="trophy" label={view.scoreLab} />
        <Well x={32} y={262} w={622} h={166} />
        <Lineup row={view.lineup} x={44} y={288} w={598} size={114} />
        <BalancePill goods="arenaTicket" x={400} y={456} more={[ArenaEnemyView, 'onClickAddTicket']} />
        <CandyButton
          name="change"
          ref={view.freeNodeC}
          {...CHANGE}
          face={<TwoLines w={268} text="HERO_BUFF_272" ink="#24466f" />}
        />
        <PaidButton
          name="change"
          ref={view.costNodeC}
          {...CHANGE}
          text="HERO_BUFF_274"
          mark="gold"
          amount={{ label: view.changeCostLab }}
        />
        <CandyButton
          name="fight"
          ref={view.freeNodeB}
          {...FIGHT}
          face={<TwoLines w={336} text="HERO_BUFF_273" ink="#7a3a1c" />}
        />
        <PaidButton
          name="fight"
          ref={view.costNodeB}
          {...FIGHT}
          text="COMMON_CHALLENGE"
          mark="ticketArena"
          amount={{ label: view.battleCostLab }}
        />
      </Dialog>
      <DialogBalances of={['gold', 'diamond', 'arenaCoin']} />
    </Page>
  );
});
