/** What lights the red dots of the pets' tab. */
import { Data } from '#game/data/Data';
import { gradeOfExchange, type PetExchangeRow } from '#game/data/tables';

export const fragmentsFor = (row: PetExchangeRow) => Data.PetData.pieces[gradeOfExchange(row)] ?? 0;
export const isScoreBoxReady = () => Data.PetData.fraction >= Data.constConfig.openBoxFraction;

export const getPetAtlasRed = () => Data.PetData.picDot > 0;
export const getPetEggRed = () => Data.PetData.egg >= Data.constConfig.eggLimit;
export const getPetExchangeRed = () =>
  Data.petExchangeConfig.some((row) => fragmentsFor(row) >= row.purchaseNum) || isScoreBoxReady();
