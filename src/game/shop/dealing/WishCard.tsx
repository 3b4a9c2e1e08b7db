/** The card of something that the well has given. An artifact glows in the colour of its quality. */
import { type Label, Node, partsOf, refs } from '#engine';
import { CARD_WIDTH, CardBody, DealtCard, type DealtEntry } from '#game/common/dealing/DealtCard';
import { artifactGlow, artifactOf, RARE } from '#game/common/dealing/qualities';
import { At, Box, Flat, Pulse, Sparks, Title } from '#game/common/widgets';
import { isArtifactNewShow } from '#game/data/lookups/artifacts';
import { FramedWish, type WishFace } from './WishFace';

const QUALITIES = [1, 2, 3, 4];

export class WishCard extends DealtCard {
  picture!: WishFace;
  countLab!: Label;
  /** The frames, one for each quality. */
  frames: Node[] = [];

  override fill(entry: DealtEntry) {
    const quality = artifactOf(entry.icon)?.quality ?? 0;
    this.picture.show(entry);
    this.countLab.string = entry.num > 1 ? `x${entry.num}` : '';
    this.fresh.active = quality > 0 && isArtifactNewShow(entry._uuid ?? 0);
    for (const [i, frame] of this.frames.entries()) frame.active = QUALITIES[i] === quality;
    this.light(artifactGlow(quality), { hasHalo: quality > 0 });
  }
}

export function WishCardTemplate() {
  const own = partsOf(WishCard);
  const frames = refs(Node, QUALITIES.length);
  const halo = QUALITIES.map((quality, i) => (
    <At ref={frames[i]} active={false}>
      <Flat
        x={-87}
        y={-87}
        w={174}
        h={174}
        radius={42}
        paint={artifactGlow(quality)}
        alpha={quality >= RARE ? 0.7 : 0.4}
      >
        <Pulse fadeTo={120} swell={1.04} seconds={1.3} />
      </Flat>
      <Flat x={-79} y={-79} w={158} h={158} radius={34} line={7} ink={artifactGlow(quality)} />
      {quality >= RARE && (
        <Sparks
          places={[
            [-84, -44, 14],
            [82, 40, 14],
            [44, -84, 12],
            [-40, 84, 12],
          ]}
        />
      )}
    </At>
  ));
  return (
    <Box name="card" w={CARD_WIDTH} h={CARD_WIDTH}>
      <WishCard parts={own} frames={frames} />
      <CardBody parts={own} h={CARD_WIDTH} halo={halo}>
        <FramedWish face={own.picture} size={CARD_WIDTH} />
        <Title name="count" label={own.countLab} x={128} y={115} size={28} anchor="end" edge={0.28} />
      </CardBody>
    </Box>
  );
}
