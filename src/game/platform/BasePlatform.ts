/** What all adapters share: their watchers, and doing nothing where a host lacks a service. */
import type { Language } from '#game/i18n/wording';
import type { HostWatcher, OperatingSystem, PlatformAdapter, SignInWatcher, VideoOutcome } from './adapter';

export abstract class BasePlatform implements PlatformAdapter {
  abstract readonly os: OperatingSystem;
  abstract readonly entry: PlatformAdapter['entry'];
  readonly isNative: boolean = false;
  protected watcher?: SignInWatcher;
  protected onBackKey?: () => void;
  protected readonly foregroundWatchers = new Set<() => void>();
  protected readonly hostWatcher: HostWatcher = {};

  abstract signIn(): void;
  abstract showVideo(): Promise<VideoOutcome>;
  abstract exit(): void;

  watchSignIn(watcher: SignInWatcher) {
    this.watcher = watcher;
    return () => {
      this.watcher = undefined;
    };
  }

  watchBackKey(onPressed: () => void) {
    this.onBackKey = onPressed;
    return () => {
      if (this.onBackKey === onPressed) this.onBackKey = undefined;
    };
  }

  watchForeground(onReturn: () => void) {
    this.foregroundWatchers.add(onReturn);
    return () => void this.foregroundWatchers.delete(onReturn);
  }

  watchHost(watcher: HostWatcher) {
    Object.assign(this.hostWatcher, watcher);
  }

  deviceLanguage(): Language {
    return 'en';
  }

  option(_name: string): string | undefined {
    return undefined;
  }

  queryProducts() {}

  rateApp() {}

  logAttribution(_event: string) {}
}
