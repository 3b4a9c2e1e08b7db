/** The page is shared, and so stands in `common`; only its key is the arena's. */
import { ArenaTicketView } from '#game/common/tickets/ArenaTicketView';
import { ticketPage } from '#game/common/tickets/ticketPage';

export default ticketPage(ArenaTicketView);
