/** What all adapters share: the sign-in watcher, and doing nothing where a host lacks a service. */
import type { OperatingSystem, PlatformAdapter, SignInWatcher, VideoOutcome } from './adapter';

export abstract class BasePlatform implements PlatformAdapter {
  abstract readonly os: OperatingSystem;
  abstract readonly entry: PlatformAdapter['entry'];
  readonly isNative: boolean = false;
  protected watcher?: SignInWatcher;

  abstract signIn(name?: string): void;
  abstract showVideo(): Promise<VideoOutcome>;
  abstract exit(): void;

  watchSignIn(watcher: SignInWatcher) {
    this.watcher = watcher;
    return () => {
      // The next login scene may have begun to watch before the last one is destroyed.
      if (this.watcher === watcher) this.watcher = undefined;
    };
  }

  option(_name: string): string | undefined {
    return undefined;
  }

  queryProducts() {}

  rateApp() {}

  logAttribution(_event: string) {}
}
