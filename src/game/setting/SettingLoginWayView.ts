/** At the login: marks the way that was used last, and starts the other. */
import { clock } from '#engine';
import type { Choice } from '#game/common/widgets';
import { Global } from '#game/data/Global';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { platform } from '#game/platform/Platform';

/** For this long the login's buttons ignore taps. Not until the host answers, as it may never do so. */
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
