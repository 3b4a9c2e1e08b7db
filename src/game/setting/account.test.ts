/** The player's name, portrait and zone, against the real server. */
import { describe, expect, it } from 'vitest';
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { i18n } from '#game/i18n/i18n';
import { ViewType } from '#game/module/ViewType';
import { endpoints } from '#game/network/endpoints';
import { pricesOn } from '#tests/checks/promises';
import { asEdition } from '#tests/headless/edition';
import { logIn } from '#tests/headless/logIn';
import type { SettingView } from './SettingView';
import { RECOMMENDED, tabRows, zoneRows } from './zones/zoneRows';

async function openSettings(diamond: number, ...taps: string[]) {
  const game = await logIn({ setUp: (player) => Object.assign(player.goods, { diamond }) });
  const tap = async (...targets: string[]) => {
    for (const target of targets) {
      game.stage.tap(target);
      await game.stage.play(0.8);
    }
  };
  await game.stage.open(ViewType.SettingView);
  await tap(...taps);
  return Object.assign(game, { tap });
}

describe('a new name', () => {
  it.each([
    ['<b>x</b> &a=%41', 250],
    [' 🐸+汉 ', 100],
  ])('"%s" comes back as typed, and a double tap pays once', async (name, diamond) => {
    const game = await openSettings(diamond, 'changeNameBtn');
    const [price] = pricesOn(game.stage.find('SettingNameView/confirm'));
    game.stage.type('field', name);
    game.stage.tap('SettingNameView/confirm');
    await game.tap('SettingNameView/confirm');
    expect([game.player.name, game.stage.text('SettingView/name')]).toEqual([name, name]);
    expect([price, Data.PlayerData.diamond]).toEqual(['100', diamond - 100]);
    expect([game.line.count(endpoints.setting_modify_name), game.stage.shows('SettingNameView')]).toEqual([1, false]);
  });

  it.each([
    ['   ', 100, 'Please enter'],
    ['Ann', 99, 'No enough Gems'],
  ])('"%s" with %i diamonds is not sent', async (name, diamond, toast) => {
    const { stage, line } = await openSettings(diamond, 'changeNameBtn');
    stage.type('field', name);
    stage.tap('SettingNameView/confirm');
    expect([stage.toasts, line.count(endpoints.setting_modify_name)]).toEqual([[toast], 0]);
  });

  it('closes the dialog that has sold it, even if the answer is lost', async () => {
    const game = await openSettings(200, 'changeNameBtn');
    game.line.next(endpoints.setting_modify_name, { forGood: 'cutAnswer' });
    game.stage.type('field', 'Ann');
    await game.tap('SettingNameView/confirm');
    await game.settle();
    await game.stage.play(0.6);
    expect([game.stage.text('SettingView/name'), game.stage.shows('SettingNameView')]).toEqual(['Ann', false]);
  });

  it('is free in the naming dialog, whose suggestions do not run out', async () => {
    const game = await openSettings(0);
    await game.stage.open(ViewType.RandomNameView);
    const shown = [game.stage.text('typed')];
    for (let draw = 0; draw < 12; draw++) {
      await game.tap('random');
      shown.push(game.stage.text('typed'));
    }
    await game.tap('RandomNameView/confirm');
    expect([shown[0], game.player.name, game.line.count(endpoints.setting_get_names)]).toEqual([
      'tester',
      shown.at(-1),
      2,
    ]);
    expect(new Set(shown).size).toBeGreaterThan(10);
  });
});

it('the portrait of an owned hero can be chosen, and a locked one only shows its hero', async () => {
  const game = await openSettings(0, 'changeHeadBtn');
  const { uuid } = game.player.heroes[1];
  await game.tap(`head${uuid}`);
  expect([game.player.headImg, game.stage.findAll('selectNode').map((mark) => mark.parent?.name)]).toEqual([
    uuid,
    [`head${uuid}`],
  ]);
  expect(game.stage.view<SettingView>(ViewType.SettingView).headSpr.path).toContain(String(uuid));
  await game.tap('head104');
  expect(game.stage.text('SettingHeroView/heroName')).toBe(i18n.t(getHeroInfoById(104)?.name ?? ''));
  expect(game.line.count(endpoints.setting_modify_headImg)).toBe(1);
});

it('the settings show the address of the customer service', async () => {
  const { stage } = await openSettings(0, 'btnCustom');
  expect(stage.text('SettingCopyView')).toContain('help@example.com');
});

it('a tab names its zones, and a zone its number and the role there', async () => {
  const { stage } = await logIn();
  const zoneInfo = [{ zoneId: 7, name: 'Ann', teamLevel: 31, headImg: 302 }];
  await stage.open(ViewType.SettingServerView, { zoneIdx: 45, zoneInfo });
  expect(['tab1', 'zone7', 'zone45'].map((name) => stage.text(`SettingServerView/${name}`))).toEqual([
    'Server 21-40',
    'S7 31 Ann',
    'S45 New',
  ]);
});

it('all data is deleted only after two confirmations, and then the game ends', async () => {
  const game = await openSettings(0, 'btnServer', 'BtnDelete', 'CommonTipView/confirm', 'CommonTipView/close');
  const host = asEdition('tw');
  expect(game.server.hasAccount('tester')).toBe(true);
  await game.tap('BtnDelete', 'CommonTipView/confirm', 'CommonTipView/confirm', 'CommonTipView/close');
  expect([game.server.hasAccount('tester'), host.calls]).toEqual([false, ['exit']]);
});

it.each([
  [45, RECOMMENDED, 3, [45, 7, 3]],
  [7, RECOMMENDED, 1, [7, 3]],
  [45, 2, 3, [45, 44, 43, 42, 41]],
  [21, 1, 2, [21]],
  [20, 1, 1, []],
])('with %i zones, tab %i of %i lists the zones %j', (zoneIdx, tab, tabs, ids) => {
  const zoneInfo = [3, 7].map((zoneId) => ({ zoneId, name: 'Ann', teamLevel: 1, headImg: 101 }));
  expect(tabRows({ zoneIdx, zoneInfo }, tab)).toHaveLength(tabs);
  expect(zoneRows({ zoneIdx, zoneInfo }, tab).map(({ id }) => id)).toEqual(ids);
});
