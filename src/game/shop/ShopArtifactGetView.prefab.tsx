/** Cards fly up out of the wishing well. */
import { partsOf, prefab } from '#engine';
import { At, Disc, Icon, Page, Picture, Pulse, Spin, Twinkles } from '#game/common/widgets';
import { DrawResultPage } from './dealing/DrawResultPage';
import { WishCardTemplate } from './dealing/WishCard';
import { ShopArtifactGetView } from './ShopArtifactGetView';

export const bundles = ['dealing', 'icons-cells', 'icons-stock', 'icons-rare-goods', 'kit-banners'];

export default prefab(() => {
  const view = partsOf(ShopArtifactGetView);
  return (
    <Page name="ShopArtifactGetView">
      <ShopArtifactGetView parts={view} />
      <DrawResultPage
        view={view}
        paint="#2f6fb6"
        card={<WishCardTemplate />}
        rowStep={200}
        againText="HERO_BUFF_460"
        close={[ShopArtifactGetView, 'onClickClose']}
        again={[ShopArtifactGetView, 'onClickAgain']}
      >
        <Icon path="images/dealing/beams" y={-40} size={540} tint="#b6f4ff" opacity={130}>
          <Spin degreesPerSecond={50} />
          <Pulse swell={1.1} seconds={0.4} />
        </Icon>
        <Picture path="images/shop/well" x={-176} y={-272} w={352} h={410} />
        <node width={200} height={30}>
          <Twinkles
            rate={28}
            speed={[160, 420]}
            direction={[65, 115]}
            size={[22, 46]}
            colors={['#ffffff', '#b6f4ff']}
          />
        </node>
      </DrawResultPage>
      <At name="luck" ref={view.flyEffect} active={false}>
        <At name="particle">
          <Twinkles rate={36} colors={['#b6f4ff', '#ffe27a']} size={[22, 36]} />
        </At>
        <Disc r={30} paint="#7fe6ff" opacity={150} />
        <Icon path="images/kit/twinkle" size={64}>
          <Spin degreesPerSecond={300} />
        </Icon>
      </At>
    </Page>
  );
});
