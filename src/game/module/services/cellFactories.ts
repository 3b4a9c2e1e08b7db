/** Puts a goods icon or a hero cell into a holder, in place of what it held. */
import { instantiate, type Node } from '#engine';
import { Resource } from '#game/base/Resource';
import { BaseItem } from '../BaseItem';

type OnCreated = (cell: Node) => void;

export function createCommonRewardItem(parent: Node, goods: object, hideClick = false, onCreated?: OnCreated) {
  createCell('common/CommonRewardItem', parent, { data: goods, isHideClick: hideClick }, (cell) => {
    if (hideClick) cell.getComponent('PreviewGoodsClick')?.destroy();
    onCreated?.(cell);
  });
}

export function createCommonHeroItem(parent: Node, hero: object, onCreated?: OnCreated) {
  createCell('common/CommonHeroItem', parent, { data: hero }, onCreated);
}

function createCell(path: string, parent: Node, fields: object, onCreated?: OnCreated) {
  Resource.loadPrefabAsync(path, (prefab) => {
    if (!parent.isValid) return;
    const cell = instantiate(prefab);
    Object.assign(cell.getComponent(BaseItem) ?? {}, fields);
    parent.destroyChildren();
    parent.addChild(cell).setPosition(0, 0);
    onCreated?.(cell);
  });
}
