/**
 * A player fresh from the tutorial who knows only what the screen shows: fights with every hero it has, claims what is
 * offered, and after a loss comes back later, empties the chest and buys levels. It checks the home screen whenever it
 * gets there.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { expect } from 'vitest';
import { expectStoreInStep, homeTexts } from '../checks/inStep';
import type { Game } from './harness';
import { storeOf, timeScale } from './steps';

export const HOURS_AWAY = 6;
/** On the home screen, two taps within less time than this count as one double tap. */
const BETWEEN_TAPS_MS = 550;
const WAYS_ON = ['goal/claim', 'BattleView/nextChapter', 'BattleView/challenge'];

export class Newcomer {
  /** What it has seen and done. */
  readonly diary = { won: [] as string[], lost: [] as string[], levels: 0, timesAway: 0 };
  /** Called once a fight runs, with the stage's title. */
  duringFight?: (stage: string) => Promise<void>;

  private stage = '';
  private errands: ('collect' | 'buyLevels')[] = [];

  /** What to do with each screen. The first of these nodes that a finger can reach tells which one is open. */
  private readonly reactions: Record<string, (name: string) => Promise<unknown>> = {
    loginNode: (name) => this.press(name),
    'CommonRewardView/anywhere': (name) => this.press(name),
    'SatisfactionView/close': (name) => this.press(name),
    'NextMapAddView/anywhere': (name) => this.press(name),
    'HeroLvUpView/anywhere': (name) => this.game.see('HeroLvUpView/tapToClose').then(() => this.press(name)),
    'HeroEquipActivationView/anywhere': (name) =>
      this.game.see('HeroEquipActivationView/tapToClose').then(() => this.press(name)),
    'trouble/retry': (name) => this.press(name),
    'win/anywhere': (name) => this.leaveWin(name),
    'lose/upgradeHeroes': (name) => this.leaveLoss(name),
    'FightView/start': (name) => this.deployAndStart(name),
    speed: () => this.watchFight(),
    'BarrierView/challenge': (name) => this.press(name),
    'OnhookView/collect': (name) => this.collect(name),
    'HeroView/levelUp': (name) => this.buyLevel(name),
    'ShopHighQView/confirm': (name) => this.press(name),
    Gift1View: (name) => this.tapBeside(name),
    'StatueView/claim': (name) => this.press(name),
    'StatueView/close': (name) => this.press(name),
    'ShopHeroGetView/btnClose': (name) => this.press(name),
    btnHeroBoxOne: (name) => this.press(this.hasScroll ? name : 'MenuNode/btn_battle'),
    'BattleView/chest': () => this.atHome(),
  };

  constructor(private readonly game: Game) {}

  /** Plays until it is done and at home. The game runs fast, since most of a journey is waiting for animations. */
  playUntil(isDone: () => boolean) {
    return this.game.fastForward(() => this.playOn(isDone));
  }

  private async playOn(isDone: () => boolean) {
    for (;;) {
      await this.calmOrFighting();
      const sight = await this.game.firstInReach(Object.keys(this.reactions));
      if (sight === 'BattleView/chest' && isDone()) return this.checkHome();
      await this.reactions[sight](sight);
    }
  }

  /** Waits until all requests have ended or a fight runs: on a bad line the fight may be over before they have. */
  private calmOrFighting() {
    const { game } = this;
    return game.until(async () => (await game.isCalm()) || game.inReach(['speed']), 'all is calm, or a fight runs');
  }

  private async atHome() {
    await Promise.all([this.checkHome(), pause(BETWEEN_TAPS_MS)]);
    if (this.errands[0] === 'collect') return this.press('BattleView/chest');
    if (this.errands[0] === 'buyLevels') return this.press('MenuNode/btn_card');
    if (this.hasScroll) return this.press('MenuNode/btn_shop');
    // A screen that opens by itself may have covered home meanwhile.
    const covers = Object.keys(this.reactions).filter((sight) => sight !== 'BattleView/chest');
    const button = await this.game.firstInReach([...covers, ...WAYS_ON]);
    if (covers.includes(button)) return;
    return this.press(button, button === 'BattleView/nextChapter' ? 2 : 1);
  }

