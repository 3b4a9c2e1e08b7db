/** Rewards pop up in the middle of the screen and fly away: upwards, or into the bag. They change no data. */
import { easing, instantiate, type Node, type Point, prefab, random, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Global } from '#game/data/Global';
import { getFragmentInfo, replacePrefix } from '#game/data/goodsKey';
import { isBagItemGoods } from '#game/data/lookups/goods';
import type { Rewards } from '#game/data/records';
import { playCollect } from '#game/module/effects/flights';
import { UIView } from '#game/module/UIView';
import { CommonRewardItem } from '../CommonRewardItem';
import { Goods } from '../cells';
import { heroOfGoods } from '../cells/goodsLook';
import { getRwdPath } from '../utils/goodsPictures';
import { At, Disc, Icon } from '../widgets';

const SCATTER = 100;
/** The number of random places that an icon tries. It takes the one furthest from the icons in the air. */
const PLACES_TRIED = 8;
/** Discs that lie one over another, so that the glow has a soft edge. It is only a little wider than the icon. */
const GLOW = { paint: '#fff3b0', radii: [78, 70, 62, 54], opacity: 60 };
const DIP = 50;
const RISE = 400;
const STAGGER_SECONDS = 0.05;
const CARD_SCALE = 0.8;
/** `seconds` is the time for the dip, and again for the way after it; `scale` is that on arrival. */
const UPWARDS = { seconds: 0.6, scale: 0.5 };
const INTO_BAG = { seconds: 0.4, scale: 0.35 };
const SWARM_DIP_SECONDS = 0.5;
const BAG_STAYS_SECONDS = 1.5;

/** The events that are raised when the last icon of a swarm has landed. */
const COUNTER_EVENTS = {
  gold: EventConst.UPDATE_COIN,
  diamond: EventConst.UPDATE_DIAMOND,
  energy: EventConst.UPDATE_ENERGY,
  season: EventConst.UPDATE_MAIN_RED,
} as const;

const cardPrefab = prefab(() => <Goods name="flyingCard" preview={false} />);
/** A glow behind a flying icon, so that it can be seen well over any screen. */
const glowPrefab = prefab(() => (
  <At name="glow" zIndex={-1}>
    {GLOW.radii.map((r) => (
      <Disc r={r} paint={GLOW.paint} opacity={GLOW.opacity} />
    ))}
  </At>
));

interface Flight {
  /** The icon's place in the order in which the icons set off. */
  turn: number;
  seconds: number;
  dipSeconds?: number;
  scale: number;
  /** Where the icon flies. Without a target it rises and fades out. */
  target?: Point;
  onLanded(): void;
}

export class RewardFlights {
  private readonly bagFlights = new Set<Node>();

  /** Each hero flies as one card, and every other kind of goods as a swarm. */
  flyUp(rewards: Rewards) {
    let turn = 0;
    for (const [key, count] of entriesOf(rewards)) {
      const card = heroOfGoods(key) !== undefined && createItem(key, count);
      if (card) fly(card, { ...UPWARDS, dipSeconds: SWARM_DIP_SECONDS, turn: ++turn, onLanded: playCollect });
      else if (count > 0) this.swarm(key);
    }
  }

  swarm(key: string) {
    const size = random.int(4, 5);
    const event = Object.entries(COUNTER_EVENTS).find(([counter]) => counter === key)?.[1];
    for (let turn = 0; turn < size; turn++) {
      const icon = createItem(key, 1);
      if (!icon) continue;
      const onLanded = () => {
        if (turn % 3 === 0) playCollect();
        if (turn === size - 1 && event) EventCenter.dispatchEvent(event);
      };
      const scale = (icon.scale * random.int(5, 6)) / 10;
      fly(icon, { ...UPWARDS, dipSeconds: SWARM_DIP_SECONDS, turn, scale, onLanded });
    }
  }

