/** Wished goods in their frame, with the hero whose skill an artifact holds. */
import { Component, Mask, type Node, partsOf, type Ref, type Sprite } from '#engine';
import type { DealtEntry } from '#game/common/dealing/DealtCard';
import { getHeadImg } from '#game/common/utils/assetPaths';
import { getRwdBgPath, getRwdPath } from '#game/common/utils/goodsPictures';
import { At, color, Disc, Frame, Icon, type Placed } from '#game/common/widgets';
import { getArtifactDataByUid, getArtifactSkillById } from '#game/data/lookups/artifacts';

export class WishFace extends Component {
  bg!: Sprite;
  spr!: Sprite;
  artifactSkiil!: Node;
  head!: Sprite;

  show({ icon, _uuid }: DealtEntry) {
    this.bg.path = getRwdBgPath(icon);
    this.spr.path = getRwdPath(icon);
    const skillId = icon.includes('special') && _uuid ? getArtifactDataByUid(_uuid)?.randSkill : 0;
    const heroId = skillId ? getArtifactSkillById(skillId)?.heroId : undefined;
    this.artifactSkiil.active = heroId !== undefined;
    if (heroId !== undefined) this.head.path = getHeadImg(heroId);
  }
}

export function FramedWish({ face, size, ...at }: Placed & { face: Ref<WishFace>; size: number }) {
  const own = partsOf(WishFace);
  return (
    <Frame {...at} size={size} sprite={own.bg}>
      <WishFace ref={face} parts={own} />
      <Icon sprite={own.spr} x={62} y={61} size={90} />
      <At name="skill" ref={own.artifactSkiil} x={114} y={11}>
        <Disc r={24} paint={color.ink} />
        <Disc r={20.5} paint={color.yellow} />
        <Disc r={17} paint={color.plum} />
        <At width={34} height={34}>
          <Mask radius={17} />
          <Icon sprite={own.head} y={1} size={42} />
        </At>
      </At>
    </Frame>
  );
}
