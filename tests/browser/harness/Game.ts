/** The game in a browser, as a test plays it. Nodes are named by their name or a path of names: "BagView/close". */
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import type { Player } from '#server/player/Player';
import type { Finger, Point } from './Finger';
import { drawFrame, nextFrame } from './frames';
import { setPace } from './pace';
import { REPOSITORY, type Site } from './site';

/** How long a node has to be still. A dialog that pops in seems still for some frames when it swings back. */
const REST_MS = 100;
const POLL_MS = 100;
/** The longest wait for anything. It only ends what hangs: on a busy machine a fight may take that long. */
const WAIT_MS = 120_000;
const FAST_PACE = 5;
/** Messages of the browser itself, about software rendering and about a line that a test has cut. */
const NOT_THE_GAMES =
  /GL Driver Message|GPU stall|net::ERR_(EMPTY_RESPONSE|CONNECTION_\w+)|AudioContext was not allowed/;

const firstLines = (text: string) => text.split('\n', 2).join('\n');

export class Game {
  private readonly pageProblems: string[] = [];
  private steps = 0;
  private pace = 1;

  constructor(
    readonly page: Page,
    readonly site: Site,
    readonly finger: Finger,
    private readonly options: { account: string; stepsFolder?: string; close(): Promise<void> },
  ) {
    page.on('pageerror', (error) => this.pageProblems.push(error.stack ?? error.message));
    page.on('console', (message) => {
      if (!['error', 'warning'].includes(message.type()) || NOT_THE_GAMES.test(message.text())) return;
      const isLoad = message.text().startsWith('Failed to load resource');
      this.pageProblems.push(isLoad ? `${message.text()} ${message.location().url}` : message.text());
    });
  }

  /** Errors and warnings of the page's console, uncaught exceptions, and the server's faults and missing handlers. */
  get problems(): string[] {
    return [...this.pageProblems, ...this.site.serverLog.filter((line) => /^(Fault|No feature)/.test(line))];
  }

  /** The player as the server has it now. */
  get player(): Player {
    return this.site.server.player(this.options.account);
  }

  /** The player's records, as the client should have them. */
  get records() {
    return this.site.server.records(this.options.account);
  }

  /** Where the node is and what it says; null unless it is active. */
  find(name: string) {
    return this.page.evaluate((path) => window.game?.locate(path) ?? null, name);
  }

  /** Waits until the node is there and, if a text is given, says it. */
  async see(name: string, text?: string | RegExp) {
    const fits = (shown = '') => (text instanceof RegExp ? text.test(shown) : text === undefined || shown === text);
    const probe = async () => {
      const node = await this.find(name);
      return node && fits(node.text) ? node : null;
    };
    return this.until(probe, text === undefined ? `"${name}" shows` : `"${name}" says ${text}`);
  }

  async gone(name: string) {
    await this.until(async () => !(await this.find(name)), `"${name}" is gone`);
  }

  /** The first of the nodes that a tap would reach now. */
  inReach<Name extends string>(names: Name[]) {
    const first = (paths: string[]) => paths.find((path) => window.game?.locate(path)?.reachable);
    return this.page.evaluate(first, names) as Promise<Name | undefined>;
  }

  /** Waits until a tap would reach one of the nodes, and tells which. */
  firstInReach<Name extends string>(names: Name[]) {
    return this.until(() => this.inReach(names), `one of ${names.join(', ')} is in reach`);
  }

  /** Waits until no request and no file is under way. */
  async calm() {
    await this.until(() => this.isCalm(), 'every request has ended');
  }

  isCalm() {
    return this.page.evaluate(() => window.game?.Http._ins.isIdle && !window.game.isLoading());
  }

  /** Runs the page's frames and the server's clock faster for the length of a wait, such as for a fight's end. */
  async fastForward<T>(wait: () => Promise<T>): Promise<T> {
    await this.setPace(FAST_PACE);
    const result = await wait();
    await this.setPace(1);
    return result;
  }

  private async setPace(pace: number) {
    this.pace = pace;
    this.site.setPace(pace);
    await setPace(this.page, pace);
  }

  async text(name: string): Promise<string> {
    return (await this.see(name)).text ?? '';
  }

  /** Waits until `probe` gives something truthy, and returns that. */
  async until<T>(probe: () => T | Promise<T>, what = String(probe)): Promise<NonNullable<T>> {
    for (const end = Date.now() + WAIT_MS; Date.now() < end; await pause(POLL_MS)) {
      const result = await probe();
      if (result) return result;
    }
    const picture = await this.shotOfFailure();
    throw new Error(
      [`Waited in vain until ${what}. See ${picture}`, ...new Set(this.problems.map(firstLines))].join('\n'),
    );
  }

