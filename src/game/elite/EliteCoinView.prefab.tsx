/** The arena's tickets, sold where elite challenges are. Nothing opens it. */
import { EliteCoinView } from '#game/common/tickets/ArenaTicketView';
import { ticketPage } from '#game/common/tickets/ticketPage';

export default ticketPage(EliteCoinView);
