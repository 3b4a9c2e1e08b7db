/** Lists some of the player's friends, each with a button that shares the game with him, whenever the game asks for it. */
import { color } from '#game/common/widgets/palette';
import type { FriendListFields, OpenDataMessage } from '#game/platform/adapter';
import { drawButton, drawHead, drawRow, drawTick, type Pen, write } from './drawing';
import type { Friend, HostTouch, OpenDataHost } from './host';
import { PIXELS_PER_POINT, pixelsPerUnit } from './sharedCanvas';

/** In design units. The rows lie `step` apart, or somewhat more if that fills the list. */
const ROW = { left: 14, top: 16, h: 112, step: 120 };
/** Its place in a row. */
const BUTTON = { right: 14, top: 10, w: 184, h: 90 };

/** Takes the place of a picture from the web: the host would send one of the screen, with other friends' names. */
const PACKED_PICTURE = 'openDataContext/share.jpg';

const rowsIn = ({ height }: FriendListFields) => Math.floor((height - ROW.top) / ROW.step);
const stepIn = (list: FriendListFields) => (list.height - ROW.top) / rowsIn(list);
const today = () => new Date().toDateString();

export class FriendPicker {
  private readonly canvas: HTMLCanvasElement;
  private readonly pen: Pen;
  private readonly portraits = new Map<string, HTMLImageElement>();
  private portraitsLoaded = 0;
  /** The last day on which the game was shared with each friend. */
  private readonly sentOn = new Map<string, string>();
  /** What the game has asked for; undefined while it shows no list. */
  private list?: FriendListFields;
  /** The first ones are in sight. Undefined until the host has answered. */
  private friends?: Friend[];
  /** The one whose button is held down, and by which finger. */
  private pressed?: { friend: Friend; finger: number };
  private chosen?: Friend;
  private frame = 0;
  /** What the last picture was drawn from. */
  private drawn: unknown[] = [];

  constructor(private readonly host: OpenDataHost) {
    this.canvas = host.getSharedCanvas();
    this.pen = this.canvas.getContext('2d') as Pen;
    host.onMessage((message) => this.take(message));
    host.onTouchStart(({ changedTouches: [touch] }) => this.press(touch));
    host.onTouchEnd(({ changedTouches }) => this.release(changedTouches));
    host.onTouchCancel(() => {
      this.pressed = undefined;
    });
  }

  private take({ viewType, data }: OpenDataMessage) {
    if (viewType === 'inviteMark') {
      if (this.chosen) this.sentOn.set(this.chosen.openid, today());
      return;
    }
    this.list = viewType === 'closeInvite' ? undefined : data;
    if (this.list) void this.turnOver(this.list);
    cancelAnimationFrame(this.frame);
    this.draw();
  }

  /** Shows the next friends, those with whom the game was shared today last. Once these are all, the host may name others. */
  private async turnOver(list: FriendListFields) {
    const { friends = [] } = this;
    const next = friends.every((friend) => this.isSent(friend))
      ? await askForFriends(this.host)
      : [...friends.slice(rowsIn(list)), ...friends.slice(0, rowsIn(list))];
    this.friends = next.sort((one, other) => Number(this.isSent(one)) - Number(this.isSent(other)));
  }

  private isSent({ openid }: Friend) {
    return this.sentOn.get(openid) === today();
  }

  private press(touch: HostTouch) {
    const friend = this.friendAt(touch);
    if (friend) this.pressed = { friend, finger: touch.identifier };
  }

  private release(touches: HostTouch[]) {
    const { pressed, list } = this;
    const touch = touches.find(({ identifier }) => identifier === pressed?.finger);
    if (!pressed || !touch) return;
    this.pressed = undefined;
    if (!list || this.friendAt(touch) !== pressed.friend) return;
    this.chosen = pressed.friend;
    const imageUrl = /^(https?:|$)/.test(list.shareImg) ? PACKED_PICTURE : list.shareImg;
    this.host.shareMessageToFriend({ openId: pressed.friend.openid, friendInfo: pressed.friend, imageUrl });
  }

