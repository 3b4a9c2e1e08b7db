/** Pointer and wheel of the browser. */
import type { Point } from '../core/geometry';
import { clock } from '../time/clock';
import { isNear } from '../touch/TouchEvent';
import { touches } from '../touch/touches';
import { closeField } from './inputField';
import { fromPage, placement } from './page';

/** When the finger moved, by the game's clock. An event that came during a long frame is handled late. */
const timeOf = ({ timeStamp }: Event) => clock.now() - Math.max(0, performance.now() - timeStamp);

export function listenToPointer(canvas: HTMLCanvasElement) {
  const on = (type: 'pointerdown' | 'pointermove' | 'pointerup' | 'pointercancel', act: (e: PointerEvent) => void) =>
    canvas.addEventListener(type, act);
  /** The pointer whose touch counts. */
  let finger: number | undefined;
  /** A finger that lay beside it, and where that was seen first after the one that counted had been lifted. */
  let other: { id: number; point: Point } | undefined;

  on('pointerdown', (event) => {
    if (event.button !== 0) return;
    // Keeps the mouse events that follow a touch from taking the focus off a field that the touch has opened.
    event.preventDefault();
    if (!event.isPrimary && !touches.giveWay(fromPage(event), timeOf(event))) return;
    finger = event.pointerId;
    other = undefined;
    canvas.setPointerCapture(finger);
    touches.start(fromPage(event), timeOf(event));
  });
  const hover = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse' || event.buttons) return;
    canvas.style.cursor = touches.hover(fromPage(event)) ? 'pointer' : '';
  };
  on('pointermove', (event) => {
    const [id, point, time] = [event.pointerId, fromPage(event), timeOf(event)];
    if (finger === undefined && event.pointerType === 'touch') {
      if (other?.id !== id) other = { id, point };
      // One that only rests there must not stop what the lifted finger has flung.
      if (!isNear(other.point, point)) {
        finger = id;
        touches.goOn(other.point, time);
      }
    }
    if (id === finger) touches.move(point, time);
    hover(event);
  });
  on('pointerup', (event) => {
    if (event.pointerId !== finger) return;
    // Closes the field only now, not at the press: the phone's keyboard closes with it, and the game would move away
    // from under the finger.
    const { wasCut } = closeField();
    finger = undefined;
    if (wasCut) touches.cancel();
    else touches.end(fromPage(event), timeOf(event));
    hover(event);
  });
  canvas.addEventListener('pointerleave', () => touches.hover());
  on('pointercancel', (event) => {
    if (event.pointerId !== finger) return;
    finger = undefined;
    touches.cancel();
  });
  canvas.addEventListener('touchend', (event) => event.cancelable && event.preventDefault());
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  // Two fingers that pinch on a touchpad are reported like this. The browser would zoom the page, and leave only a part
  // of the game in sight.
  window.addEventListener('wheel', (event) => event.ctrlKey && event.preventDefault(), { passive: false });
  const onWheel = (event: WheelEvent) => {
    if (event.ctrlKey) return;
    touches.wheel(fromPage(event), { x: event.deltaX / placement.scale, y: event.deltaY / placement.scale });
  };
  canvas.addEventListener('wheel', onWheel, { passive: true });
  window.addEventListener('blur', () => touches.cancel());
}
