/** The four slots to the left and right of a hero. */
import { Button, Component, Node, type Ref, refs } from '#engine';
import { At, type Click, RedDot } from '#game/common/widgets';
import { getEquipInfoById } from '#game/data/lookups/heroes';
import type { HeroEquip } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { SlotStatus } from '#game/rules/equipment';
import type { ShownHero } from '../shownHero';
import { Piece, PieceCell } from './PieceCell';

const SIZE = 108;

export const unlockLevelOf = ({ uuid }: HeroEquip) => getEquipInfoById(uuid)?.equipUnlockCondition ?? 0;

/** The index of the last slot that is worn; the first if there is none. */
export const newestSlot = (equip: HeroEquip[]) =>
  Math.max(
    0,
    equip.findLastIndex(({ status }) => status === SlotStatus.Active),
  );

export class EquipSlots extends Component {
  slots: Piece[] = [];
  dots: Node[] = [];

  show({ equip, isOther }: ShownHero) {
    const next = equip.find(({ status }) => status === SlotStatus.Locked);
    this.slots.forEach((piece, i) => {
      const slot = equip.at(i);
      piece.node.active = slot !== undefined;
      if (!slot) return;
      piece.show(slot, slot === next ? () => i18n.t('SC_LB4', { 1: unlockLevelOf(slot) }) : undefined);
      this.dots[i].active = !isOther && slot.dot > 0;
    });
  }
}

export function SlotsBeside({ slots, y, click }: { slots: Ref<EquipSlots>; y: number; click: (pos: string) => Click }) {
  const [pieces, dots] = [refs(Piece, 4), refs(Node, 4)];
  return (
    <At y={y}>
      <EquipSlots ref={slots} slots={pieces} dots={dots} />
      {pieces.map((piece, i) => (
        <PieceCell name={`slot${i + 1}`} piece={piece} x={i < 2 ? 24 : 618} y={(i % 2) * 144} size={SIZE}>
          <Button click={click(`${i + 1}`)} />
          <RedDot ref={dots[i]} x={SIZE - 6} y={6} />
        </PieceCell>
      ))}
    </At>
  );
}
