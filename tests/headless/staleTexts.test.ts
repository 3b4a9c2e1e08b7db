/** After each road and the way home, a full refetch changes no text on the screen: it has followed what it shows. */
import { afterEach, expect, test, vi } from 'vitest';
import { director, Label, type Node } from '#engine';
import { Http } from '#game/network/Http';
import { Monkey } from './Monkey';
import { ROADS } from './roads';
import { enterRoad, takeRoad } from './takeRoad';
import { walkHome } from './walkHome';

const TIME = /\d\d:\d\d|\d[sm]$/;

/** Every text by the path of its node, and every red dot. */
function texts() {
  const seen: Record<string, string> = {};
  const read = (node: Node, path: string) => {
    if (!node.activeInHierarchy || node.name === 'numberHolder') return;
    let key = `${path}/${node.name}`;
    while (key in seen) key += "'";
    const label = node.getComponent(Label);
    if (label && !TIME.test(label.string)) seen[key] = label.string;
    else if (node.name === 'red') seen[key] = 'on';
    for (const child of node.children) read(child, `${path}/${node.name}`);
  };
  read(director.scene, '');
  return seen;
}

vi.setConfig({ testTimeout: 60_000 });
afterEach(() => vi.restoreAllMocks());

test.each(ROADS)('%s', async (_endpoint, taps, account) => {
  for (const level of ['debug', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const game = await enterRoad(1, account);
  const { stage } = game;
  await takeRoad(game, taps);
  await game.settle();
  await stage.play(8);
  await walkHome(game, new Monkey(stage, 1));
  await stage.play(4);
  const shown = texts();
  Http._ins.refetchState();
  await game.settle();
  await stage.play(3);
  expect(shown).toEqual(texts());
});
