/** The picture of one battle: it keeps a drawing for each unit and projectile, and turns events into effects. */
import { lerp, Node, type Point, random } from '#engine';
import { getBulletSpine, getHitSpine } from '#game/common/utils/assetPaths';
import { Const } from '#game/data/Const';
import type { Battle } from '../rules/Battle';
import type { Bullet } from '../rules/Bullet';
import { CAMP, HERO_STATE } from '../rules/constants';
import type { FightEvent } from '../rules/events';
import type { BaseHero } from '../rules/unit/BaseHero';
import { BulletView } from './BulletView';
import { EFFECT, Effects, preload } from './Effects';
import { PICTURE_SCALE } from './figure';
import { isWaiting, Lanes } from './Lanes';
import { Numbers } from './Numbers';
import { formRanks, lineUp } from './ranks';
import { alongRow, type Room, Row } from './strolling';
import { type UnitLayers, UnitView } from './UnitView';

/** A blow's effect lands this far from the bone "hit" at most, so that two in a row can be told apart. */
const SCATTER = 14;
/** Smaller than the figures' scale, so that they stay in sight in a brawl. */
const HIT_SCALE = 0.72;
/** The ranks are deeper than the places of the rules, so the way in is longer too: it must begin off the screen. */
const ENTRANCE_STRETCH = 1.5;
/** A number stands above every head and bar that is this near to its sides, and by this much. */
const NUMBER = { aside: 95, above: 38 };

export class Scene {
  private readonly units = new Map<BaseHero, UnitView>();
  private readonly bullets = new Map<Bullet, BulletView>();
  /** Who was hit since the last drawing: several blows at once show one effect. */
  private readonly struck = new Set<UnitView>();
  private readonly layers: UnitLayers;
  private readonly air: Node;
  private readonly effects: Effects;
  private readonly numbers: Numbers;
  private readonly lanes: Lanes;
  private readonly rows: Row[];

  constructor(
    private readonly battle: Battle,
    readonly root: Node,
    private readonly scale: number,
    rooms: readonly Room[],
  ) {
    const layer = (name: string) => root.addChild(new Node(name));
    const shadows = layer('shadows');
    const dust = new Effects(layer('dust'));
    const figures = layer('figures');
    this.air = layer('air');
    this.effects = new Effects(this.air);
    this.numbers = new Numbers(layer('numbers'), scale / PICTURE_SCALE, (x) => this.skylineAt(x));
    this.layers = { shadows, dust, figures, bars: layer('bars') };
    this.lanes = new Lanes(battle);
    this.rows = rooms.map((room) => new Row(room));
    preload(...Object.values(EFFECT));
    for (const unit of battle.units) this.add(unit);
    this.draw(0, 1);
  }

  /** `between` says how far the time has gone from the last step to the next, 0 to 1. */
  draw(dt: number, between: number) {
    this.struck.clear();
    this.findSpots(between);
    for (const view of this.units.values()) view.draw(dt, this.xOf(view.unit, between));
    for (const view of this.bullets.values()) view.draw(dt, between);
    this.layers.dust.advance(dt);
    this.effects.advance(dt);
    this.numbers.advance(dt);
  }

  /** Where the unit's feet are drawn. */
  placeOf(unit: BaseHero): Point {
    return this.units.get(unit)?.node.position ?? { ...unit.location };
  }

  show(event: FightEvent) {
    if (event.type === 'unitAdded') {
      this.add(event.unit);
      this.findSpots(1);
      this.units.get(event.unit)?.draw(0, this.xOf(event.unit, 1));
    } else if (event.type === 'ended') this.cheer(event.outcome.win);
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
        return view.showHealth();
      case 'number':
        return this.numbers.show(event, { x: view.node.x, y: view.top + NUMBER.above });
      case 'struck':
        return this.strike(view, event);
      case 'died':
        return view.hideBar();
      case 'knockedBack':
        return view.stagger();
      case 'healed':
        return this.effects.play(EFFECT.heal, view.bone('body'), { scale: this.scale });
      case 'entering':
        this.puff(view);
        return view.jump();
      case 'unitRemoved':
        this.puff(view);
        this.units.delete(view.unit);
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

  private xOf(unit: BaseHero, between: number): number {
    const x = lerp(unit.previousX, unit.location.x, between);
    return unit.isOnHook ? alongRow(x, this.rows[unit.rowNum - 1].room) : x;
  }

  private findSpots(between: number) {
    const xOf = (unit: BaseHero) => this.xOf(unit, between);
    const views = this.battle.allPersonList.flatMap((unit) => this.units.get(unit) ?? []);
    if (views[0]?.unit.isOnHook) {
      for (const view of views) view.spot.x = xOf(view.unit);
      for (const [i, row] of this.rows.entries()) row.keepApart(views.filter(({ unit }) => unit.rowNum === i + 1));
      return;
    }
    // A side that walks in does so in the ranks that it will stand in.
    const isEntering = (unit: BaseHero) => unit.heroState === HERO_STATE.ENTER;
    this.lanes.update();
    for (const view of views) {
      view.spot = this.lanes.spotOf(view.unit, isEntering(view.unit) ? view.unit.oriLocation.x : xOf(view.unit));
    }
    if (views.some(({ unit }) => isWaiting(unit))) lineUp(views);
    else formRanks(views);
    for (const { unit, spot } of views) {
      if (isEntering(unit)) spot.x += (xOf(unit) - unit.oriLocation.x) * ENTRANCE_STRETCH;
    }
  }

  private skylineAt(x: number): number {
    const below = [...this.units.values()].filter(({ node }) => Math.abs(node.x - x) < NUMBER.aside);
    return Math.max(...below.map(({ top }) => top)) + NUMBER.above;
  }

  private launch(bullet: Bullet) {
    const { owner } = bullet;
    const shooter = this.units.get(owner);
    const target = owner.hitObj && this.units.get(owner.hitObj);
    if (shooter)
      this.bullets.set(bullet, new BulletView(bullet, { shooter, target, layer: this.air, scale: this.scale }));
  }

  private strike(view: UnitView, { effect, isCritical, attacker }: FightEvent & { type: 'struck' }) {
    const isFirst = !this.struck.has(view);
    this.struck.add(view);
    view.takeBlow({ isCritical });
    if (!effect || !(isFirst || isCritical)) return;
    const { x, y } = view.bone('hit');
    const place = { x: x + random.between(-SCATTER, SCATTER), y: y + random.between(-SCATTER, SCATTER) };
    const skin = attacker && Const.DEGG_BOSS_BULLET_SKIN[attacker.heroId];
    const look = { animation: 'hit', scale: this.scale * HIT_SCALE, direction: attacker?.heroDirection, skin };
    this.effects.play(isCritical ? EFFECT.critical : getHitSpine(effect), place, look);
  }

  private puff(view: UnitView) {
    this.effects.play(EFFECT.puff, view.bone('body'), { scale: this.scale / 2 });
  }

  private cheer(hasWon: boolean) {
    const winners = hasWon ? CAMP.MINE : CAMP.OTHER;
    for (const view of this.units.values()) if (view.unit.camp === winners) view.pose.cheer();
  }
}
