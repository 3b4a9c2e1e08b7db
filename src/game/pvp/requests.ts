/** The requests that several of the pinnacle's screens send. */
import type { Component } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { isOwnId } from '#game/common/players';
import { Data } from '#game/data/Data';
import { getHeroDataById } from '#game/data/lookups/heroes';
import type { Id } from '#game/data/lookups/rows';
import { updateData } from '#game/data/merge';
import { PINNACLE_RECORD } from '#game/data/pinnacleShapes';
import type { LadderEntry, LadderPlace, PetTroop, Troop } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http, type RequestOptions } from '#game/network/Http';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { TowerData } from './PvpTowerView';
import { DEFENCE, MATCHES, PROFILE } from './shapes';

/** A lock for requests that spend or save something, or name or replace the opponents on offer. */
export const blockingLock = (quiet?: boolean) => new RequestLock({ blocksInput: true, quiet });
export const openingLock = (asker: Component) => new RequestLock({ opensPage: true, asker });

export function refetchMain(options?: RequestOptions) {
  const onShown = expecting(PINNACLE_RECORD, (answer) => {
    Data.PvpMainData = answer;
    updateData(answer);
    EventCenter.dispatchEvent(EventConst.PVP_UPDATE_MAIN);
  });
  Http._ins.postReq(ServerMsg.pinnacle_show, '', onShown, undefined, options);
}

/**
 * Fetches opponents. A challenge names its opponent by the index in the server's latest list. So a refresh, which passes
 * `onMatched`, needs a lock that blocks all taps until that list is shown, and shows it even without the player's own
 * entry.
 */
export function fetchOpponents(request: RequestLock, show: (opponents: TowerData) => void, onMatched?: () => void) {
  const onMatches = expecting(MATCHES, (answer) => {
    const main = Data.PvpMainData;
    for (const field of ['grade', 'level', 'rank'] as const) main[field] = answer[field] || main[field];
    onMatched?.();
    const { matches: list, zones } = answer;
    const showList = () => show({ list, zones, grade: main.grade, level: main.level, isMatches: true });
    addSelfTowerData(request, list, showList, onMatched && showList);
  });
  request.postReq(ServerMsg.pinnacle_match, '', onMatches);
}

/** Adds the player's own entry, if he has a defence. */
function addSelfTowerData(request: RequestLock, list: LadderEntry[], done: () => void, failed?: () => void) {
  const onDefence = expecting(DEFENCE, ({ defend = {} }) => {
    const troops = Object.values(defend ?? {}).flatMap((troop) => troop ?? []);
    const [strongest] = Data.HeroData.heroes.toSorted((a, b) => b.power - a.power);
    if (troops.length > 0 && strongest?.power > 0) list.push(ownEntry(troops, strongest.uuid));
    done();
  });
  request.getReq(ServerMsg.pinnacle_defend_show, '', onDefence, failed);
}

function ownEntry(heroIds: number[], hero: number): LadderEntry {
  const { speed = 0, rank = 0, grade = 0, level = 0 } = Data.PvpMainData;
  const { uid, name } = Data.PlayerData;
  const power = heroIds.filter(Boolean).reduce((sum, id) => sum + (getHeroDataById(id)?.power ?? 0), 0);
  return { uid, name, hero, power, speed, rank, grade, level, teamLevel: Data.TeamData.level };
}

/** Opens a player's card, except the player's own. */
export function showProfile({ uid, grade, level, rank }: LadderPlace & { uid: Id }, asker: Component) {
  if (isOwnId(uid)) return;
  playClickSound();
  const open = expecting(PROFILE, (card) => UIView._ins.showView(ViewType.PvpPlayerInfoView, LayerType.uiLayer, card));
  openingLock(asker).getReq(ServerMsg.pinnacle_user_detail, `g=${grade}&l=${level}&r=${rank}&u=${uid}`, open);
}

/** Saves the defence. `pets` holds the pets' ids. */
export function saveDefence(request: Pick<RequestLock, 'postReq'>, troops: Troop[], pets: PetTroop, then?: () => void) {
  const sent = structuredClone(troops);
  const onSaved = () => {
    Toast.show(i18n.t('HERO_BUFF_297'));
    Object.assign(Data, { PvpDefenseTeamTroop: sent, PvpDefensePetTroop: pets });
    EventCenter.dispatchEvent(EventConst.PVP_DEFENSE_TROOP_EDIT);
    then?.();
  };
  const form = `defend=[${sent.flat()}]&pt=${JSON.stringify(pets)}` as const;
  request.postReq(ServerMsg.pinnacle_defend_save, form, onSaved);
}
