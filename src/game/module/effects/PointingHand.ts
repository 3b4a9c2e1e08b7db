/** The hands that point at something. However many are waiting, the player sees one: the one that leads on best. */
import { Component, Node, Skeleton } from '#engine';
import { isMainScreen } from '../registry/backKey';
import { UIView } from '../UIView';
import { ViewType } from '../ViewType';

/** Of two hands of one rank, the newer is seen. */
export const HandRank = {
  /** At a feature that was announced some time ago. Seen at home only: elsewhere it would lead away from what is there. */
  Waiting: 0,
  /** At a new player's goals. */
  Goal: 1,
  /** At what has just been announced, and at each step of a walk through new screens. */
  Walk: 2,
  /** At the way into the next chapter. */
  ChapterEnd: 3,
  Tutorial: 4,
} as const;

export type HandRank = (typeof HandRank)[keyof typeof HandRank];

/** Screens that only point or tell, and take no taps. */
const MARKS = 'FingerShow GuideNode UserIdView'.split(' ');

const isMark = (screen: Node) => MARKS.includes(screen.name);

const pointing = new Set<PointingHand>();

export class PointingHand extends Component {
  rank: HandRank = HandRank.Walk;

  override onEnable() {
    pointing.add(this);
  }

  override onDisable() {
    pointing.delete(this);
  }

  override lateUpdate() {
    this.node.opacity = leadingHand() === this ? 255 : 0;
  }
}

/** The caller attaches, places and destroys it. */
export function createHand(name: string, rank: HandRank = HandRank.Walk) {
  const node = new Node(name);
  node.addComponent(Skeleton, { path: 'spine/ui/guide_hand', animation: 'animation' });
  node.addComponent(PointingHand, { rank });
  return node;
}

function leadingHand() {
  const { winMap, layerMap } = UIView._ins;
  const screens = [...winMap.values()];
  const top = Object.values(layerMap)
    .flatMap((layer) => layer.children)
    .findLast((node) => node.isValid && node.active && screens.includes(node) && !isMark(node));
  const isInSight = ({ node, rank }: PointingHand) => {
    const own = screens.find((screen) => node.isUnder(screen));
    if (rank === HandRank.Waiting && !UIView._ins.isShow(ViewType.BattleView)) return false;
    if (own === top || rank === HandRank.Tutorial) return true;
    // Home, its bars and its marks lie side by side.
    return own && top && isMainScreen(top) && (isMainScreen(own) || isMark(own));
  };
  return [...pointing]
    .filter(isInSight)
    .reduce<PointingHand | undefined>((best, hand) => (best && best.rank > hand.rank ? best : hand), undefined);
}
