/** Lets the arena open its ticket page, which `common` makes for several modes. */
import { ArenaTicketView } from '#game/common/tickets/ArenaTicketView';
import { ticketPage } from '#game/common/tickets/ticketPage';

export default ticketPage(ArenaTicketView);
