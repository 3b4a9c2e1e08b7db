/** The board's main button: it starts the roulette, stops it, and waits while the turn plays. */
import { type Button, Component, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { type Candy, CandyButton, type Click, Halo } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { SoundLoop } from './motions';

export enum StartBtnState {
  CanStart = 1,
  CanStop,
  Moving,
}

const TEXTS = {
  [StartBtnState.CanStart]: 'TJP_136',
  [StartBtnState.CanStop]: 'CJ_HD19',
  [StartBtnState.Moving]: 'CJ_HD17',
};
const MUSIC_UNDER_ROULETTE = 0.1;

export class StartButton extends Component {
  button!: Button;
  candy!: Candy;
  label!: Label;
  mark!: Sprite;
  halo!: Node;

  state = StartBtnState.CanStart;
  readonly #loop = new SoundLoop(SoundType.ny_start_loop);

  updateBtn(state: StartBtnState) {
    this.state = state;
    i18nUtil.t(this.label, TEXTS[state]);
    this.button.interactable = state !== StartBtnState.Moving;
    this.candy.paint = state === StartBtnState.Moving ? 'grey' : 'yellow';
    this.mark.node.active = state === StartBtnState.CanStart;
    this.halo.active = state === StartBtnState.CanStop;
    this.stopRouletteSound();
    if (state !== StartBtnState.CanStop) return;
    SoundManager._ins.changeMusicVolume(MUSIC_UNDER_ROULETTE);
    this.#loop.start();
  }

  stopRouletteSound() {
    this.#loop.stop();
    SoundManager._ins.changeMusicVolume(1);
  }
}

export function Start({ start, click }: { start: Ref<StartButton>; click: Click }) {
  const own = partsOf(StartButton);
  const place = { x: 185, y: 1182 };
  return (
    <>
      <Halo ref={own.halo} {...place} w={380} h={116} active={false} />
      <CandyButton
        name="start"
        {...place}
        button={own.button}
        candy={own.candy}
        label={own.label}
        click={click}
        size="large"
        text="TJP_136"
        mark="food"
        markSprite={own.mark}
        main
      >
        <StartButton ref={start} parts={own} />
      </CandyButton>
    </>
  );
}
