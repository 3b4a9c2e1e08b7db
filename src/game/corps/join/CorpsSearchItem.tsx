/** A guild in the list of the join page. */
import { Button, type Label, partsOf } from '#engine';
import { getCorpsJoinLimits } from '#game/common/utils/wordedLookups';
import { type Candy, CandyButton, color, Icon, Row, Text } from '#game/common/widgets';
import { CorpStatus, JoinType } from '#game/data/Const';
import type { CorpsEntry } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { Banner, type CorpsBanner } from '../Banner';
import { joinCorps, mayJoin, searchCorps } from '../corpsActions';

const STATUS_TEXTS: Record<number, string | undefined> = {
  [CorpStatus.CanJoin]: 'LEGION_5',
  [CorpStatus.CanApply]: 'LEGION_6',
  [CorpStatus.Applied]: 'LEGION_7',
  [CorpStatus.Cannot]: 'LEGION_8',
};

export class CorpsSearchItem extends BaseItem<CorpsEntry> {
  banner!: CorpsBanner;
  nameLab!: Label;
  memberLab!: Label;
  limitLab!: Label;
  joinButton!: Candy;
  joinLab!: Label;

  readonly #joining = new RequestLock();
  readonly #opening = new RequestLock({ opensPage: true, asker: this });

  static getBtnStatusLab(status: CorpStatus) {
    const key = STATUS_TEXTS[status];
    return key ? i18n.t(key) : '';
  }

  static paintOf(entry: CorpsEntry) {
    if (!mayJoin(entry)) return 'grey';
    return entry.status === CorpStatus.CanApply ? 'blue' : 'green';
  }

  override onData() {
    const { corpsBasic, status, verify } = this.data;
    this.node.name = `corps${corpsBasic.id}`;
    this.banner.show(corpsBasic);
    this.nameLab.string = corpsBasic.name;
    this.memberLab.string = `${corpsBasic.members}/${corpsBasic.membersLimit}`;
    i18nUtil.t(this.limitLab, 'LEGION_4', { 1: () => getCorpsJoinLimits(corpsBasic.level) });
    this.limitLab.node.active = status !== CorpStatus.Cannot || verify !== JoinType.Cannot;
    write(this.joinLab, () => CorpsSearchItem.getBtnStatusLab(status));
    this.joinButton.paint = CorpsSearchItem.paintOf(this.data);
  }

  onClickBtnJoin() {
    joinCorps(this.#joining, this.data);
  }

  onClickItem() {
    playClickSound();
    searchCorps(this.#opening, this.data.corpsBasic.id, ([entry]) => {
      if (entry) UIView._ins.showView(ViewType.CorpsInfoView, LayerType.uiLayer, entry);
    });
  }
}

export function SearchRow() {
  const item = partsOf(CorpsSearchItem);
  return (
    <Row w={702} h={122}>
      <CorpsSearchItem parts={item} />
      <Button click={[CorpsSearchItem, 'onClickItem']} transition="none" />
      <Banner banner={item.banner} x={18} y={8} size={90} withLevel />
      <Text name="name" label={item.nameLab} x={128} y={38} size={29} max={330} strong />
      <Icon icon="friends" x={146} y={80} size={40} />
      <Text label={item.memberLab} x={172} y={80} size={25} paint={color.muted} strong />
      <Text label={item.limitLab} x={274} y={80} size={24} paint={color.muted} max={196} />
      <CandyButton
        name="join"
        candy={item.joinButton}
        label={item.joinLab}
        x={482}
        y={20}
        size={[200, 78]}
        click={[CorpsSearchItem, 'onClickBtnJoin']}
      />
    </Row>
  );
}
