/** The page after a won fight for a caged pet: the pet jumps free, says thanks and hands over its gift. */
import { Component, easing, type Node, partsOf, Skeleton, tween } from '#engine';
import {
  At,
  BalancedText,
  Bubble,
  Burst,
  Confetti,
  GroundShadow,
  Page,
  Ribbon,
  TapAnywhere,
  TapToClose,
} from '#game/common/widgets';
import type { Rewards } from '#game/data/records';
import { StatisticsButton } from '#game/fight/ending/EndPanel';
import { type Prizes, PrizesPart } from '#game/fight/ending/Prizes';
import type { PageButtons } from '#game/fight/FightMode';
import { CAPTIVE } from './Cage';

const THANKS_SECONDS = 0.5;

class Rescue extends Component {
  rewards: Rewards = {};
  pet!: Skeleton;
  thanks!: Node;
  prizes!: Prizes;

  override onLoad() {
    tween(this.node).set({ opacity: 0 }).to(0.2, { opacity: 255 }).start();
    this.pet.play('appear', { next: 'start' });
    tween(this.thanks)
      .delay(THANKS_SECONDS)
      .call(() => this.prizes.show(this.rewards))
      .to(0.3, { scale: 1 }, easing.backOut)
      .start();
  }
}

export function RescuePage({ rewards, close, statistics }: PageButtons & { rewards: Rewards }) {
  const own = partsOf(Rescue);
  return (
    <Page name="winNodePet">
      <Burst paint="#3fa56b" y={470} />
      <TapAnywhere click={close} />
      <Confetti y={-190} h={930} count={56} />
      <Ribbon x={35} y={70} w={680} h={132} paint="yellow" text="HERO_BUFF_606" size={54} />
      <GroundShadow x={375} y={676} r={130} />
      <At x={375} y={676} scale={3}>
        <Skeleton ref={own.pet} path={CAPTIVE} mix={0.1} />
      </At>
      <At ref={own.thanks} x={375} y={290} scale={0}>
        <Bubble x={-225} y={-66} w={450} h={138} />
        <BalancedText text="HERO_BUFF_607" y={-10} w={410} h={84} strong />
      </At>
      <PrizesPart prizes={own.prizes} />
      <StatisticsButton click={statistics} />
      <TapToClose y={1294} />
      <Rescue parts={own} rewards={rewards} />
    </Page>
  );
}
