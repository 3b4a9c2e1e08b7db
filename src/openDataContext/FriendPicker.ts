/** Lists the player's friends, each with a button that shares the game with him, whenever the game asks for it. */
import { color } from '#game/common/widgets/palette';
import type { FriendListFields, OpenDataMessage } from '#game/platform/adapter';
import { clipBox, drawButton, drawHead, drawRow, drawTick, type Pen, write } from './drawing';
import type { Friend, HostTouch, OpenDataHost } from './host';
import { PIXELS_PER_POINT, pixelsPerUnit } from './sharedCanvas';

const ROW = { left: 14, top: 16, h: 112, step: 120 };
/** Its place in a row. */
const BUTTON = { right: 14, top: 10, w: 184, h: 90 };
/** A finger that moves further than this scrolls. */
const TAP_REACH = 12;
/** The share of its speed that a flung list keeps in each frame. */
const GLIDE = 0.95;
/** Whoever touches a list that glides faster means to stop it. In units per frame, as all speeds here. */
const CATCH_SPEED = 2;

export class FriendPicker {
  private readonly canvas: HTMLCanvasElement;
  private readonly pen: Pen;
  private readonly portraits = new Map<string, HTMLImageElement>();
  private portraitsLoaded = 0;
  /** The last day on which the game was shared with each friend. */
  private readonly sentOn = new Map<string, string>();
  /** What the game has asked for; undefined while it shows no list. */
  private list?: FriendListFields;
  /** Undefined until the host has answered. */
  private friends?: Friend[];
  private chosen?: Friend;
  /** The one whose button is held down. */
  private pressed?: Friend;
  private finger?: { id: number; y: number; scrolled: number };
  private scrolled = 0;
  private lastScrolled = 0;
  private speed = 0;
  private frame = 0;
  /** What the last picture was drawn from. */
  private drawn: unknown[] = [];

  constructor(private readonly host: OpenDataHost) {
    this.canvas = host.getSharedCanvas();
    this.pen = this.canvas.getContext('2d') as Pen;
    host.onMessage((message) => this.take(message));
    host.onTouchStart(({ changedTouches: [touch] }) => this.press(touch));
    host.onTouchMove(({ changedTouches }) => this.drag(changedTouches));
    host.onTouchEnd(() => this.release(this.pressed));
    host.onTouchCancel(() => this.release());
  }

  private take({ viewType, data }: OpenDataMessage) {
    if (viewType === 'inviteMark') {
      if (this.chosen) this.sentOn.set(this.chosen.openid, today());
      return;
    }
    this.list = viewType === 'closeInvite' ? undefined : data;
    if (this.list) this.turnOver(this.list);
    cancelAnimationFrame(this.frame);
    this.draw();
  }

  /** Whoever was in sight goes to the end, and behind him those with whom the game was shared today. */
  private async turnOver({ height, myOpenId }: FriendListFields) {
    this.scrolled = this.lastScrolled = this.speed = 0;
    const count = Math.floor(height / ROW.step);
    const friends = this.friends?.length
      ? [...this.friends.slice(count), ...this.friends.slice(0, count)]
      : (await askForFriends(this.host)).filter(({ openid }) => openid !== myOpenId);
    this.friends = friends.sort((one, other) => Number(this.isSent(one)) - Number(this.isSent(other)));
  }

  private isSent({ openid }: Friend) {
    return this.sentOn.get(openid) === today();
  }

  private press(touch: HostTouch) {
    const { list, friends = [], scrolled } = this;
    if (!list) return;
    const { x, y } = this.locate(touch, list);
    if (x < 0 || x > list.width || y < 0 || y > list.height) return;
    const isGliding = Math.abs(this.speed) > CATCH_SPEED;
    const isOnButton = x > list.width - ROW.left - BUTTON.right - BUTTON.w;
    const friend = friends[Math.floor((y + scrolled - ROW.top) / ROW.step)];
    this.finger = { id: touch.identifier, y, scrolled };
    this.pressed = isOnButton && !isGliding && friend && !this.isSent(friend) ? friend : undefined;
  }

  private drag(touches: HostTouch[]) {
    const { finger, list } = this;
    const touch = touches.find(({ identifier }) => identifier === finger?.id);
    if (!finger || !list || !touch) return;
    const way = this.locate(touch, list).y - finger.y;
    if (Math.abs(way) > TAP_REACH) this.pressed = undefined;
    this.scrolled = finger.scrolled - way;
  }

  private release(friend?: Friend) {
    this.finger = this.pressed = undefined;
    if (!friend || !this.list) return;
    this.chosen = friend;
    this.host.shareMessageToFriend({ openId: friend.openid, imageUrl: this.list.shareImg });
  }

  /** Draws only what has changed: the canvas is large. It is empty when the game has changed its size. */
  private draw() {
    const { canvas, pen, list, friends = [] } = this;
    if (list) {
      this.frame = requestAnimationFrame(() => this.draw());
      this.scroll(list, friends.length);
    }
    const { pressed, scrolled, portraitsLoaded, sentOn } = this;
    const state = [list, this.friends, pressed, scrolled, portraitsLoaded, sentOn.size, canvas.width];
    if (state.every((value, index) => value === this.drawn[index])) return;
    this.drawn = state;
    pen.setTransform(1, 0, 0, 1, 0, 0);
    pen.clearRect(0, 0, canvas.width, canvas.height);
    if (!list || !this.friends) return;
    const { unit, left, top } = this.placeOf(list);
    pen.save();
    pen.setTransform(unit, 0, 0, unit, left, top);
    clipBox(pen, 6, 6, list.width - 12, list.height - 12, 18);
    const note = { size: 28, paint: color.muted, align: 'center', max: list.width - 60 } as const;
    if (friends.length === 0) write(pen, list.emptyStr, list.width / 2, list.height / 2, note);
    for (const [index, friend] of friends.entries()) {
      const y = ROW.top + index * ROW.step - scrolled;
      if (y < -ROW.h || y > list.height) continue;
      pen.save();
      pen.translate(ROW.left, y);
      this.drawFriend(friend, list.descArr[index % list.descArr.length], list);
      pen.restore();
    }
    pen.restore();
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
    drawButton(pen, BUTTON.w, BUTTON.h, btnStr, shareGet, friend === this.pressed);
  }

  /** A list that was flung glides on. */
  private scroll({ height }: FriendListFields, count: number) {
    const aim = this.finger ? this.scrolled : this.scrolled + this.speed * GLIDE;
    const longest = Math.max(0, ROW.top + count * ROW.step - height);
    this.scrolled = Math.min(longest, Math.max(0, aim));
    const way = this.scrolled - this.lastScrolled;
    this.speed = this.finger ? (this.speed + way) / 2 : way;
    this.lastScrolled = this.scrolled;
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

  /** Where a touch lies in the list. */
  private locate({ clientX, clientY }: HostTouch, list: FriendListFields) {
    const { unit, left, top } = this.placeOf(list);
    return { x: (clientX * PIXELS_PER_POINT - left) / unit, y: (clientY * PIXELS_PER_POINT - top) / unit };
  }
}

const today = () => new Date().toDateString();

/** Those who may like the game, and then those who play it. */
async function askForFriends(host: OpenDataHost) {
  const answers = await Promise.all([
    new Promise<Friend[]>((resolve) =>
      host.getPotentialFriendList({ success: ({ list }) => resolve(list), fail: () => resolve([]) }),
    ),
    new Promise<Friend[]>((resolve) =>
      host.getFriendCloudStorage({ keyList: [], success: ({ data }) => resolve(data), fail: () => resolve([]) }),
    ),
  ]);
  return answers.flat();
}
