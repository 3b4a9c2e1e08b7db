/** The upper half of a mode's own result page: rays, the troop, and one word. Its children lie below y 624. */
import { Component, partsOf, tween } from '#engine';
import { At, Blocker, Burst, Confetti, Page, type Placed, Ribbon } from '#game/common/widgets';
import { Crowd } from './Crowd';
import { RainCloud } from './LosePanel';

class Outcome extends Component {
  crowd!: Crowd;
  isWin = false;
  heroIds: readonly number[] = [];

  override start() {
    if (this.isWin) this.crowd.cheer(this.heroIds);
    else this.crowd.grieve(this.heroIds);
    tween(this.node).to(0.2, { opacity: 255 }).start();
  }
}

export function OutcomePage({
  isWin,
  heroIds,
  children,
}: Pick<Outcome, 'isWin' | 'heroIds'> & Pick<Placed, 'children'>) {
  const own = partsOf(Outcome);
  return (
    <Page name={isWin ? 'won' : 'lost'} opacity={0}>
      <Outcome parts={own} isWin={isWin} heroIds={heroIds} />
      <Burst paint={isWin ? '#3d8fe0' : '#5d6788'} y={360} />
      <Blocker />
      {isWin ? <Confetti y={-190} h={830} /> : <RainCloud y={-40} />}
      <At x={375} y={466}>
        <Crowd ref={own.crowd} />
      </At>
      <Ribbon
        x={35}
        y={474}
        w={680}
        h={132}
        size={86}
        paint={isWin ? 'yellow' : 'steel'}
        text={isWin ? 'COMMON_WIN' : 'COMMON_LOSE'}
      />
      {children}
    </Page>
  );
}
