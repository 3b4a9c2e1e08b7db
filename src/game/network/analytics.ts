/** Analytics events and error reports. None waits for a result. */
import { clock } from '#engine';
import { Global } from '#game/data/Global';
import { setting } from '#game/data/settings';
import { platform } from '#game/platform/Platform';
import { encodeContent } from './encoding';
import { Http } from './Http';
import { ServerMsg } from './ServerMsg';
import { reportForm } from './wire';

const OS_NAMES = { ios: 'iOS', android: 'Android', other: 'Unknown' };

/** A named event for the game server. The server reads `params` up to the time stamp, so it travels unescaped. */
export function tgaLog(event: string, params: Record<string, unknown>) {
  if (event === 'video') Global.lastSelectVideoType = String(params.video_type ?? '');
  Http._ins.postReq(ServerMsg.player_tga_log, `event=${event}&params=${JSON.stringify(params)}`);
}

/** An error report for the game server. The caller limits its own rate. */
export function errorLog(report: object) {
  Http._ins.postReq(ServerMsg.player_log, reportForm(report));
}

/** What an app's advertising network has paid for the last video. */
export function adRevenueLog({ revenue, adUnit }: { revenue: string | number; adUnit: string }) {
  const type = Global.lastSelectVideoType;
  const form = `type=${type}&revenue=${encodeContent(revenue)}&adUnit=${encodeContent(adUnit)}` as const;
  Http._ins.postReq(ServerMsg.player_ad_revenue, form);
}

/** An attribution event for the native host of the Taiwan edition. */
export function afLog(event: string) {
  if (Global.isTW) platform.logAttribution(event);
}

/** An event for the publisher's log of the WeChat edition. */
export function movaroLog(event: string, params: object) {
  const address = setting('PUBLISHER_LOG');
  if (!Global.isWX || !address) return;
  const record = {
    magic_tag: setting('PUBLISHER_LOG_TAG'),
    header: {
      package: '',
      game_id: setting('PUBLISHER_GAME_ID'),
      game_name: setting('PUBLISHER_GAME_NAME'),
      os: OS_NAMES[platform.os],
      os_version: '',
      app_version: '',
      user_agent: '',
      channel: 'wechat',
    },
    events: [
      { event_name: event, timestamp: Math.round(clock.now() / 1000), param: params, clue_token: Global.clue_token },
    ],
  };
  Http._ins.postReq<string>(address, JSON.stringify(record), undefined, undefined, { isLog: true });
}
