/** Cards that fly out of a turning gate. */
import { Node, partsOf, prefab, refs } from '#engine';
import { Disc, Icon, Page, Pulse, Spin, Twinkles } from '#game/common/widgets';
import { DrawResultPage } from './dealing/DrawResultPage';
import { HeroCardTemplate } from './dealing/HeroDrawCard';
import { ShopHeroGetView } from './ShopHeroGetView';

export const bundles = ['dealing', 'hero', 'icons-cells', 'kit-banners'];

export default prefab(() => {
  const view = partsOf(ShopHeroGetView);
  const gateLights = refs(Node, 2);
  return (
    <Page name="ShopHeroGetView">
      <ShopHeroGetView parts={view} gateLights={gateLights} />
      <DrawResultPage
        view={view}
        paint="#6a45b0"
        card={<HeroCardTemplate />}
        rowStep={236}
        againText="YX_SX_4"
        close={[ShopHeroGetView, 'onClickClose']}
        again={[ShopHeroGetView, 'onClickAgain']}
      >
        <Icon ref={gateLights[0]} path="images/dealing/beams" size={560} opacity={170}>
          <Spin degreesPerSecond={-70} />
          <Pulse swell={1.12} seconds={0.4} />
        </Icon>
        <Icon path="images/shop/gate" size={332} />
        <Disc ref={gateLights[1]} r={129} paint="#b68cff" />
        <Icon path="images/shop/whirl" size={240}>
          <Spin degreesPerSecond={420} />
        </Icon>
        <node width={180} height={120}>
          <Twinkles rate={26} speed={[200, 480]} direction={[45, 135]} size={[24, 50]} />
        </node>
      </DrawResultPage>
    </Page>
  );
});
