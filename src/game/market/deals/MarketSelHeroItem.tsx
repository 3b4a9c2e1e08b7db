/** A hero who can be chosen for the specials; the chosen one stands in a golden frame. */
import { Button, type Node, partsOf } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { HeroHead, type HeroItem } from '#game/common/cells';
import { Box, color, Flat } from '#game/common/widgets';
import { getHeroInitCfgByQuality } from '#game/data/lookups/heroes';
import type { HeroRow } from '#game/data/tables';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';

export interface HeroOption {
  heroData: HeroRow;
  curSelHeroId?: number;
}

const SIZE = 124;

export const initialStars = ({ quality }: HeroRow) => getHeroInitCfgByQuality(quality)?.star ?? 0;

export class MarketSelHeroItem extends BaseItem<HeroOption> {
  head!: HeroItem;
  frame!: Node;

  onData() {
    const { heroData, curSelHeroId } = this.data;
    this.node.name = `option${heroData.uuid}`;
    this.head.data = { ...heroData, level: 1, star: initialStars(heroData) };
    this.head.levelTag.active = false;
    this.frame.active = heroData.uuid === curSelHeroId;
  }

  onClickItem() {
    const { heroData, curSelHeroId } = this.data;
    if (heroData.uuid === curSelHeroId) return;
    playClickSound();
    EventCenter.dispatchEvent(EventConst.MARKET_NORMAL_CHANGE_HERO, heroData.uuid);
  }
}

export function OptionCard() {
  const parts = partsOf(MarketSelHeroItem);
  return (
    <Box w={SIZE} h={SIZE}>
      <MarketSelHeroItem parts={parts} />
      <Button click={[MarketSelHeroItem, 'onClickItem']} />
      <Flat
        name="chosen"
        ref={parts.frame}
        x={-11}
        y={-11}
        w={SIZE + 22}
        h={SIZE + 24}
        radius={30}
        paint={color.yellow}
        line={5}
      />
      <HeroHead item={parts.head} size={SIZE} />
    </Box>
  );
}
