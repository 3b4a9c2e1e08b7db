/** The battle pass of this season, with its levels. */
import { Component, type Label, type Node, partsOf, type Ref } from '#engine';
import { LevelStar } from '#game/common/events';
import { lostHeight } from '#game/common/utils/nodes';
import {
  AboveHomeBar,
  At,
  Bar,
  Bottom,
  CandyButton,
  color,
  DoneMark,
  Figure,
  HStack,
  LowerPaper,
  Note,
  Page,
  Text,
  TimeLeft,
  Title,
} from '#game/common/widgets';
import { Data } from '#game/data/Data';
import type { PassLevel } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { autoFormatTime } from '#game/i18n/timeFormat';
import type { BaseList } from '#game/module/BaseList';
import type { MaskProgress } from '#game/module/MaskProgress';
import type { MarketPage } from '../MarketPage';
import { PAPER_TOP, SheetList } from '../MarketSheet';
import { LevelLine, LINE } from './MarketBpItem';
import { offerPass, ownsPass } from './paidTrack';

export class PassPage extends Component implements MarketPage {
  season!: Label;
  time!: Label;
  level!: Label;
  bar!: MaskProgress;
  score!: Label;
  buyButton!: Node;
  ownedMark!: Node;
  list!: BaseList<PassLevel>;

  /** Opens the page, scrolled to the player's level. The level before it is still visible at the top. */
  open() {
    const { items, nextGrade } = Data.PlayerData.battlePass;
    this.updateBp();
    this.list.setDataProvider(items);
    this.list.scrollToIndex(nextGrade - 2);
  }

  refresh() {
    this.updateBp();
    this.list.refreshItems(Data.PlayerData.battlePass.items);
  }

  showTime() {
    i18nUtil.t(this.time, 'COMMON_NULL', { 1: () => autoFormatTime(Data.PlayerData.battlePass.remainTime) });
  }

  onClickBpBuy() {
    offerPass();
  }

  private updateBp() {
    const { seasonGrade, nextGrade, remainScore, fullScore } = Data.PlayerData.battlePass;
    this.showTime();
    this.season.string = String(seasonGrade);
    this.level.string = String(nextGrade);
    this.bar.Progress = fullScore ? remainScore / fullScore : 1;
    if (fullScore) i18nUtil.t(this.score, 'COMMON_NULL', { 1: `${remainScore}/${fullScore}` });
    else i18nUtil.t(this.score, 'COMMON_LV_MAX');
    this.buyButton.active = !ownsPass();
    this.ownedMark.active = ownsPass();
  }
}

export function PassSheet({ page }: { page: Ref<PassPage> }) {
  const own = partsOf(PassPage);
  const columnHead = { y: PAPER_TOP + 54, size: 24, anchor: 'middle', strong: true } as const;
  return (
    <Page name="bpNode" active={false}>
      <PassPage ref={page} parts={own} />
      <Bottom>
        <AboveHomeBar />
        <Figure who="cluck" x={626} y={520} scale={0.86} />
        <At y={lostHeight(46)}>
          <HStack x={32} y={196} gap={14} anchor="start">
            <Title text="PIC_25" art="images/lettered/PIC_25" size={50} />
            <Title name="season" label={own.season} y={-2} size={70} paint={color.yellow} />
          </HStack>
          <TimeLeft text="SHOP_FUFEI29" time={own.time} x={28} y={242} />
        </At>
        <At y={lostHeight(20)}>
          <LevelStar name="grade" label={own.level} x={78} y={350} size={112} />
          <Bar name="score" x={136} y={330} w={360} h={38} paint="yellow" bar={own.bar} label={own.score} />
          <Note text="SHOP_FUFEI31" x={282} y={440} size={21} max={490} />
        </At>
        <LowerPaper name="sheet" y={PAPER_TOP} />
        <Text {...columnHead} text="COMMON_HERO_GRADE_1" x={164} max={130} paint={color.muted} />
        <Text {...columnHead} text="SHOP_FUFEI32" x={348} max={220} paint="#6a3bb5" />
        <DoneMark name="owned" ref={own.ownedMark} text="SHOP_FUFEI27" x={598} y={PAPER_TOP + 54} />
        <CandyButton
          name="buyPass"
          ref={own.buyButton}
          x={466}
          y={PAPER_TOP + 16}
          size={[264, 74]}
          text="SHOP_FUFEI28"
          click={[PassPage, 'onClickBpBuy']}
          main
        />
        <SheetList list={own.list} item={<LevelLine />} x={14} y={PAPER_TOP + 102} w={LINE.w} />
      </Bottom>
    </Page>
  );
}
