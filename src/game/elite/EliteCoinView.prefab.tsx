/** Sells the arena's tickets where elite challenges are. No screen opens it. */
import { EliteCoinView } from '#game/common/tickets/ArenaTicketView';
import { ticketPage } from '#game/common/tickets/ticketPage';

export default ticketPage(EliteCoinView);
