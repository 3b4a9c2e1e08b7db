/** The name and picture that the host knows, and the host's invisible buttons. */
import { screen, toWindow } from '#engine';
import type { HostButton, Profile, ScreenBox } from '../adapter';
import type { MiniGameHost, UserInfo } from './host';

const SCOPE = 'scope.userInfo';
const WHOLE_SCREEN = { left: 0, top: 0, width: 1, height: 1 };
const UNSEEN = '#00000000';
/** A file of the package. An app shows no such button without a picture. */
const UNSEEN_PICTURE = 'clear.png';

const profileOf = ({ userInfo }: UserInfo) => userInfo && { name: userInfo.nickName, headImg: userInfo.avatarUrl };

export class MiniGameProfile {
  constructor(private readonly host: MiniGameHost) {}

  /** `onTap` gets no profile if the player refuses. */
  createButton(box: ScreenBox, onTap: (profile?: Profile) => void): HostButton {
    const button = this.host.createUserInfoButton({ type: 'text', text: '', style: this.styleOf(box) });
    button.onTap((result) => onTap(profileOf(result)));
    return button;
  }

  createContactButton(box: ScreenBox): HostButton {
    const button = this.host.createContactButton?.({
      type: 'image',
      image: UNSEEN_PICTURE,
      style: this.styleOf(box),
    });
    return button ?? { destroy() {} };
  }

  /** Waits for the first tap anywhere, as the host hands out the profile only at a tap. */
  askAtTap() {
    return new Promise<Profile | undefined>((resolve) => {
      const button = this.createButton(WHOLE_SCREEN, (profile) => {
        button.destroy();
        resolve(profile);
      });
    });
  }

  request() {
    const { host } = this;
    return new Promise<Profile | 'refused' | undefined>((resolve) => {
      const fail = () => resolve(undefined);
      const read = () => host.getUserInfo({ success: (result) => resolve(profileOf(result)), fail });
      host.getSetting({
        success({ authSetting }) {
          if (authSetting[SCOPE]) read();
          else if (authSetting[SCOPE] === false) resolve('refused');
          else
            host.authorize({ scope: SCOPE, success: ({ data }) => (data?.[SCOPE] === 'ok' ? read() : fail()), fail });
        },
        fail(error) {
          console.warn("The host's settings could not be read:", error);
          fail();
        },
      });
    });
  }

  /** The game may be narrower than the host's window, as on a tablet. */
  private styleOf({ left, top, width, height }: ScreenBox) {
    const place = (x: number, y: number) => toWindow({ x: x * screen.width, y: (1 - y) * screen.height });
    const [from, to] = [place(left, top), place(left + width, top + height)];
    return { left: from.x, top: from.y, width: to.x - from.x, height: to.y - from.y, backgroundColor: UNSEEN };
  }
}
