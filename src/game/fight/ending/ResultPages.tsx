/** The end of a fight: its sounds, and the page that the verdict calls for. */
import { Component, director, type Node, partsOf, type Ref } from '#engine';
import { type Click, Page } from '#game/common/widgets';
import type { Hero } from '#game/data/records';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { UIView } from '#game/module/UIView';
import type { PageButtons, Verdict } from '../FightMode';
import type { Advice } from './advice';
import { type LosePanel, LosePanelPart } from './LosePanel';
import { type WinPanel, WinPanelPart } from './WinPanel';

const MUSIC_UNDER_RESULT = 0.4;
/** A tap this soon after the page has appeared was meant for the fight. Whoever taps again and again needs longer. */
const UNSEEN_SECONDS = 0.25;
const IGNORED_SECONDS = 1;

export class ResultPages extends Component {
  winPanel!: WinPanel;
  losePanel!: LosePanel;
  modePage!: Node;
  onCountedDown?: () => void;
  ignoresTaps = false;

  /** The sounds that stop when the page closes. */
  readonly #sounds: number[] = [];

  override onLoad() {
    this.winPanel.onCountedDown = () => this.goOn();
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
    UIView._ins.clickBlock.raise(this);
    this.scheduleOnce(this.unblock, UNSEEN_SECONDS * director.timeScale);
  }

  /** For a player who is tapping on the fight: his next tap would close the page unseen, or follow an advice. */
  ignoreTaps() {
    this.ignoresTaps = true;
    this.scheduleOnce(this.heedTaps, IGNORED_SECONDS * director.timeScale);
  }

  stopCountDown() {
    this.winPanel.stopCountDown();
  }

  hide() {
    this.unschedule(this.goOn);
    for (const end of [this.unblock, this.heedTaps]) {
      this.unschedule(end);
      end.call(this);
    }
    this.winPanel.hide();
    this.losePanel.hide();
    this.modePage.destroyChildren();
    SoundManager._ins.changeMusicVolume(1);
    for (const id of this.#sounds.splice(0)) SoundManager._ins.stopEffect(id);
  }

  #play(sound: SoundType) {
    SoundManager._ins.playEffect(sound, false, false, (id) => this.#sounds.push(id));
  }

  private unblock() {
    UIView._ins.clickBlock.lower(this);
  }

  private heedTaps() {
    this.ignoresTaps = false;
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
      <ResultPages ref={pages} parts={own} />
    </Page>
  );
}
