/** The tall card of a hero in a fight: in the list to choose from, under the field, and in the statistics. */
import { Label, Node, partsOf, type Ref, ref, refs, Sprite } from '#engine';
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { FightHero } from '#game/data/records';
import { At, Box, CELL, Icon, Picture, type Placed, StarRow, Stars, Title } from '../widgets';
import { HeroBadges } from './HeroBadges';
import { LevelNumber } from './HeroHead';
import { HeroItem } from './HeroItem';

export const FIGHTER_CARD = { w: 126, h: 146 };
/** The room that the card's pictures have around it, for crown and studs. */
const ROOM = 20;

export class FighterItem extends HeroItem {
  show({ uuid, star, equip }: Pick<FightHero, 'uuid' | 'star' | 'equip'>, level = Data.TeamData.level) {
    const { quality = 1, heroType = 1, campsite = 1 } = getHeroInfoById(uuid) ?? {};
    this.data = { uuid, star, equip, level, quality, heroType, campsite };
  }

  override onData() {
    super.onData();
    this.cardBgNode.path = `images/fight/card-${this.data.quality}`;
    this.frameTop.path = `images/fight/cardTop-${this.data.quality}`;
  }
}

export interface FighterCardProps extends Placed {
  item: Ref<FighterItem>;
  /** The level as letters on the picture, or only its number on a plate. */
  level?: 'letters' | 'plate';
}

export function FighterCard({ item, level = 'letters', children, ...at }: FighterCardProps) {
  const { w, h } = FIGHTER_CARD;
  const parts = partsOf(FighterItem);
  const signs = { equipNode: refs(Sprite, 4), levelTag: ref(Node), lvLab: ref(Label), starNode: ref(StarRow) };
  const tag = { name: 'level', ref: signs.levelTag, label: signs.lvLab };
  const layer = { x: -ROOM, y: -ROOM, w: w + ROOM * 2, h: h + ROOM * 2 };
  return (
    <Box name="card" {...at} w={w} h={h}>
      <Picture {...layer} sprite={parts.cardBgNode} />
      <Icon name="face" sprite={parts.cardNode} x={w / 2} y={63} size={CELL} scale={1.02} />
      <Picture {...layer} sprite={parts.frameTop} />
      {signs.equipNode.map((mark, i) => (
        <Icon sprite={mark} x={13} y={48 + i * 17} size={20} />
      ))}
      {level === 'letters' && <Title {...tag} x={8} y={17} size={22} anchor="start" edge={0.28} />}
      <Stars row={signs.starNode} x={w / 2} y={h - 21} size={22} />
      <At x={6} y={-5}>
        <HeroBadges camp={parts.campBgNode} quality={parts.qualityBgNode} role={parts.occuNode} />
      </At>
      {level === 'plate' && <LevelNumber {...tag} size={23} />}
      <FighterItem ref={item} levelKey={level === 'letters' ? 'COMMON_LV' : 'COMMON_NULL'} {...signs} parts={parts} />
      {children}
    </Box>
  );
}
