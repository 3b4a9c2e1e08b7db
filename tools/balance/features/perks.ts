/** Takes what the perks hub and the new zone's festival have for a free player. */
import { configFile as file } from '#config/index';
import type { NewZoneRecord, PerksRecord, SubEventState } from '#game/data/records';
import type { NewZoneEventName } from '#game/data/tables';
import type { Account } from '../Account';
import { EFFORT } from '../habits';
import type { Habit } from '.';

export const habit: Habit = {
  name: 'perks',
  atLogin: claimAll,
  beforeLeaving: claimAll,
};

function claimAll(account: Account) {
  const claim = (...request: Parameters<Account['call']>) => {
    account.call(...request);
    account.spend(EFFORT.goal);
  };
  const firstOpen = (rows: { id: number }[], got = {}) => rows.find(({ id }) => !(id in got))?.id ?? 0;

  const perks = () => account.call<PerksRecord>('welfare_show');
  const { drawInfo, signInfo, purchaseInfo } = perks();
  if (drawInfo.Dot) claim('welfare_draw');
  if (signInfo.Dot) claim('welfare_sign');
  if (purchaseInfo.FreeDot) claim('welfare_free');
  for (let info = perks().levelInfo; info.Dot; info = perks().levelInfo) {
    claim('welfare_level', { id: firstOpen(file.welfareLevels, info.LevelGot) });
  }

  if (!account.shown.grandDot) return;
  const ladders: [NewZoneEventName, { id: number }[], (zone: NewZoneRecord) => SubEventState][] = [
    ['grandThrough', file.grandThroughs, (zone) => zone.throughInfo],
    ['grandPower', file.grandPowers, (zone) => zone.powerInfo],
    ['grandThrone', file.grandThrones, (zone) => zone.throneInfo],
    ['grandStrong', [], (zone) => zone.strongInfo],
    ['grandGift', [], (zone) => zone.giftInfo],
    ['grandRecharge', [], (zone) => zone.rechargeInfo],
  ];
  const zone = () => account.call<{ grandInfo: NewZoneRecord }>('grand_show').grandInfo;
  for (const [type, rows, stateIn] of ladders) {
    let state = stateIn(zone());
    if (state.freeDot) claim('grand_free', { type });
    for (; rows.length > 0 && state.dot; state = stateIn(zone())) {
      claim('grand_reward', { type, id: firstOpen(rows, state.gotInfo) });
    }
  }

  // These goals can be reached in any order. One claim takes all that are reached.
  const { hide, progressList, gotInfo = {} } = zone().strongInfo;
  const isDue = ({ id, conditionNum }: (typeof file.grandStrongs)[number], i: number) =>
    !hide && !(id in gotInfo) && progressList[i].currCnt >= conditionNum[0];
  const due = file.grandStrongs.find(isDue);
  if (due) claim('grand_reward', { type: 'grandStrong', id: due.id });
}
