/** Takes over an answer that has paid out goods, among which may be heroes and their cards. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { updateData, updateDataRewardEvents } from './merge';

export function takeRewards(answer: unknown) {
  updateData(answer);
  updateDataRewardEvents(answer);
  EventCenter.dispatchEvent(EventConst.GET_NEW_HERO);
}
