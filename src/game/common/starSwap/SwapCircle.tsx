/** One of the two magic circles; it glows while a hero stands in it. */
import {
  Button,
  Component,
  easing,
  type Label,
  type Node,
  partsOf,
  type Ref,
  type Skeleton,
  type Sprite,
  tween,
} from '#engine';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import {
  At,
  Box,
  type Click,
  classPath,
  Disc,
  Figure,
  HStack,
  Icon,
  light,
  type Placed,
  RoundButton,
  type StarRow,
  Stars,
  shade,
  showHero,
  Title,
} from '../widgets';
import { starsOf } from './swapData';

export const SWAP_VIOLET = '#6a49b8';
export const SWAP_SECONDS = 0.9;

export class SwapSlot extends Component {
  vacant!: Node;
  heroNode!: Node;
  /** Lifts the hero during a swap; it rests at y = 0. */
  lift!: Node;
  beam!: Node;
  figure!: Skeleton;
  stars!: StarRow;
  classSign!: Sprite;
  nameLab!: Label;

  show(heroId: number) {
    const row = heroId ? getHeroInfoById(heroId) : undefined;
    this.vacant.active = !row;
    this.heroNode.active = row !== undefined;
    if (!row) return;
    showHero(this.figure, heroId);
    this.stars.count = starsOf(heroId);
    this.classSign.path = classPath(row.heroType);
    i18nUtil.t(this.nameLab, row.name);
  }

  /** The hero floats up in a beam of light, and comes down again. */
  playSwap() {
    const [up, down] = [SWAP_SECONDS * 0.7, SWAP_SECONDS * 0.3];
    tween(this.lift).to(up, { y: 70 }, easing.quadOut).to(down, { y: 0 }, easing.sineIn).start();
    tween(this.beam).to(up, { opacity: 230 }).to(down, { opacity: 0 }).start();
  }
}

const Rings = ({ paints: [ground, outer, inner] }: { paints: string[] }) => (
  <>
    <Disc r={139} ry={43} paint={outer} />
    <Disc r={133} ry={37} paint={ground} />
    <Disc r={106} ry={31} paint={inner} />
    <Disc r={102} ry={27} paint={ground} />
  </>
);

/** x, y is the middle of the circle. */
export function SwapCircle({
  slot,
  click,
  flip,
  name,
  ...at
}: Placed & { slot: Ref<SwapSlot>; click: Click; flip?: boolean }) {
  const own = partsOf(SwapSlot);
  return (
    <At {...at}>
      <SwapSlot ref={slot} parts={own} />
      <At ref={own.vacant}>
        <Rings paints={[shade(SWAP_VIOLET, 0.2), light(SWAP_VIOLET, 0.45), light(SWAP_VIOLET, 0.3)]} />
        <RoundButton mark="plus" x={-48} y={-116} size={96} />
      </At>
      <At ref={own.heroNode}>
        <Rings paints={['#ffe27a', '#fff3b0', '#f0a32c']} />
        <At ref={own.lift}>
          <Figure skeleton={own.figure} y={10} scale={0.9} flip={flip} />
        </At>
        <Disc ref={own.beam} y={-170} r={130} ry={220} paint="#fff8d6" opacity={0} />
        <Stars row={own.stars} y={66} size={38} />
        <HStack y={108} gap={6}>
          <Icon sprite={own.classSign} size={44} />
          <Title name="name" label={own.nameLab} size={26} max={230} drop={0} />
        </HStack>
      </At>
      <Box name={name} x={-140} y={-260} w={280} h={320}>
        <Button click={click} transition="none" />
      </Box>
    </At>
  );
}
