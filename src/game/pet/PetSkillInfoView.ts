/** One skill of a pet with all its levels. An active skill is described in sentences, a passive one in values. */
import type { Label, Node, Sprite } from '#engine';
import { getPetSkillIcon } from '#game/common/utils/assetPaths';
import { getPetSkillBySkillId, getPetSkillLv } from '#game/data/lookups/pets';
import type { PetSkillRow } from '#game/data/tables';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { getStringByList } from '#game/i18n/numberFormat';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import type { ExBaseList } from '#game/module/ExBaseList';
import type { SkillLevel } from './skills/PetSkillInfoItem';
import { ACTIVE_SKILL } from './skills/SkillSlot';

/** `lv` is the shrine's level. */
type ShownSkill = { id: number; lv: number };

declare module '#game/module/ViewType' {
  interface ViewData {
    PetSkillInfoView: ShownSkill;
  }
}

export class PetSkillInfoView extends ClosableView<ShownSkill> {
  kind!: Label;
  icon!: Sprite;
  skillName!: Label;
  activeNode!: Node;
  ActiveSkillDes!: Label;
  upgrades!: BaseList<SkillLevel>;
  passiveNode!: Node;
  PassiveLayout!: ExBaseList<SkillLevel>;

  onOpen() {
    const { id, lv } = this.data;
    const rows = getPetSkillBySkillId(id);
    if (rows.length === 0) return;
    const current = getPetSkillLv(id, lv);
    const isActive = rows[0].skillType === ACTIVE_SKILL;
    const levels = rows.map((row, index) => ({
      row,
      isUnlocked: row.statueLevel <= lv,
      isCurrent: row.talentLevel === current,
      isLast: index === rows.length - 1,
    }));
    i18nUtil.t(this.kind, isActive ? 'CW_XG_1' : 'CW_XG_2');
    i18nUtil.t(this.skillName, rows[0].talentName);
    this.icon.path = getPetSkillIcon(id);
    this.activeNode.active = isActive;
    this.passiveNode.active = !isActive;
    if (isActive) {
      const numbers = summed(rows.slice(0, Math.max(1, current)));
      write(this.ActiveSkillDes, () => getStringByList(rows[0].talentDec, numbers));
      this.upgrades.setDataProvider(levels.slice(1));
    } else {
      this.PassiveLayout.setDataProvider(levels, levels.length);
      this.PassiveLayout.scrollToIndex(Math.max(0, current - 1));
    }
  }
}

const summed = (rows: PetSkillRow[]) =>
  rows[0].talentNum.map((_, index) => rows.reduce((sum, { talentNum }) => sum + (talentNum[index] ?? 0), 0));
