/** The look of the Carnival: a ticket a day, under a line of pennants. */
import { type Node, partsOf, type Ref } from '#engine';
import { Goods } from '#game/common/cells';
import { EventPaper } from '#game/common/events';
import {
  AboveHomeBar,
  At,
  Bob,
  Bottom,
  Box,
  color,
  Figure,
  Flat,
  Icon,
  List,
  Note,
  Page,
  Picture,
  Pulse,
  Ribbon,
  Slab,
  Text,
  Title,
  Well,
} from '#game/common/widgets';
import { DayButton } from './DayButton';
import { PerksPageDraw } from './PerksPageDraw';
import { PerksPageDrawItem } from './PerksPageDrawItem';

const SHELF = { x: 32, y: 560, w: 686, h: 392 };
const TICKET = { y: 118, w: 145, h: 238 };
/** With these gaps, four tickets fill the shelf. `outline` is what a ticket's outline adds to its width. */
const GAP = { outline: 4, spacing: 18, edge: 14 };
const PENNANTS = [color.red, color.yellow, color.blue, color.green];

class TicketItem extends PerksPageDrawItem {
  pennant!: Node;
  face!: Node;

  onData() {
    super.onData();
    const { id, _got } = this.data;
    this.pennant.color = _got ? '#b9a9b4' : PENNANTS[id % PENNANTS.length];
    this.face.opacity = _got ? 115 : 255;
  }
}

function Ticket() {
  const parts = partsOf(TicketItem);
  const { y, w, h } = TICKET;
  return (
    <Box w={w + GAP.outline} h={SHELF.h - 16}>
      <TicketItem parts={parts} />
      <Picture ref={parts.pennant} path="images/perks/pennant" x={(w - 132) / 2} y={7} w={132} h={85} />
      <Title label={parts.dayLabel} x={w / 2} y={33} size={24} max={86} />
      <Slab {...TICKET} paint="#fffaf0" cutY={8} deep="#e5cfa4" />
      <At name="isReady" ref={parts.canGotMark}>
        <Flat x={-7} y={y - 7} w={w + 14} h={h + 14} radius={30} paint={color.gold} line={5}>
          <Pulse swell={1.02} />
        </Flat>
        <Slab {...TICKET} paint="#fff6c8" cutY={8} deep="#f2c04a" />
      </At>
      <At ref={parts.face} y={y}>
        <Goods item={parts.reward} x={w / 2 - 84} y={4} size={168} />
        <Title label={parts.count} x={w / 2} y={186} size={46} paint="#fff371" max={w - 20} />
      </At>
      <Icon name="isClaimed" ref={parts.gotMark} icon="check" x={w / 2} y={y + 96} size={96} />
    </Box>
  );
}

export function CarnivalPage({ page }: { page: Ref<PerksPageDraw> }) {
  const own = partsOf(PerksPageDraw);
  const { x, y, w, h } = SHELF;
  return (
    <Page name="carnival" active={false}>
      <PerksPageDraw ref={page} parts={own} />
      <Bottom>
        <AboveHomeBar />
        <Figure who="jingles" x={92} y={548} scale={0.68} />
        <Figure who="marina" x={662} y={548} scale={0.74} flip />
        <Icon icon="summon" x={375} y={462} size={150}>
          <Bob height={6} />
        </Icon>
        <EventPaper y={528} />
        <Well {...SHELF} radius={30} />
        <Flat x={x + 4} y={y + 15} w={w - 8} h={6} paint={color.ink} radius={0} />
        <List
          name="days"
          list={own.list}
          item={<Ticket />}
          x={x + 4}
          y={y + 8}
          w={w - 8}
          h={h - 16}
          left={GAP.edge}
          right={GAP.edge}
          spacing={GAP.spacing}
          horizontal
        />
        <Text name="progress" label={own.progress} x={375} y={982} size={28} anchor="middle" strong />
        <Note name="unlockTip" ref={own.unlockPlate} label={own.unlockTip} x={375} y={1028} size={24} rich />
      </Bottom>
      <Title label={own.total} x={375} y={170} size={132} paint="#fff371" edge={0.16} />
      <Title text="JC_FL_7" x={375} y={266} size={50} max={640} />
      <Ribbon text="JC_FL_6" x={100} y={304} w={550} h={64} paint="red" size={27} />
      <DayButton look={own.button} click={[PerksPageDraw, 'onClickBtnGot']} />
    </Page>
  );
}
