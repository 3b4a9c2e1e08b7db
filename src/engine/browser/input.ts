/** Pointer and wheel of the browser. */
import { fromWindow, placement } from '../core/placement';
import { clock } from '../time/clock';
import { followFingers } from '../touch/fingers';
import { touches } from '../touch/touches';
import { closeField } from './inputField';

/** When the finger moved, by the game's clock. An event that came during a long frame is handled late. */
const timeOf = ({ timeStamp }: Event) => clock.now() - Math.max(0, performance.now() - timeStamp);

export function listenToPointer(canvas: HTMLCanvasElement) {
  const on = (type: 'pointerdown' | 'pointermove' | 'pointerup' | 'pointercancel', act: (e: PointerEvent) => void) =>
    canvas.addEventListener(type, act);
  const fingers = followFingers();

  on('pointerdown', (event) => {
    if (event.button !== 0) return;
    // Keeps the mouse events that follow a touch from taking the focus off a field that the touch has opened.
    event.preventDefault();
    const { pointerId, isPrimary } = event;
    if (fingers.press(pointerId, isPrimary, fromWindow(event), timeOf(event))) canvas.setPointerCapture(pointerId);
  });
  const hover = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse' || event.buttons) return;
    canvas.style.cursor = touches.hover(fromWindow(event)) ? 'pointer' : '';
  };
  on('pointermove', (event) => {
    fingers.move(event.pointerId, event.pointerType === 'touch', fromWindow(event), timeOf(event));
    hover(event);
  });
  on('pointerup', (event) => {
    if (!fingers.lift(event.pointerId)) return;
    // Closes the field only now, not at the press: the phone's keyboard closes with it, and the game would move away
    // from under the finger.
    if (closeField().wasCut) touches.cancel();
    else touches.end(fromWindow(event), timeOf(event));
    hover(event);
  });
  canvas.addEventListener('pointerleave', () => touches.hover());
  on('pointercancel', (event) => {
    if (fingers.lift(event.pointerId)) touches.cancel();
  });
  canvas.addEventListener('touchend', (event) => event.cancelable && event.preventDefault());
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  // Two fingers that pinch on a touchpad are reported like this. The browser would zoom the page, and leave only a part
  // of the game in sight.
  window.addEventListener('wheel', (event) => event.ctrlKey && event.preventDefault(), { passive: false });
  // Safari reports them by events of its own.
  for (const type of ['gesturestart', 'gesturechange'])
    window.addEventListener(type, (event) => event.preventDefault());
  const onWheel = (event: WheelEvent) => {
    if (event.ctrlKey) return;
    touches.wheel(fromWindow(event), { x: event.deltaX / placement.scale, y: event.deltaY / placement.scale });
  };
  canvas.addEventListener('wheel', onWheel, { passive: true });
  window.addEventListener('blur', () => touches.cancel());
}
