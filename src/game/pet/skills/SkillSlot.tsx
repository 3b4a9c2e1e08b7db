/** One of a pet's four places for a skill. */
import { Component, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { getPetSkillIcon } from '#game/common/utils/assetPaths';
import { type Click, Icon, type Placed, Row, Tag, Tappable, Text } from '#game/common/widgets';
import { getPetSkillBySkillId, getPetSkillLv } from '#game/data/lookups/pets';
import { i18nUtil } from '#game/i18n/i18nUtil';

export const ACTIVE_SKILL = 1;
const SIZE = { w: 145, h: 150 };

export class SkillSlot extends Component {
  unlock!: Node;
  activeTag!: Node;
  icon!: Sprite;
  level!: Label;

  /** Shows a skill; 0 stands for none. */
  show(id: number, statueLevel: number) {
    this.unlock.active = id > 0;
    if (id <= 0) return;
    this.icon.path = getPetSkillIcon(id);
    this.activeTag.active = getPetSkillBySkillId(id)[0]?.skillType === ACTIVE_SKILL;
    i18nUtil.t(this.level, 'COMMON_LV', { 1: getPetSkillLv(id, statueLevel) });
  }
}

export function SkillTile({ slot, ...box }: Placed & { slot: Ref<SkillSlot>; click: Click }) {
  const own = partsOf(SkillSlot);
  return (
    <Tappable {...box} {...SIZE}>
      <SkillSlot ref={slot} parts={own} />
      <Row {...SIZE} paint="#e6dbe4">
        <Icon icon="lock" x={72} y={68} size={60} />
      </Row>
      <Row ref={own.unlock} {...SIZE} active={false}>
        <Icon sprite={own.icon} x={72} y={60} size={92} />
        <Text label={own.level} x={72} y={124} size={25} anchor="middle" strong />
        <Tag ref={own.activeTag} text="CW_ZD_25" x={72} size={21} />
      </Row>
    </Tappable>
  );
}
