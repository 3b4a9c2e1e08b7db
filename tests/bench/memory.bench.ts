/** How much memory pictures and the heap take on a real phone's screen: at home, and on a tour of all screens. */
import { allStops, isBeforeLogin } from '../../art/sheet/screens/allStops';
import { goHome, midGame } from '../../art/sheet/screens/steps';
import { type Game, launchGame, type PlayOptions } from '../browser/harness';
import { heapGrowth, MEMORY, PHONE, pictureMemory } from '../browser/harness/memory';
import { withTestClient } from '../browser/harness/site';
import { judge } from './aims';

/** The tour is cut into this many parts, which run side by side. Each fills the graphics card many times over. */
const LEGS = 4;

async function onPhone<T>(play: (game: Game) => Promise<T>, options?: PlayOptions): Promise<T> {
  const game = await launchGame({ ...PHONE, ...options });
  return play(game).finally(() => game.close());
}

async function textures(game: Game) {
  await game.calm();
  await game.page.waitForTimeout(600);
  return (await pictureMemory(game)).textures;
}

async function walk(game: Game, names: string[]) {
  const stops = [];
  for (const name of names) {
    try {
      for (const step of [goHome, ...allStops[name]]) await (typeof step === 'string' ? game.tap(step) : step(game));
    } catch (error) {
      console.error(`${name} was not reached: ${String(error).split('\n', 1)}`);
      process.exitCode = 1;
    }
    stops.push({ name, bytes: await textures(game) });
  }
  return { stops, mostDecoded: (await pictureMemory(game)).mostDecoded };
}

await withTestClient(async () => {
  await onPhone(async (game) => {
    await game.see('FirstRechargeView');
    judge("Textures at home, beneath the day's offer", await textures(game), MEMORY.textures.home, 'MB');
    const { after, growth } = await heapGrowth(game);
    judge(`Growth of the heap in 20 rounds, to ${Math.round(after / 1e6)} MB`, growth, MEMORY.heapGrowth, 'MB');
    judge('Textures at home after them', await textures(game), MEMORY.textures.home, 'MB');
  });

  const names = Object.keys(allStops).filter((name) => !isBeforeLogin(name));
  const length = Math.ceil(names.length / LEGS);
  console.log(`Now ${LEGS} browsers walk to ${length} stops each, which takes some seconds a stop.`);
  const tourist = { preset: 'guided', setUp: midGame, showsOffer: false } as const;
  const legs = await Promise.all(
    Array.from({ length: LEGS }, (_, leg) =>
      onPhone((game) => walk(game, names.slice(leg * length, (leg + 1) * length)), tourist),
    ),
  );
  const [most] = legs.flatMap(({ stops }) => stops).sort((a, b) => b.bytes - a.bytes);
  judge(`Most textures at any of ${names.length} stops (${most.name})`, most.bytes, MEMORY.textures.anywhere, 'MB');
  judge('Most decoded pictures at any moment', Math.max(...legs.map((leg) => leg.mostDecoded)), MEMORY.decoded, 'MB');
});
