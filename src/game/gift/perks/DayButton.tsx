/** The button of a calendar: lit while today's claim waits. A grey one still takes the tap. */
import { Component, Label, Node, type Ref, ref } from '#engine';
import { AboveHomeBar, Bottom, Candy, CandyButton, type Click, Halo } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';

const BOX = { x: 185, y: 1072, w: 380, h: 104 };

export class DayButtonLook extends Component {
  candy!: Candy;
  caption!: Label;
  halo!: Node;

  show(isLit: boolean, text: string) {
    this.candy.paint = isLit ? 'yellow' : 'grey';
    this.candy.breathes = isLit;
    this.halo.active = isLit;
    i18nUtil.t(this.caption, text);
  }
}

export function DayButton({ look, click }: { look: Ref<DayButtonLook>; click: Click }) {
  const [candy, caption, halo] = [ref(Candy), ref(Label), ref(Node)];
  const { x, y, w, h } = BOX;
  return (
    <Bottom>
      <AboveHomeBar />
      <DayButtonLook ref={look} {...{ candy, caption, halo }} />
      <Halo ref={halo} {...BOX} />
      <CandyButton name="claimToday" {...{ x, y, candy, click }} size={[w, h]} label={caption} />
    </Bottom>
  );
}
