import { expect, it } from 'vitest';
import { audio, storage } from '#engine';
import { Data } from '#game/data/Data';
import { applySoundOptions } from '#game/module/sound/soundOptions';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { logIn } from '#tests/headless/logIn';

async function openSettings() {
  const game = await logIn();
  applySoundOptions();
  Data.HeroData.troop = [0, Data.HeroData.heroes[0].uuid, 0, 0, 0];
  await game.stage.open(ViewType.SettingView);
  return game;
}

it('the settings show the player, the line-up and the power of all heroes', async () => {
  const { stage } = await openSettings();
  const power = Data.HeroData.heroes.reduce((sum, hero) => sum + hero.power, 0);
  expect(['name', 'id', 'power'].map((name) => stage.text(name))).toEqual([
    'tester',
    `ID: ${Data.PlayerData.uid}`,
    `${power}`,
  ]);
  await stage.open(ViewType.SettingUserInfoView);
  expect(stage.text('SettingUserInfoView')).toContain(`Nickname: tester User ID: ${Data.PlayerData.uid} `);
  UIView._ins.destroyView(ViewType.SettingUserInfoView);
  await stage.open(ViewType.UserIdView);
  expect(stage.text('idLab')).toBe(`${Data.PlayerData.uid} | ${stage.text('SettingView/version')}`);
  expect([stage.findAll('hasNode').length, stage.findAll('notHasNode').length]).toEqual([1, 4]);
});

it('the music switch works at once, is remembered, and leaves the effects on', async () => {
  const { stage } = await openSettings();
  expect(audio.music).toBeDefined();
  stage.tap('music');
  expect([audio.music, storage.get('music')]).toEqual([undefined, '0']);

  stage.tap('close');
  await stage.play(0.5);
  await stage.open(ViewType.SettingView);
  expect([stage.shows('music/switch_off'), stage.shows('effect/switch_on')]).toEqual([true, true]);
  stage.tap('music');
  expect(audio.music).toBeDefined();
});

it('the chosen language applies at once to the open screens and to the next request', async () => {
  const { stage, line, settle } = await openSettings();
  stage.tap('btnLanguage');
  await stage.play(0.6);
  stage.tap('SettingLaguageView/zh');
  expect([stage.shows('zh/chosen'), stage.shows('en/chosen'), storage.get('language')]).toEqual([true, false, 'zh']);
  expect(stage.text('SettingView/title')).toBe('玩家信息');

  Http._ins.getReq(ServerMsg.basic_env, '');
  await settle();
  expect(line.sent.at(-1)?.headers.lang).toBe('zh');
});
