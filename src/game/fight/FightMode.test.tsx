/** Small modes, which exist only here, use the hooks that the campaign does not. */
import { expect, test, vi } from 'vitest';
import { FIGURE_IDS } from '#config/figureIds';
import { configFile } from '#config/index';
import { assets, director, Label, prefab, Sprite } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { EventPayloads } from '#game/base/EventPayloads';
import { afterSteps } from '#game/battle/rules/after';
import { CAMP, type Camp, toSteps } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import { loseHealth } from '#game/battle/rules/hits/health';
import { FighterItem } from '#game/common/cells';
import { landOf } from '#game/common/scenery/places';
import { CandyButton, campPath, color, Page } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { emptyPetTroop } from '#game/data/playerState';
import { MaskProgress } from '#game/module/MaskProgress';
import { ViewType } from '#game/module/ViewType';
import { enemyOfStage, sideOf } from '#game/rules/enemySide';
import { fightHero } from '#game/rules/heroRecord';
import { grant } from '#server/player/goods';
import { logIn } from '#tests/headless/logIn';
import { payloadsOf } from '#tests/headless/payloadsOf';
import { showDamageStatistics, statisticsOf } from './ending/statistics';
import type { FightControls, FightMode } from './FightMode';
import { FightScreen } from './FightScreen';
import { FightScreenPart } from './FightScreenPart';
import { CampLamps, campOf } from './hud/CampLamps';
import { Steps } from './hud/Steps';
import { localReport } from './requests/endReport';
import { hasHeroes, ownTroop, Teams } from './troop/Teams';

const { crumb: CRUMB, twig: TWIG, ribbit: RIBBIT } = FIGURE_IDS;
const TROOP = [CRUMB, TWIG, RIBBIT, 0, 0];
const enemyOf = (stage: number) => enemyOfStage(configFile, configFile.barrierConfig[stage - 1]);
const teamsOf = (...troops: number[][]) => new Teams(troops.map(ownTroop), emptyPetTroop());
const WON = localReport({ win: true, rewards: {} });

async function open(own: (screen: FightControls) => Partial<FightMode>, prepareStore?: () => void) {
  const { stage } = await logIn({
    stage: { fps: 15 },
    setUp(player) {
      player.level = 30;
      grant(player, { [`hero_${TWIG}`]: 1 });
    },
  });
  let screen!: FightControls;
  class EliteFightView extends FightScreen {
    override onOpen() {
      screen = this;
      this.run({
        battleType: BATTLE_TYPE.ELITE,
        teams: teamsOf(TROOP),
        title: () => 'Trial',
        land: () => landOf(1),
        fetchEnemy: (done) => done(enemyOf(2)),
        postStart: (_fight, done) => done(),
        reportOf: () => WON,
        ...own(this),
      });
    }
  }
  prepareStore?.();
  stage.standIn(
    ViewType.EliteFightView,
    prefab(() => <FightScreenPart screen={EliteFightView} />),
  );
  await stage.open(ViewType.EliteFightView, { id: 1, star: 0, condition: [] });
  await stage.until(() => !stage.shows('startBanner'));
  const see = (name: string) => stage.until(() => stage.shows(name), 120);
  async function answer(button: 'confirm' | 'cancel') {
    await see('CommonTipView');
    await stage.play(0.6);
    stage.tap(`CommonTipView/${button}`);
    await stage.play(0.6);
  }
  function fight(): Fight {
    if (!screen.bout?.fight) throw new Error('No fight is set up');
    return screen.bout.fight;
  }
  return { stage, see, answer, fight };
}

const heroIdsOf = (fight: Fight, camp: 1 | 2) => fight.campOf(camp).map(({ heroId }) => heroId);

