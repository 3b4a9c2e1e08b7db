/** Tells that auto-forge is on, in the place of the hint and of the auto-forge button. */
import { Component, easing, Label, type Ref, ref, tween } from '#engine';
import { type Click, CloseButton, color, Icon, type Placed, Slab, Spin, Title } from '#game/common/widgets';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';

const POP = { from: 0.2, seconds: 0.5 };

export class RunningBadge extends Component {
  label!: Label;
  #dots = 0;

  override onLoad() {
    this.count();
    this.schedule(this.count, 1);
  }

  grow(onDone: () => void) {
    this.node.stopTweens();
    Object.assign(this.node, { active: true, scale: POP.from });
    tween(this.node).to(POP.seconds, { scale: 1 }, easing.backOut).call(onDone).start();
  }

  shrink(onDone: () => void) {
    this.node.stopTweens();
    const hide = () => {
      this.node.active = false;
      onDone();
    };
    tween(this.node).to(POP.seconds, { scale: POP.from }, easing.backIn).call(hide).start();
  }

  private count() {
    this.#dots = (this.#dots % 3) + 1;
    write(this.label, () => i18n.t('TJP_141') + '.'.repeat(this.#dots));
  }
}

export function RunningBadgePart({ badge, stop, ...at }: Placed & { badge: Ref<RunningBadge>; stop: Click }) {
  const label = ref(Label);
  return (
    <Slab
      name="running"
      {...at}
      w={530}
      h={82}
      radius={38}
      paint={color.slate}
      cutY={8}
      rim={4}
      width={6}
      active={false}
    >
      <RunningBadge ref={badge} label={label} />
      <Icon icon="settings" x={43} y={49} size={46}>
        <Spin degreesPerSecond={72} />
      </Icon>
      <Icon icon="settings" x={73} y={27} size={36}>
        <Spin degreesPerSecond={-72} />
      </Icon>
      <Title label={label} x={102} y={39} size={27} anchor="start" max={344} />
      <CloseButton name="stop" x={457} y={3} size={66} click={stop} />
    </Slab>
  );
}
