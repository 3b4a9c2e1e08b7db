/** One floor of the tower: a player on the ladder, pacing about. */
import { Button, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { WalkHero } from '#game/battle/view/WalkHero';
import { isOwnId, shortName } from '#game/common/players';
import {
  At,
  Box,
  CandyButton,
  Caption,
  Flat,
  GroundShadow,
  HStack,
  Icon,
  LevelTag,
  Picture,
  Text,
  Title,
} from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { LadderEntry } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { PvpTowerView } from '../PvpTowerView';
import { showProfile } from '../requests';
import { getGradeIconByStage, showIncome, showRank, stageOf } from '../stages';

export const FLOOR_HEIGHT = 232;
/** The walk of the figure, between the badge and the right edge, with room for the name. */
const WALK = { x: 340, moveRange: [-84, 84], spineScale: 0.92, isHideSmoke: true };

export interface Floor extends LadderEntry {
  _isMatches: boolean;
}

export class PvpTowerItme extends BaseItem<Floor> {
  BgNode!: Sprite;
  GradeIcon!: Sprite;
  walker!: WalkHero;
  RankLab!: Label;
  PowerLab!: Label;
  StoreLab!: Label;
  LvLab!: Label;
  NameLab!: Label;
  TipSelf!: Node;
  BtnMatch!: Node;

  override onData() {
    const { uid, name, hero, grade, level, rank, power, speed, teamLevel, _isMatches } = this.data;
    const [stage, isOwn] = [stageOf(grade, level), isOwnId(uid)];
    this.node.name = `floor${this.itemID}`;
    this.BgNode.path = `images/pvp/tower_bg_${stage || 1}`;
    this.GradeIcon.path = getGradeIconByStage(stage);
    this.walker.initData({ ...WALK, heroId: hero });
    this.NameLab.string = shortName(name);
    this.LvLab.string = String(teamLevel);
    showRank(this.RankLab, rank);
    this.PowerLab.string = formatNum(power);
    showIncome(this.StoreLab, speed);
    this.TipSelf.active = isOwn;
    this.BtnMatch.active = _isMatches && !isOwn;
  }

  onClickBtnPlayer() {
    showProfile(this.data, this);
  }

  onClickBtnMatch() {
    playClickSound();
    const { fightCnt = 0, canBuyCnt = 0 } = Data.PvpMainData;
    const page = UIView._ins.getViewComponent<PvpTowerView>(ViewType.PvpTowerView);
    if (fightCnt > 0) page?.challenge(this.itemID, this.data);
    else if (canBuyCnt > 0) UIView._ins.showView(ViewType.PvpFightTipView, LayerType.uiLayer);
    else Toast.show(i18n.t('KF_JDC_31'));
  }
}

const Fact = ({ y, mark, label }: { y: number; mark: string; label: Ref<Label> }) => (
  <Flat x={536} y={y} w={180} h={42} radius={20} paint="#fffaf0" alpha={0.86}>
    <Icon icon={mark} x={24} y={21} size={38} />
    <Text label={label} x={50} y={22} size={25} max={122} strong />
  </Flat>
);

export function FloorCell() {
  const own = partsOf(PvpTowerItme);
  return (
    <Box w={750} h={FLOOR_HEIGHT}>
      <PvpTowerItme parts={own} />
      <Picture sprite={own.BgNode} w={750} h={FLOOR_HEIGHT + 1} />
      <Icon sprite={own.GradeIcon} x={100} y={72} size={100} />
      <Title name="rank" label={own.RankLab} x={100} y={156} size={40} max={124} />
      <At x={WALK.x} y={196}>
        <At name="player" width={130} height={180} anchorY={0}>
          <WalkHero ref={own.walker} />
          <Button click={[PvpTowerItme, 'onClickBtnPlayer']} transition="none" />
          <GroundShadow r={40} />
          <HStack y={-172} gap={6} zIndex={1}>
            <LevelTag label={own.LvLab} y={-18} size={24} anchor="middle" />
            <Caption name="name" label={own.NameLab} size={24} max={170} />
          </HStack>
        </At>
      </At>
      <Fact y={16} mark="fist" label={own.PowerLab} />
      <Fact y={64} mark="pinnacleCoin" label={own.StoreLab} />
      <CandyButton
        name="fight"
        ref={own.BtnMatch}
        x={536}
        y={112}
        size={[180, 78]}
        paint="green"
        text="KF_JDC_4"
        click={[PvpTowerItme, 'onClickBtnMatch']}
      />
      <Flat name="here" ref={own.TipSelf} x={536} y={122} w={180} h={52} paint="#4a2c52">
        <Text text="KF_JDC_1" x={90} y={26} size={25} anchor="middle" paint="#ffd75e" max={160} strong />
      </Flat>
    </Box>
  );
}
