/** A tab of the main menu lights up as soon as the needed amount is there, and not before. */
import { beforeAll, expect, test } from 'vitest';
import { configFile } from '#config/index';
import { CorpsMemberPost } from '#game/data/Const';
import { loadTables } from '#game/data/configuration';
import { Data } from '#game/data/Data';
import { clearData } from '#game/data/merge';
import { gradeOfExchange } from '#game/data/tables';
import { corpsBasicWith } from '#tests/headless/corps';
import { hasRedDot } from './redDots';
import { TABS, TabId, tabOf } from './tabs';

type Records = Partial<Record<'CorpsData' | 'PetData' | 'ShopData', object>>;

const { constConfig, petsExchanges: offers } = configFile;
const [offer] = offers;
const pieces = (count: number) => ({ PetData: { pieces: { [gradeOfExchange(offer)]: count } } });
const inGuild = (basic: Parameters<typeof corpsBasicWith>[0], more: object = {}) => ({
  CorpsData: { corpsBasic: corpsBasicWith({ members: 19, membersLimit: 20, ...basic }), ...more },
});
const applicant = { corpsRequestDot: 1, corpsAskExist: 1 };

beforeAll(() => void loadTables(structuredClone(configFile)));

test.each<[string, TabId, lit: Records, dark: Records[]]>([
  [
    'a free draw',
    TabId.Shop,
    { ShopData: { shopList: [{ uuid: 101, firstFree: 1 }] } },
    [{ ShopData: { shopList: [{ uuid: 101, firstFree: 0 }] } }],
  ],
  [
    'a nest without room for another egg',
    TabId.Pets,
    { PetData: { egg: constConfig.eggLimit } },
    [{ PetData: { egg: constConfig.eggLimit - 1 } }],
  ],
  ['enough pieces for a pet', TabId.Pets, pieces(offer.purchaseNum), [pieces(offer.purchaseNum - 1)]],
  [
    'enough points for the score box',
    TabId.Pets,
    { PetData: { fraction: constConfig.openBoxFraction } },
    [{ PetData: { fraction: constConfig.openBoxFraction - 1 } }],
  ],
  [
    'help that can be asked for',
    TabId.Guild,
    inGuild({}),
    [inGuild({}, { corpsAskExist: 1 }), inGuild({}, { corpsAskCoolDown: 60 })],
  ],
  [
    'an applicant whom the player can admit',
    TabId.Guild,
    inGuild({ position: CorpsMemberPost.Elite }, applicant),
    [
      inGuild({ position: CorpsMemberPost.Member }, applicant),
      inGuild({ position: CorpsMemberPost.Elite, members: 20 }, applicant),
    ],
  ],
])('%s lights its tab', (_, tab, lit, dark) => {
  const isLit = (records: Records) => {
    clearData();
    Data.PlayerData.clientData = Object.fromEntries(TABS.map(({ lock }) => [lock?.mark, 1]));
    Object.assign(Data.PetData, { pieces: {} });
    for (const [name, fields] of Object.entries(records)) Object.assign(Data[name as keyof Records], fields);
    return hasRedDot(tabOf(tab));
  };
  expect([isLit(lit), ...dark.map(isLit)]).toEqual([true, ...dark.map(() => false)]);
});
