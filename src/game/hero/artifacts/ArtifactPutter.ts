/** Sends the request that puts an artifact on a hero, or takes it off the hero who wears it. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';

export class ArtifactPutter {
  readonly #request = new RequestLock();

  /**
   * Sent twice, the same request would take the artifact off again. So each waits for the answer to the one before, or
   * for the new state if that answer was lost.
   */
  put(heroId: number, uuid: number, onDone?: () => void) {
    if (!confirmPricesAreCurrent()) return;
    this.#request.postReq(ServerMsg.artifact_put, `heroId=${heroId}&artifactId=${uuid}`, (answer) => {
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.HERO_ARTIFACT_UPDATA, Data.HeroData.heroes);
      onDone?.();
    });
  }
}
