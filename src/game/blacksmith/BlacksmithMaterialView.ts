/** The materials of the forge: the player looks at each, and chooses the one to forge with. */

import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { CommonRewardItem } from '#game/common/cells';
import { getGoodsInfoByType, getSmithMaterial } from '#game/data/lookups/goods';
import { getSmithForgeAttrs } from '#game/data/lookups/smithy';
import { updateData } from '#game/data/merge';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { getValLab, paintName } from './looks';
import type { MaterialEntry } from './materials/BlacksmithMaterialItem';
import { raise, smithy } from './state';

const LUCKY_MATERIAL = 5;
/** Materials whose names have the colour of quality 3; all others have that of quality 2. */
const NOBLE_MATERIALS = [4, 5];

export class BlacksmithMaterialView extends ClosableView {
  icon!: CommonRewardItem;
  title!: Label;
  describe!: Label;
  bonus!: Node;
  bonusName!: Label;
  bonusValue!: Label;
  remark!: Node;
  note!: Label;
  list!: BaseList<MaterialEntry>;

  private selected = 0;
  private readonly changing = new RequestLock();

  onOpen() {
    this.selected = smithy().smithyMaterialInfo.currentMaterial;
    this.list.setDataProvider(this.entries());
    this.showDetails();
  }

  registerEvent() {
    this.listen(EventConst.BLACKSMITH_MATERIAL_VIEW_CHECK, this.select);
    this.follow(['smithyMaterialInfo'], () => this.select(this.selected));
  }

  onClickChange() {
    playClickSound();
    const onChanged = (answer: unknown) => {
      updateData(answer);
      raise(EventConst.BLACKSMITH_MATERIAL_CHANGE);
      this.close();
    };
    const form = `id=${this.selected}` as const;
    this.changing.postReq(ServerMsg.smithy_material_change, form, onChanged, undefined, { once: 'choice' });
  }

  private select(typeId: number) {
    this.selected = typeId;
    this.list.refreshItems(this.entries());
    this.showDetails();
  }

  private entries(): MaterialEntry[] {
    const { currentMaterial, material } = smithy().smithyMaterialInfo;
    return material.map((one) => ({
      ...one,
      _isUsed: one.typeId === currentMaterial,
      _isChecked: one.typeId === this.selected,
    }));
  }

  private showDetails() {
    const { selected } = this;
    const { count = 0, attrType, attrNum, display } = getSmithMaterial(selected) ?? {};
    const key = `material${selected}`;
    const goods = getGoodsInfoByType(key);
    const attr = attrType ? getSmithForgeAttrs(attrType) : undefined;
    this.icon.data = { icon: key, num: count };
    i18nUtil.t(this.title, goods?.name ?? key);
    paintName(this.title, NOBLE_MATERIALS.includes(selected) ? 3 : 2);
    i18nUtil.t(this.describe, goods?.description ?? key);
    this.bonus.active = attr !== undefined;
    this.remark.active = !attr || selected === LUCKY_MATERIAL;
    i18nUtil.t(this.note, selected === LUCKY_MATERIAL ? 'TJP_129' : 'TJP_115');
    write(this.bonusName, () => (attr ? i18n.t(attr.name) : ''));
    this.bonusValue.string = attr ? getValLab(attrNum, display) : '';
  }
}
