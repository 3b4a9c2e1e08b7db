/** A side's pet in its round window, and its energy below. */
import { Component, type Node, partsOf, type Ref, type Sprite, tween } from '#engine';
import { At, Bar, type BarLook, color, Disc, Icon, mix, type Pressable, Tappable } from '#game/common/widgets';
import type { MaskProgress } from '#game/module/MaskProgress';

/** The row of the unlock table that opens the pets. */
export const PET_UNLOCK = 18;
export const PET_SLOT_SIZE = 104;

export class PetSlot extends Component {
  window!: Node;
  picture!: Sprite;
  emptyMark!: Node;
  dark!: Node;
  barNode!: Node;
  bar!: MaskProgress;
  look!: BarLook;

  /** A pet whose window is not shown fights all the same. */
  show(petId: number, { hasWindow }: { hasWindow: boolean }) {
    this.window.active = hasWindow;
    this.picture.node.active = petId > 0;
    this.comeBack();
    if (petId > 0) this.picture.path = `images/pet/fight/petId_${petId}`;
    this.dark.active = this.emptyMark.active = petId <= 0;
  }

  /** The pet leaps out, and its window is empty meanwhile. */
  leap(seconds: number) {
    this.picture.node.stopTweens();
    tween(this.picture.node).set({ opacity: 0 }).delay(seconds).set({ opacity: 255 }).start();
  }

  comeBack() {
    this.picture.node.stopTweens();
    this.picture.node.opacity = 255;
  }

  hideEnergy() {
    this.barNode.active = false;
  }

  /** `energy` is a share of what a cast costs. */
  showEnergy(energy: number) {
    this.barNode.active = true;
    this.bar.Progress = energy;
    this.look.paint = energy >= 1 ? 'yellow' : 'blue';
    this.barNode.stopTweens();
    tween(this.barNode).set({ scale: 1.12 }).to(0.2, { scale: 1 }).start();
  }
}

export function PetSlotPart({ slot, isFoe, click, ...at }: Pressable & { slot: Ref<PetSlot>; isFoe?: boolean }) {
  const own = partsOf(PetSlot);
  const size = PET_SLOT_SIZE;
  const middle = { x: size / 2, y: size / 2 };
  return (
    <At {...at}>
      <Tappable name="window" ref={own.window} w={size} h={size} click={click} active={false}>
        <Icon path={`images/fight/pet-${isFoe ? 'other' : 'mine'}`} {...middle} size={size} />
        <Disc ref={own.dark} {...middle} r={size / 2 - 12} paint={mix(color.plum, color.white, 0.18)} />
        <At {...middle} scaleX={isFoe ? -1 : 1}>
          <Icon name="pet" sprite={own.picture} size={size} />
        </At>
        <At ref={own.emptyMark}>
          {isFoe ? (
            <Icon icon="egg" {...middle} size={56} opacity={80} />
          ) : (
            <Icon name="add" icon="plus" {...middle} size={52} />
          )}
        </At>
      </Tappable>
      <Bar
        name="energy"
        ref={own.barNode}
        bar={own.bar}
        look={own.look}
        x={2}
        y={size - 8}
        w={size - 4}
        h={24}
        active={false}
      />
      <PetSlot ref={slot} parts={own} />
    </At>
  );
}
