/** The pets' board against the real server. */
import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { EGGS, MET_BY_LEVEL, SHRINE } from '#config/petBoard';
import { pets } from '#config/pets';
import { Sprite } from '#engine';
import { Data } from '#game/data/Data';
import { gradeOfExchange, PET_GRADES } from '#game/data/tables';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { levelledPetSkill } from '#game/rules/skillRows';
import type { Player } from '#server/player/Player';
import { isLit, isWritten, textsUnder } from '#tests/checks/promises';
import { logIn } from '#tests/headless/logIn';
import { PetAtlasAddItem } from './atlas/PetAtlasAddItem';
import { PLACE } from './board/PetPiece';
import type { PetAtlasAddView } from './PetAtlasAddView';
import type { PetStatueView } from './PetStatueView';
import type { PetView } from './PetView';

const HERD = [1, 7, 2, 1];
const PADLOCK = { shut: 'images/pet/pet_37', open: 'images/pet/pet_38' };

async function paddock(change?: (player: Player) => void) {
  const game = await logIn({
    setUp(player) {
      player.level = 22;
      player.pet = HERD[1];
      player.kennel.board.splice(0, HERD.length, ...HERD);
      player.kennel.locks[3] = 1;
      change?.(player);
    },
  });
  await game.stage.open(ViewType.PetView);
  const { pieces } = game.stage.view<PetView>(ViewType.PetView).board;
  return Object.assign(game, { pieces, shown: () => pieces.map(({ petId }) => petId) });
}

test('a merge shows at once, and a refusal puts both pets back', async () => {
  const game = await paddock();
  const before = game.shown();
  game.line.next(ServerMsg.pets_sys_merge_move, { refuse: 40001 });
  game.stage.drag('petNode_0', 'petNode_1');
  const foretold = game.shown();
  expect(foretold[0]).toBe(0);
  await game.settle();
  expect(game.shown()).toEqual(before);

  game.stage.drag('petNode_0', 'petNode_1');
  await game.settle();
  expect([game.shown(), game.player.kennel.board]).toEqual([foretold, foretold]);
});

test('after a merge whose answer never comes, the board is as the server has it', async () => {
  const game = await paddock();
  game.line.next(ServerMsg.pets_sys_merge_move, { forGood: 'cutAnswer' });
  game.stage.drag('petNode_0', 'petNode_1');
  await game.settle();
  expect(game.player.kennel.board[0]).toBe(0);
  expect(game.shown()).toEqual(game.player.kennel.board);
});

test("the troop's pet stays in the troop when it is moved; after a merge the new pet takes its place there", async () => {
  const { stage, settle, shown } = await paddock();
  stage.drag('petNode_1', { x: 0, y: -PLACE.h });
  await settle();
  expect(Data.PetTeamTroop[1]).toBe(5000 + HERD[1]);
  stage.drag('petNode_5', 'petNode_0');
  await settle();
  expect(Data.PetTeamTroop[1]).toBe(shown()[0]);
});

test.each([
  ['petNode_2', 'Only same quality Eudaemons can be emerged'],
  ['petNode_3', 'Eudaemon has been locked and cannot be emerged'],
])('a drop on %s is refused without a request', async (target, toast) => {
  const { stage, line, shown } = await paddock();
  const sent = line.sent.length;
  stage.drag('petNode_0', target);
  expect([stage.toasts, line.sent.length, shown().slice(0, 4)]).toEqual([[toast], sent, HERD]);
});

test.each([
  [14, true],
  [17, false],
])('a pet that is released %i from its place counts as tapped: %s', async (x, opens) => {
  const { stage } = await paddock();
  stage.drag('petNode_0', { x, y: 0 });
  await stage.play(0.5);
  expect(stage.isOpen(ViewType.PetInfoView)).toBe(opens);
});