  /** One icon for each kind of goods. While the home screen has no bag button, all of them fly upwards. */
  flyToBag(rewards: Rewards, showBag: boolean, onDone?: () => void) {
    const entries = entriesOf(rewards);
    const bag = Global.MainBagPoint;
    if (showBag && bag && entries.some(([key]) => isBagItemGoods(key))) showBagAt(bag, onDone);
    else if (onDone) tween(layer()).delay(BAG_STAYS_SECONDS).call(onDone).start();

    let turn = 0;
    for (const [key, count] of entries) {
      const icon = createItem(key, count);
      if (!icon) continue;
      this.bagFlights.add(icon);
      const way = bag && isBagItemGoods(key) ? { ...INTO_BAG, target: bag } : UPWARDS;
      const onLanded = () => {
        this.bagFlights.delete(icon);
        playCollect();
      };
      fly(icon, { ...way, turn: ++turn, onLanded });
    }
    // The bag button is in the home screen's right column, which has to be open.
    Global.BattleViewIsShowRight = true;
    EventCenter.dispatchEvent(EventConst.UPDATE_SIGN);
  }

  cancelBagFlights() {
    for (const icon of this.bagFlights) icon.destroy();
    this.bagFlights.clear();
  }
}

/** Above the screens, so that one which opens meanwhile does not cover the flight. */
const layer = () => UIView._ins.layerMap.topLayer;

const entriesOf = (rewards: Rewards) =>
  Object.entries(rewards).map(([key, count]) => [replacePrefix(key.split('+')[0]), count] as const);

function createItem(key: string, count: number): Node | undefined {
  const isCard = heroOfGoods(key) !== undefined || getFragmentInfo(key) !== undefined;
  if (!isCard && count <= 0) return undefined;
  const icon = isCard ? cardOf(key, count) : pictureOf(getRwdPath(key), 'flyingIcon');
  icon.scale = isCard ? CARD_SCALE : random.int(5, 7) / 10;
  icon.position = freePlace();
  icon.addChild(instantiate(glowPrefab));
  icon.opacity = 0;
  return layer().addChild(icon);
}

function freePlace(): Point {
  const flying = layer().children.filter(({ name }) => name.startsWith('flying'));
  const room = ({ x, y }: Point) => Math.min(...flying.map((other) => Math.hypot(other.x - x, other.y - y)));
  const scattered = () => ({ x: random.int(-SCATTER, SCATTER), y: random.int(-SCATTER, SCATTER) });
  return Array.from({ length: PLACES_TRIED }, scattered).reduce((best, one) => (room(one) > room(best) ? one : best));
}

function cardOf(key: string, count: number) {
  const card = instantiate(cardPrefab);
  Object.assign(card.getComponent(CommonRewardItem) ?? {}, { data: { icon: key, num: count } });
  return card;
}

function pictureOf(path: string, name: string) {
  return instantiate(prefab(() => <Icon name={name} path={path} size={100} />));
}

function fly(icon: Node, { turn, seconds, dipSeconds = seconds, scale, target, onLanded }: Flight) {
  const { x, y } = target ?? { x: icon.x, y: icon.y + RISE };
  tween(icon)
    .delay(STAGGER_SECONDS * turn)
    .to(0.2, { opacity: 255 })
    .by(dipSeconds, { y: -DIP }, easing.sineOut)
    .delay(0.3)
    .parallel(
      (way) => way.to(seconds, { x, y, scale }, easing.sineOut),
      (sight) => sight.to(seconds, { opacity: target ? 255 : 0 }, easing.cubicIn),
    )
    .call(() => {
      icon.destroy();
      onLanded();
    })
    .start();
}

function showBagAt(point: Point, onDone?: () => void) {
  const bag = layer().addChild(pictureOf('images/mainScene/btn_bag', 'BagItem'));
  Object.assign(bag, point, { opacity: 0 });
  tween(bag)
    .to(0.3, { opacity: 255 })
    .delay(BAG_STAYS_SECONDS)
    .to(0.3, { opacity: 0 })
    .call(() => {
      bag.destroy();
      onDone?.();
    })
    .start();
}
