/** The arena's key for the shared ticket page in `common`. */
import { ArenaTicketView } from '#game/common/tickets/ArenaTicketView';
import { ticketPage } from '#game/common/tickets/ticketPage';

export default ticketPage(ArenaTicketView);
