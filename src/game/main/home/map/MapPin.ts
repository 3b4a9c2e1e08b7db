/** The player's head on a pin. It floats over the current section and hops on to the next. */
import { Component, easing, type Node, type Point, type Sprite, tween } from '#engine';
import { showPortrait } from '#game/common/utils/portrait';
import { Data } from '#game/data/Data';

const HOP = { crouch: 0.14, flight: 0.42, landing: 0.25, height: 120 };
const FLOAT = { seconds: 0.9, height: 9 };

export class MapPin extends Component {
  /** The part that floats and is squashed in a hop, while the node itself moves. */
  body!: Node;
  headSpr!: Sprite;

  override onLoad() {
    tween(this.body)
      .to(FLOAT.seconds, { y: FLOAT.height }, easing.sineInOut)
      .to(FLOAT.seconds, { y: 0 }, easing.sineInOut)
      .repeatForever()
      .start();
  }

  showHead() {
    showPortrait(this.headSpr, Data.PlayerData.headImg);
  }

  /** Puts the pin on a place. A hop that is under way ends without its callback. */
  standAt(place: Point) {
    this.node.stopTweens();
    this.node.position = place;
    this.node.scale = 1;
  }

  hopTo(place: Point, { onLeft, onLanded }: { onLeft(): void; onLanded(): void }) {
    const { node } = this;
    const peak = Math.max(node.y, place.y) + HOP.height;
    node.stopTweens();
    tween(node)
      .to(HOP.crouch, { scaleX: 1.15, scaleY: 0.78 }, easing.quadOut)
      .call(onLeft)
      .set({ scaleX: 0.92, scaleY: 1.1 })
      .bezierTo(HOP.flight, { x: node.x, y: peak }, { x: place.x, y: peak }, place)
      .set({ scaleX: 1.18, scaleY: 0.76 })
      .call(onLanded)
      .to(HOP.landing, { scaleX: 1, scaleY: 1 }, easing.backOut)
      .start();
  }
}
