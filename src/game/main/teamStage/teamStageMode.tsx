/** A stage of the hard or the nightmare track: several fights, each with a team of its own, won in one visit. */
import { Node, ref } from '#engine';
import { CAMP } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import { landOf } from '#game/common/scenery/places';
import { At, BelowNotch, color, Plate, Text, Top } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { initPetTroop2 } from '#game/data/petTroop';
import { ENEMY } from '#game/data/recordShapes';
import type { Enemy, Rewards } from '#game/data/records';
import type { FightControls, FightMode, Offers } from '#game/fight/FightMode';
import { Plaque } from '#game/fight/hud/Plaque';
import { Steps } from '#game/fight/hud/Steps';
import { confirmEmptySlots } from '#game/fight/question';
import { checkOf, endReport, extensionFields } from '#game/fight/requests/endReport';
import { attributeSums, petIds, troopsByNumber } from '#game/fight/requests/startFields';
import { ownTroop, Teams } from '#game/fight/troop/Teams';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { MusicTrack } from '#game/module/SoundType';
import { Toast } from '#game/module/Toast';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { rewardsOfRow } from '#game/rules/rewards';
import { beatenBoss, currentPosition, currentStageRow, runningTrack } from '../home/campaign';
import { hasWon, TEAM_ENDS, TEAM_TRACKS, type TeamTrack } from './tracks';

const TEAM_NUMBERS = [1, 2, 3, 4, 5];
/** The pause between two fights of one stage, when they follow each other without a tap. */
const PAUSE_SECONDS = 1;

export function teamStageMode(screen: FightControls, track: TeamTrack): FightMode {
  const teams = new Teams([], {});
  const signs = ref(Node);
  /** The stage that is being fought. The store has the next one as soon as this is passed. */
  let stage = currentStage();
  let isRun = false;
  let awaitsTeams = false;

  function takeTeams() {
    const { hardTroop, hardPets } = Data.barrierData;
    teams.troops = Data.DiffcultFightTeamTroop = TEAM_NUMBERS.map((team) => ownTroop(hardTroop[team]));
    initPetTroop2(hardPets);
    teams.pets = Data.PetTeamTroop2;
  }

  function chooseTeam(team: number) {
    playClickSound();
    if (!hasWon(team)) screen.showTeam(team);
  }

  function offers({ win, rewards }: { win: boolean; rewards: Rewards }): Offers {
    const isPassed = Object.keys(rewards).length > 0;
    if (isPassed) return { boss: beatenBoss(), sequel: currentPosition().isClosed ? 'none' : 'byItself' };
    const goesOnAfter = win && isRun ? PAUSE_SECONDS : undefined;
    return { sequel: 'none', offersRestart: true, goesOnAfter, onTap: () => screen.restart() };
  }

  const isLastFight = () => stage.teams.every((team) => team === teams.index || hasWon(team));

  function reportOf(fight: Fight) {
    const win = Boolean(fight.outcome?.win);
    const { map, section } = currentPosition();
    return endReport(TEAM_ENDS[track], {
      win,
      body: `win=${win}&small=${teams.index + 1}&check=${checkOf(fight)}${extensionFields(`&map=${map}&section=${section}`)}`,
      lostAnswer: { rewards: isLastFight() ? stage.rewards : {} },
      offers,
    });
  }

  return {
    battleType: runningTrack().battleType,
    music: MusicTrack.HardFight,
    ownScreen: ViewType.BattleView,
    teams,
    withoutPreview: true,
    standingOf: (_hero, otherTeam) =>
      otherTeam !== undefined && hasWon(otherTeam)
        ? { barred: { onTap: () => Toast.show(i18n.t('KNGK_3')) } }
        : undefined,
    petRefusal: (_pet, otherTeam) => (otherTeam !== undefined && hasWon(otherTeam) ? 'CH_XT_40' : undefined),

    hud: () => (
      <Top>
        <BelowNotch />
        <At ref={signs} />
      </Top>
    ),

    redraw({ phase, isBegun }) {
      if (phase === 'decided') return;
      const states = stage.teams.map((team) => (team === teams.index ? 'now' : hasWon(team) ? 'done' : 'next'));
      signs.value.destroyChildren();
      signs.value.addChild(
        !isBegun ? (
          <At>
            <Plaque text={stage.title} values={{ 1: stage.name }} paint={TEAM_TRACKS[track].paint} lines={2} />
            <Plate name="needed" x={375} y={290} h={48} padding={24}>
              <Text
                text="HERO_BUFF_616"
                anchor="middle"
                values={{ 1: states.length }}
                paint={color.paper}
                max={480}
                strong
              />
            </Plate>
            <Steps x={375} y={362} states={states} onTap={chooseTeam} />
          </At>
        ) : (
          <Steps x={375} y={258} states={states} />
        ),
      );
    },

    prepare(start) {
      stage = currentStage();
      isRun = start === 'atOnce';
      if (isRun || hasWon(teams.index)) teams.index = stage.teams.find((team) => !hasWon(team)) ?? 0;
      takeTeams();
      awaitsTeams = true;
    },
    title: () => '',
    land: () => landOf(stage.land),
    fetchEnemy(done, failed) {
      const onEnemy = (enemy: Enemy) => {
        // If the teams were still being saved when the screen opened, the store has them now.
        if (awaitsTeams) takeTeams();
        awaitsTeams = false;
        done(enemy);
      };
      Http._ins.postReq(TEAM_TRACKS[track].show, `small=${teams.index + 1}`, expecting(ENEMY, onEnemy), failed);
    },

    beforeStart: (start) => confirmEmptySlots([teams.troop], start),
    postStart(fight, done, failed) {
      const strength = `attr=${attributeSums(teams.troop)}&power=${fight.power(CAMP.OTHER)}` as const;
      const line = `troop=${troopsByNumber(teams.troops)}&small=${teams.index + 1}&pt=${petIds(teams.pets)}` as const;
      const onSaved = (answer: unknown) => {
        updateData(answer);
        done();
      };
      Http._ins.postReq(ServerMsg.barrier_update_troop, `${strength}&${line}`, onSaved, failed);
    },
    reportOf,

    beforeLeaving(leave) {
      const { phase, verdict } = screen.bout ?? {};
      if (phase === 'fighting' || verdict?.onTap) return screen.restart();
      // The last win of a section is kept on the device, and the home screen sends it again. Other wins are lost when
      // the player leaves.
      if ((phase === 'reporting' || phase === 'reportFailed') && isLastFight()) return leave();
      const giveUp = () => {
        Http._ins.postReq(ServerMsg.barrier_clear_record, '', updateData);
        leave();
      };
      if (stage.teams.some(hasWon)) screen.confirmLeaving(giveUp);
      else giveUp();
    },
  };
}

function currentStage() {
  const { map, section } = currentPosition();
  const { title, stageCount, rewardRow } = runningTrack();
  const prize = rewardRow(map, section);
  return {
    title,
    name: `${map}-${section}`,
    teams: Array.from({ length: stageCount(map, section) }, (_, team) => team),
    land: currentStageRow()?.baseMap ?? 1,
    rewards: prize ? rewardsOfRow(prize) : {},
  };
}
