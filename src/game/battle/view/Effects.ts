/** Skeletons that play once somewhere on the field, by the fight's time. Each is used again when it has finished. */
import { assets, Node, type Point, Skeleton } from '#engine';

export const EFFECT = {
  dust: 'spine/effect/step-dust',
  puff: 'spine/effect/dust-puff',
  ghost: 'spine/effect/death-smoke',
  stomp: 'spine/effect/stomp',
  cast: 'spine/effect/cast',
  heal: 'spine/buff/talent_buff_99',
  blast: 'spine/hit/fire-burst',
  critical: 'spine/hit/hit-critical',
};

interface Look {
  animation?: string;
  scale?: number;
  /** A factor on its width. */
  stretch?: number;
  direction?: number;
  angle?: number;
  skin?: string;
}

/** A failure is not reported here: the skeleton that later shows the path reports it. */
export function preloadSkeletons(...paths: string[]) {
  for (const path of paths) assets.loadSkeletonAhead(path);
}

export class Effects {
  private readonly skeletons: Skeleton[] = [];

  constructor(private readonly layer: Node) {}

  play(path: string, place: Point, look: Look = {}) {
    const { animation = 'animation', scale = 1, stretch = 1, direction = 1, angle = 0, skin = '' } = look;
    const skeleton = this.skeletons.find((one) => !one.node.active && one.path === path) ?? this.create(path);
    const { node } = skeleton;
    node.active = true;
    node.position = place;
    node.scale = scale;
    node.scaleX *= stretch * direction;
    node.angle = angle;
    skeleton.skin = skin;
    skeleton.play(animation, {
      onComplete: () => {
        node.active = false;
      },
    });
  }

  advance(dt: number) {
    for (const skeleton of this.skeletons) if (skeleton.node.active) skeleton.advance(dt);
  }

  private create(path: string) {
    const node = this.layer.addChild(new Node('effect'));
    const skeleton = node.addComponent(Skeleton, { path, timeScale: 0, ifMissing: 'nothing' });
    this.skeletons.push(skeleton);
    return skeleton;
  }
}
