/** The page of an `ArenaTicketView`: three offers, one below the other. */
import { partsOf, prefab } from '#engine';
import { DialogBalances } from '../DialogBalances';
import { At, CandyButton, color, Dialog, Page, PaidButton, Tag } from '../widgets';
import { ArenaTicketView } from './ArenaTicketView';
import { TicketOfferRow } from './TicketOffer';

const size = [196, 92] as const;
const FREE = {
  name: 'watch',
  size,
  paint: 'green',
  text: 'HERO_BUFF_279',
  click: [ArenaTicketView, 'onClickAd'],
} as const;

export const ticketPage = (Screen: typeof ArenaTicketView) =>
  prefab(() => {
    const view = partsOf(Screen);
    return (
      <Page name={Screen.name}>
        <Screen parts={view} />
        <Dialog w={686} h={640} title="HERO_BUFF_275" close={[ArenaTicketView, 'onClickClose']}>
          <TicketOfferRow name="video" offer={view.video} y={66} text="HERO_BUFF_276" quality={2}>
            <CandyButton ref={view.adNormalNode} {...FREE} mark="camera" />
            <At ref={view.adVipNode} y={12}>
              <CandyButton {...FREE} mark="crown" />
              <Tag text="VIP_PRIVILEGE" x={98} y={-12} paint={color.violet} max={170} />
            </At>
          </TicketOfferRow>
          <TicketOfferRow name="exchange" offer={view.exchange} y={244} text="HERO_BUFF_277" quality={3}>
            <PaidButton
              name="redeem"
              size={size}
              paint="blue"
              text="HERO_BUFF_135"
              mark="gem"
              amount={{ label: view.diamondCost }}
              click={[ArenaTicketView, 'onClickDiamond']}
            />
          </TicketOfferRow>
          <TicketOfferRow name="pack" offer={view.pack} y={422} text="HERO_BUFF_278" quality={4}>
            <CandyButton
              name="buy"
              size={size}
              text="GOODS_XINXI_3"
              note={{ label: view.rechargeCost }}
              click={[ArenaTicketView, 'onClickRecharge']}
            />
          </TicketOfferRow>
        </Dialog>
        <DialogBalances of={['gold', 'diamond', 'arenaTicket']} />
      </Page>
    );
  });
