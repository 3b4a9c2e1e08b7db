/** Stands in for the open-data context, the program in which a host lets a game list the player's friends. */
import { screen } from '#engine';
import type { FriendListFields, OpenDataMessage } from '../adapter';
import { element, gameBox } from './panel';

const FRIENDS = ['Old Tom', 'Pixel', 'Crouton', 'zZz', 'Aunt Olga', 'Sir Lunch', 'Mo', 'Ketchup'];
const ROW_HEIGHT = 120;

/** `report` is the host's word that a share to a friend has ended. */
export function friendList(report: (result: { success: boolean }) => void) {
  const marked = new Set<string>();
  let list: HTMLElement | undefined;
  let chosen = '';
  let turn = 0;

  function draw({ x, y, width, height, descArr, btnStr, shareGet, emptyStr }: FriendListFields) {
    const game = gameBox();
    const px = (units: number) => `${(units * game.width) / screen.width}px`;
    const left = `calc(${game.x + game.width / 2}px + ${px(x - width / 2)})`;
    const top = `calc(${game.y + game.height / 2}px - ${px(y + height / 2)})`;
    const place = `left:${left};top:${top};width:${px(width)};height:${px(height)};font:${px(24)} sans-serif`;
    const open = FRIENDS.filter((name) => !marked.has(name));
    const shown = [...open, ...open].slice(turn++ % open.length).slice(0, Math.min(open.length, height / ROW_HEIGHT));
    // Only its buttons take taps, so that a dialog of the game that opens underneath can still be closed.
    const box = element('div', `position:fixed;z-index:2;pointer-events:none;${place}`, shown[0] ? '' : emptyStr);
    for (const [index, name] of shown.entries()) {
      const look = `display:flex;align-items:center;justify-content:space-between;padding:0 ${px(28)}`;
      const row = element('div', `${look};height:${px(ROW_HEIGHT)}`, `${name}: ${descArr[index % descArr.length]}`);
      const button = element('button', 'pointer-events:auto;font:inherit;flex:none', `${btnStr} +${shareGet}`);
      button.ariaLabel = `Share with ${name}`;
      button.onclick = () => {
        chosen = name;
        report({ success: true });
      };
      box.appendChild(row).append(button);
    }
    return document.body.appendChild(box);
  }

  return (message: OpenDataMessage) => {
    if (message.viewType === 'inviteMark') return void marked.add(chosen);
    list?.remove();
    list = message.viewType === 'closeInvite' ? undefined : draw(message.data);
  };
}
