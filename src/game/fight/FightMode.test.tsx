/** A second kind of fight, which exists only here, uses every opening that the campaign does not. */
import { expect, onTestFinished, test } from 'vitest';
import { configFile } from '#config/index';
import { START } from '#config/start';
import { Component, Label, ref } from '#engine';
import { CAMP } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import { lastSideStanding } from '#game/battle/rules/judge';
import { landOf } from '#game/common/scenery/places';
import { CandyButton, Page, Title } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { MusicTrack } from '#game/module/SoundType';
import { ViewType } from '#game/module/ViewType';
import { enemyOfStage } from '#game/rules/enemySide';
import { logIn } from '#tests/headless/logIn';
import type { FightMode, PageButtons } from './FightMode';
import { MODES } from './modes';

class DamageMeter extends Component {
  fight!: Fight;
  label!: Label;

  override lateUpdate() {
    this.label.string = String(this.fight.getTotalDamage());
  }
}

/** Two rounds, one hero each, against an enemy far too strong: whoever draws blood has won. */
function firstBlood(fought: Fight[], opened: string[]): FightMode {
  const troopOfRound = () => [START.heroes[fought.length + 1], 0, 0, 0, 0];
  const page = ({ close, statistics }: PageButtons) => (
    <Page name="tally">
      <Title name="score" string={fought.map(({ outcome }) => outcome?.win).join()} />
      <CandyButton name="details" x={100} y={600} string="?" click={statistics} />
      <CandyButton name="done" x={100} y={900} string="OK" click={close} />
    </Page>
  );
  return {
    battleType: BATTLE_TYPE.PVP_BATTLE,
    music: MusicTrack.Fight,
    hidesScoreBoard: true,
    title: () => '',
    land: () => landOf(1),
    takeTroop: troopOfRound,
    nextTroop: troopOfRound,
    fetchEnemy: (done) => done(enemyOfStage(configFile, configFile.barrierConfig[5])),
    postStart: (_troop, _enemy, done) => done(),
    rules: () => ({
      modeBonuses: [{ target: '10', attributes: ['lifeLimit'], nums: [99] }],
      judge: (fight) => (fight.totalDamage > 0 ? { win: true, reason: 'goal' } : lastSideStanding(fight)),
    }),
    hud(fight) {
      const label = ref(Label);
      return (
        <Title name="meter" label={label}>
          <DamageMeter fight={fight} label={label} />
        </Title>
      );
    },
    reportOf(fight) {
      fought.push(fight);
      return { send: (done) => done({ win: true, rewards: {}, goesOn: fought.length < 2, page }) };
    },
    showStatistics: () => opened.push('details'),
  };
}

test('a mode brings its own troops, bonuses, end rule, rounds, display and result page', async () => {
  const [fought, opened]: [Fight[], string[]] = [[], []];
  MODES[BATTLE_TYPE.PVP_BATTLE] = () => firstBlood(fought, opened);
  onTestFinished(() => void delete MODES[BATTLE_TYPE.PVP_BATTLE]);
  const { stage } = await logIn({ stage: { fps: 15 } });
  await stage.open(ViewType.FightView, { battleType: BATTLE_TYPE.PVP_BATTLE });
  await stage.until(() => !stage.shows('startBanner'));
  expect([stage.text('meter'), stage.shows('scoreBoard')]).toEqual(['0', false]);
  stage.tap('start');
  await stage.until(() => stage.shows('tally') || stage.shows('win'), 60);

  expect(stage.text('score')).toBe('true,true');
  expect(fought.map((fight) => fight.resultData[CAMP.MINE][0].heroId)).toEqual(START.heroes.slice(1, 3));
  expect(fought[1].totalHp(CAMP.MINE)).toBeGreaterThan(50 * fought[1].side(CAMP.MINE).heroes[2].attrs[2].num);
  expect(fought[1].isStanding(CAMP.OTHER)).toBe(true);
  expect(stage.findAll('meter')).toHaveLength(1);
  expect(stage.text('meter')).toBe(String(fought[1].getTotalDamage()));
  await stage.play(0.5);
  stage.tap('details');
  stage.tap('done');
  expect([opened, stage.isOpen(ViewType.FightView)]).toEqual([['details'], false]);
});
