/** The banners with the names of the pets' skills. They come for a moment, in front of a mode's own signs. */
import { Component, type Ref, refs } from '#engine';
import { BelowNotch, Top } from '#game/common/widgets';
import { PetBanner, PetBannerPart } from '../pets/PetBanner';

export class Banners extends Component {
  /** The player's side first. */
  pets: PetBanner[] = [];

  showSkill(side: number, petId: number, name: string) {
    this.pets[side].play(petId, name);
  }

  stop() {
    for (const pet of this.pets) pet.stop();
  }
}

export function BannersPart({ banners }: { banners: Ref<Banners> }) {
  const pets = refs(PetBanner, 2);
  return (
    <Top>
      <BelowNotch />
      <PetBannerPart banner={pets[0]} />
      <PetBannerPart banner={pets[1]} isFoe />
      <Banners ref={banners} pets={pets} />
    </Top>
  );
}
