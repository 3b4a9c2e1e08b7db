/** The link by which a mini-game was opened says who shared it and which advertisement led to it. */
import { Global } from '#game/data/Global';
import type { Launch } from './host';

/** The login fields after `code`. The attribution ids are also kept in `Global` for the publisher's launch log. */
export function launchFields({ query = {}, scene }: Launch) {
  const read = (name: string) => query[name] ?? '';
  const attribution = {
    clue_token: read('clue_token'),
    ad_id: read('ad_id') || read('channel'),
    creative_id: read('creative_id'),
    advertiser_id: read('advertiser_id'),
    request_id: read('req_id'),
    gdt_vid: read('gdt_vid'),
    click_id: read('clickid'),
    item_id: read('item_id'),
    project_id: read('project_id'),
    promotion_id: read('promotion_id'),
    mid1: read('mid1'),
    mid2: read('mid2'),
    mid3: read('mid3'),
    mid4: read('mid4'),
    mid5: read('mid5'),
  };
  const { click_id: _click, item_id: _item, ...kept } = attribution;
  Object.assign(Global, kept);
  return {
    channel: read('path') || String(scene ?? ''),
    language: Global.language,
    shareCode: read('shareCode'),
    ...attribution,
    ...(Global.isTT && { isMini: 1 }),
  };
}
