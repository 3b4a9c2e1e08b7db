/** The players who have applied to the guild. They are admitted or ignored, one by one or all at once. */

import type { Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { EventPayloads } from '#game/base/EventPayloads';
import { announceGuild } from '#game/common/menu/guild';
import { sameId } from '#game/data/lookups/rows';
import { updateData } from '#game/data/merge';
import { PLAYER_CARD } from '#game/data/playerShapes';
import type { PlayerCard } from '#game/data/records';
import { listOf, optional, recordWith } from '#game/data/shapes';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { FormOf } from '#game/network/endpoints';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

declare module '#game/module/ViewType' {
  interface ViewData {
    CorpsApplicationView: PlayerCard[] | undefined;
  }
}

export const APPLICATIONS = { corpsRequestList: optional(listOf(recordWith(PLAYER_CARD))) };

export class CorpsApplicationView extends ClosableView<PlayerCard[] | undefined> {
  list!: BaseList<PlayerCard>;
  nobody!: Node;

  override onOpen() {
    this.show(this.data);
  }

  override registerEvent() {
    this.listen(EventConst.UPDATE_CORPS_APPLY_ITEM, this.answerOne);
    this.listen(EventConst.UPDATE_CORPS_DATA_BASIC, this.addNewcomers);
  }

  onClickAll(_: unknown, agree: 'true' | 'false') {
    playClickSound();
    this.answer(`all=true&agree=${agree}`);
  }

  /**
   * Adds whoever has applied since, as the buttons for all answer them too. The others keep their places, also those who
   * have gone: one may be under the finger. The server ignores an answer to somebody who has gone.
   */
  private addNewcomers() {
    if (Http._ins.isWaiting(ServerMsg.corps_request_record)) return;
    const onList = expecting(APPLICATIONS, ({ corpsRequestList = [] }) => {
      const { listData } = this.list;
      const newcomers = corpsRequestList.filter(({ u }) => !listData.some((shown) => sameId(shown.u, u)));
      if (this.isOpen && newcomers.length > 0) this.show([...listData, ...newcomers]);
    });
    Http._ins.getReq(ServerMsg.corps_request_record, '', onList, undefined, { quiet: true });
  }

  private answerOne({ uid, isYes }: EventPayloads['UPDATE_CORPS_APPLY_ITEM']) {
    this.answer(`fid=${uid}&all=false&agree=${isYes}`);
  }

  private answer(form: FormOf<typeof ServerMsg.corps_verify_request>) {
    const onAnswer = expecting(APPLICATIONS, (answer) => {
      updateData(answer);
      if (this.isOpen) this.show(answer.corpsRequestList);
      announceGuild();
    });
    // No lock: the player may answer the next applicant before the server has replied.
    Http._ins.postReq(ServerMsg.corps_verify_request, form, onAnswer, undefined, { once: true });
  }

  private show(applicants: PlayerCard[] = []) {
    this.list.replaceAll(applicants);
    this.nobody.active = applicants.length === 0;
  }
}
