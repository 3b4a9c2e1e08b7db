/** The sounds of a fight. */
import { random } from '#engine';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import type { Battle } from '../rules/Battle';
import type { FightEvent } from '../rules/events';
import type { BaseHero } from '../rules/unit/BaseHero';
import { Healings } from './Healings';

const SWINGS = [SoundType.physics_attack_1, SoundType.physics_attack_2];
const ARCHERS = [301, 303, 304, 305];

export const swingSound = () => random.pick(SWINGS);
export const shotSound = (heroId: number) =>
  ARCHERS.includes(heroId) ? SoundType.archer_attack : SoundType.magic_attack;

/** One for each fight or skirmish. */
export class FightSounds {
  private readonly healings = new Healings();

  constructor(private readonly battle: Battle) {}

  play(event: FightEvent) {
    if (event.type === 'petCast') return SoundManager._ins.playEffect(SoundType.skill_cast);
    const sound = 'unit' in event && this.soundOf(event);
    if (sound) SoundManager._ins.playEffect(sound, false, event.unit.isVolumeDown);
  }

  private soundOf({ type, unit }: Extract<FightEvent, { unit: BaseHero }>): SoundType | undefined {
    switch (type) {
      case 'swung':
        return swingSound();
      case 'fired':
        return shotSound(unit.heroId);
      case 'contact':
        return SoundType.physics_repel;
      case 'skillCast':
        return SoundType.skill_cast;
      case 'healed':
        return this.healings.begins(unit, this.battle.seconds) ? SoundType.hero_healed : undefined;
      case 'died':
        return SoundType.fighter_falls;
    }
  }
}
