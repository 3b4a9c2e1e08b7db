/** The collection room's first tab: all that stands on its shelves. */

import { Component, partsOf, ref } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { At, CandyButton, type Placed, Scroll, Well } from '#game/common/widgets';
import { followRecords } from '#game/data/changes';
import { ExBaseList } from '#game/module/ExBaseList';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { showBonus, smithy } from '../state';
import { ContentsRow, type ShelfEntry, shelfEntries } from './ShelfItem';

const WELL = { x: 44, y: 254, w: 662, h: 812 };

const allPlaces = () => Object.keys(smithy().smithyShelfInfo.shelfEquip).map(Number).flatMap(shelfEntries);

export class BlacksmithShelfInfo extends Component {
  list!: ExBaseList<ShelfEntry>;

  private readonly asking = new RequestLock({ opensPage: true, asker: this });

  override onEnable() {
    this.list.setDataProvider(allPlaces());
    followRecords(['smithyShelfInfo'], this.redraw, this);
  }

  override onDisable() {
    EventCenter.offOwner(this);
  }

  onClickBonus() {
    showBonus(this.asking, ServerMsg.smithy_shelf_attr);
  }

  private redraw() {
    this.list.refreshItems(allPlaces());
  }
}

export function ContentsPage(at: Placed) {
  const own = partsOf(ExBaseList);
  const list = ref(ExBaseList<ShelfEntry>);
  const item = <ContentsRow x={13} />;
  return (
    <At name="contents" {...at}>
      <Well {...WELL} />
      <At active={false}>{item}</At>
      <Scroll
        scroll={own.scrollView}
        content={own.content}
        x={WELL.x + 3}
        y={WELL.y + 5}
        w={WELL.w - 6}
        h={WELL.h - 8}
        radius={22}
      />
      <ExBaseList ref={list} parts={own} item={item} top={10} />
      <BlacksmithShelfInfo list={list} />
      <CandyButton
        name="bonus"
        text="TJP_37"
        mark="rise"
        paint="blue"
        x={255}
        y={1084}
        size={[240, 92]}
        click={[BlacksmithShelfInfo, 'onClickBonus']}
      />
    </At>
  );
}
