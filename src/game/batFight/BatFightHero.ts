/** A unit of the bat's fight. Heroes attack in a rhythm that swiping quickens; the boss only takes their hits. */
import { assets, Component, clamp, type Node, type PlayOptions, type Point, random, type Skeleton } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CAMP, type Camp, HERO_STATE } from '#game/battle/rules/constants';
import type { AnimationName } from '#game/battle/rules/unit/figureTimings';
import { EFFECT, type Effects, preloadSkeletons } from '#game/battle/view/Effects';
import { dressFigure, WALK_SPEED } from '#game/battle/view/figure';
import { shotSound, swingSound } from '#game/battle/view/sounds';
import { getBulletSpine, getHitSpine } from '#game/common/utils/assetPaths';
import { Data } from '#game/data/Data';
import { getBulletInfoById, getHeroInfoById } from '#game/data/lookups/heroes';
import type { BulletRow, HeroRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { showFontUpItem } from '#game/module/effects/fontUp';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { Toast } from '#game/module/Toast';
import { BatFightBullet } from './BatFightBullet';

const SECONDS = { shortestInterval: 0.1, shot: 0.3, flash: 0.3 };
/** How white a hit turns the boss. Several come in a second, and would hide him at full white. */
const FLASH = 0.2;
/** The scale of the bursts at each hit. At full size they would hide the boss's face. */
const BURST = 0.55;
/** The share of a unit's width that is body, not wing or weapon. */
const BODY = 0.55;

/** What a unit needs of its screen. Layers and units use the same coordinates. */
export interface BatField {
  boss: BatFightHero;
  bulletLayer: Node;
  numberLayer: Node;
  effects: Effects;
}

interface UnitData {
  heroId: number;
  camp: Camp;
  battleController: BatField;
  heroHp: number;
}

export class BatFightHero extends Component {
  heroSpine!: Skeleton;
  battleController!: BatField;
  heroInfo?: HeroRow;
  camp: Camp = CAMP.MINE;
  heroHp = 0;
  heroTotalHp = 0;

  #state: HERO_STATE = HERO_STATE.INIT;
  #bullet?: BulletRow;
  /** The seconds that swiping takes off the interval between two attacks. */
  #haste = 0;
  #whiteTime = 0;

  get heroDirection() {
    return this.camp === CAMP.MINE ? -1 : 1;
  }

  get canBeHit() {
    return this.#state !== HERO_STATE.INIT && this.#state !== HERO_STATE.DIE;
  }

  override onLoad() {
    EventCenter.onEvent(EventConst.UPDATE_BAT_GAME_RATE, this.updateGameSpeed, this);
  }

  override onDestroy() {
    EventCenter.offOwner(this);
  }

  /** Takes over a unit's data. The unit starts to fight by itself once its figure has loaded. */
  initData({ heroId, ...fields }: UnitData) {
    Object.assign(this, fields, { heroTotalHp: fields.heroHp, heroInfo: getHeroInfoById(heroId) });
    const { heroInfo, heroSpine } = this;
    if (!heroInfo) return;
    this.#bullet = heroInfo.bulletType ? getBulletInfoById(heroInfo.bulletType) : undefined;
    if (this.#bullet) preloadSkeletons(getBulletSpine(this.#bullet.bulletRes));
    if (heroInfo.hitEffect) preloadSkeletons(getHitSpine(heroInfo.hitEffect));
    heroSpine.node.scaleX *= this.heroDirection;
    dressFigure(heroSpine, heroInfo);
    assets.loadSkeleton(heroSpine.path).catch(() => Toast.show(i18n.t('HERO_BUFF_124')));
    heroSpine.whenReady(() => heroSpine.durationOf('idle') !== undefined && this.startFight());
  }

  startFight() {
    if (this.camp === CAMP.OTHER) this.changeState(HERO_STATE.IDLE);
    else this.changeState(this.isLongRangeHero() ? HERO_STATE.ATTACK : HERO_STATE.WALK);
  }

  endFight() {
    this.changeState(HERO_STATE.IDLE);
  }

  changeState(state: HERO_STATE) {
    if (this.#state === HERO_STATE.DIE) return;
    this.#state = state;
    this.unscheduleAll();
    if (state === HERO_STATE.IDLE) this.play('idle', { loop: true });
    else if (state === HERO_STATE.WALK) this.play('walk', { loop: true });
    else if (state === HERO_STATE.DIE) this.play('die', { onComplete: () => this.vanish() });
    else if (this.isLongRangeHero()) this.takeAim();
    else this.swing();
  }

  override update(dt: number) {
    if (this.#state === HERO_STATE.WALK) this.walk(dt);
    if (this.#whiteTime <= 0) return;
    this.#whiteTime = Math.max(0, this.#whiteTime - dt);
    this.heroSpine.flash = FLASH * (1 - Math.abs((2 * this.#whiteTime) / SECONDS.flash - 1));
  }

  setHeroHp(value: number) {
    this.heroHp = clamp(value, 0, this.heroTotalHp);
    if (this.heroHp === 0) this.changeState(HERO_STATE.DIE);
  }

  updateGameSpeed(seconds: number) {
    this.#haste = seconds;
  }

  getSecondDamage() {
    const { damage, critical, interval } = this.numbers;
    return (damage / interval) * (1 + critical);
  }

  isLongRangeHero() {
    return (this.heroInfo?.attackRange ?? 0) > 0;
  }

  /** Whether a projectile from the front has entered this unit's body at `x`. */
  isReachedAt(x: number) {
    return (x - this.node.x) * this.heroDirection <= (this.node.width * BODY) / 2;
  }

  bone(name: string): Point {
    return this.battleController.bulletLayer.toLocal(
      this.heroSpine.bonePosition(name) ?? { x: 0, y: 0 },
      this.heroSpine.node,
    );
  }

  takeHit(attacker: BatFightHero, place: Point) {
    const { battleController } = this;
    const { damage, critical } = attacker.numbers;
    const isCritical = random.next() < critical;
    const loss = isCritical ? 2 * damage : damage;
    this.showLoss(loss, isCritical);
    const effect = attacker.heroInfo?.hitEffect;
    const look = { animation: 'hit', direction: -1, scale: BURST };
    if (effect) battleController.effects.play(getHitSpine(effect), place, look);
    this.#whiteTime = SECONDS.flash;
    this.play('repel', { next: 'idle' });
    this.setHeroHp(this.heroHp - loss);
  }

  private showLoss(loss: number, isSkill: boolean) {
    const { node, heroDirection, battleController } = this;
    const scatter = 20 * random.next() * random.int(1, 6);
    const pos = { x: node.x - 20 * heroDirection, y: node.y + node.height + scatter };
    showFontUpItem({ num: -loss, pos, isSkill, over: this }, battleController.numberLayer);
  }

  private get numbers() {
    const table = Data.petsConstConfig;
    const kind = this.isLongRangeHero() ? 'shooter' : 'warrior';
    return {
      damage: table[`${kind}Attack`] + Data.TeamData.level * table.heroAttackGrow,
      critical: table[`${kind}Deadly`],
      interval: Math.max(SECONDS.shortestInterval, table[`${kind}Interval`] - this.#haste),
    };
  }

  private walk(dt: number) {
    const { node } = this;
    const boss = this.battleController.boss.node;
    const reach = (node.width + boss.width) / 2 + (this.heroInfo?.nearAttackRange ?? 0);
    node.x += WALK_SPEED * dt * this.heroDirection;
    if (Math.hypot(node.x - boss.x, node.y - boss.y) <= reach) this.changeState(HERO_STATE.ATTACK);
  }

  private takeAim() {
    this.play('start', { next: 'prepare' });
    this.scheduleOnce(this.shoot, this.numbers.interval);
  }

  private shoot() {
    this.play('attack', { onEvent: (event) => event === 'fire' && this.fire() });
    this.scheduleOnce(this.takeAim, SECONDS.shot);
  }

  private fire() {
    SoundManager._ins.playEffect(shotSound(this.heroInfo?.uuid ?? 0));
    const info = this.#bullet;
    if (!info) return;
    for (let i = 0; i < info.bulletNum; i++) {
      this.scheduleOnce(() => BatFightBullet.launch(this, info, this.bone('fire')), i * info.bulletTimeInterval);
    }
  }

  private swing() {
    SoundManager._ins.playEffect(swingSound());
    this.play('attack', {
      next: 'idle',
      onEvent: (event) => event === 'hit' && this.strike(),
      onComplete: () => this.scheduleOnce(this.swing, this.numbers.interval),
    });
  }

  /** Hits the boss without a test of the distance: a hero strikes only within reach, and the boss never moves. */
  private strike() {
    const { boss } = this.battleController;
    if (!boss.canBeHit) return;
    SoundManager._ins.playEffect(SoundType.physics_repel);
    boss.takeHit(this, { x: boss.node.x + (boss.node.width * BODY) / 2, y: this.bone('hit').y });
  }

  private vanish() {
    this.battleController.effects.play(EFFECT.ghost, this.node.position, { scale: 1.6 });
    this.node.active = false;
  }

  private play(name: AnimationName, options: PlayOptions) {
    if (this.heroSpine.current !== name) this.heroSpine.play(name, options);
  }
}
