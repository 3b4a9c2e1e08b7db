/** How the league's round has ended: up, the same again, or down. */
import type { Label, Node, Sprite } from '#engine';
import type { LeagueSettlement } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { divisionIcon, divisionName, showDivision } from './boss/league';
import { popIn } from './boss/motions';

declare module '#game/module/ViewType' {
  interface ViewData {
    NewYearBossRanksEndView: Required<LeagueSettlement>;
  }
}

/** The texts for moving up, staying and moving down. */
const OUTCOMES = ['CJ_HD76', 'CJ_HD77', 'CJ_HD78'];

export class NewYearBossRanksEndView extends ClosableView<Required<LeagueSettlement>> {
  /** The backgrounds, one for each outcome. */
  grounds!: Node[];
  GradeIcon!: Sprite;
  GradeLab!: Label;
  RankLab!: Label;
  outcome!: Label;
  UpNode!: Node;
  DownNode!: Node;

  onOpen() {
    const { lastLevel, nextLevel, lastRank } = this.data;
    const outcome = 1 + Math.sign(lastLevel - nextLevel);
    for (const [index, ground] of this.grounds.entries()) ground.active = index === outcome;
    this.GradeIcon.path = divisionIcon(lastLevel);
    showDivision(this.GradeLab, lastLevel);
    i18nUtil.t(this.RankLab, 'CJ_HD75', { 1: lastRank });
    i18nUtil.t(this.outcome, OUTCOMES[outcome], { 1: () => divisionName(nextLevel) });
    this.UpNode.active = nextLevel > lastLevel;
    this.DownNode.active = nextLevel < lastLevel;
    popIn(this.GradeIcon.node, 0.35, 0.15).start();
  }
}
