/** One player of the league's group. The background marks who will move up a division, and who down. */
import { Button, type Label, type Node, partsOf, type Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { type RankLine, RankRow } from '#game/common/cells';
import { isOwnId, shortName, showPlayerCard } from '#game/common/players';
import { At, Backing, color, Icon, mix, Text, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getNYBossMatchInfo, getNYBossRankRwd } from '#game/data/lookups/newYear';
import type { LeagueGroup, RankedPlayer } from '#game/data/records';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { Band, bandOf } from '#game/rules/bossBoard';

const ROW = { w: 702, h: 120, banner: 80 };
const GIFTS = 4;

export interface BandedPlayer extends RankedPlayer {
  _status: Band;
  /** Whether this is the first row of its band, and whether it is the last. */
  _start: boolean;
  _end: boolean;
  /** The group's division. */
  _level: number;
}

export function inBands({ list, level }: LeagueGroup): BandedPlayer[] {
  const division = getNYBossMatchInfo(level);
  return (list ?? []).map((row, _, { length }) => {
    const stays = { ...row, _status: Band.Stay, _start: false, _end: false, _level: level };
    const _status = division && bandOf(row.rank, division, Data.beastMatchRewardsConfig.length);
    if (!division || !_status || _status === Band.Stay) return stays;
    const [first, last] =
      _status === Band.Promotion ? [1, division.upgrade] : [division.downgrade, division.competitionNum];
    return { ...stays, _status, _start: row.rank === first, _end: row.rank === last || row.rank === length };
  });
}

export class NewYearBossRanksItem extends BaseItem<BandedPlayer> {
  line!: RankLine;
  content!: Node;
  scoreLab!: Label;
  GiftItem!: Sprite;
  PanelBg!: Sprite;
  UpEndShow!: Node;
  DownStartShow!: Node;

  override onData() {
    const { rank, u, h, n, g, score, zone, _status, _start, _end } = this.data;
    this.node.name = `rank${rank}`;
    this.line.show({ rank, head: h, level: g, name: shortName(n), server: zone, isOwn: isOwnId(u) });
    this.scoreLab.string = formatNum(score);
    this.GiftItem.path = `images/newYear/rank/rank_gift_${Math.min(rank, GIFTS)}`;
    this.UpEndShow.active = _status === Band.Promotion && _end;
    this.DownStartShow.active = _status === Band.Demotion && _start;
    this.content.y = this.DownStartShow.active ? -ROW.banner : 0;
    // The height is set here, because the list reads it right after the data.
    this.node.height = ROW.h + (this.UpEndShow.active || this.DownStartShow.active ? ROW.banner : 0);
    const piece = _start ? (_end ? 4 : 1) : _end ? 3 : 2;
    this.PanelBg.path = _status === Band.Stay ? '' : `images/newYear/rank/rank_panel_${_status}_${piece}`;
  }

  onClickItem() {
    if (isOwnId(this.data.u)) return;
    playClickSound();
    showPlayerCard(this.data);
  }

  onClickBtnRwd() {
    playClickSound();
    const prize = getNYBossRankRwd(this.data._level, this.data.rank);
    const worldPos = this.GiftItem.node.toWorld();
    if (prize) EventCenter.dispatchEvent(EventConst.CORPS_CLICK_HELP_BOX_TIP, { ...prize, worldPos });
  }
}

export function LeagueRow() {
  const item = partsOf(NewYearBossRanksItem);
  const banner = (mark: string, text: string, deep: string) => [
    <Icon icon={mark} x={-154} size={46} />,
    <Icon icon={mark} x={154} size={46} />,
    <Title text={text} size={30} ink={mix(deep, color.ink, 0.4)} max={250} />,
  ];
  return (
    <At width={ROW.w} height={ROW.h} anchorX={0} anchorY={1}>
      <NewYearBossRanksItem parts={item} />
      <Backing sprite={item.PanelBg} />
      <At ref={item.content}>
        <RankRow x={14} y={14} w={ROW.w - 28} line={item.line} room={210}>
          <Button click={[NewYearBossRanksItem, 'onClickItem']} />
          <Icon icon="target" x={436} y={44} size={42} />
          <Text name="score" label={item.scoreLab} x={462} y={45} size={28} max={100} strong />
          <Icon name="gift" sprite={item.GiftItem} x={614} y={43} size={80}>
            <Button click={[NewYearBossRanksItem, 'onClickBtnRwd']} />
          </Icon>
        </RankRow>
      </At>
      <At name="up" ref={item.UpEndShow} x={ROW.w / 2} y={152}>
        {banner('rise', 'CJ_HD71', '#4f9a45')}
      </At>
      <At name="down" ref={item.DownStartShow} x={ROW.w / 2} y={50}>
        {banner('fall', 'CJ_HD74', '#c4473f')}
      </At>
    </At>
  );
}
