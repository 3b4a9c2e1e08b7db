/** What a chat app offers to the program that may see the player's friends. */
import type { OpenDataMessage } from '#game/platform/adapter';

export interface OpenDataHost {
  onMessage(listener: (message: OpenDataMessage) => void): void;
  /** The game sets its size. */
  getSharedCanvas(): HTMLCanvasElement;
  createImage(): HTMLImageElement;
  onTouchStart: Watch;
  onTouchEnd: Watch;
  onTouchCancel: Watch;
  /** Five friends at most, who don't play yet. Needs the player's consent, for which the game asks. */
  getPotentialFriendList(answer: Answer<{ list: Friend[] }>): void;
  /** `openId` is for WeChat, and `friendInfo` for QQ. The host tells the game, and not this program, that it was sent. */
  shareMessageToFriend(message: { openId: string; friendInfo: Friend; imageUrl: string }): void;
}

export interface Friend {
  openid: string;
  nickname: string;
  avatarUrl: string;
}

/** In points of the screen, from its upper left corner. */
export interface HostTouch {
  identifier: number;
  clientX: number;
  clientY: number;
}

type Watch = (listener: (event: { changedTouches: HostTouch[] }) => void) => void;

interface Answer<Result> {
  success(result: Result): void;
  fail(error: unknown): void;
}
