/** Equipment, artifacts and the star swap. */
import { equipmentOf } from '#config/equipment';
import { Const } from '#game/data/Const';
import { grant } from '#server/player/goods';
import { atLevel, given, open, type Stops, see, wait } from '../steps';

const HERO = 302;
const heroes = 'MenuNode/btn_card';

const geared = (...levels: number[]) =>
  given((player) => {
    player.level = 50;
    player.goods = { ...player.goods, blue: 4820, purple: 316, yellow: 1, super3: 8, dust1: 240, dust2: 35 };
    for (const [i, { equipId }] of equipmentOf(HERO).entries()) {
      player.equipment[equipId] = { level: levels[i], spent: { blue: 30, purple: 40, yellow: 12, super3: 2 } };
    }
    Object.assign(player.artifacts, { lastUuid: 0, owned: [], unseen: [] });
    grant(player, { special4: 1, special7: 2, special14: 1, special9: 2, special24: 1, special1: 2 });
    const [worn, other] = player.artifacts.owned;
    Object.assign(worn, { hero: HERO, level: 7, exp: 120, randSkill: 140 });
    Object.assign(other, { hero: 105, level: 4 });
  });
const hero = [geared(25, 12, 10, 40), heroes, `card${HERO}`];
const tab = [...hero, 'artifactTab'];
const bare = [geared(0, 0, 0, 0), heroes, 'card106', 'artifactTab'];
const nearTop = given((player) => Object.assign(player.artifacts.owned[0], { level: 29, exp: 1330 }));
const firstSlot = given((player) => Object.assign(player.clientData, { [Const.UNLOCK_EQUIP_GUIDE]: 0 }));
const activation = [
  heroes,
  'HeroView/levelUp',
  see('HeroLvUpView/tapToClose'),
  'HeroLvUpView/anywhere',
  see('HeroEquipActivationView/tapToClose'),
];

const swap = [
  given((player) => {
    player.goods.substitutionStone = 12;
    for (const one of player.heroes) one.star = one.uuid === 105 ? 7 : 4;
  }),
  open('HeroChangeView'),
];
const pick = (side: string, id: number) => [side, `candidates/hero${id}`, 'HeroChangeSelView/confirm'];
const pair = [...swap, ...pick('left', 105), ...pick('right', 302)];

export default {
  'hero/HeroInfoView-full': hero,
  'hero/HeroInfoView-locked': [atLevel(20), heroes, 'card106'],
  'hero/HeroEquipView': [...hero, 'slot2'],
  'hero/HeroEquipView-short': [...hero, 'slot1'],
  'hero/HeroEquipView-full': [...hero, 'slot4'],
  'hero/HeroEquipView-preview': [heroes, 'manual', 'card106', 'slot1'],
  'hero/HeroEquipResetView': [...hero, 'slot2', 'reset'],
  'hero/HeroEquipResetEndView': [...hero, 'slot2', 'reset', 'HeroEquipResetView/confirm', wait(0.8)],
  'hero/HeroEquipActivationView': [atLevel(31), ...activation],
  'hero/HeroEquipActivationView-first': [atLevel(7), firstSlot, ...activation],
  'hero/HeroArtifactNode': tab,
  'hero/HeroArtifactNode-empty': bare,
  'hero/HeroArtifactEquipView': [...tab, 'HeroArtifactNode/change'],
  'hero/HeroArtifactEquipView-bare': [...bare, 'HeroArtifactNode/add'],
  'common/PreviewGoodsArtifact-worn': [...tab, 'HeroArtifactNode/change', 'worn/goods'],
  'main/BagView-ownArtifacts': [geared(0, 0, 0, 0), open('BagView'), 'tab2', wait(0.2)],
  'hero/HeroArtifactEnhanceView-idle': [...tab, 'strengthen'],
  'hero/HeroArtifactEnhanceView': [...tab, 'strengthen', 'fill', 'dust2/more'],
  'hero/HeroArtifactEnhanceReturnView': [
    ...tab,
    nearTop,
    'strengthen',
    'dust2/more',
    'HeroArtifactEnhanceView/enhance',
    wait(2),
  ],
  'newYear/HeroChangeView': pair,
  'newYear/HeroChangeView-explained': [...swap, 'HeroChangeView/help'],
  'newYear/HeroChangeView-stone': [...swap, 'substitutionStone'],
  'gift/HeroChangeSelView': [...swap, ...pick('left', 105), 'right', 'candidates/hero302'],
  'gift/HeroChangeTipView': [...pair, 'HeroChangeView/swap'],
  'gift/HeroChangeEndView': [
    ...pair,
    'HeroChangeView/swap',
    'HeroChangeTipView/confirm',
    see('HeroChangeEndView'),
    wait(0.6),
  ],
} satisfies Stops;
