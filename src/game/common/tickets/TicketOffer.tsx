/** One way to tickets: how many it brings, and how often it can still be had. */
import { Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { At, BalancedText, color, Frame, Icon, type Placed, Row, Text, Title } from '../widgets';

export class TicketOffer extends Component {
  amount!: Label;
  limit!: Label;
  buttons!: Node;

  show({ tickets, left }: { tickets?: number; left: number }) {
    this.amount.string = tickets ? String(tickets) : '';
    i18nUtil.t(this.limit, 'ONHOOK_REMAIN_COUNT', { 1: left });
    this.buttons.grey = left <= 0;
  }
}

/** The children are its buttons. */
export function TicketOfferRow(props: Placed & { offer: Ref<TicketOffer>; text: string; quality: number }) {
  const { offer, text, quality, children, ...at } = props;
  const own = partsOf(TicketOffer);
  return (
    <Row {...at} x={30} w={626} h={164}>
      <TicketOffer ref={offer} parts={own} />
      <Frame x={20} y={20} size={118} q={quality}>
        <Icon icon="ticketArena" x={62} y={57} size={92} />
        <Title label={own.amount} x={114} y={104} size={28} anchor="end" edge={0.28} />
      </Frame>
      <BalancedText text={text} x={162} y={60} w={236} h={78} size={30} anchor="start" strong />
      <Text name="limit" label={own.limit} x={162} y={118} size={25} paint={color.muted} max={236} />
      <At ref={own.buttons} x={410} y={34}>
        {children}
      </At>
    </Row>
  );
}
