/** The meter of a player's luck: a bath whose water rises with each wish, and a duck on it. */
import { Component, clamp, easing, Label, Mask, type Node, partsOf, type Ref, ref, tween } from '#engine';
import { At, Box, type Click, Flat, Picture, type Placed, Slab, Tappable, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';

const JAR = { w: 124, h: 150 };
/** How far the water rises from empty to full. */
const RISE = 84;
const WAVE = { length: 124, speed: 26 };

export class LuckyMeter extends Component {
  jar!: Node;
  level!: Node;
  waves!: Node;
  duck!: Node;
  /** The two labels of the luck: one on the meter, one above the rules. */
  labels: Label[] = [];

  #seconds = 0;

  redraw() {
    const { luckyValue = 0, luckyCeil } = Data.ShopData;
    if (!luckyCeil) return;
    this.level.y = clamp(luckyValue / luckyCeil, 0, 1) * RISE;
    for (const label of this.labels) i18nUtil.t(label, 'HERO_BUFF_522', { 1: luckyValue });
  }

  /** Lets the meter bounce when luck has flown in. */
  pulse() {
    this.jar.stopTweens();
    tween(this.jar)
      .to(0.15, { scale: 1.1 })
      .call(() => this.redraw())
      .to(0.15, { scale: 1 })
      .start();
    this.duck.stopTweens();
    tween(this.duck).to(0.15, { y: 18 }, easing.quadOut).to(0.2, { y: 0 }, easing.quadIn).start();
  }

  override update(dt: number) {
    this.#seconds += dt;
    this.waves.x = -((this.#seconds * WAVE.speed) % WAVE.length);
    this.duck.angle = Math.sin(this.#seconds * 2.4) * 6;
  }
}

interface LuckyJarProps extends Placed {
  meter: Ref<LuckyMeter>;
  rulesTitle: Ref<Label>;
  click: Click;
}

export function LuckyJar({ meter, rulesTitle, ...button }: LuckyJarProps) {
  const own = partsOf(LuckyMeter);
  const points = ref(Label);
  return (
    <Tappable {...button} {...JAR}>
      <LuckyMeter ref={meter} parts={own} labels={[points, rulesTitle]} />
      <Box ref={own.jar} {...JAR}>
        <Flat x={7} y={7} w={110} h={136} radius={30} paint="#e6f7ff" alpha={0.75}>
          <Mask radius={30} />
          <At y={114}>
            <At name="water" ref={own.level}>
              <At ref={own.duck} x={55}>
                <Picture path="images/shop/duck" x={-41} y={-42} w={83} h={53} />
              </At>
              <At ref={own.waves}>
                <Picture path="images/shop/water" y={-10} w={248} h={170} />
              </At>
            </At>
          </At>
        </Flat>
        <Picture path="images/shop/jar" {...JAR} />
        <Slab x={-8} y={126} w={140} h={40} radius={18} paint="#5b3a8e" cutY={4} width={4.5} />
        <Title name="luck" label={points} x={62} y={145} size={22} max={124} edge={0.14} drop={0} />
      </Box>
    </Tappable>
  );
}
