/** The button of a calendar: lit while today's reward can be claimed. A grey one still reacts to taps. */
import { Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { AboveHomeBar, Bottom, type Candy, CandyButton, type Click, color, Flat, Halo } from '#game/common/widgets';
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

/** The button below a calendar. `hasRule` draws a line under the list above it. */
export function DayButton({
  look,
  click,
  hasRule = false,
}: {
  look: Ref<DayButtonLook>;
  click: Click;
  hasRule?: boolean;
}) {
  const own = partsOf(DayButtonLook);
  const { x, y, w, h } = BOX;
  return (
    <Bottom>
      <AboveHomeBar />
      <DayButtonLook ref={look} parts={own} />
      <Flat x={26} y={1049} w={698} h={4} paint={color.paperEdge} radius={0} active={hasRule} />
      <Halo ref={own.halo} {...BOX} />
      <CandyButton name="claimToday" x={x} y={y} candy={own.candy} click={click} size={[w, h]} label={own.caption} />
    </Bottom>
  );
}
