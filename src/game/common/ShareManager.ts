/** Rewarded shares. No host says whether a share was sent, so it is judged by how long the player stayed away. */
import { assets, clock, random } from '#engine';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import type { ShareContent, Sharing } from '#game/platform/adapter';
import { platform } from '#game/platform/Platform';

/** Milliseconds away from the game: below the first nothing was shared, below the second probably nothing. */
const DEFAULT_MIN_AWAY = 1800;
const DEFAULT_SURE_AWAY = 2500;
const CHANCE_OF_ASKING_AGAIN = 0.3;

interface Share {
  content: ShareContent;
  success?: () => void;
  noFail: boolean;
}

export class ShareManager {
  static readonly _ins = new ShareManager();

  /** A doubtful share is refused once; the next doubtful one counts. */
  private lastFail = false;

  /** Called after each login, so that the host's own menu shares this player's link. */
  init() {
    platform.sharing?.offerInMenu({ ...someContent(), query: `shareType=relay&${playerQuery()}` });
    // QQ shares only pictures that it has fetched before. The engine logs those that do not come.
    if (Global.isQQ) for (const { img } of Data.PlayerData.shareConfigs ?? []) if (img) void assets.loadPicture(img);
  }

  /** Does nothing where shares earn no rewards. A failure asks the player again and never reaches the caller. */
  share(title?: string, imageUrl?: string, query?: string, success?: () => void, _fail?: () => void, noFail = false) {
    if (!platform.sharing?.isRewarded) return;
    const fallback = someContent();
    const content = {
      title: title || fallback.title,
      imageUrl: imageUrl || fallback.imageUrl,
      query: query ? `${playerQuery()}&${query}` : playerQuery(),
    };
    void this.shareUntilCounted(platform.sharing, { content, success, noFail });
  }

  private async shareUntilCounted(sharing: Sharing, { content, success, noFail }: Share) {
    for (;;) {
      const openedAt = clock.now();
      await sharing.open(content);
      const complaint = noFail ? undefined : this.complaintAbout(clock.now() - openedAt);
      if (!complaint) break;
      const question = { title: i18n.t('MINING_TIPS38'), message: complaint, confirm: i18n.t('SHARE_AGAIN') };
      if (!(await sharing.ask(question))) return;
    }
    this.lastFail = false;
    success?.();
  }

  private complaintAbout(awayMs: number) {
    const { shareLimitMinTime, shareLimitTime } = Data.envConf;
    if (awayMs < Number(shareLimitMinTime || DEFAULT_MIN_AWAY)) return i18n.t('SHARE_NOT_SENT');
    const wasQuick = awayMs < Number(shareLimitTime || DEFAULT_SURE_AWAY);
    if (this.lastFail || (!wasQuick && random.next() >= CHANCE_OF_ASKING_AGAIN)) return undefined;
    this.lastFail = true;
    return wasQuick ? i18n.t('SHARE_TO_GROUP') : i18n.t('SHARE_TO_OTHERS');
  }
}

function someContent() {
  const choice = random.pick(Data.PlayerData.shareConfigs ?? []);
  return { title: choice?.desc ?? i18n.t('SHARE_TITLE'), imageUrl: choice?.img ?? '' };
}

function playerQuery() {
  const { uid, shareCode, channel } = Data.PlayerData;
  return `uid=${uid}&shareCode=${shareCode}&channel=${channel}`;
}