test('after the free eggs each tap buys one at its price, with the last diamonds too', async () => {
  const diamond = 2 * configFile.constConfig.seniorEggDiamond;
  const { stage, settle } = await paddock((player) => Object.assign(player.goods, { diamond }));
  expect(stage.text('eggTime')).toBe('Maxed');
  for (let bought = 1 - Data.PetData.egg; bought <= 2; bought++) {
    const cost = bought > 0 ? Data.constConfig.seniorEggDiamond : `${1 - bought}/${EGGS.most}`;
    expect(stage.text('PetView/hatch')).toContain(String(cost));
    stage.tap('hatch');
    await settle();
    await stage.play(1.1);
    expect(stage.text('eggTime')).toMatch(bought < 0 ? /^[\d:]+$/ : /^Get 1 after/);
    expect(Data.PlayerData.diamond).toBe(diamond - Math.max(0, bought) * Data.constConfig.seniorEggDiamond);
  }
});

test('repeated taps during a slow answer hatch no egg twice, and pay once', async () => {
  const { stage, settle, line } = await paddock();
  const { egg } = Data.PetData;
  const { diamond } = Data.PlayerData;
  for (const hatch of [ServerMsg.pets_sys_hatch, ServerMsg.pets_sys_hatch_diamond]) {
    line.next(hatch, { delay: 3000 });
    for (let tap = 0; tap < egg + 2; tap++) {
      stage.tap('hatch');
      await stage.play(0.25);
    }
    await settle();
    await stage.play(1.1);
  }
  expect([stage.toasts, Data.PetData.egg]).toEqual([[], 0]);
  expect(diamond - Data.PlayerData.diamond).toBe(Data.constConfig.seniorEggDiamond);
});

test('repeated taps on the last free egg buy no other egg until its price has been visible for a moment', async () => {
  const { stage, line, settle } = await paddock();
  while (Data.PetData.egg > 1) {
    stage.tap('hatch');
    await settle();
    await stage.play(2);
  }
  const hatched = line.count(ServerMsg.pets_sys_hatch);
  line.next(ServerMsg.pets_sys_hatch, { delay: 1000 });
  const tapOn = async (seconds: number) => {
    for (let time = 0; time < seconds; time += 0.4) {
      stage.tap('hatch');
      await stage.play(0.4);
    }
  };
  await tapOn(2);
  expect([line.count(ServerMsg.pets_sys_hatch) - hatched, Data.PetData.egg]).toEqual([1, 0]);
  expect(line.count(ServerMsg.pets_sys_hatch_diamond)).toBe(0);
  await tapOn(0.4);
  expect(line.count(ServerMsg.pets_sys_hatch_diamond)).toBe(1);
});

test('a manual that was tapped twice on a slow line does not open again once it is closed', async () => {
  const { stage, line } = await paddock();
  line.goBad(1, [{ delay: 2000 }]);
  stage.tap('PetView/manual');
  await stage.play(0.9);
  stage.tap('PetView/manual');
  await stage.until(() => stage.isOpen(ViewType.PetAtlasView));
  await stage.play(0.6);
  UIView._ins.onBackPressed();
  await stage.play(4);
  expect(stage.isOpen(ViewType.PetAtlasView)).toBe(false);
});

test('a pet that is new in the manual greets the player with diamonds, once', async () => {
  // The best pet is the first in the manual.
  const best = pets.length;
  const [, second, third] = MET_BY_LEVEL;
  const game = await paddock(({ kennel }) => Object.assign(kennel, { met: { [best]: second + 1 }, greeted: [] }));
  const { stage } = game;
  const tap = async (name: string) => {
    stage.tap(name);
    await game.settle();
    await stage.play(0.7);
  };
  await tap('manual');
  const isNew = () => stage.shows(`pet${best}/new`);
  expect(isNew()).toBe(true);
  const sameGrade = pets.filter(({ petRank }) => petRank === pets[best - 1].petRank);
  expect(stage.text('PetAtlasView')).toContain(` 1/${sameGrade.length} `);
  const progress = `1/${third - second}`;
  expect(stage.text(`PetAtlasView/pet${best}`)).toContain(`${progress} 2 `);
  const pictures = stage.find(`PetAtlasView/pet${best}`).getComponentsInChildren(Sprite);
  expect(pictures.map(({ path }) => path)).toContain(`images/pet/atlas/pet_${best}`);
  const { diamond } = Data.PlayerData;
  await tap(`PetAtlasView/pet${best}`);
  expect(stage.text('PetInfoView')).toContain(progress);
  expect(stage.text('PetInfoView/first')).toContain(String(Data.constConfig.collectDiamond));
  await tap('PetInfoView/first');
  expect([Data.PlayerData.diamond - diamond, stage.shows('PetInfoView/first'), isNew()]).toEqual([
    Data.constConfig.collectDiamond,
    false,
    false,
  ]);
});

