import { atLevel, type Stops, see } from '../steps';

const heroes = 'MenuNode/btn_card';
const hero = [heroes, 'card302'];

export default {
  'hero/HeroView': [heroes],
  'hero/HeroView-manual': [heroes, 'manual'],
  'hero/HeroInfoView-preview': [heroes, 'manual', 'card106'],
  'hero/HeroInfoView-long': [heroes, 'manual', 'card206'],
  'hero/SkillInfoView-long': [heroes, 'manual', 'card206', 'HeroInfoView/skill'],
  'hero/HeroInfoView': hero,
  'hero/SkillInfoView': [...hero, 'HeroInfoView/skill'],
  'hero/HeroPropView': [...hero, 'allAttributes'],
  'hero/PropDescView': [...hero, 'allAttributes', 'HeroPropView/repel'],
  'hero/HeroLevelUpView': [heroes, 'quickEvolve'],
  'hero/HeroStarUpView': [...hero, 'evolve'],
  'hero/HeroStarUpEndView': [...hero, 'evolve', 'HeroStarUpView/confirm', see('HeroStarUpEndView/tapToClose')],
  'hero/HeroLvUpView': [atLevel(39), heroes, 'HeroView/levelUp', see('HeroLvUpView/tapToClose')],
} satisfies Stops;
