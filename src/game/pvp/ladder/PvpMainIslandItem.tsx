/** One stage of the ladder: its island, its sign, its best players, who walk about there, and the player's marker. */
import { Button, clamp, Label, Node, partsOf, refs, type Sprite } from '#engine';
import { WalkHero } from '#game/battle/view/WalkHero';
import { shortName } from '#game/common/players';
import {
  At,
  Box,
  Caption,
  color,
  Flat,
  GroundShadow,
  Hop,
  HStack,
  Icon,
  Picture,
  Plate,
  Slab,
  Tappable,
  Text,
  Title,
} from '#game/common/widgets';
import type { LadderLeader } from '#game/data/records';
import type { PinnacleStageRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';
import { openingLock } from '../requests';
import { STAGE_LIST } from '../shapes';
import { getGradeIconByStage, showRank } from '../stages';

const ISLAND = { h: 380, ground: 300 };
/** The distances from the middle when the house stands at the right. On the other islands they are mirrored. */
const SIDEWAYS = { sign: 142, house: 226, marker: 36 };
/** The places of the walkers. Neighbours have their names at different heights, so that these do not overlap. */
const WALKS = [
  { x: 186, nameHeight: 136 },
  { x: 82, nameHeight: 164 },
  { x: -22, nameHeight: 136 },
];
/** The distances below the clouds up to which the figures are invisible, and from which they show in full. */
const ROOM = { none: 100, full: 170 };
const STROLL = 30;
/** The distance of two names at the same height while their figures walk towards each other. */
const WIDEST_NAME = WALKS[0].x - WALKS[2].x - 2 * STROLL;
const WALK = { moveRange: [-STROLL, STROLL], spineScale: 0.8, moveSpeed: 50, isHideSmoke: true };

export interface Island {
  row: PinnacleStageRow;
  list: LadderLeader[];
  /** The player's rank, if this is his island. */
  ownRank?: number;
}

export class PvpMainIslandItem extends BaseItem<Island> {
  picture!: Sprite;
  crowd!: Node;
  HeroNodes: Node[] = [];
  walkers: WalkHero[] = [];
  NameLabs: Label[] = [];
  BtnNode!: Node;
  BtnBuildNode!: Node;
  GradeNode!: Sprite;
  GradeLab!: Label;
  SelfPoint!: Node;
  RankLab!: Label;

  override onData() {
    const { row, list, ownRank } = this.data;
    const side = row.stage % 2 ? -1 : 1;
    this.node.name = `island${row.stage}`;
    this.picture.path = `images/pvp/island-${row.stage}`;
    this.BtnNode.x = side * SIDEWAYS.sign;
    this.BtnBuildNode.x = side * SIDEWAYS.house;
    this.GradeNode.path = getGradeIconByStage(row.stage);
    i18nUtil.t(this.GradeLab, row.des);
    Object.assign(this.SelfPoint, { active: ownRank !== undefined, x: side * SIDEWAYS.marker });
    showRank(this.RankLab, ownRank ?? 0);
    WALKS.forEach(({ x }, slot) => {
      const leader = list.at(slot);
      Object.assign(this.HeroNodes[slot], { active: leader !== undefined, x: -side * x });
      this.NameLabs[slot].node.active = leader !== undefined;
      if (!leader) return;
      this.walkers[slot].initData({ ...WALK, heroId: leader.hero });
      this.NameLabs[slot].string = shortName(leader.name);
    });
  }

  /** Moves the names along with the figures. They lie above all figures, so that no hat covers one. */
  override lateUpdate() {
    this.NameLabs.forEach(({ node }, slot) => {
      node.x = this.HeroNodes[slot].x + this.walkers[slot].node.x;
    });
  }

  /** Fades the figures near the clouds, so that none is cut in half. `edge` is the height of the clouds' lower edge. */
  fadeNearClouds(edge: number) {
    const room = edge - this.crowd.toWorld().y;
    this.crowd.opacity = 255 * clamp((room - ROOM.none) / (ROOM.full - ROOM.none), 0, 1);
  }

  onClickIsland() {
    playClickSound();
    const [grade, level] = this.data.row.receiveCondition;
    const open = expecting(STAGE_LIST, ({ rankInfo: list, zones }) => {
      UIView._ins.showView(ViewType.PvpTowerView, LayerType.uiLayer, { list, grade, level, zones, isMatches: false });
    });
    openingLock(this).postReq(ServerMsg.pinnacle_rank_grade, `g=${grade}&l=${level}`, open);
  }
}

export function IslandCell() {
  const item = partsOf(PvpMainIslandItem);
  const [HeroNodes, walkers, NameLabs] = [refs(Node, 3), refs(WalkHero, 3), refs(Label, 3)];
  const { h, ground } = ISLAND;
  const click = [PvpMainIslandItem, 'onClickIsland'] as const;
  return (
    <Box w={750} h={h}>
      <PvpMainIslandItem parts={item} HeroNodes={HeroNodes} walkers={walkers} NameLabs={NameLabs} />
      <Picture sprite={item.picture} y={ground - 290} w={750} h={420} />
      <Box name="house" ref={item.BtnBuildNode} y={ground - 210} w={220} h={210}>
        <Button click={click} transition="none" />
      </Box>
      <Tappable name="sign" ref={item.BtnNode} y={ground + 20} w={274} h={66} click={click}>
        {[50, 236].map((x) => (
          <Flat x={x} y={-14} w={7} h={22} paint="#a47b66" />
        ))}
        <Slab x={2} y={2} w={270} h={60} radius={22} paint={color.paper} cutY={9} deep="#e2b36c" />
        <Icon sprite={item.GradeNode} x={36} y={27} size={70} />
        <Text label={item.GradeLab} x={78} y={30} size={27} max={180} strong />
      </Tappable>
      <At ref={item.crowd} x={375} y={ground - 6}>
        {HeroNodes.map((anchor, slot) => (
          <At ref={anchor}>
            <At name={`player${slot + 1}`}>
              <WalkHero ref={walkers[slot]} />
              <GroundShadow r={28} />
            </At>
          </At>
        ))}
        {NameLabs.map((label, slot) => (
          <Caption label={label} y={-WALKS[slot].nameHeight} size={22} max={WIDEST_NAME} />
        ))}
      </At>
      <At name="here" ref={item.SelfPoint} y={56}>
        <At>
          <Hop />
          <Slab x={-13} y={17} w={26} h={26} radius={4} paint={color.yellow} turn={45} />
          <Plate h={66} padding={24} look={{ paint: color.yellow, radius: 28, cutY: 8, rim: 4 }}>
            <HStack y={-3} gap={12}>
              <Text text="KF_JDC_1" size={25} strong />
              <Title name="rank" label={item.RankLab} size={34} />
            </HStack>
          </Plate>
        </At>
      </At>
    </Box>
  );
}
