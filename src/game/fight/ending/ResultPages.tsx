/** The end of a fight: its sounds, and the page that the verdict calls for. */
import { Component, clock, director, type Node, partsOf, type Ref } from '#engine';
import { Blocker, type Click, Page } from '#game/common/widgets';
import type { Hero } from '#game/data/records';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import type { PageButtons, Verdict } from '../FightMode';
import type { Advice } from './advice';
import { type LosePanel, LosePanelPart } from './LosePanel';
import { type WinPanel, WinPanelPart } from './WinPanel';

const MUSIC_UNDER_RESULT = 0.4;
/**
 * A tap this soon after the page has appeared was meant for the fight: it would close the page unseen, or follow an
 * advice. A player who is tapping on the fight needs longer to notice the page and to stop.
 */
const UNSEEN_SECONDS = { usual: 0.25, whileTapping: 1 };
/** After a pause this long, the player is not tapping any more. */
const REST_MS = 1500;

export class ResultPages extends Component {
  winPanel!: WinPanel;
  losePanel!: LosePanel;
  modePage!: Node;
  /** Lies over the page, and takes its taps. */
  cover!: Node;
  onCountedDown?: () => void;

  /** The sounds that stop when the page closes. */
  readonly #sounds: number[] = [];
  #tappedAt = Number.NEGATIVE_INFINITY;

  override onLoad() {
    this.winPanel.onCountedDown = () => this.goOn();
  }

  /** The player is tapping on the fight, and may go on when the page appears. */
  expectTaps() {
    this.#tappedAt = clock.now();
  }

  soundEnd() {
    this.#play(SoundType.battle_end);
  }

  show(verdict: Verdict, fighters: readonly Hero[], buttons: PageButtons) {
    const heroIds = fighters.map(({ uuid }) => uuid);
    SoundManager._ins.changeMusicVolume(MUSIC_UNDER_RESULT);
    this.#play(verdict.win ? SoundType.battle_won : SoundType.battle_lost);
    if (verdict.page) this.modePage.addChild(verdict.page(buttons));
    else if (verdict.win) this.winPanel.show(heroIds, verdict);
    else this.losePanel.show(heroIds, { restart: verdict.offersRestart ?? false });
    if (verdict.goesOnAfter) this.scheduleOnce(this.goOn, verdict.goesOnAfter);
    this.cover.active = true;
    const isTapping = clock.now() - this.#tappedAt < REST_MS;
    const seconds = isTapping ? UNSEEN_SECONDS.whileTapping : UNSEEN_SECONDS.usual;
    this.scheduleOnce(this.uncover, seconds * director.timeScale);
  }

  stopCountDown() {
    this.winPanel.stopCountDown();
  }

  hide() {
    this.unschedule(this.goOn);
    this.unschedule(this.uncover);
    this.uncover();
    this.winPanel.hide();
    this.losePanel.hide();
    this.modePage.destroyChildren();
    SoundManager._ins.changeMusicVolume(1);
    for (const id of this.#sounds.splice(0)) SoundManager._ins.stopEffect(id);
  }

  #play(sound: SoundType) {
    SoundManager._ins.playEffect(sound, false, false, (id) => this.#sounds.push(id));
  }

  private uncover() {
    this.cover.active = false;
  }

  private goOn() {
    this.onCountedDown?.();
  }
}

interface ResultPagesProps extends PageButtons {
  pages: Ref<ResultPages>;
  next: Click;
  restart: Click;
  follow: (advice: Advice) => Click;
}

export function ResultPagesPart({ pages, next, restart, follow, ...buttons }: ResultPagesProps) {
  const own = partsOf(ResultPages);
  return (
    <Page>
      <WinPanelPart {...buttons} panel={own.winPanel} goOn={next} />
      <LosePanelPart {...buttons} panel={own.losePanel} goOn={restart} follow={follow} />
      <Page ref={own.modePage} />
      <Blocker ref={own.cover} active={false} />
      <ResultPages ref={pages} parts={own} />
    </Page>
  );
}
