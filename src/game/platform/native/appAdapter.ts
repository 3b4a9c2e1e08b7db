/** The adapter of the running app. */
import { Global } from '#game/data/Global';
import type { NativeHost } from './host';
import { PublisherPlatform } from './PublisherPlatform';
import { TaiwanPlatform } from './TaiwanPlatform';

export const appAdapter = (host: NativeHost) => (Global.isTW ? new TaiwanPlatform(host) : new PublisherPlatform(host));
