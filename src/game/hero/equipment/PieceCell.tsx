/** A piece of equipment in its frame, or its empty slot. */

import { Component, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { getEquipSpr, getHeadBg } from '#game/common/utils/assetPaths';
import { At, Box, CELL, Frame, Icon, iconPath, LevelTag, type Placed } from '#game/common/widgets';
import type { HeroEquip } from '#game/data/records';
import { write } from '#game/i18n/i18nUtil';
import { SlotStatus } from '#game/rules/equipment';

/** The look of a piece by its level: 0 below +10, 1 from +10, 2 from +20. */
export const tierOf = (level: number) => Math.min(Math.floor(level / 10), 2);
export const qualityOfPiece = (level: number) => 3 + tierOf(level);

export class Piece extends Component {
  worn!: Node;
  frame!: Sprite;
  icon!: Sprite;
  vacant!: Node;
  sign!: Sprite;
  tag!: Node;
  tagLab!: Label;

  /** Shows a piece with its `tag` or, without one, with its level from +1 on. */
  show({ uuid, level, status }: Pick<HeroEquip, 'uuid' | 'level' | 'status'>, tag?: () => string) {
    const isWorn = status >= SlotStatus.Active;
    this.worn.active = isWorn;
    this.vacant.active = !isWorn;
    this.frame.path = getHeadBg(qualityOfPiece(level));
    this.icon.path = isWorn ? getEquipSpr(uuid) : '';
    this.sign.path = iconPath(status === SlotStatus.Locked ? 'lock' : 'plus');
    write(this.tagLab, tag ?? (() => (isWorn && level > 0 ? `+${level}` : '')));
    this.tag.active = this.tagLab.string !== '';
  }
}

export function PieceCell({ piece, size, children, ...at }: Placed & { piece: Ref<Piece>; size: number }) {
  const own = partsOf(Piece);
  const tagSize = Math.min(size * 0.22, 36);
  return (
    <Box {...at} w={size} h={size}>
      <Piece ref={piece} parts={own} />
      <At ref={own.worn}>
        <Frame size={size} sprite={own.frame}>
          <Icon sprite={own.icon} x={CELL / 2} y={CELL * 0.47} size={CELL * 0.7} />
        </Frame>
      </At>
      <At ref={own.vacant}>
        <Frame size={size} q={0}>
          <Icon sprite={own.sign} x={CELL / 2} y={CELL * 0.48} size={66} />
        </Frame>
      </At>
      <LevelTag
        name="plus"
        ref={own.tag}
        label={own.tagLab}
        x={size / 2}
        y={size - 5 - tagSize * 0.65}
        size={tagSize}
        anchor="middle"
      />
      {children}
    </Box>
  );
}
