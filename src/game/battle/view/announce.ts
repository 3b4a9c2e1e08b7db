/** Passes on to the event bus what screens want to hear of a fight. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { BATTLE_TYPE } from '#game/data/Const';
import { CAMP, LAST_HERO_ID } from '../rules/constants';
import type { FightEvent } from '../rules/events';
import type { Scene } from './Scene';

export function announce(event: FightEvent, scene: Scene) {
  if (event.type === 'petEnergy') {
    const { petId, camp, energy } = event.pet;
    EventCenter.dispatchEvent(EventConst.PET_UPDATE_ENERGY, { petId, camp, energy });
  }
  if (!('unit' in event)) return;
  const { type, unit } = event;
  const { heroId, camp, isOnHook } = unit;
  if ((type === 'healthChanged' || type === 'maxHealthChanged') && !isOnHook) {
    EventCenter.dispatchEvent(EventConst.UPDATE_HERO_UI_HP, { camp, heroId, hp: unit.healthShare });
  }
  if (type === 'bonusesTaken' || type === 'maxHealthChanged')
    EventCenter.dispatchEvent(EventConst.UPDATE_FIGHT_UI_HP, { camp });
  if (type === 'entered') EventCenter.dispatchEvent(EventConst.PET_CAN_SKILL);
  if (type !== 'died') return;
  if (isOnHook && heroId > LAST_HERO_ID)
    EventCenter.dispatchEvent(EventConst.MONSTER_DIE, { pos: scene.placeOf(unit) });
  if (camp === CAMP.MINE && unit.battleController.battleType === BATTLE_TYPE.ELITE) {
    EventCenter.dispatchEvent(EventConst.ELITE_HERO_DIE, heroId);
  }
  EventCenter.dispatchEvent(EventConst.FIGHT_HERO_DIE, { heroId, camp });
}
