/** A pet casts: it leaps in from its side of the page, the name of its skill behind it. The fight does not wait. */
import { Component, easing, type Label, type Node, partsOf, type Ref, Skeleton, tween } from '#engine';
import { Resource } from '#game/base/Resource';
import { PET_TIMINGS } from '#game/battle/rules/unit/figureTimings';
import { getpetSpine } from '#game/common/utils/assetPaths';
import { At, Picture, Title } from '#game/common/widgets';
import { getPetInfoById } from '#game/data/lookups/pets';
import { i18nUtil } from '#game/i18n/i18nUtil';

/** The banners of both sides fit side by side, above the fighters' heads. */
const BAND = { y: 250, w: 560, h: 116, hidden: 560, scale: 0.62 };
const SECONDS = { in: 0.18, out: 0.2 };
/** The seconds for which the pet is away from its window: from its leap until the banner leaves. */
export const OUT_OF_WINDOW_SECONDS = PET_TIMINGS.show - SECONDS.out;
/** The pets above this rank are drawn large already. */
const LARGE_RANK = 4;
const SCALE = { usual: 1.8, large: 1.5 };

export class PetBanner extends Component {
  /** 1 if the pet comes from the left, -1 from the right. */
  direction = 1;
  band!: Node;
  figure!: Skeleton;
  skillName!: Label;

  static preload(petId: number) {
    const row = petId > 0 && getPetInfoById(petId);
    if (row) Resource.preloadSkelonData(getpetSpine(row.petCartoon));
  }

  play(petId: number, talentName: string) {
    const row = getPetInfoById(petId);
    if (!row) return;
    const away = -this.direction * BAND.hidden;
    this.stop();
    this.band.active = true;
    i18nUtil.t(this.skillName, talentName);
    this.figure.node.scale = row.petRank > LARGE_RANK ? SCALE.large : SCALE.usual;
    this.figure.path = getpetSpine(row.petCartoon);
    this.figure.play('atk', { next: 'idle' });
    tween(this.band)
      .set({ x: away })
      .to(SECONDS.in, { x: 0 }, easing.cubicOut)
      .delay(OUT_OF_WINDOW_SECONDS - SECONDS.in)
      .to(SECONDS.out, { x: away })
      .call(() => this.stop())
      .start();
  }

  stop() {
    this.band.stopTweens();
    this.band.active = false;
  }
}

export function PetBannerPart({ banner, isFoe }: { banner: Ref<PetBanner>; isFoe?: boolean }) {
  const own = partsOf(PetBanner);
  const direction = isFoe ? -1 : 1;
  return (
    <At x={isFoe ? 750 : 0} y={BAND.y} scale={BAND.scale}>
      <At name={isFoe ? 'petSkillOther' : 'petSkillMine'} ref={own.band} active={false}>
        <At scaleX={direction}>
          <Picture path={`images/fight/band-${isFoe ? 'other' : 'mine'}`} x={-40} y={-3} w={BAND.w} h={BAND.h} />
          <At x={112} y={96} scale={0.84}>
            <node>
              <Skeleton ref={own.figure} />
            </node>
          </At>
        </At>
        <Title label={own.skillName} x={332 * direction} y={45} size={44} max={226} />
      </At>
      <PetBanner ref={banner} parts={own} direction={direction} />
    </At>
  );
}
