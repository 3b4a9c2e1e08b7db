/** Adds kinds of goods that the sample tables lack, and gives them to the player. */
import { configFile } from '#config/index';
import { loadTables } from '#game/data/configuration';
import { Data } from '#game/data/Data';

/** The uuid of an artifact of level 3 that holds a skill of hero 302. */
export const OWN_ARTIFACT = 7;

export function loadRareGoods() {
  loadTables(structuredClone(configFile));
  const goods = { name: 'TJP_0', description: 'HERO_BUFF_126', sort: 99, redType: 50, display: 1, displayGoods: 1 };
  Data.goodsConfig.push(...['auxiliary2', 'prop2'].map((type) => ({ ...goods, type })));
  Data.goodPropsConfig = [
    { type: 'prop1', boxGoods: ['prop2', 'gold'], basicsNum: [1, 500], heroId: 0 },
    { type: 'prop2', boxGoods: ['diamond'], basicsNum: [30], heroId: 302 },
  ];
  Data.attributeCfg.push({ addAttributes: 'luck', describe: 'TJP_95', type: 1, order: 99, key: 'luck' });
  const gives = { addAttributes: ['luck'], addAttributesNum: [200], randomSkillId: [5] };
  Data.artifactsConfig = [{ artifactId: 1, artifactType: 2, name: 'TJP_0', quality: 4, ...gives }];
  Data.artifactUpgradeCostsConfig = [{ quality: 4, level: 3, attributeBonus: 0.5, costExp: 0, taskExp: 0 }];
  Data.artifactSkillsConfig = [{ randomAttributesId: 5, heroId: 302, name: 'HERO_BUFF_609', name1: 'TJP_0' }];
  Data.BackpackData.specials = [
    { uuid: OWN_ARTIFACT, artifactId: 1, level: 3, exp: 0, hero: 302, randAttrs: [{ luck: 10 }], randSkill: 5 },
  ];
  Data.BackpackData.newArtifacts = [OWN_ARTIFACT];
}
