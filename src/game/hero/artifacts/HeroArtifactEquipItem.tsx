/** One artifact of the list: its values, who wears it, and the button that brings it to the chosen hero. */
import { type Label, type Node, partsOf, type Ref } from '#engine';
import { type CommonHeroItemTemp, type CommonRewardItem, Goods, OwnHeroCell } from '#game/common/cells';
import { artifactInfo } from '#game/common/previews/artifactInfo';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { At, Board, Box, type Candy, CandyButton, type Placed, Row } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { type ArtifactLines, Lines } from './ArtifactLines';

const ITEM = { w: 678, h: 178 };
const LINE = 38;
/** How much lower the button stands below the wearer's head. */
const BUTTON_DROP = 52;

/** An artifact to choose. `num` is its uuid. */
export interface ArtifactChoice extends GoodsEntry {
  onChosen?: () => void;
}

export class HeroArtifactEquipItem extends BaseItem<ArtifactChoice> {
  icon!: CommonRewardItem;
  lines!: ArtifactLines;
  wearer!: CommonHeroItemTemp;
  /** Holds the button. It stands at y = 0, or lower if it has to make room. */
  buttonSpot!: Node;
  button!: Candy;
  caption!: Label;

  onData() {
    const { icon, num, onChosen } = this.data;
    const info = () => artifactInfo(icon, num);
    const wearer = onChosen && info().wearer;
    this.node.name = `artifact${num}`;
    this.icon.data = { icon, num };
    this.lines.node.y = ((this.lines.show(info) - 1) * LINE) / 2;
    this.wearer.node.active = Boolean(wearer);
    if (wearer) this.wearer.data = wearer;
    this.buttonSpot.active = onChosen !== undefined;
    this.buttonSpot.y = wearer ? -BUTTON_DROP : 0;
    this.button.paint = wearer ? 'blue' : 'green';
    i18nUtil.t(this.caption, wearer ? 'HERO_BUFF_490' : 'HERO_BUFF_489');
  }

  onClickBtn() {
    this.data.onChosen?.();
  }
}

/** A row of the list. The row of the worn artifact has no button, and more room for the values. */
export function ArtifactRow({ worn, ...at }: Placed & { worn?: Ref<HeroArtifactEquipItem> }) {
  const parts = partsOf(HeroArtifactEquipItem);
  const width = worn ? 508 : 342;
  return (
    <Box {...at} {...ITEM}>
      <HeroArtifactEquipItem ref={worn} parts={parts} />
      <Row {...ITEM} paint={worn && '#fff0b8'} />
      <Goods item={parts.icon} x={18} y={24} size={122} />
      <Board x={154} y={16} w={width} h={140}>
        <At x={12} y={72}>
          <Lines lines={parts.lines} heights={[0, LINE, LINE * 2]} max={width - 62} />
        </At>
      </Board>
      <OwnHeroCell item={parts.wearer} x={544} y={12} size={84} />
      <At>
        <At ref={parts.buttonSpot}>
          <CandyButton
            name="equip"
            x={508}
            y={52}
            size={[156, 64]}
            label={parts.caption}
            candy={parts.button}
            click={[HeroArtifactEquipItem, 'onClickBtn']}
          />
        </At>
      </At>
    </Box>
  );
}
