/** Gives weight to the great moments of a fight: a boss's coming, his blows, his end, and the last blow of all. */
import { easing, Fill, MAX_HEIGHT, Node, tween } from '#engine';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { EDGE } from '../rules/constants';
import type { Camera } from './Camera';
import { EFFECT, type Effects } from './Effects';
import type { UnitView } from './UnitView';

/** How far a shake moves the picture. */
export const SHAKE = { blow: 7, entrance: 14, lastBlow: 16 };
/** How much a shake weakens in a second, and how many radians it swings in a second. */
const [CALMING, TREMBLE] = [42, 62];
const FLASH = { opacity: 170, seconds: 0.28 };
const HOLD_SECONDS = 0.14;

interface Stage {
  /** The node that is shaken. */
  picture: Node;
  front: Node;
  /** Behind the figures. */
  ground: Effects;
  camera: Camera;
}

export class Drama {
  private force = 0;
  private now = 0;
  private holdLeft = 0;

  constructor(private readonly stage: Stage) {}

  holdsStill(dt: number): boolean {
    const isHeld = this.holdLeft > 0;
    this.holdLeft -= dt;
    return isHeld;
  }

  advance(dt: number) {
    this.now += dt;
    this.force = Math.max(0, this.force - CALMING * dt);
    this.stage.picture.setPosition(
      Math.sin(this.now * TREMBLE) * this.force * 0.6,
      Math.cos(this.now * TREMBLE * 0.8) * this.force,
    );
  }

  shake(force: number) {
    this.force = Math.max(this.force, force);
  }

  presentBoss(boss: UnitView) {
    this.shake(SHAKE.entrance);
    this.stage.ground.play(EFFECT.stomp, boss.node.position);
    SoundManager._ins.playEffect(SoundType.fighter_falls);
  }

  /** Stops the fight for a moment, while the camera comes closer. */
  dwellOn(fallen: UnitView) {
    this.holdLeft = HOLD_SECONDS;
    this.stage.camera.leanTo(fallen.bone('body'));
  }

  lastBlow(fallen: UnitView) {
    this.dwellOn(fallen);
    this.shake(SHAKE.lastBlow);
    this.stage.ground.play(EFFECT.critical, fallen.bone('hit'), { animation: 'hit', scale: 1.6 });
    const flash = this.stage.front.addChild(new Node('flash'));
    flash.setSize(2 * EDGE, 2 * MAX_HEIGHT);
    flash.addComponent(Fill);
    flash.opacity = FLASH.opacity;
    tween(flash)
      .to(FLASH.seconds, { opacity: 0 }, easing.quadOut)
      .call(() => flash.destroy())
      .start();
  }
}
