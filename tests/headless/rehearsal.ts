/**
 * Presses the buttons of a screen one after the other, hidden ones too. The server tells what it would have done and keeps
 * nothing of it, and the client hears a refusal.
 */
import { Button, type Node } from '#engine';
import { middleOf } from '#engine/locate';
import { callHandler } from '#engine/prefab/handlers';
import { TouchEvent } from '#engine/touch/TouchEvent';
import { UIView } from '#game/module/UIView';
import { ErrorCode } from '#game/network/envelope';
import { Http } from '#game/network/Http';
import { type Deed, deedOf } from '../checks/deeds';
import type { enterMainScene } from './enterMainScene';

type Game = Awaited<ReturnType<typeof enterMainScene>>;

const UNDO = new Error('This is a rehearsal.');
const BETWEEN_TAPS = 1.5;
const REFUSED = JSON.stringify({ errcode: ErrorCode.Refused, errmsg: UNDO.message, data: null });

/** With what the button has asked of the server, and whether it has opened another screen. */
type OnPressed = (button: Node, deeds: Deed[], opens: boolean) => void;

/** Ends early if a button closes what was open. */
export async function rehearse(game: Game, account: string, buttons: Iterable<Node>, onPressed: OnPressed) {
  const { server, stage, settle } = game;
  const shown = shownViews();
  const deeds: Deed[] = [];
  const { answer } = server;
  server.answer = (request) => {
    const before = server.player(account);
    const { result, seen = before } = undone(
      game,
      () => answer.call(server, request),
      () => server.player(account),
    );
    if (request.method !== 'POST') return result;
    const deed = deedOf(request, result, before, seen);
    deeds.push(deed);
    return deed.hasActed ? REFUSED : result;
  };
  for (const button of buttons) {
    if (!button.isValid) continue;
    deeds.length = 0;
    press(button);
    await stage.settle();
    if (!Http._ins.isIdle) await settle();
    const opened = shownViews().filter((path) => !shown.includes(path));
    onPressed(button, [...deeds], opened.length > 0);
    for (const path of opened) UIView._ins.destroyView(path);
    // Many a button waits before it takes the next tap.
    stage.step(BETWEEN_TAPS);
    if (!shown.every((path) => UIView._ins.isShow(path))) break;
  }
  server.answer = answer;
}

/** Takes back what the work writes, after a look at it. */
function undone<T, Seen>({ store }: Game, work: () => T, look: () => Seen) {
  const { transaction } = store;
  let seen: Seen | undefined;
  store.transaction = <Result>(write: () => Result) => {
    let written: { result: Result } | undefined;
    try {
      transaction.call(store, () => {
        written = { result: write() };
        seen = look();
        throw UNDO;
      });
    } catch (error) {
      if (error !== UNDO) throw error;
    }
    return (written as { result: Result }).result;
  };
  const result = work();
  store.transaction = transaction;
  return { result, seen };
}

/** Also where no finger could. */
function press(node: Node) {
  const button = node.getComponent(Button);
  if (!button) return;
  callHandler(button.click, node, new TouchEvent(node, middleOf(node)), button.customData);
  node.emit('click', button);
}

const shownViews = () => [...UIView._ins.winMap.keys()].filter((path) => UIView._ins.isShow(path));
