/** The page of a win: the troop cheers, the rewards pop in, and the next fight begins by a button or a count-down. */
import { type Label, type Node, partsOf, type Ref } from '#engine';
import { heroOfGoods } from '#game/common/cells/goodsLook';
import { At, Burst, Confetti, Page, Ribbon, TapAnywhere, Title } from '#game/common/widgets';
import { replacePrefix } from '#game/data/goodsKey';
import type { Rewards } from '#game/data/records';
import type { Verdict } from '../FightMode';
import { Crowd } from './Crowd';
import { showConquest } from './conquest';
import { EndButtons, type EndHandlers, EndPanel } from './EndPanel';
import { type Prizes, PrizesPart } from './Prizes';

const COUNT_DOWN_SECONDS = 3;
/** How much lower the troop stands if there are no rewards. */
const WITHOUT_PRIZES = 200;

type Win = Pick<Verdict, 'rewards' | 'sequel' | 'boss'>;

export class WinPanel extends EndPanel {
  /** The troop and the ribbon. */
  cheers!: Node;
  /** The rays behind them. */
  shine!: Node;
  prizes!: Prizes;
  countDown!: Label;
  /** The background for the end of a chapter. */
  gold!: Node;
  onCountedDown?: () => void;

  #secondsLeft = 0;

  show(heroIds: readonly number[], { rewards, sequel = 'none', boss }: Win) {
    this.appear();
    this.prizes.show(rewards);
    this.cheers.y = this.shine.y = this.prizes.node.active ? 0 : -WITHOUT_PRIZES;
    this.gold.active = boss !== undefined;
    if (boss) showConquest(this.crowd, heroIds, boss);
    else this.crowd.cheer(heroIds, newcomerOf(rewards));
    this.goOnButton.active = sequel !== 'none';
    this.countDown.node.active = sequel === 'byItself';
    if (sequel !== 'byItself') return;
    this.showSecondsLeft(COUNT_DOWN_SECONDS);
    this.schedule(this.updateNextCD, 1);
  }

  override hide() {
    this.stopCountDown();
    super.hide();
  }

  stopCountDown() {
    this.unschedule(this.updateNextCD);
    this.countDown.node.active = false;
  }

  private updateNextCD() {
    this.showSecondsLeft(this.#secondsLeft - 1);
    if (this.#secondsLeft > 0) return;
    this.stopCountDown();
    this.onCountedDown?.();
  }

  private showSecondsLeft(seconds: number) {
    this.#secondsLeft = seconds;
    this.countDown.string = `(${seconds}s)`;
  }
}

function newcomerOf(rewards: Rewards) {
  const newcomer = Object.keys(rewards).find((key) => key.startsWith('heroNew'));
  return newcomer ? heroOfGoods(replacePrefix(newcomer.split('+')[0])) : undefined;
}

export function WinPanelPart({ panel, ...handlers }: EndHandlers & { panel: Ref<WinPanel> }) {
  const own = partsOf(WinPanel);
  return (
    <Page name="win" active={false}>
      <Burst paint="#3d8fe0" y={420} shine={own.shine} />
      <At ref={own.gold}>
        <Burst paint="#e8882a" y={420} />
      </At>
      <TapAnywhere click={handlers.close} />
      <Confetti y={-190} h={930} count={56} />
      <At>
        <At ref={own.cheers}>
          <At x={375} y={552}>
            <Crowd ref={own.crowd} />
          </At>
          <Ribbon x={35} y={560} w={680} h={140} paint="yellow" text="COMMON_WIN" size={92} />
        </At>
      </At>
      <PrizesPart prizes={own.prizes} />
      <EndButtons {...handlers} name="next" text="GQ_NEXT" goOnButton={own.goOnButton} />
      <Title name="nextTime" label={own.countDown} x={648} y={1196} size={44} />
      <WinPanel ref={panel} parts={own} />
    </Page>
  );
}
