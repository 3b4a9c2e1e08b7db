/** The picture of one battle: it keeps a drawing for each unit and projectile, and turns events into effects. */
import { director, Node, type Point } from '#engine';
import { Const } from '#game/data/Const';
import type { Battle } from '../rules/Battle';
import type { Bullet } from '../rules/Bullet';
import { CAMP } from '../rules/constants';
import type { FightEvent, FightListener } from '../rules/events';
import type { PetBullet } from '../rules/pet/PetBullet';
import type { BaseHero } from '../rules/unit/BaseHero';
import { Blows } from './Blows';
import { Buffs } from './Buffs';
import { BulletView } from './BulletView';
import { Camera } from './Camera';
import { Drama, SHAKE } from './Drama';
import { EFFECT, Effects } from './Effects';
import { GIANT_SHARE } from './figure';
import { isGiant } from './Lanes';
import { Numbers } from './Numbers';
import { preloadPet, preloadUnit } from './preloading';
import { Staging } from './Staging';
import type { Room } from './strolling';
import { type UnitLayers, UnitView } from './UnitView';

/** How the field is drawn. */
export interface Setting {
  figureScale: number;
  /** The room of the skirmish's back row, and that of its front row. */
  rooms: readonly Room[];
  /** Moves with the camera. It is a sibling of the field's node, and rests on their parent's origin. */
  land?: Node;
}

const HEAL_SCALE = 0.75;
const PUFF_SCALE = 0.4;
const PET_SHOT = { y: 230, scale: 1.1 };

export class Scene {
  private readonly units = new Map<BaseHero, UnitView>();
  private readonly bullets = new Map<Bullet | PetBullet, BulletView>();
  private readonly scale: number;
  private readonly layers: UnitLayers;
  private readonly air: Node;
  private readonly effects: Effects;
  /** Behind the figures. */
  private readonly impacts: Effects;
  private readonly staging: Staging;
  private readonly blows: Blows;
  private readonly buffs: Buffs;
  private readonly numbers: Numbers;
  private readonly drama: Drama;
  private readonly camera: Camera;
  /** The unit that each attacker hit last. */
  private readonly lastStruck = new Map<BaseHero, UnitView>();
  /** The unit that has fallen since the last drawing. */
  private justFallen?: UnitView;

  constructor(
    private readonly battle: Battle,
    private readonly root: Node,
    { figureScale, rooms, land }: Setting,
    private readonly audience: FightListener,
  ) {
    const stage = root.addChild(new Node('stage'));
    const picture = stage.addChild(new Node('picture'));
    // It changes in every frame, and the page around it does not. The camera then moves all of it at once.
    picture.isDrawnApart = true;
    const layer = (name: string) => picture.addChild(new Node(name));
    const lights = layer('lights');
    const ground = layer('ground');
    const shadows = layer('shadows');
    const dust = new Effects(layer('dust'));
    const impacts = new Effects(layer('impacts'));
    const figures = layer('figures');
    this.air = layer('air');
    this.layers = { ground, shadows, lights, dust, figures, bars: layer('bars') };
    this.scale = figureScale;
    this.effects = new Effects(this.air);
    this.staging = new Staging(battle, rooms);
    this.impacts = impacts;
    this.blows = new Blows(this.effects, impacts, figureScale);
    this.buffs = new Buffs(this.units, this.layers, this.effects);
    const numbers = layer('numbers');
    numbers.scale = figureScale;
    this.numbers = new Numbers(numbers, rooms);
    this.camera = new Camera(stage, land);
    this.drama = new Drama({ picture, front: root, ground: dust, camera: this.camera });
    for (const unit of battle.units) this.add(unit);
    this.draw(0, 1);
  }

  /** `between` says how far the time has gone from the last step to the next, 0 to 1. */
  draw(dt: number, between: number) {
    this.justFallen = undefined;
    this.staging.arrange(this.living, dt, between);
    for (const view of this.units.values()) view.draw(dt, this.staging.xOf(view.unit, between));
    for (const view of this.bullets.values()) view.draw(dt, between);
    this.buffs.draw(dt, this.living);
    this.blows.draw();
    this.layers.dust.advance(dt);
    this.impacts.advance(dt);
    this.effects.advance(dt);
    this.drama.advance(dt);
    this.film(dt);
  }

  /** Called after all figures have been placed. */
  placeNumbers(dt: number) {
    this.numbers.makeRoom(dt, this.camera, [...this.units.values()]);
  }

  clear() {
    this.camera.rest();
    this.root.destroy();
  }

  /** Whether the fight has to wait: at a great moment nothing but the camera moves, for a short real time. */
  holdsStill(dt: number): boolean {
    const isHeld = this.drama.holdsStill(dt);
    if (isHeld) this.film(dt * director.timeScale);
    return isHeld;
  }

  /** Where the unit's feet are drawn. */
  placeOf(unit: BaseHero): Point {
    return this.units.get(unit)?.node.position ?? { ...unit.location };
  }

