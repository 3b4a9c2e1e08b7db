/** One ware from the codex; its data is the ware's uuid. */
import type { Label, Node, Sprite } from '#engine';
import { getSmithEquipTypeSpr } from '#game/common/utils/assetPaths';
import { WareKind } from '#game/data/tables';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { getEquipType, paintName, wareOf } from './looks';
import type { WareCell } from './parts/WareCell';
import { smithy } from './state';

declare module '#game/module/ViewType' {
  interface ViewData {
    BlacksmithDexInfoView: number;
  }
}

const RECORD_HEIGHT = 90;

export class BlacksmithDexInfoView extends ClosableView<number> {
  panel!: Node;
  title!: Label;
  cell!: WareCell;
  kindIcon!: Sprite;
  kind!: Label;
  describe!: Label;
  recordNode!: Node;
  record!: Label;

  onOpen() {
    const row = wareOf({ uuid: this.data });
    i18nUtil.t(this.title, row.name);
    paintName(this.title, row.equipQuality);
    this.cell.show(row);
    this.kindIcon.path = getSmithEquipTypeSpr(row.equipType);
    write(this.kind, () => getEquipType(row.equipType));
    i18nUtil.t(this.describe, row.describe);
    this.record.string = String(smithy().equipGot[row.uuid] ?? 0);
    this.recordNode.active = row.equipType !== WareKind.Other;
    if (!this.recordNode.active) this.panel.height -= RECORD_HEIGHT;
  }
}
