/** Stands in for the SDK of QQ's channel. */
import type { ChannelSdk } from '../miniGame/QQChannel';
import { channelCheckout } from './checkout';
import type { Device } from './Device';

export const channelKit = ({ account, note }: Device) =>
  class implements ChannelSdk {
    toLogin: ChannelSdk['toLogin'] = (callback) => callback(1, { extension: account });
    toPay = channelCheckout(note);
    uploadRole: ChannelSdk['uploadRole'] = (kind, role, callback) => {
      note('uploadRole', kind, role);
      callback(1, 'noted');
    };
  };