test('two teams are edited in turn, and fight a round each against their own enemy after one start', async () => {
  const rounds: Fight[] = [];
  const posted = vi.fn();
  let teams!: Teams;
  const { stage, see, answer } = await open((screen) => {
    teams = teamsOf([CRUMB, TWIG], []);
    return {
      teams,
      hasTeamTabs: true,
      countsAllTeams: true,
      startText: () => (teams.index === 0 ? 'GQ_NEXT' : 'COMMON_START_BATTLE'),
      hud: () => <Steps x={375} y={258} states={['now', 'next']} onTap={(team) => screen.showTeam(team)} />,
      fetchEnemy: (done) => done(enemyOf(teams.index + 1)),
      admitsStart() {
        const isManned = hasHeroes(teams.troop);
        if (!isManned || teams.index > 0) return isManned;
        screen.showTeam(1);
        return false;
      },
      postStart(_fight, done) {
        posted();
        teams.index = 0;
        done();
      },
      reportOf(fight) {
        if (rounds.push(fight) < 2) return 'nextRound';
        const page = () => (
          <Page>
            <CandyButton name="again" string="+" click={() => screen.restart()} />
          </Page>
        );
        return localReport({ win: true, rewards: {}, page });
      },
    };
  });
  expect([stage.text('start'), stage.text('troopCount')]).toEqual(['Next', expect.stringMatching(/2 \/10/)]);
  stage.tap('start');
  stage.tap('start');
  expect([teams.index, stage.toasts, stage.shows(`hero${TWIG}/lock`)]).toEqual([1, ['No deployed Heroes'], true]);
  stage.tap(`hero${TWIG}`);
  await see('CommonTipView');
  expect(stage.text('CommonTipView')).toContain('already on 1 team');
  await answer('confirm');
  // Empties this team alone.
  stage.tap('reset');
  stage.tap(`hero${TWIG}`);
  stage.tap('team0');
  stage.tap(`hero${RIBBIT}`);
  stage.tap('step1');
  stage.tap('start');
  await see('again');

  expect(posted).toHaveBeenCalledOnce();
  expect(rounds.map((fight) => fight.side(CAMP.MINE).troop.filter(Boolean))).toEqual([[CRUMB, RIBBIT], [TWIG]]);
  expect(rounds.map((fight) => fight.side(CAMP.OTHER).troop)).toEqual([1, 2].map((n) => enemyOf(n).enemyHeroes.troop));
  await stage.play(0.3);
  stage.tap('again');
  expect([stage.shows('again'), stage.shows('troopEditor')]).toEqual([false, true]);
});

test('for ten seconds after a refused start no team can start, but an empty team still gets its message', async () => {
  const posted = vi.fn();
  const { stage } = await open(() => ({
    teams: teamsOf([CRUMB], []),
    hasTeamTabs: true,
    postStart(_fight, _done, failed) {
      posted();
      failed();
    },
  }));
  for (const button of ['start', 'team1', 'start', 'team0', 'start']) stage.tap(button);
  expect([posted.mock.calls.length, stage.toasts]).toEqual([1, ['No deployed Heroes']]);
  await stage.play(10);
  stage.tap('start');
  expect(posted).toHaveBeenCalledTimes(2);
});

/** Holds all loads of figures from now on, and returns the functions that end them. */
function holdFigures() {
  let [come, fail] = [() => {}, () => {}];
  const load = new Promise<void>((resolve, reject) => {
    [come, fail] = [resolve, () => reject(new Error('offline'))];
  });
  vi.spyOn(assets, 'loadSkeleton').mockReturnValue(load);
  return { come, fail };
}

test.each<[string, (figures: ReturnType<typeof holdFigures>) => void]>([
  ['has loaded', ({ come }) => come()],
  ['has failed to load', ({ fail }) => fail()],
  ['has been loading for too long', () => {}],
])('the fight waits until each figure %s', async (_outcome, end) => {
  const { stage, fight } = await open(() => ({}));
  const figures = holdFigures();
  stage.tap('start');
  await stage.play(1);
  expect([fight().phase, stage.shows('start')]).toEqual(['waiting', true]);
  end(figures);
  await stage.until(() => fight().phase === 'running', 15);
  figures.come();
});

