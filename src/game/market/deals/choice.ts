/** The hero whom the player has chosen for all specials. A choice is a position in a row's `choiceId`. */
import { type GoodsEntry, rewardDataToList } from '#game/common/utils/rewardLists';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getPayGoodChoicesById } from '#game/data/lookups/purchases';
import type { ChoiceDealRow, DealRow } from '#game/data/tables';
import { isOffered } from '../offers';

export const storedChoice = () => (Data.PlayerData.clientData[Const.MARKET_NORMAL_SEL_HERO] || 1) - 1;

/** The options that the player chooses from. */
export const optionsOnOffer = () =>
  Data.paySpecialOffersConfig.find((row) => isOffered(row) && row.choiceId.length > 0)?.choiceId ?? [];

/** The option that is stored as chosen. If a shorter list no longer has it, the first one counts. */
export function chosenOption(row: DealRow | ChoiceDealRow, choice: number) {
  if (!('choiceId' in row) || row.choiceId.length === 0) return undefined;
  const at = choice in row.choiceId ? choice : 0;
  return { uuid: row.choiceId[at], num: row.choiceNum[at] };
}

/** A deal's goods. The chosen ones stand before the last of the fixed ones. */
export function contentsOf(row: DealRow | ChoiceDealRow, choice: number): GoodsEntry[] {
  const goods = rewardDataToList(row.rewardType, row.rewardNum);
  const option = chosenOption(row, choice);
  const icon = option && getPayGoodChoicesById(option.uuid)?.rewardType;
  return option && icon ? goods.toSpliced(-1, 0, { icon, num: option.num }) : goods;
}

/** The hero of an option, also if it holds only fragments. Undefined for other goods. */
export function heroOfOption(uuid: number) {
  const [, id] = /(?:hero|fragment)_(\d+)/.exec(getPayGoodChoicesById(uuid)?.rewardType ?? '') ?? [];
  return id === undefined ? undefined : Number(id);
}

export function chosenHero(rows: (DealRow | ChoiceDealRow)[], choice: number) {
  const options = rows.flatMap((row) => chosenOption(row, choice) ?? []);
  return options.flatMap(({ uuid }) => heroOfOption(uuid) ?? []).at(-1);
}
