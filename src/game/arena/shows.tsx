/** The celebrations of a promotion and of a new season: light, confetti, a ribbon, and heroes who cheer. */
import { Component, easing, tween } from '#engine';
import { At, Burst, Confetti, Figure, Ribbon, Sparks } from '#game/common/widgets';

export const PROMOTION = { x: 375, y: 470, size: 420 };
const FIRST_BADGE_NAME = 298;

type Fan = [who: string, x: number, feet: number, scale: number];

/** The cheering heroes. Those in the right half look to the left. */
const Fans = ({ of }: { of: Fan[] }) => (
  <At>
    {of.map(([who, x, y, scale]) => (
      <Figure who={who} x={x} y={y} scale={scale} animation="start" flip={x > 375} shadow={62} />
    ))}
  </At>
);

class FadeInLate extends Component {
  override onLoad() {
    this.node.opacity = 0;
    tween(this.node).delay(1).to(1, { opacity: 255 }, easing.quintOut).start();
  }
}

/** The colour of the light: the higher the badge, the warmer. */
const glareOf = (badge: number) => (badge < 5 ? '#3d8fe0' : badge < 8 ? '#7a4fd0' : badge < 10 ? '#e07a2c' : '#b93352');

export const PromotionShow = ({ badge }: { badge: number }) => (
  <At>
    <Burst paint={glareOf(badge)} y={PROMOTION.y} />
    <Confetti y={-190} h={990} />
    <Sparks
      places={[
        [130, 300, 26],
        [620, 270, 32],
        [650, 590, 20],
        [110, 600, 18],
      ]}
    />
    <Ribbon
      name="badgeName"
      x={95}
      y={690}
      w={560}
      h={118}
      paint="yellow"
      size={66}
      text={`HERO_BUFF_${FIRST_BADGE_NAME + badge - 1}`}
    >
      <FadeInLate />
    </Ribbon>
    <Fans
      of={[
        ['boo', 128, 1136, 0.66],
        ['stump', 622, 1136, 0.66],
        ['boom', 272, 1176, 0.74],
        ['ribbit', 478, 1176, 0.74],
      ]}
    />
  </At>
);

export const SeasonShow = () => (
  <At>
    <Burst paint="#e0533f" y={560} />
    <Confetti y={-190} h={1090} />
    <Fans
      of={[
        ['twig', 120, 714, 0.92],
        ['hex', 628, 714, 0.92],
        ['marina', 264, 740, 1],
        ['cluck', 470, 740, 1.04],
      ]}
    />
    <Ribbon name="newSeason" x={25} y={732} w={700} h={156} paint="yellow" size={84} text="DHYH_1" />
  </At>
);
