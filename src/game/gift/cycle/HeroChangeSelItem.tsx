/** A hero who could be chosen for the star swap. */
import { Button, Node, partsOf, refs } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { HeroHead, type HeroItem, headRecord } from '#game/common/cells';
import { starsOf } from '#game/common/starSwap/swapData';
import { At, Box, CELL, color, Flat, Icon } from '#game/common/widgets';
import type { HeroRow } from '#game/data/tables';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { refuseTap } from '#game/module/effects/motions';

export interface Candidate {
  heroData: HeroRow;
  curSelHeroId: number;
  /** The hero who already stands in the other circle. */
  otherSelHeroId: number;
}

/** Shows a hero's head with only the stars, without the level. */
export function showStarHead(head: HeroItem, heroId: number, star = starsOf(heroId)) {
  const record = headRecord(heroId, { level: 0, star });
  if (record) head.data = record;
  head.levelTag.active = false;
}

class HeroChangeSelItem extends BaseItem<Candidate> {
  head!: HeroItem;
  lock!: Node;
  marks: Node[] = [];

  onData() {
    const { heroData, curSelHeroId, otherSelHeroId } = this.data;
    this.node.name = `hero${heroData.uuid}`;
    showStarHead(this.head, heroData.uuid);
    this.lock.active = heroData.uuid === otherSelHeroId;
    for (const mark of this.marks) mark.active = heroData.uuid === curSelHeroId;
  }

  onClickItem() {
    const { heroData, curSelHeroId } = this.data;
    if (this.lock.active) return refuseTap(this.node);
    playClickSound();
    EventCenter.dispatchEvent(EventConst.MARKET_NORMAL_CHANGE_HERO, heroData.uuid === curSelHeroId ? 0 : heroData.uuid);
  }
}

export function CandidateCell() {
  const parts = partsOf(HeroChangeSelItem);
  const marks = refs(Node, 2);
  return (
    <Box w={CELL} h={CELL}>
      <HeroChangeSelItem parts={parts} marks={marks} />
      <Button click={[HeroChangeSelItem, 'onClickItem']} />
      <Flat ref={marks[0]} x={-8} y={-8} w={CELL + 16} h={CELL + 16} radius={28} paint={color.yellow} line={5} />
      <HeroHead item={parts.head} />
      <At ref={parts.lock}>
        <Flat x={4} y={4} w={CELL - 8} h={CELL - 8} radius={19} paint={color.night} alpha={0.5} />
        <Icon icon="lock" x={62} y={58} size={62} />
      </At>
      <Icon ref={marks[1]} icon="check" x={62} y={58} size={74} />
    </Box>
  );
}
