import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { buffKey, CLASS_BY_KEY } from '#game/battle/rules/buff/catalogue';
import { BUFF_ASSORT } from '#game/data/tables';
import { effects } from './scenery/effects';

const DRAWN_FOR = { head: 'head', body: 'body', foot: 'feet', origin: 'feet', bone: 'bone' };

test('every buff has an effect that is drawn for the anchor of its class', () => {
  const rows = [
    ...configFile.heroBuffs.map((row) => ({ ...row, id: row.buffId, kind: BUFF_ASSORT.BUFF })),
    ...configFile.heroDebuffs.map((row) => ({ ...row, id: row.debuffId, kind: BUFF_ASSORT.DEBUFF })),
  ];
  const faultOf = ({ id, kind, buffRes }: (typeof rows)[number]) => {
    const traits = CLASS_BY_KEY.get(buffKey(kind, id));
    if (!traits) return 'no class in the catalogue';
    const place = effects.find(({ name }) => name === buffRes)?.state;
    const liesOnTheGround = traits.isWorld || traits.look.play === 'linger';
    const fits = buffRes === '' || (liesOnTheGround ? place : place === DRAWN_FOR[traits.look.anchor]);
    return fits ? '' : `"${buffRes}" is not drawn for ${liesOnTheGround ? 'the ground' : traits.look.anchor}`;
  };
  const faults = rows.map((row) => [`${BUFF_ASSORT[row.kind]} ${row.id}`, faultOf(row)]);
  expect(Object.fromEntries(faults.filter(([, fault]) => fault))).toEqual({});
});
