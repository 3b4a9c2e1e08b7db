/** What can be done with another player: open the card, look at a hero, report. */
import { Data } from '#game/data/Data';
import { type Id, sameId } from '#game/data/lookups/rows';
import { hero } from '#game/data/recordShapes';
import type { OtherHero, PlayerCard } from '#game/data/records';
import { amount, anything, type Fields, mapOf, optional } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import type { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { ReplaceCharEx } from '../utils/textWidth';

const NAME_WIDTH = 14;
/** The `showListType` by which the hero page shows another player's heroes. */
const OTHER_PLAYERS_LIST = 4;

const OTHER_HERO: Fields<OtherHero> = {
  hero,
  artifact: optional(mapOf(anything)),
  level: amount,
};

export const shortName = (name: string) => ReplaceCharEx(name, NAME_WIDTH);

export const isOwnId = (uid?: Id) => sameId(uid, Data.PlayerData.uid);

/** 0 or less stands for somebody without details. */
export const isKnownId = (uid: Id) => !(Number(uid) <= 0);

export function showPlayerCard(card: PlayerCard) {
  UIView._ins.showView(ViewType.ArenaPlayerInfoView, LayerType.uiLayer, card);
}

/** An empty slot has no page, nor has a hero of somebody without an id. `isWanted` is called when the answer comes. */
export function showOtherHero(request: RequestLock, uid: Id, heroId: number, isWanted: () => boolean) {
  if (heroId <= 0 || !isKnownId(uid)) return;
  const onHero = expecting(OTHER_HERO, ({ hero, artifact, level }) => {
    const other = { showListType: OTHER_PLAYERS_LIST, isOther: true, otherArtifact: artifact, otherLv: level };
    if (isWanted()) UIView._ins.showView(ViewType.HeroInfoView, LayerType.uiLayer, { ...hero, ...other });
  });
  request.postReq(ServerMsg.other_rank_detail, `oid=${uid}&hid=${heroId}`, onHero);
}

export function reportPlayer(uid: Id) {
  const reported = Data.PlayerData.reportList ?? [];
  const most = Data.constConfig.numberOfReports;
  if (reported.length >= most) Toast.show(i18n.t('REPORT_10', { 1: most }));
  else if (reported.some((id) => sameId(id, uid))) Toast.show(i18n.t('REPORT_9'));
  else UIView._ins.showView(ViewType.GratitudeView, LayerType.uiLayer, uid);
}
