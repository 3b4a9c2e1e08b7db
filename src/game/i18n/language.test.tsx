import { beforeEach, expect, it } from 'vitest';
import { Label, Node, prefab, RichText, ref, Sprite, storage } from '#engine';
import { createStage, type Stage } from '#engine/headless/stage';
import { Global } from '#game/data/Global';
import { startLanguage } from '#game/login/startLanguage';
import { FakePlatform } from '#game/platform/FakePlatform';
import { usePlatform } from '#game/platform/Platform';
import { ComLocalizedSprite } from './ComLocalizedSprite';
import { i18n } from './i18n';
import { i18nUtil } from './i18nUtil';
import { LocalizedLabel } from './LocalizedLabel';
import { LocalizedSprite } from './LocalizedSprite';
import { chooseLanguage } from './language';

const page = prefab(() => {
  const art = ref(Node);
  const standIn = ref(Label);
  return (
    <node name="page">
      <ComLocalizedSprite localizedNode={art} localizedLabel={standIn} />
      <node name="art" ref={art} />
      <node name="standIn">
        <Label ref={standIn} />
        <LocalizedLabel textKey="PIC_1" />
      </node>
      <node name="rich">
        <RichText />
        <LocalizedLabel textKey="COMMON_CONFIRM" />
      </node>
      <node name="level">
        <Label />
      </node>
      <node name="picture">
        <Sprite />
        <LocalizedSprite path="images/login/flag" paths={{ tw: 'images/login/age' }} />
      </node>
    </node>
  );
});

let stage: Stage;
beforeEach(() => {
  stage = createStage();
  i18n.init('zh');
});

it('a change of language updates a screen, even a hidden one, and a destroyed screen is no longer kept', async () => {
  const screen = stage.mount(page);
  i18nUtil.t(stage.find('level').getComponent(Label) as Label, 'COMMON_LV', { 1: 3 });
  expect([stage.shows('art'), stage.shows('standIn'), stage.text('level')]).toEqual([true, false, '3级']);

  screen.active = false;
  await chooseLanguage('tw');
  screen.active = true;
  expect(['standIn', 'rich', 'level'].map((name) => stage.text(name))).toEqual(['勝利', '確定', '3級']);
  expect(stage.shows('art')).toBe(false);
  expect(stage.find('picture').getComponent(Sprite)?.path).toBe('images/login/age');

  screen.destroy();
  stage.step();
  expect(i18n.labels.size + i18n.sprites.size).toBe(0);
});

it('the Taiwan edition starts in the language chosen last, else in that of the device; other editions start in Chinese', async () => {
  usePlatform(new FakePlatform());
  storage.set('language', 'klingon');
  expect(startLanguage()).toBe('en');
  await chooseLanguage('id');
  expect(startLanguage()).toBe('id');
  Global.isTW = false;
  expect(startLanguage()).toBe('zh');
  Global.isTW = true;
});