  private get hasScroll() {
    return this.game.player.goods.legendScroll > 0;
  }

  private async checkHome() {
    const { player } = this.game;
    // If midnight has passed meanwhile, the client learns of it with its next answer, which is that of the chest.
    const isJustBack = this.errands[0] === 'collect';
    if (!isJustBack) expectStoreInStep(await storeOf(this.game), this.game);
    for (const [name, text] of Object.entries(homeTexts(player))) await this.game.see(name, text);
    expect(await timeScale(this.game)).toBe(1);
  }

  private async deployAndStart(button: string) {
    const { game } = this;
    const benched = await game.page.evaluate(() =>
      (window.game.find('heroList/content')?.children ?? [])
        .filter((cell) => cell.active && !cell.getChildByName('deployed')?.active)
        .map((cell) => cell.name),
    );
    const [deployed, places] = ((await game.text('troopCount')).match(/\d+/g) ?? []).map(Number);
    for (const hero of benched.slice(0, places - deployed)) {
      await game.tap(`heroList/${hero}`);
      await game.see(`heroList/${hero}/deployed`);
    }
    this.stage = await game.text('FightView/stageTitle');
    await this.press(button);
  }

  private async watchFight() {
    await this.duringFight?.(this.stage);
    await this.game.gone('speed');
  }

  private async leaveWin(button: string) {
    if (await this.press(button)) this.diary.won.push(this.stage);
  }

  private async leaveLoss(button: string) {
    this.diary.lost.push(this.stage);
    this.diary.timesAway++;
    this.game.site.passTime(HOURS_AWAY * 3600);
    this.errands = ['collect', 'buyLevels'];
    await this.press(button);
  }

  private async collect(button: string) {
    if (this.errands[0] !== 'collect') return this.press('OnhookView/close');
    const purse = await this.game.text('MenuNode/gold');
    await this.press(button, 2);
    await this.game.calm();
    if (homeTexts(this.game.player)['MenuNode/gold'] !== purse) this.errands.shift();
    // The chest pays only one tap each time it is opened.
    else await this.press('OnhookView/close');
  }

  /** One tap buys one level at the most; on a line that fails it may buy none. */
  private async buyLevel(button: string) {
    const { game } = this;
    const { level, goods } = game.player;
    const price = async (cost: string) => Number((await game.text(`${cost}/price`)).slice(1));
    await game.see('MenuNode/level', homeTexts(game.player)['MenuNode/level']);
    const [gold, exp] = [await price('goldCost'), await price('expCost')];
    if (this.errands[0] === 'buyLevels' && (goods.gold < gold || goods.exp < exp)) this.errands.shift();
    if (this.errands[0] !== 'buyLevels') return this.press('MenuNode/btn_battle');

    await this.press(button);
    await game.calm();
    const after = game.player;
    if (after.level === level) return;
    expect([after.level, after.goods.gold, after.goods.exp]).toEqual([level + 1, goods.gold - gold, goods.exp - exp]);
    this.diary.levels++;
  }

  /** An offer ignores taps in its first moment, so this may be called again. */
  private async tapBeside(screen: string) {
    await this.game.finger.tap(await this.game.see(`${screen}/tapToClose`));
    await pause(BETWEEN_TAPS_MS);
  }

  /** Taps, and checks that it sends a request or changes what is in reach. False if the button was covered first. */
  private async press(button: string, times = 1) {
    const { game } = this;
    const sights = Object.keys(this.reactions);
    const [sight, requests] = [await game.firstInReach(sights), game.site.line.sent.length];
    if (!(await game.tapUnlessCovered(button, times))) return false;
    const hasActed = async () => game.site.line.sent.length > requests || (await game.inReach(sights)) !== sight;
    await game.until(hasActed, `the tap on "${button}" has an effect`);
    return true;
  }
}
