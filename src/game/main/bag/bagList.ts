/** What each tab of the bag lists. */
import { ARTIFACT_HEAD } from '#game/common/cells/goodsLook';
import { sortArtifact } from '#game/common/utils/goodsOrder';
import { type GoodsEntry, rewardDataListToList } from '#game/common/utils/rewardLists';
import { Data } from '#game/data/Data';
import type { BagRecord, Rewards } from '#game/data/records';

export enum BagTab {
  Goods,
  Artifacts,
  Fragments,
}

export function bagList(tab: BagTab): BagRecord[] {
  const { boxes, tools, artifacts, specials = [], ceil = {} } = Data.BackpackData;
  const unworn = () => specials.filter(({ hero }) => !hero).map(({ uuid }) => ({ icon: ARTIFACT_HEAD, num: uuid }));
  const entries =
    tab === BagTab.Artifacts
      ? [...held(artifacts), ...sortArtifact(unworn())]
      : held(tab === BagTab.Goods ? boxes : tools);
  return entries.map(({ icon, num }) => ({ icon, num, _gotMax: ceil[icon], _isUsedItem: icon in ceil, _isBag: true }));
}

const held = (list: Rewards[]): GoodsEntry[] => rewardDataListToList(list)?.filter(({ num }) => num > 0) ?? [];
