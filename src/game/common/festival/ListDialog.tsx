/** The paper of a `FestivalList`. */
import { type Children, type Node, partsOf } from '#engine';
import type { Themed } from '#game/data/tables';
import { type Click, Dialog, List, Page } from '../widgets';
import type { FestivalList } from './FestivalList';

/** The width of a row, and that of a card when two stand side by side. */
export const LIST_WIDTH = { row: 654, card: 322 };
export const LIST_BUNDLES = ['icons-cells', 'icons-goods', 'icons-stock', 'icons-rare-goods'];
const H = 1010;

interface ListDialogProps {
  View: new () => FestivalList<Themed>;
  title: string;
  item: Node;
  grid?: boolean;
  /** A line above the list, around x 351, y 88. */
  children?: Children;
}

export function ListDialog({ View, title, item, grid, children }: ListDialogProps) {
  const view = partsOf(View);
  const close: Click = [View, 'onClickClose'];
  const y = children ? 118 : 60;
  return (
    <Page name={View.name}>
      <View parts={view} />
      <Dialog w={702} h={H} y={150} title={title} close={close}>
        {children}
        <List
          list={view.list}
          item={item}
          grid={grid}
          x={16}
          y={y}
          w={670}
          h={H - 34 - y}
          radius={22}
          left={8}
          top={6}
          bottom={8}
          spacing={10}
          spacingX={10}
          spacingY={10}
        />
      </Dialog>
    </Page>
  );
}
