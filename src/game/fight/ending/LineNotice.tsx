/** Tells the player what became of a request that the fight cannot go on without. */
import { Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { BalancedText, CandyButton, type Click, Dialog, Page } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playOpening } from '#game/module/effects/opening';
import { UIView } from '#game/module/UIView';
import { PATIENCE_MS } from '#game/network/notices';
import type { Phase } from '../Bout';

const BUTTON = { w: 250, h: 92, leftOfTwo: -135 };

const WAITS: Phase[] = ['fetching', 'starting', 'reporting'];
const FAILURES: Partial<Record<Phase, string>> = {
  fetchFailed: 'FIGHT_NO_ENEMY',
  reportFailed: 'FIGHT_REPORT_FAILED',
  reportRefused: 'FIGHT_REPORT_REFUSED',
  reportLost: 'FIGHT_REPORT_LOST',
};

export class LineNotice extends Component {
  dialog!: Node;
  message!: Label;
  retryButton!: Node;
  leaveButton!: Node;

  onDisable() {
    UIView._ins.waitNote.lower(this);
  }

  show(phase: Phase) {
    const failure = FAILURES[phase];
    UIView._ins.waitNote.lower(this);
    this.unschedule(this.askForPatience);
    if (WAITS.includes(phase)) this.scheduleOnce(this.askForPatience, PATIENCE_MS / 1000);
    this.dialog.active = failure !== undefined;
    if (!failure) return;
    i18nUtil.t(this.message, failure);
    this.retryButton.active = phase === 'fetchFailed' || phase === 'reportFailed';
    this.leaveButton.x = this.retryButton.x + BUTTON.leftOfTwo * (this.retryButton.active ? 2 : 1);
    playOpening(this.dialog, () => {});
  }

  private askForPatience() {
    UIView._ins.waitNote.raise(this);
  }
}

export function LineNoticePart({ notice, retry, leave }: { notice: Ref<LineNotice>; retry: Click; leave: Click }) {
  const own = partsOf(LineNotice);
  const button = { y: 284, size: [BUTTON.w, BUTTON.h] as const };
  return (
    <Page>
      <Page name="trouble" ref={own.dialog} active={false}>
        {/* Above the middle, where the toast of the failed request appears. */}
        <Dialog y={190} h={420} title="FIGHT_TROUBLE" paint="red">
          <BalancedText name="message" label={own.message} x={310} y={166} w={520} h={180} size={29} strong />
          <CandyButton name="leave" ref={own.leaveButton} {...button} paint="blue" text="FIGHT_LEAVE" click={leave} />
          <CandyButton name="retry" ref={own.retryButton} {...button} x={320} text="FIGHT_RETRY" click={retry} />
        </Dialog>
      </Page>
      <LineNotice ref={notice} parts={own} />
    </Page>
  );
}
