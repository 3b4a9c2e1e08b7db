/** The arena's page for more tickets, once more for the elite stages. No screen opens it. */
import { EliteCoinView } from '#game/common/tickets/ArenaTicketView';
import { ticketPage } from '#game/common/tickets/ticketPage';

export default ticketPage(EliteCoinView);
