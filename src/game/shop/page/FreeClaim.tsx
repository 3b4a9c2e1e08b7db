/** The button of a box that is claimed for nothing or for a video, with the claims or the time left. */
import { Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { secondsUntilVideo } from '#game/common/videoClaim';
import { At, Candy, CandyButton, type Click, type Placed } from '#game/common/widgets';
import { isVip } from '#game/data/lookups/purchases';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';
import { type FreeBox, getBoxDataById } from '../boxes';

export class FreeClaim extends Component {
  box!: FreeBox;
  /** The three looks of the button, of which one shows. */
  free!: Node;
  video!: Node;
  vip!: Node;
  timeLab!: Label;
  red!: Node;

  redraw() {
    const { firstFree = 0, remainCnt = 0 } = getBoxDataById(this.box.uuid);
    const wait = secondsUntilVideo(this.box.slot);
    this.vip.active = isVip();
    this.free.active = !isVip() && firstFree > 0;
    this.video.active = !isVip() && firstFree <= 0;
    this.red.active = firstFree > 0;

    if (wait > 0) i18nUtil.t(this.timeLab, 'CURRENCY_TIME_TISHI', { 1: formatTime(wait * 1000) });
    else i18nUtil.t(this.timeLab, 'ONHOOK_REMAIN_COUNT', { 1: remainCnt });

    for (const button of [this.free, this.video, this.vip]) {
      const candy = button.getComponent(Candy);
      if (candy) candy.paint = wait > 0 || remainCnt <= 0 ? 'grey' : 'green';
    }
  }
}

interface ClaimButtonProps extends Placed {
  claim: Ref<FreeClaim>;
  box: FreeBox;
  size: [w: number, h: number];
  click: Click;
  timeLab: Ref<Label>;
  red: Ref<Node>;
}

export function ClaimButton({ claim, box, size, click, timeLab, red, ...at }: ClaimButtonProps) {
  const own = partsOf(FreeClaim);
  return (
    <At {...at}>
      <FreeClaim ref={claim} parts={own} box={box} timeLab={timeLab} red={red} />
      <CandyButton name="claim" ref={own.free} text="SHOP_FREE" size={size} click={click} />
      <CandyButton name="claim" ref={own.video} text="SHOP_FREE" mark="camera" size={size} click={click} />
      <CandyButton name="claim" ref={own.vip} text="VIP_PRIVILEGE" size={size} click={click} />
    </At>
  );
}
