/** One place of a shelf: empty, or with a ware that can be sold. In the collection room, each kind has a title. */

import { type Label, Node, partsOf, ref, refs } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { At, Box, CandyButton, Flat, popOneByOne, Row, Slab, Text, Title } from '#game/common/widgets';
import type { ShelfPlace } from '#game/data/records';
import { write } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { ViewType } from '#game/module/ViewType';
import type { ShelfAddress } from '../BlacksmithSellTipView';
import { getEquipType, wareOf } from '../looks';
import { WareSummary, WareSummaryPart } from '../parts/WareCell';
import { filledOf, openScreen, placesOf } from '../state';
import { pulse } from '../workshop/flourishes';

export type ShelfEntry = ShelfPlace & ShelfAddress;

const PLACE = { w: 630, h: 200 };
const SIGN_HEIGHT = 80;

export const shelfEntries = (typeId: number): ShelfEntry[] =>
  placesOf(typeId).map((place, equipIdx) => ({ ...place, typeId, equipIdx }));

export class BlacksmithInShelfItem extends BaseItem<ShelfEntry> {
  empty!: Node;
  filled!: Node;
  summary!: WareSummary;
  sell!: Node;

  override onLoad() {
    EventCenter.onEvent(EventConst.BLACKSMITH_IN_EQUIP, this.onStocked, this);
    EventCenter.onEvent(EventConst.BLACKSMITH_SALE_SHELF_EQUIP_ANI, this.onSold, this);
  }

  override onDestroy() {
    EventCenter.offOwner(this);
  }

  onData() {
    const { id = 0, am } = this.data;
    this.node.name = `place${this.data.typeId}_${this.data.equipIdx}`;
    this.empty.active = id <= 0;
    this.filled.active = id > 0;
    if (id > 0) this.summary.show(wareOf({ uuid: id }), am);
  }

  onClickSell() {
    playClickSound();
    const { typeId, equipIdx } = this.data;
    openScreen(ViewType.BlacksmithSellTipView, { typeId, equipIdx });
  }

  private onStocked(uuid: number) {
    if (this.node.activeInHierarchy && this.data.id === uuid) pulse(this.sell);
  }

  private onSold({ typeId, equipIdx }: ShelfAddress) {
    if (this.node.activeInHierarchy && this.data.typeId === typeId && this.data.equipIdx === equipIdx)
      popOneByOne([this.empty]);
  }
}

export class BlacksmithShelfInfoItem extends BlacksmithInShelfItem {
  sign!: Node;
  signText!: Label;
  body!: Node;

  onData() {
    super.onData();
    const { typeId, equipIdx } = this.data;
    const above = equipIdx === 0 ? SIGN_HEIGHT : 0;
    this.sign.active = above > 0;
    write(this.signText, () => `${getEquipType(typeId)}：(${filledOf(typeId)}/${placesOf(typeId).length})`);
    this.body.y = -above;
    this.node.height = PLACE.h + above;
  }
}

function placeParts(palette: { isBright?: boolean }) {
  const [[empty, filled, sell], summary] = [refs(Node, 3), ref(WareSummary)];
  const size = { w: PLACE.w, h: PLACE.h - 14 };
  const nodes = (
    <>
      <Flat name="empty" ref={empty} {...size} paint="#ecd7a6">
        <Flat x={10} y={10} w={size.w - 20} h={size.h - 20} radius={18} line={4} ink="#d9bc86" />
        <Text text="MINING_TIPS32" x={size.w / 2} y={size.h / 2} size={30} anchor="middle" paint="#a07a4c" strong />
      </Flat>
      <Row ref={filled} {...size} radius={24}>
        <WareSummaryPart summary={summary} x={18} y={18} {...palette} />
        <CandyButton
          name="sell"
          ref={sell}
          text="TJP_78"
          paint="blue"
          x={size.w - 152}
          y={100}
          size={[134, 70]}
          click={[BlacksmithInShelfItem, 'onClickSell']}
        />
      </Row>
    </>
  );
  return { fields: { empty, filled, sell, summary }, nodes };
}

export function StockingRow() {
  const { fields, nodes } = placeParts({ isBright: true });
  return (
    <Box {...PLACE}>
      <BlacksmithInShelfItem {...fields} />
      {nodes}
    </Box>
  );
}

export function ContentsRow({ x }: { x: number }) {
  const { fields, nodes } = placeParts({});
  const item = partsOf(BlacksmithShelfInfoItem);
  return (
    <At x={x} width={PLACE.w} height={PLACE.h} anchorX={0} anchorY={1}>
      <BlacksmithShelfInfoItem {...fields} parts={item} />
      <Slab ref={item.sign} y={4} w={PLACE.w} h={62} radius={18} paint="#d9a566" cutY={8} rim={4}>
        <Title name="sign" label={item.signText} x={PLACE.w / 2} y={27} size={29} />
      </Slab>
      <At ref={item.body}>{nodes}</At>
    </At>
  );
}
