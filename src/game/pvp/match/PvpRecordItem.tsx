/** One match in the list of records. */
import { Button, type Label, type Node, partsOf, type Sprite } from '#engine';
import { PlayerHead, type PlayerHeadItem } from '#game/common/cells';
import { isKnownId, isOwnId, type Outcome, OutcomeMark, shortName, showPlayerCard, signed } from '#game/common/players';
import { At, color, Icon, RoundButton, Row, Tag, Text, Title } from '#game/common/widgets';
import { PLAYER_CARD } from '#game/data/playerShapes';
import type { MatchRecord } from '#game/data/records';
import { writeAgo } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';
import { openingLock } from '../requests';

/** The colours of the letters and of their outline, for a rise and a fall. */
const INKS = { climbed: ['#5bffc6', '#063263'], fallen: ['#ff9c9a', '#651a19'] };

export class PvpRecordItem extends BaseItem<MatchRecord> {
  head!: PlayerHeadItem;
  nameLab!: Label;
  powerLab!: Label;
  outcome!: Outcome;
  timeLab!: Label;
  DefineNode!: Node;
  change!: Node;
  RankChangeTip!: Sprite;
  RankCount!: Label;

  override onData() {
    const { e, d, fw, c, a, ra } = this.data;
    this.node.name = `match${this.itemID}`;
    this.head.data = { head: e.h, level: e.tg };
    this.nameLab.string = shortName(e.n);
    this.powerLab.string = formatNum((d ?? []).reduce((sum, { et }) => sum + et.p, 0));
    this.outcome.show({ isWin: Boolean(fw) });
    writeAgo(this.timeLab, c);
    this.DefineNode.active = !a;
    this.change.active = ra !== 0;
    this.RankChangeTip.path = `images/pvp/images/record_tip_${ra > 0 ? 1 : 2}`;
    this.RankCount.string = signed(ra);
    [this.RankCount.color, this.RankCount.outlineColor] = ra > 0 ? INKS.climbed : INKS.fallen;
  }

  onClickItem() {
    playClickSound();
    UIView._ins.showView(ViewType.PvpRecordInfoView, LayerType.uiLayer, this.data);
  }

  onClickHeadItem() {
    const { u = -1, h, n, tg } = this.data.e;
    if (isOwnId(u)) return;
    playClickSound();
    const { t = [], s = [], e = [], p = 0 } = this.data.d?.at(0)?.et ?? {};
    if (!isKnownId(u)) showPlayerCard({ u, h, n, g: tg, t, s, e, p });
    else openingLock(this).postReq(ServerMsg.cave_opponent_detail, `op=${u}`, expecting(PLAYER_CARD, showPlayerCard));
  }
}

export function MatchRow() {
  const parts = partsOf(PvpRecordItem);
  return (
    <Row w={622} h={132}>
      <PvpRecordItem parts={parts} />
      <PlayerHead item={parts.head} x={16} y={12} size={100}>
        <Button click={[PvpRecordItem, 'onClickHeadItem']} />
      </PlayerHead>
      <Text name="name" label={parts.nameLab} x={138} y={36} size={29} max={160} strong />
      <Icon icon="fist" x={154} y={86} size={34} />
      <Text label={parts.powerLab} x={176} y={87} size={25} paint={color.muted} max={96} strong />
      <Tag name="defended" ref={parts.DefineNode} text="HERO_BUFF_288" x={350} y={36} paint={color.blue} max={78} />
      <OutcomeMark outcome={parts.outcome} x={300} y={85} size={30} />
      <At name="change" ref={parts.change} x={442} y={86}>
        <Icon sprite={parts.RankChangeTip} size={36} />
        <Title label={parts.RankCount} x={20} size={28} anchor="start" max={64} />
      </At>
      <Text label={parts.timeLab} x={520} y={36} size={23} anchor="end" paint={color.muted} max={116} />
      <RoundButton name="detail" mark="search" x={534} y={26} size={72} click={[PvpRecordItem, 'onClickItem']} />
    </Row>
  );
}