test("a pet's page tells whether it is locked, what its skills have grown to, and which bonuses are reached", async () => {
  const shrineLevel = 5;
  const { stage, settle, line } = await paddock(({ kennel }) => {
    Object.assign(kennel, { shrineLevel, met: { [HERD[3]]: MET_BY_LEVEL[0] } });
  });
  const [{ energyAbility }] = pets.filter(({ uuid }) => uuid === HERD[3]);
  const grown = Data.petSkillsConfig.filter(
    ({ talentType, statueLevel }) => talentType === energyAbility && statueLevel <= shrineLevel,
  );
  const values = { attack: [11, 22], life: [33, 44] };
  line.next(ServerMsg.pets_sys_pet_detail, { change: (detail: object) => ({ ...detail, ...values }) });
  stage.tap('petNode_3');
  await settle();
  await stage.play(0.6);
  expect(['sword', 'heart'].map((name) => stage.text(`PetInfoView/${name}`))).toEqual(['ATK +11 (22)', 'HP +33 (44)']);
  expect(stage.text('PetInfoView/details')).toContain(`Level: ${shrineLevel}`);
  const lock = () => stage.find('PetInfoView/lock').getComponentsInChildren(Sprite).at(-1)?.path;
  expect([stage.text('skill1'), lock()]).toEqual([expect.stringContaining(`Lv.${grown.length}`), PADLOCK.shut]);
  stage.tap('PetInfoView/lock');
  await settle();
  expect(lock()).toBe(PADLOCK.open);
  stage.tap('bonuses');
  await stage.play(0.6);
  const steps = stage.view<PetAtlasAddView>(ViewType.PetAtlasAddView).list.items;
  const reached = steps.map((step) => step.getComponent(PetAtlasAddItem)?.reached.active);
  expect(reached.filter(Boolean)).toHaveLength(1);
  const bonuses = Data.petIllustratesConfig.filter(({ petId }) => petId === HERD[3]);
  for (const [index, { pictureStage, pictureAdditionNum }] of bonuses.entries()) {
    const [level, percent] = stage.text(steps[index]).match(/[\d.]+/g) ?? [];
    expect(Number(level)).toBe(pictureStage);
    expect(Number(percent)).toBeCloseTo(100 * pictureAdditionNum, 1);
  }
});

test("the shrine's abilities are unlocked at their levels", async () => {
  const { stage } = await paddock(({ kennel }) => Object.assign(kennel, { shrineLevel: SHRINE.life.level }));
  expect(stage.text('PetView/exp')).toBe(`0/${SHRINE.expToLeave(SHRINE.life.level)}`);
  await stage.open(ViewType.PetStatueView);
  expect([1, 2, 3, 4].map((ability) => stage.text(`ability${ability}`))).toEqual([
    '',
    '',
    `Lv.${SHRINE.attack.level}`,
    `Lv.${SHRINE.fineEggs.level}`,
  ]);
  stage.tap('ability1');
  expect(stage.view<PetStatueView>(ViewType.PetStatueView).desc.string).toContain(String(SHRINE.energy.amount));
});

test("every pet's skill is described with the value that it has in a fight", async () => {
  const { stage } = await paddock();
  // The second of the three upgrades is unlocked exactly at this level.
  const lv = 8;
  const nextLevel = Math.min(...Data.petSkillsConfig.map(({ statueLevel }) => statueLevel).filter((it) => it > lv));
  for (const { energyAbility: id } of pets) {
    await stage.open(ViewType.PetSkillInfoView, { id, lv });
    const value = levelledPetSkill(Data.petSkillsConfig, id, lv)?.info.talentNum[0] ?? 0;
    const numbers = stage.text('PetSkillInfoView/description').match(/\d+(\.\d+)?/g);
    expect(numbers, `skill ${id}`).toContain(String(Math.round(value * 10) / 10));
    expect(stage.text('PetSkillInfoView').match(/\d+ Unlocked\)/g)).toEqual([`${nextLevel} Unlocked)`]);
    UIView._ins.destroyView(ViewType.PetSkillInfoView);
  }
});

