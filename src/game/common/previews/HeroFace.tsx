/** A hero's face in its frame, without any signs. */
import { Component, partsOf, type Ref, type Sprite } from '#engine';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { getHeadBg, getHeadImg } from '../utils/assetPaths';
import { At, CELL, Frame, FrameLayer, frameTopPath, Icon, type Placed } from '../widgets';

export class HeroFace extends Component {
  frame!: Sprite;
  head!: Sprite;
  frameTop!: Sprite;

  show(heroId: number) {
    const quality = getHeroInfoById(heroId)?.quality ?? 1;
    this.frame.path = getHeadBg(quality);
    this.head.path = getHeadImg(heroId);
    this.frameTop.path = frameTopPath(quality);
  }
}

export function FramedFace({ face, size, ...at }: Placed & { face: Ref<HeroFace>; size: number }) {
  const own = partsOf(HeroFace);
  return (
    <At {...at}>
      <HeroFace ref={face} parts={own} />
      <Frame size={size} sprite={own.frame}>
        <Icon sprite={own.head} x={CELL / 2} y={CELL / 2} size={CELL} />
        <FrameLayer sprite={own.frameTop} />
      </Frame>
    </At>
  );
}
