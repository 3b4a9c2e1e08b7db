/** The offers of buffs: after a fight, and in the boxes that a sweep leaves. */
import { abyssBuffs, BUFF_ODDS, BUFFS_PER_OFFER, SWEEP_BOXES } from '#config/abyss';
import { ABYSS_FLOORS, type AbyssBuffRow } from '#game/data/tables';
import { pickWeighted } from '../../core/dice';
import type { Call, Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { type VideoPlace, watchVideo } from '../../player/videos';
import { abyssRecord, REFRESH_VIDEO } from './keeper';
import { requireMode } from './round';

const TAKE_ALL_VIDEO = { name: 'abyssTakeAll', perDay: ABYSS_FLOORS };

const GREAT_BUFFS = abyssBuffs.filter(({ attributeQuality }) => attributeQuality >= SWEEP_BOXES.fromQuality);

const NO_OFFER = {
  en: 'This reward has been chosen already.',
  zh: '该奖励已选择',
  tw: '該獎勵已選擇',
  id: 'Hadiah ini sudah dipilih.',
};
const ONLY_ONE = {
  en: 'Only one reward can be chosen on this floor.',
  zh: '本层只能选择一个奖励',
  tw: '本層只能選擇一個獎勵',
  id: 'Di lantai ini hanya satu hadiah yang bisa dipilih.',
};

export const handlers: Feature = {
  abyss_choose_buff(call) {
    take(call, floorOffer(call));
    call.player.abyss.offer = [];
  },

  abyss_refresh_buff(call) {
    const { buffs } = floorOffer(call);
    payForRedraw(call);
    call.player.abyss.offer = drawOffer(call, buffs);
  },

  abyss_show_sweep_buff(call) {
    call.player.abyss.openSweep = sweepOffer(call).floor;
    // The client needs the record even if it has not changed, as when the same box is opened again after a restart.
    return { abyss: abyssRecord(call.player, call.now) };
  },

  abyss_got_sweep_buff(call) {
    const offer = sweepOffer(call);
    take(call, offer);
    delete call.player.abyss.sweepOffers[offer.floor];
  },

  abyss_refresh_sweep_buff(call) {
    const offer = sweepOffer(call);
    payForRedraw(call);
    call.player.abyss.sweepOffers[offer.floor] = drawSweepOffer(call, offer.buffs);
    call.player.abyss.openSweep = offer.floor;
  },
};

/** Draws buffs of different kinds, none of them in `except`. One for a single hero needs that hero in the troop. */
export const drawOffer = (call: Call, except: number[] = []) => draw(call, abyssBuffs, except);
/** Only great buffs, since a sweep brings fewer offers than the fights that it skips. */
export const drawSweepOffer = (call: Call, except: number[] = []) => draw(call, GREAT_BUFFS, except);

function draw({ player, random }: Call, buffs: AbyssBuffRow[], except: number[]): number[] {
  const fielded = player.troop.map((id) => `hero_${id}`);
  let rows = buffs.filter(
    ({ id, additionHero: [whom] }) => !except.includes(id) && (!whom.startsWith('hero_') || fielded.includes(whom)),
  );
  return Array.from({ length: BUFFS_PER_OFFER }, () => {
    const drawn = pickWeighted(random, rows, ({ attributeQuality }) => BUFF_ODDS[attributeQuality - 1]);
    rows = rows.filter(({ name }) => name !== drawn.name);
    return drawn.id;
  });
}

interface Offer {
  floor: number;
  buffs: number[];
}

function floorOffer({ player }: Call): Offer {
  requireMode(player);
  const { cleared, offer } = player.abyss;
  return offer.length > 0 ? { floor: cleared, buffs: offer } : refuse(NO_OFFER);
}

function sweepOffer({ player, form }: Call<'id'>): Offer {
  requireMode(player);
  const floor = form.int('id', 1, ABYSS_FLOORS);
  return { floor, buffs: player.abyss.sweepOffers[floor] ?? refuse(NO_OFFER) };
}

function take(call: Call<'all' | 'bid' | 'share' | 'useVideo'>, { floor, buffs }: Offer) {
  const { player, form } = call;
  if (!form.flag('all')) return void player.abyss.buffs.push(form.oneOf('bid', buffs));
  if (!requireMode(player).floors[floor - 1].all) refuse(ONLY_ONE);
  payByVideo(call, TAKE_ALL_VIDEO);
  player.abyss.buffs.push(...buffs);
}

const payForRedraw = (call: Call) => payByVideo(call, REFRESH_VIDEO);

function payByVideo({ player, form, now }: Call<'share' | 'useVideo'>, place: VideoPlace) {
  if (!form.flag('useVideo') && !form.flag('share')) refuse('This is given for a video or a share.');
  watchVideo(player, place, now);
}
