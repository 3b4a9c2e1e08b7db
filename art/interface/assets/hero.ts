/** Badges, equipment, skills and effects of heroes and pets. */
import { upTo } from '#config/numbers';
import { PET_GRADES } from '#game/data/tables';
import { campSign, gearMark, rankStar, rolePlate, roleSign } from '../../screens/common/signs';
import { quality } from '../../style';
import { title } from '../draw';
import { icon } from '../icons';
import { outfit } from '../icons/outfits';
import { paw, petSkillNames, shrineNames, skillName, skillNumbers } from '../icons/skills';
import { shells } from '../icons/stock';
import { classBadgeOf, faction, framed, frameSize, ground, plate } from './parts';
import { nthOf, type Rule } from './rule';

const petGrade = (rank: number) => {
  const letters = PET_GRADES[rank - 1].toUpperCase();
  return paw(nthOf(shells, rank)) + title(50, 62, letters, letters.length > 2 ? 38 : 46, { edge: 0.24 });
};

export const heroRules: Rule[] = [
  ['commonItem/hero/hero_headbg_*', framed, frameSize, upTo(5)],
  ['commonItem/hero/hero_quality_*', (n) => rolePlate(Math.min(n, 5)), 44, upTo(6)],
  ['commonItem/hero/hero_occubg_*', (n) => plate(quality[Math.min(n, 5)]), 60, upTo(5)],
  ['commonItem/hero/hero_occu_*', roleSign, 32, upTo(4, 0)],
  ['commonItem/hero/hero_camp_*', campSign, 44, upTo(4, 0)],
  ['commonItem/hero/star_quality_*', rankStar, 40, upTo(4)],
  ['commonItem/hero/equip_quality_*', gearMark, 28, upTo(5)],
  ['occupation/occupation_*', (n) => classBadgeOf(n), 60, upTo(4)],
  ['hero/hero_camp_*', (n) => faction(n), 60, upTo(4)],
  ['hero/equip_add', () => icon('plus'), 56],
  // The number's first digit is the class, the next two are the set, and the last is where the piece is worn.
  [
    'equipIcon/*',
    (n) => outfit(Math.floor(n / 1000) - 1, Math.floor((n % 1000) / 10) - 1, (n % 10) - 1),
    100,
    upTo(4).flatMap((role) => upTo(13).flatMap((set) => upTo(4).map((slot) => role * 1000 + set * 10 + slot))),
  ],

  [
    'skillIcon/skill_*',
    (n) => icon(skillNumbers[n] ? skillName(n) : skillName(101 + (n % 52))),
    100,
    Object.keys(skillNumbers).map(Number),
  ],
  ['pet/skill/*', (n) => icon(nthOf(petSkillNames, n)), 96, upTo(24)],
  ['pet/pet_skill_*', (n) => icon(nthOf(shrineNames, n)), 96, upTo(4)],
  ['pet/pet_q_*', petGrade, 56, upTo(7)],
  ['pet/pet_info_qb_*', (n) => ground(140, 140, nthOf(shells, n)), [140, 140], upTo(7)],
  ['pet/pet_37', () => icon('lock'), 60],
  ['pet/pet_38', () => icon('unlock'), 60],
];
