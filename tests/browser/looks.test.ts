/** What players see: a few screens with nearly every kind of drawing, compared with the small pictures in `looks.png`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { Const } from '#game/data/Const';
import { GuideFirstStep } from '#game/data/guideSteps';
import type { Player } from '#server/player/Player';
import { markAsSeen } from '#server/player/presets';
import { given, midGame, open, type Step, see } from '../../art/sheet/screens/steps';
import { atSection } from '../headless/campaign';
import { drawFrame } from './harness/frames';
import type { Game } from './harness/index';
import { fixChance, letPass } from './harness/pace';
import { play } from './harness/play';
import { REPOSITORY } from './harness/site';

const KNOWN = join(REPOSITORY, 'tests/browser/looks.png');
const SCREENSHOTS = join(REPOSITORY, 'screenshots');
/** So small that it hardly matters how a browser smooths the edges of letters. */
const [WIDTH, HEIGHT] = [60, 107];
/** A picture has changed if more than `few` of its colour values are off by more than `little`, of 255. */
const SAME = { little: 25, few: 16 };

function beforeBoss(player: Player) {
  midGame(player);
  atSection(1, 15)(player);
  markAsSeen(player);
}
const guided = given(({ clientData }) => {
  Object.assign(clientData, { [Const.GUIDE_END]: 0, [Const.GUIDE_HEAD]: GuideFirstStep.indexOf('Click_Onhook') });
});
const close = (view: string) => (game: Game) =>
  game.page.evaluate((path) => window.game.UIView._ins.destroyView(path as never), view);

async function tapLater(game: Game, name: string) {
  const isInReach = () => letPass(game.page, 1).then(() => game.inReach([name]));
  await game.until(isInReach, `a tap would reach "${name}"`);
  await game.tap(name);
}

/**
 * The steps from each screen to the next one, and how many seconds later its picture is taken. In turn they show edges and
 * masks, a flash and effects, grey, particles and bent letters, a fading snapshot, and a hole in the dark.
 */
const SCREENS: Record<string, { steps: Step[]; after: number }> = {
  'a troop before a boss': { steps: ['loginNode', 'BattleView/challenge', 'BarrierView/challenge'], after: 3 },
  'a blow': { steps: ['FightView/start', see('speed')], after: 6.2 },
  'a locked mode': { steps: [close('main/FightView'), 'MenuNode/btn_pk', see('PKView')], after: 1 },
  'a new hero': { steps: [open('ShopHighQView', { icon: 'heroNew_302' })], after: 1.8 },
  'a closed dialog': { steps: [close('shop/ShopHighQView'), open('SettingView'), 'SettingView/close'], after: 0.05 },
  'a spotlight': { steps: [guided, close('main/BattleView'), 'MenuNode/btn_battle', see('GuideNode')], after: 3 },
};

test('screens with nearly every kind of drawing look as they did', async () => {
  const game = await play({ stopAtLogin: true, preset: 'guided', setUp: beforeBoss, beforeLoad: fixChance });
  const pictures: Buffer[] = [];
  for (const { steps, after } of Object.values(SCREENS)) {
    for (const step of steps) {
      await (typeof step === 'string' ? tapLater(game, step) : step(game));
    }
    await letPass(game.page, after);
    await drawFrame(game.page);
    const picture = sharp(await game.page.screenshot()).resize(WIDTH, HEIGHT);
    pictures.push(await picture.toBuffer());
  }
  const inARow = sharp(pictures, { join: { across: pictures.length } }).removeAlpha();
  const seen = await inARow.png().toBuffer();
  if (expect.getState().snapshotState.snapshotUpdateState === 'all') writeFileSync(KNOWN, seen);

  const difference = sharp(KNOWN).composite([{ input: seen, blend: 'difference' }]);
  const values = [...(await difference.removeAlpha().raw().toBuffer())];
  const isOff = (value: number) => value > SAME.little;
  const pictureAt = (index: number) => Math.floor(index / 3 / WIDTH) % pictures.length;
  const changed = Object.keys(SCREENS).filter(
    (_, at) => values.filter((value, index) => isOff(value) && pictureAt(index) === at).length > SAME.few,
  );

  mkdirSync(SCREENSHOTS, { recursive: true });
  const sheet = join(SCREENSHOTS, 'looks.png');
  const rows = [KNOWN, seen, await difference.png().toBuffer()];
  await sharp(rows, { join: { across: 1 } })
    .resize({ width: 1800, kernel: 'nearest' })
    .toFile(sheet);
  expect(changed, `${sheet} shows the known pictures, those of now, and the difference`).toEqual([]);
});