  show(event: FightEvent) {
    if (event.type === 'unitAdded') {
      this.add(event.unit);
      this.staging.arrange(this.living, 0, 1);
      this.units.get(event.unit)?.draw(0, this.staging.xOf(event.unit, 1));
    } else if (event.type === 'ended') this.end(event.outcome.win);
    else if (event.type === 'bulletLaunched') this.launch(event.bullet);
    else if (event.type === 'petBulletLaunched') this.launchForPet(event.bullet);
    else if ('buff' in event) this.buffs.show(event);
    else if ('bullet' in event) {
      this.bullets.get(event.bullet)?.node.destroy();
      this.bullets.delete(event.bullet);
    } else if ('unit' in event) {
      const view = this.units.get(event.unit);
      if (view) this.showOn(view, event);
    }
    this.audience(event);
  }

  private showOn(view: UnitView, event: FightEvent) {
    switch (event.type) {
      case 'healthChanged':
      case 'maxHealthChanged':
        return view.overhead.showHealth();
      case 'number':
        return this.numbers.float(view, event);
      case 'shieldSet':
        return view.overhead.showNewShield();
      case 'skillCast':
        return view.cast();
      case 'figureHidden':
      case 'figureShown':
        this.puff(view);
        view.isTransformed = event.type === 'figureHidden';
        return;
      case 'swung':
        return view.lunge.begin();
      case 'drained':
        return view.overhead.showBar();
      case 'struck':
        return this.showStruck(view, event);
      case 'contact':
        return this.showContact(view);
      case 'fired':
        return view.flare?.begin();
      case 'died':
        this.justFallen = view;
        if (isGiant(view.unit) && !view.unit.isOnHook) this.drama.dwellOn(view);
        return view.fall();
      case 'knockedBack':
        return view.stagger();
      case 'healed':
        return this.showHeal(view);
      case 'regrouped':
      case 'entering':
        this.puff(view);
        preloadPet(this.battle.pets[view.unit.camp]);
        return view.jump();
      case 'entered':
        return isGiant(view.unit) && this.drama.presentBoss(view);
      case 'unitRemoved':
        this.puff(view);
        this.units.delete(view.unit);
        this.lastStruck.delete(view.unit);
        this.markEdges();
        return view.vanish();
    }
  }

  private film(dt: number) {
    this.camera.advance(dt, [...this.units.values()]);
  }

  private showHeal(view: UnitView) {
    this.effects.play(EFFECT.heal, view.bone('body'), { scale: this.scale * HEAL_SCALE });
  }

  private add(unit: BaseHero) {
    preloadUnit(unit);
    const share = isGiant(unit) && !unit.isOnHook ? GIANT_SHARE : 1;
    this.units.set(unit, new UnitView(unit, this.layers, this.scale * unit.HERO_SCALE * share));
    this.markEdges();
  }

  private markEdges() {
    const views = [...this.units.values()].filter(({ unit }) => !unit.isOnHook);
    for (const view of views) {
      const { camp, heroInfo } = view.unit;
      view.hasEdge =
        isGiant(view.unit) ||
        views.some(({ unit }) => unit.camp !== camp && unit.heroInfo.animation === heroInfo.animation);
    }
  }

  private get living(): UnitView[] {
    return this.battle.allPersonList.flatMap((unit) => this.units.get(unit) ?? []);
  }

  private launch(bullet: Bullet) {
    const { owner } = bullet;
    const shooter = this.units.get(owner);
    const target = owner.hitObj && this.units.get(owner.hitObj);
    if (!shooter) return;
    const skin = Const.DEGG_BOSS_BULLET_SKIN[owner.heroId];
    const setting = {
      muzzle: shooter.bone('fire'),
      target: target ?? shooter,
      layer: this.air,
      scale: this.scale,
      skin,
    };
    this.bullets.set(bullet, new BulletView(bullet, setting));
  }

  /** A pet's projectile comes down over the heads of the pet's own side, on the nearest enemy. */
  private launchForPet(bullet: PetBullet) {
    const distance = ({ unit }: UnitView) => Math.abs(unit.location.x - bullet.x);
    const [target] = this.living
      .filter(({ unit }) => unit.camp !== bullet.owner.camp)
      .sort((a, b) => distance(a) - distance(b));
    const muzzle = { x: bullet.x, y: PET_SHOT.y };
    const setting = { muzzle, target, layer: this.air, scale: PET_SHOT.scale };
    if (target) this.bullets.set(bullet, new BulletView(bullet, setting));
  }

  private showStruck(victim: UnitView, event: FightEvent & { type: 'struck' }) {
    if (event.attacker?.isOnHook) this.lastStruck.set(event.attacker, victim);
    victim.overhead.showBar();
    this.blows.land(victim, event);
  }

  private showContact(swinger: UnitView) {
    const { unit } = swinger;
    swinger.flare?.begin();
    const victim = this.lastStruck.get(unit);
    // A small monster's sweep would lie on the faces of the whole troop.
    if (victim && unit.isOnHook && unit.camp === CAMP.MINE) this.blows.connect(swinger, victim);
    if (isGiant(unit)) this.drama.shake(SHAKE.blow);
  }

  private puff(view: UnitView) {
    this.effects.play(view.unit.isDead && view.unit.isGone ? EFFECT.ghost : EFFECT.puff, view.bone('body'), {
      scale: view.scale * PUFF_SCALE,
    });
  }

  private end(hasWon: boolean) {
    if (this.justFallen) this.drama.lastBlow(this.justFallen);
    const winners = hasWon ? CAMP.MINE : CAMP.OTHER;
    for (const view of this.units.values()) if (view.unit.camp === winners) view.pose.cheer();
  }
}
