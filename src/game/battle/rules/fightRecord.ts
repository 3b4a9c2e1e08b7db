/** Writes down what happens in each half-second of a fight, so that a test can show what a changed rule does. */
import { BUFF_ASSORT, BUFF_TYPE, DEBUFF_TYPE } from '#game/data/tables';
import type { BaseBuff } from './buff/BaseBuff';
import { CAMP, type Camp } from './constants';
import { HIT_RECORD, type HitRecord, type ResultRow } from './contract';
import type { FightEvent } from './events';
import type { Fight } from './Fight';
import { NAMES } from './fixtures';
import type { BaseHero } from './unit/BaseHero';

/** Enemies are in capitals. */
const inCase = (camp: Camp, name: string) => (camp === CAMP.MINE ? name : name.toUpperCase());
const nameOf = ({ heroId, camp }: BaseHero) => inCase(camp, NAMES[heroId]);
const buffOf = ({ buffType, buffId }: BaseBuff) => (buffType === BUFF_ASSORT.BUFF ? BUFF_TYPE : DEBUFF_TYPE)[buffId];

function wordsFor(event: FightEvent): string | undefined {
  switch (event.type) {
    case 'number':
      return `${nameOf(event.unit)} ${event.amount > 0 ? '+' : ''}${Math.round(event.amount)}`;
    case 'unitAdded':
      return `${nameOf(event.unit)} comes at ${event.unit.location.x}`;
    case 'skillCast':
      return `${nameOf(event.unit)} casts`;
    case 'petCast':
      return `${inCase(event.pet.camp, 'pet')} casts`;
    case 'buffAdded':
      return event.buff.holder
        ? `${nameOf(event.buff.holder)} has ${buffOf(event.buff)}`
        : `${buffOf(event.buff)} lies at ${Math.round(event.buff.location.x)}`;
    case 'died':
      return `${nameOf(event.unit)} falls`;
  }
}

/** To be called before the fight starts. The function that it returns gives the record after the end. */
export function record(fight: Fight): () => string {
  const moments = new Map<number, string[]>();
  fight.listen((event) => {
    const words = wordsFor(event);
    if (!words) return;
    const moment = Math.floor(2 * fight.seconds) / 2;
    moments.set(moment, [...(moments.get(moment) ?? []), words]);
  });
  return () => {
    const { outcome, resultData, check } = fight;
    return [
      ...[...moments].map(([moment, words]) => `${moment} s: ${words.join(', ')}`),
      `${outcome?.win ? 'won' : 'lost'} by ${outcome?.reason} after ${outcome?.seconds.toFixed(2)} s`,
      ...Object.values(CAMP).flatMap((camp) => resultData[camp].map((row) => statistics(camp, row))),
      ...Object.entries(check).map(([key, hits]) => `log ${key}: ${sumsOf(hits)}`),
    ].join('\n');
  };
}

const statistics = (camp: Camp, { heroId, attack, reduceHp, recover }: ResultRow) =>
  `${inCase(camp, NAMES[heroId])}: ${Math.round(attack)} dealt, ${Math.round(reduceHp)} taken, ${Math.round(recover)} healed`;

function sumsOf(hits: readonly HitRecord[]): string {
  const sums = { taken: 0, reflected: 0, stolen: 0 };
  const kinds = {
    [HIT_RECORD.TAKEN]: 'taken',
    [HIT_RECORD.REFLECTED]: 'reflected',
    [HIT_RECORD.STOLEN]: 'stolen',
  } as const;
  for (const { type, reduceHp } of hits) sums[kinds[type]] += reduceHp;
  return `${hits.length} hits, ${Object.entries(sums)
    .map(([kind, sum]) => `${sum.toFixed(1)} ${kind}`)
    .join(', ')}`;
}
