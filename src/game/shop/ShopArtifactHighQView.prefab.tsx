/** A large card on wings, under the word for its quality. */
import { Fill, MAX_HEIGHT, Node, partsOf, prefab, type Ref, refs } from '#engine';
import { artifactGlow } from '#game/common/dealing/qualities';
import {
  At,
  Bob,
  Box,
  Burst,
  Confetti,
  DarkBar,
  Disc,
  Flat,
  Icon,
  light,
  Page,
  Pulse,
  Rays,
  Sparks,
  TapAnywhere,
  TapToClose,
  Title,
  TwinkleBurst,
} from '#game/common/widgets';
import { FramedWish } from './dealing/WishFace';
import { ShopArtifactHighQView } from './ShopArtifactHighQView';

export const bundles = ['dealing', 'icons-cells', 'icons-rare-goods'];

const MIDDLE = { x: 375, y: 630 };

const Ground = ({ paint, quality, ref }: { paint: string; quality: number; ref: Ref<Node> }) => (
  <At ref={ref} active={false}>
    <Burst paint={paint} y={MIDDLE.y} />
    <Rays {...MIDDLE} r={1100} paint={light(artifactGlow(quality), 0.45)} count={10} opacity={90} />
  </At>
);

export default prefab(() => {
  const [legendary, mythic, wings] = [refs(Node, 1), refs(Node, 2), refs(Node, 2)];
  const view = partsOf(ShopArtifactHighQView);
  return (
    <Page name="ShopArtifactHighQView">
      <ShopArtifactHighQView parts={view} legendary={legendary} mythic={mythic} wings={wings} />
      <Ground ref={legendary[0]} paint="#d98412" quality={3} />
      <Ground ref={mythic[0]} paint="#a8243f" quality={4} />
      <At ref={view.dark} x={375} y={667} width={750} height={MAX_HEIGHT} opacity={225}>
        <Fill color="#1c0f33" />
      </At>
      <At ref={view.cheer} active={false}>
        <Confetti y={-190} h={1290} count={46} />
        <Sparks
          places={[
            [110, 420, 30],
            [648, 446, 26],
            [96, 760, 22],
            [664, 790, 30],
            [200, 360, 18],
            [560, 348, 20],
          ]}
        />
        <At {...MIDDLE}>
          <TwinkleBurst count={30} reach={520} />
        </At>
      </At>
      {[-1, 1].map((side, i) => (
        <At x={375 + side * 150} y={610} scaleX={side}>
          <Bob height={14} seconds={0.8} />
          <At ref={wings[i]} scale={0} turn={50}>
            <Icon path="images/shop/wing" x={110} y={-45} size={250} />
          </At>
        </At>
      ))}
      <Box name="card" ref={view.cardNode} x={215} y={470} w={320} h={320} opacity={0}>
        <Flat x={-34} y={-34} w={388} h={388} radius={84} paint="#fff3c8" alpha={0.45}>
          <Pulse swell={1.04} fadeTo={140} />
        </Flat>
        <Flat x={-18} y={-18} w={356} h={356} radius={72} line={14} ink="#fffbe0" />
        <FramedWish face={view.picture} size={320} />
        <Icon ref={mythic[1]} icon="crown" x={160} y={-14} size={116} active={false} />
        <DarkBar x={-140} y={402} w={600} h={92} alpha={0.85} />
        <Title name="name" label={view.nameLab} x={160} y={448} size={44} max={540} />
      </Box>
      <Title
        name="quality"
        label={view.descLab}
        x={375}
        y={262}
        size={108}
        edge={0.16}
        max={660}
        opacity={0}
        scale={1.6}
      />
      <At ref={view.orb} {...MIDDLE} scale={0}>
        <Icon path="images/dealing/beams" size={420} tint="#ffe9a8" />
        <Disc r={84} paint="#fffbe8" />
      </At>
      <TapToClose y={1205} text="HERO_BUFF_463" />
      <TapAnywhere click={[ShopArtifactHighQView, 'onClickClose']} />
    </Page>
  );
});
