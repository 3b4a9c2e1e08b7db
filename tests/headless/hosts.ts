/**
 * Plays on each kind of host, with the stand-ins that `npm start` has. The seed chooses the host and what it answers:
 * videos may load slowly, and payments may be confirmed late, twice or never. Time passes while the host is in front of
 * the game.
 */
import { onTestFailed, onTestFinished, vi } from 'vitest';
import { clock, reportError, seededRandom, storage } from '#engine';
import type { Stage } from '#engine/headless/stage';
import { editionFlags, Global } from '#game/data/Global';
import { Http } from '#game/network/Http';
import { MiniGamePlatform } from '#game/platform/miniGame/MiniGamePlatform';
import { appAdapter } from '#game/platform/native/appAdapter';
import { platform, usePlatform } from '#game/platform/Platform';
import { appHost } from '#game/platform/standIn/appHost';
import { channelKit } from '#game/platform/standIn/channelKit';
import { miniGameCheckout } from '#game/platform/standIn/checkout';
import { miniGameHost } from '#game/platform/standIn/miniGameHost';
import { ACCOUNT } from './logIn';

const HOSTS = [
  undefined, // A browser.
  ['wx', 'android'],
  ['wx', 'ios'],
  ['qq', 'android'],
  ['qq', 'ios'],
  ['tt', 'android'],
  ['tt', 'ios'],
  ['ttapp', 'android'],
  ['ttapp', 'ios'],
  ['oneapp', 'android'],
  ['tw', 'android'],
  ['tw', 'ios'],
] as const;

const OPENING_MS = 1800;
const SLOW_VIDEO_MS = 15_000;
const LONGEST_STAY_MS = 20_000;
/** After this long, no host confirms a payment any more. */
export const LATEST_ANSWER_MS = 60_000;

/** As much of a page's element as the stand-ins need. */
class PageElement {
  role = '';
  textContent = '';
  readonly style = {};
  onclick?: () => void;
  children: PageElement[] = [];
  private parent?: PageElement;

  append(child: PageElement) {
    this.children.push(child);
    child.parent = this;
    return child;
  }

  appendChild = this.append;

  remove() {
    if (this.parent) this.parent.children = this.parent.children.filter((child) => child !== this);
  }

  getBoundingClientRect() {
    return { x: 0, y: 0, width: 720, height: 1280 };
  }
}

/** To be called between the login and the main scene. */
export function playOnHost(seed: number, stage: Stage) {
  const host = HOSTS[seed % HOSTS.length];
  if (!host) return;
  const [edition, os] = host;
  const calls: string[] = [];
  onTestFailed(() => console.info(`The host, ${edition} on ${os}:\n${calls.slice(-30).join('\n')}`));
  const note = (...call: unknown[]) => void calls.push(`${clock.now()} ${JSON.stringify(call).slice(0, 200)}`);
  const visit = showQuestions(stage, seededRandom(seed), note);

  Object.assign(Global, editionFlags(edition));
  for (const key of ['randomUser', 'standIn.guest']) storage.set(key, ACCOUNT);
  const device = { os, account: ACCOUNT, options: {}, note };
  const before = platform;
  onTestFinished(() => {
    usePlatform(before);
    vi.unstubAllGlobals();
  });
  if (edition === 'wx' || edition === 'qq' || edition === 'tt') {
    // The list of friends is drawn by a program that needs a real page.
    const getOpenDataContext = () => ({ canvas: { width: 0, height: 0 } as HTMLCanvasElement, postMessage() {} });
    const miniGame = Object.assign(miniGameHost(device, miniGameCheckout), { getOpenDataContext });
    vi.stubGlobal(edition, miniGame);
    vi.stubGlobal('PexaMiniSDK', channelKit(device));
    usePlatform(new MiniGamePlatform(miniGame));
  } else usePlatform(appAdapter(appHost(device)));
  platform.queryProducts();

  const settle = stage.settle.bind(stage);
  stage.settle = async () => {
    // A download that the device slept through would be reported as too slow.
    await settle();
    visit();
    await settle();
  };
}

/** Puts a page under the stand-ins. Returns what opens their questions when the time has come, and answers them. */
function showQuestions(stage: Stage, random: () => number, note: (...call: unknown[]) => void) {
  const body = new PageElement();
  let onReturn = () => {};
  vi.stubGlobal('document', {
    body,
    hidden: false,
    createElement: () => new PageElement(),
    querySelector: () => undefined,
    addEventListener: (type: string, listener: () => void) => {
      if (type === 'visibilitychange') onReturn = listener;
    },
  });
  vi.stubGlobal('location', { href: 'http://localhost/', reload: () => Http._ins.reLogin() });
  vi.stubGlobal('window', { open() {} });

  const opensAt = new Map<PageElement, number>();

  function announce(question: PageElement) {
    const { textContent } = question;
    const isPayment = textContent.includes('payment');
    if ([...opensAt.keys()].some((other) => other.textContent === textContent)) {
      if (isPayment) reportError(new Error('A second payment was begun while the first was opening'), 'The host');
      return question.remove();
    }
    const isSlow = textContent.includes('video') && random() < 0.3;
    opensAt.set(question, clock.now() + random() * (isSlow ? SLOW_VIDEO_MS : OPENING_MS));
  }

  function open(question: PageElement) {
    const { textContent, children } = question;
    opensAt.delete(question);
    stage.time.advance(random() * LONGEST_STAY_MS);
    if (random() < 0.8) onReturn();
    // As another player, he would have other goods.
    const choices = textContent.includes('as whom') ? children.slice(0, 1) : children;
    const button = choices[Math.floor(random() * choices.length)];
    const lot = random();
    const when = lot < 0.1 ? 'never' : lot < 0.2 && textContent.includes('payment') ? 'late' : 'now';
    note(textContent, button.textContent, when);
    if (when === 'now') return button.onclick?.();
    question.remove();
    if (when === 'late') clock.setTimeout(() => button.onclick?.(), random() * LATEST_ANSWER_MS);
  }

  return () => {
    for (const question of body.children.filter(({ role }) => role === 'dialog')) {
      if (!opensAt.has(question)) announce(question);
      else if (clock.now() >= (opensAt.get(question) ?? 0)) open(question);
    }
  };
}