  /** The friend whose button lies there. */
  private friendAt({ clientX, clientY }: HostTouch) {
    const { list, friends = [] } = this;
    if (!list) return undefined;
    const { unit, left, top } = this.placeOf(list);
    const x = (clientX * PIXELS_PER_POINT - left) / unit;
    const y = (clientY * PIXELS_PER_POINT - top) / unit;
    const isOnButton = x < list.width && x > list.width - ROW.left - BUTTON.right - BUTTON.w;
    const friend = friends.slice(0, rowsIn(list))[Math.floor((y - ROW.top) / stepIn(list))];
    return isOnButton && friend && !this.isSent(friend) ? friend : undefined;
  }

  /** Draws only what has changed: the canvas is large. It is empty when the game has changed its size. */
  private draw() {
    const { canvas, pen, list, friends, pressed, portraitsLoaded, sentOn } = this;
    if (list) this.frame = requestAnimationFrame(() => this.draw());
    const state = [list, friends, pressed, portraitsLoaded, sentOn.size, canvas.width];
    if (state.every((value, index) => value === this.drawn[index])) return;
    this.drawn = state;
    pen.setTransform(1, 0, 0, 1, 0, 0);
    pen.clearRect(0, 0, canvas.width, canvas.height);
    if (!list || !friends) return;
    const { unit, left, top } = this.placeOf(list);
    pen.setTransform(unit, 0, 0, unit, left, top);
    const note = { size: 28, paint: color.muted, align: 'center', max: list.width - 60 } as const;
    if (friends.length === 0) write(pen, list.emptyStr, list.width / 2, list.height / 2, note);
    for (const [index, friend] of friends.slice(0, rowsIn(list)).entries()) {
      pen.save();
      pen.translate(ROW.left, ROW.top + index * stepIn(list));
      this.drawFriend(friend, list.descArr[index % list.descArr.length], list);
      pen.restore();
    }
  }

  private drawFriend(friend: Friend, description: string, { width, btnStr, shareGet }: FriendListFields) {
    const { pen } = this;
    const isSent = this.isSent(friend);
    const w = width - 2 * ROW.left;
    const left = w - BUTTON.right - BUTTON.w;
    drawRow(pen, w, ROW.h, isSent);
    drawHead(pen, 57, ROW.h / 2 - 3, this.portraitOf(friend));
    write(pen, friend.nickname, 118, 36, { size: 27, max: left - 134 });
    write(pen, description, 118, 74, { size: 23, max: left - 134, paint: color.muted });
    if (isSent) return drawTick(pen, left + BUTTON.w / 2, ROW.h / 2 - 3);
    pen.translate(left, BUTTON.top);
    drawButton(pen, BUTTON.w, BUTTON.h, btnStr, shareGet, friend === this.pressed?.friend);
  }

  private portraitOf({ avatarUrl }: Friend) {
    const known = this.portraits.get(avatarUrl);
    if (known) return known;
    const onload = () => void this.portraitsLoaded++;
    const portrait = Object.assign(this.host.createImage(), { onload, src: avatarUrl });
    this.portraits.set(avatarUrl, portrait);
    return portrait;
  }

  /** Where the list lies on the canvas, in pixels. */
  private placeOf({ x, y, width, height }: FriendListFields) {
    const { canvas } = this;
    const unit = pixelsPerUnit(canvas);
    return {
      unit,
      left: canvas.width / 2 + (x - width / 2) * unit,
      top: canvas.height / 2 - (y + height / 2) * unit,
    };
  }
}

/** Those who may like the game. The player may have refused to show them. */
const askForFriends = (host: OpenDataHost) =>
  new Promise<Friend[]>((resolve) =>
    host.getPotentialFriendList({
      success: ({ list }) => resolve(list),
      fail(error) {
        console.info('The app names no friends:', error);
        resolve([]);
      },
    }),
  );
