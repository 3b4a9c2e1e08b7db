/** The trail of the swiping finger. Twice a second it tells the heroes how much faster they attack for it. */
import { Component, easing, MotionStreak, type Node, partsOf, refs, type TouchEvent, tween, Widget } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { At, Bottom, color, Icon, Page } from '#game/common/widgets';

const WINDOW_SECONDS = 0.5;
/** How far the finger must swipe within `WINDOW_SECONDS` to shorten the heroes' intervals by a second. */
const WAY_FOR_A_SECOND = 5000;
const HAND_STROKE = 340;
const BANDS = [
  [color.orange, 40],
  [color.yellow, 27],
  ['#fffbe0', 12],
] as const;

class Swipes extends Component {
  streakNode!: Node;
  bands: MotionStreak[] = [];
  /** Shows how to swipe until the first touch. */
  hand!: Node;

  #updateTime = 0;
  #moveDis = 0;

  override onLoad() {
    this.node.on('touchstart', this.onTouchStart, this);
    this.node.on('touchmove', this.follow, this);
    const { x } = this.hand;
    tween(this.hand)
      .to(0.6, { x: x + HAND_STROKE }, easing.sineInOut)
      .to(0.6, { x }, easing.sineInOut)
      .repeatForever()
      .start();
  }

  override update(dt: number) {
    this.#updateTime += dt;
    if (this.#updateTime <= WINDOW_SECONDS) return;
    EventCenter.dispatchEvent(EventConst.UPDATE_BAT_GAME_RATE, this.#moveDis / WAY_FOR_A_SECOND);
    this.#updateTime = 0;
    this.#moveDis = 0;
  }

  /** The distance from the last touch to a new one counts as swiped, but leaves no line. */
  private onTouchStart(touch: TouchEvent) {
    this.follow(touch);
    this.hand.active = false;
    this.streakNode.active = true;
    for (const band of this.bands) band.reset();
  }

  private follow({ location }: TouchEvent) {
    const { streakNode } = this;
    const to = this.node.toLocal(location);
    this.#moveDis += Math.hypot(to.x - streakNode.x, to.y - streakNode.y);
    streakNode.position = to;
  }
}

/** Takes every touch that nothing in front of it takes. */
export function SwipesPart() {
  const own = partsOf(Swipes);
  const bands = refs(MotionStreak, BANDS.length);
  return (
    <Page>
      <Bottom>
        <Icon name="hand" ref={own.hand} icon="finger" x={220} y={1250} size={120} />
      </Bottom>
      <At name="swipes">
        <Widget all={0} />
        <node ref={own.streakNode} active={false}>
          {BANDS.map(([paint, stroke], i) => (
            <node>
              <MotionStreak ref={bands[i]} color={paint} stroke={stroke} />
            </node>
          ))}
        </node>
        <Swipes parts={own} bands={bands} />
      </At>
    </Page>
  );
}
