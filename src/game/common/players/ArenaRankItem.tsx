/** A player's line in the rankings of the arena, the guild boss and the mining. A tap opens the player's card. */
import { Button, type Label, partsOf, type Ref } from '#engine';
import { getCorpsMemberInfo } from '#game/data/lookups/corps';
import type { RankedPlayer } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { playAppear } from '#game/module/list/appear';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { type RankLine, RankRow, RankScore } from '../cells';
import type { Placed } from '../widgets';
import { isOwnId, shortName, showPlayerCard } from './playerActions';

export interface RankRowData extends RankedPlayer {
  /** Set if the score is a number of floors. */
  _isDEgg?: boolean;
  /** "corps": a tap on a member of the player's own guild opens the guild's card. */
  _type?: string;
}

export class ArenaRankItem extends BaseItem<RankRowData> {
  line!: RankLine;
  scoreLab!: Label;
  underName: 'power' | 'server' = 'power';

  override onData() {
    const { rank, u, h, n, g, p, score, zone, _isDEgg } = this.data;
    const detail = this.underName === 'power' ? { power: p } : { server: zone };
    this.node.name = `rank${rank}`;
    this.line.show({ rank, head: h, level: g, name: shortName(n), isOwn: isOwnId(u), ...detail });
    write(this.scoreLab, () => formatNum(score) + (_isDEgg ? ` ${i18n.t('mining_22')}` : ''));
    playAppear(this);
  }

  onClickItem() {
    const { u, _type } = this.data;
    if (isOwnId(u)) return;
    playClickSound();
    const member = _type === 'corps' && getCorpsMemberInfo(u);
    if (member) UIView._ins.showView(ViewType.CorpsPlayerInfoView, LayerType.uiLayer, member);
    else showPlayerCard(this.data);
  }
}

interface PlayerRankRowProps extends Placed, Partial<Pick<ArenaRankItem, 'underName'>> {
  w?: number;
  /** The icon beside the score. */
  mark?: string;
  scoreRoom?: number;
  item?: Ref<ArenaRankItem>;
}

/** A player in a ranking: the cell of a list, or a single line, which is filled through `item`. */
export function PlayerRankRow({
  w = 690,
  mark = 'trophy',
  scoreRoom,
  underName = 'power',
  item,
  ...at
}: PlayerRankRowProps) {
  const parts = partsOf(ArenaRankItem);
  return (
    <RankRow {...at} w={w} line={parts.line}>
      <ArenaRankItem ref={item} parts={parts} underName={underName} />
      <Button click={[ArenaRankItem, 'onClickItem']} />
      <RankScore w={w} mark={mark} room={scoreRoom} label={parts.scoreLab} />
    </RankRow>
  );
}