  shotOfFailure() {
    const { stepsFolder = 'steps', account } = this.options;
    return this.shot(`${stepsFolder}/failed-${account}`);
  }

  /** Waits until the node is there, uncovered and still, then taps its middle. `times` taps in quick succession. */
  async tap(name: string, times = 1) {
    const at = await this.touchable(name);
    await this.step(`tap ${name}`);
    await Promise.all(Array.from({ length: times }, () => this.finger.tap(at)));
  }

  /** Taps two nodes with two thumbs, almost at once. */
  async tapBoth(one: string, other: string) {
    const at = await this.touchable(one);
    await this.finger.tapBoth(at, await this.touchable(other));
  }

  /**
   * Like `tap`, but gives up if the node goes first or a screen that comes by itself covers it. Tells if it has tapped.
   */
  async tapUnlessCovered(name: string, times = 1) {
    const at = await this.atRest(() => this.find(name));
    if (!at || !(await this.inReach([name]))) return false;
    await Promise.all(Array.from({ length: times }, () => this.finger.tap(at)));
    return true;
  }

  /** Drags onto another node, or by a distance in page pixels (y points down). */
  async drag(name: string, to: string | Point) {
    const from = await this.touchable(name);
    await this.step(`drag ${name}`);
    await this.finger.drag(
      from,
      typeof to === 'string' ? await this.atRest(() => this.see(to)) : { x: from.x + to.x, y: from.y + to.y },
    );
  }

  /** Keeps the finger on the node until `probe` gives something truthy. */
  async hold(name: string, probe: () => unknown) {
    const at = await this.touchable(name);
    await this.step(`hold ${name}`);
    await this.finger.down(at);
    await this.until(probe).finally(() => this.finger.up());
  }

  /** Replaces the text of an edit box, which stays open: a player's next tap closes it. */
  async type(name: string, text: string) {
    await this.tap(name);
    await this.page.locator('input:focus, textarea:focus').selectText();
    await this.finger.write(text);
  }

  /** Shows any screen by its key or path, such as "main/BagView", without the taps that lead there. */
  async open(view: string, data?: unknown) {
    await this.page.evaluate(([key, value]) => window.game.open(key, value), [view, data] as const);
    await this.atRest(() => this.see(view.split('/').at(-1) ?? view));
  }

  async reload() {
    await this.page.reload();
    await setPace(this.page, this.pace);
    await this.started();
  }

  /** Waits until the login has ended, in the game or with a message. */
  async started() {
    const stands = () => {
      const { game } = window;
      if (!game || game.isLoading()) return false;
      return game.director.scene.name === 'MainScene' || Boolean(game.find('problem'));
    };
    await this.until(() => this.page.evaluate(stands), 'the game has started');
  }

  /** Saves screenshots/<name>.png, after a short wait for animations, and returns the file's path. */
  async shot(name: string, settleMs = 600): Promise<string> {
    const path = join(REPOSITORY, 'screenshots', `${name}.png`);
    await this.loaded();
    await pause(settleMs);
    await drawFrame(this.page);
    await this.page.screenshot({ path });
    return path;
  }

  close() {
    return this.options.close();
  }

  private async touchable(name: string): Promise<Point> {
    await this.until(async () => (await this.see(name)).reachable, `a tap would reach "${name}"`);
    return this.atRest(() => this.see(name));
  }

  /** The node's place once it is still. A node that never is, such as a bobbing one, is taken where it is. */
  private async atRest<Place extends Point | null>(look: () => Promise<Place>): Promise<Place> {
    let place = await look();
    let since = Date.now();
    for (const end = since + 2000; place && Date.now() < end; ) {
      const asked = Date.now();
      await nextFrame(this.page);
      const now = await look();
      if (!now) return now;
      if (Math.hypot(now.x - place.x, now.y - place.y) > 1) [place, since] = [now, Date.now()];
      else if (asked - since >= REST_MS) break;
    }
    return place;
  }

  /** Does not fail if the page never finishes loading: a picture of that is wanted all the more. */
  private async loaded() {
    const isLoading = () => this.page.evaluate(() => window.game?.isLoading());
    for (const end = Date.now() + WAIT_MS / 3; Date.now() < end && (await isLoading()); ) await pause(POLL_MS);
  }

  /** Saves a picture of the step, if wanted: drawing one costs more than most steps. */
  private async step(what: string) {
    if (!this.options.stepsFolder || !process.env.STEP_PICTURES) return;
    const file = `${String(++this.steps).padStart(3, '0')}-${what.replace(/\W+/g, '-')}.jpg`;
    await drawFrame(this.page);
    await this.page.screenshot({ path: join(REPOSITORY, 'screenshots', this.options.stepsFolder, file), quality: 70 });
  }
}
