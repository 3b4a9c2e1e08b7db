/** What pictures and the heap take with a real phone's pixels: on the way in, and on a tour of all screens. */
import { allStops, isBeforeLogin } from '../../art/sheet/screens/allStops';
import { midGame } from '../../art/sheet/screens/steps';
import { goHome } from '../../art/sheet/screens/tour';
import { launchGame } from '../browser/harness';
import { countPictures, heapGrowth, MEMORY, pictureMemory } from '../browser/harness/memory';
import { withTestClient } from '../browser/harness/site';
import { logInAs } from '../browser/steps';
import { judge } from './aims';

await withTestClient(async () => {
  const game = await launchGame({
    stopAtLogin: true,
    realPhone: true,
    beforeLoad: countPictures,
    preset: 'guided',
    setUp: midGame,
  });
  const textures = async () => {
    await game.calm();
    await game.page.waitForTimeout(600);
    return (await pictureMemory(game)).textures;
  };
  try {
    judge('Textures of the first screen', await textures(), MEMORY.textures.firstScreen, 'MB');
    await logInAs(game, 'tester');
    await game.see('BattleView/challenge');
    judge('Textures at home', await textures(), MEMORY.textures.home, 'MB');

    const { after, growth } = await heapGrowth(game);
    judge(`Growth of the heap in 20 rounds, to ${Math.round(after / 1e6)} MB`, growth, MEMORY.heapGrowth, 'MB');

    let most = { bytes: 0, at: '' };
    const names = Object.keys(allStops).filter((name) => !isBeforeLogin(name));
    for (const name of names) {
      try {
        for (const step of [goHome, ...allStops[name]]) await (typeof step === 'string' ? game.tap(step) : step(game));
      } catch (error) {
        console.error(`${name} was not reached: ${String(error).split('\n', 1)}`);
        process.exitCode = 1;
      }
      const bytes = await textures();
      if (bytes > most.bytes) most = { bytes, at: name };
    }
    judge(`Most textures at any of ${names.length} stops (${most.at})`, most.bytes, MEMORY.textures.anywhere, 'MB');
    judge('Most decoded pictures at any moment', (await pictureMemory(game)).mostDecoded, MEMORY.decoded, 'MB');
  } finally {
    await game.close();
  }
});
