/** The home screen's entries, with made-up features. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { director, Node, prefab, storage } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type EntryPlace, type HomeEntry, LeftEntry } from '#game/common/homeEntry';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { chooseLanguage } from '#game/i18n/language';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { logIn } from '#tests/headless/logIn';
import { declaredEntries } from './declared';

const real = [...declaredEntries];
const left = (id: LeftEntry): EntryPlace => ({ area: 'left', id });
const entry = (name: string, place: EntryPlace, more: Partial<HomeEntry> = {}): HomeEntry => ({
  name,
  place,
  icon: 'gem',
  caption: { string: name },
  open() {},
  ...more,
});

async function home(...entries: HomeEntry[]) {
  declaredEntries.splice(0, Number.POSITIVE_INFINITY, ...entries);
  const { stage } = await logIn();
  Global.IsGiftShow = false;
  for (const { offer } of entries) {
    if (offer)
      stage.standIn(
        offer.screen,
        prefab(() => new Node()),
      );
  }
  await stage.open(ViewType.BattleView);
  await stage.play(0.2);
  const node = (path: string) =>
    path.split('/').reduce((at, name) => at.find(name) ?? expect.unreachable(path), stage.find('BattleView'));
  return { stage, node };
}

const redrawDots = () => EventCenter.dispatchEvent(EventConst.UPDATE_MAIN_RED);
function comeBack() {
  UIView._ins.hideView(ViewType.BattleView);
  UIView._ins.showView(ViewType.BattleView, LayerType.uiLayer);
}

beforeEach(() => void Object.assign(Global, { MainBagPoint: null }));
afterEach(() => void declaredEntries.splice(0, Number.POSITIVE_INFINITY, ...real));

test('the configuration orders the left column and switches entries off; a feature hides its own', async () => {
  let isOpen = false;
  const { node } = await home(
    entry('market', left(LeftEntry.Market)),
    entry('vip', left(LeftEntry.Vip), { isShown: () => isOpen }),
    entry('cycle', left(LeftEntry.Cycle)),
    entry('perks', left(LeftEntry.Perks)),
  );
  const column = () =>
    node('leftColumn')
      .children.filter(({ active }) => active)
      .sort((a, b) => b.y - a.y)
      .map(({ name }) => name);
  Data.functionOrderConfig = [
    { id: LeftEntry.Market, functionSort: 9, hide: 1 },
    { id: LeftEntry.Vip, functionSort: 5, hide: 1 },
    { id: LeftEntry.Cycle, functionSort: 2, hide: 1 },
    { id: LeftEntry.Perks, functionSort: 1, hide: 0 },
  ];
  redrawDots();
  expect(column()).toEqual(['cycle', 'market']);
  isOpen = true;
  EventCenter.dispatchEvent(EventConst.UPDATE_GIFT1);
  expect(column()).toEqual(['cycle', 'vip', 'market']);
});

test('a caption that needs a second line in another language gets its room at once', async () => {
  const { node } = await home(
    entry('first', left(LeftEntry.FirstCharge), { caption: { text: 'COMMON_FIRST' } }),
    entry('vip', left(LeftEntry.Vip)),
  );
  const gap = () => node('first').y - node('vip').y;
  const inEnglish = gap();
  await chooseLanguage('zh');
  expect(gap()).toBeLessThan(inEnglish);
});

test('the right column starts folded with the dots on its arrow, and goods fly to where the bag will be, also in a window that has grown', async () => {
  const open = vi.fn();
  const { stage, node } = await home(
    entry('mail', { area: 'folding', turn: 1 }, { hasDot: () => 1 }),
    entry('btnBag', { area: 'folding', turn: 2 }, { open, isGuarded: true }),
  );
  expect(node('rightArrowNode/red').active).toBe(true);
  expect(stage.shows('btnBag')).toBe(false);

  stage.tap('rightArrowNode');
  await stage.play(0.6);
  expect([node('rightArrowNode/red').active, node('mail/red').active]).toEqual([false, true]);
  for (const height of [director.scene.height, 1600]) {
    director.resize(height);
    expect(stage.find('BattleView').parent?.toLocal(node('btnBag').toWorld())).toEqual(Global.MainBagPoint);
  }
  stage.tap('btnBag');
  stage.tap('btnBag');
  expect(open).toHaveBeenCalledOnce();
});

test.each([
  [6, 6, ViewType.FirstRechargeView],
  [30, 6, ViewType.Gift1View],
])(
  'with a first top-up at %i and a gift at %i, %s opens by itself after the news, once a start and once a day',
  async (first, gift, cheapest) => {
    let hasNews = true;
    const { stage } = await home(
      entry('gift', left(LeftEntry.LimitGift), { offer: { screen: ViewType.Gift1View, price: () => gift } }),
      entry('first', left(LeftEntry.FirstCharge), {
        offer: { screen: ViewType.FirstRechargeView, price: () => first },
      }),
      entry('mail', { area: 'folding', turn: 1 }, { openNews: () => (hasNews ? Promise.resolve() : undefined) }),
    );
    const opensOnReturn = async () => {
      UIView._ins.destroyView(cheapest);
      comeBack();
      await stage.play(2.5);
      return stage.isOpen(cheapest);
    };
    expect(await opensOnReturn()).toBe(false);
    hasNews = false;
    expect(await opensOnReturn()).toBe(true);
    Global.IsGiftShow = false;
    expect(await opensOnReturn()).toBe(false);
    storage.set('firstShowDay', '0');
    expect(await opensOnReturn()).toBe(false);
    Global.IsGiftShow = false;
    expect(await opensOnReturn()).toBe(true);
  },
);
