/** What a unit will show in a fight is fetched when it steps on the field, so that its first blow is not bare. */
import { getBuffSpine, getBulletSpine, getHitSpine } from '#game/common/utils/assetPaths';
import type { BaseHero } from '../rules/unit/BaseHero';
import { EFFECT, preload } from './Effects';

export function preloadNeeds({ heroInfo, battleController, isOnHook }: BaseHero) {
  const { bulletCfg, skillCfg, buffCfg, debuffCfg } = battleController.tables;
  const skills = isOnHook ? [] : skillCfg.filter(({ talentType }) => talentType === heroInfo.talentType);
  const shots = [heroInfo.bulletType, ...skills.flatMap(({ bulletId }) => bulletId)];
  const buffs = [
    ...buffCfg.filter(({ buffId }) => skills.some((skill) => skill.buffId.includes(buffId))),
    ...debuffCfg.filter(({ debuffId }) => skills.some((skill) => skill.debuffId.includes(debuffId))),
  ];
  const { sweep, ...others } = EFFECT;
  preload(
    ...(isOnHook ? [EFFECT.dust, EFFECT.ghost] : [...Object.values(sweep), ...Object.values(others)]),
    ...(heroInfo.hitEffect ? [getHitSpine(heroInfo.hitEffect)] : []),
    ...bulletCfg
      .filter(({ bulletType }) => shots.includes(bulletType))
      .map(({ bulletRes }) => getBulletSpine(bulletRes)),
    ...buffs.flatMap(({ buffRes }) => (buffRes ? getBuffSpine(buffRes) : [])),
  );
}
