/**
 * What happens before the first card. The title appears, and then the gate or the well in the middle of the page. Its
 * light changes up to the colour of the best card, and it moves down to where the cards fly from.
 */
import { Component, easing, Fill, MAX_HEIGHT, type Node, partsOf, type Ref, tween } from '#engine';
import { At, Icon, type Placed, TwinkleBurst } from '#game/common/widgets';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';

const TITLE = { from: 420, scale: 1.1, stands: 0.5, rises: 0.25 };
const SOURCE = { above: 480, scale: 1.25, full: 1.5, comes: 0.26, leaps: 0.18 };
/** The time between two colours of the light. */
const STEP_SECONDS = 0.27;
const LAST_STEP_SECONDS = 0.4;

export class Overture extends Component {
  title!: Node;
  /** The gate or the well. At the end it stands where the cards fly from. */
  source!: Node;
  halo!: Node;
  flash!: Node;
  twinkles!: Node;

  #home?: { title: number; source: number };

  /** Plays the overture. `lights` are the colours in their order, and `tint` gives one to the gate or the well. */
  play(
    lights: readonly string[],
    { isFirst, tint }: { isFirst: boolean; tint(light: string): void },
    onOver: () => void,
  ) {
    const { title, source } = this;
    this.#home ??= { title: title.y, source: source.y };
    const home = this.#home;
    if (isFirst) {
      Object.assign(title, { y: home.title - TITLE.from, scale: TITLE.scale });
      tween(title).delay(TITLE.stands).to(TITLE.rises, { y: home.title, scale: 1 }, easing.quadInOut).start();
    } else {
      SoundManager._ins.playEffect(SoundType.shop_hero_box);
    }
    tint(lights[0]);
    source.stopTweens();
    Object.assign(source, { active: true, y: home.source + SOURCE.above, scale: 0 });
    const rise = tween(source)
      .delay(isFirst ? TITLE.stands + TITLE.rises / 2 : 0)
      .to(SOURCE.comes, { scale: SOURCE.scale }, easing.backOut);
    for (const [step, light] of lights.entries()) {
      const isLast = step === lights.length - 1;
      const scale = SOURCE.scale + ((SOURCE.full - SOURCE.scale) * (step + 1)) / lights.length;
      rise
        .call(() => {
          tint(light);
          this.glow(light, step);
        })
        .to(isLast ? LAST_STEP_SECONDS : STEP_SECONDS, { scale }, easing.quadOut);
    }
    rise
      .call(() => this.burst())
      .to(SOURCE.leaps, { y: home.source, scale: 1 }, easing.quadIn)
      .call(onOver)
      .start();
  }

  private glow(light: string, step: number) {
    const { halo } = this;
    halo.stopTweens();
    Object.assign(halo, { color: light, opacity: 255, scale: 0.5 });
    tween(halo)
      .to(0.4, { scale: 3 + step, opacity: 0 }, easing.quadOut)
      .start();
    if (step > 0) SoundManager._ins.playEffect(SoundType.skill_cast);
  }

  private burst() {
    SoundManager._ins.playEffect(SoundType.skill_cast);
    this.twinkles.active = false;
    this.twinkles.active = true;
    tween(this.flash).set({ opacity: 210 }).to(0.3, { opacity: 0 }, easing.quadOut).start();
  }
}

/** The lights above the gate or the well, whose middle is at x, y. */
export function OvertureLights({
  overture,
  title,
  source,
  x = 0,
  y = 0,
}: Placed & {
  overture: Ref<Overture>;
  title: Ref<Node>;
  source: Ref<Node>;
}) {
  const own = partsOf(Overture);
  return (
    <At>
      <Icon ref={own.halo} path="images/dealing/ring" x={x} y={y - SOURCE.above} size={300} opacity={0} />
      <At ref={own.twinkles} x={x} y={y - SOURCE.above} active={false}>
        <TwinkleBurst count={30} reach={460} />
      </At>
      <At ref={own.flash} x={375} y={667} width={800} height={MAX_HEIGHT + 40} opacity={0}>
        <Fill color="#fffbe8" />
      </At>
      <Overture ref={overture} parts={own} title={title} source={source} />
    </At>
  );
}
