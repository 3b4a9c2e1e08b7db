/** What the page of one privilege level looks like. */
import { Label, Layout, partsOf, type Ref, ref } from '#engine';
import { GoodsCell } from '#game/common/cells';
import {
  At,
  Box,
  CandyButton,
  Cells,
  color,
  Icon,
  Paper,
  Scroll,
  Stamp,
  Text,
  Title,
  Well,
} from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import type { BonusLine } from './bonusLines';
import { MarketPrivilegePageItem } from './MarketPrivilegePageItem';

const SHEET = { x: 44, y: 470, w: 662, h: 824 };
/** The size of a line; nine fit on the sheet. */
const LINE = { w: 580, h: 40 };

class MarketPrivilegeDesItem extends BaseItem<BonusLine> {
  des!: Label;

  onData() {
    i18nUtil.t(this.des, this.data.key, this.data.values);
  }
}

export function LevelPage({ page }: { page: Ref<MarketPrivilegePageItem> }) {
  const parts = partsOf(MarketPrivilegePageItem);
  const des = ref(Label);
  const middle = SHEET.w / 2;
  const line = (
    <Box name="bonus" {...LINE}>
      <MarketPrivilegeDesItem des={des} />
      <Icon icon="star" x={20} y={LINE.h / 2} size={28} />
      <Text label={des} x={46} y={LINE.h / 2} max={LINE.w - 60} rich />
    </Box>
  );
  line.x = LINE.w / 2;
  return (
    <At name="level">
      <MarketPrivilegePageItem ref={page} parts={parts} />
      <At active={false}>{line}</At>
      <Paper {...SHEET}>
        <Title
          name="title"
          label={parts.title}
          x={middle}
          y={58}
          size={36}
          paint={color.ink}
          edge={0}
          drop={0}
          max={580}
        />
        <Scroll scroll={parts.scroll} x={50} y={92} w={LINE.w} h={362}>
          <Layout type="column" />
          <BaseContent ref={parts.lines} item={line} />
        </Scroll>
        <Text label={parts.giftTitle} x={middle} y={482} size={27} anchor="middle" max={590} strong />
        <Well x={34} y={514} w={SHEET.w - 68} h={142} />
        <Cells cells={parts.gift} item={<GoodsCell size={104} />} x={middle} y={585} gap={12} max={SHEET.w - 92} />
        <CandyButton
          name="claim"
          candy={parts.claim}
          x={middle - 170}
          y={676}
          size={[340, 108]}
          text="COMMON_GET_RWD"
          click={[MarketPrivilegePageItem, 'onClickBtnGot']}
        />
        <Stamp name="claimed" ref={parts.stamp} text="PIC_4" x={middle} y={726} size={42} />
      </Paper>
    </At>
  );
}
