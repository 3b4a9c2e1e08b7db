/** The two ways to log in. The one that was used last is marked; a tap on the other starts it. */
import { clock } from '#engine';
import type { Choice } from '#game/common/widgets';
import { Global } from '#game/data/Global';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { platform } from '#game/platform/Platform';

/** How long the login's buttons ignore further taps. They do not wait for the host, which may never answer. */
const REST_MS = 3000;

export class SettingLoginWayView extends ClosableView {
  storeRow!: Choice;
  guestRow!: Choice;

  onOpen() {
    this.storeRow.chosen = Global.lastLogin === 'apple' || Global.lastLogin === 'google';
    this.guestRow.chosen = !this.storeRow.chosen;
  }

  onClickLogin1() {
    playClickSound();
    platform.signInWithStore?.();
    Global.twLogining = true;
    clock.setTimeout(() => {
      Global.twLogining = false;
    }, REST_MS);
    this.close();
  }

  onClickLogin2() {
    playClickSound();
    platform.signInAsGuest?.();
    this.close();
  }
}
