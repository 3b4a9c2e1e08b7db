/** A hero's skill with its two upgrades. Only the next one says at which level it is unlocked. */
import { BY_HERO_LEVEL, getSkillDescShowById } from '#game/data/lookups/skills';
import { ClosableView } from '#game/module/ClosableView';
import type { SkillData, SkillSummary } from './skill/SkillSummary';
import type { UpgradeLine } from './skill/UpgradeLine';

declare module '#game/module/ViewType' {
  interface ViewData {
    SkillInfoView: SkillData;
  }
}

export class SkillInfoView extends ClosableView<SkillData> {
  summary!: SkillSummary;
  lines: UpgradeLine[] = [];

  onOpen() {
    const { skillId, heroLv, isPreview = false } = this.data;
    const rows = getSkillDescShowById(skillId);
    const locked = rows.filter(
      (row) => !isPreview && !(row.unlockCondition === BY_HERO_LEVEL && heroLv >= row.unlockNum),
    );
    const upgrades = rows.map((row) => ({
      textKey: row.talentUpgradeDec,
      gain: row.talentNum[0],
      isUnlocked: !locked.includes(row),
      comesAt: row === locked[0] ? row.unlockNum : undefined,
    }));
    this.summary.show(this.data);
    for (const [i, line] of this.lines.entries()) line.show(upgrades[i]);
  }
}
