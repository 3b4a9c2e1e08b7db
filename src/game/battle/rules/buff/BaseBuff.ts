/** The life of every buff and debuff, on a unit or on the ground. Its class says where it differs from the others. */
import { BUFF_ASSORT } from '#game/data/tables';
import type { Battle } from '../Battle';
import { toSteps } from '../constants';
import type { Point } from '../contract';
import type { FightActor } from '../FightActor';
import { setShield } from '../hits/health';
import type { BaseHero } from '../unit/BaseHero';
import { LINGER_SECONDS } from '../unit/figureTimings';
import { applyAttributes } from './attributes';
import { deleteMainBuff, updateBuffMain } from './aura';
import type { BuffClass, BuffLook } from './BuffClass';
import { buffKey } from './catalogue';
import { Periodic, strikeAtEnd } from './periodic';
import type { BuffInfo, Source } from './source';

export interface BuffSetting {
  source: Source;
  /** The unit that has the buff; none for a world buff, which lies on the ground. */
  holder?: BaseHero;
  /** The holder's own point, which moves with it, or a place on the ground. */
  location: Readonly<Point>;
  /** The aura that handed it out. */
  subBuffParent?: BaseBuff;
}

export class BaseBuff implements BuffSetting, FightActor {
  readonly buffId: number;
  readonly buffType: BUFF_ASSORT;
  readonly key: number;
  readonly look: BuffLook;
  readonly source: Source;
  readonly holder?: BaseHero;
  readonly location: Readonly<Point>;
  readonly subBuffParent?: BaseBuff;
  readonly battle: Battle;
  /** Whether its effect is to be seen. */
  isShown = false;
  /** The buff is removed at the end of this step, and acts until then. */
  isDestroyed = false;
  hasApplied = false;
  decayCount = 0;

  private readonly periodic: Periodic;
  // All these times are in steps.
  private realDuration = 0;
  private duration = 0;
  private shownFor = 0;
  private sinceDecay = 0;
  private lingersUntil = Number.POSITIVE_INFINITY;
  private hasEnded = false;

  constructor(
    readonly traits: BuffClass,
    readonly info: Readonly<BuffInfo>,
    setting: BuffSetting,
  ) {
    this.buffId = 'buffId' in info ? info.buffId : info.debuffId;
    this.buffType = 'buffId' in info ? BUFF_ASSORT.BUFF : BUFF_ASSORT.DEBUFF;
    this.key = buffKey(this.buffType, this.buffId);
    this.look = traits.look;
    this.source = setting.source;
    this.holder = setting.holder;
    this.location = setting.location;
    this.subBuffParent = setting.subBuffParent;
    this.battle = setting.source.battleController;
    this.periodic = new Periodic(this);
  }

  init(): void {
    const { holder, info, traits } = this;
    if (info.cleanDebuff > 0) holder?.buffController.removeAllDebuff();
    if (traits.stun === 'atOnce') holder?.stun();
    this.isShown = info.buffRes !== '' && !(traits.oneVisual && holder?.buffController.hasClass(traits));
    this.battle.emit({ type: 'buffAdded', buff: this });
    if (this.look.play === 'transform') holder?.hideSkeleton();
    if (holder) holder.buffController.addBuff(this);
    else this.battle.addWorldBuff(this);
    const live = info.controlSkillJudge ? holder?.live : undefined;
    const share = live ? (1 - Math.min(1, Math.max(0, live.toughness))) * live.toughnessF : 1;
    this.realDuration = toSteps(info.duration * share);
  }

  /** Changes the holder's live stats, which were just reset to the base stats. */
  apply(): void {
    if (this.holder) applyAttributes(this, this.holder);
    this.hasApplied = true;
  }

  step(): void {
    this.updateBuff();
    this.updateBuffAni();
    if (this.info.isMainBuff) updateBuffMain(this);
    if (this.battle.now >= this.lingersUntil) this.remove();
  }

  resetDuration(): void {
    this.duration = 0;
    this.shownFor = 0;
    this.periodic.restart();
  }

  /** Lets the buff come to its own end, with the end animation and a debuff's last hit. */
  delete(): void {
    if (this.hasEnded || this.isDestroyed) return;
    this.hasEnded = true;
    if (this.look.play === 'transform') this.holder?.showSkeleton();
    strikeAtEnd(this);
    if (this.look.play === 'linger' && this.isShown) {
      this.lingersUntil = this.battle.now + toSteps(LINGER_SECONDS);
      this.battle.emit({ type: 'buffEnding', buff: this });
    } else this.remove();
    if (this.traits.endsWithShield && this.holder) setShield(this.holder, 0);
  }

  /** Takes the buff away without a last hit: it was cleansed or replaced, or its holder or the fight is done. */
  destroy(): void {
    if (this.isDestroyed) return;
    this.isDestroyed = true;
    this.battle.tearDownLater(this);
  }

  stop(): void {
    this.destroy();
  }

  onDestroy(): void {
    const { holder } = this;
    if (holder) holder.buffController.removeBuff(this);
    else this.battle.removeWorldBuff(this);
    if (this.info.isMainBuff) deleteMainBuff(this);
    holder?.standUp();
    if (this.look.play === 'transform') holder?.showSkeleton();
    this.battle.emit({ type: 'buffRemoved', buff: this });
  }

  private updateBuff(): void {
    const { holder, traits, source } = this;
    if (this.duration >= this.realDuration) {
      this.delete();
      if (traits.noLastTick) return;
    }
    this.duration++;
    if (traits.decays) this.decay();
    this.periodic.step();
    if (!source.isPet && !source.isInPlay && source.skillController?.info.isDisappear === 1) this.delete();
    if (traits.endsWithShield && holder && holder.additionalHp <= 0) this.delete();
    if (traits.cleanses && this.info.cleanDebuff > 0) holder?.buffController.removeAllDebuff();
  }

  /** Hides the effect when its time is over. If the row names no time, it shows for as long as the buff lasts. */
  private updateBuffAni(): void {
    const { animationTime } = this.info;
    if (!this.isShown || animationTime <= 0 || ++this.shownFor < toSteps(animationTime)) return;
    this.isShown = false;
    this.battle.emit({ type: 'buffFaded', buff: this });
  }

  private decay(): void {
    if (!('buffId' in this.info) || ++this.sinceDecay < toSteps(this.info.buffAttenuationTime)) return;
    this.sinceDecay = 0;
    this.decayCount++;
    this.holder?.buffController.updateBuffList();
  }

  private remove(): void {
    if (this.holder) this.holder.lifeLoss = 0;
    this.destroy();
  }
}
