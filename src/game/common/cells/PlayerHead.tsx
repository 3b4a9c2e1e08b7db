/** Head and level of a player. */
import { type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { BaseItem } from '#game/module/BaseItem';
import { RoundHead } from '../menu/RoundHead';
import { showPortrait } from '../utils/portrait';
import { Box, LevelTag, type Placed } from '../widgets';

export interface PlayerFace {
  /** A hero's id, or the address of a picture. */
  head: number | string;
  level?: number;
}

export class PlayerHeadItem extends BaseItem<PlayerFace> {
  face!: Sprite;
  levelTag!: Node;
  level!: Label;

  onData() {
    const { head, level } = this.data;
    showPortrait(this.face, head);
    this.levelTag.active = level !== undefined;
    this.level.string = String(level ?? '');
  }
}

export function PlayerHead({
  size = 84,
  item,
  children,
  ...at
}: Placed & { size?: number; item: Ref<PlayerHeadItem> }) {
  const parts = partsOf(PlayerHeadItem);
  const letters = Math.min(30, Math.max(20, size * 0.25));
  return (
    <Box name="playerHead" {...at} w={size} h={size}>
      <PlayerHeadItem ref={item} parts={parts} />
      <RoundHead sprite={parts.face} x={size / 2} y={size / 2} size={size} />
      <LevelTag
        ref={parts.levelTag}
        label={parts.level}
        x={size * 0.86}
        y={size - letters * 1.3}
        size={letters}
        anchor="middle"
        active={false}
      />
      {children}
    </Box>
  );
}
