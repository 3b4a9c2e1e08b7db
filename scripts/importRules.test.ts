/** Each kind of forbidden import is refused, and a similar one that is allowed is not. */
import { expect, test } from 'vitest';
import { objection } from './importRules';

test.each([
  ['src/game/brandNew/View.ts', 'src/game/sign/SignView', 'src/game/fight/Bout'],
  ['src/game/base/copying.ts', 'src/game/common/MenuNode', 'src/game/base/version'],
  ['src/game/fight/Bout.ts', 'src/game/main/BattleView', 'src/game/battle/rules/Fight'],
  ['src/game/hero/HeroView.ts', 'src/game/common/Utils', 'src/game/common/utils/nodes'],
  ['src/game/hero/HeroView.ts', 'src/engine/core/Node', 'src/engine/index'],
  ['src/game/hero/HeroView.ts', 'pixi.js', '@scure/base'],
  ['src/game/hero/HeroView.ts', 'config/heroes', 'src/game/data/Data'],
  ['src/game/battle/rules/Fight.ts', 'src/engine/index', 'src/game/rules/campaign'],
  ['src/game/battle/rules/Fight.ts', 'src/game/battle/view/Scene', 'src/game/data/Const'],
  ['src/engine/core/Node.ts', 'src/game/data/Data', 'pixi.js'],
  ['server/features/idle.ts', 'src/game/module/UIView', 'src/game/network/endpoints'],
  ['server/features/idle.ts', 'server/features/fight/troop', 'server/player/goods'],
  ['server/player/goods.ts', 'server/features/idle', 'config/goods'],
  ['server/player/goods.ts', 'server/service/settle', 'server/core/Refusal'],
  ['config/goods.ts', 'src/game/i18n/i18n', 'src/game/i18n/wording'],
  ['src/game/base/copying.ts', 'src/game/scenes', 'src/engine/index'],
  ['config/goods.ts', 'server/player/goods', 'config/worth'],
  ['server/features/idle.ts', 'server/testing/TestClient', 'server/core/Keeper'],
])('%s may not import %s, but %s', (file, refused, allowed) => {
  expect(objection(file, refused)).toBeTruthy();
  expect(objection(file, allowed)).toBeUndefined();
});