test('a second team takes over against the survivors, with a fresh clock and the same log', async () => {
  let atHandOver = { hp: 0, blows: 0 };
  const blowsOf = (fight: Fight) => Object.values(fight.check).flat().length;
  const enemyHeroes = enemyOf(14).enemyHeroes.heroes;
  const { stage, see, fight } = await open(() => {
    const teams = teamsOf([CRUMB], [TWIG, RIBBIT]);
    return {
      teams,
      showStatistics: showDamageStatistics,
      fetchEnemy: (done) => done(enemyOf(14)),
      rules: () => ({
        logKey: (heroId) => heroId,
        judge: (one) => (blowsOf(one) > atHandOver.blows ? { win: teams.index > 0, reason: 'goal' } : undefined),
      }),
      banner: (occasion) => (occasion === 'handOver' ? { content: <Page name="secondTeam" />, seconds: 1 } : undefined),
      reportOf(one) {
        if (teams.index > 0) return WON;
        atHandOver = { hp: one.currentHp(CAMP.OTHER), blows: blowsOf(one) };
        return 'handOver';
      },
    };
  });
  stage.tap('start');
  await see('secondTeam');
  const firstSeconds = fight().outcome?.seconds ?? 0;
  const figures = holdFigures();
  await see('waitNote');
  figures.come();
  await see(`head${TWIG}`);
  expect([heroIdsOf(fight(), CAMP.MINE), fight().currentHp(CAMP.OTHER)]).toEqual([[TWIG, RIBBIT], atHandOver.hp]);
  expect(fight().timeLeft).toBeCloseTo(Data.constConfig.countDown, 0);
  await see('win');

  expect(fight().outcome?.seconds).toBeCloseTo(firstSeconds + Data.constConfig.countDown - fight().timeLeft);
  expect(fight().resultGroups[CAMP.MINE].map((rows) => rows.length)).toEqual([1, 2]);
  expect(new Set(Object.keys(fight().check).map(Number))).toEqual(new Set(enemyHeroes.map(({ uuid }) => uuid)));

  await stage.play(0.3);
  stage.tap('win/statistics');
  await stage.play(0.6);
  const dealt = fight().resultGroups[CAMP.MINE].flat();
  const total = dealt.reduce((sum, { attack }) => sum + attack, 0);
  expect(stage.view<{ data: { damageMax: number } }>(ViewType.BattleResult3).data.damageMax).toBe(Math.floor(total));
});

test("a side's health bar falls when the blows are shown, like the bars of its heroes", async () => {
  const { stage, see, fight } = await open(() => ({}));
  const seen = payloadsOf(EventConst.UPDATE_HERO_UI_HP) as EventPayloads['UPDATE_HERO_UI_HP'][];
  stage.tap('start');
  await see('speed');
  const bars = ['hpMine', 'hpOther'].map((name) => stage.find(name).getComponentsInChildren(MaskProgress)[0]);
  const falls = { seen: 0, unseen: 0 };
  while (!fight().outcome) {
    const before = bars.map(({ Progress }) => Progress);
    seen.length = 0;
    stage.step();
    for (const [side, { Progress }] of bars.entries())
      if (Progress < before[side]) falls[seen.some(({ camp }) => camp === side + 1) ? 'seen' : 'unseen']++;
  }
  expect(falls).toEqual({ seen: expect.any(Number), unseen: 0 });
  expect(falls.seen).toBeGreaterThan(5);
});

test('heroes and guards bring their wounds, and the fallen stay out', async () => {
  const revive = vi.fn();
  const { enemyHeroes, enemyPlayer } = enemyOf(2);
  const [deadGuard] = enemyHeroes.troop;
  const unhurtTwin = fightHero(configFile, { uuid: CRUMB, star: 1 }, 1);
  const { stage, see, fight } = await open(() => ({
    teams: teamsOf([CRUMB]),
    fetchEnemy: (done) => done({ enemyPlayer, enemyHeroes: sideOf([...enemyHeroes.heroes, unhurtTwin], 1) }),
    termsOf: (camp) => ({ blood: camp === CAMP.MINE ? { [CRUMB]: 40, [TWIG]: 0 } : { [deadGuard]: 0 } }),
    standingOf: (id) => (id === TWIG ? { life: 0, barred: { tag: 'GQ_NEXT', onTap: revive } } : { life: 1 }),
  }));
  stage.tap(`hero${TWIG}`);
  expect([revive.mock.calls.length, heroIdsOf(fight(), CAMP.MINE)]).toEqual([1, [CRUMB]]);
  expect(heroIdsOf(fight(), CAMP.OTHER)).not.toContain(deadGuard);
  const share = () => fight().currentHp(CAMP.MINE) / fight().totalHp(CAMP.MINE);
  expect([fight().currentHp(CAMP.MINE), share() < 0.5]).toEqual([40, true]);
  stage.tap('start');
  await see('speed');
  const head = stage.find(`head${CRUMB}`);
  expect(head.getComponentsInChildren(MaskProgress)[0].Progress).toBeLessThan(0.5);
  await stage.play(1.2);
  expect(share()).toBeCloseTo(1);
  loseHealth(fight().campOf(CAMP.MINE)[0], 9999);
  expect(head.getComponentsInChildren(FighterItem)[0].node.grey).toBe(true);
});

