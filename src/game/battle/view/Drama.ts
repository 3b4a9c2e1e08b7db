/** Gives weight to the great moments of a fight: a boss's coming, his blows, and the last blow of all. */
import { easing, Fill, MAX_HEIGHT, Node, tween } from '#engine';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { EDGE } from '../rules/constants';
import { bossBanner } from './bossSigns';
import { EFFECT, type Effects } from './Effects';
import type { UnitView } from './UnitView';

/** How far the picture is thrown. */
export const SHAKE = { blow: 7, entrance: 14, lastBlow: 16 };
/** A shake loses this much of its throw a second, and swings so many radians. */
const [CALMING, TREMBLE] = [42, 62];
const FLASH = { opacity: 170, seconds: 0.28 };
const BANNER_SECONDS = 1.3;

export class Drama {
  private force = 0;
  private now = 0;

  constructor(
    /** What shakes. */
    private readonly picture: Node,
    private readonly front: Node,
    /** Behind the figures. */
    private readonly ground: Effects,
  ) {}

  advance(dt: number) {
    this.now += dt;
    this.force = Math.max(0, this.force - CALMING * dt);
    this.picture.setPosition(
      Math.sin(this.now * TREMBLE) * this.force * 0.6,
      Math.cos(this.now * TREMBLE * 0.8) * this.force,
    );
  }

  shake(force: number) {
    this.force = Math.max(this.force, force);
  }

  presentBoss(boss: UnitView) {
    this.shake(SHAKE.entrance);
    this.ground.play(EFFECT.stomp, boss.node.position);
    SoundManager._ins.playEffect(SoundType.dEgg_mine_bomb);
    const banner = this.front.addChild(bossBanner(boss.unit.heroInfo));
    banner.scale = 1.8;
    tween(banner)
      .to(0.18, { scale: 1 }, easing.backOut)
      .delay(BANNER_SECONDS)
      .to(0.2, { opacity: 0, y: banner.y + 40 })
      .call(() => banner.destroy())
      .start();
  }

  lastBlow(fallen: UnitView) {
    this.shake(SHAKE.lastBlow);
    this.ground.play(EFFECT.critical, fallen.bone('hit'), { animation: 'hit', scale: 1.6 });
    const flash = this.front.addChild(new Node('flash'));
    flash.setSize(2 * EDGE, 2 * MAX_HEIGHT);
    flash.addComponent(Fill);
    flash.opacity = FLASH.opacity;
    tween(flash)
      .to(FLASH.seconds, { opacity: 0 }, easing.quadOut)
      .call(() => flash.destroy())
      .start();
  }
}
