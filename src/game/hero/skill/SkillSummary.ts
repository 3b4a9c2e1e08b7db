/** A hero's skill as it is now: icon, name, and the description with the numbers of all unlocked rows summed. */
import { Component, type Label, type Sprite } from '#engine';
import { getSkillIconSpr } from '#game/common/utils/assetPaths';
import { type EquipLevels, getSkillArrShow, getSkillBaseById, getSkillByHeroId } from '#game/data/lookups/skills';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { getDesParamsObj } from '#game/i18n/numberFormat';
import { addSkillProp } from '#game/rules/levelledRows';
import { levelOf, ShowListType, type ShownHero } from '../shownHero';

/** The group of those upgrade rows whose values appear in the description. */
const DESCRIBED_GROUP = 1;

export interface SkillData {
  skillId: number;
  heroLv: number;
  equipData: EquipLevels;
  /** In the collection every upgrade shows as unlocked. */
  isPreview?: boolean;
}

export function skillDataOf(hero: ShownHero): SkillData {
  return {
    skillId: getSkillByHeroId(hero.uuid),
    heroLv: levelOf(hero),
    equipData: Object.fromEntries(hero.equip.map(({ pos, level }) => [pos, level])),
    isPreview: hero.showListType === ShowListType.Collection,
  };
}

export class SkillSummary extends Component {
  icon!: Sprite;
  nameLab!: Label;
  descLab!: Label;

  /** Hides itself for a hero without a skill. */
  show({ skillId, heroLv, equipData }: SkillData) {
    const base = skillId ? getSkillBaseById(skillId) : undefined;
    this.node.active = base !== undefined;
    if (!base) return;
    const skill = { ...base };
    addSkillProp(skill, getSkillArrShow(skillId, DESCRIBED_GROUP, heroLv, equipData));
    const numbers = skill.talentNum.map((value) => Math.round(value * 10) / 10);
    this.icon.path = getSkillIconSpr(skillId);
    i18nUtil.t(this.nameLab, skill.talentName);
    i18nUtil.t(this.descLab, skill.talentDec, getDesParamsObj(numbers));
  }
}
