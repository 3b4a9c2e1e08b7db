/**
 * Presses the buttons of a screen one after the other, hidden ones too. The server tells what it would have done and
 * keeps nothing of it, and the client hears a refusal.
 */
import { vi } from 'vitest';
import { Button, type Node } from '#engine';
import { middleOf } from '#engine/locate';
import { callHandler } from '#engine/prefab/handlers';
import { TouchEvent } from '#engine/touch/TouchEvent';
import { LongTouch } from '#game/module/LongTouch';
import { UIView } from '#game/module/UIView';
import { ErrorCode } from '#game/network/envelope';
import { Http } from '#game/network/Http';
import type { WireRequest } from '#game/network/transport';
import { type Deed, deedOf } from '../checks/deeds';
import { isShown } from './buttons';
import type { Game } from './enterMainScene';
import { hasToWait } from './offers';

const UNDO = new Error('This is a rehearsal.');
const BETWEEN_TAPS = 1.5;
/** How long an answer takes. A player who waits that long may tap again. */
const ANSWER_MS = 900;
const PATIENCE = 0.8;
const REFUSED = JSON.stringify({ errcode: ErrorCode.Refused, errmsg: UNDO.message, data: null });

/**
 * Called with what the button has asked of the server, and with whether it has opened another screen that is still
 * there.
 */
type OnPressed = (button: Node, deeds: Deed[], opens: boolean) => unknown;

export class Rehearsal {
  /** How often the next button says that it can be used. Its request is then repeated until it is refused. */
  limit?: number;
  private deeds: Deed[] = [];
  private readonly usual;
  /** Whether the request has changed something outside the account, such as a guild. */
  private hasChangedWorld = false;

  constructor(private readonly game: Game) {
    const { server } = game;
    this.usual = server.answer;
    server.answer = (request) => this.answer(request);
    game.line.goBad(1, [{ delay: ANSWER_MS }]);
  }

  end() {
    this.game.server.answer = this.usual;
    this.game.line.mend();
  }

  /** Ends early if a button closes what was open. `onPressed` may press those of the screen that has opened. */
  async press(buttons: Iterable<Node>, onPressed: OnPressed) {
    const { stage, settle } = this.game;
    const shown = shownViews();
    for (const button of buttons) {
      if (!button.isValid) continue;
      this.deeds = [];
      press(button);
      await stage.settle();
      const opened = () => shownViews().filter((path) => !shown.includes(path));
      if (!Http._ins.isIdle) {
        stage.step(PATIENCE);
        if (isShown(button) && !UIView._ins.clickBlock.active && opened().length === 0) press(button);
        await settle();
      }
      if (isShown(button) && this.deeds.some(hasToWait)) await this.pressUnsure(button);
      await onPressed(button, this.deeds, opened().length > 0);
      for (const path of opened()) UIView._ins.destroyView(path);
      // Many buttons wait before they take the next tap.
      stage.step(BETWEEN_TAPS);
      if (!shown.every((path) => UIView._ins.isShow(path))) break;
    }
  }

  /** Presses a button that has just paid, as if the answer to that had been lost, and notes whether it asks again. */
  private async pressUnsure(button: Node) {
    const { deeds } = this;
    const unsure = [
      vi.spyOn(Http._ins, 'isSure', 'get').mockReturnValue(false),
      vi.spyOn(Http._ins, 'refetchState').mockReturnValue(),
    ];
    this.deeds = [];
    this.game.stage.step(BETWEEN_TAPS);
    press(button);
    await this.game.settle();
    for (const spy of unsure) spy.mockRestore();
    deeds[0].isBlind = this.deeds.length > 0;
    this.deeds = deeds;
  }

  private answer(request: WireRequest): string {
    const { store } = this.game;
    const { transaction, run } = store;
    let answer = '';
    try {
      transaction.call(store, () => {
        // Transactions cannot be nested.
        store.transaction = (write) => write();
        store.run = (sql, ...values) => {
          this.hasChangedWorld ||= /documents|letters/.test(sql);
          run.call(store, sql, ...values);
        };
        answer = this.tryOut(request);
        throw UNDO;
      });
    } catch (error) {
      if (error !== UNDO) throw error;
    } finally {
      Object.assign(store, { transaction, run });
    }
    return answer;
  }

  private tryOut(request: WireRequest): string {
    const { server } = this.game;
    const before = this.game.player;
    this.hasChangedWorld = false;
    const answer = this.usual.call(server, request);
    if (request.method !== 'POST') return answer;
    const deed = deedOf(request, answer, before, this.game.player);
    deed.hasActed ||= this.hasChangedWorld;
    const first = this.deeds.find(({ path, form }) => path === deed.path && form === deed.form);
    if (first) first.isDoubled = true;
    else this.deeds.push(deed);
    if (!deed.hasActed) return answer;
    if (this.limit !== undefined) deed.repeats = this.repeat(request, this.limit + 1);
    return REFUSED;
  }

  /** Sends the request again until it is refused. It has been granted once already. */
  private repeat(request: WireRequest, most: number): Deed['repeats'] {
    for (let times = 1; times < most; times++) {
      const body = request.body?.replace(/(?<=\btime=)\d+/, (time) => String(Number(time) + times));
      const { errcode, errmsg } = JSON.parse(this.usual.call(this.game.server, { ...request, body }));
      if (errcode) return { times, refusal: errmsg };
    }
    return { times: most, refusal: '' };
  }
}

/** Also presses buttons that no finger could reach. */
function press(node: Node) {
  const button = node.getComponent(Button);
  if (!button) return;
  callHandler(button.click, node, new TouchEvent(node, middleOf(node)), button.customData);
  node.emit('click', button);
  for (const handler of node.getComponent(LongTouch)?.longTouchEvents ?? []) callHandler(handler, node, 1);
}

const shownViews = () => [...UIView._ins.winMap.keys()].filter((path) => UIView._ins.isShow(path));
