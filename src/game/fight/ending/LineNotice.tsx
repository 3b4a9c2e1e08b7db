/** Tells the player what became of a request that the fight cannot go on without. */
import { Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { CandyButton, type Click, Dialog, Even, Note, Page } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playOpening } from '#game/module/effects/opening';
import type { Phase } from '../Bout';

/** An answer that comes sooner needs no word. */
const PATIENCE_SECONDS = 0.8;
const BUTTON = { w: 250, h: 92, leftOfTwo: -135 };

const WAITS: Partial<Record<Phase, string>> = {
  fetching: 'WAIT_SERVER',
  starting: 'WAIT_SERVER',
  reporting: 'FIGHT_WAIT_RESULT',
};
const FAILURES: Partial<Record<Phase, string>> = {
  fetchFailed: 'FIGHT_NO_ENEMY',
  reportFailed: 'FIGHT_REPORT_FAILED',
  reportRefused: 'FIGHT_REPORT_REFUSED',
  reportLost: 'FIGHT_REPORT_LOST',
};

export class LineNotice extends Component {
  waiting!: Node;
  waitingText!: Label;
  dialog!: Node;
  message!: Label;
  retryButton!: Node;
  leaveButton!: Node;

  show(phase: Phase) {
    const [wait, failure] = [WAITS[phase], FAILURES[phase]];
    this.waiting.active = false;
    this.unschedule(this.showWaiting);
    if (wait) {
      i18nUtil.t(this.waitingText, wait);
      this.scheduleOnce(this.showWaiting, PATIENCE_SECONDS);
    }
    this.dialog.active = failure !== undefined;
    if (!failure) return;
    i18nUtil.t(this.message, failure);
    this.retryButton.active = phase === 'fetchFailed' || phase === 'reportFailed';
    this.leaveButton.x = this.retryButton.x + BUTTON.leftOfTwo * (this.retryButton.active ? 2 : 1);
    playOpening(this.dialog, () => {});
  }

  private showWaiting() {
    this.waiting.active = true;
  }
}

export function LineNoticePart({ notice, retry, leave }: { notice: Ref<LineNotice>; retry: Click; leave: Click }) {
  const own = partsOf(LineNotice);
  const button = { y: 284, size: [BUTTON.w, BUTTON.h] as const };
  return (
    <Page>
      <Note name="waiting" ref={own.waiting} label={own.waitingText} x={375} y={380} size={30} active={false} />
      <Page name="trouble" ref={own.dialog} active={false}>
        {/* Above the middle, where the toast of the failed request appears. */}
        <Dialog y={190} h={420} title="FIGHT_TROUBLE" paint="red">
          <Even name="message" label={own.message} x={310} y={166} w={520} h={180} size={29} strong />
          <CandyButton name="leave" ref={own.leaveButton} {...button} paint="blue" text="FIGHT_LEAVE" click={leave} />
          <CandyButton name="retry" ref={own.retryButton} {...button} x={320} text="FIGHT_RETRY" click={retry} />
        </Dialog>
      </Page>
      <LineNotice ref={notice} parts={own} />
    </Page>
  );
}
