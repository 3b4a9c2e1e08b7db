/** A challenge on the ladder: three teams fight one round each, and two won rounds win the match. */
import { Node, ref } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { Fight } from '#game/battle/rules/Fight';
import { landOf } from '#game/common/scenery/places';
import { At, BelowNotch, RoundButton, Top } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import type { MatchRecord, PinnacleChallenge, Rewards } from '#game/data/records';
import { SUMMIT_MAP } from '#game/data/tables';
import { statisticsOf } from '#game/fight/ending/statistics';
import type { FightModeMaker } from '#game/fight/FightMode';
import { endReport } from '#game/fight/requests/endReport';
import { attributeSums, petIds } from '#game/fight/requests/startFields';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { showRewardFly } from '#game/module/services/mainMenu';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { pointAt } from './match/firstHand';
import { MatchEndPage } from './match/MatchEndPage';
import { isWon, MATCH_REPORT, matchClaim } from './match/matchReport';
import { RoundBoard } from './match/RoundBoard';
import { refetchMain } from './requests';
import { haveHeroes, TEAMS, teamsOf, troopsOf } from './teams';

const LAST_TEAM = TEAMS.length - 1;

interface MatchData {
  data: PinnacleChallenge;
  /** The opponent's index in the list, his id, and his grade and level. */
  idx: number;
  eid: number;
  segment: number[];
}

export const fightMode: FightModeMaker<MatchData> = (screen, match) => {
  const { data: challenge, idx, segment } = match;
  const map = Data.pinnacleMapsConfig.find((row) => row.segment.join() === segment.join())?.map ?? SUMMIT_MAP;
  Data.PvpFightTeamTroop = troopsOf(challenge.troop);
  const teams = teamsOf(Data.PvpFightTeamTroop, challenge.pvpPets);
  const isFirstPvp = () => !teams.troops.flat().some(Boolean);
  teams.index = isFirstPvp() ? 0 : LAST_TEAM;

  const rounds: Fight[] = [];
  const [orderButton, board] = [ref(Node), ref(Node)];
  const enemyOf = (team: number) => ({ enemyHeroes: challenge.enemyTeam[team], enemyPlayer: challenge.enemyPlayer });
  const onReordered = () => screen.renewTroop();
  let isStarted = false;
  let hand: Node | undefined;
  let ending: { record?: MatchRecord; rewards: Rewards } | undefined;
  EventCenter.onEvent(EventConst.PVP_FIGHT_CHANGE_ORDER, onReordered, teams);

  function onClickPvpFightPre() {
    playClickSound();
    UIView._ins.showView(ViewType.PvpFightPreView, LayerType.uiLayer, { enemyData: challenge });
  }

  return {
    battleType: BATTLE_TYPE.PVP_BATTLE,
    teams,
    hasTeamTabs: true,
    withoutPreview: true,
    land: () => (map === SUMMIT_MAP ? 'summit' : landOf(map)),
    title: () => '',
    startText: () => (teams.index === LAST_TEAM ? 'COMMON_START_BATTLE' : 'KF_JDC_10'),
    fetchEnemy: (done) => done(enemyOf(teams.index)),
    rules: () => ({ winsUnopposed: true }),
    hud: () => (
      <Top>
        <BelowNotch />
        <At ref={board} />
        <RoundButton
          name="order"
          ref={orderButton}
          x={325}
          y={154}
          size={100}
          mark="swapHeroes"
          click={onClickPvpFightPre}
        />
      </Top>
    ),

    redraw({ phase }) {
      orderButton.value.active = phase === 'waiting' && !isStarted;
      board.value.destroyChildren();
      if (isStarted) board.value.addChild(<RoundBoard round={teams.index} results={rounds.map(isWon)} />);
      const [root, cell] = [UIView._ins.getView(ViewType.FightView), screen.guideSelectItem1];
      if (!isFirstPvp()) hand?.destroy();
      else if (root && cell && phase === 'waiting') hand ??= pointAt(cell, root);
    },

    admitsStart() {
      if (teams.index === LAST_TEAM) return haveHeroes(teams.troops);
      if (haveHeroes([teams.troop])) screen.showTeam(teams.index + 1);
      return false;
    },

    startsAgainAfter: 0,
    postStart(_fight, done, failed) {
      const { troops, pets } = teams;
      const form = `attr=${attributeSums(...troops)}&troop=[${troops.flat()}]&idx=${idx}&pt=${petIds(pets)}` as const;
      const onStarted = (answer: unknown) => {
        updateData(answer);
        isStarted = true;
        teams.index = 0;
        done();
      };
      Http._ins.postReq(ServerMsg.pinnacle_fight_start, form, onStarted, failed);
    },

    reportOf(fight) {
      if (rounds.push(fight) < TEAMS.length) return 'nextRound';
      return endReport(MATCH_REPORT, {
        ...matchClaim(rounds, match),
        offers(verdict, answer) {
          ending = { record: answer.record, rewards: verdict.rewards };
          const heroIds = teams.troops[0].filter(Boolean);
          return {
            page: (buttons) => <MatchEndPage verdict={verdict} answer={answer} heroIds={heroIds} {...buttons} />,
          };
        },
      });
    },

    showStatistics() {
      if (!ending?.record) return;
      const resultData = rounds.map((round, team) => statisticsOf(round, enemyOf(team)));
      UIView._ins.showView(ViewType.PvpRecordInfoView, LayerType.uiLayer, {
        ...ending.record,
        _isBattle: true,
        resultData,
      });
    },

    onClose() {
      EventCenter.offOwner(teams);
      if (ending && Object.keys(ending.rewards).length > 0) showRewardFly(ending.rewards);
      refetchMain();
    },
  };
};
