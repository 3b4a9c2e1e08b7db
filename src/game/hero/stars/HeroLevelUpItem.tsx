/** One hero of the batch evolution: the star that its shards are enough for, and whether it takes part. */
import { Button, type Label, type Node, partsOf, refs } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { HeroHead, HeroItem } from '#game/common/cells';
import { FramedFace, type HeroFace } from '#game/common/previews/HeroFace';
import { ArrowRight } from '#game/common/triumph/ChangeRow';
import { Bar, Box, Checkbox, type Choice, Row } from '#game/common/widgets';
import type { Hero } from '#game/data/records';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import type { StarClimb } from '#game/rules/starClimb';
import { showHead } from './StarComparison';

export interface BatchEntry {
  hero: Hero;
  climb: StarClimb;
  isTicked: boolean;
}

class HeroLevelUpItem extends BaseItem<BatchEntry> {
  heads: HeroItem[] = [];
  face!: HeroFace;
  shards!: Label;
  tick!: Choice;
  unticked!: Node;

  onData() {
    const { hero, climb, isTicked } = this.data;
    this.node.name = `hero${hero.uuid}`;
    showHead(this.heads[0], hero.uuid, hero.star);
    showHead(this.heads[1], hero.uuid, climb.star);
    this.face.show(hero.uuid);
    this.shards.string = `${hero.card}/${climb.cards}`;
    this.tick.chosen = isTicked;
    this.unticked.active = !isTicked;
  }

  onClickToggle() {
    playClickSound();
    EventCenter.dispatchEvent(EventConst.HERO_LEVEL_UP_VIEW_CHECK_HERO, this.itemID);
  }
}

/** The whole row takes the tap. */
export function BatchRow({ w }: { w: number }) {
  const parts = partsOf(HeroLevelUpItem);
  const heads = refs(HeroItem, 2);
  return (
    <Box w={w} h={142}>
      <HeroLevelUpItem parts={parts} heads={heads} />
      <Button click={[HeroLevelUpItem, 'onClickToggle']} pressedScale={0.98} />
      <Row w={w} h={142} />
      <Row ref={parts.unticked} w={w} h={142} paint="#eee0d6" />
      <HeroHead item={heads[0]} x={20} y={16} size={104} />
      <ArrowRight x={154} y={66} size={44} />
      <HeroHead item={heads[1]} x={184} y={16} size={104} />
      <Bar name="shards" label={parts.shards} x={340} y={50} w={190} h={36} share={1} paint="yellow" />
      <FramedFace face={parts.face} x={308} y={39} size={58} />
      <Checkbox choice={parts.tick} x={550} y={42} />
    </Box>
  );
}
