/** What a host shows over the game, as plain elements of the page. */
import type { ButtonStyle } from '../miniGame/host';

const PANEL =
  'position:fixed;inset:0;z-index:3;display:grid;place-content:center;gap:12px;padding:24px;' +
  'background:#111d;color:#fff;font:18px sans-serif;text-align:center';

export const gameBox = () => (document.querySelector('canvas') ?? document.body).getBoundingClientRect();

/** Covers the game until one of the answers is chosen. */
export function ask<const Answer extends string>(question: string, answers: Answer[]) {
  const panel = element('div', PANEL, `Stand-in host: ${question}`);
  panel.role = 'dialog';
  document.body.append(panel);
  return new Promise<Answer>((resolve) => {
    for (const answer of answers) {
      panel.appendChild(element('button', 'padding:12px 24px;font:inherit', answer)).onclick = () => {
        panel.remove();
        resolve(answer);
      };
    }
  });
}

/** A button of the host. A real one is invisible; this one has a dashed edge. */
export function hostButton(name: string, { left, top, width, height }: ButtonStyle, onTap: () => void) {
  const place = `left:${left}px;top:${top}px;width:${width}px;height:${height}px`;
  const button = element('button', `position:fixed;z-index:2;${place};background:none;border:1px dashed #f0f`);
  button.ariaLabel = name;
  button.onclick = onTap;
  document.body.append(button);
  return { destroy: () => button.remove() };
}

export function copy(text: string) {
  navigator.clipboard?.writeText(text).catch((error) => console.debug('Nothing was copied:', error));
}

export const leave = () => void ask('the game has ended.', ['Start again']).then(() => location.reload());

export function element<Tag extends 'div' | 'button'>(tag: Tag, style: string, textContent = '') {
  const made = Object.assign(document.createElement(tag), { textContent });
  made.style.cssText = style;
  return made;
}
