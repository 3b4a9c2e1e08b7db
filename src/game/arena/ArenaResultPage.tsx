/** How an arena fight ended: the troop over a ribbon, both players with their points, and a win's rewards. */
import { Component, partsOf, ref } from '#engine';
import { GoodsCell, PlayerHead, PlayerHeadItem } from '#game/common/cells';
import { SideGround, shortName, Versus } from '#game/common/players';
import { rewardObjectToList } from '#game/common/utils/rewardLists';
import { At, CandyButton, Cells, Paper, popOneByOne, Title, Well } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { ArenaScores, Enemy, Rewards } from '#game/data/records';
import { StatisticsButton } from '#game/fight/ending/EndPanel';
import { OutcomePage } from '#game/fight/ending/OutcomePage';
import type { PageButtons } from '#game/fight/FightMode';
import type { BaseContent } from '#game/module/BaseContent';
import { Points, PointsLine } from './Points';

const CARD = { y: 654, w: 300, h: 232 };

interface Result {
  win: boolean;
  rewards: Rewards;
  scores: ArenaScores;
  enemy: Enemy;
}

class ArenaResult extends Component {
  result!: Result;
  heads: PlayerHeadItem[] = [];
  points: Points[] = [];
  prizes!: BaseContent;

  override onLoad() {
    const { win, rewards, scores, enemy } = this.result;
    this.heads[0].data = { head: Data.PlayerData.headImg, level: Data.TeamData.level };
    this.heads[1].data = { head: enemy.enemyPlayer.headImg, level: enemy.enemyHeroes.teamLevel };
    this.points[0].show(scores.preScore, scores.gotScore);
    this.points[1].show(scores.opponentPreScore, scores.opponentGotScore);
    popOneByOne(
      this.points.map(({ change }) => change.node),
      { delay: 0.4, apart: 0.2 },
    );
    if (!win) return;
    this.prizes.setData(rewardObjectToList(rewards));
    this.prizes.actBaseListShow(true, 0.25);
  }
}

export function ArenaResultPage({ buttons, heroIds, ...result }: Result & { buttons: PageButtons; heroIds: number[] }) {
  const { win, enemy } = result;
  const own = partsOf(ArenaResult);
  const [heads, points] = [
    [ref(PlayerHeadItem), ref(PlayerHeadItem)],
    [ref(Points), ref(Points)],
  ];
  return (
    <OutcomePage isWin={win} heroIds={heroIds}>
      <Paper x={32} y={624} w={686} h={win ? 510 : 312} />
      {[Data.PlayerData.name, enemy.enemyPlayer.name].map((name, side) => (
        <SideGround name={side ? 'other' : 'own'} x={60 + side * 330} {...CARD} isFoe={side > 0}>
          <PlayerHead item={heads[side]} x={CARD.w / 2 - 55} y={16} size={110} />
          <Title string={shortName(name)} x={CARD.w / 2} y={152} size={32} max={CARD.w - 40} />
          <PointsLine points={points[side]} x={CARD.w / 2} y={196} />
        </SideGround>
      ))}
      <Versus x={375} y={750} />
      <At name="rewards" active={win}>
        <Well x={60} y={916} w={630} h={184} />
        <Title text="COMMON_RWD" x={375} y={924} size={32} />
        <Cells cells={own.prizes} item={<GoodsCell size={116} />} x={375} y={1018} gap={16} max={598} />
      </At>
      <StatisticsButton click={buttons.statistics} />
      <CandyButton name="confirm" x={185} y={1148} size="large" text="COMMON_CONFIRM" click={buttons.close} main />
      <ArenaResult parts={own} result={result} heads={heads} points={points} />
    </OutcomePage>
  );
}