test("each player's statue cuts the healing of the other side, whose pet and head are shown", async () => {
  const enemyHeroes = { ...enemyOf(2).enemyHeroes, teamLevel: 30, pet: 2 };
  const rival = { enemyHeroes, enemyPlayer: { name: 'ann', headImg: RIBBIT, statueAdd: { finalLifeRecovery: 0.2 } } };
  const { stage, fight } = await open(
    () => ({ battleType: BATTLE_TYPE.ARENA, fetchEnemy: (done) => done(rival) }),
    () => Object.assign(Data.StatueData, { finalLifeRecovery: 0.1 }),
  );
  expect([CAMP.MINE, CAMP.OTHER].map((camp) => fight().campOf(camp)[0].live.RecoveryF)).toEqual([0.8, 0.9]);
  expect(stage.find('petOther/pet').getComponent(Sprite)?.path).toMatch(/_2$/);
  const headIn = (battleType: number) => statisticsOf(Object.assign(fight(), { battleType }), rival).headOther;
  const { ARENA, PVP_BATTLE, MINE, TOWER } = BATTLE_TYPE;
  expect([ARENA, PVP_BATTLE, MINE, TOWER].map(headIn)).toEqual([RIBBIT, RIBBIT, RIBBIT, enemyHeroes.troop[0]]);
});

test('the score board shows the camps of both sides, opens the bonuses of the tapped one, and counts down', async () => {
  const { stage, see, fight } = await open(() => ({ rules: () => ({ judge: () => undefined }) }));
  const litLamps = ['campAddMine', 'campAddOther'].map((row) =>
    stage
      .find(row)
      .getComponentsInChildren(CampLamps)[0]
      .lamps.flatMap(({ path }) => (path.includes('dark') ? [] : path)),
  );
  const campsOf = (camp: Camp) => heroIdsOf(fight(), camp).map((id) => campPath(campOf(id)));
  expect(litLamps.map((row) => row.sort())).toEqual([CAMP.MINE, CAMP.OTHER].map((camp) => campsOf(camp).sort()));
  stage.tap('campAddOther');
  await stage.play(0.6);
  expect(stage.view<{ data: number[] }>(ViewType.CampAddView).data).toEqual(heroIdsOf(fight(), CAMP.OTHER));
  stage.tap('CampAddView/anywhere');
  await stage.play(0.6);
  stage.tap('start');
  await see('speed');
  const before = stage.text('clock');
  await stage.play(10);
  expect([before, stage.text('clock')]).toEqual(['01:30', '01:20']);
  // Red is kept for the last seconds.
  expect(stage.find('clock').getComponentsInChildren(Label)[0].color).toBe(color.white);
});

test('where double speed is free, it needs no progress, and the next fight begins with it', async () => {
  const { stage, see } = await open(() => ({
    hasFreeSpeed: true,
    reportOf: () => localReport({ win: true, rewards: {}, goesOnAfter: 1 }),
  }));
  stage.tap('start');
  await see('speed');
  stage.tap('speed');
  expect(director.timeScale).toBe(2);
  await see('win');
  expect(director.timeScale).toBe(1);
  await see('speed');
  expect(director.timeScale).toBe(2);
});

test('a guild boss has his escort at his side; creeps join in waves, share one log, and leave in time', async () => {
  const [hero] = enemyOf(1).enemyHeroes.heroes;
  const waves = (one: Fight) => {
    for (const seconds of [1, 4]) {
      afterSteps(one, toSteps(seconds), () => one.addCreep({ hero, ofKind: 7, ofWave: 0, lifeSeconds: 1 }));
    }
    return undefined;
  };
  const { stage, fight } = await open(() => ({
    battleType: BATTLE_TYPE.BOSS,
    rules: () => ({ actors: [waves], judge: () => undefined }),
  }));
  expect(
    new Set(
      fight()
        .campOf(CAMP.OTHER)
        .map(({ location }) => location.x),
    ).size,
  ).toBe(1);
  const creep = () => fight().allPersonList.find(({ battleIndex }) => battleIndex === -1);
  const figures = () => stage.findAll('figures/Hero').length;
  const standing = figures();
  stage.tap('start');
  await stage.until(() => Boolean(creep()));
  const first = creep();
  expect(figures()).toBe(standing);
  await stage.play(0.6);
  expect(figures()).toBe(standing + 1);
  await stage.until(() => !creep());
  await stage.until(() => Boolean(creep()));
  expect(creep()?.battleDataArr).toBe(first?.battleDataArr);
  expect(fight().check[hero.uuid * 100 + 7]).toBe(first?.battleDataArr);
});

