/** How many of some goods to use: a slider between two buttons. */
import { Component, clamp, type Label, partsOf, type Ref, type Slider } from '#engine';
import type { MaskProgress } from '#game/module/MaskProgress';
import { TouchButton } from '#game/module/TouchButton';
import { At, color, type Placed, RoundButton, SliderBar, Text, Title, type Words } from '../widgets';
import { HoldRepeat } from './HoldRepeat';
import { INNER } from './ItemHead';

export class UseCount extends Component {
  usedCnt!: Label;
  usedSlider!: Slider;
  filled!: MaskProgress;
  onPicked?: (count: number) => void;

  #count = 1;
  #most = 0;

  /** The chosen count, at least 1; 0 while none can be used. */
  get count() {
    return Math.min(this.#count, this.#most);
  }

  /** Sets the highest count. The chosen one stays, unless it is too high now. */
  limitTo(most: number) {
    this.#most = Math.max(0, most);
    this.pick(this.#count);
  }

  onStep(amount: number) {
    this.pick(this.#count + amount);
  }

  onClickBtnSlider({ progress }: Slider) {
    this.pick(Math.floor(progress * this.#most));
  }

  private pick(count: number) {
    const most = this.#most;
    this.#count = clamp(count, 1, Math.max(1, most));
    this.usedCnt.string = `${this.count}/${most}`;
    this.usedCnt.color = most > 0 ? color.white : color.red;
    this.usedSlider.progress = most > 0 ? this.count / most : 1;
    this.filled.Progress = most > 0 ? this.count / most : 0;
    this.onPicked?.(this.count);
  }
}

/** Fits a dialog that is 620 wide; y is the middle of its heading. */
export function UseCounter({ counter, title, ...at }: Placed & { counter: Ref<UseCount>; title: Words }) {
  const own = partsOf(UseCount);
  const button = (name: string, mark: string, x: number, direction: 1 | -1) => (
    <RoundButton name={name} mark={mark} x={x} y={34} size={68}>
      <TouchButton />
      <HoldRepeat direction={direction} stepped={[UseCount, 'onStep']} resumes />
    </RoundButton>
  );
  return (
    <At name="counter" {...at}>
      <UseCount ref={counter} parts={own} />
      <Text {...title} x={INNER.x + 6} size={27} paint={color.muted} />
      <Title name="usedCnt" label={own.usedCnt} x={INNER.x + INNER.w - 4} size={34} anchor="end" />
      <SliderBar
        x={140}
        y={34}
        w={340}
        slider={own.usedSlider}
        filled={own.filled}
        slid={[UseCount, 'onClickBtnSlider']}
      />
      {button('less', 'minus', INNER.x, -1)}
      {button('more', 'plus', INNER.x + INNER.w - 68, 1)}
    </At>
  );
}
