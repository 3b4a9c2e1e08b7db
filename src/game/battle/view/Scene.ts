/** The picture of one battle: it keeps a drawing for each unit and projectile, and turns events into effects. */
import { Node, type Point } from '#engine';
import { getBulletSpine, getHitSpine } from '#game/common/utils/assetPaths';
import type { Battle } from '../rules/Battle';
import type { Bullet } from '../rules/Bullet';
import { CAMP } from '../rules/constants';
import type { FightEvent } from '../rules/events';
import type { BaseHero } from '../rules/unit/BaseHero';
import { Blows } from './Blows';
import { BulletView } from './BulletView';
import { Drama, SHAKE } from './Drama';
import { EFFECT, Effects, preload } from './Effects';
import { isGiant } from './Lanes';
import { Numbers } from './Numbers';
import { Staging } from './Staging';
import type { Room } from './strolling';
import { type UnitLayers, UnitView } from './UnitView';

/** How the field is drawn. */
export interface Setting {
  /** Of the skeletons. */
  figureScale: number;
  numberScale: number;
  /** The share of their usual height over the heads at which numbers stand. */
  numberLift: number;
  /** Of the skirmish's back row and front row. */
  rooms: readonly Room[];
}

export class Scene {
  private readonly units = new Map<BaseHero, UnitView>();
  private readonly bullets = new Map<Bullet, BulletView>();
  private readonly scale: number;
  private readonly layers: UnitLayers;
  private readonly air: Node;
  private readonly effects: Effects;
  private readonly staging: Staging;
  private readonly blows: Blows;
  private readonly numbers: Numbers;
  private readonly drama: Drama;
  /** Who was hit last, and who has fallen since the last drawing. */
  private lastStruck = new Map<BaseHero, UnitView>();
  private justFallen?: UnitView;

  constructor(
    private readonly battle: Battle,
    readonly root: Node,
    { figureScale, numberScale, numberLift, rooms }: Setting,
  ) {
    const picture = root.addChild(new Node('picture'));
    const layer = (name: string) => picture.addChild(new Node(name));
    const shadows = layer('shadows');
    const dust = new Effects(layer('dust'));
    const figures = layer('figures');
    this.air = layer('air');
    this.layers = { shadows, dust, figures, bars: layer('bars') };
    this.scale = figureScale;
    this.effects = new Effects(this.air);
    this.staging = new Staging(battle, rooms);
    this.blows = new Blows(this.effects, figureScale);
    this.numbers = new Numbers(layer('numbers'), numberScale, numberLift);
    this.drama = new Drama(picture, root, dust);
    for (const unit of battle.units) this.add(unit);
    const { sweep, ...others } = EFFECT;
    preload(...Object.values(sweep), ...Object.values(others));
    this.draw(0, 1);
  }

  /** `between` says how far the time has gone from the last step to the next, 0 to 1. */
  draw(dt: number, between: number) {
    this.justFallen = undefined;
    this.arrange(between);
    for (const view of this.units.values()) view.draw(dt, this.staging.xOf(view.unit, between));
    for (const view of this.bullets.values()) view.draw(dt, between);
    this.blows.draw();
    this.layers.dust.advance(dt);
    this.effects.advance(dt);
    this.numbers.advance(dt);
    this.drama.advance(dt);
  }

  /** Where the unit's feet are drawn. */
  placeOf(unit: BaseHero): Point {
    return this.units.get(unit)?.node.position ?? { ...unit.location };
  }

  show(event: FightEvent) {
    if (event.type === 'unitAdded') {
      this.add(event.unit);
      this.arrange(1);
      this.units.get(event.unit)?.draw(0, this.staging.xOf(event.unit, 1));
    } else if (event.type === 'ended') this.end(event.outcome.win);
    else if (event.type === 'bulletLaunched') this.launch(event.bullet);
    else if (event.type === 'bulletEnded') {
      this.bullets.get(event.bullet)?.node.destroy();
      this.bullets.delete(event.bullet);
    } else if ('unit' in event) {
      const view = this.units.get(event.unit);
      if (view) this.showOn(view, event);
    }
  }

  private showOn(view: UnitView, event: FightEvent) {
    switch (event.type) {
      case 'healthChanged':
        return view.overhead.showHealth();
      case 'number':
        return this.numbers.show(event, view);
      case 'swung':
        return view.lunge.begin();
      case 'struck':
        if (event.attacker) this.lastStruck.set(event.attacker, view);
        return this.blows.land(view, event);
      case 'contact':
        return this.showContact(view);
      case 'died':
        this.justFallen = view;
        return view.fall();
      case 'knockedBack':
        return view.stagger();
      case 'healed':
        return this.effects.play(EFFECT.heal, view.bone('body'), { scale: this.scale });
      case 'entering':
        this.puff(view);
        return view.jump();
      case 'entered':
        return isGiant(view.unit) && this.drama.presentBoss(view);
      case 'unitRemoved':
        this.puff(view);
        this.units.delete(view.unit);
        this.lastStruck.delete(view.unit);
        this.numbers.release(view);
        return view.vanish();
    }
  }

  private add(unit: BaseHero) {
    const { hitEffect, bulletType } = unit.heroInfo;
    const bullet = this.battle.tables.bulletCfg.find((row) => row.bulletType === bulletType);
    if (hitEffect) preload(getHitSpine(hitEffect));
    if (bullet) preload(getBulletSpine(bullet.bulletRes));
    this.units.set(unit, new UnitView(unit, this.layers, this.scale * unit.HERO_SCALE));
  }

  private arrange(between: number) {
    this.staging.arrange(
      this.battle.allPersonList.flatMap((unit) => this.units.get(unit) ?? []),
      between,
    );
  }

  private launch(bullet: Bullet) {
    const { owner } = bullet;
    const shooter = this.units.get(owner);
    const target = owner.hitObj && this.units.get(owner.hitObj);
    if (shooter)
      this.bullets.set(bullet, new BulletView(bullet, { shooter, target, layer: this.air, scale: this.scale }));
  }

  private showContact(swinger: UnitView) {
    const victim = this.lastStruck.get(swinger.unit);
    if (victim) this.blows.connect(swinger, victim);
    if (isGiant(swinger.unit)) this.drama.shake(SHAKE.blow);
  }

  /** Ghosts are for the dead. */
  private puff(view: UnitView) {
    this.effects.play(view.unit.isDead ? EFFECT.ghost : EFFECT.puff, view.bone('body'), { scale: view.scale / 2 });
  }

  private end(hasWon: boolean) {
    if (this.justFallen) this.drama.lastBlow(this.justFallen);
    const winners = hasWon ? CAMP.MINE : CAMP.OTHER;
    for (const view of this.units.values()) if (view.unit.camp === winners) view.pose.cheer();
  }
}
