/** A host for tests: set its fields to steer it, read `calls` to see what the game asked of it. */
import type { Language } from '#game/i18n/wording';
import type { OperatingSystem, PlatformAdapter, ScreenRecorder, Sharing, VideoOutcome } from './adapter';
import { BasePlatform } from './BasePlatform';

export class FakePlatform extends BasePlatform {
  os: OperatingSystem = 'other';
  isNative = false;
  entry: PlatformAdapter['entry'] = 'atOnce';
  options: Record<string, string> = {};
  language: Language = 'en';
  videoOutcome: VideoOutcome = 'watched';
  payments: PlatformAdapter['payments'] = { kind: 'pretended' };
  sharing?: Sharing;
  recorder?: ScreenRecorder;
  readonly calls: string[] = [];

  deviceLanguage() {
    return this.language;
  }

  option(name: string) {
    return this.options[name];
  }

  signIn() {
    this.watcher?.signedIn({ fields: { debug: this.options.uname ?? 'guest' } });
  }

  async showVideo() {
    this.calls.push('showVideo');
    return this.videoOutcome;
  }

  rateApp() {
    this.calls.push('rateApp');
  }

  logAttribution(event: string) {
    this.calls.push(`logAttribution ${event}`);
  }

  exit() {
    this.calls.push('exit');
  }
}
