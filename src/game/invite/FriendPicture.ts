/** Shows what the program that lists the player's friends draws on its canvas, which covers the whole screen. */
import { type CanvasView, Component, isUncovered, type Node, touches } from '#engine';
import { platform } from '#game/platform/Platform';
import { PIXELS_PER_POINT, pixelsPerUnit } from '../../openDataContext/sharedCanvas';

/**
 * That program cannot say when it has drawn, and each refresh sends a picture as large as the screen to the graphics card.
 * So the shorter interval holds only right after a touch, and the longer one for friends and portraits that come later.
 */
const LOOK_SECONDS = 0.1;
const REFRESH_SECONDS = 0.5;
/** For so long after a touch, a pressed button may still change. */
const PRESS_MS = 300;
const NO_CANVAS = { width: 1, height: 1 };

export class FriendPicture extends Component {
  view!: CanvasView;
  /** Where the friends are listed. */
  list!: Node;
  #canvas?: HTMLCanvasElement;
  #fullSize = NO_CANVAS;
  #isLive = false;

  override onEnable() {
    const host = platform.apiWindow?.();
    if (!host) return;
    const { windowWidth, windowHeight } = host.getSystemInfoSync();
    const { canvas } = host.getOpenDataContext();
    const [width, height] = [windowWidth, windowHeight].map((points) => Math.round(points * PIXELS_PER_POINT));
    this.#canvas = canvas;
    this.#fullSize = { width, height };
    this.resize(this.#fullSize);
    const unit = pixelsPerUnit(canvas);
    this.node.setSize(width / unit, height / unit);
    this.view.show(canvas);
    this.schedule(this.look, LOOK_SECONDS);
    this.schedule(this.refresh, REFRESH_SECONDS);
  }

  override onDisable() {
    this.resize(NO_CANVAS);
  }

  /**
   * The program hears every touch, also one that is meant for a dialog over the list. So while the list is covered, its
   * canvas is too small for a touch to meet a friend, and the screen keeps the last picture.
   */
  private look() {
    const isCovered = !isUncovered(this.list);
    const wasCovered = this.#canvas?.width === NO_CANVAS.width;
    this.#isLive = !isCovered && !wasCovered;
    if (isCovered !== wasCovered) this.resize(isCovered ? NO_CANVAS : this.#fullSize);
    if (touches.handsOffMs < PRESS_MS) this.refresh();
  }

  private refresh() {
    if (this.#isLive) this.view.refresh();
  }

  /** This also clears it. */
  private resize(size: typeof NO_CANVAS) {
    if (this.#canvas) Object.assign(this.#canvas, size);
  }
}
