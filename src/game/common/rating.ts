/** The survey that leads a happy player to the store's rating. It comes again until it is answered. */
import { Const, Rating } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { saveClientData } from '#game/network/clientData';
import { isMiniGame, platform } from '#game/platform/Platform';

const CHAPTERS = [1, 3, 5];

export function askAfterChapter(chapter: number) {
  if (CHAPTERS.includes(chapter)) ask();
}

/** Asks for a rating after a legendary hero was won, once for each account. */
export function askAfterLegend() {
  if (markOf() !== Rating.Asked && ask()) saveClientData(Const.SATISFACTION_RECORD, Rating.Asked);
}

const markOf = () => Data.PlayerData.clientData[Const.SATISFACTION_RECORD];

function ask() {
  const hasStore = !isMiniGame() && (platform.os === 'ios' || Global.isTW);
  if (!hasStore || markOf() === Rating.Answered) return false;
  UIView._ins.showView(ViewType.SatisfactionView, LayerType.userIdLayer);
  return true;
}
