/**
 * A program of its own. WeChat and QQ run it beside the game, and let it alone see the player's friends. It gets the
 * game's messages but cannot answer, and has neither a web page nor a line to a server.
 */
import { FriendPicker } from './FriendPicker';
import type { OpenDataHost } from './host';

declare const qq: OpenDataHost;
declare const wx: OpenDataHost;

new FriendPicker(typeof qq === 'undefined' ? wx : qq);
