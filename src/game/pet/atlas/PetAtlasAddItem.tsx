/** One step of a pet's bonuses; green once it is reached. */
import { type Label, type Node, partsOf } from '#engine';
import { Box, color, Icon, Slab, Text, Title } from '#game/common/widgets';
import { getAttrInfoByStr } from '#game/data/lookups/heroes';
import type { PetIllustrateRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { getPropUnit, showPropReal } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';

export type BonusStep = PetIllustrateRow & { level: number };

export class PetAtlasAddItem extends BaseItem<BonusStep> {
  reached!: Node;
  lvLab!: Label;
  descLab!: Label;

  onData() {
    const { level, pictureStage, pictureAddition, pictureAdditionNum, type } = this.data;
    const attribute = getAttrInfoByStr(pictureAddition);
    this.reached.active = level >= pictureStage;
    i18nUtil.t(this.lvLab, 'CH_XT_23', { 1: pictureStage });
    i18nUtil.t(this.descLab, 'CH_XT_36', {
      1: () => (attribute ? i18n.t(attribute.describe) : pictureAddition),
      2: showPropReal(pictureAdditionNum, attribute?.type ?? 0) + getPropUnit(type),
    });
    for (const label of [this.lvLab, this.descLab]) label.color = this.reached.active ? color.white : '#97a4b7';
  }
}

export function BonusRow() {
  const item = partsOf(PetAtlasAddItem);
  const ground = { x: 2.5, y: 2.5, w: 531, h: 91, radius: 24, cutY: 7 };
  return (
    <Box name="step" w={536} h={96}>
      <PetAtlasAddItem parts={item} />
      <Slab {...ground} paint="#4d375b">
        <Icon icon="lock" x={52} y={42} size={52} />
      </Slab>
      <Slab {...ground} ref={item.reached} paint="#3f9c58">
        <Icon icon="medal" x={52} y={42} size={66} />
      </Slab>
      <Text label={item.lvLab} x={104} y={30} size={24} strong />
      <Title label={item.descLab} x={104} y={62} size={26} max={408} anchor="start" edge={0.18} drop={0} />
    </Box>
  );
}
