/** Offers three buffs, after a fight or from the box of a sweep. It closes only once the player has chosen. */

import type { Label, Node, Sprite } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { claimByVideo } from '#game/common/videoClaim';
import { iconPath, popOneByOne } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getAbyssBuffById } from '#game/data/lookups/modes';
import { isVip } from '#game/data/lookups/purchases';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import type { Endpoint, FormOf } from '#game/network/endpoints';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { AbyssBuffItem } from './buffs/AbyssBuffItem';
import { flyBuff } from './buffs/flight';
import { fetchRound, floorRow, onRound, redrawMap } from './round';

/** The floor of a sweep's box; none for the offer after a fight. */
type OfferData = { _sweepId: number } | undefined;

declare module '#game/module/ViewType' {
  interface ViewData {
    Abyss3to1View: OfferData;
  }
}

const ENDPOINTS = {
  afterFight: { take: ServerMsg.abyss_choose_buff, refresh: ServerMsg.abyss_refresh_buff },
  inBox: { take: ServerMsg.abyss_got_sweep_buff, refresh: ServerMsg.abyss_refresh_sweep_buff },
};
const FLIGHT_WAIT = 0.2;

export class Abyss3to1View extends BaseView<OfferData> {
  cards: AbyssBuffItem[] = [];
  /** The VIP marks on the buttons that ask for a video. */
  vipMarks: Sprite[] = [];
  allWant!: Node;
  remainCntLab!: Label;

  private readonly request = new RequestLock();

  onOpen() {
    this.catchUp();
  }

  registerEvent() {
    this.listen(EventConst.STATE_RESYNCED, this.catchUp);
  }

  onClickBuff(_event: unknown, number: string) {
    playClickSound();
    const place = Number(number) - 1;
    this.take(`bid=${this.offered[place]}${this.floorField}`, [[place, FLIGHT_WAIT]]);
  }

  onClickAll() {
    playClickSound();
    const flights = this.offered.map((_, place): Flight => [place, FLIGHT_WAIT * place]);
    this.afterVideo('abyss_all', (fields) => this.take(`${fields}&all=true`, flights));
  }

  onClickChange() {
    playClickSound();
    if (Data.AbyssData.remainCnt <= 0) return Toast.show(i18n.t('HERO_BUFF_88'));
    this.afterVideo('abyss_Refresh', (fields) => this.post(this.endpoints.refresh, fields, () => this.catchUp()));
  }

  private get endpoints() {
    return this.data ? ENDPOINTS.inBox : ENDPOINTS.afterFight;
  }

  private get floorField() {
    return this.data ? (`&id=${this.data._sweepId}` as const) : '';
  }

  private get offered() {
    const { chooseBuff, sweepBuff, sweep } = Data.AbyssData;
    if (!this.data) return chooseBuff;
    // A record may come without the list of boxes: then only the offer itself tells what is left.
    return !sweep || sweep[this.data._sweepId] ? sweepBuff : [];
  }

  /** Shows the offer as the store has it, and closes when nothing of it is left to choose. */
  private catchUp() {
    if (!this.isOpen) return;
    const buffs = this.cards.map((_, place) => (place in this.offered ? getAbyssBuffById(this.offered[place]) : null));
    if (!buffs.some(Boolean)) return this.close();
    this.cards.forEach((card, place) => {
      const buff = buffs[place];
      card.node.active = Boolean(buff);
      if (buff) card.show(buff);
    });
    popOneByOne(this.cards.map(({ node }) => node));
    for (const mark of this.vipMarks) mark.path = iconPath(isVip() ? 'crown' : 'camera');
    this.allWant.active = (floorRow(this.data?._sweepId ?? Data.AbyssData.abyssId - 1)?.all ?? 0) > 0;
    i18nUtil.t(this.remainCntLab, 'HERO_BUFF_78', { 1: Data.AbyssData.remainCnt });
  }

  private afterVideo(videoType: string, send: (fields: FormOf<typeof ServerMsg.abyss_refresh_buff>) => void) {
    if (!this.request.locked) claimByVideo({ videoType }, (field) => send(`${field}${this.floorField}`));
  }

  private take(body: FormOf<typeof ServerMsg.abyss_choose_buff>, flights: Flight[]) {
    const { offered } = this;
    this.post(this.endpoints.take, body, () => {
      redrawMap();
      if (!this.isOpen) return;
      for (const [place, wait] of flights) {
        const buff = getAbyssBuffById(offered[place]);
        if (buff && this.cards[place]) flyBuff(buff, this.cards[place].node, wait);
      }
      this.close();
    });
  }

  /** A refusal may mean that the offer is gone, with its round or on another device. */
  private post<Form extends string>(url: Endpoint<Form>, body: NoInfer<Form>, done: () => void) {
    const onFetched = () => {
      redrawMap();
      this.catchUp();
    };
    this.request.postReq(url, body, onRound(done), (refusal) => refusal && fetchRound(onFetched));
  }
}

type Flight = [place: number, waitSeconds: number];