test('the question before leaving pauses the fight, and the mode is told when the screen closes', async () => {
  const onClose = vi.fn();
  const { stage, see, answer, fight } = await open((screen) => ({
    rules: () => ({ judge: () => undefined }),
    beforeLeaving: (leave) => screen.confirmLeaving(leave),
    onClose,
  }));
  stage.tap('start');
  await see('speed');
  stage.tap('exit');
  const { now } = fight();
  await stage.play(2);
  expect(fight().now).toBe(now);
  await answer('cancel');
  expect(fight().now).toBeGreaterThan(now);
  stage.tap('exit');
  await answer('confirm');
  expect([stage.isOpen(ViewType.EliteFightView), onClose.mock.calls.length]).toEqual([false, 1]);
});

test('the question before leaving also holds the next fight of a run', async () => {
  let bringEnemy = () => {};
  const { stage, see, answer, fight } = await open((screen) => ({
    fetchEnemy: (done) => (bringEnemy = () => done(enemyOf(2))),
    reportOf: () => localReport({ win: true, rewards: {}, goesOnAfter: 1 }),
    beforeLeaving: (leave) => screen.confirmLeaving(leave),
  }));
  bringEnemy();
  await stage.play(1);
  stage.tap('start');
  await see('win');
  await stage.until(() => !stage.shows('win'));
  stage.tap('exit');
  await see('CommonTipView');
  bringEnemy();
  await stage.play(5);
  expect(fight().now).toBe(0);
  await answer('cancel');
  expect(fight().now).toBeGreaterThan(0);
});

test('a run of fights goes on by itself until beforeStart stops it, which shows the editor', async () => {
  let starts = 0;
  const { stage, see } = await open(() => ({
    beforeStart: (start) => ++starts !== 3 && start(),
    reportOf: () => localReport({ win: true, rewards: {}, goesOnAfter: 1 }),
  }));
  stage.tap('start');
  await see('win');
  await see('start');
  expect(starts).toBe(3);
  stage.tap('start');
  await see('speed');
});

test('a pet is taken from another team or put back by Cancel; the chosen one raises the power and casts', async () => {
  let teams!: Teams;
  const { stage, see, answer, fight } = await open(
    () => {
      teams = teamsOf([TWIG], [CRUMB]);
      teams.index = 1;
      teams.pets[1] = 1001;
      return { teams, fetchEnemy: (done) => done(enemyOf(14)), rules: () => ({ judge: () => undefined }) };
    },
    () => {
      Object.assign(Data.PetData, {
        pets: [0, 1, 1, 2],
        sLevel: 1,
        petsAdd: { 1: { attack: 1, life: 1, ratio: 0.5 } },
      });
    },
  );
  async function takeOver(button: string) {
    stage.tap('petMine/window');
    await stage.play(0.6);
    stage.tap('pet1001');
    await answer('confirm');
    expect([teams.pets[2], teams.pets[1], stage.shows('pet2001/chosen')]).toEqual([1001, 0, false]);
    stage.tap(`petPicker/${button}`);
    await stage.play(1);
  }
  await takeOver('cancel');
  expect([teams.pets[2], teams.pets[1], stage.shows('petMine/add')]).toEqual([0, 1001, true]);
  // The enemy's level is too low for pets.
  expect(stage.shows('petOther/window')).toBe(false);
  await takeOver('confirm');
  expect(fight().side(CAMP.MINE)).toMatchObject({ pet: 1, petStatueLvl: 1, petAdd: { 1: { attack: 1 } } });
  const power = String(Math.round(fight().power(CAMP.MINE) * 1.5));
  expect(stage.text('powerMine')).toBe(power);
  stage.tap('start');
  await see('petMine/energy');
  await see('petSkillMine');
  expect(stage.shows('petOther/energy')).toBe(false);
});
