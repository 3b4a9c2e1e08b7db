/** The hero on its pedestal. It fits itself under the name, and shows what it can do when it is tapped. */
import { Component, easing, Node, random, Skeleton, tween } from '#engine';
import { getBulletSpine } from '#game/common/utils/assetPaths';
import { showHero } from '#game/common/widgets';
import { getBulletInfoById, getHeroInfoById } from '#game/data/lookups/heroes';
import type { HeroRow } from '#game/data/tables';
import { playClickSound } from '#game/module/clickSound';

const LOOPS = 2;

export class HeroFigure extends Component {
  skeleton!: Skeleton;
  /** Holds the skeleton, and is scaled to fit. */
  holder!: Node;

  #row?: HeroRow;

  /** `room` is the height that it may take. */
  show(heroId: number, { room, largest }: { room: number; largest: number }) {
    const { skeleton, holder } = this;
    this.#row = getHeroInfoById(heroId);
    skeleton.play('idle', { loop: true });
    showHero(skeleton, heroId);
    skeleton.whenReady(() => {
      const scale = Math.min(largest, room / (skeleton.heightAboveFeet * skeleton.node.scale));
      holder.stopTweens();
      holder.scale = scale * 0.85;
      tween(holder).to(0.25, { scale }, easing.backOut).start();
    });
  }

  onClickSpine() {
    const row = this.#row;
    if (!row || this.skeleton.current !== 'idle') return;
    playClickSound();
    if (random.next() < 0.5) this.repeat('walk', LOOPS);
    else if (row.attackRange > 0) this.shoot(row.bulletType);
    else this.repeat('attack_slow', LOOPS);
  }

  private repeat(animation: string, times: number) {
    if (times > 1) this.skeleton.play(animation, { onComplete: () => this.repeat(animation, times - 1) });
    else this.skeleton.play(animation, { next: 'idle' });
  }

  private shoot(bulletType: number) {
    const { skeleton } = this;
    const onEvent = (name: string) => name === 'fire' && this.createBullet(bulletType);
    const attack = () => skeleton.play('attack', { onEvent, next: 'idle' });
    skeleton.play('start', { onComplete: () => skeleton.play('prepare', { onComplete: attack }) });
  }

  /** Draws a projectile in the figure's own space, so that it has the figure's scale. It hits nothing. */
  private createBullet(bulletType: number) {
    const bullet = getBulletInfoById(bulletType);
    const muzzle = this.skeleton.bonePosition('fire');
    if (!bullet || !muzzle) return;
    const node = this.skeleton.node.addChild(new Node('Bullet'));
    node.position = muzzle;
    const path = getBulletSpine(bullet.bulletRes);
    node.addComponent(Skeleton, { path, animation: 'animation', ifMissing: 'nothing' });
    tween(node)
      .by(bullet.bulletRange / bullet.bulletSpeed, { x: bullet.bulletRange / this.skeleton.node.scale })
      .call(() => node.destroy())
      .start();
  }
}