test('no more free eggs hatch than the board has room for, however often the button is tapped', async () => {
  const { stage, settle, line } = await paddock(({ kennel }) => kennel.board.fill(HERD[0], 0, -1));
  line.next(ServerMsg.pets_sys_hatch, { delay: 3000 });
  for (let tap = 0; tap < 3; tap++) {
    stage.tap('hatch');
    await stage.play(0.25);
  }
  await settle();
  expect([stage.toasts, line.count(ServerMsg.pets_sys_hatch)]).toEqual([[], 1]);
});

test('a shrine at its highest level has no button for another one', async () => {
  const { stage } = await paddock(({ kennel, goods }) => {
    kennel.shrineLevel = SHRINE.topLevel;
    goods.petExp = 1e6;
  });
  expect([stage.text('PetView/exp'), stage.shows('levelUp')]).toEqual(['MAX', false]);
});

test("after a refused level of the shrine the tab's buttons still work", async () => {
  const game = await logIn({ setUp: (player) => Object.assign(player, { level: 22, goods: { petExp: 20 } }) });
  await game.stage.open(ViewType.PetView);
  game.line.next(ServerMsg.pets_sys_statue_levelUp, { refuse: 40001 });
  for (const button of ['levelUp', 'hatch', 'levelUp']) {
    game.stage.tap(button);
    await game.settle();
  }
  await game.stage.until(() => game.stage.isOpen(ViewType.PetStatueLvUpView));
  expect(game.stage.text('PetStatueLvUpView')).toContain('Lv.1 Lv.2');
  const { petExp, ...paid } = game.player.goods;
  expect(isWritten(paid.diamond, textsUnder(game.stage.find('PetStatueLvUpView')))).toBe(true);
  expect(game.player.kennel).toMatchObject({ shrineLevel: 2, score: 1 });
});

test('while a chest for hatching waits to be claimed, further eggs count towards the next one', async () => {
  const { stage } = await paddock(({ kennel }) => Object.assign(kennel, { score: EGGS.perBox + 3 }));
  await stage.open(ViewType.PetExchangeView);
  expect(stage.text('PetExchangeView')).toContain(`by incubating ${EGGS.perBox - 3} Eudaemons`);
  expect(stage.text('PetExchangeView/score')).toBe(`${EGGS.perBox + 3}/${EGGS.perBox}`);
  expect(isLit(stage.find('PetExchangeView/claim'))).toBe(true);
});

test('an exchange hatches a pet of its grade for the shells that it names', async () => {
  const [, { purchaseType, purchaseNum }] = configFile.petsExchanges;
  const game = await paddock(({ goods }) => Object.assign(goods, { [purchaseType]: purchaseNum }));
  await game.stage.open(ViewType.PetExchangeView);
  await game.stage.play(0.6);
  for (const row of configFile.petsExchanges) {
    const grade = PET_GRADES[gradeOfExchange(row) - 1].toUpperCase();
    const held = game.player.goods[row.purchaseType] ?? 0;
    expect(game.stage.text(`offer${row.id}`)).toBe(`${grade} ${held}/${row.purchaseNum}`);
  }
  game.stage.tap('offer2');
  await game.settle();
  expect([game.player.goods[purchaseType], game.player.kennel.board.filter(Boolean).length]).toEqual([
    0,
    HERD.length + 1,
  ]);
});

test('a red dot marks an exchange as soon as there are enough shells', async () => {
  const { stage } = await paddock();
  const [row] = Data.petExchangeConfig;
  const isLitWith = async (shells: number) => {
    Data.PetData.pieces[gradeOfExchange(row)] = shells;
    UIView._ins.destroyView(ViewType.PetExchangeView);
    await stage.open(ViewType.PetExchangeView);
    return stage.shows('offer1/red');
  };
  expect([await isLitWith(row.purchaseNum - 1), await isLitWith(row.purchaseNum)]).toEqual([false, true]);
});
