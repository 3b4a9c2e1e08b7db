/** A guild in the boss's ranking. */
import { Button, type Label, type Node, partsOf, type Ref } from '#engine';
import { Place, RANK_ROW, type RankPlace, RankScore } from '#game/common/cells';
import { Box, color, Icon, type Placed, Row, rowPaint, Text } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { isHasCorps } from '#game/data/lookups/corps';
import { sameId } from '#game/data/lookups/rows';
import type { RankedCorps } from '#game/data/records';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { Banner, type CorpsBanner } from '../Banner';
import { searchCorps } from '../corpsActions';

export class CorpsBossRankCorpsItem extends BaseItem<RankedCorps> {
  ownPaper!: Node;
  place!: RankPlace;
  banner!: CorpsBanner;
  nameLab!: Label;
  memberLab!: Label;
  scoreLab!: Label;

  readonly #request = new RequestLock({ opensPage: true, asker: this });

  override onData() {
    const { n, l, f, i, mn, rank, score } = this.data;
    this.node.name = `rank${rank}`;
    this.ownPaper.active = this.isOwn;
    this.place.show(rank);
    this.banner.show({ flag: f, icon: i, grade: l });
    this.nameLab.string = n;
    this.memberLab.string = mn.join('/');
    this.scoreLab.string = formatNum(score);
  }

  onClickItem() {
    if (!isHasCorps() || this.isOwn) return;
    playClickSound();
    searchCorps(this.#request, this.data.c, ([entry]) => {
      if (entry) UIView._ins.showView(ViewType.CorpsInfoView, LayerType.uiLayer, { ...entry, _isInfo: true });
    });
  }

  private get isOwn() {
    return sameId(this.data.c, Data.CorpsData.corpsBasic?.id);
  }
}

export function CorpsRankRow({ w, item, ...at }: Placed & { w: number; item?: Ref<CorpsBossRankCorpsItem> }) {
  const parts = partsOf(CorpsBossRankCorpsItem);
  const size = { w, h: RANK_ROW.h };
  return (
    <Box {...at} {...size}>
      <CorpsBossRankCorpsItem ref={item} parts={parts} />
      <Button click={[CorpsBossRankCorpsItem, 'onClickItem']} transition="none" />
      <Row {...size} />
      <Row {...size} ref={parts.ownPaper} paint={rowPaint.now} />
      <Place place={parts.place} x={50} y={43} />
      <Banner banner={parts.banner} x={98} y={3} size={76} withLevel />
      <Text name="name" label={parts.nameLab} x={192} y={29} size={28} max={250} strong />
      <Icon icon="friends" x={208} y={63} size={34} />
      <Text label={parts.memberLab} x={230} y={63} size={24} paint={color.muted} strong />
      <RankScore w={w} mark="target" label={parts.scoreLab} />
    </Box>
  );
}
