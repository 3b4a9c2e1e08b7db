/** A hero's face in its frame, without any signs. */
import { Component, type Ref, refs, Sprite } from '#engine';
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
  const [frame, head, frameTop] = refs(Sprite, 3);
  return (
    <At {...at}>
      <HeroFace ref={face} {...{ frame, head, frameTop }} />
      <Frame size={size} sprite={frame}>
        <Icon sprite={head} x={CELL / 2} y={CELL / 2} size={CELL} />
        <FrameLayer sprite={frameTop} />
      </Frame>
    </At>
  );
}
