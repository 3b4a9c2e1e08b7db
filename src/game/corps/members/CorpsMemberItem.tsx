/** One member of a guild: post, medals and last visit. */
import { Button, type Label, type Node, partsOf, type Sprite } from '#engine';
import { isOwnId } from '#game/common/players';
import { Box, color, HStack, Icon, Row, rowPaint, Text } from '#game/common/widgets';
import { writeAgo } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { playAppear } from '#game/module/list/appear';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { MemberCard } from '../CorpsPlayerInfoView';
import { Facts, PLAYER_ROW_HEIGHT, type PlayerFacts } from './PlayerFacts';
import { postBadgeOf } from './posts';

const SIZE = { w: 586, h: PLAYER_ROW_HEIGHT };

export class CorpsMemberItem extends BaseItem<MemberCard> {
  facts!: PlayerFacts;
  ownPaper!: Node;
  badge!: Sprite;
  medalLab!: Label;
  timeLab!: Label;

  override onData() {
    const { u, post, metal, updateAt } = this.data;
    this.node.name = `member${u}`;
    this.facts.show(this.data);
    this.ownPaper.active = isOwnId(u);
    this.badge.path = postBadgeOf(post);
    this.medalLab.string = String(metal);
    writeAgo(this.timeLab, updateAt);
    playAppear(this);
  }

  onClickItem() {
    if (isOwnId(this.data.u)) return;
    playClickSound();
    UIView._ins.showView(ViewType.CorpsPlayerInfoView, LayerType.uiLayer, this.data);
  }
}

export function MemberRow() {
  const item = partsOf(CorpsMemberItem);
  return (
    <Box {...SIZE}>
      <CorpsMemberItem parts={item} />
      <Button click={[CorpsMemberItem, 'onClickItem']} transition="none" />
      <Row {...SIZE} />
      <Row {...SIZE} ref={item.ownPaper} paint={rowPaint.now} />
      <Facts facts={item.facts} />
      <Icon sprite={item.badge} x={90} y={22} size={52} turn={14} />
      <HStack x={SIZE.w - 20} y={34} gap={4} anchor="end">
        <Icon icon="medal" size={34} />
        <Text label={item.medalLab} size={25} strong />
      </HStack>
      <Text label={item.timeLab} x={SIZE.w - 20} y={70} size={22} anchor="end" paint={color.muted} />
    </Box>
  );
}
