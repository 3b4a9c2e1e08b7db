/** Names that come for a moment: a boss's at his entrance, and a pet's skill. They hang before a mode's own signs. */
import { Component, type Ref, ref, refs } from '#engine';
import { BelowNotch, Top } from '#game/common/widgets';
import type { HeroRow } from '#game/data/tables';
import { PetBanner, PetBannerPart } from '../pets/PetBanner';
import { BossBanner, BossBannerPart } from './BossBanner';

export class Banners extends Component {
  boss!: BossBanner;
  /** The player's side first. */
  pets: PetBanner[] = [];

  showBoss(boss: HeroRow) {
    this.boss.play(boss);
  }

  showSkill(side: number, petId: number, name: string) {
    this.pets[side].play(petId, name);
    this.boss.makeWay();
  }

  stop() {
    for (const banner of [this.boss, ...this.pets]) banner.stop();
  }
}

export function BannersPart({ banners }: { banners: Ref<Banners> }) {
  const [boss, pets] = [ref(BossBanner), refs(PetBanner, 2)];
  return (
    <Top>
      <BelowNotch />
      <BossBannerPart banner={boss} />
      <PetBannerPart banner={pets[0]} />
      <PetBannerPart banner={pets[1]} isFoe />
      <Banners ref={banners} {...{ boss, pets }} />
    </Top>
  );
}
