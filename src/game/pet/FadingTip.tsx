/** A few words that stand in the middle of the page for a moment. */
import { Component, Label, type Ref, ref, tween } from '#engine';
import { At, Plate, Title } from '#game/common/widgets';

export class TipPlate extends Component {
  tipsLab!: Label;

  show(text: string) {
    const { node } = this;
    node.stopTweens();
    Object.assign(node, { active: true, opacity: 0 });
    this.tipsLab.string = text;
    tween(node).to(0.2, { opacity: 255 }).delay(1.4).to(0.4, { opacity: 0 }).set({ active: false }).start();
  }
}

export function FadingTip({ tip }: { tip: Ref<TipPlate> }) {
  const tipsLab = ref(Label);
  return (
    <At name="tip" x={375} y={670} active={false}>
      <TipPlate ref={tip} tipsLab={tipsLab} />
      <Plate h={74} padding={40} look={{ paint: '#4a2c52', radius: 30, cutY: 7 }}>
        <Title label={tipsLab} y={-2} size={32} max={640} rich />
      </Plate>
    </At>
  );
}
