/** All attributes of a hero, or the bonuses of a collection. */
import type { Node } from '#engine';
import { getAttrInfoByStr } from '#game/data/lookups/heroes';
import type { BaseList } from '#game/module/BaseList';
import { BaseView } from '#game/module/BaseView';
import type { AttributeEntry } from './attributes/attributeText';
import type { PropLine } from './attributes/HeroPropItem';

interface PropData {
  prop: readonly AttributeEntry[];
  /** Whether the attributes are those of a melee hero. */
  isNear?: boolean;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroPropView: PropData;
  }
}

export class HeroPropView extends BaseView<PropData> {
  list!: BaseList<PropLine>;
  nothing!: Node;

  onOpen() {
    const { prop, isNear } = this.data;
    const orderOf = ({ type }: AttributeEntry) => getAttrInfoByStr(type)?.order ?? Number.MAX_SAFE_INTEGER;
    this.list.setDataProvider(prop.map((entry) => ({ ...entry, isNear })).sort((a, b) => orderOf(a) - orderOf(b)));
    this.nothing.active = prop.length === 0;
    this.list.node.active = prop.length > 0;
  }

  onClickClose() {
    this.close();
  }
}
