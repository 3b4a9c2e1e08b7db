/** The arena's page for more tickets. `common` builds it, since the elite stages have the same page. */
import { ArenaTicketView } from '#game/common/tickets/ArenaTicketView';
import { ticketPage } from '#game/common/tickets/ticketPage';

export default ticketPage(ArenaTicketView);
